using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

public static class People
{
    /// <summary>Head and shoulders for portraits.</summary>
    public static Shape Bust(Look l)
    {
        var m = new Shape();
        // shoulders and neck
        var body = new Shape().Lathe(0, 0, 0, 14, l.Shirt, (0, 0), (1.28f, 0), (1.36f, 0.5f), (1.22f, 1f), (0.8f, 1.32f), (0.42f, 1.42f));
        m.Add(body, Matrix4x4.CreateScale(0.72f, 1, 1.12f));
        m.Lathe(0, 1.2f, 0, 10, l.Skin, (0.4f, 0), (0.38f, 0.6f));
        m.Lathe(0, 1.16f, 0, 12, l.Accent, (0.8f, 0), (0.56f, 0.36f), (0.5f, 0.3f));
        // head: a ball with a chin
        var head = new Shape().Lathe(0, 0, 0, 14, l.Skin, (0, 0), (0.5f, 0.06f), (0.82f, 0.34f), (0.96f, 0.8f), (0.97f, 1.3f), (0.8f, 1.75f), (0.45f, 2f), (0, 2.06f));
        m.Add(head, Matrix4x4.CreateScale(0.98f, 1, 0.96f) * Matrix4x4.CreateTranslation(0.06f, 1.55f, 0));
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
        {
            m.Ball(0.02f, 2.45f, s * 0.97f, 0.2f, l.Skin, 8);
            // eyes: white, dark, a spark
            m.Ball(0.92f, 2.52f, s * 0.36f, 0.155f, 0x2B3350, 10, 1.3f);
            m.Ball(1.06f, 2.61f, s * 0.36f - 0.05f, 0.05f, 0xFFFFFF, 6);
            m.Add(new Shape().Box(0, 0, 0, 0.1f, 0.085f, 0.36f, l.Hair, 0.02f), Matrix4x4.CreateRotationX(s * 0.14f) * Matrix4x4.CreateTranslation(0.98f, 2.84f, s * 0.38f));
            var cheek = Matrix4x4.CreateRotationZ(-MathF.PI / 2 + 0.15f) * Matrix4x4.CreateRotationY(-s * 0.62f) * Matrix4x4.CreateTranslation(0.84f, 2.2f, s * 0.56f);
            m.Add(new Shape().Lathe(0, 0, 0, 8, 0xFF9C8C, (0.15f, 0), (0, 0.02f)), cheek);
            if (l.Glasses)
                m.Rod(new(1.06f, 2.55f, s * 0.37f), new(1.09f, 2.55f, s * 0.37f), 0.31f, 0x39C0E8, 14)
                    .Rod(new(1.02f, 2.55f, s * 0.37f), new(1.07f, 2.55f, s * 0.37f), 0.36f, 0x39456A, 14);
        }
        m.Ball(1.06f, 2.28f, 0, 0.13f, Paint.Lighter(l.Skin, 0.12f), 8);
        if (l.Beard)
            m.Add(new Shape().Lathe(0, 0, 0, 14, l.Hair, (0, 0), (0.56f, 0.02f), (0.9f, 0.3f), (1.02f, 0.72f), (0.96f, 0.84f)), Matrix4x4.CreateTranslation(0.05f, 1.48f, 0));
        // a smile: a thin curved wedge
        var smile = Enumerable.Range(0, 9).Select(i => new Vector2(-0.3f + i * 0.075f, 0.1f * MathF.Pow((i - 4) / 4f, 2))).ToList();
        var mouth = new Shape().Extrude([.. smile, new(0.22f, 0.12f), new(-0.22f, 0.12f)], 0, 0.1f, 0xFFFFFF, 0, 0xB5413A);
        m.Add(mouth, Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(l.Beard ? 1f : 0.94f, 1.92f, 0));
        // hair
        // a ball set back from the face: where it leaves the head is the hairline
        bool bare = l.Hat is Hat.None or Hat.Headset;
        m.Ball(bare ? -0.18f : -0.26f, bare ? 2.86f : 2.6f, 0, 1.08f, l.Hair, 14, bare ? 0.9f : 1);
        if (bare)
            for (int i = 0; i < 4; i++)
                m.Ball(0.62f - i * 0.04f, 3.36f + (i == 1 || i == 2 ? 0.08f : 0), (0.6f - i * 0.4f) * (l.LongHair ? -1 : 1), 0.36f, l.Hair, 9, 0.8f);
        if (l.LongHair)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Add(new Shape().Lathe(0, 0, 0, 8, l.Hair, (0, 0), (0.3f, 0.25f), (0.42f, 1f), (0.36f, 1.7f), (0, 2)), -0.32f, 0.95f, s * 0.86f);
        switch (l.Hat)
        {
            case Hat.Cap:
                m.Lathe(0.02f, 2.95f, 0, 14, l.Accent, (1.07f, 0), (1.06f, 0.35f), (0.82f, 0.78f), (0.4f, 0.98f), (0, 1.02f))
                    .Lathe(0.02f, 2.93f, 0, 14, Paint.Lighter(l.Accent, 0.35f), (1.1f, 0), (1.1f, 0.18f));
                m.Raise(Chamfer(Of(0.7f, -0.95f, 1.5f, -0.72f, 1.66f, 0, 1.5f, 0.72f, 0.7f, 0.95f), 0.12f), 2.9f, 3.02f, l.Accent, 0.03f);
                m.Add(new Shape().Extrude(Star(0, 0, 0.24f, 0.11f), 0, 0.1f, 0xFFE072, 0.02f), Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(1.0f, 3.36f, 0));
                break;
            case Hat.Helmet:
                m.Lathe(0.02f, 2.9f, 0, 14, l.Accent, (1.3f, 0), (1.32f, 0.1f), (1.12f, 0.14f), (1.08f, 0.5f), (0.82f, 0.95f), (0.4f, 1.14f), (0, 1.18f))
                    .Box(0, 3.05f, 0, 1.7f, 0.98f, 0.34f, Paint.Lighter(l.Accent, 0.4f), 0.16f);
                break;
            case Hat.Straw:
                m.Lathe(0.02f, 2.98f, 0, 16, 0xF4CF77, (0, 0), (1.75f, 0.05f), (1.72f, 0.14f), (1.02f, 0.16f), (0.92f, 0.72f), (0.6f, 0.9f), (0, 0.92f))
                    .Lathe(0.02f, 3.14f, 0, 16, l.Accent, (1.05f, 0), (1.01f, 0.22f));
                break;
            case Hat.Headset:
                m.Add(new Shape().Rod(new(0, 0, -1.08f), new(0, 0, 1.08f), 0.34f, l.Accent, 12), 0.02f, 2.45f, 0);
                m.Rod(new(0.05f, 2.25f, 1.12f), new(0.95f, 1.86f, 0.62f), 0.05f, 0x3A4560, 6);
                m.Ball(0.98f, 1.85f, 0.58f, 0.11f, 0x3A4560, 8);
                break;
        }
        return m;
    }

    /// <summary>A whole figure for pictures: passengers, drivers.</summary>
    public static Shape Person(uint skin, uint hair, uint shirt, uint trousers)
    {
        var m = new Shape();
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Box(0, 0, s * 0.24f, 0.42f, 0.95f, 0.4f, trousers, 0.08f).Box(0.08f, 0, s * 0.24f, 0.62f, 0.2f, 0.42f, 0x3A4560, 0.06f)
                .Box(0, 0.95f, s * 0.66f, 0.32f, 0.95f, 0.26f, shirt, 0.1f);
        m.Box(0, 0.85f, 0, 0.62f, 1.15f, 1.02f, shirt, 0.16f);
        m.Ball(0, 2.5f, 0, 0.62f, skin, 10, 0.95f);
        m.Ball(-0.1f, 2.68f, 0, 0.64f, hair, 10, 0.85f);
        foreach (var s in (ReadOnlySpan<float>)[-0.22f, 0.22f]) m.Box(0.56f, 2.36f, s, 0.08f, 0.18f, 0.1f, 0x2E3440, 0.02f);
        return m;
    }

    public static Shape Driver()
    {
        var m = Person(0xFFCFA3, 0x7A4A2C, 0xFF9A2E, 0x33507F);
        m.Lathe(-0.04f, 2.62f, 0, 12, 0x2F7FE0, (0.72f, 0), (0.7f, 0.22f), (0.5f, 0.48f), (0, 0.58f)).Box(0.62f, 2.62f, 0, 0.62f, 0.1f, 0.9f, 0x1F5FB8, 0.03f);
        var steering = new Shape().Lathe(0, 0, 0, 16, 0x3A4560, (0.36f, 0), (0.62f, 0), (0.62f, 0.14f), (0.36f, 0.14f)).Box(0, 0.02f, 0, 1, 0.1f, 0.16f, 0x9FB0C4, 0.02f);
        return m.Add(steering, Matrix4x4.CreateRotationZ(-0.9f) * Matrix4x4.CreateTranslation(0.85f, 1.35f, 0));
    }

    public static Shape Passengers() => new Shape().Add(Person(0xFFCFA3, 0x7A4A2C, 0x4C9CF2, 0x33507F), 0, 0, -0.75f, -0.15f)
        .Add(Person(0xC98B5E, 0x2E2A33, 0xFFB52E, 0x7A5BB8), 0.35f, 0, 0.75f, 0.1f, 0.94f)
        .Add(new Shape().Box(0, 0.05f, 0, 0.4f, 0.85f, 0.75f, 0xE0604C, 0.08f).Box(0, 0.9f, 0, 0.1f, 0.25f, 0.36f, 0x3A4560, 0.03f), 0.95f, 0, -0.05f);
}
