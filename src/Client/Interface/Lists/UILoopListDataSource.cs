namespace Client.Interface.Lists;

/// <summary>Turns a collection of the model into the rows of a list.</summary>
/// <typeparam name="TRow">The content of an item.</typeparam>
/// <typeparam name="TCollection">The things that rows are made from.</typeparam>
/// <typeparam name="TFiltered">The things that the filter is asked about.</typeparam>
public abstract class UILoopListDataSource<TRow, TCollection, TFiltered> : UILoopListDataSourceBase
    where TRow : class, ISelectable
    where TCollection : System.Collections.ICollection
{
    /// <summary>The new row and the one before.</summary>
    public Action<TRow?, TRow?>? OnSelectionChanged;

    public virtual List<TRow>? CachedList { get; set; }

    /// <summary>Counts from the next update on.</summary>
    public abstract void SetFilter(Predicate<TFiltered>? filter);

    public abstract TRow? GetItemDataByIndex(int index);
    public abstract TRow?[]? GetItemDataByIndex(int index, int count);
    public abstract List<TRow> CreateFrom(TCollection collection);

    /// <summary>An index beside the rows selects none.</summary>
    public virtual void SelectDataByIndex(int index)
    {
        if (CachedList is not { } rows) return;
        var previous = rows.FindLast(static row => row.IsSelected);
        for (var i = 0; i < rows.Count; i++) rows[i].IsSelected = i == index;
        OnSelectionChanged?.Invoke(rows.ElementAtOrDefault(index), previous);
    }
}
