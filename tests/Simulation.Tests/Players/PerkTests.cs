/*
 * Checks what a player gains from subscriptions, boosters, an alliance and advertisements. Each
 * test fills the player of a fresh TestWorld and then reads the properties derived from that data.
 * DescribePerks folds these properties into one line of text, so a single comparison shows both a
 * missing perk and one that should not be there. Tests whose result depends on the world read
 * _world.Sandbox after the data is in place.
 */
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Tests.Players;

public sealed class PerkTests
{
    private TestWorld _world = null!;

    private PlayerData Player => _world.Player;

    [SetUp]
    public void SetUp() => _world = new() { IsClient = true };

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>A subscription is "Type amount", or a bundle "Type amount + Type amount".</summary>
    [TestCase("", "drivers 0, requests 1, border Default")]
    [TestCase("Drivers 2 | Drivers 3 + NoAds 0", "drivers 5, requests 1, border Default, no ads")]
    [TestCase("RequestGeneration 20 | RequestGeneration 10 + Drivers 1 | NoAds 0 + Drivers 1", "drivers 2, requests 0.7, border Default, no ads")]
    [TestCase("DoubleRewards 0", "drivers 0, requests 1, border Default")]
    [TestCase("DoubleRewards 0 + InfiniteFuel 0", "drivers 0, requests 1, border Default, double rewards, fuel")]
    [TestCase("SilverProfile 0 | GoldProfile 0 + Drivers 0", "drivers 0, requests 1, border Silver")]
    [TestCase("BronzeProfile 0 + Drivers 0 | GoldProfile 0 + Drivers 0", "drivers 0, requests 1, border Bronze")]
    [TestCase("UnlimitedRequests 0 | InfiniteFuel 0", "drivers 0, requests 1, border Default, endless requests, fuel")]
    public void SubscriptionsAddUpAsLongAsTheyAreValid(string subscriptions, string perks)
    {
        // Without RemoveEmptyEntries the empty case would yield one empty content, and
        // CreateProduct would fail on content[1]. Amounts of the same type add up: drivers 2 and 3
        // give 5, and generation 20 and 10 give 1 - 0.2 - 0.1 = 0.7, not 0.8 * 0.9. Borders do not
        // add up; the first subscription wins, so Bronze stays although Gold follows.
        foreach (var subscription in subscriptions.Split(" | ", StringSplitOptions.RemoveEmptyEntries))
            Player.Subscriptions.Add(new(CreateProduct(subscription.Split(" + ")), TestWorld.Start + QelTimespan.FromSeconds(1)));
        // The value is discarded; the getter is called for its effect, and only after the
        // subscriptions are listed.
        _ = _world.Sandbox;
        Assert.That(DescribePerks(), Is.EqualTo(perks));

        // Every subscription ends one second after the start. These steps carry the world to that
        // end, so all perks must fall back to their defaults.
        _world.Step(5);
        Assert.That(DescribePerks(), Is.EqualTo("drivers 0, requests 1, border Default"));
    }

    [Test]
    public void BoostersWorkWhileTheyAreListed()
    {
        // Entries made by a bare new() name no booster and must not disturb the sums: 3 drivers
        // here and 2 from the SubBoosters give 5.
        Player.Boosters.AddRange([new() { Booster = new Booster.Drivers { Amount = 3 } }, new(), new() { Booster = new Booster.Requests.Generation() }, new() { Booster = new Booster.Requests.Rewards() }]);
        Player.SubBoosters.AddRange([new() { Booster = new SubBooster.SubDrivers { Amount = 2, ID = "few" } }, new(), new() { Booster = new SubBooster.SubFuel() }]);

        Assert.That(DescribePerks(), Is.EqualTo("drivers 5, requests 1, border Default, endless requests, double rewards, fuel"));
        Assert.That((Player.HasHCSubscription("few"), Player.HasHCSubscription("many"), Player.HasDailyNotes, Player.HasBoostAllRoads),
            Is.EqualTo((true, false, false, false)));

        // With endless fuel, paying 500 out of 10 succeeds and takes nothing. AddFuel then changes
        // the amount only when its second argument is true: 10 stays 10, then becomes 110.
        Player.Fuel = 10;
        Player.PayWithFuel(500);
        Player.AddFuel(100, false);
        Assert.That((Player.Fuel, Player.CouldPayFuel(500)), Is.EqualTo((10, true)));
        Player.AddFuel(100, true);
        Assert.That(Player.Fuel, Is.EqualTo(110));
    }

    [TestCase(1, 60, 4)]
    [TestCase(0, 60, 0)]
    [TestCase(1, 0, 0)]
    public void TheAllianceLendsDriversWhileItsBoosterRuns(int level, int secondsLeft, int drivers)
    {
        // Level 1 lends the 4 drivers of this entry and level 0 lends none. With 0 seconds left
        // the end equals the present, which already counts as over.
        Parameters.Current.AllianceBoosters.ExtraDrivers.LevelInfos.Add(new() { ExtraDrivers = 4 });
        Player.Alliance = new();
        (Player.Alliance.Boosters.ExtraDrivers.Level, Player.Alliance.Boosters.ExtraDrivers.End) = (level, TestWorld.Start + QelTimespan.FromSeconds(secondsLeft));
        _ = _world.Sandbox;

        Assert.That(Player.ExtraDrivers, Is.EqualTo(drivers));
    }

    [Test]
    public void AnAdvertisementPaysOnlyNowAndThen()
    {
        Player.ProductAdCooldowns["fuel"] = Timestamp.Now + QelTimespan.FromMinutes(1);

        // Tuple members are evaluated from left to right, so remaining is set by the call before
        // it is read.
        Assert.That((Player.IsAdProductOnCooldown("fuel", out var remaining), remaining), Is.EqualTo((true, QelTimespan.FromMinutes(1))));
        Assert.That((Player.IsAdProductOnCooldown("coins", out remaining), remaining), Is.EqualTo((false, QelTimespan.Zero)));
        // Skips exactly to the end of the cooldown, where the product must be available again.
        _world.Host.Skip(TimeSpan.FromMinutes(1));
        Assert.That(Player.IsAdProductOnCooldown("fuel"), Is.False);
    }

    /// <summary>
    /// Turns "Type amount" texts into a product. A single content goes into ContentType and
    /// ContentAmount, several go into BundleSubscriptions under the type "Multiple". The difference
    /// matters: DoubleRewards works in a bundle but not alone.
    /// </summary>
    private static Parameters.InAppProduct CreateProduct(string[] contents)
    {
        var parts = contents.Select(content => content.Split(' ')).Select(content => (Type: content[0], Amount: int.Parse(content[1]))).ToArray();
        if (parts is [var only]) return new() { ContentType = only.Type, ContentAmount = only.Amount };
        return new() { ContentType = "Multiple", BundleSubscriptions = [.. parts.Select(part => new IAPDataClasses.SubscriptionAndAmount { Type = part.Type, Value = part.Amount })] };
    }

    private string DescribePerks()
    {
        // The invariant culture keeps the decimal point on every machine, and 0.## prints 1 and
        // 0.7 without trailing zeros.
        var orders = FormattableString.Invariant($"requests {Player.RequestGenerationSpeed:0.##}");
        List<string> perks = [$"drivers {Player.DriverCountWithExtras}", orders, $"border {Player.Border}"];
        if (Player.HasInfiniteRequestGeneration) perks.Add("endless requests");
        if (Player.BoosterRequestRewardMultiplier == 2) perks.Add("double rewards");
        if (Player.HasInfiniteFuel) perks.Add("fuel");
        if (Player.HasNoAdsSubscription) perks.Add("no ads");
        return string.Join(", ", perks);
    }
}
