using Client.Startup;
using Engine.Running;
using Simulation.Localization;
using Simulation.Protocol;

namespace Client.Connection;

/// <summary>
/// Keeps the player connected for as long as the program runs: asks the hub where to play, opens a link to that server, and
/// another whenever one breaks. One routine at a time follows the links; each stage starts the next.
/// </summary>
public sealed partial class ClientConnectionManager : LogableSingleton<ClientConnectionManager>
{
    /// <summary>After as many attempts without success, what the hub has once said is doubted.</summary>
    private const int MaxRetries = 3;

    private const float RetrySeconds = 3;

    public static readonly PrefsEntry<ConnectionMode> DefaultConnectionMode = new("DefaultConnectionMode");

    /// <summary>The server that the hub named last.</summary>
    public static readonly PrefsEntry<ContactInfoCached> SimulatorServerContactCache = new("SimulatorServerContactCache");

    public static readonly QelTimespan CacheValidDuration = QelTimespan.FromHours(10);

    /// <summary>After a longer pause the world is loaded anew instead of making up for it.</summary>
    public static readonly QelTimespan FastForwardLimit = QelTimespan.FromMinutes(30);

    /// <summary>How long the other end may take for a handshake or an answer.</summary>
    public static readonly QelTimespan StageDuration = QelTimespan.FromMinutes(1);

    private Routine? _routine;
    private int _routinesStarted;
    private int _retryCounter;
    private bool _ipv4Disabled;

    static ClientConnectionManager() => _logName = nameof(ClientConnectionManager);

    /// <summary>Look for a simulation server on this machine only.</summary>
    public static bool LocalMode { get; private set; }

    public static bool DidConnectWithinSessionToSepionHub { get; private set; }
    public static bool DidConnectWithinSessionToSimulatorServer { get; private set; }

    /// <summary>Ends all links and attempts.</summary>
    public void Stop()
    {
        _routine?.Stop();
        _routine = null;
        _hubProtocol?.Disconnect();
        _hubProtocol = null;
        DropSimulatorLink();
    }

    /// <summary>Goes on where it stopped.</summary>
    public void Resume()
    {
        if (!UIManagerClientBackend.UserHasAgreed) Run(FirstConnectRoutine());
        else if (_simContact is null) ConnectSepionHub();
        else Run(SimulatorConnectRoutine());
    }

    public void Reconnect()
    {
        Stop();
        Resume();
    }

    /// <summary>The server doesn't have the player any more: everything begins anew, at the hub.</summary>
    public void Expunged()
    {
        Stop();
        _simContact = null;
        GameLoader.Reload();
        ConnectSepionHub();
    }

    /// <summary>The player goes on elsewhere, and may come back here.</summary>
    public void Replaced()
    {
        Stop();
        GameLoader.Unload();
        BeginExplanation();
        if (UIManagerClientBackend.Instance is not { } screens) return;

        screens.LoadingScreen.Show();
        screens.ShowMessage(
            UIManagerClientBackend.REPLACED, LocalizedTerms.General.MESSAGE_REPLACED_DEVICE_TITLE, LocalizedTerms.General.MESSAGE_REPLACED_DEVICE_DESC,
            LocalizedTerms.General.RECONNECT_TEXT, isCloseable: false, closeOnClick: true, () =>
            {
                GameLoader.Reload();
                ConnectSepionHub();
            });
    }

    /// <summary>Serves developers alone.</summary>
    public void ConnectRemoteOrLocal(bool localMode)
    {
        LocalMode = localMode;
        DefaultConnectionMode.Value = localMode ? ConnectionMode.Local : ConnectionMode.Remote;
        Stop();
        _simContact = null;
        ConnectSepionHub();
    }

    /// <summary>Serves developers alone.</summary>
    public bool ToggleIPv4Disabled()
    {
        _ipv4Disabled = !_ipv4Disabled;
        if (!_ipv4Disabled) return false;

        Stop();
        _simContact = null;
        Resume();
        return true;
    }

    /// <summary>Something came in over any link.</summary>
    public void NetworkActivity() => UIManagerClientBackend.Instance?.ShowConnectionLost(false);

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        if (Instance == this) LocalMode = DefaultConnectionMode.Value == ConnectionMode.Local;
    }

    protected override void OnStart() => Run(FirstConnectRoutine());

    private static void ReportLost(string reason)
    {
        LogNoTrace(reason);
        UIManagerClientBackend.Instance?.ShowConnectionLost(true);
    }

    private IEnumerator<Wait?> FirstConnectRoutine()
    {
        yield return Wait.Until(() => UIManagerClientBackend.UserHasAgreed);
        if (IsServerOfTheHub && !LocalMode && SimulatorServerContactCache.Value is { } known && IsFresh(known))
        {
            LogNoTrace("skip connecting sepion hub, using cached simulation server connection info");
            _simContact = known.Contact;
            Run(SimulatorConnectRoutine());
        }
        else ConnectSepionHub();
    }

    /// <summary>From now on this stage is the one to be stopped.</summary>
    private void Run(IEnumerator<Wait?> stage)
    {
        var number = ++_routinesStarted;
        var routine = StartRoutine(stage);
        // The routine may have come to its end at once, and have started the next one.
        if (number == _routinesStarted) _routine = routine;
    }

    /// <summary>Each attempt waits longer than the last. Meanwhile the server on this machine is started if it's gone.</summary>
    private IEnumerator<Wait?> WaitForRetry()
    {
        var server = LocalServer.Ensure();
        yield return Wait.RealSeconds(_retryCounter * RetrySeconds);
        yield return server;
    }
}
