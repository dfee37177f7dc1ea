/*
 * Covers the road network in a small test world: junctions that come and go with their roads,
 * headings and distances between nodes, places beside a road, outlines and prices. Most tests lay
 * a road on the line from West to East, 200 long, so expected positions can be read straight from
 * x. Roads are either drafted and built, which creates the junctions they need, or put into the
 * data directly with AddRoad. SetUp makes a new world for each test, and TearDown disposes of it.
 */
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Tests.Roads;

public sealed class NetworkTests
{
    private static readonly Vector3 West = new(200, 0, 300);
    private static readonly Vector3 East = new(400, 0, 300);

    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void AJunctionLivesAsLongAsItJoinsRoads([Values] bool removeTheNewRoad)
    {
        var old = _world.Build(_world.Draft(West, East, end: _world.Node(_world.AddFacility("Quarry", East))));
        var middle = RoadConnection.CreateFromRoadPosition(old, 0.5f);
        var added = _world.Build(_world.Draft(middle.WorldPosition, new(300, 0, 400), start: middle));
        var meeting = _world.Sandbox.Junctions.Find(junction => junction.RoadConnections.Count == 2)!;
        // One at the free western end, one in the middle and one at the far end of the new road.
        // The quarry's end is a facility node, not a junction.
        Assert.That(_world.Sandbox.Junctions, Has.Count.EqualTo(3));
        // The old road runs through the junction at its middle, while the new one starts there, at
        // milepost 0.
        Assert.That((meeting.GetMilepost(old), meeting.GetMilepost(added)), Is.EqualTo((old.RoadPositionToMilepost(0.5f), 0f)));

        (removeTheNewRoad ? added : old).Delete();

        var left = removeTheNewRoad ? old : added;
        Assert.That(_world.Sandbox.Roads, Is.EqualTo(new[] { left }));
        // Without the new road the meeting is just a point along the old one and goes away.
        // Without the old road it is still the end of the new one and has to stay.
        Assert.That(_world.Sandbox.Junctions.Contains(meeting), Is.EqualTo(!removeTheNewRoad));
        Assert.That(left.Nodes, Is.EquivalentTo(_world.Sandbox.DataChildNodeList.Where(node => node.RoadConnections.Count > 0)).And.Count.EqualTo(2));
        left.Delete();
        Assert.That(_world.Sandbox.Junctions, Is.Empty);
        // What remains is the quarry's node, which does not depend on roads.
        Assert.That(_world.Sandbox.DataChildNodeList, Has.Count.EqualTo(1));
    }

    /// <summary>Each road may lead to the junction or away from it.</summary>
    [Test]
    public void RoadsMeetTheSameWayWhicheverEndIsFirst([Values] bool oldStartsThere, [Values] bool newStartsThere)
    {
        var (farWest, here, farAway) = (_world.AddJunction(West), _world.AddJunction(East), new Vector3(300, 0, 370));
        var (west, meeting) = (_world.Node(farWest), _world.Node(here));
        var old = _world.Build(oldStartsThere ? _world.Draft(East, West, meeting, west) : _world.Draft(West, East, west, meeting));
        // Nodes[0] is where a road starts and Nodes[1] where it ends, so this is the old road's
        // connection at the meeting.
        var place = old.Nodes[oldStartsThere ? 0 : 1].RoadConnections[0];

        // The new road would leave at 35 degrees; 60 are wanted.
        var draft = newStartsThere ? _world.Draft(East, farAway, start: place) : _world.Draft(farAway, East, end: place);
        // A spline's direction points from start to end. It is turned round when the draft arrives
        // at the meeting, so that both cases measure the way out.
        var leaving = newStartsThere ? draft.Spline.GetDirection(0) : -draft.Spline.GetDirection(1);
        Assert.That(Vector3.SignedAngle(Vector3.Left, leaving, Vector3.Up), Is.InRange(60, 90));
        Assert.That(draft.IsAllowed, $"{draft.Status}");

        var added = _world.Build(draft);
        var end = _world.Sandbox.Junctions.Find(junction => junction.Position == farAway)!;
        var heading = end.GetHeadingTo(west)!.Value;
        Assert.That(heading.Road, Is.EqualTo(added));
        // The way leads over both roads, so their whole lengths add up; the last length point is
        // the total.
        Assert.That(heading.Distance, Is.EqualTo(old.RoadLengthPoints[^1] + added.RoadLengthPoints[^1]).Within(0.1));
        Assert.That(west.GetHeadingTo(end)!.Value.Distance, Is.EqualTo(heading.Distance).Within(0.1));
    }

    /// <summary>Houses and trees close the gap that a road leaves, at its towns and along the roads that it met.</summary>
    [Test]
    public void WhatStoodAroundARemovedRoadIsToldSo()
    {
        _world.AddJunction(West);
        _world.AddCity("Harbour", East);
        var (meeting, city) = (_world.Sandbox.Junctions[0], _world.Sandbox.Cities[0]);
        // Both roads meet in the west. The meeting thus outlives the removed road and must be
        // told, as must the city at its other end and the road that stays.
        var (gone, other) = (_world.Build(_world.Draft(West, East, meeting, city)), _world.Build(_world.Draft(West, new(200, 0, 400), meeting)));
        // The presenters are shared by the whole program. They are swapped just for Delete and put
        // back before the assertion, so a failed check cannot leave the witness behind.
        var (roads, cities) = (Presenters.Roads, Presenters.Cities);
        var witness = new Witness();
        (Presenters.Roads, Presenters.Cities) = (witness, witness);

        gone.Delete();

        (Presenters.Roads, Presenters.Cities) = (roads, cities);
        Assert.That(witness.Told, Is.EquivalentTo(new object[] { city, meeting, other }));
    }

    [Test]
    public void MilepostsAndPositionsConvert()
    {
        _world.AddRoad(West, new(260, 0, 380), new(320, 0, 220), East);
        var road = _world.Sandbox.Roads[0];
        var length = road.RoadPositionToMilepost(1);

        Assert.That(length, Is.EqualTo(road.Spline.Length).Within(0.5f));
        // Positions outside 0 to 1 and mileposts outside the road are held to its ends.
        Assert.That((road.RoadPositionToMilepost(-0.5f), road.RoadPositionToMilepost(2)), Is.EqualTo((0f, length)));
        Assert.That((road.MilepostToRoadPosition(-3), road.MilepostToRoadPosition(length + 3)), Is.EqualTo((0f, 1f)));
        for (var milepost = 0f; milepost < length; milepost += 7)
        {
            var position = road.MilepostToRoadPosition(milepost);
            Assert.That(road.RoadPositionToMilepost(position), Is.EqualTo(milepost).Within(0.01f));
            // The arguments go from the end backwards, and the length must still come out
            // positive.
            Assert.That(road.GetRoadLengthBetweenPoints(1, position), Is.EqualTo(length - milepost).Within(0.01f));
        }
    }

    [Test]
    public void TheOutlineFollowsBothEdges()
    {
        _world.AddRoad(West, new(260, 0, 380), new(320, 0, 220), East);
        var road = _world.Sandbox.Roads[0];
        var halfWidth = Parameters.GetMaxHalfRoadWidth() / 2;

        // The outline holds pairs of points: the right edge at even indices, the left edge at the
        // one after. Half-way between them lies the centre line.
        for (var i = 0; i < road.CollisionLines.Count; i += 2)
        {
            Vector3 right = road.CollisionLines[i].X0Y(), left = road.CollisionLines[i + 1].X0Y(), middle = (right + left) / 2;
            var position = road.GetClosestPoint(middle);
            Assert.That(Vector3.Distance(road.GetWorldPoint(position), middle), Is.LessThan(0.3f));
            // The sign matters too: the right edge must lie on the side that the normal points to.
            Assert.That(Vector3.Dot(right - middle, road.Spline.GetNormal(position)), Is.EqualTo(halfWidth).Within(0.01f));
        }
        Assert.That(road.CollisionLines, Has.Count.GreaterThan(20));
        // A straight line needs few points, however finely it is sampled.
        Assert.That(RoadHelpers.SimplifySpline(SplineHelpers.Reset(West, East, false), 50, 3, 4, 0), Has.Count.LessThan(10));
    }

    /// <summary>A bus stop may stand anywhere but within another one; a junction that takes more roads pulls the place to itself.</summary>
    [TestCase(250, 9.9f, 250f)]
    [TestCase(250, 10f, null)]
    [TestCase(293, 0f, 290f)]
    [TestCase(300.5f, 0f, 310f)]
    [TestCase(204, 0f, 206.4f)]
    [TestCase(199, 0f, null)]
    [TestCase(398, 3f, 395f)]
    public void ThingsFindAFreePlaceBesideARoad(float x, float aside, float? place)
    {
        var road = _world.AddRoad(West, new(300, 0, 300), East);
        // Milepost 100 is x = 300, as the road starts at x = 200.
        _world.Data.BusStops.Add(new() { ID = 7, Level = 1, Position = new(300, 0, 300), RoadConnections = { new() { Road = road, Milepost = 100 } } });
        _world.AddFacility("Quarry", West, (road, 0));
        _world.AddJunction(East, (road, 200));

        var found = _world.Sandbox.GetRoadSnap(null, new(x, 0, 300 + aside), 100);

        Assert.That(found?.WorldPosition.X, place is null ? Is.Null : Is.EqualTo(place).Within(0.2f));
    }

    /// <summary>
    /// The road is 4.5 long and is charged for 4. At level 1 that is 3 * 4 = 12 and at level 2 114
    /// * 4 = 456; half of it is refunded.
    /// </summary>
    [TestCase(1, 3, 6)]
    [TestCase(2, 114, 228)]
    public void AnAllianceChangesPrices(int level, int costOfKilometre, int refund)
    {
        Parameters.Current.AlliancePerks.Road.LevelInfos.Add(new() { UpgradeCost = 10, SellPrice = -20 });
        _world.AddRoad(West, new(202, 0, 300), new(204.5f, 0, 300));
        _world.Data.Roads[0].Level = level;
        var road = _world.Sandbox.Roads[0];
        Assert.That((road.PurchaseCoinCost, road.RefundValue), Is.EqualTo((costOfKilometre * 4, refund)));

        _world.Player.Alliance = new AllianceData { Perks = { Road = { Level = 1 } } };

        // The perk's -20 takes a fifth off the refund, with fractions dropped: 6 becomes 4 and 228
        // becomes 182.
        Assert.That(road.RefundValue, Is.EqualTo((int)(refund * 0.8)));
        // The upgrade costs the difference between the levels plus ten percent: (114 - 3) * 4 =
        // 444, which makes 488.4, cut to 488. Level 2 is the highest, so nothing is left to buy
        // and the price is 0.
        Assert.That((road.IsUpgradeable, road.UpgradeCoinCostToLvl(2)), Is.EqualTo(level == 1 ? (true, 488) : (false, 0)));
        // The tuple is evaluated from left to right, so Level is read after the attempt. It is 2
        // in both cases, but only a level 1 road got there by it.
        Assert.That((road.TryLevelUp(), road.Level), Is.EqualTo((level == 1, 2)));
    }

    /// <summary>
    /// Notes calls from both presenter interfaces in one list, so that something told twice would
    /// show up as a duplicate.
    /// </summary>
    private sealed class Witness : IRoadPresenter, ICityPresenter
    {
        public List<object> Told { get; } = [];

        void IRoadPresenter.SurroundingsChanged(RoadData road, bool animate) => Told.Add(road);
        void IRoadPresenter.JunctionChanged(RoadJunctionData junction) => Told.Add(junction);
        void ICityPresenter.RoadsChanged(CityData city) => Told.Add(city);
    }
}
