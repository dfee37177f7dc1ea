using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.Vehicles;

public sealed class BusyTownTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>The client starts from the server's world of this moment. From then on each of them drives all vehicles by itself.</summary>
    [Test]
    public void AMirrorThatStartsInTheMiddleStaysTheSame()
    {
        BusyTown.Build(_world, vehicles: 100);
        _world.Step(777);
        var mirror = new SandboxData(JSON.From<SandboxData.Serialized>(Write(_world.Sandbox))!,
            new PlayerData(new() { ID = "TESTER" }, isClient: false), false);

        for (var minute = 1; minute <= 10; minute++)
        {
            for (var i = 0; i < 300; i++)
            {
                _world.Step();
                mirror.PhysicsTick(Timekeeper.StepInterval);
            }
            Assert.That(Write(mirror), Is.EqualTo(Write(_world.Sandbox)), $"after {minute} minutes");
        }
        Assert.That(_world.Sandbox.VehicleList.Count(vehicle => vehicle.OnTheRoad), Is.GreaterThan(50));
        Assert.That(_world.Sandbox.GasStations.Sum(station => station.GetStoredFuelCount()), Is.LessThan(9_999_500));
    }

    [Test]
    public void ManyVehiclesTakeLittleTimeAndMakeNoGarbage()
    {
        BusyTown.Build(_world, vehicles: 300);
        _world.Step(1000);
        Assert.That((_world.Sandbox.DataChildNodeList.Count, _world.Sandbox.GetVehicleCountOnRoad()), Is.EqualTo((200, 300)));

        var garbage = GC.GetAllocatedBytesForCurrentThread();
        _world.Step(500);
        // Now and then a road holds more vehicles than ever before, and its list grows.
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - garbage, Is.LessThan(2000));

        // In time of the processor: other programs take none of that. The compiler does, now and then.
        var fastest = Enumerable.Range(0, 20).Min(_ =>
        {
            var start = Environment.CpuUsage.TotalTime;
            _world.Step(50);
            return (Environment.CpuUsage.TotalTime - start).TotalMilliseconds / 50;
        });
        TestContext.Out.WriteLine($"{fastest:F2} ms for a step");
        Assert.That(fastest, Is.LessThan(1));
    }

    private static string Write(SandboxData world) => JSON.To(new SandboxData.Serialized(world));
}
