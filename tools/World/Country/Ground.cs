/*
 * Does the geometry of the map on x and z, with pairs of numbers turned into points at height 0.
 * Outlines are closed by joining the last corner to the first, so a repeated first corner is
 * harmless.
 */
namespace World.Country;

/// <summary>Outlines and lines seen from above; heights do not count.</summary>
public static class Ground
{
    public static Vector3 Point(float[] pair) => new(pair[0], 0, pair[1]);
    public static Vector3[] Points(IEnumerable<float[]> pairs) => [.. pairs.Select(Point)];

    /// <summary>
    /// Gives b the height of a first, so the difference in height drops out.
    /// </summary>
    public static float Distance(Vector3 a, Vector3 b) => (a - b with { Y = a.Y }).Length;

    public static bool IsInside(Vector3 point, IReadOnlyList<Vector3> outline)
    {
        var inside = false;
        for (int i = 0, j = outline.Count - 1; i < outline.Count; j = i++)
        {
            var (a, b) = (outline[i], outline[j]);
            // Each edge crossed on the way towards greater x flips the answer, so an odd count
            // means inside. A level edge fails the first test and never reaches the division.
            if (a.Z > point.Z != b.Z > point.Z && point.X < (b.X - a.X) * (point.Z - a.Z) / (b.Z - a.Z) + a.X) inside = !inside;
        }
        return inside;
    }

    public static float DistanceToEdge(Vector3 point, IReadOnlyList<Vector3> outline)
    {
        var nearest = float.MaxValue;
        for (int i = 0, j = outline.Count - 1; i < outline.Count; j = i++) nearest = MathF.Min(nearest, DistanceToLine(point, outline[j], outline[i]));
        return nearest;
    }

    private static float DistanceToLine(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        // An edge without length, as a repeated corner makes, would divide by zero. The clamp
        // keeps the nearest point between the ends.
        var along = way.LengthSquared == 0 ? 0 : Math.Clamp(Vector3.Dot(point - from, way) / way.LengthSquared, 0, 1);
        return Distance(point, from + way * along);
    }
}
