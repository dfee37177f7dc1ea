/*
 * Fills three offer packs with the weekly or the monthly subscriptions, depending on the active
 * tab. SetContents must come first, as it stores the products by id, and SetSubscriptions looks
 * them up there whenever the tab changes. Which pack is marked as held and which can be bought
 * follows from the player's active subscription, read anew each time.
 */
using Client.Shopping.Bundles;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Subscriptions;

/// <summary>Bronze, silver and gold, for a week or for a month. Who holds one can only move up.</summary>
public sealed partial class UISubscriptionBundlePage : UIBundlePageBase
{
    /// <summary>The six that are sold, and the two former ones.</summary>
    private const int TierCount = 8;

    /// <summary>
    /// The first index is the tab, with 0 for weekly, and the second is the place of the pack in
    /// the row.
    /// </summary>
    private static readonly string[][] ProductsOfTabs =
    [
        [SubscriptionIDs.BronzeWeekly, SubscriptionIDs.SilverWeekly, SubscriptionIDs.GoldWeekly],
        [SubscriptionIDs.BronzeMonthly, SubscriptionIDs.SilverMonthly, SubscriptionIDs.GoldMonthly],
    ];

    public TabBar Tabs = null!;
    public List<UISubscriptionOfferPack> subscriptionOfferPacks = [];

    private Dictionary<string, Parameters.InAppProduct> _subsDictionary = [];
    private int _activeTab;

    protected override string TitleKey => "General/SUBSCRIPTIONS_TEXT";

    private static string Held => PlayerData.Client!.ActiveVipSubscription;

    /// <summary>
    /// If no product is found for the held id, everything can be bought. Otherwise only an upgrade
    /// of the held one can, so a holder of silver isn't offered bronze.
    /// </summary>
    public static bool CanPurchase(Parameters.InAppProduct product) =>
        Parameters.Current.FindProduct(Held) is not { } held || IAPSubscriptionData.IsSubscriptionUpgrade(held, product);

    public void SetContents(List<Parameters.InAppProduct> subscriptions)
    {
        if (subscriptions.Count != TierCount)
        {
            Logger.LogError($"There are {subscriptions.Count} tiers of subscriptions, not {TierCount}");
            SetPending();
        }

        // Keyed by id, so the order of the list doesn't matter, but a duplicate id throws.
        // Products that no tab names are stored and simply not shown.
        _subsDictionary = subscriptions.ToDictionary(product => product.ID);
        SetSubscriptions(_activeTab);
    }

    public void TabClick(int index)
    {
        // A click on the open tab does nothing. SetContents calls SetSubscriptions directly, so
        // new products appear even though the tab stays the same.
        if (index != _activeTab) SetSubscriptions(index);
    }

    public void SetSubscriptions(int activeTab)
    {
        _activeTab = activeTab;
        Tabs.Choose(activeTab);
        // Zip stops at the shorter side, so the number of packs must equal the number of ids in a
        // tab. An id that is missing from the dictionary throws.
        foreach (var (pack, id) in subscriptionOfferPacks.Zip(ProductsOfTabs[activeTab]))
            pack.SetContent(_subsDictionary[id], weeklyPrice: activeTab == 0, active: id == Held, CanPurchase(_subsDictionary[id]));
    }
}
