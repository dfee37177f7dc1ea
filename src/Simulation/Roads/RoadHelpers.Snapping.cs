using Engine.Drawing;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Roads;

/// <summary>Where things find their place beside roads, and on them.</summary>
public static partial class RoadHelpers
{
    /// <summary>The nearest road within a radius, clear of what already stands on it.</summary>
    public static RoadConnection? RoadSnapping(SandboxData sandbox, List<SandboxDataChildEntity>? ignoreCollisionWith, Vector3 point, float squaredRadius)
    {
        RoadData? nearest = null;
        var position = 0f;
        var around = new Sphere(MathF.Sqrt(squaredRadius)) { Position = point };
        foreach (var road in sandbox.Roads)
        {
            // Following a whole road takes long, and the player's finger asks all the time.
            if (road.Collider is RoadCollider collider && !collider.CheckAABB(around)) continue;

            var closest = road.GetClosestPoint(point);
            var distance = (road.GetWorldPoint(closest) - point).LengthSquared;
            if (distance >= squaredRadius) continue;
            (nearest, position, squaredRadius) = (road, closest, distance);
        }
        return nearest is not null && SnapToRoadPosition(nearest, ignoreCollisionWith, ref position)
            ? RoadConnection.Create(nearest, nearest.GetWorldPoint(position), position)
            : null;
    }

    /// <summary>Leads a place on a road out of each node that takes no more roads, and onto each other one.</summary>
    /// <returns>False when that leads off the road.</returns>
    public static bool SnapToRoadPosition(RoadData road, List<SandboxDataChildEntity>? ignores, ref float position)
    {
        foreach (var node in road.Nodes)
        {
            if (ignores?.Contains(node) == true) continue;
            var radius = node.GetColliderSize() * road.Spline.invLength;
            foreach (var connection in node.RoadConnections)
                if (connection.Road == road) position = LeadOut(node, connection.RoadPosition, radius, position);
        }
        return position is > 0 and < 1;
    }

    /// <summary>The same with distances along the road.</summary>
    public static bool SnapToRoadMilepost(RoadData road, ref float milepost)
    {
        foreach (var node in road.Nodes)
            foreach (var connection in node.RoadConnections)
                if (connection.Road == road) milepost = LeadOut(node, connection.Milepost, node.GetColliderSize(), milepost);
        return milepost > 0 && milepost < road.RoadPositionToMilepost(1);
    }

    /// <summary>How a building stands at the end of a road, and where vehicles stop between them.</summary>
    /// <param name="spline">The road.</param>
    /// <param name="t">Its end, 0 or 1.</param>
    /// <param name="origin">The place of the building.</param>
    /// <param name="reverse">True for the end of a road, whose direction leads into the building.</param>
    public static void CalculateTransformation(
        Spline spline, float t, Vector3 origin, bool reverse, out Vector3 knot, out Vector3 parkingLot, out Quaternion facilityRotation, out Quaternion parkingLotRotation)
    {
        var intoRoad = spline.GetDirection(t) * (reverse ? -1 : 1);
        facilityRotation = parkingLotRotation = Quaternion.Look(-intoRoad);
        knot = parkingLot = origin + intoRoad * Parameters.Current.RoadParkingLotDistanceFromFacility;
    }

    /// <summary>Keeps vehicles off the very ends of a road.</summary>
    public static float ClampRoadPosition(RoadData road, float position) => position switch
    {
        <= 0.001f => road.GetClampStartPos,
        >= 0.999f => road.GetClampEndPos,
        _ => position,
    };

    /// <summary>Keeps a place a distance away from both ends of a road; on a road that is too short for that, as far as it goes.</summary>
    /// <param name="isUnchanged">True if the place was far enough away.</param>
    public static float GetClampedPosition(float offset, float milepost, float length, out bool isUnchanged)
    {
        var half = length / 2;
        isUnchanged = half - MathF.Abs(milepost - half) >= offset;
        if (isUnchanged) return milepost;

        var room = MathF.Min(length / offset, 1);
        return milepost < half ? room * offset : MathF.Max(length - offset, 0) * room;
    }

    /// <summary>Where a vehicle waits so that it blocks neither a junction nor the end of the road.</summary>
    /// <returns>False when it may stay where it is.</returns>
    public static bool GetVehicleWaitForOffset(RoadData road, float offset, float direction, ref float position)
    {
        var milepost = road.RoadPositionToMilepost(position);
        for (var i = 1; i < road.Nodes.Count - 1; i++)
        {
            if (road.Nodes[i] is not RoadJunctionData junction) continue;
            var atJunction = junction.GetMilepost(road);
            if (MathF.Abs(milepost - atJunction) > offset / 2) continue;
            position = road.MilepostToRoadPosition(atJunction - offset / 2 * (direction > 0 ? 1 : -1));
            return true;
        }
        position = road.MilepostToRoadPosition(GetClampedPosition(offset, milepost, road.Spline.Length, out var isUnchanged));
        return !isUnchanged;
    }

    /// <summary>Where a vehicle that turns off enters the next road: a little further on, by the lanes that it crosses.</summary>
    public static float GetModifiedTargetPos(RoadData currentRoad, RoadData nextRoad, float currentPosition, float nextPosition, bool debug = false)
    {
        var sign = nextPosition < currentPosition ? 1 : -1;
        var direction = currentRoad.Spline.GetDirection(currentPosition);
        var next = sign * nextRoad.Spline.GetDirection(nextPosition);
        var way = nextRoad.GetWorldPoint(nextPosition) - currentRoad.GetWorldPoint(currentPosition);
        var turn = Vector3.SignedAngle(direction, next, Vector3.Up);
        var before = Vector3.SignedAngle(way, direction, Vector3.Up);
        var after = Vector3.SignedAngle(way, next, Vector3.Up);

        float modifier = 0;
        var isTurn = MathF.Abs(turn) > 1 && !currentRoad.GetIsRoadPositionAtEnd(currentPosition);
        if (isTurn)
        {
            var level = currentRoad.LevelInfo;
            var width = turn > 0 ? level.laneWidth : level.laneWidth * level.lanes;
            modifier = currentRoad.Spline.invLength * width * ((MathF.Abs(turn) + MathF.Abs(turn < 90 ? before : after)) / 180 - 0.5f);
        }

        var shift = MathF.Abs(modifier);
        if (debug)
        {
            var origin = currentRoad.GetWorldPoint(currentPosition);
            foreach (var ray in (Vector3[])[direction, next, way.Normalized]) DebugLines.Draw(origin, origin + 10 * ray, Color.White);
            Logger.Log(FormattableString.Invariant(
                $"Next {(!isTurn ? "Straight" : turn > 0 ? "Right" : "Left")} angles: a: {turn:F2} e1: {before:F2} e2: {after:F2} mod: {modifier:F3} checkModifier: {shift:F3} "));
        }
        return nextPosition + sign * shift;
    }

    private static float LeadOut(SandboxDataChildNode node, float nodeAt, float radius, float position)
    {
        if (MathF.Abs(position - nodeAt) >= radius) return position;
        if (!node.HasEnoughConnections()) return nodeAt;
        return position > nodeAt ? nodeAt + radius : nodeAt - radius;
    }
}
