using System.Globalization;
using System.Runtime.InteropServices;
using Engine.Interface;
using Engine.Interface.Typesetting;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;
using EngineFont = Engine.Pictures.Font;

namespace Desktop.Interface;

/// <summary>Shapes text with HarfBuzz. Shapes grow with their size alone, so each piece of text is shaped once for all sizes.</summary>
internal sealed class Typesetter(Typefaces faces) : ITypesetter
{
    private const int MostKept = 4000;

    private readonly record struct PieceKey(int Hash, string Language, bool IsTitle, bool IsBold, bool RunsLeft);
    private sealed record ShapedPiece(string Text, Glyph[] Glyphs);

    private readonly Dictionary<PieceKey, ShapedPiece> _pieces = [];
    private readonly List<Glyph> _shaping = [];

    public Typefaces Faces => faces;

    // from the style guide: text of 19 stands on lines 25 apart, and the middle of a line is that of its capitals
    public (float Ascent, float Descent) GetLineHeight(EngineFont font) => (1.02f, 0.3f);

    public bool CanShow(EngineFont font, int character, bool searchFallbacks) => faces.CanShow(character, UiBackend.Language, searchFallbacks);

    public void Shape(ReadOnlySpan<char> text, in TypeStyle style, bool runsLeft, List<Glyph> glyphs)
    {
        var key = new PieceKey(string.GetHashCode(text), UiBackend.Language, style.Font.Name == "title", style.IsBold, runsLeft);
        if (!_pieces.TryGetValue(key, out var piece) || !text.SequenceEqual(piece.Text))
        {
            if (_pieces.Count >= MostKept) _pieces.Clear();
            _pieces[key] = piece = new(text.ToString(), Shape(text, key));
        }
        foreach (var glyph in piece.Glyphs)
            glyphs.Add(glyph with { Advance = glyph.Advance * style.Size, X = glyph.X * style.Size, Y = glyph.Y * style.Size });
    }

    /// <summary>The letters of a text for a size of 1.</summary>
    private Glyph[] Shape(ReadOnlySpan<char> text, in PieceKey key)
    {
        _shaping.Clear();
        for (var start = 0; start < text.Length;)
        {
            var face = FindFace(text, start, key);
            var end = start;
            while (end < text.Length && (text[end] == ' ' || IsPartOfCharacter(text, end) || FindFace(text, end, key) == face)) end++;
            if (end == start) end++;
            var first = _shaping.Count;
            Shape(text[start..end], start, face, key);
            // pieces stand left to right, so in a text that runs to the left the later part comes first
            if (key.RunsLeft && first > 0) Rotate(CollectionsMarshal.AsSpan(_shaping), first);
            start = end;
        }
        return [.. _shaping];
    }

    private void Shape(ReadOnlySpan<char> text, int offset, int face, in PieceKey key)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        // the guess would leave brackets as they are
        buffer.Direction = key.RunsLeft ? Direction.RightToLeft : Direction.LeftToRight;
        buffer.Language = new Language(key.Language);
        faces[face].Shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var place = positions[i];
            var gap = place.XAdvance == 0 ? 0 : faces[face].Gap;
            _shaping.Add(new(face, (ushort)infos[i].Codepoint, offset + (int)infos[i].Cluster,
                ToShare(place.XAdvance) + gap, ToShare(place.XOffset), ToShare(place.YOffset)));
        }
    }

    private static float ToShare(int units) => units / (float)Typeface.Scale;

    private int FindFace(ReadOnlySpan<char> text, int at, in PieceKey key)
    {
        var character = char.IsHighSurrogate(text[at]) && at + 1 < text.Length && char.IsLowSurrogate(text[at + 1])
            ? char.ConvertToUtf32(text[at], text[at + 1])
            : text[at];
        return faces.Find(character, key.Language, key.IsTitle, key.IsBold);
    }

    /// <summary>The second half of a character, and marks that join the one before.</summary>
    private static bool IsPartOfCharacter(ReadOnlySpan<char> text, int at) =>
        at > 0 && (char.IsLowSurrogate(text[at]) || text[at] is '\u200D' or '\uFE0F' || text[at - 1] == '\u200D'
            || char.GetUnicodeCategory(text[at]) == UnicodeCategory.NonSpacingMark);

    private static void Rotate(Span<Glyph> glyphs, int first)
    {
        var earlier = glyphs[..first].ToArray();
        glyphs[first..].CopyTo(glyphs);
        earlier.CopyTo(glyphs[^first..]);
    }
}
