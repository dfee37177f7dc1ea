/*
 * Names the rewards to collect: a list of tier rewards and an optional personal one.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Alliances;

public class ProjectRewardsCollectionParam : ParamBase
{
    public Parameters.PurchasedCurrencyConversion.CustomType? PersonalReward;
    public required List<Parameters.PlayerRewardType> TierRewards;
}
