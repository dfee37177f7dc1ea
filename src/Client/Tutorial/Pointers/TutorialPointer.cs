/*
 * Keeps a picture on a target element. Show stores the element and places the pointer at once, and
 * OnAfterWorld places it again, both through Follow. Follow lays the pointer's own rectangle over
 * that of the target and leaves the rest to the subclass's Arrange. Four nested boxes share the
 * work: the root covers the target, the next picks a point on it, the third turns and the
 * innermost shifts the picture.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial.Pointers;

/// <summary>Follows a target over the screen.</summary>
public abstract class TutorialPointer : Component
{
    public EffectPlayer Animator = null!;
    public UiRect AnchorRect = null!, RotateRect = null!, ImageRect = null!;
    public bool IgnorePivot, IgnoreOffset, IgnoreUpdate;
    public Vector2 Offset;

    /// <summary>None while it is hidden.</summary>
    public TutorialElement? Element { get; private set; }

    /// <summary>
    /// Only a PointerEffector carries an offset; other elements, and none, count as zero.
    /// </summary>
    protected Vector2 ElementOffset => Element is PointerEffector effector ? effector.Offset : Vector2.Zero;

    public static UIPivot GetMirror(UIPivot anchor) => anchor switch
    {
        UIPivot.Top => UIPivot.Bottom,
        UIPivot.Right => UIPivot.Left,
        UIPivot.Bottom => UIPivot.Top,
        UIPivot.Left => UIPivot.Right,
        UIPivot.TopRight => UIPivot.BottomLeft,
        UIPivot.BottomRight => UIPivot.TopLeft,
        UIPivot.BottomLeft => UIPivot.TopRight,
        UIPivot.TopLeft => UIPivot.BottomRight,
        _ => UIPivot.Center,
    };

    public void Show(TutorialElement element)
    {
        Element = element;
        Object.SetActive(true);
        Follow();
    }

    public virtual void Hide()
    {
        Object.SetActive(false);
        // This has to come before Element is cleared, for the effector to remove is the element
        // itself. Whoever wants to point at the same target again must then get a new effector.
        if (Element is PointerEffector { IsDestroyOnHide: true } effector && effector.IsAlive()) effector.Remove();
        Element = null;
    }

    /// <summary>The picture's tip, given as a share of its size, lies on the pointer's place.</summary>
    protected static T Build<T>(Spot parent, T pointer, string sprite, float size, Vector2 tip) where T : TutorialPointer
    {
        // The root begins hidden, and Show switches it on.
        var root = Part.Box(parent, "pointer").Centered(0, 0).Hidden();
        pointer.AnchorRect = Part.Box(root, "anchor").Centered(0, 0);
        pointer.RotateRect = Part.Box(pointer.AnchorRect, "turn").Centered(0, 0);
        pointer.ImageRect = Part.Box(pointer.RotateRect, "picture").Centered(0, 0);
        // With the pivot on the tip and the position at zero, the tip lies on the centre of the
        // turning box, so without an offset the picture turns about its tip.
        var picture = Part.Picture(pointer.ImageRect, sprite).Centered(size, size);
        (picture.Rect.Pivot, picture.Rect.AnchoredPosition) = (tip, Vector2.Zero);
        pointer.Animator = EffectPlayer.Create(picture);
        return root.Object.Add(pointer);
    }

    protected abstract void Arrange(UIPivot anchor);

    protected void Arrange(Vector2 anchorPoint, Vector2 pivot, float degrees, Vector2 offset)
    {
        // IgnorePivot keeps the pivot that the box has, while the anchor point, angle and offset
        // are still set.
        if (!IgnorePivot) AnchorRect.Pivot = pivot;
        (AnchorRect.AnchorMin, AnchorRect.AnchorMax, AnchorRect.AnchoredPosition) = (anchorPoint, anchorPoint, Vector2.Zero);
        RotateRect.Rotation = Quaternion.Euler(new Vector3(0, 0, degrees));
        // The offset lies inside the turned box and turns with it: at -90 degrees an offset of (0,
        // 10) moves the picture sideways, not up.
        ImageRect.AnchoredPosition = offset;
    }

    protected override void OnEnabled() => Animator.Play(EffectPlayer.Tap);
    protected override void OnAfterWorld() => Follow();

    private void Follow()
    {
        // IgnoreUpdate holds back the placing in Show as well. When the target is destroyed the
        // pointer keeps its last place until Hide is called.
        if (IgnoreUpdate || !Element.IsAlive()) return;

        var (own, target) = (Get<UiRect>()!, Element.Rect);
        (own.AnchorMin, own.AnchorMax, own.Pivot) = (Element.AnchorMin, Element.AnchorMax, Element.Pivot);
        own.SizeDelta = new(target.Width, target.Height);
        Object.Position = new(target.X, target.Y, 0);
        Arrange(Element.Anchor);
    }
}
