using System.Net;
using System.Net.Sockets;
using Engine.Storage;
using Engine.Time;
using Server.Links;
using Server.Saves;
using Server.Society;
using Server.Worlds;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model.Timed;
using Simulation.Players;
using Simulation.Protocol;

namespace Server;

/// <summary>Runs everything that the server does, on one thread: what came in over the links, then the worlds.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>Whoever started the server may be gone while others still play.</summary>
    internal const double SecondsAlone = 20;

    /// <summary>Whoever is told that the server ends must have time to hear it.</summary>
    private const double SecondsToHear = 0.5;

    /// <summary>Tried one after the other when the usual ones are taken.</summary>
    private const int OtherPairsOfPorts = 100;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(5), PauseAlone = TimeSpan.FromMilliseconds(100);

    private readonly ServerOptions _options;
    private readonly FolderClaim _claim;
    private readonly FileThread _files;
    private readonly SocietyKeeper _society;
    private readonly AutoResetEvent _alarm = new(false);
    private readonly Lobby _lobby;
    private readonly List<Listener> _listeners = [];

    /// <summary>All are tended, and the server doesn't end by itself while one of them is behind.</summary>
    private readonly List<SafeFolder> _folders = [];

    private double _lastVisit = Clock.Realtime;
    private double _end = double.PositiveInfinity;
    private string? _unsavedFolder;
    private volatile bool _isStopping;
    private volatile bool _isForgotten;

    public GameServer(ServerOptions options)
    {
        _lobby = new(isPublic: options.Address is not null);
        (_options, _claim, _files) = (options, new(options.DataFolder), new());
        try
        {
            Journal.Keep(Path.Combine(options.DataFolder, "server.log"), _files);
            (ProfileInfoManager.Server, TimedEventManager.Server) = (new(isClient: false), new(isClient: false));
            ReadData();
            _society = Open("society", path => SocietyKeeper.Open(Tended(new SafeFolder(path, _files))));
            Worlds = new(Open("players", path => Tended(new SaveFolder(path, _files))), _society, options.IsManual)
            {
                CheatWord = options.CheatWord,
                Support = new(Path.Combine(options.DataFolder, "support"), _files),
            };
            Port = Listen();
            _claim.WritePort(Port);
        }
        catch
        {
            Dispose();
            throw;
        }
        Journal.Write($"ready at port {Port}");
    }

    public WorldKeeper Worlds { get; }

    /// <summary>The hub's port; the worlds are at the next one.</summary>
    public int Port { get; }

    private bool IsNeeded =>
        !_isStopping && Clock.Realtime < _end && (!_isForgotten || Clock.Realtime - _lastVisit <= SecondsAlone || IsWaitingForDisk);

    /// <summary>Whoever has removed the folder wants nothing more in it.</summary>
    private bool IsWaitingForDisk => _folders.Exists(folder => folder.IsBehind && Directory.Exists(folder.Folder));

    /// <summary>From any thread.</summary>
    public void Stop() => _isStopping = true;

    /// <summary>Nobody will say when to stop, so the last player's going does, unless the server is for others as well. From any thread.</summary>
    public void StopWhenAlone() => _isForgotten = _options.Address is null;

    /// <summary>Somebody waits for what has just been queued. From any thread.</summary>
    public void Wake() => _alarm.Set();

    /// <summary>Waits until all that it has noted and saved so far is in its files.</summary>
    public void FinishWriting() => _files.Finish();

    /// <summary>Throws a <see cref="TroubleException"/> if it has to end without having saved everything.</summary>
    public void Run()
    {
        if (_society.LostFile is { } lost) Console.WriteLine($"{new ServerTrouble(TroubleKind.LostSociety, lost)}");
        while (IsNeeded)
        {
            MainThreadUtils.UpdateStatic();
            var isBusy = Worlds.LetNextIn();
            isBusy |= !_options.IsManual && Worlds.Advance();
            isBusy |= Worlds.Tend();
            TendFolders();
            TimedEventManager.Server!.PhysicsTick(Timestamp.Now);
            if (!_lobby.IsEmpty) _lastVisit = Clock.Realtime;
            _lobby.DropDeadLinks();
            _alarm.WaitOne(isBusy ? TimeSpan.Zero : _lobby.IsEmpty ? PauseAlone : Pause);
        }
        // Everything that has come in by now counts.
        MainThreadUtils.UpdateStatic();
        Worlds.SaveAll();
        foreach (var folder in _folders) folder.Finish();
        Journal.Write("stops");
        if (FindUnsavedFolder() is { } unsaved) throw new TroubleException(TroubleKind.Unsaved, unsaved);
    }

    public void Dispose()
    {
        StopListening();
        _lobby.Clear();
        _files.Dispose();
        _claim.Dispose();
    }

    /// <summary>Reading it takes a moment, which the first player shouldn't wait for. And with a damaged file no login could succeed.</summary>
    private static void ReadData()
    {
        try
        {
            _ = Parameters.Current;
            NewCompany.ReadCountry();
            DataFile.Read<List<Shape>>(Colliders.WorldCollidersAssetName);
            // of the tables that were just read: an update may replace the files while the server runs
            _ = BuildMark.Version;
        }
        catch (DataFileException e) { throw new TroubleException(TroubleKind.DamagedData, $"assets/data/{e.Problems[0].File}.json", e); }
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

    private T Tended<T>(T folder) where T : SafeFolder
    {
        _folders.Add(folder);
        return folder;
    }

    private T Open<T>(string name, Func<string, T> open)
    {
        var path = Path.Combine(_options.DataFolder, name);
        try { return open(path); }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { throw new TroubleException(TroubleKind.FolderRefuses, path, e); }
    }

    /// <summary>Gives the port of the hub.</summary>
    private int Listen()
    {
        var last = Math.Min(_options.Port + (_options.IsForGame ? 2 * OtherPairsOfPorts : 0), IPEndPoint.MaxPort - 1);
        for (var port = _options.Port; ; port += 2)
        {
            try
            {
                foreach (var address in GetAddresses(_options))
                {
                    try { Listen(address, port); }
                    catch (SocketException e) when (IsSwitchedOff(address, e)) { }
                }
                return port;
            }
            catch (SocketException e)
            {
                StopListening();
                if (port + 2 > last) throw new TroubleException(TroubleKind.PortInUse, $"ports {_options.Port} to {port + 1}", e);
            }
        }
    }

    /// <summary>Where somebody has switched IPv6 off, the system still claims to have it. The host gets what he has asked for, or hears why not.</summary>
    private bool IsSwitchedOff(IPAddress address, SocketException e) =>
        e.SocketErrorCode == SocketError.AddressNotAvailable && address.Equals(IPAddress.IPv6Loopback) && !address.Equals(_options.Address);

    private void Listen(IPAddress address, int port)
    {
        _listeners.Add(new(new IPEndPoint(address, port), _lobby, line => new HubLink(line, Worlds, port + 1, TryMakeWay), Wake));
        _listeners.Add(new(new IPEndPoint(address, port + 1), _lobby, line => new SimulationLink(line, Worlds), Wake));
    }

    /// <summary>Only the game's own server, for which another is started at once, and only when nobody plays and all is saved.</summary>
    private bool TryMakeWay()
    {
        if (!_options.IsForGame || _lobby.HasPlayers) return false;
        Worlds.SaveAll();
        foreach (var folder in _folders) folder.Finish();
        if (FindUnsavedFolder() is not null) return false;

        Journal.Write("makes way for the server of another build");
        _claim.RemovePort();
        _end = Clock.Realtime + SecondsToHear;
        return true;
    }

    private void StopListening()
    {
        foreach (var listener in _listeners) listener.Dispose();
        _listeners.Clear();
    }

    /// <summary>The game that has started the server reads its output, and tells the player.</summary>
    private void TendFolders()
    {
        foreach (var folder in _folders) folder.Tend();
        var unsaved = FindUnsavedFolder();
        if (unsaved == _unsavedFolder) return;
        _unsavedFolder = unsaved;
        _claim.NoteUnsaved(unsaved is not null);
        Console.WriteLine(unsaved is null ? ServerTrouble.SavedAgain : $"{new ServerTrouble(TroubleKind.Unsaved, unsaved)}");
    }

    private string? FindUnsavedFolder() => Worlds.HasUnsavedWorld ? Worlds.Saves.Folder : _folders.Find(folder => folder.IsBehind)?.Folder;
}
