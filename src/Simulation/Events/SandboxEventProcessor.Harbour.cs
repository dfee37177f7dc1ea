using Simulation.Harbour;
using Simulation.Protocol.Payloads;

namespace Simulation.Events;

/// <summary>What happens in the seaport, and to the ruin that it once was.</summary>
public partial class SandboxEventProcessor
{
    public void TradeDealAccept(int seaportID, int shipID, int slotIndex, int dockIndex)
    {
        if (Sandbox.ShipList.Find(ship => ship.ID == shipID) is { } ship) FindSeaport(seaportID)?.AcceptTradeDeal(ship, slotIndex, dockIndex);
    }

    public void SeaportSlotClaim(int seaportID, int index) => FindSlot(seaportID, index)?.Claim(Sandbox);

    public void VoyageAbort(int seaportID, int index)
    {
        if (FindSlot(seaportID, index) is not { } slot) return;
        slot.Abort(Sandbox);
        Presenters.Analytics.VoyageAborted();
    }

    public void CreateCaptainLog(int shipID, Timestamp timestamp, string msg) =>
        Sandbox.ShipList.Find(ship => ship.ID == shipID)?.VoyageLog?.AddEntry(timestamp, msg);

    public SeaportData SeaportCreate(SeaportCreationParam param) => SeaportData.Create(Sandbox, param);

    /// <summary>The road that leads to one node leads to the other one too.</summary>
    public void TransferRoad(int fromID, int toID)
    {
        if (Sandbox.Roads.Find(road => road.IsConnectedTo(fromID)) is not { } road) return;
        Sandbox.DataChildNodeList.Find(node => node.ID == toID)?.ConnectToRoad(road);
        Sandbox.ReCalculateTrafficSignPathfinding();
    }

    public void EntityContainerDestroy(int id) => Sandbox.EntityContainers.Find(container => container.ID == id)?.Delete();

    private SeaportData? FindSeaport(int id) => Sandbox.Seaports.Find(seaport => seaport.ID == id);

    private SeaportSlot? FindSlot(int seaportID, int index) =>
        FindSeaport(seaportID) is { } seaport && index >= 0 && index < seaport.TradeSlots.Count ? seaport.TradeSlots[index] : null;
}
