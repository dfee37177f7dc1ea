/*
 * Places the tooltip beside its target. UpdatePosition starts from RawPosition, which ScreenAnchor
 * selects; TargetPosition adds the offset and, for an object with a rectangle, goes on to its
 * edge. Then the panel's own size shifts it to the pivot's side, and clamping comes last. The
 * mirror flags are worked out from RawPosition on each read, so ParentTransform must be set
 * before.
 */
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <content>Where it stands. Positions are pixels.</content>
public partial class UITooltip
{
    [NotAuthored] public UiRect ParentTransform = null!;
    public Vector2 CustomPosition, Offset;
    public UIScreenAnchor ScreenAnchor;
    public UIPivot Pivot;
    public bool ClampToScreen, DynamicAnchoring, IsWorld;

    public float CanvasScale => RectTransform.Canvas?.ScaleFactor ?? 1;
    public UiRect? RectTransformTarget => Target?.Get<UiRect>();
    /// <summary>
    /// With pivot Right, a scale of 1 and a parent 1000 wide, a target at 900 gives 0.5 * (900 -
    /// 500) &gt; 0, so the panel opens to the left instead.
    /// </summary>
    public bool MirrorHorizontal => DynamicAnchoring && UIHelpers.MirrorHorizontal(Pivot, RectTransform, RawPosition, ParentTransform.Width);
    public bool MirrorVertical => DynamicAnchoring && UIHelpers.MirrorVertical(Pivot, RectTransform, RawPosition, ParentTransform.Height);

    /// <summary>
    /// It must not read the mirror flags, which are computed from it. Screen gives canvas units
    /// instead of pixels: pivot Top in a parent of 1000 by 600 gives (500, 600).
    /// </summary>
    public Vector2 RawPosition => ScreenAnchor switch
    {
        UIScreenAnchor.Pointer => Pointer.Position,
        UIScreenAnchor.Object => GetTargetMiddle(),
        UIScreenAnchor.Screen => UIHelpers.GetObjectOffset(Pivot, ParentTransform.Rect, modifier: 0),
        UIScreenAnchor.Position => CustomPosition,
        _ => Vector2.Zero,
    };

    /// <summary>The point that it touches.</summary>
    public Vector2 TargetPosition
    {
        get
        {
            if (!Enum.IsDefined(ScreenAnchor)) return Vector2.Zero;
            // Only a target with a rectangle has an edge to touch; for the rest the point itself
            // serves.
            if (ScreenAnchor != UIScreenAnchor.Object || RectTransformTarget is not { } target) return RawPosition + Offset;

            var (mirrorH, mirrorV) = (MirrorHorizontal, MirrorVertical);
            // Reading this property also tells the trail its side, the one that faces the target:
            // pivot Top gives Bottom, or Top again when mirrored vertically.
            BubbleStack?.Anchoring = UIHelpers.GetAnchors(UIHelpers.GetMirror(UIHelpers.GetMirror(Pivot), mirrorH, mirrorV));
            return UIHelpers.GetTargetPosition(Pivot, RawPosition, target, Offset, mirrorH, mirrorV, CanvasScale);
        }
    }

    public void UpdatePosition()
    {
        // Without a living target the tooltip stays where it was.
        if (!Target.IsAlive()) return;

        // its size counts, and its content may be of this very frame
        UiLayout.Rebuild(RectTransform);
        Object.Position = ScreenAnchor switch
        {
            UIScreenAnchor.Pointer or UIScreenAnchor.Object =>
                TargetPosition + UIHelpers.GetTargetOffset(Pivot, RectTransform, MirrorHorizontal, MirrorVertical) * CanvasScale,
            // this one counts in canvas units
            UIScreenAnchor.Screen => (TargetPosition + UIHelpers.GetTargetOffset(Pivot, RectTransform, useMirroredPivot: true)) * CanvasScale,
            UIScreenAnchor.Position => TargetPosition + UIHelpers.GetTargetOffset(Pivot, RectTransform) * CanvasScale,
            _ => throw new ArgumentOutOfRangeException(nameof(ScreenAnchor)),
        };
        // Comes last because it corrects the finished position, and may push the panel over its
        // target.
        if (ClampToScreen) RectTransform.LocalPosition = UIHelpers.ClampToParent(ParentTransform, RectTransform);
    }

    private Vector2 GetTargetMiddle()
    {
        if (!Target.IsAlive()) return Vector2.Zero;
        // For a target in the world or without a rectangle this is its projected point. For other
        // rectangles GetRawPosition ignores it and uses the object's own position.
        var corner = UIHelpers.GetTargetRect(Target, IsWorld).Min;
        return RectTransformTarget is { } target ? UIHelpers.GetRawPosition(target, CanvasScale, corner, IsWorld) : corner;
    }
}
