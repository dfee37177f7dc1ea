using Art.Modelling;

namespace Art.Country;

/// <summary>A line over the ground (x, z) that knows its length: roads, and the lanes that vehicles follow.</summary>
public sealed class Track
{
    private readonly float[] _from;

    public IReadOnlyList<Vector2> Points { get; }
    public float Length => _from[^1];
    public bool Closed { get; }

    /// <param name="closed">Leads from the last point back to the first.</param>
    public Track(IReadOnlyList<Vector2> points, bool closed = false)
    {
        Closed = closed;
        Points = points = closed ? [.. points, points[0]] : points;
        _from = new float[points.Count];
        for (int i = 1; i < points.Count; i++) _from[i] = _from[i - 1] + Vector2.Distance(points[i - 1], points[i]);
    }

    /// <summary>A smooth curve through the given places.</summary>
    public static Track Through(params float[] xz)
    {
        var p = Polygon.Of(xz);
        var r = new List<Vector2>();
        for (int i = 0; i + 1 < p.Count; i++)
        {
            Vector2 a = p[Math.Max(0, i - 1)], b = p[i], c = p[i + 1], d = p[Math.Min(p.Count - 1, i + 2)];
            int steps = Math.Clamp((int)(Vector2.Distance(b, c) / 1.8f), 3, 16);
            for (int k = 0; k < steps; k++)
            {
                float t = k / (float)steps;
                r.Add(0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        }
        r.Add(p[^1]);
        return new Track(r);
    }

    /// <summary>The place after some metres, and the heading there (0 is +z, a quarter turn is +x).</summary>
    public (Vector2 At, float Heading) At(float metres)
    {
        metres = Closed ? (metres % Length + Length) % Length : Math.Clamp(metres, 0, Length);
        int i = Array.BinarySearch(_from, metres);
        i = Math.Clamp(i < 0 ? ~i - 1 : i, 0, Points.Count - 2);
        Vector2 a = Points[i], b = Points[i + 1], way = b - a;
        return (Vector2.Lerp(a, b, (metres - _from[i]) / MathF.Max(1e-5f, _from[i + 1] - _from[i])), MathF.Atan2(way.X, way.Y));
    }

    /// <summary>A part of the line moved to its right; from the end to the start it runs backwards.</summary>
    public List<Vector2> Lane(float right, float from = 0, float to = float.MaxValue)
    {
        to = MathF.Min(to, Length);
        int n = Math.Max(2, (int)(MathF.Abs(to - from) / 1.5f));
        return Enumerable.Range(0, n + 1).Select(i =>
        {
            var (at, heading) = At(float.Lerp(from, to, i / (float)n));
            if (to < from) heading += MathF.PI;
            return at + new Vector2(MathF.Cos(heading), -MathF.Sin(heading)) * right;
        }).ToList();
    }

    /// <summary>Lanes one after another as one way to drive, corners rounded.</summary>
    public static Track Join(params ReadOnlySpan<List<Vector2>> lanes)
    {
        var p = new List<Vector2>();
        foreach (var lane in lanes) p.AddRange(lane);
        for (int turn = 0; turn < 3; turn++)
            for (int i = 1; i + 1 < p.Count; i++) p[i] = (p[i - 1] + 2 * p[i] + p[i + 1]) / 4;
        return new Track(p);
    }

    public float DistanceTo(Vector2 q)
    {
        float best = float.MaxValue;
        for (int i = 0; i + 1 < Points.Count; i++)
        {
            Vector2 a = Points[i], d = Points[i + 1] - a;
            float t = Math.Clamp(Vector2.Dot(q - a, d) / MathF.Max(1e-6f, d.LengthSquared()), 0, 1);
            best = MathF.Min(best, Vector2.DistanceSquared(q, a + d * t));
        }
        return MathF.Sqrt(best);
    }
}
