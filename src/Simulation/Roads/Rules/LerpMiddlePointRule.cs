namespace Simulation.Roads.Rules;

/// <summary>The middle knot keeps to the middle until the player moves it.</summary>
public sealed class LerpMiddlePointRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var knots = road.Spline.Knots;
        if (knots.Count < 3 || road.MovedMiddlePoint) return ModifyResult.Ok;
        knots[knots.Count / 2] = Middle(knots[0], knots[^1]);
        road.Spline.Recompute();
        return ModifyResult.Ok;
    }
}
