using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Model;

/// <summary>A way to go on, together with where it leads in the end.</summary>
public readonly record struct RouteHeadingTarget<T>(T TargetNode, RouteHeading Heading) where T : SandboxDataChildNode
{
    public RoadData Road => Heading.Road;
    public SandboxDataChildNode Node => Heading.Node;
    public float Distance => Heading.Distance;
}
