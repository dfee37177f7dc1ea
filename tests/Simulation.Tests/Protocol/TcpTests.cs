/*
 * Runs a TcpSocketConnection against a bare socket on the loopback address, so the tests decide
 * byte by byte what crosses the wire. Open starts a listener for the test; Connect dials it,
 * accepts the other half and runs the host until the link is open. Frame and Length build what the
 * peer sends: a four-byte big-endian length, then the payload. What the link reports is collected
 * by the Listener around it and is waited for with _host.Until, because it arrives some time after
 * the bytes were sent.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Engine.Running;
using Engine.Scenes;
using Simulation.Protocol;

namespace Simulation.Tests.Protocol;

/// <summary>A link on one side, a bare socket on the other.</summary>
public sealed class TcpTests
{
    private static readonly HostIP Here = new() { Host = "localhost", IPv4 = "127.0.0.1", IPv6 = "::1" };

    private TestHost _host = null!;
    private TcpListener _server = null!;

    /// <summary>
    /// Readable only while the listener runs, since the system picks the number when Start binds
    /// port 0.
    /// </summary>
    private int Port => ((IPEndPoint)_server.LocalEndpoint).Port;

    [SetUp]
    public void Open()
    {
        _host = new();
        new SceneObject("main").Add<MainThreadUtils>();
        _server = new(IPAddress.Loopback, 0);
        _server.Start();
    }

    [TearDown]
    public void Close()
    {
        // The copy lets Disconnect take connections off the shared list while the loop runs.
        foreach (var connection in NetworkConnection.NetworkConnections.ToArray()) connection.Disconnect();
        _server.Dispose();
        _host.Dispose();
    }

    [TestCase(1)]
    [TestCase(3)]
    [TestCase(1000)]
    public void MessagesAreCutFromTheStreamWhereverItBreaks(int bytesAtATime)
    {
        var (link, peer) = Connect();
        // With their length fields these take 7, 4, 204 and 5 bytes, 220 in all. Parts of 1 or 3
        // bytes therefore split the length fields too, and 1000 puts all four messages into one
        // part. The empty message must arrive as a message of its own.
        byte[][] messages = [[1, 2, 3], [], [.. Enumerable.Range(0, 200).Select(i => (byte)i)], [4]];

        foreach (var part in messages.SelectMany(Frame).Chunk(bytesAtATime)) peer.Send(part);

        Assert.That(_host.Until(() => link.Messages.Count == messages.Length));
        Assert.That(link.Messages, Is.EqualTo(messages));
        Assert.That((link.Activities > messages.Length, link.IsOpen), Is.EqualTo((true, true)));
    }

    /// <summary>
    /// Bytes to send, and whether the link expects compressed payloads. The first three fail on the
    /// announced length alone, as no payload follows; the last two announce their true length and
    /// fail on their content. The bomb would inflate to 100,000 bytes where 1000 are allowed.
    /// </summary>
    private static readonly TestCaseData[] Attacks =
    [
        new TestCaseData(Length(-1), false).SetName("a length below zero"),
        new TestCaseData(Length(int.MaxValue), false).SetName("two gigabytes announced"),
        new TestCaseData(Length(1001), false).SetName("one byte too many announced"),
        new TestCaseData(Frame([0xff, 0xff, 0xff, 0xff]), true).SetName("no DEFLATE"),
        new TestCaseData(Frame([.. Deflate.Compress(new byte[100_000], 0)]), true).SetName("a bomb"),
    ];

    [TestCaseSource(nameof(Attacks))]
    public void AMessageThatCannotBeReadEndsTheLink(byte[] bytes, bool isCompressed)
    {
        var (link, peer) = Connect();
        (link.Connection.MaxPayloadSize, link.Connection.CompressedPayload) = (1000, isCompressed);

        peer.Send(bytes);

        Assert.That(_host.Until(() => link.Disconnects == 1));
        Assert.That(link.Messages, Is.Empty);
        // On a link that has ended, Send and Disconnect answer false instead of throwing.
        Assert.That(link.Connection.Send(new HandshakePacket("late")), Is.False);
        Assert.That(link.Connection.Disconnect(), Is.False);
    }

    [Test]
    public void AMessageThatFailsDoesNotKeepTheNextOneAway()
    {
        // The message [1] makes this divide by zero, while [2] gives 1 / 1. Both must still be
        // counted, the link must stay open and one line must be logged.
        var (link, peer) = Connect(message => _ = 1 / (message[0] - 1));

        peer.Send([.. Frame([1]), .. Frame([2])]);

        Assert.That(_host.Until(() => link.Messages.Count == 2));
        Assert.That(link.IsOpen);
        Assert.That(_host.TakeLines(), Has.Count.EqualTo(1));
    }

    [Test]
    public void TheOtherEndIsToldAndTells()
    {
        var (first, peer) = Connect();
        peer.Shutdown(SocketShutdown.Both);
        Assert.That(_host.Until(() => first.Disconnects == 1));

        var (second, other) = Connect();
        second.Connection.Send(new HandshakePacket("last word"));
        second.Disconnect();
        var buffer = new byte[100];
        // The first Receive gets the length field and 24 characters of JSON, 28 bytes; the second
        // gets 0, which is how a socket reports an orderly end. So what was sent just before
        // Disconnect still goes out.
        Assert.That((other.Receive(buffer), other.Receive(buffer)), Is.EqualTo((4 + """{"Protocol":"last word"}""".Length, 0)));
        Assert.That(NetworkConnection.NetworkConnections, Is.Empty);
    }

    private static readonly TestCaseData[] Nowhere =
    [
        new TestCaseData((int port) => TcpSocketConnection.ConnectIPv4(Here, port)).SetName("nobody listens"),
        new TestCaseData((int port) => TcpSocketConnection.ConnectIPv4(new(), port)).SetName("no address"),
        new TestCaseData((int port) => TcpSocketConnection.ConnectHost(new(), port)).SetName("no name"),
    ];

    [TestCaseSource(nameof(Nowhere))]
    public void ALinkThatCannotOpenSaysSo(Func<int, TcpSocketConnection> connect)
    {
        // Read before Stop, after which the listener no longer knows the port it was given.
        var port = Port;
        _server.Stop();

        var link = new Listener(connect(port));

        Assert.That(_host.Until(() => link.Disconnects == 1));
        Assert.That(link.Connects, Is.Zero);
    }

    [Test]
    public void AMachineIsFoundByItsName()
    {
        var link = new Listener(TcpSocketConnection.ConnectHost(Here, Port));
        Assert.That(_host.Until(() => link.IsOpen));
    }

    [Test]
    public void WhatHappensWhileTheNetworkIsBlockedComesAfterwardsInOrder()
    {
        var (link, peer) = Connect();
        NetworkConnection.IsBlocked = true;
        peer.Send([.. Frame([1]), .. Frame([2])]);
        Assert.That(_host.Until(() => NetworkConnection.DelayedActions.Count == 2));
        Assert.That(link.Messages, Is.Empty);

        // Unblocking runs nothing here: the test takes the two waiting actions from the queue
        // itself, first in, first out.
        NetworkConnection.IsBlocked = false;
        while (NetworkConnection.DelayedActions.TryDequeue(out var action)) action();

        Assert.That(link.Messages, Is.EqualTo(new byte[][] { [1], [2] }));
    }

    private (Listener Link, Socket Peer) Connect(Action<byte[]>? received = null)
    {
        var link = new Listener(TcpSocketConnection.ConnectIPv4(Here, Port)) { Received = received };
        var peer = _server.AcceptSocket();
        // Without this the system may gather small parts into one packet, and the stream would not
        // break where the test cuts it.
        peer.NoDelay = true;
        Assert.That(_host.Until(() => link.IsOpen));
        return (link, peer);
    }

    private static byte[] Frame(byte[] payload) => [.. Length(payload.Length), .. payload];

    /// <summary>
    /// Takes negative numbers too, so a test can announce a length that no payload has: -1 becomes
    /// four bytes of 0xff.
    /// </summary>
    private static byte[] Length(int length)
    {
        var bytes = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(bytes, length);
        return bytes;
    }
}
