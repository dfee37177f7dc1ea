/*
 * Puts the second and the second-last knot midway between their neighbours, and recomputes the
 * spline only if that moves one of them.
 */
namespace Simulation.Roads.Rules;

/// <summary>The helpers stand half-way between the middle and the ends.</summary>
public sealed class LerpKnotsRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var knots = road.Spline.Knots;
        // Three knots include no helpers, and one fixed helper keeps both where they are.
        if (knots.Count <= 4 || road.Start.IsHelperFixed || road.End.IsHelperFixed) return ModifyResult.Ok;

        Vector3 afterStart = Middle(knots[0], knots[2]), beforeEnd = Middle(knots[^3], knots[^1]);
        if (knots[1] == afterStart && knots[^2] == beforeEnd) return ModifyResult.Ok;
        (knots[1], knots[^2]) = (afterStart, beforeEnd);
        road.Spline.Recompute();
        return ModifyResult.Ok;
    }
}
