using Engine.Pictures;

namespace Engine.Interface.Typesetting;

/// <summary>Stands in where nothing is drawn: every character is half as wide as its size.</summary>
public sealed class PlainTypesetter : ITypesetter
{
    public const float CharacterWidth = 0.5f;

    public (float Ascent, float Descent) GetLineHeight(Font font) => (1, 0.25f);

    public void Shape(ReadOnlySpan<char> text, in TypeStyle style, bool runsLeft, List<Glyph> glyphs)
    {
        for (var i = 0; i < text.Length; i++)
        {
            var at = runsLeft ? text.Length - 1 - i : i;
            glyphs.Add(new Glyph(0, text[at], at, style.Size * CharacterWidth));
        }
    }

    /// <summary>Characters of the private areas are missing, so that tests have some to miss.</summary>
    public bool CanShow(Font font, int character, bool searchFallbacks) => character is not (>= 0xE000 and <= 0xF8FF or >= 0xF0000);
}
