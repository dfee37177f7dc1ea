/*
 * Builds the garage page: filter tabs at the upper left, tools with the refuel key at the upper
 * right, and the vehicle grid below. The tabs call FilterVehicle, which marks the chosen one and
 * tells the grid what to list.
 */
using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using FilterCategory = Client.Garage.UILoopListViewVehicleGrid.FilterCategory;

namespace Client.Inventories;

public sealed partial class UIGarageHeadquartersContent
{
    public static UIGarageHeadquartersContent Create(Frame frame)
    {
        const int columns = 7;
        const float pageWidth = 1432, line = 48, filtersWidth = 568;
        // Seven columns have only six gaps between them, so the last gap is taken off again. Half
        // of what remains of pageWidth goes to the left, which centres the column.
        const float width = columns * (UILoopListItemVehicleItemExtended.Width + UILoopListItemVehicleGridContainer.Gap) - UILoopListItemVehicleGridContainer.Gap;
        var page = Part.Box(frame.Content, "garage").Filling().Hidden();
        var column = Part.Box(page, "vehicles").Along(Edge.Left, (pageWidth - width) / 2, width);
        var filters = TabBar.Create(column).At(Alignment.UpperLeft, 0, 0, filtersWidth, line);
        var tools = Part.Row(column, "tools", Frame.Gap, Alignment.MiddleRight).At(Alignment.UpperRight, 0, 0, filtersWidth, line);
        var grid = Part.Box(column, "grid").Filling(top: line + Frame.Gap);
        var content = new UIGarageHeadquartersContent
        {
            ContentType = UIHeadquartersPanel.HeadquartersContentType.Garage,
            LoopList = UILoopListViewVehicleGrid.Create(grid, tools, columns),
            RefuelButton = Key.Create(tools, Tone.Blue, "Garage/REFUEL", "GasStation").Sized(240, line)
                .Calling(static () => UIGaragePanel.Current?.RefuelAllDialog()),
        };
        // Filled after the content exists, because each tab calls back into it.
        content.FilterActions =
        [
            content.AddFilter(filters, FilterCategory.None, "Garage/TAB_ALL", "ViewGrid"),
            content.AddFilter(filters, FilterCategory.EnRoute, "Garage/TAB_EN_ROUTE", "TruckFast"),
            content.AddFilter(filters, FilterCategory.InGarage, "UI/GARAGE_TAB_TEXT_IN_GARAGE", "Garage"),
        ];
        return page.Object.Add(content);
    }

    /// <summary>
    /// The category serves twice, for the click and for marking the tab. A new one needs its case
    /// in FilterVehicle, which throws otherwise.
    /// </summary>
    private FilterAction AddFilter(TabBar filters, FilterCategory category, Term text, string sign) =>
        new() { FilterCategory = category, Btn = filters.Add(text, sign, () => FilterVehicle(category)) };
}
