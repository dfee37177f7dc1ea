using Client.Hud;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>Lets the screens follow the inventory.</summary>
internal sealed partial class InventoryPresenter : IInventoryPresenter
{
    public void Changed()
    {
        ResourceUIHandler.Current?.UpdateInventoryBadge();
        ResourceUIHandler.Current?.UpdateRoutesBadge();
    }
}
