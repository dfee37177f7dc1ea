using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>Four fair-weather clouds side by side: white heads, pale blue bellies, and feet that melt into the haze.</summary>
internal static class CloudPictures
{
    private const float Width = 160, Height = 100;

    /// <summary>Sunlight on the map is a little brighter than paint: these come out white and sky blue.</summary>
    private static readonly (uint Head, uint Belly) OnTheMap = (0xE6EAEC, 0xAEC8EA);

    /// <summary>The balls of each cloud, the hindmost first.</summary>
    private static readonly (float X, float Y, float Radius)[][] Clouds =
    [
        [(74, 40, 29), (106, 50, 22), (44, 54, 20), (130, 63, 15), (25, 67, 13), (94, 66, 20), (60, 67, 19)],
        [(56, 42, 24), (94, 38, 27), (122, 56, 19), (31, 60, 17), (76, 62, 22), (107, 70, 15), (48, 71, 14), (139, 69, 11)],
        [(88, 46, 24), (58, 54, 19), (115, 60, 16), (34, 65, 14), (77, 68, 17), (135, 69, 10), (103, 72, 12), (19, 71, 8)],
        [(66, 36, 25), (44, 54, 21), (95, 50, 23), (123, 61, 17), (69, 64, 22), (24, 68, 13), (102, 71, 15)],
    ];

    public static Picture Row { get; } = new(Paint) { Aspect = Clouds.Length * Width / Height };

    /// <summary>One of them in a painted sky, around a place.</summary>
    public static void PaintOne(SKCanvas c, int kind, float x, float y, float scale)
    {
        c.Save();
        c.Translate(x - Width / 2 * scale, y - Height / 2 * scale);
        c.Scale(scale);
        PaintCloud(c, Clouds[kind], (0xFFFFFF, 0xCFE6FC));
        c.Restore();
    }

    private static void Paint(SKCanvas c, SKRect box)
    {
        c.Save();
        c.Translate(box.Left, box.Top);
        c.Scale(box.Width / (Clouds.Length * Width), box.Height / Height);
        foreach (var balls in Clouds)
        {
            PaintCloud(c, balls, OnTheMap);
            c.Translate(Width, 0);
        }
        c.Restore();
    }

    private static void PaintCloud(SKCanvas c, (float X, float Y, float Radius)[] balls, (uint Head, uint Belly) paint)
    {
        var (head, belly) = paint;
        c.Round(Box(20, 64, Width - 40, 24), 12, Soft(4, belly, 0.75f));
        foreach (var (x, y, radius) in balls) c.Disc(x, y, radius + 1, Soft(2.5f, head, 0.45f));
        foreach (var (x, y, radius) in balls)
        {
            var ball = Soft(0.8f, head, 1);
            SKColor[] tones = [Rgb(head), Rgb(head), Rgb(belly), Rgb(belly, 0)];
            var sunny = new SKPoint(x - radius * 0.1f, y - radius * 0.6f);
            ball.Shader = SKShader.CreateRadialGradient(sunny, radius * 1.7f, tones, [0, 0.42f, 0.88f, 1], SKShaderTileMode.Clamp);
            c.Disc(x, y, radius, ball);
        }
    }
}
