/*
 * Loads and shows the interstitial and rewarded ads of the mediation service and reports to
 * AdManager. The constructor configures and starts the service; Initialized, queued through
 * RunInUpdate, subscribes the two handlers and starts the first loads. From then on a handler
 * turns an event into a label and an action and queues that too, since the service may call on any
 * thread. A closed ad starts the next load.
 */
using Client.Services.Platform;
using Simulation.Rewards;

namespace Client.Services.Ads;

/// <summary>Keeps one advertisement of each kind loaded, and brings what the service tells to the main thread.</summary>
public sealed class MediationAdController : LogableObject, IAdController
{
    private readonly IAd _interstitial = OutsideServices.Ads.Interstitial;
    private readonly IAd _rewarded = OutsideServices.Ads.Rewarded;
    /// <summary>
    /// Kept from show to close, because InterstitialClosed has to give AdManager an enum value and
    /// does not read the ad's PlacementName.
    /// </summary>
    private InterstitialPlacement _interstitialPlacement;

    public MediationAdController()
    {
        _logName = nameof(MediationAdController);
        OutsideServices.Ads.SetPrivacy(coppa: false, gdpr: true, ccpa: false);
        // With this set an ad tries again by itself, so neither LoadFailed branch below calls
        // Load.
        _rewarded.ReloadsAfterFailure = true;
        _interstitial.ReloadsAfterFailure = true;
        OutsideServices.Ads.Initialize((success, error) => MainThreadUtils.RunInUpdate("OnSDKInitEvent", () => Initialized(success, error)));
    }

    public string NetworkName => "quennaAds";

    public bool InterstitialIsAvailable(InterstitialPlacement placement) => _interstitial.IsLoaded;
    public bool RewardedIsAvailable(RewardedPlacement placement) => _rewarded.IsLoaded;
    public bool RewardedShow(RewardedPlacement placement) => TryShow(_rewarded, placement);

    public bool InterstitialShow(InterstitialPlacement placement)
    {
        _interstitialPlacement = placement;
        return TryShow(_interstitial, placement);
    }

    private static bool TryShow(IAd ad, Enum placement)
    {
        if (!ad.IsLoaded) return false;
        // The enum's name travels with the ad. For a reward ReadPlacement turns it back, and a
        // name that is no RewardedPlacement becomes DefaultRewardedVideo.
        ad.Show(placement.ToString());
        return true;
    }

    /// <summary>The placement that travelled with the advertisement, not the one that was last asked for.</summary>
    private static RewardedPlacement ReadPlacement(string name) =>
        Enum.GetNames<RewardedPlacement>().Contains(name) ? Enum.Parse<RewardedPlacement>(name) : RewardedPlacement.DefaultRewardedVideo;

    private void Initialized(bool success, string? error)
    {
        LogNoTrace("initialized", success, error);
        if (!success) return;

        // Subscribed before the first Load, so that its result can't arrive unheard. After a
        // failed start neither step happens.
        _interstitial.Happened += HandOverInterstitial;
        _rewarded.Happened += HandOverRewarded;
        _interstitial.Load();
        _rewarded.Load();
    }

    private void HandOverInterstitial(AdEvent what, string? error)
    {
        (string Label, Action Handle) next = what switch
        {
            AdEvent.LoadFailed => ("InterstitialOnLoadFailed", () => LogError("Interstitial OnLoad Failed", _interstitial, error)),
            AdEvent.OpenFailed => ("InterstitialOnAdOpenedFailedEvent", () => LogNoTrace("interstitial", what, error)),
            AdEvent.Closed => ("OnInterstitialAdClosedEvent", InterstitialClosed),
            _ => ($"OnInterstitialAd{what}Event", () => LogNoTrace("interstitial", what)),
        };
        MainThreadUtils.RunInUpdate(next.Label, next.Handle);
    }

    private void HandOverRewarded(AdEvent what, string? error)
    {
        // Read now and not in the queued action: by the time that runs, another Show may have
        // changed the ad's name.
        var placementName = _rewarded.PlacementName;
        (string Label, Action Handle) next = what switch
        {
            AdEvent.Loaded => ("OnRewardedAdLoadedEvent", AdManager.RewardedAvailable),
            AdEvent.LoadFailed => ("OnRewardedAdLoadFailedEvent", AdManager.RewardedUnavailable),
            AdEvent.Closed => ("OnRewardedAdClosedEvent", _rewarded.Load),
            AdEvent.RewardEarned => ("OnRewardAdEarnedEvent", () => AdManager.RewardedCompleted(ReadPlacement(placementName))),
            AdEvent.OpenFailed => ("OnRewardAdOpenFailedEvent", () => AdManager.RewardedFailed(error ?? "Unknown error")),
            _ => ($"OnRewardedAd{what}Event", () => LogNoTrace("rewarded", what, Timestamp.Now.ToDateTimeLocal())),
        };
        MainThreadUtils.RunInUpdate(next.Label, next.Handle);
    }

    private void InterstitialClosed()
    {
        // Must come before the reset: after PlayerLevelUp was shown, the swapped order would
        // report DefaultInterstitial.
        AdManager.InterstitialCompleted(_interstitialPlacement);
        _interstitialPlacement = InterstitialPlacement.DefaultInterstitial;
        _interstitial.Load();
    }
}
