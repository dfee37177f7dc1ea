using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>Which lane a vehicle keeps, and who is in its way there. Lane 0 is the outermost one, for whoever isn't overtaking.</summary>
public sealed partial class VehicleData
{
    private const float LeastLaneChange = 0.01f;

    /// <summary>So near to a lane a vehicle is on it.</summary>
    private const float LaneSnap = 0.15f;

    // Halfway between two lanes the even one counts.
    private int LaneNumber => (int)MathF.Round(CurrentLane);

    /// <summary>The next one in the same lane and direction, up to the node where this one may leave the road.</summary>
    public VehicleData? GetVehicleAheadOnCurrentRoad()
    {
        VehicleData? ahead = null;
        var nearest = float.PositiveInfinity;
        foreach (var other in CurrentRoad!.Vehicles)
        {
            if (MathF.Abs(other.PathMoveDirection - PathMoveDirection) > 0.001f || other.LaneNumber != LaneNumber) continue;
            if (PathMoveDirection > 0 && (other.RoadPosition <= RoadPosition || other.RoadPosition > TargetRoadPosition)) continue;
            if (PathMoveDirection < 0 && (other.RoadPosition >= RoadPosition || other.RoadPosition < TargetRoadPosition)) continue;

            // Side by side, both ends of a link must pick the same one, whenever each has sorted its list.
            var distance = PathMoveDirection > 0 ? other.RoadPosition : 1 - other.RoadPosition;
            if (distance > nearest || distance == nearest && other.ID < ahead!.ID) continue;
            (ahead, nearest) = (other, distance);
        }
        return ahead;
    }

    /// <summary>Towards the middle of the road.</summary>
    public bool IsNextLaneFreeToUse() => LaneNumber + 1 <= GetLastLane(CurrentRoad!) && IsLaneFreeToUse(LaneNumber + 1);

    /// <summary>Towards the edge of the road.</summary>
    public bool IsPrevLaneFreeToUse() => LaneNumber > 0 && IsLaneFreeToUse(LaneNumber - 1);

    /// <summary>Nobody is close on that lane, beside this vehicle or ahead.</summary>
    public bool IsLaneFreeToUse(int lane)
    {
        foreach (var other in CurrentRoad!.Vehicles)
            if (other != this && other.LaneNumber == lane && !IsBehind(other) && IsClose(other)) return false;
        return true;
    }

    public void LaneBehaviour(QelTimespan interval)
    {
        if (TargetLane - CurrentLane > LeastLaneChange) MoveAcross(1, interval);
        if (CurrentLane - TargetLane > LeastLaneChange) MoveAcross(-1, interval);
        if (MathF.Abs(CurrentLane - TargetLane) <= LaneSnap) (LaneMovingSpeed, CurrentLane) = (0, LaneNumber);

        CurrentLane = Math.Clamp(CurrentLane, 0, GetLastLane(CurrentRoad!));
        if (CurrentRoad!.LevelInfo.lanes == 0) LaneMovingSpeed = 0;
    }

    /// <summary>How far beside the middle of the road it will be in some seconds.</summary>
    public Vector3 GetLaneOffset(float seconds) =>
        GetLaneOffset(CurrentRoad, RoadPosition, PathMoveDirection, CurrentLane + LaneMovingSpeed * seconds);

    public Vector3 GetLastLaneOffset(float seconds) =>
        GetLaneOffset(LastRoad, LastRoadPosition, LastPathMoveDirection, LastLane + LastLaneSpeed * seconds);

    private static Vector3 GetLaneOffset(RoadData? road, float roadPosition, float direction, float lane)
    {
        if (road is null) return Vector3.Zero;
        var (width, lanes) = (road.LevelInfo.laneWidth, road.LevelInfo.lanes);
        var offset = width * 0.25f + width * (lanes - MathF.Min(lane, lanes)) * 0.5f;
        return offset * direction * road.Spline.GetNormal(roadPosition);
    }

    private static int GetLastLane(RoadData road) => Math.Max(1, road.LevelInfo.lanes);

    private bool IsBehind(VehicleData other) =>
        PathMoveDirection > 0 && other.RoadPosition < RoadPosition || PathMoveDirection < 0 && other.RoadPosition > RoadPosition;

    private bool IsClose(VehicleData other) => (other.Position - Position).LengthSquared < DistanceBeforeSlowdown * DistanceBeforeSlowdown;

    /// <summary>A vehicle takes a second from one lane to the next.</summary>
    private void MoveAcross(int direction, QelTimespan interval)
    {
        LaneMovingSpeed = direction;
        CurrentLane += direction * interval.Seconds;
    }

    private void ReturnToOuterLane()
    {
        TargetLane = MathF.Floor(CurrentLane) - 1;
        if (TargetLane < 0) (TargetLane, LaneMovingSpeed) = (0, 0);
    }
}
