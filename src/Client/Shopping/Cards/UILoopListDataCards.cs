/*
 * Keeps one row for each shop product and a second list with the rows of the chosen tab, in the
 * order shown. Update builds the rows if there are none, then filters and sorts them again;
 * ResetListData drops them first. Both lists share the same row objects, so a pending mark or
 * timestamp set through the cache also reaches the visible rows. Decorations have their own order,
 * and other cards use ComparePurchased.
 */
using Client.Interface.Lists;
using Simulation.Model;
using Simulation.Places;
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
        // New rows start without a pending mark, so marks set before are lost here.
        CachedList = null;
        Update();
    }

    /// <summary>
    /// Only stores the filter. The visible rows change at the next Update.
    /// </summary>
    public override void SetFilter(Predicate<UIGameCardData>? filter) => _filter = filter;
    public override UIGameCardData GetItemDataByIndex(int index) => _filteredList[index];
    /// <summary>
    /// The range must lie within TotalItemCount, or GetRange throws.
    /// </summary>
    public override UIGameCardData[] GetItemDataByIndex(int index, int count) => [.. _filteredList.GetRange(index, count)];
    public override List<UIGameCardData> CreateFrom(List<UIGameCard.GameCardData> collection) => collection.ConvertAll(card => new UIGameCardData(card));

    public void SetPending(bool isPending) => SetPending(static _ => true, isPending);
    public void SetPending(string id, bool isPending) => SetPending(card => card.ProductID == id, isPending);
    public void SetPending(CardPrice priceType, bool isPending) => SetPending(card => card.PriceType == priceType, isPending);
    public void SetPending(CardType type, bool isPending) => SetPending(card => card.Type == type, isPending);

    /// <summary>The decoration that was just bought counts as the newest.</summary>
    public void UpdateTimeStamp(string id, Timestamp time)
    {
        // Changes the stamp alone; the order follows at the next Update.
        foreach (var row in CachedList ?? [])
            if (row.Data.ProductID == id) row.UpdateTimestamp(time);
    }

    private static int ComparePurchased(UIGameCardData a, UIGameCardData b)
    {
        return Rank(a).CompareTo(Rank(b));

        // Tuples compare from left to right and false comes before true, hence the negations. A
        // special card with OrderValue 9 precedes a plain one with 1, and among plain ones those
        // that can be bought come first.
        static (bool, bool, int, Timestamp) Rank(UIGameCardData row) =>
            (!row.Data.IsSpecial, !CanBuy(row), row.Data.OrderValue, row.Data.OrderTimestamp);
    }

    /// <summary>Decorations that the player has and can't buy again come first, then those that wait to be placed, then those that he knows.</summary>
    private static int CompareDecorations(UIGameCardData b, UIGameCardData a)
    {
        // The parameters are swapped in the signature, so the order is descending: true before
        // false, and larger or later values first.
        return Rank(a).CompareTo(Rank(b));

        static (bool, int, bool, bool, int, Timestamp) Rank(UIGameCardData row)
        {
            var (unplaced, canBuy) = (CountUnplaced(row), CanBuy(row));
            // A row with 2 unplaced that can't be bought precedes one with 3 that can, because the
            // first field decides before the count does.
            return (unplaced > 0 && !canBuy, unplaced, canBuy && GetHeld(row).Any(), canBuy, row.Data.Weight, row.Data.OrderTimestamp);
        }
    }

    private static List<UIGameCardData> SortDecorations(List<UIGameCardData> rows)
    {
        var sorted = Sort(rows, CompareDecorations);
        // The newest unplaced decoration moves to the front and the others keep their order. If
        // none is unplaced, GetNewest gives null and the list stays as sorted.
        return GetNewest(sorted) is { } newest ? [newest, .. sorted.Where(row => row != newest)] : sorted;
    }

    /// <summary>Among those that wait to be placed.</summary>
    private static UIGameCardData? GetNewest(List<UIGameCardData> rows) =>
        rows.Where(static row => CountUnplaced(row) > 0).MaxBy(static row => row.Data.OrderTimestamp);

    /// <summary>Equal cards keep their places, or they would change them at every refresh.</summary>
    private static List<UIGameCardData> Sort(List<UIGameCardData> rows, Comparison<UIGameCardData> order) =>
        [.. rows.Order(Comparer<UIGameCardData>.Create(order))];

    private static IEnumerable<PlaceableBuildingData> GetHeld(UIGameCardData row) =>
        SandboxData.Client!.PlaceableBuildingList.Where(building => building.TypeInfo.Type == row.Data.ProductID);

    private static int CountUnplaced(UIGameCardData row) => GetHeld(row).Count(static building => !building.IsPlaced);

    /// <summary>A card that doesn't say is never put back for it.</summary>
    private static bool CanBuy(UIGameCardData row) => row.Data.CanPurchase?.Invoke() ?? true;

    private List<UIGameCardData> GetFiltered(List<UIGameCardData> cachedList)
    {
        // Without a filter the cache itself is returned, unsorted, in the order of
        // GetShopProducts.
        if (_filter is null) return cachedList;

        var rows = cachedList.FindAll(_filter);
        // The first row decides for the whole list, so a filter must not mix decorations with
        // other cards.
        return rows is [{ Type: CardType.Decoration }, ..] ? SortDecorations(rows) : Sort(rows, ComparePurchased);
    }

    private void SetPending(Predicate<UIGameCard.GameCardData> match, bool isPending)
    {
        // Goes through the cache and not the visible rows, so cards on other tabs are marked as
        // well. Before the first Update there is nothing to mark.
        foreach (var row in CachedList ?? [])
            if (match(row.Data)) row.IsPending = isPending;
    }
}
