using Engine.Logs;

namespace Client.Diagnostics;

/// <summary>The developers' console over the running game.</summary>
public static class UIConsole
{
    public static string SimulatorPingText { get; private set; } = "";

    /// <summary>The server has allowed it on this device.</summary>
    public static bool PrefsEnabled
    {
        get => PrefsHelper.Get("ConsoleEnabled", false);
        set => PrefsHelper.Set("ConsoleEnabled", value);
    }

    /// <summary>Shell: shows or hides the keys that lead to the console and the cheats.</summary>
    public static void OnConsoleOrCheatStateChange() { }

    /// <summary>Each line of the log. Nothing shows them yet.</summary>
    public static void LogMessageReceived(string logString, string stackTrace, LogType type) { }

    public static void SetSimulatorPingText(string ping) => SimulatorPingText = ping;
}
