/*
 * Repeats the collected rewards through its base and adds serialized tasks.
 */
using Simulation.Alliances.Projects;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class ProjectRewardsCollectionResultParam : ProjectRewardsCollectionParam
{
    public required List<TaskData.Serialized> Tasks;
}
