using Engine.Pictures;
using Simulation.Catalog;

namespace World.Appearance;

/// <summary>A model that stands in the world by name, "apple-orchard-2". Its template makes it, its picture shows it.</summary>
public readonly record struct Model(string Name)
{
    /// <param name="level">0 for things that have no levels.</param>
    public static Model Of(string type, int level = 0)
    {
        var name = type.ToLowerInvariant().Replace(' ', '-').Replace("'", "", StringComparison.Ordinal);
        return new(level == 0 ? name : $"{name}-{level}");
    }

    public Template Template => new("model/" + Name);
    public Sprite Picture => new("thing/" + Name);
}
