/*
 * Overlay of a bus stop. Its related cargo is what the stop exports, while UIOverlayPlace handles
 * selection, context and duplicates.
 */
using Client.Views.Buildings;
using Simulation.Configuration;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayBusStop : UIOverlayPlace<BusStop>
{
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.BusStop;

    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() => FacilityNode.Exports;
}
