/*
 * Holds the settings for warehouses, bus stops, gas stations, alliance offices and placeable
 * buildings. All but the last have lists of level records, and the first three also have separate
 * lists for how many a player may own. Values worked out from others are computed at each read and
 * stay out of the JSON. A warehouse's Category and Production are not in the JSON either, so they
 * must be filled in after loading.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Configuration;

public partial class Parameters
{
    public Dictionary<WarehouseCategory, WarehouseInfo> WarehouseInfos = [];
    /// <summary>
    /// Like the other sell multipliers, it stays at one half when the data gives no value, whereas
    /// the plain numbers here fall to 0.
    /// </summary>
    public float WarehouseSellMultiplier = 0.5f;
    public List<BusStopLevelInfo> BusStopLevelInfos = [];
    public float BusStopSellMultiplier = 0.5f;
    public List<BuildingLimitLevelInfo> BusStopUnlockLimitLevelInfos = [];
    public List<GasStationLevelInfo> GasStationLevelInfos = [];
    public float GasStationSellMultiplier = 0.5f;
    public List<BuildingLimitLevelInfo> GasStationUnlockLimitLevelInfos = [];

    /// <summary>The first level's player level also opens the alliances.</summary>
    public List<AllianceOfficeLevelInfo> AllianceOfficeLevelInfos = [];

    public bool AllowBuildingRemoval;
    public Dictionary<string, PlaceableBuildingInfo> PlaceableBuildingInfos = [];
    public int PlaceableBuildingMaxCount;
    public List<List<int>> BuildingsPerLevel = [];

    [JsonConverter(typeof(StringEnumConverter))]
    public enum WarehouseCategory { None, Retail, Industrial, ColdStorage }

    public class WarehouseInfo
    {
        /// <summary>
        /// The JSON gives the category only as the key in WarehouseInfos; until code sets this
        /// field it is None.
        /// </summary>
        [JsonIgnore] public WarehouseCategory Category;

        /// <summary>The cargo records that <see cref="Products"/> names.</summary>
        [JsonIgnore] public List<TransportableInfo> Production = [];

        /// <summary>
        /// Names only; after a change here, Production no longer matches until it is filled again.
        /// </summary>
        public List<string> Products = [];
        public List<WarehouseLevelInfo> LevelInfos = [];
        public List<BuildingBaseAndLimitLevelInfo> UnlockLimitLevelInfos = [];
    }

    public class WarehouseLevelInfo : BaseAndLevelInfo<WarehouseInfo, WarehouseLevelInfo>
    {
        public int ConcurrentTransportables;
        public int Cost;
        public int MoveCost;
        public int StorageLimit;
        public int UnlockHardCurrencyCost;
        public int UnlockPlayerLevel;
        public QelTimespan WarehouseLoadUnload;
    }

    /// <summary>How many buildings of a kind a player may own.</summary>
    public class BuildingLimitLevelInfo : LevelInfo<BuildingLimitLevelInfo>
    {
        public int BuildingLimit;
        public int UnlockHardCurrencyCost;
        public int UnlockPlayerLevel;
        public bool UnlockWithHardCurrencyOnly;
        public bool UnlockWithProgressionOnly;
    }

    /// <summary>
    /// Wraps the limit record instead of repeating its fields, because warehouse limits are kept
    /// per category and name WarehouseInfo as their base. Bus stops and gas stations use
    /// BuildingLimitLevelInfo directly.
    /// </summary>
    public class BuildingBaseAndLimitLevelInfo : BaseAndLevelInfo<WarehouseInfo, BuildingBaseAndLimitLevelInfo>
    {
        public BuildingLimitLevelInfo BuildingLimitLevelInfo = new();
    }

    public class BusStopLevelInfo : LevelInfo<BusStopLevelInfo>
    {
        public int Cost;
        public int MoveCost;
        public int PassengerCap;

        /// <summary>Passengers per second.</summary>
        public float PassengerProductionRate;

        public int UnlockHardCurrencyCost;
        public int UnlockPlayerLevel;

        /// <summary>
        /// A rate of 0.5 per second reads as 30 here.
        /// </summary>
        [JsonIgnore] public float PassengerProductionRateInMinutes => PassengerProductionRate * 60;
    }

    /// <summary>
    /// Mind the units: fuel is made per hour, while a bus stop's passengers are counted per second.
    /// </summary>
    public class GasStationLevelInfo : LevelInfo<GasStationLevelInfo>
    {
        public int Cost;

        /// <summary>Per hour.</summary>
        public int FuelGeneration;

        public int FuelStorage;
        public int MoveCost;
        /// <summary>
        /// Range divides this by RoadLengthScale, which must not be 0: 50 km at a scale of 10 gives
        /// 5 map units.
        /// </summary>
        public int RangeKm;
        public int UnlockHardCurrencyCost;
        public int UnlockPlayerLevel;

        /// <summary>The range in units of the map.</summary>
        [JsonIgnore] public float Range => RangeKm / Current.RoadLengthScale;
    }

    public class AllianceOfficeLevelInfo : LevelInfo<AllianceOfficeLevelInfo>
    {
        public int BuildCost;
        public int LoadingSpeed;
        public int MoveCost;
        public int PlatformCount;
        public int UnlockPlayerLevel;
    }

    /// <summary>
    /// It has no converter of its own, so unless the serializer's settings say otherwise it is
    /// written as a number; a new member belongs at the end to keep stored numbers valid.
    /// </summary>
    public enum PlaceableBuildingCategory { Cosmetic, Residential }

    public class PlaceableBuildingInfo
    {
        public string Type = "";
        public bool IsPurchasable;
        public PlaceableBuildingCategory Category;
        public int Cost;
        public int MovingCost;
        public int Weight;
    }
}
