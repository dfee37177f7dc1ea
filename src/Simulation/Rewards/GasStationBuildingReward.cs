/*
 * Describes a gas station to place; confirming the position first hides the range display and then
 * places the station at the price captured from Describe.
 */
using Simulation.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public class GasStationBuildingReward : BuildingReward
{
    protected override AnyBuildingRewardData Describe(Dictionary<string, object> data, int price) => new()
    {
        Kind = Buildables.GasStation,
        OnConfirmPlace = (connection, position, rotation) =>
        {
            Presenters.Rewards.ShowGasStationRanges(false, null);
            return GasStationData.HandlePlace(connection, price, position, rotation);
        },
    };
}
