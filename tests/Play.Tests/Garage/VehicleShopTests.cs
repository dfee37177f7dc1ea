/*
 * Plays the purchase of vehicles: buying, unlocking types early, refuelling, enlarging a full
 * garage and sending an idle vehicle on a route. The tests read the card in front through
 * FrontCard, and TurnTo brings a wanted card there first. CrowdTheGarage prepares a world with low
 * tanks and too little room before the pilot starts. Coins, notes, fuel and vehicle counts are
 * noted before an action, so that the exact price or number can be compared afterwards.
 */
using Client.Garage;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Vehicles;

namespace Play.Tests.Garage;

public sealed class VehicleShopTests : PlayedTest
{
    /// <summary>
    /// Asks for the card in front at each use, so its result changes when the cards turn. Tests
    /// that compare before and after keep the TypeInfo instead.
    /// </summary>
    private static UILoopListItemVehicleInfoItem FrontCard => GarageDeeds.FrontCard;

    [Test]
    public void ANewCompanyBuysASparrowOnceForADoubleClick()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        var (coins, count) = (pilot.Owner.Coins, pilot.World.VehicleList.Count);
        pilot.OpenDealer();
        TurnTo(pilot, card => card.NameText.Text == "Sparrow");

        pilot.DoubleClick(pilot.Locate(FrontCard.PurchaseButton.Button.Object));
        var price = FrontCard.TypeInfo.GetPrice().Amount;
        pilot.Sees($"{count + 1}/{pilot.Owner.GarageLevelInfo.Capacity}");

        // The comparison follows a restart, so one purchase and one price must have outlasted it.
        // A double click that bought twice would give count + 2.
        pilot.Restart();
        Assert.That((pilot.Owner.Coins, pilot.World.VehicleList.Count), Is.EqualTo((coins - price, count + 1)));
    }

    [Test]
    public void AnOrderThatIsFinishedMeanwhileTakesNoTurnBack()
    {
        var pilot = Start(company: 20);
        pilot.OpenDealer();
        var (front, route) = (FrontCard.TypeInfo, pilot.World.Routes[0]);

        // No time is played between the tap and the event, so the finished route arrives while the
        // card is still turning. A list that jumped back would show the old type in front again.
        pilot.Tap(pilot.Locate("BackKey"));
        RouteData.RaiseRouteFinalized([route]);
        pilot.Play(1);

        Assert.That(FrontCard.TypeInfo, Is.Not.SameAs(front));
    }

    [Test]
    public void TypesAreUnlockedEarlyAloneAndTogether()
    {
        var pilot = Start(new PilotOptions { Company = 6, Arrange = world => world.Player!.Notes = 5000 });
        pilot.OpenDealer();
        TurnTo(pilot, card => card.UnlockLevelElement.Object.ActiveSelf);
        var next = FrontCard.TypeInfo;

        // while the answer is on its way, more clicks pay nothing
        pilot.CutLink();
        var key = pilot.Locate(FrontCard.UnlockLevelElement.Object);
        pilot.Click(key);
        for (var i = 0; i < 3; i++) pilot.Tap(key);
        // The notes have already dropped by one price although the link is cut. Had the three
        // extra taps paid as well, the difference would be four prices.
        Assert.That(pilot.Owner.Notes, Is.EqualTo(5000 - next.LevelInfos[0].UnlockHardCurrencyCost));
        pilot.MendLink();
        pilot.PlayUntil(() => FrontCard.PurchaseButton.Button.Object.ActiveSelf);
        Assert.That(FrontCard.TypeInfo, Is.SameAs(next));

        TurnTo(pilot, card => card.LockedButton.Button.Object.ActiveSelf);
        var (far, notes) = (FrontCard.TypeInfo, pilot.Owner.Notes);
        // Gathered before the unlocking: the types that the far one depends on, and that type
        // itself. The whole list must be unlocked afterwards.
        List<Parameters.VehicleInfo> all = [.. pilot.Owner.IsPreviousTypeUnlockedList(far), far];
        pilot.Click(FrontCard.LockedButton.Button);
        var dialog = UIVehicleUnlockDialog.Instance;
        pilot.Click(dialog.IAPElement);
        pilot.Click(dialog.IAPElement);
        pilot.PlayUntil(() => !dialog.IsVisible);

        Assert.That(all.TrueForAll(type => type.IsUnlocked(pilot.Owner, 1)));
        // The bundle must cost something, yet less than its parts. With single prices of 20 and
        // 30, a drop from 1 to 49 notes would pass.
        Assert.That(notes - pilot.Owner.Notes, Is.InRange(1, all.Sum(type => type.LevelInfos[0].UnlockHardCurrencyCost) - 1));
        Assert.That(FrontCard.PurchaseButton.Button.Object.ActiveSelf);
    }

    /// <summary>The key that buys takes the place of the one that unlocks.</summary>
    [Test]
    public void WhoeverClicksUnlockOnAndOnBuysNothing()
    {
        // With this many coins, a count that stays the same can't be put down to a lack of money.
        var pilot = Start(new PilotOptions { Company = 14, Arrange = world => (world.Player!.Coins, world.Player.Notes) = (500_000_000, 5000) });
        pilot.OpenDealer();
        TurnTo(pilot, card => card.UnlockLevelElement.Object.ActiveSelf);
        // The key is kept as a place on the screen, so later taps land on the same spot even when
        // another button has appeared there.
        var (count, key) = (pilot.World.VehicleList.Count, pilot.Locate(FrontCard.UnlockLevelElement.Object));
        for (var click = 0; click < 6; click++)
        {
            pilot.Tap(key);
            pilot.Play(0.6);
        }
        Assert.That((FrontCard.PurchaseButton.Button.Object.ActiveSelf, pilot.World.VehicleList.Count), Is.EqualTo((true, count)));

        // The pause is what makes the next click count: the same place that bought nothing during
        // the quick taps now buys one vehicle.
        pilot.Play(1);
        pilot.Click(key);
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(count + 1), "after its price was read");
    }

    [Test]
    public void EmptyTanksAreFilledAndAFullGarageGrows()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = CrowdTheGarage });
        var (fuel, notes, garage) = (pilot.Owner.Fuel, pilot.Owner.Notes, pilot.Owner.GarageLevelInfo);
        OpenGarage(pilot);
        pilot.Click("UI/GARAGE_TAB_TEXT_IN_GARAGE");
        pilot.Click("RefuelButton");
        pilot.Click("Fill up (2)");
        Assert.That(pilot.Owner.Fuel, Is.EqualTo(fuel - 2));
        Assert.That(pilot.World.VehicleList.Count(vehicle => vehicle.Route is null && vehicle.Fuel < vehicle.LevelInfo.MaxFuel), Is.EqualTo(1));

        // both offers leap over the levels that wouldn't be enough
        pilot.Click("Garage/MORE_ROOM");
        pilot.Sees("QelLibUIInfoPanel > 65");
        pilot.Press("Escape");
        var count = pilot.World.VehicleList.Count;
        pilot.Click("BuyKey");
        TurnTo(pilot, card => card.PurchaseButton.Button.Object.ActiveSelf);
        pilot.Click(FrontCard.PurchaseButton.Button);
        pilot.Sees("General/GARAGE_FULL_TITLE");
        Upgrade();
        // The slice runs from index garage.Level up to, but not including, the new level. Going
        // from level 1 to 4 takes indices 1, 2 and 3, whose note costs add up to the price, and
        // its last entry serves below as the level reached.
        var passed = Parameters.Current.GarageLevelInfos[garage.Level..pilot.Owner.GarageLevelInfo.Level];
        Assert.That((passed.Count > 1, pilot.Owner.Notes), Is.EqualTo((true, notes - passed.Sum(level => level.NoteCost))));
        pilot.Click(FrontCard.PurchaseButton.Button);
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(count + 1));

        pilot.Press("Escape");
        pilot.Click("Garage/MORE_ROOM");
        Upgrade();
        // The second upgrade is expected to go on by one level, to the one after the last that was
        // passed.
        pilot.Sees($"{count + 1}/{passed[^1].NextLevel!.Capacity}");

        void Upgrade()
        {
            pilot.Click("General/UPGRADE_TEXT");
            pilot.Click("General/UPGRADE_TEXT");
        }
    }

    [Test]
    public void ACardForARouteSendsTheBestIdleVehicleBeforeItSellsOne()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = CrowdTheGarage });
        var (shop, route, coins) = (UIVehicleSelectorPanel.Instance, pilot.World.Routes[0], pilot.Owner.Coins);
        var type = route.Vehicles[0].TypeInfo;
        // The list keeps the order of VehicleList, in which CrowdTheGarage adds the low tanks
        // before the full ones. That is why idle[^1] is the vehicle expected to be sent.
        var idle = pilot.World.VehicleList.FindAll(vehicle => vehicle.Route is null && vehicle.TypeInfo == type);
        shop.LoopList.Set(route, setFilter: true, null, () => shop.Hide());
        shop.Show(1, () => shop.LoopList.ShowCardByName(type.Type), null, useMask: true);
        // The card opens on the last idle vehicle: with four of them the name ends in 4/4, and in
        // 3/3 once one has been sent.
        Assert.That(shop.LoopList.CurrentSelectedInfo!.NameText.Text, Does.EndWith($"{idle.Count}/{idle.Count}"));

        // after the last comes the type itself, then the one with the emptiest tank
        pilot.Click(FrontCard.CycleForwardButton);
        Assert.That(FrontCard.PurchaseButton.Button.Object.ActiveSelf);
        pilot.Click(FrontCard.CycleForwardButton);
        pilot.Sees("General/OUT_OF_FUEL_TEXT");
        // Two steps back undo the two steps forward, so AddButton acts on the idle vehicle again
        // and not on the type for sale. Unchanged coins prove it.
        pilot.Click(FrontCard.CycleBackwardButton);
        pilot.Click(FrontCard.CycleBackwardButton);
        pilot.Click(FrontCard.AddButton);

        Assert.That((idle[^1].Route, pilot.Owner.Coins), Is.EqualTo((route, coins)));
        Assert.That(FrontCard.NameText.Text, Does.EndWith($"{idle.Count - 1}/{idle.Count - 1}"));
    }

    [Test]
    public void TheRefuelDialogFillsTheEmptiestTanksThatTheFuelIsEnoughFor()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => { CrowdTheGarage(world); world.Player!.Fuel = 2; } });
        var parked = pilot.World.VehicleList.FindAll(vehicle => vehicle.Route is null);
        var thirsty = parked.FindAll(vehicle => vehicle.HasLostEnoughFuelForRefuel());
        // FindAll made a separate list for thirsty, so this turns only the dialog's input round.
        // The dialog has to find the emptiest tanks without help from the order.
        parked.Reverse();
        UIRefuelDialog.Instance.SetContents(parked);
        UIRefuelDialog.Instance.Show();
        pilot.Click("Fill up (2)");

        // Select runs only when the assertion reads it, so it sees the tanks after the click. In
        // order of creation they held 0, 0.25 and 0.4 of their fuel, and two units are enough for
        // the first two.
        Assert.That(thirsty.Select(vehicle => vehicle.HasLostEnoughFuelForRefuel()), Is.EqualTo((bool[])[false, false, true]));
        Assert.That(pilot.Owner.Fuel, Is.Zero);
    }

    /// <summary>
    /// Puts the player on the first garage level, parks three vehicles with low tanks and then adds
    /// full ones up to the capacity of the second level. One step up therefore leaves no free
    /// place, which forces an upgrade to skip a level. The world must already hold a vehicle to
    /// copy the type from.
    /// </summary>
    private static void CrowdTheGarage(SandboxData world)
    {
        var (player, type) = (world.Player!, world.VehicleList[0].TypeInfo.Type);
        (player.Notes, player.GarageLevelInfo) = (5000, Parameters.Current.GarageLevelInfos[0]);
        foreach (var share in (float[])[0, 0.25f, 0.4f]) Park(share);
        while (world.VehicleList.Count < Parameters.Current.GarageLevelInfos[1].Capacity) Park(1);

        void Park(float fuelShare)
        {
            var vehicle = VehicleData.Create(world, world.AllocateUniqueNodeID(), type, "", 1, null, markAsNew: false);
            vehicle.Fuel = fuelShare * vehicle.LevelInfo.MaxFuel;
        }
    }

    private static void OpenGarage(Pilot pilot) => pilot.Click("Garage/TITLE");

    /// <summary>Back to the first card, then on to the first that fits.</summary>
    private static void TurnTo(Pilot pilot, Predicate<UILoopListItemVehicleInfoItem> isWanted)
    {
        // Staying put when the front card already fits keeps a test from leaving a card it has
        // just worked on.
        if (isWanted(FrontCard)) return;
        while (pilot.CanClick("BackKey")) pilot.Click("BackKey");
        while (!isWanted(FrontCard)) pilot.Click("OnKey");
    }
}
