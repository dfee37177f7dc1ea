/*
 * Carries generated tasks in serialized form; the list has to be set, though it may be empty.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceProjectTaskGenerationResultParam : ParamBase
{
    public required List<TaskData.Serialized> Tasks;
}
