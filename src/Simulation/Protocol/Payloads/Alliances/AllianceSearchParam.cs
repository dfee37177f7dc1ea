/*
 * Carries the filters of an alliance search; texts and tags may be null, while numbers left out
 * arrive as zero.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceSearchParam : ParamBase
{
    public int EnlistmentLevelRequirement;
    public AllianceEnlistmentMode EnlistmentMode;
    public string? Language;
    public int LevelMin;
    public int MembersCountMax;
    public int MembersCountMin;
    public string? Name;
    public string? Region;
    public List<string>? Tags;
}
