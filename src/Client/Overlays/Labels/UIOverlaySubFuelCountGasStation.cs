/*
 * Shows a gas station's stored fuel against its capacity. Refresh writes the text, while the
 * visibility methods decide by the picked type, the marker and the zoom.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Labels;

/// <summary>The fuel in a station's tanks: in place of its marker, or beside it from near.</summary>
public sealed class UIOverlaySubFuelCountGasStation : UIOverlaySubElement<UIOverlayGasStation>
{
    public Label CountLabel = null!;

    public override bool AllowContinuousUpdate => true;

    public override void Refresh()
    {
        var station = Overlay.OverlayData.Data;
        CountLabel.Text = Term.Of("Utility/OUT_OF_PARAMS_01", station.GetStoredFuelCount(), station.GetStorageCap()).Text;
    }

    /// <summary>
    /// Undefined means that nothing particular is picked.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = ContextActive = data.Type is ElementSourceType.Undefined or ElementSourceType.GasStation;

    /// <summary>
    /// While the marker shows, the count joins it only when zoomed in.
    /// </summary>
    public override void UpdateVisibility(bool hasContext) => SetVisibility(IsVisible && (!Overlay.IconObject.ActiveSelf || IsZoomedIn));

    /// <summary>
    /// Perk changes rewrite the text; the handler is removed on destruction, so a destroyed label
    /// is not refreshed.
    /// </summary>
    protected override void OnCreated() => AllianceEventHandling.PerksChanged += Refresh;
    protected override void OnDestroyed() => AllianceEventHandling.PerksChanged -= Refresh;
}
