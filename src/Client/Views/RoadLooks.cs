using Engine.Drawing;
using Engine.Pictures;

namespace Client.Views;

/// <summary>What roads are painted with. They lie on each other in this order: verges, surfaces, crossings; whatever marks a road comes above all of them.</summary>
internal static class RoadLooks
{
    /// <summary>Of things that belong to the ground: shadows fall on them.</summary>
    public const int PavementOrder = -5, VergeOrder = -4, SurfaceOrder = -3, JunctionOrder = -2, SquareOrder = -1;

    public static readonly Material Verge = new("verge") { Surface = Engine.Drawing.Surface.Layer, Color = new Color32(0xE9, 0xE2, 0xC8), Order = VergeOrder };
    public static readonly Material Band = new("collision band") { Surface = Engine.Drawing.Surface.Ink, Color = new Color32(0xF0, 0x50, 0x3C, 0x60) };

    private static readonly Dictionary<string, Material> Known = [];

    public static Material Surface(Material named) => Get(named, SurfaceOrder);
    public static Material Junction(Material named) => Get(named, JunctionOrder);

    /// <summary>The catalog only knows its name.</summary>
    private static Material Get(Material named, int order)
    {
        if (Known.TryGetValue(named.Name, out var known)) return known;
        return Known[named.Name] = new(named.Name) { Surface = Engine.Drawing.Surface.Layer, Texture = new($"ground/{named.Name}"), Order = order };
    }
}
