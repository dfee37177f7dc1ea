/*
 * Common base for overlays whose view holds a facility as its data. Select and Deselect set the
 * flag, tell the sub-elements and then notify UIManager. A subclass supplies only its cargo
 * through GetRelatedCargo, which GetRelatedTransportableInfos turns into an array without
 * duplicates.
 */
using Client.Flows;
using Client.Views;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Sounds;

namespace Client.Overlays.Elements;

/// <summary>The overlay of a place where routes begin or end.</summary>
public abstract class UIOverlayPlace<T> : UIOverlayElement<T> where T : DataChildComponent
{
    /// <summary>
    /// The cast requires the view's data to be a SandboxDataChildFacility; any other type throws.
    /// </summary>
    public override SandboxDataChildFacility FacilityNode => (SandboxDataChildFacility)OverlayData.GetData();
    public override string Name => FacilityNode.GetLocalizedName();
    public override int Level => FacilityNode.Level;

    public override bool HasContext() => IsSelected || IsCollisionHighlighted || base.HasContext();

    public override void Select()
    {
        base.Select();
        TellSubElements(isSelected: true);
        UIManager.OnEntitySelected(FacilityNode);
    }

    public override void Deselect()
    {
        base.Deselect();
        TellSubElements(isSelected: false);
        UIManager.OnEntityDeselected();
    }

    public override void PlaySelectSound() => Play(UIAudioTypes.SelectGeneric);
    public override void DoHighlight() => KeepColors(HasContext());

    /// <summary>
    /// Empty once the view is no longer alive. Two requests for the same cargo give one entry.
    /// </summary>
    public sealed override Parameters.TransportableInfo[] GetRelatedTransportableInfos() =>
        OverlayData.IsAlive() ? [.. GetRelatedCargo().Distinct()] : [];

    protected abstract IEnumerable<Parameters.TransportableInfo> GetRelatedCargo();

    /// <summary>
    /// A request drops out only when it is both completed and collected; one completed but not yet
    /// collected still counts.
    /// </summary>
    protected IEnumerable<Parameters.TransportableInfo> GetCargoOfOpenRequests() =>
        FacilityNode.Requests.Where(request => !(request.IsCollected && request.IsCompleted)).Select(request => request.TransportableInfo);
}
