/*
 * Builds the start world for a test in a fixed order: assets first, then the parameters read from
 * them, then the player, then the world that needs both. Much of this lives in statics, so an
 * instance must be disposed before the next test builds its own.
 */
using Engine.Running;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Client.Tests.Country;

/// <summary>The real start world, as the player's side holds it.</summary>
public sealed class Quillow : IDisposable
{
    private static Parameters? _parameters; // reading them takes longer than most tests

    private readonly AssetFolder _assets = AssetFolder.Find()!;

    public Quillow(int level = 60)
    {
        Resources.Sources.Add(_assets);
        // The parameters are read once and shared by later instances, so a test that changed them
        // would affect those that follow.
        Parameters.Current = _parameters ??= Parameters.GetFromJsonAsset();
        Player = new(new() { ID = "TESTER", Level = level }, isClient: true);
        World = new(Parameters.GetSandboxBootstrap()!, Player, isClient: true);
    }

    public TestHost Host { get; } = new();
    public PlayerData Player { get; }
    public SandboxData World { get; }

    public void Dispose()
    {
        (SandboxData.Client, PlayerData.Client) = (null, null);
        Parameters.Current = null!;
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Host.Dispose();
    }
}
