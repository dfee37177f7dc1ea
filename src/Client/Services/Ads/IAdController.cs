using Simulation.Rewards;

namespace Client.Services.Ads;

/// <summary>Shows advertisements. What comes of one, it tells <see cref="AdManager"/> later.</summary>
public interface IAdController
{
    string NetworkName { get; }

    bool InterstitialIsAvailable(InterstitialPlacement placement);

    /// <returns>False when none is loaded.</returns>
    bool InterstitialShow(InterstitialPlacement placement);

    bool RewardedIsAvailable(RewardedPlacement placement);

    /// <returns>False when none is loaded.</returns>
    bool RewardedShow(RewardedPlacement placement);
}
