using Client.Overlays.Elements;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>Of the selected road only.</summary>
public sealed class UIOverlaySubLevelRoad : UIOverlaySubLevelBadge<UIOverlayRoad>
{
    public override bool AllowContinuousUpdate => false;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
    public override void UpdateVisibility(bool hasContext) => SetVisibility(IsVisible);
}
