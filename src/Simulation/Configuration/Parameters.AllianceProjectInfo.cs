/*
 * Describes an alliance's project as plain data, with AllianceProjectInfo as the root. Tasks offer
 * variants, each with its points, time limit and reward; scales set how many points each tier
 * needs for an alliance of a given size. Rewards stand apart for the alliance and for its players.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Alliances;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>The weekly project of an alliance: tasks that bring points, tiers that pay for them.</summary>
    public class AllianceProjectInfo
    {
        public int PlayerPointLimit;
        public List<AllianceProjectRewardPlayerCycleInfo> ProjectRewardPlayerCycles = [];
        public List<AllianceProjectRewardInfo> ProjectRewards = [];

        /// <summary>Larger alliances have more to do.</summary>
        public List<AllianceProjectScaleInfo> Scales = [];

        public int TaskAbandonNotesCost;
        public List<AllianceProjectTaskInfo> Tasks = [];
    }

    /// <summary>
    /// Carries alliance currencies and experience, where the tiers for players carry a choice of
    /// PlayerReward.
    /// </summary>
    public class AllianceProjectRewardInfo
    {
        public AlliancePriceTriple Currencies;
        public int ExperiencePoints;
    }

    /// <summary>
    /// The booster choices here belong to the cycle as a whole; each tier brings its own choices
    /// besides.
    /// </summary>
    public class AllianceProjectRewardPlayerCycleInfo
    {
        public List<Rewards.BoosterReward> RewardChoices = [];
        public List<AllianceProjectRewardPlayerInfo> Tiers = [];
    }

    public class AllianceProjectRewardPlayerInfo : LevelInfo<AllianceProjectRewardPlayerInfo>
    {
        public List<PlayerReward> RewardChoices = [];
    }

    /// <summary>
    /// Each scale has its own list of tiers, so the same tier can ask for more points in a larger
    /// alliance.
    /// </summary>
    public class AllianceProjectScaleInfo : LevelInfo<AllianceProjectScaleInfo>
    {
        public int MemberRequirement;
        public List<AllianceProjectScaledTierInfo> Tiers = [];
    }

    public class AllianceProjectScaledTierInfo : LevelInfo<AllianceProjectScaledTierInfo>
    {
        public int PointRequirement;
    }

    public class AllianceProjectTaskInfo
    {
        public bool FiniteVariantPool;
        public int MaxSimultaneousOccurrences;
        public string NameKey = "";
        public int ProbabilityWeight;
        public string ProgressKey = "";
        public string TooltipKey = "";
        /// <summary>
        /// A task whose data leaves this out reads as SmallCityRequests, the member with value 0.
        /// </summary>
        public AllianceProjectTaskType Type;
        public List<AllianceProjectTaskVariantInfo> Variants = [];
    }

    public class AllianceProjectTaskVariantInfo : LevelInfo<AllianceProjectTaskVariantInfo>
    {
        public AlliancePriceTriple AllianceCurrencyReward;

        /// <summary>The time allowed.</summary>
        public QelTimespan Limit;

        public int Points;
        public int ProgressRequiredToComplete;
    }

    /// <summary>
    /// Written to JSON by name, so renaming a member breaks data that holds the old name.
    /// </summary>
    [JsonConverter(typeof(StringEnumConverter))]
    public enum AllianceProjectTaskType
    {
        SmallCityRequests,
        MediumCityRequests,
        LargeCityRequests,
        MediumPassengerRequests,
        LargePassengerRequests,
        Contracts,
        GasStationUsage,
        GlobalDeliveries,
        PremiumTask,
        AllianceOfficeRequest,
    }
}
