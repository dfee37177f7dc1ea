using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Places that make, store or sell something.</summary>
public static class Industry
{
    public static Shape Factory()
    {
        var m = new Shape();
        m.Raise(Chamfer(Rect(-9, -6, 9, 6), 0.8f), 0, 0.25f, Paint.Stone, 0.1f);
        // saw-tooth hall: one side view, four times
        for (int i = 0; i < 4; i++)
        {
            float x = -8 + i * 3;
            m.Extrude(Of(x, 0.2f, x + 3, 0.2f, x + 3, 3.7f, x, 5.4f), -4.4f, 3.2f, Paint.Brick, 0.1f);
            m.Extrude(Of(x + 0.12f, 5.36f, x + 3.05f, 3.72f, x + 3.05f, 3.95f, x + 0.12f, 5.62f), -4.5f, 3.3f, Paint.Cream, 0.06f);
            m.Glowing(0.85f, g => g.Box(x + 0.02f, 4.0f, -0.6f, 0.1f, 1.1f, 6.4f, Paint.Glass, 0.02f));
        }
        m.Panes(-7.6f, 3.6f, 1.6f, 2.9f, 3.2f, 6, 1, Paint.Glass, 0.28f);
        m.Box(6, 0.2f, -0.6f, 4, 6.2f, 6.6f, Paint.Cream, 0.14f).Box(6, 6.3f, -0.6f, 4.3f, 0.35f, 6.9f, Paint.Red, 0.1f);
        m.Panes(4.5f, 7.5f, 2.8f, 5.9f, 2.7f, 3, 2, Paint.Glass, 0.3f);
        m.Box(6, 0.2f, 2.72f, 1.8f, 2.1f, 0.16f, Paint.Navy, 0.05f);
        foreach (var (x, h) in (ReadOnlySpan<(float, float)>)[(-6.6f, 10.4f), (-3.6f, 9.2f)])
        {
            m.Lathe(x, 0.2f, -3.2f, 10, Paint.Cream, (0.95f, 0), (0.68f, h), (0.8f, h), (0.8f, h + 0.4f), (0.5f, h + 0.4f), (0.5f, h - 0.2f), (0, h - 0.2f));
            m.Lathe(x, 0.2f, -3.2f, 10, Paint.Red, (0.76f, h - 2.3f), (0.73f, h - 1.2f));
        }
        m.Lathe(3.4f, 0.2f, 4.5f, 12, Paint.Steel, (1.1f, 0), (1.1f, 2.6f), (0.6f, 3.2f), (0, 3.3f))
            .Lathe(0.8f, 0.2f, 4.6f, 12, Paint.Teal, (1f, 0), (1f, 2.1f), (0.6f, 2.6f), (0, 2.7f));
        m.Rod(new(3.4f, 2.4f, 4.5f), new(6, 2.9f, 2.4f), 0.16f, Paint.Orange, 6);
        foreach (var z in (ReadOnlySpan<float>)[4.2f, 5f]) m.Box(-4, 0.25f, z, 1.1f, 0.9f, 0.7f, z > 4.5f ? Paint.Yellow : Paint.Blue, 0.06f);
        return m;
    }

    public static Shape Farm()
    {
        var m = new Shape();
        m.Raise(Chamfer(Rect(-9, -6, 9, 6), 1f), 0, 0.2f, Paint.Grass, 0.1f);
        // barn: gable seen from +X, so the profile is turned a quarter
        var barn = new Shape();
        barn.Extrude(Of(-2.6f, 0, 2.6f, 0, 2.6f, 2.6f, 1.7f, 4.1f, 0, 5, -1.7f, 4.1f, -2.6f, 2.6f), -3.6f, 3.6f, Paint.Red, 0.08f);
        barn.Extrude(Of(-2.95f, 2.35f, -1.85f, 4.28f, 0, 5.3f, 1.85f, 4.28f, 2.95f, 2.35f, 2.75f, 2.25f, 1.7f, 4.08f, 0, 4.98f, -1.7f, 4.08f, -2.75f, 2.25f), -3.9f, 3.9f, Paint.White, 0.05f);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
        {
            barn.Box(0, 0, s * 3.62f, 2.4f, 2.3f, 0.1f, Paint.White, 0.02f).Box(0, 0.12f, s * 3.66f, 2.1f, 2.05f, 0.1f, 0xC93E2E, 0.02f);
            barn.Glowing(0.8f, g => g.Box(0, 3.1f, s * 3.62f, 0.9f, 0.9f, 0.1f, Paint.Straw, 0.03f));
        }
        m.Add(barn, -2.4f, 0.2f, -1.8f, MathF.PI / 2);
        m.Lathe(3.2f, 0.2f, -3.4f, 12, Paint.Stone, (1.3f, 0), (1.3f, 5.2f))
            .Lathe(3.2f, 5.4f, -3.4f, 12, Paint.Blue, (1.42f, 0), (1.05f, 0.75f), (0.4f, 1.15f), (0, 1.2f));
        foreach (var y in (ReadOnlySpan<float>)[1.5f, 3f, 4.5f]) m.Lathe(3.2f, y, -3.4f, 12, Paint.Steel, (1.33f, 0), (1.33f, 0.18f));
        for (int i = 0; i < 6; i++)
        {
            uint green = i % 2 == 0 ? Paint.Leaf : 0x6CBF3Fu;
            m.Box(3.6f, 0.14f, 0.9f + i * 0.85f, 9.2f, 0.26f, 0.5f, Paint.Soil, 0.1f);
            if (Shape.Far) m.Box(3.6f, 0.4f, 0.9f + i * 0.85f, 8.8f, 0.3f, 0.4f, green, 0);
            else for (int k = 0; k < 9; k++) m.Lathe(-0.5f + k * 1.02f, 0.35f, 0.9f + i * 0.85f, 4, green, (0.1f, 0), (0.34f, 0.25f), (0, 0.62f));
        }
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-6.6f, 3.4f), (-5.2f, 4f), (-6.1f, 4.6f)])
            m.Rod(new(x - 0.5f, 0.75f, z), new(x + 0.5f, 0.75f, z), 0.55f, Paint.Straw, 10, 0xE0AE45);
        return m;
    }

    public static Shape FuelStation()
    {
        var m = new Shape();
        m.Raise(Chamfer(Rect(-7.5f, -5.5f, 7.5f, 5.5f), 0.8f), 0, 0.2f, Paint.Kerb, 0.08f);
        m.Raise(Chamfer(Rect(-7, -1.2f, 7, 5f), 0.5f), 0.2f, 0.24f, Paint.Asphalt);
        m.Box(1.6f, 0.2f, -3.4f, 9, 3, 3.2f, Paint.White, 0.12f).Box(1.6f, 3.1f, -3.4f, 9.3f, 0.5f, 3.5f, Paint.Orange, 0.1f);
        m.Glowing(0.85f, g => g.Box(-0.2f, 0.55f, -1.78f, 4.6f, 2f, 0.1f, Paint.Glass, 0.03f));
        m.Box(3.9f, 0.2f, -1.76f, 1.3f, 2.3f, 0.12f, Paint.Navy, 0.03f);
        foreach (var x in (ReadOnlySpan<float>)[-3, 3])
        {
            m.Box(x, 0.2f, 1.9f, 1f, 0.2f, 3.4f, Paint.Stone, 0.06f).Box(x, 0.3f, 1.9f, 0.4f, 4.2f, 0.4f, Paint.White, 0.05f);
            foreach (var z in (ReadOnlySpan<float>)[0.8f, 3f])
            {
                m.Box(x, 0.35f, z, 0.7f, 1.5f, 0.55f, Paint.Red, 0.08f).Box(x, 1.85f, z, 0.74f, 0.3f, 0.6f, Paint.White, 0.05f);
                m.Glowing(0.9f, g => g.Box(x, 1.15f, z, 0.74f, 0.42f, 0.4f, 0xD9F3FF, 0.02f));
            }
        }
        m.Box(0, 4.4f, 1.9f, 10.4f, 0.75f, 5.2f, Paint.Orange, 0.16f).Box(0, 4.62f, 1.9f, 10.46f, 0.26f, 5.26f, Paint.White, 0.02f)
            .Box(0, 5.1f, 1.9f, 9.6f, 0.12f, 4.4f, Paint.Cream, 0.05f);
        m.Box(-6.6f, 0.2f, -3.4f, 0.35f, 5.2f, 0.35f, Paint.Slate, 0.05f);
        m.Glowing(0.95f, g => g.Box(-6.6f, 3.9f, -3.4f, 0.45f, 2.4f, 2f, Paint.Yellow, 0.1f));
        m.Box(-6.6f, 4.8f, -3.4f, 0.52f, 0.9f, 1.3f, Paint.Red, 0.05f);
        return m;
    }

    public static Shape Warehouse()
    {
        var m = new Shape();
        m.Raise(Chamfer(Rect(-8.5f, -6, 8.5f, 6), 0.8f), 0, 0.2f, Paint.Kerb, 0.08f);
        var hall = new Shape();
        hall.Extrude(Of(-4.2f, 0, 4.2f, 0, 4.2f, 3.6f, 0, 5.1f, -4.2f, 3.6f), -7.2f, 7.2f, Paint.Blue, 0.1f);
        hall.Extrude(Of(-4.5f, 3.5f, 0, 5.1f, 4.5f, 3.5f, 4.5f, 3.75f, 0, 5.42f, -4.5f, 3.75f), -7.5f, 7.5f, Paint.White, 0.06f);
        m.Add(hall, 0, 0.2f, -1.2f, MathF.PI / 2);
        for (int i = 0; i < 4; i++)
        {
            float x = -5.2f + i * 3.5f;
            m.Box(x, 0.2f, 3.05f, 2.6f, 2.7f, 0.12f, Paint.White, 0.03f);
            for (int k = 0; k < 4; k++) m.Box(x, 0.32f + k * 0.6f, 3.1f, 2.3f, 0.52f, 0.12f, i == 2 ? Paint.Orange : Paint.Steel, 0.04f);
            m.Box(x, 2.95f, 3.5f, 3f, 0.16f, 0.9f, Paint.Yellow, 0.04f);
        }
        Crates(m, -6.5f, 4.8f);
        return m;
    }

    public static Shape WindMast()
    {
        var m = new Shape().Lathe(0, 0, 0, 9, Paint.Stone, (1.1f, 0), (1.1f, 0.25f), (0, 0.25f)).Lathe(0, 0.2f, 0, 8, Paint.White, (0.42f, 0), (0.22f, 10.4f));
        return m.Box(0, 10.4f, 0, 0.8f, 0.8f, 1.5f, Paint.White, 0.15f).Lathe(0, 1.2f, 0, 8, Paint.Red, (0.41f, 0), (0.39f, 0.8f));
    }

    /// <summary>Turns around its Z axis; the hub is the origin.</summary>
    public static Shape WindRotor()
    {
        var m = new Shape().Rod(new(0, 0, 0.7f), new(0, 0, 1.2f), 0.32f, Paint.Red, 8);
        for (int i = 0; i < 3; i++)
            m.Add(new Shape().Extrude(Of(-0.18f, 0.2f, 0.3f, 0.9f, 0.12f, 5.2f, -0.06f, 5.2f), 0.85f, 1f, Paint.White, 0, Paint.White), Matrix4x4.CreateRotationZ(i * MathF.Tau / 3));
        return m;
    }

    private static void Crates(Shape m, float x, float z)
    {
        m.Box(x, 0.2f, z, 1.2f, 1, 1, Paint.Wood, 0.06f).Box(x + 1.4f, 0.2f, z, 1.1f, 0.9f, 1, 0xD29A5E, 0.06f).Box(x + 0.6f, 1.2f, z, 1.1f, 0.9f, 0.9f, 0xC98A52, 0.06f);
    }
}
