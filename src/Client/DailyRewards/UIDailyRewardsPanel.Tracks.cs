/*
 * Fills the pages from the player's four tracks: calendar, consecutive, progressive and videos.
 * Each Setup method runs Fill, which reuses or creates elements and binds an entry, a click action
 * and a status to each. The click actions choose between claiming, unlocking or reclaiming, and a
 * plain notice. Calendar and streak setup also leave a timer action behind, which the panel calls
 * each second to rewrite one countdown.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.DailyRewards;
using Simulation.Localization;
using Simulation.Rewards;

namespace Client.DailyRewards;

// One element for each entry, with the action that its state calls for.
public sealed partial class UIDailyRewardsPanel
{
    private const int DaysOfWeek = 7, UsualRows = 5;
    private const float CalendarHeight = 655, CALENDAR_Y_SIZE_INCREASE = 86;

    public UIDailyRewardCalendar RewardCalendarTemplate = null!;
    public UIDailyRewardStreak RewardStreakTemplate = null!;
    public UIDailyRewardAd RewardAdTemplate = null!;
    public GridLayout CalendarRewardsParent = null!;
    public SceneObject ConsecutiveRewardsParent = null!, ProgressiveRewardsParent = null!, AdRewardsParent = null!;
    public Label CalendarHint = null!, ConsecutiveStreak = null!, CurrentVisitsProgressive = null!;

    /// <summary>
    /// These lists keep their elements between setups, hidden ones included, so that a rebuild need
    /// not create them again.
    /// </summary>
    private readonly List<UIDailyRewardCalendar> _calendarElements = [];
    private readonly List<UIDailyRewardStreak> _consecutiveElements = [], _progressiveElements = [];
    private readonly List<UIDailyRewardAd> _adElements = [];
    /// <summary>
    /// Each action holds on to the one element that counts down. Setup clears it first, for a
    /// reused element may by then show another day.
    /// </summary>
    private Action? _updateCalendarTimer, _updateStreakTimer;

    public void SetupCalendarRewards()
    {
        if (!HasCalendar) return;

        var today = Player.GetCurrentDateTimeOffset();
        var days = DateTime.DaysInMonth(today.Year, today.Month);
        // Weeks begin on Monday.
        var blanks = ((int)today.AddDays(1 - today.Day).DayOfWeek + DaysOfWeek - 1) % DaysOfWeek;
        // Sunday is 0 in DayOfWeek, so adding 6 modulo 7 gives Monday 0 blanks and Sunday 6. The
        // division rounds up: 31 days from a Saturday give 5 blanks and (5 + 31 + 6) / 7 = 6 rows;
        // 30 days from a Monday give 5.
        var rows = (blanks + days + DaysOfWeek - 1) / DaysOfWeek;
        CalendarTab.TabTextMesh.Say(Term.Of(() => LocalizationHelper.GetMonthName(today)));
        FitCalendar(rows);

        // On the last day of the month no cell stands for tomorrow, so the timer stays null.
        _updateCalendarTimer = null;
        Fill(_calendarElements, RewardCalendarTemplate, CalendarRewardsParent.Object, rows * DaysOfWeek, (cell, place) =>
        {
            // The names go above the first row alone, whose places 0 to 6 are the columns from
            // Monday on.
            var weekday = place < DaysOfWeek ? Term.Of(() => LocalizationHelper.GetWeekDayName(place)) : null;
            var index = place - blanks;
            // The index is negative in the blanks before the first, for example -2 at place 3 with
            // 5 blanks. Those cells rely on GetReward giving null; the ones after the month are
            // stopped by the comparison with days.
            if (index < days && Player.CalendarRewards.GetReward(index) is { } entry) SetupDay(cell, entry, index, today.Day - 1, weekday);
            else cell.SetupReward(null, isCurrent: false, action: null, date: null, weekday);
        });
        var canReclaim = Enumerable.Range(0, days).Any(static index => Player.CalendarRewards.CanReclaim(Player, index, fromAd: false));
        CalendarHint.Say(canReclaim ? "DailyRewards/CALENDAR_HINT_MISSED" : "DailyRewards/CALENDAR_HINT");
    }

    public void SetupConsecutiveRewards()
    {
        var streak = Player.ConsecutiveRewards;
        _updateStreakTimer = null;
        Fill(_consecutiveElements, RewardStreakTemplate, ConsecutiveRewardsParent, streak.Rewards.Count, SetupStreakStep);
        UpdateConsecutiveTexts();
    }

    public void SetupProgressiveRewards()
    {
        var track = Player.ProgressiveRewards;
        Fill(_progressiveElements, RewardStreakTemplate, ProgressiveRewardsParent, track.Rewards.Count, (element, index) =>
        {
            var step = track.Rewards[index];
            // The label counts the visits a step needs, not its place in the row. The action
            // checks the step when it is tapped, so a claim made since the setup is respected.
            element.SetupReward(step, WriteDays(track.Timespan, step.CumulativeVisitsRequired), () =>
            {
                if (step.CanBeClaimed) PanelReward_Claim(step, () => Claim_Progressive(step));
                else PanelInfo_MissedOrUpcoming(step, [step.Reward]);
            });
            // Visits need not be consecutive, so no step is drawn as broken. The current step
            // itself does not count as upcoming.
            element.UpdateStatus(chainBroken: false, upcoming: track.GetCurrentRewardIndex() < index);
        });
        UpdateProgressiveTexts();
    }

    public void SetupAdRewards()
    {
        var track = Player.AdRewards;
        Fill(_adElements, RewardAdTemplate, AdRewardsParent, track.Rewards.Count, (element, index) =>
        {
            var entry = track.Rewards[index];
            element.SetupReward(entry, index + 1, () =>
            {
                if (entry.CanBeClaimed) PanelReward_ClaimReward(track, index);
                else if (index == track.Index && !entry.Claimed) PanelReward_UnlockReward(track, index);
                else PanelInfo_MissedOrUpcoming(entry, GetRewards(entry));
            });
            element.UpdateStatus(current: index == track.Index, upcoming: track.Index < index);
        });
    }

    private static void Fill<T>(List<T> elements, T template, SceneObject parent, int count, Action<T, int> setup) where T : Component
    {
        // Runs past count to hide surplus elements. After a month of 42 cells, one of 35 leaves
        // places 35 to 41 inactive and without setup.
        for (var place = 0; place < Math.Max(count, elements.Count); place++)
        {
            var element = SceneObjectHelper.CreateOrGetObject(elements, template, parent, place);
            element.SetActive(place < count);
            if (place < count) setup(element, place);
        }
    }

    /// <summary>
    /// Multiplies the interval instead of assuming days, so a track with an interval of one day and
    /// a count of 3 reads as three days.
    /// </summary>
    private static Term WriteDays(QelTimespan interval, int count) => Term.Of(() => (interval * count).ToStringLocalizedReadableLong(interval));

    /// <summary>The next row comes on another day, and only when nothing is left in this one.</summary>
    private static Term DescribeReachedRow<T>(ClaimableRewards<T> row) where T : DailyRewardContainer =>
        row.IsNextIntervalAfterLastVisit(Sandbox) ? "DailyRewards/TAKE_ALL_FIRST" : "General/DAILYREWARDS_STREAK_COMPLETE";

    private void UpdateConsecutiveTexts()
    {
        var streak = Player.ConsecutiveRewards;
        // A failed chain comes first, since the wish to recover it matters more than how far the
        // row has come.
        if (streak.ChainFailed) ConsecutiveStreak.Say("General/DAILYREWARDS_INFOPANEL_TITLE_RECOVER");
        else if (streak.AreAllCompleted()) ConsecutiveStreak.Say(DescribeReachedRow(streak));
        else ConsecutiveStreak.Say(Term.Of("General/DAILYREWARDS_CONSECUTIVE_INFO_PARAM_0", streak.Index));
    }

    private void UpdateProgressiveTexts()
    {
        var track = Player.ProgressiveRewards;
        if (track.AreAllCompleted()) CurrentVisitsProgressive.Say(DescribeReachedRow(track));
        else CurrentVisitsProgressive.Say(Term.Of("General/DAILYREWARDS_PROGRESSIVE_INFO_PARAM_0", track.CumulativeVisits));
    }

    /// <summary>A sixth row takes the hint's room.</summary>
    private void FitCalendar(int rows)
    {
        var height = CalendarHeight + (rows > UsualRows ? CALENDAR_Y_SIZE_INCREASE : 0) - UIDailyRewardCalendar.WeekdayHeight;
        var gap = CalendarRewardsParent.Spacing.Y;
        // Rows are separated by one gap fewer than their number, so one gap is added before
        // dividing and taken off each row. Five rows give (625 + 12) / 5 - 12 = 115.4; six give
        // (711 + 12) / 6 - 12 = 108.5.
        CalendarRewardsParent.CellSize = new(UIDailyRewardCalendar.Width, (height + gap) / rows - gap);
        CalendarHint.SetActive(rows <= UsualRows);
    }

    private void SetupDay(UIDailyRewardCalendar cell, DailyRewardContainer entry, int index, int today, Term? weekday)
    {
        var calendar = Player.CalendarRewards;
        // Both index and today count from zero, while the date written in the cell is index + 1.
        var (isCurrent, isTomorrow, isRedeemable) = (index == today, index == today + 1, calendar.CanReclaim(Player, index, fromAd: false));
        cell.SetupReward(entry, isCurrent, Open, index + 1, weekday);
        cell.UpdateStatus(isCurrent, upcoming: today < index, isRedeemable, isTomorrow);
        if (!isTomorrow) return;

        // The countdown is attached to tomorrow's cell, and is called at once so the cell does not
        // wait a second for its text.
        _updateCalendarTimer = () => cell.TimeForText.Say(WriteTime(calendar.GetTimeLeft(Sandbox)));
        _updateCalendarTimer();

        void Open()
        {
            // Today's gift can be tapped even before its Claimable flag is set, and the claim
            // checks CanBeClaimed again. Reclaiming comes second, so a day that is already
            // claimable is not paid for.
            if ((isCurrent || entry.Claimable) && !entry.Claimed) PanelReward_Claim(entry, () => Claim_Calendar(entry));
            else if (isRedeemable) PanelReward_Reclaim(entry, calendar.GetReclaimPrice(), calendar.IsAdWatch(index));
            else PanelInfo_MissedOrUpcoming(entry, [entry.Reward]);
        }
    }

    private void SetupStreakStep(UIDailyRewardStreak element, int index)
    {
        var streak = Player.ConsecutiveRewards;
        var (step, day) = (streak.Rewards[index], WriteDays(streak.Timespan, index + 1));
        // A step is broken if it was missed, or if the chain has failed and this is the step it
        // stopped at.
        var isBroken = step.Missed || streak.ChainFailed && index == streak.Index;
        element.SetupReward(step, day, Open);
        // The step at Index counts as upcoming here, which is harmless to a claimable one:
        // UpdateStatus tests the entry's flags before that.
        element.UpdateStatus(isBroken, upcoming: index >= streak.Index);
        if (index != streak.Index || streak.ChainFailed || streak.AreAllCompleted()) return;

        // Once the time has run out the label returns to the day, instead of resting at zero.
        _updateStreakTimer = () => element.UpdateText(streak.TimeTillNextReward(Sandbox) is { IsPositive: true } left ? WriteTime(left) : day);
        _updateStreakTimer();

        void Open()
        {
            if (step.CanBeClaimed) PanelReward_Claim(step, () => Claim_Consecutive(step));
            else if (!isBroken) PanelInfo_MissedOrUpcoming(step, [step.Reward]);
            else if (streak.AreAvailableClaimed()) PanelInfo_RecoverContent(() => streak.Break(Sandbox), RedeemAction_Consecutive, streak.GetRecoveryPrice());
            else PanelInfo_MissedOrUpcoming(step, [step.Reward], "DailyRewards/TAKE_OTHERS_FIRST");
        }
    }
}
