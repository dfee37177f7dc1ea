/*
 * Gives the base class its whole number as the decimal that the texts show.
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterExtraDriversLevelInfo : AllianceBoosterLevelInfo
{
    public int ExtraDrivers;

    protected override decimal Effect => ExtraDrivers;
}
