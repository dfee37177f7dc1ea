using System.Globalization;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>How many people wait at a bus stop.</summary>
public sealed class UIOverlaySubResidentCount : UIOverlaySubElement<UIOverlayBusStop>
{
    public Label TextLabel = null!;

    private int _shownCount = -1;

    public override bool AllowContinuousUpdate => true;

    /// <summary>At the lower edge of the stop's small tile.</summary>
    public static UIOverlaySubResidentCount Create(Spot minis)
    {
        var tag = CountTag.Create(minis).At(Alignment.LowerCenter, 0, -20).Named("residents");
        return tag.Object.Add(new UIOverlaySubResidentCount { TextLabel = tag.Caption });
    }

    public override void Refresh()
    {
        var count = Overlay.OverlayData.Data.GetPassengerCount();
        if (count != _shownCount) TextLabel.Text = count.ToString(CultureInfo.InvariantCulture);
        _shownCount = count;
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = data.Type is ElementSourceType.BusStop or ElementSourceType.Undefined;

    public override void UpdateVisibility(bool hasContext)
    {
        SetVisibility(IsVisible && (Overlay.IsSelected || IsZoomedIn));
        // the tile is made later than its count, and would cover it
        Object.ToFront();
    }
}
