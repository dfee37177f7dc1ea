using Simulation.Roads;

namespace Simulation.Protocol.Payloads.Traffic;

public class RoadJunctionCreationParam
{
    /// <summary>0 until the event that builds the road allocates one.</summary>
    public int ID;

    public Vector3 Position;

    /// <summary>Road 0 is the road that is being built.</summary>
    public required List<RoadConnection.Serialized> RoadConnections;

    public Vector3 Rotation;

    public static RoadJunctionCreationParam From(RoadJunctionData junction) => new()
    {
        Position = junction.Position,
        Rotation = junction.Angles,
        RoadConnections = junction.RoadConnections.ConvertAll(connection => new RoadConnection.Serialized(connection)),
    };
}
