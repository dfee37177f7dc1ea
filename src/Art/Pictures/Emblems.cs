using Material.Icons;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>Alliance emblems from four choices: outline, pattern, sign, two tones. Four small numbers store one.</summary>
public static class Emblems
{
    private static readonly MaterialIconKind[] Outlines =
        [MaterialIconKind.Shield, MaterialIconKind.Hexagon, MaterialIconKind.Circle, MaterialIconKind.Octagon, MaterialIconKind.Bookmark, MaterialIconKind.Decagram];

    public static void Draw(SKCanvas c, float x, float y, float size, int outline, int pattern, MaterialIconKind sign, Tone back, Tone marks)
    {
        var kind = Outlines[outline % Outlines.Length];
        Signs.Solid(c, kind, x, y, size, Tone.Gold);
        float inner = size * 0.84f;
        c.Save();
        c.Translate(x - inner / 2, y - inner / 2 - size * 0.025f);
        c.Scale(inner / 24);
        c.ClipPath(Signs.Outline(kind), SKClipOperation.Intersect, true);
        using (var ground = Brush.Fade(2, 22, back.Top, back.Bottom)) c.DrawPaint(ground);
        using (var mark = Brush.Fade(2, 22, marks.Top, marks.Bottom))
            switch (pattern % 5)
            {
                case 0: c.DrawRect(12, 0, 12, 24, mark); break;
                case 1: for (int i = 0; i < 3; i++) c.DrawRect(0, 3 + i * 7.4f, 24, 3.7f, mark); break;
                case 2: c.RotateDegrees(-45, 12, 12); c.DrawRect(-8, 8.5f, 40, 7, mark); break;
                case 3: c.DrawRect(12, 0, 12, 12, mark); c.DrawRect(0, 12, 12, 12, mark); break;
            }
        c.Restore();
        Signs.Flat(c, sign, x, y - size * 0.03f, size * 0.5f, 0xFFFFFF, back.Edge, size * 0.025f);
    }
}
