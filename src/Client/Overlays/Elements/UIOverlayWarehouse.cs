/*
 * Connects a warehouse to its two export rows and tells which cargo is related to it. The related
 * cargo comes from the model's available exports, whose cache is marked invalid on deselection.
 */
using Client.Overlays.Icons;
using Client.Views.Buildings;
using Simulation.Configuration;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayWarehouse : UIOverlayPlace<Warehouse>
{
    public UIOverlaySubExportHandlerWarehouse ExportHandler = null!;
    public UIOverlaySubExportMiniHandlerWarehouse MiniExportHandler = null!;

    /// <summary>Offers in the free slots what goes with the selection.</summary>
    public void UpdateExports(UIOverlayElementVisibilityData data)
    {
        // Both rows get the same selection data, so their offers rest on the same selection.
        ExportHandler.RefreshExports(data);
        MiniExportHandler.RefreshExports(data);
    }

    public override void Deselect()
    {
        // Cleared before the base call, so that anything it triggers can't rely on the exports
        // cached during the selection.
        OverlayData.Data.IsAvailableExportsCacheValid = false;
        base.Deselect();
    }

    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Warehouse;

    /// <summary>
    /// OfType drops null entries and other types; a null list becomes an empty one.
    /// </summary>
    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() =>
        OverlayData.Data.AvailableExports(null)?.OfType<Parameters.TransportableInfo>() ?? [];
}
