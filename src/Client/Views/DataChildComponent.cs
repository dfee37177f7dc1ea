using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Overlays;
using Client.Routes;
using Client.Views.Roads;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Views;

/// <summary>Shows one thing of the model in the world. A drag that begins on it moves the map, as on open ground.</summary>
public abstract class DataChildComponent : Component, IOverlayData, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    private static readonly Vector3 FocusOffset = new(5, 0, 5);

    private int _lastCount = int.MinValue;
    private GrayoutHelper? _grayoutHelper;

    /// <summary>The yard beside it where vehicles stop.</summary>
    public RoadLoadingStation? LoadingStation { get; protected set; }

    public int ID => GetData().ID;

    [NotAuthored] public virtual Vector3 WorldPosition { get => Object.Position; set => throw new NotSupportedException($"{this} hangs its icons over itself"); }

    public virtual Vector3 FocusWorldPosition => WorldPosition;
    public bool IsVisible => Object.ActiveSelf;
    public virtual bool IsPlaced => true;

    /// <summary>Keeps its colours while the world is grey, or lets it turn grey too.</summary>
    protected GrayoutHelper GrayoutHelper => _grayoutHelper.IsAlive() ? _grayoutHelper : _grayoutHelper = Object.GetOrAdd<GrayoutHelper>();

    /// <summary>Runs at the next tap, once.</summary>
    protected Action? OnPointerClickAction { get; set; }

    /// <summary>None until its look has been made.</summary>
    protected MaterialValues? Props { get; private set; }

    protected Renderer[] Renderers { get; private set; } = [];

    /// <summary>Where things like buildings are looked at: a little before them.</summary>
    protected Vector3 FocusBeside => WorldPosition + FocusOffset;

    public abstract SandboxDataChildEntity GetData();
    public abstract void PointerSelect();
    public virtual void OnPointerClick(PointerEvent e) { }
    public void SetVisible(bool visible) => Object.SetActive(visible);

    public void OnDragBegin(PointerEvent e) => TerrainRenderer.Current?.OnDragBegin(e);
    public void OnDrag(PointerEvent e) => TerrainRenderer.Current?.OnDrag(e);
    public void OnDragEnd(PointerEvent e) => TerrainRenderer.Current?.OnDragEnd(e);

    public void OnEntitySpawned(SandboxData sandbox)
    {
        if (UIOverlayManager.Current is { } overlays && overlays.AddOrGet(this) is null)
            Logger.LogError("Overlay is null after trying to get or add it!", Object);
    }

    public void RefreshOverlay()
    {
        if (UIOverlayManager.Current is not { } overlays) return;
        if (overlays.AddOrGet(this) is { } overlay) overlay.Refresh();
        else Logger.LogError("Overlay is null after trying to get or add it!", Object);
    }

    /// <summary>Shows whether routes begin or end here.</summary>
    public virtual void UpdateAnimation() { }

    /// <summary>Joins it to its roads anew, after one of them has come, gone or become better.</summary>
    public virtual void Pave()
    {
        if (LoadingStation.IsAlive() && GetData() is SandboxDataChildNode { RoadConnections.Count: > 0 } node) LoadingStation.Pave(node);
    }

    public void DestroyLoadingStation()
    {
        if (LoadingStation.IsAlive()) FPool.ReleaseObject(LoadingStation.Object);
        LoadingStation = null;
    }

    /// <summary>Where a vehicle parks.</summary>
    /// <param name="hasCargo">True for a vehicle that comes to unload.</param>
    /// <param name="moveIndex">True if the vehicle takes the place; the next one gets another.</param>
    public SceneObject GetSlotTransform(bool hasCargo, bool moveIndex) => LoadingStation.IsAlive() ? LoadingStation.GetNextSlot(hasCargo, moveIndex) : Object;

    public virtual void ExcludeGrayout() => GrayoutHelper.ToggleGrayout(true, GrayoutHelper.AppliesTo.NewOnly);
    public virtual void IncludeGrayout() => GrayoutHelper.ToggleGrayout(false, GrayoutHelper.AppliesTo.NewOnly);

    /// <summary>Greys parts that have been added since, if the others are grey.</summary>
    public virtual void ReapplyGrayout()
    {
        GrayoutHelper.ResetRenderers();
        GrayoutHelper.ReapplyGrayout();
    }

    /// <summary>Its icons go with it.</summary>
    protected override void OnDestroyed() => UIOverlayManager.Current?.Remove(this);

    protected void InitRenderers(SceneObject source)
    {
        Renderers = [.. source.GetBelow<Renderer>(evenInactive: true)];
        Props = new();
        _lastCount = int.MinValue;
    }

    protected void UpdateAnimation(int routeCount)
    {
        if (Props is null || routeCount == 0 && _lastCount == 0) return;
        _lastCount = routeCount;
        foreach (var renderer in Renderers)
        {
            if (!renderer.IsAlive()) continue;
            renderer.GetValues(Props);
            Props.Set(Shading.FacilityAnimation, routeCount > 0 ? 1 : 0);
            renderer.SetValues(Props);
        }
    }

    /// <summary>Whether a tap was for the thing itself. It may have been for a dialog that it closed, or for the hidden interface that came back.</summary>
    /// <param name="sameScreen">Stays open: it shows what is selected.</param>
    protected static bool TakesTap(Type? sameScreen = null) =>
        UIOverlayManager.Current is not { BlockSelection: true } && !BackButtonManager.AllowTransitionOrEscape(sameScreen) && !HideUI.SafeResume();

    protected static bool IsBlocked(RaycastFlags kind) => CameraScript.Current?.IsBlockRaycastFlag(kind) == true;

    /// <summary>Selects a thing that routes have nothing to do with: the panel at the bottom is empty.</summary>
    protected void SelectAlone()
    {
        UIRouteCreatorPanel.Current?.ResetData();
        UIRouteCreatorPanel.Current?.Show(true);
        UIOverlayManager.Current?.Select(this);
    }
}
