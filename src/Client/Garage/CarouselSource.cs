/*
 * Makes one list of rows from Types on the first update and keeps it in CachedList. The view list,
 * which all lookups read, is derived from it by FilterFrom. Setting a filter only stores it, so
 * Update must follow.
 */
using Client.Interface.Lists;

namespace Client.Garage;

/// <summary>A shop's rows, one for each type, and those of them that it shows now.</summary>
public abstract class CarouselSource<TType, TRow> : UILoopListDataSource<TRow, List<TType>, TRow> where TRow : CarouselRow
{
    private List<TRow> _viewList = [];

    public override int TotalItemCount => _viewList.Count;

    protected Predicate<TRow>? Filter { get; set; }
    protected abstract IEnumerable<TType> Types { get; }

    public override void Init() => Update();
    /// <summary>
    /// The cached rows are reused, so their SubIndex and selection outlast a change of filter.
    /// </summary>
    public override void Update() => _viewList = FilterFrom(CachedList ??= CreateFrom([.. Types]));
    public override TRow GetItemDataByIndex(int index) => _viewList[index];
    public override TRow?[] GetItemDataByIndex(int index, int count) => [.. _viewList.GetRange(index, count)];
    public List<TRow> GetItemDataList() => _viewList;

    public override void SetFilter(Predicate<TRow>? filter) => Filter = filter;
    public void SetFilter(bool setFilter) => Filter = setFilter ? FilterFunc : null;

    public abstract bool FilterFunc(TRow row);
    public abstract List<TRow> FilterFrom(List<TRow> list);
}
