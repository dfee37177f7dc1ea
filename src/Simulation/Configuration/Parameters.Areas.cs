namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Area number n is element n - 1.</summary>
    public List<AreaParameters> Areas = [];

    public int AreaUnlocksCountToShowShop;
    public List<CityLevelInfo> CityLevelInfos = [];
    public int CityLevelToStartAcceptingGoodsGlobally;
    public float CityInstantCompleteCostMultiplier;

    /// <summary>Half the size of a city block, for the test whether a city fits on a spot.</summary>
    public Vector3 CityBlockColliderHalfSize;

    public RequestSettings RequestSettingsValues = new();

    /// <summary>Share of a request's coins that an advertisement adds, by the tier of the cargo; element 0 is never read.</summary>
    public float[] RequestTierAdRewards = new float[6];

    public float InstantCompletionModifier;
    public int EnableInstantCompleteOnLevel;
    public int RequestCrateHCCost;
    public int NumberOfRequestsGrantedFromACrate;
    public QelTimespan CityRequestRefreshAdCooldown;
    public int PlayerRequestPoolInitialSizeSmall;
    public int PlayerRequestPoolInitialSizeMedium;
    public int PlayerRequestPoolInitialSizeLarge;
    public bool PlayerRequestReplenishAllAtLevelUp;
    public bool UnlimitedAdRequests;
    public int HCRequestGenerationCount;
    public int FreeRequestGenerationCount;
    public int AdRequestGenerationCount;
    public QelTimespan FreeRequestGenerationInterval;
    public QelTimespan AdRequestGenerationInterval;
    public QelTimespan HCRequestGenerationInterval;
    public bool LimitRequestGenerationByCityLevel;
    public int AverageCityLevelLimitPlayerLevel;

    public class AreaParameters
    {
        public int HCCostToUnlock;
        public string? LocalizationKey;
        public int PlayerLevelRequirement;
        public List<RequestTierWeight> RequestTierWeights = [];
        public int SCCostToUnlock;
    }

    public class RequestTierWeight
    {
        public TransportableInfo.Tier Tier;
        public int Weight;
    }

    public class CityLevelInfo : LevelInfo<CityLevelInfo>
    {
        public int ConcurrentRequests;
        public int RequiredXP;
    }
}
