/*
 * Gives a warehouse a row of small shelf tiles, bound again through RefreshExports when the
 * selection changes what the shelves offer.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportMiniHandlerWarehouse : UIOverlaySubExportMiniHandler<UIOverlayWarehouse, UIOverlaySubExportMini>
{
    public UIOverlaySubExportMini RequestTemplate = null!;

    protected override UIOverlaySubExportMini Template => RequestTemplate;

    public static UIOverlaySubExportMiniHandlerWarehouse Create(Spot parent)
    {
        var handler = new UIOverlaySubExportMiniHandlerWarehouse { RequestTemplate = BuildTemplate(UIOverlaySubExportMini.Create) };
        return CreateRow(parent, handler, "minis", Tile.MiniSize);
    }

    public void RefreshExports(UIOverlayElementVisibilityData selection)
    {
        // Null from the warehouse leaves the tiles bound as they are.
        if (Overlay.OverlayData.Data.AvailableExports(selection) is not { } shelves) return;
        // A null upgrade function makes the tile count as not upgrading.
        Bind(shelves, (icon, cargo) => icon.SetData(cargo, Place, IsPlaceUnselected, SelectExport, upgradingFunc: null));
    }

    protected override void UpdateIcons() => RefreshExports(new());
    /// <summary>
    /// Keeps the row in view even when the warehouse itself exports the selected cargo, where the
    /// base class would hide it.
    /// </summary>
    protected override bool StepsBackFor(UIOverlayElementVisibilityData selection) => false;
}
