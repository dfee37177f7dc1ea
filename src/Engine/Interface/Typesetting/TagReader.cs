using System.Globalization;

namespace Engine.Interface.Typesetting;

/// <summary>Reads the tags of a text, such as &lt;b&gt; or &lt;color=#FFCC00&gt;. What it doesn't know stays text.</summary>
internal static class TagReader
{
    private static readonly Dictionary<string, Color32> ColorNames = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = new(0, 0, 0),
        ["blue"] = new(0, 0, 255),
        ["green"] = new(0, 128, 0),
        ["grey"] = new(128, 128, 128),
        ["lightblue"] = new(173, 216, 230),
        ["orange"] = new(255, 128, 0),
        ["purple"] = new(160, 32, 240),
        ["red"] = new(255, 122, 102), // pure red can't be read inside a dark outline
        ["white"] = new(255, 255, 255),
        ["yellow"] = new(255, 235, 4),
    };

    /// <summary>Reads the tag that begins at the start of the text.</summary>
    /// <param name="text">From an opening bracket on.</param>
    /// <param name="state">Becomes what holds after the tag.</param>
    /// <param name="sprite">The number of the picture that the tag puts here, or -1.</param>
    /// <param name="isBreak">The tag ends the line.</param>
    /// <returns>How many characters the tag takes; 0 when there is none.</returns>
    public static int Read(ReadOnlySpan<char> text, ref TextState state, out int sprite, out bool isBreak)
    {
        (sprite, isBreak) = (-1, false);
        var end = text.IndexOf('>');
        if (end < 2) return 0;

        var tag = text[1..end];
        if (tag.Equals("br", StringComparison.OrdinalIgnoreCase)) isBreak = true;
        else if (tag.StartsWith("sprite", StringComparison.OrdinalIgnoreCase))
        {
            if (!TryReadSprite(tag[6..], out sprite)) return 0;
        }
        else if ((tag[0] == '/' ? Close(tag[1..], state) : Open(tag, state)) is { } next) state = next;
        else return 0;
        return end + 1;
    }

    private static bool TryReadSprite(ReadOnlySpan<char> tag, out int sprite)
    {
        tag = tag.Trim();
        if (tag.StartsWith("index", StringComparison.OrdinalIgnoreCase)) tag = tag[5..].Trim();
        if (tag.Length > 0 && tag[0] == '=' && int.TryParse(Unquote(tag[1..]), NumberStyles.None, CultureInfo.InvariantCulture, out sprite)) return true;
        sprite = -1;
        return false;
    }

    private static TextState? Open(ReadOnlySpan<char> tag, TextState state)
    {
        if (tag[0] == '#') return TryReadColor(tag, out var short_) ? state with { Colors = new(short_, state.Colors) } : null;

        var split = tag.IndexOf('=');
        if (split < 0)
            return tag.Length != 1 ? null : char.ToLowerInvariant(tag[0]) switch
            {
                'b' => state with { Bold = state.Bold + 1 },
                'i' => state with { Italic = state.Italic + 1 },
                'u' => state with { Underlined = state.Underlined + 1 },
                's' => state with { Struck = state.Struck + 1 },
                _ => null,
            };

        var value = Unquote(tag[(split + 1)..]);
        var name = tag[..split];
        if (Is(name, "color") && TryReadColor(value, out var color)) return state with { Colors = new(color, state.Colors) };
        if (Is(name, "size") && TryReadLength(value, "%", 0.01f, out var size) && size != 0) return state with { Sizes = new(size, state.Sizes) };
        if (Is(name, "mspace") && TryReadLength(value, "em", 1, out var width)) return state with { Widths = new(width, state.Widths) };
        if (Is(name, "link")) return state with { Links = new(value.ToString(), state.Links) };
        return null;
    }

    private static TextState? Close(ReadOnlySpan<char> name, TextState state) => name switch
    {
        _ when Is(name, "b") => state with { Bold = Math.Max(0, state.Bold - 1) },
        _ when Is(name, "i") => state with { Italic = Math.Max(0, state.Italic - 1) },
        _ when Is(name, "u") => state with { Underlined = Math.Max(0, state.Underlined - 1) },
        _ when Is(name, "s") => state with { Struck = Math.Max(0, state.Struck - 1) },
        _ when Is(name, "color") => state with { Colors = state.Colors?.Outer },
        _ when Is(name, "size") => state with { Sizes = state.Sizes?.Outer },
        _ when Is(name, "mspace") => state with { Widths = state.Widths?.Outer },
        _ when Is(name, "link") => state with { Links = state.Links?.Outer },
        _ => null,
    };

    private static bool TryReadColor(ReadOnlySpan<char> text, out Color32 color)
    {
        color = default;
        if (text.Length > 0 && text[0] != '#') return ColorNames.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out color);
        if (!Color.TryParse(text.ToString(), out var parsed)) return false;
        color = parsed;
        return true;
    }

    /// <summary>A plain number is a length of its own; one with the unit counts by the text's size and comes back negative.</summary>
    private static bool TryReadLength(ReadOnlySpan<char> text, string unit, float factor, out float length)
    {
        var isRelative = text.EndsWith(unit, StringComparison.OrdinalIgnoreCase);
        if (isRelative) text = text[..^unit.Length];
        if (!float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out length) || !float.IsFinite(length) || length < 0) return false;
        if (isRelative) length *= -factor;
        return true;
    }

    private static ReadOnlySpan<char> Unquote(ReadOnlySpan<char> text) => text.Trim().Trim('"');

    private static bool Is(ReadOnlySpan<char> name, string known) => name.Equals(known, StringComparison.OrdinalIgnoreCase);
}
