/*
 * Turns a kind of period and a count into a time span, and into words. GetInterval multiplies
 * fixed lengths for seconds up to Days365, but for Month and Year it walks the calendar from the
 * given date, so the span depends on the start: one month from 31 January is 28 days, or 29 in a
 * leap year. None gives zero. GetOrdinalText sets the number's word from GetOrdinalNumber into the
 * pattern from GetOrdinalLengthFormat.
 */
using Simulation.Localization;

namespace Simulation.Shopping;

/// <summary>The periods of what is bought over time.</summary>
public static class OvertimeHelpers
{
    /// <summary>
    /// Each word completes a translation key, so another spelling here would look up another key.
    /// The word for n stands at index n - 1.
    /// </summary>
    private static readonly string[] Ordinals = ["FIRST", "SECOND", "THIRD", "FOURTH", "FIFTH", "SIXTH", "SEVENTH", "EIGHT", "NINTH", "TENTH"];

    /// <summary>
    /// The numbers follow from the position, 0 for Second up to 10 for None. A member put in
    /// between would shift those after it, and an unset value reads as Second, not None.
    /// </summary>
    public enum LengthInterval { Second, Minute, Hour, Day, Days7, Days30, Days365, Month, Year, Days15, None }

    /// <summary>Months are those of the calendar, from a moment in UTC on. A year counts as a month; <c>Days365</c> is the long one.</summary>
    public static QelTimespan GetInterval(LengthInterval interval, DateTime created, int intervalCount) => interval switch
    {
        LengthInterval.Second => QelTimespan.FromSeconds(intervalCount),
        LengthInterval.Minute => QelTimespan.FromMinutes(intervalCount),
        LengthInterval.Hour => QelTimespan.FromHours(intervalCount),
        LengthInterval.Day => QelTimespan.FromDays(intervalCount),
        LengthInterval.Days7 => QelTimespan.FromWeeks(intervalCount),
        LengthInterval.Days15 => QelTimespan.FromDays(15 * intervalCount),
        LengthInterval.Days30 => QelTimespan.FromDays(30 * intervalCount),
        LengthInterval.Days365 => QelTimespan.FromDays(365 * intervalCount),
        LengthInterval.Month or LengthInterval.Year => QelTimespan.From(TraverseMonths(created, intervalCount) - created),
        _ => QelTimespan.Zero,
    };

    /// <summary>Counts months by the calendar, whatever the days; negative when the first date is the earlier one.</summary>
    public static int GetMonthsInBetween(DateTime date1, DateTime date2) => (date1.Year - date2.Year) * 12 + date1.Month - date2.Month;

    /// <summary>A day that the month doesn't have becomes its last.</summary>
    public static DateTime TraverseMonths(DateTime start, int months) => start.AddMonths(months);
    /// <summary>
    /// A negative count goes back in time; a result outside the range of DateTime throws, as it
    /// does for months.
    /// </summary>
    public static DateTime TraverseDays(DateTime start, int days) => start.AddDays(days);

    /// <summary>
    /// 3 takes the word at index 2 and so the key Utility/ORDINAL_NUMBER_THIRD. Zero, negative
    /// numbers and those from 11 on get the generic pattern with the number itself.
    /// </summary>
    public static string GetOrdinalNumber(int n) => n >= 1 && n <= Ordinals.Length
        ? Texts.Translate($"Utility/ORDINAL_NUMBER_{Ordinals[n - 1]}")
        : string.Format(LocalizedTerms.Utility.ORDINAL_NUMBER_GENERIC_PARAMS_0, n);

    /// <summary>
    /// Thirty days read as a month and 365 days as a year, though GetInterval tells them apart.
    /// Days15 and None have no pattern of their own: the ordinal then stands alone.
    /// </summary>
    public static string GetOrdinalLengthFormat(LengthInterval interval) => interval switch
    {
        LengthInterval.Second => LocalizedTerms.Utility.TIME_SINGULAR_SECOND_PARAMS_0,
        LengthInterval.Minute => LocalizedTerms.Utility.TIME_SINGULAR_MINUTE_PARAMS_0,
        LengthInterval.Hour => LocalizedTerms.Utility.TIME_SINGULAR_HOUR_PARAMS_0,
        LengthInterval.Day => LocalizedTerms.Utility.TIME_SINGULAR_DAY_PARAMS_0,
        LengthInterval.Days7 => LocalizedTerms.Utility.TIME_SINGULAR_WEEK_PARAMS_0,
        LengthInterval.Days30 or LengthInterval.Month => LocalizedTerms.Utility.TIME_SINGULAR_MONTH_PARAMS_0,
        LengthInterval.Days365 or LengthInterval.Year => LocalizedTerms.Utility.TIME_SINGULAR_YEAR_PARAMS_0,
        _ => "{0}",
    };

    /// <summary>
    /// Weeks share the text for days here, unlike in GetOrdinalLengthFormat, so it fits a number of
    /// days: 14 for two weeks. Days15 and None give an empty text.
    /// </summary>
    public static string GetTimeLengthText(LengthInterval interval) => interval switch
    {
        LengthInterval.Second => LocalizedTerms.Utility.TIME_SECONDS_LONG_TEXT,
        LengthInterval.Minute => LocalizedTerms.Utility.TIME_MINUTES_LONG_TEXT,
        LengthInterval.Hour => LocalizedTerms.Utility.TIME_HOURS_LONG_TEXT,
        LengthInterval.Day or LengthInterval.Days7 => LocalizedTerms.Utility.TIME_DAYS_LONG_TEXT,
        LengthInterval.Days30 or LengthInterval.Month => LocalizedTerms.Utility.TIME_MONTH_LONG_TEXT,
        LengthInterval.Days365 or LengthInterval.Year => LocalizedTerms.Utility.TIME_YEARS_LONG_TEXT,
        _ => "",
    };

    /// <summary>As in "the third week".</summary>
    public static string GetOrdinalText(int n, LengthInterval interval) => string.Format(GetOrdinalLengthFormat(interval), GetOrdinalNumber(n));
}
