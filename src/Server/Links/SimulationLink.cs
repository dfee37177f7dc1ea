using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Link;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Links;

/// <summary>The server's end of the link over which somebody plays.</summary>
public sealed class SimulationLink(ServerConnection line, WorldKeeper worlds) : SimulatorProtocol(line), ILink
{
    /// <summary>What has come since the login, which waits for its turn; none if there is no such wait.</summary>
    private Queue<SimulationDataPacket>? _early;

    private bool _hasLeft;

    public ServerConnection Line { get; } = line;

    public WorldKeeper Keeper => worlds;

    /// <summary>The world that the player plays in; none before there was a login.</summary>
    public World? World { get; private set; }

    public override void ActivityEvent() => Line.Hear();

    public override void DataEvent(ArraySegment<byte> payload) => Guard(() => Receive(payload), payload.Count);

    /// <summary>The player doesn't play over this link any more.</summary>
    /// <param name="word">The last message for him. The link stays open until it has arrived, but nothing that comes in counts.</param>
    public void Leave(Types? word)
    {
        if (World is not { } world) return;
        world.Sandbox.Connections.Remove(this);
        World = null;
        world.Lose(this);
        if (word is null)
        {
            Disconnect();
            return;
        }
        Send(word.Value, new NoDataParam());
        _hasLeft = true;
        Line.CloseSoon();
    }

    public override void Disconnect()
    {
        base.Disconnect();
        World?.Lose(this);
        World = null;
    }

    private void Receive(ArraySegment<byte> payload)
    {
        if (_hasLeft) return;
        if (!Line.IsGreeted)
        {
            Greet(JSON.From<HandshakeParam>(NetByteConverter.ReadString(payload)));
            return;
        }
        var packet = new SimulationDataPacket(payload);
        if (World is not null) World.Receive(packet);
        else if (_early is not null) _early.Enqueue(packet);
        else if (packet.Type == nameof(Types.Init))
        {
            _early = [];
            worlds.Await(Line.Origin, () => Guard(() => Enter(JSON.From<InitRequestParam>(packet.DataString)), packet.DataString.Length));
        }
        else throw new InvalidDataException("nobody has a world here yet");
    }

    private void Guard(Action work, int size)
    {
        try { work(); }
        catch (Exception e)
        {
            // These bytes may name a person or a device, and so may the words of the exception.
            Journal.Write($"worlds: {size} bytes can't be understood: {e.GetType().Name}");
            Disconnect();
        }
    }

    /// <summary>A client opens several links at once and stays on one, so this is no login yet.</summary>
    private void Greet(HandshakeParam? greeting)
    {
        if (greeting is not { Protocol: ProtocolID }) throw new InvalidDataException("a stranger");
        Line.IsGreeted = true;
        Line.Send(new SimulationDataPacket(nameof(Types.Handshake), 0, new HandshakeReplyParam { Protocol = ProtocolID, Reply = true }), isLastPlain: true);
    }

    /// <summary>All in one go between two steps, so that the client's world begins exactly where this one goes on.</summary>
    private void Enter(InitRequestParam? request)
    {
        if (Line.State == NetworkConnection.ConnectionState.Disconnected) return;
        var early = _early!;
        _early = null;
        var world = worlds.Enter(request ?? throw new InvalidDataException("nobody wants in"), Line.Origin, out var answer);
        // As soon as the client has the answer, it may ask for the time.
        Line.IsPlaying = world is not null;
        Send(Types.Init, answer);
        if (world is null) return;

        World = world;
        world.Take(this, request.Instance);
        foreach (var packet in world.Sandbox.PacketQueueOut) Send(packet);
        while (World is not null && early.TryDequeue(out var packet)) World.Receive(packet);
    }
}
