/*
 * Gives a bus stop a row of small tiles for its exports while the stop isn't selected, under the
 * base class's rules for hiding the row.
 */
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportMiniHandlerBusStop : UIOverlaySubExportMiniHandler<UIOverlayBusStop, UIOverlaySubExportMiniBusStop>
{
    public UIOverlaySubExportMiniBusStop ExportTemplate = null!;

    protected override UIOverlaySubExportMiniBusStop Template => ExportTemplate;

    public static UIOverlaySubExportMiniHandlerBusStop Create(Spot parent)
    {
        var handler = new UIOverlaySubExportMiniHandlerBusStop { ExportTemplate = BuildTemplate(UIOverlaySubExportMiniBusStop.Create) };
        return CreateRow(parent, handler, "minis", Tile.MiniSize);
    }

    /// <summary>
    /// Passes IsPlaceUnselected where the row of full tiles passes IsPlaceSelected, so the two rows
    /// take turns.
    /// </summary>
    protected override void UpdateIcons() =>
        Bind(Place.Exports, (icon, cargo) => icon.SetData(cargo, Place, IsPlaceUnselected, displayRelatedEvent: false, SelectExport));
}
