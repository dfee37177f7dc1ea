/*
 * Adds the road connections to an entity's saved form; on loading, SandboxDataChildNode joins the
 * roads again from this list and drops connections whose road no longer exists.
 */
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;

namespace Simulation.Model.Entities;

public abstract class SerializedSandboxDataChildNode : SerializedSandboxDataChildEntity
{
    public List<RoadConnection.Serialized> RoadConnections = [];

    protected SerializedSandboxDataChildNode() { }

    protected SerializedSandboxDataChildNode(SandboxDataChildNode data) : base(data)
    {
        // Keeps the node's order, which loading repeats.
        foreach (var connection in data.RoadConnections) RoadConnections.Add(new(connection));
    }

    /// <summary>A new node starts without roads; what it joins is told apart.</summary>
    protected SerializedSandboxDataChildNode(DataChildEntityCreationParam data) : base(data) { }
}
