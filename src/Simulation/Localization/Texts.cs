using System.Collections.ObjectModel;
using System.Globalization;
using Engine.Logs;
using Engine.Scenes;
using Engine.Storage;

namespace Simulation.Localization;

/// <summary>
/// Every text of the game in the language that the player chose. A term is a category and a name, "General/OK_TEXT";
/// its texts stand in "texts/en.json" and its sisters, and the names that come from the world's tables in "texts/names.en.json".
/// </summary>
public static class Texts
{
    private const string ChosenLanguage = "Language";

    private static readonly HashSet<string> Missed = [];
    private static readonly Dictionary<string, TextTable> OtherTables = [];
    private static TextTable? _table;

    /// <summary>Everything that shows a text reads it again.</summary>
    public static event Action? Changed;

    /// <summary>The first one is complete, and is for players whose own language is not among them.</summary>
    public static IReadOnlyList<TextLanguage> Languages { get; } =
        [new("English", "en"), new("German", "de"), new("Japanese", "ja"), new("Korean", "ko", IsOffered: false)];

    /// <summary>Setting it tells everybody and keeps the choice for the next start.</summary>
    public static string Language
    {
        get => Current.Name;
        set
        {
            if (Languages.FirstOrDefault(language => language.Name == value) is not { } chosen)
            {
                Log.Warning($"The game has no texts in \"{value}\"");
                return;
            }
            Settings.Set(ChosenLanguage, chosen.Name);
            if (chosen == Current) return;
            Current = chosen;
            Reload();
        }
    }

    public static string LanguageCode => Current.Code;

    /// <summary>The language that the player once chose on this device; empty before the first choice.</summary>
    public static string SavedLanguage => Settings.GetText(ChosenLanguage);

    /// <summary>The device's own language, or the first one when the player couldn't choose it.</summary>
    public static string DeviceLanguage => Languages.FirstOrDefault(static language =>
        language.IsOffered && language.Code == CultureInfo.CurrentUICulture.TwoLetterISOLanguageName)?.Name ?? Languages[0].Name;

    private static TextLanguage Current
    {
        get => field ??= Languages.FirstOrDefault(language => language.Name == SavedLanguage) ?? Languages.First(language => language.Name == DeviceLanguage);
        set;
    }

    private static TextTable Table => _table ??= TextTable.Load(Current.Code, Languages[0].Code);

    /// <summary>A term that no language has is an error, and empty. So is the empty term, without the error.</summary>
    public static string Translate(string term)
    {
        if (Table.TryGet(term, out var text)) return text;
        ReportMissing(term);
        return "";
    }

    /// <summary>A text with its "{0}" filled.</summary>
    public static string Format(string term, params object?[] values) => string.Format(LocalizationHelper.LanguageCulture, Translate(term), values);

    /// <summary>"Speed: 60", with the term's text before the colon.</summary>
    public static string Attribute(string term, string value) => LocalizationHelper.FormatAttribute(Translate(term), value);

    /// <summary>Translates for somebody who may read another language than this one's player; without a known language, into the current one.</summary>
    public static string Translate(string term, string? language)
    {
        var code = GetCode(language ?? "");
        if (code.Length == 0 || code == Current.Code) return Translate(term);
        if (!OtherTables.TryGetValue(code, out var table)) OtherTables[code] = table = TextTable.Load(code, Languages[0].Code);
        return table.TryGet(term, out var text) ? text : "";
    }

    /// <summary>Translates a term that may well have no text: it gives an empty one then.</summary>
    public static string TryTranslate(string? term) => Table.TryGet(term ?? "", out var text) ? text : "";

    public static bool Has(string term) => Table.TryGet(term, out _);

    /// <summary>The full terms of a category, in the order of the file.</summary>
    public static ReadOnlyCollection<string> TermsOf(string category) => Table.TermsOf(category);

    public static string GetName(string code) => Languages.FirstOrDefault(language => language.Code == code)?.Name ?? "";
    public static string GetCode(string name) => Languages.FirstOrDefault(language => language.Name == name)?.Code ?? "";

    /// <summary>Reads the files again and lets every text be written anew.</summary>
    public static void Reload()
    {
        _table = null;
        OtherTables.Clear();
        Missed.Clear();
        Changed?.Invoke();
        Stage.AnnounceLanguage();
    }

    private static void ReportMissing(string term)
    {
        // where there are no texts at all, it isn't the term that is wrong
        if (term.Length > 0 && !Table.IsEmpty && Missed.Add(term)) Log.Error($"No {Current.Name} text for \"{term}\"");
    }
}
