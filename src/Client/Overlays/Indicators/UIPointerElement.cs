using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Client.Overlays.Indicators;

/// <summary>An arrow towards a target, which stays on the screen when the target leaves it.</summary>
public partial class UIPointerElement : Component
{
    public HighlightSettings Settings = new();
    public bool UseContinuousUpdate = true;
    [NotAuthored] public UiRect? TargetRectTransform;

    /// <summary>The arrow stays inside it; its own parent is where a target counts as seen.</summary>
    [Optional] public UiRect? Parent;

    /// <summary>Points to the right while it isn't turned.</summary>
    public UiRect RotateChild = null!;

    /// <summary>The target stands in the world.</summary>
    public bool IsWorld;

    public UiCanvas? Canvas { get; private set; }
    public State CurrentState { get; private set; }

    /// <summary>The position of the target, in pixels.</summary>
    public Vector2 Position => IsWorld ? UIHelpers.Project(TargetRectTransform!.Object.Position) : TargetRectTransform!.Object.Position;

    /// <summary>A gold arrow of any kind: <c>UIPointerElement.Create(area, new UIPointerElement())</c>.</summary>
    public static T Create<T>(Spot parent, T element) where T : UIPointerElement
    {
        var box = Part.Box(parent, "pointer").Centered(84, 84);
        element.RotateChild = Part.Picture(box, "solid/ArrowRightBold/gold").Filling().Rect;
        return box.Object.Add(element);
    }

    public virtual void Init(UiRect? targetRectTransform, HighlightSettings? settings = null)
    {
        SetState(State.Inactive, force: true);
        Canvas = Object.GetAbove<UiCanvas>();
        Parent ??= Get<UiRect>()!.Parent;
        Settings = settings ?? Settings;
        TargetRectTransform = settings?.OverrideTarget ?? targetRectTransform;
        PointAtTarget();
    }

    public void SetState(State newState, bool force = false)
    {
        if (newState == CurrentState && !force) return;
        CurrentState = newState;
        ActivateChildren(newState == State.Active);
    }

    public virtual void ActivateChildren(bool activate)
    {
        foreach (var child in Object.Children) child.SetActive(activate);
    }

    public bool IsTargetVisible(UiRect parent) => (parent.Parent ?? parent).Contains(Position);

    public void PointAtTarget()
    {
        var isThere = TargetRectTransform.IsAlive() && TargetRectTransform.Object.ActiveInHierarchy;
        var isNeeded = isThere && !(Settings.HideWhenTargetVisible && IsTargetVisible(Parent!));
        SetState(isNeeded ? State.Active : State.Inactive);
        if (!isNeeded) return;

        Track();
        var self = Get<UiRect>()!;
        if (Settings.ClampToScreen) self.LocalPosition = UIHelpers.ClampToParent(Parent!, self);
    }

    /// <summary>The pointer stands between the middle of the screen and the target, and points outwards.</summary>
    public void TrackByDisplacementFromScreenCenter(Vector2 displacement) => PointAlong(displacement.Normalized);

    /// <summary>The pointer stands below a target in the upper half of the screen, and above any other.</summary>
    public void TrackByScreenPosition(Vector2 displacement) => PointAlong(displacement.Y > 0 ? Vector2.Up : -Vector2.Up);

    public void PointFromForcedDirection(ForceDirection forcedDirection) => PointAlong(forcedDirection switch
    {
        ForceDirection.ToLeft => -Vector2.Right,
        ForceDirection.ToRight => Vector2.Right,
        ForceDirection.ToTop => Vector2.Up,
        ForceDirection.ToBottom => -Vector2.Up,
        _ => throw new ArgumentOutOfRangeException(nameof(forcedDirection)),
    });

    protected override void OnAfterWorld()
    {
        if (UseContinuousUpdate) PointAtTarget();
    }

    private void Track()
    {
        var fromMiddle = Position - Screen.Size / 2;
        if (Settings.Mode == TrackMode.ScreenCenter) TrackByDisplacementFromScreenCenter(fromMiddle);
        else if (Settings.Mode == TrackMode.ScreenPosition) TrackByScreenPosition(fromMiddle);
        else if (Settings.Mode == TrackMode.ForceDirection) PointFromForcedDirection(Settings.ForcedDirection);
        else throw new ArgumentOutOfRangeException(nameof(Settings));
    }

    private void PointAlong(Vector2 way)
    {
        RotateChild.Object.Rotation = Quaternion.Euler(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        Object.Position = Position - way * Settings.DistanceOffset;
    }
}
