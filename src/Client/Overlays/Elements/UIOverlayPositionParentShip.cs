/*
 * Decides visibility from the ship's selection alone; the data passed in is ignored.
 */
using Simulation.Places;

namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentShip : UIOverlayPositionParent<UIOverlayShip>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
}
