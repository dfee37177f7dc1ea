using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Player;

/// <summary>The line between a client and a server. A test cuts it, makes it slow, or lets everything vanish in it.</summary>
public sealed class Wire : IDisposable
{
    private readonly List<TcpListener> _doors = [];
    private readonly List<TcpClient> _ends = [];
    private readonly int _serverPort;
    private volatile bool _isDeaf;
    private volatile bool _isBroken;
    private volatile int _mostBytes = int.MaxValue;

    public Wire(int serverPort)
    {
        _serverPort = serverPort;
        Port = Ports.FindPair();
        foreach (var way in (int[])[0, 1]) _ = Open(way);
    }

    /// <summary>The port of the hub, as a client sees it.</summary>
    public int Port { get; }

    /// <summary>Nothing arrives any more, and nobody is told.</summary>
    public bool IsDeaf { set => _isDeaf = value; }

    /// <summary>So many arrive together; the next ones a moment later.</summary>
    public int MostBytes { set => _mostBytes = value; }

    /// <summary>The line is cut, and so is every new link at once.</summary>
    public bool IsBroken
    {
        get => _isBroken;
        set
        {
            _isBroken = value;
            if (value) Cut();
        }
    }

    public void Cut()
    {
        lock (_ends)
        {
            foreach (var end in _ends) end.Dispose();
            _ends.Clear();
        }
    }

    public void Dispose()
    {
        foreach (var door in _doors) door.Dispose();
        Cut();
    }

    private async Task Open(int way)
    {
        var door = new TcpListener(IPAddress.Loopback, Port + way);
        _doors.Add(door);
        door.Start();
        try
        {
            while (true)
            {
                var here = await door.AcceptTcpClientAsync();
                if (_isBroken)
                {
                    here.Dispose();
                    continue;
                }
                var there = new TcpClient();
                here.NoDelay = there.NoDelay = true;
                lock (_ends) _ends.AddRange([here, there]);
                _ = Join(here, there, way);
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException or InvalidOperationException) { }    // the test is over
    }

    private async Task Join(TcpClient here, TcpClient there, int way)
    {
        try
        {
            await there.ConnectAsync(IPAddress.Loopback, _serverPort + way);
            await Task.WhenAny(Carry(here, there), Carry(there, here));
        }
        catch (SocketException) { }    // the server is gone
        here.Dispose();
        there.Dispose();
    }

    private async Task Carry(TcpClient from, TcpClient to)
    {
        var buffer = new byte[64 * 1024];
        try
        {
            while (await from.GetStream().ReadAsync(buffer) is > 0 and var count)
            {
                if (_isDeaf) continue;
                Redirect(buffer.AsSpan(0, count));
                // The size may change while a piece is on its way.
                for (int at = 0, size; at < count; at += size)
                {
                    size = Math.Min(_mostBytes, count - at);
                    await to.GetStream().WriteAsync(buffer.AsMemory(at, size));
                    if (size < count) await Task.Yield();
                }
            }
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException or InvalidOperationException) { }    // one end is closed
    }

    /// <summary>The hub names the port of the worlds. The client shall come through here as well.</summary>
    private void Redirect(Span<byte> data)
    {
        var name = Encoding.UTF8.GetBytes($"\"port\":{_serverPort + 1}");
        if (data.IndexOf(name) is >= 0 and var at) Encoding.UTF8.GetBytes($"\"port\":{Port + 1}").CopyTo(data[at..]);
    }
}
