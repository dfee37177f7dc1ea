using Client.Interface.Dialogs;
using Simulation.Catalog;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The window around the inventory, and the place where others find that. With a single page it needs no tabs.</summary>
public sealed partial class UIHeadquartersPanel : UIDialog<UIHeadquartersPanel>
{
    public UIHeadquarterContentBase[] HeadquarterContents = [];

    public enum HeadquartersContentType { None = -1, Garage, Inventory, Contracts }

    public UIInventoryHeadQuartersContent InventoryHq => GetContentReference<UIInventoryHeadQuartersContent>();

    /// <summary>None while the game is played without an inventory.</summary>
    public Inventory? Inventory => InventoryHq.Inventory;

    public override void Show(bool visualize = true) => Show(HeadquartersContentType.Inventory, visualize);

    public void Show(HeadquartersContentType type, bool visualize = true)
    {
        if (Inventory is null) return;

        Logger.Log("InventoryItems: ", Inventory.ItemsCount);
        ToActiveContent(type);
        base.Show(visualize);
    }

    protected override void OnDialogCreated()
    {
        if (ObjectParams.Current.GetABInventoryActive() == Inventory_ActiveTest.Deactivated) return;

        foreach (var content in HeadquarterContents) content.Init();
    }

    private T GetContentReference<T>() where T : UIHeadquarterContentBase => HeadquarterContents.OfType<T>().First();

    private void ToActiveContent(HeadquartersContentType type)
    {
        foreach (var content in HeadquarterContents)
        {
            if (content.ContentType == type) content.Show();
            else content.Hide();
        }
    }
}
