using Engine.Pictures;

namespace Engine.Interface.Quads;

/// <summary>The texture pages from which the interface is drawn. What isn't there yet is drawn when it's first asked for.</summary>
public interface IPictures
{
    /// <summary>Changes when the pages were emptied to make room: patches from before are worth nothing then.</summary>
    int Generation { get; }

    /// <summary>A spot that is all white, for plain areas.</summary>
    Patch White { get; }

    /// <summary>A picture's own size, of which mostly the proportions count.</summary>
    Vector2 GetSize(Sprite sprite);

    /// <summary>The picture as it looks in a rectangle of this size. False while it's still being made.</summary>
    /// <param name="sprite">One that nobody knows is an empty patch.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="scale">Pixels in a canvas unit: for edges and corners that don't grow with the rectangle.</param>
    /// <param name="patch">Where it lies.</param>
    bool TryGet(Sprite sprite, int width, int height, float scale, out Patch patch);

    Patch GetGlyph(in GlyphLook look);
}
