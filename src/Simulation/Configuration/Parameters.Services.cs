using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Simulation.Inventories;
using Simulation.Rewards;

namespace Simulation.Configuration;

public partial class Parameters
{
    public const DeveloperGift LatestDeveloperGift = DeveloperGift.March2025;

    /// <summary>The notes that each gift of the developers brings.</summary>
    public static readonly Dictionary<DeveloperGift, int> DeveloperGiftNotes = new()
    {
        [DeveloperGift.February2023] = 1000,
        [DeveloperGift.June2024] = 100,
        [DeveloperGift.March2025] = 100,
    };

    public int InviteMinimumLevelToClaim;
    public List<PlayerBundleRewardJsonProxy> InviteeRewards = [];

    /// <summary>The first one's value is the notes for each friend who came.</summary>
    public List<PlayerBundleRewardJsonProxy> InviterRewards = [];

    public List<PlayerBundleRewardJsonProxy> InviteeExistingPlayerRewards = [];
    public List<PlayerBundleRewardJsonProxy> GiftingRewards = [];
    public PlayerBundleRewardJsonProxy Gift = new();
    public List<Surveys.Parameter> PlayerSurveys = [];
    public List<DoYouLikeTheGameSurveyConfiguration> DoYouLikeTheGameSurveyConfigurations = [];
    public List<QelAchievement> Achievements = [];
    public List<RegionalLeaderboard> RegionalLeaderboards = [];
    public GlobalInventoryData GlobalInventoryData = new();
    public Experiments.Parameter.ParameterDataKeyedCollection Experiments = [];

    /// <summary>Texts on screen change at once when the player picks another language.</summary>
    public bool AllowLanguageHotLoad;

    [JsonConverter(typeof(StringEnumConverter))]
    public enum DeveloperGift { February2023, June2024, March2025 }

    public class DoYouLikeTheGameSurveyConfiguration
    {
        public int LevelOfAppearance;
    }
}
