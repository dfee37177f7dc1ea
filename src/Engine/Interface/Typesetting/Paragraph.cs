using System.Runtime.InteropServices;

namespace Engine.Interface.Typesetting;

/// <summary>
/// The text between two line ends. Its letters are shaped once; other widths only break it into other lines.
/// </summary>
internal sealed class Paragraph
{
    /// <summary>Stands in the text for a picture.</summary>
    public const char PictureMark = '\uFFFC';

    private const char LineEnd = '\n';

    // pictures in a text are a little larger than its letters, and sit around their middle
    private const float PictureSize = 1.3f;
    private const float PictureGap = 0.2f;

    // a word that is longer than its line keeps this many of its letters together at the end
    private const int LeastLettersLeft = 3;

    private readonly ParagraphStyle _style;
    private readonly char[] _text;
    private readonly List<TextPiece> _pieces = new(1);
    private readonly List<Glyph> _glyphs;
    private readonly float[] _advances;
    private readonly bool _isJapanese;
    private float _brokenWidth = float.NaN;

    public Paragraph(ReadOnlySpan<char> source, TextState start, in ParagraphStyle style)
    {
        _style = style;
        var marks = new List<TextPiece>(1);
        (_text, EndState) = Read(source, start, style.ReadsTags, marks);
        _glyphs = new(_text.Length);
        Shape(marks);
        _advances = new float[_text.Length];
        foreach (var glyph in _glyphs) _advances[glyph.Character] += glyph.Advance;
        NaturalWidth = GetNaturalWidth();
        _isJapanese = Array.Exists(_text, LineBreaks.IsKana);
    }

    /// <summary>The tags that are open at its end.</summary>
    public TextState EndState { get; }

    /// <summary>The width of the longest line, if none were broken for lack of room.</summary>
    public float NaturalWidth { get; }

    public ReadOnlySpan<char> Text => _text;
    public IReadOnlyList<TextPiece> Pieces => _pieces;
    public List<TextLine> Lines { get; } = [];
    public float Height { get; private set; }

    /// <summary>A word is wider than the lines, and goes on in the next.</summary>
    public bool BreaksWords => Lines.Exists(line => line.End < _text.Length && _text[line.End] != LineEnd && !LineBreaks.CanBreakBefore(_text, line.End));

    public void Break(float width)
    {
        // another width that holds everything changes nothing
        if (width == _brokenWidth || Lines.Count > 0 && width >= NaturalWidth && _brokenWidth >= NaturalWidth) return;
        _brokenWidth = width;
        Lines.Clear();
        var ends = FindLineEnds(width, keepsPhrases: false);
        // Whole phrases are worth a ragged edge, but not another line.
        if (_isJapanese && ends.Count > 1 && FindLineEnds(width, keepsPhrases: true) is var phrases && phrases.Count <= ends.Count) ends = phrases;
        var start = 0;
        foreach (var end in ends)
        {
            Lines.Add(CreateLine(start, end));
            start = FindNextLine(end);
        }
        Height = 0;
        foreach (var line in Lines) Height += line.Height;
    }

    /// <summary>As much of the start of a line as fits into a width, with dots for the rest if they are wanted.</summary>
    public TextLine Shorten(TextLine line, float width, bool withDots)
    {
        var dots = new List<Glyph>();
        var lastPiece = Math.Max(0, FindPiece(line.End - 1));
        if (withDots && _pieces.Count > 0) UiBackend.Typesetter.Shape("…", GetStyle(_pieces[lastPiece].State), false, dots);
        var dotsWidth = dots.Sum(dot => dot.Advance);

        var end = line.Start;
        float used = 0;
        while (end < line.End && used + _advances[end] + dotsWidth <= width) used += _advances[end++];
        while (end > line.Start && (LineBreaks.IsSpace(_text[end - 1]) || char.IsHighSurrogate(_text[end - 1]))) used -= _advances[--end];

        var shorter = line with { End = end, Width = used + dotsWidth, Glyphs = null };
        if (dots.Count > 0) AddDots(shorter, dots, used, lastPiece);
        return shorter;
    }

    private void AddDots(TextLine line, List<Glyph> dots, float used, int piece)
    {
        var runsLeft = _pieces[piece].Level % 2 == 1;
        List<PlacedGlyph> all = [.. PlaceGlyphs(line)];
        if (runsLeft)
            for (var i = 0; i < all.Count; i++) all[i] = all[i] with { X = all[i].X + line.Width - used };
        var place = runsLeft ? 0 : used;
        foreach (var dot in dots)
        {
            all.Add(new(dot with { Character = Math.Max(line.Start, line.End - 1) }, place, piece));
            place += dot.Advance;
        }
        line.Glyphs = [.. all];
    }

    /// <summary>The shapes of a line where they stand, left to right.</summary>
    public PlacedGlyph[] GetGlyphs(TextLine line) => line.Glyphs ??= PlaceGlyphs(line);

    /// <summary>The width of the spaces at the end of a line that come before a character.</summary>
    public float GetSpaces(TextLine line, int before)
    {
        var start = line.End;
        while (start > line.Start && LineBreaks.IsSpace(_text[start - 1])) start--;
        float width = 0;
        for (var i = start; i < before; i++) width += _advances[i];
        return width;
    }

    public TypeStyle GetStyle(TextState state) =>
        new(_style.Font, state.GetSize(_style.Size), _style.IsBold || state.Bold > 0, _style.IsItalic || state.Italic > 0);

    private static (char[] Text, TextState End) Read(ReadOnlySpan<char> source, TextState state, bool readsTags, List<TextPiece> marks)
    {
        var text = new List<char>(source.Length);
        var from = 0;
        for (var i = 0; i < source.Length; i++)
        {
            if (source[i] == '\r') continue;
            var next = state;
            int sprite = -1, length = 0;
            var isBreak = false;
            if (readsTags && source[i] == '<') length = TagReader.Read(source[i..], ref next, out sprite, out isBreak);
            if (length == 0)
            {
                text.Add(source[i]);
                continue;
            }
            EndPiece(state);
            state = next;
            if (sprite >= 0)
            {
                text.Add(PictureMark);
                marks.Add(new(from, text.Count, state, 0) { Sprite = sprite });
                from = text.Count;
            }
            if (isBreak) text.Add(LineEnd);
            i += length - 1;
        }
        EndPiece(state);
        return ([.. text], state);

        void EndPiece(TextState style)
        {
            if (text.Count > from) marks.Add(new(from, text.Count, style, 0));
            from = text.Count;
        }
    }

    /// <summary>Cuts the styled stretches where the direction changes, and shapes each part.</summary>
    private void Shape(List<TextPiece> marks)
    {
        var levels = WritingDirection.HasLeftwards(_text) ? WritingDirection.GetLevels(_text) : null;
        foreach (var mark in marks)
            for (var start = mark.Start; start < mark.End;)
            {
                var end = start + 1;
                while (end < mark.End && levels?[end] == levels?[start] && _text[end] != LineEnd && _text[end - 1] != LineEnd) end++;
                var piece = mark with { Start = start, End = end, Level = levels?[start] ?? 0, FirstGlyph = _glyphs.Count };
                if (piece.Sprite >= 0) _glyphs.Add(new(0, 0, start, GetPictureSize(piece).X + GetGapAfterPicture(piece)));
                else if (_text[start] != LineEnd) ShapeLetters(piece);
                _pieces.Add(piece with { GlyphCount = _glyphs.Count - piece.FirstGlyph });
                start = end;
            }
    }

    private void ShapeLetters(in TextPiece piece)
    {
        var style = GetStyle(piece.State);
        UiBackend.Typesetter.Shape(_text.AsSpan(piece.Start, piece.End - piece.Start), style, piece.Level % 2 == 1, _glyphs);
        var glyphs = CollectionsMarshal.AsSpan(_glyphs)[piece.FirstGlyph..];
        foreach (ref var glyph in glyphs)
        {
            glyph = glyph with { Character = glyph.Character + piece.Start };
            if (piece.State.Widths is not { } width) continue;
            var cell = width.Value < 0 ? -width.Value * style.Size : width.Value;
            glyph = glyph with { X = glyph.X + (cell - glyph.Advance) / 2, Advance = cell };
        }
    }

    /// <summary>An amount would otherwise touch its coin.</summary>
    private float GetGapAfterPicture(in TextPiece piece) =>
        piece.End < _text.Length && char.IsDigit(_text[piece.End]) ? piece.State.GetSize(_style.Size) * PictureGap : 0;

    /// <summary>Width and height of a picture between the letters.</summary>
    public Vector2 GetPictureSize(in TextPiece piece)
    {
        var height = piece.State.GetSize(_style.Size) * PictureSize;
        if (InlineSprites.Find(piece.Sprite) is not { } sprite) return new(height, height);
        var own = UiBackend.Pictures.GetSize(sprite);
        return new(own.Y > 0 ? height * own.X / own.Y : height, height);
    }

    private float GetNaturalWidth()
    {
        float widest = 0;
        for (var start = 0; start < _text.Length;)
        {
            var end = Array.IndexOf(_text, LineEnd, start);
            if (end < 0) end = _text.Length;
            widest = MathF.Max(widest, GetWidth(start, end));
            start = end + 1;
        }
        return widest;
    }

    private List<int> FindLineEnds(float width, bool keepsPhrases)
    {
        var ends = new List<int>();
        for (var start = 0; ends.Count == 0 || ends[^1] < _text.Length; start = FindNextLine(ends[^1])) ends.Add(FindLineEnd(start, width, keepsPhrases));
        return ends;
    }

    private int FindNextLine(int end) => end < _text.Length && _text[end] == LineEnd ? end + 1 : end;

    private int FindLineEnd(int start, float width, bool keepsPhrases)
    {
        float used = 0;
        int lastBreak = start, lastPhrase = start;
        for (var i = start; i < _text.Length; i++)
        {
            if (_text[i] == LineEnd) return i;
            if (i > start && LineBreaks.CanBreakBefore(_text, i))
            {
                lastBreak = i;
                if (keepsPhrases && LineBreaks.IsPhraseStart(_text, i)) lastPhrase = i;
            }
            used += _advances[i];
            // rounding must not break a text that was given exactly the width it wanted
            if (used <= width + 0.01f || LineBreaks.IsSpace(_text[i])) continue;
            if (lastPhrase > start) return lastPhrase;
            if (lastBreak > start) return LeavesTooLittle(start, lastBreak, width) ? _text.Length - LeastLettersLeft : lastBreak;
            // a word longer than the line is broken where it must be, but never inside a character
            var end = Math.Max(i, start + 1);
            while (end < _text.Length && _advances[end] == 0 && _text[end] != LineEnd) end++;
            return end;
        }
        return _text.Length;
    }

    /// <summary>Whether a Japanese text would end with a letter or two on a line of their own, and needn't.</summary>
    private bool LeavesTooLittle(int start, int lineEnd, float width)
    {
        var better = _text.Length - LeastLettersLeft;
        return _isJapanese && better > start && better < lineEnd && LineBreaks.CanBreakBefore(_text, better) && GetWidth(better, _text.Length) <= width;
    }

    private TextLine CreateLine(int start, int end)
    {
        var (ascent, descent) = UiBackend.Typesetter.GetLineHeight(_style.Font);
        float size = start == end ? _style.Size : 0;
        foreach (var piece in _pieces)
            if (piece.Start < end && piece.End > start) size = MathF.Max(size, piece.State.GetSize(_style.Size));
        return new(start, end, GetWidth(start, end), ascent * size, descent * size);
    }

    private float GetWidth(int start, int end)
    {
        while (end > start && LineBreaks.IsSpace(_text[end - 1])) end--;
        float width = 0;
        for (var i = start; i < end; i++) width += _advances[i];
        return width;
    }

    private int FindPiece(int character) => _pieces.FindIndex(piece => character >= piece.Start && character < piece.End);

    private PlacedGlyph[] PlaceGlyphs(TextLine line)
    {
        var first = _pieces.FindIndex(piece => piece.End > line.Start);
        if (first < 0) return [];
        var order = new List<int>();
        for (var i = first; i < _pieces.Count && _pieces[i].Start < line.End; i++) order.Add(i);
        WritingDirection.Reorder(CollectionsMarshal.AsSpan(order), i => _pieces[i].Level);

        // spaces at the end of a line hang over its edge, on whichever side that is
        var end = line.End;
        while (end > line.Start && LineBreaks.IsSpace(_text[end - 1])) end--;
        var placed = new List<PlacedGlyph>(end - line.Start);
        float place = 0;
        foreach (var i in order)
            for (var k = 0; k < _pieces[i].GlyphCount; k++)
            {
                var glyph = _glyphs[_pieces[i].FirstGlyph + k];
                if (glyph.Character < line.Start || glyph.Character >= end) continue;
                placed.Add(new(glyph, place, i));
                place += glyph.Advance;
            }
        return [.. placed];
    }
}
