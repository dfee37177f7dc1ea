using Simulation.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public class BusStopBuildingReward : BuildingReward
{
    protected override AnyBuildingRewardData Describe(Dictionary<string, object> data, int price) => new()
    {
        Kind = Buildables.BusStop,
        OnConfirmPlace = (connection, position, rotation) => BusStopData.HandlePlace(connection, price, position, rotation),
    };
}
