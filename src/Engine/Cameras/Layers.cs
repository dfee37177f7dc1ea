namespace Engine.Cameras;

/// <summary>Names for the 32 layers of scene objects. Masks have a bit for each.</summary>
public static class Layers
{
    public const int Default = 0;

    /// <summary>Rays pass through it unless they ask for it.</summary>
    public const int IgnoreRays = 2;
    public const int Ui = 5;
    public const int Terrain = 8;

    public const int Everything = -1;

    /// <summary>The layers that rays hit when nobody names any.</summary>
    public const int Usual = ~(1 << IgnoreRays);

    private static readonly string[] Names = new string[32];

    static Layers()
    {
        Array.Fill(Names, "");
        (Names[Default], Names[IgnoreRays], Names[Ui], Names[Terrain]) = ("Default", "Ignore rays", "UI", "Terrain");
    }

    public static void Name(int layer, string name) => Names[layer] = name;

    /// <summary>-1 when no layer has this name.</summary>
    public static int IndexOf(string name) => name.Length == 0 ? -1 : Array.IndexOf(Names, name);

    /// <summary>Names that no layer has count for nothing.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (IndexOf(name) is >= 0 and var layer) mask |= 1 << layer;
        return mask;
    }

    public static bool Contains(int mask, int layer) => (mask & 1 << layer) != 0;
}
