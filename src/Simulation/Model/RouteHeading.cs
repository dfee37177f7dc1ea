using Simulation.Model.Entities;
using Simulation.Roads;

namespace Simulation.Model;

/// <summary>
/// A way to go on from a node. As a neighbour: the next node along a road, and how far it is.
/// In a route table: the road to take and the node that comes next, and how long the whole way to the target is.
/// </summary>
public readonly record struct RouteHeading(RoadData Road, SandboxDataChildNode Node, float Distance);
