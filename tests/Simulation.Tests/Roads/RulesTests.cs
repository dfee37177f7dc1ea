/*
 * Checks the status, ends and knots of a RoadDraft once its rules have run. SetUp fills a
 * TestWorld with a road between a junction and a quarry, and with a toolmaker that no road
 * reaches. The tests take their drafts from TestWorld.Draft, which validates once; a test that
 * moves a knot afterwards has to call Validate again before it reads the result. FindTarget turns
 * bare coordinates into the place or road that an end sticks to.
 */
using Simulation.Collision;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Simulation.Tests.Roads;

/// <summary>
/// An old road runs from a junction in the west to a quarry in the east; a toolmaker without a road stands in the north.
/// </summary>
public sealed class RulesTests
{
    private static readonly Vector3 West = new(200, 0, 300);
    private static readonly Vector3 East = new(400, 0, 300);
    private static readonly Vector3 North = new(300, 0, 400);

    private TestWorld _world = null!;
    private FacilityData _toolmaker = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new();
        // The road is 200 long, from x = 200 to x = 400, so mileposts 0 and 200 below are its two
        // ends.
        var road = _world.AddRoad(West, new(300, 0, 300), East);
        _world.AddJunction(West, (road, 0));
        _world.AddFacility("Quarry", East, (road, 200));
        // Facility is the first call that uses Sandbox, which is then built from the data, so it
        // comes after the road, the junction and the quarry are added.
        _toolmaker = _world.Facility(_world.AddFacility("Toolmaker", North));
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>The first problem hides those that later rules would find.</summary>
    [TestCase(600, 600, 605, 600, BuildStatus.TooShort)]
    [TestCase(600, 600, 700, 600, BuildStatus.NoConnection)]
    [TestCase(300, 300, 300, 250, BuildStatus.ConnectionMissOther)]
    [TestCase(300, 250, 300, 300, BuildStatus.ConnectionMissOther)]
    [TestCase(300, 300, 300, 400, BuildStatus.None)]
    [TestCase(200, 300, 300, 400, BuildStatus.None)]
    [TestCase(300, 250, 400, 300, BuildStatus.ConnectionsExceeded)]
    [TestCase(400, 300, 300, 400, BuildStatus.ConnectionsExceeded)]
    [TestCase(250, 300, 350, 300, BuildStatus.ConnectionSameRoad)]
    [TestCase(200, 300, 350, 300, BuildStatus.ConnectionSameRoad)]
    [TestCase(300, 400, 320, 250, BuildStatus.ConnectionMissOther | BuildStatus.CollisionSomething | BuildStatus.CollisionAnotherRoad)]
    [TestCase(300, 300, 300, 500, BuildStatus.ConnectionMissOther | BuildStatus.CollisionSomething)]
    public void RulesAreAskedInOrder(float fromX, float fromZ, float toX, float toZ, BuildStatus status)
    {
        Vector3 from = new(fromX, 0, fromZ), to = new(toX, 0, toZ);
        // The coordinates choose the targets: (200, 300) is the junction, (400, 300) the quarry,
        // (300, 400) the toolmaker and (300, 300) the bare middle of the road. A point such as
        // (600, 600) finds nothing and leaves that end free.
        var draft = _world.Draft(from, to, FindTarget(from), FindTarget(to));

        Assert.That(draft.Status, Is.EqualTo(status));
        // The pattern compares the whole value, so ConnectionMissOther joined with a collision
        // flag is not allowed, while ConnectionMissOther alone is.
        Assert.That(draft.IsAllowed, Is.EqualTo(status is BuildStatus.None or BuildStatus.ConnectionMissOther));
        Assert.That(draft.Collisions.ContainsValue(ColliderDataLayer.Roads), Is.EqualTo(status.HasFlag(BuildStatus.CollisionAnotherRoad)));
    }

    /// <summary>
    /// Just the start has a target here, so ConnectionMissOther is the result of an unmoved middle.
    /// The last case reports ControlPointsTooClose without it, because an earlier problem hides the
    /// later ones.
    /// </summary>
    [TestCase(0, 0, BuildStatus.ConnectionMissOther)]
    [TestCase(25, 10, BuildStatus.ConnectionMissOther)]
    [TestCase(5, 70, BuildStatus.ConnectionMissOther | BuildStatus.SelfOverlap)]
    [TestCase(0, -45, BuildStatus.ControlPointsTooClose)]
    public void TheMiddleCanBeMovedWithinReason(float aside, float ahead, BuildStatus status)
    {
        var draft = _world.Draft(North, new(300, 0, 500), _toolmaker);
        // A long draft has five knots, so index 2 is the middle one. The road runs along Z: aside
        // moves the knot across it, ahead along it.
        draft.Spline.Knots[2] += new Vector3(aside, 0, ahead);
        (draft.MoveIndex, draft.MovedMiddlePoint) = (2, true);
        draft.Validate();
        Assert.That(draft.Status, Is.EqualTo(status));
    }

    [Test]
    public void ABuildingTurnsItsBackToTheRoad([Values] bool isStart)
    {
        var far = new Vector3(300, 0, 500);
        var draft = isStart ? _world.Draft(North, far, start: _toolmaker) : _world.Draft(far, North, end: _toolmaker);
        var (end, knot) = isStart ? (draft.Start, draft.Spline.Knots[0]) : (draft.End, draft.Spline.Knots[^1]);

        Assert.That(end.Rotation * Vector3.Forward, Is.EqualTo(Vector3.Back).Using<Vector3>((a, b) => a == b));
        // The road starts 5 from the building's centre, on the side of the far end, whichever end
        // the building is at.
        Assert.That(knot, Is.EqualTo(North + new Vector3(0, 0, 5)).Using<Vector3>((a, b) => a == b));
        // Validation turns the draft's end and leaves the building itself as it was.
        Assert.That(_toolmaker.Rotation, Is.EqualTo(Quaternion.Identity));
    }

    /// <summary>The finger keeps hold of the end when the helpers come and go.</summary>
    [Test]
    public void ARoadHasHelpersWhileItIsLong()
    {
        // The ends are 8 apart, which is below the minimum length of 10 in TestConfiguration, and
        // the draft has no helpers.
        var draft = _world.Draft(North, new(300, 0, 408), _toolmaker);
        Assert.That((draft.Spline.Knots.Count, draft.Status), Is.EqualTo((3, BuildStatus.TooShort)));

        (draft.MoveIndex, draft.Spline.Knots[2]) = (2, new(380, 0, 400));
        draft.Validate();
        // The last knot moves from index 2 to 4 when two helpers are put in, and MoveIndex has to
        // follow it.
        Assert.That((draft.Spline.Knots.Count, draft.MoveIndex), Is.EqualTo((5, 4)));

        (draft.MovedMiddlePoint, draft.Spline.Knots[2], draft.Spline.Knots[4]) = (true, new(304, 0, 400), new(308, 0, 400));
        draft.Validate();   // the helpers follow the knots that the player moved
        draft.Validate();
        // Without helpers the end is knot 2 again, and there is no middle point left that could
        // count as moved.
        Assert.That((draft.Spline.Knots.Count, draft.MoveIndex, draft.MovedMiddlePoint), Is.EqualTo((3, 2, false)));
    }

    /// <summary>
    /// Places are searched before roads because the junction and the quarry lie exactly on the
    /// road's ends, where a road would be found too. The result is null if neither search finds
    /// something.
    /// </summary>
    private IRoadSnapTarget? FindTarget(Vector3 place) =>
        _world.Sandbox.DataChildNodeList.Find(node => node.Position == place) ?? (IRoadSnapTarget?)RoadHelpers.RoadSnapping(_world.Sandbox, null, place, 1);
}
