/*
 * Tells which placement a rewarded advertisement belongs to, nothing more.
 */
using Simulation.Rewards;

namespace Simulation.Protocol.Payloads;

public sealed class RewardedAdPlacementParam : ParamBase
{
    public RewardedPlacement Placement;
}
