/*
 * Turns a ship into plain fields for saving: type, fuel, its places in the port, voyage and log.
 * The ship's constructor reads them back, but turns to the port fields only when there is a voyage
 * to resume.
 */
using Simulation.Model.Entities;

namespace Simulation.Harbour;

public sealed partial class ShipData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public int CurrentFuel;

        /// <summary>0 when it is not docked.</summary>
        public int SeaportID;

        public int SeaportIndex;
        public int TradeSlotIndex;
        public string Type = "";
        public Voyage.Serialized? Voyage;
        public VoyageLog.Serialized? VoyageLog;

        public Serialized() { }

        public Serialized(ShipData data) : base(data)
        {
            Type = data.TypeInfo.Type;
            CurrentFuel = data.CurrentFuel;
            if (data.Seaport is { } seaport)
            {
                SeaportID = seaport.ID;
                // Stays 0 when the port finds no dock for the ship, so 0 alone doesn't prove that
                // it had one.
                if (seaport.IsShipDocked(data, out var dock)) SeaportIndex = dock;
                if (seaport.IsShipOnTradeDeal(data, out var slot)) TradeSlotIndex = slot;
            }
            Voyage = data.Voyage is null ? null : new(data.Voyage);
            VoyageLog = data.VoyageLog is null ? null : new(data.VoyageLog);
        }
    }
}
