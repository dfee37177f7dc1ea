/*
 * Describes a road to build by its spline, along with the nodes it ends at and the junctions to
 * create with it, either of which may be absent.
 */
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Protocol.Payloads.Traffic;

public sealed class RoadCreationParam : DataChildEntityCreationParam
{
    /// <summary>Nodes that the road ends at.</summary>
    public List<int>? ConnectedNodes;

    public List<RoadJunctionCreationParam>? CreatedJunctions;
    public required Spline Spline;
}
