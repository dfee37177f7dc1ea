/*
 * Runs a WebSocketConnection against the platform's own HttpListener, which plays the server
 * inside the same process. Open puts the server on a free loopback port, and Connect dials it,
 * accepts the upgrade and waits until the link is open. The server's side is asynchronous, so its
 * tasks go through Run, which keeps the host going until they are done rather than blocking the
 * thread. What the link reports is read from the Listener around it.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Engine.Running;
using Engine.Scenes;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Simulation.Tests.Protocol;

public sealed class WebSocketTests
{
    private TestHost _host = null!;
    private HttpListener _server = null!;
    private int _port;

    [SetUp]
    public void Open()
    {
        _host = new();
        new SceneObject("main").Add<MainThreadUtils>();
        _port = FindFreePort();
        _server = new() { Prefixes = { $"http://127.0.0.1:{_port}/" } };
        _server.Start();
    }

    [TearDown]
    public void Close()
    {
        _server.Close();
        _host.Dispose();
    }

    [Test]
    public void MessagesComeAndGoWholeAndInOrder()
    {
        var (link, peer) = Connect();

        // False marks an unfinished message, so [1] and [2] must arrive joined as one. The text
        // message after them is delivered as bytes like the binary one.
        Run(peer.SendAsync(new byte[] { 1 }, WebSocketMessageType.Binary, false, default));
        Run(peer.SendAsync(new byte[] { 2 }, WebSocketMessageType.Binary, true, default));
        Run(peer.SendAsync(new byte[] { 3 }, WebSocketMessageType.Text, true, default));
        Assert.That(_host.Until(() => link.Messages.Count == 2));
        Assert.That(link.Messages, Is.EqualTo(new byte[][] { [1, 2], [3] }));

        // Twenty sends in a row without waiting in between. One receive per packet then shows that
        // they neither overlap nor overtake each other, as the ID counts up from 0.
        for (var i = 0; i < 20; i++) link.Connection.Send(new SimulationDataPacket("Ping", i, new NoDataParam()));
        var buffer = new byte[100];
        for (var i = 0; i < 20; i++)
        {
            var count = Run(peer.ReceiveAsync(new ArraySegment<byte>(buffer), default)).Count;
            Assert.That(new SimulationDataPacket(new(buffer, 0, count)).ID, Is.EqualTo(i));
        }

        link.Disconnect();
        Assert.That(Run(peer.ReceiveAsync(new ArraySegment<byte>(buffer), default)).CloseStatus, Is.EqualTo(WebSocketCloseStatus.NormalClosure));
    }

    [Test]
    public void TheLinkEndsWithTheOtherEnd()
    {
        var (link, peer) = Connect();
        // Sends the closing frame without waiting for an answer, so the link has to notice it on
        // its own.
        Run(peer.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "", default));
        Assert.That(_host.Until(() => link.Disconnects == 1));
    }

    [Test]
    public void AMessageThatIsTooLongEndsTheLink()
    {
        var (link, peer) = Connect();
        link.Connection.MaxPayloadSize = 10;
        // Eleven bytes where ten are allowed, and the message is left unfinished: the link must
        // give up on the size so far instead of waiting for the end.
        Run(peer.SendAsync(new byte[11], WebSocketMessageType.Binary, false, default));
        Assert.That(_host.Until(() => link.Disconnects == 1));
    }

    [Test]
    public void AnAddressWithoutAMachineIsNoError()
    {
        // An empty HostIP must not throw from ConnectHost; the failure comes as a disconnect, like
        // that of any other link.
        var link = new Listener(WebSocketConnection.ConnectHost(new(), "path"));
        Assert.That(_host.Until(() => link.Disconnects == 1));
    }

    private (Listener Link, WebSocket Peer) Connect()
    {
        var link = new Listener(new WebSocketConnection($"ws://127.0.0.1:{_port}/{SimulatorProtocol.WebSocketPath}"));
        // Two steps, each waited for: the HTTP request arrives, then it is upgraded. The null
        // means that no subprotocol is agreed on.
        var peer = Run(Run(_server.GetContextAsync()).AcceptWebSocketAsync(null)).WebSocket;
        Assert.That(_host.Until(() => link.IsOpen));
        return (link, peer);
    }

    private T Run<T>(Task<T> task)
    {
        // The cast picks the overload below; without it this method would call itself forever.
        // Result does not block afterwards, and throws if the task failed.
        Run((Task)task);
        return task.Result;
    }

    private void Run(Task task) => Assert.That(_host.Until(() => task.IsCompleted));

    /// <summary>
    /// An HttpListener prefix needs a definite port, so a short-lived TcpListener asks the system
    /// for one and gives it back on return.
    /// </summary>
    private static int FindFreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
