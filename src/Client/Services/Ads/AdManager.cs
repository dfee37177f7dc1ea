using Client.Cheats;
using Client.Options;
using Client.Services.Analytics;
using Client.Services.Platform;
using Client.Startup;
using Engine.Running;
using Engine.Time;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Services.Ads;

/// <summary>Leads from a key that offers an advertisement to its reward. One request is pending at most.</summary>
public static partial class AdManager
{
    private const AdPlatforms CurrentPlatform = AdPlatforms.Mediation;

    /// <summary>Seconds after which the player is told that no answer comes. A film must not begin over whatever he does by then.</summary>
    private const float LongestAnswer = 3;

    private static IAdController? _controller;
    private static RewardedPlacement _placement;
    private static Action? _adRewardHandler;
    private static double _askedAt;

    /// <summary>The last click, until the server has said whether it needs an advertisement.</summary>
    private static (RewardedPlacement Placement, Action Reward)? _clicked;

    static AdManager()
    {
        // Rewards that were promised in one world must not be paid in the next.
        Statics.AtReload(static () => (_adRewardHandler, _clicked, HasNoAdsAction) = (null, null, null));
        Statics.AtEnd(static () => (_controller, OnRewardedAvailabilityChanged) = (null, null));
    }

    public static event Action<bool>? OnRewardedAvailabilityChanged;

    /// <summary>Each listener hears the server's next answer, and no later one.</summary>
    public static event Action<bool>? HasNoAdsAction;

    /// <summary>Whether a screen should offer its key. One who hasn't been asked for consent yet is led to the question by it.</summary>
    public static bool IsRewardedAvailable(RewardedPlacement placement) =>
        CheatConsole.RewardedAdsAvailable && PlayerData.Client is not null
        && (!AreAllAnswered() || _controller?.RewardedIsAvailable(placement) == true);

    /// <summary>A subscriber gets the reward at once, everybody else after the advertisement. A double click counts once.</summary>
    public static void Watch(RewardedPlacement placement, Action reward)
    {
        _clicked = (placement, reward);
        CheckForNoAdsAndResolve(ResolveClick);
    }

    /// <summary>Without a connection the player is told so, and nobody hears anything.</summary>
    /// <param name="adsResult">Hears whether the player has the subscription that spares advertisements.</param>
    public static void CheckForNoAdsAndResolve(Action<bool> adsResult)
    {
        if (PlayerData.Client is not { } player || !ServerErrand.CanGo()) return;

        // Who clicks again and again mustn't put off the end of his waiting.
        if (HasNoAdsAction is null) _askedAt = Clock.UnscaledNow;
        // Whoever asks again before the answer has come hears it once.
        HasNoAdsAction -= adsResult;
        HasNoAdsAction += adsResult;
        MainThreadUtils.UpdateHook.AddUnique(WaitForAnswer);
        player.ServerCheckHasNoAdsSubscription();
    }

    public static void HasAdsResponse(bool value)
    {
        var waiting = HasNoAdsAction;
        HasNoAdsAction = null;
        waiting?.Invoke(value);
    }

    public static void ShowRewarded(RewardedPlacement placement, Action adRewardHandler)
    {
        (_placement, _adRewardHandler) = (placement, adRewardHandler);
        if (AreAllAnswered()) ShowRewardedAllAnsweredMobile();
        else if (VeloramaxNative.ShouldRequestTrackingAuthorization()) AskForTracking();
        else CheckTargetingConsent();
    }

    public static void TryInitialize()
    {
        if (_controller is null && AreAllAnswered()) _controller = GetController();
    }

    [WorldReady(LoadStep.Ads)]
    public static Task TryInitializeAsync()
    {
        TryInitialize();
        return Task.CompletedTask;
    }

    public static IAdController GetController() => CurrentPlatform switch
    {
        AdPlatforms.Mediation => new MediationAdController(),
        _ => throw new NotSupportedException($"{CurrentPlatform} has no controller"),
    };

    public static Task<IAdController> GetControllerAsync() => Task.FromResult(GetController());

    public static void RewardedAvailable()
    {
        OnRewardedAvailabilityChanged?.Invoke(true);
        AnalyticsManager.RewardedAdLoaded(_controller);
    }

    public static void RewardedUnavailable() => OnRewardedAvailabilityChanged?.Invoke(false);

    public static void RewardedCompleted(RewardedPlacement placement)
    {
        SandboxData.Client?.SendEvent.PlayerRewardedAdWatched(placement);
        GiveReward(placement);
        AnalyticsManager.RewardedAdCompleted(placement, _controller!);
    }

    /// <summary>The request stays pending.</summary>
    public static void RewardedFailed(string error) => AnalyticsManager.RewardedAdFailedToShow(_placement, _controller!, error);

    public static void InterstitialCompleted(InterstitialPlacement placement) => AnalyticsManager.InterstitialWatched(_controller!, placement);

    public static void ImpressionData(decimal revenueEUR, decimal revenueUSD, AdUnit unit, RewardedPlacement placement)
    {
        if (unit == AdUnit.Rewarded) SandboxData.Client?.SendEvent.PlayerRewardedAdRevenue(revenueEUR);
        AnalyticsManager.AdRevenue(unit, revenueEUR, revenueUSD, placement, _controller!);
    }

    /// <summary>A frozen server keeps its link for a while, as if all were well.</summary>
    private static void WaitForAnswer()
    {
        if (HasNoAdsAction is not null && Clock.UnscaledNow - _askedAt <= LongestAnswer) return;

        MainThreadUtils.UpdateHook.Remove(WaitForAnswer);
        if (HasNoAdsAction is null) return;

        (HasNoAdsAction, _clicked) = (null, null);
        ServerErrand.SayOffline();
    }

    private static void ResolveClick(bool hasNoAds)
    {
        if (_clicked is not var (placement, reward)) return;

        _clicked = null;
        if (!hasNoAds)
        {
            ShowRewarded(placement, reward);
            return;
        }
        reward();
        SandboxData.Client?.SendEvent.PlayerRewardedAdWatched(placement);
    }

    private static void ShowRewardedAllAnsweredMobile()
    {
        if (_controller?.RewardedIsAvailable(_placement) != true) Logger.LogError(nameof(AdManager), "ShowRewarded without a rewarded ad available");
        if (_controller?.RewardedShow(_placement) == true) AnalyticsManager.RewardedAdBegin(_placement, _controller);
        else AnalyticsManager.Technical("ShowRewardedNotLoaded", _controller?.NetworkName ?? "");
    }

    private static void GiveReward(RewardedPlacement placement)
    {
        var handler = _adRewardHandler;
        _adRewardHandler = null;
        if (handler is null) Logger.LogError(nameof(AdManager), "GiveRewardLogs no reward", placement);
        else handler();
    }

    /// <param name="networkName">Here, of the question that has ended the request.</param>
    private static void OnRewardedAddCancelled(string networkName)
    {
        AnalyticsManager.RewardedAdSkipped(_placement, networkName);
        _adRewardHandler = null;
    }
}
