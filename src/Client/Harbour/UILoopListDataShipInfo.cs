using Client.Interface.Lists;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>The types that the ship shop shows: those for coins, then those for notes, the cheapest first.</summary>
public sealed class UILoopListDataShipInfo : UILoopListDataSource<UIShipInfo, List<ShipInfo>, UIShipInfo>
{
    private Predicate<UIShipInfo>? _filter;
    private List<UIShipInfo> _viewList = [];

    public SeaportData? Seaport { get; private set; }
    public override int TotalItemCount => _viewList.Count;

    public static bool FilterSelectedTypeFunc(UIShipInfo row) =>
        UIShipSelectorPanel.Current?.SearchShipType is not { Length: > 0 } type || row.Data.Type == type;

    public static int CompareVehicles(ShipInfo a, ShipInfo b)
    {
        var (one, other) = (a.LevelInfos[0], b.LevelInfos[0]);
        var byMoney = one.CurrencyPrice.Currency.CompareTo(other.CurrencyPrice.Currency);
        if (byMoney != 0) return byMoney;
        return (one.CurrencyPrice.Amount, one.TokenPrice.Amount).CompareTo((other.CurrencyPrice.Amount, other.TokenPrice.Amount));
    }

    public override void Init() => Update();
    public override void Update() => _viewList = FilterFrom(CachedList ??= CreateFrom([.. Parameters.Current.ShipInfos.Values]));
    public override UIShipInfo GetItemDataByIndex(int index) => _viewList[index];
    public override UIShipInfo?[] GetItemDataByIndex(int index, int count) => [.. _viewList.GetRange(index, count)];
    public List<UIShipInfo> GetItemDataList() => _viewList;
    public int FindIndex(ShipInfo shipInfo) => _viewList.FindIndex(row => row.Data.Type == shipInfo.Type);

    public void SetSeaport(SeaportData? seaport)
    {
        Seaport = seaport;
        foreach (var row in CachedList ?? []) row.Seaport = seaport;
    }

    public override void SetFilter(Predicate<UIShipInfo>? filter) => _filter = filter;
    public void SetFilter(bool setFilter) => _filter = setFilter ? FilterFunc : null;
    public bool FilterFunc(UIShipInfo row) => Seaport is not null;

    public override List<UIShipInfo> CreateFrom(List<ShipInfo> collection) =>
        [.. collection.Order(Comparer<ShipInfo>.Create(CompareVehicles)).Select(static type => new UIShipInfo(type))];

    public List<UIShipInfo> FilterFrom(List<UIShipInfo> list)
    {
        if (TutorialTrigger.IsActive) _filter = FilterSelectedTypeFunc;
        return list.FindAll(row => _filter?.Invoke(row) != false);
    }
}
