/*
 * Tests how a lorry passes from one road to the next at a crossing. Drive builds a world with two
 * roads, each laid in either direction, sends a loaded lorry across and records a Step for each
 * tick. The first test takes the run with both roads laid along the way as its measure and
 * compares the other three directions with it. The second stops a lorry in the middle of a lane
 * change and watches which lane it settles in.
 */
using Simulation.Model;

namespace Simulation.Tests.Vehicles;

/// <summary>Roads remember where their builder began; whoever drives on them must not notice.</summary>
public sealed class JunctionTests
{
    private static readonly Vector3 Crossing = new(400, 0, 300);

    /// <summary>To the right it cuts the corner by a quarter of the road's width.</summary>
    [TestCase(200, 90, 1)]
    [TestCase(400, -90, 0)]
    public void AVehicleTurnsTheSameWayWhicheverWayTheRoadsWereBuilt(float endZ, float turn, float cut)
    {
        // Both roads are laid in the direction of travel here; the other runs are measured against
        // this one.
        var expected = Drive(endZ, false, false);
        Assert.That(expected.Where(step => step.Turn != 0), Is.Not.Empty.And.All.Matches<Step>(step =>
            Math.Abs(step.Turn - turn) < 0.1f && Math.Abs(Vector3.Distance(step.Aim, Crossing) - cut) < 0.05f));
        // The movement between two steps, measured along the direction of the vehicle, must not be
        // negative, nor more than 4.1 in one step.
        for (var i = 1; i < expected.Count; i++)
            Assert.That(Vector3.Dot(expected[i].Position - expected[i - 1].Position, expected[i].Direction),
                Is.InRange(0, 4.1), "it neither jumps nor turns back");

        foreach (var (firstIsTurned, secondIsTurned) in new[] { (true, false), (false, true), (true, true) })
            Assert.That(Drive(endZ, firstIsTurned, secondIsTurned), Is.EqualTo(expected).Using<Step>(AreAlike), $"{firstIsTurned} {secondIsTurned}");
    }

    /// <summary>The vehicle came to the crossing while it changed lanes.</summary>
    [TestCase(0.4f, 0)]
    [TestCase(0.7f, 1)]
    public void AVehicleEndsUpInTheNearerLane(float lane, int expected)
    {
        using var world = new TestWorld();
        var first = world.AddRoad(new(200, 0, 300), new(300, 0, 300), Crossing);
        var second = world.AddRoad(Crossing, new(500, 0, 300), new(600, 0, 300));
        world.AddJunction(Crossing, (first, 200), (second, 0));
        var quarry = world.AddFacility("Quarry", new(200, 0, 300), (first, 0));
        var toolmaker = world.AddFacility("Toolmaker", new(600, 0, 300), (second, 200));
        var lorry = world.Vehicle(world.AddVehicle());
        world.Facility(quarry).Storage[TestWorld.Cargo("Iron")] = 100;
        lorry.ChangeRoute(new() { Path = [quarry, toolmaker], TransportableType = "Iron" });
        while (lorry.CargoCount == 0) world.Step();

        // The lane is set before the switch, so the switch finds the vehicle between two lanes:
        // 0.4 is nearer to 0, and 0.7 nearer to 1.
        lorry.CurrentLane = lane;
        lorry.SwitchSegment(lorry.Route!.Destination, lorry.NodeAtTargetPosition!.GetHeadingTo(lorry.Route.Destination)!.Value);

        List<float> lanes = [];
        for (var i = 0; i < 6; i++)
        {
            lorry.LaneBehaviour(Timekeeper.StepInterval);
            lanes.Add(lorry.CurrentLane);
        }
        // Equal neighbours count as ordered, so the lane may arrive early and stay, but it must
        // not swing back. After six steps it has to be exactly there, with no sideways speed left.
        Assert.That(lanes, expected == 0 ? Is.Ordered.Descending : Is.Ordered.Ascending);
        Assert.That((lanes[^1], lorry.LaneMovingSpeed), Is.EqualTo(((float)expected, 0f)));
    }

    /// <summary>From a quarry in the west to a toolmaker north or south of the crossing.</summary>
    private static List<Step> Drive(float endZ, bool firstIsTurned, bool secondIsTurned)
    {
        using var world = new TestWorld();
        Vector3 start = new(200, 0, 300), end = new(400, 0, endZ);
        var first = AddRoad(world, start, Crossing, firstIsTurned);
        var second = AddRoad(world, Crossing, end, secondIsTurned);
        // Mileposts count from a road's first point. The first road is 200 long and the second
        // 100, so turning a road changes milepost m into its length less m: the crossing moves
        // from 200 to 0 on the first and from 0 to 100 on the second.
        world.AddJunction(Crossing, (first, firstIsTurned ? 0 : 200), (second, secondIsTurned ? 100 : 0));
        var quarry = world.AddFacility("Quarry", start, (first, firstIsTurned ? 200 : 0));
        var toolmaker = world.AddFacility("Toolmaker", end, (second, secondIsTurned ? 0 : 100));
        var lorry = world.Vehicle(world.AddVehicle());
        world.Facility(quarry).Storage[TestWorld.Cargo("Iron")] = 100;
        lorry.ChangeRoute(new() { Path = [quarry, toolmaker], TransportableType = "Iron" });

        List<Step> steps = [];
        // Steps count only with cargo aboard, so the loading is left out. The run ends once the
        // loaded lorry is at a facility.
        while (lorry.CargoCount == 0 || lorry.FacilityTheVehicleIsOnRightNow is null)
        {
            world.Step();
            if (lorry.CargoCount > 0)
                steps.Add(new(lorry.Position, lorry.Direction, lorry.CurrentRoad!.GetWorldPoint(lorry.TargetRoadPosition), lorry.TurnAngle));
        }
        return steps;
    }

    /// <summary>
    /// The middle point is the same both ways, so only the order of the points differs. The caller
    /// has to mirror the mileposts itself.
    /// </summary>
    private static int AddRoad(TestWorld world, Vector3 from, Vector3 to, bool turned) =>
        turned ? world.AddRoad(to, (from + to) / 2, from) : world.AddRoad(from, (from + to) / 2, to);

    private static bool AreAlike(Step a, Step b) =>
        Vector3.Distance(a.Position, b.Position) < 0.05f && Vector3.Distance(a.Direction, b.Direction) < 0.01f
            && Vector3.Distance(a.Aim, b.Aim) < 0.05f && Math.Abs(a.Turn - b.Turn) < 0.1f;

    private readonly record struct Step(Vector3 Position, Vector3 Direction, Vector3 Aim, float Turn);
}
