namespace Client.Interface.Lists;

/// <summary>Shows one row of a list after another.</summary>
public abstract class UILoopListItem<TRow> : UILoopDataItemBase
{
    /// <summary>Once, with the first row that it shows.</summary>
    public abstract void InitItem(TRow item);

    public abstract void SetItemData(TRow item, int index);
}
