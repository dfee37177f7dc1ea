using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Everything that is carried, earned and won. Each must be told apart at 32 pixels.</summary>
public static partial class Goods
{
    public static Shape Apples()
    {
        var m = new Shape();
        Crate(m, 2.4f, 1.1f, 1.8f);
        (float, float, float, uint)[] apples =
        [
            (-0.72f, 1.2f, -0.4f, 0xF0473A), (0f, 1.25f, -0.42f, 0xE63B36), (0.72f, 1.2f, -0.38f, 0xF0473A), (-0.7f, 1.22f, 0.42f, 0xE63B36),
            (0.02f, 1.22f, 0.45f, 0x8FD03F), (0.74f, 1.2f, 0.42f, 0xF0473A), (-0.36f, 1.75f, 0.05f, 0xF0473A), (0.4f, 1.75f, 0.02f, 0xE63B36),
        ];
        foreach (var (x, y, z, c) in apples)
        {
            m.Ball(x, y, z, 0.43f, c, 9, 0.92f);
            m.Rod(new(x, y + 0.34f, z), new(x + 0.06f, y + 0.56f, z), 0.04f, 0x7A4A2C, 5);
            m.Tri(new(x + 0.04f, y + 0.46f, z), new(x + 0.3f, y + 0.6f, z + 0.1f), new(x + 0.2f, y + 0.48f, z - 0.1f), 0x5CC04A)
                .Tri(new(x + 0.04f, y + 0.46f, z), new(x + 0.2f, y + 0.48f, z - 0.1f), new(x + 0.3f, y + 0.6f, z + 0.1f), 0x5CC04A);
        }
        return m;
    }

    public static Shape Cotton()
    {
        var m = new Shape();
        m.Rod(new(0, 0, 0), new(0.05f, 1.2f, 0), 0.1f, 0x7FA850, 6).Rod(new(0.05f, 0.6f, 0), new(-0.8f, 1.1f, 0.1f), 0.07f, 0x7FA850, 5)
            .Rod(new(0.05f, 0.5f, 0), new(0.9f, 1f, 0.1f), 0.07f, 0x7FA850, 5);
        foreach (var (x, y, z, r) in new[] { (0.05f, 1.75f, 0f, 0.62f), (-0.95f, 1.35f, 0.15f, 0.48f), (1.0f, 1.25f, 0.15f, 0.48f) })
        {
            for (int i = 0; i < 4; i++)
            {
                float a = i * MathF.PI / 2 + 0.5f;
                m.Ball(x + MathF.Cos(a) * r * 0.5f, y, z + MathF.Sin(a) * r * 0.5f, r * 0.7f, 0xFFFFFF, 8);
            }
            m.Ball(x, y + r * 0.55f, z, r * 0.66f, 0xFFFFFF, 8);
            m.Lathe(x, y - r * 0.95f, z, 5, 0xA9743F, (0.05f, 0), (r * 0.75f, r * 0.5f), (r * 0.9f, r * 0.9f), (0, r * 0.5f));
        }
        return m;
    }

    public static Shape Milk()
    {
        var m = new Shape();
        m.Lathe(-0.45f, 0, 0, 12, 0xDCE6F0, (0, 0), (0.72f, 0), (0.78f, 0.12f), (0.78f, 1.35f), (0.42f, 1.8f), (0.42f, 2.02f), (0.56f, 2.1f), (0.56f, 2.3f), (0.2f, 2.42f), (0, 2.42f));
        m.Lathe(-0.45f, 0.5f, 0, 12, 0x4C9CF2, (0.8f, 0), (0.8f, 0.42f));
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Rod(new(-0.45f, 1.3f, s * 0.8f), new(-0.45f, 1.75f, s * 0.72f), 0.07f, 0xB6C4D4, 5);
        m.Lathe(0.85f, 0, 0.5f, 10, 0xFFFFFF, (0, 0), (0.4f, 0), (0.42f, 0.08f), (0.42f, 0.95f), (0.2f, 1.3f), (0.2f, 1.5f))
            .Lathe(0.85f, 1.48f, 0.5f, 10, 0x4C9CF2, (0.25f, 0), (0.25f, 0.16f), (0, 0.18f)).Lathe(0.85f, 0.35f, 0.5f, 10, 0x8FD45A, (0.435f, 0), (0.435f, 0.32f));
        return m;
    }

    public static Shape Logs()
    {
        var m = new Shape();
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 2 - row + (row == 0 ? 1 : 0); i++)
            {
                float z = (i - (2 - row) / 2f) * 0.86f, y = 0.44f + row * 0.75f;
                m.Rod(new(-1.4f + row * 0.1f, y, z), new(1.4f - row * 0.1f, y, z), 0.44f, 0x9A623A, 9, 0xF7D6A2);
                foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                    m.Rod(new(s * (1.4f - row * 0.1f), y, z), new(s * (1.42f - row * 0.1f), y, z), 0.26f, 0xDFA868, 9)
                        .Rod(new(s * (1.42f - row * 0.1f), y, z), new(s * (1.44f - row * 0.1f), y, z), 0.13f, 0xF7D6A2, 7);
            }
        return m;
    }

    public static Shape Sofa()
    {
        var m = new Shape();
        m.Box(-0.55f, 0.25f, 0, 0.55f, 1.45f, 2.8f, 0xF2715C, 0.16f).Box(0.2f, 0.25f, 0, 1.3f, 0.5f, 2.6f, 0xE25A49, 0.1f);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
        {
            m.Box(0.25f, 0.68f, s * 0.62f, 1.15f, 0.32f, 1.2f, 0xFF917C, 0.12f).Box(0.15f, 0.25f, s * 1.5f, 1.6f, 0.92f, 0.42f, 0xF2715C, 0.15f);
            m.Box(-0.18f, 0.95f, s * 0.75f, 0.3f, 0.62f, 0.72f, s > 0 ? 0xFFD257u : 0x5AC8E8u, 0.12f);
            foreach (var x in (ReadOnlySpan<float>)[-0.6f, 0.7f]) m.Box(x, 0, s * 1.4f, 0.18f, 0.3f, 0.18f, 0x9A623A, 0.03f);
        }
        return m;
    }

    public static Shape Steel()
    {
        var m = new Shape();
        var beam = Of(-0.5f, 0, 0.5f, 0, 0.5f, 0.2f, 0.13f, 0.2f, 0.13f, 0.8f, 0.5f, 0.8f, 0.5f, 1, -0.5f, 1, -0.5f, 0.8f, -0.13f, 0.8f, -0.13f, 0.2f, -0.5f, 0.2f);
        var b = new Shape().Extrude(beam, -1.5f, 1.5f, 0x8FB0D2, 0.04f, 0xDCEBFA);
        m.Add(b, 0, 0, -0.56f, MathF.PI / 2).Add(b, 0, 0, 0.56f, MathF.PI / 2).Add(b, 0.1f, 1.02f, 0, MathF.PI / 2);
        foreach (var x in (ReadOnlySpan<float>)[-0.9f, 0.9f]) m.Box(x, 0.97f, 0, 0.16f, 0.1f, 2.3f, 0xFFB52E, 0.02f);
        return m;
    }

    public static Shape Grain()
    {
        var m = new Shape();
        void Sack(float x, float z, float s) => m.Lathe(x, 0, z, 9, 0xE9C48A, (0, 0), (0.62f * s, 0),
            (0.78f * s, 0.3f * s), (0.72f * s, 1.1f * s), (0.4f * s, 1.45f * s), (0.26f * s, 1.5f * s))
            .Lathe(x, 1.42f * s, z, 9, 0xC9824A, (0.3f * s, 0), (0.3f * s, 0.12f * s))
            .Lathe(x, 1.5f * s, z, 9, 0xF3D9A8, (0.26f * s, 0), (0.48f * s, 0.32f * s), (0, 0.2f * s));
        Sack(-0.5f, -0.2f, 1.15f);
        Sack(0.75f, 0.45f, 0.9f);
        m.Box(-0.5f + 0.84f, 0.5f, 0.1f, 0.06f, 0.5f, 0.5f, 0xF4B93A, 0.02f);
        return m;
    }

    public static Shape Fuel()
    {
        var m = new Shape();
        m.Extrude(Chamfer(Of(-0.95f, 0, 0.95f, 0, 0.95f, 1.7f, 0.45f, 2.15f, -0.95f, 2.15f), 0.16f), -0.42f, 0.42f, 0xF0503C, 0.12f);
        m.Box(-0.45f, 2.1f, 0, 0.75f, 0.34f, 0.22f, 0xC93E2E, 0.06f).Rod(new(0.62f, 1.92f, 0), new(0.9f, 2.25f, 0), 0.2f, 0x3A4560, 8);
        m.Extrude(Chamfer(Of(-0.62f, 0.35f, 0.62f, 0.35f, 0.62f, 1.5f, -0.62f, 1.5f), 0.14f), -0.47f, 0.47f, 0xFF7A62, 0.04f);
        m.Extrude(Of(0, 1.38f, -0.3f, 0.9f, -0.28f, 0.62f, 0, 0.46f, 0.28f, 0.62f, 0.3f, 0.9f), -0.52f, 0.52f, 0xFFFFFF, 0.03f);
        return m;
    }

    public static Shape Coin()
    {
        var m = new Shape();
        m.Rod(new(-0.16f, 1.2f, 0), new(0.16f, 1.2f, 0), 1.2f, 0xE9960F, 28, 0xFFC62B);
        m.Rod(new(0.1f, 1.2f, 0), new(0.2f, 1.2f, 0), 1.02f, 0xFFE072, 28, 0xFFD447);
        m.Rod(new(0.1f, 1.2f, 0), new(0.22f, 1.2f, 0), 0.86f, 0xE9A21B, 28, 0xFFB92A);
        var star = new Shape().Extrude(Star(0, 0, 0.66f, 0.31f), 0, 0.34f, 0xFFEFA8, 0.06f, 0xFFFBE0);
        return m.Add(star, Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(0.02f, 1.2f, 0));
    }

    public static Shape Notes()
    {
        var m = new Shape();
        for (int i = 0; i < 3; i++) m.Add(Bundle(), i * 0.05f, i * 0.4f, i * 0.08f, i * 0.14f - 0.1f);
        return m.Add(new Shape().Lathe(0, 0, 0, 14, 0x2F8A34, (0.42f, 0), (0.42f, 0.05f), (0, 0.05f)), 0.1f, 1.13f, 0.16f);
    }

    public static Shape Ticket()
    {
        // bites at both ends, a star in the middle
        var card = new Shape()
            .Extrude(Chamfer(Of(-1.5f, -0.8f, 1.5f, -0.8f, 1.5f, -0.25f, 1.25f, 0, 1.5f, 0.25f, 1.5f, 0.8f, -1.5f, 0.8f, -1.5f, 0.25f, -1.25f, 0, -1.5f, -0.25f), 0.08f), -0.08f, 0.08f, 0xFF9A2E, 0.04f);
        card.Extrude(Rect(-1.05f, -0.58f, 1.05f, 0.58f), -0.1f, 0.1f, 0xFFD257, 0.02f).Extrude(Star(0, -0.02f, 0.46f, 0.2f), -0.16f, 0.16f, 0xFFFBE0, 0.03f);
        return new Shape().Add(card, Matrix4x4.CreateRotationZ(0.22f));
    }

    public static Shape Gift() => Gift(0xF2566E, 0xFF7088);

    private static Shape Gift(uint paper, uint lid)
    {
        var m = new Shape();
        m.Box(0, 0, 0, 1.9f, 1.35f, 1.9f, paper, 0.07f).Box(0, 1.25f, 0, 2.1f, 0.42f, 2.1f, lid, 0.08f);
        m.Box(0, 0, 0, 1.96f, 1.3f, 0.42f, 0xFFD447, 0.02f).Box(0, 0, 0, 0.42f, 1.3f, 1.96f, 0xFFD447, 0.02f).Box(0, 1.27f, 0, 2.15f, 0.45f, 0.46f, 0xFFE072, 0.04f)
            .Box(0, 1.27f, 0, 0.46f, 0.45f, 2.15f, 0xFFE072, 0.04f);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Add(new Shape().Extrude(Chamfer(Of(0, 0, 0.75f, 0.12f, 0.85f, 0.55f, 0.5f, 0.75f), 0.15f), -0.2f, 0.2f, 0xFFD447, 0.06f),
                Matrix4x4.CreateRotationY(s > 0 ? -MathF.PI / 2 : MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 1.68f, 0));
        m.Ball(0, 1.86f, 0, 0.2f, 0xFFB52E, 8);
        return m;
    }

    public static Shape Trophy()
    {
        var m = new Shape();
        m.Box(0, 0, 0, 1.3f, 0.5f, 1.3f, 0x7A4A2C, 0.08f).Box(0, 0.45f, 0, 1, 0.18f, 1, 0xA9683C, 0.05f);
        m.Lathe(0, 0.6f, 0, 12, 0xFFC62B, (0.42f, 0), (0.16f, 0.25f), (0.16f, 0.55f), (0.55f, 0.8f),
            (0.86f, 1.4f), (0.92f, 2.05f), (0.98f, 2.1f), (0.98f, 2.2f), (0.8f, 2.2f), (0.7f, 1.5f), (0, 1.2f));
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Rod(new(0, 2.5f, s * 0.85f), new(0, 2.5f, s * 1.35f), 0.1f, 0xF0A41C, 6).Rod(new(0, 2.5f, s * 1.35f), new(0, 1.85f, s * 1.25f), 0.1f, 0xF0A41C, 6)
                .Rod(new(0, 1.85f, s * 1.25f), new(0, 1.5f, s * 0.62f), 0.1f, 0xF0A41C, 6);
        return m.Add(new Shape().Extrude(Star(0, 0, 0.42f, 0.2f), 0, 0.14f, 0xFFF5C4, 0.04f), Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(0.8f, 2.08f, 0));
    }

    public static Shape Crown()
    {
        var m = new Shape().Lathe(0, 0, 0, 20, 0xFFB92A, (1.15f, 0), (1.2f, 0.42f), (1.02f, 0.42f), (0.98f, 0.1f));
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.Tau / 5 + 0.32f, b = a + MathF.Tau / 10, z = a - MathF.Tau / 10;
            Vector3 P(float t, float r, float y) => new(MathF.Cos(t) * r, y, MathF.Sin(t) * r);
            m.Tri(P(b, 1.18f, 0.4f), P(z, 1.18f, 0.4f), P(a, 1.45f, 1.5f), 0xFFCB3D).Tri(P(z, 1.04f, 0.4f), P(b, 1.04f, 0.4f), P(a, 1.45f, 1.5f), 0xD98A12);
            m.Ball(MathF.Cos(a) * 1.45f, 1.56f, MathF.Sin(a) * 1.45f, 0.19f, 0xFF5A6E, 8);
            m.Ball(MathF.Cos(b) * 1.2f, 0.21f, MathF.Sin(b) * 1.2f, 0.13f, 0x4CC2F2, 7);
        }
        return m;
    }

    private static void Crate(Shape m, float w, float h, float d, uint wood = 0xD99B5B)
    {
        m.Box(0, 0, 0, w - 0.1f, h * 0.96f, d - 0.1f, 0x9A6238, 0.02f);
        for (int i = 0; i < 3; i++)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Box(0, 0.05f + i * h / 3, s * d / 2, w, h / 3 - 0.08f, 0.1f, wood, 0.03f).Box(s * w / 2, 0.05f + i * h / 3, 0, 0.1f, h / 3 - 0.08f, d, wood, 0.03f);
        foreach (var a in (ReadOnlySpan<float>)[-1, 1])
            foreach (var b in (ReadOnlySpan<float>)[-1, 1]) m.Box(a * (w / 2 + 0.02f), 0, b * (d / 2 + 0.02f), 0.2f, h + 0.02f, 0.2f, 0xF0BC7C, 0.03f);
    }
}
