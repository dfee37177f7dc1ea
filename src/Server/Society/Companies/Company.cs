using Simulation.Leaderboards;
using Simulation.Players;

namespace Server.Society.Companies;

/// <summary>What others may know of a company, whether somebody plays it or not.</summary>
public sealed class Company
{
    public ProfileInfo.Serialized Profile = new();
    public string Region = "";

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
