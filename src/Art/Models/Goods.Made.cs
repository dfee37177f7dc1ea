using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

// Things that factories make, from planks to airships.
public static partial class Goods
{
    public static Shape Flour()
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-1, 0, 1, 0, 1.12f, 0.5f, 1.05f, 2.1f, -1.05f, 2.1f, -1.12f, 0.5f), 0.12f), -0.6f, 0.6f, 0xFFF6E4, 0.16f).Box(0, 2.05f, 0, 1.9f, 0.4f, 0.7f, 0xE9C48A, 0.06f);
        // an ear of wheat on its front
        m.Box(0, 0.35f, 0.6f, 0.09f, 1.2f, 0.08f, 0xE0A030, 0);
        for (int i = 0; i < 3; i++)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Tube(0xF4B93A, 5, (0, 0.7f + i * 0.34f, 0.62f, 0.04f), (s * 0.24f, 0.95f + i * 0.34f, 0.66f, 0.14f), (s * 0.36f, 1.22f + i * 0.34f, 0.64f, 0.02f));
        return m.Lathe(1.2f, 0, 0.9f, 8, 0xFFFFFF, (0.75f, 0), (0.35f, 0.35f), (0, 0.5f));
    }

    public static Shape Planks()
    {
        var m = new Shape();
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 3; i++)
                m.Box(row % 2 * 0.12f - 0.06f + i % 2 * 0.08f, row * 0.36f, (i - 1) * 0.68f, 3.2f, 0.3f, 0.62f, (row + i) % 2 == 0 ? 0xF0BC7Cu : 0xDFA260u, 0.04f);
        foreach (var x in (ReadOnlySpan<float>)[-0.95f, 0.95f]) m.Box(x, -0.03f, 0, 0.2f, 1.5f, 2.14f, 0x2FB8A6, 0.02f);
        return m;
    }

    public static Shape Cloth()
    {
        var m = new Shape();
        Roll(m, -0.62f, 0.5f, 0xF585A8, 0xFFB8CE);
        Roll(m, 0.5f, 0.5f, 0x62BDFF, 0xA8DCFF);
        Roll(m, -0.06f, 1.42f, 0xFFCB3D, 0xFFE48A);
        // the end of one hangs down
        return m.Extrude(Of(-1.2f, 0.45f, -1.1f, 0.5f, -1.3f, 0.02f, -1.9f, 0.02f, -1.9f, 0.1f, -1.36f, 0.1f), -1.1f, 1.1f, 0xF585A8);
    }

    public static Shape Clothes()
    {
        // a shirt on its hanger
        var shirt = new Shape().Extrude(Of(-0.95f, 0, 0.95f, 0, 0.92f, 1.5f, 1.35f, 1.1f, 1.85f, 1.6f, 0.95f, 2.55f, 0.4f, 2.65f, 0, 2.35f, -0.4f, 2.65f, -0.95f, 2.55f, -1.85f, 1.6f, -1.35f, 1.1f, -0.92f, 1.5f), -0.2f, 0.2f, 0x9A6BE8, 0.09f);
        shirt.Box(0, 0.62f, 0, 1.88f, 0.34f, 0.44f, 0xFFF1D6, 0.02f).Extrude(Star(0, 1.6f, 0.42f, 0.19f), -0.26f, 0.26f, 0xFFCB3D, 0.02f);
        return shirt.Tube(0x9FB0C4, 5, (0, 2.3f, 0, 0.08f), (0, 2.95f, 0, 0.08f), (0.24f, 3.15f, 0, 0.08f), (0.05f, 3.4f, 0, 0.08f), (-0.2f, 3.25f, 0, 0.08f))
            .Rod(new(-0.75f, 2.55f, 0), new(0.75f, 2.55f, 0), 0.07f, 0xB97A48, 5);
    }

    public static Shape Bricks()
    {
        var m = new Shape();
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < (row == 3 ? 1 : 2); i++)
                foreach (var z in (ReadOnlySpan<float>)[-0.5f, 0.5f])
                {
                    if (row == 3 && z > 0) continue;
                    float x = (i - 0.5f) * 1.42f + row % 2 * 0.14f - 0.07f;
                    m.Box(x, row * 0.6f, z, 1.34f, 0.54f, 0.92f, (row + i + (z > 0 ? 1 : 0)) % 2 == 0 ? 0xE0694Au : 0xC9553Au, 0.07f);
                }
        return m;
    }

    public static Shape Tools()
    {
        // hammer and spanner, crossed over a box
        var m = new Shape().Box(0, 0, 0, 2.7f, 1.1f, 1.4f, 0x3E8EF0, 0.1f).Box(0, 0.7f, 0, 2.76f, 0.2f, 1.46f, 0x2A6BC4, 0.03f).Box(0, 0.55f, 0.72f, 0.5f, 0.45f, 0.1f, 0xFFCB3D, 0.04f);
        var hammer = new Shape().Box(0, 0, 0, 0.28f, 2.3f, 0.28f, 0xE8A860, 0.06f).Box(0, 2, 0, 1.3f, 0.55f, 0.5f, 0x66778F, 0.1f);
        var spanner = new Shape().Box(0, 0, 0, 0.34f, 1.9f, 0.2f, 0xC9D6E4, 0.05f)
            .Extrude(Of(-0.5f, 1.9f, -0.2f, 1.65f, 0.2f, 1.65f, 0.5f, 1.9f, 0.55f, 2.5f, 0.22f, 2.6f, 0.2f, 2.15f, -0.2f, 2.15f, -0.22f, 2.6f, -0.55f, 2.5f), -0.13f, 0.13f, 0xC9D6E4, 0.04f);
        return m.Add(hammer, Matrix4x4.CreateRotationZ(0.32f) * Matrix4x4.CreateTranslation(-0.15f, 0.7f, -0.15f))
            .Add(spanner, Matrix4x4.CreateRotationZ(-0.42f) * Matrix4x4.CreateTranslation(0.25f, 0.75f, 0.2f));
    }

    public static Shape Glass()
    {
        // panes that lean on a stand
        var m = new Shape().Box(0, 0, 0, 2.6f, 0.25f, 1.7f, 0xD99B5B, 0.05f);
        for (int i = 0; i < 3; i++)
        {
            var pane = new Shape().Box(0, 0, 0, 2.3f - i * 0.15f, 2.5f - i * 0.3f, 0.12f, i == 1 ? 0x6FD0EEu : 0x9BE6F8u, 0.03f);
            if (i == 2)
                pane.Extrude(Of(-0.8f, 0.35f, -0.45f, 0.35f, 0.35f, 1.6f, 0, 1.6f), 0.06f, 0.1f, 0xFFFFFF)
                    .Extrude(Of(-0.15f, 0.35f, 0, 0.35f, 0.8f, 1.6f, 0.65f, 1.6f), 0.06f, 0.1f, 0xFFFFFF);
            m.Add(pane, Matrix4x4.CreateRotationX(-0.2f) * Matrix4x4.CreateTranslation(0, 0.24f, -0.2f + i * 0.36f));
        }
        return m;
    }

    public static Shape Windows()
    {
        var m = new Shape();
        m.Box(0, 0.3f, 0, 2.4f, 2.7f, 0.34f, 0xFFFFFF, 0.08f).Box(0, 0.15f, 0.1f, 2.8f, 0.24f, 0.75f, 0xFFFFFF, 0.05f);
        for (int i = 0; i < 2; i++)
            for (int k = 0; k < 2; k++) m.Box((i - 0.5f) * 1.06f, 0.55f + k * 1.16f, 0, 0.9f, 1, 0.4f, k == 0 ? 0x4FA8DCu : 0x7CCBF4u, 0.03f);
        m.Box(0, 0.35f, 0.45f, 2.2f, 0.45f, 0.5f, 0xD9734E, 0.06f);
        for (int i = 0; i < 5; i++) m.Ball(-0.84f + i * 0.42f, 0.92f, 0.48f, 0.26f, (i % 3) switch { 0 => 0xF585A8u, 1 => 0x5CC04Au, _ => 0xFFCB3Du }, 7);
        return m;
    }

    public static Shape Cement()
    {
        var m = new Shape();
        m.Add(new Shape().Box(0, 0, 0, 2.5f, 0.7f, 1.6f, 0xB4C2D2, 0.2f).Box(0, -0.01f, 0, 0.8f, 0.74f, 1.64f, 0x3E8EF0, 0.04f), 0, 0, 0, 0.1f)
            .Add(new Shape().Box(0, 0, 0, 2.4f, 0.7f, 1.55f, 0xCAD6E2, 0.2f).Box(0, -0.01f, 0, 0.8f, 0.74f, 1.6f, 0x3E8EF0, 0.04f), 0.05f, 0.68f, 0, -0.12f);
        // a trowel with a heap on it
        m.Raise(Of(-0.9f, 0, 0, -0.55f, 0.75f, 0, 0, 0.55f), 1.42f, 1.52f, 0x66778F, 0.02f).Lathe(-0.05f, 1.5f, 0, 8, 0x8C9AAE, (0.5f, 0), (0.3f, 0.3f), (0, 0.42f));
        return m.Tube(0x66778F, 5, (0.6f, 1.48f, 0, 0.07f), (0.9f, 1.8f, 0, 0.07f)).Rod(new(0.85f, 1.8f, 0), new(1.7f, 1.95f, 0), 0.15f, 0xF0503C, 7);
    }

    public static Shape Cottages()
    {
        // a small house, strapped to a pallet
        var m = new Shape();
        foreach (var z in (ReadOnlySpan<float>)[-0.85f, 0, 0.85f]) m.Box(0, 0, z, 3, 0.25f, 0.3f, 0xB97A48, 0.03f);
        m.Box(0, 0.25f, 0, 3, 0.14f, 2.3f, 0xE0A870, 0.03f).Box(0, 0.38f, 0, 2.3f, 1.25f, 1.7f, 0xFFF6E4, 0.05f);
        m.Add(new Shape().Extrude(Of(-1.15f, 0, 1.15f, 0, 0, 1.15f), -1.3f, 1.3f, 0xE0503C, 0.08f), Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 1.6f, 0));
        m.Box(-0.55f, 0.38f, 0.86f, 0.5f, 0.85f, 0.08f, 0x3E8EF0, 0.03f).Box(0.5f, 0.7f, 0.86f, 0.62f, 0.55f, 0.08f, Paint.Glass, 0.03f)
            .Box(0.75f, 2.1f, -0.35f, 0.36f, 0.85f, 0.36f, 0xD9734E, 0.04f).Box(1.16f, 0.7f, 0, 0.08f, 0.55f, 0.7f, Paint.Glass, 0.03f);
        return m;
    }

    public static Shape Bicycle()
    {
        var m = new Shape();
        foreach (var x in (ReadOnlySpan<float>)[-1.25f, 1.25f])
        {
            const int Sides = 14;
            for (int i = 0; i < Sides; i++)
            {
                float a = i * MathF.Tau / Sides, b = (i + 1) * MathF.Tau / Sides;
                m.Tube(0x3A4560, 5, (x + MathF.Cos(a) * 0.86f, 0.95f + MathF.Sin(a) * 0.86f, 0, 0.13f), (x + MathF.Cos(b) * 0.86f, 0.95f + MathF.Sin(b) * 0.86f, 0, 0.13f));
            }
            for (int i = 0; i < 3; i++)
            {
                float a = i * MathF.PI / 3;
                m.Rod(new(x - MathF.Cos(a) * 0.8f, 0.95f - MathF.Sin(a) * 0.8f, 0), new(x + MathF.Cos(a) * 0.8f, 0.95f + MathF.Sin(a) * 0.8f, 0), 0.04f, 0xC9D6E4, 4);
            }
        }
        Bar(-1.25f, 0.95f, -0.5f, 2.05f); Bar(-1.25f, 0.95f, -0.1f, 0.9f); Bar(-0.1f, 0.9f, -0.55f, 2.2f); Bar(-0.5f, 2, 0.85f, 2.05f); Bar(-0.1f, 0.9f, 0.9f, 1.9f); Bar(1.25f, 0.95f, 0.78f, 2.5f);
        m.Box(-0.6f, 2.2f, 0, 0.75f, 0.2f, 0.42f, 0x8A5A3C, 0.07f).Rod(new(0.78f, 2.5f, -0.6f), new(0.78f, 2.5f, 0.6f), 0.09f, 0xC9D6E4, 6)
            .Rod(new(0.78f, 2.5f, 0.38f), new(0.78f, 2.5f, 0.66f), 0.13f, 0x8A5A3C, 6);
        m.Rod(new(-0.1f, 0.9f, -0.1f), new(-0.1f, 0.9f, 0.16f), 0.3f, 0xC9D6E4, 9);
        // a basket with flowers: somebody rides it home from market
        return m.Box(1.3f, 2.05f, 0, 0.8f, 0.55f, 0.85f, 0xD9A05A, 0.05f).Ball(1.15f, 2.65f, 0.2f, 0.22f, 0xF585A8, 7).Ball(1.4f, 2.68f, -0.15f, 0.22f, 0xFFCB3D, 7);

        void Bar(float x0, float y0, float x1, float y1) => m.Rod(new(x0, y0, 0), new(x1, y1, 0), 0.12f, 0x2FB8A6, 6);
    }

    public static Shape CopperWire()
    {
        var m = new Shape();
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Rod(new(0, 1.25f, s * 0.82f), new(0, 1.25f, s * 1f), 1.25f, 0xE0A870, 14, 0xF0C48C).Rod(new(0, 1.25f, s * 1f), new(0, 1.25f, s * 1.04f), 0.3f, 0x8A5A3C, 8);
        for (int i = 0; i < 5; i++)
            m.Rod(new(0, 1.25f, -0.82f + i * 0.328f), new(0, 1.25f, -0.54f + i * 0.328f), 0.98f, i % 2 == 0 ? 0xF0843Au : 0xD96A28u, 14);
        return m.Tube(0xF0843A, 6, (0.75f, 0.55f, 0.2f, 0.12f), (1.3f, 0.14f, 0.25f, 0.12f), (2, 0.14f, 0.5f, 0.12f), (2.3f, 0.14f, -0.1f, 0.12f));
    }

    public static Shape Lamp()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, 0x3E8EF0, (0, 0), (0.85f, 0), (0.85f, 0.16f), (0.3f, 0.35f), (0.55f, 0.8f), (0.5f, 1.15f), (0.14f, 1.4f), (0.14f, 1.9f));
        return m.Glowing(0.9f, g => g.Lathe(0, 1.6f, 0, 12, 0xFFD65A, (0.3f, 0.1f), (1.45f, 0), (0.8f, 1.55f), (0, 1.55f)))
            .Lathe(0, 1.58f, 0, 12, 0xFF9A2E, (1.47f, 0), (1.38f, 0.2f)).Lathe(0, 3, 0, 12, 0xFF9A2E, (0.9f, 0), (0.82f, 0.17f), (0, 0.17f)).Ball(0, 3.25f, 0, 0.16f, 0x3E8EF0, 7);
    }

    public static Shape Plastics()
    {
        var m = new Shape();
        // a bucket, a bottle and a ball
        m.Lathe(-0.6f, 0, -0.3f, 12, 0x4CA8F5, (0, 0), (0.8f, 0), (1.1f, 1.6f), (1.22f, 1.6f), (1.22f, 1.78f), (1, 1.78f), (0.95f, 1.5f))
            .Lathe(-0.6f, 1.45f, -0.3f, 12, 0x2F78C4, (0.98f, 0), (0, 0));
        m.Tube(0xFFFFFF, 6, (-0.6f, 1.65f, -1.5f, 0.09f), (-0.6f, 2.5f, -1.1f, 0.09f), (-0.6f, 2.8f, -0.3f, 0.09f), (-0.6f, 2.5f, 0.5f, 0.09f), (-0.6f, 1.65f, 0.9f, 0.09f));
        m.Lathe(0.95f, 0, 0.6f, 10, 0xFF8AC0, (0, 0), (0.5f, 0), (0.56f, 0.1f), (0.56f, 1.2f), (0.2f, 1.6f), (0.2f, 1.75f))
            .Lathe(0.95f, 1.72f, 0.6f, 8, 0xFFFFFF, (0.27f, 0), (0.27f, 0.26f), (0, 0.26f)).Lathe(0.95f, 0.4f, 0.6f, 10, 0xFFFFFF, (0.59f, 0), (0.59f, 0.45f));
        return m;
    }

    public static Shape Teddy()
    {
        var m = new Shape();
        const uint Fur = 0xFF7FA8, Pale = 0xFFDCE6;
        m.Ball(0, 0.95f, 0, 0.95f, Fur, 10).Ball(0.05f, 2.35f, 0, 0.85f, Fur, 10, 0.92f).Ball(0.72f, 2.18f, 0, 0.36f, Pale, 8);
        if (Shape.Close) m.Ball(0.35f, 0.92f, 0, 0.72f, Pale, 9).Ball(1.02f, 2.3f, 0, 0.14f, 0x3A3F58, 6);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
        {
            m.Ball(-0.05f, 3.05f, s * 0.66f, 0.34f, Fur, 8).Ball(0.78f, 2.52f, s * 0.3f, 0.12f, 0x3A3F58, 6);
            m.Tube(Fur, 7, (0, 1.45f, s * 0.75f, 0.28f), (0.45f, 1.05f, s * 1.1f, 0.32f), (0.75f, 0.95f, s * 1.05f, 0.24f))
                .Tube(Fur, 7, (0.3f, 0.4f, s * 0.6f, 0.36f), (1.05f, 0.36f, s * 0.75f, 0.38f));
            if (Shape.Close) m.Ball(0.1f, 3.05f, s * 0.68f, 0.22f, Pale, 7).Ball(1.2f, 0.38f, s * 0.77f, 0.3f, Pale, 7);
        }
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Tube(0x3E8EF0, 4, (0.68f, 1.66f, 0, 0.08f), (0.7f, 1.68f, s * 0.42f, 0.26f), (0.68f, 1.68f, s * 0.55f, 0.05f));
        return m;
    }

    public static Shape Radio()
    {
        var m = new Shape();
        m.Box(0, 0.15f, 0, 3, 1.9f, 1, 0x8A52E0, 0.2f).Box(0, 0, 0, 2.6f, 0.2f, 0.8f, 0x4C2794, 0.04f);
        m.Rod(new(-0.75f, 1.05f, 0.48f), new(-0.75f, 1.05f, 0.56f), 0.68f, 0xFFF1D6, 12).Rod(new(-0.75f, 1.05f, 0.55f), new(-0.75f, 1.05f, 0.6f), 0.42f, 0xB98AF5, 10);
        m.Box(0.72f, 1.2f, 0.5f, 1.15f, 0.5f, 0.1f, 0xFFD65A, 0.03f).Box(0.55f, 1.2f, 0.56f, 0.08f, 0.5f, 0.06f, 0xF0503C, 0);
        foreach (var x in (ReadOnlySpan<float>)[0.42f, 1.02f]) m.Rod(new(x, 0.72f, 0.48f), new(x, 0.72f, 0.66f), 0.22f, 0xFFF1D6, 9);
        return m.Rod(new(1.1f, 2, -0.2f), new(2, 3.3f, -0.2f), 0.07f, 0xC9D6E4, 5).Ball(2.02f, 3.34f, -0.2f, 0.16f, 0xF0503C, 7)
            .Tube(0x4C2794, 6, (-1, 1.95f, 0, 0.1f), (-0.85f, 2.45f, 0, 0.1f), (0.5f, 2.45f, 0, 0.1f), (0.65f, 1.95f, 0, 0.1f));
    }

    public static Shape Engine()
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-1.2f, 0.2f, 1.1f, 0.2f, 1.2f, 1.4f, 1, 1.9f, -1.1f, 1.9f, -1.3f, 1.4f), 0.1f), -0.75f, 0.75f, 0x7C8CA8, 0.1f).Box(0, 0, 0, 1.8f, 0.3f, 1.1f, 0x4C5874, 0.05f);
        m.Box(-0.05f, 1.85f, 0, 1.8f, 0.5f, 0.9f, 0xF0503C, 0.1f);
        for (int i = 0; i < 3; i++)
            m.Tube(0xC9D6E4, 6, (-0.7f + i * 0.62f, 1.55f, 0.65f, 0.17f), (-0.7f + i * 0.62f, 1.5f, 1.05f, 0.17f), (-0.85f + i * 0.62f, 0.85f, 1.15f, 0.17f));
        // fan and belt
        m.Rod(new(1.15f, 1.05f, 0), new(1.45f, 1.05f, 0), 0.3f, 0x3A4560, 8);
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.Tau / 5 + 0.3f;
            m.Tube(0xFFCB3D, 4, (1.38f, 1.05f, 0, 0.12f), (1.4f, 1.05f + MathF.Sin(a) * 0.6f, MathF.Cos(a) * 0.6f, 0.24f),
                (1.42f, 1.05f + MathF.Sin(a) * 0.95f, MathF.Cos(a) * 0.95f, 0.16f));
        }
        return m.Lathe(-0.6f, 2.3f, 0, 9, 0xC9D6E4, (0.42f, 0), (0.42f, 0.3f), (0, 0.3f)).Rod(new(-1.2f, 0.6f, 0.5f), new(-1.75f, 0.4f, 0.5f), 0.17f, 0x4C5874, 6);
    }

    public static Shape Tyres()
    {
        var m = new Shape();
        for (int i = 0; i < 3; i++) Tyre(m, i % 2 * 0.12f - 0.05f, i * 0.66f, -0.35f, 1.15f);
        var standing = new Shape();
        Tyre(standing, 0, -0.32f, 0, 1.05f);
        return m.Add(standing, Matrix4x4.CreateRotationX(MathF.PI / 2 - 0.2f) * Matrix4x4.CreateTranslation(0.75f, 1, 1.05f));
    }

    public static Shape Car(uint colour = 0xF0402E)
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-1.9f, 0.42f, 1.95f, 0.42f, 1.95f, 1.05f, 1, 1.25f, -1.9f, 1.3f), 0.14f), -0.95f, 0.95f, colour, 0.12f)
            .Extrude(Chamfer(Of(-1.35f, 1.2f, 0.95f, 1.2f, 0.4f, 2.05f, -1f, 2.05f), 0.12f), -0.8f, 0.8f, colour, 0.1f);
        m.Extrude(Of(0.3f, 1.3f, 0.96f, 1.3f, 0.52f, 1.95f, 0.2f, 1.95f), -0.66f, 0.66f, Paint.GlassDark, 0.01f)
            .Extrude(Of(-1.12f, 1.32f, 0.66f, 1.32f, 0.28f, 1.92f, -0.86f, 1.92f), -0.84f, 0.84f, Paint.Glass, 0.01f).Box(-0.25f, 1.25f, 0, 0.16f, 0.75f, 1.72f, colour, 0);
        m.Box(1.92f, 0.4f, 0, 0.2f, 0.26f, 1.9f, Paint.White, 0.05f).Box(-1.9f, 0.4f, 0, 0.2f, 0.26f, 1.9f, Paint.White, 0.05f);
        m.Glowing(1, g => { foreach (var s in (ReadOnlySpan<float>)[-0.6f, 0.6f]) g.Rod(new(1.85f, 0.88f, s), new(2, 0.88f, s), 0.18f, Paint.Headlamp, 8); });
        return m.Wheels(0.82f, 0.46f, 0.34f, 1.15f, -1.15f);
    }

    public static Shape Aluminium()
    {
        var m = new Shape();
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3 - row; i++)
            {
                float z = (i - (2 - row) / 2f) * 0.98f, y = row * 0.64f;
                var bar = new Shape().Extrude(Chamfer(Of(-0.46f, 0, 0.46f, 0, 0.34f, 0.6f, -0.34f, 0.6f), 0.05f), -1.3f, 1.3f, (row + i) % 2 == 0 ? 0xDCE6F2u : 0xC4D2E4u, 0.08f, 0xFFFFFF);
                m.Add(bar, 0, y, z, MathF.PI / 2);
            }
        return m;
    }

    public static Shape SolarPanel()
    {
        var m = new Shape();
        var panel = new Shape().Box(0, 0, 0, 2.3f, 0.2f, 3.3f, 0xE6EEF7, 0.05f);
        for (int i = 0; i < 2; i++)
            for (int k = 0; k < 3; k++)
                panel.Box((i - 0.5f) * 1.04f, 0.14f, (k - 1) * 1.02f, 0.94f, 0.12f, 0.92f, (i + k) % 2 == 0 ? 0x2F6FD0u : 0x3E86E8u, 0.02f);
        m.Add(panel, Matrix4x4.CreateRotationZ(-0.62f) * Matrix4x4.CreateTranslation(0, 1.25f, 0));
        m.Rod(new(-0.1f, 0, 0), new(-0.1f, 1.3f, 0), 0.16f, 0x66778F, 7).Lathe(-0.1f, 0, 0, 8, 0x66778F, (0.75f, 0), (0.7f, 0.14f), (0, 0.14f));
        return m;
    }

    public static Shape Carousel()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, 0x9A6BE8, (0, 0), (1.75f, 0), (1.75f, 0.3f), (0, 0.3f))
            .Lathe(0, 0.1f, 0, 12, 0xFFCB3D, (1.79f, 0), (1.79f, 0.12f)).Lathe(0, 0.3f, 0, 8, 0xFFF1D6, (0.38f, 0), (0.38f, 1.7f));
        for (int i = 0; i < 12; i++)
        {
            float a = (i - 0.5f) * MathF.Tau / 12, b = (i + 0.5f) * MathF.Tau / 12;
            uint colour = i % 2 == 0 ? 0xFF6FB0u : 0xFFFFFFu;
            Vector3 p = new(MathF.Cos(a) * 1.9f, 2, -MathF.Sin(a) * 1.9f), q = new(MathF.Cos(b) * 1.9f, 2, -MathF.Sin(b) * 1.9f);
            m.Tri(p, q, new(0, 3.15f, 0), colour).Quad(p - new Vector3(0, 0.34f, 0), q - new Vector3(0, 0.34f, 0), q, p, i % 2 == 0 ? 0xFFFFFFu : 0xFF6FB0u);
        }
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.Tau / 5 + 0.35f, x = MathF.Cos(a) * 1.22f, z = MathF.Sin(a) * 1.22f, up = i % 2 * 0.18f;
            m.Rod(new(x, 0.3f, z), new(x, 2, z), 0.06f, 0xFFCB3D, 5);
            var horse = new Shape().Box(0, 0.35f, 0, 0.72f, 0.34f, 0.3f, i % 2 == 0 ? 0xFFFFFFu : 0x62BDFFu, 0.06f)
                .Box(0.38f, 0.55f, 0, 0.24f, 0.5f, 0.22f, i % 2 == 0 ? 0xFFFFFFu : 0x62BDFFu, 0.05f).Box(0, 0.62f, 0, 0.28f, 0.14f, 0.34f, 0xF0503C, 0.03f);
            m.Add(horse, x, 0.35f + up, z, -a - MathF.PI / 2);
        }
        return m.Ball(0, 3.25f, 0, 0.2f, 0xFFCB3D, 7);
    }

    public static Shape Airship()
    {
        var m = new Shape();
        var hull = new Shape().Lathe(0, 0, 0, 12, 0x9A78F0, (0, 0), (0.62f, 0.2f), (1, 0.85f), (1.08f, 1.6f), (0.85f, 2.7f), (0.4f, 3.6f), (0, 3.9f));
        m.AddStretched(hull, Vector3.One, new(1.95f, 2.1f, 0), 0, MathF.PI / 2).Recolour(c => c.Position.Y is > 1.85f and < 2.35f, 0xFFF1D6);
        m.Box(0.25f, 0.45f, 0, 1.5f, 0.62f, 0.72f, 0xFF9A2E, 0.12f).Box(0.25f, 0.72f, 0, 1.2f, 0.24f, 0.76f, Paint.Glass, 0.02f).Box(0.25f, 1, 0, 0.9f, 0.25f, 0.2f, 0x4C2794, 0);
        m.Extrude(Of(-1.2f, 2.1f, -2.1f, 3.2f, -2.25f, 3.1f, -2.05f, 2.1f, -2.25f, 1.1f, -2.1f, 1), -0.09f, 0.09f, 0xF0503C, 0.03f);
        return m.Add(new Shape().Extrude(Of(-1.2f, 0, -2.1f, 1.05f, -2.25f, 0.95f, -2.05f, 0, -2.25f, -0.95f, -2.1f, -1.05f), -0.09f, 0.09f, 0xF0503C, 0.03f),
            Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 2.1f, 0));
    }

    private static void Roll(Shape m, float x, float y, uint colour, uint ends) =>
        m.Rod(new(x, y, -1.3f), new(x, y, 1.3f), 0.52f, colour, 11, ends).Rod(new(x, y, -1.45f), new(x, y, 1.45f), 0.17f, 0xE0A870, 7);

    private static void Tyre(Shape m, float x, float y, float z, float r) =>
        m.Lathe(x, y, z, 12, 0x4A5470, (r * 0.55f, 0.1f), (r * 0.85f, 0), (r, 0.14f), (r, 0.48f), (r * 0.85f, 0.62f))
            .Lathe(x, y, z, 12, 0x66718E, (r * 0.85f, 0.62f), (r * 0.55f, 0.54f)).Lathe(x, y, z, 12, 0x343C54, (r * 0.55f, 0.54f), (r * 0.5f, 0.1f));
}
