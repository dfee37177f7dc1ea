namespace Simulation.Players;

/// <summary>The advertisements that the player has seen, and whether he allows them.</summary>
public sealed partial class PlayerData
{
    /// <summary>The time until which a product can't be had for watching an advertisement.</summary>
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
