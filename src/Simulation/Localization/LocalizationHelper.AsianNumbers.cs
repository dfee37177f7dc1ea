using System.Globalization;

namespace Simulation.Localization;

// Korean and Japanese count in ten thousands, and a shortened number keeps its two leading digits:
// 123,456,789 is 1 hundred-million and 2000 ten-thousands.
public static partial class LocalizationHelper
{
    private static string FormatAsian(long value, int factor, CultureInfo culture, AsianNumberFormat format, in AsianNumberParts parts)
    {
        // beyond thousands of trillions there is no unit word left
        if (factor > FactorBeyondUnits) return value.ToString("N0", culture);

        return format switch
        {
            AsianNumberFormat.MixNumbers => GetAsianFormatMixNumbers(parts.FlatFactor, parts.TargetFactor, parts.LeadingDigit, parts.SecondDigit, parts.Test, parts.Test2, parts.TargetFactorB, parts.FlatFactorR, parts.TargetFactorR, isJapanese: false),
            AsianNumberFormat.Short => GetAsianFormatShort(parts.FlatFactor, parts.TargetFactor, parts.LeadingDigit, parts.SecondDigit, parts.FlatFactorR, parts.TargetFactorR, isJapanese: false),
            _ => value.ToString("N0", culture),
        };
    }

    /// <summary>Every unit spelled out: 1 ten-thousand 5 thousand.</summary>
    public static string GetAsianFormatShort(
        int flatFactor, int targetFactor, long valueRemainsActual, long valueRemain, int flatFactorR, int targetFactorR, bool isJapanese)
    {
        var first = valueRemainsActual + GetFactorLocalized(flatFactor);
        if (valueRemain < 1) return first + GetFactorLocalized(targetFactor);

        var second = valueRemain + GetFactorLocalized(flatFactorR);
        // 1 hundred 5 ten [ten-thousands] share their large unit, 1 [ten-thousand] 5 thousand do not
        return targetFactorR == targetFactor
            ? first + second + GetFactorLocalized(targetFactor)
            : first + GetFactorLocalized(targetFactor) + second + GetFactorLocalized(targetFactorR);
    }

    /// <summary>Digits between the large units: 1 ten-thousand 5000.</summary>
    public static string GetAsianFormatMixNumbers(
        int flatFactor, int targetFactor, long valueRemainsActual, long valueRemain, long test, long test2, int targetFactorB, int flatFactorR, int targetFactorR, bool isJapanese)
    {
        var (a, unitA, b, unitB) = flatFactor > 0
            ? (valueRemain, targetFactorB, test, targetFactor)
            : (valueRemainsActual, targetFactor, test2, targetFactorB);

        var text = targetFactor - targetFactorR >= 1 && a >= 1 ? a + GetFactorLocalized(unitA) : "";
        return b >= 1 ? text + b + GetFactorLocalized(unitB) : text;
    }

    /// <summary>The word for 10 to a power; empty for powers that have none.</summary>
    public static string GetFactorLocalized(int factor) => factor switch
    {
        1 => LocalizedTerms.Utility.NUMBER_NAME_TEN,
        2 => LocalizedTerms.Utility.NUMBER_NAME_HUNDRED,
        3 => LocalizedTerms.Utility.NUMBER_NAME_THOUSAND,
        4 => LocalizedTerms.Utility.NUMBER_NAME_TEN_THOUSAND,
        8 => LocalizedTerms.Utility.NUMBER_NAME_HUNDRED_MILLION,
        12 => LocalizedTerms.Utility.NUMBER_NAME_TRILLION,
        _ => "",
    };

    public static char GetChar(int factor, bool isJapanese) => factor switch
    {
        1 => isJapanese ? '十' : '십',
        2 => isJapanese ? '百' : '백',
        3 => isJapanese ? '千' : '천',
        4 => isJapanese ? '万' : '만',
        8 => isJapanese ? '億' : '억',
        12 => isJapanese ? '兆' : '조',
        _ => '\0',
    };

    /// <param name="count">How many digits the number has.</param>
    /// <param name="a">Only the small unit, without the large one behind it.</param>
    public static string GetFactorNameKO(int count, bool a) => count switch
    {
        0 => "None",
        1 => "Single",
        2 => "십",
        3 => "백",
        4 => "천",
        5 => "만",
        6 => a ? "십" : "십만",
        7 => a ? "백" : "백만",
        8 => a ? "천" : "천만",
        9 => "억",
        10 => a ? "십" : "십억",
        11 => a ? "백" : "백억",
        12 => a ? "천" : "천억",
        13 => "조",
        _ => "too much",
    };
}
