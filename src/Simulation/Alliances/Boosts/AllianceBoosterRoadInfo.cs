/*
 * Ties levels to the ID "Road", which a perk also bears in a separate collection.
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterRoadInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "Road";

    public List<AllianceBoosterRoadLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
