namespace Engine.Interface.Typesetting;

/// <summary>A text fitted into a rectangle: which lines are shown, and where.</summary>
internal sealed class TextFrame
{
    private readonly List<PlacedParagraph> _paragraphs = [];
    private readonly Alignment _alignment;

    public TextFrame(TextBlock block, Vector2 size, Alignment alignment, bool wraps, Overflow overflow)
    {
        (Size, _alignment) = (size, alignment);
        var height = block.Break(wraps ? size.X : float.PositiveInfinity);
        var isCut = overflow is Overflow.Truncate or Overflow.Ellipsis;
        var room = isCut ? MathF.Max(size.Y, GetFirstLineHeight(block)) + 0.01f : float.PositiveInfinity;
        var top = (size.Y - MathF.Min(height, room)) * alignment.Share(Axis.Vertical);
        if (isCut) top = MathF.Max(0, top);
        var character = 0;
        float used = 0;
        foreach (var paragraph in block.Paragraphs)
        {
            var lines = isCut ? Cut(paragraph, ref used, room, height, overflow) : paragraph.Lines;
            if (lines.Count == 0) break;
            var placed = new PlacedParagraph(paragraph, lines, top, character);
            _paragraphs.Add(placed);
            top += placed.Height;
            character += paragraph.Text.Length + 1;
        }
    }

    public Vector2 Size { get; }
    public IReadOnlyList<PlacedParagraph> Paragraphs => _paragraphs;

    /// <summary>The character at a place counted from the upper left corner, y downwards; -1 beside the text.</summary>
    public int FindCharacter(Vector2 place)
    {
        foreach (var placed in _paragraphs)
        {
            var top = placed.Top;
            foreach (var line in placed.Lines)
            {
                if (place.Y >= top && place.Y < top + line.Height) return FindCharacter(placed, line, place.X);
                top += line.Height;
            }
        }
        return -1;
    }

    public float GetStart(TextLine line) => (Size.X - line.Width) * _alignment.Share(Axis.Horizontal);

    private static float GetFirstLineHeight(TextBlock block) => block.Paragraphs.Count == 0 ? 0 : block.Paragraphs[0].Lines[0].Height;

    private int FindCharacter(PlacedParagraph placed, TextLine line, float x)
    {
        x -= GetStart(line);
        foreach (var glyph in placed.Paragraph.GetGlyphs(line))
            if (x >= glyph.X && x < glyph.X + glyph.Glyph.Advance) return placed.FirstCharacter + glyph.Glyph.Character;
        return -1;
    }

    /// <summary>The lines that fit. The last of them tells with dots if more follows.</summary>
    private List<TextLine> Cut(Paragraph paragraph, ref float used, float room, float whole, Overflow overflow)
    {
        var lines = new List<TextLine>();
        foreach (var line in paragraph.Lines)
        {
            if (used + line.Height > room) break;
            used += line.Height;
            var isLast = whole > room && used + line.Height > room;
            lines.Add(line.Width > Size.X + 0.01f || isLast && overflow == Overflow.Ellipsis ? paragraph.Shorten(line, Size.X, overflow == Overflow.Ellipsis) : line);
        }
        return lines;
    }
}
