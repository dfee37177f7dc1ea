/*
 * Feeds the ship shop's carousel: it takes the types from the current parameters, orders them by
 * the price of their first level, wraps each in a row and decides which rows remain. FilterFunc
 * lets no row through while Seaport is null, so SetSeaport has to come before that filter can show
 * anything.
 */
using Client.Garage;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>The types that the ship shop shows: those for coins, then those for notes, the cheapest first.</summary>
public sealed class UILoopListDataShipInfo : CarouselSource<ShipInfo, UIShipInfo>
{
    public SeaportData? Seaport { get; private set; }

    protected override IEnumerable<ShipInfo> Types => Parameters.Current.ShipInfos.Values;

    public static bool FilterSelectedTypeFunc(UIShipInfo row) =>
        UIShipSelectorPanel.Current?.SearchShipType is not { Length: > 0 } type || row.Data.Type == type;

    public static int CompareVehicles(ShipInfo a, ShipInfo b)
    {
        var (one, other) = (a.LevelInfos[0], b.LevelInfos[0]);
        var byMoney = one.CurrencyPrice.Currency.CompareTo(other.CurrencyPrice.Currency);
        if (byMoney != 0) return byMoney;
        // Tuples compare item by item, so the token price only decides between equal amounts:
        // (400, 9) comes before (500, 2), and that before (500, 3).
        return (one.CurrencyPrice.Amount, one.TokenPrice.Amount).CompareTo((other.CurrencyPrice.Amount, other.TokenPrice.Amount));
    }

    public int FindIndex(ShipInfo shipInfo) => GetItemDataList().FindIndex(row => row.Data.Type == shipInfo.Type);

    public void SetSeaport(SeaportData? seaport)
    {
        Seaport = seaport;
        foreach (var row in CachedList ?? []) row.Seaport = seaport;
    }

    public override bool FilterFunc(UIShipInfo row) => Seaport is not null;

    public override List<UIShipInfo> CreateFrom(List<ShipInfo> collection) =>
        [.. collection.Order(Comparer<ShipInfo>.Create(CompareVehicles)).Select(static type => new UIShipInfo(type))];

    public override List<UIShipInfo> FilterFrom(List<UIShipInfo> list)
    {
        if (TutorialTrigger.IsActive) Filter = FilterSelectedTypeFunc;
        // Without a filter the call yields null, which isn't false, so the row stays.
        return list.FindAll(row => Filter?.Invoke(row) != false);
    }
}
