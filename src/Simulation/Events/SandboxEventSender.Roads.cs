/*
 * Reports road building, removal, upgrades, unlocks and speed boosters to the other end through
 * Send. Creation runs through the processor on either end, while removal and upgrades touch the
 * local world only on the client. The Try methods for boosters share TryBuySpeedBooster, which
 * takes the notes before it sends anything.
 */
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Roads;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    /// <summary>The caller has paid.</summary>
    public RoadData RoadCreationIntent(RoadCreationParam param)
    {
        var road = _processor.RoadCreate(param);
        Send(SimulatonDataPacketTypes.RoadCreation, param);
        return road;
    }

    public void RoadRemovalIntent(RoadData road)
    {
        // Runs before the road's own packet, so the route changes of its vehicles are queued ahead
        // of the removal.
        if (IsClient) Remove(road);
        Send(SimulatonDataPacketTypes.RoadRemoval, new IDParam<int> { ID = road.ID });
    }

    /// <summary>The caller has paid.</summary>
    public void RoadUpgrade(List<int> ids, int level, Price price)
    {
        Send(SimulatonDataPacketTypes.RoadUpgrade, new IDListUpgradeParam { IDs = ids, Level = level, Price = price });
        // A server stops here: it has passed the upgrade on, and neither the roads nor the
        // analytics are touched by this call.
        if (!IsClient) return;
        _processor.RoadUpgradeAll(ids, level);
        Presenters.Analytics.RoadsUpgraded(level, ids.Count, price);
    }

    /// <summary>The caller has paid and waits.</summary>
    public void RoadUnlock(int level) => Send(SimulatonDataPacketTypes.RoadUnlock, new LevelParam { Level = level });

    public bool TryRoadSpeedBoosterPurchaseLong(RoadData road) => TryBuySpeedBooster(road, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseLong);
    public bool TryRoadSpeedBoosterPurchaseMedium(RoadData road) => TryBuySpeedBooster(road, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseMedium);
    public bool TryRoadSpeedBoosterPurchaseShort(RoadData road) => TryBuySpeedBooster(road, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseShort);

    public void RoadSpeedBoosterPurchaseLong(IDParam<int> data) => Send(SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseLong, data);
    public void RoadSpeedBoosterPurchaseMedium(IDParam<int> data) => Send(SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseMedium, data);
    public void RoadSpeedBoosterPurchaseShort(IDParam<int> data) => Send(SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseShort, data);

    private void Remove(RoadData road)
    {
        // This overload only queues a packet; with Route left null it tells the other end that the
        // vehicle has no route any more. It changes nothing in the local vehicle.
        foreach (var vehicle in road.Vehicles) VehicleRouteChange(new IDRouteParam { ID = vehicle.ID });
        Player.Coins += road.RefundValue;
        Player.RoadLengthKm -= road.LengthKm;
        _processor.TrackSellRoad();
        road.Delete();
        Presenters.Entities.SelectionLost(withPanels: true);
        Presenters.Routes.ListChanged();
    }

    /// <summary>The booster starts when the server says so.</summary>
    private bool TryBuySpeedBooster(RoadData road, SimulatonDataPacketTypes purchase)
    {
        var (notes, _) = SandboxEventProcessor.GetSpeedBooster(purchase);
        // With too few notes nothing is ordered or sent, and the caller gets false.
        if (!Player.TryPayNotes(notes, "")) return false;
        Presenters.Orders.Placed(Order.RoadBooster);
        Send(purchase, new IDParam<int> { ID = road.ID });
        Presenters.Analytics.RoadBoosterBought(purchase, road.LengthKm, notes);
        return true;
    }
}
