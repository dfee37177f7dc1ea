using Engine.Storage;

namespace Engine.Pictures;

/// <summary>A way to draw surfaces, by name, with the values that were set on it.</summary>
public sealed class Material(string name) : IAsset
{
    public string Name { get; set; } = name;
    public Color Color { get; set; } = Color.White;
}
