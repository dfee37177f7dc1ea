using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

// Food and drink.
public static partial class Goods
{
    public static Shape Eggs()
    {
        var m = new Shape();
        m.Box(0, 0, 0, 2.7f, 0.62f, 2f, 0x5FA8D8, 0.12f).Box(-1.32f, 0.5f, 0, 0.2f, 1.5f, 2f, 0x7CC0EA, 0.08f);
        for (int i = 0; i < 3; i++)
            foreach (var z in (ReadOnlySpan<float>)[-0.48f, 0.48f])
                m.Ball(-0.72f + i * 0.86f, 0.92f, z, 0.43f, i == 1 == z > 0 ? 0xF3C79Au : 0xFFF1DCu, 10, 1.28f);
        return m;
    }

    public static Shape Fish() => Swimmer(0x4FA3D8, 0xE4F4FF, 0x2F78B4);

    public static Shape SmokedFish()
    {
        var m = new Shape().Box(0, 0, 0, 3.3f, 0.2f, 1.9f, 0xE8B878, 0.08f).Rod(new(-1.5f, 0.1f, 0), new(-2.1f, 0.1f, 0), 0.16f, 0xE8B878, 6);
        m.Add(Swimmer(0xB8682E, 0xEBA858, 0x7A4220), Matrix4x4.CreateRotationX(-1.25f) * Matrix4x4.CreateTranslation(0.05f, 0.42f, 0.95f));
        return m.Lathe(0.95f, 0.2f, 0.68f, 10, 0xFFE25A, (0.42f, 0), (0.42f, 0.14f), (0.3f, 0.14f), (0, 0.1f));
    }

    public static Shape Honey()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 10, 0xFFB021, (0, 0), (0.95f, 0), (1.2f, 0.3f), (1.2f, 1.2f), (0.85f, 1.62f), (0.85f, 1.8f))
            .Lathe(0, 1.78f, 0, 10, 0xFFF1D6, (0.85f, 0), (1, 0.02f), (1, 0.26f), (0.7f, 0.28f), (0.66f, 0.1f), (0, 0.1f));
        foreach (var (a, long_) in new[] { (0.4f, 0.7f), (1.25f, 0.42f), (-0.5f, 0.5f) })
            m.Tube(0xFFD35A, 6, (MathF.Cos(a) * 0.86f, 2.0f, MathF.Sin(a) * 0.86f, 0.2f),
                (MathF.Cos(a) * 1.02f, 1.85f, MathF.Sin(a) * 1.02f, 0.2f), (MathF.Cos(a) * 1.18f, 1.85f - long_, MathF.Sin(a) * 1.18f, 0.2f));
        m.Rod(new(-0.1f, 1.8f, 0), new(-0.75f, 3.1f, -0.2f), 0.11f, Paint.Wood, 6);
        for (int i = 0; i < 3; i++)
            m.Add(new Shape().Lathe(0, 0, 0, 8, 0x9A623A, (0.12f, 0), (0.34f, 0.06f), (0.34f, 0.16f), (0.12f, 0.22f)),
                Matrix4x4.CreateRotationZ(0.45f) * Matrix4x4.CreateTranslation(-0.68f - i * 0.11f, 2.95f + i * 0.22f, -0.2f));
        return m;
    }

    public static Shape Cheese()
    {
        var m = new Shape();
        m.Raise(Chamfer(Of(-1.5f, -0.1f, 1.2f, -1.25f, 1.5f, 0, 1.2f, 1.25f, -1.5f, 0.1f), 0.1f), 0, 1.35f, 0xFFC93A, 0.08f);
        m.Raise(Of(1.16f, -1.3f, 1.42f, -1.2f, 1.62f, 0, 1.42f, 1.2f, 1.16f, 1.3f, 1.4f, 0), 0.02f, 1.3f, 0xF08A2E, 0.05f);
        float turn = MathF.Atan2(1.15f, 2.7f);
        foreach (var (x, y, r) in new[] { (0.7f, 0.85f, 0.27f), (-0.15f, 0.45f, 0.2f), (0.25f, 1.02f, 0.13f), (-0.75f, 0.85f, 0.15f), (0.85f, 0.3f, 0.16f) })
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Add(new Shape().Rod(new(0, 0, 0), new(0, 0, 0.03f * s), r, 0xE08E1C, 8),
                    Matrix4x4.CreateRotationY(-turn * s) * Matrix4x4.CreateTranslation(x, y, s * (0.1f + (x + 1.5f) * 0.425f)));
        foreach (var (x, z, r) in new[] { (0.6f, 0.3f, 0.2f), (0.1f, -0.2f, 0.14f), (1f, -0.5f, 0.15f) })
            m.Lathe(x, 1.345f, z, 8, 0xE08E1C, (r, 0), (0, 0.01f));
        return m;
    }

    public static Shape Bread()
    {
        var m = new Shape();
        var loaf = new Shape().Lathe(0, 0, 0, 10, 0xD98E42, (0, 0), (0.55f, 0.08f), (0.85f, 0.5f), (0.95f, 1.6f), (0.85f, 2.7f), (0.55f, 3.12f), (0, 3.2f));
        m.AddStretched(loaf, new(0.95f, 1, 1.05f), new(1.6f, 0.72f, 0), 0, MathF.PI / 2);
        for (int i = 0; i < 4; i++)
            m.Tube(0xFFE4AE, 5, (-1.05f + i * 0.62f, 1.36f, -0.55f, 0.04f), (-0.92f + i * 0.62f, 1.58f, 0, 0.13f), (-0.7f + i * 0.62f, 1.36f, 0.6f, 0.04f));
        return m;
    }

    public static Shape PicnicBasket()
    {
        var m = new Shape();
        Basket(m, 2.6f, 1.25f, 1.8f, 0xD9A05A, 0xB87A3C);
        m.Raise(Chamfer(Rect(-1.38f, -0.98f, 1.38f, 0.98f), 0.2f), 1.2f, 1.42f, 0x5CC04A, 0.06f);
        for (int i = 0; i < 3; i++) m.Box(-0.85f + i * 0.85f, 1.2f, 0, 0.3f, 0.25f, 2f, 0xF4FFE8, 0.02f);
        m.Box(0.75f, 0.75f, 1, 0.9f, 0.6f, 0.08f, 0x5CC04A, 0.03f).Box(-0.75f, 0.75f, 1, 0.9f, 0.6f, 0.08f, 0x5CC04A, 0.03f);
        return m.Tube(0xB87A3C, 7, (0, 0.9f, -1.02f, 0.12f), (0, 1.9f, -0.9f, 0.12f), (0, 2.4f, -0.35f, 0.12f), (0, 2.4f, 0.35f, 0.12f), (0, 1.9f, 0.9f, 0.12f), (0, 0.9f, 1.02f, 0.12f));
    }

    public static Shape HoneyCake()
    {
        var m = new Shape();
        var cut = new List<Vector2> { new(0, 0) };
        for (int i = 0; i <= 10; i++) { float a = 0.95f + i * (MathF.Tau - 1.2f) / 10; cut.Add(new(MathF.Cos(a) * 1.4f, MathF.Sin(a) * 1.4f)); }
        (float, float, uint)[] layers = [(0.15f, 0.5f, 0xD9883A), (0.5f, 0.65f, 0xFFF3D6), (0.65f, 1, 0xD9883A), (1, 1.15f, 0xFFF3D6), (1.15f, 1.5f, 0xFFB52E)];
        m.Lathe(0, 0, 0, 14, 0xCFE4F7, (0, 0), (1.5f, 0), (1.75f, 0.15f), (0, 0.15f));
        foreach (var (low, high, colour) in layers) m.Raise(cut, low, high, colour, colour == 0xFFB52E ? 0.06f : 0);
        for (int i = 0; i < 6; i++)
        {
            float a = 1.4f + i * 0.82f;
            m.Ball(MathF.Cos(a) * 1.05f, 1.6f, MathF.Sin(a) * 1.05f, 0.2f, 0xFFF6E0, 7)
                .Tube(0xFFB52E, 5, (MathF.Cos(a) * 1.36f, 1.4f, MathF.Sin(a) * 1.36f, 0.14f), (MathF.Cos(a) * 1.42f, 0.85f + i % 2 * 0.2f, MathF.Sin(a) * 1.42f, 0.12f));
        }
        return m;
    }

    public static Shape Chocolate()
    {
        var bar = new Shape().Box(0, 0, 0, 0.24f, 2.9f, 2f, 0x6B3E22, 0.06f);
        for (int i = 0; i < 3; i++)
            for (int k = 0; k < 2; k++) bar.Box(0.12f, 1.12f + i * 0.58f, (k - 0.5f) * 0.95f, 0.22f, 0.48f, 0.82f, 0x8A5230, 0.08f);
        bar.Box(0, -0.05f, 0, 0.5f, 1.15f, 2.1f, 0xE8404E, 0.06f).Box(0, 0.3f, 0, 0.54f, 0.42f, 2.12f, 0xFFD35A, 0.03f);
        foreach (float z in (ReadOnlySpan<float>)[-0.8f, -0.4f, 0, 0.4f, 0.8f]) bar.Box(0, 1.02f, z, 0.46f, 0.26f, 0.26f, 0xE6EEF7, 0.03f);
        return new Shape().Add(bar, Matrix4x4.CreateRotationZ(0.2f));
    }

    public static Shape Coffee()
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-1.5f, 0, 0.3f, 0, 0.24f, 2.4f, 0.05f, 2.75f, -1.25f, 2.75f, -1.44f, 2.4f), 0.06f), -1, 0.35f, 0x7A4A2C, 0.1f)
            .Box(-0.6f, 2.55f, -0.32f, 1.5f, 0.3f, 0.9f, 0x5A3420, 0.05f);
        m.Rod(new(-0.6f, 1.35f, 0.34f), new(-0.6f, 1.35f, 0.4f), 0.6f, 0xFFF1D6, 12)
            .Extrude(Ring(-0.6f, 1.35f, 0.36f, 9), 0.4f, 0.5f, 0x7A4A2C, 0.04f).Box(-0.6f, 1.05f, 0.5f, 0.1f, 0.6f, 0.1f, 0xFFF1D6, 0);
        m.Lathe(0.85f, 0, 0.75f, 12, 0xFFFFFF, (0, 0), (0.6f, 0), (0.95f, 0.12f), (0.45f, 0.12f), (0.62f, 0.35f), (0.75f, 1.05f), (0.64f, 1.05f), (0.6f, 0.9f))
            .Lathe(0.85f, 0.92f, 0.75f, 12, 0x5A3420, (0.64f, 0), (0, 0.02f));
        return m.Tube(0xFFFFFF, 5, (1.45f, 0.9f, 0.95f, 0.09f), (1.85f, 0.85f, 1.08f, 0.09f), (1.8f, 0.5f, 1.05f, 0.09f), (1.4f, 0.42f, 0.93f, 0.09f));
    }

    public static Shape Juice()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, 0xFF9A2E, (0, 0), (0.8f, 0), (1, 1.9f), (0, 1.9f)).Lathe(0, 1.9f, 0, 12, 0xDFF4FF, (1, 0), (1.05f, 0.45f), (0.94f, 0.45f), (0.9f, 0));
        m.Rod(new(0.1f, 1.2f, 0), new(-0.55f, 3.3f, -0.25f), 0.11f, 0xF0473A, 7).Rod(new(-0.25f, 2.4f, -0.13f), new(-0.35f, 2.7f, -0.17f), 0.13f, 0xFFFFFF, 7);
        m.Ball(0.9f, 0.55f, 0.85f, 0.58f, 0xF0473A, 10, 0.92f).Rod(new(0.9f, 1f, 0.85f), new(0.95f, 1.28f, 0.85f), 0.05f, 0x7A4A2C, 5);
        return m.Tube(0x5CC04A, 4, (0.95f, 1.12f, 0.85f, 0.03f), (1.15f, 1.25f, 1, 0.13f), (1.35f, 1.2f, 1.15f, 0.02f));
    }

    public static Shape Jam()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, 0xD0324A, (0, 0), (0.95f, 0), (1.08f, 0.15f), (1.08f, 1.5f), (0.85f, 1.8f)).Lathe(0, 0.4f, 0, 12, 0xFFF6E0, (1.1f, 0), (1.1f, 0.8f));
        m.Ball(1.02f, 0.8f, 0.3f, 0.24f, 0xF0473A, 8);
        m.Lathe(0, 1.72f, 0, 12, 0xFFFFFF, (1.3f, -0.2f), (1.02f, 0.1f), (1.02f, 0.34f), (0, 0.36f)).Lathe(0, 1.8f, 0, 12, 0xF0473A, (1.06f, 0), (1.06f, 0.14f));
        for (int i = 0; i < 12; i += 2)
        {
            float a = (i + 1) * MathF.Tau / 12;
            m.Tube(0xF0473A, 4, (MathF.Cos(a) * 1.0f, 1.86f, MathF.Sin(a) * 1.0f, 0.1f), (MathF.Cos(a) * 1.28f, 1.52f, MathF.Sin(a) * 1.28f, 0.12f));
        }
        return m;
    }

    public static Shape Sugar()
    {
        var m = new Shape();
        (float, float, float, float)[] cubes = [(-0.65f, 0, -0.55f, 0.1f), (0.55f, 0, -0.6f, -0.12f), (-0.6f, 0, 0.65f, -0.08f), (0.62f, 0, 0.6f, 0.15f), (-0.05f, 1.02f, 0, 0.4f)];
        foreach (var (x, y, z, turn) in cubes) m.Add(new Shape().Box(0, 0, 0, 1.02f, 1.02f, 1.02f, 0xFFFFFF, 0.12f), x, y, z, turn);
        return m.Lathe(0, -0.16f, 0, 14, 0xF585A8, (0, 0), (1.6f, 0), (1.85f, 0.18f), (0, 0.18f));
    }

    public static Shape TinnedFish()
    {
        var m = new Shape();
        var tin = Chamfer(Chamfer(Rect(-1.5f, -1, 1.5f, 1), 0.5f), 0.15f);
        var rim = Inset(tin, 0.12f);
        m.Skin((tin, 0, 0x5FA8C8u), (tin, 0.62f, 0x5FA8C8u), (tin, 0.74f, 0xE6EEF7u), (rim, 0.74f, 0xE6EEF7u), (rim, 0.5f, 0xB9C9DAu)).Lid(rim, 0.5f, 0xFFC24Au);
        foreach (float z in (ReadOnlySpan<float>)[-0.56f, 0, 0.56f])
            m.AddStretched(new Shape().Lathe(0, 0, 0, 7, 0x86B4D4, (0, 0), (0.24f, 0.3f), (0.3f, 1), (0.12f, 1.9f), (0, 2)), new(1, 1, 1), new(1.05f, 0.62f, z), 0, MathF.PI / 2)
                .Tri(new(-0.8f, 0.68f, z), new(-1.25f, 0.7f, z + 0.2f), new(-1.25f, 0.7f, z - 0.2f), 0x86B4D4);
        // the lid is rolled back
        return m.Rod(new(-1.35f, 1.02f, -0.8f), new(-1.35f, 1.02f, 0.8f), 0.34f, 0xE6EEF7, 9, 0xE8404E);
    }

    /// <summary>A fish on its belly, nose forward.</summary>
    private static Shape Swimmer(uint back, uint belly, uint fins)
    {
        var m = new Shape();
        var body = new Shape().Lathe(0, 0, 0, 10, back, (0, 0), (0.4f, 0.2f), (0.72f, 0.75f), (0.78f, 1.3f), (0.5f, 2.1f), (0.2f, 2.65f), (0.18f, 2.8f));
        m.AddStretched(body, new(1, 1, 0.62f), new(1.5f, 0.85f, 0), 0, MathF.PI / 2).Recolour(c => c.Position.Y < 0.72f, belly);
        m.Extrude(Of(-1.15f, 0.85f, -1.95f, 1.65f, -1.75f, 0.85f, -1.95f, 0.1f), -0.09f, 0.09f, fins, 0.03f)
            .Extrude(Of(0.5f, 1.5f, -0.1f, 2.0f, -0.55f, 1.9f, -0.5f, 1.4f), -0.08f, 0.08f, fins, 0.03f);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Rod(new(0.98f, 1.05f, s * 0.25f), new(0.98f, 1.05f, s * 0.42f), 0.17f, 0xFFFFFF, 8).Rod(new(1.02f, 1.05f, s * 0.3f), new(1.02f, 1.05f, s * 0.46f), 0.09f, 0x2B3350, 7)
                .Tube(fins, 4, (0.3f, 0.75f, s * 0.42f, 0.1f), (-0.15f, 0.6f, s * 0.66f, 0.16f), (-0.45f, 0.55f, s * 0.72f, 0.02f));
        return m;
    }

    private static void Basket(Shape m, float w, float h, float d, uint wicker, uint dark)
    {
        List<Vector2> foot = Rect(-w * 0.42f, -d * 0.42f, w * 0.42f, d * 0.42f), edge = Rect(-w / 2, -d / 2, w / 2, d / 2);
        m.Skin((foot, 0, wicker), (edge, h, wicker)).Lid(edge, h, dark);
        for (int i = 0; i < 3; i++)
        {
            float t = (i + 0.5f) / 3, y = h * t, x = w * (0.42f + 0.08f * t) + 0.03f, z = d * (0.42f + 0.08f * t) + 0.03f;
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Box(0, y - 0.06f, s * z, x * 2, 0.13f, 0.08f, dark, 0.02f).Box(s * x, y - 0.06f, 0, 0.08f, 0.13f, z * 2, dark, 0.02f);
        }
    }
}
