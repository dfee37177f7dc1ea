using Simulation.Harbour;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Harbour;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    /// <summary>Asks for new deals.</summary>
    /// <param name="seaport">Where.</param>
    /// <param name="index">One slot, or -1 for all.</param>
    /// <param name="isPurchase">The player pays notes for it, on the server's side.</param>
    /// <param name="isReward">They come without a wait.</param>
    public void TradeDealRequestGenerate(SeaportData seaport, int index, bool isPurchase, bool isReward) =>
        Send(SimulatonDataPacketTypes.TradeDealRequestGenerate, new TradeDealGenerateRequest { ID = seaport.ID, Index = index, IsPurchase = isPurchase, IsReward = isReward });

    public void TradeDealRequestGenerate(TradeDealReceiveParam param) => Send(SimulatonDataPacketTypes.TradeDealRequestGenerate, param);
    public void TradeDealRequestRefresh(TradeDealReceiveParam param) => Send(SimulatonDataPacketTypes.TradeDealRequestRefresh, param);

    /// <summary>Told first: the captain begins the new log at once, and its lines must not get there before the log.</summary>
    public void TradeDealAccept(int seaportID, int shipID, int slotIndex, int dockIndex)
    {
        Send(SimulatonDataPacketTypes.TradeDealAccept, new TradeDealDataParam { SeaportID = seaportID, ShipID = shipID, SlotIndex = slotIndex, DockIndex = dockIndex });
        _processor.TradeDealAccept(seaportID, shipID, slotIndex, dockIndex);
    }

    /// <summary>The caller has paid and ended the wait.</summary>
    public void TradeDealRegenerate(SeaportData seaport, int index) =>
        Send(SimulatonDataPacketTypes.TradeDealRegenerate, new TradeDealDataParam { SeaportID = seaport.ID, SlotIndex = index });

    public void TradeDealRequestForceComplete(int seaportID, int index)
    {
        _processor.TradeDealRequestForceComplete(seaportID, index);
        SendSlot(SimulatonDataPacketTypes.TradeDealRequestForceComplete, seaportID, index);
    }
}
