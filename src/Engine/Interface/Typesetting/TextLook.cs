namespace Engine.Interface.Typesetting;

/// <summary>Colours of a text, and where its lines stand.</summary>
/// <param name="Color">Where no tag says otherwise.</param>
/// <param name="Edge">Around the letters.</param>
/// <param name="EdgeWidth">In canvas units; 0 for none.</param>
/// <param name="Width">The width of the rectangle in which lines are aligned, in canvas units.</param>
/// <param name="Share">How much of a line's free room lies before it.</param>
internal readonly record struct TextLook(Color32 Color, Color32 Edge, float EdgeWidth, float Width, float Share)
{
    /// <summary>Multiplied with the colour.</summary>
    public TextGradient? Gradient { get; init; }
}
