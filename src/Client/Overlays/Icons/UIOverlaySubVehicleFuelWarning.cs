/*
 * Marks a vehicle that has a route but a fuel problem, and passes a click to the overlay's
 * refuelling. It gives way once the vehicle is selected, when the overlay's own fuel key shows,
 * and while ReturnExperienceHandler is active.
 */
using Client.Overlays.Elements;
using Client.Sequences;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Over a vehicle that stands on its route with an empty tank. A click fills it.</summary>
public sealed class UIOverlaySubVehicleFuelWarning : UIOverlaySubVehicleControl
{
    public override bool AllowContinuousUpdate => true;

    public static UIOverlaySubVehicleFuelWarning Create(Spot above, UIOverlayVehicle overlay) => Marker.Create(above, Tone.Red, "GasStation")
        .Named("empty tank").Clickable(overlay.OnFuelClicked, OverlayLayout.Growth).Object.Add(new UIOverlaySubVehicleFuelWarning());

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = ContextActive = Vehicle is { ProblemFuel: true, Route: not null } && !Overlay.IsSelected && !ReturnExperienceHandler.IsActive;
}
