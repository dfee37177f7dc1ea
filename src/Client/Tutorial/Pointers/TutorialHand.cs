using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Tutorial.Pointers;

/// <summary>Shows a click or a drag on its target.</summary>
[StepOrder(1000)]
public sealed class TutorialHand : TutorialPointer
{
    private Sequence? _sequence;
    private Vector2 _dragged;

    public static TutorialHand? Instance => TutorialPointerManager.Current?.Hand;

    /// <summary>The way of the drag that it shows; none while it shows a click.</summary>
    public Vector2? DragWay { get; private set; }

    public static TutorialHand Create(Spot parent) => Build(parent, new TutorialHand(), "solid/HandPointingUp/gold", 120, new(0.46f, 0.86f));

    public static Vector2 GetAnchor() => new(0.5f, 0.5f);

    public static float GetRotation(UIPivot anchor) => anchor switch
    {
        UIPivot.Right => -120,
        UIPivot.Bottom => 90,
        UIPivot.Left => 45,
        _ => TutorialArrow.GetRotation(anchor),
    };

    /// <summary>Again and again. Each time it sets out from where its target is then, for that may still be sliding in.</summary>
    public void Drag(Vector2 delta, float duration)
    {
        _sequence?.Kill();
        DragWay = delta;
        _sequence = Tweens.Sequence()
            .AppendCallback(Grab)
            .AppendInterval(duration / 3)
            .Append(Tweens.To(this, static _ => Vector2.Zero, static (hand, way) => hand._dragged = way, delta, duration / 3).SetEase(Ease.Linear))
            .AppendCallback(() => Animator.Play(EffectPlayer.DragExit))
            .AppendInterval(duration / 3)
            .SetEase(Ease.Linear)
            .SetLoops(-1)
            .OnKill(Tap);

        void Grab()
        {
            _dragged = Vector2.Zero;
            Animator.Play(EffectPlayer.DragEnter);
        }
    }

    public void Tap() => Animator.Play(EffectPlayer.Tap);

    public override void Hide()
    {
        _sequence?.Kill();
        (_sequence, _dragged, DragWay) = (null, Vector2.Zero, null);
        base.Hide();
    }

    protected override void Arrange(UIPivot anchor)
    {
        if (!IgnoreOffset) Offset = ElementOffset;
        Arrange(GetAnchor(), GetAnchor(), GetRotation(anchor), Offset);
        AnchorRect.AnchoredPosition = _dragged;
    }
}
