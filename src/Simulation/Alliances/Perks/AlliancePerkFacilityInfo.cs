/*
 * Holds the levels of the perk that is saved under the ID "Facility".
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkFacilityInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "Facility";

    public List<AlliancePerkFacilityLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
