using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>The small grounds of what floats over the map: a dark edge sets each of them off against grass and sea.</summary>
public static class Tokens
{
    private const float Edge = 2.5f, Room = 13;

    /// <summary>A white bubble with a pale groove for its dial.</summary>
    public static Picture Disc() => new((c, box) =>
    {
        Ground(c, box, box.Height / 2, Fill(Ink.White));
        Ring(c, box, Pen(0xD5E3F3, DialWidth(box)));
    })
    { Margin = Room };

    /// <summary>The ring in a bubble's groove.</summary>
    public static Picture Dial(Tone tone) => new((c, box) =>
    {
        var pen = Fade(box.Top, box.Bottom, tone.Top, tone.Bottom);
        (pen.Style, pen.StrokeWidth) = (SKPaintStyle.Stroke, DialWidth(box));
        Ring(c, box, pen);
    });

    /// <summary>A cream square. Without a tone its rim is pale.</summary>
    public static Picture Tile(Tone? tone) => new((c, box) =>
    {
        float corner = box.Height * 0.25f, rim = box.Height * 0.085f;
        Ground(c, box, corner, tone is null ? Fill(Ink.White) : Fade(box.Top, box.Bottom, tone.Top, tone.Bottom));
        c.Round(SKRect.Inflate(box, -rim, -rim), corner - rim, Fade(box.Top, box.Bottom, 0xFFFFFF, 0xFFF1D6));
    })
    { Margin = Room };

    /// <summary>Under a number.</summary>
    public static Picture Count(Tone tone) => new((c, box) =>
    {
        c.Round(SKRect.Inflate(box, 2, 2), box.Height / 2 + 2, Fill(tone.Edge));
        c.Round(box, box.Height / 2, Fade(box.Top, box.Bottom, tone.Top, tone.Bottom));
        c.Round(SKRect.Inflate(box, -0.8f, -0.8f), box.Height / 2, Pen(Ink.White, 1.4f, 0.55f));
    })
    { Ends = 16, Margin = 3 };

    /// <summary>A coloured disc with a white rim, for a sign.</summary>
    public static Picture Knob(Tone tone) => new((c, box) =>
    {
        var radius = box.Height / 2;
        Ground(c, box, radius, Fill(Ink.White), tone.Edge);
        c.Disc(box.MidX, box.MidY, radius * 0.85f, Fade(box.Top, box.Bottom, tone.Top, tone.Bottom));
    })
    { Margin = Room };

    /// <summary>White, to be tinted; they fade outwards.</summary>
    public static Picture Rays() => new((c, box) =>
    {
        const int count = 16;
        var middle = new SKPoint(box.MidX, box.MidY);
        var radius = MathF.Min(box.Width, box.Height) / 2;
        using var fading = SKShader.CreateRadialGradient(middle, radius, [Rgb(Ink.White), Rgb(Ink.White, 0.7f), Rgb(Ink.White, 0)], SKShaderTileMode.Clamp);
        for (var i = 0; i < count; i++)
            c.Shape(new() { IsAntialias = true, Shader = fading }, middle, Far(i), Far(i + 0.5f));

        SKPoint Far(float ray) => new(middle.X + MathF.Cos(ray * MathF.Tau / count) * radius, middle.Y + MathF.Sin(ray * MathF.Tau / count) * radius);
    })
    { MostPixels = 800 };

    /// <summary>White dots round a circle, each stronger than the one before.</summary>
    public static Picture Spinner() => new((c, box) =>
    {
        const int count = 8;
        var radius = MathF.Min(box.Width, box.Height) / 2;
        for (var i = 1; i <= count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            var strength = (float)i / count;
            c.Disc(box.MidX + cos * radius * 0.76f, box.MidY + sin * radius * 0.76f, radius * (0.12f + 0.11f * strength), Fill(Ink.White, 0.3f + 0.7f * strength));
        }
    });

    private static float DialWidth(SKRect box) => box.Height * 0.1f;

    private static void Ring(SKCanvas c, SKRect box, SKPaint pen) => c.Disc(box.MidX, box.MidY, box.Height * 0.46f - pen.StrokeWidth / 2, pen);

    private static void Ground(SKCanvas c, SKRect box, float corner, SKPaint face, uint edge = Ink.Edge)
    {
        var whole = SKRect.Inflate(box, Edge, Edge);
        c.Round(Box(whole.Left, whole.Top + 3, whole.Width, whole.Height), corner + Edge, Soft(3, Ink.Shadow, 0.35f));
        c.Round(whole, corner + Edge, Fill(edge));
        c.Round(box, corner, face);
    }
}
