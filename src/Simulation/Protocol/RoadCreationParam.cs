namespace Simulation.Protocol;

public class RoadCreationParam : DataChildEntityCreationParam
{
    /// <summary>Nodes that the road ends at.</summary>
    public List<int>? ConnectedNodes;

    public List<RoadJunctionCreationParam>? CreatedJunctions;
    public Spline Spline = null!;
}
