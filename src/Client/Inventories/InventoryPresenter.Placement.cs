/*
 * Hands BackButtonManager a step that starts placing the building, if there is a placement panel
 * when it runs.
 */
using Client.Flows;
using Client.Placement;
using Client.Placement.Buildings;
using Simulation.Rewards;

namespace Client.Inventories;

sealed partial class InventoryPresenter
{
    public void PlacementRequested(AnyBuildingRewardData building) =>
        BackButtonManager.SetState(() => UIPlacementPanel.Current?.StartPlacement(Placeable.CreateAnyPlaceableObj(building)));
}
