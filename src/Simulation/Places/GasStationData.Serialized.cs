/*
 * Carries a station's saved state, adding no fields to its base; made empty, from a live station
 * or from creation parameters.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Places;

public sealed partial class GasStationData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public Serialized() { }

        public Serialized(GasStationData data) : base(data) { }

        public Serialized(DataChildFacilityCreationParam data) : base(data) { }
    }
}
