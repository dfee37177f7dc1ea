/*
 * Plays the daily gifts of the sample company through simulated days and checks that a gift is
 * paid once and that server and client agree. Visit is one day's play: it opens the game, deals
 * with a broken streak and claims twice through ClaimAll. Tests that leave gifts waiting call
 * DailyRewardHandler themselves and claim later. Gifts go by the local date, so the zone and the
 * hour of a visit matter as well as the days passed.
 */
using Engine.Time;
using Simulation.DailyRewards;
using Simulation.Model;

namespace Server.Tests.Goods;

public sealed class DailyRewardTests : DuetTest
{
    private static readonly int[] DaysAway = [5, 12, 13, 26];

    /// <summary>The sample's hour is 17:46 UTC: late at night in one zone, early in the morning in the other.</summary>
    [TestCase(5.75)]
    [TestCase(-12)]
    public void FortyDaysPayEachGiftOnce(double hoursAhead)
    {
        // SetUp has already started the duet, so both ends begin anew once the zone is set. 17:46
        // UTC becomes 23:31 or 05:46 of the same date.
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("far", TimeSpan.FromHours(hoursAhead), "far", "far");
        Duet.BeginAnew();
        for (var day = 0; day < 40; day++)
        {
            if (!DaysAway.Contains(day)) Visit(day);
            Sleep(QelTimespan.FromDays(1));
        }

        Restart();
        // 36 of the 40 days are visited and the restart above is visit 37. The thirtieth counts as
        // 1 again, so 37 gives 8.
        Assert.That(Company.ProgressiveRewards.CumulativeVisits,
            Is.EqualTo(40 - DaysAway.Length + 1 - 29), "the thirtieth visit is also the first of the next chain");
        Assert.That(World.VehicleList.Count(vehicle => vehicle.TypeInfo.Type == "Tortoise"), Is.EqualTo(1));
        Assert.That(Company.CalendarRewards.Rewards.Select(entry => entry.Claimed), Is.EqualTo(Enumerable.Range(1, 30).Select(date => date < 26)));
        Assert.That(Company.InventoryItems, Is.Not.Empty);
    }

    /// <summary>Some come before bed, and the next day at lunch.</summary>
    [Test]
    public void EachDateCountsWhateverTheHourOfTheVisit()
    {
        DailyRewardHandler.OnGameStarted();
        foreach (var hour in new[] { 0.5, 12, 23.8, 0.5, 23.8, 12 })
        {
            var now = Company.GetCurrentDateTimeOffset();
            // Counted from the next local midnight, so the gaps run from 42 minutes (23:48 to
            // 00:30) to over 47 hours (00:30 to 23:48), yet each visit is one date after the last.
            Sleep(new((long)(now.Date.AddDays(1).AddHours(hour) - now.DateTime).TotalMilliseconds));
            DailyRewardHandler.OnGameStarted();
            Agree();
        }

        var streak = Company.ConsecutiveRewards;
        Assert.That((streak.ChainFailed, streak.GetAvailableCount(), Company.ProgressiveRewards.CumulativeVisits), Is.EqualTo((false, 7, 7)));
        Assert.That(Company.CalendarRewards.GetAvailableCount(), Is.EqualTo(7));
    }

    [Test]
    public void AfterAClockIsSetBackTheNextGiftsComeOnTheNextDay()
    {
        Visit(0);
        var owned = (Company.Coins, Company.Notes, Company.Events.Tickets);
        // The shifts add up: the starts lie 1, 11 and 10 days before the first visit. The last
        // must pay although its date is still earlier than that visit's.
        foreach (var days in new[] { -1, -10, 1 })
        {
            Restart(QelTimespan.FromDays(days));
            ClaimAll(useNow: true);
            Agree();
            Assert.That((Company.Coins, Company.Notes, Company.Events.Tickets), days < 0 ? Is.EqualTo(owned) : Is.Not.EqualTo(owned));
        }
    }

    [Test]
    public void TheLastStepOfAStreakIsPaidAlsoWhenItBeginsTheNextChain()
    {
        var streak = Company.ConsecutiveRewards;
        for (var step = 0; step < streak.Rewards.Count; step++)
        {
            // Each step is claimed a day after it came, so the last claim falls on the day when
            // the next chain is due.
            DailyRewardHandler.Update(World);
            Agree();
            Sleep(QelTimespan.FromDays(1));
            streak.ClaimReward(step, useNow: true);
        }

        Agree();
        Assert.That((Company.Notes, Company.ConsecutiveRewards.Index), Is.EqualTo((100_000 + 5 + 15, 1)));
    }

    /// <summary>Eight days: the streak has seven gifts.</summary>
    [Test]
    public void GiftsThatWaitAreThereAfterTheEndOfTheirChain()
    {
        for (var day = 0; day < 8; day++)
        {
            DailyRewardHandler.OnGameStarted();
            Agree();
            Sleep(QelTimespan.FromDays(1));
        }
        Restart();
        DailyRewardHandler.OnGameStarted();
        Assert.That((Company.ConsecutiveRewards.GetAvailableCount(), Company.ConsecutiveRewards.ChainFailed), Is.EqualTo((7, false)));

        ClaimAll(useNow: true);
        Agree();
        Assert.That(Company.ConsecutiveRewards.GetAvailableCount(), Is.EqualTo(1));
    }

    [Test]
    public void TheServerBelievesAVisitThatIsALittleAheadButNoNewChainOutOfTurn()
    {
        // Stops a second short of the next gift. The clock then runs two seconds ahead for Update
        // alone and is put back before the server is asked.
        Sleep(Company.CalendarRewards.TimeTillNextReward(World) - QelTimespan.FromSeconds(1));
        var now = Timekeeper.CurrentPhysicsStamp;
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromSeconds(2);
        DailyRewardHandler.Update(World);
        Timekeeper.CurrentPhysicsStamp = now;
        Agree();
        Assert.That(Company.CalendarRewards.Rewards.Count(day => day.CanBeClaimed), Is.EqualTo(2));

        Company.ConsecutiveRewards.ClaimReward(0, useNow: true);
        Company.ConsecutiveRewards.Create(World);
        // Agree would fail on the expected complaint. Only the new chain is refused: the claim
        // before it must survive in the new world.
        Duet.WaitForNewWorld();
        Assert.That(Duet.TakeComplaints(), Has.One.Contains("refuses ConsecutiveDailyRewardsGenerated"));
        Assert.That(Company.ConsecutiveRewards.Rewards[0].Claimed);
    }

    private void Visit(int day)
    {
        if (day % 10 == 9) Duet.BeginAnew();
        else DailyRewardHandler.OnGameStarted();

        var (streak, calendar) = (Company.ConsecutiveRewards, Company.CalendarRewards);
        Assert.That(streak.ChainFailed, Is.EqualTo(DaysAway.Contains(day - 1)), $"day {day}");
        // The streak is found broken on days 6, 14 and 27: the first two are bought back with
        // notes, the last is given up.
        if (streak.ChainFailed && day > 20) streak.Break(World);
        else if (streak.ChainFailed && Company.TryPayNotes(streak.GetRecoveryPrice(), "")) streak.ReclaimReward(streak.Index, 0);
        // Indexes count from 0, so today's gift is Day - 1 and this one is yesterday's.
        if (calendar.WatchAdIndex == Company.GetCurrentDateTimeOffset().Day - 2) calendar.ReclaimReward(calendar.WatchAdIndex, fromAd: true, 0);

        ClaimAll(useNow: day % 2 == 0);
        var notes = Company.Notes;
        ClaimAll(useNow: true);
        Assert.That(Company.Notes, Is.EqualTo(notes));
        Agree();
    }

    private static void ClaimAll(bool useNow)
    {
        // 31 covers the longest month. The shorter chains are asked beyond their end too, and must
        // bear it.
        for (var index = 0; index < 31; index++)
        {
            Company.CalendarRewards.ClaimReward(index, useNow);
            Company.ConsecutiveRewards.ClaimReward(index, useNow);
            Company.ProgressiveRewards.ClaimReward(index, useNow);
            Company.AdRewards.UnlockReward(index);
            Company.AdRewards.GiveReward(World, index, !useNow);
        }
        Company.ShopRewards.GiveReward(World, null);
    }
}
