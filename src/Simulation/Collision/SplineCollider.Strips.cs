namespace Simulation.Collision;

/// <summary>
/// Tests of strips: surfaces given as pairs of points along both edges, from start to end. Two pairs in a row make a quad:
/// points 0 and 2 lie on one edge, 1 and 3 on the other.
/// </summary>
public sealed partial class SplineCollider
{
    private const float HalfHeight = 10;

    /// <summary>A box around points of the ground.</summary>
    public static Box GetBounds(IEnumerable<Vector2> points)
    {
        Vector2 min = new(float.PositiveInfinity, float.PositiveInfinity), max = -min;
        foreach (var point in points) (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        return Box.FromMinMax(min.XYZ(-HalfHeight), max.XYZ(HalfHeight));
    }

    /// <summary>Whether some part of the surface lies in a box.</summary>
    public static bool Collides(List<Vector2> points, Box box)
    {
        for (var i = 0; i + 3 < points.Count; i += 2)
        {
            Vector3 a = points[i].X0Y(), b = points[i + 1].X0Y(), c = points[i + 2].X0Y(), d = points[i + 3].X0Y();
            if (box.CollidesWithTriangle(a, b, c) || box.CollidesWithTriangle(b, d, c)) return true;
        }
        return false;
    }

    /// <summary>Whether an edge comes near a point. Well inside a wide strip no edge is near.</summary>
    public static bool Collides(List<Vector2> points, Vector2 point, float radius)
    {
        var around = new Rect(point.X - radius, point.Y - radius, 2 * radius, 2 * radius);
        for (var i = 0; i + 3 < points.Count; i += 2)
        {
            if (!GetRect(points, i).Overlaps(around)) continue;
            if (MinDistance(points[i], points[i + 2], point) < radius || MinDistance(points[i + 1], points[i + 3], point) < radius) return true;
        }
        return false;
    }

    /// <summary>Whether edges cross, or the first strip has a corner within the second one; not the other way round.</summary>
    public static bool Collides(List<Vector2> points1, List<Vector2> points2)
    {
        for (var i = 0; i + 3 < points1.Count; i += 2)
        {
            var rect = GetRect(points1, i);
            for (var j = 0; j + 3 < points2.Count; j += 2)
                if (rect.Overlaps(GetRect(points2, j)) && CollidesQuad(points1, i, points2, j)) return true;
        }
        return false;
    }

    /// <summary>
    /// Whether an edge crosses an outline, or the strip lies in its solid part.
    /// The outline's last edge, back to the first corner, is not looked at.
    /// </summary>
    public static bool CollidesShape(List<Vector2> points, Shape shape)
    {
        var corners = shape.Points2D;
        for (var i = 0; i + 3 < points.Count; i += 2)
        {
            var rect = GetRect(points, i);
            for (var j = 0; j + 1 < corners.Length; j++)
            {
                Vector2 from = corners[j], to = corners[j + 1];
                if (rect.Overlaps(GetRect(from, to))
                    && (Cross(points[i], points[i + 2], from, to) || Cross(points[i + 1], points[i + 3], from, to))) return true;
            }
            if (corners.Length < 2) continue;
            if (IsSolid(points[i]) || IsSolid(points[i + 1])) return true;
            if (i + 4 >= points.Count && (IsSolid(points[i + 2]) || IsSolid(points[i + 3]))) return true;
        }
        return false;

        bool IsSolid(Vector2 point) => shape.ContainsPoint(point.X0Y());
    }

    /// <summary>From a point to the way between two others.</summary>
    public static float MinDistance(Vector2 a, Vector2 b, Vector2 point)
    {
        Vector2 way = b - a, fromB = point - b, fromA = point - a;
        if (Vector2.Dot(way, fromB) > 0) return fromB.Length;
        if (Vector2.Dot(way, fromA) < 0) return fromA.Length;
        return MathF.Abs(way.X * fromA.Y - way.Y * fromA.X) / way.Length;
    }

    internal static void Draw(List<Vector2> points, Color color, float delay)
    {
        for (var i = 0; i + 3 < points.Count; i += 2)
        {
            Vector3 a = points[i].X0Y(), b = points[i + 1].X0Y(), c = points[i + 2].X0Y(), d = points[i + 3].X0Y();
            DebugHelper.DrawTriangle(a, c, b, color, delay);
            DebugHelper.DrawTriangle(d, c, b, color, delay);
        }
    }

    private static bool CollidesQuad(List<Vector2> points1, int i, List<Vector2> points2, int j)
    {
        for (var side = 0; side < 2; side++)
            for (var other = 0; other < 2; other++)
                if (Cross(points1[i + side], points1[i + side + 2], points2[j + other], points2[j + other + 2])) return true;
        for (var corner = i; corner < i + 4; corner++)
        {
            if (MathHelpers.IsPointInTriangle(points1[corner], points2[j], points2[j + 1], points2[j + 2])) return true;
            if (MathHelpers.IsPointInTriangle(points1[corner], points2[j + 1], points2[j + 2], points2[j + 3])) return true;
        }
        return false;
    }

    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => MathHelpers.FasterLineSegmentIntersection(a, b, c, d);

    private static Rect GetRect(List<Vector2> points, int quad) => GetRect(
        Vector2.Min(Vector2.Min(points[quad], points[quad + 1]), Vector2.Min(points[quad + 2], points[quad + 3])),
        Vector2.Max(Vector2.Max(points[quad], points[quad + 1]), Vector2.Max(points[quad + 2], points[quad + 3])));

    private static Rect GetRect(Vector2 a, Vector2 b)
    {
        Vector2 min = Vector2.Min(a, b), max = Vector2.Max(a, b);
        return Rect.FromEdges(min.X, min.Y, max.X, max.Y);
    }
}
