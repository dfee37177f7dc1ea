/*
 * Opens candidate links to the hub, over TCP and WebSocket, and runs one short exchange on a link.
 * State carries the order: ConnectEvent sends the handshake, DataEvent checks the reply, SendInit
 * asks the question, and the answer goes on to ClientConnectionManager. SendInit is not called
 * from in here, so its caller has to wait for HandshakeReceived. A packet whose type does not fit
 * the state ends the link.
 */
using Engine.Application;
using Simulation.Protocol;
using Simulation.Protocol.Sepion;
using HandshakePacket = Simulation.Protocol.Sepion.HandshakePacket;

namespace Client.Connection;

/// <summary>Asks the hub where to play: a handshake, one question, one answer.</summary>
public sealed class SepionClientProtocol(NetworkConnection connection) : SepionProtocol(connection), IClientProtocol
{
    public const string ProtocolMode = "client";

    public ConnectionState State { get; private set; }

    /// <summary>
    /// Without App.Server the local server's port counts, otherwise App.ServerPort; whichever of
    /// the two is chosen, null falls back to TcpPort.
    /// </summary>
    internal static int Port => (App.Server is null ? LocalServer.Port : App.ServerPort) ?? TcpPort;

    // The server that answers says which of its addresses it has; the others can't be tried.
    public static List<SepionClientProtocol> CreateHostConnection(HostIP contact) => contact.Host.Length == 0 ? [] :
    [
        new(TcpSocketConnection.ConnectHost(contact, Port)),
        new(WebSocketConnection.ConnectHost(contact, WebSocketPath)),
        new(WebSocketConnection.ConnectHostSecure(contact, WebSocketPath)),
    ];

    /// <summary>
    /// An empty address gives an empty list, not null, so callers can join the lists without a
    /// check. A bare address is tried without the secure WebSocket that a host name gets.
    /// </summary>
    public static List<SepionClientProtocol> CreateIPv4Connection(HostIP contact) => contact.IPv4.Length == 0 ? [] :
    [
        new(TcpSocketConnection.ConnectIPv4(contact, Port)),
        new(WebSocketConnection.ConnectIPv4(contact, WebSocketPath)),
    ];

    public static List<SepionClientProtocol> CreateIPv6Connection(HostIP contact) => contact.IPv6.Length == 0 ? [] :
    [
        new(TcpSocketConnection.ConnectIPv6(contact, Port)),
        new(WebSocketConnection.ConnectIPv6(contact, WebSocketPath)),
    ];

    /// <summary>
    /// Must follow a valid handshake reply: a reply that came in after the move to InitSent would
    /// fit no case in DataEvent and end the link.
    /// </summary>
    public void SendInit()
    {
        Send(DataPacketType.Init, new InitRequestParam
        {
            advertising_id = "",    // only phones have one
            build = BuildManifest.Manifest.buildNumber,
            device = IdentifierManager.deviceUID,
            device_stored = IdentifierManager.DeviceID.Value,
            installation = IdentifierManager.InstallationID.Value,
            instance = IdentifierManager.InstanceID,
            local = ClientConnectionManager.LocalMode,
            player = IdentifierManager.PlayerID.Value ?? "",
            region = SystemLocale.RegionCodeISO,
            sbs_version = SimulatorProtocol.SimulationVersion,
            store = SimulatorClientProtocol.Store,
            system_info = new(),
            version = BuildMark.Version,
        });
        State = ConnectionState.InitSent;
    }

    public override void ActivityEvent() => ClientConnectionManager.Instance?.NetworkActivity();

    public override void ConnectEvent()
    {
        base.ConnectEvent();
        Connection.Send(new HandshakePacket(ProtocolIdentifier, ProtocolMode));
        State = ConnectionState.HandshakeSent;
    }

    public override void DataEvent(ArraySegment<byte> payload)
    {
        // Late data is dropped before it is parsed; otherwise it would reach the default case, be
        // logged as an error and disconnect a second time.
        if (State == ConnectionState.Disconnected) return;

        var packet = new SepionClientDataPacket(payload);
        switch (State, packet.Type)
        {
            case (ConnectionState.InitSent, nameof(DataPacketType.Init)):
                LogNoTrace("received", packet.HeaderString, "length", packet.DataString.Length);
                ClientConnectionManager.Instance?.SepionHubInit(packet.GetData<InitResponseParam>());
                break;
            case (ConnectionState.HandshakeSent, nameof(DataPacketType.Handshake)):
                ReceiveHandshake(packet);
                break;
            default:
                LogErrorNoTrace("received packet with unexpected type", packet.Type, "in state", $"{State},", "disconnecting");
                Disconnect();
                break;
        }
    }

    public override void Disconnect()
    {
        // Set before the base does its part, so that whatever this sets off already finds the link
        // Disconnected.
        State = ConnectionState.Disconnected;
        base.Disconnect();
    }

    private void ReceiveHandshake(SepionClientDataPacket packet)
    {
        // The hub has to send back the same protocol and mode with reply set. A missing payload
        // fails the pattern too and ends the link.
        if (packet.GetData<HandshakeReplyParam>() is { protocol: ProtocolIdentifier, mode: ProtocolMode, reply: true })
        {
            LogNoTrace("received handshake from", Connection.RemoteHost, packet.DataString);
            State = ConnectionState.HandshakeReceived;
            return;
        }
        LogErrorNoTrace("received invalid handshake reply from", Connection.RemoteHost, packet.DataString);
        Disconnect();
    }
}
