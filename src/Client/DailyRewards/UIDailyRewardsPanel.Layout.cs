/*
 * Builds the panel's three pages and their tabs in code, and sets up sample states for previews.
 * Create makes the frame and the tabs first, then lets AddCalendar, AddStreaks and AddVideos fill
 * the pages and store their parts in the panel's fields. Each page gets a hidden template that the
 * setup methods later use for its elements. The previews work on the client's player data and then
 * show the panel on a chosen tab.
 */
using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.DailyRewards;
using Simulation.Shopping;

namespace Client.DailyRewards;

public sealed partial class UIDailyRewardsPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIDailyRewardsPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "General/DAILYREWARDS_TITLE", "Gift");
        var panel = frame.Dress(new UIDailyRewardsPanel());
        var tabs = frame.AddTabs(210);
        // The calendar tab starts without text; SetupCalendarRewards writes the month's name on
        // it.
        panel.CalendarTab = AddTab(tabs, null, "CalendarMonth", panel.ShowCalendar);
        panel.StreaksTab = AddTab(tabs, "General/DAILYREWARDS_TAB_STREAKS", "Fire", panel.ShowStreaks);
        panel.VideoRewardsTab = AddTab(tabs, "General/DAILY_ADS_TITLE", Signs.Extra, panel.ShowVideoRewards);
        panel.AddCalendar(Part.Box(frame.Content, "month").Filling());
        panel.AddStreaks(Part.Column(frame.Content, "streaks", Frame.Gap).StretchingChildren().Filling());
        panel.AddVideos(Part.Box(frame.Content, "videos").Filling());
        return panel;
    }

    private static QelTab AddTab(TabBar tabs, Term? text, string sign, Action show)
    {
        var tab = QelTab.Create(tabs, text, sign);
        tab.Get<LayoutElement>()!.MinWidth = 210;
        tab.Button.Clicked.Bind(show);
        return tab;
    }

    /// <summary>
    /// Returns the banner's sentence and its counter, so the caller can store both labels. The
    /// inset applies to the top and both sides: 6 inside a card, 0 where the banner spans the page.
    /// </summary>
    private static (Label Description, Label Status) AddBanner(Spot parent, Tone tone, string sign, Term name, float inset)
    {
        var banner = Banner.Create(parent, tone, name).Across(Edge.Top, inset, 112, inset, inset);
        Part.Sign(banner.Logo, sign, tone).Filling();
        var plate = Part.Plate(banner, "counter").Sized(400, 52);
        return (banner.Sentence, TextStyle.Counter.Write(plate, alignment: Alignment.MiddleCenter).Filling(20, 20));
    }

    private static (Label Description, Label Status, SceneObject Steps) AddStreak(Spot page, Tone tone, string sign, Term name)
    {
        var card = Part.Plate(page, "card").High(0).Stretching(1, 1);
        var (description, status) = AddBanner(card, tone, sign, name, inset: 6);
        // The banner ends at 6 + 112 = 118 from the top, so steps starting at 128 leave a gap of
        // 10 below it.
        return (description, status, Part.Row(card, "steps", 16, Alignment.MiddleCenter).Filling(top: 128, bottom: 6).Object);
    }

    [Preview("daily-month")] private static void PreviewMonth() => PreviewTab(Tabs.Calendar);
    [Preview("daily-streaks")] private static void PreviewStreaks() => PreviewTab(Tabs.Streaks);
    [Preview("daily-videos")] private static void PreviewVideos() => PreviewTab(Tabs.VideoRewards);

    /// <summary>New gifts are due, but those of the last days lie there still.</summary>
    [Preview("daily-untaken")]
    private static void PreviewUntakenGifts()
    {
        PreviewTab(Tabs.Streaks);
        // Both tracks are marked claimable with their last visit reset, after PreviewTab has
        // already advanced them.
        foreach (var step in Player.ConsecutiveRewards.Rewards.Concat(Player.ProgressiveRewards.Rewards)) step.Claimable = true;
        Player.ConsecutiveRewards.LastDailyVisit = Player.ProgressiveRewards.LastDailyVisit = default;
        // Refresh redraws without advancing the tracks, whereas Show would advance them first and
        // could disturb the state just made.
        Instance.Refresh();
    }

    [Preview("daily-offerwall")]
    private static void PreviewOfferwall()
    {
        PreviewTab(Tabs.VideoRewards);
        // The key sits in a hidden holder, so it is the parent that must be activated to make it
        // visible.
        Instance.OfferwallButton.Object.Parent!.SetActive(true);
    }

    [Preview("daily-missed")]
    private static void PreviewMissedDay()
    {
        // The question appears on the reward panel, so that screen has to exist first.
        Sample.Screen<QelLibUIRewardPanel>();
        DailyRewardHandler.OnGameStarted();
        Instance.PanelReward_Reclaim(Player.CalendarRewards.Rewards[0], reclaimPrice: 5, watchAd: false);
    }

    /// <summary>
    /// Leaves three kinds of video gift to look at: the first claimed, the second gained, the
    /// others untouched. ShowTab follows Show because Show selects a tab of its own.
    /// </summary>
    private static void PreviewTab(Tabs tab)
    {
        var panel = Sample.Screen<UIDailyRewardsPanel>();
        DailyRewardHandler.OnGameStarted();
        for (var index = 0; index < 2; index++) Player.AdRewards.RewardGained(Sandbox, index);
        Player.AdRewards.Rewards[0].MarkAsClaimed();
        panel.Show();
        panel.ShowTab(tab);
    }

    private void AddCalendar(UiRect page)
    {
        CalendarElement = page.Object;
        // The grid starts 30 below the top, which leaves room for the weekdays that the first row
        // draws above its cells.
        CalendarRewardsParent = Part.Add<GridLayout>(page, "days").Filling(top: UIDailyRewardCalendar.WeekdayHeight);
        // FitCalendar reads the vertical spacing of 12 when it works out the cell height, so a
        // change here resizes the rows.
        CalendarRewardsParent.Spacing = new(14, 12);
        RewardCalendarTemplate = UIDailyRewardCalendar.Create(CalendarRewardsParent).Hidden();
        CalendarHint = TextStyle.Sentence.WriteLines(page, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk);
        // The hint fills the strip that a sixth row needs, less one gap. Both use
        // CALENDAR_Y_SIZE_INCREASE, so the grid's extra height and the hint's room change
        // together.
        CalendarHint.Across(Edge.Bottom, 0, CALENDAR_Y_SIZE_INCREASE - Frame.Gap);
    }

    private void AddStreaks(ColumnLayout page)
    {
        StreaksElement = page.Object;
        (ConsecutiveDescText, ConsecutiveStreak, ConsecutiveRewardsParent) = AddStreak(page, Tone.Orange, "Fire", "DailyRewards/STREAK");
        (ProgressiveDescText, CurrentVisitsProgressive, ProgressiveRewardsParent) =
            AddStreak(page, Tone.Teal, "CalendarCheck", "DailyRewards/VISITS");
        // One template serves both streak cards. It lives in the consecutive row, and the
        // progressive steps are created from it in their own row.
        RewardStreakTemplate = UIDailyRewardStreak.Create(ConsecutiveRewardsParent).Hidden();
    }

    private void AddVideos(UiRect page)
    {
        VideoRewardsParent = page.Object;
        (AdDescText, ForNextAdText) = AddBanner(page, Tone.Pink, Signs.Extra, "DailyRewards/VIDEOS", inset: 0);
        AdRewardsParent = Part.Row(page, "cards", Frame.Gap, Alignment.MiddleCenter).Filling(top: 112).Object;
        RewardAdTemplate = UIDailyRewardAd.Create(AdRewardsParent).Hidden();

        // at the end of the line of tabs
        var offerwall = Part.Box(page, "offerwall").At(Alignment.UpperRight, 0, -66, 440, 48).Hidden();
        OfferwallButton = Key.Create(offerwall, Tone.Purple, "General/TASK_ACTION_VIEW_OFFERWALL", "CashMultiple").Filling()
            .Calling(static () => ResourceUIHandler.ShowTab(CardType.HC, "Offerwall"));
    }
}
