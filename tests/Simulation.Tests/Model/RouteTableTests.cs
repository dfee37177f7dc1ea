/*
 * Tests how nodes find each other over the roads: neighbours, the next step towards a target,
 * distances, and the stretches of road within a range. Each test lays its roads first, because
 * junctions and facilities are connected by road ID and milepost, and then turns the returned IDs
 * into nodes to question them. The straight main roads start at x = 100, so a milepost on them is
 * x - 100. For generated towns PlainSearch computes the expected routes independently, and AddGrid
 * builds the town.
 */
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Tests.Model;

public sealed class RouteTableTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void NodesKnowWhoIsNextAndHowFarEverythingIs()
    {
        var road = _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        // Junctions at mileposts 0, 40 and 100, so b lies 40 from a and 60 from c, and whatever
        // goes between a and c passes b.
        var ids = new[] { 0, 40, 100 }.Select(x => _world.AddJunction(new(100 + x, 0, 200), (road, x))).ToArray();
        var (a, b, c) = (_world.Node(ids[0]), _world.Node(ids[1]), _world.Node(ids[2]));

        List<string> lines = [];
        b.AppendNeighborInfoTo(lines);
        c.AppendKnownRoutesInfoTo(lines, listJunctions: true);
        var name = _world.Sandbox.Roads[0].ToString();
        Assert.That(lines, Is.EqualTo(new[]
        {
            $"To {a} via {name} distance 40.0", $"To {c} via {name} distance 60.0",
            $"To {a} distance 100.0 through {b}", $"To {b} distance 60.0 through {b}",
        }));
        // A node has no heading to itself, although RouteExists answers true for the same
        // question, as ARouteMayLeaveOutARoadWhenThereIsAnother shows.
        Assert.That(a.GetHeadingTo(a), Is.Null);
        Assert.That(string.Join(' ', a.GetRoadArcsTo(c).Select(arc => $"{arc.FromMilepost:0}-{arc.ToMilepost:0}")), Is.EqualTo("0-40 40-100"));
    }

    [Test]
    public void ANodeWithoutRoadsCannotBeReached()
    {
        var road = _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        var (lonelyID, id) = (_world.AddJunction(new(300, 0, 200)), _world.AddJunction(new(100, 0, 200), (road, 0)));
        var (lonely, a) = (_world.Node(lonelyID), _world.Node(id));

        Assert.That(lonely.IsSnapValid());
        Assert.That(lonely.Neighbors, Is.Empty);
        // This node does have a road, but nobody else is on it, so it knows no routes either.
        Assert.That(a.KnownRoutes, Is.Empty);
        Assert.That(a.RouteExists(lonely, null), Is.False);
        Assert.That(a.GetRoadArcsTo(lonely), Is.Empty);
    }

    [Test]
    public void ARouteMayLeaveOutARoadWhenThereIsAnother()
    {
        var (direct, detour) = (_world.AddRoad(new(100, 0, 200), new(200, 0, 200)), _world.AddRoad(new(100, 0, 200), new(150, 0, 280), new(200, 0, 200)));
        var (a, b) = (_world.AddJunction(new(100, 0, 200), (direct, 0), (detour, 0)), _world.AddJunction(new(200, 0, 200), (direct, 100), (detour, 190)));
        var (from, to, road) = (_world.Node(a), _world.Node(b), _world.Sandbox.FindRoad(direct));

        // The direct road is 100 long between the junctions and the detour 190, so the heading
        // takes the direct one.
        Assert.That(from.GetHeadingTo(to)!.Value.Road, Is.EqualTo(road));
        // The second argument is the road to do without. The detour makes that possible until it
        // is disconnected and the routes are recalculated.
        Assert.That(from.RouteExists(to, road));
        to.DisconnectRoad(_world.Sandbox.FindRoad(detour)!);
        _world.Sandbox.ReCalculateTrafficSignPathfinding();
        Assert.That(from.RouteExists(to, road), Is.False);
        // Going nowhere needs no road, so this holds even with the only remaining road left out.
        Assert.That(from.RouteExists(from, road));
    }

    [Test]
    public void TheNearestOfAKindWinsAndTheFirstAmongEquals()
    {
        var road = _world.AddRoad(new(100, 0, 200), new(300, 0, 200));
        var middle = _world.AddJunction(new(200, 0, 200), (road, 100));
        var near = _world.AddFacility("Quarry", new(250, 0, 200), (road, 150));
        _world.AddFacility("Quarry", new(150, 0, 200), (road, 50));
        _world.AddFacility("Quarry", new(100, 0, 200), (road, 0));

        // Two quarries are 50 away from the middle, at x = 250 and x = 150, and the one added
        // first wins. The third is 100 away.
        Assert.That(_world.Node(middle).GetHeadingTo<FacilityData>()!.Value.TargetNode.ID, Is.EqualTo(near));
        Assert.That(_world.Node(middle).GetHeadingTo<CityData>(), Is.Null);
    }

    /// <summary>
    /// The range is measured both ways from milepost 110. A range of 60 reaches back to 50;
    /// forwards it uses 40 up to the junction at 150 and has 20 left, which goes on to 170 and, if
    /// there is a side road, also along its first 20.
    /// </summary>
    [TestCase(10, "100-110 110-120")]
    [TestCase(60, "50-110 110-150 150-170")]
    [TestCase(60, "50-110 110-150 150-170 0-20", true)]
    public void ARangeReachesAlongAllRoads(float range, string expected, bool withSideRoad = false)
    {
        var road = _world.AddRoad(new(100, 0, 200), new(300, 0, 200));
        var side = _world.AddRoad(new(250, 0, 200), new(250, 0, 300));
        _world.AddJunction(new(100, 0, 200), (road, 0));
        _world.AddJunction(new(250, 0, 200), withSideRoad ? [(road, 150), (side, 0)] : [(road, 150)]);
        _world.AddJunction(new(300, 0, 200), (road, 200));
        if (withSideRoad) _world.AddJunction(new(250, 0, 300), (side, 100));

        var arcs = SandboxDataChildNode.GetRoadArcsInRange(RoadConnection.CreateFromMilepost(_world.Sandbox.FindRoad(road)!, 110), range);
        Assert.That(string.Join(' ', arcs.Select(arc => $"{arc.FromMilepost:0}-{arc.ToMilepost:0}")), Is.EqualTo(expected));
    }

    /// <summary>A plain search over an ordered map must agree with the tables, also where many ways are equally long.</summary>
    [TestCase(1)]
    [TestCase(2)]
    [TestCase(3)]
    public void TablesAgreeWithAPlainSearch(int seed)
    {
        AddGrid(_world, 8, new Dice(seed));
        var nodes = _world.Sandbox.DataChildNodeList;

        // The search runs outwards from the origin, so the node it came from is the next step on
        // the way back, which is why the heading asked for is the one to the origin. A missing
        // heading becomes a default tuple and fails the comparison.
        foreach (var origin in nodes)
            foreach (var (node, (road, next, distance)) in PlainSearch(origin))
                Assert.That(
                    node.GetHeadingTo(origin) is { } heading ? (heading.Road.ID, heading.Node.ID, heading.Distance) : default,
                    Is.EqualTo((road.ID, next.ID, distance)), $"from {node} to {origin}");
        // The loop visits only nodes that the search reached; comparing the totals also catches
        // routes in the tables that the search did not find.
        Assert.That(nodes.Sum(node => node.KnownRoutes.Count()), Is.EqualTo(nodes.Sum(node => PlainSearch(node).Count)));
    }

    [Test]
    public void ADeletedNodeTakesItsRoutesWithIt()
    {
        var road = _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        var (a, b) = (_world.AddFacility("Quarry", new(100, 0, 200), (road, 0)), _world.AddFacility("Toolmaker", new(200, 0, 200), (road, 100)));
        _world.Data.Routes.Add(new() { Path = [a, b], TransportableType = "Iron" });
        var (quarry, sandbox) = (_world.Facility(a), _world.Sandbox);
        Assert.That(sandbox.Routes, Has.Count.EqualTo(1));

        // Deleting a facility reports an error and yet clears up: the route, the road's entry for
        // the node and the quarry's known routes are all gone afterwards.
        _world.Node(b).Delete();

        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(1).And.All.Contains("Facility deletion is not supported"));
        Assert.That(sandbox.Routes, Is.Empty);
        Assert.That(sandbox.FindRoad(road)!.Nodes, Is.EqualTo(new[] { quarry }));
        Assert.That(quarry.KnownRoutes, Is.Empty);
    }

    /// <summary>
    /// Dijkstra's algorithm with the frontier grouped by distance. Steps of equal distance stay in
    /// the order they were pushed and the first to reach a node keeps it, which settles ties. The
    /// origin itself is not in the result.
    /// </summary>
    private static Dictionary<SandboxDataChildNode, (RoadData Road, SandboxDataChildNode Next, float Distance)> PlainSearch(SandboxDataChildNode origin)
    {
        var found = new Dictionary<SandboxDataChildNode, (RoadData, SandboxDataChildNode, float)>();
        var frontier = new SortedDictionary<float, List<(SandboxDataChildNode Source, RouteHeading Step)>>();
        Push(origin, 0);
        while (frontier.Count > 0)
        {
            var (distance, steps) = frontier.First();
            // Removed before its steps are followed: a neighbour at distance zero then opens a new
            // group instead of changing the list being enumerated.
            frontier.Remove(distance);
            foreach (var (source, step) in steps)
                if (step.Node != origin && found.TryAdd(step.Node, (step.Road, source, distance))) Push(step.Node, distance);
        }
        return found;

        void Push(SandboxDataChildNode node, float distance)
        {
            foreach (var neighbor in node.Neighbors)
            {
                if (!frontier.TryGetValue(distance + neighbor.Distance, out var steps)) frontier[distance + neighbor.Distance] = steps = [];
                steps.Add((node, neighbor));
            }
        }
    }

    /// <summary>Streets of a town, of which some are missing.</summary>
    internal static void AddGrid(TestWorld world, int size, Dice dice)
    {
        // Collects the road ends at each crossing, because AddJunction takes all connections of a
        // junction at once and the roads need their IDs before that.
        List<(int Road, float Milepost)>[,] connections = new List<(int, float)>[size, size];
        for (var x = 0; x < size; x++)
            for (var z = 0; z < size; z++) connections[x, z] = [];
        for (var x = 0; x < size; x++)
            for (var z = 0; z < size; z++)
            {
                // Each crossing joins only its next neighbour in x and in z, so a pair is
                // considered once. A roll of 0 leaves the street out.
                if (x + 1 < size && dice.Range(0, 5) > 0) Join(x, z, x + 1, z);
                if (z + 1 < size && dice.Range(0, 5) > 0) Join(x, z, x, z + 1);
            }
        for (var x = 0; x < size; x++)
            for (var z = 0; z < size; z++) world.AddJunction(At(x, z), [.. connections[x, z]]);

        static Vector3 At(int x, int z) => new(100 + x * 50, 0, 200 + z * 50);

        void Join(int fromX, int fromZ, int toX, int toZ)
        {
            var road = world.AddRoad(At(fromX, fromZ), At(toX, toZ));
            connections[fromX, fromZ].Add((road, 0));
            // Crossings are 50 apart, so the far end of each street is at milepost 50.
            connections[toX, toZ].Add((road, 50));
        }
    }
}
