using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.DailyRewards;

/// <summary>
/// A track of rewards that open day by day, in the player's own time zone. The client moves it and tells the server, which
/// follows. A new set of entries is a new track in the player's record.
/// </summary>
public abstract class DailyRewardsBase<T> where T : StatefulContainer
{
    public Timestamp LastDailyVisit;
    public List<T> Rewards = [];

    /// <summary>From one reward to the next.</summary>
    public abstract QelTimespan Timespan { get; }

    /// <summary>The hour at which the track's days begin.</summary>
    public abstract int IntervalStartTime { get; }

    protected static DailyRewardsParameters Configuration => Parameters.Current.dailyRewardsParameters;

    /// <summary>The track's name in the log.</summary>
    protected abstract string Source { get; }

    /// <summary>Whether it wants the player's attention.</summary>
    public virtual bool Notify(SandboxData sandbox) => !AreAvailableClaimed();

    /// <summary>A freshly made track takes the place of this one in the player's record.</summary>
    public abstract void Create(SandboxData sandbox);

    public abstract void TryAdvance(SandboxData sandbox, Timestamp time);
    public abstract T? GetCurrentReward(SandboxData sandbox);

    public virtual T? GetReward(int index) => Rewards.ElementAtOrDefault(index);
    public bool AreAllCompleted() => Rewards.TrueForAll(entry => entry.Claimable || entry.Claimed);
    public bool AreAllClaimed() => Rewards.TrueForAll(entry => entry.Claimed);
    public bool AreAvailableClaimed() => !Rewards.Exists(entry => entry.CanBeClaimed);
    public virtual int GetAvailableCount() => Rewards.Count(entry => entry.CanBeClaimed);

    /// <summary>Negative when it is due.</summary>
    public QelTimespan TimeTillNextReward(SandboxData sandbox) => TimeTillNextReward(sandbox, LastDailyVisit);

    /// <summary>Periods of days end at the track's hour, whenever on its day the visit was; shorter ones count from the visit.</summary>
    public QelTimespan TimeTillNextReward(SandboxData sandbox, Timestamp from)
    {
        var days = Timespan.DaysUncapped;
        var next = days < 1 ? from + Timespan : sandbox.Player!.GetLastMidnight(from) + QelTimespan.FromDaysHours(days, IntervalStartTime);
        return next - Timekeeper.CurrentPhysicsStamp;
    }

    public QelTimespan GetTimeLeft(SandboxData sandbox) => TimeTillNextReward(sandbox, Timekeeper.CurrentPhysicsStamp);
    public bool IsNextIntervalAfterLastVisit(SandboxData sandbox) => !TimeTillNextReward(sandbox).IsPositive;

    /// <summary>The chains of the configuration take turns.</summary>
    protected static int GetNext(int index, int count) => index + 1 >= 0 && index + 1 < count ? index + 1 : 0;

    protected void LogReward(SandboxData sandbox, List<object?>? reward) => sandbox.LogNoTrace("Source=", Source, reward);
}
