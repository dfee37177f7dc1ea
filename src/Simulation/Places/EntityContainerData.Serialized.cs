/*
 * Holds the saved form of a ruin, filled either from a live EntityContainerData or from the
 * parameters of a newly placed one.
 */
using Simulation.Model.Entities;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;

namespace Simulation.Places;

public sealed partial class EntityContainerData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public Price RequiredPrice;
        public string Type = "";

        public Serialized() { }

        public Serialized(EntityContainerData data) : base(data)
        {
            RequiredPrice = data.RequiredPrice;
            Type = data.TypeInfo.Type;
        }

        /// <summary>
        /// RequiredPrice keeps its default here; the creating method sets it from the type's table
        /// entry.
        /// </summary>
        public Serialized(EntityContainerCreationParam data)
        {
            ID = data.ID;
            Position = data.Position;
            Rotation = data.Rotation;
            Level = 1;
            Type = data.Type;
        }
    }
}
