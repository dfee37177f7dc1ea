/*
 * Holds the living alliances, made once from the save, and answers each lookup, search and ranking
 * by going through the whole list. Memberships and BotAlliances add to and remove from All
 * directly, with IDs from TakeID. The list is separate from the save's own, so a change to All
 * doesn't by itself change save.Alliances.
 */
using Server.Rules;
using Server.Society.Companies;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads.Alliances;

namespace Server.Society.Alliances;

/// <summary>All alliances, and the lists in which players find them.</summary>
public sealed class AllianceRegister(SocietySave save)
{
    private const int MostRows = 100;

    public List<AllianceData> All { get; } = save.Alliances.ConvertAll(saved => new AllianceData(saved, isClient: false));

    /// <summary>
    /// Counts up before it gives the ID, and the counter lies in the save, so an ID isn't given
    /// again after its alliance is dissolved.
    /// </summary>
    public int TakeID() => ++save.LastAllianceID;

    public AllianceData? Find(int id) => All.Find(alliance => alliance.ID == id);
    /// <summary>
    /// The first hit is enough, because Memberships takes a company out of its old alliance before
    /// it enters another.
    /// </summary>
    public AllianceData? FindOf(string member) => All.Find(alliance => alliance.Members.ContainsKey(member));
    public List<AllianceData> ListAskedBy(string applicant) => All.FindAll(alliance => alliance.HasApplicationOf(applicant));

    /// <summary>Whether any other alliance has the name, or one that looks the same. A simulated one's is the same with its mark and without.</summary>
    public bool IsNameTaken(string name, AllianceData? own)
    {
        var look = Names.GetLook(name);
        return All.Exists(alliance => alliance != own && Names.GetLook(alliance.Name.Replace(Bot.Mark, "", StringComparison.Ordinal)) == look);
    }

    public AllianceSearchResultParam Search(AllianceSearchParam wish, PlayerData player)
    {
        var rules = Parameters.Current;
        var found = All.Where(alliance => Matches(alliance, wish)).OrderByDescending(alliance => alliance.Value).ToList();
        // The sort is stable, so alliances that are equal in language and openness stay in the
        // order of value that they have in found. Language weighs more: one by invitation in the
        // player's language comes before an open one in another.
        var suggested = found
            .Where(alliance => alliance != player.Alliance && alliance.WouldTake(player.LevelInfo.Level))
            .OrderByDescending(alliance => alliance.LanguageID == player.LocalizationLanguageCode)
            .ThenByDescending(alliance => alliance.EnlistmentMode == AllianceEnlistmentMode.Open);
        return new()
        {
            All = Describe(found, rules.AllianceSearchAllCountMax),
            Suggested = Describe(suggested, rules.AllianceSearchSuggestionsCountMax),
        };
    }

    /// <summary>Ranks alliances by the points of this season, which the board shows; equal points share a rank. No alliance has the rank 0.</summary>
    public AllianceProjectLeaderboardParam Rank(AllianceData? own)
    {
        // Values of 900, 700 and 700 give the ranks 1, 2 and 2, since the first alliance with the
        // same value counts. Without an own alliance nothing matches, and -1 + 1 gives 0.
        var field = All.OrderByDescending(alliance => alliance.Value).ToList();
        // An own alliance beyond the first 100 follows as one more row, hence the limit of
        // MostRows + 1 below.
        var shown = field.Where((alliance, place) => place < MostRows || alliance == own);
        return new() { Leaderboard = Describe(shown, MostRows + 1), Rank = field.FindIndex(alliance => alliance.Value == own?.Value) + 1 };
    }

    public List<AllianceInfo.Serialized> ListMostValuable(int count) => Describe(All.OrderByDescending(alliance => alliance.Value), count);

    private static List<AllianceInfo.Serialized> Describe(IEnumerable<AllianceData> alliances, int most) =>
        [.. alliances.Take(most).Select(alliance => new AllianceInfo.Serialized(alliance))];

    /// <summary>Fields of the wish that are 0 or empty set no limit.</summary>
    private static bool Matches(AllianceData alliance, AllianceSearchParam wish) =>
        alliance.Name.Contains(wish.Name?.Trim() ?? "", StringComparison.OrdinalIgnoreCase)
        && alliance.LevelInfo.Level >= wish.LevelMin
        && alliance.Members.Count >= wish.MembersCountMin
        && (wish.MembersCountMax <= 0 || alliance.Members.Count <= wish.MembersCountMax)
        && (wish.EnlistmentLevelRequirement <= 0 || alliance.EnlistmentLevelRequirement <= wish.EnlistmentLevelRequirement)
        && (string.IsNullOrEmpty(wish.EnlistmentMode.Value) || alliance.EnlistmentMode == wish.EnlistmentMode)
        && (string.IsNullOrEmpty(wish.Language) || alliance.LanguageID == wish.Language)
        && (string.IsNullOrEmpty(wish.Region) || alliance.RegionID == wish.Region)
        && (wish.Tags ?? []).TrueForAll(id => alliance.Tags.Exists(tag => tag.ID == id));
}
