using System.Globalization;
using System.Text;

namespace Server.Rules;

/// <summary>What no company should be called where others can read it.</summary>
internal static class RudeWords
{
    private const string Digits = "013457";
    private const string TheirLooks = "oieast";

    private static readonly string[] Anywhere = ["arschloch", "bitch", "fick", "fuck", "hitler", "hurensohn", "nazi", "nigger", "schlampe", "wichs"];
    private static readonly string[] AsAWord = ["anal", "arsch", "ass", "cock", "cunt", "dick", "fotze", "hure", "nutte", "penis", "rape", "shit", "slut", "tits", "whore"];

    public static bool AreMissingIn(string text)
    {
        var plain = Simplify(text);
        var joined = plain.Replace(" ", "", StringComparison.Ordinal);
        return !Anywhere.Any(word => joined.Contains(word, StringComparison.Ordinal)) && !plain.Split(' ').Any(AsAWord.Contains);
    }

    /// <summary>Letters without accents, and the digits that look like some; anything else ends a word.</summary>
    private static string Simplify(string text)
    {
        var plain = new StringBuilder();
        foreach (var sign in text.Normalize(NormalizationForm.FormD).ToLowerInvariant())
        {
            if (CharUnicodeInfo.GetUnicodeCategory(sign) == UnicodeCategory.NonSpacingMark) continue;
            var digit = Digits.IndexOf(sign, StringComparison.Ordinal);
            plain.Append(digit >= 0 ? TheirLooks[digit] : char.IsLetter(sign) ? sign : ' ');
        }
        return plain.ToString();
    }
}
