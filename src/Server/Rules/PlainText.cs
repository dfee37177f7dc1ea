using System.Globalization;
using System.Text;

namespace Server.Rules;

/// <summary>Cleans what players write for others to read.</summary>
public static class PlainText
{
    /// <summary>On or below one letter. No language needs more, and higher towers reach over the lines around them.</summary>
    private const int MostAccents = 2;

    /// <summary>They count as letters, signs or accents, but nothing of them is to be seen.</summary>
    private const string Blanks = "\u034F\u115F\u1160\u17B4\u17B5\u2800\u3164\uFFA0";

    /// <summary>Without anything that can't be seen, or that turns the letters round.</summary>
    public static string Clean(string text) => LimitAccents(string.Concat(text.EnumerateRunes().Where(IsVisible))).Trim();

    public static string LimitAccents(string text)
    {
        var plain = new StringBuilder(text.Length);
        // One that has no letter under it would stand on whatever is before the text.
        var accents = MostAccents;
        foreach (var rune in text.EnumerateRunes())
        {
            accents = IsAccent(rune) ? accents + 1 : Rune.IsWhiteSpace(rune) ? MostAccents : 0;
            if (accents <= MostAccents) plain.Append(rune);
        }
        return plain.ToString();
    }

    private static bool IsAccent(Rune rune) => Rune.GetUnicodeCategory(rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark;

    private static bool IsVisible(Rune rune) => Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)
        && !(rune.IsBmp && Blanks.Contains((char)rune.Value)) && rune.Value is not (>= 0xFE00 and <= 0xFE0F or >= 0xE0100 and <= 0xE01EF);
}
