using Simulation.Model.Entities;

namespace Simulation.Roads.Rules;

/// <summary>A building with a yard turns its back to the road, and the road ends where the yard begins.</summary>
public sealed class RotateFacilitiesRule : RoadRule
{
    public override ModifyResult ActRule(RoadDraft road)
    {
        Turn(road.Start, road.Spline, 0, 0);
        Turn(road.End, road.Spline, road.Spline.Knots.Count - 1, 1);
        return ModifyResult.Ok;
    }

    private static void Turn(RoadEnd end, Spline spline, int knot, float position)
    {
        if (end.Target is not SandboxDataChildFacility target || !target.IsSnapValid() || !target.HasLoadingStation()) return;

        spline.Knots[knot] = end.Position;
        spline.Recompute();
        RoadHelpers.CalculateTransformation(spline, position, end.Position, position > 0, out _, out var parkingLot, out var rotation, out _);
        end.Rotation = rotation;
        spline.Knots[knot] = parkingLot;
    }
}
