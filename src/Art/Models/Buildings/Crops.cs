using Art.Modelling;

namespace Art.Models.Buildings;

/// <summary>Single plants and animals of the farms.</summary>
public static class Crops
{
    /// <summary>A tree that is only there to be green.</summary>
    public static Shape Tree(int kind) => Shape.Far ? new Shape().Lathe(0, 0.6f, 0, 4, kind % 2 == 0 ? Paint.Leaf : 0x67BF4Bu, (0.4f, 0), (1.6f, 1.1f), (0, 3.2f)) : Nature.Tree(kind % 4);

    public static Shape Fir(int kind) => Shape.Far ? new Shape().Lathe(0, 0.4f, 0, 4, Paint.Pine, (1.4f, 0), (0, 4.2f)) : Nature.Fir(kind % 4);

    /// <summary>A round tree full of fruit that can be seen from afar.</summary>
    public static Shape FruitTree(uint leaves, uint fruit, float high = 1.9f)
    {
        if (Shape.Far) return new Shape().Lathe(0, high * 0.35f, 0, 5, leaves, (0.1f, 0), (0.95f, 0.7f), (0, 1.7f));
        var m = new Shape().Lathe(0, 0, 0, 4, Paint.Bark, (0.2f, 0), (0.14f, high * 0.5f))
            .Lathe(0, high * 0.35f, 0, 7, leaves, (0.1f, 0), (0.82f, 0.35f), (0.9f, 0.9f), (0.5f, 1.45f), (0, 1.6f));
        for (int i = 0; i < 5; i++)
        {
            float a = i * 2.4f, up = i % 3 * 0.42f;
            Fruit(m, MathF.Cos(a) * (0.84f - up * 0.35f), high * 0.35f + 0.42f + up, MathF.Sin(a) * (0.84f - up * 0.35f), 0.28f, fruit);
        }
        return m;
    }

    /// <summary>Fruit that hangs from the trunk, under a few large leaves.</summary>
    public static Shape PodTree(uint leaves, uint pods)
    {
        if (Shape.Far) return new Shape().Lathe(0, 0.5f, 0, 4, leaves, (0.2f, 0), (1.05f, 1.2f), (0, 1.9f));
        var m = new Shape().Lathe(0, 0, 0, 5, Paint.Bark, (0.2f, 0), (0.15f, 1.6f)).Lathe(0, 1.45f, 0, 6, leaves, (0.2f, 0), (1.05f, 0.25f), (0.55f, 0.75f), (0, 0.95f));
        for (int i = 0; i < 4; i++) Fruit(m, MathF.Cos(i * 1.57f) * 0.28f, 0.55f + i % 2 * 0.45f, MathF.Sin(i * 1.57f) * 0.28f, 0.23f, pods, 1.6f);
        return m;
    }

    /// <summary>A slim tree with a cut in its bark and a bowl for the milk.</summary>
    public static Shape RubberTree()
    {
        if (Shape.Far) return new Shape().Lathe(0, 1, 0, 4, 0x3F9A5A, (0.2f, 0), (0.8f, 1), (0, 2.2f));
        var m = new Shape().Lathe(0, 0, 0, 5, 0xC09A74, (0.2f, 0), (0.15f, 1.9f)).Lathe(0, 1.6f, 0, 6, 0x3F9A5A, (0.1f, 0), (0.7f, 0.35f), (0.62f, 1), (0, 1.55f));
        return m.Box(0, 0.75f, 0, 0.38f, 0.14f, 0.38f, Paint.White, 0).Lathe(0, 0.4f, 0.34f, 5, Paint.White, (0.12f, 0), (0.24f, 0.24f), (0, 0.2f));
    }

    /// <summary>A bush with berries or blossoms on top.</summary>
    public static Shape Bush(uint leaves, uint fruit, float r = 0.42f)
    {
        var m = new Shape().Lathe(0, 0, 0, 5, leaves, (r, 0), (r * 0.95f, r * 0.8f), (0, r * 1.5f));
        for (int i = 0; i < 3; i++) Fruit(m, MathF.Cos(i * 2.1f + 1.2f) * r * 0.6f, r * 1.1f, MathF.Sin(i * 2.1f + 1.2f) * r * 0.6f, r * 0.46f, fruit);
        return m;
    }

    /// <summary>Cotton, ready to be picked.</summary>
    public static Shape Cotton() => new Shape().Lathe(0, 0, 0, 5, 0x6CB84E, (0.4f, 0), (0.44f, 0.35f)).Lathe(0, 0.3f, 0, 6, Paint.White, (0.46f, 0), (0.4f, 0.35f), (0, 0.55f));

    public static Shape Beet() => new Shape().Lathe(0, 0, 0, 5, 0xC2407C, (0.38f, 0), (0.3f, 0.3f)).Lathe(0, 0.28f, 0, 5, 0x4FAE46, (0.44f, 0.12f), (0, 0.55f));

    public static Shape Cow(uint patches = 0x4A4A68)
    {
        var m = new Shape().Box(0, 0.35f, 0, 1.05f, 0.55f, 0.5f, Paint.White, 0.08f).Box(-0.15f, 0.5f, 0, 0.45f, 0.42f, 0.53f, patches, 0)
            .Box(0.66f, 0.62f, 0, 0.36f, 0.36f, 0.34f, patches, 0.05f).Box(0.84f, 0.6f, 0, 0.12f, 0.2f, 0.3f, 0xFFB0A0, 0);
        foreach (var x in (ReadOnlySpan<float>)[-0.38f, 0.38f]) m.Box(x, 0, 0, 0.15f, 0.4f, 0.44f, Paint.White, 0);
        return m;
    }

    public static Shape Hen() => new Shape().Lathe(0, 0.08f, 0, 6, Paint.White, (0.1f, 0), (0.3f, 0.2f), (0.18f, 0.42f), (0, 0.45f)).Box(0.24f, 0.32f, 0, 0.2f, 0.34f, 0.18f, Paint.White, 0)
        .Box(0.24f, 0.64f, 0, 0.16f, 0.14f, 0.08f, 0xF0402E, 0).Box(0.38f, 0.44f, 0, 0.14f, 0.08f, 0.08f, 0xFFA62E, 0);

    private static void Fruit(Shape m, float x, float y, float z, float r, uint colour, float long_ = 1) => m.Lathe(x, y, z, 4, colour, (0, -r * long_), (r, 0), (0, r * long_));
}
