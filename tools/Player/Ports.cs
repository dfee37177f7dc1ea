using System.Net;
using System.Net.Sockets;

namespace Player;

/// <summary>
/// Where servers and wires listen. Each program has a range of ports to itself for as long as it runs, so that a server which is
/// down for a moment finds its own ones free again.
/// </summary>
public static class Ports
{
    // Below those that the system hands out by itself at any moment.
    private const int First = 10000, End = 32000, InARange = 100;

    /// <summary>At the range's first port, where nobody else can listen then.</summary>
    private static readonly TcpListener Claim = ClaimRange();

    private static int _last;

    /// <summary>Two neighbours, free at both addresses of this machine.</summary>
    public static int FindPair()
    {
        while (true)
        {
            _last = (_last + 2) % InARange;
            var port = ((IPEndPoint)Claim.LocalEndpoint).Port + _last;
            if (IsFree(port) && IsFree(port + 1)) return port;
        }
    }

    private static TcpListener ClaimRange()
    {
        while (true)
        {
            var claim = new TcpListener(IPAddress.Loopback, Random.Shared.Next(First / InARange, End / InARange) * InARange);
            try
            {
                claim.Start();
                return claim;
            }
            catch (SocketException) { }    // another program's
        }
    }

    private static bool IsFree(int port)
    {
        foreach (var address in (IPAddress[])[IPAddress.Loopback, IPAddress.IPv6Loopback])
        {
            using var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
            try { socket.Bind(new IPEndPoint(address, port)); }
            catch (SocketException e) when (e.SocketErrorCode == SocketError.AddressNotAvailable) { }    // nobody is there
            catch (SocketException) { return false; }
        }
        return true;
    }
}
