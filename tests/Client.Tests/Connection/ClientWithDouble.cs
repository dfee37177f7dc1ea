/*
 * Starts the client against a ServerDouble on the loopback address and gives tests the means to
 * drive it. A test usually calls Play, or Start when it cares about the loading itself, then
 * changes what Server answers and uses WaitFor or Pass to let the client react. Dispose cuts the
 * connections and puts the server command back before the base class cleans up.
 */
using System.Diagnostics;
using Client.Connection;
using Client.Startup;
using Engine.Application;
using Engine.Scenes;
using Player;
using Simulation.Protocol;

namespace Client.Tests.Connection;

/// <summary>The whole client as the player starts it, without a window, and a server that the test commands.</summary>
internal sealed class ClientWithDouble : HeadlessClient
{
    /// <summary>
    /// Taken by an initialiser, so it holds the command from before the constructor replaces it.
    /// </summary>
    private readonly Func<int, ProcessStartInfo> _command = LocalServer.Command;

    public ClientWithDouble(bool hasAgreed = true)
    {
        Server = new SceneObject("server").Add<ServerDouble>();
        (App.Server, App.ServerPort) = ("127.0.0.1", Server.HubPort);
        LocalServer.Command = _ => new("sh", ["-c", "echo ready"]) { RedirectStandardInput = true, RedirectStandardOutput = true };
        if (hasAgreed) UIManagerClientBackend.UserAgreementSavedTimestamp = Timestamp.Now;
    }

    public ServerDouble Server { get; }

    public static ClientConnectionManager Manager => ClientConnectionManager.Instance;
    public static UIManagerClientBackend Screens => UIManagerClientBackend.Instance;

    public void Start() => FirstScene.Open();

    public void Play()
    {
        Start();
        WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);
    }

    public void WaitFor(Func<bool> condition, float seconds = 20) =>
        Assert.That(Host.Until(condition, seconds),
            $"{GameLoader.State}, {SimulatorClientProtocol.Instance?.State}, {string.Join('\n', Host.Lines.TakeLast(12).Select(line => line.Text))}");

    /// <summary>Nobody waits: the clocks run ahead, in frames that are just short enough to count as usual.</summary>
    public void Pass(double seconds)
    {
        // Pass(5.5) runs three frames of 1.5 seconds and one of 1; zero or less runs none.
        for (; seconds > 0; seconds -= 1.5) Host.LongFrame((float)Math.Min(1.5, seconds));
    }

    public override void Dispose()
    {
        foreach (var connection in NetworkConnection.NetworkConnections.ToArray()) connection.Protocol!.Disconnect();
        LocalServer.Command = _command;
        base.Dispose();
    }
}
