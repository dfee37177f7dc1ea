using Engine.Logs;

namespace Client.Diagnostics;

/// <summary>The developers' console over the running game.</summary>
public static class UIConsole
{
    public static string SimulatorPingText { get; private set; } = "";

    /// <summary>Each line of the log. Nothing shows them yet.</summary>
    public static void LogMessageReceived(string logString, string stackTrace, LogType type) { }

    public static void SetSimulatorPingText(string ping) => SimulatorPingText = ping;
}
