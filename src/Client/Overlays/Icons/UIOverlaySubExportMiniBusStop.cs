/*
 * Shows a bus stop's export as a small tile and decides from the selection whether it may be seen.
 */
using Client.Placement;
using Client.Widgets;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The small tile over a bus stop.</summary>
public sealed class UIOverlaySubExportMiniBusStop : UIOverlaySubTransportable
{
    public override ElementSourceType SourceType => ElementSourceType.Export;

    public static UIOverlaySubExportMiniBusStop Create(Spot parent) => CreateMini(parent, new UIOverlaySubExportMiniBusStop());

    /// <summary>
    /// The &amp;&amp; binds first, so building a road shows the tile even if it isn't wanted or is
    /// being placed.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        Decide(PlacementController.IsBuildingRoad() || IsWanted && !IsBeingPlaced && Suits(data));

    /// <summary>
    /// For other selections the tile stays only if the hiding setting is off and its cargo isn't
    /// related.
    /// </summary>
    private bool Suits(UIOverlayElementVisibilityData selection) =>
        selection.Type is ElementSourceType.Undefined or ElementSourceType.BusStop
        || !UIOverlayManager.Instance.HideMiniExportablesUponSelection && !IsRelated(selection.SelectedTransportables);
}
