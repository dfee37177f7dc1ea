/*
 * Checks that quick or ill-timed input around the route tray still meets its target: the camera,
 * the cards, the shop's key and the order must not slip away from under the player. Arrange
 * helpers change the world before play by freeing lorries, adding the apple order or filling
 * orders up; the tests then steer a pilot and let game time pass between the steps. Camera tests
 * store View in a local and ask StaysAt later whether it was kept or restored. Pointer tests
 * locate a pixel once and tap it again, so that anything which moves under it shows up as a wrong
 * result.
 */
using Client.Cameras;
using Client.Flows;
using Client.Garage;
using Client.Hud;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Overlays.Rewards;
using Client.Routes;
using Client.Views;
using Engine.Scenes;
using Engine.Typing;
using Simulation.Model;
using Simulation.Places;
using Simulation.Vehicles;

namespace Play.Tests.Routes;

/// <summary>Whoever clicks quickly must meet what he aimed at.</summary>
public sealed class SteadyHandTests : RouteTest
{
    /// <summary>
    /// Read from the camera at every access, so a test that wants to compare must keep the earlier
    /// value in a local.
    /// </summary>
    private static Vector3 View => CameraScript.Instance.Object.Position;

    /// <summary>
    /// Matches the icon by the order it shows at this moment. Once the icon shows another order,
    /// First finds nothing and throws.
    /// </summary>
    private static UIOverlaySubRequestCity FindBubble(CityData town, TransportableRequest order) =>
        UIOverlayManager.Instance.Get(town.ClientScript)!.OverlaySubElements.OfType<UIOverlaySubRequestCity>().First(icon => icon.CurrentTransportableData == order);

    /// <summary>
    /// Clears the routes of their lorries first, so that they stand idle and can be sent, and then
    /// puts the order for 500 apples into place 1.
    /// </summary>
    private static void PrepareApples(SandboxData world)
    {
        FreeTheLorries(world);
        Order(world, Apples);
    }

    /// <summary>A metre: the view may still come to rest.</summary>
    private static bool StaysAt(Vector3 view) => Vector3.Distance(View, view) < 1;

    [Test]
    public void TheMapStaysWhileLorriesAreSentAndOrdersCollected()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        var (town, done) = (Home(pilot.World), Home(pilot.World).Requests[0]);
        ClickBubble(pilot, Apples);
        pilot.Play(2);
        pilot.LookAt(town.Position);
        pilot.Play(1);
        var view = View;
        // No time is played between the clicks, yet all three must count, and the map must not
        // follow any of the lorries.
        for (var i = 0; i < 3; i++) pilot.Click("Routes/SEND");
        pilot.Play(2);
        Assert.That((Tray.Route!.Vehicles.Count, StaysAt(view)), Is.EqualTo((3, true)));
        pilot.Press("Escape");

        // below the picture, with its orders at the edge, where a click on one usually brings the town nearer
        CameraScript.Instance.SetPosition(CameraScript.Instance.GetWorldPositionWithViewportOffset(town.Position, new(0.2f, 0.52f)));
        pilot.Play(1);
        view = View;
        pilot.Click(FindBubble(town, done));
        pilot.Play(4);
        Assert.That((done.IsCollected, StaysAt(view)), Is.EqualTo((true, true)));

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            // Place 0 is filled up and waits to be collected, while the apple order in place 1
            // stays open for the tray.
            Finish(Home(world).Requests[0]);
        }
    }

    [Test]
    public void AfterAnOrderTheViewComesBackUnlessThePlayerHasMovedIt()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = PrepareApples });
        var camera = CameraScript.Instance;
        camera.SetZoomRelative(0);
        camera.SetPosition(Home(pilot.World).Position);
        pilot.Play(1);
        // Kept before the tray opens, as the position and zoom that closing it must restore.
        var (view, zoom) = (View, camera.CurrentZoomLevel);

        ClickBubble(pilot, Apples);
        pilot.Play(2);
        // Proves that opening the tray has moved the view at all; without it the later check for a
        // return would pass even if nothing had happened.
        var hasMoved = !StaysAt(view);
        // the tray's menu shows him what he picks there
        Tray.RouteInfoElement.SetDestination(JuiceMaker(pilot.World));
        pilot.Play(2);
        pilot.Press("Escape");
        pilot.Play(2);
        Assert.That((hasMoved, camera.CurrentZoomLevel, StaysAt(view)), Is.EqualTo((true, zoom, true)));

        // something else shows the player another place meanwhile
        var elsewhere = view + new Vector3(80, 0, 0);
        // The new place lies 80 away, far beyond the 1 that StaysAt allows, so a return to the old
        // view can't be mistaken for staying at the new one.
        camera.SetZoomRelative(0);
        camera.OnAnimateMove(elsewhere);
        pilot.Play(1);
        ClickBubble(pilot, Apples);
        pilot.Play(2);
        pilot.Press("Escape");
        pilot.Play(2);
        Assert.That(StaysAt(view), Is.False, "it came back to where it was before");

        ClickBubble(pilot, Apples);
        pilot.Play(2);
        // Turning the wheel is a move of the player's own, so closing the tray must leave the zoom
        // as he has set it and not put the old one back.
        pilot.Wheel(-1);
        pilot.Press("Escape");
        pilot.Play(2);
        Assert.That(camera.CurrentZoomLevel, Is.GreaterThan(zoom));
    }

    [Test]
    public void TheMapStaysWithAnOrderWhileALorryIsBoughtForItAndThenComesBack()
    {
        var pilot = PickApplesFromNear(out var own);
        // The view that the open tray has chosen, as opposed to the player's own; the shop must
        // keep this one.
        var shown = View;

        pilot.Click("UIRouteCreatorShopCard > Key");
        pilot.Play(2);
        Assert.That((StaysAt(own), StaysAt(shown)), Is.EqualTo((false, true)));

        // The first Escape leads from the shop back to the tray with its route, and the second
        // closes the tray, which is when the player's own view returns.
        pilot.Press("Escape");
        pilot.Play(2);
        Assert.That(Tray.Route, Is.Not.Null);
        pilot.Press("Escape");
        pilot.Play(2);
        Assert.That(StaysAt(own));
    }

    [Test]
    public void WhoLooksAtALorryWhileHeBuysOneAndThenGoesOnGetsHisOwnViewBack()
    {
        // The lorries are not freed here, because the garage must list one that has a route for
        // the camera to follow.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Order(world, Apples) });
        CameraScript.Instance.SetZoomRelative(0);
        CameraScript.Instance.SetPosition(Home(pilot.World).Position);
        pilot.Play(1);
        var own = View;
        ClickBubble(pilot, Apples);
        pilot.Play(1);
        pilot.Click("UIRouteCreatorShopCard > Key");
        pilot.Play(1);

        pilot.Click(UIGaragePanel.Instance.LoopList.Object.GetBelow<UILoopListItemVehicleItemExtended>().First(static cell => cell.Data?.Route is not null));
        pilot.Play(1);
        Assert.That(CameraScript.Instance.FollowedObject, Is.Not.Null);
        // Leaves the garage by opening another panel and not by Escape; the view from before the
        // order must come back on this way as well.
        pilot.Click("Hud/ROUTES");
        pilot.Play(2);
        Assert.That((UIRoutesPanel.Instance.IsVisible, StaysAt(own)), Is.EqualTo((true, true)));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void WhoFinishesAnOrderForNotesGetsHisOwnViewBack(bool inBubble)
    {
        var pilot = PickApplesFromNear(out var own);
        Assert.That(StaysAt(own), Is.False);

        pilot.Click(Tray.RouteInfoElement.InstantCompleteButton);
        // The first click has only asked for confirmation. It can be given in the bubble or by a
        // second click on the same button, and both ways must end with the tray closed and the
        // view restored.
        if (inBubble) pilot.Click("General/TAP_TO_CONFIRM");
        else pilot.Click(Tray.RouteInfoElement.InstantCompleteButton);
        pilot.Play(3);
        Assert.That((Tray.IsVisible, StaysAt(own)), Is.EqualTo((false, true)));
    }

    [Test]
    public void WhoWaitsBesideTheTrayUntilHisOrderIsDoneGetsHisOwnViewBackWhenHeDoesntAim([Values] bool isAiming)
    {
        var pilot = PickApplesFromNear(out var own);
        pilot.Click("Routes/SEND");
        // The order lacks a single apple, so the one lorry completes it and the tray loses its
        // route. The 20 minutes are the limit for that.
        pilot.Hurry(TimeSpan.FromMinutes(20), () => Tray.Route is null);
        pilot.Play(1);
        var shown = View;
        // A pointer held on the map counts as aiming, so the view must then stay where the tray
        // had put it; otherwise it goes back to the player's own.
        if (isAiming) pilot.Hold(new(640, 300));
        pilot.Play(3);
        Assert.That((Tray.IsVisible, StaysAt(own), StaysAt(shown)), Is.EqualTo((false, !isAiming, isAiming)));
    }

    [Test]
    public void AKeyThatComesTooEarlyDoesntLoseTheOrder()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = PrepareApples });
        ClickBubble(pilot, Apples);
        // at any moment until garage and shop have come
        for (var frames = 1; ; frames++)
        {
            pilot.Host.Click(pilot.Sees("UIRouteCreatorShopCard > Key"));
            pilot.Host.Frame(frames);
            // Asks for the routes one frame later in each round. While that is too early the panel
            // stays hidden, and Escape must lead back to a tray that still has its route; the
            // first round in which the panel opens ends the loop.
            ResourceUIHandler.Instance.ShowRoutes();
            pilot.Play(1);
            if (UIRoutesPanel.Instance.IsVisible) break;

            pilot.Press("Escape");
            pilot.Play(1);
            Assert.That(Tray.Route, Is.Not.Null, $"after {frames} frames");
        }
    }

    [Test]
    public void AHastySecondStepBackFromTheShopLeavesTheOrderOnTheMap()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = PrepareApples });
        ClickBubble(pilot, Apples);
        // at any moment while the shop closes and the tray comes back
        for (var frames = 1; frames <= 12; frames++)
        {
            pilot.Click("UIRouteCreatorShopCard > Key");
            StepBack();
            // Counts from 1 because the second step back may also follow at once: round 1 adds no
            // frame between the two, round 12 adds eleven.
            for (var i = 1; i < frames; i++) pilot.Host.Frame();
            StepBack();
            pilot.Play(1);
            Assert.That((Tray.Route is not null, UIOverlayManager.Instance.HasPick), Is.EqualTo((true, true)), $"after {frames} frames");
        }

        // Drives the keyboard frame by frame, one with the key down and one after it is up, so
        // that a step back takes two frames and the gap between two of them is known.
        void StepBack()
        {
            Keyboard.KeyDown(new(KeyboardKey.Escape));
            pilot.Host.Frame();
            Keyboard.KeyUp(KeyboardKey.Escape);
            pilot.Host.Frame();
        }
    }

    [Test]
    public void ATownsFinishedOrdersAreCollectedOneAfterTheOther()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        var town = Home(pilot.World);
        // Copied into a list before anything is collected, because an order stops being unclaimed
        // on the way and a live query would lose it.
        var orders = town.Requests.Where(order => order.UnClaimed).ToList();
        Assert.That(orders, Has.Count.GreaterThan(1));
        pilot.LookAt(town.Position);
        foreach (var order in orders)
        {
            pilot.Click(FindBubble(town, order));
            // Shorter than the rewards take to vanish, so the next bubble must be clickable while
            // they still hang there.
            pilot.Play(0.4);
        }
        Assert.That(orders, Has.All.Property(nameof(TransportableRequest.IsCollected)).True);
        // their rewards still hang over the town
        pilot.Play(4);

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            foreach (var order in Home(world).Requests.Where(order => !order.IsNone)) Finish(order);
        }
    }

    [Test]
    public void ATownsOpenOrderAndTheRewardsOfAnotherAreBothInReach()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        var town = Home(pilot.World);
        // below the counters
        CameraScript.Instance.SetPosition(CameraScript.Instance.GetWorldPositionWithViewportOffset(town.Position, new(-0.2f, -0.3f)));
        pilot.Play(1);
        // Single also checks the arrangement: the town must have exactly one finished order, the
        // one that Prepare has filled up.
        pilot.Click(FindBubble(town, town.Requests.Single(static order => order.UnClaimed)));
        pilot.Play(1);
        var coins = pilot.Owner.Coins;
        pilot.Click(Stage.FindAll<CityOverlayReward>().Single(static shown => shown.Object.ActiveInHierarchy).Object.Find("take rewards")!);
        Assert.That(pilot.Owner.Coins, Is.GreaterThan(coins));

        // The rewards have been taken by now, and an order that is still open must answer to its
        // own click by bringing up the tray.
        pilot.Click(FindBubble(town, town.Requests.First(static order => !order.IsNone && !order.IsCompleted)));
        pilot.Sees("UIRouteCreatorPanel");

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            Finish(Home(world).Requests.First(static order => !order.IsNone));
        }
    }

    [Test]
    public void AnOrderThatIsCollectedBesideTheTrayBringsTheKeysBack()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        var done = pilot.World.Cities.SelectMany(static town => town.Requests).Single(static order => order.UnClaimed);
        ClickBubble(pilot, Apples);
        pilot.Sees("UIRouteCreatorPanel");
        // Looks away to the other town while the tray still holds the home town's order, so that
        // the finished one can be clicked beside it.
        pilot.LookAt(done.Facility.Position);
        pilot.Play(1);
        pilot.Click(FindBubble((CityData)done.Facility, done));
        Assert.That(done.IsCollected);
        pilot.Sees("BuildIcon");
        pilot.Play(4);

        static void Prepare(SandboxData world)
        {
            // Chosen before PrepareApples clears the routes and replaces an order, so the choice
            // rests on the routes as the world came with them.
            var other = TownsOrders(world).First(order => order.Facility != Home(world));
            PrepareApples(world);
            // Makes the finished order ask for the same goods as the one in the tray, so the two
            // can't be told apart by their cargo.
            other.TransportableInfo = Apples;
            Finish(other);
        }
    }

    [Test]
    public void TheTickCollectsAndTheListStays()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => { foreach (var order in TownsOrders(world)) Finish(order); } });
        var orders = TownsOrders(pilot.World);
        pilot.LookAt(orders[0].Facility.Position);
        pilot.Click("Hud/ROUTES");
        // Pixels and not ticks are kept, since the test is about what lies under the same spot
        // after rows are over.
        var keys = Ticks().ConvertAll(tick => pilot.Locate(tick));
        Assert.That(keys, Has.Count.GreaterThan(1));
        var badge = UIRoutesPanel.Instance.GetBadgeCount();

        foreach (var key in keys)
        {
            // one click too many meets a row that is over
            pilot.Tap(keys[0]);
            pilot.Tap(key);
            // Two taps in a round must lower the badge by one. With three keys the taps fall on 0
            // and 0, then 0 and 1, then 0 and 2, so the extra tap on the first row must neither
            // collect again nor hit a row that has moved up.
            Assert.That(UIRoutesPanel.Instance.GetBadgeCount(), Is.EqualTo(--badge));
        }
        Assert.That((orders.Count(order => order.IsCollected), UIRoutesPanel.Instance.IsVisible), Is.EqualTo((keys.Count, true)));

        // once the player has stopped, the last town is shown if it wasn't in sight
        pilot.PlayUntil(() => CameraScript.Instance.IsInSight(orders.FindLast(order => order.IsCollected)!.Facility.Position), 4);
        // Takes the pointer away from the keys, after which the rows that are over must lose their
        // ticks.
        pilot.Hover(new Vector2(300, 400));
        pilot.PlayUntil(() => Ticks().Count == 0, 1);
        // this end has the rewards when they have flown
        pilot.Play(3);
        pilot.ClickThrough();
        pilot.Restart();

        // Looks at the rows the list view shows at the moment, so there may be fewer ticks than
        // finished orders; the checks therefore count by keys.
        static List<SceneObject> Ticks() => [.. UIRoutesPanel.Instance.LoopList.LoopListView.Shown
            .Select(item => item.Get<UILoopListItemRoute>()!.CompletedRouteElements).Where(tick => tick.ActiveInHierarchy)];
    }

    [Test]
    public void CardsKeepTheirPlacesUnderThePointerWhenAStackEnds()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => { FreeTheLorries(world); Order(world, Apples); } });
        ClickBubble(pilot, Apples);
        Tray.VehiclesLoopListView.MoveToStart();
        pilot.Play(1);
        var types = Tray.ViewList.ConvertAll(vehicle => vehicle.TypeInfo);
        var count = UIRouteCreatorPanel.GetIdleVehicles(types[0]).Count;
        // Located once, before the first lorry leaves, so the taps below go to the same pixel
        // whatever happens to the cards.
        var key = pilot.Locate(Tray.VehiclesLoopListView.GetItem(0)!.Object.GetFirstBelow<UIRouteCreatorVehicleCard>()!.SendKey.Object);

        // Two taps more than the stack has lorries: with 3 idle ones, 5 taps must send 3. Were the
        // next card to slide under the pointer, the surplus taps would send lorries of another
        // type.
        for (var i = 0; i < count + 2; i++)
        {
            pilot.Tap(key);
            pilot.Play(0.3);
        }
        Assert.That(Tray.Route!.Vehicles, Has.Count.EqualTo(count).And.All.Matches<VehicleData>(vehicle => vehicle.TypeInfo == types[0]));
        pilot.Sees("Routes/ALL_SENT");

        // With the pointer gone the empty stack may close up, so the remaining types move forward
        // by one in their old order.
        pilot.Hover(new Vector2(640, 200));
        pilot.SeesNo("Routes/ALL_SENT");
        Assert.That(Tray.ViewList.ConvertAll(vehicle => vehicle.TypeInfo), Is.EqualTo(types.Skip(1)));

        // one that comes home while the pointer is still on its way takes the last place
        UIManager.ParkVehicle(Tray.Route.Vehicles[0], Tray.Redraw);
        pilot.Play(0.3);
        Assert.That(Tray.ViewList.ConvertAll(vehicle => vehicle.TypeInfo), Is.EqualTo(types.Skip(1).Append(types[0])));
    }

    [Test]
    public void AnOrderThatIsDeliveredUnderAWindowLeavesTheWindowAndThenBringsTheKeysBack()
    {
        var pilot = Start(company: 5);
        var order = TownsOrders(pilot.World)[0];
        pilot.Click(FindBubble((CityData)order.Facility, order));
        pilot.Click("ResourcesDrivers.CustomButton");
        // Goes on a minute at a time and stops once the order is complete, so that little else
        // happens; after 20 minutes it gives up and the assertion below fails.
        for (var i = 0; i < 20 && !order.IsCompleted; i++) pilot.Hurry(TimeSpan.FromMinutes(1));

        Assert.That(order.IsCompleted);
        pilot.Sees("General/DRIVER_POPUP_HEADLINE");
        // Closing the window must not uncover a tray for the finished order: the ordinary keys are
        // back and the tip to send is gone.
        pilot.Press("Escape");
        pilot.Sees("BuildIcon");
        pilot.SeesNo("Routes/TIP_SEND");
    }

    [Test]
    public void AClickOnSendSendsOneLorryHoweverLongItIsAndTheTrayTellsWhenTheyAreEnough()
    {
        const int lacking = 40;
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        ClickBubble(pilot, Apples);
        // Needs a stack with at least three idle lorries, as several are sent from the same card;
        // without one the index is -1 and the next line throws.
        var place = Tray.ViewList.FindIndex(static lorry => UIRouteCreatorPanel.GetIdleVehicles(lorry.TypeInfo).Count > 2);
        var load = Tray.ViewList[place].LevelInfo.MaxCargoCount;
        Tray.VehiclesLoopListView.MoveTo(place);
        pilot.Play(1);

        // Divides and rounds up: with a load of 15, (40 + 14) / 15 gives 3 lorries, as two would
        // bring just 30. Until the last has gone the tray must not call it enough.
        for (var sent = 1; sent <= (lacking + load - 1) / load; sent++)
        {
            Assert.That(Tray.IsEnoughSent, Is.False);
            // The key is held for two seconds and must still send one lorry, so the count goes up
            // by one in each round.
            pilot.Hold(pilot.Locate(Tray.VehiclesLoopListView.GetItem(place)!.Object.GetFirstBelow<UIRouteCreatorVehicleCard>()!.SendKey.Object));
            pilot.Play(2);
            pilot.LetGo();
            pilot.Play(1);
            Assert.That(Tray.Route!.Vehicles, Has.Count.EqualTo(sent));
        }
        pilot.Sees("Routes/ENOUGH_SENT");

        // nor does the order need any from somewhere else
        Tray.RouteInfoElement.SetSource(Orchard(pilot.World));
        // The new source starts without lorries of its own, yet those already under way to the
        // order still count as enough.
        Assert.That(Tray.Route!.Vehicles, Is.Empty);
        pilot.Sees("Routes/ENOUGH_SENT");

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            // Twice what is lacking, so the store has room to spare for a last full load.
            world.Warehouses[0].AddToStorage(Apples, 2 * lacking);
            var order = Home(world).Requests[1];
            order.CurrentCount = order.TargetCount - lacking;
        }
    }

    [Test]
    public void ALorryThatComesHomeDoesntPushTheShopsKeyAway()
    {
        var pilot = Start(new PilotOptions { Company = 10, Arrange = world => { FreeTheLorries(world); Order(world, Apples); } });
        ClickBubble(pilot, Apples);
        // Sends the whole first stack, one click for each idle lorry, so that its card ends and a
        // returning lorry has to be given a place again.
        foreach (var _ in UIRouteCreatorPanel.GetIdleVehicles(Tray.ViewList[0].TypeInfo))
            pilot.Click(Tray.VehiclesLoopListView.GetItem(0)!.Object.GetFirstBelow<UIRouteCreatorVehicleCard>()!.SendKey.Object);
        pilot.Hover(new Vector2(640, 200));
        pilot.Play(1);

        var key = pilot.Locate("UIRouteCreatorShopCard > Key");
        UIManager.ParkVehicle(Tray.Route!.Vehicles[0], Tray.Redraw);
        pilot.Play(0.3);
        Assert.That(pilot.Locate("UIRouteCreatorShopCard > Key"), Is.EqualTo(key));

        // Taps the pixel found before the lorry came home; it must still hit the shop's key and
        // open the garage.
        pilot.Tap(key);
        pilot.Sees("UIGaragePanel");
    }

    [Test]
    public void WhoWantsToHireDriversIsOfferedSomeThoughOneHasJustComeHome()
    {
        var pilot = Start(new PilotOptions { Company = 10, Arrange = Prepare });
        ClickBubble(pilot, Apples);
        pilot.Click("Routes/SEND");
        pilot.Hover(new Vector2(640, 200));
        var key = pilot.Locate("UIRouteCreatorShopCard > Key");
        pilot.Sees("Routes/NEED_DRIVER");

        UIManager.ParkVehicle(Tray.Route!.Vehicles[0], Tray.Redraw);
        // Gives the tray ample time to notice that a driver is free again. The key must
        // nevertheless lead to what it offered when the player set out for it, the drivers.
        pilot.Play(3);
        pilot.Tap(key);
        pilot.Sees("General/DRIVER_POPUP_HEADLINE");
        pilot.Click("ConfirmElement");
        pilot.Click("ConfirmElement");
        pilot.Play(0.5);
        pilot.Press("Escape");
        pilot.Sees("Routes/NEED_VEHICLE");

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            // A single driver, so that sending one lorry is enough to make the tray ask for more.
            world.Player!.DriverCount = 1;
        }
    }

    /// <param name="own">The player's view before that.</param>
    private Pilot PickApplesFromNear(out Vector3 own)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        CameraScript.Instance.SetZoomRelative(0);
        CameraScript.Instance.SetPosition(Home(pilot.World).Position);
        pilot.Play(1);
        // Taken after the camera has had time to settle and before the click on the bubble moves
        // it, so it is the view that closing the tray should restore.
        own = View;
        ClickBubble(pilot, Apples);
        pilot.Play(2);
        return pilot;

        static void Prepare(SandboxData world)
        {
            PrepareApples(world);
            // one lorry is enough
            var order = Home(world).Requests[1];
            order.CurrentCount = order.TargetCount - 1;
        }
    }

    private static void FreeTheLorries(SandboxData world)
    {
        foreach (var route in world.Routes) route.ClearVehicles();
    }

    /// <summary>
    /// Only fills the order up and doesn't collect it, so it is left unclaimed with its reward
    /// still to be fetched.
    /// </summary>
    private static void Finish(TransportableRequest order) => order.CurrentCount = order.TargetCount;

    /// <summary>Those that lorries drive for.</summary>
    private static List<TransportableRequest> TownsOrders(SandboxData world) =>
        [.. world.Routes.Where(route => route is { Destination: CityData, Request: not null }).Select(route => route.Request!).Distinct()];
}
