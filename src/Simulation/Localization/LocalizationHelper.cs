using System.Globalization;

namespace Simulation.Localization;

/// <summary>Writes numbers, prices, dates and the names of things for people to read.</summary>
public static partial class LocalizationHelper
{
    /// <summary>A whole number with its groups set apart.</summary>
    public const string IntFormat = "{0:N0}";
    public const string LongFormat = IntFormat;

    public const string NON_BREAKING_SPACE = "\u00A0";

    /// <summary>Stands for an amount without end.</summary>
    public const string Infinite = "\u221E";

    private static CultureInfo? _cultureInfo;

    public static string Format(int number) => FormatInt(number);
    public static string Format(long number) => FormatLong(number);
    public static string Format(float number) => FormatFloat(number);
    public static string Format(bool val) => FormatBool(val);

    public static string FormatInt(int number) => FormatLong(number);

    public static string FormatLong(long number) => number.ToString("N0", GetCulture());

    /// <summary>Rounded to a whole number, halves away from zero.</summary>
    // adding zero takes the sign from a rounded -0.4
    public static string FormatFloat(float number) => (MathF.Round(number, MidpointRounding.AwayFromZero) + 0f).ToString("N0", GetCulture());

    /// <summary>A share of 1, as a whole number.</summary>
    public static string FormatPercent(float share) => share.ToString("P0", LanguageCulture);

    public static string FormatBool(bool val) => val ? LocalizedTerms.General.YES_TEXT : LocalizedTerms.General.NO_TEXT;

    /// <summary>Whole numbers follow the device, whatever language the game speaks.</summary>
    public static CultureInfo GetCulture()
    {
        if (_cultureInfo is not null) return _cultureInfo;

        _cultureInfo = new CultureInfo(CultureInfo.CurrentCulture.Name, useUserOverride: false);
        _cultureInfo.NumberFormat.NumberGroupSeparator = NON_BREAKING_SPACE;
        return _cultureInfo;
    }
}
