/*
 * Holds the saved form of a factory, filled from a live one or from the parameters for building a
 * new one.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Places;

public sealed partial class FacilityData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public string Type = "";
        public FacilityUpgradeStatus? UpgradeStatus;

        public Serialized() { }

        public Serialized(FacilityData data) : base(data)
        {
            Type = data.TypeInfo.Type;
            // The status is shared with the live factory, so later changes to it show up here too.
            UpgradeStatus = data.UpgradeStatus;
        }

        public Serialized(FactoryCreationParam data) : base(data)
        {
            Type = data.Name;
            UpgradeStatus = data.UpgradeStatus;
        }
    }
}
