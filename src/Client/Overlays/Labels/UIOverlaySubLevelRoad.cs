using Client.Overlays.Elements;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>The level of a road, shown only while that is selected.</summary>
public sealed class UIOverlaySubLevelRoad : UIOverlaySubLevelBadge<UIOverlayRoad>
{
    public override bool AllowContinuousUpdate => false;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
    public override void UpdateVisibility(bool hasContext) => SetVisibility(IsVisible);
}
