/*
 * Overlay of a facility. Both its source type and its related cargo depend on whether it is
 * upgrading: then it reports the cargo of open requests, otherwise its exports.
 */
using Client.Views.Buildings;
using Simulation.Configuration;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayFacility : UIOverlayPlace<Facility>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;

    public override bool HasContext() => IsAreaUnlocked && base.HasContext();
    /// <summary>
    /// Asking to show it in a locked area hides its parts instead.
    /// </summary>
    public override void SetVisibilityActive(bool isActive) => UpdateSubElements(isActive && IsAreaUnlocked);

    /// <summary>
    /// Tests the same flag as GetRelatedCargo; the two must change together, or the type would not
    /// match the cargo.
    /// </summary>
    public override ElementSourceType GetTransportableSourceType() =>
        OverlayData.Data.IsUpgrading ? ElementSourceType.FacilityUpgrading : ElementSourceType.Facility;

    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() =>
        OverlayData.Data.IsUpgrading ? GetCargoOfOpenRequests() : OverlayData.Data.Exports;
}
