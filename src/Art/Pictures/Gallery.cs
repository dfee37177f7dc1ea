using System.Collections.Concurrent;
using Material.Icons;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>
/// All pictures by name. The first word names the family, the others say which one is meant: "sign/Truck", "key/green/down", "flag/SE".
/// </summary>
public static class Gallery
{
    private static readonly ConcurrentDictionary<string, Picture?> Known = new();

    private static readonly Dictionary<string, Func<string[], Picture?>> Families = new()
    {
        ["white"] = _ => new Picture((c, box) => c.Round(box, 0, Fill(0xFFFFFF))),
        ["sign"] = words => Kind(words, 0) is { } kind ? Sign(kind, Tone.Find(Word(words, 1))) : null,
        ["solid"] = words => Kind(words, 0) is { } kind ? Solid(kind, Tone.Find(Word(words, 1)) ?? Tone.Gold, Word(words, 2)) : null,
        ["flag"] = words => Flags.CodeOf(Word(words, 0)) is { } code
            ? new Picture((c, box) => Flags.Draw(c, code, box, box.Height * 0.15f)) { Margin = 4, Aspect = 1.5f }
            : null,
        ["emblem"] = Emblem,
        ["thing"] = words => Things.Find(string.Join('/', words)),
        ["shadow"] = words => Things.Find(string.Join('/', words), silhouette: 0x4A6188),
        ["plate"] = words => Plate.Find(Word(words, 0)) is { } plate ? Panels.Plate(plate) : null,
        ["key"] = words => Tone.Find(Word(words, 0)) is { } tone ? Panels.Key(tone, Word(words, 1)) : null,
        ["stage"] = words => Tone.Find(Word(words, 0)) is { } tone ? Panels.Stage(tone) : null,
        ["bar"] = words => Panels.Bar(Tone.Find(Word(words, 0))),
        ["mark"] = _ => Panels.Mark(),
        ["head"] = words => Panels.Head(Tone.Find(Word(words, 0)) ?? Tone.Blue),
        ["banner"] = words => Tone.Find(Word(words, 0)) is { } tone ? Panels.Banner(tone) : null,
        ["rays"] = _ => Tokens.Rays(),
        ["spinner"] = _ => Tokens.Spinner(),
        ["disc"] = _ => Tokens.Disc(),
        ["dial"] = words => Tone.Find(Word(words, 0)) is { } tone ? Tokens.Dial(tone) : null,
        ["tile"] = words => Tokens.Tile(Tone.Find(Word(words, 0))),
        ["count"] = words => Tone.Find(Word(words, 0)) is { } tone ? Tokens.Count(tone) : null,
        ["knob"] = words => Tone.Find(Word(words, 0)) is { } tone ? Tokens.Knob(tone) : null,
        ["arrow"] = _ => Panels.Arrow(),
        ["ring"] = words => Panels.Ring(Word(words, 0) == "round"),
        ["round"] = words => Panels.Round(Word(words, 0)),
        ["ground"] = words => GroundPictures.Find(words),
        ["illustration"] = words => Word(words, 0) == "game" ? Illustration.Picture : null,
    };

    /// <summary>None when there is no such picture.</summary>
    public static Picture? Find(string name) => Known.GetOrAdd(name, static name =>
    {
        var words = name.Split('/');
        return Families.TryGetValue(words[0], out var family) ? family(words[1..]) : null;
    });

    /// <summary>A white sign for keys, with an edge if a tone is given. A tint colours it.</summary>
    private static Picture Sign(MaterialIconKind kind, Tone? tone) => new((c, box) =>
    {
        float size = MathF.Min(box.Width, box.Height), edge = tone is null ? 0 : Math.Clamp(size * 0.045f, 1.5f, 2.5f);
        Signs.Flat(c, kind, box.MidX, box.MidY, size, Ink.White, tone?.Edge ?? 0, edge);
    })
    { Margin = tone is null ? 1 : 6 };

    /// <summary>A solid two-tone sign that stands alone.</summary>
    /// <param name="kind">Its outline.</param>
    /// <param name="tone">Its colours.</param>
    /// <param name="manner">"large" fills the box, "rim" does so with a white line around; or nothing.</param>
    private static Picture Solid(MaterialIconKind kind, Tone tone, string manner) => new((c, box) =>
    {
        var size = MathF.Min(box.Width, box.Height) * (manner.Length > 0 ? 1 : 0.83f);
        if (manner == "rim") Signs.Flat(c, kind, box.MidX, box.MidY - size * 0.02f, size, Ink.White, Ink.White, size * 0.1f);
        Signs.Solid(c, kind, box.MidX, box.MidY, size, tone);
    })
    { Margin = manner.Length > 0 ? 8 : 0 };

    /// <summary>"emblem/2/0/Truck/blue/red": outline, pattern, sign, ground, marks.</summary>
    private static Picture? Emblem(string[] words)
    {
        if (!int.TryParse(Word(words, 0), out int outline) || !int.TryParse(Word(words, 1), out int pattern) || outline < 0 || pattern < 0) return null;
        if (Kind(words, 2) is not { } sign || Tone.Find(Word(words, 3)) is not { } back || Tone.Find(Word(words, 4)) is not { } marks) return null;
        return new Picture((c, box) => Emblems.Draw(c, box.MidX, box.MidY, MathF.Min(box.Width, box.Height) * 0.82f, outline, pattern, sign, back, marks));
    }

    private static string Word(string[] words, int index) => index < words.Length ? words[index] : "";

    private static MaterialIconKind? Kind(string[] words, int index) =>
        Word(words, index) is { Length: > 0 } name && !char.IsDigit(name[0]) && Enum.TryParse<MaterialIconKind>(name, true, out var kind) ? kind : null;
}
