/*
 * Carries the harbour's trade deals between the two ends. For generating and refreshing, the
 * server computes the deals through _processor and sends them, and the client sets up what it
 * receives, so the payload type under one packet type depends on the end that reads it. Accepting,
 * regenerating and force-completing run the same processor call on both ends.
 */
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    /// <summary>The client asks with one payload, and gets another one back.</summary>
    public void TradeDealRequestGenerate(SimulationDataPacket packet)
    {
        if (IsClient)
        {
            _processor.SetupTradeDeals(packet.GetData<TradeDealReceiveParam>());
            Presenters.Harbour.SeaportChanged();
            return;
        }
        var request = packet.GetData<TradeDealGenerateRequest>();
        // New deals cost notes only if the request is marked as a purchase. The charge comes
        // before the deals are generated and sent.
        if (request.IsPurchase) Player.Notes -= Parameters.Current.SeaportConfig.RequestNewTradeDealCost;
        Sandbox.SendEvent.TradeDealRequestGenerate(_processor.GenerateTradeDeals(request));
    }

    /// <summary>No link leads here: both ends fit the deals to a ship by themselves. The answer names the ship, too.</summary>
    public void TradeDealRequestRefresh(SimulationDataPacket packet)
    {
        if (!IsClient)
        {
            Sandbox.SendEvent.TradeDealRequestRefresh(_processor.RefreshTradeDeals(packet.GetData<IDIndexParam>()));
            return;
        }
        var data = packet.GetData<TradeDealReceiveParam>();
        // The ID in the answer is a ship's. If that ship has no seaport on this end, the deals are
        // dropped.
        if (Sandbox.ShipDictionary.Require(data.ID).Seaport is not { } seaport) return;
        // The ship's ID is overwritten with the seaport's, because SetupTradeDeals works from this
        // same payload and has to find the harbour in it.
        data.ID = seaport.ID;
        _processor.SetupTradeDeals(data);
    }

    public void TradeDealAccept(SimulationDataPacket packet)
    {
        var data = packet.GetData<TradeDealDataParam>();
        _processor.TradeDealAccept(data.SeaportID, data.ShipID, data.SlotIndex, data.DockIndex);
    }

    public void TradeDealRegenerate(SimulationDataPacket packet)
    {
        var data = packet.GetData<TradeDealDataParam>();
        _processor.TradeDealRegenerate(data.SeaportID, data.SlotIndex);
    }

    public void TradeDealRequestForceComplete(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDIndexParam>();
        _processor.TradeDealRequestForceComplete(data.ID, data.Index);
    }
}
