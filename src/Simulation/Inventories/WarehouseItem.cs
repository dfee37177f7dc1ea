/*
 * A warehouse building of one category, kept in the inventory. The category alone makes its hash
 * ID, decides whether the player may place it, and picks the warehouses that can tell its price.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Inventories;

public class WarehouseItem : BuildingItem
{
    public Parameters.WarehouseCategory IndustrialType;

    public override string GetHashID() => $"{nameof(WarehouseItem)}_{IndustrialType}";

    public override bool CanBePlaced(SandboxData sandbox) => sandbox.Player!.AreUnlocked(IndustrialType);

    /// <summary>
    /// The price is the cost of the level that the given building has. It is null for a warehouse
    /// of another category and for any other kind of building.
    /// </summary>
    public override int? GetPriceOf(SandboxDataChildEntity building) =>
        building is WarehouseData { LevelInfo: var level } && level.BaseInfo.Category == IndustrialType ? level.Cost : null;

    protected override Reward CreateReward() => Create<WarehouseBuildingReward>(new(ForFree()) { ["Category"] = IndustrialType });
}
