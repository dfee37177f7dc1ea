using System.Globalization;

namespace QELLib.Times;

/// <summary>Short date texts that read the same in every culture; the time has no separators, so that they fit in file names.</summary>
public static class DateTimeExtensions
{
    private const string Date = "yyyy-MM-dd";
    private const string Minutes = "yyyy-MM-ddTHHmm";
    private const string Seconds = "yyyy-MM-ddTHHmmss";

    public static string ToStringISO8601Date(this DateTime time) => time.ToString(Date, CultureInfo.InvariantCulture);
    public static string ToStringISO8601Minutes(this DateTime time) => time.ToString(Minutes, CultureInfo.InvariantCulture);
    public static string ToStringISO8601Seconds(this DateTime time) => time.ToString(Seconds, CultureInfo.InvariantCulture);

    public static string ToStringISO8601Date(this DateTimeOffset time) => time.ToString(Date, CultureInfo.InvariantCulture);
    public static string ToStringISO8601Minutes(this DateTimeOffset time) => time.ToString(Minutes, CultureInfo.InvariantCulture);
    public static string ToStringISO8601Seconds(this DateTimeOffset time) => time.ToString(Seconds, CultureInfo.InvariantCulture);
}
