using System.Net;
using System.Net.Sockets;
using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Sepion;

namespace Server.Links;

/// <summary>Tells a client who he is and where his world is. One question, one answer; then the client goes.</summary>
/// <param name="line">To the client.</param>
/// <param name="worlds">All of this server.</param>
/// <param name="simulationPort">Where they are.</param>
/// <param name="tryMakeWay">Ends this server for that of a game which can't play here, if that is possible.</param>
public sealed class HubLink(ServerConnection line, WorldKeeper worlds, int simulationPort, Func<bool> tryMakeWay) : SepionProtocol(line), ILink
{
    private const string ClientMode = "client";

    public ServerConnection Line { get; } = line;

    public override void ActivityEvent() => Line.Hear();

    public override void DataEvent(ArraySegment<byte> payload)
    {
        try
        {
            if (!Line.IsGreeted) Greet(JSON.From<HandshakeParam>(NetByteConverter.ReadString(payload)));
            else Answer(new SepionClientDataPacket(payload));
        }
        catch (Exception e)
        {
            // These bytes may name a person or a device, and so may the words of the exception.
            Journal.Write($"hub: {payload.Count} bytes can't be understood: {e.GetType().Name}");
            Disconnect();
        }
    }

    private void Greet(HandshakeParam? greeting)
    {
        if (greeting is not { protocol: ProtocolIdentifier, mode: ClientMode }) throw new InvalidDataException("a stranger");
        Line.IsGreeted = true;
        Send(DataPacketType.Handshake, new HandshakeReplyParam { protocol = ProtocolIdentifier, mode = ClientMode, reply = true });
    }

    private void Answer(SepionClientDataPacket packet)
    {
        if (packet.Type != nameof(DataPacketType.Init)) throw new InvalidDataException("no question for a hub");
        var request = JSON.From<InitRequestParam>(packet.DataString) ?? throw new InvalidDataException("nothing to answer");
        Send(DataPacketType.Init, Answer(request));
    }

    private InitResponseParam Answer(InitRequestParam request)
    {
        if (request.sbs_version < SimulatorProtocol.SimulationVersion) return new() { error = "", force_update = true };
        if (request.sbs_version > SimulatorProtocol.SimulationVersion) return Refuse(TroubleKind.OlderServer);
        if (!BuildMark.IsOf(request.version)) return Refuse(TroubleKind.OtherBuild);
        try
        {
            var player = worlds.Admit(request.player ?? "", request.installation ?? "", Line.Origin, out var isTooNew);
            return new() { id = player, error = "", no_downgrade = isTooNew, server = GetServer() };
        }
        catch (TroubleException e)
        {
            // Without an ID in the answer the client keeps its own. Other machines needn't know the folders of this one.
            var trouble = IPAddress.IsLoopback(Line.LocalAddress) ? e.Trouble : e.Trouble with { Place = Path.GetFileName(e.Trouble.Place) };
            return new() { error = $"{trouble}" };
        }
    }

    private InitResponseParam Refuse(TroubleKind reason) => new() { error = $"{new ServerTrouble(tryMakeWay() ? TroubleKind.MakesWay : reason)}" };

    /// <summary>The worlds are where the client has found the hub, one port further.</summary>
    private ConnectionInfo GetServer()
    {
        var address = Line.LocalAddress;
        if (IPAddress.IsLoopback(address)) return new() { host4 = $"{IPAddress.Loopback}", host6 = $"{IPAddress.IPv6Loopback}", port = simulationPort };
        var isIPv4 = address.AddressFamily == AddressFamily.InterNetwork;
        return new() { host4 = isIPv4 ? $"{address}" : "", host6 = isIPv4 ? "" : $"{address}", port = simulationPort };
    }
}
