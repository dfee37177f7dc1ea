/*
 * Builds trees, a lamp and six road pieces as separate shapes, looked up by name in one
 * dictionary. An entry is a function, so nothing is built until it is called, and a setting such
 * as Shape.Far counts as it stands at that moment. The road pieces share one method that lays down
 * ground, verge and surface and then adds markings, stones, rails, lamp, tree or arrows by level.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Things that line the roads, and the roads themselves as pieces to look at in a shop.</summary>
public static class Roadside
{
    public static readonly IReadOnlyDictionary<string, Func<Shape>> All = new Dictionary<string, Func<Shape>>
    {
        ["street-lamp"] = () => Site.Facing(StreetLamp()),
        ["oak"] = () => new Shape().Add(Crops.Tree(0), 0, 0, 0, 0, 0.85f),
        ["birch"] = Birch,
        ["fir"] = () => new Shape().Add(Crops.Fir(1), 0, 0, 0, 0, 0.85f),
        ["road-1"] = () => Road(1, 0xC9A878, 0xB8946A, 3.2f),
        ["road-2"] = () => Road(2, 0x9AA6B8, Paint.Verge, 3.4f),
        ["road-3"] = () => Road(3, Paint.Asphalt, Paint.Verge, 3.8f),
        ["road-4"] = () => Road(4, Paint.Asphalt, Paint.White, 5),
        ["road-5"] = () => Road(5, 0x66748C, Paint.Orange, 5.4f),
        ["road-6"] = () => Road(6, 0x56658A, Paint.Yellow, 5.8f),
    };

    /// <summary>Its arm reaches over the road, which lies behind it.</summary>
    private static Shape StreetLamp() => new Shape().Lathe(0, 0, 0, 6, Paint.Slate, (0.22f, 0), (0.1f, 0.25f), (0.08f, 3.6f)).Box(0, 3.5f, -0.55f, 0.12f, 0.12f, 1.3f, Paint.Slate, 0)
        .Glowing(1, g => g.Box(0, 3.36f, -1.05f, 0.3f, 0.16f, 0.6f, Paint.Lamp, 0));

    private static Shape Birch()
    {
        // From afar one four-sided cone stands for the tree, without trunk or rings.
        if (Shape.Far) return new Shape().Lathe(0, 0.8f, 0, 4, 0x9AD65A, (0.3f, 0), (0.9f, 0.9f), (0, 2.5f));
        var m = new Shape().Lathe(0, 0, 0, 5, Paint.White, (0.2f, 0), (0.13f, 1.9f)).Lathe(0, 1.1f, 0, 7, 0x9AD65A, (0.1f, 0), (0.8f, 0.5f), (0.85f, 1.2f), (0.45f, 2), (0, 2.3f));
        // The trunk has narrowed to 0.185 at height 0.4 and 0.169 at 0.85, so rings of 0.2 stand
        // out from it.
        foreach (var y in (ReadOnlySpan<float>)[0.4f, 0.85f]) m.Lathe(0, y, 0, 5, Paint.Dark, (0.2f, 0), (0.19f, 0.12f));
        return m;
    }

    private static Shape Road(int level, uint surface, uint edge, float wide)
    {
        var m = new Shape().Raise(Chamfer(Rect(-4.5f, -4.5f, 4.5f, 4.5f), 0.9f), 0, 0.8f, 0xB98552, 0.12f, Paint.Grass).Box(0, 0.76f, 0, 9, 0.12f, wide + 0.7f, edge, 0)
            .Box(0, 0.8f, 0, 9, 0.14f, wide, surface, 0);
        int lanes = level >= 4 ? 4 : 2;
        // Lines lie between lanes. Level 4 is 5 wide and gets them at z -1.25, 0 and 1.25. The
        // yellow middle dashes are 2.4 long but only 2.3 apart, so they join into one line.
        for (int i = 1; i < lanes && level > 1; i++)
            for (int k = 0; k < 4; k++)
                m.Box(-3.4f + k * 2.3f, 0.9f, (i - lanes / 2f) * wide / lanes, i == lanes / 2 && level >= 4 ? 2.4f : 1.2f,
                    0.06f, 0.16f, i == lanes / 2 && level >= 4 ? Paint.Yellow : Paint.White, 0);
        // The sine keeps the stones within 1.2 of the middle, inside the half width of 1.6.
        if (level == 1)
            for (int i = 0; i < 9; i++)
                m.Lathe(-3.9f + i * 0.95f, 0.9f, MathF.Sin(i * 2.4f) * 1.2f, 5, 0xE0C49A, (0.24f, 0), (0.14f, 0.14f), (0, 0.16f));
        if (level >= 5) foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Box(0, 1.3f, s * (wide / 2 + 0.5f), 9, 0.34f, 0.14f, Paint.Stone, 0)
            .Box(-3, 0.8f, s * (wide / 2 + 0.5f), 0.2f, 0.6f, 0.2f, Paint.Slate, 0).Box(3, 0.8f, s * (wide / 2 + 0.5f), 0.2f, 0.6f, 0.2f, Paint.Slate, 0);
        // The lamp stands beyond the verge at +z, since its arm reaches towards -z.
        if (level is 3 or 4 or 6) m.Add(StreetLamp(), 1.6f, 0.8f, wide / 2 + 0.6f);
        if (level < 5) m.Add(Nature.Tree(level % 4), -3.3f, 0.8f, -3.3f, 0, 0.8f);
        if (level != 6) return m;

        // arrows show how fast one goes here
        for (int i = 0; i < 3; i++) m.Extrude(Of(0, 0, 0.5f, 0, 1.1f, 0.6f, 0.5f, 1.2f, 0, 1.2f, 0.6f, 0.6f)
                .ConvertAll(p => new Vector2(p.X - 2.4f + i * 1.6f, p.Y + 1)), -wide / 2 - 0.66f, -wide / 2 - 0.5f, Paint.Yellow);
        return m;
    }
}
