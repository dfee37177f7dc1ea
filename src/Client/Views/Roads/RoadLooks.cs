using Engine.Pictures;

namespace Client.Views.Roads;

/// <summary>The paints of roads. They lie on each other in this order: shoulders, surfaces, crossings; whatever marks a road comes above all of them.</summary>
internal static class RoadLooks
{
    /// <summary>The order of things that belong to the ground: shadows fall on them.</summary>
    public const int PavementOrder = -5, ShoulderOrder = -4, SurfaceOrder = -3, JunctionOrder = -2, SquareOrder = -1;

    public static readonly Material Verge = new("verge") { Surface = Engine.Drawing.Surface.Layer, Color = new Color32(0xE9, 0xE2, 0xC8), Order = PavementOrder };

    /// <summary>Lies over each road while the player builds. It can only be seen where it turns red: two pale ones would make a block of each junction.</summary>
    public static readonly Material Band = new("collision band") { Surface = Engine.Drawing.Surface.Ink };

    public static readonly Color Free = Color.White.WithAlpha(0), InTheWay = new Color32(0xB2, 0x18, 0x00, 0xE6);

    private static readonly Dictionary<string, Material> Known = [];

    // the catalog only knows their names
    public static Material Surface(Material named) => Get(named.Name, SurfaceOrder);
    public static Material Junction(Material named) => Get(named.Name, JunctionOrder);
    public static Material Shoulder(int level) => Get($"shoulder/{level}", ShoulderOrder);

    private static Material Get(string name, int order)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        return Known[name] = new(name) { Surface = Engine.Drawing.Surface.Layer, Texture = new($"ground/{name}"), Order = order };
    }
}
