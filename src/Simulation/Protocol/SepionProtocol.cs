using Simulation.Protocol.Sepion;

namespace Simulation.Protocol;

/// <summary>One end of a link to the hub, which tells a client where to play.</summary>
public abstract class SepionProtocol(NetworkConnection connection) : ProtocolBase(connection)
{
    public const string ProtocolIdentifier = "veloragrand-sepion";
    public const int TcpPort = 41481;
    public const string WebSocketPath = "sepion-ws";

    /// <summary>The hub that comes with the game runs on the player's own machine.</summary>
    public static readonly HostIP SepionHubContactRelease = new() { Host = "localhost", IPv4 = "127.0.0.1", IPv6 = "::1" };

    public static HostIP SepionHubContact => SepionHubContactRelease;

    /// <summary>The data names devices and players, so the log gets its length only.</summary>
    public void Send(string dataType, ParamBase data)
    {
        var packet = new SepionClientDataPacket(dataType, data);
        LogNoTrace("sending", packet.HeaderString, "length", packet.DataString.Length);
        Connection.Send(packet);
    }

    public void Send(DataPacketType dataType, ParamBase data) => Send(dataType.ToString(), data);
}
