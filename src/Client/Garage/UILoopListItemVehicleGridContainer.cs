/*
 * Shows an array of vehicle rows side by side, passing nearly all the work on to its cells. Create
 * makes a fixed number of cells, InitItem gives them the tap handler, and SetItemData spreads the
 * array over them. Refreshes and selection changes then go to all cells or to a single one.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;

namespace Client.Garage;

/// <summary>One line of the garage's grid.</summary>
public sealed class UILoopListItemVehicleGridContainer : UILoopListItem<UIVehicleData[]>
{
    /// <summary>The number of cells in a usual line; a wide page has longer ones.</summary>
    public const int CellCount = 3;
    public const float Gap = 14;

    public UILoopListItemVehicleItemExtended[] Items = [];

    /// <summary>
    /// The callback setters reach the cells that Items holds at that moment, so the cells must
    /// exist before they are set.
    /// </summary>
    public Action DoClearSelection { set => Array.ForEach(Items, cell => cell.DoClearSelection = value); }
    public Action<UIVehicleData, UILoopListItemVehicleBase> DoContextMenu { set => Array.ForEach(Items, cell => cell.DoContextMenu = value); }
    public Action RemoveContextMenu { set => Array.ForEach(Items, cell => cell.RemoveContextMenu = value); }

    public static UILoopListItemVehicleGridContainer Create(Spot parent, int cellCount)
    {
        var row = Part.Row(parent, nameof(UILoopListBase.LoopListTemplateName.VehicleItemGridContainer), Gap, Alignment.MiddleCenter);
        row.Across(Edge.Top, 0, UILoopListItemVehicleItemExtended.Height);
        var cells = Enumerable.Range(0, cellCount).Select(_ => UILoopListItemVehicleItemExtended.Create(row));
        return row.Object.Add(new UILoopListItemVehicleGridContainer { Items = [.. cells] });
    }

    public override void InitItem(UIVehicleData[] item) { }

    public void InitItem(UIVehicleData[] items, Action<UILoopListItemVehicleBase> onTapped)
    {
        InitItem(items);
        foreach (var cell in Items) cell.OnTapped = onTapped;
    }

    /// <summary>Cells for which there is no row are empty.</summary>
    public override void SetItemData(UIVehicleData[] item, int index)
    {
        // With three cells, a line that starts at index 3 and has two rows fills the first two
        // cells; the third gets a row without a vehicle, made with index 5, so no cell keeps an
        // old vehicle.
        for (var i = 0; i < Items.Length; i++) SetItemDataDirect(item.ElementAtOrDefault(i) ?? new(null, index + i), i, index + i);
    }

    public void SetItemDataDirect(UIVehicleData item, int subIndex, int index) => Items[subIndex].SetItemData(item, index);

    public void Refresh() => Array.ForEach(Items, static cell => cell.Refresh());
    /// <summary>
    /// The index here is a place in the line, from 0, while UpdateSelection and HasSubIndex compare
    /// with the row's own index. A place outside the line does nothing.
    /// </summary>
    public void Refresh(int index) => GetSubItem(index)?.Refresh();

    public void UpdateSelection(bool visualize) => Array.ForEach(Items, cell => cell.UpdateSelection(visualize));

    /// <summary>Only the cell that shows this row.</summary>
    public void UpdateSelection(int index, bool visualize) => Array.Find(Items, cell => cell.Index == index)?.UpdateSelection(visualize);

    public bool HasSubIndex(int index) => Array.Exists(Items, cell => cell.Index == index);

    /// <summary>Finds a cell by its place in the line.</summary>
    public UILoopListItemVehicleItemExtended? GetSubItem(int index) => Items.ElementAtOrDefault(index);
}
