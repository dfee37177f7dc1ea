/*
 * Marks a vehicle that is going for a refill as long as it isn't selected; unlike the empty tank's
 * marker, it doesn't set ContextActive and takes no click.
 */
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Over a vehicle on its way to a petrol station.</summary>
public sealed class UIOverlaySubVehicleRefueling : UIOverlaySubVehicleControl
{
    public override bool AllowContinuousUpdate => true;

    public static UIOverlaySubVehicleRefueling Create(Spot above) =>
        Marker.Create(above, Tone.Purple, "GasStation").Named("to refuel").Object.Add(new UIOverlaySubVehicleRefueling());

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = Vehicle.UIVehicleIsGoingForARefill && !Overlay.IsSelected;
}
