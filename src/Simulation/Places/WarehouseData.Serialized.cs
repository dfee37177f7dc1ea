/*
 * Adds the category to what the base record holds about a building, taken either from a live
 * warehouse or from the request to create one.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Places;

public sealed partial class WarehouseData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public Parameters.WarehouseCategory Category;

        public Serialized() { }

        public Serialized(WarehouseData data) : base(data) => Category = data.TypeInfo.Category;

        public Serialized(WarehouseCreationParam data) : base(data) => Category = data.Category;
    }
}
