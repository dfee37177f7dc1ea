namespace Engine.Values;

/// <summary>A colour for each corner of a letter.</summary>
public struct TextGradient(Color topLeft, Color topRight, Color bottomLeft, Color bottomRight)
{
    public Color TopLeft = topLeft;
    public Color TopRight = topRight;
    public Color BottomLeft = bottomLeft;
    public Color BottomRight = bottomRight;

    /// <summary>From above to below.</summary>
    public TextGradient(Color top, Color bottom) : this(top, top, bottom, bottom) { }
}
