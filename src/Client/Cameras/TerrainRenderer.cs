using Client.Country;
using Client.Flows;
using Client.Harbour;
using Client.Hud.Prompts;
using Client.Overlays;
using Client.Routes;
using Client.Sequences;
using Client.Startup;
using Client.Tutorial.Pointers;
using Engine.Cameras;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;

namespace Client.Cameras;

/// <summary>
/// Hears taps and drags on the ground, and passes them on to whoever moves the view or builds there. Things on the map hand
/// their drags over to it, so that the player can pull the country by them too.
/// </summary>
public sealed class TerrainRenderer : SceneSingleton<TerrainRenderer>, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    /// <summary>Metres. The pointer has jumped.</summary>
    private const float LongestStep = 100;

    [Optional] public GrayoutHelper? GrayoutHelper;

    private BoxCollider? _raycastCollider;
    private Timestamp _lastTap;

    public delegate void TerrainTouchCallback(TerrainTouch touch);

    public static event TerrainTouchCallback? OnWorldTouch;
    public static event TerrainTouchCallback? OnWorldDrag;
    public static event TerrainTouchCallback? OnWorldDragStart;
    public static event TerrainTouchCallback? OnWorldDragEnd;

    static TerrainRenderer() => Statics.AtReload(static () => OnWorldTouch = OnWorldDrag = OnWorldDragStart = OnWorldDragEnd = null);

    public static bool HasInstance => Current is not null;

    /// <summary>Lets the ground keep its colours while the world is grey.</summary>
    public void ExcludeGrayout() => GrayoutHelper?.ToggleGrayout(true, GrayoutHelper.AppliesTo.NewOnly);
    public void IncludeGrayout() => GrayoutHelper?.ToggleGrayout(false, GrayoutHelper.AppliesTo.NewOnly);
    public void ReapplyGrayout() => GrayoutHelper?.ReapplyGrayout();

    public bool Raycast(Ray ray, out RayHit hit)
    {
        hit = default;
        _raycastCollider ??= Get<BoxCollider>();
        return _raycastCollider.IsAlive() && _raycastCollider.Raycast(ray, out hit);
    }

    /// <summary>The ground is level, whatever it looks like.</summary>
    public float GetHeight(Vector3 point) => 0;

    public void OnDragBegin(PointerEvent e) => OnWorldDragStart?.Invoke(Describe(e));
    public void OnDragEnd(PointerEvent e) => OnWorldDragEnd?.Invoke(Describe(e));

    public void OnDrag(PointerEvent e)
    {
        if (OnWorldDrag is null || CameraScript.Current is not { } view) return;
        if (!Rays.Cast(view.MainCamera.ScreenToRay(e.Position - e.Delta), out var before)) return;

        var touch = Describe(e);
        touch.TouchPoint = touch.TouchPoint.X0Z();
        touch.DragDelta = (touch.TouchPoint - before.Point).X0Z();
        if (touch.DragDelta.Length <= LongestStep) OnWorldDrag(touch);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (CameraScript.Current is { } view && view.IsBlockRaycastFlag(RaycastFlags.Terrain))
        {
            if (!view.IsDragging && TutorialPointerManager.Current?.IsPointing == true) UIPromptManager.Hint("Tutorial/ONE_BY_ONE");
            return;
        }
        OnWorldTouch?.Invoke(Describe(e));

        if (UIManager.IsPlacementActive || UIOverlayManager.Current is { BlockSelection: true }) return;
        if (BackButtonManager.AllowTransitionOrEscape() || CloseSelection()) return;
        if (IsBusy || Pointer.FingerCount > 1 || e.IsDragging || UIOverlayManager.Current?.ForgetPick() == true) return;
        CountTap(e);
    }

    /// <summary>A second one is a mistake, and goes.</summary>
    protected override void RegisterInstance()
    {
        if (Current is { } first && first != this) Object.Destroy();
        else base.RegisterInstance();
    }

    /// <summary>The player is told or shown something, and taps for that.</summary>
    private static bool IsBusy =>
        GameLoader.State != GameLoader.LoadingState.Loaded || RequestCompletedSequence.IsActive
            || ReturnExperienceHandler.IsActive || GameSequenceManager.IsExecuting;

    private static TerrainTouch Describe(PointerEvent e) =>
        new() { PointerEventData = e, TouchPoint = e.Hit.Point, ScreenTouchPoint = e.Position, ScreenTouchDelta = e.Delta };

    private static bool CloseSelection()
    {
        if (UIShipSelectorPanel.Current is { IsVisible: true } ships)
        {
            ships.InstantHide();
            return true;
        }
        if (UIRouteCreatorPanel.Current is not { IsVisible: true } routes) return false;
        routes.Hide(static () => UIOverlayManager.Current?.ClearSelection());
        UIManager.Current?.OnHideActions();
        return true;
    }

    /// <summary>Two in a row hide the interface, or bring it back.</summary>
    private void CountTap(PointerEvent e)
    {
        var now = Timestamp.Now;
        if (now - _lastTap < QelTimespan.FromSeconds(HideUI.DoubleTapThreshold))
        {
            HideUI.Current?.Toggle(e);
            _lastTap = default;
        }
        else _lastTap = now;
    }
}
