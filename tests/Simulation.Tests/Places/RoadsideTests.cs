/*
 * Puts stops, stations, decorations and a ruin into a small world and checks what stepping the
 * simulation or calling their handlers does to them. SetUp lays one road along x from 200 to 300,
 * ties the town to its far end and gives the player 600 coins, and TearDown disposes that world
 * after each test. Stops and stations are built through a RoadConnection on that road, while
 * decorations stand free and are looked up through their colliders with IsTaken. Tests that depend
 * on time count in steps, five of which make a second.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Tests.Places;

/// <summary>Stops, stations, decorations, and the ruin by the sea.</summary>
public sealed class RoadsideTests
{
    private TestWorld _world = null!;
    private int _town;

    private SandboxData Sandbox => _world.Sandbox;
    private RoadData Road => Sandbox.Roads[0];

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        // The road starts at x 200 and runs straight along x, so a milepost is x less 200 and the
        // town at 300 sits at 100.
        var road = _world.AddRoad(new(200, 0, 300), new(250, 0, 300), new(300, 0, 300));
        _town = _world.AddCity("Harbour", new(300, 0, 300), (road, 100));
        _world.Record.Coins = 600;
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Somebody comes every two seconds until all twenty places are taken.</summary>
    [TestCase(9, 0)]
    [TestCase(10, 1)]
    [TestCase(25, 2)]
    [TestCase(400, 20)]
    public void PassengersGatherAtAStop(int steps, int passengers)
    {
        // At half a passenger a second and 0.2 seconds a step, the first one comes with step 10.
        // So 9 steps give none and 25 give two, while 400 steps would give forty but end at the
        // limit.
        Parameters.Current.BusStopLevelInfos[0].PassengerProductionRate = 0.5f;
        var stop = BuildStop();

        _world.Step(steps);
        Assert.That(stop.GetPassengerCount(), Is.EqualTo(passengers));

        // Moving the stop sends its passengers away and measures its place on the road anew, so x
        // 220 becomes milepost 20.
        BusStopData.HandleRelocate(RoadConnection.Create(Road, new(220, 0, 300)), stop, new(220, 0, 300), Quaternion.Identity);
        Assert.That(stop.GetPassengerCount(), Is.Zero);
        Assert.That(stop.GetMilepost(Road), Is.EqualTo(20).Within(0.1));
    }

    [Test]
    public void ABusTakesWhoeverWaitsToTown()
    {
        var stop = BuildStop();
        var city = Sandbox.Cities[0];
        city.CreateRequest(TestWorld.Cargo(HardCodedTransportableType.Commoner), RequestLength.Small, 3);
        var bus = VehicleData.Create(Sandbox, new() { ID = Sandbox.AllocateUniqueNodeID(), Level = 1, Type = "Lorry", Fuel = 60 });
        // The order of the path matters, because the bus has to load at the stop before it can
        // serve the town's request for three.
        bus.ChangeRoute(new() { Path = [stop.ID, _town], TransportableType = HardCodedTransportableType.Commoner });

        // The bound of 300 steps makes a bus that never arrives fail the assertion below instead
        // of hanging the run.
        for (var i = 0; i < 300 && !city.HasValidRequest(RequestLength.Small); i++) _world.Step();

        // The route must be gone as well, so the bus makes this trip once and does not repeat it.
        Assert.That((city.HasValidRequest(RequestLength.Small), bus.Route), Is.EqualTo((true, default(RouteData))));
    }

    /// <summary>The station makes a unit a minute, and begins anew after it was full.</summary>
    [Test]
    public void AStationFillsItself()
    {
        Parameters.Current.GasStationLevelInfos[0].FuelGeneration = 60;
        var station = GasStationData.HandlePlace(RoadConnection.Create(Road, new(250, 0, 300)), 10, new(250, 0, 300), Quaternion.Identity)!;
        Assert.That((station.GetStoredFuelCount(), Sandbox.Cities[0].GetHeadingTo<GasStationData>()?.TargetNode), Is.EqualTo((5, station)));

        // These 58 seconds pass while the store is full. If they counted, the unit removed next
        // would be back after 10 steps. It is still missing 295 steps (59 seconds) after the
        // removal and returns within the 10 that follow.
        _world.Step(290);
        station.RemoveFuel(1);
        _world.Step(295);
        Assert.That(station.GetStoredFuelCount(), Is.EqualTo(4));
        _world.Step(10);
        Assert.That(station.GetStoredFuelCount(), Is.EqualTo(5));
    }

    [Test]
    public void ADecorationStandsOrWaitsInTheStore()
    {
        var spot = new Vector3(400, 0, 400);
        // Created without a position, the fountain counts as stored. HandleRelocate then serves
        // both to put it up the first time and to move it.
        var fountain = PlaceableBuildingData.Create(Sandbox, new PlaceableBuildingCreationParam { ID = 20000, Type = "Fountain", IsDecoration = true });
        Assert.That((fountain.IsPlaced, IsTaken(spot)), Is.EqualTo((false, false)));

        PlaceableBuildingData.HandleRelocate(fountain, spot, Quaternion.Euler(0, 30, 0));
        Assert.That((fountain.IsPlaced, IsTaken(spot)), Is.EqualTo((true, true)));
        PlaceableBuildingData.HandleRelocate(fountain, new(500, 0, 500), Quaternion.Identity);
        // The collider has to move along, or the old spot would still count as taken.
        Assert.That((IsTaken(new(500, 0, 500)), IsTaken(spot)), Is.EqualTo((true, false)));
        fountain.Stash();
        // The origin is checked too, because a stored decoration must not leave its collider
        // there.
        Assert.That((fountain.IsPlaced, IsTaken(new(500, 0, 500)), IsTaken(Vector3.Zero)), Is.EqualTo((false, false, false)));
    }

    /// <summary>Otherwise it would turn a little with every game.</summary>
    [Test]
    public void ADecorationIsSavedAsItWasLoaded([Values(33.3f, 200.7f, 271.9f)] float angle)
    {
        var saved = new PlaceableBuildingData.Serialized { ID = 20000, Type = "Fountain", IsPlaced = true, Position = new(400, 0, 400), Rotation = new(0, angle, 0) };
        // The comparison has no tolerance, since even a tiny change in the angle would add up over
        // repeated saving and loading.
        Assert.That(new PlaceableBuildingData.Serialized(PlaceableBuildingData.Create(Sandbox, saved)).Rotation.Y, Is.EqualTo(angle));
    }

    [Test]
    public void ARuinBecomesASeaport()
    {
        var ruin = EntityContainerData.Create(Sandbox, new EntityContainerCreationParam { ID = 21000, Type = "Ruin", TargetType = "Port", Position = new(200, 0, 300) });
        ruin.ConnectToRoad(Road);
        ruin.CheckUnlock(_world.Player);
        Assert.That(ruin.Requests, Is.Empty, "the player's level is too low");

        _world.Player.LevelInfo = Parameters.Current.PlayerLevelInfos[1];
        ruin.CheckUnlock(_world.Player);
        ruin.TransportablesArrived(ruin.Requests[0], TestWorld.Cargo("Iron"), 10, out _);
        ruin.CheckUnlock(_world.Player);
        // A full delivery is not enough. The request must also be collected and the requirement
        // paid, which together take the coins from 600 to 100.
        Assert.That((ruin.Requests[0].IsCompleted, ruin.AllRequirementsMet), Is.EqualTo((true, false)));
        ruin.CollectRequest(ruin.Requests[0], false);
        Sandbox.SendEvent.EntityContainerPayRequirement(ruin);
        Assert.That((ruin.AllRequirementsMet, _world.Player.Coins), Is.EqualTo((true, 100)));

        ruin.OpenContainer(false);

        var seaport = Sandbox.Seaports.Single();
        Assert.That((seaport.Type, seaport.Position, seaport.TradeSlots.Count), Is.EqualTo(("Port", new Vector3(200, 0, 300), 2)));
        Assert.That(seaport.GetHeadingTo(_world.Node(_town)), Is.Not.Null);
        // The ruin is gone from the containers and from the lookup by ID. The road keeps two
        // nodes, the town and the seaport, where a ruin still attached would make three.
        Assert.That((Sandbox.EntityContainers.Count, Sandbox.DataChildEntityDictionary.ContainsKey(21000), Road.Nodes.Count), Is.EqualTo((0, false, 2)));
    }

    private BusStopData BuildStop() => BusStopData.HandlePlace(RoadConnection.Create(Road, new(250, 0, 300)), 10, new(250, 0, 300), Quaternion.Identity)!;

    private bool IsTaken(Vector3 spot) => Sandbox.Colliders.CountCollidedObjects(new Sphere(1) { Position = spot }, ColliderDataLayer.Buildings) > 0;
}
