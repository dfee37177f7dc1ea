using Client.EntityDialogs;
using Client.Overlays.Elements;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Overlays;

// Shell: what the ways from the map to the screens ask of the icons.
public sealed partial class UIOverlayManager
{
    public UIOverlayElementBase? Get(IOverlayData data) => null;
    public void ChangeVisibility(bool hidden) { }
    public void ToggleCanvasVisibility() { }
    public void PauseInteraction() { }
    public void ResumeInteraction() { }
    public void FilterSelection(UIOverlayElementVisibilityData.ElementSourceType sourceType, params Parameters.TransportableInfo[]? related) { }
    public void SelectRoute(VehicleData vehicle, bool playSound) => SelectRoute(vehicle.Route!, vehicle, playSound);
    public void SelectRoute(RouteData route, VehicleData? vehicle, bool playSound) { }

    public void TransportableSelected(
        UIOverlayElementBase? overlay, Parameters.TransportableInfo cargo, SandboxDataChildFacility node, UIOverlayElementVisibilityData.ElementSourceType sourceType)
    { }

    public void ShowBrokenVehicleUpgradeDialog(
        RepairedVehicleUIVehicleData data, Vector2 position, Vector2 anchorMax, Action? onHide, Action? action1, Action? action2, UIDataDialogBase.Context context)
    { }
}
