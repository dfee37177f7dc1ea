using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Placement.Buildings;
using Simulation.Places;

namespace Client.Placement;

/// <summary>Shell: the strip with which something is built or moved.</summary>
public sealed partial class UIPlacementPanel : UIDialog<UIPlacementPanel>
{
    public void StartRoadBuilding(FacilityData? facility) { }
    public void StartAutoRoadBuilding(UIManager.RouteInfoWrapper routeInfo) { }
    public void StartPlacement(Placeable placeable, Action? onConfirm = null, Action? onCancel = null) { }
}
