using SkiaSharp;

namespace Desktop.Interface;

/// <summary>The kit's own font, and the system's for scripts that it lacks.</summary>
public static class Fonts
{
    private static readonly SKTypeface Title = Load("font.title"), Body = Load("font.body");
    private static readonly Dictionary<string, SKTypeface?> Found = [];

    // asked for any character, the system may answer Chinese with a Japanese font: try the right ones first
    private static readonly Dictionary<string, string[]> Preferred = new()
    {
        ["zh-Hans"] = ["Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC"],
        ["zh-Hant"] = ["Noto Sans CJK TC", "Microsoft JhengHei", "PingFang TC"],
    };

    public static SKTypeface For(int character, Voice voice, string language)
    {
        var own = voice == Voice.Title ? Title : Body;
        if (character <= ' ' || Has(own, character)) return own;
        var style = voice == Voice.Title ? SKFontStyle.Bold : SKFontStyle.Normal;
        foreach (var family in Preferred.GetValueOrDefault(language, []))
            if (Find(family, () => SKFontManager.Default.MatchFamily(family, style)) is { } f && Has(f, character)) return f;
        string block = $"{language} {character / 128} {voice}";
        if (Find(block, () => Match()) is { } known && Has(known, character)) return known;
        return Found[block] = Match() ?? own;

        SKTypeface? Match() => SKFontManager.Default.MatchCharacter(null, style, [language], character);
    }

    private static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.GetGlyph(character) != 0;
    }

    private static SKTypeface? Find(string key, Func<SKTypeface?> search) => Found.TryGetValue(key, out var f) ? f : Found[key] = search();

    private static SKTypeface Load(string name)
    {
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream(name)!;
        using var data = SKData.Create(stream);
        return SKTypeface.FromData(data);
    }
}
