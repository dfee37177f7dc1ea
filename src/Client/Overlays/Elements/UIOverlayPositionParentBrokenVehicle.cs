/*
 * Notes whether the wreck is selected, which the inherited UpdateVisibility adds to the context.
 */
using Simulation.Places;

namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentBrokenVehicle : UIOverlayPositionParent<UIOverlayBrokenVehicle>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
}
