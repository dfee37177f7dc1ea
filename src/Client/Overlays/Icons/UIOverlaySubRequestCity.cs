using Client.Cameras;
using Client.Garage;
using Client.Services.Analytics;
using Client.Shopping;
using Client.Shopping.Bundles;
using Client.Tutorial;
using Client.Views.Buildings;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Places;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>What a town orders, or the empty slot for its next order.</summary>
public sealed class UIOverlaySubRequestCity : UIOverlaySubStandingRequest
{
    public override TargetType Type => TargetType.City;
    public override ElementSourceType SourceType => ElementSourceType.Request;

    protected override bool IsOpen => !(Request.IsNone && TutorialTrigger.IsActive);
    protected override bool IsWorkedOn => Request.IsActive;
    private protected override IconFilter Filter => IconFilter.CityRequest;
    private protected override IconFilter? OwnFilter => null;

    public static UIOverlaySubRequestCity Create(Spot parent) => Create(parent, new UIOverlaySubRequestCity());

    /// <summary>A town's order is finished for notes in the head of the route creator.</summary>
    public override bool ShouldShowIAP(Parameters.TransportableInfo? cargo, ElementSourceType type) => false;

    public void TutorialTriggers()
    {
        if (Request.Length == RequestLength.Large) TutorialTrigger.OnLargeRequestTrigger?.Invoke();
        TutorialTrigger.OnRequestCompletedTrigger?.Invoke(Request);
    }

    public override void CollectRequest(TransportableRequest request, bool returnXpActive)
    {
        BeginCollecting();
        if (!returnXpActive) CameraScript.Current?.Play(new CameraEffect { Target = FocusPosition });
        AnalyticsManager.RequestCollect(request);
        Facility.Sandbox.SendEvent.FacilityRequestCollection(request);
    }

    protected override void Select()
    {
        if (Request.IsCompleted) UIBundleView.CountCollectedRequest();
        TutorialTriggers();
        SelectRequest();
    }

    protected override void SelectEmptySlot()
    {
        if (PlayerData.Client is { HasInfiniteRequestGeneration: true })
        {
            Facility.Sandbox.SendEvent.ReplenishRequest(new RequestCreationRequestParam { ID = Facility.ID, Length = Request.Length });
            return;
        }

        PurchasePrompt.Current?.SetRequests(Facility.ID, Texts.Translate("General/REQUEST_POPUP_HEADLINE"), false);
        PurchasePrompt.Current?.Show();
    }
}
