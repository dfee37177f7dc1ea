using Simulation.Model;

namespace Simulation.Roads;

public sealed partial class RoadJunctionData
{
    public sealed class Serialized : SerializedSandboxDataChildNode
    {
        public Serialized() { }

        public Serialized(RoadJunctionData data) : base(data) { }
    }
}
