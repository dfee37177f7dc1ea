using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A product of the store.</summary>
    public class InAppProduct
    {
        /// <summary>What a subscription with several benefits consists of.</summary>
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

        public enum IAPPurchaseType { Single, Overtime }

        [JsonConverter(typeof(StringEnumConverter))]
        public enum IAPType { None, HC, Bundle, Fuel, SC, Boost, Token, EventTickets, DriverCount, GarageCapacity, FuelCapacity }
    }

    /// <summary>Met when the player has bought the product often enough.</summary>
    public class PurchaseRequirement
    {
        public int Count;
        public string ID = "";
    }

    public enum RequirementComparison { AllMet, AnyMet, NoneMet }
}
