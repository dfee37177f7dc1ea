/*
 * Holds the state of a stop, taken from a live one or from the parameters of a new one, and leaves
 * all the fields to the base class.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Places;

public sealed partial class BusStopData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public Serialized() { }

        public Serialized(BusStopData data) : base(data) { }

        public Serialized(DataChildFacilityCreationParam data) : base(data) { }
    }
}
