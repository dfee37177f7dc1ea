using Client.Cameras;
using Client.Overlays;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>The geometry of what floats beside a target. Positions are pixels, sizes of rectangles canvas units.</summary>
public static partial class UIHelpers
{
    private static readonly Vector2 Middle = new(0.5f, 0.5f);

    // in the order of UIPivot
    private static readonly (Vector2 Anchor, float Rotation, UIAnchors Anchors)[] Sides =
    [
        (new(0.5f, 1), 0, UIAnchors.Top),
        (new(1, 0.5f), -90, UIAnchors.Right),
        (new(0.5f, 0), -180, UIAnchors.Bottom),
        (new(0, 0.5f), -270, UIAnchors.Left),
        (Middle, 0, UIAnchors.CenterAll),
        (new(1, 1), -45, UIAnchors.TopRight),
        (new(1, 0), -135, UIAnchors.BottomRight),
        (new(0, 0), -225, UIAnchors.BottomLeft),
        (new(0, 1), -315, UIAnchors.TopLeft),
    ];

    public static Vector2 GetAnchor(UIPivot pivot) => Sides[IndexOf(pivot)].Anchor;
    public static UIAnchors GetAnchors(UIPivot pivot) => Sides[IndexOf(pivot)].Anchors;

    /// <summary>In degrees.</summary>
    public static float GetRotation(UIPivot pivot) => Sides[IndexOf(pivot)].Rotation;

    public static UIPivot GetMirror(UIPivot pivot) => GetMirror(pivot, horizontal: true, vertical: true);

    public static UIPivot GetMirror(UIPivot pivot, bool horizontal, bool vertical)
    {
        var (x, y) = GetAnchor(pivot);
        Vector2 mirrored = new(horizontal ? 1 - x : x, vertical ? 1 - y : y);
        var index = 0;
        while (Sides[index].Anchor != mirrored) index++;
        return (UIPivot)index;
    }

    public static Anchors GetAnchoring(UIAnchors anchors) => anchors switch
    {
        UIAnchors.Top => new(new(0, 1), new(1, 1), new(0.5f, 1)),
        UIAnchors.Right => new(new(1, 0), new(1, 1), new(1, 0.5f)),
        UIAnchors.Bottom => new(new(0, 0), new(1, 0), new(0.5f, 0)),
        UIAnchors.Left => new(new(0, 0), new(0, 1), new(0, 0.5f)),
        UIAnchors.CenterAll => new(new(0, 0), new(1, 1), Middle),
        UIAnchors.CenterVertical => new(new(0.5f, 0), new(0.5f, 1), Middle),
        UIAnchors.CenterHorizontal => new(new(0, 0.5f), new(1, 0.5f), Middle),
        UIAnchors.TopRight => AtPoint(new(1, 1)),
        UIAnchors.BottomRight => AtPoint(new(1, 0)),
        UIAnchors.BottomLeft => AtPoint(new(0, 0)),
        UIAnchors.TopLeft => AtPoint(new(0, 1)),
        _ => AtPoint(Middle),
    };

    public static void SetAnchoring(UiRect rect, UIAnchors anchors)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = GetAnchoring(anchors);
        rect.AnchoredPosition = rect.SizeDelta = Vector2.Zero;
    }

    /// <summary>The nearest local position at which it lies inside. One that is too large keeps to the left and the bottom.</summary>
    public static Vector3 ClampToParent(UiRect parent, UiRect self)
    {
        Vector2 lowest = parent.Rect.Min - self.Rect.Min, highest = parent.Rect.Max - self.Rect.Max;
        var clamped = Vector2.Max(lowest, Vector2.Min(highest, self.LocalPosition));
        return new(clamped.X, clamped.Y, self.LocalPosition.Z);
    }

    /// <summary>The part of the screen that a box of the world covers.</summary>
    public static Rect UIRectWithObject(Bounds box)
    {
        Vector2 min = new(float.MaxValue, float.MaxValue), max = -min;
        for (var i = 0; i < 8; i++)
        {
            Vector3 corner = new((i & 1) == 0 ? box.Min.X : box.Max.X, (i & 2) == 0 ? box.Min.Y : box.Max.Y, (i & 4) == 0 ? box.Min.Z : box.Max.Z);
            var point = WorldToUIPoint(corner);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return Rect.FromEdges(min.X, min.Y, max.X, max.Y);
    }

    public static Vector2 WorldToUIPoint(Vector3 world) => CameraScript.Current?.MainCamera.WorldToScreen(world) ?? Vector3.Zero;

    /// <summary>The same, but what lies behind the camera comes out on its own side.</summary>
    public static Vector2 Project(Vector3 world) => UIOverlayManager.WorldToScreenPointProjected(CameraScript.Current?.MainCamera, world);

    public static void Copy(UiRect target, UiRect source)
    {
        target.AnchoredPosition = source.AnchoredPosition;
        (target.AnchorMin, target.AnchorMax, target.Pivot) = (source.AnchorMin, source.AnchorMax, source.Pivot);
        target.SizeDelta = source.SizeDelta;
        (target.Object.Rotation, target.Scale) = (source.Object.Rotation, source.Scale);
    }

    public static Rect GetTargetRect(SceneObject target, bool isWorld)
    {
        var point = Project(target.Position);
        if (target.Get<UiRect>() is { } rect) return GetTargetRect(rect, point, isWorld);
        return new(point.X, point.Y, UITooltipManager.WorldTargetRectSize.X, UITooltipManager.WorldTargetRectSize.Y);
    }

    public static Rect GetTargetRect(UiRect target, Vector2 screenPos = default, bool isWorld = false) =>
        isWorld ? new(screenPos.X, screenPos.Y, target.Width, target.Height) : target.Rect;

    /// <summary>The middle of the target.</summary>
    public static Vector2 GetRawPosition(UiRect target, float canvasScale, Vector2 screenPos = default, bool isWorld = false) =>
        (isWorld ? screenPos : (Vector2)target.Object.Position) + target.Size * canvasScale * (Middle - target.Pivot);

    /// <summary>The point of the target's edge on the pivot's side.</summary>
    public static Vector2 GetTargetPosition(
        UIPivot uiPivot, Vector2 rawPosition, UiRect target, Vector2 offset, bool mirrorH, bool mirrorV, float canvasScale) =>
        rawPosition + offset + GetObjectOffset(uiPivot, target.Rect, mirrorH, mirrorV, 0.5f) * canvasScale;

    public static Vector2 GetObjectOffset(UIPivot uiPivot, Rect targetRect, bool mirrorH, bool mirrorV, float modifier) =>
        targetRect.Size * (GetAnchor(GetMirror(uiPivot, mirrorH, mirrorV)) - Vector2.One * modifier);

    public static Vector2 GetObjectOffset(UIPivot uiPivot, Rect targetRect, float modifier = 1, bool useMirroredPivot = false) =>
        GetObjectOffset(uiPivot, targetRect, useMirroredPivot, useMirroredPivot, modifier);

    /// <summary>From a point to the position of a panel that touches it and lies on the pivot's side of it.</summary>
    public static Vector2 GetTargetOffset(UIPivot uiPivot, UiRect targetRectTransform, bool mirrorH, bool mirrorV) =>
        targetRectTransform.Size * (GetAnchor(GetMirror(uiPivot, mirrorH, mirrorV)) - targetRectTransform.Pivot);

    public static Vector2 GetTargetOffset(UIPivot uiPivot, UiRect targetRectTransform, bool useMirroredPivot = false) =>
        GetTargetOffset(uiPivot, targetRectTransform, useMirroredPivot, useMirroredPivot);

    /// <summary>Whether the panel would open towards the nearer side of its parent.</summary>
    public static bool MirrorHorizontal(UIPivot uiPivot, UiRect rectTransform, Vector2 position, float parentWidth) =>
        (GetAnchor(uiPivot).X - 0.5f) * (ToUnits(rectTransform, position).X - parentWidth / 2) > 0;

    public static bool MirrorVertical(UIPivot uiPivot, UiRect rectTransform, Vector2 position, float parentHeight) =>
        (GetAnchor(uiPivot).Y - 0.5f) * (ToUnits(rectTransform, position).Y - parentHeight / 2) > 0;

    // Not by way of the panel's position: its rounding would make a panel in the very middle flip from frame to frame.
    private static Vector2 ToUnits(UiRect rect, Vector2 pixels) => pixels / (Vector2)rect.Object.Scale;

    private static int IndexOf(UIPivot pivot) => (int)(Enum.IsDefined(pivot) ? pivot : UIPivot.Center);
    private static Anchors AtPoint(Vector2 point) => new(point, point, point);
}
