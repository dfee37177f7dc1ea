using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>The way of a vehicle past its nodes: it follows the tables to the next one, cutting corners to the right.</summary>
public sealed partial class VehicleData
{
    private const float CornerCut = 0.25f;
    private const float StopBeforeEnd = 0.2f;

    // How far into the next road it comes out of the corner ahead, and how far before the corner it leaves this one.
    private float _currentOffset;
    private float _targetOffset;

    /// <summary>The node ahead is reached within this step.</summary>
    /// <param name="target">The end of the route that it drives to.</param>
    /// <param name="position">Where on its old road the step would have ended.</param>
    /// <param name="atTarget">It has arrived there.</param>
    public void NavigateBehaviour(SandboxDataChildFacility target, float position, out bool atTarget)
    {
        // whether it goes on to a station is decided anew at each node
        UIVehicleIsGoingForARefill = false;
        atTarget = OnTargetReached(target);
        if (atTarget) return;

        var nextHeading = NodeAtTargetPosition?.GetHeadingTo(target);
        RefuelBehaviour(ref nextHeading);
        if (nextHeading is not { } heading)
        {
            ErrorResetToGarage($"Next heading is null at target: {target}");
            return;
        }

        var lastRoad = CurrentRoad!;
        var isOtherRoad = UpdateVehicleRoad(lastRoad, heading.Road);
        SwitchSegment(target, heading, lastRoad, !isOtherRoad, position);
    }

    public bool OnTargetReached(SandboxDataChildFacility target)
    {
        if (NodeAtTargetPosition != target) return false;

        if (target is CityData city) EnterCity(city);
        else EnterFacility(target);
        return true;
    }

    /// <summary>An empty vehicle turns towards the nearest station, if that has fuel and is not too far, and fills up when it gets there.</summary>
    public void RefuelBehaviour(ref RouteHeading? nextHeading)
    {
        if (Fuel > 0) return;

        if (NodeAtTargetPosition is GasStationData here)
        {
            if (here.GetStoredFuelCount() < 1) return;
            here.RemoveFuel(1);
            Fuel = LevelInfo.MaxFuel;
            Presenters.Entities.OverlayChanged(here);
            Presenters.Entities.OverlayChanged(this, visibility: true);
            Presenters.Vehicles.GarageChanged();
            return;
        }

        if (NodeAtTargetPosition?.GetHeadingTo<GasStationData>() is not { TargetNode: var station } way) return;
        if (station.GetStoredFuelCount() <= 0 || way.Distance > station.LevelInfo.Range) return;
        nextHeading = way.Heading;
        UIVehicleIsGoingForARefill = true;
    }

    /// <summary>True when it is another road.</summary>
    public bool UpdateVehicleRoad(RoadData? previous, RoadData next)
    {
        if (previous == next) return false;

        if (previous?.Vehicles.Remove(this) == true) previous.SortVehicles();
        CurrentRoad = next;
        next.Vehicles.Add(this);
        next.SortVehicles();
        return true;
    }

    /// <summary>Heads for the next node from where it is, without a change of road.</summary>
    public void SwitchSegment(SandboxDataChildNode target, RouteHeading nextHeading) => SwitchSegment(target, nextHeading, CurrentRoad!, true, RoadPosition);

    /// <summary>Heads for the next node. Whatever way the step had left goes on beyond the last one.</summary>
    /// <param name="target">The end of the route that it drives to.</param>
    /// <param name="nextHeading">The way to the next node.</param>
    /// <param name="lastRoad">The road on which it came.</param>
    /// <param name="sameRoad">It stays on that road.</param>
    /// <param name="position">Where on that road the step would have ended.</param>
    public void SwitchSegment(SandboxDataChildNode target, RouteHeading nextHeading, RoadData lastRoad, bool sameRoad, float position)
    {
        var road = CurrentRoad!;
        var rest = 0f;
        if (sameRoad)
        {
            RoadPosition = position;
        }
        else
        {
            RoadPosition = road.GetClosestPoint(NodeAtTargetPosition!) + _currentOffset;
            rest = PathMoveDirection > 0 ? position - TargetRoadPosition : TargetRoadPosition - position;
        }

        PreviousNode = NodeAtTargetPosition;
        NodeAtTargetPosition = nextHeading.Node;
        CurrentLane = MathF.Min(CurrentLane, road.LevelInfo.lanes);
        // In the middle of a lane change it ends up in the nearer lane; without one to go to it would swerve for ever.
        TargetLane = LaneNumber;
        TargetRoadPosition = road.GetClosestPoint(NodeAtTargetPosition);
        PathMoveDirection = RoadPosition < TargetRoadPosition ? 1 : -1;
        RoadPosition += rest / lastRoad.Spline.invLength * road.Spline.invLength * PathMoveDirection;

        MeasureCorner(target);
        TargetRoadPosition -= _targetOffset;
        CheckPositions();
    }

    /// <summary>A vehicle never lies beyond the place that it drives to, nor does either lie beyond the road.</summary>
    public void CheckPositions()
    {
        if (PathMoveDirection == 0) return;
        if (HasPassed(RoadPosition)) RoadPosition = TargetRoadPosition;
        RoadPosition = Math.Clamp(RoadPosition, 0, 1);
        TargetRoadPosition = Math.Clamp(TargetRoadPosition, 0, 1);
    }

    public bool IsHeadingTo(SandboxDataChildFacility facility) => facility == NodeAtTargetPosition;

    /// <summary>The node ahead has moved away: turn back to the last one, when the route goes on from there.</summary>
    public void UpdateHeadingTo()
    {
        if (CurrentRoad is null || Route is null || PreviousNode is not { } last || last.GetHeadingTo(RouteEnd) is null) return;

        LeaveFacilities();
        NodeAtTargetPosition = last;
        TargetRoadPosition = CurrentRoad.GetClosestPoint(last);
        PathMoveDirection = RoadPosition < TargetRoadPosition ? 1 : -1;
        _currentOffset = _targetOffset = TurnAngle = 0;
    }

    /// <summary>Looks at the turn that it will take at the node ahead.</summary>
    private void MeasureCorner(SandboxDataChildNode target)
    {
        var (road, corner) = (CurrentRoad!, NodeAtTargetPosition!);
        TurnAngle = 0;
        if (corner.GetHeadingTo(target) is not { Road: var nextRoad, Node: var nextNode })
        {
            _currentOffset = _targetOffset = corner.GetColliderSize() * StopBeforeEnd * road.Spline.invLength * PathMoveDirection;
            return;
        }

        var (exit, entry) = (road.GetClosestPoint(corner), nextRoad.GetClosestPoint(corner));
        var nextDirection = entry < nextRoad.GetClosestPoint(nextNode) ? 1 : -1;
        TurnAngle = Vector3.SignedAngle(road.Spline.GetDirection(exit) * PathMoveDirection, nextRoad.Spline.GetDirection(entry) * nextDirection, Vector3.Up);

        // Only to the right, where no oncoming traffic is crossed.
        var cut = MathF.Max(TurnAngle / 90, 0) * CornerCut;
        _targetOffset = cut * nextRoad.LevelInfo.HalfRoadWidth * road.Spline.invLength * PathMoveDirection;
        _currentOffset = cut * road.LevelInfo.HalfRoadWidth * nextRoad.Spline.invLength * nextDirection;
    }
}
