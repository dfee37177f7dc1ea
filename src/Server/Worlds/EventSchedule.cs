using Simulation.Configuration;
using Simulation.LiveEvents;

namespace Server.Worlds;

/// <summary>Begins and ends the weekly events of one player, by the clock of his world.</summary>
public sealed class EventSchedule(World world)
{
    /// <summary>Less than a year, after which the number of an event is needed again.</summary>
    private static readonly QelTimespan LongestKeeping = QelTimespan.FromDays(26 * 7);

    /// <summary>A client asks only while it loads, and only if it has none. Nothing begins for somebody who is away.</summary>
    private bool _isWanted;

    private PlayerEventsData Events => world.Player.Events;

    /// <summary>Between two events the answer has to wait.</summary>
    public void Request()
    {
        _isWanted = true;
        Tend();
    }

    /// <summary>The client has lived through the time until now without the event, so nothing counts that it would have earned.</summary>
    public void BeginLate()
    {
        if (Events.Live is not { } live) return;
        live.Points = 0;
        if (live.CountsFrom < world.Present) live.CountsFrom = world.Present;
    }

    public void Tend()
    {
        if (Events.Live is { } live)
        {
            _isWanted |= world.Link is not null;
            // One that nobody reaches for weeks began by a clock that was ahead, and would keep out all until then. That of the next week
            // may be the right one, and only today's clock behind.
            if (world.Stamp < live.Week.End && live.Week.Previous.Start <= EventWeek.At(world.Stamp).Start) return;
            End(live);
        }
        if (_isWanted) TryStart();
    }

    /// <summary>Only before a client gets the world: nothing tells it what has gone. What was left for too long is paid out.</summary>
    public void TidyUp()
    {
        Tend();
        foreach (var ended in Events.All.FindAll(data => data != Events.Live))
        {
            if (world.Stamp - ended.Week.End > LongestKeeping) PayOut(ended);
            else if (!ended.IsObsolete() || ended == Events.All[^1]) continue;
            Events.All.Remove(ended);
        }
    }

    /// <summary>The most points first, with ranks and tiers.</summary>
    public List<EventLeaderboardEntry> Rank(EventData played)
    {
        world.Publish();
        return world.Society.Rankings.Rank(world.ID, played, world.Stamp);
    }

    private void TryStart()
    {
        // Below the first league the game shows nothing of the events. The player's first one begins as soon as he has grown into it.
        var league = Events.GetLeague();
        if (league < 1) return;

        var week = EventWeek.At(world.Stamp);
        if (world.Stamp <= week.Start || Events.Find(week.EventID) is not null) return;
        if (Parameters.Current.EventParameters.EventWithId(week.EventID) is not { } info) return;

        league = Math.Min(league, info.Leagues.Count);
        Events.Start(info, league, world.Stamp);
        world.Sandbox.SendEvent.EventStart(info.ID, league);
    }

    private void End(EventData live)
    {
        var tier = Rank(live).Find(entry => entry.Profile.ID == world.ID)!.Tier;
        Events.End(live, tier);
        world.Sandbox.SendEvent.EventEnd(live.Info.ID, tier);
    }

    private void PayOut(EventData ended)
    {
        if (ended.TierCollectable > 0) Events.CollectTier(ended);
        for (var i = 0; i < ended.LeagueInfo.Targets.Count; i++)
            if (ended.IsTargetCollectable(i)) Events.CollectTarget(ended, i);
    }
}
