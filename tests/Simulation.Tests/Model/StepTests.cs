using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Tests.Model;

public sealed class StepTests
{
    [Test]
    public void AFaultInOnePlaceStopsNobodyElseAndIsReportedSixTimes()
    {
        using var world = new TestWorld();
        var (inside, elsewhere) = (world.AddFacility("Quarry", new(100, 0, 200)), world.AddFacility("Quarry", new(10, 0, 20)));
        var (quarry, outside) = (world.Facility(inside), world.Facility(elsewhere));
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
        _ = world.Sandbox;
        var ran = new List<Timestamp>();
        for (var i = 0; i < 250; i++) TimedEventManager.Client.Enqueue(new Reminder(TestWorld.Start, ran));

        var runs = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            Timekeeper.PhysicsTick();
            runs.Add(ran.Count);
        }

        Assert.That(Timekeeper.CurrentPhysicsStamp, Is.EqualTo(TestWorld.Start + QelTimespan.FromMilliseconds(600)));
        Assert.That(runs, Is.EqualTo(new[] { 100, 200, 250 }));
        Assert.That(world.TakeErrors(), Has.Length.EqualTo(2).And.All.Contains("max event count per tick"));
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
        world.Player.Fuel = 100;
        world.Step(100);

        var before = GC.GetAllocatedBytesForCurrentThread();
        world.Step(1000);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    private sealed class Reminder(Timestamp trigger, List<Timestamp> ran) : TimedEvent(trigger)
    {
        public override void Run(TimedEventManager manager) => ran.Add(Trigger);
    }
}
