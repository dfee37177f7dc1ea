using System.Text;

namespace Client.Spare;

/// <summary>Turns the translators' short tags into those of labels: "[b]now[b]" into "&lt;b&gt;now&lt;/b&gt;".</summary>
public static class TextReplace
{
    public const string BREAK_TAG = "[br]";
    public const string BREAK_TAG_START = "[br";
    public const string ITALIC_TAG = "[i]";
    public const string BOLD_TAG = "[b]";
    public const string UNDERSCORE_TAG = "[u]";
    public const string STRIKE_THROUGHT_TAG = "[s]";
    public const string COLOR_TAG_START = "[color";
    public const string COLOR_TAG_START_SHORT = "[co";
    public const string SPRITE_TAG_START = "[sprite";
    public const string SPRITE_TAG_START_SHORT = "[sp";
    public const string BLACK_HEX = "#000000";
    public const string BLACK_HEX_NOHASHTAG = "000000";
    public const char BRACKET_OPEN = '[';
    public const char BRACKET_CLOSE = ']';
    public const char HASHTAG = '#';
    public const char ZERO = '0';
    public const char NINE = '9';
    public const char A_CHAR = 'A';
    public const char F_CHAR = 'F';

    private static readonly string[] Toggles = [BOLD_TAG, ITALIC_TAG, UNDERSCORE_TAG, STRIKE_THROUGHT_TAG];

    public static string ProcessFormatTags(string text)
    {
        if (!text.Contains(BRACKET_OPEN)) return text;

        var result = new StringBuilder(text.Length + 16);
        var open = new HashSet<string>();
        for (var at = 0; at < text.Length;)
        {
            if (text[at] == BRACKET_OPEN && ReadTag(text, at, open) is var (shown, length))
            {
                result.Append(shown);
                at += length;
            }
            else result.Append(text[at++]);
        }
        return result.ToString();
    }

    /// <summary>Puts a value in the place of each name in square brackets. A later pair also finds names inside the values before it.</summary>
    public static string ProcessDynamicText(string text, IEnumerable<KeyValuePair<string, string>> keyValuePairs)
    {
        foreach (var (name, value) in keyValuePairs) text = text.Replace(BRACKET_OPEN + name + BRACKET_CLOSE, value, StringComparison.Ordinal);
        return text;
    }

    /// <summary>One and the same tag begins and ends a decoration.</summary>
    /// <param name="tag">As "[b]".</param>
    /// <param name="open">The decorations that have begun.</param>
    public static string HandleTextDecoration(string tag, HashSet<string> open) => open.Remove(tag) ? $"</{tag[1]}>" : open.Add(tag) ? $"<{tag[1]}>" : "";

    public static string HandleTextBreaks() => "<br>";

    /// <summary>"[color#FF0000]" begins a colour, "[color]" ends it. None when the tag is not complete.</summary>
    public static (string Shown, int Length)? HandleTextColor(string text, int start)
    {
        if (start + COLOR_TAG_START.Length < text.Length && text[start + COLOR_TAG_START.Length] == BRACKET_CLOSE)
            return ("</color>", COLOR_TAG_START.Length + 1);
        return ReadValue(text, start) is var (value, length) ? ($"<color={(IsHex(value) ? HASHTAG : "")}{value}>", length) : null;
    }

    /// <summary>"[sprite#12]". None when the tag is not complete.</summary>
    public static (string Shown, int Length)? HandleSpriteTags(string text, int start) =>
        ReadValue(text, start) is var (value, length) ? ($"<sprite={value}>", length) : null;

    private static (string Shown, int Length)? ReadTag(string text, int start, HashSet<string> open)
    {
        foreach (var toggle in Toggles)
            if (StartsWith(toggle)) return (HandleTextDecoration(toggle, open), toggle.Length);
        if (StartsWith(BREAK_TAG)) return (HandleTextBreaks(), BREAK_TAG.Length);
        if (StartsWith(COLOR_TAG_START)) return HandleTextColor(text, start);
        return StartsWith(SPRITE_TAG_START) ? HandleSpriteTags(text, start) : null;

        bool StartsWith(string tag) => string.CompareOrdinal(text, start, tag, 0, tag.Length) == 0;
    }

    /// <summary>Reads the text between the first "#" and the next "]".</summary>
    private static (string Value, int Length)? ReadValue(string text, int start)
    {
        int hashtag = text.IndexOf(HASHTAG, start), end = text.IndexOf(BRACKET_CLOSE, start);
        return hashtag >= 0 && hashtag < end ? (text[(hashtag + 1)..end], end + 1 - start) : null;
    }

    private static bool IsHex(string value) => value.Length == BLACK_HEX_NOHASHTAG.Length && value.All(char.IsAsciiHexDigit);
}
