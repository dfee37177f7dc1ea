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
        return frame.Dress(new UIHeadquartersPanel { HeadquarterContents = [UIInventoryHeadQuartersContent.Create(frame)] });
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
        panel.InventoryHq.SelectedSlotID = chosen;
        panel.Show();
    }
}
