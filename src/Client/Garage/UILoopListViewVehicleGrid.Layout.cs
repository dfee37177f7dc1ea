/*
 * Builds the widgets of the grid in a page: a downward list whose lines each hold a number of
 * cells, a pill for the count, and a menu that opens left of a cell.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Garage;

public sealed partial class UILoopListViewVehicleGrid
{
    /// <summary>Fills a side: the count in its head, and the grid as its content.</summary>
    public static UILoopListViewVehicleGrid Create(Frame side) => Create(side.Content, side.HeadExtra, UILoopListItemVehicleGridContainer.CellCount);

    public static UILoopListViewVehicleGrid Create(Spot page, Spot countPlace, int columns)
    {
        const float room = ListFrame.ShadowRoom;
        var list = ListFrame.Create(page, ListDirection.Down, 10, parent => UILoopListItemVehicleGridContainer.Create(parent, columns))
            .Filling(-room, -room, -room + 2);
        // Columns must equal the number given to the line template above, because the grid divides
        // vehicle indexes by it.
        return list.Object.Add(new UILoopListViewVehicleGrid
        {
            Columns = columns,
            LoopListView = list,
            CountText = Pill.Create(countPlace).Caption,
            ContextMenu = UIVehicleContextMenu.Create(Canvases.For(ScreenOrder.Dialogs), UIPivot.Left),
        });
    }
}
