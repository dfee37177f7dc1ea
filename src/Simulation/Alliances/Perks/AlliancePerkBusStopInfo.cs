/*
 * Ties the ID "BusStop" to the perk's levels, in which level 1 comes first.
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkBusStopInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "BusStop";

    public List<AlliancePerkBusStopLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
