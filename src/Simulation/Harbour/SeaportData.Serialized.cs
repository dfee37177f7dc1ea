using Simulation.Model.Entities;

namespace Simulation.Harbour;

public sealed partial class SeaportData
{
    public sealed class Serialized : SerializedSandboxDataChildNode
    {
        /// <summary>The slots for trade deals. Without any, the port gets its level's, all empty.</summary>
        public List<SeaportSlot.Serialized>? Slots;

        public string Type = "";

        public Serialized() { }

        public Serialized(SeaportData data) : base(data)
        {
            Slots = data.TradeSlots.ConvertAll(slot => new SeaportSlot.Serialized(slot));
            Type = data.Type;
        }
    }
}
