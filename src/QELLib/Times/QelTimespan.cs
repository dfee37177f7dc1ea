/*
 * Holds one signed count of milliseconds and derives every unit, comparison and text from it. The
 * factories multiply into milliseconds, and arithmetic gives new values, since the struct can't
 * change. Clock parts go through Part, which drops the sign, so a text that shows a negative span
 * has to get its minus from elsewhere. In JSON the value passes through QelTimespanConverter.
 */
using System.Globalization;
using System.Text;
using Newtonsoft.Json;

namespace QELLib.Times;

/// <summary>
/// A length of time in whole milliseconds.
/// Parts with a number in their name (<see cref="Hours24"/>) are what a clock shows and never negative; the uncapped ones are whole counts, cut off towards zero.
/// </summary>
[JsonConverter(typeof(QelTimespanConverter))]
public readonly struct QelTimespan(long milliseconds) : IEquatable<QelTimespan>, IComparable<QelTimespan>
{
    /// <summary>
    /// These are long so that an int count times one of them is worked out in 64 bits: 30 days are
    /// 2,592,000,000 ms, more than an int holds.
    /// </summary>
    public const long MillisecondsPerSecond = 1000;
    public const long MillisecondsPerMinute = 60 * MillisecondsPerSecond;
    public const long MillisecondsPerHour = 60 * MillisecondsPerMinute;
    public const long MillisecondsPerDay = 24 * MillisecondsPerHour;
    public const long MillisecondsPerWeek = 7 * MillisecondsPerDay;

    public const float SecondsPerMillisecond = 0.001f;
    public const float MinutesPerMillisecond = 1f / MillisecondsPerMinute;
    public const float HoursPerMillisecond = 1f / MillisecondsPerHour;
    public const float DaysPerMillisecond = 1f / MillisecondsPerDay;
    public const float WeeksPerMillisecond = 1f / MillisecondsPerWeek;

    /// <summary>
    /// Needs no initializer, as the default of the struct is already 0 ms.
    /// </summary>
    public static readonly QelTimespan Zero;

    public long Milliseconds { get; } = milliseconds;

    /// <summary>
    /// Stops at the ends of int, about 24.8 days either way, where a bare cast could turn a long
    /// span negative.
    /// </summary>
    public int MillisecondsInt => (int)Math.Clamp(Milliseconds, int.MinValue, int.MaxValue);
    public int Milliseconds1000 => Part(1, MillisecondsPerSecond);

    /// <summary>
    /// Multiplies by a rounded 0.001f, so the last digits can differ from SecondsWithFraction,
    /// which divides.
    /// </summary>
    public float Seconds => Milliseconds * SecondsPerMillisecond;
    public float SecondsWithFraction => Milliseconds / (float)MillisecondsPerSecond;
    public int SecondsUncapped => ToSeconds(Milliseconds);
    public int Seconds60 => Part(MillisecondsPerSecond, MillisecondsPerMinute);

    public float MinutesWithFraction => Milliseconds / (float)MillisecondsPerMinute;
    public int MinutesUncapped => ToMinutes(Milliseconds);
    public int Minutes60 => Part(MillisecondsPerMinute, MillisecondsPerHour);

    public float HoursWithFraction => Milliseconds / (float)MillisecondsPerHour;
    public int HoursUncapped => (int)(Milliseconds / MillisecondsPerHour);
    public int Hours24 => Part(MillisecondsPerHour, MillisecondsPerDay);

    public int DaysUncapped => ToDays(Milliseconds);
    /// <summary>
    /// Days left over after whole weeks, 0 to 6: 10 days give 3.
    /// </summary>
    public int Days7 => Part(MillisecondsPerDay, MillisecondsPerWeek);
    public int WeeksUncapped => (int)(Milliseconds / MillisecondsPerWeek);

    /// <summary>
    /// These tests go by size and not by sign: -2 seconds is at least a second.
    /// </summary>
    public bool IsAtLeastASecond => IsAtLeast(MillisecondsPerSecond);
    public bool IsAtLeastAMinute => IsAtLeast(MillisecondsPerMinute);
    public bool IsAtLeastAnHour => IsAtLeast(MillisecondsPerHour);
    public bool IsAtLeastADay => IsAtLeast(MillisecondsPerDay);
    public bool IsAtLeastAWeek => IsAtLeast(MillisecondsPerWeek);
    public bool IsNegative => Milliseconds < 0;
    public bool IsPositive => Milliseconds > 0;

    public static QelTimespan FromMilliseconds(long milliseconds) => new(milliseconds);

    /// <summary>To the nearest whole one, a half to the even neighbour.</summary>
    public static QelTimespan FromMilliseconds(double milliseconds) => new(checked((long)Math.Round(milliseconds)));

    public static QelTimespan FromSeconds(int seconds) => new(seconds * MillisecondsPerSecond);
    /// <summary>
    /// Rounds to the nearest millisecond through the double overload, which throws an
    /// OverflowException for NaN or a result too large for a long.
    /// </summary>
    public static QelTimespan FromSeconds(float seconds) => FromMilliseconds((double)(seconds * MillisecondsPerSecond));
    public static QelTimespan FromMinutes(int minutes) => new(minutes * MillisecondsPerMinute);
    public static QelTimespan FromHours(int hours) => new(hours * MillisecondsPerHour);
    public static QelTimespan FromDays(int days) => new(days * MillisecondsPerDay);
    public static QelTimespan FromWeeks(int weeks) => new(weeks * MillisecondsPerWeek);

    /// <summary>
    /// The fields are simply added up, so they may exceed their clock range: 1 day and 30 hours
    /// make 2 days and 6 hours.
    /// </summary>
    public static QelTimespan FromDaysHours(int days, int hours) => FromDays(days) + FromHours(hours);

    public static QelTimespan FromDaysHoursMinutes(int days, int hours, int minutes) =>
        FromDaysHours(days, hours) + FromMinutes(minutes);

    public static QelTimespan FromDaysHoursMinutesSeconds(int days, int hours, int minutes, int seconds) =>
        FromDaysHoursMinutes(days, hours, minutes) + FromSeconds(seconds);

    public static QelTimespan FromDaysHoursMinutesSecondsMilliseconds(int days, int hours, int minutes, int seconds, int milliseconds) =>
        FromDaysHoursMinutesSeconds(days, hours, minutes, seconds) + FromMilliseconds((long)milliseconds);

    /// <summary>
    /// Ticks below a whole millisecond are cut off: 19,999 ticks give 1 ms.
    /// </summary>
    public static QelTimespan From(TimeSpan span) => new(span.Ticks / TimeSpan.TicksPerMillisecond);

    /// <summary>
    /// Cuts off towards zero, where FromSeconds rounds.
    /// </summary>
    public static long HoursToMilliseconds(float hours) => (long)(hours * MillisecondsPerHour);
    public static int ToDays(long milliseconds) => (int)(milliseconds / MillisecondsPerDay);
    public static int ToMinutes(long milliseconds) => (int)(milliseconds / MillisecondsPerMinute);
    /// <summary>
    /// An int holds about 68 years of seconds, so this is for spans shorter than that.
    /// </summary>
    public static int ToSeconds(long milliseconds) => (int)(milliseconds / MillisecondsPerSecond);

    public TimeSpan ToTimeSpan() => new(Milliseconds * TimeSpan.TicksPerMillisecond);

    /// <summary>The lower bound wins when the bounds are the wrong way round.</summary>
    public static QelTimespan Clamp(QelTimespan value, QelTimespan min, QelTimespan max) =>
        value < min ? min : value > max ? max : value;

    public static QelTimespan operator +(QelTimespan a, QelTimespan b) => new(a.Milliseconds + b.Milliseconds);
    public static QelTimespan operator -(QelTimespan a, QelTimespan b) => new(a.Milliseconds - b.Milliseconds);
    public static QelTimespan operator *(QelTimespan a, int factor) => new(a.Milliseconds * factor);
    /// <summary>
    /// The ratio of two spans, 1.5 for 90 minutes by 60. The cast comes before the division to keep
    /// the fraction, and a zero divisor gives infinity or NaN instead of throwing.
    /// </summary>
    public static float operator /(QelTimespan a, QelTimespan b) => (float)a.Milliseconds / b.Milliseconds;

    /// <summary>Divided by 0, a span is zero.</summary>
    public static QelTimespan operator /(QelTimespan a, int divisor) => divisor == 0 ? Zero : new(a.Milliseconds / divisor);
    /// <summary>
    /// The quotient is cut off towards zero: 1000 ms by 1.5 gives 666 ms.
    /// </summary>
    public static QelTimespan operator /(QelTimespan a, double divisor) => new((long)(a.Milliseconds / divisor));

    public static bool operator ==(QelTimespan a, QelTimespan b) => a.Milliseconds == b.Milliseconds;
    public static bool operator !=(QelTimespan a, QelTimespan b) => a.Milliseconds != b.Milliseconds;
    public static bool operator <(QelTimespan a, QelTimespan b) => a.Milliseconds < b.Milliseconds;
    public static bool operator >(QelTimespan a, QelTimespan b) => a.Milliseconds > b.Milliseconds;
    public static bool operator <=(QelTimespan a, QelTimespan b) => a.Milliseconds <= b.Milliseconds;
    public static bool operator >=(QelTimespan a, QelTimespan b) => a.Milliseconds >= b.Milliseconds;

    public int CompareTo(QelTimespan other) => Milliseconds.CompareTo(other.Milliseconds);
    public bool Equals(QelTimespan other) => Milliseconds == other.Milliseconds;
    public override bool Equals(object? other) => other is QelTimespan span && Equals(span);
    public override int GetHashCode() => Milliseconds.GetHashCode();

    /// <summary>As on a clock: "1T01:30", with seconds and their thousandths only where there are any.</summary>
    public override string ToString()
    {
        var text = new StringBuilder();
        // The sign is written once, up front, because all parts below come without one: -25 hours
        // read "-1T01:00".
        if (IsNegative) text.Append('-');
        // Widened to long first, because Math.Abs throws on the lowest int.
        if (IsAtLeastADay) text.Append(Plain(Math.Abs((long)DaysUncapped))).Append('T');
        text.Append(Padded(Hours24, 2)).Append(':').Append(Padded(Minutes60, 2));
        // Thousandths alone also bring the seconds in, so that they have a field to follow: 60,005
        // ms read "00:01:00.005".
        if (Seconds60 != 0 || Milliseconds1000 != 0) text.Append(':').Append(Padded(Seconds60, 2));
        if (Milliseconds1000 != 0) text.Append('.').Append(Padded(Milliseconds1000, 3));
        return text.ToString();
    }

    /// <summary>In English words, for logs and the console: "1 day, 2 hours".</summary>
    public string ToStringLong()
    {
        // Filled by Add in the order of the calls, which is the order of the words. Weeks have no
        // word of their own: 10 days stay "10 days".
        var parts = new List<string>();
        Add(Math.Abs((long)DaysUncapped), "day");
        Add(Hours24, "hour");
        Add(Minutes60, "minute");
        Add(Seconds60, "second");
        Add(Milliseconds1000, "millisecond");
        // Milliseconds are among the parts, so a span of 1 ms still has a word, and zero reads
        // "none".
        return (IsNegative ? "minus " : "") + (parts.Count == 0 ? "none" : string.Join(", ", parts));

        void Add(long count, string unit)
        {
            // Parts of zero are left out, so 24 hours and 5 seconds read "1 day, 5 seconds".
            if (count != 0) parts.Add($"{Plain(count)} {unit}{(count == 1 ? "" : "s")}");
        }
    }

    /// <summary>The two largest units: "2w3d".</summary>
    public string ToStringTwoComponentShort()
    {
        // The first match wins, so the units must be tested from the largest down. The larger
        // number is signed and the smaller isn't: -90 seconds read "-1m30s". A smaller part of
        // zero stays: "1w0d".
        if (IsAtLeastAWeek) return Pair(WeeksUncapped, "w", Days7, "d");
        if (IsAtLeastADay) return Pair(DaysUncapped, "d", Hours24, "h");
        if (IsAtLeastAnHour) return Pair(HoursUncapped, "h", Minutes60, "m");
        if (IsAtLeastAMinute) return Pair(MinutesUncapped, "m", Seconds60, "s");
        if (IsAtLeastASecond) return Pair(SecondsUncapped, "s", Milliseconds1000, "ms");
        // Below a second there is just one unit left, and zero reads "0ms".
        return Plain(Milliseconds) + "ms";

        static string Pair(int large, string largeUnit, int small, string smallUnit) => Plain(large) + largeUnit + Plain(small) + smallUnit;
    }

    /// <summary>Days, a begun one counting whole.</summary>
    public string ToStringDays()
    {
        var days = DaysUncapped;
        // Any rest beyond whole days counts as one more: 25 hours give 2, exactly 24 give 1, and
        // -25 hours give -2.
        if (Milliseconds % MillisecondsPerDay != 0) days += days < 0 ? -1 : 1;
        return Plain(days);
    }

    /// <summary>
    /// Compares on both sides of zero instead of using Math.Abs, which throws on the lowest long.
    /// </summary>
    private bool IsAtLeast(long unit) => Milliseconds >= unit || Milliseconds <= -unit;

    /// <summary>
    /// The remainder drops the larger units, the division drops the smaller ones, and Abs removes
    /// the sign that C# leaves on a remainder. For the minutes of 90 minutes, 5,400,000 % 3,600,000
    /// is 1,800,000, and by 60,000 that is 30.
    /// </summary>
    private int Part(long unit, long nextUnit) => (int)Math.Abs(Milliseconds % nextUnit / unit);

    /// <summary>
    /// The invariant culture keeps digits and minus sign the same on every device.
    /// </summary>
    private static string Plain(long number) => number.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// Fills up with leading zeros: 5 in 3 digits is "005".
    /// </summary>
    private static string Padded(int number, int digits) => number.ToString("D" + digits, CultureInfo.InvariantCulture);
}
