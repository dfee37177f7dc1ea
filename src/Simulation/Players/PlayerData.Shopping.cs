/*
 * Keeps what the player has bought, clicked on and been offered in the store. ReadShopping fills
 * this state from a saved record and WriteShopping puts it back, so a new member needs a line in
 * both to outlive a session. ResumeOffers goes through the subscriptions and sets up timed events
 * again, so it must come after reading. In between, AddClick and AddPurchase extend their lists
 * within limits, and TakeFirstSpenderBonus hands out its reward a single time.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Simulation.Players;

/// <summary>The player's purchases in the store, and the offers to him.</summary>
public sealed partial class PlayerData
{
    private const int MostClicks = 50;
    private const int MostPurchases = 500;
    /// <summary>
    /// In characters; AddClick cuts off the rest.
    /// </summary>
    private const int LongestSource = 64;

    /// <summary>
    /// Null while no such bundle is on offer. There is room for one of this kind and one starter
    /// bundle, but for several of the others.
    /// </summary>
    public IAPSimpleBundleOffer? SimpleBundleOffer;
    public IAPStarterBundleOffer? StarterBundleOffer;
    public List<IAPThemeBundleOffer> ThemeBundleOffers = [];
    public List<IAPBundleOffer> IAPBundleOffers = [];
    public Offers Offers = [];
    public Timestamp BundleLastShown;

    /// <summary>The time until which a bundle is not offered again.</summary>
    public Dictionary<string, Timestamp> IAPBundleCooldowns = [];

    public List<IAPSubscriptionData> Subscriptions = [];
    public List<InAppPurchaseClickData> InAppPurchaseClicks = [];
    /// <summary>
    /// Oldest first, which AddPurchase relies on when it looks for one to forget.
    /// </summary>
    public List<PlayerPurchase> Purchases = [];
    public bool HasReceivedFirstSpenderBonusReward;

    /// <summary>Amounts of notes that wait to be collected.</summary>
    public List<int> OfferwallCompletions = [];

    public Surveys.Data Survey = new(null);

    /// <summary>
    /// Purchases with a price of 0 don't count.
    /// </summary>
    public bool HasPaidInStore => Purchases.Exists(purchase => purchase.PriceEUR > 0);

    /// <summary>
    /// An empty slot yields null, which never equals a given bundle, so it needs no check of its
    /// own.
    /// </summary>
    public bool IsOffered(Parameters.BundleBase bundle) =>
        SimpleBundleOffer?.Bundle == bundle || StarterBundleOffer?.Bundle == bundle
        || ThemeBundleOffers.Exists(offer => offer.Bundle == bundle) || IAPBundleOffers.Exists(offer => offer.Bundle == bundle);

    /// <summary>Only the latest ones are kept.</summary>
    public void AddClick(Parameters.InAppProduct product, string source, Parameters.BundleBase? bundle)
    {
        // The smaller length keeps the range valid: a source of 80 characters is cut to 64, one of
        // 10 stays whole.
        InAppPurchaseClicks.Add(new(product, source[..Math.Min(source.Length, LongestSource)], bundle));
        // One in, one out: the 51st click pushes out the first. A longer list from a record would
        // not shrink to the limit, only stop growing.
        if (InAppPurchaseClicks.Count > MostClicks) InAppPurchaseClicks.RemoveAt(0);
    }

    /// <summary>A long list forgets the oldest purchase that was repeated, so what is sold once stays sold.</summary>
    public void AddPurchase(StorePurchase purchase)
    {
        // The price is the product's reference price in euros, whatever currency the player paid
        // in.
        Purchases.Add(new() { ProductID = purchase.Product.ID, BundleID = purchase.Bundle?.BundleID, PriceEUR = purchase.Product.ReferencePriceEUR });
        if (Purchases.Count <= MostPurchases) return;
        // Product and bundle must both match, so the same product bought alone and within a bundle
        // counts as two different purchases. With A, B, A, C the first A goes and B stays, though
        // B is older than the second A. If nothing is repeated, the list grows beyond its limit.
        var repeated = Purchases.Find(old => Purchases.Exists(other => other != old && (other.ProductID, other.BundleID) == (old.ProductID, old.BundleID)));
        if (repeated is not null) Purchases.Remove(repeated);
    }

    /// <summary>The bonus, once; whoever takes it has to give it.</summary>
    public RewardParameters.RewardContainer? TakeFirstSpenderBonus()
    {
        // Null also while the bonus is switched off. The mark isn't set then, so the player can
        // still get it later.
        if (HasReceivedFirstSpenderBonusReward || !Parameters.Current.FirstSpenderBonus.IsEnabled) return null;
        // Set before the reward is handed over, so a second call gets null.
        HasReceivedFirstSpenderBonusReward = true;
        return Parameters.Current.FirstSpenderBonus.RewardContainer;
    }

    /// <summary>
    /// Replaces missing lists and maps by empty ones, so the rest of the code needs no null checks
    /// for them. Offers, cooldowns, purchases and offerwall amounts are taken over as the same
    /// objects, so the record should not be changed or reused afterwards.
    /// </summary>
    private void ReadShopping(Serialized data)
    {
        SimpleBundleOffer = data.SimpleBundleOffer is { } simple ? new(simple) : null;
        StarterBundleOffer = data.StarterBundleOffer is { } starter ? new(starter) : null;
        ThemeBundleOffers = data.ThemeBundleOffers?.ConvertAll(offer => new IAPThemeBundleOffer(offer)) ?? [];
        IAPBundleOffers = data.IAPBundleOffers?.ConvertAll(offer => new IAPBundleOffer(offer)) ?? [];
        Offers = data.Offers ?? [];
        BundleLastShown = data.BundleLastShown;
        IAPBundleCooldowns = data.IAPBundleCooldowns ?? [];
        Subscriptions = data.Subscriptions?.ConvertAll(IAPSubscriptionData.Create) ?? [];
        InAppPurchaseClicks = InAppPurchaseClickData.Deserialize(data.IAPClicks ?? []);
        Purchases = data.Purchases ?? [];
        HasReceivedFirstSpenderBonusReward = data.HasReceivedFirstSpenderBonusReward;
        OfferwallCompletions = data.OfferwallCompletions ?? [];
        // Null is fine here: a new player's survey starts from it as well.
        Survey = new(data.Survey);
    }

    private void ResumeOffers(SandboxData sandbox)
    {
        // Goes through all subscriptions, active or not, since expired ones stay in the list.
        foreach (var subscription in Subscriptions) SubscriptionEndTimedEvent.Create(sandbox, subscription);
        IAPBundleTimedEvent.Resume(sandbox);
        IAPBundleCooldownTimedEvent.Resume(sandbox);
    }

    public sealed partial class Serialized
    {
        public IAPSimpleBundleOffer.Serialized? SimpleBundleOffer;
        public IAPStarterBundleOffer.Serialized? StarterBundleOffer;
        public List<IAPThemeBundleOffer.Serialized>? ThemeBundleOffers;
        public List<IAPBundleOffer.Serialized>? IAPBundleOffers;
        public Offers? Offers;
        public Timestamp BundleLastShown;
        public Dictionary<string, Timestamp>? IAPBundleCooldowns;
        public List<IAPSubscriptionData.Serialized>? Subscriptions;
        /// <summary>
        /// Named differently from the living InAppPurchaseClicks; the saved text goes by this name.
        /// </summary>
        public List<InAppPurchaseClickData.Serialized>? IAPClicks;
        public List<PlayerPurchase>? Purchases;
        public bool HasReceivedFirstSpenderBonusReward;
        public List<int>? OfferwallCompletions;
        public Surveys.Data.Serialized? Survey;

        /// <summary>Obsolete.</summary>
        public List<IAPSubscriptionData.Serialized>? HCSubscriptions;

        /// <summary>
        /// Offers and bundles with a serialized form of their own are converted into new objects.
        /// Offers, IAPBundleCooldowns, Purchases and OfferwallCompletions are the living ones, so a
        /// change to the player before the record is written out would show in it.
        /// </summary>
        private void WriteShopping(PlayerData master)
        {
            SimpleBundleOffer = master.SimpleBundleOffer is { } simple ? new(simple) : null;
            StarterBundleOffer = master.StarterBundleOffer is { } starter ? new(starter) : null;
            ThemeBundleOffers = master.ThemeBundleOffers.ConvertAll(offer => new IAPThemeBundleOffer.Serialized(offer));
            IAPBundleOffers = master.IAPBundleOffers.ConvertAll(offer => new IAPBundleOffer.Serialized(offer));
            Offers = master.Offers;
            BundleLastShown = master.BundleLastShown;
            IAPBundleCooldowns = master.IAPBundleCooldowns;
            Subscriptions = master.Subscriptions.ConvertAll(subscription => new IAPSubscriptionData.Serialized(subscription));
            IAPClicks = master.InAppPurchaseClicks.ConvertAll(click => new InAppPurchaseClickData.Serialized(click));
            Purchases = master.Purchases;
            // If this were not saved, the bonus could be taken again after the next load.
            HasReceivedFirstSpenderBonusReward = master.HasReceivedFirstSpenderBonusReward;
            OfferwallCompletions = master.OfferwallCompletions;
            Survey = new(master.Survey);
        }
    }
}
