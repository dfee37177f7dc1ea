using Client.Hud;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>Lets the screens follow the inventory.</summary>
internal sealed partial class InventoryPresenter : IInventoryPresenter
{
    /// <summary>A game without screens has an inventory all the same.</summary>
    public Inventory? View => UIHeadquartersPanel.Current is { } panel ? panel.Inventory : new();

    public void Changed()
    {
        UIHeadquartersPanel.Current?.InventoryHq.RefreshSoon();
        ResourceUIHandler.Current?.UpdateInventoryBadge();
        ResourceUIHandler.Current?.UpdateRoutesBadge();
    }

    public void RoomMissing() => UIHeadquartersPanel.Current?.InventoryHq.ExplainMissingRoom(onEndSequence: null);
}
