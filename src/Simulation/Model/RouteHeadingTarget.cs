namespace Simulation.Model;

/// <summary>A way to go on, together with where it leads in the end.</summary>
public sealed class RouteHeadingTarget<T>(RouteHeading heading, T target) : RouteHeading(heading.Road, heading.Node, heading.Distance)
{
    public T TargetNode { get; } = target;
}
