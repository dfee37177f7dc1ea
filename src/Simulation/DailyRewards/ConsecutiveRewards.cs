using Simulation.Model;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>The streak: one step for each day in a row. Whoever comes too late pays to go on, or begins anew.</summary>
public sealed class ConsecutiveRewards : ClaimableRewards<DailyRewardContainer>
{
    /// <summary>The server hears of a visit a little after it was made.</summary>
    private static readonly QelTimespan ServerPatience = QelTimespan.FromMinutes(1);

    /// <summary>A day was missed, and the chain waits for the player's decision.</summary>
    public bool ChainFailed;

    /// <summary>The index of the chain in the configuration; -1 before the first.</summary>
    public int CurrentIndex = -1;

    /// <summary>The index of the next step, or of the one that was missed.</summary>
    public int Index;

    public int RedeemTimes;

    public ConsecutiveRewards() { }

    public ConsecutiveRewards(Serialized data)
    {
        (CurrentIndex, ChainFailed, Index) = (data.CurrentIndex, data.ChainFailed, data.Index);
        (RedeemTimes, LastDailyVisit, Rewards) = (data.RedeemTimes, data.LastDailyVisit, data.Rewards ?? []);
    }

    public override QelTimespan Timespan => Configuration.ConsecutiveRewards.Timespan;
    public override int IntervalStartTime => Configuration.ConsecutiveRewards.IntervalStartTime;
    public bool HasNoChain => Rewards.Count == 0 || CurrentIndex < 0;
    public int NextChain => GetNext(CurrentIndex, Configuration.ConsecutiveRewards.Chains.Count);

    protected override string Source => "StreakDailyReward";
    protected override Collectibles Collectible => Collectibles.Consecutive;

    /// <summary>Begins the chain that follows the given one.</summary>
    public static void CreateNext(SandboxData sandbox, int chain)
    {
        var chains = Configuration.ConsecutiveRewards.Chains;
        var next = GetNext(chain, chains.Count);
        var track = new ConsecutiveRewards { CurrentIndex = next, Rewards = chains[next].Rewards.ConvertAll(step => step.CreateFrom(sandbox)) };
        sandbox.Player!.ConsecutiveRewards = track;
        track.Start(sandbox);
        if (sandbox.IsClient) sandbox.SendEvent.ConsecutiveDailyRewardsGenerated(next);
    }

    public override void Create(SandboxData sandbox) => CreateNext(sandbox, CurrentIndex);

    /// <summary>The first step is open at once.</summary>
    public void Start(SandboxData sandbox)
    {
        Index = 0;
        OpenStep(Timekeeper.CurrentPhysicsStamp);
        if (sandbox.IsClient) Presenters.DailyRewards.StreakChanged();
    }

    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        if (ChainFailed || !IsNextIntervalAfterLastVisit(sandbox)) return;
        if (AreAllCompleted())
        {
            // Gifts that wait would go with their chain.
            if (AreAllClaimed()) Create(sandbox);
            return;
        }

        LogState(sandbox, "Before");
        CheckStuckProblem(modifyData: true);
        if (Index < Rewards.Count) OpenOrMissStep(sandbox, time);
        else sandbox.LogNoTrace("Consecutive Reward has reached it's end and is within time frame, do nothing");
        LogState(sandbox, "After");
    }

    /// <summary>Reports steps that a damaged record has left locked below a claimed one.</summary>
    /// <param name="modifyData">They are opened, too.</param>
    public void CheckStuckProblem(bool modifyData)
    {
        var lastClaimed = Rewards.FindLastIndex(step => step.Claimed);
        var report = "";
        for (var index = lastClaimed - 1; index >= 0; index--)
        {
            if (Rewards[index] is not { Claimed: false, Claimable: false, Missed: false } step) continue;

            step.Claimable = modifyData;
            report += $"\n{step} of index {index} reported incorrect status, reward state -"
                + $"claimed: {step.Claimed} claimable: {step.Claimable} missed: {step.Missed} ";
        }

        if (report.Length > 0) Logger.LogError($"Problem detected,  non-claimed rewards after last claimed: {lastClaimed} {report}");
    }

    /// <summary>The next step is due, and it isn't too late for it.</summary>
    public bool IsWithinTimeFrame(SandboxData sandbox)
    {
        var late = QelTimespan.Zero - TimeTillNextReward(sandbox);
        var window = !sandbox.IsClient && Timespan.IsAtLeastADay ? Timespan + ServerPatience : Timespan;
        return !late.IsNegative && late < window;
    }

    public override DailyRewardContainer? GetCurrentReward(SandboxData sandbox) => GetReward(Index);

    /// <summary>Notes; twice as many with each step.</summary>
    public int GetRecoveryPrice() => (int)(Configuration.ConsecutiveRewards.RecoveryPrice * MathF.Pow(2, Index));

    /// <summary>Repairs the chain of the player at this end, who has paid.</summary>
    public void ReclaimReward(int index, int price)
    {
        if (!ChainFailed || index != Index) return;

        RecoverReward(Timekeeper.CurrentPhysicsStamp);
        SandboxData.Client!.SendEvent.ConsecutiveDailyRewardRedeemed(index);
        Presenters.Analytics.StreakRecovered(index, Rewards[index].GetTypeName(), price);
    }

    /// <summary>On this end only: the missed step opens, and the streak goes on from that time.</summary>
    public void RecoverReward(Timestamp time)
    {
        (Rewards[Index].Missed, ChainFailed) = (false, false);
        RedeemTimes++;
        OpenStep(time);
    }

    /// <summary>Gives a broken streak up, with the steps that the player hasn't claimed.</summary>
    public void Break(SandboxData sandbox)
    {
        if (!ChainFailed || sandbox.Player!.ConsecutiveRewards != this) return;

        Presenters.Analytics.StreakGivenUp(Index, Rewards[Index].GetTypeName());
        Create(sandbox);
    }

    /// <summary>The claim goes out before the next chain, or the server would look for its step in that one.</summary>
    protected override void SendClaimed(SandboxData sandbox, int index)
    {
        sandbox.SendEvent.ConsecutiveDailyRewardClaimed(index);
        if (AreAllClaimed() && IsNextIntervalAfterLastVisit(sandbox)) Create(sandbox);
    }

    protected override void SendKept(SandboxData sandbox, int index) => sandbox.SendEvent.ConsecutiveMarkRewardAsClaimed(index);

    protected override void SendAnalytics(SandboxData sandbox, int index, DailyRewardContainer entry)
    {
        Presenters.Analytics.StreakStepClaimed(index, entry.GetTypeName());
        Presenters.Analytics.DailyRewardClaimed(entry.Reward, "DailyStreak");
    }

    private void OpenStep(Timestamp time)
    {
        Rewards[Index++].Claimable = true;
        LastDailyVisit = time;
    }

    private void OpenOrMissStep(SandboxData sandbox, Timestamp time)
    {
        if (IsWithinTimeFrame(sandbox)) OpenStep(time);
        else (Rewards[Index].Missed, ChainFailed) = (true, true);
        if (!sandbox.IsClient) return;

        sandbox.SendEvent.ConsecutiveDailyRewardAdvanced(time);
        Presenters.DailyRewards.StreakChanged();
    }

    private void LogState(SandboxData sandbox, string moment) =>
        sandbox.LogNoTrace(moment, "client:", sandbox.IsClient, "step:", Index, "now:", Timekeeper.CurrentPhysicsStamp, "last visit:", LastDailyVisit);

    public class Serialized
    {
        public int CurrentIndex = -1;
        public bool ChainFailed;
        public int Index;
        public int RedeemTimes;
        public Timestamp LastDailyVisit;
        public List<DailyRewardContainer>? Rewards;

        public Serialized() { }

        public Serialized(ConsecutiveRewards master)
        {
            (CurrentIndex, ChainFailed, Index) = (master.CurrentIndex, master.ChainFailed, master.Index);
            (RedeemTimes, LastDailyVisit, Rewards) = (master.RedeemTimes, master.LastDailyVisit, master.Rewards);
        }
    }
}
