using Simulation.Model;
using Simulation.Players;

namespace Server.Tests;

/// <summary>Each test plays the sample company on both ends.</summary>
public abstract class DuetTest
{
    protected Duet Duet { get; private set; } = null!;

    protected static SandboxData World => HeadlessClient.World;

    /// <summary>The record as it is now: a purchase or a fresh start brings another.</summary>
    protected static PlayerData Company => World.Player!;

    [SetUp]
    public void BeginDuet() => Duet = new();

    [TearDown]
    public void EndDuet() => Duet.Dispose();

    /// <summary>Returns the types that came back.</summary>
    protected string Agree()
    {
        var answers = Duet.Deliver();
        Assert.That(Duet.TakeComplaints(), Is.Empty);
        Assert.That(Duet.FindDifferences(), Is.Empty);
        return answers;
    }

    protected void Sleep(QelTimespan time)
    {
        Duet.Leap(time);
        Duet.Step(1);
        Agree();
    }

    /// <summary>Server and client both, so that only what was saved is left.</summary>
    protected void Restart(QelTimespan away = default)
    {
        Duet.BeginAnew(away);
        Agree();
    }
}
