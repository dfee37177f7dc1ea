using Client.Overlays.Elements;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The small tiles of a place.</summary>
public abstract class UIOverlaySubExportMiniHandler<TElement, TIcon> : UIOverlaySubExportHandler<TElement, TIcon>
    where TElement : UIOverlayElementBase
    where TIcon : UIOverlaySubTransportable
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        if (UIOverlayManager.Instance.ShowMiniExportablesOnFactories && !StepsBackFor(data)) base.CheckElementVisibility(data);
        else IsVisible = ContextActive = false;
    }

    /// <summary>The same cargo was picked at a place that gives it: this one is of no use for the route.</summary>
    protected virtual bool StepsBackFor(UIOverlayElementVisibilityData selection) =>
        selection is { Type: ElementSourceType.Export, SelectedTransportables: [var first, ..] } && Place.Exports.Contains(first);
}
