/*
 * Places a gas station for free once the player has them unlocked; BuildingItem runs the
 * placement.
 */
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class GasStationItem : BuildingItem
{
    public override bool CanBePlaced(SandboxData sandbox) => sandbox.Player!.GasStationsUnlocked;

    /// <summary>
    /// Null for another building, which BuildingItem counts as 0.
    /// </summary>
    public override int? GetPriceOf(SandboxDataChildEntity building) => (building as GasStationData)?.LevelInfo.Cost;

    protected override Reward CreateReward() => Create<GasStationBuildingReward>(ForFree());
}
