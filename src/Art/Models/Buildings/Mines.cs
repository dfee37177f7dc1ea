/*
 * Builds the models of sites where things are dug, pumped or dried, by adding ground, halls, heaps
 * and machines to the Site that a method is given. Sizes, counts and extras are asked of that Site
 * through Grow, Count and Has, and the Site itself carries the result. Pit, Mountain and HeadFrame
 * hold what several sites have in common and hand the Site back, so that callers can go on
 * chaining. Moving parts are passed as a name and a function that makes the shape, modelled about
 * its own pivot. Spokes and Sails only make shapes, and Ornaments uses them too, so a change to
 * them shows there as well.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Places that dig, pump and dry. Heaps, towers and pits grow with the level.</summary>
public static class Mines
{
    public static void SaltWorks(Site s)
    {
        s.Sandy().Hall(-4.8f, -4.1f, 2.8f, 1.9f, s.Grow(2.6f, 3.4f), Roof.Gable);
        // One colour for each pan: the loop below indexes this with i, so its upper count of 6
        // must not pass the length.
        uint[] pans = [0x9FE4F5, 0xFFC9D6, 0x7AD3EE, 0xE4F4FB, 0xFFB5C8, 0xB8ECF8];
        // Three pans to a row, with whole-number division choosing the row: i = 4 gives x = 0.2 +
        // 1 * 3.1 = 3.3 and z = 1.6 - 1 * 3 = -1.4.
        for (int i = 0; i < s.Count(4, 6); i++) s.Patch(0.2f + i % 3 * 3.1f, 1.6f - i / 3 * 3, 2.8f, 2.7f, Paint.White, pans[i]);
        for (int i = 0; i < s.Count(2, 5); i++) s.Heap(-1.4f + i * 1.75f, -5.1f + i % 2 * 0.7f, s.Grow(0.85f, 1.2f), s.Grow(1.1f, 1.8f), 0xFFFFFF);
        s.Heap(-5.3f, 1.4f, 1.6f, s.Grow(1.8f, 3.2f), 0xFFFFFF);
        // a little mill pumps the sea in
        s.Frame(-2.9f, -2.1f, 1.3f, 0.5f, 3.4f, Paint.Wood).Turn("pump sails", () => Sails(1.5f, Paint.White, Paint.Red), -2.9f, 3.8f, -1.7f, new(0, 0, 60));
    }

    public static void ClayPit(Site s) => Pit(s, 0xE88A5E, 0xD9744E, 0xC26240, Paint.Yellow).Giant("Clay", -5.2f, Site.Floor, 1.4f, s.Grow(2, 3));

    public static void Bauxite(Site s)
    {
        Pit(s, 0xE0705A, 0xC94F3A, 0xB03F30, Paint.Green).Belt(new(1.4f, 0.5f, 1.9f), new(-3.9f, 2.6f, 1.9f), Paint.Green, 0xD0573E)
            .Heap(-4.4f, 1.7f, 1.4f, s.Grow(1.5f, 2.3f), 0xD0573E, 0xF09A80).Giant("Bauxite", 5.3f, Site.Floor, 2, s.Grow(2, 2.8f));
    }

    public static void Sandpit(Site s)
    {
        s.Yard(0xF7E2AE, 0xF2D088).Hall(-5, -4.1f, 2.6f, 1.9f, 3, Roof.Shed);
        s.Heap(2, -2.8f, s.Grow(2.8f, 3.9f), s.Grow(2.4f, 3.9f), 0xFFDF94).Heap(5.4f, 0.4f, 1.6f, s.Grow(1.3f, 2), 0xF2CF7A);
        // somebody very large has been playing here
        s.Put(new Shape().Lathe(0, 0, 0, 10, Paint.Red, (0.85f, 0), (1.15f, 1.7f)).Lathe(0, 1.7f, 0, 10, Paint.White, (1.25f, 0), (1.25f, 0.2f), (0.95f, 0.2f), (0.95f, -0.2f))
                .Lathe(0, 1.6f, 0, 10, 0xFFDF94, (1, 0), (0.5f, 0.5f), (0, 0.6f)), -4.7f, 0.8f, 0, s.Grow(0.9f, 1.25f), Site.Floor);
        s.Put(new Shape().Rod(new(0, 0.9f, 0), new(0.5f, 3.2f, 0), 0.14f, Paint.Wood, 6).Box(0, 0, 0, 0.2f, 1.1f, 1.1f, Paint.Blue, 0.08f), -1.6f, 1.8f, 0.5f, s.Grow(0.9f, 1.2f));
        if (s.Has(3)) s.Digging(4.6f, 2.7f, Paint.Yellow, 2.4f);
        if (s.Has(5)) s.Belt(new(1.2f, 1.2f, 0.6f), new(-2.6f, 3, -3.2f), Paint.Yellow, 0xFFDF94).Silo(-3, -4.2f, 0.9f, 2.9f, 0xFFF1D6);
    }

    public static void Limestone(Site s)
    {
        s.Yard(0xDDD6C4, 0xCFC6B0);
        // a cliff, cut in steps
        for (int i = 0; i < 3; i++) s.Put(new Shape()
                .Raise(Chamfer(Rect(-6.6f + i * 1.2f, -7f + i * 0.1f, 5.6f - i * 1.3f, -1.4f - i * 1.5f), 1), 0, 1.3f + i * s.Grow(1, 1.5f), i % 2 == 0 ? 0xF4EEDCu : 0xE3DAC2u, 0.14f), 0.3f, 0, y: Site.Floor);
        // Four blocks to a layer. A layer rises by 0.95, the height of a block, so the second
        // rests on the first: i = 5 lands at x = -3.9, one block up and 0.2 further forward. The u
        // on the colours is needed, since a choice between two int values does not convert to
        // uint.
        for (int i = 0; i < s.Count(3, 8); i++)
            s.Box(-5.6f + i % 4 * 1.7f, Site.Floor + i / 4 * 0.95f, 1.6f + i / 4 * 0.2f, 1.45f, 0.95f, 1.2f, i % 2 == 0 ? 0xFFFAEAu : 0xE8DFC8u, 0.1f);
        s.Hall(5.5f, -3.2f, 2.4f, 1.9f, 2.6f, Roof.Shed);
        s.Sway("stone crane", StoneCrane, 3.4f, Site.Floor, 1.3f, tilt: new(0, 60, 0), period: 13, heading: 2.6f);
        if (s.Has(4)) s.Digging(5.9f, 0.9f, Paint.Yellow, 2.2f);
    }

    public static void CoalMine(Site s)
    {
        s.Yard(0xA9A6B8, 0x8F8FA6);
        HeadFrame(s, 0.6f, -3, Paint.Red).Hall(-4, -4, s.Grow(3.4f, 4.6f), 2.6f, 3.6f, Roof.Gable, floors: 1).Chimney(-6.2f, -2, s.Grow(4, 6.4f), 0.5f, Paint.Brick, Paint.Cream);
        // The belt's far end and the heap grow together: the ranges 2 to 3.2 and 1.6 to 2.8 lie
        // 0.4 apart at both ends, which keeps the belt above the heap.
        s.Heap(4.8f, -2, s.Grow(1.8f, 2.7f), s.Grow(1.6f, 2.8f), 0x3F4764, 0x5E6A90).Belt(new(1, 1.2f, -2.2f), new(4.3f, s.Grow(2, 3.2f), -2), Paint.Red, 0x3F4764);
        Carts(s, 0x3F4764);
    }

    public static void IronMine(Site s)
    {
        s.Yard(0xD9A58A, 0xC48C70);
        Mountain(s, 0xB8603E, 0xA05236, 0xD07A54).Hall(-5, -3, 2.8f, 2.1f, s.Grow(2.6f, 3.8f), Roof.Gable, crown: false)
            .Heap(5.6f, 1.7f, s.Grow(1.2f, 1.7f), s.Grow(1.1f, 1.9f), 0xA84E34, 0xE09070);
        // the largest magnet in the land
        s.Put(new Shape()
                .Extrude(Of(-1, 0, -0.4f, 0, -0.4f, 1, -0.25f, 1.3f, 0.25f, 1.3f, 0.4f, 1, 0.4f, 0, 1, 0, 1, 1.2f, 0.6f, 1.9f, -0.6f, 1.9f, -1, 1.2f), -0.35f, 0.35f, Paint.Red, 0.08f)
                .Box(-0.7f, -0.02f, 0, 0.64f, 0.5f, 0.74f, Paint.White, 0).Box(0.7f, -0.02f, 0, 0.64f, 0.5f, 0.74f, Paint.White, 0), -5, -3, 0, s.Grow(0.9f, 1.2f), 3.3f);
        Carts(s, 0xB8603E);
    }

    public static void CopperMine(Site s)
    {
        s.Yard(0xBFD2C4, 0xA5BDB0);
        Mountain(s, 0x8C7A80, 0x7A6A72, 0xA8949A);
        // Crystals wind outwards in a spiral. A step of 2.4 radians is close to the golden angle,
        // so neighbours don't line up in rows. Each is 0.2 lower than the one before while the
        // radius grows, which follows the slope of the hill: i = 9 is 3.58 out along x and 1.8
        // below the first.
        for (int i = 0; i < s.Count(5, 10); i++) s.Put(new Shape()
                .Lathe(0, 0, 0, 5, i % 2 == 0 ? 0xFF8A3Au : 0x2FB8A6u, (0.34f, 0), (0.34f, 0.8f), (0, 1.35f)), 0.4f + MathF.Cos(i * 2.4f) * (1.6f + i * 0.22f), -3.6f + MathF.Sin(i * 2.4f) * (0.8f + i * 0.17f), i, 1.1f, s.Grow(2.6f, 3.4f) - i * 0.2f);
        HeadFrame(s, -4.9f, -2.7f, Paint.Teal).Heap(5.6f, 1.7f, s.Grow(1.2f, 1.7f), s.Grow(1.1f, 1.9f), 0x8C7A80, 0xFF8A3A);
        Carts(s, 0xFF8A3A);
    }

    public static void OilWell(Site s)
    {
        s.Yard(0xE6C98C, 0xD9B878);
        // Places the pumps at x = -2.6, 1.3 and 5.2, every second one 1.3 further back. The index
        // goes along to set each pump's pace.
        for (int i = 0; i < s.Count(1, 3); i++) Pump(s, -2.6f + i * 3.9f, 1.1f - i % 2 * 1.3f, i);
        s.Hall(-5.6f, -3.4f, 2.4f, 1.8f, 2.6f, Roof.Flat);
        for (int i = 0; i < s.Count(1, 3); i++) s.Silo(0.2f + i * 2.7f, -4.8f + i * 0.4f, 1.2f, s.Grow(1.6f, 2.6f), Paint.White, Paint.Navy);
        s.Barrels(-6.4f, 0.6f, s.Count(3, 7), Paint.Navy, Paint.Yellow);
        // The frame and its flame ask for the same range, 3 to 7, so that the flame sits on the
        // top. Change both together.
        if (s.Has(3)) s.Frame(-2.7f, -4.6f, 2.3f, 0.7f, s.Grow(3, 7), Paint.Red).Glow(-2.7f, s.Grow(3, 7) + Site.Floor, -4.6f, 0.3f, Paint.Yellow);
    }

    /// <summary>Terraces down into coloured earth, with a digger at the bottom.</summary>
    private static Site Pit(Site s, uint top, uint middle, uint low, uint machine)
    {
        s.Yard(0xE8C0A0, 0xDDA884);
        // The three rings below are fractions of r and overlap, so no ground shows between them:
        // the outermost has its inner foot at 0.8 r, and the next has its outer foot at 0.82 *
        // 1.15 = 0.943 r.
        float r = s.Grow(3.4f, 4.5f);
        // the rim rises, so that the hole needs no hole in the land
        foreach (var (away, up, colour) in (ReadOnlySpan<(float, float, uint)>)[(1f, 1.5f, top), (0.82f, 1f, middle), (0.64f, 0.5f, low)])
            s.Put(new Shape().Lathe(0, 0, 0, 11, colour, (r * away * 1.15f, 0), (r * away * 1.02f, up), (r * away * 0.86f, up), (r * away * 0.8f, 0)), 2.2f, -2.2f, 0, 1, Site.Floor);
        // The bottom of the pit. Its radius of 0.6 r reaches under the innermost ring, whose inner
        // foot is at 0.64 * 0.8 = 0.512 r, and the lift of 0.06 keeps it from coinciding with the
        // yard.
        s.Put(new Shape().Lathe(0, 0.06f, 0, 11, low, (r * 0.6f, 0), (0, 0)), 2.2f, -2.2f, 0, 1, Site.Floor);
        s.Digging(2.2f, -2.2f, machine, 0.6f).Hall(-5.2f, -3.4f, 2.7f, 1.9f, s.Grow(2.6f, 3.6f), Roof.Shed);
        if (s.Has(4)) s.Digging(-1.9f, 2.6f, machine, 1.2f);
        return s;
    }

    /// <summary>A hill with a portal, from which rails come out to the front.</summary>
    private static Site Mountain(Site s, uint rock, uint dark, uint light)
    {
        // Sets the heights of all three bands of rock. Each band begins at the radius and height
        // where the one below ends, so these pairs must stay equal or the hill splits: with high =
        // 4 the seams are at 1.6 and 3.
        float high = s.Grow(3.2f, 4.8f);
        s.Put(new Shape().Lathe(0, 0, 0, 8, rock, (3.9f, 0), (3.3f, high * 0.4f)).Lathe(0, 0, 0, 8, dark, (3.3f, high * 0.4f), (2, high * 0.75f))
                .Lathe(0, 0, 0, 8, light, (2, high * 0.75f), (0.9f, high), (0, high * 1.03f)), 1.2f, -3.4f, 0.2f, 1, Site.Floor);
        // The dark opening has to stand just proud of the timber to be seen: the timber's front is
        // at z = -0.1 + 0.7 = 0.6, the opening's at 0.56 + 0.06 = 0.62.
        return s.Box(1.2f, Site.Floor, -0.1f, 2.5f, 2.1f, 1.4f, Paint.Wood, 0.08f).Box(1.2f, Site.Floor, 0.56f, 1.7f, 1.6f, 0.12f, Paint.Dark, 0);
    }

    /// <summary>A tower over the shaft, with the wheel that lifts the cage.</summary>
    private static Site HeadFrame(Site s, float x, float z, uint colour)
    {
        // Asked for once, since the frame, the deck on it and the wheel above must agree on the
        // height. The wheel's name includes the colour because parts of one name are drawn alike,
        // and the mines use different colours.
        float high = s.Grow(4.2f, 6.4f);
        return s.Frame(x, z, 2.5f, 1.2f, high, colour).Box(x, Site.Floor, z, 1.9f, 1.3f, 1.9f, s.Coat.Light, 0.08f).Box(x, high + Site.Floor, z, 1.6f, 0.2f, 1.2f, colour, 0)
            .Turn($"winding wheel {colour:x}", () => Spokes(1.05f, colour, Paint.White), x, high + 1.3f, z, new(0, 0, 80));
    }

    private static void Carts(Site s, uint load)
    {
        s.Rails(-6.6f, 6.6f, 2.9f);
        // The load is part of the name for the same reason as the colour of a winding wheel. Sway
        // takes x, y, z, while Put below takes x, z and a separate y; both carts must keep the z
        // of the rails, 2.9.
        s.Sway($"cart {load:x}", () => Site.Cart(load), -1, Site.Floor + 0.08f, 2.9f, new(4.6f, 0, 0), period: 17);
        if (s.Has(3)) s.Put(Site.Cart(load), 6.2f, 2.9f, y: Site.Floor + 0.08f);
    }

    private static void Pump(Site s, float x, float z, int number)
    {
        s.Box(x, Site.Floor, z, 3, 0.2f, 1.1f, Paint.Steel, 0.05f).Box(x - 1.1f, Site.Floor, z, 0.75f, 0.9f, 0.8f, Paint.Navy, 0.08f);
        // Two legs that lean together and meet at 2.3, just below the pivot of the head at 2.35.
        foreach (var lean in (ReadOnlySpan<float>)[-0.5f, 0.5f]) s.Pipe(s.Coat.Dark, 0.11f, (x + lean, Site.Floor, z), (x, 2.3f, z));
        // Each pump gets its own period, 3.4, 3.8 and 4.2 for numbers 0 to 2, so that they fall
        // out of step. They can share a name because the heads are alike.
        s.Sway("pump head", PumpHead, x, 2.35f, z, tilt: new(0, 0, 17), period: 3.4f + number * 0.4f);
    }

    /// <summary>
    /// The origin is the pivot on top of the legs. The beam reaches from x = -1.6 to 1.4, with the
    /// yellow head at one end and the dark weight at the other.
    /// </summary>
    private static Shape PumpHead() => new Shape().Box(-0.1f, -0.12f, 0, 3, 0.26f, 0.3f, Paint.Red, 0.04f)
        .Extrude(Of(1.3f, -0.75f, 1.75f, -0.4f, 1.8f, 0.4f, 1.35f, 0.65f), -0.2f, 0.2f, Paint.Yellow, 0.05f).Box(-1.45f, -0.45f, 0, 0.6f, 0.75f, 0.6f, Paint.Dark, 0.06f);

    /// <summary>
    /// The mast stands on the origin, so a turn about the upright axis swings the arm round it. The
    /// rope ends at 2.3, the top of the hanging block (1.5 + 0.8).
    /// </summary>
    private static Shape StoneCrane() => new Shape().Box(0, 0, 0, 1, 0.4f, 1, Paint.Dark, 0.06f).Rod(new(0, 0.3f, 0), new(0, 3.8f, 0), 0.17f, Paint.Yellow, 6)
        .Rod(new(0, 1, 0), new(2.8f, 3.7f, 0), 0.13f, Paint.Yellow, 5)
        .Rod(new(0, 3.8f, 0), new(2.8f, 3.7f, 0), 0.06f, Paint.Dark, 4).Rod(new(2.8f, 3.7f, 0), new(2.8f, 2.3f, 0), 0.06f, Paint.Dark, 4).Box(2.8f, 1.5f, 0, 1, 0.8f, 0.9f, 0xFFFAEA, 0.1f);

    /// <summary>A wheel with spokes that faces the front.</summary>
    public static Shape Spokes(float r, uint rim, uint spokes, int count = 3, float thick = 0.13f)
    {
        var m = new Shape();
        for (int i = 0; i < 12; i++)
        {
            // The rim is a ring of twelve straight rods, each from one corner to the next.
            float a = i * MathF.Tau / 12, b = a + MathF.Tau / 12;
            m.Rod(new(MathF.Cos(a) * r, MathF.Sin(a) * r, 0), new(MathF.Cos(b) * r, MathF.Sin(b) * r, 0), r * thick, rim, 4);
        }
        for (int i = 0; i < count; i++)
        {
            // A rod crosses the whole wheel and makes two spokes, so the angles need to cover only
            // half a turn: a count of 3 gives six spokes, 60 degrees apart.
            float a = i * MathF.PI / count, x = MathF.Cos(a) * r, y = MathF.Sin(a) * r;
            m.Rod(new(-x, -y, 0), new(x, y, 0), r * thick * 0.5f, spokes, 4);
        }
        // The hub has a least thickness of 0.1 r, so that it still shows on a thin wheel: a thick
        // of 0.04 would give only 0.06.
        return m.Rod(new(0, 0, -0.16f), new(0, 0, 0.16f), r * MathF.Max(0.1f, thick * 1.5f), rim, 7);
    }

    /// <summary>Four sails that face the front.</summary>
    public static Shape Sails(float r, uint cloth, uint pole)
    {
        var m = new Shape().Rod(new(0, 0, -0.4f), new(0, 0, 0.25f), r * 0.1f, pole, 6);
        // Quarter turns, with 0.5 radians added so that the sails at rest don't form an upright
        // cross. The cloth lies to one side of its pole, from 0.01 r to 0.29 r, and the tips reach
        // 1.02 r.
        for (int i = 0; i < 4; i++)
            m.Add(new Shape().Box(0, r * 0.1f, 0.1f, r * 0.07f, r * 0.92f, r * 0.07f, pole, 0)
                .Box(r * 0.15f, r * 0.28f, 0.1f, r * 0.28f, r * 0.72f, 0.05f, cloth, 0), Matrix4x4.CreateRotationZ(i * MathF.PI / 2 + 0.5f));
        return m;
    }
}
