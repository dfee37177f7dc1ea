using Engine.Interface;

namespace Client.Interface.Lists;

/// <summary>Shows the rows of a data source in a recycling list. For mere showing there is <see cref="RowList{TRow}"/>.</summary>
public abstract class UILoopListBase<TSource> : UILoopListBase where TSource : UILoopListDataSourceBase
{
    public RecyclingList LoopListView = null!;

    /// <summary>The list starts with at least so many places.</summary>
    public int InitListCount = 5;

    protected bool _initDone;

    public abstract TSource DataSource { get; }

    public abstract ListItem? GetNewListViewItem(RecyclingList listView);

    public virtual void Init()
    {
        if (_initDone) return;
        _initDone = true;
        DataSource.Init();
        LoopListView.Init(Math.Max(DataSource.TotalItemCount, InitListCount), OnGetItemByIndex);
    }

    public abstract void Refresh();

    /// <summary>None where there is no row. Most lists answer with <see cref="BindRow"/>.</summary>
    public abstract ListItem? OnGetItemByIndex(RecyclingList listView, int index);

    /// <summary>Most lists go on with <see cref="RedrawRows"/>.</summary>
    public virtual void OnDataUpdate() => DataSource.Update();

    protected override void OnEnabled() => Init();

    /// <summary>The item for a row, filled.</summary>
    /// <param name="index">Any that the list asks for.</param>
    /// <param name="getRow">Asks the data source for a row, only for those that there are.</param>
    /// <param name="getTemplate">Chooses the template, in lists with several kinds of rows.</param>
    protected ListItem? BindRow<TRow>(int index, Func<int, TRow?> getRow, Func<TRow, LoopListTemplateName>? getTemplate = null) where TRow : class
    {
        if (index < 0 || index >= DataSource.TotalItemCount || getRow(index) is not { } row) return null;

        var item = getTemplate is null ? GetNewListViewItem(LoopListView) : LoopListView.NewItem(GetTemplateName(getTemplate(row)));
        var view = item?.Get<UILoopListItem<TRow>>() ?? throw new InvalidOperationException($"{this} has no template for row {index}");
        if (!item.IsInitialized)
        {
            item.IsInitialized = true;
            view.InitItem(row);
        }
        view.SetItemData(row, index);
        return item;
    }

    /// <summary>Shows the source's rows as they are now, and keeps the position.</summary>
    protected void RedrawRows()
    {
        LoopListView.SetCount(DataSource.TotalItemCount);
        LoopListView.Redraw();
    }
}
