using Client.Cameras;
using Client.Hud.Prompts;
using Client.Tutorial;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Roads;

namespace Client.Placement.Roads;

// A road begins with a click or a drag on the ground. Once it lies there, drags move the map again.
public sealed partial class RoadBuildNodeTappingScript
{
    /// <summary>Inches. The first finger of a pinch may move so far before the second one comes.</summary>
    private const float LongestSlip = 0.5f;

    /// <summary>The road was proposed, or the guided start has accepted it: clicks on the ground leave it alone.</summary>
    private bool _existBothSnaps;

    private AutoBuildRoadSnap.DelayedEdit _autoBuildEdit;
    private Vector3? _followedPoint;

    /// <summary>The pointer that draws the road; a second finger does nothing meanwhile.</summary>
    private PointerEvent? _drawer;

    /// <summary>A road is being drawn over the ground, so that drag doesn't move the view.</summary>
    public static bool TerrainDragRoadCreation { get; set; }

    /// <summary>In the guided start it gets the first click, and what to call if that was at the right place.</summary>
    [NotAuthored] public Action<Vector3, Action>? OnRouteCreate { get; set; }

    /// <summary>Runs once, when <see cref="OnRouteCreate"/> accepts a click.</summary>
    [NotAuthored] public Action? OnFirstClickTargetFacility { get; set; }

    public void CreateRoad(Vector3 point)
    {
        point.Y = 0;
        Lay(SplineHelpers.Reset(point, point, addHelpers: true));
        SnapAction(point, 0);
    }

    /// <summary>From a building to a place on a road.</summary>
    public void CreateAutoBuildRoad(Vector3 start, Vector3 end)
    {
        if (!_isActive) return;

        var bend = AutoBuildRoadSnap.Bends.FirstOrDefault(bend => AutoBuildRoadSnap.IsValid(start, end, bend));
        Lay(SplineHelpers.Reset(start, end, addHelpers: false));
        SnapTool(0, start, AutoBuildRoadSnap.GetStart(start, out var building), building);
        SnapTool(LastKnot, end, World.GetSnapPosition(end, out var road), road);
        (_existBothSnaps, _autoBuildEdit) = (true, new(start, end, bend));
    }

    /// <summary>Takes all bends out of the road. Its ends stay where they are, and what they stick to.</summary>
    public void ResetTools()
    {
        if (Draft is not { Spline.Knots: var knots } road) return;

        Draft = new(World, SplineHelpers.Reset(knots[0], knots[^1], addHelpers: true));
        Draft.Start.StickTo(road.Start.Target);
        Draft.End.StickTo(road.End.Target);
        UpdateRoad();
    }

    /// <summary>Leaves building without a way back to the menu or to what was selected.</summary>
    public void CancelAutoBuildRoad()
    {
        End();
        ReturnToMap();
    }

    private void Lay(Spline spline)
    {
        ReleaseEnds();
        (Draft, _updateRoad) = (new(World, spline), true);
    }

    private void ListenToGround(bool isListening)
    {
        TerrainDragRoadCreation = false;
        TerrainRenderer.OnWorldTouch -= TerrainTapped;
        TerrainRenderer.OnWorldDragStart -= TerrainDragStart;
        TerrainRenderer.OnWorldDragEnd -= TerrainDragEnd;
        if (!isListening) return;

        TerrainRenderer.OnWorldTouch += TerrainTapped;
        TerrainRenderer.OnWorldDragStart += TerrainDragStart;
        TerrainRenderer.OnWorldDragEnd += TerrainDragEnd;
    }

    private void TerrainTapped(TerrainTouch touch)
    {
        if (_existBothSnaps || !touch.PointerEventData.IsBuilding()) return;

        if (Draft is not null)
        {
            SnapAction(touch.TouchPoint);
            if (Draft.MoveIndex >= 0) Settle(Draft.MoveIndex, touch.TouchPoint);
        }
        else if (TutorialTrigger.IsActive) OnRouteCreate?.Invoke(touch.TouchPoint, AcceptFirstClick);
        else CreateRoad(touch.TouchPoint);
    }

    private void AcceptFirstClick()
    {
        (var begin, OnFirstClickTargetFacility) = (OnFirstClickTargetFacility, null);
        begin?.Invoke();
    }

    private void TerrainDragStart(TerrainTouch touch)
    {
        if (TutorialTrigger.IsActive || !touch.PointerEventData.IsBuilding()) return;
        if (Pointer.Touches.Count > 1)
        {
            ForgetSlip();
            return;
        }

        if (Draft is not null)
        {
            // whoever begins at a place or a road means to draw, and not to move the map
            World.GetSnapPosition(touch.PointerEventData.PressHit.Point, out var target);
            if (!IsAllowed && target is not null) UIPromptManager.Hint("Building/DRAG_THE_ENDS");
            return;
        }

        // the pointer has come some way before it counts as a drag
        var begin = touch.PointerEventData.PressHit.Point;
        // no road begins under the clouds: there the drag moves the map
        if (!World.Areas.Exists(area => area.Unlocked && area.Bounds.Contains(begin))) return;

        CreateRoad(begin);
        (TerrainDragRoadCreation, _drawer) = (true, touch.PointerEventData);
    }

    /// <summary>A pinch draws no road.</summary>
    private void ForgetSlip()
    {
        if (!TerrainDragRoadCreation || Vector2.Distance(_drawer!.Position, _drawer.PressPosition) > LongestSlip * Screen.Density) return;

        End();
        Begin();
        UIPlacementPanel.Current?.Refresh();
    }

    private void TerrainDragEnd(TerrainTouch touch)
    {
        if (!TerrainDragRoadCreation || touch.PointerEventData != _drawer) return;

        Follow(LastKnot, touch.ScreenTouchPoint);
        TerrainDragRoadCreation = false;
        SettleDragged(LastKnot);
    }

    internal void SettleDragged(int index)
    {
        if (_followedPoint is { } point) Settle(index, point);
    }

    /// <summary>In every frame: the wheel and the arrow keys move the ground under a pointer that rests.</summary>
    private void FollowPointer()
    {
        if (TerrainDragRoadCreation) Follow(LastKnot, _drawer!.Position);
        else if (DraggedTool is { } handle) handle.Follow();
        else _followedPoint = null;
    }

    /// <summary>Takes a knot to the ground under a pixel.</summary>
    internal void Follow(int index, Vector2 pixel)
    {
        if (BuildSite.GroundUnder(pixel) is not { } point || point == _followedPoint) return;

        _followedPoint = point;
        SnapAction(point, index);
    }
}
