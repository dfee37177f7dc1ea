using Server.Society.Companies;
using Simulation.LiveEvents;
using Simulation.Players;

namespace Server.Society.Leaderboards;

/// <summary>The standings of the weekly events: the players of a league, and bots that keep them company.</summary>
/// <param name="standings">The standings by player, the oldest first.</param>
/// <param name="companies">Knows who the players are.</param>
public sealed class EventRankings(Dictionary<string, List<EventStanding>> standings, CompanyRegister companies)
{
    private const int MostWeeksOfAPlayer = 26;

    // The shares of the league's last target between which a bot ends the week.
    private const float LeastShare = 0.1f;
    private const float MostShare = 1.5f;

    public void UpdateFrom(string player, EventData played)
    {
        if (!standings.TryGetValue(player, out var weeks)) standings[player] = weeks = [];
        weeks.RemoveAll(standing => standing.Week == played.Week.Start);
        weeks.Add(new() { Week = played.Week.Start, League = played.LeagueInfo.ID, Points = played.Points });
        if (weeks.Count > MostWeeksOfAPlayer) weeks.RemoveAt(0);
    }

    public void Forget(string player) => standings.Remove(player);

    /// <summary>The rows that a player is shown, the most points first. His tier comes from these.</summary>
    public List<EventLeaderboardEntry> Rank(string player, EventData played, Timestamp now)
    {
        var rivals = ListPlayers(played).Where(rival => rival.ID != player).OrderByDescending(rival => rival.Points).Take(Boards.MostRows);
        List<EventLeaderboardEntry> entries = [];
        foreach (var (id, points) in rivals.Prepend((ID: player, played.Points)).Concat(ListBots(played, now)).OrderByDescending(row => row.Points))
        {
            if (companies.Find(id, now) is not { } company) continue;
            var profile = new ProfileInfo(id);
            profile.Update(company.Profile);
            entries.Add(new(profile, points));
        }
        EventLeaderboardEntry.PopulateRanksTiers(entries);
        return entries;
    }

    private IEnumerable<(string ID, int Points)> ListPlayers(EventData played) =>
        from player in standings
        from standing in player.Value
        where standing.Week == played.Week.Start && standing.League == played.LeagueInfo.ID
        select (player.Key, standing.Points);

    /// <summary>Each week they are in another form, and work evenly until its end.</summary>
    private List<(string ID, int Points)> ListBots(EventData played, Timestamp now)
    {
        var (week, league) = (played.Week, played.LeagueInfo);
        var reach = league.Targets[^1].Points * Math.Clamp((now - week.Start) / Timestamp.EventDuration, 0, 1);
        var dice = new Dice((int)(week.Start.ToUnixTimeLong() / TimeSpan.SecondsPerHour) + league.ID);
        return companies.Rivals[league.ID - 1].ConvertAll(bot => (bot.ID, (int)(reach * dice.Range(LeastShare, MostShare))));
    }
}
