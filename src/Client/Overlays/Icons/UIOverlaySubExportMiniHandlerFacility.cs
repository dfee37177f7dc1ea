/*
 * Gives a factory a row of small product tiles for the time it isn't selected, and turns the
 * camera to it on a click.
 */
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportMiniHandlerFacility : UIOverlaySubExportMiniHandler<UIOverlayFacility, UIOverlaySubExportMini>
{
    public UIOverlaySubExportMini RequestTemplate = null!;

    protected override UIOverlaySubExportMini Template => RequestTemplate;

    public static UIOverlaySubExportMiniHandlerFacility Create(Spot parent)
    {
        var handler = new UIOverlaySubExportMiniHandlerFacility { RequestTemplate = BuildTemplate(UIOverlaySubExportMini.Create) };
        return CreateRow(parent, handler, "minis", Tile.MiniSize);
    }

    public override void SelectExport(UIOverlaySubTransportable icon)
    {
        // TryTurnToFactory makes the drag, placement and screen checks that the replaced base
        // method made, so they must not be dropped here.
        if (TryTurnToFactory()) UIOverlayManager.Instance.TransportableSelected(Overlay, icon);
    }

    /// <summary>
    /// IsUpgrading goes along so that the tiles can hide during an upgrade.
    /// </summary>
    protected override void UpdateIcons() =>
        Bind(Place.Exports, (icon, cargo) => icon.SetData(cargo, Place, IsPlaceUnselected, SelectExport, IsUpgrading));
}
