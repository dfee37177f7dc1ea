using Simulation.Configuration;
using Simulation.Shopping;

namespace Simulation.Players;

/// <summary>What the player has bought in the store, and what is on offer.</summary>
public sealed partial class PlayerData
{
    public bool HasReceivedFirstSpenderBonusReward;

    /// <summary>By bundle: until when it is not offered again.</summary>
    public Dictionary<string, Timestamp> IAPBundleCooldowns = [];

    public Timestamp BundleLastShown;
    public List<int> OfferwallCompletions = [];
    public List<IAPSubscriptionData> Subscriptions = [];
    public Offers Offers = new();
    public List<PlayerPurchase> Purchases = [];

    private void ReadShopping(Serialized data)
    {
        HasReceivedFirstSpenderBonusReward = data.HasReceivedFirstSpenderBonusReward;
        IAPBundleCooldowns = data.IAPBundleCooldowns ?? [];
        BundleLastShown = data.BundleLastShown;
        OfferwallCompletions = data.OfferwallCompletions ?? [];
        Subscriptions = data.Subscriptions?.ConvertAll(IAPSubscriptionData.Create) ?? [];
    }

    public sealed partial class Serialized
    {
        public bool HasReceivedFirstSpenderBonusReward;
        public Dictionary<string, Timestamp>? IAPBundleCooldowns;
        public Timestamp BundleLastShown;
        public List<int>? OfferwallCompletions;
        public List<IAPSubscriptionData.Serialized>? Subscriptions;

        /// <summary>Obsolete.</summary>
        public List<IAPSubscriptionData.Serialized>? HCSubscriptions;

        private void WriteShopping(PlayerData master)
        {
            HasReceivedFirstSpenderBonusReward = master.HasReceivedFirstSpenderBonusReward;
            IAPBundleCooldowns = master.IAPBundleCooldowns;
            BundleLastShown = master.BundleLastShown;
            OfferwallCompletions = master.OfferwallCompletions;
            Subscriptions = master.Subscriptions.ConvertAll(subscription => new IAPSubscriptionData.Serialized(subscription));
        }
    }
}
