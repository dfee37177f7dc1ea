/*
 * Lists the levels of the road booster, and answers GetTypeID with its constant ID.
 */
namespace Simulation.Alliances;

public class AllianceBoosterRoadInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "Road";

    public List<AllianceBoosterRoadLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
