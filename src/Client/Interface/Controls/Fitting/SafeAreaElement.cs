/*
 * Keeps a rectangle inside the safe area while chosen children reach back out towards the screen
 * edges. UpdateSize turns the safe rectangle from pixels into canvas insets, fits the element
 * itself, then hands each listed child the same insets negated. For a child, a corner taken from a
 * preset or from the anchors up to the element limits the sides it may grow to, and Fit applies
 * the result per axis. The last rectangle and the manager are remembered, so RuntimeUpdate can
 * repeat the work after settings change.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls.Fitting;

/// <summary>Fits its rectangle into the safe area. Insets are canvas units; below zero they lead outwards.</summary>
public sealed partial class SafeAreaElement : Component
{
    public List<IgnoreSafeAreaElement> IgnoreChildren = [];
    [NotAuthored] public List<IgnoreSafeAreaElement> DynamicIgnoreChildren = [];

    /// <summary>
    /// Stays at its default until a size has been applied with a living manager; RuntimeUpdate does
    /// nothing before that.
    /// </summary>
    private Rect _lastRect;
    private SafeAreaManager? _manager;

    public UiRect RectTransform => field ??= Get<UiRect>()!;

    public static SafeAreaElement Create(Spot parent) => Part.Add<SafeAreaElement>(parent, "safe area").Filling();

    public void UpdateSize(SafeAreaManager manager, Rect safeRect)
    {
        _manager = manager;
        UpdateSize(safeRect);
    }

    public void UpdateSize(Rect safeRect)
    {
        if (!_manager.IsAlive()) return;
        _lastRect = safeRect;
        var scale = _manager.Canvas.ScaleFactor;
        // X holds the left and right insets, Y the bottom and top. With a scale of 2, a safe
        // rectangle starting at pixel 100 gives a left inset of 50.
        Vector2 before = safeRect.Min / scale, after = _manager.Canvas.Get<UiRect>()!.Size - safeRect.Max / scale;
        // Comes before the children, since their new sizes are computed from their parent's size.
        SetRectTransform(RectTransform, new(before.X, after.X, after.Y, before.Y), safeRect.Size / scale);
        foreach (var child in IgnoreChildren.Concat(DynamicIgnoreChildren))
            SetRectTransform(RectTransform, child, new(-before.X, -after.X, -after.Y, -before.Y));
    }

    /// <summary>After the settings of its children were changed.</summary>
    public void RuntimeUpdate()
    {
        if (_lastRect == default) return;
        _manager ??= SafeAreaManager.Current;
        UpdateSize(_lastRect);
    }

    /// <summary>
    /// Has the manager size its children anew, rather than repeating the last rectangle as
    /// RuntimeUpdate does.
    /// </summary>
    public void UpdateElements() => (_manager ??= SafeAreaManager.Current)?.UpdateChildSizes();

    public static void SetRectTransform(UiRect rect, Insets insets, Vector2 size)
    {
        var corner = GetCorner(new(rect.AnchorMin, rect.AnchorMax));
        Fit(rect, Axis.Horizontal, corner, insets, size.X, size.X);
        Fit(rect, Axis.Vertical, corner, insets, size.Y, size.Y);
    }

    public static void SetRectTransform(UiRect source, IgnoreSafeAreaElement isaElement, Insets insets)
    {
        // An entry without a living rectangle is logged and skipped, and the remaining children
        // are still fitted.
        if (!isaElement.RectTransform.IsAlive())
        {
            Logger.LogError($"Ignore children entry with no rect transform defined in game object: {source.Object.Name}");
            return;
        }
        var corner = isaElement.UseCustomAnchor
            ? GetAnchorByPreset(isaElement.AnchorPreset)
            : GetLatest(CheckStretchParent(isaElement.RectTransform, source));
        // Strength outside 0 to 1 is clamped. At 0.5, an inset of -50 becomes -25, so the child
        // goes half the way out.
        var share = Maths.Clamp01(isaElement.Strength);
        SetChildRectTransform(isaElement, corner, new(share * insets.Left, share * insets.Right, share * insets.Top, share * insets.Bottom));
    }

    /// <summary>Those of a child and of all between it and the element.</summary>
    public static List<Anchors> CheckStretchParent(UiRect current, UiRect target)
    {
        var anchors = new List<Anchors>();
        // Runs from the child outwards and leaves the target out, so the child's own anchors come
        // first in the list.
        for (var at = current; at is not null && at != target; at = at.Parent) anchors.Add(new(at.AnchorMin, at.AnchorMax));
        return anchors;
    }

    /// <summary>The first that is stretched in no direction decides, or else the last.</summary>
    public static Corner GetLatest(List<Anchors> anchors)
    {
        // With an empty list this start value is returned; it names no side, so growth is not
        // limited.
        Corner corner = new(H: true, V: true);
        for (var i = 0; i < anchors.Count && (corner.H || corner.V); i++) corner = GetCorner(anchors[i]);
        return corner;
    }

    /// <summary>
    /// Presets not listed give a corner without any side, which leaves growth open both ways.
    /// </summary>
    public static Corner GetAnchorByPreset(AnchorPresets anchorPreset) => anchorPreset switch
    {
        AnchorPresets.TopLeft or AnchorPresets.StretchAll => new(L: true, T: true),
        AnchorPresets.TopCenter => new(T: true),
        AnchorPresets.TopRight => new(R: true, T: true),
        AnchorPresets.MiddleLeft => new(L: true),
        AnchorPresets.MiddleRight => new(R: true),
        AnchorPresets.BottomLeft => new(L: true, B: true),
        AnchorPresets.BottomCenter => new(B: true),
        AnchorPresets.BottomRight => new(R: true, B: true),
        AnchorPresets.BottomStretch or AnchorPresets.HorStretchBottom => new(H: true, B: true),
        AnchorPresets.VertStretchLeft => new(V: true, L: true),
        AnchorPresets.VertStretchRight => new(V: true, R: true),
        AnchorPresets.VertStretchCenter => new(V: true),
        AnchorPresets.HorStretchTop => new(H: true, T: true),
        AnchorPresets.HorStretchMiddle => new(H: true),
        _ => default,
    };

    /// <summary>A child at an edge moves out; any other grows, but only towards the side that its corner names.</summary>
    public static void SetChildRectTransform(IgnoreSafeAreaElement isaElement, Corner corner, Insets insets)
    {
        var rect = isaElement.RectTransform;
        var own = GetCorner(new(rect.AnchorMin, rect.AnchorMax));
        // Applies only to a child not fastened left or right itself. If its corner is R, the left
        // inset becomes 0 and it grows to the right alone; with neither side named, both insets
        // stay.
        if (!own.L && !own.R) insets = corner.R ? insets with { Left = 0 } : corner.L ? insets with { Right = 0 } : insets;
        if (!own.T && !own.B) insets = corner.T ? insets with { Bottom = 0 } : corner.B ? insets with { Top = 0 } : insets;
        // A child at an edge keeps its width and is moved by the inset. Otherwise it takes the
        // parent's width less the insets, and as these are negative it ends up wider than the
        // parent.
        Fit(rect, Axis.Horizontal, own, insets, isaElement.Width, isaElement.ParentWidth - insets.Along(Axis.Horizontal));
        Fit(rect, Axis.Vertical, own, insets, isaElement.Height, isaElement.ParentHeight - insets.Along(Axis.Vertical));
    }

    /// <summary>Whether both of its anchors lie at this share of the parent's width.</summary>
    public static bool CompareX(Anchors anchors, float value) => Compare(anchors.AnchorMin.X, anchors.AnchorMax.X, value);
    public static bool CompareY(Anchors anchors, float value) => Compare(anchors.AnchorMin.Y, anchors.AnchorMax.Y, value);
    public static bool CompareX(UiRect rectTransform, float value) => Compare(rectTransform.AnchorMin.X, rectTransform.AnchorMax.X, value);
    public static bool CompareY(UiRect rectTransform, float value) => Compare(rectTransform.AnchorMin.Y, rectTransform.AnchorMax.Y, value);

    /// <summary>Only 0 must be met exactly.</summary>
    public static bool Compare(float a, float b, float value) => IsNear(a, value) && IsNear(b, value);

    /// <summary>
    /// The tolerance scales with the value, so it is one millionth at 1 and nothing at 0.
    /// </summary>
    private static bool IsNear(float share, float value) => MathF.Abs(share - value) <= 1e-6f * MathF.Abs(value);

    /// <summary>
    /// Uses sizeAtEdge when the corner names a side on this axis, and sizeBetween otherwise. The
    /// vertical axis counts from the bottom, so low is the bottom inset there.
    /// </summary>
    private static void Fit(UiRect rect, Axis axis, Corner corner, Insets insets, float sizeAtEdge, float sizeBetween)
    {
        var isAcross = axis == Axis.Horizontal;
        var (low, high) = isAcross ? (insets.Left, insets.Right) : (insets.Bottom, insets.Top);
        if (isAcross ? corner.L : corner.B) rect.SetInset(isAcross ? Edge.Left : Edge.Bottom, low, sizeAtEdge);
        else if (isAcross ? corner.R : corner.T) rect.SetInset(isAcross ? Edge.Right : Edge.Top, high, sizeAtEdge);
        else
        {
            rect.SetSize(axis, sizeBetween);
            // Half the difference recentres the rectangle between unequal insets: 50 on the left
            // and 0 on the right move it 25 to the right.
            var shift = (low - high) / 2;
            rect.AnchoredPosition = isAcross ? rect.AnchoredPosition with { X = shift } : rect.AnchoredPosition with { Y = shift };
        }
    }

    /// <summary>
    /// Anchors at 0 and 1 count as stretched, both at 0 as left or bottom, both at 1 as right or
    /// top. Centred anchors at 0.5 set no flag.
    /// </summary>
    private static Corner GetCorner(Anchors anchors) => new(
        H: anchors.AnchorMin.X == 0 && IsNear(anchors.AnchorMax.X, 1), V: anchors.AnchorMin.Y == 0 && IsNear(anchors.AnchorMax.Y, 1),
        L: CompareX(anchors, 0), R: CompareX(anchors, 1), T: CompareY(anchors, 1), B: CompareY(anchors, 0));
}
