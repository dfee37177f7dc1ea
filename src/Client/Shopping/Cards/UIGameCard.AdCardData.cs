/*
 * Runs a shop item that is paid for by watching a video. A tap on the card or its key leads to
 * DoPurchaseAd, which starts the video and passes TakeReward on as the callback; that sends the
 * cooldown and then the purchase itself.
 */
using Client.Services.Ads;
using Client.Sounds;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Sounds;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>An item of the shop that a video pays for.</summary>
    public sealed class AdCardData(ShopItem item) : ShopCardData
    {
        public RewardedPlacement AdPlacement => Type == CardType.Fuel ? RewardedPlacement.Fuel : RewardedPlacement.Driver;

        /// <summary>
        /// A subscriber passes even when no video is available, so the key doesn't spin for them.
        /// </summary>
        private bool CanWatch => Player.HasNoAdsSubscription || AdManager.IsRewardedAvailable(AdPlacement);

        public void DoPurchaseAd()
        {
            // Asked again at the tap, because the cooldown or the supply of videos may have
            // changed since the key was drawn.
            if (IsPurchaseable() && CanWatch) AdManager.Watch(AdPlacement, TakeReward);
        }

        /// <summary>Its key spins while there is no video to watch.</summary>
        public void UpdateAdButton(UILoopListItemCard element) => element.ShowAdButton(DoPurchaseAd, GetAdText(ProductID), CanWatch);

        protected override void OfferOn(UILoopListItemCard element)
        {
            element.OnTapCard = DoPurchaseAd;
            UpdateAdButton(element);
        }

        private void TakeReward()
        {
            // The timestamp sent is the end of the wait: now plus the item's cooldown.
            Sandbox.SendEvent.ApplyAdCooldown(new() { Type = ProductID, Timestamp = Timestamp.Now + item.AdCooldown });
            UIGameShop.Current?.RefreshVisible();
            AudioManager.Current?.PlayOneShot(Type == CardType.Fuel ? UIAudioTypes.GainFuel : UIAudioTypes.Notification);
            Sandbox.SendEvent.PlayerProductPackTryPurchase(item, false, Type, PurchaseSource, Card.ActivateParticles);
        }
    }
}
