/*
 * Gives a bus stop a row of passenger tiles, one for each cargo it exports, with clicks handled by
 * the base class's SelectExport.
 */
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportHandlerBusStop : UIOverlaySubExportHandler<UIOverlayBusStop, UIOverlaySubPassangerExport>
{
    public UIOverlaySubPassangerExport TransportableTemplate = null!;

    protected override UIOverlaySubPassangerExport Template => TransportableTemplate;

    public static UIOverlaySubExportHandlerBusStop Create(Spot parent)
    {
        var handler = new UIOverlaySubExportHandlerBusStop { TransportableTemplate = BuildTemplate(UIOverlaySubPassangerExport.Create) };
        return CreateRow(parent, handler, "exports");
    }

    /// <summary>
    /// GetPassengerCount is handed over as a function and not called here, so a tile can read the
    /// present number later without a new binding.
    /// </summary>
    protected override void UpdateIcons() => Bind(Place.Exports, (icon, cargo) =>
        icon.SetData(cargo, Place, Overlay.OverlayData.Data.GetPassengerCount, IsPlaceSelected, Full, SelectExport));
}
