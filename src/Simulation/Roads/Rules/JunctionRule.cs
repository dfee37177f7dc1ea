using Simulation.Configuration;
using Simulation.Places;

namespace Simulation.Roads.Rules;

/// <summary>
/// Where a road leaves another one at too sharp an angle, it is bent away.
/// An angle that can't be mended forbids the road, but the other rules are still asked.
/// </summary>
public sealed class JunctionRule(bool isStart) : RoadRule
{
    private const int Passes = 9;

    private readonly bool _isStart = isStart;

    public override ModifyResult ActRule(RoadDraft road)
    {
        if (road.Spline.Knots.Count < 5) return ModifyResult.Ok;

        road.Spline.Recompute();
        var end = _isStart ? road.Start : road.End;
        if (end.IsHelperFixed || end.Target is not (RoadConnection or RoadJunctionData)) return ModifyResult.Ok;
        if (!MendAngles(road, end.Target.GetRelatedTargets() ?? [])) road.Status |= BuildStatus.InvalidAngle;
        end.IsHelperFixed = true;
        return ModifyResult.Ok;
    }

    /// <returns>False when there is no end to it.</returns>
    private bool MendAngles(RoadDraft road, List<IRoadSnapTarget> targets)
    {
        // A road that goes on both ways is left on one side only, or the knot would jump to and fro.
        HashSet<RoadConnection> mendedAhead = [], mendedBehind = [];
        var passes = 0;
        for (var i = 0; i < targets.Count; i++)
        {
            if (++passes > Passes) return false;
            if (targets[i] is not RoadConnection other || other.Road.Spline == road.Spline) continue;

            var away = other.Road.Spline.GetDirection(other.Road.GetClosestPoint(other.WorldPosition)) * (other.RoadPosition > 0.5f ? -1 : 1);
            if (!mendedBehind.Contains(other) && MendAngle(road, other, away)) mendedAhead.Add(other);
            else if (!mendedAhead.Contains(other) && GoesOnBothWays(other) && MendAngle(road, other, -away)) mendedBehind.Add(other);
            else continue;

            // A place that was bent is looked at once more; the first one alone is taken as it is.
            if (i > 0) i--;
        }
        return true;
    }

    private static bool GoesOnBothWays(RoadConnection other) => other.Milepost > 1 && other.Milepost < other.Road.Spline.Length - 1;

    /// <returns>False when both roads leave the junction far enough apart.</returns>
    private bool MendAngle(RoadDraft road, RoadConnection other, Vector3 otherDirection)
    {
        var direction = _isStart ? road.Spline.GetDirection(0) : -road.Spline.GetDirection(1);
        if (Vector3.Dot(otherDirection, direction) <= MathF.Max(0, Parameters.Current.JunctionAngleThreshold)) return false;

        BendAway(road, other, otherDirection, direction);
        road.Spline.Recompute();
        return true;
    }

    private void BendAway(RoadDraft road, RoadConnection other, Vector3 otherDirection, Vector3 direction)
    {
        var knots = road.Spline.Knots;
        var helper = _isStart ? 1 : knots.Count - 2;
        var segment = _isStart ? 1 : knots.Count - 1;
        var length = road.Spline.GetDistanceBetweenKnots(segment, segment);

        var across = Quaternion.AngleAxis(90, Vector3.Up) * otherDirection;
        if (Vector3.Dot(direction, across) <= 0) across = -across;
        knots[helper] = other.WorldPosition + across * GetHelperDistance(length);

        if (!road.MovedMiddlePoint) CenterKnots(road, knots);
        knots[helper] = Vector3.Lerp(knots[helper], knots[2], Math.Clamp(length * 0.01f, 0.1f, 0.4f));
    }

    private static float GetHelperDistance(float length)
    {
        var distance = Parameters.Current.RoadAngleConnectionHelperDistance;
        return length > Parameters.Current.RoadAngleConnectionHelperMinLength ? distance : MathF.Max(distance, 1.2f * length);
    }

    /// <summary>The other knots follow, but a road into a building keeps its last stretch straight.</summary>
    private static void CenterKnots(RoadDraft road, List<Vector3> knots)
    {
        if (IsBuilding(road.End.Target))
        {
            knots[2] = Middle(knots[1], knots[4]);
            knots[3] = Middle(knots[2], knots[4]);
        }
        else if (IsBuilding(road.Start.Target))
        {
            knots[2] = Middle(knots[0], knots[3]);
            knots[1] = Middle(knots[0], knots[2]);
        }
        else knots[2] = Middle(knots[1], knots[3]);
    }

    private static bool IsBuilding(IRoadSnapTarget? target) => target is FacilityData or WarehouseData;
}
