using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Everything on wheels. Short and high, wheels a little too large, few and big windows.</summary>
public static class Vehicles
{
    public static Shape Lorry(uint cab, uint load, uint band = Paint.White)
    {
        var m = new Shape();
        m.Box(0, 0.62f, 0, 9.6f, 0.28f, 1.5f, Paint.Dark, 0.05f);
        Cab(m, 5, cab);
        m.Box(-1.5f, 0.98f, 0, 7.6f, 2.75f, 2.5f, load, 0.14f);
        m.Box(-1.5f, 1.55f, 0, 7.5f, 0.62f, 2.56f, band, 0.02f);
        m.Box(-5.32f, 1.1f, 0, 0.06f, 2.45f, 2.1f, Paint.Stone, 0.02f).Box(-5.36f, 1.1f, 0, 0.06f, 2.45f, 0.08f, Paint.Slate, 0);
        m.Glowing(1, g => { foreach (var s in (ReadOnlySpan<float>)[-1.02f, 1.02f]) g.Box(-5.34f, 0.78f, s, 0.08f, 0.2f, 0.34f, 0xFF5A4A, 0.02f); });
        m.Wheels(1.02f, 0.56f, 0.42f, 3.95f, 1.4f, -3.1f, -4.35f);
        return m;
    }

    public static Shape Timber(uint cab)
    {
        var m = new Shape();
        m.Box(0, 0.62f, 0, 9.6f, 0.3f, 2.2f, Paint.Dark, 0.05f);
        Cab(m, 5, cab);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4 - row; i++)
            {
                float y = 1.35f + row * 0.66f, z = (i - (3 - row) / 2f) * 0.66f;
                m.Rod(new(-5.2f, y, z), new(1.9f + row * 0.2f, y, z), 0.36f, Paint.Bark, 7, 0xF2CE9A);
            }
        foreach (var x in (ReadOnlySpan<float>)[-4.2f, -1.6f, 1f])
            foreach (var s in (ReadOnlySpan<float>)[-1.42f, 1.42f]) m.Box(x, 0.9f, s, 0.18f, 2.1f, 0.14f, Paint.Slate, 0.03f);
        m.Wheels(1.02f, 0.56f, 0.42f, 3.95f, 1.4f, -3.1f, -4.35f);
        return m;
    }

    public static Shape Tanker(uint cab, uint tank)
    {
        var m = new Shape();
        m.Box(0, 0.62f, 0, 9.6f, 0.28f, 1.5f, Paint.Dark, 0.05f);
        Cab(m, 5, cab);
        var t = new Shape().Lathe(0, 0, 0, 12, tank, (0, 0), (0.9f, 0.05f), (1.3f, 0.45f), (1.3f, 6.9f), (0.9f, 7.3f), (0, 7.35f));
        m.Add(t, Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateScale(1, 1, 0.96f) * Matrix4x4.CreateTranslation(2.1f, 2.3f, 0));
        foreach (var x in (ReadOnlySpan<float>)[1.1f, -1.5f, -4.2f]) m.Rod(new(x - 0.12f, 2.3f, 0), new(x + 0.12f, 2.3f, 0), 1.36f, Paint.White, 12);
        m.Box(-1.5f, 3.55f, 0, 5.2f, 0.16f, 0.6f, Paint.Steel, 0.03f);
        m.Wheels(1.02f, 0.56f, 0.42f, 3.95f, 1.4f, -3.1f, -4.35f);
        return m;
    }

    public static Shape Bus(uint colour, uint band = Paint.White)
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-4.6f, 0.55f, 4.6f, 0.55f, 4.6f, 1.9f, 4.3f, 3.35f, -4.6f, 3.35f), 0.22f), -1.25f, 1.25f, colour, 0.16f);
        m.Extrude(Of(-4.55f, 0.98f, 4.62f, 0.98f, 4.6f, 1.42f, -4.55f, 1.42f), -1.27f, 1.27f, band, 0.01f);
        m.Extrude(Of(3.4f, 1.72f, 4.67f, 1.72f, 4.4f, 3.02f, 3.4f, 3.02f), -1.02f, 1.02f, Paint.GlassDark, 0.02f);
        m.Glowing(0.85f, g =>
        {
            for (int i = 0; i < 6; i++) g.Extrude(Chamfer(Rect(-4.25f + i * 1.32f, 1.75f, -3.05f + i * 1.32f, 2.85f), 0.12f), -1.28f, 1.28f, Paint.Glass, 0.01f);
        });
        m.Box(-0.6f, 3.33f, 0, 4.2f, 0.26f, 1.5f, Paint.White, 0.08f);
        m.Glowing(1, g =>
        {
            g.Box(4.36f, 3.02f, 0, 0.24f, 0.28f, 1.5f, Paint.Yellow, 0.04f);
            foreach (var s in (ReadOnlySpan<float>)[-0.92f, 0.92f]) g.Box(4.62f, 0.72f, s, 0.08f, 0.26f, 0.4f, Paint.Lamp, 0.03f);
        });
        m.Wheels(1.06f, 0.55f, 0.4f, 2.9f, -2.8f);
        return m;
    }

    public static Shape Van(uint colour)
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-2.7f, 0.5f, 2.7f, 0.5f, 2.65f, 1.35f, 1.75f, 1.6f, 1.1f, 2.5f, -2.7f, 2.5f), 0.14f), -1.05f, 1.05f, colour, 0.12f);
        m.Extrude(Of(0.7f, 1.6f, 1.8f, 1.62f, 1.2f, 2.36f, 0.7f, 2.36f), -0.86f, 0.86f, Paint.GlassDark, 0.02f);
        m.Extrude(Of(0.1f, 1.55f, 1.5f, 1.55f, 1f, 2.28f, 0.1f, 2.28f), -1.08f, 1.08f, Paint.Glass, 0.01f);
        m.Box(-1.5f, 0.98f, 0, 2.1f, 0.3f, 2.14f, Paint.White, 0.01f);
        m.Glowing(1, g => { foreach (var s in (ReadOnlySpan<float>)[-0.75f, 0.75f]) g.Box(2.66f, 0.95f, s, 0.08f, 0.24f, 0.34f, Paint.Lamp, 0.03f); });
        m.Wheels(0.9f, 0.45f, 0.34f, 1.7f, -1.7f);
        return m;
    }

    private static void Cab(Shape m, float nose, uint colour)
    {
        m.Extrude(Chamfer(Of(nose - 2.3f, 0.62f, nose, 0.62f, nose, 1.75f, nose - 0.38f, 3.15f, nose - 2.3f, 3.15f), 0.16f), -1.22f, 1.22f, colour, 0.13f);
        m.Extrude(Of(nose - 1.2f, 1.82f, nose + 0.03f, 1.82f, nose - 0.27f, 2.88f, nose - 1.2f, 2.88f), -1.0f, 1.0f, Paint.GlassDark, 0.02f);
        m.Extrude(Chamfer(Of(nose - 1.45f, 1.78f, nose - 0.3f, 1.78f, nose - 0.56f, 2.78f, nose - 1.45f, 2.78f), 0.1f), -1.25f, 1.25f, Paint.Glass, 0.01f);
        m.Box(nose - 0.05f, 0.5f, 0, 0.35f, 0.5f, 2.5f, Paint.Stone, 0.08f);
        m.Box(nose + 0.01f, 1.12f, 0, 0.08f, 0.42f, 1.3f, Paint.Dark, 0.03f);
        m.Glowing(1, g => { foreach (var s in (ReadOnlySpan<float>)[-0.92f, 0.92f]) g.Box(nose + 0.02f, 1.15f, s, 0.08f, 0.32f, 0.36f, Paint.Lamp, 0.04f); });
        foreach (var s in (ReadOnlySpan<float>)[-1.42f, 1.42f]) m.Box(nose - 0.35f, 1.9f, s, 0.14f, 0.55f, 0.2f, Paint.Dark, 0.04f);
    }
}
