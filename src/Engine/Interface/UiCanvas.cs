using Engine.Cameras;
using Engine.Interface.Quads;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Vector2 = Engine.Values.Vector2;
using Vector3 = Engine.Values.Vector3;

namespace Engine.Interface;

/// <summary>
/// Draws the graphics below it, over the whole screen or as a surface in the world. A canvas inside another one draws in its place,
/// but has a hit receiver of its own. Order and space are those of the outermost one.
/// </summary>
[StepOrder(-1)]
public sealed class UiCanvas : Component, IHitReceiver
{
    /// <summary>The screen for which sizes are given. Others show everything larger or smaller.</summary>
    private static readonly Vector2 MeasuredScreen = new(1920, 1080);

    private const float MostGrowth = 1.25f;

    private static readonly List<UiCanvas> Active = [];
    private static readonly List<UiCanvas> Sorting = [];
    private static readonly CanvasHits Hits = new();
    private static List<UiCanvas> _outermost = [];
    private static bool _isSorted;
    private static float _fittedScale = 1;

    /// <summary>The canvas stands in the world, and is seen through its camera.</summary>
    public bool IsWorld
    {
        get;
        set
        {
            field = value;
            _isSorted = false;
        }
    }

    /// <summary>Higher ones lie over lower ones.</summary>
    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _isSorted = false;
        }
    }

    /// <summary>In pixels. In a small window letters become small with all else, but below this size they resist, where they have room.</summary>
    public float ReadableSize { get; set; }

    /// <summary>Needed in the world only. Without one nothing is seen there.</summary>
    [Optional] public Camera? Camera { get; set; }

    /// <summary>Pixels in a canvas unit. A world canvas counts in the world's units.</summary>
    public float ScaleFactor => Root.IsWorld ? 1 : ScreenScale;

    public Vector2 PixelSize => Root.IsWorld && Root.Object.Placement is UiRect rect ? rect.Size : Screen.Size;

    /// <summary>The outermost canvas around this one, or itself.</summary>
    public UiCanvas Root => Object.Parent?.GetAbove<UiCanvas>()?.Root ?? this;

    bool IHitReceiver.IsOnScreen => !IsWorld;
    int IHitReceiver.Order => IsWorld ? Camera?.Order ?? 0 : Order;

    private static float ScreenScale => MathF.Min(Screen.Size.X / MeasuredScreen.X, Screen.Size.Y / MeasuredScreen.Y);

    /// <summary>Those that are switched on and lie in no other, from back to front.</summary>
    internal static List<UiCanvas> Roots
    {
        get
        {
            if (!_isSorted) Sort();
            return _outermost;
        }
    }

    /// <summary>The ray through a pixel, as the canvas's camera sees it.</summary>
    public Ray GetRay(Vector2 pixel) => Root is { IsWorld: true, Camera: { } camera } ? camera.ScreenToRay(pixel) : GetScreenRay(pixel);

    void IHitReceiver.Collect(Vector2 point, List<PointerHit> hits)
    {
        if (Root == this) Hits.Collect(this, point, hits);
    }

    protected internal override void OnEnabled()
    {
        Active.Add(this);
        UiLayout.Attend();
        Pointer.Receivers.Add(this);
        _isSorted = false;
        Fit();
    }

    protected internal override void OnDisabled()
    {
        Active.Remove(this);
        Pointer.Receivers.Remove(this);
        _isSorted = false;
    }

    /// <summary>A world canvas shows nothing while its camera is off or leaves out its layer.</summary>
    internal bool IsSeen => !IsWorld || Camera is { IsActiveAndEnabled: true } camera && (camera.CullingMask >> Object.Layer & 1) == 1;

    /// <summary>The topmost canvas listens to the keyboard for all, before any screen does.</summary>
    protected internal override void OnFrame()
    {
        if (Roots[^1] == this) KeyboardFocus.Listen();
    }

    /// <summary>On a screen canvas the world's positions are pixels.</summary>
    internal static Ray GetScreenRay(Vector2 pixel) => new(new(pixel.X, pixel.Y, -10000), Vector3.Forward);

    internal static void FitAll()
    {
        if (_fittedScale != ScreenScale)
        {
            _fittedScale = ScreenScale;
            Label.ForgetShapes();
            UiLayout.ContentChanged();
        }
        foreach (var canvas in Roots) canvas.Fit();
    }

    /// <summary>A canvas moved below another one is no longer drawn by itself.</summary>
    internal static void TreeChanged() => _isSorted = false;

    /// <summary>How much larger than its size a text may be, so that it can be read in a small window.</summary>
    internal float GetGrowth(float fontSize) =>
        IsWorld || fontSize <= 0 ? 1 : Math.Clamp(MathF.Round(ReadableSize / ScreenScale) / fontSize, 1, MostGrowth);

    /// <summary>Covers the screen, in canvas units.</summary>
    internal void Fit()
    {
        if (IsWorld || Root != this || Object.Placement is not UiRect rect) return;
        var scale = ScaleFactor;
        rect.SizeDelta = Screen.Size / scale;
        rect.LocalPosition = Screen.Size * rect.Pivot;
        if (Object.LocalScale.X != scale) Object.LocalScale = new(scale, scale, scale);
    }

    /// <summary>Canvases in the world lie behind those of the screen. Those of one order keep theirs.</summary>
    private static void Sort()
    {
        _isSorted = true;
        Sorting.Clear();
        foreach (var canvas in Active)
        {
            if (canvas.Root != canvas) continue;
            var at = Sorting.Count;
            while (at > 0 && Compare(Sorting[at - 1], canvas) > 0) at--;
            Sorting.Insert(at, canvas);
        }
        // somebody may be walking through the old list
        if (!Sorting.SequenceEqual(_outermost)) _outermost = [.. Sorting];
    }

    private static int Compare(UiCanvas a, UiCanvas b)
    {
        if (a.IsWorld != b.IsWorld) return b.IsWorld.CompareTo(a.IsWorld);
        var cameras = (a.Camera?.Order ?? 0).CompareTo(b.Camera?.Order ?? 0);
        return a.IsWorld && cameras != 0 ? cameras : a.Order.CompareTo(b.Order);
    }
}
