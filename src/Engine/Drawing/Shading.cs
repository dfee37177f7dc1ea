namespace Engine.Drawing;

/// <summary>Values and keywords, by name, that hold for everything that is drawn. Whoever sets one often asks for its number once.</summary>
public static class Shading
{
    private static readonly Dictionary<string, int> Ids = [];
    private static readonly HashSet<string> On = [];

    /// <summary>0 in full colour, 1 all grey. Renderers whose own switch says 0 stay in colour.</summary>
    public static readonly int GrayoutFilter = IdOf("_GrayoutFilter");
    public static readonly int GrayoutSwitch = IdOf("_GrayoutSwitch");

    /// <summary>Tints one renderer.</summary>
    public static readonly int Color = IdOf("_Color");

    /// <summary>1 lets a building on a chosen route pulse.</summary>
    public static readonly int FacilityAnimation = IdOf("_FacilityAnimation");

    /// <summary>1 lets a texture run the other way.</summary>
    public static readonly int Inverted = IdOf("_Inverted");

    public static MaterialValues Globals { get; } = new();

    /// <summary>The same number for the same name as long as the program runs.</summary>
    public static int IdOf(string name)
    {
        lock (Ids)
        {
            if (Ids.TryGetValue(name, out var id)) return id;
            return Ids[name] = Ids.Count + 1;
        }
    }

    public static bool IsOn(string keyword) => On.Contains(keyword);

    public static void Switch(string keyword, bool on)
    {
        if (on) On.Add(keyword);
        else On.Remove(keyword);
    }

    /// <summary>As at the start.</summary>
    public static void Reset()
    {
        Globals.Clear();
        On.Clear();
    }
}
