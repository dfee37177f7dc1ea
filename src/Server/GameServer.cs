using System.Net;
using System.Net.Sockets;
using Engine.Time;
using Server.Links;
using Server.Worlds;
using Simulation.Protocol;

namespace Server;

/// <summary>Runs everything that the server does, on one thread: what came in over the links, then the worlds.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>Whoever started the server may be gone while others still play.</summary>
    private const double SecondsAlone = 20;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(5);

    private readonly WorldKeeper _worlds = new();
    private readonly List<ILink> _links = [];
    private readonly List<Listener> _listeners = [];
    private double _lastVisit = Clock.Realtime;
    private volatile bool _isStopping;
    private volatile bool _isForgotten;

    public GameServer(ServerOptions options)
    {
        foreach (var address in GetAddresses(options))
        {
            _listeners.Add(new(new IPEndPoint(address, options.Port), _links, line => new HubLink(line, _worlds, options.SimulationPort)));
            _listeners.Add(new(new IPEndPoint(address, options.SimulationPort), _links, line => new SimulationLink(line, _worlds)));
        }
    }

    private bool IsNeeded => !_isStopping && !(_isForgotten && Clock.Realtime - _lastVisit > SecondsAlone);

    /// <summary>From any thread.</summary>
    public void Stop() => _isStopping = true;

    /// <summary>Nobody will say when to stop, so the last player's going does. From any thread.</summary>
    public void StopWhenAlone() => _isForgotten = true;

    public void Run()
    {
        while (IsNeeded)
        {
            MainThreadUtils.UpdateStatic();
            _worlds.Advance();
            DropDeadLinks();
            Thread.Sleep(Pause);
        }
    }

    public void Dispose()
    {
        foreach (var listener in _listeners) listener.Dispose();
        foreach (var link in _links.ToArray()) link.Disconnect();
    }

    private static List<IPAddress> GetAddresses(ServerOptions options)
    {
        List<IPAddress> addresses = [IPAddress.Loopback];
        if (Socket.OSSupportsIPv6) addresses.Add(IPAddress.IPv6Loopback);
        if (options.Address is not { } address || addresses.Contains(address)) return addresses;

        // "Any" includes the usual one of its family.
        if (address.Equals(IPAddress.Any) || address.Equals(IPAddress.IPv6Any)) addresses.RemoveAll(usual => usual.AddressFamily == address.AddressFamily);
        addresses.Add(address);
        return addresses;
    }

    private void DropDeadLinks()
    {
        if (_links.Count > 0) _lastVisit = Clock.Realtime;
        for (var i = _links.Count - 1; i >= 0; i--)
        {
            if (_links[i].Line.IsOverdue) _links[i].Disconnect();
            if (_links[i].Line.State == NetworkConnection.ConnectionState.Disconnected) _links.RemoveAt(i);
        }
    }
}
