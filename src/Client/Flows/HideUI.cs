/*
 * Hides and shows the HUD canvas and the map overlays, together or one of them, as Mode says.
 * Toggle flips IsHidden and UpdateHide applies it to the parts that Mode names. The way back
 * through SafeResume and Resume shows both parts, whatever Mode is.
 */
using Client.Cameras;
using Client.Country;
using Client.Hud.Prompts;
using Client.Overlays;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Simulation.Localization;

namespace Client.Flows;

/// <summary>Hides the interface after a double click on the ground, so that the player sees only the country.</summary>
public sealed class HideUI : SceneSingleton<HideUI>
{
    /// <summary>Seconds between the two clicks, at most.</summary>
    public const float DoubleTapThreshold = 0.5f;

    /// <summary>
    /// The same for every notice of one run. String hashes differ from one run of the program to
    /// the next, so it mustn't be stored.
    /// </summary>
    private static readonly int NoticeID = "Hide UI".GetHashCode(StringComparison.Ordinal);

    /// <summary>
    /// Starts as HideAll, the first of the options, unless it's set otherwise.
    /// </summary>
    public Options Mode;

    // These four are the notice's.
    public float FontSize = 50;
    public float MoveAmount = 30;
    public float Show = 0.4f;
    public bool UpdatePos;

    public enum Options { HideAll, HideHud, HideOverlay, HideOff }

    public bool IsHidden { get; private set; }

    /// <summary>
    /// Looked up at each use, so no canvas is held on to.
    /// </summary>
    private static UiCanvas[] DisableCanvases => [Canvases.For(ScreenOrder.Hud).Get<UiCanvas>()!];

    /// <returns>Whether it was hidden and comes back: then the click was for that.</returns>
    public static bool SafeResume()
    {
        if (Current is not { IsHidden: true } hider) return false;

        hider.Resume();
        return true;
    }

    public void Toggle(PointerEvent eventData)
    {
        // A lesson, or a block on double taps at the camera, leaves everything as it is.
        if (TutorialTrigger.IsActive || CameraScript.Current?.IsBlockRaycastFlag(RaycastFlags.DoubleTap) == true) return;

        IsHidden = !IsHidden;
        if (Mode != Options.HideOff)
        {
            var text = IsHidden ? LocalizedTerms.General.HIDEUI_ENABLED : LocalizedTerms.General.HIDEUI_DISABLED;
            UIPromptManager.Prompt(eventData.Position, text, UpdatePos, UIPromptBase.MoveDirection.Up, Show, Show, new(0, MoveAmount), FontSize, NoticeID);
        }
        UpdateHide();
    }

    /// <summary>
    /// Unlike the double click, this asks for no permission and shows no notice. The mode stays set
    /// for later clicks.
    /// </summary>
    public void Toggle(Options mode)
    {
        (Mode, IsHidden) = (mode, !IsHidden);
        UpdateHide();
    }

    public void Resume()
    {
        if (!IsHidden) return;

        IsHidden = false;
        // Both parts are shown without a look at Mode, which may have changed since they were
        // hidden.
        HideAll(false);
    }

    public void UpdateHide()
    {
        // HideOff matches neither line, so nothing is touched then.
        if (Mode is Options.HideAll or Options.HideOverlay) HideOverlay(IsHidden);
        if (Mode is Options.HideAll or Options.HideHud) HideHUD(IsHidden);
    }

    public void HideAll(bool isHidden)
    {
        HideOverlay(isHidden);
        HideHUD(isHidden);
    }

    public void HideHUD(bool isHidden)
    {
        foreach (var canvas in DisableCanvases) canvas.Enabled = !isHidden;
    }

    public void HideOverlay(bool isHidden)
    {
        // Takes the hidden state as it is, whereas the markers below want the opposite.
        UIOverlayManager.Current?.ChangeVisibility(isHidden);
        ToggleLevelMarkers(isHidden);
    }

    /// <summary>
    /// Sets the state from the argument and doesn't flip it, so repeated calls do no harm.
    /// </summary>
    public void ToggleLevelMarkers(bool isHidden) => LevelMarkersContainer.SetInteractable(!isHidden);

    /// <summary>Shows everything, and later double clicks hide nothing.</summary>
    public void ResetHideUi()
    {
        Mode = Options.HideOff;
        HideAll(false);
    }
}
