using Newtonsoft.Json;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A kind of factory, farm or mine.</summary>
    public class FacilityInfo
    {
        [JsonIgnore] public string Type = "";

        /// <summary>Which of the investments of an upgrade level is due here.</summary>
        public string Tier = "";

        public int UnlockLevel;
        public int UnlockCost;
        public FacilityCategory Category;

        /// <summary>The cargo records that <see cref="Products"/> names.</summary>
        [JsonIgnore] public List<TransportableInfo> Production = [];

        public List<string> Products = [];
        public List<FacilityLevelInfo> LevelInfos = [];

        /// <summary>Time and notes of the way to each level, the first level first.</summary>
        public List<FacilityUpgradeTimeInfo> LevelInvestmentInfos = [];

        public List<FacilityUpgradeLevelInfo> GetUpgradeLevels() =>
            Current.FacilityUpgradeLevelInfos[FacilityCategoryToFacilityUpgradeCategory(Category)];

        // Every factory asks for it in every step.
        public FacilityUpgradeLevelInfo? GetUpgradeLevel(int level)
        {
            foreach (var info in GetUpgradeLevels())
                if (info.Level == level) return info;
            return null;
        }

        public FacilityUpgradeLevelInvestmentInfo? GetCurrentTierInvestmentInfo(FacilityUpgradeLevelInfo upgradeLevel) =>
            GetSpecificTierInvestmentInfo(upgradeLevel, Tier);

        public FacilityUpgradeLevelInvestmentInfo? GetSpecificTierInvestmentInfo(FacilityUpgradeLevelInfo upgradeLevel, string tier) =>
            upgradeLevel.InvestmentInfos.Find(info => info.Tier == tier);

        public FacilityUpgradeLevelInvestmentInfo? GetInvestmentInfo(int level) =>
            GetUpgradeLevel(level) is { } upgradeLevel ? GetCurrentTierInvestmentInfo(upgradeLevel) : null;

        public FacilityUpgradeTimeInfo GetUpgradeTimeInfo(int level) => LevelInvestmentInfos[level - 1];
    }

    /// <summary>A level here only counts; what it brings is in the upgrade tables.</summary>
    public class FacilityLevelInfo : BaseAndLevelInfo<FacilityInfo, FacilityLevelInfo>;

    public class FacilityUpgradeLevelInfoBase
    {
        public int AdditionalPlatforms;
        public int AutoSupplyDiscountPercentage;
        public int CapacityIncrease;
        public float LoadingSpeedMultiplier;
        public bool MovableWithCoins;
    }

    public class FacilityUpgradeLevelInfo : FacilityUpgradeLevelInfoBase
    {
        public List<FacilityUpgradeLevelInvestmentInfo> InvestmentInfos = [];
        [JsonIgnore] public int Level;
    }

    public class FacilityUpgradeLevelInvestmentInfo
    {
        public int InvestmentCost;
        public string Tier = "";
    }

    public class FacilityUpgradeTimeInfo
    {
        public int InvestmentSkipCost;
        public int NotesCost;
        public QelTimespan TimeToUpgrade;
    }
}
