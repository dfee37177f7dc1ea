namespace Art.Modelling;

/// <summary>Outlines as plain lists of points: side views, ground plans, roads.</summary>
public static class Polygon
{
    public static List<Vector2> Rect(float x0, float y0, float x1, float y1) => [new(x0, y0), new(x1, y0), new(x1, y1), new(x0, y1)];

    public static List<Vector2> Of(params float[] xy) => Enumerable.Range(0, xy.Length / 2).Select(i => new Vector2(xy[2 * i], xy[2 * i + 1])).ToList();

    public static List<Vector2> Ring(float x, float y, float r, int sides) =>
        Enumerable.Range(0, sides).Select(i => new Vector2(x + MathF.Cos(i * MathF.Tau / sides) * r, y + MathF.Sin(i * MathF.Tau / sides) * r)).ToList();

    public static List<Vector2> Star(float x, float y, float r, float inner, int points = 5) =>
        Enumerable.Range(0, points * 2).Select(i =>
        {
            float a = MathF.PI / 2 + i * MathF.PI / points, q = i % 2 == 0 ? r : inner;
            return new Vector2(x + MathF.Cos(a) * q, y + MathF.Sin(a) * q);
        }).ToList();

    public static float Area(IReadOnlyList<Vector2> p)
    {
        float a = 0;
        for (int i = 0; i < p.Count; i++) { var (u, v) = (p[i], p[(i + 1) % p.Count]); a += u.X * v.Y - v.X * u.Y; }
        return a / 2;
    }

    public static List<Vector2> CounterClockwise(IReadOnlyList<Vector2> p) => Area(p) < 0 ? [.. p.Reverse()] : [.. p];

    /// <summary>Cuts every corner; call it twice for a rounder one.</summary>
    public static List<Vector2> Chamfer(IReadOnlyList<Vector2> p, float cut)
    {
        var r = new List<Vector2>();
        for (int i = 0; i < p.Count; i++)
        {
            Vector2 a = p[(i + p.Count - 1) % p.Count], b = p[i], c = p[(i + 1) % p.Count];
            r.Add(Vector2.Lerp(b, a, MathF.Min(cut / Vector2.Distance(a, b), 0.45f)));
            r.Add(Vector2.Lerp(b, c, MathF.Min(cut / Vector2.Distance(b, c), 0.45f)));
        }
        return r;
    }

    /// <summary>
    /// An outline for a picture whose pixels are this large: corners that were cut by less come back, and what covers only a few pixels
    /// becomes a rectangle of the same area. Larger curves stay as they are.
    /// </summary>
    public static IReadOnlyList<Vector2> Simplify(IReadOnlyList<Vector2> p, float pixel)
    {
        if (p.Count <= 4) return p;
        Vector2 low = p.Aggregate(Vector2.Min), high = p.Aggregate(Vector2.Max), size = high - low;
        if (MathF.Max(size.X, size.Y) < 3 * pixel)
        {
            var spare = size / 2 * (1 - MathF.Sqrt(MathF.Abs(Area(p)) / (size.X * size.Y)));
            return Rect(low.X + spare.X, low.Y + spare.Y, high.X - spare.X, high.Y - spare.Y);
        }

        var r = new List<Vector2>();
        for (int i = 0; i < p.Count; i++)
        {
            if (CornerBehind(i) is { } corner) r.Add(corner);
            else if (CornerBehind(i + p.Count - 1) is null) r.Add(p[i]);
        }
        return r;

        Vector2? CornerBehind(int edge)
        {
            Vector2 a = p[(edge + p.Count - 1) % p.Count], b = p[edge % p.Count], c = p[(edge + 1) % p.Count], d = p[(edge + 2) % p.Count];
            float cut = Vector2.Distance(b, c);
            if (cut >= pixel || MathF.Min(Vector2.Distance(a, b), Vector2.Distance(c, d)) <= cut * 1.2f) return null;
            // where its neighbours meet; far away or nowhere if they run side by side
            var met = b + (b - a) * (Cross(b, c, d) / Cross(default, b - a, d - c));
            return Vector2.Distance(met, b) < pixel && Vector2.Distance(met, c) < pixel ? met : null;
        }
    }

    /// <summary>Moves every edge of a counter-clockwise polygon inwards (outwards for a negative distance).</summary>
    public static List<Vector2> Inset(IReadOnlyList<Vector2> p, float by)
    {
        var r = new List<Vector2>();
        for (int i = 0; i < p.Count; i++)
        {
            Vector2 a = p[(i + p.Count - 1) % p.Count], b = p[i], c = p[(i + 1) % p.Count];
            Vector2 u = Vector2.Normalize(b - a), w = Vector2.Normalize(c - b);
            var m = new Vector2(-u.Y, u.X) + new Vector2(-w.Y, w.X);
            r.Add(b + m * (by / MathF.Max(0.35f, m.LengthSquared() / 2)));
        }
        return r;
    }

    /// <summary>Cuts a counter-clockwise polygon into triangles, ear by ear.</summary>
    public static IEnumerable<(int, int, int)> Triangles(List<Vector2> p)
    {
        var left = Enumerable.Range(0, p.Count).ToList();
        int guard = p.Count * p.Count;
        while (left.Count > 3 && guard-- > 0)
            for (int i = 0; i < left.Count; i++)
            {
                int a = left[(i + left.Count - 1) % left.Count], b = left[i], c = left[(i + 1) % left.Count];
                if (Cross(p[a], p[b], p[c]) <= 1e-9f) continue;
                if (left.Any(k => k != a && k != b && k != c
                    && Cross(p[a], p[b], p[k]) >= 0 && Cross(p[b], p[c], p[k]) >= 0 && Cross(p[c], p[a], p[k]) >= 0)) continue;
                yield return (a, b, c);
                left.RemoveAt(i);
                break;
            }
        if (left.Count == 3) yield return (left[0], left[1], left[2]);
    }

    /// <summary>The smallest convex outline around some points, counter-clockwise.</summary>
    public static int Hull(Span<Vector2> points, Span<Vector2> hull)
    {
        points.Sort((a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        int n = 0;
        for (int pass = 0, floor = 1; pass < 2; pass++, floor = n + 1)
        {
            for (int i = 0; i < points.Length; i++)
            {
                var p = points[pass == 0 ? i : points.Length - 1 - i];
                while (n > floor && Cross(hull[n - 2], hull[n - 1], p) <= 0) n--;
                hull[n++] = p;
            }
            n--; // the last point starts the other half
        }
        return n;
    }

    private static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
