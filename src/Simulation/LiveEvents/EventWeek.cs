namespace Simulation.LiveEvents;

/// <summary>One turn of the calendar of events. Their numbers come back every year; a week never does.</summary>
/// <param name="Start">A Tuesday, 16:00 UTC.</param>
public readonly record struct EventWeek(Timestamp Start)
{
    private const int StartHour = 16;

    private static readonly Timestamp AnyStart = GetFirstStart(1970);

    /// <summary>Noon of the next Tuesday.</summary>
    public Timestamp End => Start + Timestamp.EventDuration;

    public EventWeek Previous => new(Start - Timestamp.EventCycleDuration);

    /// <summary>The first week of a year could also be the last of the year before; the lower number holds.</summary>
    public int EventID => EventInfo.eventOffset + CountWeeks(Start - GetFirstStart(Start.ToDateTimeUTC().Year));

    /// <summary>The first one that begins later.</summary>
    public static EventWeek After(Timestamp time) => new(AnyStart + Timestamp.EventCycleDuration * (CountWeeks(time - AnyStart) + 1));

    /// <summary>The one that runs; in the hours between two, the one that comes.</summary>
    public static EventWeek At(Timestamp time) => After(time - Timestamp.EventDuration);

    private static int CountWeeks(QelTimespan time) => (int)Math.Floor((double)time.Milliseconds / Timestamp.EventCycleDuration.Milliseconds);
    private static Timestamp GetFirstStart(int year) => Timestamp.From(year, 1, EventInfo.FirstTuesdayInYear(year), StartHour, 0, 0, 0);
}
