/*
 * Describes a warehouse to be placed as a reward, tying its category and price to the callback
 * that places it.
 */
using Simulation.Configuration;
using Simulation.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public class WarehouseBuildingReward : BuildingReward
{
    protected override AnyBuildingRewardData Describe(Dictionary<string, object> data, int price)
    {
        // The callback captures this category, so the description and the placed building agree.
        var category = (Parameters.WarehouseCategory)data["Category"];
        return new()
        {
            Kind = Buildables.Warehouse,
            OnlyWarehouse_Category = category,
            OnConfirmPlace = (connection, position, rotation) => WarehouseData.HandlePlace(connection, price, position, rotation, category),
        };
    }
}
