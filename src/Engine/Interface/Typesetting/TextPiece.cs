namespace Engine.Interface.Typesetting;

/// <summary>A stretch of a paragraph with one style and one direction, or a picture between the letters.</summary>
internal readonly record struct TextPiece(int Start, int End, TextState State, byte Level)
{
    /// <summary>The number of the picture, or -1.</summary>
    public int Sprite { get; init; } = -1;
    public int FirstGlyph { get; init; }
    public int GlyphCount { get; init; }
}
