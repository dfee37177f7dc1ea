/*
 * Describes a store product: what it contains, how long it lasts, what must be bought first and
 * how its card reads. Labels and highlights depend on the collection in which the product is
 * shown, so those methods take a collection key. Names and icons come from the card with the same
 * ID in ObjectParams. Prices are worked out by Store for PlayerData.Client, so the price texts
 * need a client player.
 */
using Engine.Interface;
using Engine.Pictures;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A product of the store.</summary>
    public class InAppProduct
    {
        /// <summary>The parts of a subscription with several benefits.</summary>
        public List<IAPDataClasses.SubscriptionAndAmount> BundleSubscriptions = [];

        public string CatalogHashID = "";
        public int ContentAmount;
        public string ContentType = "";
        public bool DoublePurchaseValueAvailable;
        public string ID = "";
        public OvertimeHelpers.LengthInterval Length;
        public int NotesAmount;
        public StoreProductType ProductType;
        public IAPPurchaseType PurchaseType;
        public decimal ReferencePriceEUR;
        public List<PurchaseRequirement> RequiredPurchases = [];
        public RequirementComparison RequirementComparison;

        /// <summary>Periods count from the purchase instead of from the last midnight.</summary>
        public bool StartStampOnPurchase;

        /// <summary>How often a product bought over time pays notes.</summary>
        public OvertimeHelpers.LengthInterval TickLength;

        public int TickNotesAmount;
        public IAPType Type;

        /// <summary>Its card.</summary>
        [JsonIgnore] public ObjectParams.IAPCardInfo? ObjectInfo => ObjectParams.Current.IAPCardInfos.Find(look => look.ID == ID);

        /// <summary>
        /// An unknown collection gives null, and null &gt;= 0 is false, so the product simply
        /// counts as not visible there.
        /// </summary>
        public bool IsVisible(string collectionKey) => Current.Collections.GetValueOrDefault(collectionKey)?.IndexOf(ID) >= 0;
        public bool IsMostPopular(string collectionKey) => Current.Collections.GetValueOrDefault(collectionKey)?.MostPopularID == ID;
        public bool IsMostValue(string collectionKey) => Current.Collections.GetValueOrDefault(collectionKey)?.MostValueID == ID;
        public bool IsRegularSubscription() => SubscriptionIDs.Regular.Contains(ID);

        /// <summary>Whether it has a promotional label in the collection.</summary>
        public bool HasOfferInfo(string collectionKey, out string text)
        {
            // Unlike the three checks above, this indexes directly and throws for an unknown
            // collection. A product that the collection lacks gives null and so no label.
            var entry = Current.Collections[collectionKey].Products.Find(product => product.ID == ID);
            var hasLabel = entry?.OfferKey is not (null or "" or "None");
            // The label test has already ruled out a null entry and a null key, so the two ! marks
            // hold.
            text = hasLabel ? Texts.Format(entry!.OfferKey!, entry.OfferValue) : "";
            return hasLabel;
        }

        /// <summary>The gold card stands for all tiers until the player holds gold.</summary>
        public string GetLocalizedName()
        {
            // Without a client player the comparison with true gives false, which counts as not
            // holding gold. The match is case-sensitive.
            var holdsGold = PlayerData.Client?.ActiveVipSubscription.Contains("gold", StringComparison.Ordinal) == true;
            // The or belongs to the pattern, so !holdsGold applies to the weekly and the monthly
            // product alike.
            if (ID is SubscriptionIDs.GoldWeekly or SubscriptionIDs.GoldMonthly && !holdsGold) return LocalizedTerms.General.VIP;
            if (ObjectInfo is { } look) return Texts.Translate(look.NameKey);

            // A missing card is logged and gives an empty name, so a gap in the catalog doesn't
            // stop the display.
            Logger.LogError($"Not found object translation {ID}");
            return "";
        }

        public Sprite? GetIconSprite()
        {
            // Only reports the gap; the return below still gives null, which the caller has to
            // handle.
            if (ObjectInfo is null) Logger.LogError($"Failed to get icon sprite for {ID}: it has no card");
            return ObjectInfo?.IconSprite;
        }

        /// <summary>The price for the player at this end, with the sign of coins.</summary>
        public string GetLocalizedPrice() => LocalizationHelper.GetPriceWithIcon(Price.NewCoinPrice(Store.GetPrice(PlayerData.Client!, this)));

        /// <summary>The same, with the period of a subscription.</summary>
        public string GetLocalizedPriceText()
        {
            if (ProductType != StoreProductType.Subscription) return GetLocalizedPrice();
            var isMonthly = Length == OvertimeHelpers.LengthInterval.Month;
            // Any length other than a month is worded as a price per week.
            return string.Format(isMonthly ? LocalizedTerms.General.MONTLY_COST_PARAM_0 : LocalizedTerms.General.PRICE_PER_WEEK_PARAM_0, GetLocalizedPrice());
        }

        public void SetLocalizedPriceText(Label textField) => textField.Text = GetLocalizedPriceText();

        public QelTimespan GetPurchaseDurationInterval() => GetInterval(Timestamp.Now);
        /// <summary>
        /// Reckoned from a start date, because a calendar month has no fixed length: 28 to 31 days.
        /// </summary>
        public QelTimespan GetInterval(Timestamp from) => OvertimeHelpers.GetInterval(Length, from.ToDateTimeUTC(), 1);

        public enum IAPPurchaseType { Single, Overtime }

        /// <summary>
        /// Stored by name in JSON, so the names have to stay as the data spells them.
        /// </summary>
        [JsonConverter(typeof(StringEnumConverter))]
        public enum IAPType { None, HC, Bundle, Fuel, SC, Boost, Token, EventTickets, DriverCount, GarageCapacity, FuelCapacity }
    }

    /// <summary>Met when the player has bought the product often enough.</summary>
    public class PurchaseRequirement
    {
        public int Count;
        public string ID = "";
    }

    /// <summary>
    /// Shared by products, for their required purchases, and by the requirement groups of bundles.
    /// A new member needs an arm in RequirementGroup.IsMet, or it passes there unchecked.
    /// </summary>
    public enum RequirementComparison { AllMet, AnyMet, NoneMet }
}
