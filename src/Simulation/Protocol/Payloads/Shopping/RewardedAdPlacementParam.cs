/*
 * Carries the placement of a rewarded advertisement, without the reward itself.
 */
using Simulation.Rewards;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class RewardedAdPlacementParam : ParamBase
{
    public RewardedPlacement Placement;
}
