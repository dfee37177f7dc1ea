using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// The rectangle of an object on a canvas, in canvas units with y upwards. Its two anchors are points of the parent's rectangle,
/// (0, 0) lower left to (1, 1) upper right; where they differ, it stretches with the parent. An object without one has a position only.
/// </summary>
public sealed class UiRect : Component, IPlacement
{
    private static readonly Vector2 Middle = new(0.5f, 0.5f);
    private static int _count;

    [Authored] private float _depth;
    private Vector2 _reportedSize = new(float.NaN, float.NaN);
    private SizeWish _wishedWidth, _wishedHeight;
    private long _widthStamp = -1, _heightStamp = -1;

    public Vector2 AnchorMin
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            SizeChanged();
        }
    } = Middle;

    public Vector2 AnchorMax
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            SizeChanged();
        }
    } = Middle;

    /// <summary>The point of the rectangle that is placed, turned and scaled about.</summary>
    public Vector2 Pivot
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            SizeChanged();
        }
    } = Middle;

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            Object?.Moved();
        }
    }

    /// <summary>The size beyond the distance of the anchors: the whole size when they are one point.</summary>
    public Vector2 SizeDelta
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            SizeChanged();
        }
    } = new(100, 100);

    /// <summary>From the lower anchor to the lower left corner.</summary>
    [NotAuthored]
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - Pivot);
        }
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    [NotAuthored]
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * Pivot;
        }
    }

    [NotAuthored]
    public Vector2 Size
    {
        get
        {
            var stretch = AnchorMax - AnchorMin;
            return stretch.X == 0 && stretch.Y == 0 ? SizeDelta : SizeDelta + stretch * ParentSize;
        }
        set => SizeDelta = value - (AnchorMax - AnchorMin) * ParentSize;
    }

    /// <summary>Writing it keeps the anchors.</summary>
    [NotAuthored] public float Width { get => Size.X; set => SetSize(Axis.Horizontal, value); }

    /// <summary>Writing it keeps the anchors.</summary>
    [NotAuthored] public float Height { get => Size.Y; set => SetSize(Axis.Vertical, value); }

    /// <summary>Measured from the pivot.</summary>
    public Rect Rect
    {
        get
        {
            Vector2 size = Size, corner = size * Pivot;
            return new(-corner.X, -corner.Y, size.X, size.Y);
        }
    }

    /// <summary>Tells rectangles apart, more quickly than their names.</summary>
    internal int Id { get; } = ++_count;

    public UiRect? Parent => Object.Parent?.Placement as UiRect;

    /// <summary>Turning and scaling, like the object's own.</summary>
    [NotAuthored] public Quaternion Rotation { get => Object.LocalRotation; set => Object.LocalRotation = value; }
    [NotAuthored] public Vector3 Scale { get => Object.LocalScale; set => Object.LocalScale = value; }

    /// <summary>The canvas that draws it, the nearest above.</summary>
    public UiCanvas? Canvas => Object.GetAbove<UiCanvas>();

    [NotAuthored]
    public Vector3 LocalPosition
    {
        get
        {
            var place = AnchorPoint + AnchoredPosition;
            return new(place.X, place.Y, _depth);
        }
        set
        {
            _depth = value.Z;
            AnchoredPosition = (Vector2)value - AnchorPoint;
            Object?.Moved();
        }
    }

    void IPlacement.TreeChanged()
    {
        UiLayout.ContentChanged();
        UiCanvas.TreeChanged();
    }

    /// <summary>Serves those who come from above and know the parent's rectangle already.</summary>
    internal Rect GetRect(Vector2 parentSize)
    {
        Vector2 size = SizeDelta + (AnchorMax - AnchorMin) * parentSize, corner = size * Pivot;
        return new(-corner.X, -corner.Y, size.X, size.Y);
    }

    internal Vector3 GetPosition(Rect parent)
    {
        var place = parent.Min + (AnchorMin + (AnchorMax - AnchorMin) * Pivot) * parent.Size + AnchoredPosition;
        return new(place.X, place.Y, _depth);
    }

    private Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    /// <summary>The point between the anchors that the position counts from, seen from the parent's pivot.</summary>
    private Vector2 AnchorPoint =>
        Parent is { } parent ? (AnchorMin + (AnchorMax - AnchorMin) * Pivot - parent.Pivot) * parent.Size : Vector2.Zero;

    public void SetSize(Axis axis, float size) =>
        SizeDelta = SizeDelta.With(axis, size - (AnchorMax - AnchorMin).Along(axis) * ParentSize.Along(axis));

    /// <summary>Fastens it to one side of its parent, at a distance inwards and with a size.</summary>
    public void SetInset(Edge edge, float inset, float size)
    {
        var axis = edge is Edge.Left or Edge.Right ? Axis.Horizontal : Axis.Vertical;
        var atEnd = edge is Edge.Right or Edge.Top;
        var anchor = atEnd ? 1 : 0;
        AnchorMin = AnchorMin.With(axis, anchor);
        AnchorMax = AnchorMax.With(axis, anchor);
        SizeDelta = SizeDelta.With(axis, size);
        var pivot = Pivot.Along(axis);
        AnchoredPosition = AnchoredPosition.With(axis, atEnd ? -inset - size * (1 - pivot) : inset + size * pivot);
    }

    /// <summary>Covers the parent, less what is left free at its sides.</summary>
    public void Fill(Insets free = default)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        OffsetMin = new(free.Left, free.Bottom);
        OffsetMax = new(-free.Right, -free.Top);
    }

    /// <summary>The point of its plane under a pixel. None when the view runs along the plane.</summary>
    public bool TryGetPlanePoint(Vector2 pixel, out Vector3 point)
    {
        var ray = Canvas is { } canvas ? canvas.GetRay(pixel) : UiCanvas.GetScreenRay(pixel);
        var plane = new Plane(Object.Forward, Object.Position);
        var isHit = plane.Raycast(ray, out var distance);
        point = isHit ? ray.At(distance) : default;
        return isHit;
    }

    public bool Contains(Vector2 pixel) => TryGetPlanePoint(pixel, out var point) && Rect.Contains(Object.ToLocal(point));

    /// <summary>A way of the world in its own units, whatever its position.</summary>
    public Vector3 ToLocalWay(Vector3 way) => Object.ToLocal(Object.Position + way);

    internal SizeWish GetWish(Axis axis)
    {
        if (axis == Axis.Horizontal)
        {
            if (_widthStamp == UiLayout.ContentStamp) return _wishedWidth;
            _wishedWidth = SizeWish.Of(this, axis);
            _widthStamp = UiLayout.ContentStamp;
            return _wishedWidth;
        }
        if (_heightStamp == UiLayout.WidthStamp) return _wishedHeight;
        _wishedHeight = SizeWish.Of(this, axis);
        _heightStamp = UiLayout.WidthStamp;
        return _wishedHeight;
    }

    /// <summary>Whether its size is another than at the last call.</summary>
    internal bool TakeResize()
    {
        var size = Size;
        if (size.Equals(_reportedSize)) return false;
        _reportedSize = size;
        return true;
    }

    private void SizeChanged()
    {
        Object?.Moved();
        UiLayout.SizeChanged();
    }
}
