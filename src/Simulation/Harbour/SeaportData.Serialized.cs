using Simulation.Model.Entities;

namespace Simulation.Harbour;

public sealed partial class SeaportData
{
    public sealed class Serialized : SerializedSandboxDataChildNode
    {
        /// <summary>None gives the level's slots, all empty.</summary>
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
