using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.LiveEvents;

/// <summary>A company in the ranking of an event.</summary>
public partial class EventLeaderboardEntry(ProfileInfo profile, int points)
{
    public ProfileInfo Profile = profile;
    public int Points = points;

    /// <summary>From 1. Those with the same points share it.</summary>
    public int Rank;

    /// <summary>The highest is the best; 0 for none.</summary>
    public int Tier;

    public EventLeaderboardEntry(SerializedWithProfile row) : this(ProfileInfoManager.Client.Update(row.Profile), row.Points) { }

    /// <param name="entries">The most points first.</param>
    public static void PopulateRanksTiers(List<EventLeaderboardEntry> entries)
    {
        for (var i = 0; i < entries.Count; i++)
        {
            entries[i].Rank = i == 0 || entries[i].Points < entries[i - 1].Points ? i + 1 : entries[i - 1].Rank;
            entries[i].Tier = 0;
        }

        // Each tier gets at least one rank, and no rank is split.
        var tiers = Parameters.Current.EventParameters.EventTiers;
        var passed = 0;
        for (var tier = tiers.Count; tier >= 1 && passed < entries.Count; tier--)
        {
            do passed = GiveTierToRank(entries, passed, tier);
            while (passed < entries.Count && (decimal)passed / entries.Count < tiers[tier - 1].Portion);
        }
    }

    /// <returns>Where the next rank begins.</returns>
    private static int GiveTierToRank(List<EventLeaderboardEntry> entries, int first, int tier)
    {
        var next = first;
        while (next < entries.Count && entries[next].Rank == entries[first].Rank) entries[next++].Tier = tier;
        return next;
    }
}
