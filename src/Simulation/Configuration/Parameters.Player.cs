using Newtonsoft.Json;
using Simulation.Rewards;

namespace Simulation.Configuration;

public partial class Parameters
{
    public int StartingCoins;
    public int StartingEventTickets;
    public int StartingFuel;
    public int StartingNotes;

    /// <summary>Hash identifiers of catalog items that a new player owns.</summary>
    public List<string> StartingBoosters = [];

    public int MaxAllowedDrivers;
    public List<PlayerLevelInfo> PlayerLevelInfos = [];
    public List<HQLevelInfo> HQLevelInfos = [];
    public XPGainValues XP = new();

    /// <summary>From this player level on, the part of a delivery's experience above a share of the level is taxed.</summary>
    public int XPTaxStartPlayerLevel;

    public float XPTaxLimitDivider;
    public float XPTaxMultiplier;
    public float LevelUpAdRewardBoost;
    public int PromptPlayerAppReviewCount;
    public bool ShowOfflineNotesGainedReturnXP;
    public QelTimespan FuelGenerationInterval;

    /// <summary>Coins for a note where a price is set in coins but paid in notes.</summary>
    public int CurrencyConversionConstant;

    public List<Offering> CoinOfferings = [];
    public List<Offering> FuelOfferings = [];
    public RewardParameters.Settings RewardSettings = new();
    public int DiscordReward;

    public class PlayerLevelInfo : LevelInfo<PlayerLevelInfo>
    {
        public int DaysToReachLevel;

        /// <summary>Drivers of all levels up to this one, from the rewards.</summary>
        [JsonIgnore] public int DriverCount;

        public float EconomyScaleMultiplier;
        public int Experience;
        public int FuelGenerated;

        /// <summary>Fuel capacity of all levels up to this one, from the rewards.</summary>
        [JsonIgnore] public int FuelPoolCapacity;

        public int hqLevel;
        public int passengerRequestCount;
        public List<PlayerReward> Rewards = [];
        public bool TriggerDoubleOffer;
    }

    public class HQLevelInfo : LevelInfo<HQLevelInfo>
    {
        public int costCoins;
        public int roadLengthKm;
    }

    public class XPGainValues
    {
        public int AreaUnlock;
        public int CityLevelup;
        public int CityRequestCompletion;
        public int FirstTimeAction;
        public int MicroAction;
        public int RefuelingAllOnRoute;
        public int RefuelingThreeInARow;
        public int ResourceFinding;
        public int ResourceRenew;
        public int StationOptimizing;
        public int VehicleUpgrade;
    }
}
