/*
 * Builds four kinds of store and office, each as a Site that grows over five levels. A method
 * paves the plot, puts up the main hall, hangs doors, roof pieces and wares on the measures of
 * that hall, and closes with Trim. Trim belongs at the end, because Finish cuts from pictures
 * whatever was added after the start of the rim. Parts that move are passed to Turn or Sway as
 * functions rather than as finished shapes, and are made only when Finish takes a picture or
 * Furnish fills a template.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Warehouses and the alliance's office. Each level adds a hall, a storey or a row of doors.</summary>
public static class Stores
{
    /// <summary>
    /// Handed to each Site as its top level, since the default there is 6; without it Grow and
    /// Count would stop short of their last numbers.
    /// </summary>
    public const int Levels = 5;

    /// <summary>White and thick-walled, with fans on the roof and a snowflake that can be seen from the next town.</summary>
    public static Site ColdStorage(int level)
    {
        var s = new Site(new(0x7FD0F5, Paint.White, Paint.Blue), level, Levels).Paved();
        float wide = s.Grow(7.4f, 11), high = s.Grow(3, 4);
        // Count rounds halves to the even number, so the steps are uneven: 2 to 4 gives 2, 2, 3, 4
        // and 4 doors over the levels, and 1 to 3 gives 1, 2, 2, 2 and 3 fans.
        s.Hall(-0.3f, -3.2f, wide, high, 5, Roof.Flat, windows: false, crown: false).Doors(-0.3f, -0.68f, wide, s.Count(2, 4), Paint.Blue);
        // Fans are counted from the left end of the roof, 1.4 in and 2 apart, so they move
        // outwards as the hall widens. The blades turn 0.05 above the rim of their housing, which
        // ends at high + 0.75.
        for (int i = 0; i < s.Count(1, 3); i++)
            s.Put(new Shape().Lathe(0, 0, 0, 9, Paint.Stone, (0.8f, 0), (0.8f, 0.4f), (0, 0.36f)), -0.3f - wide / 2 + 1.4f + i * 2, -4.4f, y: high + 0.35f)
            .Turn("fan", Fan, -0.3f - wide / 2 + 1.4f + i * 2, high + 0.8f, -4.4f, new(0, 200, 0));
        s.Put(Snowflake(), -0.3f + wide * 0.22f, -3, 0, s.Grow(0.9f, 1.3f), high + 0.3f);
        if (s.Has(3)) s.Silo(6.2f, 1.6f, 0.75f, s.Grow(2, 3.4f), Paint.White);
        if (s.Has(4)) s.Hall(-0.3f, -4.6f, wide * 0.55f, high + 1.9f, 2.2f, Roof.Flat, windows: false);
        return s.Wares("Fish", -5.8f, 2, s.Count(1, 3), 1.3f).Trim();
    }

    /// <summary>A long shed of corrugated iron with a gantry that runs over containers.</summary>
    public static Site Industrial(int level)
    {
        var s = new Site(new(Paint.Orange, 0x6A86B4, Paint.Dark), level, Levels).Paved(0xB4C0CE);
        float wide = s.Grow(7, 10.4f), high = s.Grow(3, 3.8f);
        s.Hall(-0.8f, -4, wide, high, 4.2f, Roof.Gable, rise: 0.25f).Doors(-0.8f, -1.88f, wide, s.Count(2, 4), Paint.Orange);
        uint[] colours = [Paint.Red, Paint.Teal, Paint.Yellow, Paint.Blue, Paint.White, Paint.Green];
        // Four containers fill a layer, two along x and two along z, and i / 4 lifts the next
        // layer by 1.02. Number 5 thus lies at x = 4.8, z = 0.4 in the second layer. As 5 and 6
        // share no divisor, i * 5 % 6 runs through all six colours before one comes again.
        for (int i = 0; i < s.Count(3, 9); i++)
            s.Put(Container(colours[i * 5 % 6]), 2.3f + i % 2 * 2.5f, 0.4f + i / 2 % 2 * 1.2f, 0, 0.85f, Site.Floor + i / 4 * 1.02f);
        // The gantry sways along x only, because its legs stand at z = -0.5 and 2.5, on either
        // side of the containers.
        if (s.Has(2)) s.Sway("gantry", Gantry, 3.6f, Site.Floor, 1, new(1.4f, 0, 0), period: 15);
        if (s.Has(3)) s.Silo(-6.1f, 0.2f, 0.85f, s.Grow(2.4f, 4), Paint.Stone);
        return s.Barrels(-5.6f, 1.8f, s.Count(3, 6), Paint.Blue, Paint.White).Trim();
    }

    /// <summary>Half store, half shop: awnings, parcels and a giant box on the roof.</summary>
    public static Site Retail(int level)
    {
        var s = new Site(new(Paint.Red, Paint.Cream, 0xB03A2E), level, Levels).Paved();
        float wide = s.Grow(7, 10.4f), high = s.Grow(2.8f, 4.6f);
        // Doors and awning share the front: the doors take from -0.475 to 0.075 of the width, the
        // awning from 0.09 to 0.45, both measured from the middle of the hall. Widening one share
        // makes them overlap.
        s.Hall(-0.3f, -3.6f, wide, high, 4.6f, Roof.Flat, floors: s.Count(1, 2), crown: false).Doors(-0.3f - wide * 0.2f, -1.28f, wide * 0.55f, s.Count(1, 3), Paint.Teal)
            .Awning(-0.3f + wide * 0.27f, 2.2f, -1.28f, wide * 0.36f, Paint.Red);
        s.Put(Parcel(0xE8B878, Paint.Red), 0.6f, -3.8f, 0.3f, s.Grow(1.1f, 1.6f), high + 0.3f);
        for (int i = 0; i < s.Count(2, 6); i++)
            s.Put(Parcel(i % 2 == 0 ? 0xE8B878u : 0x8FD0F5u, i % 3 == 0 ? Paint.Purple : Paint.Yellow), -5.6f + i % 3 * 1.3f, 1.2f + i / 3 * 1.3f, i * 0.4f, 0.6f, Site.Floor);
        if (s.Has(3)) s.Hall(5.2f, 0.8f, 2.4f, 2, 2.4f, Roof.Hip, top: Paint.Teal, rise: 0.5f);
        return s.Trim();
    }

    /// <summary>Where friends meet: a club house that becomes a tower with a turning globe.</summary>
    public static Site AllianceOffice(int level)
    {
        var s = new Site(new(Paint.Teal, Paint.White, 0x1F7A6C), level, Levels).Paved();
        s.Hall(-0.4f, -3.4f, s.Grow(6, 8.6f), 2.6f, 4.4f, Roof.Flat).Door(-0.4f, -1.18f).Awning(-0.4f, 2.2f, -1.18f, 2.8f, Paint.Teal);
        // Gives 0, 1, 2, 4 and 5 storeys. The first level has no tower, so the test below keeps a
        // block without height from being made.
        int storeys = s.Count(0, 5);
        if (storeys > 0)
            s.Put(Halls.Make(Roof.Flat, 4.2f, storeys * 1.35f, 3.4f, 0xBFE9F5, Paint.Teal)
                .Windows(4.2f, 3.4f, 0.1f, storeys * 1.35f - 0.15f, storeys, 1.1f), -0.4f, -3.5f, y: 2.9f);
        // The top of the tower, or of the club house if there is none: 3.3 at level 1 and 10.05 at
        // level 5. The pole ends at roof + 0.7, just inside the globe, whose lowest point is at
        // roof + 0.55.
        float roof = 3.3f + storeys * 1.35f;
        s.Box(-0.4f, roof, -3.5f, 0.3f, 0.7f, 0.3f, Paint.Slate, 0).Turn("globe", Globe, -0.4f, roof + 1.5f, -3.5f, new(0, 25, 0));
        uint[] flags = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Pink, Paint.Green, Paint.Purple];
        // The extra 1.2 after the third flag leaves the way to the door open: -5.6, -3.6, -1.6,
        // then 1.6, 3.6 and 5.6. More than six flags would run past the colours.
        for (int i = 0; i < s.Count(2, 6); i++) s.Flag(-5.6f + i * 2 + (i > 2 ? 1.2f : 0), 1.7f, 3.4f, flags[i]);
        return s.Trim();
    }

    /// <summary>Rolling doors in a row, each under a small roof.</summary>
    private static Site Doors(this Site s, float x, float z, float wide, int count, uint colour)
    {
        // Each door gets an equal share of the width and sits in its middle. In a narrow share the
        // door shrinks to leave 0.6 free and its roof to leave 0.3: a share of 2.45 gives 1.85 and
        // 2.15. Shares must stay wider than 0.6.
        float step = wide / count;
        for (int i = 0; i < count; i++) s.Gate(x - wide / 2 + (i + 0.5f) * step, z, MathF.Min(1.9f, step - 0.6f), 1.9f, colour)
            .Box(x - wide / 2 + (i + 0.5f) * step, 2.3f, z + 0.4f, MathF.Min(2.4f, step - 0.3f), 0.14f, 0.9f, Paint.Yellow, 0);
        return s;
    }

    private static Shape Snowflake()
    {
        // it leans back, so that it can be read from above
        var m = new Shape().Rod(new(0, 0, -0.12f), new(0, 0, 0.1f), 1.75f, Paint.Blue, 12, 0x2F7FE0);
        // One arm is drawn upwards from the hub and repeated every 60 degrees. It reaches out to z
        // = 0.22, in front of the disc that ends at 0.1.
        for (int i = 0; i < 6; i++)
            m.Add(new Shape().Box(0, 0, 0.14f, 0.26f, 1.4f, 0.16f, Paint.White, 0)
                    .Extrude(Of(-0.6f, 1.1f, -0.42f, 1.22f, 0, 0.85f, 0.42f, 1.22f, 0.6f, 1.1f, 0, 0.58f), 0.1f, 0.22f, Paint.White), Matrix4x4.CreateRotationZ(i * MathF.PI / 3));
        // Tilt first, then lift: the other way round, the lift would be tilted too and push the
        // sign off its place. Leaning by 0.75 radians, the disc reaches about 1.28 down from its
        // middle, so a lift of 1.2 lets its edge just touch the roof.
        return new Shape().Add(m, Matrix4x4.CreateRotationX(-0.75f) * Matrix4x4.CreateTranslation(0, 1.2f, 0));
    }

    private static Shape Fan()
    {
        var m = new Shape().Lathe(0, 0, 0, 6, Paint.Slate, (0.16f, 0), (0.16f, 0.14f), (0, 0.14f));
        for (int i = 0; i < 3; i++) m.Add(new Shape().Box(0.4f, 0, 0, 0.65f, 0.08f, 0.28f, Paint.Blue, 0), 0, 0, 0, i * MathF.Tau / 3);
        return m;
    }

    private static Shape Gantry()
    {
        var m = new Shape();
        foreach (var z in (ReadOnlySpan<float>)[-1.5f, 1.5f])
            m.Box(0, 0, z, 0.35f, 4.2f, 0.3f, Paint.Yellow, 0.04f).Box(0, 0, z, 1.1f, 0.3f, 0.45f, Paint.Dark, 0);
        return m.Box(0, 4.1f, 0, 0.6f, 0.45f, 3.6f, Paint.Yellow, 0.06f).Box(0, 3.6f, 0.2f, 0.75f, 0.5f, 0.75f, Paint.Red, 0.05f).Box(0, 2.6f, 0.2f, 0.06f, 1, 0.06f, Paint.Dark, 0);
    }

    /// <summary>
    /// Harbour.Container draws into a shape it is given; this wraps it in a new one, so that Put
    /// can scale and place it.
    /// </summary>
    public static Shape Container(uint colour)
    {
        var m = new Shape();
        Harbour.Container(m, 0, 0, 0, colour);
        return m;
    }

    /// <summary>
    /// The ribbons are a little larger than the box, 0.02 at the sides and 0.03 on top. With equal
    /// sizes their faces would lie in the same plane and flicker.
    /// </summary>
    private static Shape Parcel(uint card, uint ribbon) => new Shape().Box(0, 0, 0, 1.8f, 1.6f, 1.8f, card, 0.08f).Box(0, 0, 0, 0.34f, 1.63f, 1.84f, ribbon, 0)
        .Box(0, 0, 0, 1.84f, 1.63f, 0.34f, ribbon, 0);

    private static Shape Globe()
    {
        var m = new Shape().Ball(0, 0, 0, 0.95f, 0x4FB4EE, 10);
        // Each patch of land is a flat cap drawn upright. The first turn tips its axis to (0, sin
        // up, cos up), the shift moves it 0.88 along that same direction, and the last turn
        // carries it round the globe. Both must use the same angle, or the cap would stand askew
        // on the ball.
        foreach (var (turn, up, size) in (ReadOnlySpan<(float, float, float)>)[(0f, 0.3f, 0.75f), (2.1f, -0.1f, 0.85f), (4.2f, 0.25f, 0.65f)])
            m.Add(new Shape()
                    .Lathe(0, 0, 0, 6, Paint.Green, (size * 0.62f, -0.14f), (size * 0.4f, 0.1f), (0, 0.13f)), Matrix4x4.CreateRotationX(MathF.PI / 2 - up) * Matrix4x4.CreateTranslation(0, MathF.Sin(up) * 0.88f, MathF.Cos(up) * 0.88f) * Matrix4x4.CreateRotationY(turn));
        return m;
    }
}
