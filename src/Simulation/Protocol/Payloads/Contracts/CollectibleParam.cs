/*
 * Names one hard-coded collectible kind; no count goes with it.
 */
using Simulation.Goals;

namespace Simulation.Protocol.Payloads.Contracts;

public sealed class CollectibleParam : ParamBase
{
    public GoalSystem.HardCoded.Collectibles Type;
}
