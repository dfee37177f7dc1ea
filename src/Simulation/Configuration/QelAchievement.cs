using Newtonsoft.Json;
using Simulation.Localization;

namespace Simulation.Configuration;

/// <summary>An achievement at the platform's game service.</summary>
public class QelAchievement
{
    /// <summary>The terms are this plus "_NAME" and "_DESC".</summary>
    public string LocalizationKey { get; set; } = "";

    public string ID { get; set; } = "";
    public string AppleID { get; set; } = "";
    public QelAchievementReward Reward { get; set; } = new();
    public QelAchievementRequirementData Requirement { get; set; } = new();

    [JsonIgnore] public string LocalizedName => Texts.Translate(LocalizationKey + "_NAME");
    [JsonIgnore] public string LocalizedDescription => Texts.Translate(LocalizationKey + "_DESC");
}
