using Engine.Cameras;
using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Cameras;

/// <summary>
/// The player's view of the country. Its object stands on the ground at the point that it looks at; below that hangs what turns the view,
/// below that what moves it back, and there the cameras. It steps after everything on the map, and before what is anchored to that.
/// </summary>
[StepOrder(10)]
public sealed partial class CameraScript : SceneSingleton<CameraScript>, IHitFilter
{
    public const string SavedCamPosKey = "CameraPosition";

    public List<Camera> Cameras = [];
    public SceneObject RotationParent = null!;
    public SceneObject PositionParent = null!;

    /// <summary>Where the point may lie that the view looks at.</summary>
    public Bounds Bounds;
    public BoundsModifier BoundsSettings;

    /// <summary>The layers that the world's camera sees, a bit for each.</summary>
    public int NormalMask = Layers.Everything;
    public int BuildModeMask = Layers.Everything;

    // While loading, the view stands wherever the scene has put it: nothing to remember.
    private bool _isReady;
    private bool _eventRegistered;

    [NotAuthored] public CameraBehaviour CameraBehaviour { get; set; }

    /// <summary>Neither drag nor pinch, wheel or keys move the view; the game itself still does.</summary>
    [NotAuthored] public bool DisableDragging { get; set; }

    public Camera MainCamera => Cameras[0];

    /// <summary>Sees the icons over the map.</summary>
    public Camera OverlayCamera => Cameras[1];

    /// <summary>When the world is about to be shown.</summary>
    public void Init()
    {
        SetRendering(true);
        UpdateCameraBounds();
        if (PrefsHelper.Get<CameraPosition>(SavedCamPosKey, null) is { } saved && IsUsable(saved)) Restore(saved);
        else SetRawZoom(MaxZoomLevel);
        _isReady = true;
    }

    public void SetRendering(bool state)
    {
        foreach (var camera in Cameras) camera.Enabled = state;
    }

    public void ChangeLockCamera(bool lockCamera) => DisableDragging = lockCamera;

    public void ModifyMasking(int mask) => MainCamera.CullingMask = mask;
    public void ResetMasking() => ModifyMasking(NormalMask);
    public int GetMasking(MaskingLayer layer) => layer == MaskingLayer.BuildMode ? BuildModeMask : NormalMask;

    /// <summary>After an area has opened.</summary>
    public void UpdateCameraBounds()
    {
        if (BoundsSettings == BoundsModifier.None || SandboxData.Client is not { } sandbox) return;
        var open = sandbox.Areas.Where(static area => area.Unlocked).ToList();
        if (open.Count == 0) return;

        var middle = Vector3.Zero;
        foreach (var area in open) middle += area.Bounds.Center;
        var bounds = new Bounds(middle / open.Count, Vector3.Zero);
        var isAllOpen = BoundsSettings == BoundsModifier.FirstThenAll && open.Count > 1;
        foreach (var area in isAllOpen ? sandbox.Areas : open) bounds.Encapsulate(area.Bounds);
        Bounds = bounds;
    }

    /// <summary>The view is no part of the interface, wherever it hangs.</summary>
    public bool AcceptsHit(Vector2 pixel) => false;

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        SetRendering(false);
        SupposedPosition = ClampToBounds(Object.Position);
        RegisterEvents(true);
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        RegisterEvents(false);
    }

    protected override void OnFocus(bool focused) => RegisterEvents(focused);

    protected override void OnPaused(bool paused)
    {
        RegisterEvents(!paused);
        if (!paused || !_isReady) return;

        var (place, zoom) = Owner.Home;
        PrefsHelper.Set(SavedCamPosKey, new CameraPosition { Position = place, Zoom = RawOf(zoom) });
    }

    private bool IsUsable(CameraPosition saved) => saved.Position != Vector3.Zero && saved.Zoom >= MinZoomLevel && saved.Zoom <= MaxZoomLevel;

    private void Restore(CameraPosition saved)
    {
        Log.Line("Camera position is forced from the stored settings");
        SetPosition(saved.Position);
        SetRawZoom(saved.Zoom);
    }

    /// <summary>Without them, a drag that ends while nobody looks would count for ever.</summary>
    private void RegisterEvents(bool register)
    {
        if (!register && DraggingCount > 0) DraggingCount = 0;
        if (register == _eventRegistered) return;
        _eventRegistered = register;
        if (register)
        {
            TerrainRenderer.OnWorldDragStart += CountDragStart;
            TerrainRenderer.OnWorldDragEnd += CountDragEnd;
        }
        else
        {
            TerrainRenderer.OnWorldDragStart -= CountDragStart;
            TerrainRenderer.OnWorldDragEnd -= CountDragEnd;
        }
    }
}
