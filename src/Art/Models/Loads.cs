using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Cargo as it lies on a lorry, around the middle of the floor: two metres wide and as long as the bed.</summary>
public static class Loads
{
    private const float Width = 2, Height = 2.3f;

    public static Shape Of(Good good, float length) => good.Load is { } load ? load(length) : Row(good.Make, length);

    /// <summary>Boxes of all sizes, for a lorry that carries everything.</summary>
    public static Shape Parcels(float length)
    {
        var m = new Shape();
        uint[] colours = [0xE8B878, 0xD99B5B, 0xF2CE96, 0x5FB8E8, 0xF5B52E];
        int along = (int)(length / 1.2f);
        float step = length / along;
        for (int i = 0; i < along; i++)
            for (int k = 0; k < 2; k++)
                for (int up = 0; up < 1 + (i + k) % 2; up++)
                {
                    float x = -length / 2 + (i + 0.5f) * step, z = (k - 0.5f) * 0.98f;
                    m.Box(x, up * 0.85f, z, step * 0.92f, 0.83f, 0.92f, colours[(i * 3 + k * 2 + up * 4) % 5], 0.06f).Box(x, up * 0.85f + 0.02f, z, 0.16f, 0.83f, 0.94f, Paint.Cream, 0);
                }
        return m;
    }

    /// <summary>A load that was poured in, with some pieces on top.</summary>
    public static Shape Heap(float length, uint colour, uint pieces)
    {
        var m = new Shape();
        float l = length / 2;
        List<Vector2> edge = Rect(-l, -Width / 2, l, Width / 2), shoulder = Rect(-l + 0.25f, -0.72f, l - 0.25f, 0.72f), crown = Rect(-l + 0.75f, -0.22f, l - 0.75f, 0.22f);
        m.Skin((edge, 0, colour), (edge, 0.55f, colour), (shoulder, 1.1f, colour), (crown, 1.45f, colour)).Lid(crown, 1.45f, colour);
        int count = (int)(length * 1.6f);
        for (int i = 0; i < count; i++)
        {
            float x = -l + 0.5f + i * (length - 1) / (count - 1), z = (i * 0.618f % 1 - 0.5f) * 1.3f, y = 1.42f - MathF.Abs(z) * 0.62f - MathF.Max(0, MathF.Abs(x) - l + 0.75f) * 0.6f;
            m.Add(new Shape().Lathe(0, 0, 0, 5, pieces, (0.3f, -0.1f), (0.24f, 0.14f), (0, 0.22f)), x, y, z, i);
        }
        return m;
    }

    public static Shape Logs(float length)
    {
        var m = new Shape();
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3 - row; i++)
            {
                float z = (i - (2 - row) / 2f) * 0.66f, y = 0.33f + row * 0.57f, l = length / 2 - (row + i) % 2 * 0.12f;
                m.Rod(new(-l, y, z), new(l, y, z), 0.33f, (row + i) % 2 == 0 ? 0x9A623Au : 0x8A5632u, 7, 0xF7D6A2);
            }
        return m;
    }

    public static Shape Planks(float length)
    {
        var m = new Shape();
        for (int row = 0; row < 4; row++)
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
                m.Box((row + s) * 0.05f, row * 0.36f, s * 0.49f, length - 0.25f, 0.33f, 0.94f, row % 2 == 0 == s > 0 ? 0xF0BC7Cu : 0xDFA260u, 0.04f);
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.3f]) m.Box(x * length, 0, 0, 0.16f, 1.47f, Width, 0x2FB8A6, 0);
        return m;
    }

    public static Shape Steel(float length)
    {
        var m = new Shape();
        for (int row = 0; row < 2; row++)
            foreach (var s in (ReadOnlySpan<float>)[-0.5f, 0.5f])
                foreach (var (y, high, wide, colour) in new[] { (0f, 0.14f, 0.9f, 0xDCEBFAu), (0.14f, 0.42f, 0.22f, 0x8FB0D2u), (0.56f, 0.14f, 0.9f, 0xC4D8EEu) })
                    m.Box(0, y + row * 0.72f, s, length - 0.2f, high, wide, colour, 0);
        return m;
    }

    public static Shape Cotton(float length)
    {
        var m = new Shape();
        int bales = (int)(length / 1.25f);
        float step = length / bales;
        for (int i = 0; i < bales; i++)
            m.Box(-length / 2 + (i + 0.5f) * step, 0, 0, step * 0.92f, 1.35f, Width * 0.95f, 0xFFFFFF, 0.2f)
                .Box(-length / 2 + (i + 0.5f) * step, -0.02f, 0, 0.2f, 1.4f, Width * 0.97f, 0x7FB850, 0);
        return m;
    }

    public static Shape Crates(float length, uint fruit)
    {
        var m = new Shape();
        (float, float, float)[] fruits = Shape.Far ? [(0, 0, 0.52f)] : [(-0.22f, -0.2f, 0.28f), (0.24f, 0.18f, 0.3f), (0.2f, -0.22f, 0.25f), (-0.24f, 0.22f, 0.27f)];
        int count = (int)(length / 1.25f);
        float step = length / count;
        for (int i = 0; i < count; i++)
            foreach (var s in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            {
                float x = -length / 2 + (i + 0.5f) * step;
                m.Box(x, 0, s, step * 0.92f, 0.75f, 0.92f, i % 2 == 0 == s > 0 ? 0xE8B070u : 0xD0904Eu, 0);
                foreach (var (u, w, r) in fruits)
                    m.Lathe(x + u, 0.66f, s + w, 5, fruit, (r, 0), (r * 0.8f, 0.3f), (0, 0.42f));
            }
        return m;
    }

    public static Shape Sacks(float length, uint cloth, uint mark)
    {
        var m = new Shape();
        int count = (int)(length / 1.25f);
        float step = length / count;
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < count - row; i++)
                foreach (var s in (ReadOnlySpan<float>)[-0.5f, 0.5f])
                {
                    float x = -length / 2 + (i + 0.5f + row * 0.5f) * step;
                    m.Box(x, row * 0.62f, s * 0.98f, step * 0.96f, 0.64f, 0.96f, cloth, 0.18f).Box(x, row * 0.62f, s * 0.98f, 0.3f, 0.66f, 0.98f, mark, 0);
                }
        return m;
    }

    /// <summary>The thing itself, large and clear: as often as the bed has room, its long side along the way.</summary>
    private static Shape Row(Func<Shape> make, float length)
    {
        // from the map nobody sees more of it than its outline
        var thing = Shape.Close ? make() : Shape.Build(make, Shape.Smallest * 2);
        var (low, high) = thing.Bounds();
        var size = high - low;
        bool turned = size.Z > size.X;
        if (turned) size = new(size.Z, size.Y, size.X);

        float scale = MathF.Min(MathF.Min(Width / size.Z, Height / size.Y), length / size.X);
        int count = Math.Max(1, (int)(length / (size.X * scale) + 0.1f));
        scale = MathF.Min(scale, length / (size.X * count));
        int rows = thing.Triangles * count > 300 && !Shape.Close ? 1 : Math.Max(1, (int)(Width / (size.Z * scale * 1.1f)));
        var middle = (low + high) / 2;
        var m = new Shape();
        for (int i = 0; i < count; i++)
            for (int k = 0; k < Math.Min(rows, 2); k++)
                m.Add(thing, Matrix4x4.CreateTranslation(-middle.X, -low.Y, -middle.Z) * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(turned ? -MathF.PI / 2 : 0)
                    * Matrix4x4.CreateTranslation((i - (count - 1) / 2f) * length / count, 0, rows > 1 ? k - 0.5f : 0));
        return m;
    }
}
