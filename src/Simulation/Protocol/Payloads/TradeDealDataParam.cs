/*
 * Carries four numbers that locate a deal: seaport, dock, ship, slot.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TradeDealDataParam : ParamBase
{
    public int DockIndex;
    public int SeaportID;
    public int ShipID;
    public int SlotIndex;
}
