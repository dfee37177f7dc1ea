/*
 * Plays through cases where one deed around the route tray, such as sending a lorry or renewing a
 * town's orders, meets the leftovers of an earlier one. A test starts a pilot on a world arranged
 * by Prepare or by helpers built on it, usually opens the tray with a click on the apple bubble,
 * acts through the interface and then checks the model and the tray. Prepare puts the order into
 * place 1 unless told otherwise, and the tests read it back by that index, so the two must agree.
 */
using Client.Flows;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Views;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Play.Tests.Routes;

/// <summary>Where a second deed meets what the first one has left behind.</summary>
public sealed class SecondDeedTests : RouteTest
{
    /// <summary>
    /// More than the 500 that Prepare orders, so that the warehouse is proposed as the source; a
    /// stock of 500 itself is refused, as the cases of AStoreIsProposedIfItLasts show.
    /// </summary>
    private const int Stock = 600;

    [Test]
    public void AnOrderThatAnotherRouteServesIsNotGivenAway()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Prepare(world, Stock) });
        var order = Home(pilot.World).Requests[1];
        ClickBubble(pilot, Apples);
        Send(pilot);
        var served = Tray.Route!;

        // A second route to the same order from the other kind of source: the tray must turn to
        // it, yet hide the key that rerolls the order, since the first route still serves it.
        UIManager.Instance.CreateRoute(Apples, Other(served.Source), served.Destination);
        Assert.That((Tray.Route == served, Tray.RouteInfoElement.RerollRequestButton.Object.ActiveSelf), Is.EqualTo((false, false)));
        Send(pilot);
        // Parking its lorry leaves the second route empty, so just the first one still speaks for
        // the order when the orders are renewed.
        UIManager.ParkVehicle(Tray.Route!.Vehicles[0], Tray.Redraw);
        pilot.Press("Escape");

        RenewOrders(pilot);
        Assert.That((Home(pilot.World).Requests[1], served.Request), Is.EqualTo((order, order)));
    }

    [Test]
    public void WhoeverDrivesForAnOrderThatIsGoneBringsHisLoadBack()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Prepare(world, Stock) });
        var (town, store) = (Home(pilot.World), pilot.World.Warehouses[0]);
        ClickBubble(pilot, Apples);
        Send(pilot);
        var lorry = Tray.Route!.Vehicles[0];
        // The apples must have left the store and be on the road, or their return couldn't be told
        // from a load that was never taken.
        pilot.PlayUntil(() => lorry.CargoCount > 0 && lorry.FacilityTheVehicleIsOnRightNow is null);
        Assert.That(store.CountInStorage(Apples), Is.LessThan(Stock));

        // Puts milk into the place of the apple order, which is found by its Length, while the
        // lorry is under way. The load must then be back in the store, 600 again, and the lorry
        // without a route.
        pilot.World.SendEvent.CityRequestCreation(town, Parameters.Current.TransportableInfos["Milk"], town.Requests[1].Length, 50);
        pilot.Play(1);
        Assert.That((lorry.Route, store.CountInStorage(Apples)), Is.EqualTo(((RouteData?)null, Stock)));
    }

    [Test]
    public void TheTrayOfAnOrderThatIsGoneCloses()
    {
        // in the last place, or the next one might ask for the same
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Prepare(world, stock: 0, place: 2) });
        var order = Home(pilot.World).Requests[2];
        ClickBubble(pilot, Apples);
        RenewOrders(pilot);
        Assert.That((Home(pilot.World).Requests.Contains(order), Tray.IsVisible), Is.EqualTo((false, false)));
    }

    [Test]
    public void WorkThatIsOverIsFinishedForNothing()
    {
        // With 0 hours the upgrade ends at the present moment but is still marked as running, so
        // finishing it must cost no notes.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Rebuild(world, stock: 0, hours: 0) });
        var (orchard, notes) = (Orchard(pilot.World), pilot.Owner.Notes);
        // the tray of another order would hide the key
        ClickBubble(pilot, Home(pilot.World).Requests[0].TransportableInfo);
        ClickBubble(pilot, Apples);
        pilot.SeesNo("General/FACILITY_UPGRADING_TEXT");
        pilot.Click("Overlays/FINISH");
        pilot.Play(1);
        Assert.That((orchard.IsUpgrading, pilot.Owner.Notes), Is.EqualTo((false, notes)));
    }

    [Test]
    public void AFarmSendsNothingOnceItsBuildersHaveBegun()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Prepare(world, 0) });
        var orchard = Orchard(pilot.World);
        pilot.Click(orchard);
        pilot.Click(orchard, "General/UPGRADE_TEXT");
        pilot.Click("InvestSoftCurrencyButton");
        pilot.Click("InvestSoftCurrencyButton");
        pilot.Press("Escape");
        Assert.That(FindBubbles(pilot.World).Where(static bubble => bubble.Object.ActiveInHierarchy), Is.Empty);

        pilot.Press("Escape");
        ClickBubble(pilot, Apples);
        // Comparing a missing route with the orchard gives false too, so the tray may be empty or
        // propose another source.
        Assert.That((orchard.IsUpgrading, Tray.Route?.Source == orchard), Is.EqualTo((true, false)));
    }

    /// <summary>The order lacks 500, and the last lorry takes a full load.</summary>
    [TestCase(7, false)]
    [TestCase(500, false)]
    [TestCase(Stock, true)]
    public void AStoreIsProposedIfItLasts(int stock, bool isProposed)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => Prepare(world, stock) });
        ClickBubble(pilot, Apples);
        Assert.That(Tray.Route!.Source is WarehouseData, Is.EqualTo(isProposed));
    }

    [Test]
    public void WhileAFarmIsRebuiltNoStoreIsProposedThatFillsNoLorry()
    {
        // The three apples in store fill no lorry, and all orchards are being rebuilt, so there is
        // no source left to propose.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Rebuild(world, stock: 3, hours: 3) });
        ClickBubble(pilot, Apples);
        pilot.Sees("General/FACILITY_UPGRADING_TEXT");
        Assert.That(Tray.Route, Is.Null);
    }

    [Test]
    public void TwoTownsThatWantMoreThanAStoreHoldsAreBothServedByTheMorning()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = PrepareTwoTowns });
        List<TransportableRequest> orders = [.. pilot.World.Cities.SelectMany(static town => town.Requests).Where(static order => order.TransportableInfo == Apples)];
        foreach (var order in orders)
        {
            pilot.ClickBubble(order.Facility, Apples);
            Send(pilot);
            Send(pilot);
            pilot.Press("Escape");
        }
        pilot.Hurry(TimeSpan.FromHours(2), () => orders.TrueForAll(static order => order.RemainingCount == 0));
        Assert.That(orders.Select(static order => order.RemainingCount), Is.EqualTo([0, 0]));

        static void PrepareTwoTowns(SandboxData world)
        {
            // One town's 140 fits into 180, but both together want 280, so the first stock can't
            // serve them both.
            Prepare(world, stock: 180);
            foreach (var lorry in world.VehicleList) lorry.Fuel = lorry.LevelInfo.MaxFuel;
            // FindAll returns a list of its own, so removing from Requests doesn't disturb the
            // loop. The order that Prepare has just made goes too, which leaves the two of 140
            // made below as the apple orders.
            foreach (var town in world.Cities)
                foreach (var order in town.Requests.FindAll(static order => order.TransportableInfo == Apples)) town.Requests.Remove(order);
            foreach (var town in world.Cities.Where(town => town.GetHeadingTo(world.Warehouses[0]) is not null).Take(2))
                town.CreateRequest(Apples, town.Requests[0].Length, 140);
        }
    }

    [Test]
    public void AShelfThatWaitsForItsGoodsIsNotFree()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Prepare(world, 0) });
        var (store, eggs) = (pilot.World.Warehouses[0], Parameters.Current.TransportableInfos["Eggs"]);
        Assert.That(RouteEnds.FindDestinations(eggs, source: null), Has.Member(store));
        // The empty store takes eggs until a lorry sets out to fill it with apples; from then on
        // it is still a destination for apples but no longer for eggs.
        UIManager.Instance.CreateRoute(Apples, Orchard(pilot.World), store);
        Send(pilot);
        Assert.That(RouteEnds.FindDestinations(eggs, source: null), Has.No.Member(store));
        Assert.That(RouteEnds.FindDestinations(Apples, source: null), Has.Member(store));
    }

    private static void Prepare(SandboxData world, int stock, int place = 1)
    {
        foreach (var route in world.Routes) route.ClearVehicles();
        Home(world).CreateRequest(Apples, Home(world).Requests[place].Length, 500);
        if (stock > 0) world.Warehouses[0].AddToStorage(Apples, stock);
    }

    /// <summary>Of all orchards.</summary>
    private static void Rebuild(SandboxData world, int stock, int hours)
    {
        Prepare(world, stock);
        foreach (var orchard in world.FacilityList.Where(static farm => farm.Exports.Contains(Apples)))
            orchard.UpgradeStatus = new() { Upgrading = true, UpgradeTimestamp = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromHours(hours) };
    }

    private static SandboxDataChildFacility Other(SandboxDataChildFacility source) =>
        source is WarehouseData ? Orchard(source.Sandbox) : source.Sandbox.Warehouses[0];

    private static void Send(Pilot pilot)
    {
        pilot.Click("Routes/SEND");
        pilot.Play(1);
    }

    /// <summary>
    /// Goes through the bubble of an empty place, which leads to the question whether to refresh
    /// the town, so the home town needs a visible place without an order or First throws.
    /// </summary>
    private static void RenewOrders(Pilot pilot)
    {
        pilot.LookAt(Home(pilot.World).Position);
        pilot.Click(FindBubbles(pilot.World).First(static bubble => bubble.Object.ActiveInHierarchy && bubble.CurrentTransportableData.IsNone));
        pilot.Click("General/REQUEST_REFRESH_THIS_CITY_DISPLAY_NAME > ConfirmElement");
        pilot.Click("General/REQUEST_REFRESH_THIS_CITY_DISPLAY_NAME > ConfirmElement");
        pilot.Play(2);
    }

    private static IEnumerable<UIOverlaySubRequestCity> FindBubbles(SandboxData world) =>
        UIOverlayManager.Instance.Get(Home(world).GetClientScript())!.OverlaySubElements.OfType<UIOverlaySubRequestCity>();
}
