/*
 * Shortens big numbers in the way of a language. The public overloads gather the language code,
 * the formats and the starting power, and all end in the private FormatBigLong, which decides
 * whether to shorten at all. From there Korean and Japanese go through AsianNumberParts and
 * FormatAsian, and other languages through GetFormatted, which picks a unit of a thousand,
 * million, billion or trillion and puts the rounded number into a translated template. The only
 * state kept here is the cache of cultures.
 */
using System.Globalization;

namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>Shorter than this, a number is never shortened.</summary>
    private const int MinimumBigFactor = 4;

    /// <summary>From here on there is no unit word left.</summary>
    private const int FactorBeyondUnits = 15;

    /// <summary>
    /// Filled by GetLanguageCulture at the first use of a code. Callers share the cached instance,
    /// so they must not alter it.
    /// </summary>
    private static readonly Dictionary<string, CultureInfo> LanguageCultures = [];

    /// <summary>The way to write numbers with decimals: 1.5 is 1,5 in German, on any device.</summary>
    public static CultureInfo LanguageCulture => GetLanguageCulture(Texts.LanguageCode);

    public static string FormatBig(int value) => FormatBigLong(value);
    public static string FormatBig(int value, int startFormatFactor) => FormatBigLong(value, startFormatFactor);
    public static string FormatBig(long value) => FormatBigLong(value);
    public static string FormatBig(long value, int startFormatFactor) => FormatBigLong(value, startFormatFactor);

    /// <summary>In the game's language: 1.2 million.</summary>
    public static string FormatBigLong(long value)
    {
        var settings = FontLanguageManager.GetFormattingSettings(Texts.LanguageCode);
        // The type written at the discard picks the private overload; the public one with the same
        // inputs gives out a debug table instead.
        return FormatBigLong(value, Texts.LanguageCode, settings.BigNumberFormatArabic, settings.BigNumberFormatAsian, settings.StartBigFactor, out AsianNumberParts? _);
    }

    /// <param name="value">The number.</param>
    /// <param name="startFormatFactor">Below 10 to this power the number is written out.</param>
    public static string FormatBigLong(long value, int startFormatFactor)
    {
        // Only the formats come from the language here. The caller's power replaces
        // StartBigFactor, but a value below MinimumBigFactor still has no effect.
        var settings = FontLanguageManager.GetFormattingSettings(Texts.LanguageCode);
        return FormatBigLong(value, Texts.LanguageCode, settings.BigNumberFormatArabic, settings.BigNumberFormatAsian, startFormatFactor, out AsianNumberParts? _);
    }

    public static string FormatBig(
        int value, string cultureCode, ArabicNumberFormat arabicFormat, AsianNumberFormat asianFormat, int startBigFactor, out (string Name, string Value)[] debug) =>
        FormatBigLong(value, cultureCode, arabicFormat, asianFormat, startBigFactor, out debug);

    /// <param name="debug">The parts of an Asian form; empty for every other.</param>
    public static string FormatBigLong(
        long value, string cultureCode, ArabicNumberFormat arabicFormat, AsianNumberFormat asianFormat, int startBigFactor, out (string Name, string Value)[] debug)
    {
        var text = FormatBigLong(value, cultureCode, arabicFormat, asianFormat, startBigFactor, out AsianNumberParts? parts);
        // The parts stay null unless the Korean or Japanese branch was reached, so a number that
        // was not shortened gives an empty table too.
        debug = parts?.ToTable() ?? [];
        return text;
    }

    private static string FormatBigLong(
        long value, string cultureCode, ArabicNumberFormat arabicFormat, AsianNumberFormat asianFormat, int startBigFactor, out AsianNumberParts? parts)
    {
        parts = null;
        // The match is exact: a code with a region, such as "ko-KR", would be counted in
        // thousands.
        var isAsian = cultureCode is "ko" or "ja";
        // The power of ten of the leading digit: 4 for 12,345. Both branches choose their units by
        // it.
        var factor = MathHelpers.CountFactor(value, 10);
        var isPlain = isAsian ? asianFormat == AsianNumberFormat.None : arabicFormat == ArabicNumberFormat.None;
        // The larger limit wins. With a StartBigFactor of 6, 999,999 is written out and 1,000,000
        // is shortened; with 0 the minimum of 4 holds, so 9,999 is written out and 10,000 is
        // shortened.
        if (isPlain || factor < Math.Max(startBigFactor, MinimumBigFactor)) return FormatLong(value);

        var culture = GetLanguageCulture(cultureCode);
        if (!isAsian) return GetFormatted(culture, value, factor, arabicFormat);
        parts = new(value, factor);
        return FormatAsian(value, factor, culture, asianFormat, parts.Value);
    }

    /// <summary>The number in its unit with at most one decimal; written out when it is too large for any unit.</summary>
    public static string GetFormatted(CultureInfo culture, long value, int factor, ArabicNumberFormat format)
    {
        // This must come before the switch, whose last arm would otherwise count everything larger
        // in trillions.
        if (factor >= FactorBeyondUnits) return value.ToString("N0", culture);

        // Each unit serves three powers: 10,000,000 has factor 7 and is counted in millions. The
        // arms are tried in order, so they must stay ascending.
        var (unit, template) = factor switch
        {
            <= 5 => (1_000L, GetThousandFormat(format)),
            <= 8 => (1_000_000L, GetMillionFormat(format)),
            <= 11 => (1_000_000_000L, GetBillionFormat(format)),
            _ => (1_000_000_000_000L, GetTrillionFormat(format)),
        };
        // Decimal keeps ties exact, and they round away from zero: 1,250,000 becomes 1.25, then
        // 1.3, while 2,000,000 gives 2 without a decimal. The number enters the template as
        // finished text, so a numeric format in the template would not change it.
        return string.Format(culture, template, Math.Round((decimal)value / unit, 1, MidpointRounding.AwayFromZero).ToString("0.#", culture));
    }

    /// <summary>
    /// Gives the template into which GetFormatted puts the number already divided by a thousand.
    /// FormatBigLong never comes here with None, as it writes such numbers out first.
    /// </summary>
    public static string GetThousandFormat(ArabicNumberFormat format) => format switch
    {
        ArabicNumberFormat.Character => LocalizedTerms.Utility.NUMBER_NAME_THOUSAND_CHAR_PARAM_0,
        ArabicNumberFormat.Short => LocalizedTerms.Utility.NUMBER_NAME_THOUSAND_SHORT_PARAM_0,
        ArabicNumberFormat.Full => LocalizedTerms.Utility.NUMBER_NAME_THOUSAND_FULL_PARAM_0,
        _ => IntFormat,
    };

    public static string GetMillionFormat(ArabicNumberFormat format) => format switch
    {
        ArabicNumberFormat.Character => LocalizedTerms.Utility.NUMBER_NAME_MILLION_CHAR_PARAM_0,
        ArabicNumberFormat.Short => LocalizedTerms.Utility.NUMBER_NAME_MILLION_SHORT_PARAM_0,
        ArabicNumberFormat.Full => LocalizedTerms.Utility.NUMBER_NAME_MILLION_FULL_PARAM_0,
        _ => IntFormat,
    };

    public static string GetBillionFormat(ArabicNumberFormat format) => format switch
    {
        ArabicNumberFormat.Character => LocalizedTerms.Utility.NUMBER_NAME_BILLION_CHAR_PARAM_0,
        ArabicNumberFormat.Short => LocalizedTerms.Utility.NUMBER_NAME_BILLION_SHORT_PARAM_0,
        ArabicNumberFormat.Full => LocalizedTerms.Utility.NUMBER_NAME_BILLION_FULL_PARAM_0,
        _ => IntFormat,
    };

    public static string GetTrillionFormat(ArabicNumberFormat format) => format switch
    {
        ArabicNumberFormat.Character => LocalizedTerms.Utility.NUMBER_NAME_TRILLION_CHAR_PARAM_0,
        ArabicNumberFormat.Short => LocalizedTerms.Utility.NUMBER_NAME_TRILLION_SHORT_PARAM_0,
        ArabicNumberFormat.Full => LocalizedTerms.Utility.NUMBER_NAME_TRILLION_FULL_PARAM_0,
        _ => IntFormat,
    };

    /// <summary>"de" writes numbers as its main country does.</summary>
    private static CultureInfo GetLanguageCulture(string code)
    {
        // A code that .NET rejects throws before anything is stored, so the next call tries again.
        if (!LanguageCultures.TryGetValue(code, out var culture)) LanguageCultures[code] = culture = CultureInfo.CreateSpecificCulture(code);
        return culture;
    }
}
