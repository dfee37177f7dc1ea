using System.Globalization;
using Engine.Time;
using Newtonsoft.Json;

namespace QELLib.Times;

/// <summary>A moment, in whole milliseconds since 1970-01-01 00:00 UTC.</summary>
[JsonConverter(typeof(TimestampConverter))]
public readonly struct Timestamp(long milliseconds) : IEquatable<Timestamp>, IComparable<Timestamp>
{
    public const long MillisecondsPerSecond = 1000;

    /// <summary>A weekly live event, from its start to its end.</summary>
    public static readonly QelTimespan EventDuration = QelTimespan.FromDaysHours(6, 20);

    /// <summary>From the start of one weekly live event to the start of the next.</summary>
    public static readonly QelTimespan EventCycleDuration = QelTimespan.FromDays(7);

    /// <summary>How long before its end an event counts as ending soon.</summary>
    public static readonly QelTimespan EventEndSoon = QelTimespan.FromDays(1);

    // A year that is over, so that the first reader computes the real one.
    private static Timestamp _eventEpoch = From(1999, 1, 1, 16, 0, 0, 0);

    public static readonly Timestamp StartupStamp = Now;

    public long Milliseconds { get; } = milliseconds;

    /// <summary>The time on the device's clock; the simulation has a time of its own.</summary>
    public static Timestamp Now => new((Clock.UtcNow.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond);

    /// <summary>Where this year's weekly live events are counted from: the first Tuesday of the device's local year, 16:00 UTC.</summary>
    public static Timestamp EventEpoch
    {
        get
        {
            var year = Now.ToDateTimeLocal().Year;
            if (_eventEpoch.ToDateTimeLocal().Year == year) return _eventEpoch;

            var day = new DateTime(year, 1, 1, 16, 0, 0, DateTimeKind.Utc);
            while (day.DayOfWeek != DayOfWeek.Tuesday) day = day.AddDays(1);
            return _eventEpoch = From(new DateTimeOffset(day));
        }
    }

    /// <summary>A moment by its UTC calendar fields; fields that make no date give the present moment.</summary>
    public static Timestamp From(int year, int month, int day, int hour, int minute, int second, int millisecond)
    {
        try { return From(new DateTimeOffset(year, month, day, hour, minute, second, millisecond, TimeSpan.Zero)); }
        catch (ArgumentOutOfRangeException) { return Now; }
    }

    public static Timestamp From(DateTimeOffset moment) => new(moment.ToUnixTimeMilliseconds());

    public DateTime ToDateTimeUTC() => ToDateTimeOffset().UtcDateTime;
    public DateTime ToDateTimeLocal() => TimeZoneInfo.ConvertTimeFromUtc(ToDateTimeUTC(), Clock.Zone);
    public DateTimeOffset ToDateTimeOffset() => DateTimeOffset.FromUnixTimeMilliseconds(Milliseconds);
    public DateTimeOffset ToDateTimeOffset(QelTimespan offset) => ToDateTimeOffset().ToOffset(offset.ToTimeSpan());

    public long ToUnixTimeLong() => Milliseconds / MillisecondsPerSecond;
    public double ToUnixTimeDouble() => Milliseconds / (double)MillisecondsPerSecond;

    public static Timestamp operator +(Timestamp a, QelTimespan b) => new(a.Milliseconds + b.Milliseconds);
    public static Timestamp operator -(Timestamp a, QelTimespan b) => new(a.Milliseconds - b.Milliseconds);
    public static QelTimespan operator -(Timestamp a, Timestamp b) => new(a.Milliseconds - b.Milliseconds);

    public static bool operator ==(Timestamp a, Timestamp b) => a.Milliseconds == b.Milliseconds;
    public static bool operator !=(Timestamp a, Timestamp b) => a.Milliseconds != b.Milliseconds;
    public static bool operator <(Timestamp a, Timestamp b) => a.Milliseconds < b.Milliseconds;
    public static bool operator >(Timestamp a, Timestamp b) => a.Milliseconds > b.Milliseconds;
    public static bool operator <=(Timestamp a, Timestamp b) => a.Milliseconds <= b.Milliseconds;
    public static bool operator >=(Timestamp a, Timestamp b) => a.Milliseconds >= b.Milliseconds;

    public int CompareTo(Timestamp other) => Milliseconds.CompareTo(other.Milliseconds);
    public bool Equals(Timestamp other) => Milliseconds == other.Milliseconds;
    public override bool Equals(object? other) => other is Timestamp stamp && Equals(stamp);
    public override int GetHashCode() => Milliseconds.GetHashCode();

    /// <summary>Writes for logs the time since the start of the program, which reads more easily, then the raw value.</summary>
    public override string ToString() => $"{this - StartupStamp} ({Milliseconds.ToString(CultureInfo.InvariantCulture)})";

    public string ToStringISO8601Date() => ToDateTimeOffset().ToStringISO8601Date();
    public string ToStringISO8601Minutes() => ToDateTimeOffset().ToStringISO8601Minutes();
    public string ToStringISO8601Seconds() => ToDateTimeOffset().ToStringISO8601Seconds();
}
