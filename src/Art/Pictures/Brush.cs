using SkiaSharp;

namespace Art.Pictures;

/// <summary>Short names for what the drawing of panels, signs and flags needs from Skia.</summary>
public static class Brush
{
    public static SKColor Rgb(uint rgb, float alpha = 1) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)(alpha * 255));

    public static SKPaint Fill(uint rgb, float alpha = 1) => new() { IsAntialias = true, Color = Rgb(rgb, alpha) };

    public static SKPaint Pen(uint rgb, float width, float alpha = 1, bool fill = false) => new()
    {
        IsAntialias = true,
        Color = Rgb(rgb, alpha),
        Style = fill ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    public static SKPaint Fade(float y0, float y1, uint top, uint bottom, float alphaTop = 1, float alphaBottom = 1) =>
        new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, y0), new(0, y1), [Rgb(top, alphaTop), Rgb(bottom, alphaBottom)], SKShaderTileMode.Clamp) };

    public static SKPaint Soft(float blur, uint rgb, float alpha) =>
        new() { IsAntialias = true, Color = Rgb(rgb, alpha), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };

    public static SKRect Box(float x, float y, float w, float h) => SKRect.Create(x, y, w, h);

    /// <summary>Uses the paint up, so that it can be made in the call.</summary>
    public static void Round(this SKCanvas c, SKRect r, float radius, SKPaint p)
    {
        using (p) c.DrawRoundRect(r, radius, radius, p);
    }

    public static void Disc(this SKCanvas c, float x, float y, float radius, SKPaint p)
    {
        using (p) c.DrawCircle(x, y, radius, p);
    }

    public static void Shape(this SKCanvas c, SKPaint p, params ReadOnlySpan<SKPoint> corners)
    {
        using var b = new SKPathBuilder();
        b.AddPoly(corners, true);
        using var path = b.Detach();
        using (p) c.DrawPath(path, p);
    }

    public static void ClipRound(this SKCanvas c, SKRect r, float radius)
    {
        using var clip = new SKRoundRect(r, radius);
        c.ClipRoundRect(clip, SKClipOperation.Intersect, true);
    }
}
