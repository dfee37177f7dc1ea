/*
 * Ties levels to the ID "Road", which a booster bears as well.
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkRoadInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "Road";

    public List<AlliancePerkRoadLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
