using Newtonsoft.Json;
using Server.Rules;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Server.Society.Companies;

/// <summary>A company as others may know it, whether somebody plays it or not.</summary>
public sealed class Company
{
    public ProfileInfo.Serialized Profile = new();
    public string Region = "";

    /// <summary>The look of its name. A simulated one's is the same with its mark and without.</summary>
    [JsonIgnore] public string Look => field ??= Names.GetLook((Profile.CompanyName ?? "").Replace(Bot.Mark, "", StringComparison.Ordinal));

    public LeaderboardScoreData ToRow() => new()
    {
        Border = Profile.Border,
        CompanyLogo = Profile.CompanyLogo,
        CompanyName = Profile.CompanyName,
        Level = Profile.Level,
        PlayerID = Profile.ID,
        Region = Region,
        Score = Profile.CompanyValue,
    };
}
