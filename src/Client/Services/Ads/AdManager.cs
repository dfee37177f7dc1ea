using Simulation.Rewards;

namespace Client.Services.Ads;

/// <summary>Shell: leads from a key that offers an advertisement to its reward.</summary>
public static partial class AdManager
{
    public static event Action<bool>? OnRewardedAvailabilityChanged;

    public static bool IsRewardedAvailable(RewardedPlacement placement) => false;
    public static void CheckForNoAdsAndResolve(Action<bool> adsResult) { }
    public static void ShowRewarded(RewardedPlacement placement, Action adRewardHandler) { }
    public static void Watch(RewardedPlacement placement, Action reward) { }
    public static void PlayerLevelUp() { }
    public static void RewardedAvailable() => OnRewardedAvailabilityChanged?.Invoke(true);
    public static void RewardedUnavailable() => OnRewardedAvailabilityChanged?.Invoke(false);
}
