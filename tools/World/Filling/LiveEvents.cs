/*
 * Builds a year of weekly events from the themes, with tiers and leagues beside them. LeagueOf
 * works out the content of one theme in one league, and Fill does this once for each pair and then
 * hands the result to every week in which the theme returns. Goods, facilities, city and road
 * levels and the bus stop limits must already be in the configuration, because Openings and the
 * objectives are derived from them.
 */
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Places;
using Simulation.Rewards;
using World.Tables;

namespace World.Filling;

/// <summary>A dozen themes, one a week in turn, each with its content for every league.</summary>
public static class LiveEvents
{
    /// <summary>
    /// 52 weeks are only 364 days, so a year always reaches into a 53rd.
    /// </summary>
    private const int WeeksInYear = 53;

    public static void Fill(WorldTables tables, GameData data)
    {
        var (events, configuration) = (data.Events, data.Configuration);
        foreach (var row in tables["event_tiers"])
            events.EventTiers.Add(row.Fill(new EventParameters.EventTierInfo { Localization = Terms.Full(Terms.EventTier(row.Int("Tier")) + "_NAME") }));
        foreach (var row in tables["event_leagues"])
            events.EventLeagues.Add(row.Fill(new EventParameters.EventLeagueInfo { Localization = Terms.Full(Terms.EventLeague(row.Int("League")) + "_NAME") }));

        // The place in the table makes the term of the name and the turn in the year, so Order has
        // to agree with it.
        for (var i = 0; i < tables["events"].Count; i++)
            tables["events"][i].Want(tables["events"][i].Int("Order") == i + 1, "Order", $"is out of order, expected {i + 1}");

        var openings = new Openings(configuration);
        // The inner and outer ToList calculate everything now. Without them, LeagueOf would run
        // again whenever a list is read, and its complaints would be repeated.
        var themes = tables["events"]
            .Select(theme => tables["event_leagues"].Select(league => LeagueOf(tables, configuration, openings, theme, league)).ToList()).ToList();
        // The test for themes also keeps the remainder below from dividing by zero.
        for (var week = 0; week < WeeksInYear && themes.Count > 0; week++)
        {
            // With 12 themes, week 13 has theme 1, the second row, but an ID of its own,
            // eventOffset + 13.
            var theme = week % themes.Count;
            events.Events.Add(tables["events"][theme].Fill(new EventInfo
            {
                ID = EventInfo.eventOffset + week,
                Localization = Terms.Full(Terms.Event(theme + 1) + "_NAME"),
                Leagues = themes[theme]
            }));
        }
    }

    private static EventLeagueInfo LeagueOf(WorldTables tables, Parameters configuration, Openings openings, Row theme, Row league)
    {
        var number = league.Int("League");
        var info = new EventLeagueInfo { ID = number };

        // Unknown goods must drop out first, since the lookup of MyTier would throw for them.
        // Goods that nobody can make open at Openings.Never and so fail the level test in any
        // league with a lower minimum.
        var goods = theme.List("Resources")
            .Where(good => theme.Want(configuration.TransportableInfos.ContainsKey(good), "Resources", $"there is no good \"{good}\" in goods.csv"))
            .Where(good => openings.Of(good) <= league.Int("MinimumLevel"))
            .ToLookup(good => configuration.TransportableInfos[good].MyTier);
        // A tier's name is also the league's column for its points. Tiers without a good left get
        // no objective.
        foreach (var tier in Enum.GetValues<Parameters.TransportableInfo.Tier>())
            if (goods.Contains(tier))
                info.ObjectivesTransport.Add(
                    new() { Type = EventObjectiveTransportInfo.TargetType.City, Resources = [.. goods[tier]], Points = league.Int(tier.ToString()) });

        foreach (var length in (RequestCompleteHelper.Length[])[RequestCompleteHelper.Length.Small, RequestCompleteHelper.Length.Medium, RequestCompleteHelper.Length.Large])
            info.ObjectivesRequestComplete.Add(new() { Length = length, Points = league.Int(length.ToString()) });

        info.ObjectivesCityUpgrade.Add(new() { LevelStart = 2, LevelEnd = configuration.CityLevelInfos.Count, Points = league.Int("CityUpgrade") });
        // Starts at 2 because the first level is the building itself; five levels give four
        // objectives, and a single one gives none.
        foreach (var (category, levels) in configuration.FacilityUpgradeLevelInfos)
            for (var level = 2; level <= levels.Count; level++)
                info.ObjectivesFacilityUpgrade.Add(new() { Category = category, Level = level, Points = league.Int("FacilityUpgrade") });
        for (var level = 2; level <= configuration.RoadLevelInfos.Count; level++)
            info.ObjectivesRoadUpgrade.Add(new() { Level = level, Points = league.Int("RoadUpgrade") });

        var (points, tickets) = (league.Get<List<int>>("Targets") ?? [], league.Get<List<int>>("Tickets") ?? []);
        // Zip would silently drop the surplus of the longer list, so lists of unequal length set
        // no targets at all.
        if (league.Want(points.Count == tickets.Count, "Tickets", $"has {tickets.Count} numbers, expected {points.Count} as in Targets"))
            info.Targets = [.. points.Zip(tickets, (needed, paid) => new EventTargetInfo { Points = needed, Tickets = paid })];

        // Both league limits are inclusive: 2 to 4 offers the item in leagues 2, 3 and 4. A row
        // whose reward comes out as null is passed over.
        foreach (var row in tables["event_shop"])
            if (row.Int("MinLeague") <= number && number <= row.Int("MaxLeague") && row.Get<Reward>("Reward") is { } reward)
                info.Shop.Add(new() { Item = new(reward), TicketCost = row.Int("TicketCost") });
        return info;
    }
}
