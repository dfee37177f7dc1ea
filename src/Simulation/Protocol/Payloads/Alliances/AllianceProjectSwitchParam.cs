/*
 * Names a project by number, with serialized tasks and winners; either list may be null, which
 * differs from an empty one.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectSwitchParam : ParamBase
{
    public int Project;
    public List<TaskData.Serialized>? Tasks;
    public List<AllianceInfo.Serialized>? Winners;
}
