/*
 * Balance values for facilities: their kinds, upgrade levels, spawning, storage, boosters and
 * prices. Farms and mines share one upgrade table and factories have another, so a facility's
 * category has to be converted before its levels can be looked up.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Configuration;

public partial class Parameters
{
    public Dictionary<string, FacilityInfo> FacilityInfos = [];

    /// <summary>Upgrade levels, the first one first.</summary>
    public Dictionary<FacilityUpgradeCategory, List<FacilityUpgradeLevelInfo>> FacilityUpgradeLevelInfos = [];

    public List<string> FacilityTiers = [];
    public List<FacilitySpawnRule> FacilitySpawningRules = [];

    /// <summary>Sets of supply chains, each a list of facility types; a new world picks one set.</summary>
    public List<List<List<string>>> ChainFacilities = [];

    public QelTimespan FacilityLoadUnload;
    public int FacilityLoadUnloadPlatforms;
    public int FacilityStorageLimit;
    public float FacilitySpreadingValue;
    public int ParkingLotSlots;
    public int FacilityNoteMoveCost;
    public int FacilitySupplyBoosterPriceMultiplierShort;
    public int FacilitySupplyBoosterPriceMultiplierMedium;
    public int FacilitySupplyBoosterPriceMultiplierLong;
    public QelTimespan FacilitySupplyBoosterDurationShort;
    public QelTimespan FacilitySupplyBoosterDurationMedium;
    public QelTimespan FacilitySupplyBoosterDurationLong;
    public float FacilityRequestInstantCompleteCostMultiplier;
    public bool FacilityMovable;
    public int FacilityUpgradeAvailableLevel;

    /// <summary>How many player levels earlier the upgrade button shows, still locked.</summary>
    public int FacilityUpgradeVisibleOffset;

    /// <summary>
    /// A fixed factor that changes nothing when multiplied, and that JSON neither sets nor stores.
    /// </summary>
    [JsonIgnore] public float FacilityLoadMultiplier => 1;

    public static FacilityUpgradeCategory FacilityCategoryToFacilityUpgradeCategory(FacilityCategory category)
    {
        switch (category)
        {
            case FacilityCategory.Factory: return FacilityUpgradeCategory.Factory;
            case FacilityCategory.Farm or FacilityCategory.Mine: return FacilityUpgradeCategory.FarmOrMine;
            // None and undefined values end here. They are logged and then treated as a factory,
            // so the caller still gets a key for the upgrade table.
            default:
                LogErrorNoTrace("Unhandled conversion from", category);
                return FacilityUpgradeCategory.Factory;
        }
    }

    /// <summary>
    /// Written to JSON by name, so renaming a member breaks existing data, while reordering
    /// doesn't.
    /// </summary>
    [JsonConverter(typeof(StringEnumConverter))]
    public enum FacilityCategory { None, Factory, Farm, Mine }

    public enum FacilityUpgradeCategory { Factory, FarmOrMine }

    public class FacilitySpawnRule
    {
        public int AreaID;
        public string FacilityType = "";
        public RuleType Type;

        /// <summary>
        /// Starts at 1, so a rule whose Type was left out has the value 0 and doesn't count as a
        /// ban.
        /// </summary>
        public enum RuleType { ForbidSpawningOnArea = 1 }
    }
}
