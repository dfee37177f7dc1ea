/*
 * Gives a factory a row of product tiles that show how many of each it could make, and answers
 * clicks on them by turning the camera to the factory before anything is selected.
 */
using System.Globalization;
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportHandlerFacility : UIOverlaySubExportHandler<UIOverlayFacility, UIOverlaySubExportFacility>
{
    public UIOverlaySubExportFacility TransportableTemplate = null!;

    protected override UIOverlaySubExportFacility Template => TransportableTemplate;

    public static UIOverlaySubExportHandlerFacility Create(Spot parent)
    {
        var handler = new UIOverlaySubExportHandlerFacility { TransportableTemplate = BuildTemplate(UIOverlaySubExportFacility.Create) };
        return CreateRow(parent, handler, "exports");
    }

    public override void SelectExport(UIOverlaySubTransportable icon)
    {
        // A refused turn, as while the map is dragged or something is being placed, ends the click
        // without a selection.
        if (TryTurnToFactory()) IconClicks.SelectOrOfferFactories(Overlay, icon);
    }

    protected override void UpdateIcons()
    {
        Bind(Place.Exports, (icon, cargo) =>
            icon.SetData(cargo, Place, () => Place.CouldProduceTransportableCount(cargo), IsPlaceSelected, Full, SelectExport, IsUpgrading));
        // The invariant culture keeps this key the same whatever the player's language settings
        // are.
        OfferToTutorial(Place.ID.ToString(CultureInfo.InvariantCulture));
    }
}
