/*
 * Handles buying, upgrading and fuelling ships, their voyages, the unlocking of ship and seaport
 * levels, and turning the ruin into a seaport. The Try methods look up a price, take the payment
 * and only then call the method that does the work, which charges nothing itself. Changes that
 * need no answer go through the processor first and are then sent; unlocks and the questions about
 * the ruin are only sent. No method here checks IsClient, so the local change runs on whichever
 * end makes the call.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>Ships, the seaport, and the ruin that it is made of.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>
    /// Gives null when the payment doesn't go through, and then no ID is used and no packet sent.
    /// The action is passed on to TryPayCompound; TrySeaportUpgrade passes a repeat of its own call
    /// in that place.
    /// </summary>
    public ShipData? TryShipPurchase(ShipInfo typeInfo, Action action)
    {
        // The first entry sets the price, in keeping with the Level = 1 that ShipPurchase gives
        // the new ship.
        var level = typeInfo.LevelInfos[0];
        return Player.TryPayCompound(level.CurrencyPrice, level.TokenPrice, action) ? ShipPurchase(typeInfo) : null;
    }

    /// <summary>The caller has paid.</summary>
    public ShipData ShipPurchase(ShipInfo typeInfo)
    {
        // The ID is allocated before the processor runs, so the local ship and the one on the
        // other end share it.
        var data = new ShipCreationParam { ID = Sandbox.AllocateUniqueNodeID(), Type = typeInfo.Type, Level = 1 };
        var ship = _processor.ShipPurchase(data);
        Send(SimulatonDataPacketTypes.ShipPurchase, data);
        return ship;
    }

    /// <summary>
    /// Makes no ship on this end, unlike ShipPurchase; the caller provides the ID along with the
    /// rest.
    /// </summary>
    public void ShipCreate(ShipCreationParam data) => Send(SimulatonDataPacketTypes.ShipCreate, data);

    public void ShipSell(ShipData ship)
    {
        _processor.ShipSell(ship.ID);
        SendID(SimulatonDataPacketTypes.ShipSell, ship);
    }

    public bool TryShipUpgrade(ShipData ship, Action action)
    {
        // The check for a next level comes first, so a ship at its top level returns false without
        // being charged.
        if (ship.LevelInfo.NextLevel is not { } next || !Player.TryPayCompound(next.CurrencyPrice, next.TokenPrice, action)) return false;
        ShipUpgrade(ship);
        return true;
    }

    /// <summary>The caller has paid.</summary>
    public void ShipUpgrade(ShipData ship)
    {
        _processor.ShipUpgrade(ship.ID);
        SendID(SimulatonDataPacketTypes.ShipUpgrade, ship);
    }

    public void ShipRefuel(ShipData ship, int amount)
    {
        // The same amount is taken from the player and put into the ship: 40 paid is 40 refuelled.
        // Without enough fuel it returns silently, and the caller gets no sign of it.
        if (!Player.TryPayFuel(amount)) return;
        _processor.ShipRefuel(ship.ID, amount);
        Send(SimulatonDataPacketTypes.ShipRefuel, new IDAmountParam { ID = ship.ID, Amount = amount });
    }

    public bool TryShipUnlock(TypeAndLevelParam data)
    {
        // The price is that of the level asked for, not of the one after it. True means paid and
        // sent; the level is not unlocked on this end by this call.
        var level = Parameters.Current.ShipInfos[data.Type].LevelInfos.RequireLevel(data.Level);
        if (!Player.TryPayNotes(level.UnlockHardCurrencyCost, "")) return false;
        ShipUnlock(data);
        return true;
    }

    /// <summary>The caller has paid and waits.</summary>
    public void ShipUnlock(TypeAndLevelParam data) => Send(SimulatonDataPacketTypes.ShipUnlock, data);

    /// <summary>The caller has paid and waits.</summary>
    public void ShipUnlockMulti(List<(string Type, int Level)> list) =>
        Send(SimulatonDataPacketTypes.ShipUnlockMulti, new TypeAndLevelListParam { DataList = list });

    public void SetLastUnlockedShipType(string type)
    {
        // Written straight to the player, without the processor, and on either end.
        Player.LastUnlockedShipType = type;
        Send(SimulatonDataPacketTypes.SetLastUnlockedShipType, new TypeParam { Type = type });
    }

    public void ModifyShipSpeedScale(int newFactor)
    {
        _processor.ModifyShipSpeedScale(newFactor);
        SendAmount(SimulatonDataPacketTypes.ModifyShipSpeedScale, newFactor);
    }

    public void VoyageClaimRewards(int seaportID, int index)
    {
        // Seaport and slot index together name the voyage, as in VoyageAbort; VoyageForceComplete
        // finds it by the ship instead.
        _processor.SeaportSlotClaim(seaportID, index);
        SendSlot(SimulatonDataPacketTypes.VoyageClaimRewards, seaportID, index);
    }

    public void VoyageAbort(int seaportID, int index)
    {
        _processor.VoyageAbort(seaportID, index);
        SendSlot(SimulatonDataPacketTypes.VoyageAbort, seaportID, index);
    }

    public void VoyageForceComplete(int shipID)
    {
        _processor.SeaportSlotForceComplete(shipID);
        Send(SimulatonDataPacketTypes.VoyageForceComplete, new IDParam<int> { ID = shipID });
    }

    public void CreateCaptainLog(int shipID, Timestamp timestamp, string msg)
    {
        // The caller's timestamp goes to both ends unchanged, so the entry carries the same time
        // in both logs.
        _processor.CreateCaptainLog(shipID, timestamp, msg);
        Send(SimulatonDataPacketTypes.CreateCaptainLog, new CaptainLogParam { ShipId = shipID, Timestamp = timestamp, Message = msg });
    }

    public bool TrySeaportUpgrade(SeaportData seaport)
    {
        if (seaport.LevelInfo.NextLevel is not { } next) return false;
        // The repeat captures the seaport and not the level found above, so a later run reads the
        // next level and its price anew. The payment must come after the check for a next level,
        // or a seaport at its top level would be charged for nothing.
        if (!Player.TryPayCompound(next.CurrencyPrice, next.TokenPrice, () => TrySeaportUpgrade(seaport))) return false;
        SeaportUpgrade(seaport);
        return true;
    }

    /// <summary>The caller has paid.</summary>
    public void SeaportUpgrade(SeaportData seaport)
    {
        _processor.SeaportUpgrade(seaport.ID);
        SendID(SimulatonDataPacketTypes.SeaportUpgrade, seaport);
    }

    public bool TrySeaportUnlock(LevelParam data)
    {
        // Works as TryShipUnlock does: notes are paid here, and the unlock itself is left to the
        // packet.
        var level = Parameters.Current.SeaportInfo.LevelInfos.RequireLevel(data.Level);
        if (!Player.TryPayNotes(level.UnlockHardCurrencyCost, "")) return false;
        SeaportUnlock(data);
        return true;
    }

    /// <summary>The caller has paid and waits.</summary>
    public void SeaportUnlock(LevelParam data) => Send(SimulatonDataPacketTypes.SeaportUnlock, data);

    /// <summary>Asks whether the ruin may be opened.</summary>
    public void EntityContainerOpen(int id) => Send(SimulatonDataPacketTypes.EntityContainerOpen, new IDParam<int> { ID = id });

    /// <summary>A seaport takes the place of the ruin, at once.</summary>
    public void EntityContainerSeaportOpen(EntityContainerData data)
    {
        // Two IDs are needed: ID names the ruin that goes, CreatedID the seaport that comes.
        // Allocating the second here gives the seaport the same identity on both ends, and
        // position and angles are taken from the ruin before the processor replaces it.
        var param = new ContainerParam
        {
            ID = data.ID,
            CreatedID = Sandbox.AllocateUniqueNodeID(),
            Level = 1,
            Position = data.Position,
            Rotation = data.Angles,
            Type = data.TypeInfo.TargetType,
        };
        Presenters.Harbour.SeaportUnlocked();
        _processor.EntityContainerSeaportOpen(param);
        EntityContainerSeaportOpen(param);
    }

    /// <summary>
    /// Only sends. The ruin on this end is replaced by the overload above, through the processor.
    /// </summary>
    public void EntityContainerSeaportOpen(ContainerParam param) => Send(SimulatonDataPacketTypes.EntityContainerSeaportOpen, param);

    public void EntityContainerPayRequirement(EntityContainerData data)
    {
        // If the payment fails, the method ends without sound, report or packet. The repeat handed
        // over runs this whole method again, so the price is read afresh.
        if (!Player.TryPayPrice(data.RequiredPrice, () => EntityContainerPayRequirement(data))) return;
        Presenters.Sounds.Play(UIAudioTypes.PaySeaportRequirement);
        // The price is read before the processor settles the requirement, so the report names what
        // was just paid.
        Presenters.Analytics.SeaportRequirementPaid(data.RequiredPrice);
        _processor.EntityContainerPayRequirement(data.ID);
        SendID(SimulatonDataPacketTypes.EntityContainerPayRequirement, data);
    }

    /// <summary>Asks for what the ruin needs.</summary>
    public void EntityContainerCreateRequests(MultiRequestParam param) => Send(SimulatonDataPacketTypes.EntityContainerCreateRequests, param);

    /// <summary>
    /// The seaport goes into ID and the slot into Index; swapping them would compile, as both are
    /// int.
    /// </summary>
    private void SendSlot(SimulatonDataPacketTypes type, int seaportID, int index) => Send(type, new IDIndexParam { ID = seaportID, Index = index });
}
