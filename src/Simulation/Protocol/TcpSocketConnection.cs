using System.Net;
using System.Net.Sockets;

namespace Simulation.Protocol;

/// <summary>A link over TCP. Each message travels behind its length.</summary>
public class TcpSocketConnection : NetworkConnection
{
    public const int SizeOfPrefix = 4;

    private readonly Func<CancellationToken, Task<Socket>> _open;
    private Socket? _socket;

    /// <summary>
    /// The server's end of a link that somebody has opened, made on the main thread.
    /// <see cref="NetworkConnection.Start"/> it when its protocol is there.
    /// </summary>
    public TcpSocketConnection(Socket accepted) : this((IPEndPoint)accepted.RemoteEndPoint!, accepted) { }

    private TcpSocketConnection(IPEndPoint remote, Socket accepted) : this(remote.Address.ToString(), remote.Port, _ => Task.FromResult(accepted)) { }

    private TcpSocketConnection(string host, int port, Func<CancellationToken, Task<Socket>> open)
        : base(nameof(TcpSocketConnection), host, port) => _open = open;

    protected override int PrefixLength => SizeOfPrefix;

    /// <summary>Connects by the name of the machine, at the first of its addresses that answers.</summary>
    public static TcpSocketConnection ConnectHost(HostIP contact, int port) => Connect(contact.Host, port, FindAddresses);

    public static TcpSocketConnection ConnectIPv4(HostIPPort contact) => ConnectIPv4(contact, contact.Port);
    public static TcpSocketConnection ConnectIPv4(HostIP contact, int port) => Connect(contact.IPv4, port, ParseAddress);
    public static TcpSocketConnection ConnectIPv6(HostIPPort contact) => ConnectIPv6(contact, contact.Port);
    public static TcpSocketConnection ConnectIPv6(HostIP contact, int port) => Connect(contact.IPv6, port, ParseAddress);

    protected override async Task ConnectAndReceive(CancellationToken closing)
    {
        using var socket = _socket = await _open(closing);
        socket.NoDelay = true;
        ReportConnected();

        var buffer = new byte[socket.ReceiveBufferSize];
        var cutter = new PayloadCutter();
        while (await socket.ReceiveAsync(buffer, closing) is > 0 and var count)
        {
            cutter.Append(buffer.AsSpan(0, count));
            var isWhole = false;
            while (cutter.TryCut(MaxPayloadSize, out var payload))
            {
                ReceivePacked(payload);
                isWhole = true;
            }
            if (!isWhole) ReportActivity();
        }
    }

    protected override Task Write(ArraySegment<byte> segment)
    {
        NetByteConverter.Write(segment.Count - SizeOfPrefix, segment.Array!, segment.Offset);
        return _socket!.SendAsync(segment);
    }

    protected override void Close()
    {
        try { _socket?.Shutdown(SocketShutdown.Both); }
        catch (Exception e) when (e is SocketException or ObjectDisposedException) { }    // the other end was faster
    }

    private static TcpSocketConnection Connect(string host, int port, Func<string, CancellationToken, Task<IPAddress[]>> find)
    {
        var connection = new TcpSocketConnection(host, port, async closing => await Open(await find(host, closing), port, closing));
        connection.LogNoTrace("connecting to", host, port);
        connection.Start();
        return connection;
    }

    private static async Task<Socket> Open(IPAddress[] addresses, int port, CancellationToken closing)
    {
        // Without a family, a socket reaches addresses of both.
        var socket = addresses is [var only]
            ? new Socket(only.AddressFamily, SocketType.Stream, ProtocolType.Tcp)
            : new Socket(SocketType.Stream, ProtocolType.Tcp);
        try
        {
            await socket.ConnectAsync(addresses, port, closing);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    private static Task<IPAddress[]> ParseAddress(string text, CancellationToken closing) => Task.FromResult<IPAddress[]>([IPAddress.Parse(text)]);

    /// <summary>Those of IPv4 first: many servers listen there alone, and a firewall may let the others wait for minutes.</summary>
    private static async Task<IPAddress[]> FindAddresses(string name, CancellationToken closing)
    {
        if (name.Length == 0) throw new ArgumentException("the machine has no name"); // the system would take it for its own
        return [.. (await Dns.GetHostAddressesAsync(name, closing)).OrderBy(address => address.AddressFamily == AddressFamily.InterNetworkV6)];
    }
}
