/*
 * Builds the headquarters window with its three pages and stages it for previews. Create makes the
 * frame first, then the panel with a hidden tab bar, and only then the pages, because AddPage
 * hangs each tab into the panel's Tabs. The previews open the same window on a sample screen, on
 * the garage page or on filled or empty shelves.
 */
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Players;

namespace Client.Inventories;

public sealed partial class UIHeadquartersPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIHeadquartersPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "General/INVENTORY_TITLE", "PackageVariantClosed");
        var panel = frame.Dress(new UIHeadquartersPanel { Tabs = frame.AddTabs(210).Hidden() });
        panel.HeadquarterContents =
        [
            panel.AddPage("Garage/TITLE", "Garage", UIGarageHeadquartersContent.Create(frame)),
            panel.AddPage("General/INVENTORY_TITLE", "PackageVariantClosed", UIInventoryHeadQuartersContent.Create(frame)),
            panel.AddPage("General/CONTRACTS_TEXT", "FileSign", UIContractsHeadquartersContent.Create(frame)),
        ];
        return panel;
    }

    /// <summary>
    /// The click handler reads ContentType when the tab is clicked, and ToActiveContent compares
    /// the same value, so a page must carry the type that belongs to its tab.
    /// </summary>
    private HeadquarterContent AddPage(Term name, string sign, UIHeadquarterContentBase content)
    {
        var tab = QelTab.Create(Tabs, name, sign);
        tab.Button.Clicked.Bind(() => OnTabClick(content.ContentType));
        return new() { Tab = tab, Content = content };
    }

    [Preview("headquarters-garage")]
    private static void PreviewGarage()
    {
        var panel = Sample.Screen<UIHeadquartersPanel>();
        panel.Tabs.SetActive(true);
        // Added before Show, so that it is in place when the dialog opens. Show makes Garage the
        // active type before it calls the base, without which onlyIfActive would give null here.
        panel.OnShow += _ =>
        {
            var garage = panel.GetContentReference<UIGarageHeadquartersContent>(HeadquartersContentType.Garage, onlyIfActive: true)!;
            garage.SetActive(true);
            garage.LoopList.Init();
            garage.FilterVehicle(UILoopListViewVehicleGrid.FilterCategory.None);
        };
        panel.Show(HeadquartersContentType.Garage);
    }

    [Preview("inventory-empty")] private static void PreviewEmpty() => Sample.Screen<UIHeadquartersPanel>().Show();
    [Preview("inventory-box")] private static void PreviewBox() => PreviewShelves(chosen: 0);
    [Preview("inventory-item")] private static void PreviewItem() => PreviewShelves(chosen: 5);

    private static void PreviewShelves(int chosen)
    {
        var panel = Sample.Screen<UIHeadquartersPanel>();
        var catalog = Parameters.Current.GlobalInventoryData;
        PlayerData.Client!.InventoryLevel = 3;
        foreach (var item in catalog.Items.Concat(catalog.Items.Take(3))) panel.Inventory!.AddItem(item.InnerType!);
        panel.Inventory!.AddItem(new InventoryBox(catalog.Boxes[^1]));
        // Set before Show, because opening draws the shelves and turns the card to this place. It
        // counts in the sorted order, so 5 is the sixth entry on the shelves and not the sixth of
        // the catalog.
        panel.InventoryHq.SelectedSlotID = chosen;
        panel.Show();
    }
}
