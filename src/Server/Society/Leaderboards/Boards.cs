using Server.Society.Companies;
using Simulation.Leaderboards;

namespace Server.Society.Leaderboards;

/// <summary>Companies by what they are worth, as one of them sees it.</summary>
public sealed class Boards(CompanyRegister companies)
{
    /// <summary>The player's own row comes on top of these.</summary>
    public const int MostRows = 100;

    public List<LeaderboardScoreData> ListGlobal(Company own, Timestamp now) => Rank(companies.List(now, own.Region), own);

    public List<LeaderboardScoreData> ListRegional(Company own, Timestamp now) =>
        Rank(companies.List(now, own.Region).Where(company => company.Region == own.Region), own);

    private static List<LeaderboardScoreData> Rank(IEnumerable<Company> field, Company own) =>
    [
        .. field.OrderByDescending(company => company.Profile.CompanyValue)
            .Where((company, place) => place < MostRows || company == own)
            .Select(company => company.ToRow()),
    ];
}
