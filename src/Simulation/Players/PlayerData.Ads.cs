namespace Simulation.Players;

/// <summary>What the player has seen of advertisements, and allowed them.</summary>
public sealed partial class PlayerData
{
    /// <summary>By product: until when it can't be had for watching an advertisement.</summary>
    public Dictionary<string, Timestamp> ProductAdCooldowns = [];

    /// <summary>The player has answered whether advertisements may be targeted.</summary>
    public bool AdTargetingAnswered;

    public bool ShowTargetedAds;
    public int RewardedAdCompletedCounter;
    public decimal RewardedAdRevenueEUR;

    private void ReadAds(Serialized data)
    {
        ProductAdCooldowns = data.ProductAdCooldowns ?? [];
        AdTargetingAnswered = data.AdConsentAnswered;
        ShowTargetedAds = data.UseTargetedAds;
        RewardedAdCompletedCounter = data.AdsWatchedCounter;
        RewardedAdRevenueEUR = data.RewardedAdRevenueEUR;
    }

    public sealed partial class Serialized
    {
        private void WriteAds(PlayerData master)
        {
            ProductAdCooldowns = master.ProductAdCooldowns;
            AdConsentAnswered = master.AdTargetingAnswered;
            UseTargetedAds = master.ShowTargetedAds;
            AdsWatchedCounter = master.RewardedAdCompletedCounter;
            RewardedAdRevenueEUR = master.RewardedAdRevenueEUR;
        }
    }
}
