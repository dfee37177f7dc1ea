/*
 * Tests what is sold for coins through the confirmation window: bundles, packs of notes and
 * subscriptions. A typical test starts from Rich, clicks a purchase button and calls Pay, which
 * confirms and then lets TakeAll wait for the store and close the dialogs of received items.
 * Assertions compare the owner and the world with values read beforehand, often again after a
 * restart, to see that the result lasts. Several tests make this end and the server disagree on
 * purpose, by cutting the link, moving time on or changing the local record alone.
 */
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Rewards;
using Client.Rewards.Flights;
using Client.Shopping;
using Client.Shopping.Bundles;
using Simulation.Boosters;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Play.Tests.Shopping;

public sealed class StoreTests : PlayedTest
{
    /// <summary>
    /// Builds new options at each use. A test that replaces Arrange through "with" loses the coins
    /// set here, so it has to set them itself or call Rich.Arrange from its own.
    /// </summary>
    private static PilotOptions Rich => new() { Company = 20, Arrange = world => world.Player!.Coins = 50_000_000 };

    [Test]
    public void EachKindOfOfferIsBoughtOnce()
    {
        // The start is pinned because the theme bundle belongs to a season and would be missing on
        // other dates.
        var pilot = Start(Rich with { Start = new Timestamp(1_923_300_000_000) });
        var (notes, vehicles, ships) = (pilot.Owner.Notes, pilot.World.VehicleList.Count, pilot.World.ShipList.Count);

        pilot.Click("UIThemeBundleHUD");
        // Both HUD keys open the same view and differ in the row it scrolls to: 2 for the theme
        // bundle, 0 for the starter bundle.
        Assert.That(UIBundleView.Instance.BundlesLoopListView.NearestRow, Is.EqualTo(2));
        pilot.Press("Escape");
        pilot.Click("UIStarterBundleHUD");
        Assert.That(UIBundleView.Instance.BundlesLoopListView.NearestRow, Is.Zero);
        pilot.Click("BundleElements[1] > PurchaseButton");
        Pay(pilot);

        // with the first purchase comes a vehicle as a present
        Assert.That((pilot.Owner.Notes, pilot.World.VehicleList.Count), Is.EqualTo((notes, vehicles + 2)));

        pilot.Sees("Pufferfish");
        pilot.Click("PurchaseButton");
        Pay(pilot);
        Assert.That(pilot.World.ShipList, Has.Count.EqualTo(ships + 1));

        pilot.Click("FrontFlipButton");
        pilot.Click("BackInfoButton");
        pilot.Sees("Shopping/BARS_EXPLAINED");
        pilot.Press("Escape");
        pilot.Click("BackFlipButton");
        pilot.Click("UIBundleView > NextKey");
        pilot.Click("PurchaseButton");
        Pay(pilot);
        // Buying the last bundle on show closes the view. The count is three above the start: two
        // vehicles came with the first purchase and one with this.
        Assert.That((UIBundleView.Instance.IsVisible, pilot.World.VehicleList.Count), Is.EqualTo((false, vehicles + 3)));

        pilot.Restart();
        // After a restart the starter and theme offers must stay gone, while a simple offer,
        // "night_shift", is open.
        Assert.That(
            (pilot.Owner.StarterBundleOffer, pilot.Owner.SimpleBundleOffer?.BundleID, pilot.Owner.ThemeBundleOffers.Count),
            Is.EqualTo(((IAPStarterBundleOffer?)null, "night_shift", 0)));
    }

    [Test]
    public void WhoeverLacksTheCoinsHearsItAtOnce()
    {
        // 1000 coins are less than the bundle costs. The refusal has to come in place of the
        // purchase question, not after it has been answered.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => (world.Player!.Coins, world.Player.Notes) = (1000, 5) });
        pilot.Click("UIStarterBundleHUD");
        pilot.Click("BundleElements[1] > PurchaseButton");
        pilot.Sees("General/NOT_ENOUGH_SC_TITLE");
        pilot.SeesNo("Shopping/PURCHASE_TITLE");
        Assert.That(pilot.Sees("UIDynamicDialog > IAPElement").Get<Client.Widgets.Key>()!.IsTooDear);

        // how long he has he sees as well, where an offer says it
        pilot.Press("Escape");
        // The starter bundle runs without a timer, so its absence is checked first and the next
        // bundle has to show one.
        pilot.SeesNo("UIBundleView > Timer");
        pilot.Click("UIBundleView > NextKey");
        pilot.Sees("UIBundleView > Timer");

        // so does a price with words beside it
        pilot.Press("Escape");
        pilot.Click("Shop");
        pilot.Click("BoostTab");
        Assert.That(pilot.Sees("Telephone on the desk > ConfirmElement").Get<Client.Widgets.Key>()!.IsTooDear);
    }

    /// <summary>The server's record has the reward already, and takes the place of this end's.</summary>
    [Test]
    public void AnOrderPaysOnceThoughSomethingIsBoughtWhileItsRewardHangsOverTheTown()
    {
        var pilot = Start(Rich with
        {
            Arrange = static world =>
            {
                // Lorries on a route are parked so that none delivers to the order while the test
                // counts coins. The order is then filled by hand, which makes it ready for
                // collection.
                foreach (var lorry in world.VehicleList.FindAll(static lorry => lorry.Route is not null)) lorry.ParkIntent();
                FindOrder(world).CurrentCount = FindOrder(world).TargetCount;
                (world.Player!.Coins, world.Player.HasReceivedFirstSpenderBonusReward) = (50_000_000, true);
            },
        });
        pilot.Click("Shop");
        pilot.Click("Only once > PurchaseButton");
        var order = FindOrder(pilot.World);
        // Worked out before the collection and the payment: the balance, plus the order's reward
        // once, less the price of the pack. A reward paid twice would leave the balance too high
        // by GetSCValue.
        var coins = pilot.Owner.Coins + order.GetSCValue() - Store.GetPrice(pilot.Owner, Parameters.Current.FindProduct("notes_once_1")!);
        // Only the server is told of the collection here, with nothing added to the local coins.
        // Its record therefore holds the reward by the time the purchase is answered.
        pilot.World.SendEvent.FacilityRequestCollection(order);
        Pay(pilot);
        // Three more seconds give a second payment time to show itself before the balance is
        // compared.
        pilot.Play(3);
        Assert.That(pilot.Owner.Coins, Is.EqualTo(coins));
        pilot.Restart();

        // Picks the first real order in the order of the towns, so the call in Arrange and the one
        // on the running world find the same order as long as those lists keep their sequence. It
        // throws if no town has one.
        static TransportableRequest FindOrder(SandboxData world) => world.Cities.SelectMany(static town => town.Requests).First(static order => !order.IsNone);
    }

    [Test]
    public void ASeasonThatEndsWhileItsOfferIsOpenTakesThatAway()
    {
        // The clock starts at 23:59 on the last day of January, and two minutes later it is 00:01
        // on 1 February. The offer is still on the screen then, but the purchase has to be
        // refused.
        var pilot = Start(Rich with { Start = Timestamp.From(2031, 1, 31, 23, 59, 0, 0) });
        pilot.Click("UIThemeBundleHUD");
        pilot.Hurry(TimeSpan.FromMinutes(2));
        pilot.Click("PurchaseButton");
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        pilot.Sees("Shopping/REFUSED");

        pilot.CloseEverything();
        pilot.SeesNo("UIThemeBundleHUD");
    }

    [Test]
    public void PacksOfNotesSurviveACutLinkAndAreDoubledDuringTheOffer()
    {
        var pilot = Start(Rich with
        {
            Arrange = world =>
            {
                // The replaced Arrange has to call the one from Rich, or there would be no coins
                // to pay with.
                Rich.Arrange!(world);
                world.Player!.Offers.Start(Parameters.OfferType.DoublePurchaseValue);
            },
        });
        var notes = pilot.Owner.Notes;
        pilot.Click("Shop");
        pilot.Click("General/TAP_HERE_TEXT");
        pilot.Click("General/OK_TEXT");
        pilot.Click("Only once > PurchaseButton");
        pilot.CutLink();
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        // The link was cut before the confirmation, so the purchase must stay pending and not be
        // dropped. Mending it lets TakeAll see the purchase through.
        Assert.That(Store.IsPending);
        pilot.MendLink();
        TakeAll(pilot);
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes + 40));

        pilot.Skip(TimeSpan.FromDays(3));
        pilot.Click("Only once > PurchaseButton");
        Pay(pilot);
        // The second pack brings another 40 notes, so the counter stands 80 above the start. The
        // number is formatted as the interface does it, since the text on the screen is compared.
        pilot.Sees(LocalizationHelper.FormatInt(notes + 80));

        pilot.Click("Daily notes > PurchaseButton");
        Pay(pilot);
        pilot.Sees("Next notes");
        // Has to come after a purchase of a pack, because the helper works on the first entry of
        // Purchases.
        BuyWhatTheServerRefuses(pilot);
        pilot.Restart();
        // Counted after a restart, so the packs already bought have to be known from the record
        // that was loaded, and three remain for sale.
        Assert.That(Parameters.HardCodedOneTimePurchaseIds.Count(id => Parameters.Current.AllowPurchasing(id)), Is.EqualTo(3));
    }

    /// <summary>They are paid with the welcome, so a game that stays open must ask for a start.</summary>
    [Test]
    public void DailyNotesThatComeDuringPlayWaitForTheNextStartAndSaySo()
    {
        var pilot = Start(Rich);
        pilot.Click("Shop");
        pilot.Click("Daily notes > PurchaseButton");
        Pay(pilot);
        pilot.Sees("Next notes in 13");
        pilot.Skip(TimeSpan.FromHours(2));
        // A little over a second gives the card time to renew its text after the jump. Two hours
        // on, 13 has become 11.
        pilot.Play(1.1);
        pilot.Sees("Next notes in 11");

        // The jumps add up, to 1 and then 31 days after the purchase. At both points the card has
        // to ask for a restart, and after the second it is for sale again as well.
        foreach (var days in (int[])[1, 30])
        {
            pilot.Skip(TimeSpan.FromDays(days));
            pilot.Play(1.1);
            pilot.Sees("General/IAP_CARD_RESTART_TO_CLAIM");
        }
        pilot.Sees("Daily notes > PurchaseButton");

        // Both values are read before the restart. The 90 waiting notes are not yet in the
        // balance, and the welcome after the restart adds exactly those.
        var (notes, waiting) = (pilot.Owner.Notes, pilot.Owner.OfflineNotesGained);
        pilot.Restart();
        Assert.That((waiting, pilot.Owner.Notes), Is.EqualTo((90, notes + 90)));
    }

    [Test]
    public void ASubscriptionIsRaisedAndEnds()
    {
        var pilot = Start(Rich);
        pilot.Click("Shop");
        pilot.Click("BoostTab");
        pilot.Click("General/VIP > GenericButton");
        // Closing and opening the page once more checks that it also works the second time.
        pilot.Press("Escape");
        pilot.Click("General/VIP > GenericButton");
        pilot.Click("Silver for a week > button");
        Pay(pilot);
        Assert.That((pilot.Owner.ActiveVipSubscription, pilot.Owner.HasInfiniteRequestGeneration), Is.EqualTo((SubscriptionIDs.SilverWeekly, true)));
        pilot.Sees("Alliance/TAG_ACTIVE");
        // The pack now held must lose its purchase button, or the same ticket could be bought
        // twice.
        pilot.SeesNo("subscriptionOfferPacks[0].button");

        pilot.Click("Monthly");
        pilot.Click("Gold for a month > button");
        Pay(pilot);

        // back in the shop nothing is sold that it has brought
        pilot.Press("Escape");
        // Extra drivers are still sold beside the gold ticket, but the telephone is not, as
        // endless orders already come with it.
        pilot.Sees("Helpers for a day");
        pilot.SeesNo("Telephone on the desk");
        pilot.Restart();
        Assert.That((pilot.Owner.ActiveVipSubscription, pilot.Owner.HasInfiniteFuel), Is.EqualTo((SubscriptionIDs.GoldMonthly, true)));
        // The three discs stand for what the ticket brings. The tooltip is matched on a word or
        // two, so the rest of its text may change.
        foreach (var (disc, words) in new[] { ("ExtraDrivers", "season ticket: 3"), ("InfiniteRequestGeneration", "order"), ("InfinityFuel", "tank") })
        {
            pilot.Hover($"boosts > {disc}");
            pilot.Play(1);
            Assert.That(UITooltipManager.Instance.DefaultTooltip.TooltipText!.Text, Does.Contain(words));
        }

        // 32 days outlast the longest month, so a monthly ticket has ended whatever the date. With
        // the endless fuel gone, jerrycans are on sale.
        pilot.Skip(TimeSpan.FromDays(32));
        Assert.That(pilot.Owner.HasInfiniteFuel, Is.False);
        pilot.Click("ResourcesFuel.CustomButton");
        pilot.Sees("Jerrycan");
    }

    [Test]
    public void WhatABetterTicketEndsAndWhatGoesOnCostingIsSaidBeforeItIsPaid()
    {
        var pilot = Start(Rich with
        {
            Arrange = static world =>
            {
                var (owner, silver) = (world.Player!, Parameters.Current.FindProduct(SubscriptionIDs.SilverMonthly)!);
                // The twelve hours on top keep the remaining time at "29 days" while the test
                // clicks its way to the question.
                owner.Subscriptions.Add(new(silver, Timestamp.Now + QelTimespan.FromDaysHours(29, 12)));
                var telephone = new SubBooster.SubRequest { ID = "requests_7d" };
                telephone.Setup(QelTimespan.FromDays(7));
                owner.SubBoosters.Add(new() { Booster = telephone });
                // Too few coins for the gold ticket, so the warning and the lack of money both
                // have a part in one purchase, and their order can be checked.
                owner.Coins = 1000;
            },
        });
        pilot.Click("Shop");
        pilot.Click("BoostTab");
        pilot.Click("General/VIP > GenericButton");
        pilot.Click("Gold for a week > button");
        var words = IAPConfirmationWindow.Instance.DescriptionText.Text;
        Assert.That(words, Does.Contain("“Silver for a month” ends").And.Contain("29 days").And.Contain("“Telephone on the desk” still costs 60 notes"));

        // only who agrees to that hears that he lacks the coins
        pilot.SeesNo("General/NOT_ENOUGH_SC_TITLE");
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        pilot.Sees("General/NOT_ENOUGH_SC_TITLE");
        pilot.Press("Escape");

        pilot.CloseEverything();
        // The server learns of the coins by the event and this end adds them itself. With one of
        // the two missing, the balances would disagree when the purchase is made.
        pilot.World.SendEvent.AddCoins(50_000_000);
        pilot.Owner.Coins += 50_000_000;
        pilot.Click("Shop");
        pilot.Click("BoostTab");
        pilot.Click("General/VIP > GenericButton");
        pilot.Click("Gold for a week > button");
        Pay(pilot);
        // One ticket is left: the gold one has replaced the silver one, though that had more than
        // 29 days to run.
        Assert.That(pilot.Owner.Subscriptions.ConvertAll(static ticket => ticket.Info.ID), Is.EqualTo(new[] { SubscriptionIDs.GoldWeekly }));

        // as the question has promised
        pilot.Press("Escape");
        Shopper.Buy(pilot, "Telephone on the desk");
        pilot.Sees("Telephone on the desk > General/VIP_ACTIVE_WITH");
        pilot.Restart();
        // The two clicks on the card turned off the renewal. The booster itself is still found
        // after the restart, but it no longer reactivates at its cost in notes.
        Assert.That(pilot.Owner.FindSubBooster("requests_7d")!.Reactivate, Is.False);
    }

    [Test]
    public void CardsThatNoPageFillsSellAllTheSame()
    {
        var pilot = Start(Rich);
        var ships = pilot.World.ShipList.Count;

        // a subscription on a row of the prompt, which explains it in other words once it is held
        var fuel = Parameters.Current.FindProduct(SubscriptionIDs.Fuel)!;
        // The prompt is filled by hand with no other cards and this one product, since the normal
        // ways through the game do not put it there.
        PurchasePrompt.Instance.SetContents([], [fuel], Parameters.CollectionFuelPrompt, "Fuel");
        PurchasePrompt.Instance.Show();
        pilot.Click("SubscriptionTooltipTarget");
        pilot.Sees("General/FUEL_SUBSCRIPTION_TOOLTIP");
        pilot.Click("PurchaseButton");
        pilot.Sees("General/CONFIRM_SUB_PURCHASE_TITLE");
        pilot.Click("UIDynamicDialog > for 1 week");
        // The question was answered in a UIDynamicDialog, so Pay would look for a window that
        // never opened. What remains is to wait and take the goods.
        TakeAll(pilot);
        pilot.Click("SubscriptionTooltipTarget");
        pilot.Sees("General/FUEL_SUBSCRIPTION_TOOLTIP_ACTIVE");
        PurchasePrompt.Instance.Hide();
        pilot.Play(1);

        pilot.Click("UIBundleElement");
        var bundle = pilot.Owner.SimpleBundleOffer!.Bundle!;
        // Turns the running simple offer into one for a segmented card: same bundle, the product
        // of its first variant and the same end.
        var chosen = IAPBundleOffer.Create(AsSegmented(bundle), bundle.Variants[0].GetProduct()!, pilot.Owner.SimpleBundleOffer.EndStamp);
        BuyFromCard(pilot, card => card.Set(chosen, highlighted: false));
        BuyFromCard(pilot, card => card.Set(Parameters.Current.FindProduct(SubscriptionIDs.BronzeWeekly)!, highlighted: true));

        Assert.That(
            (pilot.Owner.HasInfiniteFuel, pilot.World.ShipList.Count, pilot.Owner.ActiveVipSubscription),
            Is.EqualTo((true, ships + 1, SubscriptionIDs.BronzeWeekly)));
        // Comes last, when the tickets are already held. The reward has to be paid without the
        // consent question that Watch answers in GoodsTests.
        TakeARewardWithoutItsFilm(pilot);
    }

    private static void TakeARewardWithoutItsFilm(Pilot pilot)
    {
        var (panel, rewards) = (QelLibUIManager.Instance.InfoPanel, 0);
        var key = QelLibUIParamButtons.GetUIButton_Ads(() => rewards++, null, RewardedPlacement.Driver, UniversalButtonType.Green);
        panel.SetData(new() { Title = "General/OK_TEXT", Content1 = "General/OK_TEXT", Buttons = { key }, PanelWidth = 700 });
        panel.Show();
        pilot.Click("General/GET_NOW");
        pilot.SeesNo("Services/CONSENT_AGREE");
        // One click pays one reward and leaves the key disabled, so it cannot be collected again.
        Assert.That((rewards, panel.Buttons[0].Get<QelLibBtnAds>()!.Button.Interactable), Is.EqualTo((1, false)));
    }

    /// <summary>
    /// Adds the bundle to the current Parameters and hands the same object back, so the call can
    /// stand in place as an argument. The entry stays in the list afterwards.
    /// </summary>
    private static Parameters.IAPBundle AsSegmented(Parameters.IAPBundle bundle)
    {
        Parameters.Current.SegmentedBundles.Add(bundle);
        return bundle;
    }

    /// <summary>
    /// Fills the first segmented card below the bundle view and buys from it. The card has to be
    /// set before the click, because its button sells what it was last given, and both calls reuse
    /// the same card.
    /// </summary>
    private static void BuyFromCard(Pilot pilot, Action<UISegmentedOfferElement2> fill)
    {
        var card = UIBundleView.Instance.Object.GetBelow<UISegmentedOfferElement2>()[0];
        fill(card);
        pilot.Click(card.Card.PurchaseButton);
        Pay(pilot);
    }

    /// <summary>This end forgets for a moment a pack that is sold only once.</summary>
    private static void BuyWhatTheServerRefuses(Pilot pilot)
    {
        var (coins, purchase) = (pilot.Owner.Coins, pilot.Owner.Purchases[0]);
        // Without its entry the pack is offered again here, while the server still knows it as
        // sold. The entry goes back to its old place at index 0 once the purchase is confirmed.
        pilot.Owner.Purchases.RemoveAt(0);
        pilot.Press("Escape");
        pilot.Click("Shop");
        pilot.Click("Only once > PurchaseButton");
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        pilot.Owner.Purchases.Insert(0, purchase);
        pilot.Sees("Shopping/REFUSED");
        pilot.Press("Escape");

        // the counters no longer wait for its notes to fly
        Assert.That((pilot.Owner.Coins, ParticleAttractorGlobal.Instance.Core.IsActiveProcess), Is.EqualTo((coins, false)));
    }

    /// <summary>
    /// Needs the confirmation window to be open already. It returns when the goods are delivered
    /// and their dialogs closed.
    /// </summary>
    private static void Pay(Pilot pilot)
    {
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        TakeAll(pilot);
    }

    /// <summary>
    /// Waits for the store's answer, then plays a second so that a dialog has time to open. Several
    /// can follow one another, and the second after each OK lets the next appear before IsBusy is
    /// read again. With none open the loop does not run.
    /// </summary>
    private static void TakeAll(Pilot pilot)
    {
        pilot.PlayUntil(() => !Store.IsPending);
        pilot.Play(1);
        while (UIReceivedItemsDialog.Instance.IsBusy)
        {
            pilot.Click("UIReceivedItemsDialog > OkButton");
            pilot.Play(1);
        }
    }
}
