namespace Art.Modelling;

/// <summary>Shapes that follow a line: horns, necks and tails, tubs and domes.</summary>
public static class Sweeps
{
    /// <summary>A bent round body through some places, each with its own thickness; a radius of 0 makes a point.</summary>
    public static Shape Tube(this Shape m, uint colour, int sides, params ReadOnlySpan<(float X, float Y, float Z, float R)> line)
    {
        float thickest = 0;
        foreach (var p in line) thickest = MathF.Max(thickest, p.R);
        if (thickest < Shape.Smallest * 0.4f) return m;
        if (!Shape.Close) sides = Math.Min(sides, thickest < Shape.Smallest * 1.4f ? 3 : 5);

        Span<Vector3> before = stackalloc Vector3[sides], ring = stackalloc Vector3[sides];
        var side = Vector3.Zero;
        for (int i = 0; i < line.Length; i++)
        {
            var way = Vector3.Normalize(At(line[Math.Min(i + 1, line.Length - 1)]) - At(line[Math.Max(i - 1, 0)]));
            // carried along from ring to ring, so that the skin doesn't twist
            side = side == Vector3.Zero ? Vector3.Cross(way, MathF.Abs(way.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY) : side - way * Vector3.Dot(side, way);
            side = Vector3.Normalize(side);
            var other = Vector3.Cross(way, side);
            for (int k = 0; k < sides; k++)
            {
                float a = (k + 0.5f) * MathF.Tau / sides;
                ring[k] = At(line[i]) + (side * MathF.Cos(a) + other * MathF.Sin(a)) * line[i].R;
            }
            for (int k = 0; i > 0 && k < sides; k++)
            {
                int next = (k + 1) % sides;
                m.Quad(before[k], before[next], ring[next], ring[k], colour);
            }
            if (i == 0 && line[i].R > 0) Cap(m, ring, At(line[i]), false, colour);
            if (i == line.Length - 1 && line[i].R > 0) Cap(m, ring, At(line[i]), true, colour);
            ring.CopyTo(before);
        }
        return m;

        static Vector3 At((float X, float Y, float Z, float R) p) => new(p.X, p.Y, p.Z);
    }

    /// <summary>A skin over ground plans of equal length, one above, inside or below the other: over a rim and down again makes a tub.</summary>
    public static Shape Skin(this Shape m, params ReadOnlySpan<(List<Vector2> Plan, float Y, uint Colour)> layers)
    {
        for (int i = 1; i < layers.Length; i++) m.Loft(layers[i - 1].Plan, layers[i - 1].Y, layers[i].Plan, layers[i].Y, layers[i].Colour);
        return m;
    }

    /// <summary>Covers a ground plan from above.</summary>
    public static Shape Lid(this Shape m, List<Vector2> plan, float y, uint colour)
    {
        var flat = plan.ConvertAll(p => new Vector2(p.X, -p.Y));
        if (Polygon.Area(flat) < 0) flat.Reverse();
        foreach (var (a, b, c) in Polygon.Triangles(flat)) m.Tri(Up(flat[a]), Up(flat[b]), Up(flat[c]), colour);
        return m;

        Vector3 Up(Vector2 p) => new(p.X, y, -p.Y);
    }

    /// <summary>Adds a part stretched differently along each axis; its flat faces get their light anew.</summary>
    public static Shape AddStretched(this Shape m, Shape part, Vector3 stretch, Vector3 at, float turn = 0, float lean = 0)
    {
        var place = Matrix4x4.CreateScale(stretch) * Matrix4x4.CreateRotationZ(lean) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(at);
        int first = m.Corners.Count;
        m.Add(part, place);
        for (int i = first; i < m.Corners.Count; i += 3)
        {
            var normal = Vector3.Normalize(Vector3.Cross(m.Corners[i + 1].Position - m.Corners[i].Position, m.Corners[i + 2].Position - m.Corners[i].Position));
            for (int k = i; k < i + 3; k++) m.Corners[k] = m.Corners[k] with { Normal = normal };
        }
        return m;
    }

    private static void Cap(Shape m, ReadOnlySpan<Vector3> ring, Vector3 middle, bool end, uint colour)
    {
        for (int k = 0; k < ring.Length; k++)
        {
            Vector3 a = ring[k], b = ring[(k + 1) % ring.Length];
            if (end) m.Tri(middle, a, b, colour);
            else m.Tri(middle, b, a, colour);
        }
    }
}
