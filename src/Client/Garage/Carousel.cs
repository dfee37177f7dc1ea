using Client.Interface.Lists;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Garage;

/// <summary>A shop's cards side by side. The one in the middle is in front; the others shrink and fade with their distance.</summary>
public abstract class Carousel<TSource, TType, TRow, TCard> : UILoopListBase<TSource>
    where TSource : CarouselSource<TType, TRow>
    where TRow : CarouselRow
    where TCard : CarouselCard<TRow>
{
    private const float FadeDistance = 700;

    public float UnFocusedAlpha = 0.4f, UnFocusedScale = 0.5f;
    public float RecycleDist = 500, NewDist = 400;
    public Key BackKey = null!, OnKey = null!;

    private int _lastFocusedIndex = -1;

    [NotAuthored] public Action? OnHideAction { get; set; }

    /// <summary>Where the last move went.</summary>
    [NotAuthored] public ListItem? CurrentVehicleItem { get; private set; }
    public TCard? CurrentSelectedInfo => CurrentVehicleItem?.Get<TCard>();

    public override void Init()
    {
        if (_initDone) return;

        _initDone = true;
        DataSource.Init();
        LoopListView.NearestChanged.Add(FocusItem);
        LoopListView.Init(Math.Max(DataSource.TotalItemCount, InitListCount), OnGetItemByIndex, NewDist, RecycleDist);
    }

    public override void Refresh()
    {
        Init();
        OnDataUpdate();
        LoopListView.SetCount(DataSource.TotalItemCount, resetPosition: true);
        LoopListView.ClearSnapData();
        LoopListView.Redraw();
    }

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem();

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        if (BindRow<TRow>(index, DataSource.GetItemDataByIndex) is not { } item) return null;

        var card = item.Get<TCard>()!;
        card.OnHide = OnHideAction;
        if (index == _lastFocusedIndex) card.Focus();
        else card.UnFocus();
        return item;
    }

    public void RefreshContent(bool refocusLast)
    {
        LoopListView.Redraw();
        if (refocusLast) RefocusLast();
    }

    public void RefocusLast()
    {
        // news from the map must not take back a turn that the player has just asked for
        if (_lastFocusedIndex >= 0 && !LoopListView.IsSnapping) MoveTo(_lastFocusedIndex);
    }

    public void MoveTo(int cardIndex)
    {
        CurrentVehicleItem = LoopListView.MoveTo(cardIndex, offset: 1);
        LoopListView.ClearSnapData();
        if (CurrentVehicleItem is { } item) BringToFront(item);
    }

    public void FocusItem(ListItem item)
    {
        if (item.Row != _lastFocusedIndex) AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeRight);
        BringToFront(item);
    }

    public List<TCard> GetVehicleListInfoItems() => [.. LoopListView.Shown.Select(static item => item.Get<TCard>()!)];

    public void SetPending(bool redraw = false) => MarkPending(DataSource.GetItemDataList(), true, redraw);

    // of all rows: the filter may have changed meanwhile
    public void ReleasePending(bool redraw = false) => MarkPending(DataSource.CachedList ?? [], false, redraw);

    /// <summary>Fills a carousel's frame. Each card brings its own red key.</summary>
    protected void Build(Frame frame, Func<Spot, Component> createCard)
    {
        LoopListView = ListFrame.Create(frame.Content, ListDirection.Right, 16, createCard).Filling();
        (LoopListView.Snaps, UnFocusedAlpha, UnFocusedScale) = (true, 0.85f, 0.6f);
        // a click beside the cards is one beside the frame; a drag or the wheel on a card still moves them all
        LoopListView.Get<Touchable>()!.TakesHits = false;
        LoopListView.Object.GetFirstBelow<ScrollMark>(evenInactive: true)?.Hidden();
        BackKey = frame.AddArrow(Edge.Left).Calling(() => Turn(-1));
        OnKey = frame.AddArrow(Edge.Right).Calling(() => Turn(1));
        frame.CloseKey!.Hidden();
        LoopListView.Object.Add(this);
    }

    protected override void OnAfterWorld()
    {
        LoopListView.RefreshSnapData();
        var shown = LoopListView.Shown;
        for (var i = 0; i < shown.Count; i++)
        {
            var nearness = 1 - MathF.Abs(shown[i].SnapDistance) / FadeDistance;
            shown[i].Get<TCard>()!.Animate(MathF.Max(nearness, UnFocusedScale), MathF.Max(nearness, UnFocusedAlpha));
        }
        BackKey.SetActive(!TutorialTrigger.IsActive);
        OnKey.SetActive(!TutorialTrigger.IsActive);
        // they stay at the ends, where a click too many would fall beside the cards and close the shop
        BackKey.Button.Interactable = _lastFocusedIndex > 0;
        OnKey.Button.Interactable = _lastFocusedIndex < DataSource.TotalItemCount - 1;
    }

    private void MarkPending(List<TRow> rows, bool isPending, bool redraw)
    {
        foreach (var row in rows) row.IsPending = isPending;
        if (redraw) RefreshContent(refocusLast: true);
    }

    private void Turn(int direction) => LoopListView.SnapTo(_lastFocusedIndex + direction);

    private void BringToFront(ListItem item)
    {
        foreach (var card in GetVehicleListInfoItems()) card.UnFocus();
        item.Get<TCard>()!.Focus();
        item.Object.ToFront();
        _lastFocusedIndex = item.Row;
    }
}
