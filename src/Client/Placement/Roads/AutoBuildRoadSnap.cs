using Simulation.Model;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Client.Placement.Roads;

/// <summary>How a proposed road lies between a building and the network.</summary>
public static class AutoBuildRoadSnap
{
    /// <summary>The building that stands there, although a junction nearby would catch a click.</summary>
    public static Vector3 GetStart(Vector3 start, out IRoadSnapTarget? target)
    {
        if (RoadNetwork.GetClosestAutoBuildNode(start) is not { } building || building.Position != start || !building.AllowRoadSnapping())
            return SandboxData.Client!.GetSnapPosition(start, out target);

        target = building;
        return building.GetRoadSnapPosition(start);
    }

    /// <summary>Pins the middle of a road that the rules have seen once, as if the player had put it there. A short road has no such knot.</summary>
    public static void EditMiddleKnot(RoadDraft road, Vector3 middle)
    {
        if (road.Spline.Knots.Count < 5) return;

        (road.Spline.Knots[2], road.MoveIndex, road.MovedMiddlePoint) = (middle, 2, true);
        road.Validate();
    }

    /// <summary>Whether the road that the tool would lay between two points joins both, and may be built.</summary>
    public static bool IsValid(Vector3 start, Vector3 end)
    {
        var world = SandboxData.Client!;
        var road = new RoadDraft(world, SplineHelpers.Reset(start, end, addHelpers: false));
        road.Spline.Knots[0] = GetStart(start, out var from);
        road.Spline.Knots[^1] = world.GetSnapPosition(end, out var to);
        road.Start.StickTo(from);
        road.End.StickTo(to);

        road.Validate();
        EditMiddleKnot(road, (start + end) / 2);
        return road.Status == BuildStatus.None;
    }
}
