using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>The one in the picture that greets the player. Those that he owns are among the buildings.</summary>
public static class Farmstead
{
    public static Shape Make()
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
}
