using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>Panels, keys, bars and the like: what screens are made of.</summary>
public static class Panels
{
    /// <summary>A panel, counter, label or card.</summary>
    public static Picture Plate(Plate p) => new((c, face) =>
    {
        float corner = MathF.Min(p.Corner, face.Height / 2);
        var whole = SKRect.Inflate(face, p.Edge.Width, p.Edge.Width);
        if (p.Shadow.Alpha > 0)
            c.Round(Box(whole.Left, whole.Top + p.Shadow.Drop, whole.Width, whole.Height), corner + p.Edge.Width, Soft(p.Shadow.Blur, p.Shadow.Colour, p.Shadow.Alpha));
        if (p.Edge.Width > 0) c.Round(whole, corner + p.Edge.Width, Fill(p.Edge.Colour));
        c.Round(face, corner, Fade(face.Top, face.Bottom, p.Top, p.Bottom, p.Alpha, p.Alpha));
        if (p.Rim.Width > 0)
            c.Round(SKRect.Inflate(face, -p.Rim.Width * 0.9f, -p.Rim.Width * 0.9f), corner - p.Rim.Width * 0.9f, Pen(0xFFFFFF, p.Rim.Width, p.Rim.Alpha));
    })
    {
        Ends = p.Corner + 6,
        Margin = p.Shadow.Alpha > 0 ? p.Shadow.Blur * 2.2f + p.Shadow.Drop + p.Edge.Width : p.Edge.Width,
    };

    /// <summary>A face with a lip below, an edge around, a shine on top and a soft shadow: buttons, tabs, badges, ribbons.</summary>
    /// <param name="state">"hover", "down", "flat" (no shadow) or nothing.</param>
    public static Picture Key(Tone t, string state = "")
    {
        const float edge = 2.5f;
        return new Picture((c, box) =>
        {
            float radius = RadiusFor(box), lip = MathF.Min(7, box.Height * 0.13f), move = state switch { "down" => lip * 0.7f, "hover" => -2, _ => 0 };
            box.Offset(0, move);
            if (state == "down") lip *= 0.3f;
            float corner = MathF.Min(radius, box.Height / 2);
            if (state != "flat") c.Round(Box(box.Left, box.Top + 4, box.Width, box.Height), corner, Soft(5, Ink.Shadow, 0.32f));
            c.Round(SKRect.Inflate(box, edge, edge), corner + edge, Fill(t.Edge));
            c.Round(box, corner, Fill(t.Lip));
            var face = Box(box.Left, box.Top, box.Width, box.Height - lip);
            c.Round(face, corner, Fade(face.Top, face.Bottom, t.Top, t.Bottom));
            c.Save();
            c.ClipRound(face, corner);
            c.Round(Box(face.Left + 4, face.Top + 3, face.Width - 8, face.Height * 0.42f), MathF.Max(4, corner - 4), Fill(0xFFFFFF, 0.2f));
            if (state == "hover") c.Round(face, corner, Fill(0xFFFFFF, 0.1f));
            c.Restore();
            c.Round(SKRect.Inflate(face, -1.2f, -1.2f), corner - 1, Pen(0xFFFFFF, 1.6f, 0.38f));
        })
        { Ends = 30, Margin = 17 };
    }

    /// <summary>Gold around a key that has the keyboard.</summary>
    public static Picture Ring(bool isRound) => new((c, box) =>
    {
        const float edge = 2.5f, width = 5;
        var around = SKRect.Inflate(box, edge + width / 2, edge + width / 2);
        c.Round(around, isRound ? around.Height / 2 : RadiusFor(box) + edge + width / 2, Pen(0xFFBE2E, width));
    })
    { Ends = isRound ? 0 : 30, Margin = 9 };

    /// <summary>A round key for a thing that can be picked, or the handle of a bar.</summary>
    /// <param name="state">"over", "chosen", "handle" or nothing.</param>
    public static Picture Round(string state) => new((c, box) =>
    {
        float r = MathF.Min(box.Width, box.Height) / 2;
        var (face, edge, width) = state switch
        {
            "chosen" => (0xFFD14Au, 0xE08E12u, 2.2f),
            "over" => (0xE6F2FEu, 0x62BDFFu, 2.2f),
            "handle" => (0xFFFFFFu, 0x2F8CF0u, 4),
            _ => (0xFFFFFFu, Ink.Line, 2.2f)
        };
        if (state == "handle") c.Disc(box.MidX, box.MidY + 3, r - 1, Soft(4, Ink.Shadow, 0.35f));
        c.Disc(box.MidX, box.MidY, r - width / 2, Fill(face));
        c.Disc(box.MidX, box.MidY, r - width / 2, Pen(edge, width));
    })
    { Margin = state == "handle" ? 9 : 1 };

    /// <summary>The head of a dialog, which fits its round corners.</summary>
    public static Picture Head(Tone tone) => new((c, box) =>
    {
        const float corner = 32, below = 15;
        float bottom = box.Bottom - below;
        var (top, low, lip) = tone == Tone.Blue ? (0x55B2FFu, 0x2A7FE6u, 0x1B62BFu) : (tone.Top, tone.Bottom, tone.Lip);
        c.Save();
        c.ClipRound(Box(box.Left, box.Top, box.Width, box.Height + 40), corner);
        using (var face = Fade(box.Top, bottom, top, low)) c.DrawRect(Box(box.Left, box.Top, box.Width, bottom - box.Top), face);
        using (var shine = Fill(0xFFFFFF, 0.16f)) c.DrawRect(Box(box.Left, box.Top, box.Width, 34), shine);
        using (var under = Fill(lip)) c.DrawRect(Box(box.Left, bottom - 4, box.Width, 5), under);
        using (var shadow = Fade(bottom + 1, box.Bottom, 0x7FA6CF, 0x7FA6CF, 0.5f, 0)) c.DrawRect(Box(box.Left, bottom + 1, box.Width, below - 1), shadow);
        c.Restore();
        c.Save();
        c.ClipRect(Box(box.Left, box.Top, box.Width, bottom - box.Top - 5));
        c.Round(Box(box.Left + 2, box.Top + 2, box.Width - 4, 200), corner - 2, Pen(0xFFFFFF, 2, 0.5f));
        c.Restore();
    })
    { Ends = 40 };

    /// <summary>From a tooltip to what it explains, pointing down.</summary>
    public static Picture Arrow() => new((c, box) =>
    {
        const float edge = 3;
        SKPoint left = new(box.Left + edge, box.Top), tip = new(box.MidX, box.Bottom - edge), right = new(box.Right - edge, box.Top);
        using var line = new SKPathBuilder();
        line.MoveTo(left);
        line.LineTo(tip);
        line.LineTo(right);
        using var path = line.Detach();
        using (var face = Fill(0xE6F2FE)) c.DrawPath(path, face);
        using var pen = Pen(Ink.Edge, edge);
        c.DrawPath(path, pen);
    })
    { Aspect = 1.8f, Margin = 2 };

    /// <summary>A third of the height; square keys are a little rounder.</summary>
    private static float RadiusFor(SKRect box) => box.Width < box.Height * 1.3f ? Math.Clamp(box.Height * 0.31f, 9, 24) : MathF.Min(16, box.Height * 0.33f);

    /// <summary>The ground of a bar, or with a tone what fills it.</summary>
    public static Picture Bar(Tone? tone) => tone is null
        ? new Picture((c, box) =>
        {
            float half = box.Height / 2;
            c.Round(SKRect.Inflate(box, 2, 2), half + 2, Fill(Ink.Text, 0.55f));
            c.Round(box, half, Fill(0x3A5283));
        })
        { Ends = 24, Margin = 2 }
        : new Picture((c, box) =>
        {
            c.Round(box, box.Height / 2, Fade(box.Top, box.Bottom, tone.Top, tone.Bottom));
            c.Round(Box(box.Left + 4, box.Top + box.Height * 0.16f, box.Width - 8, box.Height * 0.26f), box.Height * 0.13f, Fill(0xFFFFFF, 0.45f));
        })
        { Ends = 24 };

    /// <summary>The red mark that says how many things wait.</summary>
    public static Picture Mark() => new((c, box) =>
    {
        float r = box.Height / 2;
        c.Disc(box.MidX, box.MidY + 2, r, Soft(2.5f, Ink.Shadow, 0.4f));
        c.Disc(box.MidX, box.MidY, r, Fill(0xFFFFFF));
        c.Disc(box.MidX, box.MidY, r * 0.82f, Fade(box.Top, box.Bottom, 0xFF7A5F, 0xE5372E));
    })
    { Margin = 7 };

    /// <summary>A coloured stage with rays for the picture on a card.</summary>
    public static Picture Stage(Tone t) => new((c, box) =>
    {
        c.Save();
        c.ClipRound(box, 14);
        Backdrop(c, box, t, new(box.MidX, box.Top + box.Height * 0.6f), 0.16f);
        using var floor = Soft(7, t.Edge, 0.45f);
        c.DrawOval(box.MidX, box.Top + box.Height * 0.79f, box.Width * 0.38f, box.Height * 0.09f, floor);
        c.Restore();
    });

    /// <summary>A wide stage without a floor, whose rays come from the logo at its left.</summary>
    public static Picture Banner(Tone t) => new((c, box) =>
    {
        c.Save();
        c.ClipRound(box, 14);
        Backdrop(c, box, t, new(box.Left + 65, box.MidY), 0.11f);
        c.Restore();
    });

    private static void Backdrop(SKCanvas c, SKRect box, Tone t, SKPoint sun, float brightness)
    {
        using (var back = Fade(box.Top, box.Bottom, t.Top, t.Bottom)) c.DrawRect(box, back);
        for (int i = 0; i < 12; i++)
        {
            float a = i * MathF.Tau / 12 + 0.1f;
            c.Shape(Fill(0xFFFFFF, brightness), sun, Far(a - 0.13f), Far(a + 0.13f));
        }

        SKPoint Far(float angle) => new(sun.X + MathF.Cos(angle) * (box.Width + box.Height), sun.Y + MathF.Sin(angle) * (box.Width + box.Height));
    }
}
