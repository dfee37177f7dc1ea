/*
 * Overlay of a town, which shows only where the area is unlocked. Refresh and the reward methods
 * look through the sub-elements for the handler of its orders and pass the work on to it. While
 * rewards are claimed, the orders and the text above the town are switched together.
 */
using Client.Overlays.Icons;
using Client.Placement;
using Client.Sequences;
using Client.Views.Towns;
using Simulation.Configuration;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayCity : UIOverlayPlace<CityScript>
{
    /// <summary>
    /// Added to the town's position: a town at (10, 0, 20) gets its overlay at (10, 8, 20), before
    /// any sidestep.
    /// </summary>
    public Vector3 OverlayOffset = new(0, 8, 0);

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;

    protected override bool HidesWithoutContext => true;

    /// <summary>
    /// In a locked area even a selected town has no context, and HidesWithoutContext then switches
    /// the whole object off.
    /// </summary>
    public override bool HasContext() => IsAreaUnlocked && base.HasContext();
    public override void SetVisibilityActive(bool isActive) => UpdateSubElements(isActive && IsAreaUnlocked);
    /// <summary>
    /// Sets just the flag: unlike in UIOverlayPlace, neither the sub-elements nor UIManager hear of
    /// the selection. Deselect matches it.
    /// </summary>
    public override void Select() => IsSelected = true;
    public override void Deselect() => IsSelected = false;
    public override void PlaySelectSound() { }
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.City;

    /// <summary>
    /// A town without context still keeps its colours while a road is being built and it lacks
    /// connections.
    /// </summary>
    public override void DoHighlight() => KeepColors(HasContext() || PlacementController.IsBuildingRoad() && !FacilityNode.HasEnoughConnections());

    public override void Refresh()
    {
        base.Refresh();
        // The cast gives null for parts of other kinds, which are skipped.
        foreach (var part in OverlaySubElements) (part as UIOverlaySubRequestHandlerCity)?.RefreshRequests();
    }

    /// <summary>Its orders make room for the rewards of one of them, and come back.</summary>
    public void SetVisibilityOverlayPositionParent(bool isActive)
    {
        foreach (var part in OverlaySubElements)
        {
            if (part is UIOverlaySubRequestHandlerCity orders) orders.SetRewardClaimInProgress(isActive);
            else if (part is UIOverlayPositionParentCity { ChildType: OverlayChildType.TextTop } counts) counts.SetRewardClaimInProgress(isActive);
        }
    }

    /// <summary>Zero without an icon for it.</summary>
    public Vector3 GetRequestWorldPosition(TransportableRequest request) =>
        OverlaySubElements.OfType<UIOverlaySubRequestHandlerCity>().FirstOrDefault()?.GetTransportableRequestWorldPosition(request) ?? Vector3.Zero;

    /// <summary>
    /// Lists completed requests only, and only while ReturnExperienceHandler is active and no
    /// RequestCompletedSequence runs; otherwise there is none.
    /// </summary>
    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() =>
        ReturnExperienceHandler.IsActive && !RequestCompletedSequence.IsActive
        ? FacilityNode.Requests.Where(request => request.IsCompleted).Select(request => request.TransportableInfo)
        : [];
}
