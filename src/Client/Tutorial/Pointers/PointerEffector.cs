using Client.Cameras;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Tutorial.Targets;
using Client.Views.Roads;
using Engine.Interface;

namespace Client.Tutorial.Pointers;

/// <summary>Marks what a pointer points at, and lets it take clicks.</summary>
public sealed class PointerEffector : TutorialElement
{
    public bool IsWorld;
    public bool IsDestroyOnHide;

    private CanvasRaycastable? _raycastHandler;

    public Vector2 Offset { get; set; }

    /// <summary>Finds the part that is meant just now, where the target is a list whose rows come and go.</summary>
    public Func<UiRect?>? Narrow { get; set; }

    public UiRect? RectTransform => Narrow?.Invoke() ?? Get<UiRect>();
    public override Origin ElementOrigin => IsWorld ? Origin.WorldUI : Origin.UI;

    /// <summary>A road's object stands at one of its ends, or beside it, where a click would miss it.</summary>
    public override Vector3 ArrowPosition =>
        RectTransform is { } rect ? rect.Object.ToWorld(rect.Rect.Center) : Get<RoadSpline>()?.WorldPosition ?? Object.Position;

    /// <summary>Its middle in pixels, and its size in canvas units.</summary>
    public override Rect Rect
    {
        get
        {
            var (place, size) = (ArrowPosition, RectTransform?.Size ?? Vector2.Zero);
            var pixel = IsWorld || RectTransform is null
                ? UIOverlayManager.WorldToScreenPointProjected(CameraScript.Current?.MainCamera, place)
                : new(place.X, place.Y);
            return new(pixel.X, pixel.Y, size.X, size.Y);
        }
    }

    public void SetPointer(UIPivot anchor, bool isWorld, bool isDestroyOnHide)
    {
        (Anchor, IsWorld, IsDestroyOnHide, Offset) = (anchor, isWorld, isDestroyOnHide, Vector2.Zero);
        _raycastHandler ??= CanvasRaycastable.Add(Object);
    }

    /// <summary>Also for one whose object has been hidden ever since it was added, and that therefore hears of no end.</summary>
    public void Remove()
    {
        _raycastHandler?.Remove();
        Destroy();
    }

    protected override void OnDestroyed() => _raycastHandler?.Remove();
}
