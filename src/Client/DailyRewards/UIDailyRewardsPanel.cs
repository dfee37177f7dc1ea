/*
 * Runs the daily rewards dialog: opening it, choosing a tab, and keeping its countdowns and texts
 * current. Show advances the tracks, rebuilds the elements and selects a tab before it makes the
 * panel visible. While it is visible, OnFrame repeats the advance about once a second and updates
 * the timers. The field _tab decides which page is active, which badge is cleared and which timers
 * run.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.DailyRewards;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.DailyRewards;

/// <summary>The month, the two streaks and the videos. The tracks move on while it is open.</summary>
public sealed partial class UIDailyRewardsPanel : UIDialog<UIDailyRewardsPanel>
{
    private const float UpdateFreqSec = 1;

    public QelTab CalendarTab = null!, StreaksTab = null!, VideoRewardsTab = null!;
    public SceneObject CalendarElement = null!, StreaksElement = null!, VideoRewardsParent = null!;
    public Label ConsecutiveDescText = null!, ProgressiveDescText = null!, AdDescText = null!, ForNextAdText = null!;

    /// <summary>Leads to the notes in the shop. Its holder is hidden, for the game has no offers from elsewhere.</summary>
    public Key OfferwallButton = null!;

    /// <summary>
    /// Set by OpenFromHUD and used up by SelectTabToShow, so it affects a single opening.
    /// </summary>
    private bool _panelWasOpenedFromHUD;
    private Tabs _tab;
    private Metronome _updateTimer = new(UpdateFreqSec);

    public enum Tabs { Calendar, Streaks, VideoRewards }

    private static SandboxData Sandbox => SandboxData.Client!;
    private static PlayerData Player => Sandbox.Player!;
    private static bool HasCalendar => DailyRewardHandler.dailyRewardsCalendarEnabled;

    public override void Show(bool visualize = true)
    {
        // A day may have begun since the start; what is clicked in the first second must be there already.
        Advance();
        // Must follow Advance, so that elements and timers show the new day, and precede ShowTab,
        // which runs those timers.
        Refresh();
        ShowTab(SelectTabToShow());
        SetupTexts();
        SetupOfferwall();
        base.Show(visualize);
        AnalyticsManager.DailyRewardsOpened();
    }

    public void OpenFromHUD()
    {
        _panelWasOpenedFromHUD = true;
        Show();
    }

    /// <summary>
    /// Rebuilds the elements from the present state. It neither advances the tracks nor changes the
    /// tab.
    /// </summary>
    public void Refresh()
    {
        CalendarTab.SetActive(HasCalendar);
        SetupCalendarRewards();
        SetupConsecutiveRewards();
        SetupProgressiveRewards();
        SetupAdRewards();
    }

    public void ShowCalendar() => ShowTab(Tabs.Calendar);
    public void ShowStreaks() => ShowTab(Tabs.Streaks);
    public void ShowVideoRewards() => ShowTab(Tabs.VideoRewards);

    public void UpdateTabs()
    {
        UpdateTab(Tabs.Calendar, CalendarTab, CalendarElement);
        UpdateTab(Tabs.Streaks, StreaksTab, StreaksElement);
        UpdateTab(Tabs.VideoRewards, VideoRewardsTab, VideoRewardsParent);
    }

    protected override void OnFrame()
    {
        // The metronome is asked last, so it moves on just while the panel is visible and a client
        // exists. The null check protects Sandbox, which assumes a client.
        if (!IsVisible || SandboxData.Client is null || !_updateTimer.Advance()) return;

        Advance();
        UpdateTimers();
    }

    private static void Advance()
    {
        DailyRewardHandler.Update(Sandbox);
        DailyRewardHandler.UpdateAds(Sandbox);
    }

    /// <summary>
    /// A countdown that has passed its end reads as zero, not as a negative time.
    /// </summary>
    private static Term WriteTime(QelTimespan span) => Term.Of(() => (span.IsNegative ? QelTimespan.Zero : span).ToStringLocalizedReadableShortPartial());

    private void UpdateTags()
    {
        StreaksTab.SetActiveBadge(Player.ProgressiveRewards.Notify(Sandbox) || Player.ConsecutiveRewards.Notify(Sandbox));
        CalendarTab.SetActiveBadge(Player.CalendarRewards.Notify(Sandbox));
    }

    private void SetupTexts()
    {
        ConsecutiveDescText.Say("General/DAILYREWARDS_CONSECUTIVE_DESC");
        ProgressiveDescText.Say("General/DAILYREWARDS_PROGRESSIVE_DESC");
        AdDescText.Say("General/DAILYREWARDS_ADS_DESC");
    }

    private void SetupOfferwall()
    {
        OfferwallButton.SetActive(true);
        OfferwallButton.Button.Clicked.Clear();
    }

    private Tabs SelectTabToShow()
    {
        // An ordinary opening starts at the calendar, or at the streaks if there is none. From the
        // HUD the first tab with something to collect is chosen, videos first, and videos again
        // when nothing waits.
        if (!_panelWasOpenedFromHUD) return HasCalendar ? Tabs.Calendar : Tabs.Streaks;

        _panelWasOpenedFromHUD = false;
        if (Player.AdRewards.GetWatchableCount() > 0) return Tabs.VideoRewards;
        if (HasCalendar && Player.CalendarRewards.GetAvailableCount() > 0) return Tabs.Calendar;
        return Player.ConsecutiveRewards.GetAvailableCount() + Player.ProgressiveRewards.GetAvailableCount() > 0 ? Tabs.Streaks : Tabs.VideoRewards;
    }

    private void ShowTab(Tabs tab)
    {
        // The three updates below read _tab, so it is set first. UpdateTags must precede
        // UpdateTabs, which takes the badge off the open tab; in reverse order the badge would
        // return at once.
        _tab = tab;
        // the page that is left gets its mark again while a gift waits there
        UpdateTags();
        UpdateTabs();
        UpdateTimers();
    }

    private void UpdateTab(Tabs tab, QelTab key, SceneObject page)
    {
        key.SetActiveTab(tab == _tab);
        page.SetActive(tab == _tab);
        if (tab == _tab) key.SetActiveBadge(false);
    }

    private void UpdateTimers()
    {
        if (_tab == Tabs.Calendar) _updateCalendarTimer?.Invoke();
        if (_tab == Tabs.Streaks)
        {
            _updateStreakTimer?.Invoke();
            // The tracks may have advanced since the last second, so these lines are rewritten
            // along with the countdown.
            UpdateConsecutiveTexts();
            UpdateProgressiveTexts();
        }
        // when it is over, the set stays for what still waits in it
        var wait = Player.AdRewards.TimeTillNextReward(Sandbox);
        // The wait for the next videos is updated on each tab, and its label is hidden once the
        // time is zero or less.
        ForNextAdText.SetActive(wait.IsPositive);
        ForNextAdText.Say(Term.Of("General/DAILYREWARDS_ADS_TIMER_PARAM_0", WriteTime(wait)));
    }
}
