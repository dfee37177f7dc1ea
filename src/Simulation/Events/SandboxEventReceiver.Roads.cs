/*
 * Handles packets that build, remove, unlock and boost roads. Building is left to _processor,
 * while removal and boosters are carried out here against Sandbox and Player. The three booster
 * purchases share StartSpeedBooster, which runs on both ends and then splits: the server charges
 * and confirms, the client updates its presenters.
 */
using Simulation.Configuration;
using Simulation.Model.Timed;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void RoadCreationIntent(SimulationDataPacket packet) => _processor.RoadCreate(packet.GetData<RoadCreationParam>());

    public void RoadRemovalIntent(SimulationDataPacket packet)
    {
        // Removal is carried out by the server alone; a client that receives this packet does
        // nothing with it.
        if (IsClient) return;
        var road = Sandbox.Roads.Require(packet.GetData<IDParam<int>>().ID);
        // Whoever leaves the road leaves this list.
        foreach (var vehicle in road.Vehicles.ToArray())
        {
            // Vehicles are taken off the road before it is deleted, and each change is sent with
            // an ID and no route, which tells the receiver that the vehicle has none. The loop
            // runs over a copy because ChangeRoute alters the list being walked.
            vehicle.ChangeRoute(null);
            Sandbox.SendEvent.VehicleRouteChange(new IDRouteParam { ID = vehicle.ID });
        }
        _processor.TrackSellRoad();
        // Refund and length are read from the road itself, so both are booked before Delete.
        Player.Coins += road.RefundValue;
        Player.RoadLengthKm -= road.LengthKm;
        road.Delete();
    }

    public void RoadUpgrade(SimulationDataPacket packet) => Read<IDListUpgradeParam>(packet);

    public void RoadUnlock(SimulationDataPacket packet)
    {
        var level = packet.GetData<LevelParam>().Level;
        // The result is dropped: the call stands here as a check on the level, ahead of the write
        // to the player.
        Parameters.Current.RoadLevelInfos.RequireLevel(level);
        Player.UnlockedRoadLevel = level;
        Presenters.Orders.Granted(Order.RoadLevel);
    }

    /// <summary>
    /// The packet type passed along selects price and duration in GetSpeedBooster, and is also the
    /// type under which the server confirms.
    /// </summary>
    public void RoadSpeedBoosterPurchaseLong(SimulationDataPacket packet) => StartSpeedBooster(packet, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseLong);
    public void RoadSpeedBoosterPurchaseMedium(SimulationDataPacket packet) =>
        StartSpeedBooster(packet, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseMedium);
    public void RoadSpeedBoosterPurchaseShort(SimulationDataPacket packet) => StartSpeedBooster(packet, SimulatonDataPacketTypes.RoadSpeedBoosterPurchaseShort);

    /// <summary>The road may be gone by now. It was paid for all the same.</summary>
    private void StartSpeedBooster(SimulationDataPacket packet, SimulatonDataPacketTypes purchase)
    {
        var data = packet.GetData<IDParam<int>>();
        var road = Sandbox.FindRoad(data.ID);
        var (notes, duration) = SandboxEventProcessor.GetSpeedBooster(purchase);
        // The road may be null at this point, and the booster is started all the same.
        RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, duration);
        if (!IsClient)
        {
            Player.Notes -= notes;
            Confirm(purchase, data);
            return;
        }

        Presenters.Orders.Granted(Order.RoadBooster);
        // The order has been granted by now, whether or not the road still exists. What follows
        // draws on the road and needs one.
        if (road is null) return;
        Presenters.Roads.BoosterStarted(road);
        Presenters.Entities.OverlayChanged(road, visibility: true);
    }
}
