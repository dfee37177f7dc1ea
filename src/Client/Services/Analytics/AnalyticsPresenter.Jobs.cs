/*
 * Hands job, contract and live event results to AnalyticsManager, one call apiece, unpacking only
 * the fields that are reported.
 */
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Rewards;

namespace Client.Services.Analytics;

internal sealed partial class AnalyticsPresenter
{
    public void JobsRewarded(Reward reward) => AnalyticsManager.PlayerRewarded(reward, "Jobs");
    public void ContractCollected(Parameters.ContractReward reward) => AnalyticsManager.ContractCollect(reward.SC, reward.HC, reward.PlayerXP);
    public void EventTargetCollected(EventData data, int index) => AnalyticsManager.EventTargetCollect(index);
    public void EventTierCollected(EventData data, int tier) => AnalyticsManager.EventTierCollect(tier);
    /// <summary>
    /// The last argument tells whether the event was finished: missing 0 gives true, missing 2
    /// gives false.
    /// </summary>
    public void EventEnded(EventData data, int lastTarget, int missing) => AnalyticsManager.EventEnd(data.Points, lastTarget, missing, missing == 0);
}
