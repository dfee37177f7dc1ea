/*
 * Ties the scrolling list to its data source and to the panel. Each choice of a board ends in
 * SetTarget, which notes the category, points the source at that board, has the panel switch its
 * head and tab, renews the rows and scrolls to the player's own. Taps on a row go the other way,
 * from the item through this class to the panel.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Leaderboards;

/// <summary>The rows of one of the four boards.</summary>
public sealed class UILoopListViewScores : UILoopListBase<UILoopListDataScores>
{
    private const float NewDist = 25, RecycleDist = 50;

    public UILeaderboardPanel LeaderboardPanel = null!;
    public TargetCategory CurrentCategory = TargetCategory.Friends;

    /// <summary>
    /// The panel works out the tab from these values, so their order must match that of the tabs,
    /// with None before them.
    /// </summary>
    public enum TargetCategory { None, Friends, Alliances, Regional, Global }

    public override UILoopListDataScores DataSource { get; } = new();

    public static UILoopListViewScores Create(Spot parent, UILeaderboardPanel panel)
    {
        var list = ListFrame.Create(parent, ListDirection.Down, 10, CreateRow);
        return list.Object.Add(new UILoopListViewScores { LoopListView = list, LeaderboardPanel = panel });

        // GetNewListViewItem asks for rows by this same template name, so the two have to agree.
        static Component CreateRow(Spot spot) => Name(UILoopListItemScore.Create(spot), LoopListTemplateName.ScoreItemTemplate);
    }

    public override void Init()
    {
        // A second full run would set up the list again and subscribe HandleSelectionChanged
        // twice.
        if (_initDone)
        {
            Refresh();
            return;
        }
        _initDone = true;
        // The source builds its rows within Init, so it must know the board before; the list in
        // turn needs the finished count.
        DataSource.SetTargetList(CurrentCategory);
        DataSource.Init(minSize: 0);
        LoopListView.Init(DataSource.TotalItemCount, OnGetItemByIndex, NewDist, RecycleDist);
        DataSource.OnSelectionChanged += HandleSelectionChanged;
    }

    public override void Refresh() => OnDataUpdate();

    public override void OnDataUpdate()
    {
        base.OnDataUpdate();
        SetListItemTotalCount();
    }

    /// <summary>The list stays where it was scrolled to.</summary>
    public void SetListItemTotalCount() => RedrawRows();

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem(GetTemplateName(LoopListTemplateName.ScoreItemTemplate));

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        var item = BindRow(index, DataSource.GetItemDataByIndex);
        // Set at every binding, so that new and reused rows alike report their taps; there may be
        // no row for the index.
        item?.Get<UILoopListItemScore>()!.InitItem(OnItemTapped);
        return item;
    }

    public void SetTarget(TargetCategory newTarget)
    {
        // Must be set before ToggleActiveCategory, since the hint about missing friends reads it
        // there. None is noted too, but leaves the screen as it is.
        CurrentCategory = newTarget;
        if (newTarget == TargetCategory.None) return;

        DataSource.SetTargetList(newTarget);
        LeaderboardPanel.ToggleActiveCategory(newTarget);
        OnDataUpdate();
        // Only after the update, because it needs the row's index in the renewed list.
        ShowOwnRow();
    }

    public void OnFriendsTapped() => Choose(TargetCategory.Friends);
    public void OnAlliancesTapped() => Choose(TargetCategory.Alliances);
    public void OnRegionalTapped() => Choose(TargetCategory.Regional);
    public void OnGlobalTapped() => Choose(TargetCategory.Global);

    public bool UpdateIfVisible(int index)
    {
        // Only a row that the list holds at present can be redrawn; the result tells the caller
        // whether there was one.
        var item = LoopListView.GetItem(index)?.Get<UILoopListItemScore>();
        item?.Refresh();
        return item is not null;
    }

    private void Choose(TargetCategory category)
    {
        // A selected index belongs to the board that is being left and would mean another entry on
        // the next.
        DataSource.SelectDataByIndex(-1);
        SetTarget(category);
        LeaderboardPanel.ContextMenu.Hide();
    }

    /// <summary>With as many above it as below, or the head of a board on which the player isn't.</summary>
    private void ShowOwnRow()
    {
        // In a view 700 high, a row of 100 is placed 300 from the start, which leaves 300 after
        // it.
        if (DataSource.CachedList?.Find(static row => row.IsSelf) is { } own) LoopListView.MoveTo(own.Index, (LoopListView.ViewportLength - CompanyRow.Height) / 2);
        else LoopListView.MoveToStart();
    }

    private void OnItemTapped(UILoopListItemScore item) => LeaderboardPanel.OnFriendScoreClick(item.Get<UiRect>()!, item);

    private void HandleSelectionChanged(UIScoreData? newData, UIScoreData? oldData)
    {
        if (newData == oldData || !IsActiveAndEnabled) return;

        // A row that is in the list is redrawn where it stands; only one that isn't makes the list
        // scroll.
        if (newData is not null && !UpdateIfVisible(newData.Index)) LoopListView.MoveTo(newData.Index, LoopListView.ViewportLength / 2);
        if (oldData is not null) UpdateIfVisible(oldData.Index);
    }
}
