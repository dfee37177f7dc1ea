using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;

namespace Simulation.Harbour;

/// <summary>Where ships load, and from where they sail on trade voyages.</summary>
public sealed partial class SeaportData : SandboxDataChildNode
{
    public const float ColliderSize = 6;

    public static readonly Vector3 BoxSizeMin = new(-30, -2, 2);
    public static readonly Vector3 BoxSizeMax = new(30, 2, 30);

    private SeaportData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        Type = data.Type;
        LevelInfo = Parameters.Current.SeaportInfo.LevelInfos[Level - 1];
        DockedShips = new ShipData?[LevelInfo.Docks];
        if (data.Slots is not null)
            foreach (var slot in data.Slots) TradeSlots.Add(SeaportSlot.Create(sandbox, slot));
        else
            for (var i = 0; i < LevelInfo.TradeDealSlots; i++) TradeSlots.Add(new());
        sandbox.Seaports.Add(this);
    }

    public string Type { get; }
    public SeaportLevelInfo LevelInfo { get; private set; }

    /// <summary>One entry for each dock.</summary>
    public ShipData?[] DockedShips { get; private set; }

    public List<SeaportSlot> TradeSlots { get; } = [];

    public int ShipCapacity => LevelInfo.Docks;
    public int TradeDealCapacity => LevelInfo.TradeDealSlots;
    public bool CanUpgrade => LevelInfo.NextLevel is not null;
    public bool NoShipsInDocks => Array.TrueForAll(DockedShips, ship => ship is null);

    public static SeaportData Create(SandboxData sandbox, Serialized data)
    {
        var seaport = new SeaportData(sandbox, data);
        seaport.Collider = seaport.ColliderGetNew();
        sandbox.Colliders.AddCollider(seaport, seaport.ColliderGetLayer());
        return seaport;
    }

    public static SeaportData Create(SandboxData sandbox, SeaportCreationParam data) => throw new NotSupportedException("No seaport can be opened yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Seaport;
    public override ICollider ColliderGetNew() => OBB.CreateFrom(Box.FromMinMax(BoxSizeMin, BoxSizeMax), Rotation, this);
    public override float GetColliderSize() => ColliderSize;

    public List<TradeDeal> GetTradeDeals(Predicate<TradeDeal>? filter = null)
    {
        List<TradeDeal> deals = [];
        foreach (var slot in TradeSlots)
            if (slot.TradeDeal is { } deal && filter?.Invoke(deal) != false) deals.Add(deal);
        return deals;
    }

    public bool IsShipDocked(ShipData? ship, out int index)
    {
        index = ship is null ? -1 : Array.IndexOf(DockedShips, ship);
        return index >= 0;
    }

    public bool IsShipOnTradeDeal(ShipData? ship, out int index)
    {
        index = ship is null ? -1 : TradeSlots.FindIndex(slot => slot.Ship == ship);
        return index >= 0;
    }

    public SeaportSlot? GetTradeDealSlot(ShipData? ship, out int index) => IsShipOnTradeDeal(ship, out index) ? TradeSlots[index] : null;

    // Past the end there is nothing to read, and writing changes nothing.
    public ShipData? GetShipOnDock(int index) => index < DockedShips.Length ? DockedShips[index] : null;
    public ShipData? GetShipOnTradeDeal(int index) => index < TradeSlots.Count ? TradeSlots[index].Ship : null;

    public void SetShipOnDock(int index, ShipData? ship)
    {
        if (index < DockedShips.Length) DockedShips[index] = ship;
    }

    public void SetShipOnTradeDeal(int index, ShipData? ship)
    {
        if (index < TradeSlots.Count) TradeSlots[index].Ship = ship;
    }

    public void PhysicsTick(QelTimespan interval) { }

    public void DockShipToIndex(ShipData? ship, int index) => throw new NotSupportedException("No ship can sail yet");
    public void UndockShip(ShipData ship, out bool slotFree) => throw new NotSupportedException("No ship can sail yet");
    public bool TryLevelUp() => throw new NotSupportedException("No seaport can be upgraded yet");
    public void AcceptTradeDeal(ShipData ship, int slotIndex, int dockIndex) => throw new NotSupportedException("Nobody trades yet");
    public void SetupTradeDeal(TradeDeal deal, int index, bool hasDelay) => throw new NotSupportedException("Nobody trades yet");
    public void RefreshTradeDeals(ShipData? ship) => throw new NotSupportedException("Nobody trades yet");
    public void RequestNewTradeDeals(bool isPurchase, bool isReward) => throw new NotSupportedException("Nobody trades yet");
    public void RequestTradeDealForSlot(int index, bool isPurchase) => throw new NotSupportedException("Nobody trades yet");
    public void AcceptTradeDealForSlot(ShipData ship, int slotIndex, int dockIndex) => throw new NotSupportedException("Nobody trades yet");
    public void RegenerateTradeDeal(int slotIndex) => throw new NotSupportedException("Nobody trades yet");
}
