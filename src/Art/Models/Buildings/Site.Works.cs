/*
 * Adds goods, loads, machines and conveyors to a site. Giant and Wares get their goods from
 * Fitted, which scales a model to a wanted size and stands it on the origin; most of the rest is
 * put together from boxes, rods and lathed pieces in the shared shape _m. Cart, Tractor and Digger
 * touch no site and only return a shape for a caller to place. Digging uses both ways: the tracks
 * become part of _m, and the upper body becomes a moving part. Under Shape.Far small things are
 * left out or simplified.
 */
using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

// Wares, machines and what carries them about.
public sealed partial class Site
{
    /// <summary>A good as large as a house: who sees it knows what is made here.</summary>
    /// <param name="size">Metres of its longest side, more or less.</param>
    public Site Giant(string good, float x, float y, float z, float size, float turn = 0)
    {
        // The limit is tested on the size as given, before the enlargement by 1.15, so 1.8 itself
        // is still left out from afar.
        if (!Shape.Far || size > 1.8f) _m.Add(Fitted(good, size * 1.15f), x, y, z, turn);
        return this;
    }

    /// <summary>A lorry's load, as it lay on its bed.</summary>
    public Site Stack(Func<float, Shape> load, float x, float z, float long_, float turn = 0, float scale = 1, float y = Floor) =>
        Put(Shape.Far ? new Shape().Box(0, 0, 0, long_, 1.4f, 1.9f, load == Loads.Steel ? Paint.Steel : load == Loads.Logs ? 0x9A623Au : 0xE0A868u, 0) : load(long_), x, z, turn, scale, y);

    /// <summary>Some pieces of a good, ready to be fetched.</summary>
    public Site Wares(string good, float x, float z, int count, float size = 1.1f, float turn = 0)
    {
        if (Shape.Far && size < 1.8f) return this;
        // The good is fitted once and the same shape added count times. The pieces are set along x
        // whatever their turn, 1.1 sizes apart, which leaves a gap when they are not turned.
        var ware = Fitted(good, size);
        for (int i = 0; i < count; i++) _m.Add(ware, x + i * size * 1.1f, Floor, z, turn);
        return this;
    }

    public Site Crates(float x, float z, int count, uint colour = 0xD29A5E, float size = 0.8f)
    {
        for (int i = 0; i < count; i++)
        {
            // The third crate goes on top, half a size along so that it rests on the first two,
            // and later ones carry on the bottom row: numbers 0 to 4 get columns 0, 1, 0, 2, 3.
            var (column, up) = i < 2 ? (i, 0) : i == 2 ? (0, 1) : (i - 1, 0);
            _m.Box(x + column * size * 1.12f + up * size * 0.5f, Floor + up * size, z, size, size, size, i % 2 == 0 ? colour : Paint.Lighter(colour, 0.18f), 0.05f);
        }
        return this;
    }

    public Site Barrels(float x, float z, int count, uint colour, uint hoop = Paint.Dark)
    {
        if (Shape.Far) return this;
        // Barrels fill rows of three along x, and further rows follow towards +z. The spacing of
        // 0.78 just clears the hoops, which are 0.74 across.
        for (int i = 0; i < count; i++) _m.Lathe(x + i % 3 * 0.78f, Floor, z + i / 3 * 0.78f, 8, colour, (0.28f, 0), (0.36f, 0.4f), (0.28f, 0.85f), (0, 0.85f))
            .Lathe(x + i % 3 * 0.78f, Floor + 0.36f, z + i / 3 * 0.78f, 8, hoop, (0.37f, 0), (0.37f, 0.12f));
        return this;
    }

    /// <summary>A belt on legs that climbs from one place to another.</summary>
    public Site Belt(Vector3 from, Vector3 to, uint colour, uint load)
    {
        var way = to - from;
        // The belt is built along +X with its climb in y and then turned as a whole, so only its
        // length on the ground counts here. The angle is negated because a positive turn about y
        // leads from +X towards -z.
        float flat = MathF.Sqrt(way.X * way.X + way.Z * way.Z), turn = -MathF.Atan2(way.Z, way.X);
        var belt = new Shape().Extrude(Of(0, 0, flat, way.Y, flat, way.Y + 0.35f, 0, 0.35f), -0.42f, 0.42f, colour, 0)
            .Extrude(Of(0, 0.34f, flat, way.Y + 0.34f, flat, way.Y + 0.5f, 0, 0.5f), -0.26f, 0.26f, load, 0);
        // The legs stand at 35 and 75 percent of the way. The belt's origin is at from, so a leg
        // starts at Floor - from.Y and ends at the underside of the belt: with from.Y 1 and a
        // climb of 2, the first is 0.7 + 1 - 0.16 = 1.54 high. Both ends must lie above Floor.
        for (float x = flat * 0.35f; x < flat; x += flat * 0.4f)
            belt.Box(x, -from.Y + Floor, 0, 0.18f, way.Y * x / flat + from.Y - Floor, 0.6f, Paint.Slate, 0);
        _m.Add(belt, from.X, from.Y, from.Z, turn);
        return this;
    }

    public Site Pipe(uint colour, float r, params ReadOnlySpan<(float X, float Y, float Z)> line)
    {
        // A rod joins each point to the one before it, so fewer than two points draw nothing.
        // Heights are those of the site, not above Floor.
        for (int i = 1; i < line.Length; i++) _m.Rod(At(line[i - 1]), At(line[i]), r, colour, 6);
        return this;

        static Vector3 At((float X, float Y, float Z) p) => new(p.X, p.Y, p.Z);
    }

    /// <summary>Four legs that lean together, with crossing struts: head frames, derricks, water towers.</summary>
    public Site Frame(float x, float z, float foot, float head, float high, uint colour)
    {
        float f = foot / 2, h = head / 2;
        Span<Vector2> corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];
        for (int i = 0; i < 4; i++)
        {
            Vector2 a = corners[i], b = corners[(i + 1) % 4];
            _m.Rod(Low(a, 0), Low(a, 1), 0.14f, colour, 4);
            // A strut climbs a third of the height while crossing from one leg to the next, three
            // to a side. From afar only the four legs remain.
            for (int k = 0; k < 3 && !Shape.Far; k++) _m.Rod(Low(a, k / 3f), Low(b, (k + 1) / 3f), 0.07f, colour, 4);
        }
        return this;

        // Gives the point on a leg at a share of its height, where the half width goes evenly from
        // foot to head. A foot of 3 and a head of 1 give 1.5 at the ground, 1.17 a third of the
        // way up and 0.5 at the top.
        Vector3 Low(Vector2 c, float up) => new(x + c.X * (f + (h - f) * up), Floor + high * up, z + c.Y * (f + (h - f) * up));
    }

    /// <summary>Bulk in a small cart on rails.</summary>
    public static Shape Cart(uint load)
    {
        // The load is closed off at 0.88, just below the rim at 0.95, and the heap on it starts
        // slightly lower so that no gap shows.
        var cart = new Shape().Skin((Rect(-0.5f, -0.4f, 0.5f, 0.4f), 0.3f, Paint.Slate), (Rect(-0.7f, -0.5f, 0.7f, 0.5f), 0.95f, Paint.Slate))
            .Lid(Rect(-0.7f, -0.5f, 0.7f, 0.5f), 0.88f, load);
        cart.Lathe(0, 0.85f, 0, 6, load, (0.5f, 0), (0.35f, 0.28f), (0, 0.42f));
        foreach (var x in (ReadOnlySpan<float>)[-0.35f, 0.35f]) cart.Rod(new(x, 0.2f, -0.45f), new(x, 0.2f, 0.45f), 0.2f, Paint.Dark, 7);
        return cart;
    }

    public Site Rails(float x0, float x1, float z)
    {
        foreach (var s in (ReadOnlySpan<float>)[-0.32f, 0.32f]) _m.Box((x0 + x1) / 2, Floor, z + s, x1 - x0, 0.1f, 0.1f, Paint.Steel, 0);
        // The first sleeper lies 0.3 in from x0 and the next ones 0.8 apart, so x0 must be the
        // smaller end. Rails from 0 to 2 get three, at 0.3, 1.1 and 1.9.
        for (float x = x0 + 0.3f; x < x1; x += 0.8f) _m.Box(x, Floor, z, 0.22f, 0.05f, 1, Paint.Wood, 0);
        return this;
    }

    /// <summary>A small tractor, nose to +X.</summary>
    public static Shape Tractor(uint colour)
    {
        var m = new Shape().Box(0.35f, 0.45f, 0, 1.3f, 0.65f, 0.75f, colour, 0.08f).Box(-0.45f, 0.5f, 0, 0.85f, 1.25f, 0.95f, colour, 0.08f);
        m.Glowing(0.7f, g => g.Box(-0.45f, 1.05f, 0, 0.9f, 0.55f, 0.8f, Paint.Glass, 0)).Box(-0.45f, 1.75f, 0, 1.05f, 0.16f, 1.1f, Paint.White, 0.04f)
            .Box(0.65f, 1.1f, 0.2f, 0.12f, 0.6f, 0.12f, Paint.Dark, 0);
        // Each wheel's axle is as high as its radius, 0.55 behind and 0.32 in front, so both pairs
        // touch the ground at y 0.
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Rod(new(-0.5f, 0.55f, s * 0.45f), new(-0.5f, 0.55f, s * 0.78f), 0.55f, Paint.Dark, 10, Paint.Yellow)
            .Rod(new(0.75f, 0.32f, s * 0.4f), new(0.75f, 0.32f, s * 0.65f), 0.32f, Paint.Dark, 8, Paint.Yellow);
        return m;
    }

    /// <summary>The upper part of an excavator, which turns on its tracks; it reaches to +X.</summary>
    public static Shape Digger(uint colour)
    {
        // The origin is the axis on which the body swings, so the parts are placed around it. The
        // body starts at 0.7, clear of the tracks, which are 0.6 high.
        var m = new Shape().Box(-0.3f, 0.7f, 0, 1.7f, 0.95f, 1.3f, colour, 0.1f).Box(0.15f, 1.2f, 0.35f, 0.8f, 0.85f, 0.6f, Paint.White, 0.06f);
        m.Glowing(0.7f, g => g.Box(0.3f, 1.35f, 0.35f, 0.6f, 0.5f, 0.64f, Paint.Glass, 0));
        return m.Rod(new(0.5f, 1.2f, -0.2f), new(1.8f, 2.6f, -0.2f), 0.17f, colour, 5).Rod(new(1.8f, 2.6f, -0.2f), new(2.7f, 1.1f, -0.2f), 0.14f, colour, 5)
            .Box(2.75f, 0.55f, -0.2f, 0.7f, 0.65f, 0.8f, Paint.Dark, 0.08f);
    }

    /// <summary>An excavator at work.</summary>
    public Site Digging(float x, float z, uint colour, float heading = 0)
    {
        foreach (var s in (ReadOnlySpan<float>)[-0.55f, 0.55f]) _m.Box(x, Floor, z + s, 2, 0.6f, 0.45f, Paint.Dark, 0.1f);
        // Only the upper body moves, 55 degrees to either side of heading; the tracks keep to x.
        // The colour in the name keeps diggers of different colours apart.
        return Sway($"digger {colour:x}", () => Digger(colour), x, Floor, z, tilt: new(0, 55, 0), period: 9, heading: heading);
    }

    private static Shape Fitted(string good, float size)
    {
        // from the map nobody sees more of it than its outline
        var make = GoodsBook.All[good].Make;
        // The second argument shrinks as the good grows: three times Shape.Smallest up to a size
        // of 2.5, and half of that at 5.
        var thing = Shape.Close ? make() : Shape.Build(make, Shape.Smallest * 3 / MathF.Max(1, size / 2.5f));
        var (low, high) = thing.Bounds();
        var reach = high - low;
        float scale = size / MathF.Max(reach.X, MathF.Max(reach.Y, reach.Z));
        // The move comes before the scaling, so the middle of the base is on the origin and stays
        // there. The other way round, the offset would not be scaled and the good would stand off
        // its place. A model of 2 by 1 by 4 fitted to 2 is scaled by 0.5.
        return new Shape().Add(thing, Matrix4x4.CreateTranslation(-(low.X + high.X) / 2, -low.Y, -(low.Z + high.Z) / 2) * Matrix4x4.CreateScale(scale));
    }
}
