namespace Engine.Interface.Typesetting;

/// <summary>A line of a paragraph, from one character to before another.</summary>
/// <param name="Start">The first character.</param>
/// <param name="End">The character after the last.</param>
/// <param name="Width">Without the spaces at its end.</param>
/// <param name="Ascent">From the base line to the top.</param>
/// <param name="Descent">From the base line to the bottom.</param>
internal sealed record TextLine(int Start, int End, float Width, float Ascent, float Descent)
{
    public float Height => Ascent + Descent;

    /// <summary>Left to right. Worked out when somebody looks at the line.</summary>
    public PlacedGlyph[]? Glyphs { get; set; }
}
