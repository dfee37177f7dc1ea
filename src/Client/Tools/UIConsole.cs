namespace Client.Tools;

/// <summary>The developers' console over the running game.</summary>
public static class UIConsole
{
    public static string SimulatorPingText { get; private set; } = "";

    public static void SetSimulatorPingText(string ping) => SimulatorPingText = ping;
}
