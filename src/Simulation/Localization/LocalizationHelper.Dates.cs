/*
 * Finds the translated names of weekdays and months, by a fixed switch for the one and a composed
 * term for the other.
 */
namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <param name="day">0 is Monday; anything outside the week has no name.</param>
    public static string GetWeekDayName(int day) => day switch
    {
        0 => LocalizedTerms.Utility.WEEKDAY_ABR_MONDAY,
        1 => LocalizedTerms.Utility.WEEKDAY_ABR_TUESDAY,
        2 => LocalizedTerms.Utility.WEEKDAY_ABR_WEDNESDAY,
        3 => LocalizedTerms.Utility.WEEKDAY_ABR_THURSDAY,
        4 => LocalizedTerms.Utility.WEEKDAY_ABR_FRIDAY,
        5 => LocalizedTerms.Utility.WEEKDAY_ABR_SATURDAY,
        6 => LocalizedTerms.Utility.WEEKDAY_ABR_SUNDAY,
        _ => "",
    };

    /// <summary>
    /// March gives "Utility/MONTH_03". The month is read at the value's own offset, so one instant
    /// can fall into different months.
    /// </summary>
    public static string GetMonthName(DateTimeOffset dateTimeOffset) => Texts.Translate($"Utility/MONTH_{dateTimeOffset.Month:00}");
}
