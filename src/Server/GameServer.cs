using System.Net;
using System.Net.Sockets;
using Engine.Time;
using Server.Links;
using Server.Saves;
using Server.Society;
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Model.Timed;
using Simulation.Players;
using Simulation.Protocol;

namespace Server;

/// <summary>Runs everything that the server does, on one thread: what came in over the links, then the worlds.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>Whoever started the server may be gone while others still play.</summary>
    private const double SecondsAlone = 20;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(5);

    private readonly ServerOptions _options;
    private readonly FileStream _lock;
    private readonly FileThread _files = new();
    private readonly List<ILink> _links = [];
    private readonly List<Listener> _listeners = [];
    private double _lastVisit = Clock.Realtime;
    private volatile bool _isStopping;
    private volatile bool _isForgotten;

    public GameServer(ServerOptions options)
    {
        _options = options;
        try
        {
            Directory.CreateDirectory(options.DataFolder);
            _lock = Lock(options.DataFolder);
            Journal.Keep(Path.Combine(options.DataFolder, "server.log"), _files);
            (ProfileInfoManager.Server, TimedEventManager.Server) = (new(isClient: false), new(isClient: false));
            // Reading the rules takes a moment, which the first player shouldn't wait for.
            _ = Parameters.Current;
            var society = new SocietyKeeper(new(Path.Combine(options.DataFolder, "society"), _files));
            Worlds = new(new SaveFolder(Path.Combine(options.DataFolder, "players"), _files), society);
            foreach (var address in GetAddresses(options)) Listen(address);
        }
        catch
        {
            Dispose();
            throw;
        }
        Journal.Note($"ready at port {options.Port}");
    }

    public WorldKeeper Worlds { get; }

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
            if (!_options.IsManual) Worlds.Advance();
            Worlds.Tend();
            TimedEventManager.Server!.PhysicsTick(Timestamp.Now);
            DropDeadLinks();
            Thread.Sleep(Pause);
        }
        // What has come in by now counts.
        MainThreadUtils.UpdateStatic();
        Worlds.SaveAll();
        Journal.Note("stops");
    }

    public void Dispose()
    {
        foreach (var listener in _listeners) listener.Dispose();
        foreach (var link in _links.ToArray()) link.Disconnect();
        _files.Dispose();
        _lock?.Dispose();
    }

    /// <summary>Two servers would write over each other's saves. The second one ends, and everybody uses the first.</summary>
    private static FileStream Lock(string folder)
    {
        try { return new(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException e) { throw new IOException($"Another server uses {folder}.", e); }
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

    private void Listen(IPAddress address)
    {
        _listeners.Add(new(new IPEndPoint(address, _options.Port), _links, line => new HubLink(line, Worlds, _options.SimulationPort)));
        _listeners.Add(new(new IPEndPoint(address, _options.SimulationPort), _links, line => new SimulationLink(line, Worlds)));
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
