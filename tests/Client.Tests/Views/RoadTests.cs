/*
 * Checks what is drawn of roads and junctions: the trees and lamps beside them, the rounded
 * corners where they meet, and the way a new road grows. Props are placed by RoadPropManager,
 * while the shapes are read from the vertices and triangles of the meshes. Each test starts from a
 * new LivingQuillow, so roads improved in one don't reach the next.
 */
using Client.Views;
using Client.Views.Roads;
using Simulation.Roads;

namespace Client.Tests.Views;

public class RoadTests
{
    private LivingQuillow _quillow = null!;

    [SetUp]
    public void Open() => _quillow = new();

    [TearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void TreesAndLampsKeepAwayFromWhateverMeetsTheRoad()
    {
        const float spacing = 5, offset = 6, hair = 0.01f;
        _quillow.Company.BuildRoads(reach: 130);
        foreach (var road in _quillow.World.Roads)
        {
            // Positions come as parts of the road's length; multiplied by it they are metres, so
            // 0.25 on a road of 80 m is 20.
            var places = RoadPropManager.GetSpawnPositionsBySegment(spacing, offset, road).ConvertAll(place => place * road.Spline.Length);
            var nodes = road.Nodes.SelectMany(node => node.RoadConnections)
                .Where(connection => connection.Road == road).Select(connection => connection.RoadPosition * road.Spline.Length).ToList();
            // Both ends of the road count as nodes too. The hair allows for rounding, which makes
            // the least distance 5.99.
            foreach (var place in places)
                Assert.That(nodes.Append(0).Append(road.Spline.Length).Min(node => MathF.Abs(node - place)),
                    Is.GreaterThan(offset - hair), $"{road}: {place}");
            // Neighbours are at most one spacing apart, unless a node between them keeps a wider
            // gap free. The lower bound of 0 also demands rising order.
            for (var i = 1; i < places.Count; i++)
                if (!nodes.Exists(node => node > places[i - 1] && node < places[i]))
                    Assert.That(places[i] - places[i - 1], Is.InRange(0, spacing + hair), $"{road}: {places[i]}");
        }
    }

    [Test]
    public void ABetterRoadGetsLampsAndWidensItsJunctions()
    {
        var junction = _quillow.World.Junctions[0];
        var road = junction.RoadConnections[0].Road;
        RoadPropManager.Update();
        List<string> Kinds() => [.. road.ClientScript!.GetSceneObjectProps().Select(prop => prop.Name).Distinct()];
        var surface = junction.ClientScript!.Renderer;
        float Width() => surface.Mesh!.Vertices.ToArray().Max(corner => Vector3.Distance(surface.Object.ToWorld(corner), junction.Position));
        var (kinds, width) = (Kinds(), Width());
        Assert.That(kinds, Has.Count.EqualTo(1).And.None.Contains("lamp"), "a road has one kind of trees");

        while (road.TryLevelUp()) { }
        RoadPropManager.Update();

        Assert.That(Kinds(), Has.Count.EqualTo(2).And.Some.Contains("lamp"));
        Assert.That(Width(), Is.GreaterThan(width));
    }

    [TestCase(1)]
    [TestCase(6)]
    public void AJunctionRoundsItsCornersAndBulgesNowhereElse(int sideLevel)
    {
        var junction = _quillow.World.Junctions.Single(junction => junction.ID == 601);
        // False sorts before true, so the road that doesn't end at this junction comes first and
        // the one that ends here second.
        var roads = junction.RoadConnections.OrderBy(connection => connection.Road.GetIsRoadPositionAtEnd(connection.RoadPosition)).ToList();
        var (through, side) = (roads[0].Road, roads[1].Road);
        while (side.Level < sideLevel) side.TryLevelUp();

        var verge = junction.ClientScript!.Paving.Verge;
        // The first vertex isn't taken as part of the rim. Heights are set to 0 so that distances
        // are measured on the ground.
        var rim = verge.Mesh!.Vertices.ToArray().Skip(1).Select(corner => verge.Object.ToWorld(corner) with { Y = 0 }).ToList();
        var intoSide = side.GetWorldPoint(0.5f) - junction.Position;
        var opposite = rim.FindAll(corner => Vector3.Dot(corner - through.GetClosestWorldPoint(corner), intoSide) < 0);

        // Each corner is measured from the edge of the road it is nearer to, and the farthest one
        // shows how much the curve fills.
        Assert.That(rim.Max(corner => MathF.Min(Beyond(through, corner), Beyond(side, corner))), Is.InRange(0.4f, 1.5f), "curves");
        Assert.That(opposite.Select(corner => Beyond(through, corner)), Is.Not.Empty.And.All.InRange(-0.2f, 0.2f), "the edge that goes on");

        static float Beyond(RoadData road, Vector3 place) =>
            Vector3.Distance(road.ClientScript!.GetDrawnPoint(place), place) - RoadSpline.GetWholeWidth(road) / 2;
    }

    [Test]
    public void ANewRoadGrowsFromItsStart()
    {
        // The road with the most vertices has enough triangles that eight frames don't finish it.
        var view = _quillow.World.Roads.Select(road => road.ClientScript!).MaxBy(view => view.RoadMesh.Surface.Vertices.Length)!;
        var surface = view.RoadMesh.Surface;
        int Built() => surface.Triangles.Length / 3;
        var whole = Built();
        view.StartBuildEffect();
        _quillow.Host.Frame(8);
        Assert.That((Built(), surface.Triangles[0]), Is.EqualTo((9, 0)));

        view.ReCalculateCollisionLines();
        view.UpdateRoad();
        // The new shape adds one triangle to the 9; starting over would give fewer, and dropping
        // the effect would give the whole road.
        Assert.That(Built(), Is.EqualTo(10), "it goes on where it was when its shape changes");
        _quillow.Host.Frame(whole);
        Assert.That(Built(), Is.EqualTo(whole));
    }
}
