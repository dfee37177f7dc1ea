/*
 * Keeps the overlays in place, in size and in order. OnFrame only decides between near and far,
 * and notes a change in _zoomStateChanged. OnAfterWorld acts on it once the world has moved: it
 * places and scales the overlays, makes room for the keys, sorts, and then resets the flags.
 */
using Client.Cameras;
using Client.Overlays.Elements;
using Engine.Cameras;
using Engine.Scenes;

namespace Client.Overlays;

// The work of each frame: the overlays follow their things and the camera.
public sealed partial class UIOverlayManager
{
    /// <summary>
    /// Pushes the outer ends to -0.01 and 1.01, so that a zoom of exactly 0 or 1 doesn't count as
    /// leaving the range.
    /// </summary>
    private const float Beyond = 0.01f;

    public UIOverlaySubElementBase.ZoomingInfo DefaultZoomInfo = new();

    /// <summary>Near ends here, and far there. They overlap, so that a zoom on the border doesn't flicker.</summary>
    public float MinZoomCeil = 0.55f, MaxZoomFloor = 0.45f;

    private readonly List<SceneObject> _sorting = [];
    private ZoomState _zoomState;
    /// <summary>
    /// Starts outside the range of the zoom, so that the first frame scales everything.
    /// </summary>
    private float _lastZoom = -1;
    private bool _zoomStateChanged, _triggerSort;

    public enum ZoomState { None, Close, Far }

    public float CurrentRelativeZoom { get; private set; }
    public Vector2 CloseVector => new(-Beyond, MinZoomCeil);
    public Vector2 FarVector => new(MaxZoomFloor, 1 + Beyond);
    public bool ZoomedIn => _zoomState == ZoomState.Close;

    private static float RelativeZoom => CameraScript.Current?.GetZoomRelative() ?? 0;

    /// <summary>A point behind the camera comes out on the side where it lies, not mirrored.</summary>
    public static Vector2 WorldToScreenPointProjected(Camera? camera, Vector3 worldPos)
    {
        if (camera is null) return Vector2.Zero;
        var forward = camera.Object.Forward;
        var depth = Vector3.Dot(forward, worldPos - camera.Object.Position);
        // A point at depth -10 moves 10.1 forward and ends up 0.1 in front of the camera. This
        // needs a forward of length 1.
        return camera.WorldToScreen(depth > 0 ? worldPos : worldPos - forward * (1.01f * depth));
    }

    /// <summary>
    /// The right side is worked out before anything is assigned, so the comparison still sees the
    /// old state.
    /// </summary>
    public void SetZoomState(ZoomState state, out bool changed) => (changed, _zoomState) = (state != _zoomState, state);

    /// <summary>Nearer overlays cover those that are farther.</summary>
    public void Sort()
    {
        if (!DisableBatchSplit) SortChildren(DefaultParent.Interactable);
        else
            foreach (var parent in (ReadOnlySpan<SceneObject>)[OverlayParent, FirstParent, SecondParent]) SortChildren(parent);
    }

    protected override void OnFrame() => HandleZoomVisibility();

    protected override void OnAfterWorld()
    {
        // Positions come first, because making room measures where things lie on the screen and
        // sorting compares where they are.
        UpdateOverlays(_zoomStateChanged);
        MakeRoomForKeys();
        // In the world the order is renewed only on request, on a flat canvas in each frame.
        if (_triggerSort || !IsWorld) Sort();
        _triggerSort = _zoomStateChanged = false;
    }

    private void HandleZoomVisibility()
    {
        var zoom = CurrentRelativeZoom = RelativeZoom;
        // Near lasts until 0.55 and far until 0.45, so at 0.5 the state stays what it was.
        var (low, high) = ZoomedIn ? CloseVector : FarVector;
        if (_zoomState == ZoomState.None) InitZoomVisibility(zoom);
        else if (zoom <= low || zoom >= high) SetZoomState(ZoomedIn ? ZoomState.Far : ZoomState.Close, out _zoomStateChanged);
    }

    private void InitZoomVisibility(float zoom) =>
        SetZoomState(MathF.Abs(zoom - CloseVector.X) < MathF.Abs(zoom - FarVector.X) ? ZoomState.Close : ZoomState.Far, out _zoomStateChanged);

    private void UpdateOverlays(bool zoomStateChanged)
    {
        if (_dataDialog is { IsVisible: true }) _dataDialog.UpdatePosition();

        var (camera, zoom) = (CameraScript.Current?.MainCamera, RelativeZoom);
        var isZooming = zoom != _lastZoom;
        // By index, since an enumerator would break if a call added an overlay on the way.
        for (var i = 0; i < _overlayElementsDatas.Count; i++)
        {
            var element = _overlayElementsDatas.GetAt(i).Value;
            if (element.IsDestroyed) continue;
            // In the world an overlay keeps its place while the camera moves, so only those of
            // moving things are placed anew.
            if (!IsWorld || element.ContinuousUpdatePosition) element.HandlePosition(camera, IsWorld);
            if (isZooming) element.HandleScaling(zoom);
            if (!zoomStateChanged) continue;
            element.UpdateVisibility(true);
            element.UpdateChildLinks();
        }
        if (!isZooming) return;

        foreach (var key in FloatingKeys) key.HandleScaling(zoom);
        _lastZoom = zoom;
    }

    private void SortChildren(SceneObject parent)
    {
        foreach (var child in parent.Children) _sorting.Add(child);
        // The largest X + Z is the farthest and goes first, as later children cover earlier ones.
        if (IsWorld) _sorting.Sort(static (a, b) => (b.Position.X + b.Position.Z).CompareTo(a.Position.X + a.Position.Z));
        else _sorting.Sort(static (a, b) => b.LocalPosition.Y.CompareTo(a.LocalPosition.Y));
        // All places before i are final, so a move shifts only what comes after. From A, B, C to
        // C, A, B takes a single move.
        for (var i = 0; i < _sorting.Count; i++)
            if (parent.Children[i] != _sorting[i]) _sorting[i].SiblingIndex = i;
        // The list is shared by all calls, and the next parent must find it empty.
        _sorting.Clear();
    }
}
