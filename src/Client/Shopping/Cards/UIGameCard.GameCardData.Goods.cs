/*
 * Makes cards for shop items, coin and fuel offerings, daily rewards and the first spender's
 * bonus. A shop item goes first to CreateForAd or CreateForPrice, which set the rules that depend
 * on the payment, and then gets the looks and texts common to both. Pictures and order are fixed
 * when a card is made, while costs, amounts and visibility are mostly functions that read the
 * player or the sandbox at each call.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Rewards;
using Simulation.Shopping;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    // The cards of what is sold for notes, coins or a video, and of presents.
    public abstract partial class GameCardData
    {
        /// <summary>
        /// Marks items that hand over a thing other than a resource, such as a building.
        /// </summary>
        private static readonly Sprite KeptSign = new(Part.SignName("OfficeBuilding", Tone.Teal));

        public static ShopCardData Create(ShopItem item)
        {
            var type = ConvertToType(item.TargetType);
            var collection = TypeToCollection(type);
            // Either maker returns a card that is only partly filled; the lines below add the
            // rest, visibility included.
            ShopCardData card = item.AdAsPrice ? CreateForAd(item, type) : CreateForPrice(item, type);
            // Comes into play only for an item without a thing: the value picture is then this
            // icon, or the type's resource sprite if there is none. A resource shows its reward's
            // icon, and other things the kept sign.
            var customIcon = type == CardType.Boost ? AssetManager.Instance.Graphic.GetIconFromCustomType(item.Custom) : null;

            (card.IconSprite, card.ValueSprite) = (item.GetIconSprite(), item.FindThing() switch
            {
                ResourceItem resource => resource.GetRewardContainer().Reward.GetIcon(),
                not null => KeptSign,
                _ => customIcon ?? ObjectParams.Current.GetResourceSprite(type),
            });
            (card.OrderValue, card.CustomType) = (ShopItem.GetOrderIndex(collection, item.ID), item.Custom);
            card.Title = item.GetLocalizedName;
            // Only a resource gets this line; a building or a booster keeps whatever description
            // the card has by default.
            if (item.FindThing() is ResourceItem) card.Description = static () => Say("Shopping/FOR_INVENTORY");
            card.About = () => LocalizationHelper.Describe(item.ObjectInfo?.NameKey ?? "");
            card.PrimaryValueText = () => GetPrimaryString(item);
            // A target value below 1 gives no text, so an item that grants no amount doesn't show
            // a 0.
            card.ValueSimple = () => item.TargetValue >= 1 ? Number(item.TargetValue) : "";
            card.TimespanFunc = item.GetPurchaseDurationInterval;
            card.DisabledText = () => GetDisabledText(item);
            // All three must hold. The last one concerns buildings alone: an item with another
            // thing, or with none, passes it.
            card.IsVisible = () => item.IsVisible(collection) && Parameters.PurchaseConditionsMet(item) && CouldBePlaced(item);
            return card;
        }

        /// <summary>
        /// Sells coins for notes. CurrencyAmount is the price here, and the coins come from the
        /// player's level at each call, so the same card promises a different amount once the level
        /// changes it.
        /// </summary>
        public static HCCardData CreateCoinOffering(Parameters.Offering offering)
        {
            // The offering's ID must have an entry in this list; without one, reading the icon
            // below throws.
            var look = ObjectParams.Current.CoinOfferings.Find(entry => entry.ID == offering.ID)!;
            return new()
            {
                CoinOffering = offering,
                ProductID = offering.ID,
                Type = CardType.SC,
                PriceType = CardPrice.HC,
                OrderValue = offering.ShopOrder,
                IconSprite = look.IconSprite,
                ValueSprite = ObjectParams.Current.GetResourceSprite(CardType.SC),
                Title = () => Texts.Translate(look.NameKey),
                About = () => LocalizationHelper.Describe(look.NameKey),
                PrimaryValueText = () => Number(offering.GetCoinsForLevel(Player.LevelInfo.Level)),
                ValueSimple = () => Number(offering.GetCoinsForLevel(Player.LevelInfo.Level)),
                Cost = () => offering.CurrencyAmount,
                CanPurchase = static () => true,
                IsPurchaseable = static () => true,
            };
        }

        /// <summary>
        /// Sells fuel for coins. CurrencyAmount is the fuel received here, not the price as with
        /// coins. The card can be bought only below capacity: at 29 of 30 it can, at 30 of 30 it
        /// can't, and then the price serves as the disabled text.
        /// </summary>
        public static HCCardData CreateFuelOffering(Parameters.Offering offering)
        {
            var look = ObjectParams.Current.FuelOfferings.Find(entry => entry.ID == offering.ID)!;
            return new()
            {
                FuelOffering = offering,
                ProductID = offering.ID,
                Type = CardType.Fuel,
                PriceType = CardPrice.SC,
                OrderValue = offering.ShopOrder,
                IconSprite = look.IconSprite,
                ValueSprite = ObjectParams.Current.GetResourceSprite(CardType.Fuel),
                Title = () => Texts.Translate(look.NameKey),
                About = () => LocalizationHelper.Describe(look.NameKey),
                PrimaryValueText = () => Number(offering.CurrencyAmount),
                ValueSimple = () => Number(offering.CurrencyAmount),
                Cost = GetCost,
                DisabledText = () => Number(GetCost()),
                CanPurchase = static () => true,
                IsPurchaseable = static () => Player.Fuel < Player.FuelCapacity,
            };

            // Works the price out anew from the current sandbox at each call, so the live key and
            // the disabled one show the same figure.
            int GetCost() => new SandboxEventProcessor(Sandbox).GetFuelPrice(offering);
        }

        /// <summary>
        /// One question, whether the reward can be claimed, answers for purchase, visibility and
        /// count alike. A claimed reward therefore leaves the shop instead of staying as a disabled
        /// card.
        /// </summary>
        public static RewardCard Create(DailyRewardContainer.ShopReward item) => new()
        {
            ProductID = item.Get_TEMP_STEP_ID(),
            Type = item.GetCardType(),
            OrderValue = ShopItem.GetOrderIndex(TypeToCollection(item.GetCardType()), Parameters.CollectionItemDailyReward),
            IconSprite = item.Reward.GetImage(),
            ValueSprite = item.Reward.GetIcon(),
            IsSpecial = item.Reward is BoosterReward,
            CustomType = GetCustomType(item),
            TimespanFunc = GetTimespan(item),
            Title = item.GetName,
            DisabledText = GetDisabledText,
            ValueSimple = () => GetValueSimple(item),
            PrimaryValueText = () => GetPrimaryString(item),
            IsPurchaseable = () => item.CanBeClaimed,
            IsVisible = () => item.CanBeClaimed,
            CountFunc = () => item.CanBeClaimed ? 1 : 0,
        };

        /// <summary>
        /// Announces the bonus and sets neither cost nor purchase rules. It shows until the player
        /// has received the bonus, and only while the bonus is enabled.
        /// </summary>
        public static InfoCard Create(Parameters.BonusReward bonus) => new(bonus)
        {
            Type = CardType.HC,
            OrderValue = ShopItem.GetOrderIndex(Parameters.CollectionHC, Parameters.CollectionItemFirstSpender),
            IconSprite = bonus.RewardContainer.Reward.GetImage(),
            IsSpecial = true,
            Title = bonus.GetTitle,
            Description = bonus.GetDescription,
            IsVisible = static () => !Player.HasReceivedFirstSpenderBonusReward && Parameters.Current.FirstSpenderBonus.IsEnabled,
        };

        /// <summary>A building that the company can't have yet would only lie in the inventory.</summary>
        private static bool CouldBePlaced(ShopItem item) => item.FindThing() is not BuildingItem building || building.CanBePlaced(Sandbox);

        /// <summary>
        /// The cooldown blocks both checks, but endless fuel blocks only CanPurchase, and only for
        /// fuel. A fuel item off cooldown thus stays purchaseable by the first check while the
        /// second says no; a driver item isn't affected.
        /// </summary>
        private static AdCardData CreateForAd(ShopItem item, CardType type) => new(item)
        {
            ProductID = item.ID,
            Type = type,
            IsProductActive = () => Player.FindBooster(item.ID) is not null,
            IsPurchaseable = () => Parameters.Current.AllowPurchasing(item.ID) && !Player.IsAdProductOnCooldown(item.ID),
            CanPurchase = () => !(type == CardType.Fuel && Player.HasInfiniteFuel) && !Player.IsAdProductOnCooldown(item.ID),
        };

        /// <summary>
        /// An item that repeats is sought by FindSubBooster and others by FindBooster, so the
        /// choice decides whether the card counts as active. Only a repeating item gets a cost text
        /// of its own; for the others it is empty, and the number from Cost, asked for this player,
        /// remains.
        /// </summary>
        private static HCCardData CreateForPrice(ShopItem item, CardType type) => new()
        {
            Item = item,
            ProductID = item.ID,
            Type = type,
            PriceType = ConvertToPrice(item.Price.Currency.Value),
            IsProductActive = () => (item.RepeatPurchase ? Player.FindSubBooster(item.ID) : Player.FindBooster(item.ID)) is not null,
            Cost = () => item.GetPrice(Player),
            CostText = () => item.RepeatPurchase ? GetText(item) : "",
            CanPurchase = item.CanPurchase,
            IsPurchaseable = () => Parameters.Current.AllowPurchasing(item.ID),
        };
    }
}
