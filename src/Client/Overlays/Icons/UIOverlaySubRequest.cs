using Client.Flows;
using Client.Routes;
using Client.Sequences;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Overlays.Icons;

/// <summary>Something that a place has ordered: the count is what is still to come, the ring what has come.</summary>
public abstract class UIOverlaySubRequest : UIOverlaySubTransportableCount
{
    public Bubble Look = null!;

    /// <summary>Where the key stands that completes it at once.</summary>
    public UiRect IAPTargetRect = null!;

    /// <summary>The count's colour while nobody works for it, and while somebody does.</summary>
    public Tone NormalCountBg = Tone.Navy, ActiveCountBg = Tone.Blue;

    private bool _showIAP, _looksCompleted, _looksEmpty;

    [NotAuthored] public TransportableRequest CurrentTransportableData { get; private set; } = null!;
    public override bool IsCountVisible => base.IsCountVisible && !Request.IsCompleted && !Request.IsNone;

    protected TransportableRequest Request => CurrentTransportableData;

    /// <summary>The condition of its kind, before it shows at all.</summary>
    protected abstract bool IsOpen { get; }
    protected virtual float InstantCostMultiplier => Facility.InstantCostMultiplier;
    protected virtual bool IsWorkedOn => VehicleCount > 0;

    private protected virtual IconFilter Filter => IconFilter.OtherRequest;

    /// <summary>When it shows because its own place is selected; it doesn't pulse then.</summary>
    private protected abstract IconFilter? OwnFilter { get; }

    public void SetData(TransportableRequest request, SandboxDataChildFacility entity, Func<bool> visibleFunc)
    {
        // every delivery binds anew, and nearly always the same
        if (IsBound && request == Request && request.TransportableInfo == Data) return;

        CurrentTransportableData = request;
        SetData(request.TransportableInfo, entity, () => request.RemainingCount, visibleFunc, GetDeliveredShare, _ => Select());
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        var facts = GetFacts(data);
        var isOwn = OwnFilter?.Shows(facts, data.Type) == true;
        Decide(IsBound && IsOpen && !RequestCompletedSequence.IsActive && (isOwn || Filter.Shows(facts, data.Type)));
        _showIAP = IsVisible && ShouldShowIAP(data.SelectedTransportables is [var only] ? only : null, data.Type);
        UpdateCountVisibility();

        var waits = IsVisible && !isOwn && !Request.IsCompleted && !Request.IsNone;
        AnimState = waits && UIOverlayManager.Instance.UsePendingPulseAnimationOnRequests ? GetWaitingPulse(data.Type) : PulseState.None;
    }

    public override void UpdateVisibility(bool hasContext)
    {
        base.UpdateVisibility(hasContext);
        if (IsVisible && _showIAP && Overlay.IsSelected) OfferInstantCompletion();
    }

    public override void Refresh()
    {
        if (!IsBound) return;

        base.Refresh();
        UpdateCountSprite();
        UpdateCompleted();
        UpdateImage();
        UpdateEmpty();
    }

    public void UpdateCountSprite() => PaintCount(IsWorkedOn ? ActiveCountBg : NormalCountBg);

    public void UpdateCompleted()
    {
        if (Request.IsCompleted) Sparks.SetActive(false);
        if (Request.IsCompleted == _looksCompleted) return;

        Look.IsDone = _looksCompleted = Request.IsCompleted;
    }

    public void UpdateEmpty()
    {
        if (Request.IsNone != _looksEmpty) Look.IsEmpty = _looksEmpty = Request.IsNone;
    }

    public void DoInstantCompletion()
    {
        if (IsBound && !Request.IsCompleted && Facility.TryPurchaseRequestInstantComplete(Request)) UIManager.Instance.ClearSelectionAndContext();
    }

    protected static T Create<T>(Spot parent, T icon) where T : UIOverlaySubRequest
    {
        icon.Look = CreateBubble(parent, icon);
        icon.IAPTargetRect = OverlayLayout.PointAbove(icon);
        return icon;
    }

    /// <summary>A click collects what is complete, and starts a route for the rest.</summary>
    protected virtual void Select()
    {
        if (IconClicks.IsIgnored || IconClicks.ClosesScreen()) return;

        if (!Request.IsCompleted) UIOverlayManager.Instance.TransportableSelected(Overlay, this);
        else if (!Request.IsCollected) Collect();
    }

    protected static void BeginCollecting()
    {
        Key.PassOverDoubleClick();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.NotificationVar1);
        // without its contents the tray would leave a grey map and no keys
        if (UIRouteCreatorPanel.Current is { IsVisible: true }) UIManager.Instance.ClearSelectionAndContext();
    }

    private void Collect()
    {
        BeginCollecting();
        Facility.Sandbox.SendEvent.FacilityRequestCollection(Request);
    }

    private void OfferInstantCompletion()
    {
        var key = UIOverlayManager.Instance.IAPElement;
        // a delivery between the two clicks must not take back the first
        if (key.IsVisible && key.ElementTapped?.Target == this) return;
        key.SetElement(DoInstantCompletion, IAPTargetRect, GetInstantPrice);
    }

    private int GetInstantPrice() => Request.IsNone || Request.IsCompleted ? 0 : Request.GetInstantCompletePrice(InstantCostMultiplier);
    private float GetDeliveredShare() => Request.IsNone || Request.TargetCount <= 0 ? 0 : (float)Request.CurrentCount / Request.TargetCount;
}
