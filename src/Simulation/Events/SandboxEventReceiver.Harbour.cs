/*
 * Handles ships, voyages, the seaport and the entity containers. Many handlers just unpack the
 * payload for _processor, on both sides. The unlocks set the level on both sides, but the server
 * alone takes the notes and answers, while the client reports the order. Opening a container is an
 * exchange: the client answers EntityContainerOpen with EntityContainerSeaportOpen, the server
 * processes that and sends it back, and the client then asks for trade deals.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>Ships, the seaport, and the ruin that it is made of.</summary>
public sealed partial class SandboxEventReceiver
{
    public void ShipPurchase(SimulationDataPacket packet) => _processor.ShipPurchase(packet.GetData<ShipCreationParam>());
    public void ShipCreate(SimulationDataPacket packet) => ShipData.Create(Sandbox, packet.GetData<ShipCreationParam>());
    public void ShipSell(SimulationDataPacket packet) => _processor.ShipSell(packet.GetData<IDParam<int>>().ID);
    public void ShipUpgrade(SimulationDataPacket packet) => _processor.ShipUpgrade(packet.GetData<IDParam<int>>().ID);

    public void ShipRefuel(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDAmountParam>();
        _processor.ShipRefuel(data.ID, data.Amount);
    }

    public void ShipUnlock(SimulationDataPacket packet)
    {
        var data = packet.GetData<TypeAndLevelParam>();
        _processor.ShipUnlock(data.Type, data.Level);
    }

    public void ShipUnlockMulti(SimulationDataPacket packet)
    {
        var unlocks = packet.GetData<TypeAndLevelListParam>().DataList;
        // One price for the whole list, worked out from the level info of each type and level
        // pair. Only the server subtracts it, further down.
        var notes = ShipInfo.GetUnlockPrice(unlocks.Select(unlock => Parameters.Current.ShipInfos[unlock.Type].LevelInfos.RequireLevel(unlock.Level)));
        foreach (var (type, level) in unlocks) Parameters.Current.ShipInfos[type].SetUnlockLevel(Player, level);
        if (IsClient)
        {
            Presenters.Orders.Granted(Order.ShipLevel);
            Presenters.Sounds.Play(UIAudioTypes.PurchaseUnlockLevel);
            // Leaves before the notes are taken, so the client's balance doesn't change in this
            // handler.
            return;
        }
        Sandbox.SendEvent.ShipUnlockMulti(unlocks);
        Player.Notes -= notes;
    }

    public void SetLastUnlockedShipType(SimulationDataPacket packet) => Player.LastUnlockedShipType = packet.GetData<TypeParam>().Type;
    public void ModifyShipSpeedScale(SimulationDataPacket packet) => _processor.ModifyShipSpeedScale(ReadAmount(packet));

    public void VoyageClaimRewards(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDIndexParam>();
        // ID and index together name the slot here and in VoyageAbort, while VoyageForceComplete
        // passes an ID alone.
        _processor.SeaportSlotClaim(data.ID, data.Index);
    }

    public void VoyageAbort(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDIndexParam>();
        _processor.VoyageAbort(data.ID, data.Index);
    }

    public void VoyageForceComplete(SimulationDataPacket packet) => _processor.SeaportSlotForceComplete(packet.GetData<IDParam<int>>().ID);

    public void CreateCaptainLog(SimulationDataPacket packet)
    {
        var data = packet.GetData<CaptainLogParam>();
        _processor.CreateCaptainLog(data.ShipId, data.Timestamp, data.Message);
    }

    public void SeaportUpgrade(SimulationDataPacket packet) => _processor.SeaportUpgrade(packet.GetData<IDParam<int>>().ID);

    public void SeaportUnlock(SimulationDataPacket packet)
    {
        var data = packet.GetData<LevelParam>();
        // Fetched here because the server needs its cost below.
        var level = Parameters.Current.SeaportInfo.LevelInfos.RequireLevel(data.Level);
        Parameters.Current.SeaportInfo.SetUnlockLevel(Player, data.Level);
        if (IsClient)
        {
            Presenters.Orders.Granted(Order.SeaportLevel);
            return;
        }
        // Charges for the level in the message alone: unlocking level 3 costs what level 3 asks,
        // without adding levels 1 and 2.
        Player.Notes -= level.UnlockHardCurrencyCost;
        Sandbox.SendEvent.SeaportUnlock(data);
    }

    public void EntityContainerOpen(SimulationDataPacket packet)
    {
        var container = Sandbox.EntityContainers.Require(packet.GetData<IDParam<int>>().ID);
        // The client sends the container itself, from which the next message is made; the server
        // sends just the ID.
        if (IsClient) Sandbox.SendEvent.EntityContainerSeaportOpen(container);
        else Sandbox.SendEvent.EntityContainerOpen(container.ID);
    }

    /// <summary>The client has built the seaport already; now it asks for the first deals.</summary>
    public void EntityContainerSeaportOpen(SimulationDataPacket packet)
    {
        var data = packet.GetData<ContainerParam>();
        if (!IsClient)
        {
            // Processed before the answer goes out, so if it throws the client gets no
            // confirmation and doesn't go on to ask for deals.
            _processor.EntityContainerSeaportOpen(data);
            Sandbox.SendEvent.EntityContainerSeaportOpen(data);
            return;
        }
        // CreatedID must name a seaport that the client's sandbox already holds, as both presenter
        // and deal request work on it.
        var seaport = Sandbox.Seaports.Require(data.CreatedID);
        Presenters.Analytics.SeaportOpened();
        Presenters.Harbour.SeaportOpened(seaport);
        Sandbox.SendEvent.TradeDealRequestGenerate(seaport, -1, isPurchase: false, isReward: true);
    }

    public void EntityContainerPayRequirement(SimulationDataPacket packet)
    {
        // Payment is applied on the server alone; the client neither reads the packet nor changes
        // anything here.
        if (!IsClient) _processor.EntityContainerPayRequirement(packet.GetData<IDParam<int>>().ID);
    }

    public void EntityContainerCreateRequests(SimulationDataPacket packet)
    {
        var data = packet.GetData<MultiRequestParam>();
        if (IsClient)
        {
            // The client stores the requests that the server made and creates none itself, so both
            // sides hold the same ones.
            _processor.EntityContainerSetRequests(data.ID, data.Requests);
            return;
        }
        // Replaces whatever requests came in with the message; the ID is the one thing taken from
        // the client. The same object then travels back as the answer.
        data.Requests = _processor.EntityContainerCreateRequests(data.ID);
        Sandbox.SendEvent.EntityContainerCreateRequests(data);
    }
}
