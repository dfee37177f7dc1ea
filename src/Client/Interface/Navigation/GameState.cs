using Client.Hud;

namespace Client.Interface.Navigation;

/// <summary>The wishes of a screen for the map and the HUD around it.</summary>
public struct GameState
{
    public bool GrayoutWorld;
    public bool HideWorldCanvas;
    public bool LockCamera;
    public HUDDisplayInfo.State HUDPosition;
    public HUDFlags VisibleUI;

    /// <summary>Only the counters stay; the map lives on without its icons and can't be moved.</summary>
    public static GameState Modal => new() { VisibleUI = HUDFlags.TopPanel, HideWorldCanvas = true, LockCamera = true };

    public override readonly string ToString() =>
        $"UIGameState.Move:\n GrayoutWorld: {GrayoutWorld}\n HideWorldCanvas: {HideWorldCanvas}\n LockCamera: {LockCamera}\n HUDShowOnly: {VisibleUI}";
}
