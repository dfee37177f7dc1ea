/*
 * Buys products, bundles, subscriptions and boosters in the store and checks what is paid, what is
 * granted, and what remains after restarts and long waits. Order only sends a purchase off, while
 * Buy also has it answered and compares both ends; tests use Order where the time before the
 * answer matters. The fixture is the shop's presenter, so refusals and the lock reach it as calls.
 * A purchase replaces the company's record, which is why the tests read Company anew each time.
 */
using Simulation;
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Players;
using Simulation.Shopping;

namespace Server.Tests.Goods;

public sealed class StoreTests : DuetTest, IShopPresenter
{
    private const Parameters.OfferType Double = Parameters.OfferType.DoublePurchaseValue;

    private int _refusals;
    private bool _isLocked;

    [SetUp]
    public void Listen() => (Presenters.Shop, _refusals) = (this, 0);

    void IShopPresenter.PurchaseRefused() => _refusals++;
    void IShopPresenter.Locked() => _isLocked = true;
    void IShopPresenter.Released() => _isLocked = false;

    [Test]
    public void NotesComeOnceAndDoubledAndDayByDay()
    {
        // The old record is kept only to show that the purchase put another in its place.
        var (before, coins, notes, vehicles) = (Company, Company.Coins, Company.Notes, World.VehicleList.Count);
        Order("notes_once_1");
        // The second click of a double click.
        Order("notes_once_1");
        Assert.That(_isLocked);
        Agree();
        Assert.That(Company, Is.Not.SameAs(before).And.SameAs(PlayerData.Client));
        // 20 notes and one payment for two orders: while the first is pending, the second does
        // nothing.
        Assert.That((Company.Coins, Company.Notes, _isLocked), Is.EqualTo((coins - Company.GetCoinsEquivalent(99), notes + 20, false)));
        Assert.That((Company.Offers.IsActive(Double), Company.StarterBundleOffer), Is.EqualTo((true, (object?)null)));

        Duet.Step(1);
        Buy("notes_once_2");
        // The first purchase opened the doubling offer. This one gets 80 notes with it and uses it
        // up.
        Assert.That((Company.Notes, Company.Offers.IsActive(Double)), Is.EqualTo((notes + 20 + 80, false)));

        Buy("notes_daily");
        Assert.That(Company.Offers.IsActive(Double), Is.False, "an offer that was used up rests for its full time");
        Sleep(QelTimespan.FromDays(2));
        // Puts yet another record in place while the daily notes run. The days already paid must
        // carry over: 2 before and 1 after, at 3 notes each.
        Buy("notes_once_3");
        Sleep(QelTimespan.FromDays(1));
        Assert.That(Company.OfflineNotesGained, Is.EqualTo(3 * 3), "the record that took over pays each day once");

        Restart(QelTimespan.FromDays(40));
        // 43 days have passed since the daily notes were bought, but they end after 30, which
        // makes 90 notes.
        Assert.That((Company.OfflineNotesGained, Company.HasDailyNotes), Is.EqualTo((30 * 3, false)));
        Assert.That(World.VehicleList.Skip(vehicles).Select(vehicle => vehicle.TypeInfo.Type), Is.EqualTo(new[] { "Owl" }), "one bonus");
        Assert.That(Parameters.Current.AllowPurchasing("notes_once_1"), Is.False);
    }

    [TestCase("notes_once_1")]
    [TestCase("veloramax.subscription.requests")]
    public void TheFirstPurchaseBringsItsPresentThoughNobodyWaitsForTheAnswer(string product)
    {
        var vehicles = World.VehicleList.Count;

        Order(product);
        // Starts anew straight after the order, without Agree, so the client is gone before it has
        // seen an answer. The purchase and its present must come from what the server saved.
        Duet.BeginAnew();

        Assert.That((Company.Purchases.Count, World.VehicleList.Count), Is.EqualTo((1, vehicles + 1)));
    }

    [Test]
    public void BundlesBringTheirThingsAndAreNotOfferedTwice()
    {
        var notes = Company.Notes;
        Buy("bundle_medium", "starter_3");
        Assert.That(World.VehicleList.Select(vehicle => (vehicle.TypeInfo.Type, vehicle.Level)), Does.Contain(("Kingfisher", 2)));
        Assert.That((Company.Notes, Company.Fuel, Company.StarterBundleOffer), Is.EqualTo((notes, 20 + 20, (object?)null)));

        var tokens = Company.Tokens[PlayerToken.TokenType.Voyage];
        Buy("bundle_medium", "harbour_kit");
        Assert.That(World.ShipList.Count(ship => ship.TypeInfo.Type == "Pufferfish"), Is.EqualTo(1));
        Assert.That((Company.Tokens[PlayerToken.TokenType.Voyage], Company.SimpleBundleOffer!.BundleID), Is.EqualTo((tokens + 10, "night_shift")));

        // Its end is armed again after a start.
        Restart();
        Assert.That((Company.StarterBundleOffer, Company.SimpleBundleOffer!.BundleID), Is.EqualTo(((object?)null, "night_shift")));
        Sleep(QelTimespan.FromDays(3));
        Assert.That(Company.SimpleBundleOffer, Is.Null);
        Restart();
        Sleep(QelTimespan.FromDays(45));
        // The harbour kit was bought and doesn't come back, while the night shift only ran out and
        // is offered again.
        Assert.That(Company.SimpleBundleOffer!.BundleID, Is.EqualTo("night_shift"));

        // Restart takes a span, so the way from now to the wanted moment is worked out first.
        Restart(Timestamp.From(2030, 12, 24, 12, 0, 0, 0) - Timekeeper.CurrentPhysicsStamp);
        var tickets = Company.Events.Tickets;
        Buy("bundle_medium", "winter_market");
        Restart();
        Assert.That((Company.Events.Tickets, Company.ThemeBundleOffers.Count), Is.EqualTo((tickets + 20, 0)));
    }

    [Test]
    public void ASubscriptionIsUpgradedRunsOutAndIsBoughtAgain()
    {
        var drivers = Company.DriverCountWithExtras;
        Buy(SubscriptionIDs.BronzeMonthly);
        Buy(SubscriptionIDs.Drivers);
        Assert.That((Company.Border, Company.DriverCountWithExtras), Is.EqualTo((ProfileBorder.Bronze, drivers + 1 + 3)));

        Buy(SubscriptionIDs.SilverWeekly);
        Restart();
        // Silver takes the place of bronze: its 2 drivers replace the 1 and are not added to it.
        // The 3 of the other subscription stay, so two subscriptions are left.
        Assert.That((Company.Border, Company.DriverCountWithExtras, Company.Subscriptions.Count), Is.EqualTo((ProfileBorder.Silver, drivers + 2 + 3, 2)));

        var coins = Company.Coins;
        Sleep(QelTimespan.FromDays(1));
        // Runs for day 1 and day 4, which with the day before makes the full week. Unchanged coins
        // then show that nothing was renewed.
        for (var day = 1; day < 7; day += 3) Sleep(QelTimespan.FromDays(3));
        Assert.That((Company.Border, Company.DriverCountWithExtras, Company.Coins), Is.EqualTo((ProfileBorder.Default, drivers, coins)));

        Buy(SubscriptionIDs.SilverWeekly);
        // The fuel event of the first subscription must be gone by now, or there would be two.
        Assert.That((Company.Border, World.TimedEvents.OfType<FuelGenerationSilverTimedEvent>().Count()), Is.EqualTo((ProfileBorder.Silver, 1)));
    }

    [Test]
    public void WhatTheServerDoesNotOfferIsRefusedAndPaidBack()
    {
        var coins = Company.Coins;
        // No bundle named, a bundle not on offer, and a bundle with the wrong product. The client
        // stops all three before a click is recorded.
        Buy("bundle_small");
        Buy("bundle_large", "night_shift");
        Buy("bundle_small", "harbour_kit");
        Assert.That((_refusals, Company.InAppPurchaseClicks.Count), Is.EqualTo((3, 0)), "the client knows by itself");

        // Only the client is given this offer, so its own check lets the order pass and the
        // refusal has to come from the server.
        Company.SimpleBundleOffer = IAPSimpleBundleOffer.Create((Parameters.IAPBundle)Parameters.Current.FindBundle("night_shift")!, Timekeeper.CurrentPhysicsStamp);
        Order("bundle_large", "night_shift");
        // Not Agree, because the two ends differ by the made-up offer until the restart.
        Duet.Deliver();
        Assert.That((_refusals, _isLocked, Store.IsPending, Company.Coins), Is.EqualTo((4, false, false, coins)));
        Restart();
        Assert.That((Company.Coins, Company.Purchases.Count), Is.EqualTo((coins, 0)));
    }

    [Test]
    public void ALinkCutBeforeTheAnswerLosesNothingThatThePlayerDidMeanwhile()
    {
        var (world, notes) = (World, Company.Notes);
        Duet.Wire.Cut();
        Order("bundle_medium", "harbour_kit");
        // Done while the link is down. If the client took over the server's world on its return,
        // this gift would be lost, so the world must still be the same object afterwards.
        ShopRewards.ClaimGift(World, Parameters.DeveloperGift.June2024, null);
        Duet.Client.HurryUntil(() => !Store.IsPending);

        Agree();
        Assert.That((World, Company.Notes, Company.Purchases.Count, _isLocked), Is.EqualTo((world, notes + 20 + 100, 1, false)));
    }

    [Test]
    public void ARenewingBoosterRenewsWhileThereAreNotesAndUntilItIsCancelled()
    {
        var week = QelTimespan.FromDays(7);
        foreach (var id in new[] { "requests_7d", "InfiniteFuelHS" })
            World.SendEvent.PlayerProductPackTrySub(Parameters.Current.FindShopItem(id)!, false, CardType.Boost, "test", null);
        Agree();
        // Read after the first week is paid, so each later week takes exactly one price per active
        // booster.
        var (notes, telephone, fuel) = (Company.Notes, PriceOf("requests_7d"), PriceOf("InfiniteFuelHS"));

        Restart();
        Sleep(week);
        Assert.That((Company.Notes, Company.HasInfiniteFuel, Company.HasInfiniteRequestGeneration), Is.EqualTo((notes - telephone - fuel, true, true)));

        Company.FindSubBooster("requests_7d")!.CancelSubscription();
        Agree();
        Sleep(week);
        Assert.That((Company.Notes, Company.HasInfiniteFuel, Company.HasInfiniteRequestGeneration), Is.EqualTo((notes - telephone - 2 * fuel, true, false)));

        // The notes must fall below the price of one week of fuel. The large exchange does most of
        // it, and the loop spends the rest in small steps.
        World.SendEvent.PlayerConvertNotesToCoins(Parameters.Current.CoinOfferings[0].GetCostForOneLevel(Company.LevelInfo.Level) * 99_000L);
        while (Company.Notes >= fuel) World.SendEvent.CoinPurchase(Parameters.Current.CoinOfferings[1], CardType.SC, "test", null);
        Agree();
        notes = Company.Notes;
        Sleep(week);
        // Too few notes to renew: the booster ends and the remainder is left untouched.
        Assert.That((Company.Notes, Company.HasInfiniteFuel), Is.EqualTo((notes, false)));
    }

    private static int PriceOf(string pack) => (int)Parameters.Current.FindShopItem(pack)!.Price.Amount;

    private static void Order(string product, string? bundle = null) =>
        Store.BuyConfirmed(Parameters.Current.FindProduct(product)!, "test", Parameters.Current.FindBundle(bundle));

    private void Buy(string product, string? bundle = null)
    {
        Order(product, bundle);
        Agree();
    }
}
