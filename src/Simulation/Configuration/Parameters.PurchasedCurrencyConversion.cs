using Engine.Pictures;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>An item of the shop that costs game currency or an advertisement.</summary>
    public class PurchasedCurrencyConversion
    {
        public bool AdAsPrice;
        public QelTimespan AdCooldown;

        /// <summary>The inventory item that the player gets instead of a running booster.</summary>
        public string CatalogHashID = "";

        /// <summary>The booster that an item with the target <see cref="Type.Custom"/> brings.</summary>
        public CustomType Custom;

        /// <summary>The more such boosters the player has, the dearer the next one.</summary>
        public bool HasProgressivePricing;

        public string ID = "";
        public OvertimeHelpers.LengthInterval Length;
        public int LengthCount;
        public Price Price;
        public List<Price> ProgressivePrices = [];
        public PurchaseType PurchasedType;
        public List<PurchaseRequirement> RequiredPurchases = [];
        public RequirementComparison RequirementComparison;
        public bool StartStampOnPurchase;
        public Type TargetType;
        public int TargetValue;
        public bool RepeatPurchase;

        /// <summary>Its card.</summary>
        [JsonIgnore] public ObjectParams.ShopCardInfo? ObjectInfo => ObjectParams.Current.CurrencyConversionCardInfos.Find(look => look.ID == ID);

        [JsonIgnore] public bool BringsItem => !string.IsNullOrEmpty(CatalogHashID) && !Current.IsCatalogHashEmpty(CatalogHashID);

        /// <summary>The thing that it brings into the inventory; none for a booster, or for coins and fuel.</summary>
        public InventoryEntity? FindThing() => BringsItem ? Current.GetInventoryItemByHash(CatalogHashID)?.InnerType : null;

        /// <summary>The place in a collection. What it doesn't list comes first, what has no collection last.</summary>
        public static int GetOrderIndex(string collectionKey, string id)
        {
            var index = Current.Collections.GetValueOrDefault(collectionKey)?.IndexOf(id) ?? int.MaxValue;
            if (index < 0) Logger.Log($"{id} not found in {collectionKey}");
            return index;
        }

        /// <summary>Whether it would be of any use to the player at this end.</summary>
        public bool CanPurchase()
        {
            var player = PlayerData.Client!;
            if (Custom == CustomType.InfiniteRequestGeneration) return !player.HasInfiniteRequestGeneration;
            if (TargetType == Type.Fuel) return !player.ActiveVipSubscription.Contains("gold", StringComparison.Ordinal) && !player.HasInfiniteFuel;
            return !player.Boosters.Exists(proxy => proxy.Booster is { AllowSimultaneous: false } booster && booster.IsOfType(Custom));
        }

        /// <summary>Also where there is no such collection.</summary>
        public bool IsVisible(string collectionKey) => !Current.Collections.TryGetValue(collectionKey, out var collection) || collection.IndexOf(ID) >= 0;

        public string GetLocalizedName() => ObjectInfo is { } look ? Texts.Translate(look.NameKey) : "";
        public Sprite? GetIconSprite() => ObjectInfo?.IconSprite;

        /// <summary>The figure on its key.</summary>
        public int GetPrice(PlayerData player) =>
            !HasProgressivePricing && Custom == CustomType.BoostAllRoads ? Current.RoadSpeedBoosterNotesPriceAll : GetProgressivePrice(player).Units;

        /// <summary>The player's price for the next one.</summary>
        public Price GetProgressivePrice(PlayerData player) => HasProgressivePricing
            ? ProgressivePrices[Math.Min(player.Boosters.Count(proxy => proxy.Booster?.ID == ID), ProgressivePrices.Count - 1)]
            : Price;

        public QelTimespan GetPurchaseDurationInterval() => GetInterval(Timestamp.Now);
        public QelTimespan GetInterval(Timestamp from) => OvertimeHelpers.GetInterval(Length, from.ToDateTimeUTC(), LengthCount);

        public enum PurchaseType { Single, Overtime }

        public enum Type { SC, Fuel, Custom }

        [JsonConverter(typeof(StringEnumConverter))]
        public enum CustomType { Undefined, ExtraDrivers, InfiniteRequestGeneration, IncreasedRequestRewards, BoostAllRoads, BoostNotes, InfinityFuel }

        /// <summary>Names of items that bring boosters.</summary>
        public enum IapBoostersKey { ExtraDrivers, ExtraDriversLong, InfiniteRequestGeneration, IncreasedRequestRewards, IncreasedRequestRewards12h, BoostAllRoads }

        public class PriceInfo
        {
            public bool IsDiscount;
            public int Value;
        }
    }
}
