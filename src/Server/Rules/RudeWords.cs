using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Server.Rules;

/// <summary>Words that nobody should write where others can read them, in English, German and Japanese.</summary>
public static partial class RudeWords
{
    private const string Hidden = "***";
    private const string Digits = "013457";
    private const string TheirLooks = "oieast";

    /// <summary>Also as a part of a longer word.</summary>
    private static readonly string[] Stems =
    [
        "arschloch", "asshole", "bitch", "bullshit", "faggot", "fuck", "hitler", "hurensohn", "missgeburt", "nigga", "nigger", "schlampe",
        "schwuchtel", "wanker", "wichser",
    ];

    /// <summary>Harmless words end in these, or hold them.</summary>
    private static readonly string[] Beginnings = ["fick", "fotze", "nazi", "scheis", "wichs"];

    private static readonly string[] Words =
    [
        "anal", "arsch", "ass", "bastard", "cock", "cunt", "dick", "hure", "kanake", "neger", "nutte", "penis", "pussy", "rape",
        "retard", "shit", "slut", "tits", "whore",
    ];

    /// <summary>Japanese has no gaps between its words.</summary>
    private static readonly string[] Anywhere =
    [
        .. new[] { "死ね", "殺すぞ", "ぶっ殺", "きちがい", "基地外", "くそ野郎", "糞野郎", "くそやろう", "馬鹿野郎", "ばかやろう", "くたばれ", "ちんぽ", "まんこ", "せっくす", "売女" }
            .Select(Simplify),
    ];

    private static readonly HashSet<string> Spelled = [.. Stems, .. Beginnings, .. Words];
    private static readonly int Longest = Spelled.Max(word => word.Length);

    [GeneratedRegex(@"\b\d+\b")]
    private static partial Regex Numbers { get; }

    public static bool AreMissingIn(string text)
    {
        // A number is no word, whatever its digits look like.
        var words = Simplify(Numbers.Replace(text, " ")).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var joined = string.Concat(words);
        return !Anywhere.Any(joined.Contains) && !words.Any(IsRude) && !IsSpelledOut(words);
    }

    /// <summary>The rude words give way to stars; the whole text does, where they are spread over several.</summary>
    public static string Hide(string text)
    {
        if (AreMissingIn(text)) return text;

        var mended = string.Join(' ', text.Split(' ').Select(word => AreMissingIn(word) ? word : Hidden));
        return AreMissingIn(mended) ? mended : Hidden;
    }

    private static bool IsRude(string word) =>
        Words.Contains(word) || Stems.Any(word.Contains) || Beginnings.Any(beginning => word.StartsWith(beginning, StringComparison.Ordinal));

    /// <summary>Only whole pieces count: what merely happens where two words meet is nobody's fault.</summary>
    private static bool IsSpelledOut(string[] pieces)
    {
        for (var first = 0; first < pieces.Length; first++)
        {
            var word = "";
            for (var next = first; next < pieces.Length && word.Length < Longest; next++)
                if (Spelled.Contains(word += pieces[next])) return true;
        }
        return false;
    }

    /// <summary>Small letters without accents, one kind of kana, and the digits that look like letters; anything else ends a word.</summary>
    private static string Simplify(string text)
    {
        const int fromKatakanaToHiragana = 'あ' - 'ア';
        var plain = new StringBuilder();

        // Half of a character can't be taken apart.
        var whole = string.Concat(text.EnumerateRunes().Select(rune => rune.Value == 0xFFFE ? Rune.ReplacementChar : rune));
        foreach (var sign in whole.Normalize(NormalizationForm.FormKD).ToLowerInvariant().Replace("ß", "ss", StringComparison.Ordinal))
        {
            if (sign is '\u3099' or '\u309A') plain.Append(sign);    // these make another syllable
            else if (CharUnicodeInfo.GetUnicodeCategory(sign) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format) continue;
            else if (sign is >= 'ァ' and <= 'ヶ') plain.Append((char)(sign + fromKatakanaToHiragana));
            else if (Digits.IndexOf(sign, StringComparison.Ordinal) is >= 0 and var digit) plain.Append(TheirLooks[digit]);
            else plain.Append(char.IsLetter(sign) ? sign : ' ');
        }
        return plain.ToString();
    }
}
