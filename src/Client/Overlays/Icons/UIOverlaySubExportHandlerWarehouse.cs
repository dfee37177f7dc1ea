/*
 * Gives a warehouse a row of shelf tiles with the stock of each. Both ways in, UpdateIcons and
 * RefreshExports, end in UpdateExports, which asks the warehouse for its shelves under a given
 * selection and binds a tile to each.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Places;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubExportHandlerWarehouse : UIOverlaySubExportHandler<UIOverlayWarehouse, UIOverlaySubExportWarehouse>
{
    public UIOverlaySubExportWarehouse TransportableTemplate = null!;

    protected override UIOverlaySubExportWarehouse Template => TransportableTemplate;

    public static UIOverlaySubExportHandlerWarehouse Create(Spot parent)
    {
        var handler = new UIOverlaySubExportHandlerWarehouse { TransportableTemplate = BuildTemplate(UIOverlaySubExportWarehouse.Create) };
        return CreateRow(parent, handler, "exports");
    }

    /// <summary>
    /// No cargo and the empty shelf's placeholder both count as 0, without asking the storage.
    /// </summary>
    public static int GetStorageCount(WarehouseData warehouse, Parameters.TransportableInfo? cargo) =>
        cargo is null || cargo == HardCodedTransportable.EmptyTransportable ? 0 : warehouse.CountInStorage(cargo);

    /// <summary>Free shelves offer themselves for what is selected.</summary>
    public void RefreshExports(UIOverlayElementVisibilityData selection)
    {
        UpdateExports(selection);
        RefreshIcons();
    }

    /// <summary>
    /// Binds under a blank selection; the shelves for a real one come through RefreshExports.
    /// </summary>
    protected override void UpdateIcons() => UpdateExports(new());

    private void UpdateExports(UIOverlayElementVisibilityData selection)
    {
        var warehouse = Overlay.OverlayData.Data;
        // When the warehouse gives null, the tiles keep their present binding; an empty list would
        // still go on to Bind.
        if (warehouse.AvailableExports(selection) is not { } shelves) return;
        Bind(shelves, (icon, cargo) => icon.SetData(cargo, warehouse, () => GetStorageCount(warehouse, cargo), IsPlaceSelected, Full, SelectExport));
    }
}
