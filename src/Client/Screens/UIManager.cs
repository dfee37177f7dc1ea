namespace Client.Screens;

/// <summary>Leads from what the player taps to the screen for it. There are none yet.</summary>
public sealed class UIManager : SceneSingleton<UIManager>
{
    /// <summary>The player is choosing where to put a building.</summary>
    public static bool IsPlacementActive => false;

    /// <summary>Nothing is selected any more, and nobody followed.</summary>
    public void OnHideActions() { }
}
