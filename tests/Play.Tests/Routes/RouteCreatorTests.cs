/*
 * Plays the route tray in the real game: opening it from a goods bubble, sending, dragging,
 * refuelling, selling and parking lorries, changing the route's ends, and the answers given when
 * coins, notes, drivers, fuel or a road are lacking. A test calls Start, mostly with an Arrange
 * callback that shapes the world, then alternates input through the pilot with checks on Tray, its
 * route and the owner. Start keeps the pilot for EndGame, so no test has to close its game. Steps
 * within a test build on the screen left by the step before, and some reuse coordinates located
 * earlier, so they can't be reordered freely.
 */
using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Shopping;
using Client.Views;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Places;
using Simulation.Vehicles;

namespace Play.Tests.Routes;

public sealed class RouteCreatorTests : RouteTest
{
    /// <summary>
    /// Looks the card up anew on each call, by its place in the list. After a lorry has been sent
    /// or the list has scrolled, the same number may therefore mean another card, so code that
    /// needs a fixed spot on the screen stores the located position instead.
    /// </summary>
    private static UIRouteCreatorVehicleCard Card(int place) => Tray.VehiclesLoopListView.GetItem(place)!.Object.GetFirstBelow<UIRouteCreatorVehicleCard>()!;

    [Test]
    public void ANewCompanySendsItsFirstLorriesAndIsPaid()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        ClickBubble(pilot, Apples);
        pilot.SeesNo("SendKey");
        pilot.Click("Routes/NEED_VEHICLE");
        // Three purchases match the three vehicles asserted below and the "In the garage (3)" that
        // the tray shows later.
        for (var i = 0; i < 3; i++) pilot.Click("PurchaseButton");

        // the coins don't last for a fourth, and the rest may be paid in notes
        pilot.Click("PurchaseButton");
        // The expected text follows the purse: with 40 coins left it would be "You are 210 coins
        // short".
        pilot.Sees($"You are {250 - pilot.Owner.Coins} coins short");
        pilot.Press("Escape");
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(3));

        // one step back leads to the order that they were bought for
        pilot.Press("Escape");
        pilot.PlayUntil(() => Tray.Route is not null, 2);

        // and so does a second one, for the shop stood beside the garage
        pilot.Press("Escape");
        // Both are kept in locals because the tray closes by itself once the order is done, while
        // the order is still asked for its completion and its value after that.
        var (route, order) = (Tray.Route!, Tray.Route!.Request!);
        pilot.Sees("In the garage (3)");
        pilot.Play(1);
        var headOfTray = pilot.Locate(Tray.RouteInfoElement.Destination.Object).Y;
        // Y grows downwards, so both ends of the route must lie in the strip of map above the
        // tray. With the tray's head at 600, the allowed range is 80 to 570.
        Assert.That(new[] { route.Source, route.Destination }.Select(end => pilot.PixelOf(end.Position).Y), Has.All.InRange(80, headOfTray - 30));
        pilot.Click("Routes/SEND");
        pilot.Sees("On the road (1)");

        // the threshold is 128 units, which are 85 pixels here
        var card = pilot.Locate(Card(0).Object);
        // Subtracting from Y moves the card up. 70 pixels stay below the threshold, so the card
        // returns to its place and the count remains 1. The next drag rises 150 pixels before it
        // turns aside, and that one sends the second lorry.
        pilot.Drag(card, card - new Vector2(0, 70));
        Assert.That((route.Vehicles.Count, pilot.Locate(Card(0).Object)), Is.EqualTo((1, card)));
        pilot.Drag(card, card - new Vector2(0, 150), card - new Vector2(-300, 250));
        Assert.That(route.Vehicles, Has.Count.EqualTo(2));
        pilot.Press("Escape");
        pilot.Sees("General/ROUTE_CREATED_GENERIC");

        // the last delivery closes the tray, with whatever is open on it
        ClickBubble(pilot, Apples);
        pilot.Click("On the road (2)");
        pilot.Click("Routes/OPTIONS");
        pilot.PlayUntil(() => order.IsCompleted, 300);
        pilot.SeesNo("Tooltips/PARK");
        pilot.PlayUntil(() => !Tray.IsVisible, 1);

        // The goal is fixed before the bubble is clicked, since the click pays the coins out. The
        // wait below uses "at least" because the level's reward may come on top of the order's
        // value.
        var coins = pilot.Owner.Coins + order.GetSCValue();
        pilot.Click("Hud/ROUTES");
        pilot.Sees("CompletedRouteElements");
        pilot.Click("Apple orchard");
        ClickBubble(pilot, Apples);
        pilot.PlayUntil(() => pilot.Owner.Coins >= coins);
        // the first order also brings the second level, and its coins
        pilot.ClickThrough();
        // Read again after the dialogs, now with the level's coins included, so that the
        // comparison after the restart can be exact.
        coins = pilot.Owner.Coins;
        pilot.Restart();
        Assert.That((pilot.Owner.Coins, pilot.Owner.LevelInfo.Level), Is.EqualTo((coins, 2)));
    }

    /// <summary>After five minutes a new session begins, and the first click comes before the game has caught up with its server.</summary>
    [Test]
    public void ATrayStaysOpenWhileTheWindowIsMinimised()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FillTheGarage });
        ClickBubble(pilot, Apples);
        // The world and the key's position are taken beforehand: the tap has to come at once when
        // the window returns, with no time to look anything up.
        var (world, send) = (pilot.World, pilot.Locate(Card(0).SendKey.Object));
        pilot.Minimise(TimeSpan.FromMinutes(6), atOnce: () => pilot.Tap(send));
        // The same world object must still be in use and the early tap must have sent nothing. A
        // tray without a route would yield null instead of 0, so this also proves that it stayed
        // open.
        Assert.That((pilot.World == world, Tray.Route?.Vehicles.Count), Is.EqualTo((true, 0)));

        pilot.Click(Card(0).SendKey);
        Assert.That(Tray.Route!.Vehicles, Has.Count.EqualTo(1));
    }

    [Test]
    public void CardsTurnOverScrollAndOfferTheirWholeType()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FillTheGarage });
        ClickBubble(pilot, Apples);
        var (route, list) = (Tray.Route!, Tray.VehiclesLoopListView);
        list.MoveToStart();
        var sparrows = Card(0).AvailableVehicles;
        // One card stands for several vehicles of a type. FillTheGarage buys its first type twice,
        // the second with 20 fuel, and the card must show the fullest of them.
        Assert.That(Card(0).DisplayedVehicle!.Fuel, Is.EqualTo(sparrows.Max(sparrow => sparrow.Fuel)));

        var card = pilot.Locate(Card(0).Object);
        pilot.DoubleClick(card);
        pilot.Play(1);
        Assert.That(Card(0).BackTransform.ActiveSelf);

        var second = pilot.Locate(Card(3).Object);
        // A sideways drag scrolls the list instead of lifting the card: the content moves left by
        // more than 100, no lorry is sent and no card is left in the hand.
        pilot.Drag(second, second - new Vector2(200, 0), second - new Vector2(320, 0));
        Assert.That((list.Content.AnchoredPosition.X < -100, route.Vehicles.Count, Tray.CardInHand is null), Is.EqualTo((true, 0, true)));
        list.MoveToStart();

        pilot.Hold(card);
        // The two waits enclose the time that a hold needs: after 1.3 the list must still be shut,
        // after 1.8 in total it must be open. The stored position is valid again because the list
        // was moved back to its start.
        pilot.Play(1.3);
        Assert.That(Tray.IsAvailableListOpen, Is.False);
        pilot.Play(0.5);
        pilot.LetGo();
        Assert.That(Tray.IsAvailableListOpen);
        pilot.Press("Escape");
        Assert.That((Tray.IsAvailableListOpen, Tray.IsVisible), Is.EqualTo((false, true)));

        // the emptiest stands first there; it goes also while the link is cut
        pilot.Click(Card(0).AmountKey);
        pilot.CutLink();
        pilot.Click(Tray.AvailableLoopListView.GetItem(0)!.Object.GetFirstBelow<UIRouteCreatorVehicleCard>()!.SendKey);
        // This is the lorry that FillTheGarage left with 20 fuel. It is also the one that gets
        // refuelled further down, so the choice made here matters there.
        Assert.That(route.Vehicles.Single().Fuel, Is.LessThan(30));
        pilot.Play(1);
        Assert.That(Tray.IsAvailableListOpen, "a quick second click must meet the card beside it");
        // The list stays open as long as the pointer rests where the card was clicked. Moving it
        // away onto the map lets the list close.
        pilot.Hover(new Vector2(400, 200));
        pilot.Play(1);
        Assert.That(Tray.IsAvailableListOpen, Is.False);
        pilot.MendLink();
        // Leaves time for the sending made without a link to get through before the same lorry is
        // refuelled and sold.
        pilot.Play(10);

        pilot.Click("On the road (1)");
        pilot.Click("Routes/OPTIONS");
        pilot.Press("Escape");
        Assert.That((Tray.ContextMenu.IsVisible, Tray.IsVisible), Is.EqualTo((false, true)));
        // Both are read before the refuelling, which must take exactly 1 from the owner's fuel and
        // lift the lorry above nine tenths. With 12 in stock, 11 must remain.
        var (lorry, fuel) = (route.Vehicles[0], pilot.Owner.Fuel);
        pilot.Click("Routes/OPTIONS");
        pilot.Click("Tooltips/REFUEL");
        Assert.That((lorry.GetRelativeFuel() > 0.9f, pilot.Owner.Fuel), Is.EqualTo((true, fuel - 1)));
        pilot.Click("Routes/OPTIONS");
        pilot.Click("SellConfirm");
        // Selling takes two clicks on the same key, and the lorry is looked for in the world's
        // list after the second.
        pilot.Click("SellConfirm");
        Assert.That(pilot.World.VehicleList, Has.No.Member(lorry));
        pilot.SeesNo("OptionsKey");

        pilot.Click(Tray.TabController.Bar.Tabs[0]);
        pilot.Click(Card(1).SendKey);
        pilot.Click("On the road (1)");
        pilot.Click("Routes/OPTIONS");
        pilot.Click("Tooltips/PARK");
        // Parking takes the lorry off the route without selling it, and the empty route is what
        // the last assertion's 0 builds on.
        Assert.That(route.Vehicles, Is.Empty);
        pilot.SeesNo("OptionsKey");

        // Escape with a card in the hand sends nothing
        pilot.Click(Tray.TabController.Bar.Tabs[0]);
        pilot.Hold(card);
        // 200 pixels are well beyond the 85 of the drag threshold, so the card is in the hand when
        // Escape comes. The button is let go only afterwards, which must not count as a drop on
        // the map.
        pilot.Hover(card - new Vector2(0, 200));
        Assert.That(Tray.CardInHand, Is.Not.Null);
        pilot.Press("Escape");
        pilot.LetGo();
        Assert.That((route.Vehicles.Count, Tray.IsVisible), Is.EqualTo((0, false)));
    }

    [Test]
    public void TheShopOpensAtALorryThatCanCarryTheRoutesCargo()
    {
        // At this level the newest type takes only what is fresh.
        static Parameters.TransportableInfo Milk() => Parameters.Current.TransportableInfos["Milk"];
        var pilot = Start(new PilotOptions { Company = 4, Arrange = world => Home(world).CreateRequest(Milk(), Home(world).Requests[0].Length, 50) });
        // The count before the purchase is the index of the new lorry: with 12 lorries the bought
        // one stands at [12]. If nothing was bought, that index is out of range and the test fails
        // there.
        var lorries = pilot.World.VehicleList.Count;
        ClickBubble(pilot, Milk());
        pilot.Click("Routes/NEED_VEHICLE");
        // No type is chosen in between, so this buys whatever the shop has opened at.
        pilot.Click("PurchaseButton");
        Assert.That(pilot.World.VehicleList[lorries].TypeInfo.CanTransport(Milk()));
    }

    [Test]
    public void TheTrayPromisesOnlyPayThatIsStillToCome()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = DeliverMost });
        ClickBubble(pilot, Apples);
        var order = Tray.Route!.Request!;
        // Of the 500 ordered, DeliverMost marks 480 as delivered, which leaves 20. The tray must
        // promise the pay for these 20 and not for the whole order.
        Assert.That(order.RemainingCount, Is.EqualTo(20));
        pilot.Sees($"+{order.GetPassiveSCValue(20)} on delivery");

        pilot.Click("Routes/SEND");
        // Waits for a delivery that leaves a remainder, since both 20 and 0 would prove nothing.
        // If a load of 12 arrives, the promise must have shrunk to the pay for 8.
        pilot.PlayUntil(() => order.RemainingCount is > 0 and < 20, 300);
        pilot.Sees($"+{order.GetPassiveSCValue(order.RemainingCount)} on delivery");

        static void DeliverMost(SandboxData world)
        {
            // Order has to come first, as it puts the request with its target at index 1, where
            // the next line then sets the progress.
            Order(world, Apples);
            Home(world).Requests[1].CurrentCount = 480;
        }
    }

    [Test]
    public void WhoComesBackFromTheShopToADeliveredOrderIsToldWhereToGetPaid()
    {
        // An order of just 4 can be filled by the one lorry sent below while the shop is open.
        var pilot = Start(new PilotOptions { Company = 4, Arrange = world => Home(world).CreateRequest(Apples, Home(world).Requests[0].Length, 4) });
        ClickBubble(pilot, Apples);
        pilot.Click("Routes/SEND");
        // Taken before the shop opens, because the tray doesn't come back after the delivery and
        // couldn't be asked for its order then.
        var order = Tray.Route!.Request!;
        pilot.Click("Routes/NEED_VEHICLE");
        pilot.PlayUntil(() => order.RemainingCount == 0, 300);

        pilot.Press("Escape");
        pilot.Sees("Delivered! Click the goods over Merribrook to collect the rest of your pay.");
        Assert.That(Tray.IsVisible, Is.False);
    }

    [Test]
    public void ABusStopThatNoTownAsksTellsWhatBringsOrders()
    {
        // Nothing is arranged here: the test relies on this company having a bus stop while no
        // town asks for passengers.
        var pilot = Start(company: 7);
        pilot.LookAt("@BusStop");
        pilot.Click("@BusStop > Icons[0]");
        pilot.Sees("Routes/PEOPLE_BY_NEW_ORDERS");
    }

    [Test]
    public void WithAllOrdersTakenAnEmptySlotSaysHowManyThereAreAndWhichToFinish()
    {
        var pilot = Start(new PilotOptions { Company = 5, Arrange = OrderAll });
        // The limit comes from the world and not from a number written here. If it is 3, the text
        // must contain "up to 3" and name the order in the home town.
        var most = pilot.World.GetMostRequests(RequestLength.Medium);
        Assert.That(OrderForecast.Describe(RequestLength.Medium), Does.Contain($"up to {most}").And.Contain("Merribrook (apples)"));

        static void OrderAll(SandboxData world)
        {
            // True sorts after false, so descending order puts the home town first. It thus gets
            // its order before the limit is reached, and the limit is asked again before each
            // further town.
            foreach (var town in world.Cities.OrderByDescending(town => town == Home(world)))
                if (!world.HasAllRequests(RequestLength.Medium)) town.CreateRequest(Apples, RequestLength.Medium, 50);
        }
    }

    [Test]
    public void ALorryIsUpgradedFromItsCardWithNotesForTheMissingCoins()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Impoverish });
        ClickBubble(pilot, Apples);
        pilot.Click("Routes/SEND");
        var (lorry, notes) = (Tray.Route!.Vehicles.Single(), pilot.Owner.Notes);
        var level = lorry.Level;
        pilot.Click("On the road (1)");
        pilot.Click("Routes/OPTIONS");
        pilot.Click("UIVehicleContextMenu > Upgrade");

        pilot.Click("UIDataDialogVehicle > UpgradeButton");
        pilot.Sees("Not enough coins");
        // The second click is made only if the first has not raised the level yet; once it has,
        // the offer is gone and a click on it would have no target.
        for (var i = 0; i < 2 && lorry.Level == level; i++) pilot.Click("UIDynamicDialog > IAPElement");
        Assert.That((lorry.Level, pilot.Owner.Notes < notes), Is.EqualTo((level + 1, true)));

        // back at the card, with its menu
        pilot.Press("Escape");
        pilot.Sees("Tooltips/PARK");
        pilot.Restart();

        static void Impoverish(SandboxData world)
        {
            // With every route emptied, the one lorry sent is alone on its route, which Single and
            // "On the road (1)" depend on. Coins at 0 force the upgrade to be paid in notes.
            foreach (var route in world.Routes) route.ClearVehicles();
            Order(world, Apples);
            world.Player!.Coins = 0;
        }
    }

    [Test]
    public void TheHeadChangesEndsAndOrders()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => Order(world, Apples) });
        // The notes are read before the order is swapped, so the final sum also shows that the
        // swap took none of them.
        var (town, notes) = (Home(pilot.World), pilot.Owner.Notes);
        var row = Tray.RouteInfoElement;
        ClickBubble(pilot, Apples);

        // a factory has no order, so nothing of the town's may stay for sale
        ChooseDestination(pilot, "Juicery");
        Assert.That(Tray.Route!.Destination.GetLocalizedName(), Is.EqualTo("Juicery"));
        Assert.That(UIOverlayManager.Instance.Get(town.GetClientScript())!.IsSelected, Is.False, "it turns grey like the rest of the map");
        pilot.SeesNo("Routes/FINISH_NOW");
        pilot.PlayUntil(() => Vector3.Distance(CameraScript.Instance.Object.Position, Tray.Route.Destination.Position) < 1, 1.5);
        ChooseDestination(pilot, "Merribrook");

        pilot.Click(row.RerollRequestButton);
        pilot.Click(row.RerollRequestButton);
        pilot.Click("Services/CONSENT_AGREE");
        // The old order asks for 500. Excluding 500 and 0 means that neither the old order nor an
        // empty slot ends the wait.
        pilot.PlayUntil(() => town.Requests[1] is { TargetCount: > 0 and not 500 });
        Assert.That(Tray.IsVisible, Is.False);

        var order = town.Requests[0];
        ClickBubble(pilot, order.TransportableInfo);
        Assert.That(row.RerollRequestButton.Object.ActiveSelf, Is.False, "lorries are on their way");
        var key = pilot.Locate(row.InstantCompleteButton.Object);
        // Key and price are stored while the order is open, as the tray closes on completion.
        // However many taps follow, the price may leave the purse just once.
        var price = row.InstantCompleteButton.LastCost;
        pilot.Tap(key);
        pilot.Play(1); // a double click confirms nothing
        for (var i = 0; i < 3; i++) pilot.Tap(key);
        pilot.Play(1);
        Assert.That((order.IsCompleted, pilot.Owner.Notes, Tray.IsVisible), Is.EqualTo((true, notes - price, false)));
    }

    [Test]
    public void WhatIsMissingIsSaid()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = RunShort });
        ClickBubble(pilot, Apples);
        var route = Tray.Route!;
        pilot.Click("Routes/SEND");
        // RunShort leaves exactly one driver free, whom the first click has used, so the second
        // lorry is refused and the count stays at 1.
        ClickInVain(pilot, "Routes/SEND", ResourceUIHandler.Instance.DriversWarning);
        Assert.That(route.Vehicles, Has.Count.EqualTo(1));

        pilot.Click(Tray.RouteInfoElement.InstantCompleteButton);
        // The second click confirms the purchase, which then fails for want of notes, as RunShort
        // has set them to 0.
        pilot.Click(Tray.RouteInfoElement.InstantCompleteButton);
        pilot.Sees("General/NOT_ENOUGH_HC_TITLE");
        pilot.Press("Escape");
        Assert.That((route.Request!.IsCompleted, Tray.Route), Is.EqualTo((false, route)));

        pilot.Click("On the road (1)");
        pilot.Click("Routes/OPTIONS");
        ClickInVain(pilot, "Tooltips/REFUEL", ResourceUIHandler.Instance.FuelWarning);
        pilot.Press("Escape");

        // Finds the same town that RunShort gave an order for apples, since no road has been built
        // meanwhile.
        var town = FindTownWithoutRoad(pilot.World);
        ChooseDestination(pilot, town.GetLocalizedName());
        pilot.Sees("General/ROAD_MISSING_TITLE");
    }

    [Test]
    public void GoodsComeFromWhereARoadLeadsAndPassengersWithoutOneNeedARoad()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = PutRoadlessFarmsFirst });
        var eggs = FindEggs(pilot.World);
        ClickBubble(pilot, eggs);
        Assert.That(Tray.Route?.Source.RoadConnections, Is.Not.Null.And.Not.Empty);
        pilot.Press("Escape");

        var town = FindTownWithoutRoad(pilot.World);
        pilot.ClickBubble(town, town.Requests[0].TransportableInfo);
        pilot.Sees("General/ROAD_MISSING_TITLE");

        static Parameters.TransportableInfo FindEggs(SandboxData world) =>
            world.FacilityList.First(static farm => farm.TypeInfo.Type == "Chicken farm").Exports[0];

        static void PutRoadlessFarmsFirst(SandboxData world)
        {
            Order(world, FindEggs(world));
            // Reversing the list brings farms without a road to the front. A tray that simply took
            // the first farm would then fail the check on RoadConnections.
            world.FacilityList.Reverse();
            var town = FindTownWithoutRoad(world);
            town.CreateRequest(Parameters.Current.TransportableInfos["Commoner"], town.Requests[0].Length, 50);
        }
    }

    /// <summary>
    /// Without arguments, Values runs the test for both false and true. The begun order ends early,
    /// as there is no key to swap it; the other goes on to the bakery, where the key must be
    /// missing although nothing has been delivered.
    /// </summary>
    [Test]
    public void WhileAMakerIsRebuiltOnlyATownsOrderThatNobodyHasBegunIsSwapped([Values] bool hasBegun)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = RebuildMill });
        var flour = FindMill(pilot.World).Exports[0];
        ClickBubble(pilot, flour);
        pilot.Sees("General/FACILITY_UPGRADING_TEXT");
        if (hasBegun)
        {
            pilot.SeesNo("UIDynamicDialog > NormalButton");
            return;
        }
        pilot.Sees("UIDynamicDialog > NormalButton");
        pilot.Click("UIDynamicDialog > General/CANCEL_TEXT");

        // The bakery is found by what it needs, as the first factory whose product requires flour.
        // Clicking it selects it, and the second click goes to the mill named over it.
        var bakery = pilot.World.FacilityList.First(factory => factory.Exports[0].Requirements.ContainsKey(flour));
        pilot.Click(bakery);
        pilot.Click(bakery, FindMill(pilot.World).GetLocalizedName());
        pilot.Sees(Term.Of("Routes/FINISH_WORK_PARAM_0", FindMill(pilot.World).GetLocalizedName()).Text);
        pilot.SeesNo("UIDynamicDialog > NormalButton");
        pilot.Click("UIDynamicDialog > General/CANCEL_TEXT");

        static FacilityData FindMill(SandboxData world) => world.FacilityList.First(static factory => factory.TypeInfo.Type == "Flour mill");

        void RebuildMill(SandboxData world)
        {
            var mill = FindMill(world);
            // The stamp lies 30 minutes ahead, so that the rebuilding outlasts the test. The order
            // is set up afterwards at index 1, with 20 delivered if it counts as begun.
            mill.UpgradeStatus = new() { Upgrading = true, UpgradeTimestamp = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromMinutes(30) };
            Order(world, mill.Exports[0]);
            var order = Home(world).Requests[1];
            (order.CurrentCount, order.IsActive) = (hasBegun ? 20 : 0, hasBegun);
        }
    }

    [Test]
    public void NobodyPaysForDriversThatWaitInTheHeadquarters()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = KeepHelpers });
        ClickBubble(pilot, Apples);
        var route = Tray.Route!;
        for (var i = 0; i < 2; i++) pilot.Click("Routes/SEND");
        pilot.Click("PurchasePrompt > EntityDialogs/HEADQUARTERS");
        pilot.Click("CollectButton");
        pilot.Click("QelLibUIInfoPanel > General/INVENTORY_USE_BTN");
        pilot.ClickThrough();
        pilot.Press("Escape");

        pilot.Click("Routes/SEND");
        Assert.That((Tray.Route, route.Vehicles.Count), Is.EqualTo((route, 2)));

        static void KeepHelpers(SandboxData world)
        {
            RunShort(world);
            // The item in Parameters is shared by the whole game, so a copy is changed. Setting
            // StackAmount on the item itself would alter the configuration too.
            var helpers = Parameters.Current.GlobalInventoryData.Items.Select(static item => item.InnerType).OfType<DriverItem>().First().Copy();
            helpers.StackAmount = 1;
            world.Player!.InventoryItems.Add(new(helpers));
        }
    }

    /// <summary>The counter that lacks flashes. What the shop offers then is declined.</summary>
    private static void ClickInVain(Pilot pilot, string key, UIResourceLimitWarning counter)
    {
        pilot.Tap(pilot.Locate(key));
        // The flash is short, so it is awaited right after the tap. The prompt is checked after
        // it, and Escape then leaves the tray as the caller had it.
        pilot.PlayUntil(() => counter.WarningBackground is { Alpha: > 0.5f, Object.ActiveInHierarchy: true }, 0.5);
        pilot.Play(1);
        Assert.That(BackButtonManager.Instance.Top, Is.InstanceOf<PurchasePrompt>());
        pilot.Press("Escape");
    }

    private static void ChooseDestination(Pilot pilot, string name)
    {
        var picker = Tray.RouteInfoElement.Destination;
        pilot.Click(picker);
        // The name must match the button's text exactly. If no entry has it, First throws and the
        // test ends there.
        pilot.Click(picker.Menu.Object.GetBelow<UIRouteCreatorSourceDestinationButton>().First(entry => entry.LocationButton.Text == name));
    }

    /// <summary>
    /// Takes the first match in the world's order, so calls from Arrange and from the test itself
    /// agree on one town while the roads and the list of towns stay as they are.
    /// </summary>
    private static CityData FindTownWithoutRoad(SandboxData world) => world.Cities.First(city => city is { Area.Unlocked: true, RoadConnections.Count: 0 });

    private static void FillTheGarage(SandboxData world)
    {
        Order(world, Apples);
        // one that is sent without a link starts later on the server, where it would be in the others' way
        foreach (var route in world.Routes) route.ClearVehicles();
        // Sorted by unlock level, so types[0] is the earliest lorry that can carry apples. Up to
        // eight types are bought once, then the first again with little fuel.
        var types = Parameters.Current.VehicleInfos.Values.Where(type => type.CanTransport(Apples))
            .OrderBy(type => type.LevelInfos[0].UnlockPlayerLevel).ToList();
        foreach (var type in types.Take(8)) Buy(type);
        Buy(types[0]).Fuel = 20;

        VehicleData Buy(Parameters.VehicleInfo type) => VehicleData.Create(world, world.AllocateUniqueNodeID(), type.Type, "", 1, null, markAsNew: false);
    }

    /// <summary>
    /// Drivers are counted as one more than the lorries on a route: with 6 on the road there are 7,
    /// so one more lorry can leave and the next can't. Halving the fuel leaves room in the tanks,
    /// so that refuelling fails for lack of stock and not because they are full.
    /// </summary>
    private static void RunShort(SandboxData world)
    {
        Order(world, Apples);
        var (player, far) = (world.Player!, FindTownWithoutRoad(world));
        far.CreateRequest(Apples, far.Requests[0].Length, 10);
        (player.Notes, player.Fuel, player.DriverCount) = (0, 0, world.VehicleList.Count(vehicle => vehicle.Route is not null) + 1);
        foreach (var vehicle in world.VehicleList) vehicle.Fuel /= 2;
    }
}
