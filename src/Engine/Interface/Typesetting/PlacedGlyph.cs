namespace Engine.Interface.Typesetting;

/// <param name="Glyph">Its character is counted within the paragraph.</param>
/// <param name="X">From the start of the line.</param>
/// <param name="Piece">The piece that gives it its style.</param>
internal readonly record struct PlacedGlyph(Glyph Glyph, float X, int Piece);
