/*
 * Returns two separate lists of serialized alliances; both must be set, even if empty.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceSearchResultParam : ParamBase
{
    public required List<AllianceInfo.Serialized> All;
    public required List<AllianceInfo.Serialized> Suggested;
}
