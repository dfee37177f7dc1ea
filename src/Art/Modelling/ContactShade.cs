namespace Art.Modelling;

/// <summary>
/// Soft shade where parts meet, baked into the corner colours once: from each corner short rays look for the model itself and the ground.
/// It costs nothing while drawing.
/// </summary>
public static class ContactShade
{
    private const int Rays = 24;
    private const int Group = 72;

    public static Shape BakeShade(this Shape mesh, float longest = 1.6f, float reach = 2.5f, float strength = 0.55f, bool ground = true)
    {
        var all = mesh.Corners;
        var solid = all.ToArray();
        // parts are built one after another, so neighbours in the list are neighbours in space: a box around every 24 triangles is index enough
        var boxes = Enumerable.Range(0, (solid.Length + Group - 1) / Group).Select(g => Around(solid.AsSpan(g * Group, Math.Min(Group, solid.Length - g * Group)))).ToArray();
        Subdivide(all, longest);

        var places = all.Select(v => (v.Position, v.Normal)).Distinct().ToArray();
        var dark = new float[places.Length];
        Parallel.For(0, places.Length, k => dark[k] = Hidden(places[k].Position, places[k].Normal, solid, boxes, reach, ground) * strength);

        var shade = places.Zip(dark).ToDictionary(p => p.First, p => p.Second);
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i].Glow > 0) continue;
            float d = shade[(all[i].Position, all[i].Normal)];
            // shade leans to blue: it stays fresh where a plain grey would look dirty
            all[i] = all[i] with { Colour = all[i].Colour * new Vector3(1 - d, 1 - d * 0.92f, 1 - d * 0.75f) };
        }
        return mesh;
    }

    /// <summary>Cuts long edges so that the shade has corners to sit on.</summary>
    private static void Subdivide(List<Corner> v, float longest)
    {
        for (int i = 0; i < v.Count;)
        {
            Vector3 p = v[i].Position, q = v[i + 1].Position, r = v[i + 2].Position;
            float ab = Vector3.Distance(p, q), bc = Vector3.Distance(q, r), ca = Vector3.Distance(r, p);
            float max = MathF.Max(ab, MathF.Max(bc, ca));
            if (max <= longest) { i += 3; continue; }
            int s = max == ab ? 0 : max == bc ? 1 : 2;
            Corner a = v[i + s], b = v[i + (s + 1) % 3], c = v[i + (s + 2) % 3], middle = a with { Position = (a.Position + b.Position) / 2 };
            (v[i], v[i + 1], v[i + 2]) = (a, middle, c);
            v.AddRange([middle, b, c]);
        }
    }

    private static (Vector3 Low, Vector3 High) Around(ReadOnlySpan<Corner> corners)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var v in corners) { low = Vector3.Min(low, v.Position); high = Vector3.Max(high, v.Position); }
        return (low, high);
    }

    private static float Hidden(Vector3 place, Vector3 normal, Corner[] solid, (Vector3 Low, Vector3 High)[] boxes, float reach, bool ground)
    {
        var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        var other = Vector3.Cross(normal, side);
        float sum = 0;
        for (int r = 0; r < Rays; r++)
        {
            // a spiral over the half-sphere, denser towards the normal
            float u = (r + 0.5f) / Rays, a = r * 2.39996f, flat = MathF.Sqrt(u);
            var way = side * (MathF.Cos(a) * flat) + other * (MathF.Sin(a) * flat) + normal * MathF.Sqrt(1 - u);
            var from = place + normal * 0.03f + way * 0.02f;
            float near = reach;
            if (ground && way.Y < -0.01f) near = MathF.Min(near, MathF.Max(0, from.Y) / -way.Y);
            for (int g = 0; g < boxes.Length; g++)
            {
                Vector3 to = from + way * near, low = Vector3.Min(from, to), high = Vector3.Max(from, to);
                var box = boxes[g];
                if (high.X < box.Low.X || low.X > box.High.X || high.Y < box.Low.Y || low.Y > box.High.Y || high.Z < box.Low.Z || low.Z > box.High.Z) continue;
                for (int i = g * Group, end = Math.Min(solid.Length, i + Group); i < end; i += 3)
                    near = Hit(from, way, solid[i].Position, solid[i + 1].Position, solid[i + 2].Position, near);
            }
            sum += 1 - near / reach;
        }
        return sum / Rays;
    }

    /// <summary>The distance at which a ray meets a triangle, or the one given if it does not.</summary>
    private static float Hit(Vector3 from, Vector3 way, Vector3 a, Vector3 b, Vector3 c, float max)
    {
        Vector3 e1 = b - a, e2 = c - a, p = Vector3.Cross(way, e2);
        float det = Vector3.Dot(e1, p);
        if (MathF.Abs(det) < 1e-9f) return max;
        var s = from - a;
        float u = Vector3.Dot(s, p) / det;
        if (u < 0 || u > 1) return max;
        var q = Vector3.Cross(s, e1);
        float v = Vector3.Dot(way, q) / det;
        if (v < 0 || u + v > 1) return max;
        float t = Vector3.Dot(e2, q) / det;
        return t > 0.001f && t < max ? t : max;
    }
}
