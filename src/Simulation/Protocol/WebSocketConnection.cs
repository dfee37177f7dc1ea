using System.Net.WebSockets;
using System.Threading.Channels;

namespace Simulation.Protocol;

/// <summary>A link over a web socket, for networks that let nothing else through.</summary>
public sealed class WebSocketConnection : NetworkConnection
{
    private const int SizeOfPart = 0x10000;

    private readonly string _address;
    private readonly ClientWebSocket _socket = new();
    private readonly Channel<ArraySegment<byte>> _outgoing = Channel.CreateUnbounded<ArraySegment<byte>>();

    /// <param name="address">With a port of its own only where both ends know about it.</param>
    internal WebSocketConnection(string address) : this(address, Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri : null) { }

    private WebSocketConnection(string address, Uri? uri) : base(nameof(WebSocketConnection), uri?.Host ?? address, uri?.Port ?? 0)
    {
        _address = address;
        if (uri is { IsLoopback: true }) _socket.Options.Proxy = null; // what stays on this machine is no proxy's business
        LogNoTrace("connecting to", RemoteHost, RemotePort);
        Start();
    }

    protected override int PrefixLength => 0;

    public static WebSocketConnection ConnectHost(HostIP contact, string path) => new($"ws://{contact.Host}/{path}");
    public static WebSocketConnection ConnectHostSecure(HostIP contact, string path) => new($"wss://{contact.Host}/{path}");
    public static WebSocketConnection ConnectIPv4(HostIP contact, string path) => new($"ws://{contact.IPv4}/{path}");
    public static WebSocketConnection ConnectIPv6(HostIP contact, string path) => new($"ws://[{contact.IPv6}]/{path}");

    protected override async Task ConnectAndReceive(CancellationToken closing)
    {
        using var socket = _socket;
        await socket.ConnectAsync(new Uri(_address), closing);
        ReportConnected();
        _ = SendAll(closing);

        var part = new byte[SizeOfPart];
        var message = new MemoryStream();
        while (true)
        {
            var result = await socket.ReceiveAsync(new ArraySegment<byte>(part), closing);
            if (result.CloseStatus is not null) return;

            if (message.Length + result.Count > MaxPayloadSize) throw new InvalidDataException($"a message has more than {MaxPayloadSize} bytes");
            message.Write(part, 0, result.Count);
            if (!result.EndOfMessage)
            {
                ReportActivity();
                continue;
            }
            ReceivePacked(new(message.GetBuffer(), 0, (int)message.Length));
            message = new();
        }
    }

    protected override Task Write(ArraySegment<byte> segment) => _outgoing.Writer.WriteAsync(segment).AsTask();

    protected override void Close() => _ = SendClose();

    private async Task SendClose()
    {
        try { await _socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "", CancellationToken.None).ConfigureAwait(false); }
        catch (Exception) { }    // it never opened, or it broke
    }

    /// <summary>One message at a time, in order.</summary>
    private async Task SendAll(CancellationToken closing)
    {
        try
        {
            await foreach (var segment in _outgoing.Reader.ReadAllAsync(closing))
                await _socket.SendAsync(segment, WebSocketMessageType.Binary, endOfMessage: true, closing);
        }
        catch (InvalidOperationException) { DisconnectCallback(null); }    // it is closing
        catch (Exception e) { DisconnectCallback(e); }
    }
}
