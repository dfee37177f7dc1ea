using Client.Cheats;
using Client.Flows;
using Client.Tutorial;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays;

// Whether the overlays are seen, and whether they take clicks.
public sealed partial class UIOverlayManager
{
    public List<HitReceiver> Raycasters = [];

    private bool _isHidden;
    private bool _raycastEnabled = true;

    /// <summary>Sees the overlays and nothing else.</summary>
    public Camera? Camera => Canvas.Camera;

    [NotAuthored]
    public bool IsHidden
    {
        get => _isHidden;
        set
        {
            _isHidden = value;
            UpdateCanvasVisibility();
            UpdateRaycasters();
        }
    }

    public void Hide() => IsHidden = true;
    public void Show() => IsHidden = false;
    public void ToggleCanvasVisibility() => IsHidden = !IsHidden;

    // also when it's nothing new: whether the player has put them away counts too
    public void ChangeVisibility(bool hide) => IsHidden = hide;

    public void PauseInteraction() => AllowInteraction(false);
    public void ResumeInteraction() => AllowInteraction(true);

    /// <summary>The guided start decides for itself what can be clicked.</summary>
    private void AllowInteraction(bool isAllowed)
    {
        if (TutorialTrigger.IsActive && !isAllowed) return;
        _raycastEnabled = isAllowed;
        UpdateRaycasters();
    }

    private void UpdateCanvasVisibility()
    {
        var isPutAway = HideUI.Current is { IsHidden: true, Mode: HideUI.Options.HideAll or HideUI.Options.HideOverlay };
        Camera?.Enabled = !_isHidden && !CheatConsole.UIHidden && !isPutAway;
    }

    private void UpdateRaycasters()
    {
        var takesClicks = _raycastEnabled && !_isHidden && !CheatConsole.UIHidden && !GameInputManager.AreButtonsOff;
        foreach (var receiver in Raycasters) receiver.Enabled = takesClicks;
    }
}
