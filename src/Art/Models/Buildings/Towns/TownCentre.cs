using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings.Towns;

/// <summary>The roundabout in the middle of a town, which lorries drive round five metres from its centre, and what stands on its island.</summary>
public static class TownCentre
{
    private const float Island = 3.4f, Ring = 6.7f;

    public static Site Make(string style)
    {
        var look = TownBook.Styles[style];
        var s = new Site(new(look.Roofs[0], look.Walls[0], look.Trim)).Put(new Shape().Lathe(0, 0, 0, 20, Paint.Verge, (Ring + 0.5f, 0), (Ring + 0.4f, 0.1f)).Lathe(0, 0.1f, 0, 20, Paint.Asphalt, (Ring + 0.4f, 0), (Island, 0.01f)).Lathe(0, 0.1f, 0, 14, Paint.Kerb, (Island, 0), (Island - 0.1f, 0.2f), (Island - 0.4f, 0.2f)).Lathe(0, 0.28f, 0, 14, look.Lawn, (Island - 0.35f, 0), (0, 0.03f)), 0, 0);
        if (!Shape.Far) for (int i = 0; i < 10; i++) s.Put(new Shape().Box(0, 0, 0, 1.2f, 0.03f, 0.14f, Paint.White, 0), MathF.Cos(i * MathF.Tau / 10) * 5.05f, MathF.Sin(i * MathF.Tau / 10) * 5.05f, -i * MathF.Tau / 10 + MathF.PI / 2, 1, 0.1f);
        return style switch
        {
            "village" => s.Put(new Shape().Add(Nature.Tree(1), 0, 0, 0, 0, 1.25f).Lathe(0, 0, 0, 8, Paint.Wood, (1.3f, 0), (1.3f, 0.45f), (0.8f, 0.45f)), 0, 0, y: 0.3f),
            "harbour" => s.Put(Anchor(), 0, 0, 0.3f, 1, 0.3f),
            "works" => s.Box(0, 0.3f, 0, 1.8f, 0.9f, 1.1f, Paint.Stone, 0.1f).Turn("town gear", () => Yards.Gear(1.5f, Paint.Yellow, 10), 0, 2.7f, 0, new(0, 0, 15)),
            "alpine" => s.Put(new Shape().Lathe(0, 0, 0, 7, 0xA89A90, (1.9f, 0), (1.1f, 1.7f)).Lathe(0, 1.7f, 0, 7, Paint.White, (1.12f, 0), (0.5f, 1.1f), (0, 1.6f)).Add(Nature.Fir(), -1.7f, 0, 1, 0, 0.5f).Add(Nature.Fir(2), 1.8f, 0, 0.6f, 0, 0.42f), 0, 0, y: 0.3f),
            "southern" => s.Put(new Shape().Add(Town.Fountain(), 0, 0, 0, 0, 0.8f).Add(Nature.Palm(), -2.2f, 0, 0.4f, 0, 0.8f).Add(Nature.Palm(), 2.1f, 0, -0.6f, 2, 0.75f), 0, 0, y: 0.3f),
            _ => s.Put(Town.Fountain(), 0, 0, 0, 0.95f, 0.3f),
        };
    }

    private static Shape Anchor() => new Shape().Lathe(0, 0, 0, 8, Paint.Stone, (1.2f, 0), (1.1f, 0.5f), (0, 0.5f)).Box(0, 0.4f, 0, 0.34f, 3, 0.34f, Paint.Navy, 0.05f).Box(0, 2.7f, 0, 1.7f, 0.28f, 0.28f, Paint.Navy, 0.05f).Tube(Paint.Navy, 6, (-1.4f, 1.6f, 0, 0.05f), (-1.2f, 0.95f, 0, 0.2f), (0, 0.55f, 0, 0.24f), (1.2f, 0.95f, 0, 0.2f), (1.4f, 1.6f, 0, 0.05f))
        .Tube(Paint.Navy, 5, (0, 3.4f, 0, 0.1f), (0.3f, 3.7f, 0, 0.1f), (0, 4, 0, 0.1f), (-0.3f, 3.7f, 0, 0.1f), (0, 3.4f, 0, 0.1f));
}
