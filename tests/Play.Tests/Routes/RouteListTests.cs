/*
 * Plays the list of routes: its rows and their warnings, the badge that counts what needs
 * attention, the bin that closes routes, and the ways from a warning into the tray. The Arrange
 * callbacks build supply chains from Order and Drive, leaving a link out where a warning is
 * wanted. Tests then compare the rows and the badge with the world before and after the repair.
 * Rows reads the list afresh at each use, so an index holds only until a route is opened, closed
 * or sorted elsewhere.
 */
using Client.Hud;
using Client.Hud.Prompts;
using Client.Interface.Tooltips;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Routes.Tooltips;
using Client.Services.Notifications;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Play.Tests.Routes;

public sealed class RouteListTests : RouteTest
{
    private static UIRoutesPanel Panel => UIRoutesPanel.Instance;
    /// <summary>
    /// Takes the rows on show at this moment and skips those that carry no route, so indices count
    /// routes alone.
    /// </summary>
    private static List<UILoopListItemRoute> Rows =>
        [.. Panel.LoopList.LoopListView.Shown.Select(item => item.Get<UILoopListItemRoute>()!).Where(row => row.Data!.Data is not null)];

    [Test]
    public void TheLongNameOfABusStopFitsIntoListAndTray()
    {
        var pilot = Start(new PilotOptions { Company = 20, Language = "de", Arrange = DriveOnlyABus });
        var name = pilot.World.Routes[0].Source.GetNameOnOneLine();

        pilot.Click("Hud/ROUTES");
        // The row must hold the full German name, equal to the one-line form and not shortened.
        Assert.That(Rows[0].SourceNameText.Text, Is.EqualTo(name));
        pilot.Click(Rows[0].ElementButton);
        Assert.That(Tray.Route!.Source, Is.InstanceOf<BusStopData>());

        static void DriveOnlyABus(SandboxData world)
        {
            // Deleting changes world.Routes, so the loop runs over a copy; a list that is changed
            // while it is enumerated throws.
            foreach (var route in world.Routes.ToList()) route.Delete();
            var passengers = Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner];
            var town = world.Cities.First(city => city.GetLocalizedName() == "Port Aurora");
            town.CreateRequest(passengers, town.Requests[1].Length, 300);
            var bus = world.VehicleList.First(vehicle => vehicle.TypeInfo.CanTransport(passengers));
            bus.ChangeRoute(new RouteData.Serialized { Path = [world.BusStops[0].ID, town.ID], TransportableType = passengers.Type });
        }
    }

    [Test]
    public void ABrokenChainIsMendedFromEitherEnd()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = DeliverJuiceWithoutApples });
        var (town, juicery) = (Home(pilot.World), JuiceMaker(pilot.World));
        // Juice is driven to the town but nobody brings the juicery its apples, which counts as
        // one problem.
        Assert.That(Panel.GetBadgeCount(), Is.EqualTo(1));

        pilot.Click("Hud/ROUTES");
        // The row's priority is 3 while the source lacks supply. Further down, a supply route
        // whose goods go nowhere has 1.
        Assert.That((Rows[0].Data!.Data!.Source, Rows[0].Data!.ErrorPriority), Is.EqualTo((juicery, 3)));
        pilot.Click(Rows[0].Target);
        pilot.Click("UIRouteStatusTooltipButton");
        Assert.That((Tray.Route!.TransportableInfo, Tray.Route.Destination), Is.EqualTo((Apples, juicery)));
        pilot.Click("Routes/SEND");
        Assert.That(Panel.GetBadgeCount(), Is.Zero);
        pilot.Press("Escape");

        // two presses on the bin, and the apples go nowhere; a double click is no more than the first
        pilot.Click("Hud/ROUTES");
        // Found by its source, because after the repair there are two routes and the row's place
        // isn't certain.
        var bin = Rows.Find(row => row.Data!.Data!.Source == juicery)!.RemoveRouteTarget;
        pilot.Hover(pilot.Locate(bin.Object));
        pilot.Play(1);
        pilot.DoubleClick(pilot.Locate(bin.Object));
        pilot.Sees("Routes/REMOVE_ONE");
        pilot.Click(bin);
        pilot.Click("Routes/TAB_SUPPLY");
        // With the juice route gone, the apples still reach the juicery but serve no order, so the
        // remaining row carries a warning again.
        Assert.That((Rows.Single().Data!.ErrorPriority, Panel.GetBadgeCount()), Is.EqualTo((1, 1)));

        pilot.Click(Rows[0].Target);
        pilot.Click(UITooltipManager.Instance.RouteStatusTooltip.Object.GetBelow<UIRouteStatusTooltipButton>().Single(key => key.Key.Text == "Merribrook"));
        Assert.That((Tray.Route!.Source, Tray.Route.Destination), Is.EqualTo((juicery, town)));
        pilot.Click("Routes/SEND");
        Assert.That(Panel.GetBadgeCount(), Is.Zero);
        pilot.Restart();
    }

    /// <summary>All lorries would stand after a few loads, with nobody there to see the sign.</summary>
    [TestCase("Juicery")]
    [TestCase("Cold store")]
    public void RoutesSaysBeforehandThatASourceWontLastForTheOrder(string source)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = OrderMoreThanIsThere });
        Assert.That(Panel.GetBadgeCount(), Is.EqualTo(1));

        pilot.Click("Hud/ROUTES");
        pilot.Click(Rows[0].Target);
        pilot.Click("UIRouteStatusTooltipButton");
        Assert.That((Tray.Route!.Source, Tray.Route.Destination.GetLocalizedName()), Is.EqualTo((Orchard(pilot.World), source)));

        void OrderMoreThanIsThere(SandboxData world)
        {
            SandboxDataChildFacility place = source == "Juicery" ? JuiceMaker(world) : world.Warehouses[0];
            // The stock of 200 lets the route run for now. The warning must come from comparing it
            // with the order, since nothing is lacking yet.
            place.AddToStorage(Apples, 200);
            Order(world, place.Exports[0]);
            Drive(world, place, Home(world));
        }
    }

    [Test]
    public void TheKeyIsMarkedAsSoonAsAnOrderIsFinished()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = DeliverTheLastApples });
        var mark = ResourceUIHandler.Instance.RoutesIcon.Badge;
        Assert.That(mark.Text, Is.Empty);

        // The list is not opened at any point, so the badge has to notice the finished order
        // without it.
        pilot.Hurry(TimeSpan.FromMinutes(20), until: () => Home(pilot.World).Requests[1].IsCompleted);

        Assert.That(mark.Text, Is.EqualTo("1"));

        static void DeliverTheLastApples(SandboxData world)
        {
            // Two apples are a single load, so the first delivery finishes the order.
            Home(world).CreateRequest(Apples, Home(world).Requests[1].Length, 2);
            Drive(world, Orchard(world), Home(world));
        }
    }

    [Test]
    public void ASelectedFactoryFetchesWhatItLacks()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = DeliverJuiceWithoutApples });
        var juicery = JuiceMaker(pilot.World);
        pilot.Click(juicery);
        pilot.Sees("General/ROUTE_STATUS_SOURCE_MISSING");

        // the red rim in words
        pilot.Hover(pilot.Locate(MapDeeds.ListOver<UIOverlaySubExportFacility>(juicery)[0].Object));
        // The same gap is told in three places: the sign, this hint, and the source key clicked
        // next, which opens the tray with the missing route filled in.
        pilot.Sees("Overlays/NOBODY_BRINGS_MORE");
        pilot.Click(juicery, "SourceTemplate");
        Assert.That((Tray.Route!.TransportableInfo, Tray.Route.Destination), Is.EqualTo((Apples, juicery)));
        pilot.Click("Routes/SEND");
        pilot.Press("Escape");

        pilot.Click(juicery);
        pilot.SeesNo("General/ROUTE_STATUS_SOURCE_MISSING");
    }

    [TestCase(false)]
    [TestCase(true)]
    public void RoutesThatFeedNothingAreClosed(bool byTheBin)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = SupplyWhatNobodyOrders });
        // FindAll makes a new list, so it still holds the routes to towns after the others have
        // been closed, and the final comparison is also one of order.
        var useful = pilot.World.Routes.FindAll(route => route.Destination is CityData);
        pilot.Click("Hud/ROUTES");
        Assert.That(Rows[0].Data!.IsUsable, Is.False);

        // The bin used belongs to another row than the idle one in Rows[0], since its menu offers
        // to close idle routes from any row. The other case goes through the warning sign of the
        // idle row itself.
        pilot.Click(byTheBin ? Rows[2].RemoveRouteTarget : Rows[0].Target);
        pilot.Click(byTheBin ? "Routes/REMOVE_IDLE" : "Close them (1)");

        Assert.That(pilot.World.Routes, Is.EqualTo(useful));
        Assert.That(Rows, Has.Count.EqualTo(useful.Count));
    }

    [Test]
    public void AllRoutesOfATabAreClosedAndTheGoodsExplained()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = SupplyAndLeaveARouteBehind });
        pilot.Click("Hud/ROUTES");
        pilot.Click("Routes/TAB_ORDERS");
        pilot.Click(Rows[0].RemoveRouteTarget);
        pilot.Click("Routes/REMOVE_ALL");
        pilot.Sees("Routes/EMPTY");
        // Removing all affects the open tab alone: the routes to the town are gone, while the one
        // that supplies the juicery remains.
        Assert.That(pilot.World.GetActiveRoutes().Single().Destination, Is.SameAs(JuiceMaker(pilot.World)));

        pilot.Click("Routes/GOODS");
        AssertThatNoticesLeaveTheTitleClear(pilot);
        var juice = JuiceMaker(pilot.World).Exports[0];
        var keys = UITransportableMapPanel.Instance.ListItem.Object.Parent!.GetBelow<RoundKey>();
        pilot.Click(keys.Single(key => key.Picture.Sprite!.Name == "thing/juice"));
        pilot.Sees(Simulation.Localization.LocalizationHelper.GetLocalizedName(juice.Requirements.Keys.Single()));
        pilot.Press("Escape");
        pilot.Sees("Routes/TAB_SUPPLY");
    }

    [Test]
    public void AnOrderIsPaidInOneRowHoweverManyRoutesLeadThere()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = Prepare });
        var order = Home(pilot.World).Requests[1];
        pilot.Hurry(TimeSpan.FromMinutes(10), () => order.IsCompleted);
        pilot.Click("Hud/ROUTES");
        // Two routes bring apples to this order. Single proves that they share a row, and the
        // source must be the orchard, which has the lorry, not the warehouse with the empty route.
        Assert.That(Rows.Single(row => row.Data!.Data!.Request == order).Data!.Data!.Source, Is.SameAs(Orchard(pilot.World)));

        static void Prepare(SandboxData world)
        {
            SupplyAndLeaveARouteBehind(world);
            var order = Home(world).Requests[1];
            // One short of the target, for example 499 of 500, so the next load completes the
            // order.
            order.CurrentCount = order.TargetCount - 1;
        }
    }

    /// <summary>The list beside the window leaves no room for them between the counters.</summary>
    private static void AssertThatNoticesLeaveTheTitleClear(Pilot pilot)
    {
        FloatingNotices.Answer("Well driven, say all the towns");
        pilot.Play(0.5);
        var notice = UIPromptManager.Instance.PromptPool.OfType<UITextPrompt>().Single(static prompt => prompt.Text.Text == "Well driven, say all the towns");
        var (title, place) = (UITransportableMapPanel.Instance.Frame.Title, UITransportableMapPanel.Instance.Frame.Title.Get<UiRect>()!);
        // The title's box can be wider than its words, so its width is cut to that of the text.
        // PreferredWidth is in canvas units and has to be scaled to pixels: 300 units at a scale
        // of 1.5 are 450 pixels.
        var words = place.GetPixels() with { Width = title.PreferredWidth * place.Canvas!.ScaleFactor };
        Assert.That(notice.BgImage.Get<UiRect>()!.GetPixels().Overlaps(words), Is.False);
    }

    /// <summary>Left to themselves, the towns might think of juice.</summary>
    private static void SupplyWhatNobodyOrders(SandboxData world)
    {
        // Requests with a target of 1 or less are slots without a real order. FindAll copies them
        // first, as CreateRequest may change the town's list during the loop. With apples in all
        // these slots, the juicery's supply stays idle.
        foreach (var town in world.Cities)
            foreach (var request in town.Requests.FindAll(static request => request.TargetCount <= 1)) town.CreateRequest(Apples, request.Length, 500);
        Drive(world, Orchard(world), JuiceMaker(world));
    }

    private static void DeliverJuiceWithoutApples(SandboxData world)
    {
        Order(world, JuiceMaker(world).Exports[0]);
        Drive(world, JuiceMaker(world), Home(world));
    }

    /// <summary>An empty route that the server could take for the one beside it, which has the same end and cargo.</summary>
    private static void SupplyAndLeaveARouteBehind(SandboxData world)
    {
        // Three routes arise: apples to the juicery, an empty one from the warehouse to the home
        // town, and one from the orchard to the same town with a lorry on it.
        Drive(world, Orchard(world), JuiceMaker(world));
        Order(world, Apples);
        RouteData.Create(world, world.Warehouses[0], Home(world), Apples);
        Drive(world, Orchard(world), Home(world));
    }

    /// <summary>
    /// Puts one free lorry on a route for the source's first export. Lorries that already have a
    /// route are passed over, so several calls in a row don't take each other's; if none is free,
    /// First throws and the arrangement fails.
    /// </summary>
    private static void Drive(SandboxData world, SandboxDataChildFacility source, SandboxDataChildFacility destination)
    {
        var cargo = source.Exports[0];
        var lorry = world.VehicleList.First(vehicle => vehicle.Route is null && vehicle.TypeInfo.CanTransport(cargo));
        lorry.ChangeRoute(new RouteData.Serialized { Path = [source.ID, destination.ID], TransportableType = cargo.Type });
    }
}
