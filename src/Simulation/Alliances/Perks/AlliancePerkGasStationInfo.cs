/*
 * Ties the ID "GasStation" to the levels from which an alliance's perk is built.
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkGasStationInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "GasStation";

    public List<AlliancePerkGasStationLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
