using System.Globalization;

namespace QELLib.Texts;

/// <summary>The language and region that the device is set to, asked anew each time.</summary>
public static class SystemLocale
{
    private static readonly CultureInfo American = CultureInfo.GetCultureInfo("en-US");

    public static string LanguageCodeISO => Locale.TwoLetterISOLanguageName switch
    {
        // some systems still use the codes of 1988
        "in" => "id",
        "iw" => "he",
        "ji" => "yi",
        var code => code,
    };

    public static string LanguageTagIETF => Locale.IetfLanguageTag;
    public static List<string> LanguageTagIETFPreferences => [LanguageTagIETF];

    /// <summary>Empty when the device names a language alone.</summary>
    public static string RegionCodeISO => Region?.TwoLetterISORegionName ?? "";

    public static string LanguageNameEnglish => Language.EnglishName;
    public static string LanguageNameNative => Language.NativeName;
    public static string LocaleNameEnglish => Locale.EnglishName;
    public static string LocaleNameNative => Locale.NativeName;
    public static string RegionNameEnglish => Region?.EnglishName ?? "";
    public static string RegionNameNative => Region?.NativeName ?? "";

    // A system without any setting counts as American.
    private static CultureInfo Locale => CultureInfo.CurrentCulture is { Name.Length: > 0 } locale ? locale : American;
    private static CultureInfo Language => CultureInfo.GetCultureInfo(Locale.TwoLetterISOLanguageName);
    private static RegionInfo? Region => Locale.IsNeutralCulture ? null : new RegionInfo(Locale.Name);
}
