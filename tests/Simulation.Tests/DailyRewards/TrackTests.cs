/*
 * Plays visits at chosen local times and checks which daily rewards they open: the calendar, the
 * streak, the counted visits, the videos and the shop. Begin configures short tracks before the
 * sandbox is first used; Visit then moves the clock and lets DailyRewardHandler.OnGameStarted
 * bring the tracks up to date. Where time passes without a new visit, the tests set the clock and
 * call an update method themselves. The clock, Parameters.Current and the handler's calendar flag
 * are static state.
 */
using System.Globalization;
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Tests.DailyRewards;

public sealed class TrackTests
{
    private TestWorld _world = null!;

    private PlayerData Player => _world.Sandbox.Player!;

    [SetUp]
    public void Begin()
    {
        _world = new() { IsClient = true };
        var day = QelTimespan.FromDays(1);
        var drivers = new BoosterReward { Value = new() { BoosterType = CustomType.ExtraDrivers, Amount = 1, Timespan = day } };
        // There are two places, so a third reward sent to the inventory finds no room.
        Parameters.Current.GlobalInventoryData.InventoryDefinitions.Add(new() { Capacity = 2 });
        // February has 29 rewards to cover leap years. March has only 20, so its late days lie
        // past the end of the list.
        Parameters.Current.dailyRewardsParameters = new()
        {
            DailyRewardsUnlockedPlayerLevel = 2,
            CalendarRewards = { ReclaimPrice = 10, Months = { Month(2, days: 29), Month(3, days: 20) } },
            ConsecutiveRewards = { Timespan = day, IntervalStartTime = 5, RecoveryPrice = 5, Chains = { new() { Rewards = { new(drivers), new(drivers), new(drivers) } } } },
            ProgressiveRewards = { Timespan = day, Chains = { new() { Rewards = { new() { Reward = drivers, CumulativeVisitsRequired = 9 } } } } },
            AdRewards = { Timespan = day, Chains = { new() { RewardList = { new() { new(drivers) } } } } },
            ShopRewards = { Timespan = day, Rewards = { new() { Reward = drivers } } },
        };
        _world.Record.Level = 2;
        // Nine hours match the +09:00 in At, so the times written in the tests are the player's
        // local times.
        _world.Record.UTCOffset = QelTimespan.FromHours(9);

        RewardParameters.CalendarDailyRewards.Month Month(int number, int days) =>
            new() { MonthInt = number, Rewards = [.. Enumerable.Repeat(new RewardParameters.RewardContainer(drivers), days)] };
    }

    [TearDown]
    public void End() => _world.Dispose();

    /// <summary>The streak's days begin at five, and the first visit was at two in the night.</summary>
    [TestCase("03-10 23:59", 1, false)]
    [TestCase("03-11 04:59", 1, false)]
    [TestCase("03-11 05:00", 2, false)]
    [TestCase("03-12 04:59", 2, false)]
    [TestCase("03-12 05:00", 1, true)]
    public void AStreakWantsAVisitOnTheNextDay(string back, int steps, bool isBroken)
    {
        // The first visit's day lasts until 05:00 on 03-11, not just until 05:00 the same morning.
        // A visit in the 24 hours after that earns the second step. From 03-12 05:00 a whole day
        // has been missed, so the chain has failed and the count is back at 1.
        Visit("03-10 02:00");
        Visit(back);

        var streak = Player.ConsecutiveRewards;
        // The recovery price starts from 5 and doubles with each step: 10 for one, 20 for two.
        Assert.That((streak.GetAvailableCount(), streak.ChainFailed, streak.GetRecoveryPrice()), Is.EqualTo((steps, isBroken, 5 << steps)));
    }

    [Test]
    public void MissedDaysComeBackFromTheLatestToThePlayersFirst()
    {
        // The calendar reaches back no further than this day, so the loop stops before day 6.
        _world.Record.StartedStamp = At("03-07 23:00");
        Visit("03-10 12:00");
        var calendar = Player.CalendarRewards;
        List<(int Day, int Price, bool ByAd)> offers = [];

        // Each round takes the latest missed day, and reclaiming it makes the next call return an
        // earlier one. The price climbs by 10 a day, and only yesterday's reward can be had for an
        // ad.
        while (calendar.GetLastMissedRewardIndex() is var index && calendar.CanReclaim(Player, index, fromAd: false))
        {
            offers.Add((index + 1, calendar.GetReclaimPrice(), calendar.IsAdWatch(index)));
            calendar.ReclaimReward(index, fromAd: false, 0);
            calendar.ClaimReward(index, useNow: false);
        }

        Assert.That(offers, Is.EqualTo(new[] { (9, 20, true), (8, 30, false), (7, 40, false) }));
        Assert.That((Player.InventoryUnits, calendar.Rewards[6].CanBeClaimed), Is.EqualTo((2, true)), "what finds no room stays to be claimed");
    }

    [TestCase(2031, 28)]
    [TestCase(2032, 29)]
    public void FebruaryHasAsManyDaysAsItsYear(int year, int days)
    {
        // The player returns in the same month of another year, so the month number alone cannot
        // show that the calendar is outdated. In 2031 the 29 configured rewards are cut to 28.
        Visit("02-01 12:00", 2028);
        Visit("02-01 12:00", year);

        Assert.That(Player.CalendarRewards.Rewards, Has.Count.EqualTo(days));
    }

    [Test]
    public void AMonthThatEndsDuringPlayGivesWayToTheNext()
    {
        Visit("02-01 12:00");
        Player.CalendarRewards.ClaimReward(0, useNow: true);

        // In UTC this is still 15:00 on February 28, so the change of month has to follow the
        // player's offset.
        Timekeeper.CurrentPhysicsStamp = At("03-01 00:00");
        DailyRewardHandler.Update(_world.Sandbox);

        Assert.That((Player.CalendarRewards.Month, Player.CalendarRewards.Rewards[0].CanBeClaimed), Is.EqualTo((3, true)));
    }

    /// <summary>By the clock of summer time, or after a journey east, a visit just before midnight was on the next day already.</summary>
    [TestCase("03-10 23:30", 10, "03-11 08:00", 11, true)]
    [TestCase("03-02 12:00", 9, "02-11 08:00", 11, false, Description = "the clock was set back into another month")]
    public void ADayWithAnUntouchedCardIsNewUnlessTheClockWasSetBack(string visit, int newOffset, string back, int day, bool isOpen)
    {
        Visit(visit);
        // At the new offset 23:30 becomes 00:30 on the 11th, so both visits fall on one day, yet
        // its untouched card must open. In the other case the clock goes back from March to
        // February, and day 11 stays shut.
        Player.UTCOffset = QelTimespan.FromHours(newOffset);
        Visit(back);

        Assert.That(Player.CalendarRewards.Rewards[day - 1].CanBeClaimed, Is.EqualTo(isOpen));
    }

    [Test]
    public void AStepLeftLockedBelowAClaimedOneOpensWithTheNextVisit()
    {
        Visit("03-10 12:00");
        Visit("03-11 12:00");
        var streak = Player.ConsecutiveRewards;
        streak.ClaimReward(1, useNow: true);
        // Locking step 0 by hand leaves a gap below the claimed step 1. The next visit opens step
        // 2 as usual and step 0 along with it, and logs an error for the repair.
        streak.Rewards[0].Claimable = false;

        Visit("03-12 12:00");

        Assert.That(streak.Rewards.Select(step => step.CanBeClaimed), Is.EqualTo(new[] { true, false, true }));
        Assert.That(_world.TakeErrors(), Has.One.Contains("of index 0"));
    }

    /// <summary>The days until then count in neither chain and break nothing.</summary>
    [Test]
    public void GiftsThatWaitHoldTheNextChainBack()
    {
        Parameters.Current.dailyRewardsParameters.ProgressiveRewards.Chains[0].Rewards[0].CumulativeVisitsRequired = 1;
        // Three visits fill the streak, and the first already completes the counted visits. The
        // 13th, and the 20th after a gap, neither add a step nor break the chain while gifts are
        // unclaimed.
        foreach (var day in new[] { 10, 11, 12, 13, 20 }) Visit($"03-{day} 12:00");
        var (streak, visits) = (Player.ConsecutiveRewards, Player.ProgressiveRewards);
        Assert.That((streak.GetAvailableCount(), streak.ChainFailed, visits.GetAvailableCount()), Is.EqualTo((3, false, 1)));

        for (var step = 0; step < 3; step++) streak.ClaimReward(step, useNow: true);
        visits.ClaimReward(0, useNow: true);
        // The tracks are read from Player again, because claiming the last gift starts a new chain
        // with one step open.
        Assert.That((Player.ConsecutiveRewards.GetAvailableCount(), Player.ProgressiveRewards.GetAvailableCount()), Is.EqualTo((1, 1)));
    }

    [Test]
    public void ACopyOfAnEntryHasItsStateAndARewardOfItsOwn()
    {
        Visit("03-10 12:00");
        // One visit of the required nine leaves the step locked. Setting the flags by hand lets a
        // copy that dropped them be noticed.
        var (step, video) = (Player.ProgressiveRewards.Rewards[0], Player.AdRewards.Rewards[0]);
        (step.Claimable, video.Claimed) = (true, true);

        var (stepCopy, videoCopy) = ((DailyRewardContainer.ProgressiveReward)step.Copy(_world.Sandbox), video.Copy(_world.Sandbox));

        Assert.That((stepCopy.Claimable, stepCopy.CumulativeVisitsRequired, videoCopy.Claimed), Is.EqualTo((true, 9, true)));
        Assert.That(stepCopy.Reward, Is.Not.SameAs(step.Reward));
        Assert.That(videoCopy.Rewards!.Single().Reward, Is.Not.SameAs(video.Rewards!.Single().Reward));
    }

    /// <summary>What still waits is kept for the player.</summary>
    [TestCase(true, 0)]
    [TestCase(false, 1)]
    public void ASetOfVideosThatWasWatchedInFullGoesWithItsDayOnceAllIsClaimed(bool isClaimed, int opened)
    {
        Visit("03-10 12:00");
        // The set has a single video, so unlocking it completes the set. Unclaimed, it survives
        // into the next day with Index at 1; once claimed, a new set starts at 0.
        Player.AdRewards.UnlockReward(0);
        if (isClaimed) Player.AdRewards.GiveReward(_world.Sandbox, 0, toInventoryIfApplicable: false);

        Timekeeper.CurrentPhysicsStamp = At("03-11 12:00");
        DailyRewardHandler.UpdateAds(_world.Sandbox);

        Assert.That(Player.AdRewards.Index, Is.EqualTo(opened));
    }

    [Test]
    public void AMonthThatIsTooShortLeavesTheOtherTracksAlone()
    {
        // Day 25 lies past the 20 rewards of March. That logs an error and switches the calendar
        // off, while the shop still opens.
        Visit("03-25 12:00");

        Assert.That(_world.TakeErrors(), Is.Not.Empty);
        Assert.That((DailyRewardHandler.dailyRewardsCalendarEnabled, Player.ShopRewards.GetAvailableCount()), Is.EqualTo((false, 1)));
    }

    /// <summary>Two levels may be reached before the first of them has been celebrated.</summary>
    [Test]
    public void ACompanyThatClimbsPastTheirLevelGetsTheTracks()
    {
        Parameters.Current.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel = 3;
        Visit("03-10 12:00");

        // The player is at level 2. Lowering the requirement from 3 to 1 has the effect of
        // climbing past it, so OnLevelUp must not ask for an exact match.
        Parameters.Current.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel = 1;
        DailyRewardHandler.OnLevelUp();

        Assert.That(Player.ShopRewards.GetAvailableCount(), Is.EqualTo(1));
    }

    [Test]
    public void BelowTheirLevelThereAreNoTracks()
    {
        _world.Record.Level = 1;
        Visit("03-10 12:00");
        DailyRewardHandler.Update(_world.Sandbox);
        DailyRewardHandler.UpdateShop(_world.Sandbox);
        Assert.That(_world.Sandbox.PacketQueueOut, Is.Empty);

        Player.LevelUp();
        DailyRewardHandler.OnLevelUp();
        Assert.That(Player.CalendarRewards.Notify(_world.Sandbox));
    }

    private static Timestamp At(string local, int year = 2031) => Timestamp.From(DateTimeOffset.Parse($"{year}-{local}+09:00", CultureInfo.InvariantCulture));

    private void Visit(string local, int year = 2031)
    {
        Timekeeper.CurrentPhysicsStamp = At(local, year);
        // The property is read for its effect alone: the sandbox has to be there, at the time just
        // set, before the handler starts.
        _ = _world.Sandbox;
        DailyRewardHandler.OnGameStarted();
    }
}
