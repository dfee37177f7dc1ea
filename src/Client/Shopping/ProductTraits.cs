using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

/// <summary>The facts that the shop's screens ask about products and about the player's own things.</summary>
public static class ProductTraits
{
    extension(Parameters.InAppProduct product)
    {
        /// <summary>Bronze, silver or gold: a subscription with several benefits.</summary>
        public bool IsVipTier => product.ContentType == "Multiple";

        public bool IsDoubled => product.DoublePurchaseValueAvailable && PlayerData.Client!.Offers.IsActive(Parameters.OfferType.DoublePurchaseValue);

        /// <summary>Also for gold, whose card in the shop is named after all tiers.</summary>
        public string GetOwnName() => product.ObjectInfo is { } look ? Texts.Translate(look.NameKey) : product.GetLocalizedName();

        public bool Brings(string benefit) => product.BundleSubscriptions.Exists(content => content.Type == benefit);

        /// <summary>Drivers add up, so no other ones are the same.</summary>
        public bool BringsSameAs(SubBooster booster) => booster switch
        {
            SubBooster.SubFuel => product.Brings("InfiniteFuel"),
            SubBooster.SubRequest => product.Brings("UnlimitedRequests"),
            _ => false,
        };
    }

    extension(PlayerData player)
    {
        public bool HoldsGoldTier => player.HoldsTier("gold");

        /// <summary>The player's tier brings what this would renew. One that he pays already is still his to cancel.</summary>
        public bool GetsWithTier(ShopItem item) => item.RepeatPurchase && player.FindSubBooster(item.ID) is not { Reactivate: true } && item switch
        {
            { TargetType: ShopItem.Type.Fuel } => player.HoldsGoldTier,
            { Custom: ShopItem.CustomType.InfiniteRequestGeneration } => player.HasRequestSubscription,
            _ => false,
        };

        /// <summary>The name of the player's tier has this in it.</summary>
        public bool HoldsTier(string word) => player.ActiveVipSubscription.Contains(word, StringComparison.Ordinal);
    }
}
