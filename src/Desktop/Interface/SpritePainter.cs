using Art.Pictures;
using SkiaSharp;

namespace Desktop.Interface;

/// <summary>Draws sprites. Skia draws each once into the texture page, at its exact height, and the frame copies it from there.</summary>
public sealed class SpritePainter(TexturePage page, QuadList quads)
{
    private readonly record struct Stamp(string Name, int Width, int Height);

    private readonly Dictionary<Stamp, Region> _stamps = [];
    private int _generation;

    /// <summary>Pixels that one unit of a screen 1080 high takes.</summary>
    public float Scale
    {
        get;
        set
        {
            if (field != value) _stamps.Clear();
            field = value;
        }
    } = 1;

    /// <summary>Shows a picture of the gallery in a box of whole pixels; its edge and shadow reach beyond. False while it's still being made.</summary>
    public bool Draw(string name, in Rect box, uint rgb = 0xFFFFFF, float alpha = 1)
    {
        if (Gallery.Find(name) is not { } picture || !picture.IsReady()) return false;

        int x = (int)MathF.Round(box.XMin), y = (int)MathF.Round(box.YMin), width = (int)MathF.Round(box.XMax) - x, height = (int)MathF.Round(box.YMax) - y;
        if (width <= 0 || height <= 0) return true;

        // a shape with equal ends is drawn once for all widths
        int least = picture.Ends == 0 ? width : 2 * (int)MathF.Ceiling(picture.Ends * Scale) + 1, drawn = Math.Min(width, least), margin = (int)MathF.Ceiling(picture.Margin * Scale);
        var region = Get(new Stamp(name, drawn, height), picture, margin);
        if (drawn == width) quads.Add(region, x - margin, y - margin, region.Width, region.Height, rgb, alpha);
        else quads.AddWide(region, x - margin, y - margin, width + 2 * margin, rgb, alpha);
        return true;
    }

    private Region Get(in Stamp stamp, Picture picture, int margin)
    {
        Forget();
        if (_stamps.TryGetValue(stamp, out var known)) return known;
        var box = SKRect.Create(stamp.Width / Scale, stamp.Height / Scale);
        var region = page.Draw(stamp.Width + 2 * margin, stamp.Height + 2 * margin, c =>
        {
            c.Translate(margin, margin);
            c.Scale(Scale);
            picture.Paint(c, box);
        });
        Forget(); // the page may have started anew for this one
        return _stamps[stamp] = region;
    }

    private void Forget()
    {
        if (_generation != page.Generation) _stamps.Clear();
        _generation = page.Generation;
    }
}
