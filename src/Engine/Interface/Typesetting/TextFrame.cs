using Engine.Interface.Quads;

namespace Engine.Interface.Typesetting;

/// <summary>A text fitted into a rectangle: which lines are shown, and where.</summary>
internal sealed class TextFrame
{
    private readonly List<PlacedParagraph> _paragraphs = [];
    private readonly Alignment _alignment;

    /// <param name="block">The text to show.</param>
    /// <param name="size">The size of the rectangle.</param>
    /// <param name="alignment">The alignment of all lines.</param>
    /// <param name="wraps">Lines are broken.</param>
    /// <param name="overflow">The fate of text for which there is no room.</param>
    /// <param name="previous">No longer in use: its meshes are used again.</param>
    public TextFrame(TextBlock block, Vector2 size, Alignment alignment, bool wraps, Overflow overflow, TextFrame? previous)
    {
        (Size, FontSize, _alignment) = (size, block.FontSize, alignment);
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
            IsCut |= isCut && !lines.SequenceEqual(paragraph.Lines, ReferenceEqualityComparer.Instance);
            if (lines.Count == 0) break;
            var placed = new PlacedParagraph(paragraph, lines, top, character, previous?.TakeMesh(_paragraphs.Count) ?? new());
            _paragraphs.Add(placed);
            top += placed.Height;
            character += paragraph.Text.Length + 1;
        }
    }

    public Vector2 Size { get; }
    public List<PlacedParagraph> Paragraphs => _paragraphs;
    public float FontSize { get; }

    /// <summary>Lines, or the ends of lines, are left out.</summary>
    public bool IsCut { get; }

    /// <summary>Where each line stands, counted from the upper left corner, y downwards.</summary>
    public IEnumerable<Rect> LineBoxes => GetLines().Select(at => new Rect(GetStart(at.Line), at.Top, at.Line.Width, at.Line.Height));

    /// <summary>The character at a place counted from the upper left corner, y downwards; -1 beside the text.</summary>
    public int FindCharacter(Vector2 place)
    {
        foreach (var (placed, line, top) in GetLines())
            if (place.Y >= top && place.Y < top + line.Height) return FindCharacter(placed, line, place.X);
        return -1;
    }

    /// <summary>Where a cursor before a character stands: without a width, y downwards.</summary>
    public Rect GetCursor(int character)
    {
        Rect last = default;
        foreach (var (placed, line, top) in GetLines())
        {
            var own = character - placed.FirstCharacter;
            if (own < line.Start) break;
            last = new(GetStart(line) + GetCursor(placed.Paragraph, line, Math.Min(own, line.End)), top, 0, line.Height);
            if (own < line.End) break;
        }
        return last;
    }

    /// <summary>The place between two characters that is nearest to a point.</summary>
    public int FindCursor(Vector2 place)
    {
        var found = 0;
        foreach (var (placed, line, top) in GetLines())
        {
            if (top > 0 && place.Y < top) break;
            found = placed.FirstCharacter + line.Start;
            var nearest = float.PositiveInfinity;
            for (var i = line.Start; i <= line.End; i++)
            {
                var distance = MathF.Abs(GetStart(line) + GetCursor(placed.Paragraph, line, i) - place.X);
                if (distance >= nearest) continue;
                (found, nearest) = (placed.FirstCharacter + i, distance);
            }
        }
        return found;
    }

    /// <summary>Adds a rectangle for each line between two places.</summary>
    public void AddRange(int from, int to, List<Rect> marks)
    {
        foreach (var (placed, line, top) in GetLines())
        {
            int start = Math.Max(from - placed.FirstCharacter, line.Start), end = Math.Min(to - placed.FirstCharacter, line.End);
            if (start >= end) continue;
            float a = GetCursor(placed.Paragraph, line, start), b = GetCursor(placed.Paragraph, line, end);
            marks.Add(new(GetStart(line) + MathF.Min(a, b), top, MathF.Abs(b - a), line.Height));
        }
    }

    private IEnumerable<(PlacedParagraph Placed, TextLine Line, float Top)> GetLines()
    {
        foreach (var placed in _paragraphs)
        {
            var top = placed.Top;
            foreach (var line in placed.Lines)
            {
                yield return (placed, line, top);
                top += line.Height;
            }
        }
    }

    /// <summary>From the line's start. Before a letter that is written to the left, that is its right side.</summary>
    private static float GetCursor(Paragraph paragraph, TextLine line, int character)
    {
        float end = 0;
        foreach (var glyph in paragraph.GetGlyphs(line))
        {
            var runsLeft = paragraph.Pieces[glyph.Piece].Level % 2 == 1;
            if (glyph.Glyph.Character == character) return runsLeft ? glyph.X + glyph.Glyph.Advance : glyph.X;
            if (glyph.Glyph.Character < character) end = runsLeft ? glyph.X : glyph.X + glyph.Glyph.Advance;
        }
        // spaces at the end of a line have no shapes, yet the cursor passes them
        return end + paragraph.GetSpaces(line, character);
    }

    private float GetStart(TextLine line) => (Size.X - line.Width) * _alignment.Share(Axis.Horizontal);

    private QuadMesh? TakeMesh(int paragraph) => paragraph < _paragraphs.Count ? _paragraphs[paragraph].Mesh : null;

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
            lines.Add(line.Width > Size.X + 0.01f || isLast && overflow == Overflow.Ellipsis
                ? paragraph.Shorten(line, Size.X, overflow == Overflow.Ellipsis)
                : line);
        }
        return lines;
    }
}
