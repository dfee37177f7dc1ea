/*
 * Shows parts of a gas station's overlay when the pass is of type Undefined or GasStation, or the
 * station is selected.
 */
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentGasStation : UIOverlayPositionParent<UIOverlayGasStation>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = data.Type is ElementSourceType.Undefined or ElementSourceType.GasStation || Overlay.IsSelected;

    /// <summary>
    /// Context is ignored, so a collision highlight alone doesn't show it.
    /// </summary>
    public override void UpdateVisibility(bool hasContext) => SetVisibility(IsVisible);
}
