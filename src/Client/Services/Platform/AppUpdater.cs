namespace Client.Services.Platform;

/// <summary>Brings the player the newest version of the game.</summary>
public static class AppUpdater
{
    public static void UpdateApp() { }
}
