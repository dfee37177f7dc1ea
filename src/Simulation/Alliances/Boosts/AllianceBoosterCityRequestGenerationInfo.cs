/*
 * Ties the ID "CityRequestGeneration" to its list of levels, in which level 1 comes first.
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterCityRequestGenerationInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "CityRequestGeneration";

    public List<AllianceBoosterCityRequestGenerationLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
