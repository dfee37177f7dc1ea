/*
 * Shows one order slot of a town as a bubble, whether it holds an order or is empty. Refresh
 * decides what an empty slot offers: the forecast of the next order, or an invitation when the
 * player may fill it at once. A click goes through Select to the inherited SelectRequest, which
 * comes back here to CollectRequest for an unclaimed order and to SelectEmptySlot for an empty
 * one.
 */
using Client.Cameras;
using Client.Interface.Tooltips;
using Client.Services.Analytics;
using Client.Shopping;
using Client.Shopping.Bundles;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Places;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The order of a town, or the empty slot for its next order.</summary>
public sealed class UIOverlaySubRequestCity : UIOverlaySubStandingRequest
{
    /// <summary>Under an empty slot that a click fills at once.</summary>
    public CountTag Invitation = null!;

    public override TargetType Type => TargetType.City;
    public override ElementSourceType SourceType => ElementSourceType.Request;

    /// <summary>
    /// Only an empty slot during the tutorial is closed; a real order stays open even then.
    /// </summary>
    protected override bool IsOpen => !(Request.IsNone && TutorialTrigger.IsActive);
    /// <summary>
    /// The request's own flag sets the count's colour here, in place of the number of vehicles.
    /// </summary>
    protected override bool IsWorkedOn => Request.IsActive;
    private protected override IconFilter Filter => IconFilter.CityRequest;
    /// <summary>
    /// With null the inherited check never treats the bubble as its place's own, so CityRequest
    /// alone decides, and the bubble may pulse even while its town is selected.
    /// </summary>
    private protected override IconFilter? OwnFilter => null;

    /// <summary>When the next order comes, for a mouse that rests on the empty slot.</summary>
    private KeyName Forecast => field ??= this.WithName(Term.Of(() => OrderForecast.Describe(Request.Length))).Get<KeyName>()!;

    /// <summary>At least its upper edge, while the town itself may lie below the picture.</summary>
    private bool IsInPicture
    {
        get
        {
            var place = Get<UiRect>()!.Rect;
            // Only the middle of the bubble's upper edge is tested, so a bubble whose lower part
            // is cut off still counts as in view.
            var top = UIHelpers.Project(Object.ToWorld(new(place.Center.X, place.YMax, 0)));
            return new Rect(0, 0, Screen.Size.X, Screen.Size.Y).Contains(top);
        }
    }

    /// <summary>
    /// Without a player the pattern fails, and the slot counts as one that a click does not fill.
    /// </summary>
    private bool IsFilledByClick => Request.IsNone && PlayerData.Client is { HasInfiniteRequestGeneration: true };

    public static UIOverlaySubRequestCity Create(Spot parent)
    {
        var icon = Create(parent, new UIOverlaySubRequestCity());
        icon.Invitation = CountTag.Create(icon.Look);
        return icon;
    }

    public override void Refresh()
    {
        base.Refresh();
        // The base method also stops when nothing is bound, but that ends only its own work;
        // Request is still null here before the first SetData.
        if (!IsBound) return;

        // Forecast and invitation exclude each other: an empty slot has exactly one of them, a
        // slot with an order has neither.
        Forecast.Enabled = Request.IsNone && !IsFilledByClick;
        Invitation.SetActive(IsFilledByClick);
        if (!IsFilledByClick) return;

        Invitation.Show(Texts.Translate("Overlays/NEXT_ORDER"), Tone.Green);
        // it waits for the player, and steps forward
        Look.IsEmpty = false;
    }

    /// <summary>A town's order is finished for notes in the head of the route creator.</summary>
    public override bool ShouldShowIAP(Parameters.TransportableInfo? cargo, ElementSourceType type) => false;

    public void TutorialTriggers()
    {
        // An empty slot also has a length, so Large alone is not enough: the order must exist and
        // be unfinished.
        if (Request is { Length: RequestLength.Large, IsNone: false, IsCompleted: false }) TutorialTrigger.OnLargeRequestTrigger?.Invoke();
        TutorialTrigger.OnRequestCompletedTrigger?.Invoke(Request);
    }

    public override void CollectRequest(TransportableRequest request, bool returnXpActive)
    {
        BeginCollecting();
        // The camera moves only if the bubble is out of view, and stays where it is during the
        // welcome back.
        if (!returnXpActive && !IsInPicture) PlayerView.Current?.GoWhenCalm(FocusPosition);
        AnalyticsManager.RequestCollect(request);
        Facility.Sandbox.SendEvent.FacilityRequestCollection(request);
    }

    /// <summary>
    /// The invitation is translated when it is written, so a new language needs a new Refresh.
    /// </summary>
    protected override void OnLanguageChanged() => Refresh();

    protected override void Select()
    {
        // Counted before SelectRequest, which may send the order off for collection.
        if (Request.IsCompleted) UIBundleView.CountCollectedRequest();
        TutorialTriggers();
        SelectRequest();
    }

    protected override void SelectEmptySlot()
    {
        if (PlayerData.Client is { HasInfiniteRequestGeneration: true })
        {
            // Asks for an order of the same length as the slot, and returns so that no purchase
            // prompt opens.
            Facility.Sandbox.SendEvent.ReplenishRequest(new RequestCreationRequestParam { ID = Facility.ID, Length = Request.Length });
            return;
        }

        PurchasePrompt.Current?.SetRequests(Facility.ID, Texts.Translate("General/REQUEST_POPUP_HEADLINE"), false);
        PurchasePrompt.Current?.Show();
    }
}
