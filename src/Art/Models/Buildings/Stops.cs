/*
 * Builds the small places along a road, each as a Site that a static method creates, fills by
 * chained calls and hands back. Nothing is joined here: whoever gets the Site calls Finish for the
 * fixed shape and Furnish for the parts that move. Sizes come from Site.Grow and numbers from
 * Site.Count, while Has adds extras from a given level on. The private methods at the end make
 * single parts around their own origin, which Put or Turn then moves into place.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Places beside a road: bus stops, gas stations and the bays where lorries load.</summary>
public static class Stops
{
    /// <summary>
    /// Levels equals the top level that Site takes by default, and the bus stop and the gas station
    /// rely on that default. Changed here alone, Grow, Count and IsBest would still run to 6.
    /// </summary>
    public const int Levels = 6, MostBays = 5;

    /// <summary>From the middle of a gas station to the edge of the road, and from one loading bay to the next.</summary>
    private const float Kerb = 4, BayWidth = 2.3f;

    /// <summary>Half a bus stop: the edge of the road is z = 0.</summary>
    public static Site BusStop(int level)
    {
        // One colour for each level from 1 to 6; a level outside that range throws here, before
        // anything is built.
        uint colour = new[] { Paint.Blue, Paint.Blue, Paint.Teal, Paint.Teal, Paint.Purple, Paint.Orange }[level - 1];
        var s = new Site(new(colour, Paint.White, Paint.Slate), level);
        // Grow meets its first number at level 2, so the platform is 4 wide at level 1, 5 at level
        // 2 and 9 at level 6.
        float wide = s.Grow(5, 9);
        s.Box(0, 0, -1.5f, wide, 0.24f, 2.8f, Paint.Kerb, 0.06f).Box(0, 0.02f, -0.25f, wide - 0.3f, 0.24f, 0.2f, Paint.Yellow, 0);
        // Rounding 1 + 1.6 * (level - 1) / 5 gives 1, 1, 2, 2, 2 and 3 shelters. They stand 3
        // apart around x = -0.3, so three of them come to -3.3, -0.3 and 2.7.
        int shelters = s.Count(1, 2.6f);
        for (int i = 0; i < shelters; i++) s.Put(Shelter(colour, s.Has(4)), (i - (shelters - 1) / 2f) * 3 - 0.3f, -1.7f, y: 0.22f);
        s.Put(new Shape().Box(0, 0, 0, 0.13f, 2.5f, 0.13f, Paint.Slate, 0).Glowing(0.9f, g => g.Rod(new(0, 2.6f, -0.08f), new(0, 2.6f, 0.08f), 0.45f, Paint.Yellow, 10, Paint.Yellow))
                .Box(0, 2.45f, 0, 0.5f, 0.26f, 0.24f, Paint.Navy, 0), wide / 2 - 0.4f, -0.6f, y: 0.2f);
        if (s.Has(2)) s.Bush(-wide / 2 + 0.5f, -2.2f, Paint.Pink, 0.36f).Bush(wide / 2 - 0.5f, -2.2f, Paint.Yellow, 0.36f);
        if (s.Has(3)) s.Lamp(-wide / 2 + 0.35f, -0.7f);
        if (s.Has(5)) s.Box(-wide / 2 + 1.1f, 0.2f, -2.2f, 0.9f, 4, 0.9f, Paint.White, 0.08f)
            .Put(new Shape().Rod(new(0, 0, -0.52f), new(0, 0, 0.52f), 0.36f, Paint.Cream, 10).Box(0, 0, 0, 0.06f, 0.26f, 1.1f, Paint.Dark, 0), -wide / 2 + 1.1f, -2.2f, y: 3.5f)
            .Put(new Shape().Lathe(0, 0, 0, 4, s.IsBest ? Paint.Yellow : colour, (0.8f, 0), (0, 0.9f)), -wide / 2 + 1.1f, -2.2f, y: 4.2f);
        return s;
    }

    /// <summary>The road runs past in front, four metres from the middle.</summary>
    public static Site GasStation(int level)
    {
        // Finish and Furnish both read IsTurned, one to turn the fixed shape and one to mirror the
        // moving parts. Everything below is therefore placed as on an unturned site, with the road
        // at z = Kerb.
        var s = new Site(new(Paint.Orange, Paint.White, Paint.Navy), level) { IsTurned = true };
        s.Put(new Shape().Raise(Chamfer(Rect(-6.6f, -4.9f, 6.6f, Kerb), 0.8f), 0, Site.Floor, Paint.Kerb, 0.06f, 0x8593AB), 0, 0);
        s.Hall(-1.6f, -3.2f, s.Grow(3.6f, 6), s.Grow(2, 2.8f), 2.8f, Roof.Flat, crown: false).Door(-1.6f, -1.78f);
        int pumps = s.Count(1, 4);
        // The roof widens with the pumps, from 4.15 over one to 9.4 over four, which stand 2
        // apart. Its height also goes to Pump, so that the posts reach it.
        float wide = 2.4f + pumps * 1.75f, high = s.Grow(2.9f, 3.5f);
        for (int i = 0; i < pumps; i++) s.Put(Pump(high), -0.6f + (i - (pumps - 1) / 2f) * 2, 1, y: Site.Floor);
        // under the rim of the roof, where the customers stand
        s.Put(new Shape().Glowing(1, g => g.Box(0, 0, 0, wide - 0.8f, 0.3f, 0.3f, Paint.Lamp, 0)), -0.6f, 2.5f, y: high - 0.2f);
        s.Box(-0.6f, high, 1, wide, 0.55f, 3.3f, Paint.Orange, 0.12f).Box(-0.6f, high + 0.15f, 1, wide + 0.05f, 0.2f, 3.35f, Paint.White, 0)
            .Box(-0.6f, high + 0.5f, 1, wide - 0.5f, 0.12f, 2.8f, Paint.Cream, 0);
        // The pole starts at Floor and is as long as the sign is high up, so its end runs into the
        // sign. The two Grow calls must stay alike, or the sign would float or sink.
        s.Box(5.5f, Site.Floor, 2.6f, 0.22f, s.Grow(3.4f, 4.8f), 0.22f, Paint.Slate, 0).Turn("fuel sign", FuelSign, 5.5f, s.Grow(3.4f, 4.8f), 2.6f, new(0, 30, 0));
        if (s.Has(3)) s.Tank(4.6f, -3.4f, 2.6f, 0.7f, Paint.White, Paint.Orange);
        if (s.Has(4))
            s.Hall(-5.3f, -1.8f, 2, 2.2f, 3.4f, Roof.Vault, Paint.White, Paint.Blue, windows: false).Turn("wash brush", WashBrush, -5.3f, Site.Floor, 0.5f, new(0, 140, 0));
        if (s.Has(5)) s.Flag(6, 0.4f, 3.2f, Paint.Red).Flag(6, -0.8f, 3.2f, Paint.Yellow);
        if (s.Has(6)) s.Put(new Shape().Extrude(Star(0, 0, 0.9f, 0.42f), -0.14f, 0.14f, Paint.Yellow, 0.05f), -0.6f, 1, y: high + 1.3f);
        return s;
    }

    /// <summary>The marks of bays side by side before a gate. The road comes from z, and brings the ground on which they lie.</summary>
    public static Site LoadingStation(int bays)
    {
        // The number of bays takes the place of the level here, and MostBays that of the top
        // level.
        var s = new Site(new(Paint.Yellow, Paint.White, Paint.Slate), bays, MostBays);
        float wide = bays * BayWidth + 0.7f;
        // There is one line more than there are bays, as each bay needs one on both sides. Three
        // bays put lines at -3.45, -1.15, 1.15 and 3.45; dividing by 2f matters, for a
        // whole-number division would shift odd rows by half a bay.
        for (int i = 0; i <= bays; i++) s.Put(new Shape().Lid(Rect(-0.1f, -2, 0.1f, 2), 0.12f, Paint.White), (i - bays / 2f) * BayWidth, -1.2f);
        for (int i = 0; i < bays; i++)
            s.Box((i - (bays - 1) / 2f) * BayWidth, 0.04f, -3.4f, 1.5f, 0.32f, 0.26f, i % 2 == 0 ? Paint.Yellow : Paint.Orange, 0.05f);
        // The lamp posts stand 0.15 outside the outermost lines, however many bays there are: with
        // three, at 3.6 beside a line at 3.45.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1]) s.Put(new Shape().Box(0, 0, 0, 0.16f, 1.5f, 0.16f, Paint.Slate, 0)
                .Glowing(1, g => g.Box(0, 1.5f, 0, 0.34f, 0.3f, 0.34f, Paint.Lamp, 0)), x * (wide / 2 - 0.2f), -3.3f, y: 0);
        return s;
    }

    /// <summary>Scaffolding, a crane and heaps of sand over whatever is being built.</summary>
    public static Site Construction()
    {
        var s = new Site(new(Paint.Yellow, Paint.Cream, Paint.Slate)).Yard(0xDDB884, 0xD0A870);
        foreach (var (x, z, wide, deep, high) in (ReadOnlySpan<(float, float, float, float, float)>)[(-1.4f, -3.6f, 7.4f, 4.6f, 4.4f)])
        {
            // Four pairs of posts divide the width into three equal spans, at x = -5.1, -2.63,
            // -0.17 and 2.3, before and behind the walls. The decks below lie at thirds of the
            // height, and the brick walls reach only 0.55 of it, so the house looks half done.
            for (int i = 0; i < 4; i++)
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    s.Box(x - wide / 2 + i * wide / 3, Site.Floor, z + side * deep / 2, 0.16f, high + 0.5f, 0.16f, Paint.Orange, 0);
            for (int floor = 1; floor <= 3; floor++)
                foreach (var side in (ReadOnlySpan<float>)[-1, 1]) s.Box(x, floor * high / 3, z + side * deep / 2, wide + 0.4f, 0.12f, 0.75f, 0xE8B878, 0);
            s.Box(x, Site.Floor, z, wide - 1, high * 0.55f, deep - 1, Paint.Brick, 0.05f);
        }
        // The crane turns on top of its frame, so the 7 is given twice and both must change
        // together.
        s.Frame(4.6f, -3.2f, 0.8f, 0.8f, 7, Paint.Yellow).Turn("building crane", Yards.TowerCrane, 4.6f, 7, -3.2f, new(0, 16, 0));
        s.Heap(4.6f, 1.6f, 1.5f, 1.2f, 0xFFDF94).Stack(Loads.Planks, -4.6f, 1.6f, 2.8f, 0, 0.9f).Giant("Bricks", -1, Site.Floor, 1.7f, 1.7f).Put(Cone(), 1.4f, 2.8f, y: Site.Floor)
            .Put(Cone(), -6.4f, 3, y: Site.Floor).Put(Cone(), 6.6f, 2.8f, y: Site.Floor);
        return s;
    }

    /// <summary>
    /// The origin is the middle of the floor, and the glass wall stands behind the bench at z =
    /// -0.6. The large roof is a profile drawn in x and y and extruded 3 long, so it needs the
    /// quarter turn to run along x; at that length it just meets the roof of the next shelter, 3
    /// further on.
    /// </summary>
    private static Shape Shelter(uint colour, bool isLarge)
    {
        float high = isLarge ? 2.2f : 1.9f;
        var m = new Shape().Box(0, 0.4f, -0.25f, 2.1f, 0.12f, 0.4f, Paint.Wood, 0).Glowing(0.35f, g => g.Box(0, 0.3f, -0.6f, 2.5f, high - 0.5f, 0.07f, 0xA8DDF5, 0));
        foreach (var x in (ReadOnlySpan<float>)[-1.25f, 1.25f]) m.Box(x, 0, -0.6f, 0.13f, high, 0.13f, Paint.White, 0);
        return isLarge ? m.Add(new Shape()
                .Extrude(Of(-0.9f, 0, 0.75f, 0, 0.75f, 0.2f, 0, 0.62f, -0.9f, 0.2f), -1.5f, 1.5f, colour, 0.05f), 0, high, 0, -MathF.PI / 2) : m.Box(0, high, -0.1f, 2.9f, 0.22f, 1.5f, colour, 0.06f);
    }

    private static Shape Pump(float high) => new Shape().Box(0, 0, 0, 0.75f, 0.16f, 2, Paint.Stone, 0).Box(0, 0, -0.7f, 0.2f, high, 0.2f, Paint.White, 0)
        .Box(0, 0.1f, 0.2f, 0.55f, 1.25f, 0.5f, Paint.Red, 0.06f).Box(0, 1.3f, 0.2f, 0.6f, 0.22f, 0.55f, Paint.White, 0)
        .Glowing(0.9f, g => g.Box(0, 0.8f, 0.2f, 0.34f, 0.32f, 0.56f, 0xD9F3FF, 0));

    /// <summary>
    /// The drop is extruded from -0.2 to 0.2 through a box only 0.3 deep, so it stands out by 0.05
    /// on both faces and can be read from either side as the sign turns.
    /// </summary>
    private static Shape FuelSign() => new Shape().Glowing(0.95f, g => g.Box(0, 0, 0, 1.5f, 1.5f, 0.3f, Paint.Yellow, 0.1f))
        .Extrude(Of(0, 1.25f, -0.34f, 0.72f, -0.36f, 0.45f, -0.16f, 0.25f, 0.16f, 0.25f, 0.36f, 0.45f, 0.34f, 0.72f), -0.2f, 0.2f, Paint.Red);

    private static Shape WashBrush()
    {
        var m = new Shape().Box(0, 0, 0, 0.1f, 1.9f, 0.1f, Paint.Slate, 0);
        // Each ring is 0.5 high and starts where the last one ended. Only the top one has a point
        // at radius 0 to close it, since the others are covered by the ring above.
        return m.Lathe(0, 0.2f, 0, 6, Paint.Red, (0.34f, 0), (0.34f, 0.5f)).Lathe(0, 0.7f, 0, 6, Paint.White, (0.34f, 0), (0.34f, 0.5f))
            .Lathe(0, 1.2f, 0, 6, Paint.Red, (0.34f, 0), (0.34f, 0.5f), (0, 0.5f));
    }

    /// <summary>
    /// Three bands make one smooth cone: each begins at the height and radius where the one below
    /// ends, 0.15 at 0.36 and 0.11 at 0.54. Changing one band means changing its neighbour.
    /// </summary>
    private static Shape Cone() => new Shape().Box(0, 0, 0, 0.6f, 0.08f, 0.6f, Paint.Orange, 0).Lathe(0, 0.08f, 0, 7, Paint.Orange, (0.22f, 0), (0.15f, 0.28f))
        .Lathe(0, 0.36f, 0, 7, Paint.White, (0.15f, 0), (0.11f, 0.18f)).Lathe(0, 0.54f, 0, 7, Paint.Orange, (0.11f, 0), (0, 0.24f));
}
