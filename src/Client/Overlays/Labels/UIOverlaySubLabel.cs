using Client.Overlays.Elements;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Labels;

/// <summary>A name or a level. It is read from near, when its thing is selected, and while the player is busy with some cargo.</summary>
public abstract class UIOverlaySubLabel<T> : UIOverlaySubElement<T> where T : UIOverlayElementBase
{
    public override bool AllowContinuousUpdate => true;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = data is { SelectedTransportables.Length: > 0, Type: not ElementSourceType.Undefined };

    public override void UpdateVisibility(bool hasContext) =>
        SetVisibility(IsVisible || Overlay.IsSelected || IsZoomedIn || IsShownAnyway(hasContext));

    protected virtual bool IsShownAnyway(bool hasContext) => false;
}
