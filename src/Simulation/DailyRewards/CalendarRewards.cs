using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Simulation.DailyRewards;

/// <summary>One reward for each day of the month. Missed days can be had back, the latest first.</summary>
public sealed class CalendarRewards : ClaimableRewards<DailyRewardContainer>
{
    private const int February = 2;
    private const int DaysOfLongFebruary = 29;

    /// <summary>The first day that is had back costs so many times the base price, each further one once more.</summary>
    private const int FirstReclaimFactor = 2;

    /// <summary>1 to 12; 0 until there is one.</summary>
    public int Month;

    /// <summary>Those for use at once.</summary>
    public int Claims;

    public int ReclaimTimes;

    /// <summary>The missed day that an advertisement brings back; -1 for none.</summary>
    public int WatchAdIndex = -1;

    public CalendarRewards() { }

    public CalendarRewards(Serialized data)
    {
        (Claims, LastDailyVisit, Month) = (data.Claims, data.LastDailyVisit, data.Month);
        (ReclaimTimes, Rewards, WatchAdIndex) = (data.ReclaimTimes, data.Rewards ?? [], data.WatchAdIndex);
    }

    private CalendarRewards(SandboxData sandbox, DateTimeOffset today)
    {
        if (Configuration.CalendarRewards.Months.Find(month => month.MonthInt == today.Month)?.Rewards is not { } days)
        {
            sandbox.LogError("No Rewards found");
            return;
        }

        Month = today.Month;
        Rewards = [.. days.Select(day => day.CreateFrom(sandbox))];
        // The last reward of a month is its best, so the one before it goes.
        if (Month == February && !DateTime.IsLeapYear(today.Year) && Rewards.Count == DaysOfLongFebruary) Rewards.RemoveAt(Rewards.Count - 2);
    }

    public override QelTimespan Timespan => QelTimespan.FromDays(1);
    public override int IntervalStartTime => 0;

    protected override string Source => "CalendarDailyReward";
    protected override Collectibles Collectible => Collectibles.Calendar;

    /// <summary>Whether it is another month's. Under a clock that was set back the later month stays, or its days would come twice.</summary>
    public bool IsOutdated(SandboxData sandbox)
    {
        var today = sandbox.Player!.GetCurrentDateTimeOffset();
        return (today.Month != Month || CheckIfWrongYear(today)) && LastDailyVisit <= Timekeeper.CurrentPhysicsStamp;
    }

    public override void Create(SandboxData sandbox)
    {
        sandbox.Player!.CalendarRewards = new(sandbox, sandbox.Player.GetCurrentDateTimeOffset());
        Start(sandbox);
        if (sandbox.IsClient) sandbox.SendEvent.CalendarDailyRewardsGenerated();
    }

    public static void Start(SandboxData sandbox)
    {
        if (sandbox.IsClient) Presenters.DailyRewards.CalendarChanged();
    }

    public override void TryAdvance(SandboxData sandbox, Timestamp time)
    {
        var today = GetCurrentReward(sandbox);
        // After a change of the time zone, a visit of last night may have been today. Under a clock that was set back, a later month's days wait.
        var isUntouched = today is { Claimable: false, Claimed: false, Missed: false } && LastDailyVisit <= time;
        if (!(isUntouched || IsNextIntervalAfterLastVisit(sandbox)) || AreAllCompleted()) return;
        if (today is null) throw new InvalidOperationException("the month has no reward for today");

        foreach (var day in Rewards.TakeWhile(day => day != today))
            if (!day.Claimed) day.Missed = true;
        WatchAdIndex = GetLastMissedRewardIndex();
        today.Claimable = true;
        LastDailyVisit = time;
        if (!sandbox.IsClient) return;
        sandbox.SendEvent.CalendarRewardsAdvanced(time);
        Presenters.DailyRewards.CalendarChanged();
    }

    public override DailyRewardContainer? GetCurrentReward(SandboxData sandbox) => GetReward(sandbox.Player!.GetCurrentDateTimeOffset().Day - 1);
    public override bool Notify(SandboxData sandbox) => GetCurrentReward(sandbox) is { Claimed: false };

    /// <summary>Today counts even before the calendar has moved on to it.</summary>
    public override int GetAvailableCount() =>
        base.GetAvailableCount() + (SandboxData.Client is { } sandbox && GetCurrentReward(sandbox) is { Claimed: false, Claimable: false } ? 1 : 0);

    public override void GiveReward(SandboxData sandbox, int index)
    {
        base.GiveReward(sandbox, index);
        Claims++;
    }

    /// <summary>The one day that can be had back now; -1 for none.</summary>
    public int GetLastMissedRewardIndex() => Rewards.FindLastIndex(day => day is { Missed: true, Claimable: false, Claimed: false });

    public int GetReclaimPrice() => Configuration.CalendarRewards.ReclaimPrice * (ReclaimTimes + FirstReclaimFactor);
    public int CountReclaims() => Rewards.Count(day => day.Claimed) - Claims;
    public bool IsAdWatch(int index) => index >= 0 && index == WatchAdIndex;

    /// <summary>Nobody has missed a day before his first.</summary>
    public static bool IsReclaimIndexValid(PlayerData player, int index) =>
        index >= 0 && GetDate(player, index) >= player.StartedStamp.ToDateTimeOffset(player).Date;

    public bool CanReclaim(PlayerData player, int index, bool fromAd) =>
        index == GetLastMissedRewardIndex() && IsReclaimIndexValid(player, index) && (!fromAd || IsAdWatch(index));

    /// <summary>Gives the player at this end a missed day, for which he has paid or watched. Ask <see cref="CanReclaim"/> before he does.</summary>
    public void ReclaimReward(int index, bool fromAd, int price)
    {
        var sandbox = SandboxData.Client!;
        if (!CanReclaim(sandbox.Player!, index, fromAd)) return;

        RecoverReward(index);
        sandbox.SendEvent.CalendarDailyRewardReclaimed(index, fromAd);
        Presenters.Analytics.CalendarDayReclaimed(GetWeekday(sandbox, index), Rewards[index].GetTypeName(), CountReclaims(), fromAd, price);
    }

    /// <summary>On this end only. The day stays marked as missed until it is claimed.</summary>
    public void RecoverReward(int index)
    {
        Rewards[index].Claimable = true;
        ReclaimTimes++;
    }

    protected override void SendClaimed(SandboxData sandbox, int index) => sandbox.SendEvent.CalendarDailyRewardClaimed(index);
    protected override void SendKept(SandboxData sandbox, int index) => sandbox.SendEvent.CalendarMarkRewardAsClaimed(index);

    protected override void SendAnalytics(SandboxData sandbox, int index, DailyRewardContainer entry)
    {
        Presenters.Analytics.CalendarDayClaimed(GetWeekday(sandbox, index), entry.GetTypeName(), Claims);
        Presenters.Analytics.DailyRewardClaimed(entry.Reward, "DailyCalendar");
    }

    private static string GetWeekday(SandboxData sandbox, int index) => GetDate(sandbox.Player!, index).DayOfWeek.ToString();

    private static DateTime GetDate(PlayerData player, int index)
    {
        var today = player.GetCurrentDateTimeOffset().Date;
        return today.AddDays(index + 1 - today.Day);
    }

    private bool CheckIfWrongYear(DateTimeOffset date) => Rewards.Count == (DateTime.IsLeapYear(date.Year) ? DaysOfLongFebruary - 1 : DaysOfLongFebruary);

    public class Serialized
    {
        public int Claims;
        public Timestamp LastDailyVisit;
        public int Month;
        public int ReclaimTimes;
        public List<DailyRewardContainer>? Rewards;
        public int WatchAdIndex = -1;

        public Serialized() { }

        public Serialized(CalendarRewards master)
        {
            (Claims, LastDailyVisit, Month) = (master.Claims, master.LastDailyVisit, master.Month);
            (ReclaimTimes, Rewards, WatchAdIndex) = (master.ReclaimTimes, master.Rewards, master.WatchAdIndex);
        }
    }
}
