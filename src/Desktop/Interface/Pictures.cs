using System.Runtime.InteropServices;
using Art.Pictures;
using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Logs;
using Engine.Pictures;
using SkiaSharp;

namespace Desktop.Interface;

/// <summary>Draws sprites and letters onto the texture pages, each once and at its exact size, so that they are crisp everywhere.</summary>
internal sealed class Pictures(TexturePages pages, Typefaces faces) : IPictures
{
    private readonly record struct Stamp(string Name, int Width, int Height, float Scale);

    private readonly Dictionary<Stamp, Patch> _stamps = [];
    private readonly Dictionary<GlyphLook, Patch> _glyphs = [];
    private readonly HashSet<string> _missed = [];
    private int _generation;

    /// <summary>Something was asked for that is still being made.</summary>
    public bool IsWaiting { get; set; }

    public int Generation => pages.Generation;
    public Patch White => TexturePages.White;

    public Engine.Values.Vector2 GetSize(Sprite sprite) => new(100 * (Gallery.Find(sprite.Name)?.Aspect ?? 1), 100);

    public bool TryGet(Sprite sprite, int width, int height, float scale, out Patch patch)
    {
        patch = default;
        if (width <= 0 || height <= 0) return true;
        if (sprite.Name == "white")
        {
            patch = White;
            return true;
        }
        if (Gallery.Find(sprite.Name) is not { } picture)
        {
            if (_missed.Add(sprite.Name)) Log.Error($"There is no picture \"{sprite.Name}\"");
            return true;
        }
        if (!picture.IsReady())
        {
            IsWaiting = true;
            return false;
        }
        patch = Get(sprite.Name, picture, width, height, scale);
        return true;
    }

    public Patch GetGlyph(in GlyphLook look)
    {
        Forget();
        // a tenth of a pixel makes no other letter
        var key = look with { Size = MathF.Round(look.Size * 4) / 4, Edge = MathF.Round(look.Edge * 10) / 10 };
        if (_glyphs.TryGetValue(key, out var known)) return known;
        var patch = Draw(key);
        Forget();
        return _glyphs[key] = patch;
    }

    private Patch Get(string name, Picture picture, int width, int height, float scale)
    {
        // what is larger than a page is drawn smaller and stretched
        var largest = Math.Min(TexturePages.LargestPicture, picture.MostPixels);
        var room = largest - 2 * MathF.Ceiling(picture.Margin * scale);

        // only what keeps its height can do with its ends alone
        var shrink = picture.Ends > 0 && height <= room ? 1 : MathF.Min(1, room / MathF.Max(width, height));
        if (shrink < 1) (width, height, scale) = ((int)(width * shrink), (int)(height * shrink), scale * shrink);

        // a shape with equal ends is drawn once for all widths
        int margin = (int)MathF.Ceiling(picture.Margin * scale), least = 2 * (int)MathF.Ceiling(picture.Ends * scale) + 1;
        var stretches = picture.Ends > 0 && shrink == 1 && width >= least;
        var drawn = stretches ? least : width;
        Forget();
        var stamp = new Stamp(name, drawn, height, scale);
        if (_stamps.TryGetValue(stamp, out var known)) return known;

        var box = SKRect.Create(drawn / scale, height / scale);
        var patch = pages.Draw(drawn + 2 * margin, height + 2 * margin, canvas =>
        {
            canvas.Translate(margin, margin);
            canvas.Scale(scale);
            picture.Paint(canvas, box);
        });
        patch = patch with { Overhang = new Insets(margin / shrink) };
        if (stretches) patch = patch with { Border = new((patch.Width - 1) / 2, (patch.Width - 1) / 2, 0, 0) };
        Forget();
        return _stamps[stamp] = patch;
    }

    private Patch Draw(in GlyphLook look)
    {
        var face = faces[look.Face];
        using var font = new SKFont(face.Skia, look.Size)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = true,
            SkewX = look.IsItalic ? -0.2f : 0,
        };
        ushort[] glyph = [look.Id];
        var bounds = new SKRect[1];
        font.GetGlyphWidths(glyph, new float[1], bounds);
        if (bounds[0].Width <= 0) return default;

        // an edge is a little thicker below
        float drop = look.Edge * 0.7f, pen = face.GetPen(look.Size) + look.Edge * 2;
        int left = (int)MathF.Floor(bounds[0].Left - pen / 2) - 1, top = (int)MathF.Floor(bounds[0].Top - pen / 2) - 1;
        int right = (int)MathF.Ceiling(bounds[0].Right + pen / 2) + 2, bottom = (int)MathF.Ceiling(bounds[0].Bottom + pen / 2 + drop) + 1;
        using var blob = SKTextBlob.Create(MemoryMarshal.AsBytes<ushort>(glyph), SKTextEncoding.GlyphId, font, default)!;
        using var paint = Brush.Pen(0xFFFFFF, pen, fill: true);
        if (pen <= 0) paint.Style = SKPaintStyle.Fill;
        var x = look.Shift - left;
        return pages.Draw(right - left, bottom - top, canvas =>
        {
            canvas.DrawText(blob, x, -top, paint);
            if (drop > 0) canvas.DrawText(blob, x, -top + drop, paint);
        }) with
        { Overhang = new(-left, 0, 0, bottom), IsColored = face.IsColored };
    }

    /// <summary>The pages may have started anew, for this picture or an earlier one.</summary>
    private void Forget()
    {
        if (_generation == pages.Generation) return;
        _generation = pages.Generation;
        _stamps.Clear();
        _glyphs.Clear();
    }
}
