/*
 * Names a project by number; tasks and winners may each be null, so readers have to check.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceProjectSwitchParam : ParamBase
{
    public int Project;
    public List<TaskData.Serialized>? Tasks;
    public List<AllianceInfo.Serialized>? Winners;
}
