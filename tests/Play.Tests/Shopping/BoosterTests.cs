/*
 * Puts boosters, renewing subscriptions and gifts of fuel to work in a running company, and
 * measures their effect before, during and after their time. A test first arranges the world and
 * gets its pilot, mostly through Begin; the helpers for buying and measuring then work on that
 * pilot. Restart and Skip move the clock, with the game closed or open, to moments shortly before
 * and after an expected end. The measuring helpers finish with Agree, which holds the client's
 * world against the server's, so a booster that worked at one end alone would fail.
 */
using Client.DailyRewards;
using Client.Garage;
using Client.Overlays;
using Client.Overlays.Buttons;
using Client.Overlays.Icons;
using Client.Shopping;
using Client.Views;
using Play.Tests.Routes;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Shopping;
using static Play.Tests.Shopping.Shopper;

namespace Play.Tests.Shopping;

/// <summary>Each booster is judged by what it does in the world. After each look the server must have seen the same.</summary>
public sealed class BoosterTests : RouteTest
{
    /// <summary>
    /// Set at the start of each test, by Begin or, where more options are needed, by a direct
    /// Start. The helpers rely on it.
    /// </summary>
    private Pilot _pilot = null!;

    [Test]
    public void DoublePayDoublesOrdersForAsLongAsWasBought()
    {
        Begin(static world =>
        {
            ParkAll(world);
            // Filled orders can be collected without a delivery, and with the lorries parked
            // nothing else earns in the meantime. The test collects four of them.
            foreach (var order in ListOrders(world)) order.CurrentCount = order.TargetCount;
        });
        CollectOrder(times: 1);

        BuyBoosters(price: 200, "Double pay", "Double pay");
        CollectOrder(times: 2);
        // Two cards add up in length, not in strength: pay is still twofold after 110 minutes and
        // single again after 120.
        _pilot.Restart(TimeSpan.FromMinutes(110));
        CollectOrder(times: 2);
        _pilot.Skip(TimeSpan.FromMinutes(10));
        CollectOrder(times: 1);
    }

    [Test]
    public void OpenRoadsMakeLorriesFasterForAsLongAsWasBought()
    {
        Begin(static world =>
        {
            // The lorries must not run out of work.
            foreach (var order in ListOrders(world)) order.TargetCount *= 1000;
        });
        var usual = MeasureTopSpeed();
        // Without this check a company whose lorries stand still would pass, since 1.5 times zero
        // is zero.
        Assert.That(usual, Is.Positive);

        BuyBoosters(price: 40, "Open roads", "Open roads");
        // The second card must lengthen the first, not multiply it: the factor stays 1.5 and
        // doesn't become 2.25.
        Assert.That(MeasureTopSpeed(), Is.EqualTo(usual * 1.5).Within(1).Percent);
        // The 345 minutes stay within the time bought and the 15 after the restart lead past it,
        // 360 together, besides what the measurements take.
        _pilot.Skip(TimeSpan.FromMinutes(345));
        _pilot.Restart();
        Assert.That(MeasureTopSpeed(), Is.EqualTo(usual * 1.5).Within(1).Percent);
        _pilot.Skip(TimeSpan.FromMinutes(15));
        Assert.That(MeasureTopSpeed(), Is.EqualTo(usual).Within(1).Percent);
    }

    [Test]
    public void ABoostedRoadIsFasterAndOpenRoadsAddNothingToIt()
    {
        Begin(static world =>
        {
            foreach (var order in ListOrders(world)) order.TargetCount *= 1000;
        });
        var road = _pilot.World.GasStations[0].RoadConnections[0].Road;
        var usual = MeasureTopSpeed(road);
        Assert.That(usual, Is.Positive);

        _pilot.Click(road);
        _pilot.Click("General/ROAD_BOOSTER_NAME");
        BuyShortest(UIOverlayManager.Instance.Booster);
        Assert.That(MeasureTopSpeed(road), Is.EqualTo(usual * 1.5).Within(1).Percent);
        _pilot.Restart();
        // The restart loads the world again, so the road is looked up anew; MeasureTopSpeed
        // compares it with each lorry's CurrentRoad.
        road = _pilot.World.GasStations[0].RoadConnections[0].Road;
        Assert.That(MeasureTopSpeed(road), Is.EqualTo(usual * 1.5).Within(1).Percent);
        _pilot.Skip(TimeSpan.FromMinutes(30));
        Assert.That(MeasureTopSpeed(road), Is.EqualTo(usual).Within(1).Percent);

        _pilot.Click(road);
        // The booster's part of the overlay may still be open from the first purchase, so its name
        // is clicked only while the elements are hidden.
        if (!UIOverlayManager.Instance.Booster.ElementsParentGo.ActiveSelf) _pilot.Click("General/ROAD_BOOSTER_NAME");
        BuyShortest(UIOverlayManager.Instance.Booster);
        BuyBoosters(price: 40, "Open roads");
        // Both boosters now act on this road. Multiplied they would give 2.25, but the factor must
        // remain 1.5.
        Assert.That(MeasureTopSpeed(road), Is.EqualTo(usual * 1.5).Within(1).Percent);
        _pilot.Skip(TimeSpan.FromMinutes(30));
        Assert.That(MeasureTopSpeed(road), Is.EqualTo(usual * 1.5).Within(1).Percent, "the end of the one leaves the other at work");
    }

    [Test]
    public void ASuppliedFactoryUsesNoIngredientsUntilItsTimeIsOver()
    {
        Begin(static world =>
        {
            ParkAll(world);
            var factory = world.FacilityList.Last();
            // With empty shelves the factory can't make anything, which gives the zero that the
            // booster is measured against.
            factory.ResetStorage();
            Order(world, factory.Exports[0]);
            // A target thirty times as high keeps the order open through all the measurements.
            Home(world).Requests[1].TargetCount *= 30;
            // The factory's product needs a lorry that can carry it, so one more is made of a type
            // known to do so.
            var type = world.VehicleList.First(lorry => lorry.TypeInfo.CanTransport(factory.Exports[0])).TypeInfo.Type;
            world.SendEvent.VehicleCreate(type, null, 1);
        });
        var product = _pilot.World.FacilityList.Last().Exports[0];
        ClickBubble(_pilot, product);
        _pilot.Click("Routes/SEND");
        _pilot.CloseEverything();
        Assert.That(MeasureDeliveries(), Is.Zero);

        // Each ingredient has a booster of its own, and production needs all of them.
        foreach (var ingredient in product.Requirements.Keys) BuySupplies(ingredient);
        Assert.That(MeasureDeliveries(), Is.Positive);
        _pilot.Restart();
        Assert.That(MeasureDeliveries(), Is.Positive);
        // Shelves that are full although goods were made and delivered show that nothing was taken
        // from them.
        Assert.That(CountIngredients(), Is.All.EqualTo(Parameters.Current.FacilityStorageLimit));

        // The booster leaves full shelves behind, and from then on they are used up.
        _pilot.Skip(TimeSpan.FromMinutes(5));
        Assert.That(MeasureDeliveries(), Is.Positive);
        Assert.That(CountIngredients(), Is.All.LessThan(Parameters.Current.FacilityStorageLimit));

        // Finds the factory anew at each call, so it also reads the right one after a restart.
        IEnumerable<int> CountIngredients() => product.Requirements.Keys.Select(_pilot.World.FacilityList.Last().CountInStorage);
    }

    [Test]
    public void TheTelephoneOnTheDeskRenewsUntilItIsCancelled()
    {
        // The extra 0.1 day, 2.4 hours, carries each skip safely past one renewal and far from the
        // next.
        var week = TimeSpan.FromDays(7.1);
        Begin(static world =>
        {
            ParkAll(world);
            // These 186 notes pay 6 for the busy telephone and 60 for the first week, leaving 120.
            // One renewal leaves 60, which would pay for another week, so if they remain it is the
            // cancelling that stopped it.
            world.Player!.Notes = 6 + 3 * 60;
        });
        _pilot.Click("Shop");
        _pilot.Click("BoostTab");
        Buy(_pilot, "Busy telephone");
        _pilot.Sees("Very busy telephone");
        Buy(_pilot, "Telephone on the desk");
        _pilot.Sees("Renews");
        _pilot.SeesNo("Very busy telephone");
        _pilot.Press("Escape");
        Assert.That((TryGetFreeOrder(), _pilot.Owner.Notes), Is.EqualTo((true, 120)));
        _pilot.Restart(week);
        Assert.That((TryGetFreeOrder(), _pilot.Owner.Notes), Is.EqualTo((true, 60)));

        SwitchRenewing("BoostTab", "Telephone on the desk", "General/ACTIVATE_TEXT");
        Assert.That(TryGetFreeOrder(), "the week is paid");
        _pilot.Skip(week);
        Assert.That((TryGetFreeOrder(), _pilot.Owner.Notes), Is.EqualTo((false, 60)));
    }

    [Test]
    public void HelpersDriveSideBySideUntilTheirHourIsOver()
    {
        Begin(static world =>
        {
            ParkAll(world);
            Order(world, Apples);
            Home(world).Requests[1].TargetCount *= 1000;
            // One driver and at least six lorries: drivers are what limits the number on the road,
            // even with both pairs of helpers.
            world.Player!.DriverCount = 1;
            var type = world.VehicleList.First(static lorry => lorry.TypeInfo.CanTransport(Apples)).TypeInfo.Type;
            for (var i = 0; i < 6; i++) world.SendEvent.VehicleCreate(type, null, 1);
        });
        Assert.That(SendAllWhoHaveADriver(), Is.EqualTo(1));

        _pilot.Click("ResourcesDrivers.CustomButton");
        // The name on the card has a non-breaking space between number and unit, so an ordinary
        // one would not match.
        Buy(_pilot, "60\u00A0min");
        _pilot.Press("Escape");
        Assert.That(SendAllWhoHaveADriver(), Is.EqualTo(3));
        // The first two helpers stay until minute 60, the two bought now until minute 90. The
        // counts follow from that: 1 + 2 + 2 = 5 at minute 30, 3 at minute 65, and 1 at minute 95.
        _pilot.Skip(TimeSpan.FromMinutes(30));
        BuyBoosters(price: 8, "Helpers for an hour");
        Assert.That(SendAllWhoHaveADriver(), Is.EqualTo(5));

        // Lorries already on their way would be counted even if their driver's time was over, so
        // they are parked and sent anew.
        ParkAll(_pilot.World);
        _pilot.Restart(TimeSpan.FromMinutes(35));
        Assert.That(SendAllWhoHaveADriver(), Is.EqualTo(3));
        ParkAll(_pilot.World);
        _pilot.Skip(TimeSpan.FromMinutes(30));
        Assert.That(SendAllWhoHaveADriver(), Is.EqualTo(1));
    }

    [Test]
    public void TheBusyTelephoneFillsEmptySlotsForAsLongAsWasBought()
    {
        Begin(ParkAll);
        // Shows that an order costs notes without the booster; otherwise the free ones below would
        // prove nothing.
        Assert.That(TryGetFreeOrder(), Is.False);

        BuyBoosters(price: 6, "Busy telephone", "Busy telephone");
        Assert.That(TryGetFreeOrder());
        // Two cards must last beyond minute 110 and be over by minute 120, with a restart in
        // between.
        _pilot.Skip(TimeSpan.FromMinutes(110));
        _pilot.Restart();
        Assert.That(TryGetFreeOrder());
        _pilot.Skip(TimeSpan.FromMinutes(10));
        Assert.That(TryGetFreeOrder(), Is.False);
    }

    [Test]
    public void TheEndlessTankRenewsUntilItIsCancelledOrTheNotesRunOut()
    {
        var week = TimeSpan.FromDays(7.1);
        Begin(static world =>
        {
            EmptyAllTanks(world);
            // Of 299 notes, the first week takes 60 and its renewal 60, leaving 179. The cancelled
            // week takes nothing. Buying again leaves 119 and the renewal during the closed game
            // 59, one too few for the next week.
            world.Player!.Notes = 4 * 60 + 59;
        });
        // A tank costs 1 fuel as a rule and nothing while the booster runs; the test tells the two
        // states apart by this.
        Assert.That(FillOneTank(), Is.EqualTo(1));

        SwitchEndlessTank("Renews");
        Assert.That(FillOneTank(), Is.Zero);
        _pilot.Restart();
        _pilot.Skip(week);
        Assert.That((FillOneTank(), _pilot.Owner.Notes), Is.EqualTo((0, 2 * 60 + 59)));

        SwitchEndlessTank("General/ACTIVATE_TEXT");
        Assert.That(FillOneTank(), Is.Zero, "the week is paid");
        _pilot.Skip(week);
        Assert.That((FillOneTank(), _pilot.Owner.Notes), Is.EqualTo((1, 2 * 60 + 59)));

        // Bought again, cancelled and taken up again, it also renews while the game is closed.
        foreach (var answer in (string[])["Renews", "General/ACTIVATE_TEXT", "Renews"]) SwitchEndlessTank(answer);
        // Of the three switches before this, only the first is paid: cancelling and taking up
        // again concern the week already bought.
        _pilot.Restart(week);
        Assert.That((FillOneTank(), _pilot.Owner.Notes), Is.EqualTo((0, 59)));
        _pilot.Skip(week);
        Assert.That((FillOneTank(), _pilot.Owner.Notes), Is.EqualTo((1, 59)));
        _pilot.Click("ResourcesFuel.CustomButton");
        _pilot.Sees("60 for 1 week");
        _pilot.Sees("Jerrycan");
    }

    [Test]
    public void AnEndlessTankThatGoldMakesNeedlessIsCancelled()
    {
        Begin(static world =>
        {
            // The booster is given to the owner directly, because it has to run alongside a gold
            // subscription from the start.
            var tank = new SubBooster.SubFuel { ID = "InfiniteFuelHS" };
            tank.Setup(QelTimespan.FromDays(7));
            var (owner, gold) = (world.Player!, Parameters.Current.FindProduct(SubscriptionIDs.GoldMonthly)!);
            owner.SubBoosters.Add(new() { Booster = tank });
            // Thirty days, so that gold is still running after the 7.1 days skipped below.
            owner.Subscriptions.Add(new(gold, Timestamp.Now + QelTimespan.FromDays(30)));
        });
        var notes = _pilot.Owner.Notes;

        SwitchEndlessTank("General/VIP_ACTIVE_WITH");
        _pilot.Skip(TimeSpan.FromDays(7.1));
        // No notes are taken for a renewal and the booster is gone, yet fuel stays infinite, which
        // now comes from gold.
        Assert.That((_pilot.Owner.Notes, _pilot.Owner.SubBoosters.Count, _pilot.Owner.HasInfiniteFuel), Is.EqualTo((notes, 0, true)));
    }

    /// <summary>They fill it up while its clock still runs, and afterwards both ends must count on from the same moment.</summary>
    [Test]
    public void GiftsOfFuelAreNotLostWhileTheTankIsEndless()
    {
        _pilot = Start(new PilotOptions
        {
            Company = 20,
            // the tenth, when the calendar has fuel
            Start = new PilotOptions().Start - QelTimespan.FromDays(9),
            Arrange = static world =>
            {
                EmptyAllTanks(world);
                var owner = world.Player!;
                var tank = new SubBooster.SubFuel { ID = "InfiniteFuelHS", Reactivate = false };
                // Thirty hours without renewal: long enough for both gifts to arrive while it
                // runs, and over after the skip below.
                tank.Setup(QelTimespan.FromHours(30));
                owner.SubBoosters.Add(new() { Booster = tank });
                // Leaves room for 20 while the gifts bring 10 + 15 = 25, so the fuel ends 5 above
                // the capacity.
                owner.Fuel = owner.FuelCapacity - 20;
            },
        });
        var fuel = _pilot.Owner.Fuel;
        _pilot.Click("Shop");
        _pilot.Click("FuelTab");
        _pilot.Click("General/CLAIM_TEXT");
        _pilot.Press("Escape");
        // The assignment inside the assertion raises the expected sum for the next one as well.
        Assert.That(_pilot.Owner.Fuel, Is.EqualTo(fuel += 10), "the shop's present");
        _pilot.Click("DailyRewardsHUDElement");
        _pilot.TakeDailyGifts(keeps: false);
        _pilot.Press("Escape");
        Assert.That(_pilot.Owner.Fuel, Is.EqualTo(fuel += 15), "the calendar");
        Assert.That((FillOneTank(), fuel - _pilot.Owner.FuelCapacity), Is.EqualTo((0, 5)));

        // The booster is over, so each tank costs 1 fuel again. From 5 above the capacity it takes
        // six tanks to get below it.
        _pilot.Skip(TimeSpan.FromHours(30));
        while (_pilot.Owner.Fuel >= _pilot.Owner.FuelCapacity) Assert.That(FillOneTank(), Is.EqualTo(1));
        _pilot.Skip(TimeSpan.FromHours(1));
        // An hour makes up what was missing, and the filling stops at the capacity.
        Assert.That(_pilot.Owner.Fuel, Is.EqualTo(_pilot.Owner.FuelCapacity));
        _pilot.Restart();
    }

    [Test]
    public void FuelItemsFillTheTankAndKeepItFullOneAfterTheOther()
    {
        Begin(static world =>
        {
            // Copied because the items belong to the shared parameters: a stack set on the
            // original would stay for whatever reads them later.
            var item = Parameters.Current.GlobalInventoryData.Items.Select(static item => item.InnerType).OfType<InfiniteFuelItem>().First().Copy();
            item.StackAmount = 2;
            world.Player!.InventoryItems.Add(new(item));
            // With no fuel of the player's own, a full tank can only come from the item.
            world.Player.Fuel = 0;
            EmptyAllTanks(world);
        });
        _pilot.Click("Headquarters");
        _pilot.Click("CollectButton");
        _pilot.Click("QelLibUISliderPanel > General/INVENTORY_USEALL_BTN");
        _pilot.ClickThrough();
        _pilot.CloseEverything();
        // The length is read from the running booster instead of being written here, so the steps
        // below follow the item's own duration.
        var each = TimeSpan.FromSeconds(_pilot.Owner.Boosters[0].Booster!.GetRemaining().Seconds);
        Assert.That((FillOneTank(), _pilot.Owner.Fuel), Is.EqualTo((0, _pilot.Owner.FuelCapacity)));

        // After 1.5 lengths the first item is over and the second at work; at 2.1 both are over.
        // For an item of 60 minutes that is minute 90 and minute 126.
        _pilot.Restart(each * 1.5);
        Assert.That(FillOneTank(), Is.Zero);
        _pilot.Skip(each * 0.6);
        Assert.That(FillOneTank(), Is.EqualTo(1));
    }

    [Test]
    public void DailyNotesComeWithEachReturnUntilTheirDaysAreOver()
    {
        _pilot = Start(new PilotOptions { Company = 20, KeepsWelcome = true, Arrange = MakeRich });
        _pilot.ClickThrough();
        var notes = _pilot.Owner.Notes;
        _pilot.Click("Shop");
        BuyDailyNotes();

        // They don't stack: they are for sale again only when they are over.
        _pilot.Sees("Daily notes > DisabledButton");

        // The third midnight passes while the player is still being welcomed.
        _pilot.Restart(TimeSpan.FromDays(2));
        _pilot.ClickThroughUntil(static () => UIDailyRewardsPanel.Instance.IsVisible);
        _pilot.Skip(TimeSpan.FromDays(1));
        _pilot.ClickThrough();
        // Three midnights have passed at 3 notes each, 9 in all; the purchase itself adds none.
        Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes + 3 * 3));

        // The 40 days go far beyond the 30 that were paid, so the sum stops at 90, and two more
        // days add nothing.
        foreach (var days in (int[])[40, 2])
        {
            _pilot.Restart(TimeSpan.FromDays(days));
            _pilot.ClickThrough();
            Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes + 30 * 3));
        }

        _pilot.CloseEverything();
        _pilot.Click("Shop");
        BuyDailyNotes();
        _pilot.Restart(TimeSpan.FromDays(2));
        _pilot.ClickThrough();
        // The 30 days of the first purchase and two of the second: 32 times 3, or 96.
        Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes + 32 * 3));
    }

    /// <summary>
    /// Slots without an order count as requests too, and are left out by IsNone.
    /// </summary>
    private static IEnumerable<TransportableRequest> ListOrders(SandboxData world) =>
        world.Cities.SelectMany(static town => town.Requests).Where(static order => !order.IsNone);

    /// <summary>
    /// Serves both for arranging a world and on the running one. Lorries without a route are parked
    /// already and get no intent.
    /// </summary>
    private static void ParkAll(SandboxData world)
    {
        foreach (var lorry in world.VehicleList.FindAll(static lorry => lorry.Route is not null)) lorry.ParkIntent();
    }

    private static void MakeRich(SandboxData world)
    {
        ParkAll(world);
        world.Player!.Coins = 50_000_000;
    }

    /// <summary>
    /// FillOneTank uses up one empty lorry per call, so all are emptied to have enough of them.
    /// </summary>
    private static void EmptyAllTanks(SandboxData world)
    {
        ParkAll(world);
        foreach (var lorry in world.VehicleList) lorry.Fuel = 0;
    }

    private void Begin(Action<SandboxData> arrange) => _pilot = Start(new PilotOptions { Company = 20, Arrange = arrange });

    /// <summary>
    /// The price is for one card: two at 200 must take exactly 400 notes.
    /// </summary>
    private void BuyBoosters(int price, params string[] cards)
    {
        var notes = _pilot.Owner.Notes;
        _pilot.Click("Shop");
        _pilot.Click("BoostTab");
        foreach (var card in cards) Buy(_pilot, card);
        _pilot.Press("Escape");
        Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes - cards.Length * price));
    }

    private void BuyDailyNotes()
    {
        _pilot.Click("Daily notes > PurchaseButton");
        _pilot.Click("IAPConfirmationWindow > ConfirmButton");
        // The store answers later, so the notes can't be expected before it has stopped being
        // pending.
        _pilot.PlayUntil(static () => !Store.IsPending);
        _pilot.ClickThrough();
    }

    /// <summary>
    /// Takes the first element on offer, with two clicks on it, and counts on the remaining time
    /// appearing as proof of the purchase.
    /// </summary>
    private void BuyShortest(UIOverlayGenericBooster offer)
    {
        for (var click = 0; click < 2; click++) _pilot.Click(offer.IAPElements[0]);
        _pilot.Sees("BoostTimeLeftText");
        _pilot.CloseEverything();
    }

    /// <summary>
    /// The offer lies deep in the overlay: first the factory, then its product, then the
    /// ingredient. The last click is left out if the booster's elements are already showing.
    /// </summary>
    private void BuySupplies(Parameters.TransportableInfo ingredient)
    {
        var (factory, overlays) = (_pilot.World.FacilityList.Last(), UIOverlayManager.Instance);
        _pilot.Click(factory);
        var overlay = overlays.Get(factory.GetClientScript())!;
        _pilot.Click(overlay.FindSubElementAsType<UIOverlaySubExportFacility>(factory.Exports[0])!);
        _pilot.Click(overlay.FindSubElementAsType<UIOverlaySubIngredient>(ingredient)!);
        if (!overlays.ResourceBooster.ElementsParentGo.ActiveSelf) _pilot.Click("General/AUTOSUPPLY_BOOSTER_NAME");
        BuyShortest(overlays.ResourceBooster);
    }

    /// <summary>The units that the home town's second order gets within five minutes.</summary>
    private long MeasureDeliveries()
    {
        var order = Home(_pilot.World).Requests[1];
        var before = order.CurrentCount;
        // Refuelled first, so that a result of zero means missing goods and not an empty tank.
        UIGaragePanel.RefuelVehicles(_pilot.World.VehicleList.FindAll(static lorry => lorry.Route is not null));
        _pilot.Hurry(TimeSpan.FromMinutes(5));
        _pilot.Agree();
        return order.CurrentCount - before;
    }

    private void SwitchEndlessTank(string cardSays) => SwitchRenewing("FuelTab", "Endless tank", cardSays);

    /// <summary>
    /// Buying, cancelling and taking up again are the same clicks on the same card. What the card
    /// says afterwards tells which of them happened, so cardSays has to name the state expected.
    /// </summary>
    private void SwitchRenewing(string tab, string card, string cardSays)
    {
        _pilot.Click("Shop");
        _pilot.Click(tab);
        Buy(_pilot, card);
        _pilot.Sees(cardSays);
        _pilot.Press("Escape");
    }

    private void CollectOrder(int times)
    {
        // Takes the first order still unclaimed, so each call uses one up and throws when none is
        // left.
        var order = ListOrders(_pilot.World).First(static order => order.UnClaimed);
        var (owner, town) = (_pilot.Owner, (CityData)order.Facility);
        // Worked out before the click, while the order is still unpaid. Coins and both kinds of
        // experience are multiplied alike.
        var paid = (
            owner.Coins + times * order.GetBaseSCValue(),
            owner.Experience + times * order.BaseAndTaxedXPValueForPlayer(),
            town.Experience + times * order.BaseAndTaxedXPValueForCity());

        // The town's icons stand in the order of its requests, so the index of the order finds its
        // icon.
        _pilot.Click(town, $"Icons[{town.Requests.IndexOf(order)}]");
        _pilot.Play(5);

        Assert.That((owner.Coins, owner.Experience, town.Experience), Is.EqualTo(paid));
        _pilot.Agree();
    }

    /// <summary>The top speed of any lorry within two minutes, on one road or on all. The ends agree only if the server's lorries have come as far.</summary>
    private float MeasureTopSpeed(RoadData? road = null)
    {
        var driving = _pilot.World.VehicleList.FindAll(static lorry => lorry.Route is not null);
        UIGaragePanel.RefuelVehicles(driving);
        var top = 0f;
        // The condition always answers false: it is there to look at the speeds while the time
        // passes, never to end it early.
        _pilot.Hurry(TimeSpan.FromMinutes(2), until: () =>
        {
            var watched = driving.Where(lorry => lorry.OnTheRoad && (road is null || lorry.CurrentRoad == road));
            // Appending the top so far keeps the highest value, and also keeps Max from throwing
            // when no lorry is on the road at that moment.
            top = watched.Select(static lorry => lorry.Speed).Append(top).Max();
            return false;
        });
        _pilot.Agree();
        return top;
    }

    /// <returns>How many are on the road when the game offers more drivers.</returns>
    private int SendAllWhoHaveADriver()
    {
        ClickBubble(_pilot, Apples);
        // Ends when the game offers more drivers, so there must be more lorries than drivers, or
        // the prompt would never come.
        while (!PurchasePrompt.Instance.IsVisible)
        {
            _pilot.Click("Routes/SEND");
            _pilot.Play(1);
        }

        _pilot.CloseEverything();
        _pilot.Agree();
        // Counts all that are under way, including those sent by an earlier call.
        return _pilot.World.VehicleList.Count(static lorry => lorry.Route is not null);
    }

    /// <returns>False if the game asks for notes.</returns>
    private bool TryGetFreeOrder()
    {
        var notes = _pilot.Owner.Notes;
        var (town, orders) = ClickEmptySlot(_pilot);
        _pilot.Play(1);
        var isAsked = PurchasePrompt.Instance.IsVisible;
        // Either an order was added or the game asked for notes, never both or neither; the notes
        // stay untouched in both cases.
        Assert.That((CountOrders(town) > orders, _pilot.Owner.Notes), Is.EqualTo((!isAsked, notes)));
        _pilot.CloseEverything();
        _pilot.Agree();
        return !isAsked;
    }

    /// <returns>The fuel that it took.</returns>
    private int FillOneTank()
    {
        // Throws if no lorry with an empty tank is left.
        var (lorry, fuel) = (_pilot.World.VehicleList.First(static lorry => lorry.Fuel == 0), _pilot.Owner.Fuel);
        lorry.RefuelIntent();
        // Read before any time is played, so that fuel which comes back by itself doesn't blur the
        // amount.
        var taken = fuel - _pilot.Owner.Fuel;
        _pilot.Play(1);
        _pilot.Agree();
        Assert.That(lorry.GetRelativeFuel(), Is.EqualTo(1));
        return taken;
    }
}
