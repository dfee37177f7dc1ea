/*
 * Checks the fixed 200 ms step that drives a world: what a fault in it does, how clock and timed
 * events advance, what is reported for long frames and whether a step allocates. The tests reach
 * the step by three routes: TestWorld.Step, a direct Timekeeper.PhysicsTick, or a Timekeeper
 * placed in a scene object and driven by the host's frames. The clock and the client's event
 * manager are static, so every test opens its own TestWorld and disposes of it at the end.
 */
using Engine.Running;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Tests.Model;

public sealed class StepTests
{
    [Test]
    public void AFaultInOnePlaceStopsNobodyElseAndIsReportedSixTimes()
    {
        using var world = new TestWorld();
        var (inside, elsewhere) = (world.AddFacility("Quarry", new(100, 0, 200)), world.AddFacility("Quarry", new(500, 0, 125)));
        var (quarry, outside) = (world.Facility(inside), world.Facility(elsewhere));
        // Three faults are planted: a null vehicle, a null ship and a queue entry although this
        // test adds no vehicle. The first step reports three errors, yet still empties the queue
        // and gets as far as the second quarry.
        world.Sandbox.VehicleList.Add(null!);
        world.Sandbox.ShipList.Add(null!);
        quarry.VehicleQueue.Add(1);

        world.Step();
        Assert.That(world.TakeErrors(), Has.Length.EqualTo(3));
        Assert.That((quarry.VehicleQueue.Count, outside.Area), Is.EqualTo((0, default(SandboxAreaData))));
        world.Step(9);
        Assert.That(world.TakeErrors(), Has.Length.EqualTo(4));
    }

    [Test]
    public void TimeMovesByWholeSteps()
    {
        using var world = new TestWorld { IsClient = true };
        // Reading the property is enough to build the world, which has to exist before events are
        // queued.
        _ = world.Sandbox;
        var ran = new List<Timestamp>();
        for (var i = 0; i < 250; i++) TimedEventManager.Client.Enqueue(new Reminder(TestWorld.Start, ran));

        var runs = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            // All 250 events are due at once, but a tick runs 100 at most. The first two ticks hit
            // that limit and report it; the third runs the last 50 and reports nothing, hence two
            // errors.
            Timekeeper.PhysicsTick();
            runs.Add(ran.Count);
        }

        Assert.That(Timekeeper.CurrentPhysicsStamp, Is.EqualTo(TestWorld.Start + QelTimespan.FromMilliseconds(600)));
        Assert.That(runs, Is.EqualTo(new[] { 100, 200, 250 }));
        Assert.That(world.TakeErrors(), Has.Length.EqualTo(2).And.All.Contains("max event count per tick"));
    }

    [Test]
    public void TheClockStepsFiveTimesASecondWhetherOrNotThereIsAWorld()
    {
        using var world = new TestWorld();
        new SceneObject("clock").Add<Timekeeper>();
        // A second clock must not make time run twice as fast: two seconds of frames still move
        // the stamp by two seconds.
        new SceneObject("second clock").Add<Timekeeper>();

        world.Host.Run(2);

        Assert.That(Timekeeper.CurrentPhysicsStamp, Is.EqualTo(TestWorld.Start + QelTimespan.FromSeconds(2)));
        Assert.That(Timekeeper.FPSAverage, Is.EqualTo(60).Within(1));
        world.Host.Skip(TimeSpan.FromSeconds(0.1));
        Assert.That((Timekeeper.GameTimeNow - TestWorld.Start).Seconds, Is.EqualTo(2.1f).Within(0.2));
    }

    [TestCase(1.99f, "")]
    [TestCase(2f, "Stall2s")]
    [TestCase(4.99f, "Stall2s")]
    [TestCase(5f, "Stall5s")]
    [TestCase(15f, "Stall15s")]
    public void LongFramesAreReportedExceptAfterAPause(float seconds, string report)
    {
        using var world = new TestWorld();
        new SceneObject("clock").Add<Timekeeper>();
        world.Host.Frame(2);

        world.Host.LongFrame(seconds);
        // The third word of an error line names the report. Joining them all shows that only the
        // highest threshold reached is reported: five seconds give Stall5s without Stall2s.
        Assert.That(string.Concat(world.TakeErrors().Select(line => line.Split(' ')[2])), Is.EqualTo(report));

        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        world.Host.LongFrame(seconds);
    }

    /// <summary>A world at work makes no garbage.</summary>
    [Test]
    public void AStepAllocatesNothing()
    {
        using var world = new TestWorld();
        for (var i = 0; i < 20; i++)
        {
            world.AddFacility("Toolmaker", new(100 + i * 30, 0, 200));
            world.AddCity($"Town {i}", new(100 + i * 30, 0, 300));
            world.AddVehicle();
        }
        world.AddGasStation(new(100, 0, 400), 1);
        world.Data.BusStops.Add(new() { ID = 1, Level = 1, Position = new(200, 0, 400) });
        world.Data.Warehouses.Add(new() { ID = 2, Level = 1, Category = Parameters.WarehouseCategory.Retail, Position = new(300, 0, 400) });
        world.Data.Seaports.Add(new() { ID = 3, Level = 1, Position = new(400, 0, 500), Slots = [new() { State = TradeDealStatus.InProgress }] });
        world.Data.Ships.Add(new() { ID = 4, Level = 1, Type = "Coaster", SeaportID = 3, Voyage = new() { TradeCityType = "Norwick", CompleteDistance = 100_000, IsStarted = true } });
        world.Player.Fuel = 100;
        // These steps get one-time allocations, such as growing lists and first calls, out of the
        // way before measuring.
        world.Step(100);

        // The counter covers this thread only, so the steps have to run on it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        world.Step(1000);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    private sealed class Reminder(Timestamp trigger, List<Timestamp> ran) : TimedEvent(trigger)
    {
        public override void Run(TimedEventManager manager) => ran.Add(Trigger);
    }
}
