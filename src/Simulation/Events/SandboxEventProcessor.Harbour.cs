/*
 * Applies the events of ships, voyages, seaports and ruins to the sandbox. Client and server run
 * the same methods: both change the state, while the prices paid here are taken on the server's
 * side only, and the client turns to its presenters. Ships, seaports and containers are looked up
 * by ID at each call, and a trade slot is addressed by its seaport's ID and its index. A ruin,
 * kept as an entity container, gets its requests and has its price paid, and is opened by creating
 * the seaport, moving the road and then deleting the container.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Shopping;

namespace Simulation.Events;

/// <summary>Ships, voyages, the seaport, and the ruin that it is made of.</summary>
public sealed partial class SandboxEventProcessor
{
    public ShipData ShipPurchase(ShipCreationParam param)
    {
        // The ship has to exist first: its own LevelInfo gives the price, and the bundle check
        // then runs with the ship in place.
        var ship = ShipData.Create(Sandbox, param);
        if (!IsClient) Charge(ship.LevelInfo);
        IAPShop.CheckPlayerBundles(Sandbox, true);
        return ship;
    }

    /// <summary>Pays the player back. The ship itself stays in the world.</summary>
    public void ShipSell(int id) => Player.AddPrice(Sandbox.ShipDictionary.Require(id).Refund);

    public void ShipUpgrade(int id)
    {
        var ship = Sandbox.ShipDictionary.Require(id);
        // The price is read after the level-up, and a refused level-up costs nothing.
        if (ship.TryLevelUp() && !IsClient) Charge(ship.LevelInfo);
    }

    public void ShipRefuel(int id, int amount)
    {
        // Both ends fill the ship's tank, but only the server takes the same amount from the
        // player's fuel.
        Sandbox.ShipDictionary.Require(id).AddFuel(amount);
        if (IsClient) Presenters.Analytics.ShipRefuelled(amount);
        else Player.PayWithFuel(amount);
    }

    public void ShipUnlock(string type, int level)
    {
        var shipInfo = Parameters.Current.ShipInfos[type];
        var levelInfo = shipInfo.LevelInfos.RequireLevel(level);
        shipInfo.SetUnlockLevel(Player, level);
        if (IsClient)
        {
            // The client stops here, without touching Notes; the charge and the outgoing event
            // belong to the server.
            Presenters.Orders.Granted(Order.ShipLevel);
            return;
        }
        Player.Notes -= levelInfo.UnlockHardCurrencyCost;
        Sandbox.SendEvent.ShipUnlock(new TypeAndLevelParam { Type = type, Level = level });
    }

    public void ModifyShipSpeedScale(int amount) => Sandbox.ShipSpeedScaleModifer = amount;

    /// <summary>
    /// Takes the ID of a ship, not that of a seaport or slot.
    /// </summary>
    public void SeaportSlotForceComplete(int shipID)
    {
        Sandbox.ShipDictionary.Require(shipID).ForceCompleteVoyage();
        Presenters.Entities.AllOverlaysChanged();
    }

    /// <summary>The server has the next deal for the slot ready. A ship that is not back yet brings neither rewards nor deals.</summary>
    public void SeaportSlotClaim(int seaportID, int index)
    {
        var slot = Sandbox.Seaports.Require(seaportID).TradeSlots[index];
        if (!slot.IsClaimable) return;
        slot.Claim(Sandbox);
        // Only the server generates deals, and it does so once the slot has been claimed; the
        // client's part ends with the claim.
        if (!IsClient) Sandbox.SendEvent.TradeDealRequestGenerate(GenerateTradeDeals(new() { ID = seaportID, Index = index }));
    }

    public void VoyageAbort(int seaportID, int index)
    {
        Sandbox.Seaports.Require(seaportID).TradeSlots[index].Abort(Sandbox);
        if (IsClient) Presenters.Analytics.VoyageAborted();
    }

    /// <summary>
    /// An entry for a ship without a voyage log is dropped silently.
    /// </summary>
    public void CreateCaptainLog(int shipId, Timestamp timestamp, string msg) => Sandbox.ShipDictionary.Require(shipId).VoyageLog?.AddEntry(timestamp, msg);

    /// <summary>
    /// Creates the seaport and nothing more; the overload with separate arguments calls this one
    /// and then checks the player's bundles.
    /// </summary>
    public SeaportData SeaportCreate(SeaportCreationParam param) => SeaportData.Create(Sandbox, param);

    /// <param name="rotation">Euler angles in degrees.</param>
    public SeaportData SeaportCreate(int id, int level, Vector3 position, Vector3 rotation, string type)
    {
        var seaport = SeaportCreate(new() { ID = id, Level = level, Position = position, Rotation = rotation, Type = type });
        IAPShop.CheckPlayerBundles(Sandbox, true);
        return seaport;
    }

    public void SeaportUpgrade(int id)
    {
        var seaport = Sandbox.Seaports.Require(id);
        // The client leaves after levelling up, and either end leaves unpaid when the level-up is
        // refused.
        if (!seaport.TryLevelUp() || IsClient) return;
        Player.PayPrice(seaport.LevelInfo.CurrencyPrice);
        Player.PayWithToken(seaport.LevelInfo.TokenPrice);
    }

    /// <summary>A seaport takes the place of the ruin, and its road.</summary>
    public void EntityContainerSeaportOpen(ContainerParam data)
    {
        // The order matters: TransferRoad finds the road by the old node's ID and connects it to
        // the new node, so both must exist until it is done.
        SeaportCreate(data.CreatedID, data.Level, data.Position, data.Rotation, data.Type);
        TransferRoad(data.ID, data.CreatedID);
        EntityContainerDestroy(data.ID);
    }

    /// <summary>
    /// An ID that matches no container is ignored.
    /// </summary>
    public void EntityContainerDestroy(int id) => Sandbox.EntityContainers.Find(container => container.ID == id)?.Delete();

    public void EntityContainerPayRequirement(int dataID)
    {
        var container = Sandbox.EntityContainers.Require(dataID);
        // Must come before the next line, which sets the amount to zero: a price of 500 is charged
        // as 500 and then kept as 0.
        if (!IsClient) Player.PayPrice(container.RequiredPrice);
        // The with expression makes a copy, so the previous price object keeps its amount.
        container.RequiredPrice = container.RequiredPrice with { Amount = 0 };
        Presenters.Entities.OverlayChanged(container, visibility: true);
    }

    /// <summary>The requests that the ruin's type asks for.</summary>
    public List<TransportableRequest.Serialized> EntityContainerCreateRequests(int dataID)
    {
        var container = Sandbox.EntityContainers.Require(dataID);
        var requests = container.GetRequests();
        container.SetRequests(requests);
        return requests;
    }

    /// <summary>
    /// Installs a list made elsewhere, whereas EntityContainerCreateRequests takes it from the
    /// container itself.
    /// </summary>
    public void EntityContainerSetRequests(int dataID, List<TransportableRequest.Serialized> requests)
    {
        var container = Sandbox.EntityContainers.Require(dataID);
        container.SetRequests(requests);
        Presenters.Entities.OverlayChanged(container, visibility: true);
    }

    /// <summary>
    /// A level can cost currency and tokens together, so both are paid; callers keep the client
    /// out.
    /// </summary>
    private void Charge(ShipLevelInfo level)
    {
        Player.PayPrice(level.CurrencyPrice);
        Player.PayWithToken(level.TokenPrice);
    }
}
