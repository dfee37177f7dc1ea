namespace Client.Cheats;

/// <summary>Where developers change the running game. Not there yet.</summary>
public static class CheatConsole
{
    public static bool IsPanelVisible => false;

    public static void ShowPanel() { }
    public static void HidePanel() { }
}
