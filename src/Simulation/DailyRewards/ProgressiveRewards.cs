using Simulation.Model;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>Rewards for the number of days on which the player came, however far apart they were.</summary>
public sealed class ProgressiveRewards : ClaimableRewards<DailyRewardContainer.ProgressiveReward>
{
    public int CumulativeVisits;

    /// <summary>Of the chain in the configuration; -1 before the first.</summary>
    public int CurrentIndex = -1;

    public ProgressiveRewards() { }

    public ProgressiveRewards(Serialized data) =>
        (CumulativeVisits, CurrentIndex, LastDailyVisit, Rewards) = (data.CumulativeVisits, data.CurrentIndex, data.LastDailyVisit, data.Rewards ?? []);

    public override QelTimespan Timespan => Configuration.ProgressiveRewards.Timespan;
    public override int IntervalStartTime => Configuration.ProgressiveRewards.IntervalStartTime;
    public bool HasNoChain => Rewards.Count == 0 || CurrentIndex < 0;
    public int NextChain => GetNext(CurrentIndex, Configuration.ProgressiveRewards.Chains.Count);

    protected override string Source => "CumulativeDailyReward";
    protected override Collectibles Collectible => Collectibles.Progressive;

    /// <summary>Begins the next chain, with this visit as its first.</summary>
    public void Create(SandboxData sandbox)
    {
        var steps = Configuration.ProgressiveRewards.Chains[NextChain].Rewards;
        var track = new ProgressiveRewards
        {
            CurrentIndex = NextChain,
            Rewards = steps.ConvertAll(step => (DailyRewardContainer.ProgressiveReward)step.CreateFrom(sandbox)),
        };
        track.CountVisit(Timekeeper.CurrentPhysicsStamp);
        sandbox.Player!.ProgressiveRewards = track;
        if (!sandbox.IsClient) return;
        Presenters.DailyRewards.ProgressiveChanged();
        sandbox.SendEvent.ProgressiveDailyRewardsGenerated(track.CurrentIndex);
    }

    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        if (!IsNextIntervalAfterLastVisit(sandbox)) return;
        if (AreAllCompleted())
        {
            Create(sandbox);
            return;
        }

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
        sandbox.SendEvent.ProgressiveDailyRewardClaimed(index);
        if (AreAllClaimed()) Create(sandbox);
    }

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
