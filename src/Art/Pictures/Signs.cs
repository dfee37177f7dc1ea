using System.Collections.Concurrent;
using Material.Icons;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>Signs such as a cog or a lock, from the icon package's outlines (24 x 24).</summary>
public static class Signs
{
    private static readonly ConcurrentDictionary<MaterialIconKind, SKPath> Outlines = new();
    private static readonly ConcurrentDictionary<MaterialIconKind, (SKPath Plate, SKPath? Mark)> Warnings = new();

    /// <summary>Some outlines are left open, which shows as a notch under a pen: the Z closes them.</summary>
    public static SKPath Outline(MaterialIconKind kind) => Outlines.GetOrAdd(kind, k => SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(k) + "Z")!);

    /// <summary>One colour, with an edge if it has a width.</summary>
    public static void Flat(SKCanvas c, MaterialIconKind kind, float x, float y, float size, uint colour, uint edge = 0, float width = 0)
    {
        float k = size / 24;
        var path = Outline(kind);
        c.Save();
        c.Translate(x - size / 2, y - size / 2);
        c.Scale(k);
        if (width > 0)
        {
            using var pen = Brush.Pen(edge, width * 2 / k, fill: true);
            c.DrawPath(path, pen);
            c.Translate(0, width * 0.6f / k); // a little thicker below, as on the keys
            c.DrawPath(path, pen);
            c.Translate(0, -width * 0.6f / k);
        }
        using var face = Brush.Fill(colour);
        c.DrawPath(path, face);
        c.Restore();
    }

    /// <summary>A sign made solid from its one flat outline: dark edge, thickness below, two-tone face, light upper rim.</summary>
    public static void Solid(SKCanvas c, MaterialIconKind kind, float x, float y, float size, Tone t)
    {
        const float thick = 1.5f;
        float k = size / 24;
        var (path, mark) = kind is MaterialIconKind.Alert or MaterialIconKind.AlertCircle ? Warnings.GetOrAdd(kind, CreateWarning) : (Outline(kind), null);
        c.Save();
        c.Translate(x - size / 2, y - size / 2 - thick * k * 0.4f);
        c.Scale(k);
        foreach (var (colour, width) in new[] { (t.Edge, 2.1f), (t.Lip, 0.5f) })
        {
            using var pen = Brush.Pen(colour, width, fill: true);
            for (float d = 0; d <= thick; d += 0.3f)
            {
                c.Save();
                c.Translate(0, d);
                c.DrawPath(path, pen);
                c.Restore();
            }
        }
        using (var face = Brush.Fade(3, 21, t.Top, t.Bottom))
        {
            (face.Style, face.StrokeWidth, face.StrokeJoin) = (SKPaintStyle.StrokeAndFill, 0.5f, SKStrokeJoin.Round);
            c.DrawPath(path, face);
        }
        // the light rim is the face minus itself moved down
        c.ClipPath(path, SKClipOperation.Intersect, true);
        using var layer = new SKPaint { Color = Brush.Rgb(0xFFFFFF, 0.7f) };
        c.SaveLayer(layer);
        using var white = Brush.Fill(0xFFFFFF);
        c.DrawPath(path, white);
        using var cut = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        c.Translate(0, 0.75f);
        c.DrawPath(path, cut);
        c.Restore();
        if (mark is not null)
        {
            using var ink = Brush.Fill(t.Edge);
            c.DrawPath(mark, ink);
        }
        c.Restore();
    }

    /// <summary>The "!" lies on the plate, not cut through it: the edges would fill that narrow gap with scraps. The plate's line is the last one.</summary>
    private static (SKPath Plate, SKPath? Mark) CreateWarning(MaterialIconKind kind)
    {
        var data = MaterialIconDataProvider.GetData(kind);
        var plate = data.LastIndexOf('M');
        return (SKPath.ParseSvgPathData(data[plate..])!, SKPath.ParseSvgPathData(data[..plate])!);
    }
}
