/*
 * Describes what the shop sells, how its pages are filled and which bundles and offers go with it.
 * Collections maps a page or prompt to ProductInfo entries, which hold only an ID and a label. The
 * ID leads to the product itself in InAppProducts, CurrencyShopItems or the coin and fuel
 * offerings, a link that ParametersCheck tests. The remaining settings are plain data for bundles,
 * segments, timed offers and the marks on new things.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>
    /// Key of a page in Collections. Renaming the text of such a key also means renaming it in the
    /// configuration, or the products there end up under a key that nobody asks for.
    /// </summary>
    public const string CollectionHC = "CollectionHC";
    public const string CollectionSC = "CollectionSC";
    public const string CollectionFuel = "CollectionFuel";
    public const string CollectionBooster = "CollectionBooster";
    public const string CollectionToken = "CollectionToken";
    public const string CollectionDriverPrompt = "CollectionDriverPrompt";
    public const string CollectionFuelPrompt = "CollectionFuelPrompt";
    /// <summary>
    /// Unlike the keys above, this and the next two are IDs of entries inside a collection. They
    /// are in no product list, so ParametersCheck adds them to the known IDs by hand; a further
    /// special entry must be added there too.
    /// </summary>
    public const string CollectionItemOfferwall = "offerwall";
    public const string CollectionItemDailyReward = "daily_reward";
    public const string CollectionItemFirstSpender = "first_spender";

    /// <summary>The products on each page and prompt of the shop. The seven that the game asks for always exist.</summary>
    public Dictionary<string, ProductCollection> Collections = new()
    {
        [CollectionHC] = new(),
        [CollectionSC] = new(),
        [CollectionFuel] = new(),
        [CollectionBooster] = new(),
        [CollectionToken] = new(),
        [CollectionDriverPrompt] = new(),
        [CollectionFuelPrompt] = new(),
    };

    public List<InAppProduct> InAppProducts = [];
    public List<PurchasedCurrencyConversion> CurrencyShopItems = [];
    public bool AllowExtendingOvertimePurchases;
    public List<IAPBundle> Bundles = [];
    public List<IAPBundle> SegmentedBundles = [];
    public List<ThemeBundle> ThemeBundles = [];
    public List<IAPBundle> StarterBundles = [];
    public int IAPSegmentedBundleOfferMinimumLevel;
    public QelTimespan IAPSegmentDescentTimespan;
    public List<TimespanProbability> IAPSegmentedBundleOfferDurations = [];
    public List<IAPSegmentInfo> IAPSegments = [];
    public bool ShowAvailableBundlePromptOnLevelUp;
    public bool ShowAvailableBundleOnSessionStart;
    public bool UseShowCooldown;
    public QelTimespan ShowBundleCooldown;
    public BonusReward FirstSpenderBonus = new();
    public List<OfferInfo> OfferInfos = [];
    public VehicleOfferInfo VehicleOffer = new();

    /// <summary>How long the marks on new things stay.</summary>
    public List<UIReminderInfo> ReminderInfos = [];

    public class ProductCollection
    {
        public string MostPopularID = "";
        public string MostValueID = "";
        public List<ProductInfo> Products = [];

        /// <summary>-1 for what it doesn't list.</summary>
        public int IndexOf(string id) => Products.FindIndex(product => product.ID == id);
    }

    public class ProductInfo
    {
        /// <summary>
        /// Must equal the ID of a product, currency item or offering, or one of the special
        /// entries; otherwise ParametersCheck reports it. IndexOf compares it exactly, case
        /// included, and returns the first match when an ID occurs twice.
        /// </summary>
        public string ID = "";

        /// <summary>The term of a promotional label; empty or "None" for none.</summary>
        public string? OfferKey;

        public int OfferValue;
    }

    public class IAPSegmentInfo
    {
        public decimal ID;
        public List<List<decimal>> Prices = [];
    }

    public class TimespanProbability
    {
        public decimal Probability;
        public QelTimespan Timespan;
    }

    public class OfferInfo
    {
        public QelTimespan Duration;
        public bool IsEnabled;
        public OfferType OfferType;
    }

    /// <summary>
    /// Written to JSON by name rather than by number, so members can be reordered, but renaming one
    /// breaks data that uses the old name.
    /// </summary>
    [JsonConverter(typeof(StringEnumConverter))]
    public enum OfferType { DoublePurchaseValue }

    /// <summary>
    /// Undefined comes first and is therefore the value of a field that nobody has set.
    /// </summary>
    [JsonConverter(typeof(StringEnumConverter))]
    public enum OfferState { Undefined, Started, NotAvailable, Ended }

    /// <summary>Vehicles at a lower price for a player who owns enough of an older type.</summary>
    public class VehicleOfferInfo
    {
        public int CountRequirement;

        /// <summary>The part of the price that is taken off.</summary>
        public float DiscountMultiplier;

        public int EnabledPlayerLevel;
        public bool IsEnabled;
        public int LevelFalloff;
        /// <summary>
        /// The part taken off when levels are unlocked together, used by
        /// VehicleInfo.GetUnlockPrice. With 0.25, levels that cost 10 and 20 notes come to 0.75 *
        /// 30 = 22.5, which the cast cuts to 22.
        /// </summary>
        public float MultiUnlockDiscount;
    }

    public class UIReminderInfo
    {
        public QelTimespan Duration;
        public bool IsEnabled;
        public UIReminderType UIReminderType;
    }

    [JsonConverter(typeof(StringEnumConverter))]
    public enum UIReminderType { NewTag, Glow }
}
