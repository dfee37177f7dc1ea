/*
 * Passes news of the inventory on to the panel, the badges and the placement that show it. Each
 * screen is looked up at the moment of the call, and a missing one is skipped.
 */
using Client.Flows;
using Client.Hud;
using Client.Placement;
using Client.Placement.Buildings;
using Simulation.Inventories;
using Simulation.Rewards;

namespace Client.Inventories;

/// <summary>Lets the screens follow the inventory.</summary>
internal sealed class InventoryPresenter : IInventoryPresenter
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

    /// <summary>
    /// Without a placement panel the placeable isn't even created, since the whole call is skipped.
    /// </summary>
    public void PlacementRequested(AnyBuildingRewardData building) =>
        BackButtonManager.SetState(() => UIPlacementPanel.Current?.StartPlacement(Placeable.CreateAnyPlaceableObj(building)));
}
