using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Harbour;

/// <summary>The deals on offer and what became of them. Only the server makes new ones; the player's side asks for them.</summary>
public sealed partial class SeaportData
{
    public List<SeaportSlot> TradeSlots { get; } = [];

    public int TradeDealCapacity => LevelInfo.TradeDealSlots;

    public List<TradeDeal> GetTradeDeals(Predicate<TradeDeal>? filter = null)
    {
        List<TradeDeal> deals = [];
        foreach (var slot in TradeSlots)
            if (slot.TradeDeal is { } deal && filter?.Invoke(deal) != false) deals.Add(deal);
        return deals;
    }

    public bool IsShipOnTradeDeal(ShipData? ship, out int index)
    {
        index = ship is null ? -1 : TradeSlots.FindIndex(slot => slot.Ship == ship);
        return index >= 0;
    }

    public SeaportSlot? GetTradeDealSlot(ShipData? ship, out int index) => IsShipOnTradeDeal(ship, out index) ? TradeSlots[index] : null;

    // Past the end there is nothing to read, and writing changes nothing.
    public ShipData? GetShipOnTradeDeal(int index) => IsSlot(index) ? TradeSlots[index].Ship : null;

    public void SetShipOnTradeDeal(int index, ShipData? ship)
    {
        if (IsSlot(index)) TradeSlots[index].Ship = ship;
    }

    /// <summary>Asks for a deal wherever there is none.</summary>
    public void PhysicsTick(QelTimespan interval)
    {
        if (!Sandbox.IsClient) return;
        for (var i = 0; i < TradeSlots.Count; i++)
            if (TradeSlots[i] is { State: TradeDealStatus.Ready, IsPending: false, TradeDeal: null }) RequestTradeDealForSlot(i, false);
    }

    /// <summary>Asks for other deals in all slots that are free. Until they are here, none of the old ones can be accepted.</summary>
    public void RequestNewTradeDeals(bool isPurchase, bool isReward)
    {
        Sandbox.SendEvent.TradeDealRequestGenerate(this, -1, isPurchase, isReward);
        foreach (var slot in TradeSlots)
            if (slot.IsRefreshable) slot.IsPending = true;
    }

    public void RequestTradeDealForSlot(int index, bool isPurchase)
    {
        Sandbox.SendEvent.TradeDealRequestGenerate(this, index, isPurchase, false);
        TradeSlots[index].IsPending = true;
    }

    /// <summary>
    /// The player lets a ship carry out a deal. Not one that he must still wait for, nor while another deal is on its way: the
    /// two ends would sail to different cities.
    /// </summary>
    public void AcceptTradeDealForSlot(ShipData ship, int slotIndex, int dockIndex)
    {
        if (TradeSlots[slotIndex] is { IsPending: false, IsOnCooldown: false }) Sandbox.SendEvent.TradeDealAccept(ID, ship.ID, slotIndex, dockIndex);
    }

    /// <summary>The player has paid for not having to wait.</summary>
    public void RegenerateTradeDeal(int slotIndex)
    {
        SandboxTimedEvent.ForceRun<TradeDealDelayTimedEvent>(Sandbox, delay => delay.SeaportSlot == TradeSlots[slotIndex]);
        Sandbox.SendEvent.TradeDealRegenerate(this, slotIndex);
    }

    /// <summary>The deal becomes what it is for this ship, and the ship goes to its dock.</summary>
    public void AcceptTradeDeal(ShipData ship, int slotIndex, int dockIndex)
    {
        if (!IsSlot(slotIndex) || !TradeSlots[slotIndex].IsTradeDealAcceptable(ship)
            || !ship.IsAvailable || !IsDock(dockIndex) || DockedShips[dockIndex] is not null)
        {
            LogErrorNoTrace("has no deal", slotIndex, "for", ship, "at dock", dockIndex);
            return;
        }

        TradeSlots[slotIndex].TradeDeal = TradeManager.RefreshTradeDeal(Sandbox, this, slotIndex, ship.LevelInfo);
        TradeSlots[slotIndex].Accept(Sandbox, ship);
        DockShipToIndex(ship, dockIndex);
        Presenters.Analytics.TradeDealAccepted();
    }

    /// <summary>Puts a deal into a slot. One that a ship works on keeps its ship: the deal came too late.</summary>
    public void SetupTradeDeal(TradeDeal deal, int index, bool hasDelay)
    {
        if (!IsSlot(index))
        {
            LogNoTrace($"Index overflow, index {index}, slots count {TradeSlots.Count}.");
            return;
        }
        if (!TradeSlots[index].IsReplaceable) return;

        var slot = TradeSlots[index] = new() { IsPending = false, TradeDeal = deal };
        if (!hasDelay) return;
        slot.DelayTimedEvent = new(Sandbox, Timekeeper.CurrentPhysicsStamp + Parameters.Current.SeaportConfig.TradeDealDelayGeneration, slot);
        Sandbox.TimedEvents.Add(slot.DelayTimedEvent);
    }

    /// <summary>Shows the deals as they would be for a ship. Only the player's side does so; accepting one does it on both.</summary>
    public void RefreshTradeDeals(ShipData? ship)
    {
        for (var i = 0; i < TradeSlots.Count; i++)
            if (TradeSlots[i] is { IsRefreshable: true, TradeDeal: not null } slot)
                slot.TradeDeal = TradeManager.RefreshTradeDeal(Sandbox, this, i, ship?.LevelInfo);
    }

    /// <summary>A ship that comes out of a saved world goes on with its voyage.</summary>
    internal bool TryTakeBack(ShipData ship, int dock, int slot)
    {
        if (!IsDock(dock) || DockedShips[dock] is not null) return false;
        if (!IsSlot(slot) || TradeSlots[slot] is not { State: TradeDealStatus.InProgress, Ship: null }) return false;
        DockedShips[dock] = TradeSlots[slot].Ship = ship;
        return true;
    }

    /// <summary>After loading nobody works on a slot without deal and ship any more, whatever it was waiting for. So it asks again.</summary>
    internal void FreeIdleSlots()
    {
        foreach (var slot in TradeSlots)
            if (slot is { Ship: null, TradeDeal: null }) (slot.State, slot.IsPending) = (TradeDealStatus.Ready, false);
    }

    private bool IsSlot(int index) => index >= 0 && index < TradeSlots.Count;
}
