/*
 * Locates a trade deal by seaport, dock, ship and slot.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class TradeDealDataParam : ParamBase
{
    public int DockIndex;
    public int SeaportID;
    public int ShipID;
    public int SlotIndex;
}
