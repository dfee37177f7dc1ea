using Simulation.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Simulation.Rewards;

public class AllianceOfficeBuildingReward : BuildingReward
{
    protected override AnyBuildingRewardData Describe(Dictionary<string, object> data, int price) => new()
    {
        Kind = Buildables.AllianceOffice,
        OnConfirmPlace = (connection, position, rotation) => AllianceOfficeData.HandlePlace(connection, price, position, rotation),
    };
}
