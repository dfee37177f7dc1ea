/*
 * Names one hard-coded goal action; no count goes with it.
 */
using Simulation.Goals;

namespace Simulation.Protocol.Payloads.Contracts;

public sealed class TaskActionParam : ParamBase
{
    public GoalSystem.HardCoded.Actions Action;
}
