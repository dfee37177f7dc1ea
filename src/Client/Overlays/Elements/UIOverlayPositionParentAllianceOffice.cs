/*
 * Notes whether the office is selected, which the inherited UpdateVisibility adds to the context.
 */
using Simulation.Places;

namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentAllianceOffice : UIOverlayPositionParent<UIOverlayAllianceOffice>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
}
