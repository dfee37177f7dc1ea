using Simulation.Configuration;

namespace Simulation.Roads.Rules;

/// <summary>The player's own knots keep a distance; helpers may stand where they like.</summary>
public sealed class KnotsDistanceRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var knots = road.Spline.Knots;
        var previous = knots[0];
        for (var i = 2; i < knots.Count; i++)
        {
            if (i == knots.Count - 2) continue;
            if (Vector3.Distance(previous, knots[i]) < Parameters.Current.KnotDistanceError) return Forbid(road, BuildStatus.ControlPointsTooClose);
            previous = knots[i];
        }
        return ModifyResult.Ok;
    }
}
