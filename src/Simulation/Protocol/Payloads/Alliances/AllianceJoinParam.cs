/*
 * Brings an alliance whole, with profiles and tasks in lists beside it, all serialized and none of
 * them optional.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceJoinParam : ParamBase
{
    public required AllianceData.Serialized Alliance;
    public required List<ProfileInfo.Serialized> Profiles;
    public required List<TaskData.Serialized> Tasks;
}
