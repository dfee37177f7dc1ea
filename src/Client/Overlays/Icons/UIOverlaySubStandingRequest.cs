using Client.Cameras;
using Client.Sequences;
using Client.Sequences.Returning;
using Client.Views;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A town's or the alliance's order: a click brings its place into view, or collects, even during the welcome back.</summary>
public abstract class UIOverlaySubStandingRequest : UIOverlaySubRequest
{
    protected Vector3 FocusPosition => Facility.GetClientScript()?.FocusWorldPosition ?? Facility.Position;

    public void SelectRequest()
    {
        if (IconClicks.IsIgnored) return;

        if (ReturnExperienceHandler.IsActive)
        {
            if (Request.UnClaimed && UIRequestCollectionPanel.Current is not { IsBusy: true }) CollectRequest(Request, returnXpActive: true);
            return;
        }
        // whoever collects or asks for the next order may have aimed at another one already
        if (!Request.UnClaimed && !Request.IsNone) CameraScript.Current?.SetSafePosition(Facility.Position);
        if (IconClicks.ClosesScreen()) return;

        if (Request.IsNone) SelectEmptySlot();
        else if (Request.UnClaimed) CollectRequest(Request, returnXpActive: false);
        else UIOverlayManager.Instance.TransportableSelected(Overlay, this);
    }

    public abstract void CollectRequest(TransportableRequest request, bool returnXpActive);

    protected override void Select() => SelectRequest();
    protected virtual void SelectEmptySlot() { }
}
