/*
 * Places the knot beside a seaport or container end behind the target, against its forward
 * direction, at 14% of the spline's length.
 */
using Simulation.Harbour;
using Simulation.Places;

namespace Simulation.Roads.Rules;

/// <summary>Into a seaport, or what is left of one, a road comes straight from behind.</summary>
public sealed class ForceRoadDirection : RoadRule
{
    private const float HelperDistance = 0.14f;

    public override ModifyResult ActRule(RoadDraft road)
    {
        var spline = road.Spline;
        var distance = spline.Length * HelperDistance;
        spline.Recompute();
        return Straighten(road.Start, 1) && Straighten(road.End, spline.Knots.Count - 2) ? ModifyResult.Ok : Forbid(road, BuildStatus.TooShort);

        bool Straighten(RoadEnd end, int helper)
        {
            if (end.Target is not (SeaportData or EntityContainerData)) return true;
            // With three knots, the index beside an end is the middle knot, not a helper, so the
            // road is refused as too short.
            if (spline.Knots.Count < 5) return false;
            spline.Knots[helper] = end.Position - distance * (end.Rotation * Vector3.Forward);
            end.IsHelperFixed = true;
            return true;
        }
    }
}
