using Engine.Drawing;
using Engine.Storage;

namespace Engine.Pictures;

/// <summary>A way to draw surfaces, by name, with the values that were set on it. Everything that shares it changes with it.</summary>
public sealed class Material(string name) : IAsset
{
    public string Name { get; set; } = name;
    public Color Color { get; set; } = Color.White;

    /// <summary>How it takes the light.</summary>
    public Surface Surface { get; set; }

    /// <summary>Laid over the painted colours by the mesh's texture coordinates.</summary>
    public Sprite? Texture { get; set; }

    /// <summary>
    /// Textures, sprites and marks with a higher one lie over the others.
    /// Below 0 they belong to the ground, like roads, and take the shadows of what travels.
    /// </summary>
    public int Order { get; set; }

    public MaterialValues Values { get; } = new();

    /// <summary>One's own, to change without changing it for others.</summary>
    public Material Copy()
    {
        var copy = new Material(Name) { Color = Color, Surface = Surface, Texture = Texture, Order = Order };
        copy.Values.CopyFrom(Values);
        return copy;
    }

    public override string ToString() => Name;
}
