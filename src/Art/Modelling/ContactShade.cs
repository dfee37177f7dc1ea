namespace Art.Modelling;

/// <summary>
/// Soft shade where parts meet, baked into the corner colours once: from each corner short rays look for the model itself and the ground.
/// It costs nothing while drawing.
/// </summary>
public static class ContactShade
{
    /// <summary>A trace of light of its own, too faint to be seen, keeps the shade away from a face.</summary>
    public const float Unshaded = 0.004f;

    private const int Rays = 24;

    /// <summary>A spiral over the half-sphere above z, denser towards its top.</summary>
    private static readonly Vector3[] Spiral = [.. Enumerable.Range(0, Rays).Select(ray =>
    {
        float u = (ray + 0.5f) / Rays, a = ray * 2.39996f;
        return new Vector3(MathF.Cos(a) * MathF.Sqrt(u), MathF.Sin(a) * MathF.Sqrt(u), MathF.Sqrt(1 - u));
    })];

    public static Shape BakeShade(this Shape mesh, float longest = 1.6f, float reach = 2.5f, float strength = 0.55f, bool ground = true)
    {
        var all = mesh.Corners;
        var solid = new Solid(all);
        Subdivide(all, longest);

        var places = all.Select(v => (v.Position, v.Normal)).Distinct().ToArray();
        var dark = new float[places.Length];
        Parallel.For(0, places.Length, Workshop.Hands, k => dark[k] = Hidden(places[k].Position, places[k].Normal, solid, reach, ground) * strength);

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
            if (max <= longest || v[i].Glow is > 0 and <= Unshaded) { i += 3; continue; }
            int s = max == ab ? 0 : max == bc ? 1 : 2;
            Corner a = v[i + s], b = v[i + (s + 1) % 3], c = v[i + (s + 2) % 3], middle = a with { Position = (a.Position + b.Position) / 2 };
            (v[i], v[i + 1], v[i + 2]) = (a, middle, c);
            v.AddRange([middle, b, c]);
        }
    }

    private static float Hidden(Vector3 place, Vector3 normal, Solid solid, float reach, bool ground)
    {
        var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        var other = Vector3.Cross(normal, side);
        float sum = 0;
        foreach (var ray in Spiral)
        {
            var way = side * ray.X + other * ray.Y + normal * ray.Z;
            var from = place + normal * 0.03f + way * 0.02f;
            float near = reach;
            if (ground && way.Y < -0.01f) near = MathF.Min(near, MathF.Max(0, from.Y) / -way.Y);
            sum += 1 - solid.Nearest(from, way, near) / reach;
        }
        return sum / Rays;
    }
}
