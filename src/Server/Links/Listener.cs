using System.Net;
using System.Net.Sockets;
using Engine.Time;

namespace Server.Links;

/// <summary>Takes everybody in who comes to one port.</summary>
public sealed class Listener : IDisposable
{
    /// <summary>
    /// New links that may still come, by origin: a crowd at once, then some a second. Letting one in takes a turn of the server, so
    /// whoever opened them without end would have all others stand in line.
    /// </summary>
    private readonly Allowances _visitsLeft = new(most: 500, perSecond: 50);

    private readonly Func<ServerConnection, ILink> _welcome;
    private readonly Lobby _lobby;
    private readonly Action _wake;
    private readonly Socket _socket;

    /// <param name="place">Where to listen.</param>
    /// <param name="lobby">Knows who has come in, here or elsewhere.</param>
    /// <param name="welcome">Gives somebody new the protocol of this port.</param>
    /// <param name="wake">Calls the server, which sleeps longer while nobody is there.</param>
    public Listener(IPEndPoint place, Lobby lobby, Func<ServerConnection, ILink> welcome, Action wake)
    {
        (_lobby, _welcome, _wake) = (lobby, welcome, wake);
        _socket = new(place.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            // A port of the other family with the same number is somebody else's business.
            if (place.AddressFamily == AddressFamily.InterNetworkV6) _socket.DualMode = false;
            _socket.Bind(place);
            _socket.Listen();
        }
        catch
        {
            _socket.Dispose();
            throw;
        }
        _ = Task.Run(Accept);
    }

    public void Dispose() => _socket.Dispose();

    private async Task Accept()
    {
        while (true)
        {
            Socket accepted;
            try { accepted = await _socket.AcceptAsync(); }
            catch (ObjectDisposedException) { return; }
            catch (SocketException e) when (e.SocketErrorCode == SocketError.OperationAborted) { return; }
            catch (SocketException)
            {
                // Whoever wanted in has given up, or there are too many at this moment.
                await Task.Delay(10);
                continue;
            }
            if (accepted.RemoteEndPoint is { } guest && !_visitsLeft.TryTake(ServerConnection.GetOrigin(guest), Clock.Realtime))
            {
                accepted.Dispose();
                continue;
            }
            // One at a time: those who wait at the port cost no handles.
            var welcomed = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
            MainThreadUtils.RunInUpdate(nameof(Listener), () =>
            {
                try { Welcome(accepted); }
                finally { welcomed.SetResult(); }
            });
            _wake();
            await welcomed.Task;
        }
    }

    private void Welcome(Socket accepted)
    {
        if (!_lobby.TryMakeRoom())
        {
            accepted.Dispose();
            return;
        }
        var link = _welcome(new ServerConnection(accepted));
        _lobby.Add(link);
        link.Line.Start();
    }
}
