/*
 * Runs two handshakes over a loopback socket, one for the simulation protocol and one for the
 * Sepion protocol. In both, the client greets on ConnectEvent, the other side answers with a
 * reply, and the client then sends its Init request and keeps the answer in a property. The tests
 * run the host until that property is set, then disconnect and wait for the connections to go.
 * Small protocol classes at the end play both sides.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine.Running;
using Engine.Scenes;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;
using Sepion = Simulation.Protocol.Sepion;

namespace Simulation.Tests.Protocol;

/// <summary>A client and a server, each with the shared classes, over a real socket.</summary>
public sealed class HandshakeTests
{
    [Test]
    public void AClientAndASimulationServerAgreeAndThenDeflateEverything()
    {
        using var host = new TestHost();
        new SceneObject("main").Add<MainThreadUtils>();
        var (here, there) = Connect();
        // More than any buffer on the way holds.
        var world = new string('w', 3_000_000) + Guid.NewGuid();
        // The server is not kept in a variable; it is tied to the connection passed to it, which
        // is started only after both protocols exist.
        _ = new Server(here, world);
        var client = new Client(there);
        here.Start();

        Assert.That(host.Until(() => client.World is not null));
        Assert.That(client.World, Is.EqualTo(world));

        client.Disconnect();
        // The list of connections is static, so waiting for it to empty shows that both ends have
        // closed and leaves none behind for the next test.
        Assert.That(host.Until(() => NetworkConnection.NetworkConnections.Count == 0));
    }

    [Test]
    public void AClientAndTheHubAgree()
    {
        using var host = new TestHost();
        new SceneObject("main").Add<MainThreadUtils>();
        var (here, there) = Connect();
        _ = new Hub(here);
        var client = new HubClient(there);
        here.Start();

        Assert.That(host.Until(() => client.Answer is not null));
        Assert.That((client.Answer!.id, client.Answer.server!.ToHostIPPort().Port), Is.EqualTo(("NEWCOMER", 5)));

        client.Disconnect();
        Assert.That(host.Until(() => NetworkConnection.NetworkConnections.Count == 0));
    }

    /// <summary>
    /// Returns both ends of one TCP connection, the accepted one first.
    /// </summary>
    private static (TcpSocketConnection Here, TcpSocketConnection There) Connect()
    {
        // Port 0 lets the system choose a free port, which is then read from LocalEndpoint.
        // Connecting before AcceptSocket works because the listener queues the connection, and the
        // accepted socket outlives the listener.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var there = TcpSocketConnection.ConnectIPv4(new HostIPPort { IPv4 = "127.0.0.1", Port = ((IPEndPoint)server.LocalEndpoint).Port });
        return (new(server.AcceptSocket()), there);
    }

    private sealed class Client(NetworkConnection connection) : SimulatorProtocol(connection)
    {
        public string? World { get; private set; }

        public override void ActivityEvent() { }

        public override void ConnectEvent() => Connection.Send(new HandshakePacket(ProtocolID));

        public override void DataEvent(ArraySegment<byte> payload)
        {
            var packet = new SimulationDataPacket(payload);
            if (packet.Type == "Init") World = packet.GetData<InitResponseParam>().Instance;
            // Only a positive reply that names the client's own protocol leads on; with anything
            // else no Init is sent and the test's wait for World fails.
            if (packet.Type != "Handshake" || packet.GetData<HandshakeReplyParam>() is not { Reply: true, Protocol: ProtocolID }) return;

            // Has to be set before Init is sent, since the server expects everything after its
            // reply to be compressed.
            Connection.CompressedPayload = true;
            Send(SimulatonDataPacketTypes.Init, new InitRequestParam { Player = "TESTER" });
        }
    }

    /// <summary>
    /// Uses the compression flag of the connection as its state: while it is off, the payload is
    /// the greeting, later it is Init.
    /// </summary>
    private sealed class Server(NetworkConnection connection, string world) : SimulatorProtocol(connection)
    {
        public override void ActivityEvent() { }

        public override void DataEvent(ArraySegment<byte> payload)
        {
            if (!Connection.CompressedPayload)
            {
                // The greeting is bare JSON and not a data packet, so it is decoded directly.
                var protocol = JSON.From<HandshakeParam>(Encoding.UTF8.GetString(payload))!.Protocol;
                // isLastPlain sends this reply uncompressed and has compression begin after it, so
                // the client can read it before switching over.
                Connection.Send(new SimulationDataPacket("Handshake", 0, new HandshakeReplyParam { Protocol = protocol, Reply = true }), isLastPlain: true);
                return;
            }
            var player = new SimulationDataPacket(payload).GetData<InitRequestParam>().Player;
            // A wrong player name yields an empty world, which ends the client's wait but fails
            // the comparison.
            Send(SimulatonDataPacketTypes.Init, new InitResponseParam { Instance = player == "TESTER" ? world : "" });
        }
    }

    private sealed class HubClient(NetworkConnection connection) : SepionProtocol(connection)
    {
        public Sepion.InitResponseParam? Answer { get; private set; }

        public override void ActivityEvent() { }

        public override void ConnectEvent() => Connection.Send(new Sepion.HandshakePacket(ProtocolIdentifier, "client"));

        public override void DataEvent(ArraySegment<byte> payload)
        {
            var packet = new SepionClientDataPacket(payload);
            // Any packet other than Init is read as the handshake reply, and its mode must be the
            // "client" that the greeting named.
            if (packet.Type == "Init") Answer = packet.GetData<Sepion.InitResponseParam>();
            else if (packet.GetData<Sepion.HandshakeReplyParam>() is { reply: true, protocol: ProtocolIdentifier, mode: "client" })
                Send(Sepion.DataPacketType.Init, new Sepion.InitRequestParam { player = "", system_info = new() });
        }
    }

    private sealed class Hub(NetworkConnection connection) : SepionProtocol(connection)
    {
        /// <summary>
        /// Tells the greeting from the Init request, because the two arrive in different formats.
        /// </summary>
        private bool _isKnown;

        public override void ActivityEvent() { }

        public override void DataEvent(ArraySegment<byte> payload)
        {
            if (_isKnown)
            {
                // The client creates system_info without setting anything, so a processor_count
                // above 0 shows that the class fills itself in. Otherwise the ID stays empty and
                // the test fails.
                var isNew = new SepionClientDataPacket(payload).GetData<Sepion.InitRequestParam>() is { player: "", system_info.processor_count: > 0 };
                Send(Sepion.DataPacketType.Init, new Sepion.InitResponseParam { id = isNew ? "NEWCOMER" : "", server = new() { host4 = "127.0.0.1", port = 5 } });
                return;
            }
            var greeting = JSON.From<Sepion.HandshakeParam>(Encoding.UTF8.GetString(payload))!;
            // Echoes mode and protocol, since the client goes on only if it finds its own values
            // in the reply.
            Send(Sepion.DataPacketType.Handshake, new Sepion.HandshakeReplyParam { mode = greeting.mode, protocol = greeting.protocol, reply = true });
            _isKnown = true;
        }
    }
}
