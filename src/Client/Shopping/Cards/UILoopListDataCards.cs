using Client.Interface.Lists;
using Simulation.Model;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

/// <summary>The rows of all cards, which last until the products change, and those of them that the chosen tab shows.</summary>
public sealed class UILoopListDataCards : UILoopListDataSource<UIGameCardData, List<UIGameCard.GameCardData>, UIGameCardData>
{
    private Predicate<UIGameCardData>? _filter;
    private List<UIGameCardData> _filteredList = [];

    public override int TotalItemCount => _filteredList.Count;

    public override void Init() => Update();

    public override void Update()
    {
        CachedList ??= CreateFrom(UIGameShop.GetShopProducts());
        _filteredList = GetFiltered(CachedList);
    }

    public void ResetListData()
    {
        CachedList = null;
        Update();
    }

    public override void SetFilter(Predicate<UIGameCardData>? filter) => _filter = filter;
    public override UIGameCardData GetItemDataByIndex(int index) => _filteredList[index];
    public override UIGameCardData[] GetItemDataByIndex(int index, int count) => [.. _filteredList.GetRange(index, count)];
    public override List<UIGameCardData> CreateFrom(List<UIGameCard.GameCardData> collection) => collection.ConvertAll(card => new UIGameCardData(card));

    public void SetPending(bool isPending) => SetPending(static _ => true, isPending);
    public void SetPending(string id, bool isPending) => SetPending(card => card.ProductID == id, isPending);
    public void SetPending(CardPrice priceType, bool isPending) => SetPending(card => card.PriceType == priceType, isPending);
    public void SetPending(CardType type, bool isPending) => SetPending(card => card.Type == type, isPending);

    /// <summary>The decoration that was just bought counts as the newest.</summary>
    public void UpdateTimeStamp(string id, Timestamp time)
    {
        foreach (var row in CachedList ?? [])
            if (row.Data.ProductID == id) row.UpdateTimestamp(time);
    }

    /// <summary>What the player has and can't buy again comes first, then what waits to be placed, then what he knows.</summary>
    private static List<UIGameCardData> SortDecorations(List<UIGameCardData> rows)
    {
        var held = SandboxData.Client!.PlaceableBuildingList.ToLookup(building => building.TypeInfo.Type);
        var sorted = rows
            .OrderByDescending(row => CountUnplaced(row) > 0 && !CanBuy(row))
            .ThenByDescending(CountUnplaced)
            .ThenByDescending(row => held.Contains(row.Data.ProductID) && CanBuy(row))
            .ThenByDescending(CanBuy)
            .ThenByDescending(row => row.Data.Weight)
            .ThenByDescending(row => row.Data.OrderTimestamp)
            .ToList();

        if (sorted.Where(row => CountUnplaced(row) > 0).MaxBy(row => row.Data.OrderTimestamp) is not { } newest) return sorted;
        return [newest, .. sorted.Where(row => row != newest)];

        int CountUnplaced(UIGameCardData row) => held[row.Data.ProductID].Count(building => !building.IsPlaced);
    }

    /// <summary>A card that doesn't say is never put back for it.</summary>
    private static bool CanBuy(UIGameCardData row) => row.Data.CanPurchase?.Invoke() ?? true;

    private List<UIGameCardData> GetFiltered(List<UIGameCardData> cachedList)
    {
        if (_filter is null) return cachedList;

        var rows = cachedList.FindAll(_filter);
        if (rows is [{ Type: CardType.Decoration }, ..]) return SortDecorations(rows);
        return
        [
            .. rows.OrderByDescending(row => row.Data.IsSpecial).ThenByDescending(CanBuy)
                .ThenBy(row => row.Data.OrderValue).ThenBy(row => row.Data.OrderTimestamp),
        ];
    }

    private void SetPending(Predicate<UIGameCard.GameCardData> match, bool isPending)
    {
        foreach (var row in CachedList ?? [])
            if (match(row.Data)) row.IsPending = isPending;
    }
}
