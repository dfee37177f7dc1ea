/*
 * Gives the description the whole member cap, not an increase in percent.
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkMemberCapLevelInfo : AlliancePerkLevelInfo
{
    public int MemberCap;

    protected override object[] Effects => [MemberCap];
}
