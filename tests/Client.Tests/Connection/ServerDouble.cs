/*
 * Plays the hub and the world server on two loopback ports, inside the test's own frames. OnFrame
 * accepts waiting connections and gives each a HubEnd or WorldEnd, which answers the greeting
 * first and then replies with HubAnswer or the result of WorldAnswer. Tests steer it through those
 * two and IsSilent, and read what arrived from HubRequests, WorldRequests and Events. Stop and
 * Restart imitate a world server that dies and returns, while the hub stays open until the
 * component is destroyed.
 */
using System.Net;
using System.Net.Sockets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;
using Sepion = Simulation.Protocol.Sepion;

namespace Client.Tests.Connection;

/// <summary>Hub and simulation server in the test's own process. They answer over real sockets, so always some frames later.</summary>
internal sealed class ServerDouble : Component
{
    /// <summary>
    /// Port 0 lets the system choose a free one, so tests do not compete for a fixed number.
    /// </summary>
    private readonly TcpListener _hubDoor = new(IPAddress.Loopback, 0);
    private TcpListener _worldDoor = new(IPAddress.Loopback, 0);

    public string Instance { get; set; } = "first run";

    /// <summary>Answers nothing at all.</summary>
    public bool IsSilent { get; set; }

    public Sepion.InitResponseParam HubAnswer { get; set; } = new() { id = "TESTER" };
    public Func<InitRequestParam, InitResponseParam> WorldAnswer { get; set; }

    public List<Sepion.InitRequestParam> HubRequests { get; } = [];
    public List<InitRequestParam> WorldRequests { get; } = [];

    /// <summary>All but greetings, requests for the world and pings.</summary>
    public List<SimulationDataPacket> Events { get; } = [];

    /// <summary>The link over which the player plays.</summary>
    public WorldEnd? Link { get; private set; }

    public int HubPort => ((IPEndPoint)_hubDoor.LocalEndpoint).Port;
    /// <summary>
    /// Kept apart from the listener, because Restart needs the number after the old listener has
    /// been stopped.
    /// </summary>
    public int WorldPort { get; private set; }

    public ServerDouble()
    {
        // Set here because an initialiser cannot refer to the instance, which FreshStart needs.
        WorldAnswer = _ => FreshStart();
        _hubDoor.Start();
        _worldDoor.Start();
        // The chosen port can be read only after Start; before that the endpoint still says 0.
        WorldPort = ((IPEndPoint)_worldDoor.LocalEndpoint).Port;
        HubAnswer.server = new() { host4 = "127.0.0.1", port = WorldPort };
    }

    public static PlayerData.Serialized NewPlayer() => new() { ID = "TESTER", Level = 1, HQLevel = 1, GarageLevel = 1, Coins = 500 };

    /// <summary>
    /// Reads Instance when it is called, so after a Restart it answers with the new name.
    /// </summary>
    public InitResponseParam FreshStart()
    {
        var world = Parameters.GetSandboxBootstrap()!;
        world.LastTimestamp = Timestamp.Now;
        return new() { Instance = Instance, Player = NewPlayer(), Sandbox = world };
    }

    /// <summary>Nobody gets in any more, and all links are cut.</summary>
    public void Stop()
    {
        _worldDoor.Stop();
        // There is no link until a world request has been answered, hence the null check.
        Link?.Disconnect();
    }

    /// <summary>At the same place.</summary>
    public void Restart(string instance)
    {
        Instance = instance;
        _worldDoor = new(IPAddress.Loopback, WorldPort);
        _worldDoor.Start();
    }

    /// <summary>
    /// Pending throws on a listener that is not running, so IsBound is asked first; after Stop the
    /// world's loop simply does nothing.
    /// </summary>
    protected override void OnFrame()
    {
        while (_hubDoor.Server.IsBound && _hubDoor.Pending()) Open(new HubEnd(new(_hubDoor.AcceptSocket()), this));
        while (_worldDoor.Server.IsBound && _worldDoor.Pending()) Open(new WorldEnd(new(_worldDoor.AcceptSocket()), this));

        static void Open(ProtocolBase end) => end.Connection.Start();
    }

    protected override void OnDestroyed()
    {
        _hubDoor.Stop();
        Stop();
    }

    private sealed class HubEnd(TcpSocketConnection connection, ServerDouble server) : SepionProtocol(connection)
    {
        private bool _hasGreeted;

        public override void ActivityEvent() { }

        public override void DataEvent(ArraySegment<byte> payload)
        {
            if (server.IsSilent) return;
            // The first data on a connection is taken as the greeting whatever it holds, and what
            // follows as requests. While the server is silent the greeting is dropped too, so this
            // stays false.
            if (!_hasGreeted)
            {
                _hasGreeted = true;
                Send(Sepion.DataPacketType.Handshake, new Sepion.HandshakeReplyParam { mode = "client", protocol = ProtocolIdentifier, reply = true });
                return;
            }
            server.HubRequests.Add(new SepionClientDataPacket(payload).GetData<Sepion.InitRequestParam>());
            Send(Sepion.DataPacketType.Init, server.HubAnswer);
        }
    }

    internal sealed class WorldEnd(TcpSocketConnection connection, ServerDouble server) : SimulatorProtocol(connection)
    {
        public override void ActivityEvent() { }

        public override void DataEvent(ArraySegment<byte> payload)
        {
            if (server.IsSilent) return;
            // The connection's own flag tells whether the greeting is done. The reply is marked as
            // the last plain one, and later data is read as packets.
            if (!Connection.CompressedPayload)
            {
                Connection.Send(new SimulationDataPacket("Handshake", 0, new HandshakeReplyParam { Protocol = ProtocolID, Reply = true }), isLastPlain: true);
                return;
            }
            var packet = new SimulationDataPacket(payload);
            // A ping gets its own content back and is not recorded, so tests can count Events
            // without regard to timing.
            if (packet.Type == "Ping") Send("Ping", packet.GetData<PingParam>());
            else if (packet.Type == "Init") Answer(packet.GetData<InitRequestParam>());
            else server.Events.Add(packet);
        }

        private void Answer(InitRequestParam request)
        {
            // Link and the request are stored before WorldAnswer runs, so an answer can depend on
            // the number of requests, this one included. A later login replaces the link.
            server.Link = this;
            server.WorldRequests.Add(request);
            Send(SimulatonDataPacketTypes.Init, server.WorldAnswer(request));
        }
    }
}
