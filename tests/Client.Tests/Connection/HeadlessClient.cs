/*
 * Runs the client without a window against a ServerDouble, with the asset folder and AnyPicture as
 * resource sources. The constructor changes static state: the server address, the local server's
 * command, the land switch and the agreement. Dispose therefore has to run after each use, or the
 * next test starts with this one's world and settings. In between, Start or Play opens the first
 * scene, and WaitFor and Pass move time on through Host.
 */
using System.Diagnostics;
using Client.Connection;
using Client.Startup;
using Engine.Application;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Client.Tests.Connection;

/// <summary>The whole client as the player starts it, without a window, and a server that the test commands.</summary>
internal sealed class HeadlessClient : IDisposable
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private readonly Func<int, ProcessStartInfo> _command = LocalServer.Command;

    public HeadlessClient(bool hasAgreed = true)
    {
        Host = new();
        Resources.Sources.Add(_assets);
        Resources.Sources.Add(new AnyPicture());
        Server = new SceneObject("server").Add<ServerDouble>();
        (App.Server, App.ServerPort) = ("127.0.0.1", Server.HubPort);
        // A process that prints the word and ends is enough here, since the address above already
        // leads to the server in the test.
        LocalServer.Command = _ => new("sh", ["-c", "echo ready"]) { RedirectStandardInput = true, RedirectStandardOutput = true };
        GameScenes.HasLand = false;
        if (hasAgreed) UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
    }

    public TestHost Host { get; }
    public ServerDouble Server { get; }

    public static ClientConnectionManager Manager => ClientConnectionManager.Instance;
    public static UIManagerClientBackend Screens => UIManagerClientBackend.Instance;

    public void Start() => FirstScene.Open();

    public void Play()
    {
        Start();
        WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);
    }

    /// <summary>
    /// The arguments are evaluated in order, so the message describes the client after the wait has
    /// ended, with its last twelve log lines.
    /// </summary>
    public void WaitFor(Func<bool> condition, float seconds = 20) =>
        Assert.That(Host.Until(condition, seconds), $"{GameLoader.State}, {SimulatorClientProtocol.Instance?.State}, {string.Join('\n', Host.Lines.TakeLast(12).Select(line => line.Text))}");

    /// <summary>Nobody waits: the clocks run ahead, in frames that are just short enough to count as usual.</summary>
    public void Pass(double seconds)
    {
        for (; seconds > 0; seconds -= 1.5) Host.LongFrame((float)Math.Min(1.5, seconds));
    }

    public void Dispose()
    {
        // Goes through a copy, because disconnecting can take a connection out of the list during
        // the loop.
        foreach (var connection in NetworkConnection.NetworkConnections.ToArray()) connection.Protocol!.Disconnect();
        (SandboxData.Client, PlayerData.Client) = (null, null);
        (App.Server, App.ServerPort, LocalServer.Command) = (null, null, _command);
        GameScenes.HasLand = true;
        MainThreadUtils.UpdateRunQueue.Clear(); // the next test has other worlds
        // Removes just what the constructor added and leaves other sources in place.
        Resources.Sources.RemoveAll(source => source == _assets || source is AnyPicture);
        Host.Forgive("ERROR Timekeeper Stall");
        Host.Dispose();
    }

    /// <summary>Without a window nothing is painted, but everything has a name.</summary>
    private sealed class AnyPicture : IResourceSource
    {
        /// <summary>
        /// Asking for a sprite gives one that bears the path as its name; for other types the
        /// answer is null, so they have to come from another source.
        /// </summary>
        public object? Load(string path, Type type) => type == typeof(Engine.Pictures.Sprite) ? new Engine.Pictures.Sprite(path) : null;
    }
}
