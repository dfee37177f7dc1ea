using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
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
