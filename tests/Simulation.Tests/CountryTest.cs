using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests;

/// <summary>A test in the game's own country, with a player of the last level. It fails on a logged error.</summary>
public abstract class CountryTest
{
    private GameFiles _files = null!;

    protected SandboxData World { get; private set; } = null!;

    [SetUp]
    public void SetUp()
    {
        _files = new();
        Parameters.Current = Parameters.GetFromJsonAsset();
        Timekeeper.ResetAndStartPhysicsFrom(TestWorld.Start, isClient: true);
        var player = new PlayerData(new() { Level = Parameters.Current.PlayerLevelInfos.Count }, isClient: false);
        World = new(Parameters.GetSandboxBootstrap()!, player, isClient: false);
    }

    [TearDown]
    public void TearDown()
    {
        _files.Dispose();
        Assert.That(_files.Errors, Is.Empty);
    }
}
