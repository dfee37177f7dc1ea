/*
 * Compares the fresh length with RoadComplexLength and rebuilds the spline if its knot count
 * doesn't fit. Both ways first straighten it to three knots; lengthening then inserts two helpers.
 * Later rules in the same validation work with the new count.
 */
using Simulation.Configuration;

namespace Simulation.Roads.Rules;

/// <summary>A short road has three knots, a long one five.</summary>
public sealed class ModifyKnotsCountRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        var spline = road.Spline;
        spline.Recompute();
        var isLong = spline.Length >= Parameters.Current.RoadComplexLength;
        return (isLong, spline.Knots.Count) switch
        {
            (false, 5) => Shorten(road),
            (true, 3) => Lengthen(road),
            _ => ModifyResult.Ok,
        };
    }

    private static ModifyResult Shorten(RoadDraft road)
    {
        Straighten(road.Spline);
        // Straightening discarded the player's middle knot, so LerpMiddlePointRule may centre it
        // again.
        road.MovedMiddlePoint = false;
        // A moved knot other than the start now counts as the end, index 2; 0 and -1 stay.
        if (road.MoveIndex > 0) road.MoveIndex = 2;
        return ModifyResult.Modified;
    }

    private static ModifyResult Lengthen(RoadDraft road)
    {
        var spline = road.Spline;
        Straighten(spline);
        spline.GetPoint(0.25f, out var afterStart);
        spline.GetPoint(0.75f, out var beforeEnd);
        spline.Knots.Insert(1, afterStart);
        // Index 3, because the first insertion pushed the middle knot to 2 and the end to 3.
        spline.Knots.Insert(3, beforeEnd);
        spline.Recompute();
        if (road.MoveIndex > 0) road.MoveIndex = 4;
        return ModifyResult.Modified;
    }

    private static void Straighten(Spline spline)
    {
        var (first, last) = (spline.Knots[0], spline.Knots[^1]);
        spline.Knots.Clear();
        spline.Knots.AddRange([first, Middle(first, last), last]);
        spline.Reset();
        spline.Recompute();
    }
}
