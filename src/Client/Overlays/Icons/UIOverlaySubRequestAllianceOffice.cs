using Client.Alliances;
using Client.Cameras;
using Client.Widgets;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The cargo that the running task of the alliance needs.</summary>
public sealed class UIOverlaySubRequestAllianceOffice : UIOverlaySubStandingRequest
{
    public override ElementSourceType SourceType => ElementSourceType.AllianceOffice;

    protected override bool IsOpen => !Request.IsCollected;
    private protected override IconFilter OwnFilter => IconFilter.OwnOfficeRequest;

    public static UIOverlaySubRequestAllianceOffice Create(Spot parent) => Create(parent, new UIOverlaySubRequestAllianceOffice());

    /// <summary>The task is handed in on the page of the projects.</summary>
    public override void CollectRequest(TransportableRequest request, bool returnXpActive)
    {
        BeginCollecting();
        if (!returnXpActive) CameraScript.Current?.SetPosition(FocusPosition);
        UIAlliancesPanel.Current?.ShowProjects();
    }
}
