/*
 * Recomputes the spline, because earlier rules move knots, and forbids a road whose length doesn't
 * exceed the minimum.
 */
using Simulation.Configuration;

namespace Simulation.Roads.Rules;

public sealed class LengthRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        road.Spline.Recompute();
        return road.Spline.Length > Parameters.Current.RoadMinimumLenght ? ModifyResult.Ok : Forbid(road, BuildStatus.TooShort);
    }
}
