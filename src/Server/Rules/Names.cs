using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Server.Society.Companies;

namespace Server.Rules;

/// <summary>Names of companies and alliances. None may pass for another, for one that nobody plays, or for the game itself.</summary>
public static class Names
{
    // Each letter, then what looks like it in at least one size: digits, Cyrillic and Greek, small capitals, Cherokee, Lisu, and single ones.
    private static readonly Dictionary<char, char> LettersByDouble =
        ("aаαᴀᎪꓮɑ bвβʙᏴꓐ cᴄᏟꓚ dᴅᎠꓓ eеεᴇᎬꓰ fꜰꓝ gɢᏀꓖɡ hһнηʜᎻꓧ jјᴊᎫꓙ kкκᴋᏦꓗ l1iіιɪʟᎥᏞꓡꓲı mмμᴍᎷꓟ "
            + "nνɴꓠ o0оοᴏꓳօ pрρᴘᏢꓑ rʀᏒꓣ sѕꜱᏚꓢ tтτᴛᎢꓔ uᴜꓴ vᴠᏙꓦ wᴡᎳꓪ xхχꓫ yуυʏᎩꓬ zζᴢᏃꓜ")
        .ToLowerInvariant().Split(' ').SelectMany(static group => group[1..], static (group, twin) => (twin, group[0])).ToDictionary();

    /// <summary>White letters on dark grounds: 26 on round ones, and after a gap 26 on square ones.</summary>
    private const int FirstLetterOnGround = 0x1F150, LettersAndGap = 32;

    /// <summary>Names of those who speak for the game.</summary>
    private static readonly HashSet<string> Guides = [.. new[] { "Mira", "Velora" }.Select(GetLook)];

    private static readonly HashSet<string> Offices = [.. new[] { "admin", "administrator", "bot", "moderator", "support", "velora" }.Select(GetLook)];

    /// <summary>Japanese has no gaps between its words.</summary>
    private static readonly string[] OfficesAnywhere = [.. new[] { "サポート", "運営", "公式" }.Select(GetLook)];

    /// <summary>Nothing but such words, whatever stands between them.</summary>
    private static readonly Regex OnlyOurs = new($"^({string.Join('|', Guides.Concat(Offices))})+$");

    /// <summary>The same for names that somebody might take for each other: only letters and digits count, whatever their size, width and accents.</summary>
    public static string GetLook(string name)
    {
        var look = Simplify(name).Replace(" ", "", StringComparison.Ordinal);
        return look.Length > 0 ? look : name;
    }

    public static bool IsOfTheGame(string name)
    {
        var (look, words) = (GetLook(name), Simplify(name).Split(' '));
        var lookWithoutNumber = GetLook(name.TrimEnd([.. "0123456789 "]));
        return Bot.IsImitatedBy(name) || OnlyOurs.IsMatch(lookWithoutNumber)
            || words.Append(look).Any(Offices.Contains) || OfficesAnywhere.Any(look.Contains);
    }

    /// <summary>All but letters and digits become gaps.</summary>
    private static string Simplify(string name)
    {
        var plain = new StringBuilder();
        var text = PlainText.Clean(name).Normalize(NormalizationForm.FormKD);
        // Among Latin letters these two pass for others than their capitals do.
        if (text.Any(char.IsAsciiLetter)) text = text.Replace('ν', 'v').Replace('υ', 'u');
        foreach (var rune in text.ToLowerInvariant().EnumerateRunes())
        {
            if (rune.IsBmp && LettersByDouble.TryGetValue((char)rune.Value, out var letter)) plain.Append(letter);
            else if (FindLetterOnGround(rune) is { } white) plain.Append(white);
            // These make another syllable; all other accents are passed over.
            else if (rune.Value is '\u3099' or '\u309A' || Rune.IsLetterOrDigit(rune)) plain.Append(rune);
            else if (Rune.GetUnicodeCategory(rune) != UnicodeCategory.NonSpacingMark) plain.Append(' ');
        }
        return plain.ToString();
    }

    private static char? FindLetterOnGround(Rune rune)
    {
        var place = rune.Value - FirstLetterOnGround;
        if (place is < 0 or >= 2 * LettersAndGap || place % LettersAndGap >= 26) return null;
        var letter = (char)('a' + place % LettersAndGap);
        return letter == 'i' ? 'l' : letter;
    }
}
