/*
 * Adds buildings to a site, and the doors, windows, chimneys, tanks and lamps that go with them.
 * Hall and Tank build a shape of their own around the origin and let Put turn and place it, while
 * the other public methods write straight into the shared shape _m at site coordinates. They
 * return the site, so calls can be chained. Order matters among halls, since the counter _halls
 * lets only the first one carry a crown. Gate, Door and Glass know nothing of the hall behind
 * them: the caller must give the z of its front wall.
 */
using Art.Modelling;

namespace Art.Models.Buildings;

// Houses, halls and what belongs to their walls and roofs.
public sealed partial class Site
{
    /// <summary>A building with windows all round and a plinth in the dark colour; its ridge runs along x.</summary>
    public Site Hall(
        float x, float z, float wide, float high, float deep, Roof roof, uint? wall = null, uint? top = null,
        float turn = 0, float rise = 0.36f, int floors = 1, bool windows = true, bool crown = true)
    {
        // The plinth is 0.14 wider and deeper than the walls, so it stands out by 0.07 on all
        // sides. Colours left out come from the site's Coat.
        var hall = Halls.Make(roof, wide, high, deep, wall ?? Coat.Light, top ?? Coat.Strong, rise).Box(0, 0, 0, wide + 0.14f, 0.45f, deep + 0.14f, Coat.Dark, 0);
        // Windows start at 0.9, or lower in a low hall: a height of 2 gives 0.6.
        if (windows) hall.Windows(wide, deep, MathF.Min(0.9f, high * 0.3f), high - 0.3f, floors);
        // The counter comes first in the condition so that it rises for any hall, even one that
        // may not have a crown. If the first hall is a shed or passes crown: false, no later hall
        // gets the crown instead. The height is that of the ridge: walls of 3.8 with a depth of 3
        // and a rise of 0.5 give 5.3.
        if (_halls++ == 0 && crown && roof is not (Roof.Saw or Roof.Shed))
            Crown(hall, roof == Roof.Flat ? high + 0.2f : high + deep * rise, top ?? Coat.Strong);
        return Put(hall, x, z, turn, 1, Floor);
    }

    /// <summary>The main building gets a little tower on its roof, and in the end a golden one.</summary>
    private void Crown(Shape hall, float y, uint top)
    {
        if (!Has(3)) return;
        float size = Grow(0.7f, 1);
        // The tower starts 0.4 below the ridge so that no gap shows where the roof slopes away.
        // The glass is slightly deeper than the tower and so shows at front and back only.
        hall.Box(0, y - 0.4f, 0, 1.5f * size, 1.3f * size + 0.4f, 1.3f * size, Coat.Light, 0.06f)
            .Glowing(0.8f, g => g.Box(0, y + 0.35f * size, 0, 1.1f * size, 0.6f * size, 1.36f * size, Paint.Glass, 0));
        hall.Lathe(0, y + 1.25f * size, 0, 4, IsBest ? Paint.Yellow : top, (1.25f * size, 0), (0, 1 * size));
    }

    /// <summary>A rolling door in the front wall at z.</summary>
    public Site Gate(float x, float z, float wide = 2, float high = 2, uint? colour = null)
    {
        _m.Box(x, Floor, z, wide + 0.35f, high + 0.2f, 0.16f, Paint.White, 0);
        int slats = Shape.Far ? 1 : 4;
        // The slats are 0.07 lower than their spacing, and the white frame shows through as lines.
        // A gate 2 high has four slats of 0.43, one every 0.5.
        for (int i = 0; i < slats; i++) _m.Box(x, Floor + 0.04f + i * high / slats, z + 0.04f, wide, high / slats - 0.07f, 0.18f, colour ?? Coat.Dark, 0);
        return this;
    }

    public Site Door(float x, float z, uint? colour = null)
    {
        _m.Box(x, Floor, z, 0.95f, 1.65f, 0.14f, Paint.White, 0).Box(x, Floor, z + 0.05f, 0.7f, 1.5f, 0.14f, colour ?? Coat.Dark, 0);
        return this;
    }

    /// <summary>A striped roof of cloth over shop windows.</summary>
    public Site Awning(float x, float y, float z, float wide, uint colour, uint other = Paint.White)
    {
        // Setting the lowest bit makes the number odd, so both ends get the main colour. A width
        // of 2.5 gives 4, which becomes 5 stripes of 0.5.
        int stripes = Shape.Far ? 1 : Math.Max(3, (int)(wide / 0.55f) | 1);
        for (int i = 0; i < stripes; i++)
        {
            float a = x - wide / 2 + i * wide / stripes, b = a + wide / stripes;
            uint c = i % 2 == 0 ? colour : other;
            _m.Quad(new(a, y - 0.5f, z + 1), new(b, y - 0.5f, z + 1), new(b, y, z), new(a, y, z), c)
                .Quad(new(a, y - 0.75f, z + 1), new(b, y - 0.75f, z + 1), new(b, y - 0.5f, z + 1), new(a, y - 0.5f, z + 1), Paint.Lighter(c, 0.15f));
        }
        return this;
    }

    /// <summary>A slim round chimney with a ring of another colour.</summary>
    public Site Chimney(float x, float z, float high, float r = 0.55f, uint colour = Paint.Cream, uint ring = Paint.Red, float smoke = 1.5f)
    {
        if (Shape.Far) _m.Lathe(x, Floor, z, 5, colour, (r * 1.35f, 0), (r, high + 0.3f), (0, high + 0.3f));
        else _m.Lathe(x, Floor, z, 9, colour, (r * 1.35f, 0), (r, high), (r * 1.18f, high), (r * 1.18f, high + 0.3f), (r * 0.75f, high + 0.3f), (r * 0.75f, high), (0, high));
        // The ring narrows with the shaft and stays a little outside it. It needs the same number
        // of sides, or the corners of the shaft would poke through its flat faces.
        _m.Lathe(x, Floor, z, Shape.Far ? 5 : 9, ring, (r * 1.17f, high * 0.7f), (r * 1.1f, high * 0.86f));
        return smoke > 0 ? Smoke(x, high + 0.5f, z, smoke) : this;
    }

    /// <summary>A square chimney of bricks on a roof.</summary>
    public Site Flue(float x, float y, float z, float high = 1.3f, uint colour = Paint.Brick, float smoke = 1)
    {
        _m.Box(x, y, z, 0.62f, high, 0.62f, colour, 0).Box(x, y + high, z, 0.82f, 0.2f, 0.82f, Paint.Stone, 0);
        // The smoke is a moving part and not a piece of _m; a size of zero or less leaves it out.
        // Here y is the height on the roof where the flue begins, not measured from Floor.
        return smoke > 0 ? Smoke(x, y + high + 0.2f, z, smoke) : this;
    }

    public Site Silo(float x, float z, float r, float high, uint? colour = null, uint? cap = null)
    {
        _m.Lathe(x, Floor, z, 10, colour ?? Paint.Stone, (r, 0), (r, high))
            .Lathe(x, Floor + high, z, 10, cap ?? Coat.Strong, (r * 1.1f, -0.1f), (r * 0.78f, r * 0.55f), (r * 0.3f, r * 0.85f), (0, r * 0.9f));
        // Hoops start at 1 and stop short of the cap: a silo 4 high has them at 1, 2.2 and 3.4.
        for (float y = 1; y < high - 0.4f && !Shape.Far; y += 1.2f) _m.Lathe(x, Floor + y, z, 10, Paint.Steel, (r * 1.04f, 0), (r * 1.04f, 0.16f));
        return this;
    }

    /// <summary>A tank that lies on two feet.</summary>
    public Site Tank(float x, float z, float long_, float r, uint colour, uint band, float turn = 0)
    {
        float l = long_ / 2;
        // The axis lies at r + 0.3, which keeps the belly 0.3 above the ground, and the feet rise
        // to r, well into the tank.
        var tank = new Shape().Rod(new(-l, r + 0.3f, 0), new(l, r + 0.3f, 0), r, colour, 10).Rod(new(-0.2f, r + 0.3f, 0), new(0.2f, r + 0.3f, 0), r * 1.04f, band, 10);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) tank.Box(s * l * 0.6f, 0, 0, 0.35f, r, r * 1.7f, Paint.Slate, 0);
        return Put(tank, x, z, turn, 1, Floor);
    }

    /// <summary>A ball on legs.</summary>
    public Site Sphere(float x, float z, float r, uint colour, uint band)
    {
        _m.Ball(x, Floor + r + 0.8f, z, r, colour, 10).Lathe(x, Floor + r + 0.68f, z, 10, band, (r * 1.03f, 0), (r * 1.03f, 0.24f));
        // The legs stand at 0.8 of the radius, where the underside of the ball is at 0.4 * r +
        // 0.8. Their height of r + 0.5 reaches it for a radius of 0.5 or more; a smaller ball
        // would float above them.
        for (int i = 0; i < 4; i++)
            _m.Box(x + MathF.Cos(i * MathF.PI / 2 + 0.8f) * r * 0.8f, Floor, z + MathF.Sin(i * MathF.PI / 2 + 0.8f) * r * 0.8f, 0.2f, r + 0.5f, 0.2f, Paint.Slate, 0);
        return this;
    }

    /// <summary>A lamp that shines at night.</summary>
    public Site Glow(float x, float y, float z, float r, uint colour)
    {
        _m.Glowing(1, g => g.Lathe(x, y, z, 7, colour, (0, 0), (r, r * 0.7f), (r * 0.75f, r * 1.6f), (0, r * 2)));
        return this;
    }

    /// <summary>One large window in the front wall at z.</summary>
    public Site Glass(float x, float z, float wide, float low, float high)
    {
        // Here low is a height in the site, not above Floor, and high is the height of the pane,
        // not of its upper edge. The pane sits 0.04 further forward, or the frame would hide it.
        _m.Box(x, low - 0.1f, z, wide + 0.22f, high + 0.2f, 0.1f, Paint.White, 0).Glowing(0.85f, g => g.Box(x, low, z + 0.04f, wide, high, 0.1f, Paint.Glass, 0));
        return this;
    }
}
