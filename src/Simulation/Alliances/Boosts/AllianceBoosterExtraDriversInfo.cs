/*
 * Ties the ID "ExtraDrivers" to the levels from which an alliance's booster is built.
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterExtraDriversInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "ExtraDrivers";

    public List<AllianceBoosterExtraDriversLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
