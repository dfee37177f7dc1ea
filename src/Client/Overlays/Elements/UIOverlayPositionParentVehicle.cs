using Simulation.Places;

namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentVehicle : UIOverlayPositionParent<UIOverlayVehicle>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData? data) =>
        IsVisible = Overlay.IsSelected || UIOverlayManager.Current is { EnableCargoOverlay: true };

    public override void Refresh()
    {
        CheckElementVisibility(null);
        // an empty tank must stay in sight while cargo is not shown
        UpdateVisibility(Overlay.HasContext());
    }
}
