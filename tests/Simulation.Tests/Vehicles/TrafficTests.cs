/*
 * Puts lorries on one straight road, 600 long, and checks how they overtake, how fast they may go,
 * how they queue at the quarry and how a new route frees a waiting one. SetUp prepares the map and
 * one route, and Send creates a lorry on it. The tests then adjust Parameters, the sandbox or the
 * lorry and move time on, by steps or by setting the clock.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

/// <summary>A straight road from a quarry to a toolmaker.</summary>
public sealed class TrafficTests
{
    private TestWorld _world = null!;
    private RouteData.Serialized _route = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new();
        var road = _world.AddRoad(new(100, 0, 300), new(400, 0, 300), new(700, 0, 300));
        var quarry = _world.AddFacility("Quarry", new(100, 0, 300), (road, 0));
        var toolmaker = _world.AddFacility("Toolmaker", new(700, 0, 300), (road, 600));
        _world.Data.Facilities[0].Storage["Iron"] = 1000;
        _route = new() { Path = [quarry, toolmaker], TransportableType = "Iron" };
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>An empty tank halves the speed of the one in front.</summary>
    [TestCase(1, true)]
    [TestCase(0, false)]
    public void WhoeverIsFasterOvertakesWhereThereIsALane(int lanes, bool overtakes)
    {
        Parameters.Current.RoadLevelInfos[0].lanes = lanes;
        var (slow, fast) = (Send(), Send());
        while (slow.RoadPosition < 0.2f) _world.Step();
        // The quarry loads one lorry at a time, so this one left first and is ahead, 120 of 600
        // along the road, when its tank empties.
        slow.Fuel = 0;

        var (lanesUsed, gap) = (new HashSet<float>(), float.PositiveInfinity);
        while (slow.FacilityTheVehicleIsOnRightNow is null && fast.FacilityTheVehicleIsOnRightNow is null)
        {
            _world.Step();
            // A lane change passes through fractions, so the lane is rounded: overtaking gives two
            // lanes, staying behind gives one.
            lanesUsed.Add(MathF.Round(fast.CurrentLane));
            gap = MathF.Min(gap, slow.Position.X - fast.Position.X);
        }

        Assert.That(fast.FacilityTheVehicleIsOnRightNow is not null, Is.EqualTo(overtakes));
        Assert.That((lanesUsed.Count, fast.CurrentLane, fast.LaneMovingSpeed), Is.EqualTo((overtakes ? 2 : 1, 0f, 0f)));
        // X grows towards the toolmaker, so a negative gap means that the fast lorry was in front
        // at some step. Without a lane it closes up to between 5 and 10 and stays behind.
        Assert.That(gap, overtakes ? Is.Negative : Is.InRange(5, 10));
    }

    [TestCase("", 0, 20)]
    [TestCase("dry", 0, 10)]
    [TestCase("slow road", 0, 8)]
    [TestCase("slow road, ignored", 0, 20)]
    [TestCase("booster", 0, 40)]
    [TestCase("faster simulation", 0, 40)]
    [TestCase("alliance", 0, 25)]
    [TestCase("booster, ran out", 5, 20)]
    public void TheTopSpeedDependsOn(string what, int secondsLater, float speed)
    {
        Parameters.Current.AllianceBoosters.Road.LevelInfos.Add(new() { Speed = 25 });
        if (what.Contains("slow road")) Parameters.Current.RoadLevelInfos[0].maxSpeed = 20;
        Parameters.Current.VehicleInfos["Lorry"].IgnoreSpeedLimit = what.Contains("ignored");
        var lorry = Send();
        if (what == "dry") lorry.Fuel = 0;
        if (what == "faster simulation") _world.Sandbox.FasterSimulation = true;
        if (what.Contains("booster")) _world.Sandbox.Roads[0].SpeedBoosterEnd = TestWorld.Start + QelTimespan.FromSeconds(5);
        if (what == "alliance") _world.Player.Alliance = new() { Boosters = { Road = { Level = 1, End = TestWorld.Start + QelTimespan.FromSeconds(5) } } };
        // Five seconds later is the very moment at which the booster ends, and it no longer counts
        // then.
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromSeconds(secondsLater);

        Assert.That(lorry.GetNewSpeedWithDelta(100), Is.EqualTo(speed).Within(0.001));
        // From a standstill, 0.2 seconds give a speed of 1, so the lorry gains 5 a second. The
        // call before reached the top speed, yet this one starts from zero again: the method
        // computes a speed without storing it.
        Assert.That(lorry.GetNewSpeedWithDelta(0.2f), Is.EqualTo(1).Within(0.001), "it has to get there first");
    }

    [Test]
    public void PlatformsServeOneAfterTheOther()
    {
        var lorries = new[] { Send(), Send(), Send() };
        var quarry = _world.Facility(_route.Path[0]);
        _world.Step();
        _world.Step();
        Assert.That((quarry.VehicleLoadingUnloadingIDs.Count, quarry.VehicleQueue.Count), Is.EqualTo((1, 2)));

        var started = new List<int>();
        for (var step = 1; started.Count < 3; step++)
        {
            _world.Step();
            // Looks only at the next lorry in the order of sending, so the test fails if they are
            // served out of turn.
            if (lorries[started.Count].CargoCount > 0) started.Add(step);
        }
        Assert.That((started[1] - started[0], started[2] - started[1]), Is.EqualTo((10, 10)));
    }

    /// <summary>The vehicle had stopped at a place that it has no business at any more.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void ANewRouteSendsAWaitingVehicleOn(bool staysWithTheQuarry)
    {
        var lorry = Send();
        _world.Step(3);
        var (quarry, toolmaker) = (_world.Facility(_route.Path[0]), _world.Facility(_route.Path[1]));
        Assert.That(quarry.VehicleLoadingUnloadingIDs, Is.EqualTo(new[] { lorry.ID }));

        toolmaker.Storage[TestWorld.Cargo("Tool")] = 10;
        lorry.ChangeRoute(new() { Path = staysWithTheQuarry ? _route.Path : [toolmaker.ID, quarry.ID], TransportableType = staysWithTheQuarry ? "Iron" : "Tool" });
        // Even a route equal to the old one takes the lorry off the platform and back to the road,
        // from where it comes in again to load.
        Assert.That((quarry.VehicleQueue.Count, quarry.VehicleLoadingUnloadingIDs.Count, lorry.CurrentRoad), Is.EqualTo((0, 0, _world.Sandbox.Roads[0])));
        for (var i = 0; i < 300 && lorry.CargoCount == 0; i++) _world.Step();

        Assert.That((lorry.CargoCount, lorry.RoadPosition < 0.5f), Is.EqualTo((10, staysWithTheQuarry)));
        // An equal route is found and used again; a different one is added behind the old, which
        // stays without vehicles.
        Assert.That(_world.Sandbox.Routes.Select(route => route.Vehicles.Count), Is.EqualTo(staysWithTheQuarry ? new[] { 1 } : new[] { 0, 1 }));
    }

    private VehicleData Send() => VehicleData.Create(_world.Sandbox, _world.Sandbox.AllocateUniqueNodeID(), "Lorry", "", 1, _route, false);
}
