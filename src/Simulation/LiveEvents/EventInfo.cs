using Simulation.Model;
using Simulation.Players;

namespace Simulation.LiveEvents;

/// <summary>One week's event. Its number alone says when it runs: from a Tuesday 16:00 UTC to the next Tuesday noon.</summary>
public class EventInfo
{
    /// <summary>The ID of the first event of a year.</summary>
    public const int eventOffset = 10001;

    private const int LeagueCount = 6;

    /// <summary>10001 for the first week of a year, 10002 for the next, and so on.</summary>
    public int ID;

    public string HUDIcon = "";
    public string Localization = "";

    /// <summary>League L is element L - 1.</summary>
    public List<EventLeagueInfo> Leagues = [];

    public EventInfo() { }

    public EventInfo(int id)
    {
        ID = id;
        for (var league = 1; league <= LeagueCount; league++) Leagues.Add(new() { ID = league });
    }

    public Timestamp GetStart()
    {
        // Around the turn of the year, this week and the next one may belong to either calendar.
        var next = EventWeek.After(Timekeeper.CurrentPhysicsStamp);
        if (ID == next.EventID) return next.Start;
        if (ID == next.Previous.EventID) return next.Previous.Start;

        var now = Timekeeper.CurrentPhysicsStamp.ToDateTimeUTC();
        var epoch = Timestamp.EventEpoch;
        if (BelongsToLastYear(now))
        {
            var first = epoch.ToDateTimeUTC();
            epoch = Timestamp.From(new DateTimeOffset(first.Year - 1, 1, FirstTuesdayInYear(now.Year - 1), first.Hour, 0, 0, TimeSpan.Zero));
        }
        return epoch + Timestamp.EventCycleDuration * (ID - eventOffset);
    }

    public Timestamp GetEnd() => GetStart() + Timestamp.EventDuration;
    public Timestamp GetEndSoon() => GetEnd() - Timestamp.EventEndSoon;

    /// <summary>Now, or at the midnight of a date.</summary>
    public bool IsLive(int year = -1, int month = -1, int day = -1)
    {
        var time = year == -1 ? Timekeeper.CurrentPhysicsStamp : FromLocal(new DateTime(year, month, day));
        return GetStart() < time && GetEnd() > time;
    }

    /// <summary>Whether it begins within the coming seven days.</summary>
    public bool IsNext() => ID == EventWeek.After(Timekeeper.CurrentPhysicsStamp).EventID;

    /// <summary>The day of January.</summary>
    public static int FirstTuesdayInYear(int year)
    {
        var daysPastTuesday = new DateTime(year, 1, 1).DayOfWeek - DayOfWeek.Tuesday;
        return daysPastTuesday >= 1 ? 8 - daysPastTuesday : 1 - daysPastTuesday;
    }

    private static Timestamp FromLocal(DateTime time) => Timestamp.From(new DateTimeOffset(time, Engine.Time.Clock.Zone.GetUtcOffset(time)));

    /// <summary>In January the last events of the old year still run, though the numbers have begun anew.</summary>
    private bool BelongsToLastYear(DateTime now) =>
        (now.Month == 1 && ID > eventOffset + 4) || (PlayerData.Client?.Events.Live is { } live && ID > live.Info.ID + 2);
}
