/*
 * Starts the real client against a local server port and lets a test wait for its progress through
 * Until. The game keeps its world, player, parameters and server address in static members, so
 * only one client can live at a time, and Dispose has to clear them before the next is made.
 */
using Client.Connection;
using Client.Startup;
using Engine.Application;
using Engine.Pictures;
using Engine.Running;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Server.Tests;

/// <summary>The whole game as the player starts it, without a window, on a server of the test's.</summary>
public sealed class HeadlessClient : IResourceSource, IDisposable
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;

    public HeadlessClient(int port)
    {
        // Sources, clock and address must be in place before the first scene opens, as that starts
        // the game.
        Resources.Sources.AddRange([_assets, this]);
        Host.UtcNow = DateTime.UtcNow;
        (App.Server, App.ServerPort) = ("127.0.0.1", port);
        UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
        GameScenes.HasLand = false;
        FirstScene.Open();
    }

    public TestHost Host { get; } = new();

    public static SandboxData World => SandboxData.Client!;
    /// <summary>
    /// Loading may be done while the link is down, so both are asked.
    /// </summary>
    public static bool IsPlaying => GameLoader.State == GameLoader.LoadingState.Loaded && SimulatorClientProtocol.Instance is { State: ConnectionState.Go };

    public void Until(Func<bool> condition, float mostSeconds = 30)
    {
        if (!Host.Until(condition, mostSeconds)) throw new TimeoutException($"It doesn't come. {GameLoader.State}\n" + string.Join('\n', Host.Lines.Select(line => line.Text).TakeLast(20)));
    }

    /// <summary>Pictures that nobody sees.</summary>
    public object? Load(string path, Type type) => type == typeof(Sprite) ? new Sprite(path) : null;

    public void Dispose()
    {
        // The connection stops first, so that it doesn't work on a world that has been taken away.
        ClientConnectionManager.Instance?.Stop();
        (SandboxData.Client, PlayerData.Client, Parameters.Current) = (null, null, null!);
        (App.Server, App.ServerPort) = (null, null);
        // Actions still queued would otherwise run in the next client.
        MainThreadUtils.UpdateRunQueue.Clear();
        Resources.Sources.RemoveAll(source => source == _assets || source == this);
        Resources.UnloadAll();
        Host.Dispose();
    }
}
