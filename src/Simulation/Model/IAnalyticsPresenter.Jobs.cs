using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Rewards;

namespace Simulation.Model;

/// <summary>What the player got for jobs, contracts and live events.</summary>
public partial interface IAnalyticsPresenter
{
    void JobsRewarded(Reward reward) { }
    void ContractCollected(Parameters.ContractReward reward) { }
    void EventTargetCollected(EventData data, int index) { }
    void EventTierCollected(EventData data, int tier) { }

    /// <param name="data">The event, with the player's points.</param>
    /// <param name="lastTarget">The points of its last target.</param>
    /// <param name="missing">The points that the player lacks for that; 0 when it was reached.</param>
    void EventEnded(EventData data, int lastTarget, int missing) { }
}
