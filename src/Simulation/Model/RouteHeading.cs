using Simulation.Roads;

namespace Simulation.Model;

/// <summary>
/// A way to go on from a node. As a neighbour: the next node along the road, and how far it is.
/// In a route table: the road to take and the node that comes next, and how long the whole way to the target is.
/// </summary>
public class RouteHeading(RoadData road, SandboxDataChildNode node, float distance)
{
    public float Distance { get; } = distance;
    public SandboxDataChildNode Node { get; } = node;
    public RoadData Road { get; } = road;

    /// <summary>In a route table: the next best way to the same target, if one is known.</summary>
    public RouteHeading? Alternative { get; set; }
}
