/*
 * Carries one of GoalSystem's hard-coded actions, without a count.
 */
using Simulation.Goals;

namespace Simulation.Protocol.Payloads;

public sealed class TaskActionParam : ParamBase
{
    public GoalSystem.HardCoded.Actions Action;
}
