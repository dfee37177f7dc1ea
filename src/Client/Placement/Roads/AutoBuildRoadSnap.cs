using Simulation.Model;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Client.Placement.Roads;

/// <summary>How a proposed road lies between a building and the network.</summary>
public static partial class AutoBuildRoadSnap
{
    /// <summary>How far the middle of a road may lie aside, in parts of its length. The least comes first.</summary>
    public static readonly float[] Bends = [0, 0.2f, -0.2f, 0.4f, -0.4f];

    /// <summary>The building that stands there, although a junction nearby would catch a click.</summary>
    public static Vector3 GetStart(Vector3 start, out IRoadSnapTarget? target)
    {
        if (RoadNetwork.GetClosestAutoBuildNode(start) is not { } building || building.Position != start || !building.AllowRoadSnapping())
            return SandboxData.Client!.GetSnapPosition(start, out target);

        target = building;
        return building.GetRoadSnapPosition(start);
    }

    /// <summary>Whether the road that the tool would lay between two points joins both, and may be built.</summary>
    public static bool IsValid(Vector3 start, Vector3 end, float bend = 0)
    {
        var world = SandboxData.Client!;
        var road = new RoadDraft(world, SplineHelpers.Reset(start, end, addHelpers: false));
        road.Spline.Knots[0] = GetStart(start, out var from);
        road.Spline.Knots[^1] = world.GetSnapPosition(end, out var to);
        road.Start.StickTo(from);
        road.End.StickTo(to);

        road.Validate();
        new DelayedEdit(start, end, bend).EditMiddleKnot(road);
        return road.Status == BuildStatus.None;
    }
}
