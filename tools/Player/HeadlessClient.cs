using System.Diagnostics;
using Client.Connection;
using Client.Startup;
using Engine.Application;
using Engine.Pictures;
using Engine.Running;
using Engine.Storage;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Player;

/// <summary>The whole game as the player starts it, without a window, on a server that is there already.</summary>
public class HeadlessClient : IResourceSource, IDisposable
{
    /// <summary>Real seconds. Only what never comes takes so long, however busy the machine is.</summary>
    public const float Patience = 180;

    private const float FrameInAHurry = 0.05f;

    private readonly AssetFolder _assets = AssetFolder.Find()!;

    /// <param name="port">The port of the hub.</param>
    /// <param name="now">The time by its clock; none for that of the machine.</param>
    /// <param name="player">The owner of the company; none for somebody new.</param>
    /// <param name="installation">From where he has played before.</param>
    /// <param name="prepare">Changes what the game finds when it starts.</param>
    public HeadlessClient(int port, Timestamp? now = null, string? player = null, string? installation = null, Action? prepare = null) : this()
    {
        Host.UtcNow = now is { } stamp ? DateTime.UnixEpoch.AddMilliseconds(stamp.Milliseconds) : DateTime.UtcNow;
        if (player is not null) IdentifierManager.PlayerID.Value = player;
        if (installation is not null) IdentifierManager.InstallationID.Value = installation;
        (App.Server, App.ServerPort) = ("127.0.0.1", port);
        UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
        prepare?.Invoke();
        FirstScene.Open();
    }

    /// <summary>Serves those who start the game themselves.</summary>
    protected HeadlessClient()
    {
        Resources.Sources.AddRange([_assets, this]);
        GameScenes.HasLand = false;
    }

    public TestHost Host { get; } = new();

    public static SandboxData World => SandboxData.Client!;
    public static bool IsPlaying => GameLoader.State == GameLoader.LoadingState.Loaded && SimulatorClientProtocol.Instance is { State: ConnectionState.Go };

    private static bool IsLoggingIn =>
        NetworkConnection.NetworkConnections.Count > 0 && SimulatorClientProtocol.Instance is null or { State: ConnectionState.InitSent };

    public void Until(Func<bool> condition, float mostSeconds = Patience)
    {
        if (!Host.Until(condition, mostSeconds))
            throw new TimeoutException($"It doesn't come. {GameLoader.State}\n"
                + string.Join('\n', Host.Lines.Select(line => line.Text).TakeLast(20)));
    }

    /// <summary>
    /// The same, while the client's clocks run ahead: it waits for seconds that nobody else has to wait for. Where the server must answer
    /// they don't, or the client would give it up when a busy machine lets it wait.
    /// </summary>
    public void HurryUntil(Func<bool> condition)
    {
        for (long since = Stopwatch.GetTimestamp(), last = since; !condition(); Thread.Sleep(1))
        {
            var now = Stopwatch.GetTimestamp();
            if (Stopwatch.GetElapsedTime(since, now).TotalSeconds > Patience) throw new TimeoutException($"It doesn't come. {GameLoader.State}");

            Host.LongFrame(IsLoggingIn ? (float)Stopwatch.GetElapsedTime(last, now).TotalSeconds : FrameInAHurry);
            last = now;
        }
    }

    /// <summary>Pictures that nobody sees.</summary>
    public object? Load(string path, Type type) => type == typeof(Sprite) ? new Sprite(path) : null;

    public virtual void Dispose()
    {
        ClientConnectionManager.Instance?.Stop();
        (SandboxData.Client, PlayerData.Client) = (null, null);
        (App.Server, App.ServerPort) = (null, null);
        GameScenes.HasLand = true;
        MainThreadUtils.UpdateRunQueue.Clear();
        Resources.Sources.RemoveAll(source => source == _assets || source == this);
        Resources.UnloadAll();
        Host.Forgive("ERROR Timekeeper Stall");
        Host.Dispose();
    }
}
