/*
 * Plays through purchases that are paid with notes, coins or a watched advertisement, in the shop
 * and in the prompts that open when something runs out. Tests set the owner's balances in Arrange
 * before the game starts, click through the interface, and compare what was paid with what
 * arrived. Payment and delivery are checked apart, because the goods come with an answer over a
 * link that a test can cut and mend. Buy, CountOrders and ClickEmptySlot come from Shopper, while
 * Watch and FuelFrom at the end serve the fuel cards.
 */
using Client.Rewards.Flights;
using Client.Shopping;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Players;
using Simulation.Shopping;
using static Play.Tests.Shopping.Shopper;

namespace Play.Tests.Shopping;

public sealed class GoodsTests : PlayedTest
{
    [Test]
    public void CoinsFuelAndThePresentComeOnce()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => (world.Player!.Fuel, world.Player.Notes) = (0, 45) });
        pilot.Click("ResourcesCoins.CustomButton");

        // the answer is held up, and more clicks pay nothing
        pilot.CutLink();
        var key = pilot.Locate("Coin purse > ConfirmElement");
        pilot.Click(key);
        // The card takes two clicks, so the first of these taps confirms the purchase and the
        // other two must do nothing. One purse costs 30 notes: 45 - 30 = 15, taken while the link
        // is still cut.
        for (var i = 0; i < 3; i++) pilot.Tap(key);
        Assert.That(pilot.Owner.Notes, Is.EqualTo(15));
        var coins = pilot.Owner.Coins;
        pilot.MendLink();
        // The coins arrive once the link is mended. The comparison is a lower bound, so other
        // income in the meantime does not upset it.
        pilot.PlayUntil(() => pilot.Owner.Coins >= coins + Parameters.Current.CoinOfferings[1].GetCoinsForLevel(20));

        // With 15 notes left a second purse at 30 is out of reach. The dialog has to lead to the
        // notes on sale and leave the balance at 15.
        Buy(pilot, "Coin purse");
        pilot.Sees("General/NOT_ENOUGH_HC_TITLE");
        pilot.Click("General/ENTER_SHOP_TEXT");
        pilot.Sees("Daily notes");
        Assert.That(pilot.Owner.Notes, Is.EqualTo(15));

        pilot.Click("FuelTab");
        Assert.That(FuelFrom(pilot, () => pilot.Click("General/CLAIM_TEXT")), Is.EqualTo(10));
        pilot.Sees("Next gift");
        Assert.That(FuelFrom(pilot, () => Buy(pilot, "Jerrycan")), Is.EqualTo(10));
        Assert.That(FuelFrom(pilot, () => Watch(pilot, "A splash of fuel", "Services/CONSENT_AGREE")), Is.EqualTo(5));
        pilot.Sees("A splash of fuel > DisabledButton");
        pilot.Click("TokenTab");
        pilot.Sees("Voyage tokens");

        pilot.Restart();
        pilot.Click("ResourcesFuel.CustomButton");
        pilot.SeesNo("General/CLAIM_TEXT");
        pilot.Sees("A splash of fuel > DisabledButton");
        // A day later the present is due again: the shop shows one tag and the card no longer
        // speaks of the next gift.
        pilot.Skip(TimeSpan.FromDays(1));
        pilot.PlayUntil(() => UIGameShop.Instance.GetShopTagCount() == 1);
        pilot.SeesNo("Next gift");
    }

    [Test]
    public void TokensAreSoldForCoinsAndAStoreWaitsInTheInventory()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => (world.Player!.Coins, world.Player.Notes) = (5_000_000, 80) });
        pilot.Click("ResourcesCoins.CustomButton");
        pilot.Click("BoostTab");
        Buy(pilot, "Cold store");
        // The store bought here goes into the inventory as an item instead of straight to
        // placement, and it comes with the answer, hence the wait.
        pilot.PlayUntil(() => pilot.Owner.InventoryItems.Exists(static entry => entry.Item is WarehouseItem));
        pilot.SeesNo("Retail store");

        var tokens = pilot.Owner.Tokens[PlayerToken.TokenType.Voyage];
        pilot.Click("TokenTab");
        pilot.Click("Voyage tokens > PurchaseButton");
        pilot.Click("IAPConfirmationWindow > ConfirmButton");
        pilot.PlayUntil(() => pilot.Owner.Tokens[PlayerToken.TokenType.Voyage] == tokens + 5);
        pilot.ClickThrough();
        pilot.Agree();
    }

    /// <summary>The question opens under the mouse, where the second click would answer it.</summary>
    [Test]
    public void ADoubleClickOnACardOnlyAsks()
    {
        var pilot = Start(company: 20);
        pilot.Click("Shop");
        pilot.Click("FuelTab");
        // The point lies 30 units off the key, so it is the card itself that is struck twice. Had
        // the second click answered the question, the text clicked next would be gone.
        pilot.DoubleClick(pilot.Locate("Jerrycan > ConfirmElement") - new Vector2(0, 30));
        pilot.Click("General/TAP_TO_CONFIRM");
        pilot.SeesNo("General/TAP_TO_CONFIRM");

        pilot.Click("HCTab");
        var coins = pilot.Owner.Coins;
        pilot.Click("Loose notes > PurchaseButton");
        // The position is kept after the window closes. The first tap there opens the question of
        // whatever card lies beneath, and the second, 0.2 seconds later, falls on its confirm key
        // and must not count as an answer.
        var answer = pilot.Locate("IAPConfirmationWindow > ConfirmButton");
        pilot.Press("Escape");
        pilot.SeesNo("IAPConfirmationWindow");
        // some card lies there
        pilot.Tap(answer);
        pilot.Play(0.2);
        pilot.Tap(answer);
        pilot.Play(1);
        pilot.Sees("IAPConfirmationWindow > ConfirmButton");
        Assert.That(pilot.Owner.Coins, Is.GreaterThanOrEqualTo(coins));
    }

    /// <summary>A booster's icon flies on to its disc.</summary>
    [TestCase("BoostTab", "Helpers for an hour", new[] { "Drivers", "Disc of ExtraDrivers" })]
    [TestCase("BoostTab", "Busy telephone", new[] { "Drivers", "Disc of InfiniteRequestGeneration" })]
    [TestCase("BoostTab", "Big fuel can", new[] { "Inventory" })]
    [TestCase("HCTab", "Daily notes", new[] { "Notes", "Disc of Notes" })]
    public void WhatIsBoughtFliesToItsPlace(string tab, string card, string[] expected)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => world.Player!.Coins = 50_000_000 });
        var (flights, core) = (new List<string>(), ParticleAttractorGlobal.Instance.Core);
        pilot.Click("Shop");
        pilot.Click(tab);
        // Set after the tab is open, so flights before that are not recorded. A target with a
        // FlightTarget is noted by its Part, another by its name, as in "Disc of ExtraDrivers".
        // The final comparison checks order and number too.
        core.OnBeforePlay = () =>
        {
            var destination = core.DestinationTransform!;
            flights.Add(destination.Get<FlightTarget>()?.Part.ToString() ?? $"Disc of {destination.Name}");
        };
        if (tab != "HCTab") Buy(pilot, card);
        else
        {
            // This card is paid in coins, so it goes through the confirmation window and the
            // store's answer instead of the two clicks of Buy.
            pilot.Click($"{card} > PurchaseButton");
            pilot.Click("IAPConfirmationWindow > ConfirmButton");
            pilot.PlayUntil(static () => !Store.IsPending);
            pilot.ClickThrough();
        }
        pilot.Play(3);
        Assert.That(flights, Is.EqualTo(expected));
    }

    [Test]
    public void ATownGetsNewOrdersFromThePrompt()
    {
        var pilot = Start(company: 20);
        var notes = pilot.Owner.Notes;
        var (town, orders) = ClickEmptySlot(pilot);
        Buy(pilot, "New orders");

        pilot.PlayUntil(() => CountOrders(town) > orders, mostSeconds: 2);
        Assert.That((pilot.Owner.Notes, PurchasePrompt.Instance.IsPending), Is.EqualTo((notes - Parameters.Current.RequestCrateHCCost, false)));
    }

    [Test]
    public void AnEmptyTankIsFilledFromThePrompt()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.Fuel = 0 });
        // Asking for one unit from an empty tank fails, and that failure is what opens the prompt
        // used below.
        Assert.That(pilot.Owner.TryPayFuel(1), Is.False);
        pilot.Sees("General/OUT_OF_FUEL_TEXT");

        Assert.That(FuelFrom(pilot, () => Buy(pilot, "Big jerrycans")), Is.EqualTo(30));
        Assert.That(FuelFrom(pilot, () => Watch(pilot, "A splash of fuel", "Services/CONSENT_AGREE")), Is.EqualTo(5));

        pilot.Sees("Endless tank > Goes on until you stop it");

        // asked for twice while the answer is held up, it is paid and started once
        var notes = pilot.Owner.Notes;
        pilot.CutLink();
        var key = pilot.Locate("Endless tank > ConfirmElement");
        pilot.Click(key);
        for (var i = 0; i < 3; i++) pilot.Tap(key);
        pilot.MendLink();
        pilot.Sees("Endless tank > DisabledButton");
        pilot.SeesNo("General/OUT_OF_FUEL_TEXT");
        // Paid twice, this would be 120 notes and two boosters.
        Assert.That((pilot.Owner.Notes, pilot.Owner.SubBoosters.Count), Is.EqualTo((notes - 60, 1)));
    }

    private static void Watch(Pilot pilot, string card, string consent)
    {
        pilot.Click($"{card} > AdConfirmElement");
        pilot.Click($"{card} > AdConfirmElement");
        pilot.Click(consent);
    }

    /// <summary>
    /// Returns the change in fuel across the deed and one more second of play, which lets a
    /// delivery arrive. Fuel burnt or gained otherwise in that second counts as well.
    /// </summary>
    private static int FuelFrom(Pilot pilot, Action deed)
    {
        var before = pilot.Owner.Fuel;
        deed();
        pilot.Play(1);
        return pilot.Owner.Fuel - before;
    }
}
