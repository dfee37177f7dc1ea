namespace Engine.Interface.Quads;

/// <summary>A corner of a piece of a graphic.</summary>
public struct UiVertex
{
    /// <summary>Pixels from the lower left corner of the graphic's rectangle.</summary>
    public Vector2 Position;

    /// <summary>On the texture page, in its pixels.</summary>
    public Vector2 Texture;
    public Color32 Color;
    public byte Page;

    /// <summary>How much of the colour is taken away, 0 to 255.</summary>
    public byte Grey;
    public Paint Paint;
}
