/*
 * Carries a junction's state into the junction's constructor, copied from a live junction or
 * filled from a creation order, in which case the junction starts at level 1.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Roads;

public sealed partial class RoadJunctionData
{
    public sealed class Serialized : SerializedSandboxDataChildNode
    {
        public Serialized() { }

        public Serialized(RoadJunctionData data) : base(data) { }

        public Serialized(RoadJunctionCreationParam data)
        {
            ID = data.ID;
            Level = 1;
            Position = data.Position;
            Rotation = data.Rotation;
            RoadConnections = data.RoadConnections;
        }
    }
}
