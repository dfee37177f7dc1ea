/*
 * Checks the things that stand beside roads: bus stops, gas stations, decorations and warehouses.
 * Open builds roads and then stops for each test, so that a stop or station is there to be looked
 * at. The tests change the model by levelling up, connecting, relocating or stashing, and expect
 * the view to follow, mostly without a frame in between.
 */
using Client.Views;
using Client.Views.Roads;
using Engine.Drawing;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;

namespace Client.Tests.Views;

public class RoadsideTests
{
    private LivingQuillow _quillow = null!;

    [SetUp]
    public void Open()
    {
        _quillow = new();
        _quillow.Company.BuildRoads(reach: 130);
        _quillow.Company.BuildStops();
    }

    [TearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void ABusStopHasAHalfOnEachSideOfItsRoadHoweverWideThatIs()
    {
        var stop = _quillow.World.BusStops[0];
        var road = stop.RoadConnections[0].Road;
        var halves = stop.ClientScript!.Object.Children;
        float Width() => Vector3.Distance(halves[0].Position, halves[1].Position);
        var narrow = Width();
        // The halves stand half a road width apart, each a quarter of the width from the middle:
        // with a HalfRoadWidth of 4 they are 4 m apart and 2 m from the connection. The next check
        // makes sure that the connection lies midway.
        Assert.That(narrow, Is.EqualTo(road.LevelInfo.HalfRoadWidth).Within(0.01f));
        Assert.That(Vector3.Distance((halves[0].Position + halves[1].Position) / 2, stop.RoadConnections[0].WorldPosition), Is.LessThan(0.1f));

        while (road.TryLevelUp()) { }

        Assert.That(Width(), Is.GreaterThan(narrow).And.EqualTo(road.LevelInfo.HalfRoadWidth).Within(0.01f));
    }

    [Test]
    public void AGasStationShowsWhichRoadsItServes()
    {
        var station = _quillow.World.GasStations[0];
        var view = station.ClientScript!;
        // Finds the strips by the start of their names and searches anew at each call, so it also
        // shows when they are gone.
        List<MeshRenderer> Strips() =>
            [.. view.Object.Children.Where(part => part.Name.StartsWith("range", StringComparison.Ordinal)).Select(part => part.Get<MeshRenderer>()!)];
        view.Selected();
        var strips = Strips();
        Assert.That(strips, Is.Not.Empty);
        foreach (var strip in strips)
            foreach (var corner in strip.Mesh!.Vertices)
            {
                var place = strip.Object.ToWorld(corner);
                Assert.That(_quillow.World.Roads.Min(road => Vector3.Distance(road.GetClosestWorldPoint(place), place)),
                    Is.LessThan(4), $"{place} is beside the roads");
                // A strip may reach past the range by less than 10 m: a range of 50 allows corners
                // up to 60 m away.
                Assert.That(Vector3.Distance(place, station.Position), Is.LessThan(station.LevelInfo.Range + 10));
            }
        view.Deselected();
        _quillow.Host.Frame();
        Assert.That(Strips(), Is.Empty);
    }

    [Test]
    public void ADecorationIsSeenWhileItStandsOnTheMap()
    {
        var bench = PlaceableBuildingData.Create(_quillow.World, new PlaceableBuildingCreationParam { ID = _quillow.World.AllocateUniqueNodeID(), Type = "Bench", IsDecoration = true });
        var view = bench.ClientScript!;
        Assert.That((view.IsVisible, view.Object.Children.Count), Is.EqualTo((false, 0)));

        Vector3 place = new(300, 0, 300);
        // The second round shows that a stashed decoration can come back, and that it then has one
        // model and not two.
        for (var time = 0; time < 2; time++)
        {
            bench.Relocate(place, Quaternion.AngleAxis(90, Vector3.Up), null);
            Assert.That((view.IsVisible, view.Object.Children.Count, view.Object.Position), Is.EqualTo((true, 1, place)));
            // A quarter turn about the upward axis makes what faced forward face right.
            Assert.That(Vector3.Distance(view.Object.Forward, Vector3.Right), Is.LessThan(0.01f));
            bench.Stash();
            Assert.That(view.IsVisible, Is.False);
        }
    }

    [Test]
    public void AWarehouseStandsBehindItsYardAndGrows()
    {
        var road = _quillow.World.Roads.MaxBy(road => road.Spline.Length)!;
        var beside = road.GetClosestWorldPoint(road.Position);
        var warehouse = WarehouseData.Create(_quillow.World, new WarehouseCreationParam
        {
            ID = _quillow.World.AllocateUniqueNodeID(),
            Position = beside + new Vector3(20, 0, 20),
            Category = Simulation.Configuration.Parameters.WarehouseCategory.Retail,
        });
        var view = warehouse.ClientScript!;
        Assert.That(view.LoadingStation, Is.Null);

        warehouse.ConnectToRoad(road);
        // Kept to show that a higher level changes the model but leaves the same yard in place.
        var yard = view.LoadingStation!;
        warehouse.TryLevelUp();
        Assert.That((view.LoadingStation, view.Object.Children.Single().Name), Is.EqualTo((yard, "retail-2")));

        // Moved away with no road given, the warehouse has to lose its yard and stand exactly
        // where it was put.
        warehouse.Relocate(new(300, 0, 300), Quaternion.Identity, null);
        Assert.That((view.LoadingStation, view.Object.Position), Is.EqualTo((default(RoadLoadingStation), new Vector3(300, 0, 300))));
    }
}
