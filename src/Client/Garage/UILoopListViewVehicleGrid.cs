/*
 * Shows the player's vehicles in a recycling list whose lines hold Columns cells each, so a
 * vehicle index divided by Columns gives the line. Init sets up data, list and handlers once; a
 * later call only refreshes and returns to the start. A tap selects an index in Data, and the
 * resulting event updates the cells concerned. Changed data goes through OnDataUpdate, which drops
 * the selection, reads the rows again and redraws; Refresh and SetCategory build on it.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;
using static Client.Garage.UILoopListItemVehicleGridContainer;

namespace Client.Garage;

/// <summary>All the player's vehicles, several in a line. A click on one shows it on the map and opens its menu.</summary>
public sealed partial class UILoopListViewVehicleGrid : UILoopListViewVehicleBase
{
    // so that a small garage doesn't look like a bare page
    private const int LeastLines = 4;

    public FilterCategory Filter;
    public int Columns = CellCount;
    public Label CountText = null!;
    public UIVehicleContextMenu ContextMenu = null!;
    public Color GarageCountColor = Color.White, GarageFullColor = Palette.Urgent;
    public float RecycleDist = 200, NewDist = 150;

    /// <summary>
    /// Where the content stood when the selection last changed. HandleScroll measures from here.
    /// </summary>
    private Vector2 _selectedAt;

    public enum FilterCategory { None, EnRoute, InGarage }

    private bool HasSelection => Data.FindSelectedIndex(out var index) && index >= 0;

    /// <summary>
    /// Rounds up, so a partly filled last line counts too: 9 vehicles in 4 columns give (9 + 3) / 4
    /// = 3 lines, and 0 vehicles give 0. The number of columns must not be zero.
    /// </summary>
    public static int GetRowCount(int totalCount, int columns = CellCount) => (totalCount + columns - 1) / columns;

    public static Predicate<VehicleData> GetFilterFunc(FilterCategory newCategory) => newCategory switch
    {
        FilterCategory.EnRoute => static vehicle => vehicle.Route is not null,
        FilterCategory.InGarage => static vehicle => vehicle.Route is null,
        _ => static _ => true,
    };

    public override void Init()
    {
        if (_initDone)
        {
            Refresh();
            ResetPosition();
            return;
        }

        _initDone = true;
        // Takes a number of cells, not of lines. It has to run before the list is set up, which
        // reads TotalItemCount for its number of lines.
        Data.Init(LeastLines * Columns);
        LoopListView.Init(Math.Max(GetRowCount(Data.TotalItemCount, Columns), InitListCount), OnGetItemByIndex, NewDist, RecycleDist);
        LoopListView.Scroll.DragBegan.Add(ClearSelection);
        // the wheel too: the selected cell would leave its menu behind, and soon show another vehicle
        LoopListView.Scroll.Scrolled.Add(HandleScroll);
        Data.OnSelectionChanged += HandleSelectionChanged;
        UpdateGarageCount();
    }

    public override ListItem? GetNewListViewItem(RecyclingList listView) => listView.NewItem(GetTemplateName(LoopListTemplateName.VehicleItemGridContainer));

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index)
    {
        if (index < 0 || Data.GetItemDataByIndex(index * Columns, Columns) is not { } rows) return null;

        var item = GetNewListViewItem(listView)!;
        var line = item.Get<UILoopListItemVehicleGridContainer>()!;
        // Items are reused for other lines, so the tap handler is attached once per item, while
        // the data is set on each pass.
        if (!item.IsInitialized) line.InitItem(rows, OnItemTapped);
        item.IsInitialized = true;
        line.SetItemData(rows, index * Columns);
        (line.DoClearSelection, line.DoContextMenu, line.RemoveContextMenu) = (ClearSelection, BindContextMenu, ContextMenu.HideAndClear);
        return item;
    }

    public override void OnDataUpdate()
    {
        // the new rows know of no selection, so its cell would never leave the back key's stack
        DropSelection();
        Data.Update();
        LoopListView.SetCount(GetRowCount(Data.TotalItemCount, Columns));
        LoopListView.Redraw();
    }

    public override void Refresh()
    {
        OnDataUpdate();
        UpdateGarageCount();
    }

    /// <summary>The shop has sold a vehicle.</summary>
    public void OnListModified(VehicleData? data) => Refresh();

    public void OnAllClicked() => TurnTo(FilterCategory.None);
    public void OnEnRouteClicked() => TurnTo(FilterCategory.EnRoute);
    public void OnInGarageClicked() => TurnTo(FilterCategory.InGarage);

    public void SetCategory(FilterCategory newCategory)
    {
        // The filter has to be in place before OnDataUpdate reads the rows through it.
        Data.SetFilter(GetFilterFunc(newCategory));
        ContextMenu.HideAndClear();
        OnDataUpdate();
        Filter = newCategory;
        UIGaragePanel.Current?.UpdateButtons();
    }

    public void ClearSelection() => SelectIndex(-1);
    public void SelectIndex(int index) => Data.SelectDataByIndex(index);
    public void ResetPosition() => LoopListView.MoveToStart();

    public void UpdateGarageCount()
    {
        if (PlayerData.Client?.GarageLevelInfo is not { } garage) return;

        // Counts all owned vehicles, whatever the filter shows. At 10 of 10 the garage already
        // counts as full and takes GarageFullColor.
        var count = SandboxData.Client?.VehicleList.Count ?? 0;
        CountText.Text = string.Format(LocalizedTerms.Utility.OUT_OF_PARAMS_01, count, garage.Capacity);
        CountText.Color = count < garage.Capacity ? GarageCountColor : GarageFullColor;
        if (garage.NextLevel is null) UIGaragePanel.Current?.UpgradeBtn.SetActive(false);
    }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    protected override void OnDisabled() => DropSelection();

    private void TurnTo(FilterCategory category)
    {
        LoopListView.Stop();
        // Done while the old rows are still there, so that the cell that loses its mark is the one
        // on the screen.
        ClearSelection();
        SetCategory(category);
        ResetPosition();
    }

    private void HandleScroll(Vector2 position)
    {
        // a list at rest may still settle by a hair
        if ((position - _selectedAt).Length > 1) DropSelection();
    }

    private void DropSelection()
    {
        if (HasSelection) ClearSelection();
    }

    private void OnItemTapped(UILoopListItemVehicleBase item) => SelectIndex(item.Index);

    private void HandleSelectionChanged(UIVehicleData? newData, UIVehicleData? oldData)
    {
        if (!Object.ActiveSelf) return;

        _selectedAt = LoopListView.Content.AnchoredPosition;
        if (UIVehicleSelectorPanel.Current is { IsVisible: true } shop) shop.Hide();
        // The old cell is visualized only if nothing replaces it: going from cell 3 to cell 5
        // passes false for 3 and true for 5.
        if (oldData is not null && oldData != newData) UpdateIfVisible(oldData.Index, visualize: newData is null);
        if (newData is not null) UpdateIfVisible(newData.Index, visualize: true);
    }

    private void UpdateIfVisible(int index, bool visualize) =>
        LoopListView.GetItem(index / Columns)?.Get<UILoopListItemVehicleGridContainer>()!.UpdateSelection(index, visualize);
}
