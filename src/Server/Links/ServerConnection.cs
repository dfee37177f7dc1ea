using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using Engine.Time;
using Server.Rules;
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

    /// <summary>Inflated. Only uploads are larger.</summary>
    private const int MaxEventSize = 128 << 10;

    private const int MaxUploadSize = 16 << 20;

    /// <summary>Inflated: the longest text and the largest picture that the support keeps. A few bytes can become as much.</summary>
    private const int MaxInflatedUploadSize = 24 << 20;

    /// <summary>Several whole worlds. Whoever leaves more unread isn't listening.</summary>
    private const int MostUnsentBytes = 16 << 20;

    /// <summary>The part of a long address that a household or a firm is given as a whole.</summary>
    private const int BytesOfNetwork = 8;

    private const double SecondsToGreet = 10;
    private const double MostSilentSeconds = 120;
    private const double MostSilentSecondsAfterPing = 30;
    private const double SecondsToRead = 5;

    /// <summary>Uploads keep the server busy for everybody, so a new link brings no new room for them. By origin.</summary>
    private static readonly Allowances UploadBytes = new(most: 4 * MaxUploadSize, perSecond: 1 << 20);

    // Whoever comes back after a while may have a lot to tell. No more than this can be waiting for the server.
    private readonly Allowance _packets = new(most: 3000, perSecond: 200);
    private readonly Allowance _eventBytes = new(most: 4 << 20, perSecond: 256 << 10);

    private readonly Lock _writing = new();
    private readonly double _opened = Clock.Realtime;
    private double _heard = Clock.Realtime;
    private double _end = double.PositiveInfinity;
    private long _unsentBytes;
    private volatile bool _isPlaying;
    private volatile bool _hasPinged;

    public ServerConnection(Socket accepted) : base(accepted)
    {
        LocalAddress = GetAddress(accepted.LocalEndPoint);
        Origin = GetOrigin(accepted.RemoteEndPoint);
        MaxPayloadSize = MaxFirstPayloadSize;
    }

    /// <summary>Where the other end has found this one.</summary>
    public IPAddress LocalAddress { get; }

    /// <summary>From where it has come. Whoever has a whole network of addresses comes from one place all the same.</summary>
    public string Origin { get; }

    /// <summary>The other end has said what it is.</summary>
    public bool IsGreeted { get; set; }

    /// <summary>The other end has a world here.</summary>
    public bool IsPlaying
    {
        get => _isPlaying;
        set
        {
            _isPlaying = value;
            if (value) MaxPayloadSize = MaxUploadSize;
        }
    }

    /// <summary>Nobody is there any more, even if nothing says so.</summary>
    public bool IsOverdue =>
        Clock.Realtime > _end
            || (!IsGreeted && Clock.Realtime - _opened > SecondsToGreet)
            || Clock.Realtime - Volatile.Read(ref _heard) > (_hasPinged ? MostSilentSecondsAfterPing : MostSilentSeconds);

    /// <summary>The same for all addresses of one network.</summary>
    public static string GetOrigin(EndPoint? end) => Describe(GetAddress(end));

    /// <summary>When the other end has had time to read the last word.</summary>
    public void CloseSoon() => (IsPlaying, _end) = (false, Clock.Realtime + SecondsToRead);

    /// <summary>From any thread.</summary>
    public void Hear() => Volatile.Write(ref _heard, Clock.Realtime);

    public override void LogNoTrace(params object?[] values) => Journal.Write(string.Join(' ', values));

    protected override int GetMostInflatedBytes(ArraySegment<byte> deflated) => _isPlaying && IsUpload(deflated) ? MaxInflatedUploadSize : MaxEventSize;

    protected override void Receive(ArraySegment<byte> payload)
    {
        var hasRoom = payload.Count > MaxEventSize ? TryTakeUpload(payload.Count) : _eventBytes.TryTake(payload.Count);
        if (!_packets.TryTake() || !hasRoom) throw new InvalidDataException("more came than anybody who plays would send");
        if (!_isPlaying || !IsPing(payload))
        {
            base.Receive(payload);
            return;
        }
        // In this order and at once: from the first ping on, a much shorter silence counts as the end.
        Hear();
        _hasPinged = true;
        ReportActivity();
        var question = JSON.From<PingParam>(new SimulationDataPacket(payload).DataString);
        Send(new SimulationDataPacket(nameof(SimulatonDataPacketTypes.Ping), 0, new PingParam { First = question?.First ?? default, Second = Timestamp.Now }));
    }

    // Answers for the time leave from another thread than everything else, and a message must not end up inside another.
    protected override async Task Write(ArraySegment<byte> segment)
    {
        if (Interlocked.Add(ref _unsentBytes, segment.Count) > MostUnsentBytes) throw new InvalidDataException("the other end reads nothing");
        Task sending;
        lock (_writing) sending = base.Write(segment);
        await sending.ConfigureAwait(false);
        Interlocked.Add(ref _unsentBytes, -segment.Count);
    }

    private bool TryTakeUpload(int size)
    {
        lock (UploadBytes) return UploadBytes.TryTake(Origin, Clock.Realtime, size);
    }

    private static IPAddress GetAddress(EndPoint? end)
    {
        var address = ((IPEndPoint)end!).Address;
        return address.IsIPv4MappedToIPv6 ? address.MapToIPv4() : address;
    }

    private static string Describe(IPAddress address) =>
        address.AddressFamily == AddressFamily.InterNetworkV6 ? Convert.ToHexString(address.GetAddressBytes(), 0, BytesOfNetwork) : $"{address}";

    /// <summary>Inflates only as much as a header takes.</summary>
    private static bool IsUpload(ArraySegment<byte> deflated)
    {
        using var inflater = new DeflateStream(new MemoryStream(deflated.Array!, deflated.Offset, deflated.Count), CompressionMode.Decompress);
        var beginning = new byte[256];
        var count = inflater.ReadAtLeast(beginning, beginning.Length, throwOnEndOfStream: false);
        if (count < beginning.Length) return false;

        var headerEnd = sizeof(ushort) + NetByteConverter.ReadUShort(beginning, 0);
        return headerEnd <= count && EventLimits.IsUpload(new SimulationDataPacket(new(beginning, 0, headerEnd)).Type);
    }

    /// <summary>Looks only at the header: the whole message is read once, by whoever it is for.</summary>
    private static bool IsPing(ArraySegment<byte> payload)
    {
        if (payload.Count < sizeof(ushort)) return false;
        var headerEnd = sizeof(ushort) + NetByteConverter.ReadUShort(payload.Array!, payload.Offset);
        return headerEnd <= payload.Count && payload.AsSpan(..headerEnd).IndexOf("\"Ping\""u8) >= 0;
    }
}
