/*
 * Chooses the words on the shop's cards from a product and the player's present state. The
 * overloads take a shop item, a store product or a daily reward, and mostly test cases in order,
 * where the first match wins. Create wraps several of them in functions, so a card gets new words
 * when it is drawn again or updated by time. Nothing is stored here: the same product can give
 * another text once its booster starts, ends or pays.
 */
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    public abstract partial class GameCardData
    {
        public static string GetStatus(Parameters.InAppProduct product) =>
            Say(product.ID == Player.ActiveVipSubscription ? "Alliance/TAG_ACTIVE" : "General/INFOTEXT");

        /// <summary>Until the next daily notes.</summary>
        public static QelTimespan GetRewardTime(Booster? booster) => (booster as Booster.Notes)?.GetRemainingToTrickle() ?? QelTimespan.Zero;

        /// <summary>The notes that have come during play are paid at the next start.</summary>
        public static string GetInfoText(Booster? booster)
        {
            // No booster, or one that isn't Booster.Notes, gives zero time and so ends in the
            // restart text, just as notes gained offline do.
            var time = GetRewardTime(booster);
            if (Player.OfflineNotesGained > 0 || !time.IsPositive) return Say("General/IAP_CARD_RESTART_TO_CLAIM");

            // whole hours have no minutes either, and are more than a minute all the same
            var wait = time.MinutesUncapped == 0 ? Say("Utility/APPROX_TIME_MIN") : time.ToStringLocalizedReadableShortPartial();
            return Say("General/IAP_CARD_DAILY_NOTES_ACTIVE_PARAM_0", wait);
        }

        public static string GetDescription(Parameters.InAppProduct product, bool isOvertime)
        {
            // Tokens are described by the player level of the first seaport entry, so LevelInfos
            // must have one. This comes before the overtime test because tokens need their text
            // either way.
            if (product.Type == IAPType.Token) return Say("Shopping/TOKENS_FOR_PARAM_0", Parameters.Current.SeaportInfo.LevelInfos[0].UnlockPlayerLevel);
            if (!isOvertime) return "";

            // The arms with a guard must stand before the bare ones of the same type. With no
            // booster but 50 notes gained offline, HC skips its first arm, and GetInfoText then
            // asks for a restart instead of offering the product as new.
            var (days, booster) = (product.GetPurchaseDurationInterval().ToStringDays(), Player.FindBooster(product.ID));
            return product.Type switch
            {
                IAPType.Fuel when booster is null => Say("General/IAP_CARD_INFINITE_FUEL_INITIAL_PARAM_0", days),
                IAPType.Fuel => Say("General/IAP_CARD_INFINITE_FUEL_ACTIVE_TEXT"),
                IAPType.HC when booster is null && Player.OfflineNotesGained == 0 => Say("General/IAP_CARD_DAILY_NOTES_INITIAL_PARAM_0", days),
                IAPType.HC => GetInfoText(booster),
                _ => "",
            };
        }

        /// <summary>The text on the key of an item that renews.</summary>
        public static string GetText(ShopItem item)
        {
            // A tier that includes the item wins over the item's own booster, and the price is
            // left for an item that has neither.
            if (Player.GetsWithTier(item)) return Say("General/VIP_ACTIVE_WITH");
            // DoPurchaseHC tests the same flag: a booster with Reactivate set is cancelled by the
            // click, one without it is activated. The two must stay in step, or the key says the
            // opposite of what it does.
            if (Player.FindSubBooster(item.ID) is { } booster) return Say(booster.Reactivate ? "General/CANCEL_TEXT" : "General/ACTIVATE_TEXT");
            return Say("General/PRICE_PER_WEEK_PARAM_0", item.GetPrice(Player));
        }

        public static string GetPrimaryString(DailyRewardContainer.ShopReward item) => item.Reward is BoosterReward { Value: var booster }
            ? DescribePeriod(booster.Amount, booster.Timespan)
            : item.Reward.GetRewardValue(true);

        public static string GetPrimaryString(ShopItem item)
        {
            // The order matters: a single purchase shows its bare amount, a thing its value or the
            // inventory text, and a renewing item its endless sign. Only what is left is described
            // by a duration.
            if (item.PurchasedType == ShopItem.PurchaseType.Single) return Number(item.TargetValue);
            if (item.FindThing() is { } thing) return thing is ResourceItem resource ? Number(resource.Value) : Say("Shopping/FOR_INVENTORY");
            if (item.RepeatPurchase) return GetPeriod(item);

            // only drivers are counted; the other boosters run or don't
            return DescribePeriod(item.Custom == CustomType.ExtraDrivers ? item.TargetValue : 0, item.GetPurchaseDurationInterval());
        }

        /// <summary>For how long it is bought. What renews itself has no end.</summary>
        public static string GetPeriod(ShopItem item) =>
            item.RepeatPurchase ? "∞" : item.GetPurchaseDurationInterval().ToStringLocalizedReadableShortPartial();

        public static string GetValueSimple(DailyRewardContainer.ShopReward item) => (item.Reward as BoosterReward)?.GetRewardValueSingle() ?? "";

        /// <summary>
        /// Undefined makes SetupTooltip find nothing to explain, so a reward that is no booster
        /// gets no tooltip from it.
        /// </summary>
        public static CustomType GetCustomType(DailyRewardContainer.ShopReward item) =>
            (item.Reward as BoosterReward)?.Value.BoosterType ?? CustomType.Undefined;

        /// <summary>
        /// Null, not a function that returns zero, tells SetupTooltip that there is no booster.
        /// </summary>
        public static Func<QelTimespan>? GetTimespan(DailyRewardContainer.ShopReward item) =>
            item.Reward is BoosterReward booster ? () => booster.Value.Timespan : null;

        public static string GetDisabledText(ShopItem item)
        {
            var isAllowed = Parameters.Current.AllowPurchasing(item.ID);
            // Infinite fuel is named first, even for fuel that an ad pays.
            if (item.TargetType == ShopItem.Type.Fuel && Player.HasInfiniteFuel) return Say("General/SUBSCRIPTION_ACTIVE_TEXT");
            if (item.AdAsPrice)
            {
                // Extra drivers that are refused without a cooldown have reached their limit.
                // Refused during a cooldown, they show the waiting time from GetAdText instead.
                var isAtLimit = item.Custom == CustomType.ExtraDrivers && !isAllowed && !Player.IsAdProductOnCooldown(item.ID);
                return isAtLimit ? Say("General/LIMIT_REACHED_TEXT") : GetAdText(item.ID);
            }

            // A request subscription is named before the remaining time of a single booster. The
            // guard on the third arm covers both of its types; without a running booster they fall
            // to the last arm, which gives no reason while buying is allowed.
            return item.Custom switch
            {
                CustomType.InfiniteRequestGeneration when Player.HasRequestSubscription => Say("General/SUBSCRIPTION_ACTIVE_TEXT"),
                CustomType.ExtraDrivers => Say("General/LIMIT_REACHED_TEXT"),
                CustomType.BoostAllRoads or CustomType.InfiniteRequestGeneration when Player.FindBooster(item.ID) is { } booster =>
                    booster.GetRemaining().ToStringLocalizedReadableShortPartial(),
                _ => isAllowed ? "" : Say("General/PURCHASED_TEXT"),
            };
        }

        public static string GetDisabledText(Parameters.InAppProduct product)
        {
            // An overtime product counts down for as long as its booster is found. Without one it
            // gets the plain text below.
            if (product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime && Player.FindBooster(product.ID) is { } booster)
                return $"{Say("General/PURCHASED_TEXT")}\n{booster.GetRemaining().ToStringLocalizedReadableShortPartial()}\n";
            return Say(product.ProductType == StoreProductType.Subscription ? "General/IAP_CARD_ACTIVE_TEXT" : "General/PURCHASED_TEXT");
        }

        /// <summary>The time until the next present.</summary>
        public static string GetDisabledText() => Player.ShopRewards.TimeTillNextReward(Sandbox).ToStringLocalizedReadableShortPartial();

        /// <summary>The text on the key of an item that a video pays: how long until the next one, or the invitation.</summary>
        public static string GetAdText(string productID) => Player.IsAdProductOnCooldown(productID, out var wait)
            ? wait.ToStringLocalizedReadableShortPartial()
            : Say(Player.HasNoAdsSubscription ? "General/GET_NOW" : "General/WATCH_AD_TEXT");

        private static string GetPrimaryString(Parameters.InAppProduct item)
        {
            if (item.NotesAmount == 0) return "";
            var amount = Number(item.NotesAmount);
            // A doubled product of 500 notes shows 1000, followed by a smaller 500 struck through.
            return item.IsDoubled ? $"{Number(item.NotesAmount * 2)} <s><size=70%>{amount}</size></s>" : amount;
        }

        private static string DescribePeriod(int amount, QelTimespan period)
        {
            var duration = Say("Utility/TIME_FOR_WITH_PARAMS_0", period.ToStringLocalizedReadableShortPartial());
            // An amount below 1 leaves out the count and keeps the duration. GetPrimaryString
            // passes 0 for boosters other than drivers to get this.
            return LocalizationHelper.FormatPeriod(amount < 1 ? "" : Say("Utility/PLUS_VALUE_PARAMS_0", amount), duration);
        }
    }
}
