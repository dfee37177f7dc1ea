namespace Desktop.Interface;

/// <summary>How a text looks. Sizes are in pixels.</summary>
public readonly record struct TextLook(float Size, uint Colour, Voice Voice = Voice.Title, uint Edge = 0, float EdgeWidth = 0);
