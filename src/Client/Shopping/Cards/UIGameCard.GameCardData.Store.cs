/*
 * Makes the cards of products sold through the store and decides which of them show. Create fixes
 * the type, order and pictures once, but hands over texts, price and conditions as functions, so
 * that they follow the player's state whenever they are asked. Overtime products and subscriptions
 * are then marked special, and DescribeSubscription replaces some of their words and pictures.
 * IsOutranked works through IsVisible and hides the tiers below a former one that the player still
 * holds.
 */
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    // The cards of the store: packs of notes and subscriptions.
    public abstract partial class GameCardData
    {
        public static IAPCardData Create(Parameters.InAppProduct item)
        {
            var type = ConvertToType(item.Type);
            var collection = TypeToCollection(type);
            var isOvertime = item.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime;
            var card = new IAPCardData(item)
            {
                ProductID = item.ID,
                Type = type,
                PriceType = CardPrice.IAP,
                OrderValue = ShopItem.GetOrderIndex(collection, item.ID),
                IconSprite = item.GetIconSprite(),
                ValueSprite = ObjectParams.Current.GetResourceSprite(type),
                Offers = new(item, collection),
                Title = item.GetLocalizedName,
                Description = () => GetDescription(item, isOvertime),
                DisabledText = () => GetDisabledText(item),
                PrimaryValueText = () => GetPrimaryString(item),
                SetCostText = key => key.Text = item.IsRegularSubscription() ? GetStatus(item) : item.GetLocalizedPriceText(),
                IsProductActive = () => Player.FindBooster(item.ID) is not null,
                IsPurchaseable = () => Parameters.Current.AllowPurchasing(item.ID),
                IsVisible = () => item.IsVisible(collection) && Parameters.PurchaseConditionsMet(item) && !IsOutranked(item),
                CanPurchase = () => IAPShop.CanPurchaseIAP(Player, item),
            };
            // Set after the initializer because it reads the finished card. ComparePurchased ranks
            // special cards before the rest.
            card.IsSpecial = isOvertime || card.IsSubscription;
            if (isOvertime && item.Type == IAPType.HC) card.SecondaryValueText = () => Say("General/DAILY_VALUE_PARAM_0", item.TickNotesAmount);
            // Comes after the daily amount is set, so a VIP tier's list of rewards replaces that
            // text.
            if (card.IsSubscription) DescribeSubscription(card, item);
            return card;
        }

        private static void DescribeSubscription(IAPCardData card, Parameters.InAppProduct item)
        {
            var looks = ObjectParams.Current;
            if (ConvertToType(item.ContentType) == CustomType.ExtraDrivers)
            {
                // Without an icon for drivers, the picture that Create chose stays.
                card.ValueSprite = AssetManager.Instance.Graphic.GetIconFromCustomType(CustomType.ExtraDrivers) ?? card.ValueSprite;
                card.PrimaryValueText = () => Say("Utility/PLUS_VALUE_PARAMS_0", item.ContentAmount);
            }
            if (!item.IsVipTier) return;

            card.SecondaryValueText = () => IAPDataClasses.SubscriptionAndAmount.LocalizeListOfRewardsInCardShop(item.BundleSubscriptions);
            // Gold is tested first: an item that brings both profiles looks gold, and one that
            // brings neither looks bronze.
            card.BackgroundSprite = item.Brings("GoldProfile") ? looks.GoldCardBackgroundSprite
                : item.Brings("SilverProfile") ? looks.SilverCardBackgroundSprite
                : looks.BronzeCardBackgroundSprite;
        }

        /// <summary>The player holds one of the former tiers, and it is a better one.</summary>
        private static bool IsOutranked(Parameters.InAppProduct item)
        {
            if (!item.IsVipTier || item.Brings("GoldProfile")) return false;
            var held = Player.ActiveVipSubscription;
            // && binds before ||. While FormerGold is held, silver and bronze are hidden; while
            // FormerSilver is held, only bronze is. Gold has already returned false above.
            return held == SubscriptionIDs.FormerGold || held == SubscriptionIDs.FormerSilver && !item.Brings("SilverProfile");
        }
    }
}
