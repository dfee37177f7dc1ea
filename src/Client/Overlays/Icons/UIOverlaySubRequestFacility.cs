/*
 * Fits the shared request bubble to a factory's building work, with filters for the general view
 * and for the selected factory.
 */
using Client.Widgets;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The cargo that a factory needs to be built or upgraded.</summary>
public sealed class UIOverlaySubRequestFacility : UIOverlaySubRequest
{
    public override ElementSourceType SourceType => ElementSourceType.RequestFacility;

    /// <summary>
    /// A place that is not FacilityData fails the pattern and stays closed; a completed request
    /// stays open until it is collected.
    /// </summary>
    protected override bool IsOpen => Facility is FacilityData { IsUpgrading: true } && !Request.IsCollected;
    private protected override IconFilter Filter => IconFilter.FacilityRequest;
    private protected override IconFilter OwnFilter => IconFilter.OwnFacilityRequest;

    public static UIOverlaySubRequestFacility Create(Spot parent) => Create(parent, new UIOverlaySubRequestFacility());
}
