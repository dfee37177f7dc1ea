using Client.Interface.Dialogs;
using Simulation.Catalog;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The window around the inventory, and the place where others find that.</summary>
public sealed partial class UIHeadquartersPanel : UIDialog<UIHeadquartersPanel>
{
    public UIInventoryHeadQuartersContent InventoryHq = null!;

    /// <summary>None while the game is played without an inventory.</summary>
    public Inventory? Inventory => InventoryHq.Inventory;

    public override void Show(bool visualize = true)
    {
        if (Inventory is null) return;

        Logger.Log("InventoryItems: ", Inventory.ItemsCount);
        base.Show(visualize);
    }

    protected override void OnDialogCreated()
    {
        if (ObjectParams.Current.GetABInventoryActive() == Inventory_ActiveTest.Activated) InventoryHq.Init();
    }
}
