using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Timed;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;

namespace Simulation.Events;

/// <summary>The deals that the seaport offers. The server makes them up, and the client sets up what it gets.</summary>
public sealed partial class SandboxEventProcessor
{
    /// <summary>New deals for one slot, or for all that nobody uses or waits for.</summary>
    public TradeDealReceiveParam GenerateTradeDeals(TradeDealGenerateRequest request)
    {
        var seaport = Sandbox.Seaports.Require(request.ID);
        var reply = new TradeDealReceiveParam { ID = request.ID, SlotParams = [] };
        var isForAll = request.Index < 0;
        for (var i = 0; i < seaport.TradeSlots.Count; i++)
        {
            var slot = seaport.TradeSlots[i];
            if (isForAll ? !slot.IsRefreshable : request.Index != i || !slot.IsReplaceable) continue;
            // Whoever asked waits for an answer, so where there is no other deal, the old one is confirmed.
            if ((TradeManager.GenerateTradeDeal(Sandbox, seaport) ?? slot.TradeDeal) is not { } deal) continue;

            reply.SlotParams.Add(new() { Index = i, DataParam = TradeManager.CreateFrom(deal), IsReward = request.IsReward, IsPurchase = request.IsPurchase });
            seaport.SetupTradeDeal(deal, i, hasDelay: !request.IsReward || (!request.IsPurchase && !isForAll));
        }
        return reply;
    }

    /// <summary>The same deals, in the size that fits a ship.</summary>
    /// <param name="request">The ship, and one of the slots or -1 for all.</param>
    public TradeDealReceiveParam RefreshTradeDeals(IDIndexParam request)
    {
        var ship = Sandbox.ShipDictionary.Require(request.ID);
        var reply = new TradeDealReceiveParam { ID = request.ID, SlotParams = [] };
        if (ship.Seaport is not { } seaport) return reply;

        for (var i = 0; i < seaport.TradeSlots.Count; i++)
        {
            if (seaport.TradeSlots[i] is not { IsRefreshable: true, TradeDeal: not null } || (request.Index >= 0 && request.Index != i)) continue;
            var deal = TradeManager.RefreshTradeDeal(Sandbox, seaport, i, ship.LevelInfo);
            reply.SlotParams.Add(new() { Index = i, DataParam = TradeManager.CreateFrom(deal) });
            seaport.SetupTradeDeal(deal, i, hasDelay: false);
        }
        return reply;
    }

    public void SetupTradeDeals(TradeDealReceiveParam data)
    {
        var seaport = Sandbox.Seaports.Require(data.ID);
        foreach (var slot in data.SlotParams)
        {
            // A ship may have set sail with the old deal while the new one was on its way.
            if (slot.Index < seaport.TradeSlots.Count && !seaport.TradeSlots[slot.Index].IsReplaceable) continue;
            seaport.SetupTradeDeal(TradeManager.CreateFrom(slot.DataParam, seaport), slot.Index, hasDelay: !slot.IsReward && !slot.IsPurchase);
        }
    }

    public void TradeDealAccept(int seaportID, int shipID, int slotIndex, int dockIndex)
    {
        var ship = Sandbox.ShipDictionary.Require(shipID);
        Sandbox.Seaports.Require(seaportID).AcceptTradeDeal(ship, slotIndex, dockIndex);
    }

    /// <summary>The player doesn't wait for the next deal, but pays. On the client all of that has happened already.</summary>
    public void TradeDealRegenerate(int seaportID, int slotIndex)
    {
        if (IsClient) return;
        var slot = Sandbox.Seaports.Require(seaportID).TradeSlots[slotIndex];
        Player.Notes -= Parameters.Current.SeaportConfig.RequestNewTradeDealCost;
        SandboxTimedEvent.ForceRun<TradeDealDelayTimedEvent>(Sandbox, delay => delay.SeaportSlot == slot);
    }

    public void TradeDealRequestForceComplete(int id, int index) => Sandbox.Seaports.Require(id).TradeSlots[index].ForceComplete();
}
