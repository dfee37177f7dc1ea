/*
 * Drives a lorry between two quarries and a town with a roundabout and checks what happens where
 * the roads meet. SetUp builds the map and sends the lorry to the west quarry; the tests step the
 * world with DriveUntil until the lorry is where they need it, then change its route or the
 * request and step on. Lorry and request are live objects of one world, so a test sees the effect
 * of its steps directly.
 */
using Simulation.Places;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

/// <summary>A town between a quarry in the west and one in the north.</summary>
public sealed class TownTests
{
    private static readonly Vector3 Town = new(400, 0, 300);

    private TestWorld _world = null!;
    private int _west;
    private int _north;
    private int _town;
    private VehicleData _lorry = null!;

    private CityData City => _world.Sandbox.Cities[0];

    [SetUp]
    public void SetUp()
    {
        _world = new();
        var west = _world.AddRoad(new(200, 0, 300), new(300, 0, 300), Town);
        var north = _world.AddRoad(Town, new(400, 0, 350), new(400, 0, 400));
        // The number beside a road is how far along it the place lies: the west road runs 200 from
        // quarry to town, the north road 100 from town to quarry.
        _west = _world.AddFacility("Quarry", new(200, 0, 300), (west, 0));
        _north = _world.AddFacility("Quarry", new(400, 0, 400), (north, 100));
        _town = _world.AddCity("Harbour", Town, (west, 200), (north, 0));
        foreach (var quarry in _world.Data.Facilities) quarry.Storage["Iron"] = 100;
        // A load is 10, so the request needs two deliveries, and the first leaves it open at 10 of
        // 15.
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Iron", TargetCount = 15 });
        var id = _world.AddVehicle();
        _lorry = _world.Vehicle(id);
        Send(_west);
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Traffic keeps to the right, so it goes round with the town on its left.</summary>
    [Test]
    public void AVehicleGoesRoundTheTownOnce()
    {
        DriveUntil(() => _lorry.CityTheVehicleIsOnRightNow is not null);
        var (start, turned) = (_lorry.Position - Town, 0f);
        Assert.That(start.X, Is.Negative);

        while (_lorry.CityTheVehicleIsOnRightNow is not null)
        {
            var before = _lorry.Position - Town;
            _world.Step();
            // The step that leaves the roundabout ends off the circle, so it must not count
            // towards the angle or the distance.
            if (_lorry.CityTheVehicleIsOnRightNow is null) break;
            turned += Vector3.SignedAngle(before, _lorry.Position - Town, Vector3.Up);
            Assert.That(Vector3.Distance(_lorry.Position, Town), Is.EqualTo(5).Within(0.01));
        }

        // The small angles are added up because a single one between start and end could not
        // exceed 180. Coming from the west and going back there takes most of a circle.
        Assert.That(turned, Is.InRange(-360, -260));
        Assert.That((_lorry.CargoCount, _lorry.CurrentTargetNodeIndex, City.Requests[0].CurrentCount), Is.EqualTo((0, 0, 10)));
    }

    /// <summary>The last delivery sends home everybody who served the request, wherever they are.</summary>
    [Test]
    public void ACompleteRequestParksTheWholeRoute()
    {
        var helper = VehicleData.Create(_world.Sandbox, 9000, "Lorry", "", 1, new() { Path = [_west, _town], TransportableType = "Iron" }, false);
        var other = VehicleData.Create(_world.Sandbox, 9001, "Lorry", "", 1, new() { Path = [_north, _town], TransportableType = "Iron" }, false);

        DriveUntil(() => City.Requests[0].CurrentCount >= 15);

        Assert.That(new[] { _lorry, helper, other }.Count(vehicle => vehicle.Route is null && vehicle.CurrentRoad is null), Is.EqualTo(3));
        // The helper has the path and cargo of the first lorry and joins its route, so three
        // vehicles make two routes, which remain when they are empty.
        Assert.That(_world.Sandbox.Routes.ConvertAll(route => route.Vehicles.Count), Is.EqualTo(new[] { 0, 0 }));
        Assert.That(City.Requests[0].IsActive);
        _world.Step(100);
    }

    /// <summary>The vehicle came from the west, and its new route begins in the north.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void ANewRouteMayLeadOutOfTownOnAnotherRoad(bool isOnTheRoundabout)
    {
        DriveUntil(() => isOnTheRoundabout ? _lorry.CityTheVehicleIsOnRightNow is not null : _lorry is { CargoCount: > 0, RoadPosition: > 0.5f });
        Send(_north);

        // The load must be gone once the route has changed, or this loop would end at once, far
        // from the north quarry at Z 400.
        for (var i = 0; i < 200 && _lorry.CargoCount == 0; i++)
        {
            _world.Step();
            Assert.That(Vector3.Distance(_lorry.LastPosition, _lorry.Position), Is.LessThan(11), "only into and out of the roundabout it may jump a little");
        }

        Assert.That(_lorry.Position.Z, Is.GreaterThan(350));
        Assert.That(City.Requests[0].CurrentCount, Is.Zero);
    }

    [Test]
    public void WhoeverBringsWhatNobodyAskedForGoesHome()
    {
        DriveUntil(() => _lorry.CityTheVehicleIsOnRightNow is not null);
        City.Requests[0].TransportableInfo = TestWorld.Cargo("Wood");
        _world.Step(100);

        Assert.That(_world.TakeErrors(), Has.Exactly(1).Contains("Request was null at city Harbour, route transportable: Iron, choices were Wood"));
        Assert.That((_lorry.Route, _lorry.CurrentRoad), Is.EqualTo((default(RouteData), default(Simulation.Roads.RoadData))));
    }

    private void Send(int quarry) => _lorry.ChangeRoute(new() { Path = [quarry, _town], TransportableType = "Iron" });

    private void DriveUntil(Func<bool> isTrue)
    {
        // The limit turns a condition that stays false into a failed assertion instead of an
        // endless run. The condition is asked again afterwards, so it must not change anything.
        for (var i = 0; i < 1000 && !isTrue(); i++) _world.Step();
        Assert.That(isTrue());
    }
}
