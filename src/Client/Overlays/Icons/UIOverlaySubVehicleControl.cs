using Client.Overlays.Elements;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Overlays.Icons;

/// <summary>A part of a vehicle's overlay that shows while the vehicle is selected.</summary>
public abstract class UIOverlaySubVehicleControl : UIOverlaySubElement<UIOverlayVehicle>
{
    protected VehicleData Vehicle => Overlay.OverlayData.Data;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
}
