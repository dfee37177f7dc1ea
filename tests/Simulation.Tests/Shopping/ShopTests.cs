/*
 * Checks what the shop offers, what it charges and what it grants. The tests change the current
 * Parameters or the world's saved Record first, then use Sandbox or Player, which are built from
 * them at that moment. Purchases go through Buy, which sends the purchase event with a callback
 * that grants the pack, and measures the notes that are gone. Pack supplies a plain product that a
 * test can alter before it buys.
 */
using System.Globalization;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using LengthInterval = Simulation.Shopping.OvertimeHelpers.LengthInterval;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Tests.Shopping;

public sealed class ShopTests
{
    private TestWorld _world = null!;

    /// <summary>
    /// Read afresh at each use, because every new TestWorld replaces Parameters.Current.
    /// </summary>
    private static Parameters Rules => Parameters.Current;

    [SetUp]
    public void Begin() => _world = new() { IsClient = true };

    [TearDown]
    public void End() => _world.Dispose();

    /// <summary>
    /// The season lasts from 1 December to 15 February, so its start month is greater than its end
    /// month. From 20 December 2031 the end lies in the next year, from 5 January 2032 in the same
    /// one; both give 15 February 2032. 30 November and 16 February are the days just outside.
    /// </summary>
    [TestCase("2031-11-30", null)]
    [TestCase("2031-12-20", "2032-02-15")]
    [TestCase("2032-01-05", "2032-02-15")]
    [TestCase("2032-02-10", "2032-02-15")]
    [TestCase("2032-02-16", null)]
    public void ASeasonRunsOverTheEndOfTheYear(string today, string? end)
    {
        Rules.ThemeBundles.Add(new() { BundleID = "winter", dayStart = 1, monthStart = 12, dayEnd = 15, monthEnd = 2 });
        // The clock is set before Sandbox is first used, so the player is created on that day.
        Timekeeper.CurrentPhysicsStamp = At(today);

        var offer = _world.Sandbox.Player!.ThemeBundleOffers.SingleOrDefault();

        Assert.That(offer?.EndStamp, Is.EqualTo(end is null ? null : At(end)));
    }

    /// <summary>
    /// The length depends on the purchase date. One month after 31 January 2031 is 28 February, 28
    /// days on; two months after 31 December 2031 is 29 February 2032, which is 31 + 29 = 60 days.
    /// </summary>
    [TestCase("2031-01-31", 1, 28)]
    [TestCase("2031-12-31", 2, 60)]
    public void MonthsCountFromThePurchaseWheneverItIsGranted(string bought, int months, int days) =>
        Assert.That(OvertimeHelpers.GetInterval(LengthInterval.Month, At(bought).ToDateTimeUTC(), months), Is.EqualTo(QelTimespan.FromDays(days)));

    [Test]
    public void ReachingLevelTwoSkipsTheFirstStarterBundle()
    {
        var day = QelTimespan.FromDays(1);
        Rules.StarterBundles = [new() { BundleID = "first", Cooldown = day, Duration = day }, new() { BundleID = "second", Duration = day }];
        var player = _world.Sandbox.Player!;
        Assert.That(player.StarterBundleOffer!.BundleID, Is.EqualTo("first"));

        player.LevelUp();

        // The first bundle was on offer and not bought, yet the level-up puts it on cooldown and
        // brings the second one forward.
        Assert.That((player.StarterBundleOffer.BundleID, player.IAPBundleCooldowns.Keys.Single()), Is.EqualTo(("second", "first")));
    }

    [Test]
    public void WhatTheGameNoLongerSellsKeepsItsNameAndBringsNothing()
    {
        // None of the "gone" IDs is in the configuration, so the saved data refers to things that
        // can't be looked up.
        _world.Record.IAPBundleOffers = [new() { BundleID = "gone", RelatedIAP = "also gone" }];
        _world.Record.SimpleBundleOffer = new() { BundleID = "gone" };
        _world.Record.IAPClicks = [new() { ProductID = "gone" }, new() { ProductID = SubscriptionIDs.FormerGold }];
        _world.Record.Survey = new() { Rewarded = ["gone"] };

        _world.Step();
        // Writing the player back shows what survives: the bundle offer with both of its names,
        // and one of the two clicks. The simple offer and the survey's reward are dropped.
        var written = new PlayerData.Serialized(_world.Player);

        Assert.That(_world.Player.IAPBundleOffers[0].GetVariant(), Is.Null);
        Assert.That((written.IAPBundleOffers![0].BundleID, written.IAPBundleOffers[0].RelatedIAP), Is.EqualTo(("gone", "also gone")));
        Assert.That((written.SimpleBundleOffer is null, written.IAPClicks!.Count, written.Survey!.Rewarded!.Count), Is.EqualTo((true, 1, 0)));
    }

    [Test]
    public void APackGetsDearerWithEachOneThatThePlayerHolds()
    {
        _world.Record.Notes = 30;
        var pack = Pack();
        (pack.HasProgressivePricing, pack.ProgressivePrices) = (true, [Price.NewNotePrice(5), Price.NewNotePrice(9)]);

        var paid = Enumerable.Range(0, 4).Select(_ => Buy(pack)).ToList();

        // The price goes by the number already held and stays at the last entry of the list. 5 + 9
        // + 9 = 23 leaves 7 of the 30 notes, too few for another 9, so the fourth attempt takes
        // nothing.
        Assert.That(paid, Is.EqualTo(new[] { 5, 9, 9, 0 }), "the last one is more than the player has");
        // Three packs were granted with a TargetValue of 2, and the refused one added no drivers.
        Assert.That(_world.Player.ExtraDrivers, Is.EqualTo(3 * 2));
    }

    /// <summary>
    /// Two gifts fill the capacity of 2, so the purchase is refused and no notes are taken.
    /// InventoryUnits is expected to stay 0 even then, so the gifts don't show in it.
    /// </summary>
    [TestCase(0, 5, 1)]
    [TestCase(2, 0, 0)]
    public void AnItemIsPaidOnlyIfThereIsAnEntryForIt(int gifts, int notes, int items)
    {
        _world.Record.Notes = 30;
        Rules.GlobalInventoryData.InventoryDefinitions.Add(new() { Capacity = 2 });
        var pack = Pack();
        var helpers = new DriverItem { Value = 2, DurationTime = QelTimespan.FromHours(1) };
        Rules.GlobalInventoryData.Items.Add(new() { InnerType = helpers });
        // The hash links the pack to the catalogue item. It is taken after Value and DurationTime
        // are set. The item then goes to the inventory and Boosters stays empty.
        pack.CatalogHashID = helpers.GetHashID();
        for (var i = 0; i < gifts; i++) _world.Sandbox.SendEvent.InventoryEntityAdd(new FuelItem(), isSupportGift: true);

        Assert.That((Buy(pack), _world.Player.Boosters.Count, _world.Player.InventoryUnits), Is.EqualTo((notes, 0, items)));
    }

    [TestCase(true, SubscriptionIDs.FormerGold, "2040-02-01")]
    [TestCase(false, SubscriptionIDs.FormerGold, "2040-01-01")]
    [TestCase(true, "another", "2040-01-01")]
    public void OnlyItsOwnRenewalMovesASubscriptionsEnd(bool renewed, string productID, string end)
    {
        _world.Record.Subscriptions = [new() { ProductID = SubscriptionIDs.FormerGold, ValidUntil = At("2040-01-01") }];

        // The last argument is a time in Unix milliseconds, midnight UTC on 1 February 2040. It
        // takes effect if the check reports a renewal and the product is the one the player
        // subscribed to.
        IAPSubscriptionData.SubscriptionCheckResult(_world.Sandbox, renewed, productID, "2211667200000");

        Assert.That(_world.Player.Subscriptions.Single().ValidUntil, Is.EqualTo(At(end)));
        // There is a single end event in each case, so a renewal must not leave the old one beside
        // a new one.
        Assert.That(_world.Sandbox.TimedEvents.OfType<SubscriptionEndTimedEvent>().Count(), Is.EqualTo(1));
    }

    private static Timestamp At(string day) => Timestamp.From(DateTimeOffset.Parse($"{day}T00:00Z", CultureInfo.InvariantCulture));

    /// <summary>
    /// Two extra drivers for an hour at 5 notes. A new object comes from each call, so a test may
    /// change its pack without touching another's.
    /// </summary>
    private static ShopItem Pack() => new()
    {
        ID = "helpers",
        Custom = CustomType.ExtraDrivers,
        TargetValue = 2,
        PurchasedType = ShopItem.PurchaseType.Overtime,
        Length = LengthInterval.Hour,
        LengthCount = 1,
        Price = Price.NewNotePrice(5),
    };

    /// <summary>Returns the notes that it took.</summary>
    private int Buy(ShopItem pack)
    {
        var (sandbox, notes) = (_world.Sandbox, _world.Player.Notes);
        // The callback does the granting. When the purchase is refused, the notes stay the same
        // and the method returns 0.
        sandbox.SendEvent.PlayerProductPackTryPurchase(pack, false, CardType.Boost, "", (_, _) => new SandboxEventProcessor(sandbox).GrantPack(pack, default));
        return notes - _world.Player.Notes;
    }
}
