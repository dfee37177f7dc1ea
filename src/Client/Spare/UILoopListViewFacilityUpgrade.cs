/*
 * Shows the upgrade levels of a factory as a sideways list that snaps to one card, with an arrow
 * key at either end. Init(FacilityData) fills the data source and, the first time, starts the list
 * and adds its handlers; later calls only redraw the rows. Each time the nearest card changes,
 * OnSnapFinished records its row in _index, from which the arrows count. Taps on a card come back
 * through FocusIndex.
 */
using Client.EntityDialogs.FacilityLevels;
using Client.Interface.Dialogs;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Sounds;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Places;

namespace Client.Spare;

/// <summary>The levels of a factory side by side. It comes to rest with one of them in the middle.</summary>
public sealed class UILoopListViewFacilityUpgrade : UILoopListBase<UILoopListDataFacilityUpgrade>
{
    /// <summary>
    /// Gap goes both to the list and to each card, whose joining bar has to span it.
    /// </summary>
    private const float RecycleDist = 300, NewDist = 200, Gap = 24, TapsPerSecond = 20;

    public bool FocusItemOnTap = true;
    public Key BackArrowGo = null!;

    private FacilityData? _facility;
    /// <summary>
    /// Row last reported as nearest. Only OnSnapFinished writes it, so the arrows step from where
    /// the list stands and not from the last request.
    /// </summary>
    private int _index;

    public override UILoopListDataFacilityUpgrade DataSource { get; } = new();

    public static UILoopListViewFacilityUpgrade Create(Spot parent)
    {
        const float arrow = 56;
        var list = ListFrame.Create(
            parent, ListDirection.Right, Gap, spot => Name(UILoopListItemFacilityUpgrade.Create(spot, Gap), LoopListTemplateName.FacilityUpgradeItem));
        list.Filling(arrow + 8, arrow + 8).Snaps = true;

        var view = new UILoopListViewFacilityUpgrade { LoopListView = list };
        view.BackArrowGo = Key.CreateSquare(parent, Tone.Blue, "ArrowLeftBold").At(Alignment.MiddleLeft, 0, 0, arrow, arrow).Calling(view.FocusPrevious);
        Key.CreateSquare(parent, Tone.Blue, "ArrowRightBold").At(Alignment.MiddleRight, 0, 0, arrow, arrow).Calling(view.FocusNext);
        return list.Object.Add(view);
    }

    /// <summary>The list has no rows until it is given a factory.</summary>
    public override void Init() { }

    /// <summary>At every opening of the screen that shows it.</summary>
    public void Init(FacilityData data)
    {
        _facility = data;
        DataSource.SetData(data);
        // The list is started and its handlers are added just once. Adding them at every opening
        // would play the sound several times for one snap.
        if (_initDone)
        {
            RedrawRows();
            return;
        }

        _initDone = true;
        // Reads the item count, so the data source must have been filled before this.
        LoopListView.Init(DataSource.TotalItemCount, OnGetItemByIndex, NewDist, RecycleDist);
        LoopListView.NearestChanged.Add(OnSnapFinished);
        LoopListView.DragBegan.Add(UITooltipManager.Hide);
    }

    /// <summary>To the level that the factory reaches next. The list must have been laid out.</summary>
    public void Focus() => LoopListView.MoveTo((_facility?.Level ?? 1) - 1);

    public void FocusPrevious() => LoopListView.SnapTo(_index - 1);
    public void FocusNext() => LoopListView.SnapTo(_index + 1);

    public void FocusIndex(int index)
    {
        // With FocusItemOnTap off a tap moves nothing, though the cards still report it.
        if (FocusItemOnTap) LoopListView.SnapTo(index);
    }

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem(GetTemplateName(LoopListTemplateName.FacilityUpgradeItem));

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        var item = BindRow(index, DataSource.GetItemDataByIndex);
        // Set at every bind, because cards are reused for other rows. Plain assignment replaces
        // the old handler instead of adding a second one; with no item nothing is assigned.
        item?.Get<UILoopListItemFacilityUpgrade>()!.OnTapped = FocusIndex;
        return item;
    }

    public override void OnDataUpdate()
    {
        base.OnDataUpdate();
        RedrawRows();
    }

    public override void Refresh() => OnDataUpdate();

    /// <summary>
    /// Redraws the cards now shown from the rows they already hold, without binding them again.
    /// </summary>
    public void RefreshContents()
    {
        foreach (var item in LoopListView.Shown) item.Get<UILoopListItemFacilityUpgrade>()!.Refresh();
    }

    [Preview("factory-level-list")]
    private static void ShowLevels()
    {
        var factory = Sample.Company().FacilityList[0];
        var frame = Frame.Sheet(Canvases.For(ScreenOrder.Dialogs), "General/UPGRADE_TEXT", "Factory");
        var list = Create(Part.Box(frame.Content, "levels").High(280));
        var dialog = frame.Dress(new UIDialog());
        // Focus needs a list that has been laid out, so it waits for the dialog to be shown.
        dialog.OnShow += _ => list.Focus();
        list.Init(factory);
        dialog.Show();
    }

    private void OnSnapFinished(ListItem item)
    {
        _index = item.Row;
        BackArrowGo.SetActive(_index > 0);
        // The cast comes before the division, which would otherwise be one of integers and give 0
        // for each row. Row 3 of 12 passes 0.25.
        AudioManager.Current?.BufferAudioEvent("Tap", (float)_index / DataSource.TotalItemCount, TapsPerSecond);
    }
}
