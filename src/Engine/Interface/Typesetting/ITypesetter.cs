using Engine.Pictures;

namespace Engine.Interface.Typesetting;

/// <summary>Turns characters into the shapes of a font, and measures them.</summary>
public interface ITypesetter
{
    /// <summary>From the base line to the top and to the bottom of a line, for a size of 1.</summary>
    (float Ascent, float Descent) GetLineHeight(Font font);

    /// <summary>Adds the shapes of a piece in the order in which they stand, left to right.</summary>
    /// <param name="text">All of one style and one direction.</param>
    /// <param name="style">Where its font lacks a character, another font helps out.</param>
    /// <param name="runsLeft">The script is written from right to left.</param>
    /// <param name="glyphs">They are added here.</param>
    void Shape(ReadOnlySpan<char> text, in TypeStyle style, bool runsLeft, List<Glyph> glyphs);

    /// <param name="font">The font in question.</param>
    /// <param name="character">As a whole code point.</param>
    /// <param name="searchFallbacks">A font that would help out counts too.</param>
    bool CanShow(Font font, int character, bool searchFallbacks);
}
