using System.Runtime.InteropServices;
using Art.Pictures;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Desktop.Interface;

/// <summary>
/// Shapes text with HarfBuzz and puts each glyph into the texture page at its exact size, so it's crisp everywhere.
/// The title voice is a bold face thickened with a round pen, which rounds its corners: a plain text font turns into a friendly display font.
/// </summary>
public sealed class TextPainter(TexturePage page, QuadList quads)
{
    private const float Fat = 0.06f; // of the size; from 0.07 on the dot of an i closes up
    private const float FatOther = 0.015f; // fonts of the system are bold enough, and their characters denser

    private readonly record struct GlyphKey(nint Face, ushort Glyph, int Size, int Edge, float Fat, int Quarter);
    private readonly record struct RunKey(string Text, int Size, int Edge, Voice Voice, string Language);

    private sealed record Run(List<(Region Picture, float X, float Y)> Edges, List<(Region Picture, float X, float Y)> Faces, float Width);

    private readonly Dictionary<GlyphKey, Region> _glyphs = [];
    private readonly Dictionary<RunKey, Run> _runs = [];
    private readonly Dictionary<nint, SKShaper> _shapers = [];
    private int _generation;

    /// <summary>Such as "de" or "zh-Hans": decides which shape some characters take.</summary>
    public string Language { get; set; } = "en";

    /// <summary>Draws one line on its base line and returns its width.</summary>
    public float Draw(string text, float x, float y, in TextLook look, Align align = Align.Left, float alpha = 1)
    {
        var run = Shape(text, look);
        x = MathF.Round(align switch { Align.Centre => x - run.Width / 2, Align.Right => x - run.Width, _ => x });
        y = MathF.Round(y);
        // all edges before all faces, or an edge would cover the letter before it
        foreach (var (picture, dx, dy) in run.Edges) quads.Add(picture, x + dx, y - dy, look.Edge, alpha);
        foreach (var (picture, dx, dy) in run.Faces) quads.Add(picture, x + dx, y - dy, look.Colour, alpha);
        return run.Width;
    }

    public float Measure(string text, in TextLook look) => Shape(text, look).Width;

    /// <summary>Breaks a text at its spaces.</summary>
    public IEnumerable<string> Wrap(string text, float width, TextLook look)
    {
        string line = "";
        foreach (var word in text.Split(' '))
        {
            string longer = line.Length == 0 ? word : line + " " + word;
            if (line.Length > 0 && Measure(longer, look) > width) { yield return line; line = word; }
            else line = longer;
        }
        yield return line;
    }

    private Run Shape(string text, in TextLook look)
    {
        if (_generation != page.Generation || _runs.Count > 5000)
        {
            if (_generation != page.Generation) _glyphs.Clear();
            _runs.Clear();
            _generation = page.Generation;
        }
        var key = new RunKey(text, (int)MathF.Round(look.Size * 4), (int)MathF.Round(look.EdgeWidth * 10), look.Voice, Language);
        if (_runs.TryGetValue(key, out var run)) return run;
        float size = key.Size / 4f, pen = 0, gap = 0;
        var own = Fonts.For(' ', look.Voice, Language);
        List<(Region, float, float)> edges = [], faces = [];
        foreach (var (from, to, face, level) in Split(text, look.Voice))
        {
            if (!_shapers.TryGetValue(face.Handle, out var shaper)) _shapers[face.Handle] = shaper = new SKShaper(face);
            using var font = new SKFont(face, size) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = true };
            using var buffer = new HarfBuzzSharp.Buffer();
            buffer.AddUtf16(text, from, to - from);
            buffer.GuessSegmentProperties();
            buffer.Direction = level % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight; // guessed, brackets would not be mirrored
            buffer.Language = new Language(Language);
            var shaped = shaper.Shape(buffer, font);
            float fat = look.Voice == Voice.Body ? 0 : size * (face == own ? Fat : FatOther);
            gap = face == own ? fat * 0.7f : 0; // joined scripts must not be torn apart
            for (int i = 0; i < shaped.Codepoints.Length; i++)
            {
                float x = pen + shaped.Points[i].X + gap * i, whole = MathF.Floor(x + 0.125f);
                var glyph = new GlyphKey(face.Handle, (ushort)shaped.Codepoints[i], key.Size, 0, fat, Math.Clamp((int)((x - whole) * 4 + 0.5f), 0, 3));
                float y = MathF.Round(shaped.Points[i].Y);
                if (key.Edge > 0) edges.Add((Picture(glyph with { Edge = key.Edge }, font), whole, y));
                faces.Add((Picture(glyph, font), whole, y));
            }
            pen += shaped.Width + gap * shaped.Codepoints.Length;
        }
        return _runs[key] = new Run(edges, faces, MathF.Max(0, pen - gap));
    }

    /// <summary>Pieces of one font and one direction, in the order in which they stand.</summary>
    private List<(int From, int To, SKTypeface Face, byte Level)> Split(string text, Voice voice)
    {
        var levels = TextDirection.Levels(text);
        var pieces = new List<(int From, int To, SKTypeface Face, byte Level)>();
        for (int i = 0; i < text.Length;)
        {
            int length = char.IsSurrogatePair(text, i) ? 2 : 1;
            var face = Fonts.For(char.ConvertToUtf32(text, i), voice, Language);
            if (pieces.Count > 0 && pieces[^1] is var last && last.Level == levels[i] && (last.Face == face || text[i] == ' ')) pieces[^1] = last with { To = i + length };
            else pieces.Add((i, i + length, face, levels[i]));
            i += length;
        }
        TextDirection.Reorder(pieces, p => p.Level);
        return pieces;
    }

    private Region Picture(in GlyphKey key, SKFont font)
    {
        if (_glyphs.TryGetValue(key, out var known)) return known;
        ushort[] glyph = [key.Glyph];
        var widths = new float[1];
        var bounds = new SKRect[1];
        font.GetGlyphWidths(glyph, widths, bounds);
        if (bounds[0].Width <= 0) return _glyphs[key] = default;
        float edge = key.Edge / 10f, drop = edge * 0.7f, pen = key.Fat + edge * 2;
        int left = (int)MathF.Floor(bounds[0].Left - pen / 2) - 1, top = (int)MathF.Floor(bounds[0].Top - pen / 2) - 1;
        int right = (int)MathF.Ceiling(bounds[0].Right + pen / 2) + 2, bottom = (int)MathF.Ceiling(bounds[0].Bottom + pen / 2 + drop) + 1;
        using var blob = SKTextBlob.Create(MemoryMarshal.AsBytes<ushort>(glyph), SKTextEncoding.GlyphId, font, default)!;
        using var paint = Brush.Pen(0xFFFFFF, pen, fill: true);
        if (pen <= 0) paint.Style = SKPaintStyle.Fill;
        float x = key.Quarter / 4f - left;
        return _glyphs[key] = page.Draw(right - left, bottom - top, c =>
        {
            c.DrawText(blob, x, -top, paint);
            if (drop > 0) c.DrawText(blob, x, -top + drop, paint); // an edge is a little thicker below
        }, left, top);
    }
}
