/*
 * Gives a perk level its member cap, which is also its only effect.
 */
namespace Simulation.Alliances;

public class AlliancePerkMemberCapLevelInfo : AlliancePerkLevelInfo
{
    public int MemberCap;

    protected override object[] Effects => [MemberCap];
}
