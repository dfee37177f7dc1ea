using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using FilterCategory = Client.Garage.UILoopListViewVehicleGrid.FilterCategory;

namespace Client.Inventories;

public sealed partial class UIGarageHeadquartersContent
{
    public static UIGarageHeadquartersContent Create(Frame frame)
    {
        const float pageWidth = 1432, width = 568, line = 48;
        var page = Part.Box(frame.Content, "garage").Filling().Hidden();
        var column = Part.Box(page, "vehicles").Filling((pageWidth - width) / 2, (pageWidth - width) / 2);
        var filters = TabBar.Create(column).Across(Edge.Top, 0, line);
        var foot = Part.Row(column, "foot", Frame.Gap, Alignment.MiddleCenter).Across(Edge.Bottom, 0, line);
        var grid = Part.Box(column, "grid").Filling(top: line + Frame.Gap, bottom: line + Frame.Gap);
        var content = new UIGarageHeadquartersContent
        {
            ContentType = UIHeadquartersPanel.HeadquartersContentType.Garage,
            LoopList = UILoopListViewVehicleGrid.Create(grid, foot),
            RefuelButton = Key.Create(foot, Tone.Blue, "Garage/REFUEL", "GasStation").Sized(240, line)
                .Calling(static () => UIGaragePanel.Current?.RefuelAllDialog()),
        };
        content.FilterActions =
        [
            content.AddFilter(filters, FilterCategory.None, "Garage/TAB_ALL", "ViewGrid"),
            content.AddFilter(filters, FilterCategory.EnRoute, "Garage/TAB_EN_ROUTE", "TruckFast"),
            content.AddFilter(filters, FilterCategory.InGarage, "UI/GARAGE_TAB_TEXT_IN_GARAGE", "Garage"),
        ];
        return page.Object.Add(content);
    }

    private FilterAction AddFilter(TabBar filters, FilterCategory category, Term text, string sign) =>
        new() { FilterCategory = category, Btn = filters.Add(text, sign, () => FilterVehicle(category)) };
}
