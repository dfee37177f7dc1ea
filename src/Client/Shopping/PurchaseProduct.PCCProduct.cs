/*
 * Builds rows that are paid with notes, coins or a watched video, and sends their purchases. One
 * constructor takes a shop item, one a fuel offering, and the empty one leaves the filling to its
 * caller. A card asks ShowsPriceButton whether to offer PurchaseAction, and WaitsForAd whether a
 * closed row lacks just a video. Price and IsPurchaseable are delegates, so that availability
 * follows the player's state after the row is built.
 */
using Client.Services.Ads;
using Simulation;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Sounds;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

public partial class PurchaseProduct
{
    /// <summary>A product for notes, coins or an advertisement.</summary>
    public sealed class PCCProduct : PurchaseProduct
    {
        private const string Source = "ProductPanel";

        /// <summary>None for fuel offerings, and for products that the prompt puts together.</summary>
        public ShopItem? Product;

        /// <summary>
        /// The card hands it to its key only while ShowsPriceButton is true.
        /// </summary>
        public Action? PurchaseAction;
        public int LengthCount;
        public int TargetValue;
        public UIAudioTypes AdRewardClipName = UIAudioTypes.Notification;

        /// <summary>
        /// Until the caller sets them, IsPurchaseable answers false, and Price and PurchaseAction
        /// are null.
        /// </summary>
        public PCCProduct() { }

        /// <summary>Its price is asked anew each time, for it may grow.</summary>
        /// <param name="item">The item that it sells.</param>
        /// <param name="collectionKey">Gives the order.</param>
        /// <param name="action">In place of the item's own purchase.</param>
        public PCCProduct(ShopItem item, string collectionKey, Action? action = null)
        {
            SetTypes(item);
            Product = item;
            (ID, Title, Icon) = (item.ID, item.GetLocalizedName(), item.GetIconSprite());
            OrderIndex = ShopItem.GetOrderIndex(collectionKey, item.ID);
            (Length, LengthCount, TargetValue) = (item.Length, item.LengthCount, item.TargetValue);
            IsAdPurchase = item.AdAsPrice;
            HasTimer = item.PurchasedType == ShopItem.PurchaseType.Overtime;
            // A fuel item without a period is consumable, and its card shows the amount. The same
            // item with PurchasedType Overtime isn't, nor is an item of type Custom.
            IsConsumable = !HasTimer && item.TargetType != ShopItem.Type.Custom;
            AdRewardClipName = item.TargetType == ShopItem.Type.Fuel ? UIAudioTypes.GainFuel : UIAudioTypes.RequestAppear;
            Price = () => item.GetPrice(Player);
            IsPurchaseable = () => IsAllowed(item);
            ValueSprite = () => ObjectParams.Current.GetResourceSprite(item.TargetType, 0);
            // Has to stay behind SetTypes and the setting of Product: GetPurchaseAction reads Type
            // and Product at once. Target and ID are read later, on the tap.
            PurchaseAction = action ?? GetPurchaseAction();
        }

        /// <summary>Its price stays what it is now.</summary>
        public PCCProduct(Parameters.Offering fuelOffering, int orderNumber, Action action)
        {
            // Each offering needs an entry with the same ID in ObjectParams, for the result is
            // used without a check.
            var card = ObjectParams.Current.FuelOfferings.Find(look => look.ID == fuelOffering.ID)!;
            var cost = new SandboxEventProcessor(SandboxData.Client!).GetFuelPrice(fuelOffering);
            (ID, Title, Icon, OrderIndex) = (fuelOffering.ID, Texts.Translate(card.NameKey), card.IconSprite, orderNumber);
            (CurrencyType, IsConsumable, TargetValue) = (Currency.Coins, true, fuelOffering.CurrencyAmount);
            Price = () => cost;
            // With 30 of 50 units it can be bought, with 50 of 50 it can't. The card then shows
            // the coin price as the text of a disabled key.
            IsPurchaseable = static () => Player.Fuel < Player.FuelCapacity;
            ValueSprite = static () => ObjectParams.Current.GetResourceSprite(CardType.Fuel);
            PurchaseAction = action;
        }

        /// <summary>Whether its row shows the key. If not, it shows the plate that says why: never both, never neither.</summary>
        public bool ShowsPriceButton => Product switch
        {
            null or { AdAsPrice: true } => IsPurchaseable(),
            { RepeatPurchase: true } => !Player.HasHCSubscription(ID),
            _ => IsPurchaseable() && Product.CanPurchase(),
        };

        /// <summary>True while there is just no video: nothing else keeps the product from the player.</summary>
        public bool WaitsForAd =>
            IsAdPurchase && !Player.IsAdProductOnCooldown(ID) && !Player.HasNoAdsSubscription && !AdManager.IsRewardedAvailable(Placement);

        /// <summary>
        /// WaitsForAd and the purchase for a video both use this, so the video that a row waits for
        /// is the one that it plays.
        /// </summary>
        private RewardedPlacement Placement => Target switch
        {
            PurchaseTarget.drivers => RewardedPlacement.Driver,
            PurchaseTarget.request => RewardedPlacement.GetRequests,
            _ => RewardedPlacement.Fuel,
        };

        private CardType WaitingCards => Target == PurchaseTarget.drivers ? CardType.Boost : CardType.Fuel;

        /// <summary>
        /// Type decides first. An item that renews reaches the event for subscriptions only if
        /// SetTypes made it prepaid, so it needs PurchasedType Overtime and no AdAsPrice; as a
        /// single it would be bought once. Product has to be set before the call, unless Type is ad
        /// or single.
        /// </summary>
        public Action GetPurchaseAction() => Type switch
        {
            PurchaseType.ad => () => AdManager.Watch(Placement, TakeAdReward),
            PurchaseType.single => () => Buy(CardType.Fuel),
            _ when Product!.RepeatPurchase => () => SandboxData.Client!.SendEvent.PlayerProductPackTrySub(Product, false, WaitingCards, Source, null),
            _ => () => Buy(WaitingCards),
        };

        private static bool IsAllowed(ShopItem item)
        {
            var placement = item.TargetType == ShopItem.Type.Fuel ? RewardedPlacement.Fuel : RewardedPlacement.Driver;
            // Without a video at hand, an item for a video stays open just to holders of the
            // no-ads subscription. The catalog and the cooldown are still asked after this.
            if (item.AdAsPrice && !AdManager.IsRewardedAvailable(placement) && !Player.HasNoAdsSubscription) return false;
            return Parameters.Current.AllowPurchasing(item.ID) && !Player.IsAdProductOnCooldown(item.ID);
        }

        private void SetTypes(ShopItem item)
        {
            // The video is tested first: an item with both AdAsPrice and Overtime becomes ad, not
            // prepaid, though HasTimer is true for it.
            Type = item switch
            {
                { AdAsPrice: true } => PurchaseType.ad,
                { PurchasedType: ShopItem.PurchaseType.Overtime } => PurchaseType.prepaid,
                _ => PurchaseType.single,
            };
            // The type counts as well as Custom. A fuel item stays fuel even if its Custom is
            // InfiniteRequestGeneration, and drivers have to be of type Custom.
            Target = item switch
            {
                { TargetType: ShopItem.Type.Custom, Custom: CustomType.ExtraDrivers } => PurchaseTarget.drivers,
                { TargetType: not ShopItem.Type.Fuel, Custom: CustomType.InfiniteRequestGeneration } => PurchaseTarget.request,
                _ => PurchaseTarget.fuel,
            };
        }

        private void TakeAdReward()
        {
            // Recorded under ID, the key by which IsAllowed and WaitsForAd ask for the cooldown.
            // It ends AdCooldown after now.
            SandboxData.Client!.SendEvent.ApplyAdCooldown(new() { Type = ID, Timestamp = Timestamp.Now + Product!.AdCooldown });
            Presenters.Sounds.Play(AdRewardClipName);
            Buy(WaitingCards);
            Presenters.Shop.PromptChanged();
        }

        private void Buy(CardType waiting) => SandboxData.Client!.SendEvent.PlayerProductPackTryPurchase(Product!, false, waiting, Source, null);
    }
}
