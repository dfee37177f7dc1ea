/*
 * Sends vehicles over three roads that meet at one crossing and checks which way they choose, what
 * a route knows about its roads and places, and when it ends. SetUp lays out the map, and Send
 * creates a lorry on the iron route. A station, town or bus stop that a test needs is added before
 * a vehicle is created, since that is when the sandbox is first asked for.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

/// <summary>From a quarry in the west over a crossing to a toolmaker in the east. A road to the north leads aside.</summary>
public sealed class WayTests
{
    private static readonly Vector3 Crossing = new(300, 0, 300);

    private TestWorld _world = null!;
    private int _west, _east, _north;
    private int _quarry, _toolmaker;

    private RouteData.Serialized IronRoute => new() { Path = [_quarry, _toolmaker], TransportableType = "Iron" };

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        _west = _world.AddRoad(new(100, 0, 300), new(200, 0, 300), Crossing);
        _east = _world.AddRoad(Crossing, new(400, 0, 300), new(500, 0, 300));
        _north = _world.AddRoad(Crossing, new(300, 0, 350), new(300, 0, 400));
        // The crossing is the end of the west road, at 200, and the start of the two others, at 0.
        _world.AddJunction(Crossing, (_west, 200), (_east, 0), (_north, 0));
        _quarry = _world.AddFacility("Quarry", new(100, 0, 300), (_west, 0));
        _toolmaker = _world.AddFacility("Toolmaker", new(500, 0, 300), (_east, 200));
        _world.Data.Facilities[0].Storage["Iron"] = 1000;
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>The lorry runs dry before the crossing. The station lies 50 behind it, and gets nothing new meanwhile.</summary>
    [TestCase(1, 60, true)]
    [TestCase(1, 49, false)]
    [TestCase(0, 60, false)]
    public void AnEmptyVehicleLooksForPetrol(int stock, int range, bool fillsUp)
    {
        // The station is 50 from the crossing, within a range of 60 and just beyond one of 49.
        Parameters.Current.GasStationLevelInfos[0].RangeKm = range;
        _world.AddGasStation(new(300, 0, 350), stock, (_north, 50));
        var lorry = Send();
        while (lorry.CargoCount == 0) _world.Step();
        // Set only after loading, so that the lorry is on its way to the toolmaker and has no
        // reason but petrol to turn aside.
        lorry.Fuel = 1;

        var wentAside = false;
        while (lorry.FacilityTheVehicleIsOnRightNow is null)
        {
            _world.Step();
            wentAside |= lorry.CurrentRoad == _world.Sandbox.FindRoad(_north);
        }

        // Whether it turned aside or drove on dry, the lorry gets to the toolmaker; the problem
        // stays only with the one that found no petrol.
        Assert.That((wentAside, lorry.Fuel > 0, lorry.ProblemFuel), Is.EqualTo((fillsUp, fillsUp, !fillsUp)));
        Assert.That(_world.Sandbox.GasStations[0].GetStoredFuelCount(), Is.EqualTo(fillsUp ? 0 : stock));
        Assert.That((lorry.FacilityTheVehicleIsOnRightNow.ID, lorry.UIVehicleIsGoingForARefill), Is.EqualTo((_toolmaker, false)));
    }

    [Test]
    public void WhoFindsTheStationEmptyGoesForPetrolNoLonger()
    {
        _world.AddGasStation(new(300, 0, 350), 1, (_north, 50));
        var (lorry, station) = (Send(), _world.Sandbox.GasStations[0]);
        while (lorry.CargoCount == 0) _world.Step();
        lorry.Fuel = 1;
        while (!lorry.UIVehicleIsGoingForARefill) _world.Step();
        // The petrol goes while the lorry is already on its way there, so it learns of it only on
        // arrival.
        station.RemoveFuel(1);

        while (lorry.PreviousNode != station) _world.Step();
        Assert.That((lorry.UIVehicleIsGoingForARefill, lorry.ProblemFuel), Is.EqualTo((false, true)));
    }

    [Test]
    public void VehiclesOfTheSameOrderShareARoute()
    {
        var (first, second) = (Send(), Send());
        var route = first.Route!;
        // The quarry counts routes, not vehicles: two lorries, but 1.
        Assert.That((second.Route, _world.Sandbox.Routes.Count, _world.Facility(_quarry).RouteCount), Is.EqualTo((route, 1, 1)));
        // A serialized copy of the route leads back to the existing one instead of adding a
        // second.
        Assert.That(RouteData.Get(_world.Sandbox, new(route)), Is.EqualTo(route));
        Assert.That(_world.Sandbox.GetActiveRoutes(), Is.EqualTo(new[] { route }));

        route.ClearVehicles();
        // Without vehicles a route no longer counts at its places, but it stays in the sandbox
        // until it is deleted.
        Assert.That((route.Vehicles.Count, _world.Facility(_toolmaker).RouteCount, _world.Sandbox.Routes.Count), Is.EqualTo((0, 0, 1)));
        route.Delete();
        Assert.That(_world.Sandbox.Routes, Is.Empty);
    }

    [Test]
    public void ARouteKnowsWhatItPasses()
    {
        var (route, junction, aside) = (Send().Route!, _world.Sandbox.Junctions[0], _world.Sandbox.FindRoad(_north)!);

        Assert.That(new[] { _west, _east, _north }.Select(id => route.IsUsingRoad(_world.Sandbox.FindRoad(id)!)), Is.EqualTo(new[] { true, true, false }));
        Assert.That((route.IsUsingRoadCritical(_world.Sandbox.FindRoad(_east)!), route.IsUsingRoadCritical(aside)), Is.EqualTo((true, false)));
        Assert.That(new SandboxDataChildNode[] { junction, route.Source, route.Destination }.Select(route.IsUsingNode), Is.All.True);
        Assert.That(route.IsUsingNode(new Simulation.Roads.RoadJunctionData()), Is.False);
        Assert.That((route.IsValid(), RouteData.SanityCheckAll("test", _world.Sandbox)), Is.EqualTo((true, true)));

        // Deleting a road that the route needs removes the route and takes its lorry off the
        // roads, though no step has been made and the lorry was still at the western end.
        _world.Sandbox.FindRoad(_east)!.Delete();
        Assert.That((_world.Sandbox.Routes.Count, _world.Sandbox.GetVehicleCountOnRoad()), Is.EqualTo((0, 0)));
    }

    /// <summary>A request that nobody serves any more counts as untouched again, unless something was delivered.</summary>
    [TestCase(0, false)]
    [TestCase(3, true)]
    public void ARequestIsActiveWhileSomebodyServesIt(int delivered, bool staysActive)
    {
        var town = _world.AddCity("Harbour", new(300, 0, 400), (_north, 100));
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Iron", TargetCount = 15, CurrentCount = delivered });
        var lorry = Send();
        var request = _world.Sandbox.Cities[0].Requests[0];
        // Even 3 delivered do not make the request active before a vehicle serves it.
        Assert.That(request.IsActive, Is.False);

        lorry.ChangeRoute(new() { Path = [_quarry, town], TransportableType = "Iron" });
        Assert.That((request.IsActive, lorry.Route!.Request), Is.EqualTo((true, request)));
        lorry.ChangeRoute(null);
        Assert.That(request.IsActive, Is.EqualTo(staysActive));
    }

    /// <summary>The stop that the bus comes back to moves from the east road to the west road.</summary>
    [Test]
    public void AVehicleTurnsBackWhenItsTargetMoves()
    {
        var town = _world.AddCity("Harbour", new(300, 0, 400), (_north, 100));
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Commoner", TargetCount = 15 });
        _world.Data.BusStops.Add(new() { ID = 50, Level = 1, Position = new(400, 0, 300), RoadConnections = { new() { Road = _east, Milepost = 100 } } });
        // The bus first takes its passengers to the town in the north and then comes back. At 0.2
        // of the east road it is 40 past the crossing and 60 short of the stop, so a target in the
        // west makes it turn round on the open road.
        var bus = VehicleData.Create(_world.Sandbox, 51, "Lorry", "", 1, new() { Path = [50, town], TransportableType = "Commoner" }, false);
        while (bus.CurrentRoad!.ID != _north) _world.Step();
        while (bus.CurrentRoad!.ID != _east || bus.RoadPosition < 0.2f) _world.Step();
        // The reloaded bus is another object in another sandbox, so the ids are compared.
        Assert.That(Reload(bus).PreviousNode!.ID, Is.EqualTo(bus.PreviousNode!.ID), "a loaded world turns it back as well");

        var stop = _world.Sandbox.BusStops[0];
        stop.Relocate(new(200, 0, 300), Quaternion.Identity, _world.Sandbox.FindRoad(_west));

        for (var i = 0; i < 200 && bus.FacilityTheVehicleIsOnRightNow is null; i++)
        {
            _world.Step();
            Assert.That(Vector3.Distance(bus.LastPosition, bus.Position), Is.LessThan(5), "it doesn't jump");
        }
        Assert.That(bus.FacilityTheVehicleIsOnRightNow, Is.EqualTo(stop));
    }

    private VehicleData Send() => VehicleData.Create(_world.Sandbox, _world.Sandbox.AllocateUniqueNodeID(), "Lorry", "", 1, IronRoute, false);

    /// <summary>
    /// Writes the world to text and loads that into a second sandbox with a player of its own, so
    /// the running world goes on unchanged.
    /// </summary>
    private VehicleData Reload(VehicleData vehicle)
    {
        var text = JSON.To(new SandboxData.Serialized(_world.Sandbox));
        return new SandboxData(JSON.From<SandboxData.Serialized>(text)!, new(new(), isClient: false), false).VehicleDictionary[vehicle.ID];
    }
}
