using Simulation.Events;
using Simulation.Model;

namespace Server.Worlds;

/// <summary>Keeps the slots of the seaport filled with deals. Now and then there is nowhere to sail to, so it tries again.</summary>
public sealed class TradeOffers(SandboxData sandbox, SandboxEventProcessor processor)
{
    public void FillSlots()
    {
        foreach (var seaport in sandbox.Seaports)
            for (var i = 0; i < seaport.TradeSlots.Count; i++)
                if (seaport.TradeSlots[i] is { TradeDeal: null, IsReplaceable: true }) Offer(seaport.ID, i);
    }

    public void Offer(int seaport, int slot)
    {
        var deals = processor.GenerateTradeDeals(new() { ID = seaport, Index = slot });
        if (deals.SlotParams.Count > 0) sandbox.SendEvent.TradeDealRequestGenerate(deals);
    }
}
