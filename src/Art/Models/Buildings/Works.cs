/*
 * Furnishes the sites of heavy and glowing industry. Each public method that takes a Site lays the
 * ground first, then adds halls, machines and wares to that site, and returns nothing. Dimensions
 * and numbers of things come from the site's Grow, Count and Has, so parts that touch must share
 * one result or ask with the same arguments. The private methods build single models around their
 * own origin; those that move are handed to Turn or Sway as functions, the others are put down as
 * finished shapes.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Furnaces, presses and long halls: what smokes and glows.</summary>
public static class Works
{
    public static void Brickworks(Site s)
    {
        // The gate's z is the front wall: the hall's z plus half its depth, -4.1 + 3.2 / 2 = -2.5.
        // The other halls with gates follow the same sum, so a deeper hall needs its gate moved.
        s.Yard(0xE8B89A, 0xDDA584).Hall(-4.2f, -4.1f, s.Grow(3, 4.2f), 2.3f, 3.2f, Roof.Gable).Gate(-4.2f, -2.5f, 1.8f, 1.7f);
        // kilns like beehives
        for (int i = 0; i < s.Count(1, 3); i++)
        {
            // Two to a row: kilns 0 and 1 stand at x 0.6 and 4.5, and kiln 2 begins the next row
            // at x 0.6, z 0.1.
            float x = 0.6f + i % 2 * 3.9f, z = -3.6f + i / 2 * 3.7f, r = 1.75f;
            // The dome is 1.06 times as wide as the wall and starts 0.1 lower, so it overhangs
            // like a lid. The hearth goes at z + r, on the front edge. Smoke takes its height
            // second, unlike Put and Hearth, which take x and z.
            s.Put(new Shape().Lathe(0, 0, 0, 11, 0xC8603E, (r, 0), (r, 1.1f))
                    .Lathe(0, 1.1f, 0, 11, Paint.Brick, (r * 1.06f, -0.1f), (r * 1.06f, 0.15f), (r * 0.75f, 1), (r * 0.25f, 1.5f), (r * 0.25f, 1.9f), (0, 1.9f)), x, z, y: Site.Floor)
                .Hearth(x, z + r, 0.9f, 1.1f).Smoke(x, 3.2f, z, 1.2f);
        }
        s.Chimney(-6, -1.4f, s.Grow(5, 7.4f), 0.62f, Paint.Brick, Paint.Cream);
        for (int i = 0; i < s.Count(2, 5); i++) s.Giant("Bricks", -4.7f + i * 1.9f, Site.Floor, 2.1f, 1.7f);
    }

    public static void SteelMill(Site s)
    {
        // Kept in a variable because the chimneys behind are measured from it: they rise 3.4 above
        // the hall's height, each 0.5 less than the last.
        float high = s.Grow(3.2f, 4.4f);
        s.Yard(0xA9B4C6, 0x98A5BA).Hall(-2, -4.1f, s.Grow(6, 8), high, 3.8f, Roof.Saw).Gate(-3.2f, -2.2f, 2.2f, 2.2f);
        // the furnace, and what runs out of it
        s.Put(new Shape().Lathe(0, 0, 0, 10, s.Coat.Dark, (1.75f, 0), (1.75f, 1.1f), (1.35f, 2), (1.15f, 4.2f), (0.7f, 5), (0.7f, 5.7f), (0, 5.7f))
                .Lathe(0, 2.4f, 0, 10, Paint.Orange, (1.36f, 0), (1.32f, 0.4f)), 4.6f, -3, 0, s.Grow(0.9f, 1.15f), Site.Floor);
        // The runnel reaches back to z -1.6. The furnace, even at its smallest scale of 0.9, comes
        // forward to about -1.4, so the two meet. The pool is 0.02 higher than the runnel and
        // covers its end.
        s.Put(new Shape().Glowing(1, g => g.Box(0, 0, 0, 0.7f, 0.22f, 2.8f, 0xFF9A2E, 0))
            .Glowing(1, g => g.Lathe(0, 0, 1.9f, 9, 0xFFC23D, (0.95f, 0), (0.95f, 0.24f), (0, 0.24f))), 4.6f, -0.2f, y: Site.Floor);
        for (int i = 0; i < s.Count(1, 3); i++) s.Chimney(-5 + i * 1.9f, -5.1f, high + 3.4f - i * 0.5f, 0.5f, Paint.Stone, Paint.Red, 1.7f);
        s.Stack(Loads.Steel, -3.8f, 1.3f, 3.4f);
        if (s.Has(3)) s.Stack(Loads.Steel, 0.2f, 1.9f, 3.4f);
    }

    public static void Cannery(Site s)
    {
        s.Paved().Hall(-2.2f, -4, s.Grow(5, 7), s.Grow(2.5f, 3.2f), 3.8f, Roof.Saw).Gate(-2.2f, -2.1f);
        // Each tin is 14 hundredths smaller than the one before, so the row shrinks towards the
        // front.
        for (int i = 0; i < s.Count(1, 3); i++) s.Put(Tin(), 4.6f, -4 + i * 2.6f, 0, s.Grow(0.95f, 1.2f) * (1 - i * 0.14f), Site.Floor);
        s.Giant("TinnedFish", -4.4f, Site.Floor, 1.3f, s.Grow(2.4f, 3.2f)).Belt(new(3, 0.5f, 1.9f), new(-0.8f, 1.9f, -1.9f), Paint.Teal, Paint.Steel);
    }

    public static void Glassworks(Site s)
    {
        s.Paved();
        // a kiln like a bottle of bricks
        float size = s.Grow(0.95f, 1.25f);
        // The hearth sits at the kiln's foot, whose radius of 2.2 is multiplied by size, and the
        // smoke starts just above its mouth at 5.8 * size. Change the profile and these two
        // figures have to follow.
        s.Put(new Shape().Lathe(0, 0, 0, 11, Paint.Brick, (2.2f, 0), (2.1f, 1.2f), (1.35f, 3.2f), (0.75f, 4.8f), (0.75f, 5.4f))
                .Lathe(0, 5.4f, 0, 11, Paint.Cream, (0.85f, 0), (0.85f, 0.25f), (0, 0.25f)), 3.7f, -3.2f, 0, size, Site.Floor)
            .Hearth(3.7f, -3.2f + 2.2f * size, 1.3f, 1.4f).Smoke(3.7f, 5.8f * size, -3.2f, 1.7f);
        s.Hall(-3, -4, s.Grow(4.4f, 6), 2.4f, 3.8f, Roof.Gable, 0xA8E4F5, 0xC8F0FA).Gate(-3, -2.1f, 1.8f, 1.7f, Paint.Teal);
        uint[] glass = [0x4FC88A, 0x4FA8DC, 0xF2A03D, 0xB07AE8, 0xF06A8A];
        // There are five colours and i indexes them directly, so a count above 5 would throw.
        for (int i = 0; i < s.Count(2, 5); i++) s.Put(new Shape()
                .Lathe(0, 0, 0, 9, glass[i], (0.6f, 0), (0.68f, 0.2f), (0.68f, 1.3f), (0.24f, 2), (0.22f, 2.5f), (0.32f, 2.55f), (0, 2.6f)), -5.4f + i * 1.7f, 1.4f, 0, 0.9f, Site.Floor);
    }

    public static void CementWorks(Site s)
    {
        s.Yard(0xC2CEDA, 0xB2C0CF);
        for (int i = 0; i < s.Count(2, 4); i++) s.Silo(-5.2f + i % 2 * 2.5f, -4.4f + i / 2 * 2.5f, 1.2f, s.Grow(3.6f, 5.4f), 0xD8E0E8, s.Coat.Strong);
        // the long oven rolls
        s.Turn("cement kiln", Kiln, 2.7f, 2.3f, -3.9f, new(40, 0, 0)).Box(0.6f, Site.Floor, -3.9f, 0.8f, 1.9f, 1.9f, s.Coat.Dark, 0.06f)
            .Box(4.6f, Site.Floor, -3.9f, 0.8f, 1.9f, 1.9f, s.Coat.Dark, 0.06f).Hall(6.1f, -3.2f, 1.9f, 3.2f, 2.8f, Roof.Flat);
        s.Heap(4.6f, 0.9f, s.Grow(1.5f, 2), s.Grow(1.3f, 2), 0xF4EEDC).Belt(new(3.6f, 0.8f, 0.6f), new(-2.3f, s.Grow(3.4f, 5), -2.4f), s.Coat.Strong, 0xF4EEDC)
            .Wares("Cement", -5.2f, 2.3f, s.Count(1, 4), 1.3f);
    }

    public static void WireWorks(Site s)
    {
        s.Paved().Hall(-2, -4, s.Grow(5.4f, 7.4f), s.Grow(2.6f, 3.4f), 3.8f, Roof.Vault, rise: 0.25f).Gate(-2, -2.1f, 2.2f, 2);
        // The term with i / 2 pulls the third spool back: z is -1.7, then 1.2, then -1.7 + 5.8 -
        // 2.7 = 1.4 rather than 4.1.
        for (int i = 0; i < s.Count(1, 3); i++) s.Turn("copper spool", CopperSpool, 4.6f - i * 3.6f, 1.45f, -1.7f + i * 2.9f - i / 2 * 2.7f, new(0, 0, 30));
        s.Giant("CopperWire", -5, Site.Floor, 1.4f, s.Grow(2, 2.8f)).Chimney(4.6f, -4.9f, s.Grow(3.6f, 5.4f), 0.5f, Paint.Cream, Paint.Orange);
    }

    public static void RadioFactory(Site s)
    {
        s.Paved();
        // the house is a radio
        float wide = s.Grow(5.6f, 7.4f), high = s.Grow(3, 3.9f);
        s.Box(-1.7f, Site.Floor, -3.9f, wide, high, 3.6f, s.Coat.Strong, 0.35f).Box(-1.7f, Site.Floor, -3.9f, wide + 0.14f, 0.4f, 3.7f, s.Coat.Dark, 0);
        // The front wall lies at -3.9 + 1.8 = -2.1. The red needle is 0.06 further forward than
        // the lit scale, or it would vanish inside it.
        s.Put(Dial(high), -1.7f - wide * 0.26f, -2.08f, y: Site.Floor).Box(-1.7f + wide * 0.2f, high * 0.62f, -2.1f, wide * 0.42f, high * 0.22f, 0.12f, Paint.Lamp, 0)
            .Box(-1.7f + wide * 0.2f, high * 0.62f, -2.04f, 0.1f, high * 0.22f, 0.12f, Paint.Red, 0).Door(-1.7f + wide * 0.2f, -2.1f);
        // Mast and lamp both ask Grow for 5 and 8; with different figures the lamp would leave the
        // mast's top.
        s.Frame(4.7f, -3.6f, 1.6f, 0.4f, s.Grow(5, 8), Paint.Red).Glow(4.7f, s.Grow(5, 8), -3.6f, 0.34f, Paint.Yellow);
        if (s.Has(2)) s.Turn("dish", Dish, -3.6f, high + 0.2f, -4.2f, new(0, 20, 0));
        s.Wares("Radios", -5, 1.5f, s.Count(1, 4), 1.6f);
    }

    public static void TyreWorks(Site s)
    {
        s.Paved().Hall(-2, -4, s.Grow(5.2f, 7.4f), s.Grow(2.6f, 3.3f), 3.8f, Roof.Saw).Gate(-2, -2.1f).Chimney(-5.6f, -2.2f, s.Grow(4.4f, 6.4f), 0.52f, Paint.Cream, Paint.Yellow);
        // towers of tyres
        for (int tower = 0; tower < s.Count(1, 3); tower++)
            for (int i = 0; i < s.Count(3, 5) - tower; i++)
                s.Put(Tyre(i % 2 == 0 ? Paint.Yellow : Paint.White), 4.7f - tower * 0.3f, -3.9f + tower * 2.7f,
                    i, 1.2f - tower * 0.14f, Site.Floor + i * (1.2f - tower * 0.14f) * 0.72f);
        // A quarter turn about x sets the tyre upright with its rim to the front.
        s.Put(new Shape().Add(Tyre(Paint.Yellow), Matrix4x4.CreateRotationX(MathF.PI / 2)), -4, 1.4f, 0.3f, 1.3f, 1.65f);
    }

    public static void SolarWorks(Site s)
    {
        s.Paved().Hall(-2, -3.9f, s.Grow(5.4f, 7.4f), s.Grow(2.5f, 3.2f), 4, Roof.Shed, rise: 0.42f).Gate(-2, -1.9f, 2.2f, 1.8f);
        // The same arguments as for the hall above, since the panels must fit its roof; change
        // both lines together.
        float wide = s.Grow(5.4f, 7.4f), high = s.Grow(2.5f, 3.2f);
        var panels = new Shape();
        // As many as fit at 1.4 each, with 0.15 left between them: a width of 5.4 gives 3, and 7.4
        // gives 5.
        for (int i = 0; i < (int)(wide / 1.4f); i++) panels.Extrude(Of(-1.9f, 0, 1.9f, 0, 1.9f, 0.12f, -1.9f, 0.12f), i * 1.4f, i * 1.4f + 1.25f, 0x2F6FD0, 0);
        // Two steps in this order: the row is first tilted about its length to match the roof,
        // then turned a quarter so that it runs along x. It starts near the right wall and goes
        // left.
        s.Put(new Shape().Add(new Shape().Add(panels, Matrix4x4.CreateRotationZ(-0.4f)), 0, 0, 0, -MathF.PI / 2), -2 + wide / 2 - 0.2f, -3.9f, y: high + 1.34f);
        for (int i = 0; i < s.Count(2, 5); i++) s.Sway("solar panel", Panel, -5 + i * 2.5f, Site.Floor, 1.7f, tilt: new(0, 35, 0), period: 20);
        // a sun of its own, for cloudy days
        s.Box(5, Site.Floor, -3.4f, 0.4f, 3, 0.4f, Paint.White, 0.05f).Turn("golden sun", GoldenSun, 5, s.Grow(3.9f, 4.4f), -3.4f, new(0, 0, 16));
    }

    public static void AluminiumWorks(Site s)
    {
        s.Paved();
        // Halls 3.1 wide stand 3.3 apart, and a third ends at 3.85, right where the flat hall
        // begins.
        for (int i = 0; i < s.Count(2, 3); i++) s.Hall(-4.3f + i * 3.3f, -4, 3.1f, s.Grow(1.8f, 2.6f), 4.2f, Roof.Vault, 0xE4ECF4, 0xC4D4E4, rise: 0.3f);
        s.Hall(5.1f, -3.4f, 2.6f, s.Grow(3, 4.6f), 3, Roof.Flat, floors: 2);
        for (int i = 0; i < s.Count(1, 4); i++) s.Put(FoilRoll(), -5.2f + i * 2.1f, 0.4f + i % 2 * 1.6f, 0, s.Grow(0.9f, 1.1f), Site.Floor);
        // The lamps hang at 4.6 plus and minus 1.3, within the beam's half length of 1.4.
        s.Frame(4.6f, 0.9f, 1.3f, 0.3f, 4.2f, Paint.Slate).Box(4.6f, 3.4f, 0.9f, 2.8f, 0.16f, 0.16f, Paint.Slate, 0).Glow(3.3f, 3.1f, 0.9f, 0.2f, 0x8FF0FF)
            .Glow(5.9f, 3.1f, 0.9f, 0.2f, 0x8FF0FF);
        s.Chimney(-6.4f, -1.1f, s.Grow(4, 5.6f), 0.45f, 0xE4ECF4, Paint.Blue);
    }

    public static void OilRefinery(Site s)
    {
        s.Yard(0xBCC8D6, 0xAAB8C9);
        for (int i = 0; i < s.Count(2, 4); i++)
        {
            // Odd columns are 1.5 lower and stand 0.8 further forward. The coloured rings are set
            // at shares of this height, so they move with it.
            float x = -5 + i * 1.9f, high = s.Grow(4.6f, 6.8f) - i % 2 * 1.5f;
            s.Put(new Shape().Lathe(0, 0, 0, 9, Paint.White, (0.75f, 0), (0.75f, high), (0.4f, high + 0.5f), (0, high + 0.55f))
                    .Lathe(0, high * 0.35f, 0, 9, s.Coat.Strong, (0.95f, 0), (0.95f, 0.22f), (0.7f, 0.22f))
                    .Lathe(0, high * 0.72f, 0, 9, s.Coat.Strong, (0.95f, 0), (0.95f, 0.22f), (0.7f, 0.22f)), x, -4.4f + i % 2 * 0.8f, y: Site.Floor);
        }
        for (int i = 0; i < s.Count(1, 3); i++) s.Sphere(4.8f - i * 0.2f, -4 + i * 2.6f, 1.15f, Paint.White, i % 2 == 0 ? Paint.Teal : Paint.Orange);
        s.Pipe(Paint.Orange, 0.16f, (-6, 0.7f, -2.2f), (2.6f, 0.7f, -2.2f), (2.6f, 0.7f, -4)).Pipe(Paint.Teal, 0.16f, (-6, 1.2f, -2), (3.6f, 1.2f, -2))
            .Hall(-4.4f, 0.8f, 3.2f, 1.9f, 2.4f, Roof.Flat);
        // what can't be used burns off
        s.Pipe(Paint.Red, 0.2f, (2.4f, Site.Floor, -5.6f), (2.4f, s.Grow(5.4f, 7.6f), -5.6f)).Sway("flame", Flame, 2.4f, s.Grow(5.4f, 7.6f), -5.6f, tilt: new(6, 0, 9), period: 0.9f);
        s.Giant("Plastics", 0.6f, Site.Floor, 1.5f, s.Grow(2, 2.8f));
    }

    /// <summary>
    /// The label's radius of 1.32 is a touch more than the can's 1.3, so it isn't hidden, and the
    /// fish reaches out to 1.42 to stand proud of it. The lid drops by 0.1 inside its rim.
    /// </summary>
    private static Shape Tin() => new Shape().Lathe(0, 0, 0, 12, Paint.Steel, (1.4f, 0), (1.4f, 0.25f), (1.3f, 0.3f)).Lathe(0, 0.3f, 0, 12, Paint.Teal, (1.3f, 0), (1.3f, 2.3f))
        .Lathe(0, 2.6f, 0, 12, Paint.Steel, (1.4f, 0), (1.4f, 0.25f), (1.2f, 0.25f), (1.2f, 0.15f), (0, 0.15f)).Lathe(0, 0.8f, 0, 12, Paint.White, (1.32f, 0), (1.32f, 1.2f))
        .Extrude(Of(-0.75f, 1.4f, -0.2f, 1.75f, 0.3f, 1.6f, 0.75f, 1.85f, 0.65f, 1.4f, 0.75f, 0.95f, 0.3f, 1.2f, -0.2f, 1.05f), 1.2f, 1.42f, 0x2F78B8);

    private static Shape Kiln()
    {
        var m = new Shape().Rod(new(-3, 0, 0), new(3, 0, 0), 0.8f, 0xD8E0E8, 9, Paint.Orange);
        foreach (var x in (ReadOnlySpan<float>)[-2, 0, 2]) m.Rod(new(x - 0.18f, 0, 0), new(x + 0.18f, 0, 0), 0.95f, Paint.Red, 9);
        // Two marks on opposite sides, off the axis: without them the turning of a round drum
        // would hardly show.
        return m.Box(-1, 0.7f, 0, 1.3f, 0.2f, 0.3f, Paint.Yellow, 0).Box(1, -0.9f, 0, 1.3f, 0.2f, 0.3f, Paint.Yellow, 0);
    }

    private static Shape CopperSpool()
    {
        var m = new Shape();
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Rod(new(0, 0, s * 0.75f), new(0, 0, s * 0.95f), 1.3f, 0xE8C48A, 12);
        m.Rod(new(0, 0, -0.75f), new(0, 0, 0.75f), 1.02f, 0xE8743A, 12);
        // Three marks 120 degrees apart on the front flange make the turning visible. Their front
        // is at 1.01, beyond the flange's 0.95.
        for (int i = 0; i < 3; i++) m.Add(new Shape().Box(0, 0.35f, 0.97f, 0.24f, 0.7f, 0.08f, 0xA8744A, 0), Matrix4x4.CreateRotationZ(i * MathF.Tau / 3));
        return m;
    }

    /// <summary>
    /// Centre and radii are shares of the height, so at 3 the cream disc is centred at 1.56 with a
    /// radius of 1.08. Each disc starts inside the one behind and ends 0.08 further out.
    /// </summary>
    private static Shape Dial(float high)
    {
        var m = new Shape().Rod(new(0, high * 0.52f, 0), new(0, high * 0.52f, 0.16f), high * 0.36f, Paint.Cream, 12);
        return m.Rod(new(0, high * 0.52f, 0.1f), new(0, high * 0.52f, 0.24f), high * 0.24f, Paint.Dark, 10)
            .Rod(new(0, high * 0.52f, 0.2f), new(0, high * 0.52f, 0.32f), high * 0.1f, Paint.Orange, 8);
    }

    public static Shape Dish()
    {
        var m = new Shape().Box(0, 0, 0, 0.3f, 0.9f, 0.3f, Paint.Slate, 0);
        var bowl = new Shape().Lathe(0, 0, 0, 10, Paint.White, (0, 0), (0.7f, 0.14f), (1.25f, 0.55f), (1.15f, 0.58f), (0.6f, 0.24f), (0, 0.12f))
            .Rod(new(0, 0.1f, 0), new(0, 1, 0), 0.06f, Paint.Red, 4).Ball(0, 1, 0, 0.14f, Paint.Red, 6);
        // Tilt first, then lift to the top of the post. The other way round the bowl would swing
        // about the foot of the post.
        return m.Add(bowl, Matrix4x4.CreateRotationX(0.8f) * Matrix4x4.CreateTranslation(0, 1, 0));
    }

    /// <summary>
    /// From afar a plain closed disc with six sides stands in and the rim colour is ignored; unlike
    /// the small things in towns, it does not vanish, so the towers keep their height.
    /// </summary>
    private static Shape Tyre(uint rim) => Shape.Far ? new Shape().Lathe(0, 0, 0, 6, 0x4A5470, (1.35f, 0), (1.35f, 0.7f), (0, 0.7f))
        : new Shape().Lathe(0, 0, 0, 12, 0x4A5470, (1.2f, 0), (1.35f, 0.2f), (1.35f, 0.5f), (1.2f, 0.68f), (0.8f, 0.7f)).Lathe(0, 0, 0, 12, rim, (0.82f, 0.7f), (0.66f, 0.4f))
            .Lathe(0, 0.4f, 0, 12, Paint.Slate, (0.68f, 0), (0, 0));

    private static Shape Panel()
    {
        var m = new Shape().Box(0, 0, 0, 0.18f, 1.2f, 0.18f, Paint.Slate, 0);
        var sheet = new Shape().Box(0, 0, 0, 1.9f, 0.1f, 1.4f, Paint.White, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.46f, 0.46f]) sheet.Box(x, 0.08f, 0, 0.84f, 0.06f, 1.26f, 0x2F6FD0, 0);
        // Tilted about its own middle before it is raised to the post's top at 1.2, so the order
        // of the two matrices matters.
        return m.Add(sheet, Matrix4x4.CreateRotationX(0.55f) * Matrix4x4.CreateTranslation(0, 1.2f, 0));
    }

    /// <summary>
    /// Centred on the origin for turning about z. The disc is thicker than the star, so it shows on
    /// both faces.
    /// </summary>
    private static Shape GoldenSun() => new Shape().Extrude(Star(0, 0, 1.5f, 1, 10), -0.12f, 0.12f, Paint.Orange).Rod(new(0, 0, -0.25f), new(0, 0, 0.25f), 0.9f, Paint.Yellow, 12);

    private static Shape FoilRoll()
    {
        // Radius and height are both 0.85, so the roll lies on the ground. The blue core sticks
        // out 0.15 at each end.
        var m = new Shape().Rod(new(-0.8f, 0.85f, 0), new(0.8f, 0.85f, 0), 0.85f, 0xD6E2EE, 11, 0xF4F8FC).Rod(new(-0.95f, 0.85f, 0), new(0.95f, 0.85f, 0), 0.28f, Paint.Blue, 7);
        return m.Box(0, 0, 0.85f, 1.5f, 0.06f, 1, 0xF4F8FC, 0);
    }

    /// <summary>
    /// The foot is at the origin, which the refinery places at the pipe's mouth, so the flame rises
    /// from there.
    /// </summary>
    private static Shape Flame() => new Shape()
        .Glowing(1, g => g.Lathe(0, 0, 0, 6, 0xFF8A2E, (0.2f, 0), (0.48f, 0.5f), (0, 1.6f)).Lathe(0, 0.1f, 0.12f, 6, 0xFFE27A, (0.15f, 0), (0.34f, 0.4f), (0, 1)));
}
