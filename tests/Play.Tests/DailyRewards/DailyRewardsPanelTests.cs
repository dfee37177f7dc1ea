/*
 * Plays the daily rewards panel over days and weeks: the calendar, the streak, the videos and the
 * gifts for visits. The long test repeats a daily round of taking gifts and moving on to tomorrow,
 * by restart, with the panel closed or with it open. The shorter ones look at clicks out of order,
 * at mending a streak with and without notes, and at a clock set back. All of them share the pilot
 * that the test stores in its field first; Owner and Today read through it each time, so they
 * follow a restart or a replaced record.
 */
using Client.DailyRewards;
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;
using static Player.Clicking.GiftDeeds;

namespace Play.Tests.DailyRewards;

public sealed class DailyRewardsPanelTests : PlayedTest
{
    /// <summary>
    /// These paths name a panel and a key inside it, as the same text may stand on several panels.
    /// </summary>
    private const string Watch = "QelLibUIRewardPanel > General/WATCH_AD_TEXT";
    private const string Buy = "QelLibUIRewardPanel > General/BUY_TEXT", Mend = "QelLibUIInfoPanel > General/OK_TEXT";

    private Pilot _pilot = null!;

    private static UIDailyRewardsPanel Panel => UIDailyRewardsPanel.Instance;
    private PlayerData Owner => _pilot.Owner;
    /// <summary>
    /// The day of the month where the player lives, counted from 1; the calendar's list therefore
    /// holds it at Today - 1.
    /// </summary>
    private int Today => Owner.GetCurrentDateTimeOffset().Day;

    // The player starts on 19 March at ten in the morning, by Greenwich.
    [TestCase(-11, 18, true)]
    [TestCase(9, 19, false)]
    public void FortyDaysWithGaps(int zoneHours, int firstDay, bool restartsForNewMonth)
    {
        // At ten by Greenwich it is 23:00 on the 18th with -11 hours, and 19:00 on the 19th with
        // +9, which gives the two expected first days.
        var zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(zoneHours), null, null);
        _pilot = Start(new PilotOptions { Company = 5, Zone = zone, KeepsWelcome = true, Arrange = ClearShelves });
        _pilot.Sees("General/DAILYREWARDS_TITLE");
        Assert.That(Today, Is.EqualTo(firstDay));

        var (visits, kept) = (0, 0);
        for (var day = 0; day < 40; day++)
        {
            // Two days away, then one; the first break is mended, the second given up.
            if (day is not (4 or 5 or 17))
            {
                if (!Panel.IsVisible) _pilot.Click("DailyRewardsHUDElement");
                // On day 6 days 4 and 5 lie missed behind the player, on day 18 only day 17; both
                // repairs must come before the day's own gifts are taken.
                if (day == 6) MendStreakAndFetchTwoDays();
                if (day == 18) GiveStreakUp();
                // Gifts are kept on every other visit, beginning with the first; only the kept
                // ones are summed up for the comparison with the shelves.
                kept += _pilot.TakeDailyGifts(keeps: visits++ % 2 == 0);
                // The forty days run from March into April, so the calendar has to turn to the new
                // month on the way.
                Assert.That(Owner.CalendarRewards.Month, Is.EqualTo(Owner.GetCurrentDateTimeOffset().Month), $"day {day}");
                Assert.That(Owner.CalendarRewards.Rewards[Today - 1].Claimed, $"day {day}");
                Assert.That(Owner.ConsecutiveRewards is { ChainFailed: false } streak && streak.AreAvailableClaimed(), $"day {day}");
            }

            // The month's last day takes precedence here: from the 18th it is reached on day 13,
            // and the new month then begins with a restart.
            if (restartsForNewMonth && Owner.GetCurrentDateTimeOffset().AddDays(1).Day == 1) ComeBackTomorrow();
            else if (day is 3 or 4 or 5 or 16 or 17) SleepWithClosedPanel();
            else WatchTomorrowCome();
        }

        _pilot.Restart();
        Assert.That(kept, Is.Positive.And.EqualTo(Owner.InventoryUnits));
        // Of the 40 days 3 are missed, which leaves 37 visits; the count must therefore stand
        // below 12 and can't have run through from the start.
        Assert.That(Owner.ProgressiveRewards.CumulativeVisits, Is.LessThan(visits - 25), "the visits' second chain has begun");
    }

    [Test]
    public void VideosOpenInTheirOrderAndWrongClicksCostNothing()
    {
        // September 2030 needs six rows.
        var september = new PilotOptions().Start + QelTimespan.FromDays(184);
        // 184 days after 19 March is 19 September, so the 1st is a missed day and the 30th one to
        // come in the clicks below. The player has no notes with which to mend anything.
        _pilot = Start(new PilotOptions { Company = 5, Start = september, Arrange = static world => Idle(world, notes: 0) });
        _pilot.Click("DailyRewardsHUDElement");
        var cards = Panel.AdRewardsParent.GetBelow<UIDailyRewardAd>();
        // The second video is locked until the first has been watched, so a click on it only
        // explains itself.
        _pilot.Click(cards[1].Look.Key);
        Dismiss("General/DAILYREWARDS_INFOPANEL_TITLE_UPCOMING");

        // The first video asks for consent in place of a film; the second is broken off once.
        _pilot.Click(cards[0].Look.Key);
        _pilot.Click(Watch);
        _pilot.Click("Services/CONSENT_AGREE");
        _pilot.Press("Escape");
        _pilot.Click(cards[1].Look.Key);
        _pilot.Click(Watch);
        _pilot.Play(2);
        _pilot.Press("Escape");
        // Only the first video counts; the one that was broken off has not moved the track on.
        Assert.That(Owner.AdRewards.Index, Is.EqualTo(1));
        _pilot.Click(cards[1].Look.Key);
        _pilot.Click(Watch);
        _pilot.PlayUntil(() => Owner.AdRewards.Index == 2, 20);
        _pilot.Play(1);

        // the watched gift is offered at once
        var (coins, worth) = (Owner.Coins, Owner.GetCoinsEquivalent(5));
        _pilot.CutLink();
        // Two quick clicks with the link down must still pay the gift once, which the comparison
        // of the coins shows.
        _pilot.DoubleClick(_pilot.Locate("QelLibUIRewardPanel > General/CLAIM_TEXT"));
        _pilot.MendLink();
        // The panel is opened again if claiming has closed it, so that the Escape below has
        // something to close.
        if (!QelLibUIManager.Instance.RewardPanel.IsVisible) _pilot.Click(cards[1].Look.Key);
        _pilot.Press("Escape");
        Assert.That(Owner.Coins - coins, Is.EqualTo(worth));
        _pilot.Restart();

        _pilot.Click("DailyRewardsHUDElement");
        _pilot.Click("CalendarTab");
        _pilot.Click(Day(1).Look);
        Dismiss("General/DAILYREWARDS_INFOPANEL_TITLE_MISSED");
        _pilot.Click(Day(30).Look);
        Dismiss("General/DAILYREWARDS_INFOPANEL_TITLE_UPCOMING");
        Take(Day(Today));
        _pilot.Click(Keep);
        _pilot.Click(Day(Today).Look);
        Dismiss("General/DAILYRREWARDS_INFOPANEL_TITLE_CLAIMED");
        // The calendar's gift is the one unit kept; the clicks on missed, coming and claimed days
        // have added nothing.
        Assert.That(Owner.InventoryUnits, Is.EqualTo(1));

        // whoever looks and takes nothing is still reminded
        _pilot.Click("StreaksTab");
        _pilot.Click("CalendarTab");
        Assert.That(Panel.StreaksTab.BadgeParent!.ActiveSelf);

        // Without notes a broken streak stays as it is.
        _pilot.Click("StreaksTab");
        Take(Steps(Panel.ConsecutiveRewardsParent)[0]);
        _pilot.Click(Keep);
        // Two days at once leave one without a visit, which is what breaks the streak.
        _pilot.Skip(TimeSpan.FromDays(2));
        _pilot.PlayUntil(() => Owner.ConsecutiveRewards.ChainFailed, 3);
        _pilot.Click(Steps(Panel.ConsecutiveRewardsParent)[1].Look);
        _pilot.Click(Mend);
        // The second click is made only if the key is still there, since without notes the
        // question may already have given way.
        if (_pilot.CanSee(Mend)) _pilot.Click(Mend);
        // The streak stays broken, and the video track, which stood at 2 before the two days, has
        // begun again at 0.
        Assert.That((Owner.ConsecutiveRewards.ChainFailed, Owner.AdRewards.Index), Is.EqualTo((true, 0)));
    }

    [Test]
    public void AStreakIsMendedWithNotesThatWereBoughtForIt()
    {
        // Coins but no notes: the streak can't be mended until the purchase below has brought
        // some.
        _pilot = Start(new PilotOptions { Company = 5, Arrange = static world => Idle(world, notes: 0, coins: 50_000_000) });
        _pilot.Click("DailyRewardsHUDElement");
        _pilot.Click("StreaksTab");
        Take(Steps(Panel.ConsecutiveRewardsParent)[0]);
        _pilot.Click(Keep);
        _pilot.Skip(TimeSpan.FromDays(2));
        _pilot.PlayUntil(() => Owner.ConsecutiveRewards.ChainFailed, 3);
        _pilot.Click(Steps(Panel.ConsecutiveRewardsParent)[1].Look);
        while (_pilot.CanSee(Mend)) _pilot.Click(Mend);

        // The purchase brings a new record of the player, with new tracks.
        _pilot.Click("General/ENTER_SHOP_TEXT");
        _pilot.Click("Only once > PurchaseButton");
        _pilot.Click("IAPConfirmationWindow > ConfirmButton");
        _pilot.PlayUntil(static () => !Store.IsPending);
        _pilot.ClickThrough();
        _pilot.Press("Escape");

        _pilot.Click("CalendarTab");
        // The cells are looked up again after the purchase, and the claim must arrive in the
        // owner's new record.
        Take(Day(Today));
        Assert.That(Owner.CalendarRewards.Rewards[Today - 1].Claimed);
        _pilot.Click("StreaksTab");
        _pilot.Click(Steps(Panel.ConsecutiveRewardsParent)[1].Look);
        for (var click = 0; click < 2; click++) _pilot.Click(Mend);
        // The chain is whole and stands at 2. A streak that is given up stands at 1 instead, as
        // GiveStreakUp checks.
        Assert.That((Owner.ConsecutiveRewards.ChainFailed, Owner.ConsecutiveRewards.Index), Is.EqualTo((false, 2)));
    }

    /// <summary>The days count on from there.</summary>
    [Test]
    public void AClockThatIsSetBackBringsNoGiftTwice()
    {
        _pilot = Start(new PilotOptions { Company = 5, Arrange = static world => Idle(world, notes: 0) });
        _pilot.Click("DailyRewardsHUDElement");
        _pilot.TakeDailyGifts(keeps: true);
        // Everything a gift could change is noted after the first round, so any gain in the second
        // round shows up as a difference.
        var had = GetGains();
        Assert.That(Owner.CalendarRewards.Rewards[Today - 1].Claimed);

        _pilot.Restart(TimeSpan.FromDays(-2));
        _pilot.Click("DailyRewardsHUDElement");
        // The panel gets a moment to notice the changed date before the gifts are tried again.
        _pilot.Play(1.1);
        _pilot.TakeDailyGifts(keeps: true);
        Assert.That(GetGains(), Is.EqualTo(had));

        (long, long, int, int, bool) GetGains() =>
            (Owner.Coins, Owner.Notes, Owner.InventoryUnits, Owner.CalendarRewards.Rewards.Count(static day => day.Claimed), Owner.ConsecutiveRewards.ChainFailed);
    }

    /// <summary>No lorry earns anything meanwhile.</summary>
    /// <summary>Many gifts are kept.</summary>
    private static void ClearShelves(SandboxData world)
    {
        Idle(world, notes: 1000);
        // One level below the highest gives room for the long test's gifts, while the level can
        // still rise.
        world.Player!.InventoryLevel = Parameters.Current.GlobalInventoryData.MaxLevel - 1;
    }

    private static void Idle(SandboxData world, int notes, long coins = 0)
    {
        foreach (var route in world.Routes.ToArray()) route.Delete();
        // Notes are set to the given number, but coins are added to what the company has.
        world.Player!.Notes = notes;
        world.Player.Coins += coins;
    }

    /// <summary>
    /// Finds the cell by the date written on it; Single throws if no cell or more than one shows
    /// that date.
    /// </summary>
    private static UIDailyRewardCalendar Day(int date) =>
        Panel.CalendarElement.GetBelow<UIDailyRewardCalendar>().Single(cell => cell.Date.Text == $"{date}");

    private static List<UIDailyRewardStreak> Steps(SceneObject line) => line.GetBelow<UIDailyRewardStreak>();

    private void Dismiss(string title)
    {
        _pilot.Sees(title);
        _pilot.Click("QelLibUIRewardPanel > General/OK_TEXT");
    }

    /// <summary>
    /// Opens the gift and claims it. Where the panel then offers to keep the gift, the caller
    /// answers with Keep.
    /// </summary>
    private void Take(UIDailyRewardSingle element)
    {
        _pilot.Click(element.Look);
        _pilot.Click(TakeIt);
    }

    /// <summary>
    /// Called after two missed days. It mends the chain for notes, fetches yesterday's gift by
    /// watching a video and buys the one before it; the gifts themselves are left for
    /// TakeDailyGifts.
    /// </summary>
    private void MendStreakAndFetchTwoDays()
    {
        var notes = Owner.Notes;
        _pilot.Click("StreaksTab");
        // Days 0 to 3 have filled the first four steps, so index 4 is the first one missed.
        _pilot.Click(Steps(Panel.ConsecutiveRewardsParent)[4].Look);
        for (var click = 0; click < 2; click++) _pilot.Click(Mend);

        _pilot.Click("CalendarTab");
        _pilot.Click(Day(Today - 1).Look);
        _pilot.Click(Watch);
        _pilot.Click("Services/CONSENT_AGREE");
        _pilot.Click(Day(Today - 2).Look);
        _pilot.Click(Buy);
        var (question, gift) = (UITooltipManager.Instance.Tooltip!.RectTransform, QelLibUIManager.Instance.RewardPanel.ImageLabels[0].Get<UiRect>()!);
        Assert.That(question.GetPixels().Overlaps(gift.GetPixels()), Is.False, "one sees what one buys");
        _pilot.Click(Buy);
        // The repair and the purchase cost 25 notes together. Three gifts wait in the calendar:
        // the two that were fetched and today's.
        Assert.That((notes - Owner.Notes, Owner.CalendarRewards.GetAvailableCount()), Is.EqualTo((16 + 3 * 3, 3)));
        _pilot.Agree();
    }

    private void GiveStreakUp()
    {
        _pilot.Click("StreaksTab");
        // The index points at the step where the chain broke, and its panel holds the key that
        // starts the streak afresh.
        _pilot.Click(Steps(Panel.ConsecutiveRewardsParent)[Owner.ConsecutiveRewards.Index].Look);
        _pilot.Click("General/DAILYREWARDS_INFOPANEL_BUTTON_BREAK");
        Assert.That(Owner.ConsecutiveRewards.Index, Is.EqualTo(1));
    }

    /// <summary>
    /// The new day begins with a new start of the game, and whatever greets the player is clicked
    /// away before the panel is used.
    /// </summary>
    private void ComeBackTomorrow()
    {
        _pilot.Restart(TimeSpan.FromDays(1));
        _pilot.ClickThrough();
    }

    private void SleepWithClosedPanel()
    {
        // Escape is pressed only while the panel is open; otherwise it would go to whatever else
        // listens to it.
        if (Panel.IsVisible) _pilot.Press("Escape");
        _pilot.Skip(TimeSpan.FromDays(1));
    }

    /// <summary>
    /// The panel stays open while the day changes, and the moment played afterwards lets it show
    /// the new day without being opened again.
    /// </summary>
    private void WatchTomorrowCome()
    {
        if (!Panel.IsVisible) _pilot.Click("DailyRewardsHUDElement");
        _pilot.Skip(TimeSpan.FromDays(1));
        _pilot.Play(1.1);
    }
}
