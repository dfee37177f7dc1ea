/*
 * Checks the company score, which combines recent delivery gains with the worth of the player's
 * property. The tests prepare DynamicScore in the record, then read the player and the sandbox,
 * and compare either the computed scores or the saved histories. Gains collect in a current
 * interval of one hour, and closing it moves them into the history. Time is moved by setting the
 * physics stamp, by stepping the world or by running the host, depending on whether hours should
 * be closed on the way.
 */
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.Players;

public sealed class ScoreTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        _world.Record.DynamicScore = new() { CurrentIntervalStart = TestWorld.Start, ScoreGainHistory = [] };
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Some old gains, then hours with another one each; the score of this moment fades within the hour.</summary>
    [TestCase("", 0, 0, 0, 0, 0)]
    [TestCase("", 48, 100, 0, 480, 480)]
    [TestCase("120", 48, 0, 0, 12, 12)]
    [TestCase("1200", 48, 0, 30, 119, 120)]
    [TestCase("1200", 108, 0, 0, 60, 60)]
    [TestCase("1200", 167, 0, 0, 1, 1)]
    [TestCase("1200", 168, 0, 0, 0, 0)]
    public void DeliveriesFadeAfterTwoDays(string old, int hours, int gain, int minutes, int realtime, int hourly)
    {
        // The oldest gain comes first, so the hours added behind it set its age. A gain counts a
        // tenth in full for 48 hours and then fades evenly to nothing at 168: 1200 at 108 hours
        // gives 120 * 60 / 120 = 60.
        var history = _world.Record.DynamicScore!.ScoreGainHistory!;
        if (old.Length > 0) history.Add(int.Parse(old));
        history.AddRange(Enumerable.Repeat(gain, hours));
        var (score, sandbox) = (_world.Player.CompanyValue, _world.Sandbox);
        // Moves the clock without stepping the world, so no hour is closed. Half an hour past 48
        // the realtime score is 119.5, cut to 119, while the hourly one stays at 120.
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromMinutes(minutes);

        Assert.That((score.GetRealtimeScore(_world.Player), score.GetBaseScore(sandbox)), Is.EqualTo(((long)realtime, (long)hourly)));
    }

    /// <summary>One lorry that would sell for 1000.</summary>
    [TestCase(3, 0, 0)]
    [TestCase(4, 0, 8)]
    [TestCase(5, 10, 10)]
    [TestCase(12, 20, 20)]
    public void PropertyCountsFromAMiddleLevelOn(int level, int realtime, int hourly)
    {
        // Half of the cost of 2000 gives the selling price of 1000. From level 5 on both scores
        // agree, at 10 and later 20; at level 4 only the hourly one counts the lorry.
        Parameters.Current.VehicleSellMultiplier = 0.5f;
        Parameters.Current.VehicleInfos["Lorry"].LevelInfos[0].CostCoins = 2000;
        _world.AddVehicle();
        var (player, sandbox) = (_world.Player, _world.Sandbox);
        player.LevelInfo = new() { Level = level };

        Assert.That((player.CompanyValue.GetRealtimeScore(player), player.CompanyValue.GetBaseScore(sandbox)), Is.EqualTo(((long)realtime, (long)hourly)));
    }

    [Test]
    public void EveryHourIsClosedOnceAlsoThoseThatWereMissed()
    {
        // 150 minutes contain two full hours to close and leave 30 minutes of a third.
        _world.Record.DynamicScore!.CurrentIntervalStart = TestWorld.Start - QelTimespan.FromMinutes(150);
        // The gain is XP times count, 7 * 3 = 21. It arrives before the sandbox is read, so it
        // belongs to the oldest open hour and the next one closes with 0.
        _world.Player.CompanyValue.TransportablesArrived(new() { XP = 7 }, 3);
        _ = _world.Sandbox;
        Assert.That(Saved.ScoreGainHistory, Is.EqualTo(new[] { 21, 0 }));

        _world.Player.CompanyValue.TransportablesArrived(new() { XP = 5 }, 2);
        // Half an hour of steps completes the third hour with its gain of 5 * 2 = 10.
        _world.Step(30 * 60 * 5);

        Assert.That(Saved.ScoreGainHistory, Is.EqualTo(new[] { 21, 0, 10 }));
        // Each entry is a tenth of the gains so far, rounded down: 21, 21 and 31 give 2, 2 and 3.
        Assert.That(Saved.ScoreHistory, Is.EqualTo(new[] { 2, 2, 3 }));
        Assert.That((Saved.CurrentIntervalScoreGain, Saved.CurrentIntervalStart), Is.EqualTo((0, TestWorld.Start + QelTimespan.FromMinutes(30))));
    }

    /// <summary>Years away must give what closing each hour by itself would give.</summary>
    [TestCase(300)]
    [TestCase(338)]
    [TestCase(400_000)]
    public void ALongAbsenceEndsLikeManyHours(int hours)
    {
        var start = TestWorld.Start + QelTimespan.FromMinutes(10);
        // The five extra minutes must not count as an hour; the interval start moves by whole
        // hours only.
        Timekeeper.CurrentPhysicsStamp = start + QelTimespan.FromHours(hours) + QelTimespan.FromMinutes(5);
        DynamicScoreData.Serialized saved = new() { CurrentIntervalScoreGain = 9000, CurrentIntervalStart = start, ScoreGainHistory = [.. Enumerable.Repeat(100, 168)], ScoreHistory = [1] };
        _world.Record.DynamicScore = saved;
        _ = _world.Sandbox;

        var expected = new DynamicScoreData(saved);
        // Closes the hours one by one as the reference. For 400,000 hours it stops at 1000, by
        // which time the history must have settled; the start time never settles and is checked
        // separately.
        for (var i = 0; i < Math.Min(hours, 1000); i++) expected.Rotate(_world.Sandbox);
        Assert.That(Saved.ScoreGainHistory, Is.EqualTo(new DynamicScoreData.Serialized(expected).ScoreGainHistory));
        Assert.That(Saved.CurrentIntervalStart, Is.EqualTo(start + QelTimespan.FromHours(hours)));
    }

    [Test]
    public void WhoShowsTheScoreHearsItEveryFourSeconds()
    {
        new SceneObject("main thread").Add<MainThreadUtils>();
        _world.Record.DynamicScore!.ScoreGainHistory!.Add(100);
        _ = _world.Sandbox;
        List<long> heard = [];
        DynamicScoreData.ScoreUpdate listener = heard.Add;
        // The event is static, so the listener has to be removed again or it would go on hearing
        // other tests.
        DynamicScoreData.OnScoreUpdate += listener;

        // Nine seconds contain two updates, after four and eight seconds, each with a tenth of the
        // gain of 100.
        _world.Host.Run(9);

        DynamicScoreData.OnScoreUpdate -= listener;
        Assert.That(heard, Is.EqualTo(new[] { 10, 10 }));
    }

    /// <summary>
    /// Builds a new saved form on each read, so it shows the score as it is at that moment.
    /// </summary>
    private DynamicScoreData.Serialized Saved => new(_world.Player.CompanyValue);
}
