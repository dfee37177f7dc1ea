using System.Net;
using System.Net.Sockets;
using Engine.Time;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Server.Links;

/// <summary>
/// The server's end of a link. It answers questions for the time by itself, also while the server is busy with a world, and
/// closes when somebody sends more than anybody who plays would.
/// </summary>
public sealed class ServerConnection : TcpSocketConnection
{
    /// <summary>Nobody says anything long before he is known.</summary>
    private const int MaxFirstPayloadSize = 64 << 10;

    private const int MaxUsualPayloadSize = 16 << 20;
    private const double SecondsToGreet = 10;
    private const double MostSilentSeconds = 120;
    private const double MostSilentSecondsAfterPing = 30;
    private const double SecondsToRead = 5;

    private readonly PacketAllowance _allowance = new();
    private readonly Lock _writing = new();
    private readonly double _opened = Clock.Realtime;
    private double _heard = Clock.Realtime;
    private double _end = double.PositiveInfinity;
    private volatile bool _isPlaying;
    private volatile bool _hasPinged;

    public ServerConnection(Socket accepted) : base(accepted)
    {
        LocalAddress = ((IPEndPoint)accepted.LocalEndPoint!).Address;
        if (LocalAddress.IsIPv4MappedToIPv6) LocalAddress = LocalAddress.MapToIPv4();
        MaxPayloadSize = MaxFirstPayloadSize;
    }

    /// <summary>Where the other end has found this one.</summary>
    public IPAddress LocalAddress { get; }

    /// <summary>The other end has said what it is.</summary>
    public bool IsGreeted { get; set; }

    /// <summary>The other end has a world here.</summary>
    public bool IsPlaying
    {
        get => _isPlaying;
        set
        {
            _isPlaying = value;
            if (value) MaxPayloadSize = MaxUsualPayloadSize;
        }
    }

    /// <summary>Nobody is there any more, even if nothing says so.</summary>
    public bool IsOverdue =>
        Clock.Realtime > _end || (!IsGreeted && Clock.Realtime - _opened > SecondsToGreet) || Clock.Realtime - _heard > (_hasPinged ? MostSilentSecondsAfterPing : MostSilentSeconds);

    /// <summary>When the other end has had time to read the last word.</summary>
    public void CloseSoon() => (IsPlaying, _end) = (false, Clock.Realtime + SecondsToRead);

    public void Hear() => _heard = Clock.Realtime;

    public override void LogNoTrace(params object?[] values) => Journal.Note(string.Join(' ', values));

    protected override void Receive(ArraySegment<byte> payload)
    {
        if (!_allowance.TryTake()) throw new InvalidDataException("more packets came than anybody who plays would send");
        if (!_isPlaying || !IsPing(payload))
        {
            base.Receive(payload);
            return;
        }
        _hasPinged = true;
        ReportActivity();
        var question = JSON.From<PingParam>(new SimulationDataPacket(payload).DataString);
        Send(new SimulationDataPacket(nameof(SimulatonDataPacketTypes.Ping), 0, new PingParam { First = question?.First ?? default, Second = Timestamp.Now }));
    }

    // Answers for the time leave from another thread than everything else, and a message must not end up inside another.
    protected override Task Write(ArraySegment<byte> segment)
    {
        lock (_writing) return base.Write(segment);
    }

    /// <summary>Looks only at the header: the whole message is read once, by whoever it is for.</summary>
    private static bool IsPing(ArraySegment<byte> payload)
    {
        if (payload.Count < sizeof(ushort)) return false;
        var headerEnd = sizeof(ushort) + NetByteConverter.ReadUShort(payload.Array!, payload.Offset);
        return headerEnd <= payload.Count && payload.AsSpan(..headerEnd).IndexOf("\"Ping\""u8) >= 0;
    }
}
