/*
 * Places a bus stop for free once the player has them unlocked; BuildingItem runs the placement.
 */
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class BusStopItem : BuildingItem
{
    public override bool CanBePlaced(SandboxData sandbox) => sandbox.Player!.BusStopsUnlocked;

    /// <summary>
    /// Null for another building, which BuildingItem counts as 0.
    /// </summary>
    public override int? GetPriceOf(SandboxDataChildEntity building) => (building as BusStopData)?.LevelInfo.Cost;

    protected override Reward CreateReward() => Create<BusStopBuildingReward>(ForFree());
}
