/*
 * Counts one visit for each interval in which the player turns up, and opens the steps whose
 * required number of visits is reached. TryAdvance drives this: once the interval after
 * LastDailyVisit is over, it counts a visit or, when all steps are claimed, begins the next chain.
 * SetNextChain resets nothing but puts a new track into the player's record, so a reference to the
 * old one is stale afterwards. On the client these moves also go out as events.
 */
using Simulation.Model;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>Rewards for the number of days on which the player came, however far apart they were.</summary>
public sealed class ProgressiveRewards : ClaimableRewards<DailyRewardContainer.ProgressiveReward>
{
    public int CumulativeVisits;

    /// <summary>The index of the chain in the configuration; -1 before the first.</summary>
    public int CurrentIndex = -1;

    public ProgressiveRewards() { }

    /// <summary>
    /// A record without a list gets an empty one, which makes HasNoChain true.
    /// </summary>
    public ProgressiveRewards(Serialized data) =>
        (CumulativeVisits, CurrentIndex, LastDailyVisit, Rewards) = (data.CumulativeVisits, data.CurrentIndex, data.LastDailyVisit, data.Rewards ?? []);

    public override QelTimespan Timespan => Configuration.ProgressiveRewards.Timespan;
    public override int IntervalStartTime => Configuration.ProgressiveRewards.IntervalStartTime;
    public bool HasNoChain => Rewards.Count == 0 || CurrentIndex < 0;
    public int NextChain => GetNext(CurrentIndex, Configuration.ProgressiveRewards.Chains.Count);

    protected override string Source => "CumulativeDailyReward";
    protected override Collectibles Collectible => Collectibles.Progressive;

    /// <summary>Begins the chain that follows the given one.</summary>
    public static void SetNextChain(SandboxData sandbox, int chain)
    {
        var chains = Configuration.ProgressiveRewards.Chains;
        // Goes round: -1 leads to 0, and so does the last chain.
        var next = GetNext(chain, chains.Count);
        var steps = chains[next].Rewards.ConvertAll(step => (DailyRewardContainer.ProgressiveReward)step.CreateFrom(sandbox));
        var track = sandbox.Player!.ProgressiveRewards = new() { CurrentIndex = next, Rewards = steps };
        track.Start(sandbox);
        if (sandbox.IsClient) sandbox.SendEvent.ProgressiveDailyRewardsGenerated(next);
    }

    public override void Create(SandboxData sandbox) => SetNextChain(sandbox, CurrentIndex);

    /// <summary>This visit is the chain's first.</summary>
    public void Start(SandboxData sandbox)
    {
        // From 0 the count below makes 1, so a step that requires one visit opens at once.
        CumulativeVisits = 0;
        CountVisit(Timekeeper.CurrentPhysicsStamp);
        if (sandbox.IsClient) Presenters.DailyRewards.ProgressiveChanged();
    }

    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        if (!IsNextIntervalAfterLastVisit(sandbox)) return;
        // LastDailyVisit isn't touched in this branch, so the interval stays due and the first
        // call after the last claim begins the next chain.
        if (AreAllCompleted())
        {
            // Gifts that wait would go with their chain.
            if (AreAllClaimed()) Create(sandbox);
            return;
        }

        // One visit, however many intervals went by: five days away still add 1.
        CountVisit(time);
        if (!sandbox.IsClient) return;
        sandbox.SendEvent.ProgressiveDailyRewardAdvanced(time);
        Presenters.DailyRewards.ProgressiveChanged();
    }

    /// <summary>The last step that was reached.</summary>
    public override DailyRewardContainer.ProgressiveReward? GetCurrentReward(SandboxData sandbox) => Rewards.TakeWhile(IsReached).LastOrDefault();

    /// <summary>-1 before the first step.</summary>
    public int GetCurrentRewardIndex() => Rewards.FindLastIndex(IsReached);

    protected override void SendClaimed(SandboxData sandbox, int index)
    {
        // The claim goes out first, because its index belongs to the old chain. Unlike the streak,
        // the next chain doesn't wait for the interval, and it counts the present visit as its
        // first.
        sandbox.SendEvent.ProgressiveDailyRewardClaimed(index);
        if (AreAllClaimed()) Create(sandbox);
    }

    /// <summary>
    /// Keeping the last step begins no chain here; TryAdvance does so once the interval is over.
    /// </summary>
    protected override void SendKept(SandboxData sandbox, int index) => sandbox.SendEvent.ProgressiveMarkRewardAsClaimed(index);

    protected override void SendAnalytics(SandboxData sandbox, int index, DailyRewardContainer.ProgressiveReward entry)
    {
        Presenters.Analytics.ProgressiveStepClaimed(index, entry.GetTypeName());
        Presenters.Analytics.DailyRewardClaimed(entry.Reward, "DailyProgressive");
    }

    private bool IsReached(DailyRewardContainer.ProgressiveReward step) => step.CumulativeVisitsRequired <= CumulativeVisits;

    private void CountVisit(Timestamp time)
    {
        LastDailyVisit = time;
        CumulativeVisits++;
        SetRewardsClaimable();
    }

    private void SetRewardsClaimable()
    {
        // Stops at the first step that is neither open nor reached, so it relies on ascending
        // requirements: with 1, 3 and 7, the third visit opens the first two.
        foreach (var step in Rewards.TakeWhile(step => step.Claimable || IsReached(step))) step.Claimable = true;
    }

    public class Serialized
    {
        public int CumulativeVisits;
        public int CurrentIndex = -1;
        public Timestamp LastDailyVisit;
        public List<DailyRewardContainer.ProgressiveReward>? Rewards;

        public Serialized() { }

        public Serialized(ProgressiveRewards master) =>
            (CumulativeVisits, CurrentIndex, LastDailyVisit, Rewards) = (master.CumulativeVisits, master.CurrentIndex, master.LastDailyVisit, master.Rewards);
    }
}
