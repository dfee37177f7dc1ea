using Client.Startup;

namespace Client.Cheats;

/// <summary>Shell: where developers change the running game. The switches are real and last as long as the program.</summary>
public sealed partial class CheatConsole
{
    public static bool RewardedAdsAvailable { get; set; } = true;

    /// <summary>What the links report waits until this is off again.</summary>
    public static bool BlockNetwork { get; set; }

    public static bool UIHidden { get; set; }
    public static bool IsPanelVisible => false;

    /// <summary>Loads the panel for a player whom the server allows it.</summary>
    [WorldReady(LoadStep.Cheats)]
    public static void Check() { }

    public static void ShowPanel() { }
    public static void HidePanel() { }
    public static void TogglePanel() { }
}
