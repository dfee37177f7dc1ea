using System.Globalization;
using System.Text;
using Server.Society.Companies;

namespace Server.Rules;

/// <summary>Names of companies and alliances. None may pass for another, for one that nobody plays, or for the game itself.</summary>
public static class Names
{
    // Small letters and digits that look like others, at least in one of their sizes.
    private const string Doubles = "01iавеһіјкмнорѕтухαβεζηικμνορτυχ";
    private const string TheirLooks = "ollabehljkmhopstyxabezhlkmnoptyx";

    /// <summary>Names of those who speak for the game.</summary>
    private static readonly HashSet<string> Guides = [.. new[] { "Mira", "Velora" }.Select(GetLook)];

    private static readonly HashSet<string> Offices = [.. new[] { "admin", "administrator", "bot", "moderator", "support", "velora" }.Select(GetLook)];

    /// <summary>Japanese has no gaps between its words.</summary>
    private static readonly string[] OfficesAnywhere = [.. new[] { "サポート", "運営", "公式" }.Select(GetLook)];

    /// <summary>The same for names that somebody might take for each other: only letters and digits count, whatever their size, width and accents.</summary>
    public static string GetLook(string name)
    {
        var look = Simplify(name).Replace(" ", "", StringComparison.Ordinal);
        return look.Length > 0 ? look : name;
    }

    public static bool IsOfTheGame(string name)
    {
        var (look, words) = (GetLook(name), Simplify(name).Split(' '));
        return Bot.IsImitatedBy(name) || Guides.Contains(look) || words.Append(look).Any(Offices.Contains) || OfficesAnywhere.Any(look.Contains);
    }

    /// <summary>All but letters and digits become gaps.</summary>
    private static string Simplify(string name)
    {
        var plain = new StringBuilder();
        foreach (var sign in PlainText.Clean(name).Normalize(NormalizationForm.FormKD).ToLowerInvariant())
        {
            if (Doubles.IndexOf(sign, StringComparison.Ordinal) is >= 0 and var place) plain.Append(TheirLooks[place]);
            // These make another syllable; all other accents are passed over.
            else if (sign is '\u3099' or '\u309A' || char.IsLetterOrDigit(sign)) plain.Append(sign);
            else if (char.GetUnicodeCategory(sign) != UnicodeCategory.NonSpacingMark) plain.Append(' ');
        }
        return plain.ToString();
    }
}
