using Server.Rules;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Society.Companies;

/// <summary>All companies: the players' as they were last seen, and the bots.</summary>
public sealed class CompanyRegister(Dictionary<string, Company> players)
{
    /// <summary>A region is a short code, whatever a client says.</summary>
    private const int LongestRegion = 8;

    private HashSet<string>? _botLooks;

    public IReadOnlyList<Bot> Bots { get; } = Bot.CreateAll();

    /// <summary>The bots that play along in the events, a list for each league, the first league first.</summary>
    public IReadOnlyList<List<Bot>> Rivals { get; } =
        [.. Enumerable.Range(1, Parameters.Current.EventParameters.EventLeagues.Count).Select(Bot.CreateRivals)];

    /// <summary>A player's or a bot's; none if nobody has the ID.</summary>
    public Company? Find(string id, Timestamp now) =>
        players.GetValueOrDefault(id) ?? Bots.Concat(Rivals.SelectMany(static league => league)).FirstOrDefault(bot => bot.ID == id)?.Describe(now);

    /// <param name="now">The time for which the bots are worked out.</param>
    /// <param name="homeRegion">The region of the player who looks.</param>
    public IEnumerable<Company> List(Timestamp now, string homeRegion) => players.Values.Concat(Bots.Select(bot => bot.Describe(now, homeRegion)));

    /// <summary>The clock of the model must be that of the player's world.</summary>
    public Company UpdateFrom(PlayerData player, bool isOnline)
    {
        var before = players.GetValueOrDefault(player.ID)?.Profile;
        return players[player.ID] = new()
        {
            Region = player.RegionCodeISO is { Length: <= LongestRegion } region ? region : "",
            Profile = new()
            {
                Border = player.Border,
                CompanyLogo = new(player.CompanyLogo),
                CompanyName = player.CompanyName,
                CompanyValue = player.CompanyValue.GetRealtimeScore(player),
                ID = player.ID,
                IsOnline = isOnline,
                Level = player.LevelInfo.Level,
                OnlineUpdated = before?.IsOnline == isOnline ? before.OnlineUpdated : Timestamp.Now,
                SimulationVersion = SimulatorProtocol.SimulationVersion,
            },
        };
    }

    /// <summary>Whether any other company has the name, or one that looks the same.</summary>
    public bool IsNameTaken(string name, string owner)
    {
        var look = Names.GetLook(name);
        return players.Any(player => player.Key != owner && player.Value.Look == look)
            || (_botLooks ??= [.. Bots.Select(bot => bot.Describe(default).Look)]).Contains(look);
    }

    public void Forget(string id) => players.Remove(id);
}
