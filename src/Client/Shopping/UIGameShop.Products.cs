/*
 * Builds the cards for the shop and the build menu, and keeps them in one static list that the
 * tabs, the counts and the dialog share. GetShopProducts gathers four sources, filters them by the
 * player's benefits, sorts them and remembers those benefits. GetProductsOfType reads the kept
 * list and builds it only when there is none, so a changed benefit doesn't alter the cards by
 * itself. AreProductsOutdated reveals such a change, and the dialog's other methods use it to
 * decide on a refresh.
 */
using Client.Placement.Products;
using Client.Shopping.Cards;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

// Which cards there are. Each of them decides by itself whether its tab shows it.
public sealed partial class UIGameShop
{
    /// <summary>
    /// Their cards are made in this order, before sorting.
    /// </summary>
    private static readonly Parameters.DeveloperGift[] Gifts = [Parameters.DeveloperGift.February2023, Parameters.DeveloperGift.March2025];

    private static List<UIGameCard.GameCardData>? _products;
    /// <summary>
    /// The benefits at the last build, compared by value with the present ones.
    /// </summary>
    private static (string Tier, bool Fuel, bool Orders) _listedFor;

    /// <summary>A benefit that decides about the cards has begun or ended: who has lost his endless tank must find fuel again.</summary>
    private static bool AreProductsOutdated => PlayerData.Client is { } player && _listedFor != GetBenefits(player);

    /// <summary>Makes all cards anew.</summary>
    public static List<UIGameCard.GameCardData> GetShopProducts()
    {
        // Leaves the kept list and the remembered benefits untouched, so the next request tries
        // again once there is a player.
        if (PlayerData.Client is not { } player) return [];

        _listedFor = GetBenefits(player);
        var cards = GetStoreCards(player).Concat(GetGoods(player)).Concat(GetBuildCards()).Concat(GetPresents(player));
        // The sources are lazy and run only here. The sort is stable: cards that compare as equal
        // keep the order store, goods, build, presents.
        return _products = [.. cards.Order(ValueAndTypeComparer)];
    }

    public static List<UIGameCard.GameCardData> GetProductsOfType(CardType type) => (_products ?? GetShopProducts()).FindAll(card => card.Type == type);
    /// <summary>
    /// Cards come grouped in the order of the given types, and sorted only within each group.
    /// </summary>
    public static List<UIGameCard.GameCardData> GetProductsOfType(List<CardType> types) => [.. types.SelectMany(GetProductsOfType)];

    /// <summary>Whether the player's tier brings that booster anyway.</summary>
    public static bool CustomFilter(ShopItem item) =>
        item.Custom == CustomType.InfiniteRequestGeneration
        && Parameters.Current.FindProduct(PlayerData.Client!.ActiveVipSubscription) is { } tier && tier.Brings("UnlimitedRequests");

    /// <summary>
    /// The order must match the fields of _listedFor. A further benefit that decides about cards
    /// belongs in both, or its change goes unnoticed.
    /// </summary>
    private static (string, bool, bool) GetBenefits(PlayerData player) =>
        (player.ActiveVipSubscription, player.HasInfiniteFuel, player.HasInfiniteRequestGeneration);

    /// <summary>The player's own tier, the best one, and what is neither a subscription nor part of a bundle.</summary>
    private static IEnumerable<UIGameCard.GameCardData> GetStoreCards(PlayerData player)
    {
        return Parameters.Current.InAppProducts.Where(IsListed).Select(product => UIGameCard.GameCardData.Create(product));

        // The conditions are alternatives, and "and" binds tighter than "or": the player's own
        // tier is listed even if it is a subscription or a bundle, while any other bundle apart
        // from the monthly gold tier drops out.
        bool IsListed(Parameters.InAppProduct product) =>
            product.ID == player.ActiveVipSubscription
            || product.ID == SubscriptionIDs.GoldMonthly && !player.HoldsTier("goldmonth")
            || product.Type != IAPType.Bundle && product.ProductType != StoreProductType.Subscription;
    }

    private static IEnumerable<UIGameCard.GameCardData> GetGoods(PlayerData player)
    {
        var catalog = Parameters.Current;
        var needsFuel = !player.HasInfiniteFuel && !player.HoldsGoldTier;
        // Selects between the two request booster cases below, which are tried from the top. With
        // a tier, the booster shows only if FindSubBooster knows its ID; without one, it shows
        // while the benefit is lacking or if it renews.
        var hasTier = !string.IsNullOrEmpty(player.ActiveVipSubscription);
        return
        [
            .. needsFuel ? catalog.FuelOfferings.Select(UIGameCard.GameCardData.CreateFuelOffering) : [],
            .. catalog.CurrencyShopItems.Where(IsOfUse).Select(item => UIGameCard.GameCardData.Create(item)),
            .. catalog.CoinOfferings.Select(UIGameCard.GameCardData.CreateCoinOffering),
        ];

        // what renews stays, so that it can be cancelled
        bool IsOfUse(ShopItem item) => item switch
        {
            { TargetType: ShopItem.Type.Fuel } => needsFuel || item.RepeatPurchase,
            { Custom: CustomType.InfiniteRequestGeneration } when hasTier => player.FindSubBooster(item.ID) is not null,
            { Custom: CustomType.InfiniteRequestGeneration } => !player.HasInfiniteRequestGeneration || item.RepeatPurchase,
            { Custom: CustomType.IncreasedRequestRewards } => !player.HoldsGoldTier,
            _ => true,
        };
    }

    private static IEnumerable<UIGameCard.GameCardData> GetBuildCards() =>
    [
        .. BuildProduct.GetProducts().Select(product => UIGameCard.GameCardData.Create(product)),
        .. BuildProduct.GetDynamicProducts().Select(product => UIGameCard.GameCardData.Create(product)),
        .. BuildProduct.GetFacilityBuildProducts().Select(product => UIGameCard.GameCardData.Create(product)),
    ];

    /// <summary>
    /// The player and the catalog are read while the cards are being enumerated, not at the call.
    /// </summary>
    private static IEnumerable<UIGameCard.GameCardData> GetPresents(PlayerData player)
    {
        var catalog = Parameters.Current;
        if (!player.HasReceivedFirstSpenderBonusReward) yield return UIGameCard.GameCardData.Create(catalog.FirstSpenderBonus);
        if (DailyRewardContainer.ShopReward.GetCurrentProduct() is { } today) yield return UIGameCard.GameCardData.Create(today);
        // The first notes reward found here serves all gift cards, so without one there are none.
        // The presents above don't depend on it.
        if (catalog.dailyRewardsParameters.ShopRewards.Rewards.Find(entry => entry.Reward is NotesReward) is not { } notes) yield break;

        foreach (var gift in Gifts) yield return new DeveloperGiftCard(new(CardType.HC, Parameters.DeveloperGiftNotes[gift]), notes.Reward, gift);
    }
}
