using SkiaSharp;

namespace Art.Pictures;

/// <summary>The round frame around a character's head and shoulders.</summary>
public static class Portraits
{
    public static SKBitmap Frame(SKBitmap bust, Tone back)
    {
        int size = bust.Width;
        float r = size / 2f;
        var done = new SKBitmap(size, size);
        using var c = new SKCanvas(done);
        c.Disc(r, r, r - 1, Brush.Fill(back.Edge));
        c.Disc(r, r, r * 0.965f, Brush.Fill(0xFFFFFF));
        c.Disc(r, r, r * 0.885f, Brush.Fade(0, size, back.Top, back.Bottom));
        c.ClipRound(Brush.Box(r * 0.115f, r * 0.115f, r * 1.77f, r * 1.77f), r * 0.885f);
        using var image = SKImage.FromBitmap(bust);
        c.DrawImage(image, Brush.Box(size * 0.01f, size * 0.08f, size * 0.98f, size * 0.98f), new SKSamplingOptions(SKCubicResampler.Mitchell));
        return done;
    }
}
