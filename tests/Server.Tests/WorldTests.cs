/*
 * Steps a World directly, without a server, and checks that an exception in one of its timed
 * events is logged and doesn't stop its clock. Open provides a test host and the game's assets,
 * which the sandbox's parameters come from, and Close takes these shared static things away again.
 */
using Engine.Logs;
using Engine.Running;
using Engine.Storage;
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;

namespace Server.Tests;

public sealed class WorldTests
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private TestHost _host = null!;

    [SetUp]
    public void Open()
    {
        _host = new();
        Resources.Sources.Add(_assets);
    }

    [TearDown]
    public void Close()
    {
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        _host.Dispose();
    }

    /// <summary>All worlds share a thread, so one that fails must not keep the others from going on.</summary>
    [Test]
    public void AFaultEndsOnlyTheStepOfItsWorld()
    {
        var world = new World(SampleCompany.ID, new() { Player = new() { ID = SampleCompany.ID }, Sandbox = Parameters.GetSandboxBootstrap() }, SampleCompany.Now, new());
        // The event is due at the very moment at which the world starts.
        world.Sandbox.TimedEvents.Add(new Accident(world.Sandbox));
        // Lines from the setup are thrown away, so that the count below covers the steps alone.
        _host.TakeLines();

        for (var i = 0; i < 10; i++) world.Step();

        // Ten steps must move the stamp by ten intervals, the failed one included.
        Assert.That(world.Stamp, Is.EqualTo(SampleCompany.Now + Timekeeper.StepInterval * 10));
        // One exception in ten steps also means that the failed event isn't run again.
        Assert.That(_host.TakeLines().Count(line => line.Type == LogType.Exception), Is.EqualTo(1));
    }

    private sealed class Accident(SandboxData sandbox) : SandboxTimedEvent(sandbox, SampleCompany.Now)
    {
        public override void RunEvent() => throw new InvalidOperationException("an accident");
    }
}
