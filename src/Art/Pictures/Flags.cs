using Art.Modelling;
using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>
/// Flags from a short text. First the bands: "h:rwb" lie, "v:gwr" stand, a digit before a colour is its share.
/// Then marks with their colour: o disc, s star, + cross, x Nordic cross (X a thinner one), t triangle at the pole.
/// </summary>
public static class Flags
{
    public static readonly (string Land, string Code)[] Some =
    [
        ("DE", "h:kry"), ("FR", "v:bwr"), ("IT", "v:gwr"), ("NL", "h:rwb"), ("PL", "h:wr"), ("UA", "h:by"), ("IE", "v:gwo"), ("BE", "v:kyr"), ("AT", "h:rwr"),
        ("HU", "h:rwg"), ("ES", "h:r2yr"), ("RO", "v:byr"),
        ("SE", "h:b xy"), ("DK", "h:r xw"), ("FI", "h:w xb"), ("NO", "h:r xw Xn"), ("IS", "h:b xw Xr"), ("CH", "h:r +w"), ("JP", "h:w or"), ("BD", "h:g or"),
        ("VN", "h:r sy"), ("CZ", "h:wr tb"), ("LU", "h:rwc"), ("CO", "h:2ybr"),
    ];

    private static readonly Dictionary<char, uint> Colours = new()
    {
        ['r'] = 0xE8384F,
        ['w'] = 0xFFFFFF,
        ['b'] = 0x2457B5,
        ['g'] = 0x23A455,
        ['y'] = 0xFFCF2E,
        ['k'] = 0x27303F,
        ['o'] = 0xFF8A2B,
        ['c'] = 0x62BDF2,
        ['n'] = 0x1B2F6B,
    };

    /// <summary>Finds a flag by its land's two letters; a code of bands and marks stands for itself.</summary>
    public static string? CodeOf(string name) => name.Contains(':') ? name : Array.Find(Some, f => f.Land == name).Code;

    public static void Draw(SKCanvas c, string code, SKRect r, float corner = 5)
    {
        c.Round(Box(r.Left, r.Top + 2, r.Width, r.Height), corner, Soft(2, Ink.Shadow, 0.3f));
        c.Save();
        c.ClipRound(r, corner);
        var parts = code.Split(' ');
        Bands(c, parts[0][2..], r, parts[0][0] == 'v');
        foreach (var mark in parts.Skip(1)) Mark(c, mark[0], Colours[mark[1]], r);
        c.Restore();
        c.Round(r, corner, Pen(Ink.Shadow, 1.5f, 0.35f));
    }

    private static void Bands(SKCanvas c, string code, SKRect r, bool stand)
    {
        var bands = new List<(float Share, uint Colour)>();
        float share = 1;
        foreach (char k in code)
        {
            if (char.IsDigit(k)) { share = k - '0'; continue; }
            bands.Add((share, Colours[k]));
            share = 1;
        }
        float at = 0, all = bands.Sum(b => b.Share);
        foreach (var (part, colour) in bands)
        {
            using var p = Fill(colour);
            float from = at / all, size = part / all;
            c.DrawRect(
                stand ? Box(r.Left + from * r.Width, r.Top, size * r.Width + 1, r.Height) : Box(r.Left, r.Top + from * r.Height, r.Width, size * r.Height + 1), p);
            at += part;
        }
    }

    private static void Mark(SKCanvas c, char kind, uint colour, SKRect r)
    {
        float h = r.Height, thick = h * (kind == 'x' ? 0.24f : 0.12f);
        using var p = Fill(colour);
        switch (kind)
        {
            case 'o':
                c.DrawCircle(r.MidX, r.MidY, h * 0.28f, p);
                break;
            case '+':
                c.DrawRect(Box(r.MidX - h * 0.1f, r.Top + h * 0.18f, h * 0.2f, h * 0.64f), p);
                c.DrawRect(Box(r.MidX - h * 0.32f, r.MidY - h * 0.1f, h * 0.64f, h * 0.2f), p);
                break;
            case 'x' or 'X':
                c.DrawRect(Box(r.Left + r.Width * 0.36f - thick / 2, r.Top, thick, h), p);
                c.DrawRect(Box(r.Left, r.MidY - thick / 2, r.Width, thick), p);
                break;
            case 't':
                c.Shape(Fill(colour), new SKPoint(r.Left, r.Top), new SKPoint(r.Left + h * 0.75f, r.MidY), new SKPoint(r.Left, r.Bottom));
                break;
            case 's':
                c.Shape(Fill(colour), Polygon.Star(0, 0, h * 0.3f, h * 0.12f).Select(v => new SKPoint(r.MidX + v.X, r.MidY - v.Y)).ToArray());
                break;
        }
    }
}
