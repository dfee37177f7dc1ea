/*
 * Writes a duration as text by testing hours, then minutes, then seconds, and filling the template
 * of the first unit that passes. The templates are translated at each call, so results follow the
 * current language, and a day count of exactly 1 swaps in a template of its own. Except where a
 * reference time picks the unit, a unit takes over only past its full size: 60 minutes still read
 * as minutes, 61 as an hour.
 */
namespace Simulation.Localization;

/// <summary>Durations in the player's language.</summary>
public static class QelTimespanExtensions
{
    /// <summary>Like a clock, with up to four units.</summary>
    public static string ToStringLocalizedReadable(this QelTimespan time)
    {
        // Exactly 24 hours stay in the hours form; 25 hours give 1 day and 1 hour. The single-day
        // template gets the same four values, so its hours, minutes and seconds keep the numbers 1
        // to 3.
        if (time.HoursUncapped > 24)
            return string.Format(Days(time, LocalizedTerms.Utility.TIME_DDHHMMSS_PARAMS_0123, "Utility/TIME_ONE_DAY_HHMMSS_PARAMS_0123"),
                time.DaysUncapped, time.Hours24, time.Minutes60, time.Seconds60);
        if (time.MinutesUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_HHMMSS_PARAMS_012, time.HoursUncapped, time.Minutes60, time.Seconds60);
        if (time.SecondsUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_MMSS_PARAMS_01, time.MinutesUncapped, time.Seconds60);
        // A negative time fails the tests above and ends here, where it is shown as 0.
        return string.Format(LocalizedTerms.Utility.TIME_SS_PARAMS_0, Math.Max(0, time.SecondsUncapped));
    }

    /// <summary>One whole number in the largest unit that fits.</summary>
    public static string ToStringLocalizedReadableLong(this QelTimespan time)
    {
        // The rest is dropped: 36 hours read as the single day.
        if (time.HoursUncapped > 24) return string.Format(LongDays(time), time.DaysUncapped);
        if (time.MinutesUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_HOURS_LONG_PARAMS_0, time.HoursUncapped);
        if (time.SecondsUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_MINUTES_LONG_PARAMS_0, time.MinutesUncapped);
        return string.Format(LocalizedTerms.Utility.TIME_SECONDS_LONG_PARAMS_0, Math.Max(0, time.SecondsUncapped));
    }

    /// <summary>One whole number in the unit that suits another time, so that several labels agree.</summary>
    public static string ToStringLocalizedReadableLong(this QelTimespan time, QelTimespan referenceTimespan)
    {
        // Time that has run out reads as 0 seconds whatever the reference is, instead of 0 days or
        // 0 hours.
        if (!time.IsPositive) return string.Format(LocalizedTerms.Utility.TIME_SECONDS_LONG_PARAMS_0, 0);
        // The limits are one lower than in the other methods, so a reference of exactly 24 hours
        // already gives days. The number still comes from the time itself: 5 hours against a
        // reference of 30 read as 0 days.
        if (referenceTimespan.HoursUncapped > 23) return string.Format(LongDays(time), time.DaysUncapped);
        if (referenceTimespan.MinutesUncapped > 59) return string.Format(LocalizedTerms.Utility.TIME_HOURS_LONG_PARAMS_0, time.HoursUncapped);
        if (referenceTimespan.SecondsUncapped > 59) return string.Format(LocalizedTerms.Utility.TIME_MINUTES_LONG_PARAMS_0, time.MinutesUncapped);
        return string.Format(LocalizedTerms.Utility.TIME_SECONDS_LONG_PARAMS_0, time.SecondsUncapped);
    }

    /// <summary>One number with a decimal, or whole days.</summary>
    public static string ToStringLocalizedReadableLongWithFraction(this QelTimespan time)
    {
        if (time.HoursUncapped >= 25) return string.Format(LongDays(time), time.DaysUncapped);
        // 90 minutes become 1.5 hours. The number goes in as finished text, so string.Format can't
        // change its decimal sign.
        if (time.MinutesUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_HOURS_LONG_PARAMS_0, WithDecimal(time.HoursWithFraction));
        if (time.SecondsUncapped > 60) return string.Format(LocalizedTerms.Utility.TIME_MINUTES_LONG_PARAMS_0, WithDecimal(time.MinutesWithFraction));
        // Zero or less gives a plain 0 without a decimal.
        return string.Format(LocalizedTerms.Utility.TIME_SECONDS_LONG_PARAMS_0, time.IsPositive ? WithDecimal(time.SecondsWithFraction) : 0);
    }

    /// <summary>One or two short units; the second one only if there is something to count.</summary>
    public static string ToStringLocalizedReadableShortPartial(this QelTimespan time)
    {
        if (time.HoursUncapped > 24)
            return Join(Days(time, LocalizedTerms.Utility.TIME_DAYS_SHORT_PARAMS_0, "Utility/TIME_ONE_DAY_SHORT_PARAMS_0"), time.DaysUncapped,
                LocalizedTerms.Utility.TIME_HOURS_SHORT_PARAMS_0, time.Hours24);
        // Units below the second are left out: 61 minutes and 20 seconds show 1 hour and 1 minute.
        if (time.MinutesUncapped > 60)
            return Join(LocalizedTerms.Utility.TIME_HOURS_SHORT_PARAMS_0, time.HoursUncapped, LocalizedTerms.Utility.TIME_MINUTES_SHORT_PARAMS_0, time.Minutes60);
        if (time.SecondsUncapped > 60)
            return Join(LocalizedTerms.Utility.TIME_MINUTES_SHORT_PARAMS_0, time.MinutesUncapped, LocalizedTerms.Utility.TIME_SECONDS_SHORT_PARAMS_0, time.Seconds60);
        return string.Format(LocalizedTerms.Utility.TIME_SECONDS_SHORT_PARAMS_0, Math.Max(0, time.SecondsUncapped));
    }

    private static string LongDays(QelTimespan time) => Days(time, LocalizedTerms.Utility.TIME_DAYS_LONG_PARAMS_0, "Utility/TIME_ONE_DAY_LONG_PARAMS_0");

    /// <summary>Some languages write the word out, and have another one for a single day.</summary>
    private static string Days(QelTimespan time, string format, string singleDay) => time.DaysUncapped == 1 ? Texts.Translate(singleDay) : format;

    /// <summary>
    /// With a smaller count of 0 only the first unit remains, so 48 hours read as 2 days without "0
    /// hours" behind them.
    /// </summary>
    private static string Join(string format, int count, string smallerFormat, int smallerCount) =>
        smallerCount < 1 ? string.Format(format, count) : $"{string.Format(format, count)} {string.Format(smallerFormat, smallerCount)}";

    /// <summary>
    /// Rounds to one decimal and keeps it even when it is 0, with the decimal sign of the game's
    /// language and not the device's.
    /// </summary>
    private static string WithDecimal(float number) => number.ToString("F1", LocalizationHelper.LanguageCulture);
}
