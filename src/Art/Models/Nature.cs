using Art.Modelling;

namespace Art.Models;

/// <summary>Trees, and the smoke of chimneys.</summary>
public static class Nature
{
    public static Shape Tree(int seed = 0)
    {
        var r = new Random(seed * 7);
        float h = 0.9f + r.NextSingle() * 0.3f;
        uint leaves = seed switch { 0 => Paint.Leaf, 1 => 0x67BF4B, 2 => 0x43A55A, _ => 0x7CC94E };
        return new Shape().Lathe(0, 0, 0, 5, Paint.Bark, (0.32f, 0), (0.2f, 1.5f * h))
            .Lathe(0, 1.1f * h, 0, 7, leaves, (0.2f, 0), (1.35f, 0.55f), (1.5f, 1.35f), (0.95f, 2.35f), (0, 2.75f));
    }

    public static Shape Fir(int seed = 0)
    {
        var r = new Random(seed * 7 + 1);
        float h = 0.9f + r.NextSingle() * 0.3f;
        var m = new Shape().Lathe(0, 0, 0, 5, Paint.Bark, (0.26f, 0), (0.2f, 1));
        for (int i = 0; i < 3; i++) m.Lathe(0, 0.7f + i * 1.05f * h, 0, 7, Paint.Pine, (0, 0.12f), (1.35f - i * 0.32f, 0), (0, 1.75f - i * 0.12f));
        return m;
    }

    public static Shape Palm()
    {
        var m = new Shape().Rod(new(0, 0, 0), new(0.35f, 1.6f, 0), 0.2f, Paint.Wood, 6).Rod(new(0.35f, 1.6f, 0), new(0.45f, 3.2f, 0), 0.16f, Paint.Wood, 6);
        for (int i = 0; i < 7; i++)
        {
            float a = i * MathF.Tau / 7;
            Vector3 o = new(0.45f, 3.25f, 0), way = new(MathF.Cos(a), 0, MathF.Sin(a)), side = new(-way.Z * 0.34f, 0, way.X * 0.34f);
            Vector3 knee = o + way * 1.1f + new Vector3(0, 0.28f, 0), tip = o + way * 2.1f - new Vector3(0, 0.5f, 0);
            uint c = i % 2 == 0 ? Paint.Leaf : 0x6CC24A;
            m.Tri(o, knee + side, knee - side, c).Tri(knee - side, knee + side, tip, c);
        }
        return m;
    }

    /// <summary>One ball of smoke; a chimney's plume is several that rise and grow.</summary>
    public static Shape Puff() => new Shape().Lathe(0, 0, 0, 7, 0xFFFFFF, (0, -0.9f), (0.75f, -0.45f), (0.95f, 0.15f), (0.6f, 0.75f), (0, 0.95f));
}
