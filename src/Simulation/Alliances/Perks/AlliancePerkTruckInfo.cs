/*
 * Keeps the levels of the perk that saves and lookups know as "Truck".
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkTruckInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "Truck";

    public List<AlliancePerkTruckLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
