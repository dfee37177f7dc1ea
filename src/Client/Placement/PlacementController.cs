using Client.Cameras;
using Client.Country;
using Client.Hud;
using Client.Overlays;
using Client.Placement.Buildings;
using Client.Startup;
using Client.Tutorial;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Simulation.Collision;
using Simulation.Model;

namespace Client.Placement;

/// <summary>Lets the player put a building on the map, and shows where nothing may be built, for the road tool too.</summary>
public sealed partial class PlacementController : SceneSingleton<PlacementController>
{
    public PlacementIndicator Indicator = null!;
    public bool HideExistingOnMove = true;
    public bool HighlightColliding = true;
    public bool ShowBuildableAreaBorders = true;
    public float BordersYOffset = 0.12f;

    /// <summary>A new building shows in the middle of the view at once, without waiting for a click.</summary>
    public bool DoInitialPlacement = true;

    public bool ExcludeTerrainFromGrayout;
    public Material AreaBorderMaterial = null!;
    public Material CollisionHighlightMaterial = null!;

    /// <summary>The layers that hear the pointer, outside of building and during it.</summary>
    public int NormalPhysicsLayerMask = Layers.Usual, BuildPhysicsLayerMask = BuildSite.EventMask;

    private readonly Dictionary<int, MeshRenderer> _areaRects = [];

    /// <summary>While somebody listens, clicks on the ground go to him and move nothing.</summary>
    public event Action<TerrainTouch>? TutorialAction;

    /// <summary>A road or a building is being built.</summary>
    [NotAuthored] public bool IsActive { get; set; }

    /// <summary>None for a road.</summary>
    public Placeable? Placeable { get; private set; }

    private static SandboxData World => SandboxData.Client!;

    [WorldReady(LoadStep.Placement)]
    public static void Init() => Current?.Setup();

    public static bool IsBeingPlaced(IOverlayData overlayData) =>
        Current is { IsActive: true, Placeable: { } placeable } && placeable.OverlayData == overlayData;

    public static bool IsBuildingRoad() => Current is { IsActive: true, Placeable: null };

    public void Setup()
    {
        CreateAreaCircles();
        UpdateAreaQuads();
        Indicator.Hide();
        ToggleBlockers(false);
    }

    public void BeginPlacement(Placeable placeable)
    {
        Placeable = placeable;
        BuildSite.SetEventMask(BuildPhysicsLayerMask);
        TerrainRenderer.OnWorldTouch += TerrainTapped;
        if (HideExistingOnMove) placeable.ToggleOriginal(false);
        ToggleBlockers(true);
        Indicator.Begin(placeable);
        // the guided start asks for a click, which must not look done already
        if (!placeable.IsPlaced && (!DoInitialPlacement || TutorialTrigger.IsActive)) return;

        EvaluatePosition(placeable.Position ?? BuildSite.GroundUnder(Screen.Size / 2) ?? Vector3.Zero, out _);
        if (placeable is { IsPlaced: false, Status: PlacementStatus.Collision or PlacementStatus.OutOfBounds }) TakeBack(placeable);
    }

    public void EndPlacement()
    {
        if (HideExistingOnMove) Placeable?.ToggleOriginal(true);
        BuildSite.SetEventMask(NormalPhysicsLayerMask);
        ToggleBlockers(false);
        StopHighlight();
        Indicator.End(Placeable);

        (Placeable, _firstPlacement) = (null, true);
        TerrainRenderer.OnWorldTouch -= TerrainTapped;
        ResourceUIHandler.Current?.UpdateBuildBadge();
    }

    public void TerrainTapped(TerrainTouch touch)
    {
        if (!touch.PointerEventData.IsBuilding()) return;

        if (TutorialAction is { } guide) guide(touch);
        else Indicator.SetPosition(touch.TouchPoint, isDrag: false);
    }

    /// <summary>After an area has opened.</summary>
    public void UpdateAreaQuads()
    {
        foreach (var area in World.Areas) _areaRects.GetValueOrDefault(area.Number)?.Enabled = !area.Unlocked;
    }

    /// <summary>The border of the country, and the areas that are still closed.</summary>
    public void ToggleBlockers(bool visible)
    {
        if (!ShowBuildableAreaBorders) return;

        BorderColliders.Toggle(visible);
        foreach (var quad in _areaRects.Values) quad.Object.SetActive(visible);
    }

    /// <summary>The player hasn't chosen the place yet, so it is no mistake of his: the building waits for a click.</summary>
    private void TakeBack(Placeable placeable)
    {
        placeable.Status = PlacementStatus.None;
        StopHighlight();
        Indicator.Refresh(placeable);
    }

    private void CreateAreaCircles()
    {
        if (!ShowBuildableAreaBorders) return;

        foreach (var quad in _areaRects.Values) quad.Object.Destroy();
        _areaRects.Clear();
        foreach (var (index, area) in World.Areas.Index())
        {
            if (area.AreaColliderObject?.Collider is not Box box) continue;

            var ground = LevelMarkersContainer.Current?.LevelMarkers.ElementAtOrDefault(index)?.Ground ?? PlacementScene.Square;
            var quad = PlacementScene.AddFlat(Object, $"Quad_{index:000}", ground, AreaBorderMaterial);
            (quad.Object.Position, quad.Object.LocalScale) = (box.WorldPos with { Y = BordersYOffset }, box.Size with { Y = 1 });
            quad.Object.SetActive(false);
            _areaRects[area.Number] = quad;
        }
    }
}
