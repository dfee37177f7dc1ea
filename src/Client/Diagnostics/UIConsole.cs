/*
 * Collects log messages in a static queue, whether or not a console exists in the scene, and shows
 * them on a panel beside build, player and frame figures. LogMessageReceived colours a message and
 * puts it in the incoming queue; OnFrame has UpdateLogs drain that into the queue of shown lines
 * while the panel is visible and the log isn't paused. The queues, the earnings and the pause flag
 * are static, so they outlast a console instance until the handler given to Statics.AtEnd resets
 * them. Show and Hide keep the panel's visibility in step with its back button registration, so
 * open and close it through them and not through Parent.
 */
using Client.Cameras;
using Client.Cheats;
using Client.Connection;
using Client.Flows;
using Client.Interface.Navigation;
using Client.Widgets;
using Engine.Interface;
using Engine.Interface.Typesetting;
using Engine.Logs;
using Engine.Running;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Client.Diagnostics;

/// <summary>The developers' console over the running game. It gathers the log from the start, and opens for those whom the server allows it.</summary>
public sealed partial class UIConsole : SceneSingleton<UIConsole>, IBackButtonHandler
{
    public const string EnabledPrefsKey = "ConsoleEnabled";

    /// <summary>
    /// MostLines bounds each of the two queues separately and counts entries, not lines of text: an
    /// exception with its stack trace is one entry.
    /// </summary>
    private const int MostLines = 1000, FasterSpeed = 2;

    private static readonly Queue<string> ConsoleLogLinesIncoming = [], ConsoleLogLines = [];
    private static long _moneyEarnedInSession;
    private static bool _isLogPaused;

    public GameState GameUIState;
    public SceneObject Parent = null!;
    public Button OnScreenButton = null!, CheatsButton = null!, ToggleLogging = null!, SendLogs = null!, FpsToggle = null!;
    public Label FpsText = null!, Logs = null!, Info = null!, PauseLogsText = null!;
    public ScrollView LogScroll = null!;

    static UIConsole() => Statics.AtEnd(static () =>
    {
        ConsoleLogLinesIncoming.Clear();
        ConsoleLogLines.Clear();
        (_moneyEarnedInSession, _isLogPaused) = (0, false);
    });

    public static string SimulatorPingText { get; private set; } = "";

    /// <summary>The server has allowed it on this device.</summary>
    public static bool PrefsEnabled
    {
        get => PrefsHelper.Get(EnabledPrefsKey, false);
        set => PrefsHelper.Set(EnabledPrefsKey, value);
    }

    public static bool IsAllowed => PrefsEnabled || PlayerData.CheatsEnabled;

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;

    /// <summary>Shows or hides the keys that lead to the console and the cheats.</summary>
    public static void OnConsoleOrCheatStateChange()
    {
        // Without a console in the scene this does nothing; RegisterInstance calls it again, so
        // that a new one catches up.
        Current?.OnScreenButton.SetActive(IsAllowed);
        Current?.CheatsButton.SetActive(PlayerData.CheatsEnabled);
    }

    public static void LogMessageReceived(string logString, string stackTrace, LogType type) => Append(ConsoleLogLinesIncoming, type switch
    {
        LogType.Error => $"<#FF6666>{logString}</color>",
        LogType.Assert => $"<#00FFFF>{logString}</color>",
        LogType.Warning => $"<#FFFF00>{logString}</color>",
        LogType.Exception => $"<#FF00FF>{logString}\n{stackTrace}</color>",
        _ => logString,
    });

    public static void AddMoneyEarnedInSession(long addedAmount)
    {
        // The sum grows even while no console is open; Show writes it out later through
        // UpdateInfo.
        _moneyEarnedInSession += addedAmount;
        Current?.UpdateInfo();
    }

    public static void SetSimulatorPingText(string ping)
    {
        SimulatorPingText = ping;
        Current?.UpdateInfo();
    }

    public void Show()
    {
        if (!IsAllowed) return;

        // Has to come before UpdateInfo, which returns without writing while Parent is inactive.
        Parent.SetActive(true);
        UpdateInfo();
        Register();
    }

    public void Hide()
    {
        Parent.SetActive(false);
        Unregister();
    }

    public void Toggle()
    {
        if (Parent.ActiveSelf) Hide();
        else Show();
    }

    public void NavigateBack(bool visualize = true) => Hide();
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    public void OnScreenButtonClick()
    {
        // With cheats enabled, a click while the console is closed goes to the cheat panel, and a
        // click while it's open closes the console. Without cheats the key just toggles the
        // console.
        if (!Parent.ActiveSelf && PlayerData.CheatsEnabled) CheatConsole.TogglePanel();
        else Toggle();
    }

    public void OpenCheats()
    {
        if (!PlayerData.CheatsEnabled) return;

        Hide();
        CheatConsole.ShowPanel();
    }

    public void ToggleLogsPause()
    {
        // Messages still enter the incoming queue during a pause and are shown after it, as far as
        // they are among the newest 1000.
        _isLogPaused = !_isLogPaused;
        PauseLogsText.Text = _isLogPaused ? "Logs Off" : "Logs On";
    }

    public void ToggleFPS() => FpsText.SetActive(!FpsText.Object.ActiveSelf);

    public void SendScreenshotLog()
    {
        if (ClientConnectionManager.LocalMode) Log.Line(ScreenshotLog.LocalRefusal);
        else StartRoutine(ScreenshotLog.Send(Hide, Show, static line => Logger.Log(line), static line => Logger.LogError(line)));
    }

    /// <summary>Only while it is open: coins come in all the time.</summary>
    public void UpdateInfo()
    {
        if (!Parent.ActiveSelf) return;

        var (player, world, build) = (PlayerData.Client, SandboxData.Client, BuildManifest.Manifest);
        // Written on Show and when earnings or ping change, not on each frame, so the FPS and
        // frame times are those of the last such call. Without player or world data the versions
        // read -1. Times are cut to whole milliseconds: 0.0167 s reads 16 ms.
        Info.Text = $"""
            Build number: {build.buildNumber}
            Build started: {build.buildStartTime}
            Created version: PD: {player?.StartedSimulationVersion ?? -1} SBD: {world?.CreatedWithSimulationVersion ?? -1}
            Saved version: {SimulatorProtocol.SimulationVersion}
            ID: {IdentifierManager.PlayerID.Value}
            Region: {SystemLocale.RegionCodeISO}
            Money earned in session: {_moneyEarnedInSession}
            Ping simulator: {SimulatorPingText}
            FPS avg: {Timekeeper.FPSAverage:00}
            FPS: {Timekeeper.FPS:00}
            Frame time avg: {(int)(Timekeeper.UnscaledDeltaTimeAverage * 1000)} ms
            Frame time: {(int)(Timekeeper.UnscaledDeltaTime * 1000)} ms
            Safe area: {Screen.SafeArea}
            Drags: {(CameraScript.Current is { } view ? $"{view.DraggingCount}" : "n/a")}
            Time: {FPSTextUpdater.GameTime}
            UTC offset: {player?.UTCOffset ?? default}
            Faster Simulation: {(world is { FasterSimulation: true } ? "Yes" : "No")} speed: {FasterSpeed}

            """;
    }

    public void UpdateLogs()
    {
        while (ConsoleLogLinesIncoming.TryDequeue(out var line)) Append(ConsoleLogLines, SpellOutMissing(line));
        Logs.Text = string.Join('\n', ConsoleLogLines) + "\n";
        // The content needs its new size before the scroll position is set, or the position would
        // be worked out from the old height.
        UiLayout.Rebuild(LogScroll.Content);
        LogScroll.NormalizedPosition = Vector2.Zero;
    }

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        OnConsoleOrCheatStateChange();
    }

    protected override void OnFrame()
    {
        // The count check spares joining up to 1000 entries and rebuilding the layout in frames
        // that bring nothing new.
        if (!_isLogPaused && Parent.ActiveInHierarchy && ConsoleLogLinesIncoming.Count > 0) UpdateLogs();
    }

    private static void Append(Queue<string> lines, string line)
    {
        lines.Enqueue(line);
        // One removal is enough, since entries are added singly and only here: the 1001st pushes
        // out the oldest.
        if (lines.Count > MostLines) lines.Dequeue();
    }

    private string SpellOutMissing(string line)
    {
        // Puts the decimal UTF-16 units in place of a letter that the font lacks: é would become
        // char:233, and U+1F600, which takes two units, char:55357char:56832. It's done on
        // draining and not on arrival, because the font belongs to the console instance and
        // messages may come before there is one.
        foreach (var letter in Logs.Font.FindMissing(line))
            line = line.Replace($"{letter}", string.Concat($"{letter}".Select(static unit => $"char:{(int)unit}")), StringComparison.Ordinal);
        return line;
    }
}
