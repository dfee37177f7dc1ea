using Simulation.Configuration;
using Simulation.Players;

namespace Client.Shopping;

/// <summary>What the shop's screens ask about products and about what the player holds.</summary>
public static class ProductTraits
{
    extension(Parameters.InAppProduct product)
    {
        /// <summary>Bronze, silver or gold: a subscription with several benefits.</summary>
        public bool IsVipTier => product.ContentType == "Multiple";

        public bool IsDoubled => product.DoublePurchaseValueAvailable && PlayerData.Client!.Offers.IsActive(Parameters.OfferType.DoublePurchaseValue);

        public bool Brings(string benefit) => product.BundleSubscriptions.Exists(content => content.Type == benefit);
    }

    extension(PlayerData player)
    {
        public bool HoldsGoldTier => player.HoldsTier("gold");

        /// <summary>The name of the player's tier has this in it.</summary>
        public bool HoldsTier(string word) => player.ActiveVipSubscription?.Contains(word, StringComparison.Ordinal) == true;
    }
}
