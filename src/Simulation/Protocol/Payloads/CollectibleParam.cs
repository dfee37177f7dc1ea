/*
 * Carries one collectible kind, as a value of GoalSystem's hard-coded enumeration.
 */
using Simulation.Goals;

namespace Simulation.Protocol.Payloads;

public sealed class CollectibleParam : ParamBase
{
    public GoalSystem.HardCoded.Collectibles Type;
}
