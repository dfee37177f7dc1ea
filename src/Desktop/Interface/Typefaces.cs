using System.Globalization;
using Engine.Logs;
using SkiaSharp;

namespace Desktop.Interface;

/// <summary>
/// The game's two voices, and the system's fonts for scripts that they lack. The title voice is a bold font thickened with a round pen:
/// so a plain text font turns into a friendly display font.
/// </summary>
internal sealed class Typefaces
{
    // of the size; from 0.07 on the dot of an i closes up
    private const float TitleFat = 0.06f;

    // fonts of the system are bold enough, and their characters denser
    private const float OtherFat = 0.015f;

    private readonly record struct Need(int Character, string Language, bool IsTitle, bool IsBold);

    // asked for any character, the system may answer Chinese with a Japanese font: try the right ones first
    private static readonly Dictionary<string, string[]> Preferred = new()
    {
        ["zh-Hans"] = ["Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC"],
        ["zh-Hant"] = ["Noto Sans CJK TC", "Microsoft JhengHei", "PingFang TC"],
    };

    private readonly List<Typeface> _all = [];
    private readonly Dictionary<Need, int> _found = [];
    private readonly Dictionary<(string Family, float Fat, bool IsBold), int> _others = [];
    private readonly int _title, _bold, _body;
    private bool _hasToldOfGap;

    public Typefaces()
    {
        SKTypeface bold = Load("font.title"), plain = Load("font.body");
        _title = Add(new(bold, TitleFat, isOwn: true));
        _bold = Add(new(bold, 0, isOwn: true));
        _body = Add(new(plain, 0, isOwn: true));
    }

    public Typeface this[int number] => _all[number];

    /// <summary>The number of the font that shows a character.</summary>
    public int Find(int character, string language, bool isTitle, bool isBold)
    {
        var own = isTitle ? _title : isBold ? _bold : _body;
        if (character <= ' ') return own;
        var need = new Need(character, language, isTitle, isBold);
        if (_found.TryGetValue(need, out var known)) return known;
        var found = _all[own].Has(character) ? own : FindOther(need);
        if (found is null) TellOfGap(character);
        return _found[need] = found ?? own;
    }

    public bool CanShow(int character, string language, bool searchFallbacks) =>
        _all[_body].Has(character) || searchFallbacks && FindOther(new(character, language, false, false)) is not null;

    /// <summary>Once: where one letter of a script is missing, all are.</summary>
    private void TellOfGap(int character)
    {
        if (_hasToldOfGap || CharUnicodeInfo.GetUnicodeCategory(character) is UnicodeCategory.Control or UnicodeCategory.Format) return;
        _hasToldOfGap = true;
        Log.Warning($"No font on this machine has the letter U+{character:X4}, so texts in its script stay blank until one is installed.");
    }

    private int? FindOther(Need need)
    {
        var style = need.IsTitle || need.IsBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        foreach (var family in Preferred.GetValueOrDefault(need.Language, []))
            if (SKFontManager.Default.MatchFamily(family, style) is { } right && AddOther(right, need) is var known && _all[known].Has(need.Character))
                return known;
        return SKFontManager.Default.MatchCharacter(null, style, [need.Language], need.Character) is { } any ? AddOther(any, need) : null;
    }

    private int AddOther(SKTypeface skia, Need need)
    {
        var fat = need.IsTitle ? OtherFat : 0;
        var key = (skia.FamilyName, fat, need.IsTitle || need.IsBold);
        if (_others.TryGetValue(key, out var known)) return known;
        return _others[key] = Add(new(skia, fat, isOwn: false));
    }

    private int Add(Typeface face)
    {
        _all.Add(face);
        return _all.Count - 1;
    }

    private static SKTypeface Load(string name)
    {
        using var stream = typeof(Typefaces).Assembly.GetManifestResourceStream(name)!;
        using var data = SKData.Create(stream);
        return SKTypeface.FromData(data);
    }
}
