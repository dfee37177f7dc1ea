/*
 * Makes the small models that fill the gaps between houses: trees, beds, street furniture, parked
 * cars and narrow houses. Kinds maps a key to a function that takes the town's TownStyle and
 * returns a new Shape, so colours and tree follow the town. The builders read Shape.Far while they
 * work, so it has to be set before they are called. When it is set, beds, bench, lamp, car and
 * hedge come back empty, but a tree is still added to its empty bed.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings.Towns;

/// <summary>The small things between a town's plots. Each fits in a circle of 1.2 metres, a house in one of 2, and looks along z, away from the middle.</summary>
public static class TownGreen
{
    private static readonly uint[] Flowers = [Paint.Pink, Paint.Yellow, Paint.Red, 0xB08AE8];

    /// <summary>
    /// A function that has no use for the style, such as the one for the lamp, still takes it, so
    /// that callers can treat all keys alike.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Func<TownStyle, Shape>> Kinds = new Dictionary<string, Func<TownStyle, Shape>>
    {
        ["tree"] = Tree,
        ["shade"] = style => Bed(style, 0.75f).Add(TreeOf(style, 1), 0, 0, 0, 1, 0.68f),
        ["flowers"] = FlowerBed,
        ["bench"] = Bench,
        ["lamp"] = _ => Lamp(),
        ["car"] = style => Car(style.Roofs[0]),
        ["taxi"] = _ => Car(Paint.Yellow),
        ["hedge"] = Hedge,
        ["hut1"] = style => TownBlock.MakeNarrow(style, 0, 1),
        ["hut2"] = style => TownBlock.MakeNarrow(style, 1, 1),
        ["hut3"] = style => TownBlock.MakeNarrow(style, 2, 1),
        ["townhouse1"] = style => TownBlock.MakeNarrow(style, 1, 3),
        ["townhouse2"] = style => TownBlock.MakeNarrow(style, 2, 2),
        ["townhouse3"] = style => TownBlock.MakeNarrow(style, 3, 3),
    };

    /// <summary>One of a row along a street, in a bed of its own.</summary>
    private static Shape Tree(TownStyle style) => Bed(style, 0.6f).Add(TreeOf(style, 0), 0, 0, 0, 0, 0.56f);

    /// <summary>
    /// The variant number matters for firs and leafy trees; a palm has no variants here, so "tree"
    /// and "shade" differ in a southern town just by size, turn and bed.
    /// </summary>
    private static Shape TreeOf(TownStyle style, int kind) =>
        style.Tree switch { TreeKind.Fir => Crops.Fir(kind), TreeKind.Palm => Nature.Palm(), _ => Crops.Tree(kind) };

    /// <summary>
    /// A sloping rim, 0.14 wide and 0.14 high, around a flat disc of lawn. The radius must be more
    /// than 0.14, or the disc has no width left.
    /// </summary>
    private static Shape Bed(TownStyle style, float radius)
    {
        var m = new Shape();
        // An empty shape, not null, so that callers can go on adding their tree to it.
        return Shape.Far
            ? m
            : m.Lathe(0, 0, 0, 7, Paint.Verge, (radius, 0), (radius - 0.14f, 0.14f)).Lathe(0, 0.14f, 0, 7, style.Lawn, (radius - 0.14f, 0), (0, 0));
    }

    private static Shape FlowerBed(TownStyle style)
    {
        var m = new Shape();
        if (Shape.Far) return m;
        m.Raise(Chamfer(Rect(-1.15f, -0.8f, 1.15f, 0.8f), 0.3f), 0, 0.14f, Paint.Verge, 0, style.Lawn);
        // Two rows of three: i % 3 gives x as -0.7, 0 or 0.7, and the first three stand at the
        // back. They start at 0.12, a little under the bed's 0.14, so no gap shows beneath them.
        for (int i = 0; i < 6; i++)
            m.Lathe(-0.7f + i % 3 * 0.7f, 0.12f, i < 3 ? -0.35f : 0.35f, 4, Flowers[(i + i / 3) % 4], (0.27f, 0), (0.3f, 0.22f), (0, 0.42f));
        return m;
    }

    private static Shape Bench(TownStyle style)
    {
        var m = new Shape();
        if (Shape.Far) return m;
        // Seat, then backrest. The backrest lies at negative z with the strip of hedge behind it,
        // so whoever sits there looks along z.
        m.Box(0, 0.28f, 0.1f, 1.5f, 0.12f, 0.5f, Paint.Wood, 0).Box(0, 0.45f, -0.16f, 1.5f, 0.36f, 0.12f, Paint.Wood, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.55f, 0.55f]) m.Box(x, 0, 0.1f, 0.14f, 0.3f, 0.44f, Paint.Slate, 0);
        return m.Box(0, 0, -0.62f, 2.2f, 0.5f, 0.34f, style.HasSnow ? Paint.Pine : 0x5CB84Cu, 0);
    }

    private static Shape Lamp()
    {
        var m = new Shape();
        if (Shape.Far) return m;
        // The glowing head ends at 2.75 and the cap starts at 2.72, so the two overlap and no slit
        // is left.
        return m.Lathe(0, 0, 0, 4, Paint.Navy, (0.26f, 0), (0.09f, 0.4f), (0.08f, 2.2f))
            .Glowing(1, g => g.Lathe(0, 2.2f, 0, 6, Paint.Lamp, (0.14f, 0), (0.32f, 0.3f), (0.26f, 0.55f))).Lathe(0, 2.72f, 0, 6, Paint.Navy, (0.36f, 0), (0, 0.24f));
    }

    /// <summary>Parked: simpler than what drives.</summary>
    public static Shape Car(uint colour)
    {
        var m = new Shape();
        if (Shape.Far) return m;
        m.Box(0, 0.2f, 0, 1.95f, 0.42f, 0.95f, colour, 0.08f).Box(-0.12f, 0.6f, 0, 1.05f, 0.3f, 0.84f, Paint.Glass, 0).Box(-0.12f, 0.88f, 0, 0.95f, 0.12f, 0.8f, colour, 0);
        // Two boxes make four wheels: each runs right through the car and, at 1.02, is wider than
        // the body's 0.95, so its ends show on both sides.
        foreach (var x in (ReadOnlySpan<float>)[-0.58f, 0.58f]) m.Box(x, 0, 0, 0.42f, 0.4f, 1.02f, Paint.Dark, 0);
        return m;
    }

    private static Shape Hedge(TownStyle style)
    {
        var m = new Shape();
        if (Shape.Far) return m;
        uint green = style.HasSnow ? Paint.Pine : 0x5CB84Cu;
        return m.Box(0, 0, 0, 2.1f, 0.5f, 0.5f, green, 0).Lathe(-1.05f, 0, 0, 6, Paint.Leaf, (0.36f, 0), (0.4f, 0.5f), (0, 0.95f))
            .Lathe(1.05f, 0, 0, 6, Paint.Leaf, (0.36f, 0), (0.4f, 0.5f), (0, 0.95f));
    }
}
