/*
 * Holds the levels of the booster that is saved and looked up under the ID "CityRequestRewards".
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterCityRequestRewardsInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "CityRequestRewards";

    public List<AllianceBoosterCityRequestRewardsLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
