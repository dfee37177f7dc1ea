/*
 * Builds the landmark for a town's middle from the same style key that TownBook uses. Make looks
 * up the style first, so an unknown key throws there, then dresses a Site in the town's first roof
 * colour, first wall colour and trim, and puts one model on it.
 */
using Art.Modelling;

namespace Art.Models.Buildings.Towns;

/// <summary>The landmark on the island in the middle of a town, three metres around, while the lorries drive round it.</summary>
public static class TownCentre
{
    public static Site Make(string style)
    {
        // As this lookup has already thrown for unknown keys, the last arm of the switch serves
        // "market", the one style in TownBook without an arm of its own. A new style would get the
        // fountain too until it has an arm.
        var look = TownBook.Styles[style];
        var s = new Site(new(look.Roofs[0], look.Walls[0], look.Trim));
        return style switch
        {
            "village" => s.Put(new Shape().Add(Nature.Tree(1), 0, 0, 0, 0, 1.15f).Lathe(0, 0, 0, 8, Paint.Wood, (1.2f, 0), (1.2f, 0.45f), (0.7f, 0.45f)), 0, 0),
            "harbour" => s.Put(Anchor(), 0, 0, 0.3f),
            "works" => s.Box(0, 0, 0, 1.8f, 1, 1.1f, Paint.Stone, 0.1f).Turn("town gear", () => Yards.Gear(1.4f, Paint.Yellow, 10), 0, 2.4f, 0, new(0, 0, 15)),
            "alpine" => s.Put(new Shape().Lathe(0, 0, 0, 7, 0xA89A90, (1.7f, 0), (1, 1.7f)).Lathe(0, 1.7f, 0, 7, Paint.White, (1.02f, 0), (0.5f, 1.1f), (0, 1.6f))
                    .Add(Nature.Fir(), -1.6f, 0, 1, 0, 0.45f).Add(Nature.Fir(2), 1.7f, 0, 0.6f, 0, 0.4f), 0, 0),
            "southern" => s.Put(new Shape().Add(Town.Fountain(), 0, 0, 0, 0, 0.7f).Add(Nature.Palm(), -1.9f, 0, 0.4f, 0, 0.75f).Add(Nature.Palm(), 1.9f, 0, -0.6f, 2, 0.7f), 0, 0),
            _ => s.Put(Town.Fountain(), 0, 0, 0, 0.95f),
        };
    }

    /// <summary>
    /// The shank starts at 0.4, just inside the plinth's 0.5, and ends at 3.4, where the ring
    /// begins. The ring's tube repeats its first point at the end to close the loop.
    /// </summary>
    private static Shape Anchor() => new Shape().Lathe(0, 0, 0, 8, Paint.Stone, (1.2f, 0), (1.1f, 0.5f), (0, 0.5f)).Box(0, 0.4f, 0, 0.34f, 3, 0.34f, Paint.Navy, 0.05f)
        .Box(0, 2.7f, 0, 1.7f, 0.28f, 0.28f, Paint.Navy, 0.05f)
        .Tube(Paint.Navy, 6, (-1.4f, 1.6f, 0, 0.05f), (-1.2f, 0.95f, 0, 0.2f), (0, 0.55f, 0, 0.24f), (1.2f, 0.95f, 0, 0.2f), (1.4f, 1.6f, 0, 0.05f))
        .Tube(Paint.Navy, 5, (0, 3.4f, 0, 0.1f), (0.3f, 3.7f, 0, 0.1f), (0, 4, 0, 0.1f), (-0.3f, 3.7f, 0, 0.1f), (0, 3.4f, 0, 0.1f));
}
