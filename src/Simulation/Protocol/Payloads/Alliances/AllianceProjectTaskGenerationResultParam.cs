/*
 * Carries the generated alliance project tasks in their serialized form.
 */
using Simulation.Alliances.Projects;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProjectTaskGenerationResultParam : ParamBase
{
    public required List<TaskData.Serialized> Tasks;
}
