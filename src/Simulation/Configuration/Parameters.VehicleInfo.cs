/*
 * Describes the vehicle types, what they cost, when a player may have each level and what they can
 * carry. Prices add up the steps in LevelInfos through Sum, in notes for premium types and in
 * coins for the others. Unlocking combines the player's own level with the early unlocks recorded
 * in PlayerData.VehicleUnlocks under the vehicle's Type. Levels are counted from 1 in the methods
 * but from 0 in the list, so level n is LevelInfos[n - 1].
 */
using Newtonsoft.Json;
using Simulation.Localization;
using Simulation.Players;

namespace Simulation.Configuration;

public partial class Parameters
{
    public Dictionary<string, VehicleInfo> VehicleInfos = [];
    public float VehicleSellMultiplier;
    public float VehicleOutOfFuelSpeedFactor;

    /// <summary>The fill of the tank, 0 to 1, below which a vehicle may be refuelled.</summary>
    public float AllowRefuelAfter;

    public bool RefuelVehicleOnLevelUp;
    public List<GarageLevelInfo> GarageLevelInfos = [];
    public List<BrokenVehicleConfiguration> BrokenVehicleConfigurations = [];

    /// <summary>A type of lorry or bus.</summary>
    public class VehicleInfo
    {
        /// <summary>
        /// May name single cargo types, whole categories, or the special entries People and
        /// Universal. CanTransport reads it, and ParametersCheck reports other names.
        /// </summary>
        public List<string> CargoResources = [];
        public bool ExcludeFromShop;
        public bool IgnoreSpeedLimit;

        /// <summary>Bought with notes.</summary>
        public bool IsPremium;

        public List<VehicleLevelInfo> LevelInfos = [];
        /// <summary>
        /// Left out of the JSON, so reading the file doesn't fill it. Unlocks are stored and looked
        /// up under this name, so it must be set before SetUnlockLevel, GetUnlockedLevel or
        /// IsUnlocked is called.
        /// </summary>
        [JsonIgnore] public string Type = "";
        public int UnavailableAfterPlayerLevel;
        public List<string> Variants = [];

        public Price GetPrice() => GetPriceCumulative(1);

        /// <summary>The cost of a vehicle of the level, from the first level up.</summary>
        public Price GetPriceCumulative(int level) =>
            IsPremium ? Price.NewNotePrice(GetCostNotesCumulative(level)) : Price.NewCoinPrice(GetCostCoinsCumulative(level));

        public int GetCostCoinsCumulative(int level) => Sum(level, info => info.CostCoins);
        public int GetCostNotesCumulative(int level) => Sum(level, info => info.CostNotes);

        public void SetUnlockLevel(PlayerData player, int level) => Unlocks.Raise(player.VehicleUnlocks, Type, level);

        /// <summary>The level unlocked early, -1 when none was.</summary>
        public int GetUnlockedLevel(PlayerData player) => Unlocks.Get(player.VehicleUnlocks, Type);

        /// <summary>Notes for several levels that are unlocked together.</summary>
        public static int GetUnlockPrice(IEnumerable<VehicleLevelInfo> levels) =>
            (int)((1 - Current.VehicleOffer.MultiUnlockDiscount) * levels.Sum(level => level.UnlockHardCurrencyCost));

        /// <summary>
        /// Levels outside 1 to LevelInfos.Count are locked, and testing that first keeps the index
        /// in range. Otherwise either way suffices: if level 3 needs player level 20, a player at
        /// 12 has it once the early unlock has reached 3. An early unlock covers the lower levels
        /// too.
        /// </summary>
        public bool IsUnlocked(PlayerData player, int level) =>
            level > 0 && level <= LevelInfos.Count && (player.LevelInfo.Level >= LevelInfos[level - 1].UnlockPlayerLevel || GetUnlockedLevel(player) >= level);

        /// <summary>
        /// Decides in order: passengers, then an exact type or category, then Universal. The order
        /// matters because passengers must not fall through to Universal.
        /// </summary>
        public bool CanTransport(TransportableInfo transportable)
        {
            var takesPeople = CargoResources.Contains(HardCodedTransportableCategoryType.People);
            // Commoners ride only where People is listed, so a Universal lorry refuses them.
            if (transportable.Type == HardCodedTransportableType.Commoner) return takesPeople;
            if (CargoResources.Contains(transportable.Type) || CargoResources.Contains(transportable.Category)) return true;
            // Universal covers cargo that isn't listed, but not on a vehicle that also takes
            // people; such a vehicle carries only what it names.
            return !takesPeople && CargoResources.Contains(HardCodedTransportableCategoryType.Universal);
        }

        public string GetLocalizedName(string variant = "") => LocalizationHelper.GetLocalizedName(this, variant);
        public string GetLocalizedDescription(string variant = "") => LocalizationHelper.GetLocalizedDesc(this, variant);
        public string GetLocalizedCargoInfo(string variant = "") => LocalizationHelper.GetLocalizedGargoInfo(this, variant);

        /// <summary>
        /// Adds the first entries up to the level. With steps of 100, 50 and 80, level 2 costs 150
        /// and level 3 costs 230. Level 0 or less gives 0, and a level beyond the list throws.
        /// </summary>
        private int Sum(int level, Func<VehicleLevelInfo, int> cost)
        {
            var sum = 0;
            for (var i = 0; i < level; i++) sum += cost(LevelInfos[i]);
            return sum;
        }
    }

    public class VehicleLevelInfo : BaseAndLevelInfo<VehicleInfo, VehicleLevelInfo>
    {
        /// <summary>Units of the map per second, every second.</summary>
        public float Acceleration;

        /// <summary>
        /// The price of this step alone; GetCostCoinsCumulative adds the steps before it.
        /// </summary>
        public int CostCoins;
        public int CostNotes;
        public QelTimespan LoadUnload;
        public int MaxCargoCount;

        /// <summary>Seconds of driving.</summary>
        public int MaxFuel;

        /// <summary>Kilometres per hour.</summary>
        public int Speed;

        public int UnlockHardCurrencyCost;
        /// <summary>
        /// Reaching this player level opens the vehicle level without an early unlock.
        /// </summary>
        public int UnlockPlayerLevel;
    }

    public class GarageLevelInfo : LevelInfo<GarageLevelInfo>
    {
        public int Capacity;
        public int NoteCost;
    }

    /// <summary>A wreck that the player finds and may repair.</summary>
    public class BrokenVehicleConfiguration
    {
        public int LevelOfAppearance;
        public string Name = "";
        public Vector3 Position;

        /// <summary>Minutes.</summary>
        public int RepairDuration;

        public int RepairInstantCompletionNotesCost;
        public int RewardedVehicleAmount;
        public string RewardedVehicleType = "";
        public Vector3 Rotation;
        public int UpgradeHardCurrencyCost;
        /// <summary>
        /// Empty when the wreck has no upgrade; otherwise a key of VehicleInfos.
        /// </summary>
        public string UpgradeToVehicleType = "";
    }
}
