/*
 * Draws one road as strips of mesh along a shared spline and answers taps on it. Create copies the
 * template, hands it the road and calls SetLevelInfo, which sizes the strips and has UpdateRoad
 * rebuild them; a later change of shape needs UpdateRoad again. An optional third strip shows the
 * band to keep free, hidden until ShowCollisions. The view also holds the list of props that
 * RoadPropManager empties through ClearProps and RoadProp fills through AddProp.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Overlays;
using Client.Routes;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Shows a road: its surface, the things beside it, and the band that others must keep free while the player builds.</summary>
public sealed class RoadSpline : DataChildComponent, ITutorial
{
    public static readonly int ColorProp = Shading.Color;

    private const float ShoulderWidth = 0.85f; // metres on each side: lorries drive at the very edge of the surface
    private const float EndOverlap = 1.1f;

    private readonly List<SceneObject> _sceneObjectProps = [];
    private readonly MaterialValues _block = new();
    private GrayoutHelper? _collisionGrayoutHelper;
    private Vector3 _worldPosition;

    [NotAuthored] public RoadData Data { get; set; } = null!;

    public RoadMeshGenerator RoadMesh = null!;
    public RoadMeshGenerator ShoulderMesh = null!;
    [Optional] public RoadMeshGenerator? ColliderMesh;
    public MeshRenderer BridgeWalls = null!;

    /// <summary>The middle of the road, or where it was last tapped.</summary>
    [NotAuthored] public override Vector3 WorldPosition { get => _worldPosition; set => _worldPosition = value; }

    /// <summary>
    /// Levels count from 1 and the list from 0, so level 1 reads entry 0; a level of 0 would index
    /// -1 and throw.
    /// </summary>
    public ObjectParams.RoadLevelInfo LevelInfo => ObjectParams.Current.RoadLevelInfos[Data.Level - 1];

    /// <summary>The road is the one thing that the guided start waits for.</summary>
    private bool IsSpecificRouteFocused
    {
        get
        {
            // Reading this has a side effect: a match clears the target, so a second read returns
            // false. Conditions should therefore ask for it last.
            if (CameraScript.Current is not { } camera || camera.RaycastTargetID != IDText) return false;
            camera.RaycastTargetID = "";
            return true;
        }
    }

    private string IDText => Data.ID.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public static RoadSpline Create(RoadData road)
    {
        var view = ObjectParams.Current.RoadTemplate!.Load()!.Copy(ClientGlobalSceneObjects.Roads).Get<RoadSpline>()!;
        (view.Object.Name, view.Object.Position) = ($"Road {road.ID}", road.Position);
        // Must come before the calls below, which read the level, the spline and the ID through
        // Data.
        view.Data = road;
        road.Show(view);
        view.CheckBooster();
        view.SetLevelInfo();
        view.UpdatePosition();
        TutorialTrigger.EntityDatabase.AddEntityToDb(view.IDText, view, true);
        return view;
    }

    /// <summary>From the outer edge of one verge to that of the other.</summary>
    public static float GetWholeWidth(RoadData road) => road.LevelInfo.HalfRoadWidth + 2 * ShoulderWidth;

    public override SandboxDataChildEntity GetData() => Data;
    public object GetObject() => this;

    /// <summary>Its width and surface follow the level.</summary>
    public void SetLevelInfo()
    {
        var resolution = RoadHelpers.GetResolution(Data.Spline, Parameters.Current.RoadResolutionFactor);
        // HalfRoadWidth serves as the strip's full width here, and RoadProp halves it to get from
        // the middle to the edge. With a value of 6, the shoulder strip becomes 6 + 2 * 0.85 = 7.7
        // wide.
        Prepare(RoadMesh, Data.LevelInfo.HalfRoadWidth, resolution, RoadMeshGenerator.MinimumRoadResolution);
        Prepare(ShoulderMesh, GetWholeWidth(Data), resolution, RoadMeshGenerator.MinimumRoadResolution);
        RoadMesh.SetMaterial(RoadLooks.Surface(LevelInfo.Material!));
        ShoulderMesh.SetMaterial(RoadLooks.Shoulder(Data.Level));
        if (ColliderMesh is not null)
        {
            ColliderMesh.UseVertexCount3 = true;
            resolution = RoadHelpers.GetResolution(Data.Spline, Parameters.Current.RoadCollisionResolutionFactor);
            // The width comes from the parameters and not from this road's level, so the band
            // stays the same when the level changes.
            Prepare(ColliderMesh, Parameters.GetMaxHalfRoadWidth(), resolution, RoadMeshGenerator.MinimumRoadCollisionResolution);
        }
        // Has to run before the bridge walls are built, because they follow the vertices of the
        // shoulder strip.
        UpdateRoad();
        BridgeWalls.Mesh = CountryScene.IsPrepared ? Bridge.Build(CountryScene.Form, ShoulderMesh.Surface.Vertices, Data.Position) : null;
        ReapplyGrayout();
        ResetSpeedBooster();
    }

    /// <summary>After its shape has changed.</summary>
    public void UpdateRoad()
    {
        // The collision strip is left out, as ShowCollisions and HideCollisions switch its
        // renderer.
        RoadMesh.Renderer.Enabled = ShoulderMesh.Renderer.Enabled = BridgeWalls.Enabled = Data.IsVisible;
        foreach (var strip in (ReadOnlySpan<RoadMeshGenerator?>)[RoadMesh, ShoulderMesh, ColliderMesh])
        {
            strip?.Dirty = true;
            strip?.UpdateRoad();
        }
        GrayoutHelper.ResetRenderers();
        _collisionGrayoutHelper?.ResetRenderers();
        // Nodes are paved after the strips have been rebuilt; a node without a view is skipped.
        foreach (var node in Data.Nodes) node.GetClientScript()?.Pave();
    }

    /// <summary>
    /// The result is stored, so it has to be called again when the road's shape changes. It also
    /// overwrites the place of the last tap.
    /// </summary>
    public void UpdatePosition() => WorldPosition = GetWorldPoint(0.5f);

    public void CheckBooster()
    {
        // Reads the present state instead of being told it, so the same call serves the start and
        // the end of a boost.
        if (Data.HasBoostActive) EnableSpeedBooster();
        else DisableSpeedBooster();
    }

    public void EnableSpeedBooster()
    {
        DisableSpeedBooster();
        RoadBoosterController.Current?.EnableSpeedBoosterSimple(this);
    }

    /// <summary>Whether there was one.</summary>
    public bool DisableSpeedBooster() => RoadBoosterController.Current?.DisableSpeedBooster(this) == true;

    /// <summary>Lays its arrows anew, over the new shape or width.</summary>
    public void ResetSpeedBooster()
    {
        // Disabling returns true if there was an effect to remove, so a road without one does not
        // gain one here.
        if (DisableSpeedBooster()) EnableSpeedBooster();
    }

    public void ShowCollisions()
    {
        // Resets the colour before showing the strip, so that one left from an earlier
        // UpdateCollisionColor does not reappear.
        UpdateCollisionColor(RoadLooks.Free);
        ColliderMesh?.Renderer.Enabled = true;
    }

    public void HideCollisions() => ColliderMesh?.Renderer.Enabled = false;

    public void UpdateCollisionColor(Color color)
    {
        _block.Set(ColorProp, color);
        ColliderMesh?.Renderer.SetValues(_block);
    }

    public override void IncludeGrayout()
    {
        base.IncludeGrayout();
        _collisionGrayoutHelper?.ToggleGrayout(false, GrayoutHelper.AppliesTo.NewOnly);
    }

    public override void ReapplyGrayout()
    {
        base.ReapplyGrayout();
        _collisionGrayoutHelper?.ReapplyGrayout();
    }

    public void EnableHighlight() => RoadHighlightController.Current?.HighlightSelectedRoad(this);
    public void DisableHighlight() => RoadHighlightController.Current?.DeleteRoadHighlight();

    /// <summary>
    /// Replaces any listener set before. The next accepted tap runs the action once and then
    /// removes the highlight.
    /// </summary>
    public void AssignListener(Action action) => OnPointerClickAction = () =>
    {
        action();
        DisableHighlight();
    };

    /// <summary>
    /// Hands out the live list, not a copy: adding, removing or clearing props while walking
    /// through it would break the loop.
    /// </summary>
    public IReadOnlyList<SceneObject> GetSceneObjectProps() => _sceneObjectProps;
    public void AddProp(SceneObject prop) => _sceneObjectProps.Add(prop);
    public void RemoveProp(SceneObject prop) => _sceneObjectProps.Remove(prop);

    public void ClearProps()
    {
        foreach (var prop in _sceneObjectProps) FPool.ReleaseObject(prop);
        // Without this, the next call would release the same objects to the pool a second time.
        _sceneObjectProps.Clear();
    }

    /// <summary>The player has just built it: it grows from its start.</summary>
    public void StartBuildEffect()
    {
        ShoulderMesh.StartBuildEffect();
        RoadMesh.StartBuildEffect();
    }

    public void Delete() => Object.Destroy();

    public void ReCalculateCollisionLines()
    {
        // Recomputed first, so that the collision lines are generated from an up-to-date curve.
        Data.Spline.Recompute();
        Data.GenerateCollisionLines();
    }

    public Vector3 GetVelocity(float t) => Data.Spline.GetVelocity(t);
    public Vector3 GetWorldPoint(float t) => Data.GetWorldPoint(t);
    public Vector3 GetNormal(float t) => Data.Spline.GetNormal(t);
    public void InsertKnot(bool recompute) => Data.Spline.InsertKnot(recompute);
    public float GetRoadLengthBetweenPoints(float from, float to) => Data.GetRoadLengthBetweenPoints(from, to);

    /// <summary>The nearest point on the middle of the road as it is drawn: in straight pieces, which cut its curve short.</summary>
    public Vector3 GetDrawnPoint(Vector3 point)
    {
        // Vertices come in pairs, one on each edge, so the mean of a pair lies on the middle line.
        // The search is flat and relative to the road's position.
        var (edges, own) = (ShoulderMesh.GetVertices(), (point - Data.Position).XZ());
        // With fewer than two pairs the loop does not run, and the given point comes back at the
        // height of Data.Position.
        var (nearest, least) = (own, float.MaxValue);
        for (var i = 0; i + 3 < edges.Count; i += 2)
        {
            Vector2 from = (edges[i] + edges[i + 1]).XZ() / 2, way = (edges[i + 2] + edges[i + 3]).XZ() / 2 - from;
            // Projects the point onto the piece and clamps it to its ends. From (0, 0) along (10,
            // 0), the point (4, 3) gives 40 / 100 = 0.4 and so (4, 0). The lower bound avoids
            // dividing by zero on a piece without length.
            var place = from + way * Maths.Clamp01(Vector2.Dot(own - from, way) / MathF.Max(way.LengthSquared, 1e-6f));
            if ((place - own).LengthSquared < least) (nearest, least) = (place, (place - own).LengthSquared);
        }
        return Data.Position + nearest.X0Y();
    }

    /// <param name="point">In the world.</param>
    /// <param name="t">The place on the road that comes nearest to it.</param>
    public bool ContainsPoint(Vector3 point, out float t)
    {
        // Set even when the method returns false.
        t = Data.GetClosestPoint(point);
        return Data.ContainsPoint(point);
    }

    /// <summary>Lets both ends reach a little farther. The curve is not computed anew.</summary>
    public void AdjustSpline()
    {
        Vector3 atStart = Data.Spline.GetDirection(0), atEnd = Data.Spline.GetDirection(1);
        // Moves the end knots outwards by 1.1 each, so a straight road from 0 to 10 reaches from
        // -1.1 to 11.1. The shift adds up: a second call moves them again.
        Data.Spline.Knots[0] -= EndOverlap * atStart;
        Data.Spline.Knots[^1] += EndOverlap * atEnd;
    }

    /// <summary>Shows a developer a part of the way.</summary>
    public void DebugDrawPath(float from, float to)
    {
        const int pieces = 100;
        for (var i = 0; i < pieces; i++)
            DebugLines.Draw(GetWorldPoint(Maths.Lerp(from, to, i / (float)pieces)), GetWorldPoint(Maths.Lerp(from, to, (i + 1) / (float)pieces)), new(1, 0, 1), 10);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (IsBlocked(RaycastFlags.RoadSpline) || !Data.IsSelectable) return;
        // While the tutorial waits for a target, other roads ignore the tap. The focus test stands
        // last because it clears the target on a match.
        if (TutorialTrigger.IsActive && CameraScript.Current?.RaycastTargetID is { Length: > 0 } && !IsSpecificRouteFocused) return;

        var pending = OnPointerClickAction;
        // Cleared before the action runs, so it fires once and may itself assign a listener for
        // the next tap.
        OnPointerClickAction = null;
        pending?.Invoke();
        // The listener has already run by now, whatever this and the following checks decide.
        if (UIOverlayManager.Current is { BlockSelection: true }) return;
        if (UIManager.IsPlacementActive)
        {
            // While something is being placed, the tap counts as one on the terrain and the road
            // is not selected.
            TerrainRenderer.Current?.OnPointerClick(e);
            return;
        }
        if (!TakesTap(typeof(UIRouteCreatorPanel))) return;

        // Snaps the tap to the road; the camera call below uses this place.
        WorldPosition = Data.GetClosestWorldPoint(e.Hit.Point);
        CameraScript.Current?.SetSafePosition(WorldPosition);
        PointerSelect();
    }

    public override void PointerSelect()
    {
        if (Data.IsSelectable) SelectAlone();
    }

    protected override void OnCreated()
    {
        if (ColliderMesh is null) return;
        _collisionGrayoutHelper = ColliderMesh.Object.GetOrAdd<GrayoutHelper>();
        HideCollisions();
    }

    private void Prepare(RoadMeshGenerator strip, float width, int resolution, int minResolution) =>
        (strip.Spline, strip.Width, strip.Resolution, strip.MinResolution) = (Data.Spline, width, resolution, minResolution);
}
