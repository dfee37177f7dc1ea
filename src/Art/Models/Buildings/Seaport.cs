/*
 * Builds the seaport in two states: Port for a working harbour of a given level, and Ruin for its
 * fixed remains. Port first works out its berths, because their positions decide the ends of the
 * quay, the piers, the cranes and the place of the lighthouse. Slab, Pier and Stock add to the
 * Site handed to them, while Wreck, Greens and Gulls only return shapes for Ruin to place. Both
 * states share the heights and the z lines of the quay.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>The harbour: a quay with a pier between any two ships. The road comes from z, the sea lies behind.</summary>
public static class Seaport
{
    public const int Levels = 6;

    /// <summary>Heights in metres.</summary>
    public const float Quay = 0.24f, Sea = -0.9f;

    /// <summary>
    /// These are z values: the quay runs from Front at the road to Edge at the water, and a full
    /// pier goes on from there to PierEnd, which makes it 15.9 long.
    /// </summary>
    private const float Front = 5, Edge = -6.6f, PierEnd = -22.5f;

    private static readonly uint[] Colours = [Paint.Red, Paint.Blue, Paint.Yellow, Paint.Teal, Paint.White, Paint.Orange, Paint.Green];

    /// <summary>There are as many berths as levels.</summary>
    public static Site Port(int level)
    {
        var s = new Site(new(Paint.Blue, Paint.White, Paint.Navy), level);
        // The level must be at least 1, since Min and Max below throw on an empty list of berths.
        var berths = Enumerable.Range(1, level).Select(number => new Berth(number)).ToArray();
        // The quay reaches at least 9.6 to either side and grows once an outer berth, with 5.1
        // beyond its middle, needs more.
        float left = MathF.Min(-9.6f, berths.Min(berth => berth.X) - 5.1f), right = MathF.Max(9.6f, berths.Max(berth => berth.X) + 5.1f);
        Slab(s, left, right);
        // Neighbouring berths share a pier, because Distinct drops the second of two equal edges.
        // It compares floats exactly, so edges that differ by a rounding error would give two
        // piers almost inside one another.
        foreach (var x in berths.SelectMany(berth => new[] { berth.X - Berth.Width / 2, berth.X + Berth.Width / 2 }).Distinct()) Pier(s, x, 0xE0B27A);
        foreach (var berth in berths)
        {
            // The period differs by berth, 17 for the first and 20 for the second, so the cranes
            // do not move in step.
            s.Sway("quay crane", () => new Shape().Add(Harbour.Crane(), 0, 0, 0, MathF.PI, 0.62f), berth.X, Quay, -4.6f, new(1.4f, 0, 0), period: 14 + berth.Number * 3);
            for (int i = 0; i < 3; i++) s.Box(berth.X + (i - 1) * 1.9f, Quay - 0.04f, -4.1f, 0.12f, 0.06f, 3.6f, Paint.White, 0);
        }
        Stock(s, left, right);
        // The front wall lies at 3.3 + 3 / 2 = 4.8, and the door is set just before it. Whoever
        // moves or deepens the hall must move the door too.
        s.Hall(7, 3.3f, s.Grow(3, 3.8f), s.Grow(2, 3), 3, Roof.Hip, rise: 0.5f).Door(7, 4.84f);
        if (s.Has(2)) s.Hall(-6.6f, 3.2f, 4.8f, s.Grow(2.2f, 3), 3.4f, Roof.Vault, top: Paint.Orange, crown: false, rise: 0.3f).Gate(-6.6f, 4.92f, 2.2f, 1.7f);
        if (s.Has(3)) s.Lighthouse(berths.Min(berth => berth.X) - Berth.Width / 2, PierEnd, Quay + 0.2f, 0.72f);
        if (s.Has(5)) s.Put(Halls.Make(Roof.Flat, 3.4f, 5.6f, 2.8f, Paint.White, Paint.Blue).Windows(3.4f, 2.8f, 0.6f, 5.3f, 4), 13.4f, 3.2f, y: Quay)
            .Turn("port radar", Works.Dish, 13.4f, 6.1f, 3.2f, new(0, 40, 0));
        return s;
    }

    /// <summary>The remains of the old seaport.</summary>
    public static Site Ruin()
    {
        var s = new Site(new(0x9C8A86, 0xD8CBB8, 0x6B5F62));
        // the quay has broken into pieces that sink, each its own way
        foreach (var (x, wide, sink, lean) in (ReadOnlySpan<(float, float, float, float)>)[(-13.2f, 7.6f, -0.1f, 0.02f), (-4.6f, 8.6f, -0.16f, 0), (4.6f, 8.2f, -0.08f, -0.012f), (13.4f, 8, -0.04f, -0.025f)])
            s.Put(new Shape()
                    .Add(new Shape()
                                .Raise(Chamfer(Of(-wide / 2, Edge + 0.9f, wide / 2 - 0.8f, Edge, wide / 2, Front, -wide / 2 + 0.5f, Front), 0.6f), -2.2f, Quay, 0xC9BFB4, 0.14f), Matrix4x4.CreateRotationZ(lean)), x, 0, y: -sink);
        // Stumps of 9 and 5 are left where a whole pier has 15.9.
        Pier(s, -9, 0xBDB2A8, 9);
        Pier(s, 9, 0xBDB2A8, 5);
        // a hall without a roof, and a crane that has given up
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) s.Put(new Shape()
                .Extrude(Of(-2.6f, 0, 2.6f, 0, 2.6f, 1.1f, 1.4f, 2.4f, 0.2f, 1.5f, -1, 2.9f, -2.6f, 2.3f), -0.18f, 0.18f, 0xC98A70, 0), -6, 2.9f + side * 1.5f, y: Quay);
        s.Box(-8.6f, Quay, 2.9f, 0.36f, 2.1f, 3, 0xC98A70, 0)
            .Put(new Shape().Add(Harbour.Crane(0xA8674A), Matrix4x4.CreateScale(0.62f) * Matrix4x4.CreateRotationX(0.2f) * Matrix4x4.CreateRotationY(2.5f) * Matrix4x4.CreateRotationZ(-0.16f)), 5.6f, -2.4f, y: 0.1f);
        // The hull is first rolled about its length, then tipped about z, and only then turned and
        // lowered by Put. Its keel ends up at about -1.7, below the Sea height of -0.9.
        s.Put(new Shape().Add(Wreck(), Matrix4x4.CreateRotationX(0.35f) * Matrix4x4.CreateRotationZ(0.16f)), 2, -12.5f, 0.5f, 1, -1.7f);
        // The term i * 7 % 5 runs through 0, 2, 4, 1, 3, which scatters the plants over z from -4
        // to 2.8 without random numbers, so the ruin looks the same whenever it is built.
        for (int i = 0; i < 12; i++) s.Put(Greens(i), -15 + i * 2.75f, i * 7 % 5 * 1.7f - 4, i, 1, Quay - 0.1f);
        // a board says what to bring
        s.Box(1.6f, Quay, 4.3f, 0.16f, 1.7f, 0.16f, Paint.Wood, 0).Box(3.4f, Quay, 4.3f, 0.16f, 1.7f, 0.16f, Paint.Wood, 0).Box(2.5f, 1.2f, 4.36f, 2.5f, 1.35f, 0.16f, Paint.Yellow, 0.06f)
            .Box(2.5f, 1.4f, 4.46f, 0.3f, 0.75f, 0.1f, Paint.Red, 0).Box(2.5f, 1.25f, 4.46f, 0.3f, 0.14f, 0.1f, Paint.Red, 0);
        return s.Turn("gulls", Gulls, 2, 6.5f, -6, new(0, 28, 0));
    }

    private static void Slab(Site s, float left, float right)
    {
        s.Put(new Shape().Raise(Chamfer(Rect(left, Edge, right, Front), 0.7f), -2.2f, Quay, Paint.Stone, 0.12f, 0xCBD4DE), 0, 0)
            .Box((left + right) / 2, Quay - 0.04f, Edge + 0.6f, right - left - 1, 0.07f, 0.34f, Paint.Yellow, 0);
        // Bollards stand 3 apart with a fender halfway to the next. A quay from -9.6 to 9.6 gets
        // six of them, at x -8.1 to 6.9.
        for (float x = left + 1.5f; x < right - 1; x += 3)
            s.Put(new Shape().Lathe(0, 0, 0, 6, Paint.Dark, (0.2f, 0), (0.16f, 0.35f), (0.3f, 0.42f), (0, 0.55f)), x, Edge + 0.25f, y: Quay)
            .Box(x + 1.5f, -1, Edge - 0.06f, 0.6f, 1.05f, 0.26f, Paint.Dark, 0);
    }

    private static void Pier(Site s, float x, uint colour, float length = Edge - PierEnd)
    {
        s.Box(x, -0.1f, Edge - length / 2, 1.7f, Quay + 0.1f, length, colour, 0.07f).Box(x, Quay - 0.03f, Edge - length / 2, 0.2f, 0.06f, length - 1, Paint.Yellow, 0);
        // Piles come in pairs from 2 beyond the quay, so a length of 15.9 has them at 2, 6, 10 and
        // 14. They end at -1.8 + 1.7 = -0.1, the underside of the deck.
        for (float z = 2; z < length; z += 4)
            foreach (var side in (ReadOnlySpan<float>)[-0.7f, 0.7f])
                s.Put(new Shape().Lathe(0, 0, 0, 6, 0x8A6A50, (0.22f, 0), (0.22f, 1.7f)), x + side, Edge - z, y: -1.8f);
    }

    /// <summary>Containers at the ends of the quay, out of the lorries' way.</summary>
    private static void Stock(Site s, float left, float right)
    {
        for (int i = 0; i < s.Count(4, 18); i++)
        {
            // Even numbers go left and odd ones right, three rows to a side, so six containers
            // fill a layer. Number 7 is on the right in row 0 of the second layer, on top of
            // number 1. Stepping through the seven colours by 3 uses them all before one returns.
            bool isLeft = i % 2 == 0;
            s.Put(Stores.Container(Colours[i * 3 % Colours.Length]), isLeft ? left + 1.6f : right - 1.6f, 0.6f - i / 2 % 3 * 1.2f, 0, 0.85f, Quay + i / 6 * 1.02f);
        }
    }

    private static Shape Wreck()
    {
        // Both outlines list five corners in the same order with the bow at +X, so that corner
        // lies above corner. The deck is laid at 1.9, leaving the cream band up to 2.2 as a rim
        // around it.
        List<Vector2> keel = Of(-4, -0.8f, 2.6f, -0.9f, 4.6f, 0, 2.6f, 0.9f, -4, 0.8f), edge = Of(-4.4f, -1.6f, 2.8f, -1.7f, 5.6f, 0, 2.8f, 1.7f, -4.4f, 1.6f);
        return new Shape().Skin((keel, 0, 0xA8674Au), (edge, 1.9f, 0x5E7A9Cu), (edge, 2.2f, Paint.Cream)).Lid(edge, 1.9f, 0xB99A7A).Box(-2.2f, 1.9f, 0, 2.2f, 1.7f, 2, 0xE4DCCF, 0.08f)
            .Rod(new(1.2f, 1.9f, 0), new(1.8f, 5.2f, 0.3f), 0.13f, Paint.Wood, 5);
    }

    private static Shape Greens(int number) => new Shape().Lathe(0, 0, 0, 5, number % 3 == 0 ? 0x7CC94Eu : Paint.Leaf, (0.5f, 0), (0.62f, 0.35f), (0.3f, 0.8f), (0, 0.9f));

    private static Shape Gulls()
    {
        // The gulls sit off the middle at 3.2 or 4.5, so turning the whole shape makes them
        // circle, once in about 13 seconds at 28 degrees a second. The second wing is a mirror
        // image, and its corners are listed the other way round to make it face the same side as
        // the first.
        var m = new Shape();
        for (int i = 0; i < 4; i++)
        {
            float a = i * 1.7f, away = 3.2f + i % 2 * 1.3f;
            m.Add(new Shape().Quad(new(0, 0, 0), new(0.4f, 0, 0), new(0.1f, 0.3f, 1), new(-0.2f, 0.3f, 1), 0xFFFFFF)
                    .Quad(new(0.4f, 0, 0), new(0, 0, 0), new(-0.2f, 0.3f, -1), new(0.1f, 0.3f, -1), 0xFFFFFF), MathF.Cos(a) * away, i * 0.5f, MathF.Sin(a) * away, -a);
        }
        return m;
    }
}
