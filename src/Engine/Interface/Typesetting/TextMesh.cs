/*
 * Turns the laid-out lines of a paragraph into textured rectangles, from the top line downwards.
 * Glyph places come in canvas units and are multiplied by the sharpness, so all rounding is to
 * whole pixels. Each line goes through the same passes, edges, faces, strokes and pictures, and
 * what is added later is meant to lie over what came before. Letters and strokes share one choice
 * of colour, while pictures are drawn in white.
 */
using Engine.Interface.Quads;

namespace Engine.Interface.Typesetting;

/// <summary>Builds the pieces that show a paragraph. Its upper left corner is at 0, 0.</summary>
internal sealed class TextMesh(Paragraph paragraph, TextLook look, float sharpness)
{
    // shares of a letter's size
    private const float UnderlineDrop = 0.13f, StrikeLift = 0.28f, StrokeWidth = 0.07f, MiddleOfLetters = 0.36f;

    /// <summary>Colours set from outside, counted in this paragraph's characters.</summary>
    public List<ColoredRange> Ranges { get; init; } = [];

    /// <summary>False when a picture in the text wasn't there yet.</summary>
    public bool Build(QuadMesh mesh, IReadOnlyList<TextLine> lines)
    {
        var isReady = true;
        float top = 0;
        foreach (var line in lines)
        {
            // With a width of 200, a line of 120 and a share of 0.5, 40 units stay free before the
            // line; at sharpness 2 it starts at pixel 80.
            var start = (look.Width - line.Width) * look.Share * sharpness;
            // letters would look blurred between two pixels
            var baseLine = MathF.Round(-(top + line.Ascent) * sharpness);
            var glyphs = paragraph.GetGlyphs(line);
            // all edges before all faces, or an edge would cover the letter before it
            if (look.EdgeWidth > 0) AddLetters(mesh, glyphs, start, baseLine, look.EdgeWidth * sharpness);
            AddLetters(mesh, glyphs, start, baseLine, 0);
            AddStrokes(mesh, glyphs, start, baseLine);
            // The operator doesn't short-circuit, so pictures of later lines are still added after
            // one was missing.
            isReady &= AddPictures(mesh, glyphs, start, baseLine);
            top += line.Height;
        }
        return isReady;
    }

    /// <summary>
    /// An edge of 0 draws the faces; a wider one asks for other glyph pictures and paints them in
    /// the edge colour.
    /// </summary>
    private void AddLetters(QuadMesh mesh, ReadOnlySpan<PlacedGlyph> glyphs, float start, float baseLine, float edge)
    {
        var pictures = UiBackend.Pictures;
        foreach (ref readonly var placed in glyphs)
        {
            var piece = paragraph.Pieces[placed.Piece];
            if (piece.Sprite >= 0) continue;

            var style = paragraph.GetStyle(piece.State);
            // Adding an eighth lets places just short of a pixel go to the next: 10.9 gives 11
            // with shift 0, while 10.8 gives 10 with shift 0.75.
            float x = start + (placed.X + placed.Glyph.X) * sharpness, whole = MathF.Floor(x + 0.125f);
            // four places between two pixels are as good as all of them
            var shift = Math.Clamp(MathF.Round((x - whole) * 4), 0, 3) / 4;
            var patch = pictures.GetGlyph(new(placed.Glyph.Face, placed.Glyph.Id, style.Size * sharpness, edge, shift, style.IsItalic));
            // Glyphs with colours of their own get no edge.
            if (patch.IsEmpty || patch.IsColored && edge > 0) continue;

            var at = new Rect(
                whole - patch.Overhang.Left, baseLine + MathF.Round(placed.Glyph.Y * sharpness) - patch.Overhang.Bottom, patch.Width, patch.Height);
            var color = edge > 0 ? look.Edge : patch.IsColored ? (Color32)Color.White : GetColor(placed, piece);
            // V grows downwards and Y upwards, so the lower corner takes the larger V.
            mesh.AddPiece(at.Min, at.Max, new(patch.U, patch.V + patch.Height), new(patch.U + patch.Width, patch.V), color, (byte)patch.Page);
            // Relies on AddPiece having put this letter's four corners last. Letters coloured
            // otherwise by a range or tag keep their plain colour.
            if (edge == 0 && look.Gradient is { } gradient && color == look.Color) Shade(mesh.Vertices[^4..], at, baseLine, style.Size * sharpness, gradient);
        }
    }

    private Color32 GetColor(in PlacedGlyph placed, in TextPiece piece)
    {
        // Searched from the end, so the last of overlapping ranges wins, and any range wins over a
        // tag.
        for (var i = Ranges.Count - 1; i >= 0; i--)
            if (placed.Glyph.Character >= Ranges[i].First && placed.Glyph.Character < Ranges[i].First + Ranges[i].Length) return Ranges[i].Color;
        return piece.State.Colors?.Value ?? look.Color;
    }

    /// <summary>The colours run over the height of capitals, alike for small and tall letters.</summary>
    private void Shade(Span<UiVertex> corners, Rect letter, float baseLine, float size, TextGradient gradient)
    {
        foreach (ref var corner in corners)
        {
            // 0 on the base line and 1 at 0.72 of the size, twice the middle of the letters.
            var up = (corner.Position.Y - baseLine) / (size * 2 * MiddleOfLetters);
            var right = (corner.Position.X - letter.XMin) / letter.Width;
            var top = Color.Lerp(gradient.TopLeft, gradient.TopRight, right);
            var bottom = Color.Lerp(gradient.BottomLeft, gradient.BottomRight, right);
            corner.Color = Color.Lerp(bottom, top, up) * (Color)look.Color;
        }
    }

    private void AddStrokes(QuadMesh mesh, ReadOnlySpan<PlacedGlyph> glyphs, float start, float baseLine)
    {
        for (var i = 0; i < glyphs.Length; i++)
        {
            var piece = paragraph.Pieces[glyphs[i].Piece];
            if (piece.State is { Underlined: 0, Struck: 0 }) continue;

            // Neighbouring glyphs of one piece share a single stroke without gaps, in the colour
            // of the leftmost, even where a range changes colour further on.
            var from = i;
            while (i + 1 < glyphs.Length && glyphs[i + 1].Piece == glyphs[from].Piece) i++;
            float left = start + glyphs[from].X * sharpness, right = start + (glyphs[i].X + glyphs[i].Glyph.Advance) * sharpness;
            var size = paragraph.GetStyle(piece.State).Size * sharpness;
            var color = GetColor(glyphs[from], piece);
            if (piece.State.Underlined > 0) AddStroke(mesh, left, right, baseLine - size * UnderlineDrop, size, color);
            if (piece.State.Struck > 0) AddStroke(mesh, left, right, baseLine + size * StrikeLift, size, color);
        }
    }

    private static void AddStroke(QuadMesh mesh, float left, float right, float middle, float size, Color32 color)
    {
        // Small text keeps a stroke of one pixel; size 40 gives 2.8, rounded to 3.
        var width = MathF.Max(1, MathF.Round(size * StrokeWidth));
        mesh.Add(UiBackend.Pictures.White, new(left, MathF.Round(middle - width / 2), right - left, width), color);
    }

    private bool AddPictures(QuadMesh mesh, ReadOnlySpan<PlacedGlyph> glyphs, float start, float baseLine)
    {
        var isReady = true;
        foreach (ref readonly var placed in glyphs)
        {
            var piece = paragraph.Pieces[placed.Piece];
            // A picture that isn't found is left out and doesn't make the result false.
            if (piece.Sprite < 0 || InlineSprites.Find(piece.Sprite) is not { } sprite) continue;

            var size = paragraph.GetPictureSize(piece) * sharpness;
            var letters = paragraph.GetStyle(piece.State).Size * sharpness;
            int width = Maths.RoundToInt(size.X), height = Maths.RoundToInt(size.Y);
            // Centres the picture on the middle of the capitals: letters of 50 and a height of 30
            // put its lower side 3 pixels above the base line.
            if (UiBackend.Pictures.TryGet(sprite, width, height, sharpness, out var patch))
                mesh.Add(patch,
                    new(MathF.Round(start + placed.X * sharpness), MathF.Round(baseLine + letters * MiddleOfLetters - height / 2f), width, height), Color.White);
            else isReady = false;
        }
        return isReady;
    }
}
