using Newtonsoft.Json;
using Simulation.Localization;

namespace Simulation.Configuration;

/// <summary>The leaderboard of one region at the platform's game service.</summary>
public class RegionalLeaderboard
{
    public string LocalizationKey = "";
    public string RegionalCode = "";
    public string ID = "";
    public string AppleID = "";

    [JsonIgnore] public string LocalizedName => Texts.Translate(LocalizationKey + "_NAME");
    [JsonIgnore] public string LocalizedDescription => Texts.Translate(LocalizationKey + "_DESC");
}
