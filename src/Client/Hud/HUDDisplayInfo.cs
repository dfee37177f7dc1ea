using Client.Interface.Controls;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Hud;

/// <summary>One part of the HUD: where it stands in each arrangement, and what of it takes clicks.</summary>
[Authored]
public sealed partial class HUDDisplayInfo
{
    public UiRect HUDElement = null!;
    [Optional] public UILevelRestrictedElement? RestrictedElement;
    public Vector2 ShownPosition, AlternativePosition, CompactPosition, HiddenPosition;

    /// <summary>The alternative position is worked out from the width of the HUD.</summary>
    public bool UseRelativeAltPosition, UseRelativeHorizontalPos, UseRelativeVerticalPos;

    public Vector2 RelativePositionMultiplier = Vector2.One, RelativePositionOffset;
    public HideMovement Movement;
    [Optional] public Button? Button, AlternativeButton;
    [Optional] public CustomButton? CustomButton;

    /// <summary>Once the part has left, it is neither drawn nor reached. It stays awake, because its clocks go on.</summary>
    public UiGroup Group = null!;

    private State _state;
    private Tween? _tweener;

    public enum HideMovement { Left, Right, Up, Down }

    public bool DoRestrictHide => RestrictedElement is { DoHide: true, IsRestricted: true };
    public SceneObject? GetButtonSceneObject => Button?.Object ?? AlternativeButton?.Object ?? CustomButton?.Object;
    public UiRect? GetButtonTransform => GetButtonSceneObject?.Get<UiRect>();

    /// <summary>How far the HUD keeps from the edge of the window on one side.</summary>
    public static Vector2 GetOffset(HideMovement movement, Vector2 min, Vector2 max) => movement switch
    {
        HideMovement.Left => new(min.X, 0),
        HideMovement.Right => new(max.X, 0),
        HideMovement.Up => new(0, max.Y),
        HideMovement.Down => new(0, min.Y),
        _ => Vector2.Zero,
    };

    public void Show(float duration, Ease ease, float delay, State shownState = State.Shown)
    {
        if (shownState == _state) return;

        if (UseRelativeAltPosition) AlternativePosition = GetRelativePosition(ResourceUIHandler.Instance.Rect.Rect.Width);
        _state = shownState;
        _tweener?.Complete();
        SetPresent(true);
        _tweener = Move(GetPosition(shownState), duration, ease, delay);
        if (shownState == State.Hidden) _tweener.OnComplete(() => SetPresent(false));
    }

    public void Hide(float duration, UiRect root, Ease ease, float delay)
    {
        if (_state == State.Hidden) return;

        _state = State.Hidden;
        _tweener?.Complete();
        var place = HiddenPosition - GetOffset(Movement, root.OffsetMin, root.OffsetMax);
        _tweener = Move(place, duration, ease, delay).OnComplete(() => SetPresent(false));
    }

    public void ButtonInvoke()
    {
        Button?.Clicked.Raise();
        AlternativeButton?.Clicked.Raise();
        CustomButton?.OnClick.Raise();
    }

    internal void SetPresent(bool isPresent) => (Group.Alpha, Group.BlocksHits, Group.Interactable) = (isPresent ? 1 : 0, isPresent, isPresent);

    private Tween Move(Vector2 place, float duration, Ease ease, float delay) =>
        HUDElement.AnchorTo(place, duration).SetEase(ease).SetDelay(delay).SetSnapping();

    private Vector2 GetPosition(State state) => state switch
    {
        State.ShownAlt => AlternativePosition,
        State.Hidden => HiddenPosition,
        State.Compact => CompactPosition,

        // The notes make room for the three supplies.
        State.Alliance when this == ResourceUIHandler.Instance.ResourcesNotes => ShownPosition * 3,
        _ => ShownPosition,
    };

    private Vector2 GetRelativePosition(float width) => RelativePositionOffset + new Vector2(
        UseRelativeHorizontalPos ? width * RelativePositionMultiplier.X : 0, UseRelativeVerticalPos ? width * RelativePositionMultiplier.Y : 0);
}
