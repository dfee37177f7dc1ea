/*
 * Moves, zooms and turns the view with tweens that run side by side for CameraAnimationTime under
 * one easing. Startsequence records the present state, hides the cheat panel and, if asked, the
 * HUD, locks the camera and starts the tweens, whose steps act on the current CameraScript. When
 * the movement ends, AnimationDone restores what the settings ask for and raises OnAnimationDone,
 * to which a next flight can be attached. Without a current CameraScript nothing starts, and the
 * signal isn't raised.
 */
using Client.Cheats;
using Client.Country;
using Client.Hud;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Cameras;

/// <summary>A flight of the view from place to place, for films of the game. At its end the next one may begin.</summary>
public sealed class CameraAnimationScript : Component
{
    [Optional] public SceneObject? CameraStartPosition;
    public SceneObject CameraTargetPosition = null!;

    /// <summary>The view turns to the first one at the start, and to the second one on the way.</summary>
    [Optional] public SceneObject? CameraLookAtStartPosition;
    [Optional] public SceneObject? CameraLookAtTargetPosition;

    /// <summary>0 is nearest, 1 farthest; below 0 it begins as it is.</summary>
    public float CameraStartZoom = -1;
    public float CameraEndZoom = 0.2f;

    /// <summary>Seconds.</summary>
    public float CameraAnimationTime;

    public bool DayAndNightCycle;
    public bool HideTheWholeUI;
    public bool EnableUIAfterDone;
    public bool EnableCameraMovementAfterDone;
    public Ease Easing = Ease.InOutQuint;
    public Signal OnAnimationDone = new();

    private bool _cheatPanelWasActive;
    /// <summary>
    /// The tweens read their starting values from these fields, and the steps of zoom and movement
    /// write back to them; _currentRotation keeps the rotation from before the flight.
    /// </summary>
    private float _currentZoom;
    private Vector3 _currentPosition;
    private Quaternion _currentRotation;
    private float _turned;

    public void Startsequence()
    {
        if (CameraScript.Current is not { } view) return;

        // Has to be read before the panel is hidden, so that AnimationDone shows it again only if
        // it was open.
        _cheatPanelWasActive = CheatConsole.IsPanelVisible;
        CheatConsole.HidePanel();
        if (DayAndNightCycle) PassDay();
        if (HideTheWholeUI) ResourceUIHandler.Current?.ToHideHUD(HUDFlags.All);
        if (CameraStartZoom >= 0) view.SetZoomRelative(CameraStartZoom);
        (_currentZoom, _currentPosition, _currentRotation) = (view.CurrentZoomLevel, view.Object.Position, view.Object.Rotation);
        DisableCameraMovement();

        Fly(static flight => flight._currentZoom, static (flight, zoom) => flight.Zoom(zoom), CameraEndZoom);
        if (CameraStartPosition.IsAlive())
        {
            // SetPosition only sets a goal for the view. The flight begins at the start place
            // because _currentPosition is set to it before the tween is made.
            view.SetPosition(CameraStartPosition.Position);
            _currentPosition = CameraStartPosition.Position;
        }
        if (CameraLookAtTargetPosition.IsAlive()) Turn(view);
        // Only this tween reports the end; the zoom and the turn take the same time.
        Tweens.To(this, static flight => flight._currentPosition, static (flight, place) => flight.Move(place),
            CameraTargetPosition.Position, CameraAnimationTime)
            .SetEase(Easing).OnComplete(AnimationDone);
    }

    public void AnimationDone()
    {
        if (_cheatPanelWasActive) CheatConsole.ShowPanel();
        if (HideTheWholeUI) ResourceUIHandler.Current?.ToHideHUD(HUDFlags.All);
        // Showing comes after hiding, so with both settings on the HUD ends up visible.
        if (EnableUIAfterDone) ResourceUIHandler.Current?.ToShowHUD(HUDFlags.All);
        if (CameraScript.Current is { } view)
        {
            view.SetPosition(CameraTargetPosition.Position);
            // LookOn doesn't write to _currentRotation, so this gives the view back the rotation
            // it had before the flight turned it.
            view.Object.Rotation = _currentRotation;
        }
        // Unlocking before the signal lets a flight that a listener starts lock the camera again.
        if (EnableCameraMovementAfterDone) EnableCameraMovement();
        OnAnimationDone.Raise();
    }

    public void DisableCameraMovement() => CameraScript.Current?.ChangeLockCamera(true);

    public void EnableCameraMovement()
    {
        CameraScript.Current?.ChangeLockCamera(false);
        OnAnimationDone.Remove(EnableCameraMovement);
    }

    private void PassDay()
    {
        if (LightController.Current is not { } light) return;
        light.AnimationDuration = CameraAnimationTime;
        light.DayCycleAnimation();
    }

    private void Turn(CameraScript view)
    {
        if (CameraLookAtStartPosition.IsAlive()) view.Object.LookAt(CameraLookAtStartPosition.Position);
        // Taken after the optional look at the first place, so that the turn starts from there.
        // The share then runs from 0 to 1: at 0.5 the view is halfway between this rotation and
        // the one that faces the target.
        var start = view.Object.Rotation;
        _turned = 0;
        Fly(static flight => flight._turned, (flight, turned) => flight.LookOn(start, turned), 1);
    }

    private void Fly(Func<CameraAnimationScript, float> get, Action<CameraAnimationScript, float> set, float end) =>
        Tweens.To(this, get, set, end, CameraAnimationTime).SetEase(Easing);

    private void Zoom(float zoom)
    {
        _currentZoom = zoom;
        CameraScript.Current?.SetZoomRelative(zoom);
    }

    private void Move(Vector3 place)
    {
        _currentPosition = place;
        CameraScript.Current?.OnAnimateMove(place);
    }

    /// <summary>The way to what it looks at changes as it flies.</summary>
    private void LookOn(Quaternion start, float turned)
    {
        _turned = turned;
        if (CameraScript.Current is not { } view || !CameraLookAtTargetPosition.IsAlive()) return;
        view.Object.Rotation = Quaternion.Slerp(start, Quaternion.Look(CameraLookAtTargetPosition.Position - view.Object.Position), turned);
    }
}
