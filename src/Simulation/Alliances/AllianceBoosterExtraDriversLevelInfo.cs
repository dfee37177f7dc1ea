/*
 * Holds one level's number of extra drivers, and gives it out as the level's Effect.
 */
namespace Simulation.Alliances;

public class AllianceBoosterExtraDriversLevelInfo : AllianceBoosterLevelInfo
{
    public int ExtraDrivers;

    protected override decimal Effect => ExtraDrivers;
}
