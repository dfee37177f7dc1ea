using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

// Things that farms, pits and mines give.
public static partial class Goods
{
    public static Shape Wheat()
    {
        var m = new Shape();
        for (int i = 0; i < 9; i++)
        {
            float a = i * 2.4f, r = 0.12f + 0.13f * MathF.Sqrt(i), x = MathF.Cos(a) * r, z = MathF.Sin(a) * r;
            m.Tube(0xE8B23A, 4, (x * 2.4f, 0, z * 2.4f, 0.11f), (x, 1.2f, z, 0.1f), (x * 2.6f, 2.2f, z * 2.6f, 0.08f));
            m.Tube(i % 2 == 0 ? 0xFFD04Au : 0xF7BE38u, 5, (x * 2.5f, 2.05f, z * 2.5f, 0.08f),
                (x * 2.9f, 2.45f, z * 2.9f, 0.25f), (x * 3.3f, 2.95f, z * 3.3f, 0.2f), (x * 3.7f, 3.4f, z * 3.7f, 0.02f));
        }
        return m.Lathe(0, 0.98f, 0, 9, 0xF0503C, (0.62f, 0), (0.66f, 0.2f), (0.62f, 0.42f));
    }

    public static Shape Salt()
    {
        var m = Heap(1.45f, 1.5f, 0xFFFFFF, 0xE4F1FB);
        m.Rod(new(0.15f, 1f, 0.2f), new(-0.9f, 2.7f, -0.3f), 0.1f, 0xB97A48, 6).Rod(new(-1.15f, 2.6f, -0.3f), new(-0.7f, 2.85f, -0.3f), 0.11f, 0xB97A48, 6);
        m.Add(new Shape().Box(0, -0.5f, 0, 0.14f, 0.9f, 0.8f, 0x3E8EF0, 0.05f), Matrix4x4.CreateRotationZ(0.55f) * Matrix4x4.CreateTranslation(0.22f, 1.1f, 0.22f));
        return m;
    }

    public static Shape Sand()
    {
        // a castle from a bucket
        var m = Heap(1.7f, 0.6f, 0xF2CF7A, 0xF2CF7A);
        foreach (var (x, z, r, h) in new[] { (0f, 0f, 0.72f, 1.7f), (-0.85f, 0.75f, 0.42f, 1.15f), (0.9f, 0.7f, 0.42f, 1.15f), (0.85f, -0.75f, 0.42f, 1.15f) })
        {
            m.Lathe(x, 0.1f, z, 8, 0xFFE09A, (r * 1.15f, 0), (r, h), (0, h));
            for (int i = 0; i < 4; i++)
                m.Box(x + MathF.Cos(i * 1.571f + 0.4f) * r * 0.72f, h + 0.05f, z + MathF.Sin(i * 1.571f + 0.4f) * r * 0.72f, r * 0.5f, 0.26f, r * 0.5f, 0xFFE09A, 0.03f);
        }
        return m.Rod(new(0, 1.7f, 0), new(0, 3, 0), 0.06f, Paint.White, 5).Extrude(Of(0, 2.95f, 0.75f, 2.7f, 0, 2.4f), -0.04f, 0.04f, 0xF0503C);
    }

    public static Shape Clay()
    {
        var m = new Shape();
        m.Lathe(-0.3f, 0, 0, 12, 0xD9744E, (0, 0), (0.6f, 0), (1.15f, 0.75f), (1.15f, 1.25f), (0.55f, 1.95f), (0.5f, 2.2f), (0.78f, 2.45f), (0.6f, 2.45f), (0.4f, 2.15f))
            .Lathe(-0.3f, 1.02f, 0, 12, 0xFFE3C2, (1.2f, -0.16f), (1.2f, 0.16f));
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Tube(0xC26240, 6, (-0.3f, 2.1f, s * 0.5f, 0.12f), (-0.3f, 2.2f, s * 1.05f, 0.12f), (-0.3f, 1.5f, s * 1.15f, 0.12f));
        return Lump(Lump(m, 1.05f, 0.35f, 0.75f, 0.55f, 0xC26240, 1), 1.35f, 0.3f, -0.2f, 0.42f, 0xD9744E, 2);
    }

    public static Shape Coal() => Pile(0x4A5474, 0x39425E, 0x5E6A90);

    public static Shape IronOre()
    {
        var m = new Shape();
        Cart(m, 0x8FA3BC, 0x55688A);
        return Filled(m, 1.38f, 0.62f, 0.95f, 0xB8603E, 0x9A4E36, 0xD0805A);
    }

    public static Shape Limestone()
    {
        var m = new Shape();
        m.Add(new Shape().Box(0, 0, 0, 1.6f, 1, 1.3f, 0xE6DEC8, 0.14f), -0.7f, 0, -0.45f, 0.12f).Add(new Shape().Box(0, 0, 0, 1.3f, 0.9f, 1.2f, 0xD4CAB0, 0.14f), 0.85f, 0, -0.4f, -0.2f);
        m.Add(new Shape().Box(0, 0, 0, 1.5f, 0.9f, 1.2f, 0xF4EEDC, 0.14f), 0.05f, 0.95f, -0.45f, 0.35f)
            .Add(new Shape().Box(0, 0, 0, 1.25f, 0.75f, 1f, 0xE6DEC8, 0.14f), 0.3f, 0, 0.95f, 0.1f);
        // a snail that lived long ago
        for (int i = 0; i < 10; i++)
        {
            float a = i * 0.75f, b = a + 0.75f, r = 0.62f - i * 0.058f, q = r - 0.058f;
            m.Tube(0xB08A5A, 5, (-0.85f + MathF.Cos(a) * r, 0.62f + MathF.Sin(a) * r, 0.42f, 0.13f), (-0.85f + MathF.Cos(b) * q, 0.62f + MathF.Sin(b) * q, 0.42f, 0.12f));
        }
        return m;
    }

    public static Shape CopperOre()
    {
        var m = Lump(Lump(Lump(new Shape(), -0.7f, 0.75f, -0.2f, 1.1f, 0x8C7A80, 3), 0.95f, 0.55f, 0.35f, 0.85f, 0x7A6A72, 4), 0.1f, 0.45f, 1, 0.62f, 0x9A888C, 5);
        (float, float, float, float, float, float)[] crystals = [(-0.6f, 1.5f, 0, -0.1f, 1, 0.34f), (-1.1f, 1.2f, 0.3f, -0.5f, 0.85f, 0.28f), (-0.05f, 1.25f, 0.35f, 0.4f, 0.75f, 0.26f), (1, 1.2f, 0.45f, 0.2f, 0.75f, 0.27f), (1.45f, 0.8f, 0.7f, 0.6f, 0.5f, 0.22f), (0.25f, 0.9f, 1.3f, 0.15f, 0.5f, 0.2f)];
        foreach (var (x, y, z, lean, long_, r) in crystals)
            m.Tube(0xFF8A3A, 5, (x - lean * 0.3f, y - 0.35f, z, r), (x + lean * long_ * 0.6f, y + long_ * 0.6f, z + 0.05f, r), (x + lean * long_, y + long_, z + 0.08f, 0.02f));
        return m;
    }

    public static Shape Bauxite()
    {
        // a wheelbarrow of red earth
        var m = new Shape();
        List<Vector2> foot = Rect(-0.7f, -0.6f, 0.75f, 0.6f), edge = Rect(-1.2f, -1, 1.35f, 1);
        m.Skin((foot, 0.7f, 0x5CC04Au), (edge, 1.5f, 0x5CC04Au)).Lid(edge, 1.48f, 0x3F9A38u);
        m.Rod(new(1.25f, 0.5f, -0.14f), new(1.25f, 0.5f, 0.14f), 0.5f, 0x3A4560, 12, 0xD5DCE4);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            m.Tube(0xB97A48, 5, (1.3f, 0.5f, s * 0.22f, 0.08f), (-0.6f, 0.95f, s * 0.72f, 0.09f), (-2f, 1.35f, s * 0.8f, 0.09f))
                .Rod(new(-0.65f, 0, s * 0.6f), new(-0.55f, 0.95f, s * 0.6f), 0.09f, 0x3A4560, 5);
        return Filled(m, 1.55f, 0.68f, 0.95f, 0xD0573E, 0xB8462F, 0xE8806A);
    }

    public static Shape Beets()
    {
        var m = new Shape();
        Beet(m, -0.35f, 0, 1.05f, 0.1f);
        Beet(m, 1.05f, 0.75f, 0.72f, -0.25f);
        return m;
    }

    public static Shape Cocoa()
    {
        var m = new Shape();
        // one pod closed, one cut open
        m.AddStretched(new Shape().Lathe(0, 0, 0, 8, 0xE8842E, (0, 0), (0.45f, 0.25f), (0.78f, 0.9f), (0.78f, 1.7f), (0.45f, 2.4f), (0, 2.8f)),
            Vector3.One, new(0.9f, 0.75f, -0.75f), 0.25f, MathF.PI / 2 - 0.12f);
        var half = new Shape().Lathe(0, 0, 0, 12, 0x9A5430, (0, 0), (0.5f, 0.25f), (0.85f, 0.95f), (0.85f, 1.75f), (0.5f, 2.5f), (0, 2.8f));
        m.AddStretched(half, new(0.75f, 1, 1), new(1.45f, 0.6f, 0.75f), 0, MathF.PI / 2).Lid(Ellipse(0.05f, 0.75f, 1.28f, 0.74f), 1.16f, 0xFFF1D6);
        for (int i = 0; i < 3; i++)
            foreach (var z in (ReadOnlySpan<float>)[0.42f, 1.08f]) m.Ball(-0.68f + i * 0.7f, 1.22f, z, 0.31f, 0x7A4226, 8, 0.8f);
        return m;
    }

    public static Shape CoffeeCherries()
    {
        var m = new Shape();
        m.Tube(0x8A5A3C, 6, (-1.7f, 0.2f, 0, 0.12f), (0, 1, 0, 0.11f), (1.5f, 2.3f, 0, 0.07f));
        foreach (var (x, y, s) in new[] { (-0.5f, 0.85f, 1f), (0.45f, 1.45f, -1f), (1.3f, 2.15f, 0.6f), (-0.9f, 0.7f, -0.9f) })
            m.Tube(0x3F9A4A, 4, (x, y, 0, 0.05f), (x - 0.35f, y + 0.55f, s * 0.7f, 0.42f), (x - 0.55f, y + 0.8f, s * 1.4f, 0.02f));
        foreach (var (x, y, z) in new[] { (-0.55f, 0.5f, 0.45f), (0.05f, 0.75f, 0.5f), (0.55f, 1.1f, 0.45f), (-0.2f, 0.25f, 0), (0.45f, 0.6f, -0.05f), (1.05f, 1.5f, 0.2f), (0.3f, 0.25f, 0.55f), (1.1f, 1.05f, 0.5f) })
            m.Ball(x, y, z, 0.38f, y > 0.7f ? 0xE8443Au : 0xC8323Au, 8);
        return m;
    }

    public static Shape CrudeOil()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, 0x2F4F88, (0, 0), (1.05f, 0), (1.05f, 2.7f), (0.9f, 2.7f), (0.9f, 2.6f), (0, 2.6f));
        foreach (float y in (ReadOnlySpan<float>)[0.05f, 0.9f, 1.75f, 2.55f])
            m.Lathe(0, y, 0, 12, 0x4A6FAE, (1.05f, 0), (1.14f, 0.04f), (1.14f, 0.14f), (1.05f, 0.18f));
        // its sign on the front, a puddle at its foot
        var drop = new Shape().Extrude(Of(0, 0.8f, -0.3f, 0.25f, -0.42f, -0.12f, -0.3f, -0.42f, 0, -0.55f, 0.3f, -0.42f, 0.42f, -0.12f, 0.3f, 0.25f), 0, 0.16f, 0xFFCB3D, 0.04f);
        m.Add(drop, Matrix4x4.CreateRotationY(MathF.PI / 2 - 0.72f) * Matrix4x4.CreateTranslation(0.74f, 1.32f, 0.65f));
        return m.Raise(Chamfer(Ring(0.75f, 0.7f, 1.35f, 7), 0.3f), 0, 0.08f, 0x25355E).Lathe(2.15f, 0, 0.3f, 7, 0x25355E, (0.32f, 0), (0.22f, 0.08f), (0, 0.09f));
    }

    public static Shape Rubber()
    {
        // a tapped tree: cuts run round the bark, milk runs into a bowl
        var m = new Shape();
        m.Lathe(-0.2f, 0, 0, 9, 0x9C7250, (1, 0), (0.78f, 0.4f), (0.74f, 2.9f)).Lathe(-0.2f, 2.9f, 0, 9, 0xF0CE9E, (0.74f, 0), (0, 0.02f));
        for (int i = 0; i < 3; i++)
            m.Tube(0xFFF8E4, 5, (-0.2f + MathF.Cos(-0.35f) * 0.74f, 2.5f - i * 0.45f, MathF.Sin(-0.35f) * 0.74f, 0.1f),
                (0.5f, 2.3f - i * 0.45f, 0.38f, 0.11f), (-0.2f + MathF.Cos(1.5f) * 0.76f, 2.05f - i * 0.45f, 0.76f, 0.1f));
        m.Tube(0xFFF8E4, 5, (0.45f, 1.35f, 0.48f, 0.1f), (0.62f, 0.9f, 0.62f, 0.12f));
        return m.Lathe(0.8f, 0.1f, 0.75f, 10, 0x3F9A4A, (0, 0), (0.45f, 0), (0.78f, 0.75f), (0.66f, 0.75f)).Lathe(0.8f, 0.76f, 0.75f, 10, 0xFFFDF2, (0.68f, 0), (0, 0.05f));
    }

    /// <summary>A cone of something poured out.</summary>
    private static Shape Heap(float radius, float high, uint colour, uint foot) =>
        new Shape().Lathe(0, 0, 0, 9, foot, (radius * 1.1f, 0), (radius * 0.8f, high * 0.28f))
            .Lathe(0, 0, 0, 9, colour, (radius * 0.8f, high * 0.28f), (radius * 0.42f, high * 0.75f), (radius * 0.12f, high), (0, high));

    /// <summary>A broken stone; the same number gives the same one.</summary>
    private static Shape Lump(Shape m, float x, float y, float z, float r, uint colour, int seed)
    {
        var stone = new Shape().Lathe(0, 0, 0, 6, colour, (0, -0.8f), (0.72f, -0.55f), (1, 0.05f), (0.62f, 0.7f), (0, 0.82f));
        return m.Add(stone, Matrix4x4.CreateScale(r) * Matrix4x4.CreateRotationZ(seed * 0.7f) * Matrix4x4.CreateRotationY(seed * 1.9f) * Matrix4x4.CreateTranslation(x, y, z));
    }

    private static Shape Pile(params uint[] colours)
    {
        var m = new Shape();
        (float, float, float, float)[] stones = [(-0.85f, 0.5f, -0.5f, 0.72f), (0.65f, 0.5f, -0.65f, 0.75f), (-0.55f, 0.45f, 0.75f, 0.68f), (0.8f, 0.48f, 0.6f, 0.7f), (0, 1.25f, 0, 0.82f), (1.55f, 0.3f, 0, 0.42f), (-1.5f, 0.3f, 0.35f, 0.4f), (0.25f, 0.3f, 1.35f, 0.4f)];
        for (int i = 0; i < stones.Length; i++) { var (x, y, z, r) = stones[i]; Lump(m, x, y, z, r, colours[i % colours.Length], i + 1); }
        return m;
    }

    /// <summary>Stones that look out of a cart or barrow.</summary>
    private static Shape Filled(Shape m, float y, float r, float wide, params uint[] colours)
    {
        (float, float, float)[] stones = [(-0.7f, 0, -0.4f), (0.65f, 0, -0.4f), (-0.65f, 0, 0.45f), (0.7f, 0, 0.45f), (0, 0.5f, 0)];
        for (int i = 0; i < stones.Length; i++) { var (x, up, z) = stones[i]; Lump(m, x * wide, y + up, z * wide, r, colours[i % colours.Length], i + 2); }
        return m;
    }

    private static void Cart(Shape m, uint tub, uint iron)
    {
        List<Vector2> foot = Rect(-0.95f, -0.65f, 0.95f, 0.65f), edge = Rect(-1.35f, -0.95f, 1.35f, 0.95f);
        m.Skin((foot, 0.5f, tub), (edge, 1.4f, tub), (Inset(edge, -0.08f), 1.42f, iron), (Inset(edge, -0.08f), 1.55f, iron), (Inset(edge, 0.08f), 1.55f, iron)).Lid(edge, 1.4f, iron);
        foreach (var x in (ReadOnlySpan<float>)[-0.65f, 0.65f])
            foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Rod(new(x, 0.42f, s * 0.55f), new(x, 0.42f, s * 0.8f), 0.42f, 0x3A4560, 10, 0xC9D2DC);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1]) m.Box(0, -0.14f, s * 0.68f, 3.3f, 0.14f, 0.2f, 0x9FB0C4, 0.02f);
    }

    private static void Beet(Shape m, float x, float z, float size, float turn)
    {
        var beet = new Shape().Lathe(0, 0, 0, 10, 0xC2407C, (0.02f, 0), (0.16f, 0.35f), (0.75f, 0.95f), (0.9f, 1.45f), (0.62f, 1.95f), (0.2f, 2.1f))
            .Lathe(0, 0, 0, 10, 0xDE6A9C, (0.64f, 1.94f), (0.4f, 2.06f), (0, 2.1f));
        for (int i = 0; i < 5; i++)
        {
            float a = i * 1.26f + 0.3f, c = MathF.Cos(a), s = MathF.Sin(a);
            beet.Tube(0xE86A9C, 4, (c * 0.12f, 2, s * 0.12f, 0.1f), (c * 0.25f, 2.45f, s * 0.25f, 0.08f))
                .Tube(0x4FAE46, 5, (c * 0.22f, 2.4f, s * 0.22f, 0.08f), (c * 0.6f, 2.9f, s * 0.6f, 0.32f), (c * 0.95f, 3.15f, s * 0.95f, 0.04f));
        }
        m.Add(beet, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(turn) * Matrix4x4.CreateTranslation(x, 0, z));
    }

    private static List<Vector2> Ellipse(float x, float z, float wide, float deep) => Ring(0, 0, 1, 12).ConvertAll(p => new Vector2(x + p.X * wide, z + p.Y * deep));
}
