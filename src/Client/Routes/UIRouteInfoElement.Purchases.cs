using Client.Cameras;
using Client.Flows;
using Client.Interface.Controls;
using Client.Services.Ads;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Routes;

// Another order for a video, and the rest of this one for notes.
public sealed partial class UIRouteInfoElement
{
    public ConfirmElement RerollRequestButton = null!;
    public UIIAPElement InstantCompleteButton = null!;

    /// <summary>The key with the words before it.</summary>
    public SceneObject InstantCompleteObject = null!;

    private TransportableRequest? _completable;

    /// <summary>There is no video to pay the other order with just now.</summary>
    [NotAuthored]
    public bool IsPending
    {
        get => RerollRequestButton.Get<Key>()!.IsPending;
        set => RerollRequestButton.Get<Key>()!.IsPending = value;
    }

    public static void InstantComplete(TransportableRequest request)
    {
        var position = request.Facility.Position;
        if (request.IsCompleted || !request.Facility.TryPurchaseRequestInstantComplete(request)) return;

        UIManager.Instance.ClearSelectionAndContext();
        PlayerView.Current?.GoWhenCalm(position);
    }

    /// <summary>Asks the server for another cargo, after the payment. Until it has chosen, the order has none.</summary>
    public static void SendReroll(TransportableRequest request)
    {
        request.TransportableInfo = HardCodedTransportable.EmptyTransportable;
        SandboxData.Client?.SendEvent.RerollRequest(new() { ID = request.Facility.ID, AdAsPrice = true, Length = request.Length });
    }

    public void SetReroll(TransportableRequest? request)
    {
        // another route may serve it
        var isOffered = request is { CurrentCount: 0, IsActive: false, Facility: CityData } && Route is { Vehicles.Count: 0 }
            && !TutorialTrigger.IsActive && HasOtherCargo();
        RerollRequestButton.SetElement(isOffered ? () => RerollRequest(request!) : null, "General/AD_ELEMENT_COMPLETE_CONFIRM_TEXT");
        if (isOffered) IsPending = !AdManager.IsRewardedAvailable(RewardedPlacement.RerollRequest) && !SandboxData.Client!.Player!.HasNoAdsSubscription;
    }

    public void RerollRequest(TransportableRequest request)
    {
        UIManager.Instance.ClearSelectionAndContext();
        PlayerView.Current?.GoWhenCalm(request.Facility.Position);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.RequestAppear);
        AdManager.Watch(RewardedPlacement.RerollRequest, () =>
        {
            SendReroll(request);
            UIRoutesPanel.Current?.UpdateOnReroll();
            Refresh();
        });
    }

    public void SetInstantComplete(TransportableRequest? request)
    {
        if (TutorialTrigger.IsActive || request is { IsCompleted: true }) request = null;
        InstantCompleteObject.SetActive(request is not null);

        // a delivery between the two clicks changes the price, and leaves the question standing
        if (request != _completable) InstantCompleteButton.SetAction(request is null ? null : () => InstantComplete(request));
        _completable = request;
        if (request is not null) InstantCompleteButton.UpdateCost(request.GetInstantCompletePrice(request.Facility.InstantCostMultiplier));
    }

    public void OnRewardedAdAvailabilityChanged(bool available) => IsPending = !available;

    protected override void OnEnabled() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAdAvailabilityChanged;
    protected override void OnDisabled() => AdManager.OnRewardedAvailabilityChanged -= OnRewardedAdAvailabilityChanged;

    /// <summary>Even the greatest town doesn't ask for all that there is.</summary>
    private static bool HasOtherCargo()
    {
        var world = SandboxData.Client!;
        return world.Cities.MaxBy(static city => city.Level)?.Requests.Count < world.TransportablesInSandboxCache.Count;
    }
}
