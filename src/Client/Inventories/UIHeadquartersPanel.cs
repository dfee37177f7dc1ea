using Client.Interface.Dialogs;

namespace Client.Inventories;

/// <summary>Shell: the inventory.</summary>
public sealed partial class UIHeadquartersPanel : UIDialog<UIHeadquartersPanel>
{
    public UIInventoryHeadQuartersContent InventoryHq = null!;
}
