/*
 * Adds serialized tasks to the reward choices that the base carries.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class ProjectRewardsCollectionResultParam : ProjectRewardsCollectionParam
{
    public required List<TaskData.Serialized> Tasks;
}
