using Client.Connection;
using Client.Country;
using Client.Samples;
using Client.Startup;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Engine.Time;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Player.Piloting;

/// <summary>
/// Plays the whole real game as a person does: against the real server, through pointer and keys alone, but without a display
/// and as fast as the machine can. The game's statics allow one at a time in a process.
/// </summary>
public sealed partial class Pilot : IDisposable
{
    /// <summary>Sent from the support form without an address, it brings the cheats.</summary>
    public const string CheatWord = "sesame";

    private static readonly string[] ServerArguments = ["--manual", "--cheat-word", CheatWord];

    /// <summary>Silence on a link means little while the machine is busy with others.</summary>
    private const int PatienceOfTheServer = 20;

    private readonly PilotOptions _options;
    private readonly MemorySettings _settings = new();
    private readonly Match _match;
    private readonly Wire _wire;
    private Studio? _studio;
    private bool _hasStarted;

    /// <summary>Starts server and game, and waits until the game waits for the player: at the agreement, or in the world.</summary>
    public Pilot(PilotOptions options) : this(options, null, GrownCompany.ID) { }

    /// <param name="server">The server of somebody else, who has put the company there; none for an own one.</param>
    /// <param name="company">The ID of the grown company.</param>
    internal Pilot(PilotOptions options, IServerLine? server, string company)
    {
        _options = options;
        CompanyID = company;
        _match = new(server ?? new ServerProcess(ServerArguments), options.Start);
        _wire = new(_match.Server.Port);
        try
        {
            if (server is null) FurnishServer();
            Open();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>The client's. It is another one after each restart and reload.</summary>
    public SandboxData World => SandboxData.Client ?? throw Fail("There is no world");
    public PlayerData Owner => World.Player!;

    /// <summary>Serves deeds that no verb does.</summary>
    public TestHost Host => _match.Client.Host;

    public bool IsOpen => _studio is not null;
    public bool IsLinkCut => _wire.IsBroken || _match.IsMute;
    public string ServerFolder => OwnServer!.Folder;

    private string CompanyID { get; }
    private ServerProcess? OwnServer => _match.Server as ServerProcess;

    /// <summary>Closes the game and its server, as at the end of a day, and starts both again with what they have saved.</summary>
    /// <param name="absence">Goes by in between.</param>
    public void Restart(TimeSpan absence = default)
    {
        Close();
        RestartServer(absence);
        Open();
    }

    /// <summary>The games that were open are started again, the others stay closed.</summary>
    /// <param name="absence">Goes by in between.</param>
    public void RestartServer(TimeSpan absence = default)
    {
        var wasOpen = IsOpen;
        Close();
        // A guest can't end the server.
        if (OwnServer is not { } server) Skip(absence);
        else if (_guest is null) Restart(server, absence);
        else _guest.StayAway(absence, () => Restart(server, absence));
        if (wasOpen) Open();
    }

    /// <summary>Closes the game alone. Both ends must agree at that moment.</summary>
    public void Close()
    {
        if (!IsOpen) return;
        CompareEnds();
        Quit();
    }

    /// <summary>Starts the game that was closed.</summary>
    public void Open()
    {
        if (IsOpen) return;
        // All clocks stand while a game loads, so that it would wait for ever for somebody who says nothing.
        _wire.IsDeaf = _match.IsMute = false;
        _match.Seat(new(_wire.Port, _match.Now, prepare: PrepareGame));
        Host.FrameLength = FrameLength;
        _hasStarted = true;
        Play(Calm);
        if (!_options.KeepsWelcome) ClickThrough();
        GatherComplaints();
    }

    /// <summary>The program goes on, but drops its world and all screens and loads them anew, as after a long pause.</summary>
    public void Reload()
    {
        CompareEnds();
        GameLoader.Reload();
        ClientConnectionManager.Instance.Reconnect();
        Await(() => GameLoader.State != GameLoader.LoadingState.Loaded, "The game doesn't leave its world");
        Play(Calm);
        ClickThrough();
    }

    /// <summary>Loses everything that either end says from now on, and tells neither. It ends with <see cref="CutLink"/>.</summary>
    public void MuteLink() => _wire.IsDeaf = _match.IsMute = true;

    /// <summary>Nothing gets through any more. Both ends live on.</summary>
    public void CutLink()
    {
        _wire.IsBroken = true;
        _wire.IsDeaf = _match.IsMute = false;
        Await(() => SimulatorClientProtocol.Instance is null, "The game doesn't notice that its link is cut");
    }

    /// <summary>Waits until the game has found its server again.</summary>
    public void MendLink()
    {
        _wire.IsBroken = false;
        Await(() => HeadlessClient.IsPlaying, "The game doesn't find its server again");
        Play(Calm);
    }

    /// <summary>The server dies without a word and without saving. A new one is there for the game after <see cref="MendLink"/>.</summary>
    public void KillServer()
    {
        GatherComplaints();
        OwnServer!.Kill();
        _wire.IsBroken = true;
        OwnServer.Start(ServerArguments);
        SetServer();
        CutLink();
    }

    /// <summary>Without any check: see <see cref="Finish"/>.</summary>
    public void Dispose()
    {
        _guest?.Dispose();
        try { CloseClient(); }
        finally
        {
            _wire.Dispose();
            _match.Dispose();
        }
    }

    private void Restart(ServerProcess server, TimeSpan absence)
    {
        server.Stop();
        _match.MoveClock(QelTimespan.FromMilliseconds(absence.TotalMilliseconds));
        server.Start(ServerArguments);
        SetServer();
    }

    private void FurnishServer()
    {
        if (_options.Company is { } level) CompanySaves.Write(OwnServer!.Folder, CompanyID, level, _options.Start, _options.Arrange);
        else if (_options.Arrange is not null) throw new ArgumentException("Only a grown company can be arranged; the smallest has level 1");
        SetServer();
    }

    private void SetServer()
    {
        _match.SetServer(_options.Seed);
        _match.Server.Ask($"patience {PatienceOfTheServer}");
    }

    private void PrepareGame()
    {
        GameScenes.HasLand = true;
        _studio = new(_options.Size);
        _land = CountryScene.Prepare();
        (Settings.Store, Dice.Shared, Clock.Zone, Clock.UtcSource) = (_settings, new(_options.Seed), _options.Zone, ReadWallClock);
        _lastStepAt = 0;
        if (!_hasStarted) StoreFirstSettings();
        Texts.Language = Texts.SavedLanguage is { Length: > 0 } saved ? saved : Texts.GetName(_options.Language);

        var lockstep = new SceneObject("lockstep");
        lockstep.Survive();
        lockstep.Add(new Lockstep(BeforeStep, BeforeFrame));
        _options.Prepare?.Invoke();
    }

    private void StoreFirstSettings()
    {
        if (_options.DisableTutorial) Settings.Set("DisableTutorial", "Yes");
        if (_options.DisableTutorial || _options.Company is not null) UIManagerClientBackend.UserAgreementSavedTimestamp = _match.Now;
        if (_options.Company is not null)
            (IdentifierManager.PlayerID.Value, IdentifierManager.InstallationID.Value) = (CompanyID, CompanySaves.InstallationOf(CompanyID));
    }

    private void CloseClient()
    {
        if (!IsOpen) return;
        // The next game in this process begins in the usual language; this one's settings keep their own.
        Settings.Store = new MemorySettings();
        Texts.Language = Texts.Languages[0].Name;
        Host.TakeLines();
        _studio!.Dispose();
        _studio = null;
        _match.CloseClient();
    }
}
