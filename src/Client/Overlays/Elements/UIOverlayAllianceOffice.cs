/*
 * Overlay of an alliance office. Its related cargo is what its requests ask for, while
 * UIOverlayPlace handles selection, context and duplicates.
 */
using Client.Views.Buildings;
using Simulation.Configuration;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayAllianceOffice : UIOverlayPlace<AllianceOffice>
{
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.AllianceOffice;

    /// <summary>
    /// Completed and collected requests count too, unlike in GetCargoOfOpenRequests.
    /// </summary>
    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() =>
        FacilityNode.Requests.Select(request => request.TransportableInfo);
}
