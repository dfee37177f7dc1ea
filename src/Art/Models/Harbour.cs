using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Ships, boats and what stands at the water.</summary>
public static class Harbour
{
    public static Shape CargoShip(int seed = 3)
    {
        var m = new Shape();
        // hull: three ground plans on top of each other, wider towards the deck
        List<Vector2> Hull(float g) =>
            Of(-12 - g * 0.4f, -2.2f - g, 6.5f, -2.4f - g, 10 + g, -1.2f - g * 0.4f, 11.8f + g * 2, 0, 10 + g, 1.2f + g * 0.4f, 6.5f, 2.4f + g, -12 - g * 0.4f, 2.2f + g);
        m.Loft(Hull(-0.35f), 0, Hull(0), 0.9f, Paint.Red);
        m.Loft(Hull(0), 0.9f, Hull(0.25f), 2.1f, Paint.Navy);
        m.Loft(Hull(0.25f), 2.1f, Hull(0.3f), 2.4f, Paint.White);
        m.Raise(Hull(0.2f), 2.2f, 2.3f, Paint.Cream);
        m.Raise(Chamfer(Of(8.2f, -1.5f, 11.4f, 0, 8.2f, 1.5f), 0.2f), 2.2f, 3f, Paint.White, 0.06f);
        m.Box(-9.8f, 2.3f, 0, 3.2f, 3.2f, 4.2f, Paint.White, 0.12f).Box(-9.6f, 5.5f, 0, 3f, 1.4f, 5.2f, Paint.White, 0.12f)
            .Box(-9.6f, 6.85f, 0, 3.3f, 0.25f, 5.4f, Paint.Orange, 0.08f);
        m.Glowing(0.9f, g => g.Box(-8.12f, 5.9f, 0, 0.1f, 0.65f, 4.6f, Paint.GlassDark, 0.03f));
        m.Panes(-11.1f, -8.6f, 3, 5.2f, 2.1f, 3, 2, Paint.Glass, 0.35f);
        m.Lathe(-10.6f, 7, 0, 10, Paint.Orange, (0.8f, 0), (0.65f, 1.8f), (0.4f, 1.8f), (0, 1.6f)).Lathe(-10.6f, 7.7f, 0, 10, Paint.White, (0.76f, 0), (0.72f, 0.5f));
        var r = new Random(seed);
        uint[] c = [Paint.Red, Paint.Blue, Paint.Yellow, Paint.Green, Paint.Orange, Paint.Teal, Paint.White, Paint.Purple];
        for (int i = 0; i < 5; i++)
            for (int k = 0; k < 3; k++)
                for (int h = 0, top = 1 + r.Next(1, 3); h < top; h++)
                    Container(m, -6.2f + i * 3.05f, 2.3f + h * 1.22f, (k - 1) * 1.42f, c[r.Next(c.Length)]);
        return m;
    }

    public static void Container(Shape m, float x, float y, float z, uint colour)
    {
        m.Box(x, y, z, 2.85f, 1.18f, 1.3f, colour, 0.05f);
        if (Shape.Close) for (int i = 0; i < 5; i++) m.Box(x - 1.1f + i * 0.55f, y + 0.14f, z, 0.16f, 0.9f, 1.36f, Paint.Lighter(colour, 0.12f), 0);
    }

    public static Shape Crane(uint colour = Paint.Orange)
    {
        var m = new Shape();
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, 2.4f])
        {
            foreach (var z in (ReadOnlySpan<float>)[-2.6f, 2.6f])
                m.Box(x, 0.5f, z, 0.5f, 8.6f, 0.5f, colour, 0.06f).Box(x, 0, z, 1.5f, 0.6f, 0.7f, Paint.Dark, 0.1f);
            m.Box(x, 3.4f, 0, 0.4f, 0.45f, 5.2f, colour, 0.05f).Box(x, 8.6f, 0, 0.55f, 0.6f, 5.7f, colour, 0.06f);
            m.Rod(new(x, 3.8f, -2.5f), new(x, 8.6f, 2.5f), 0.11f, Paint.White, 6).Rod(new(x, 3.8f, 2.5f), new(x, 8.6f, -2.5f), 0.11f, Paint.White, 6);
        }
        m.Box(0, 9.1f, 1.6f, 1.4f, 0.7f, 17f, colour, 0.08f).Box(0, 9.3f, 1.6f, 1.46f, 0.26f, 16.6f, Paint.White, 0.02f);
        m.Box(0, 9.1f, -4.4f, 2.6f, 1.8f, 2.6f, Paint.White, 0.12f).Box(0, 10.85f, -4.4f, 2.8f, 0.2f, 2.8f, colour, 0.05f);
        m.Rod(new(0, 9.6f, 0), new(0, 13, 0), 0.2f, colour, 6).Rod(new(0, 13, 0), new(0, 9.8f, 9.6f), 0.07f, Paint.Slate, 5)
            .Rod(new(0, 13, 0), new(0, 9.8f, -5.6f), 0.07f, Paint.Slate, 5);
        return m;
    }

    public static Shape Lighthouse()
    {
        var m = new Shape();
        m.Lathe(0, -1.5f, 0, 9, Paint.Stone, (3.2f, 0), (2.6f, 1.6f), (0, 1.7f));
        for (int i = 0; i < 4; i++) m.Lathe(0, 0.1f + i * 1.7f, 0, 10, i % 2 == 0 ? Paint.White : Paint.Red, (1.25f - i * 0.14f, 0), (1.11f - i * 0.14f, 1.7f));
        m.Lathe(0, 6.9f, 0, 10, Paint.Dark, (0.7f, 0), (1.15f, 0.12f), (1.15f, 0.3f), (0, 0.3f));
        m.Glowing(1, g => g.Lathe(0, 7.2f, 0, 8, Paint.Yellow, (0.62f, 0), (0.62f, 1)));
        return m.Lathe(0, 8.2f, 0, 10, Paint.Red, (0.86f, 0), (0.5f, 0.5f), (0, 0.95f));
    }

    /// <summary>The lens that turns in its lantern.</summary>
    public static Shape LighthouseLens() => new Shape().Glowing(1, g => g.Box(0, -0.3f, 0, 1.5f, 0.6f, 0.5f, Paint.Beacon, 0));

    public static Shape Sailboat()
    {
        var m = new Shape();
        m.Loft(Of(-2, -0.5f, 1, -0.6f, 2.3f, 0, 1, 0.6f, -2, 0.5f), 0, Of(-2.3f, -0.8f, 1.1f, -0.9f, 2.8f, 0, 1.1f, 0.9f, -2.3f, 0.8f), 0.8f, Paint.Orange);
        m.Raise(Of(-2.3f, -0.8f, 1.1f, -0.9f, 2.8f, 0, 1.1f, 0.9f, -2.3f, 0.8f), 0.7f, 0.8f, Paint.Cream)
            .Rod(new(0.3f, 0.8f, 0), new(0.3f, 5.2f, 0), 0.08f, Paint.Wood, 5);
        return m.Extrude(Of(0.15f, 1.2f, 0.15f, 5, -2.2f, 1.2f), -0.04f, 0.04f, Paint.White).Extrude(Of(0.5f, 1.3f, 2.4f, 1.3f, 0.5f, 4.3f), -0.04f, 0.04f, 0xFFD9CF);
    }
}
