/*
 * Offers stateless helpers for vectors, colours, rounding, and tests on segments, triangles and
 * point sets. The tests mostly compare cross products with a denominator or doubled area instead
 * of dividing, so the sign of that value decides which way the comparisons run. Overloads that
 * take plain values often hand over to a ref version that does the work. SortClockwise first finds
 * the centre with GetCenter and then sorts with a Vector2ClockwiseSorter built around it.
 */
namespace QELLib.Geometry;

/// <summary>Geometry on the ground and the rounding of numbers that players see.</summary>
public static class MathHelpers
{
    public const float FLOAT_ONE = 1, FLOAT_HALF = 0.5f;

    /// <summary>
    /// About 1/255, which brings a channel of 255 to about 1.
    /// </summary>
    private const float InvByte = 0.003921569f;

    public static Vector3 X0Y(this Vector2 p) => new(p.X, 0, p.Y);
    public static Vector3 XY0(this Vector2 p) => new(p.X, p.Y, 0);
    public static Vector3 X0Z(this Vector3 p) => new(p.X, 0, p.Z);
    public static Vector2 XZ(this Vector3 p) => new(p.X, p.Z);
    public static Vector3 XYZ(this Vector2 p, float y) => new(p.X, y, p.Y);
    /// <summary>
    /// Y stays the height here, as XY0 is used; X0Y would lay the points on the ground.
    /// </summary>
    public static Vector3[] ToVector3(this Vector2[] vectors) => Array.ConvertAll(vectors, XY0);

    public static Vector2 Abs(this Vector2 vector) => new(MathF.Abs(vector.X), MathF.Abs(vector.Y));
    public static Vector3 Abs(this Vector3 vector) => new(MathF.Abs(vector.X), MathF.Abs(vector.Y), MathF.Abs(vector.Z));

    /// <summary>Cuts fractions off; parts outside 0 to 1 give the nearest colour.</summary>
    public static Color32 ToColor32(this Vector4 vec)
    {
        return new(Channel(vec.X), Channel(vec.Y), Channel(vec.Z), Channel(vec.W));

        // Clamped before the cast, as a byte holds no more than 255. A part of 0.5 gives 127.5 and
        // so 127.
        static byte Channel(float part) => (byte)(Maths.Clamp01(part) * 255);
    }

    public static Vector4 ToVector4(this Color32 color) => new(color.R * InvByte, color.G * InvByte, color.B * InvByte, color.A * InvByte);

    /// <summary>Each part for itself; the lower bound wins when the bounds are the wrong way round.</summary>
    public static Vector3 Clamp(this Vector3 p, Vector3 min, Vector3 max)
    {
        return new(Part(p.X, min.X, max.X), Part(p.Y, min.Y, max.Y), Part(p.Z, min.Z, max.Z));

        static float Part(float value, float min, float max) => value < min ? min : value > max ? max : value;
    }

    public static Vector3 Clamp(this Vector3 p, float min, float max) => p.Clamp(new(min, min, min), new Vector3(max, max, max));

    /// <summary>Touching counts.</summary>
    public static bool SphereOverlapSqr(Vector3 aPos, float aRad, Vector3 bPos, float bRad) =>
        (aPos - bPos).LengthSquared <= (aRad + bRad) * (aRad + bRad);

    /// <summary>
    /// Rounds up for a dividend of 0 or more and a positive divisor: 7 by 3 is (7 + 2) / 3 = 3. A
    /// divisor of 0 gives 0 instead of an exception.
    /// </summary>
    public static int DivCeil(int dividend, int divisor) => divisor == 0 ? 0 : (dividend + divisor - 1) / divisor;

    /// <summary>Leads a whole number over from one range to another.</summary>
    public static int ReMap(long value, int fromMin, int fromMax, int toMin, int toMax)
    {
        // Taken as long, since the distance between two int bounds can be too large for an int.
        var range = (long)fromMax - fromMin;
        // Multiplies before dividing, or whole-number division would lose the share: 1 from 0..3
        // to 0..10 is 10 / 3 = 3. Values outside the first range aren't clamped, and an empty
        // range gives toMin.
        var way = range == 0 ? 0 : (value - fromMin) * ((long)toMax - toMin) / range;
        return Maths.RoundToInt(way + toMin);
    }

    /// <summary>Halves go away from zero.</summary>
    public static float Round(this float number, int decimals)
    {
        // An int holds powers of ten up to nine decimals. With one decimal, 1.25 becomes 12.5 +
        // 0.5 = 13 and then 1.3.
        var shift = 1;
        for (var i = 0; i < decimals; i++) shift *= 10;
        return MathF.Truncate(shift * number + (number < 0 ? -0.5f : 0.5f)) / shift;
    }

    public static double RoundToSignificantDigits(double d, int digits)
    {
        // Zero has no logarithm to take a scale from.
        if (d == 0) return 0;
        // The scale brings the number below 1, so that decimals become significant digits: 1234
        // has scale 10000, and 0.1234 rounded to two digits gives 1200. Math.Round accepts 0 to 15
        // digits.
        var scale = Math.Pow(10, Math.Floor(Math.Log10(Math.Abs(d))) + 1);
        return scale * Math.Round(d / scale, digits);
    }

    /// <summary>How often a number can be divided by the factor before it falls below it; at least 1.</summary>
    public static int CountFactor(long number, int factorOf)
    {
        // Dividing by 1 would never make the number smaller, and the loop wouldn't end.
        ArgumentOutOfRangeException.ThrowIfLessThan(factorOf, 2);
        var count = 0;
        // 1234 by 10 goes to 123, 12 and 1, which counts 3.
        for (; number >= factorOf; number /= factorOf) count++;
        return Math.Max(count, 1);
    }

    /// <summary>Keeps two digits of a larger number: 1234 becomes 1200.</summary>
    public static int RoundToNearestFactor(int num)
    {
        // Negative numbers leave here too, unrounded.
        if (num < 100) return num;
        var factor = 1;
        // One power of ten less than the count leaves two digits before the point: 1234 counts 3,
        // so the factor is 100 and 12.34 rounds to 12. Rounding may carry over, as 996 becomes
        // 1000.
        for (var i = CountFactor(num, 10) - 1; i > 0; i--) factor *= 10;
        return factor * Maths.RoundToInt(num / (float)factor);
    }

    /// <summary>Whether two segments meet, their ends included. Ones that lie on one line don't, unless they share their first or their last point.</summary>
    public static bool FasterLineSegmentIntersection(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4) =>
        FasterLineSegmentIntersection(ref p1, ref p2, ref p3, ref p4);

    public static bool FasterLineSegmentIntersection(ref Vector2 p1, ref Vector2 p2, ref Vector2 p3, ref Vector2 p4)
    {
        if (p1.Equals(p3) || p2.Equals(p4)) return true;

        float ax = p2.X - p1.X, ay = p2.Y - p1.Y, bx = p3.X - p4.X, by = p3.Y - p4.Y, cx = p1.X - p3.X, cy = p1.Y - p3.Y;
        var denominator = ay * bx - ax * by;
        // Zero means that the segments are parallel or that one has no length.
        if (denominator == 0 || float.IsNaN(denominator)) return false;

        // Alpha and beta, divided by the denominator, are the shares of the way along the first
        // and second segment. For (0,0)-(2,2) and (0,2)-(2,0) both are -4 against -8, so they meet
        // half-way.
        var alpha = by * cx - bx * cy;
        var beta = ax * cy - ay * cx;
        return denominator > 0
            ? !(beta > denominator || beta < 0 || alpha < 0 || alpha > denominator)
            : !(beta < denominator || beta > 0 || alpha > 0 || alpha < denominator);
    }

    /// <summary>Whether two segments cross. Ones that run nearly the same way never do.</summary>
    public static bool CheckIntersection(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3)
    {
        var crossing = Vector2.Zero;
        return GetLineIntersection(p0, p1, p2, p3, ref crossing);
    }

    /// <param name="intersection">Where they cross; untouched when they don't.</param>
    public static bool GetLineIntersection(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, ref Vector2 intersection)
    {
        Vector2 s1 = p1 - p0, s2 = p3 - p2, d = p0 - p2;
        var denominator = s1.X * s2.Y - s1.Y * s2.X;
        // This product shrinks with the lengths as well as with the angle, so very short segments
        // also count as running the same way.
        if (MathF.Abs(denominator) < 0.001f) return false;

        // Both numerators have to lie between 0 and the denominator, so a negative one turns the
        // comparisons round. The division waits until a crossing is certain.
        var positive = denominator > 0;
        var onSecond = s1.X * d.Y - s1.Y * d.X;
        var onFirst = s2.X * d.Y - s2.Y * d.X;
        if (onSecond < 0 == positive || onFirst < 0 == positive) return false;
        if (onSecond > denominator == positive || onFirst > denominator == positive) return false;

        intersection = p0 + s1 * (onFirst / denominator);
        return true;
    }

    /// <summary>
    /// Drops p square onto the line and holds the result between the ends. a and b must differ, or
    /// the share is 0 by 0.
    /// </summary>
    public static Vector2 ClosestPointOnLineSegment(Vector2 a, Vector2 b, Vector2 p)
    {
        var way = b - a;
        var u = Vector2.Dot(p - a, way) / way.LengthSquared;
        return u < 0 ? a : u > 1 ? b : a + way * u;
    }

    public static Vector3 ClosestPointOnLineSegment(Vector3 a, Vector3 b, Vector3 p)
    {
        var way = b - a;
        return a + way * Maths.Clamp01(Vector3.Dot(p - a, way) / way.LengthSquared);
    }

    /// <summary>Whether a point lies inside a triangle, whichever way round that is given. On an edge is outside.</summary>
    public static bool IsPointInTriangle(Vector2 p, Vector2 p0, Vector2 p1, Vector2 p2) => IsPointInTriangle(ref p, ref p0, ref p1, ref p2);

    public static bool IsPointInTriangle(ref Vector2 p, ref Vector2 p0, ref Vector2 p1, ref Vector2 p2)
    {
        // s and t are doubled areas that weigh p1 and p2. For (0,0), (1,0), (0,1) and the point
        // (0.25,0.25) both are 0.25 and the whole is 1, so the point is inside.
        var s = p0.Y * p2.X - p0.X * p2.Y + (p2.Y - p0.Y) * p.X + (p0.X - p2.X) * p.Y;
        var t = p0.X * p1.Y - p0.Y * p1.X + (p0.Y - p1.Y) * p.X + (p1.X - p0.X) * p.Y;
        if (s < 0 != t < 0) return false;

        var area = -p1.Y * p2.X + p0.Y * (p2.X - p1.X) + p0.X * (p1.Y - p2.Y) + p1.X * p2.Y;
        // Corners given the other way round make all three negative; flipping them lets one
        // comparison serve both.
        if (area < 0) (s, t, area) = (-s, -t, -area);
        return s > 0 && t > 0 && s + t < area;
    }

    /// <summary>The same for triangles that are known to run one way round.</summary>
    public static bool IsPointInClockwiseTriangle(Vector2 p, Vector2 p0, Vector2 p1, Vector2 p2)
    {
        var e0 = p0.X * p1.Y - p0.Y * p1.X + (p0.Y - p1.Y) * p.X + (p1.X - p0.X) * p.Y;
        if (e0 <= 0) return false;
        var e1 = p0.Y * p2.X - p0.X * p2.Y + (p2.Y - p0.Y) * p.X + (p0.X - p2.X) * p.Y;
        if (e1 <= 0) return false;
        // The right side is the doubled area, which must be positive, as for (0,0), (1,0), (0,1).
        // Corners in the opposite order give false for every point.
        return e0 + e1 < p0.X * (p1.Y - p2.Y) + p0.Y * (p2.X - p1.X) + p1.X * p2.Y - p1.Y * p2.X;
    }

    /// <summary>Whether a point lies exactly on a segment.</summary>
    public static bool PointOnLineSegment(Vector2 p1, Vector2 p2, Vector2 point) => PointOnLine(p1, p2, point) && InsideBox(p1, p2, point);
    public static bool PointOnLineSegment(Vector3 p1, Vector3 p2, Vector3 point) => PointOnLine(p1, p2, point) && InsideBox(p1, p2, point);

    public static float PointDistanceToLineSegment(ref Vector2 v, ref Vector2 w, ref Vector2 p) =>
        MathF.Sqrt(PointDistanceToLineSegmentSquared(ref v, ref w, ref p));

    public static float PointDistanceToLineSegmentSquared(ref Vector2 v, ref Vector2 w, ref Vector2 p)
    {
        var way = w - v;
        var length = way.LengthSquared;
        // Only a length of 0 is below Epsilon; the segment is then a point, and dividing would
        // give NaN.
        if (length < float.Epsilon) return (p - v).LengthSquared;

        var u = Vector2.Dot(p - v, way) / length;
        return (p - (u < 0 ? v : u > 1 ? w : v + u * way)).LengthSquared;
    }

    /// <summary>As long as the triangle is large.</summary>
    public static Vector3 TriangleNormal(Vector3 p1, Vector3 p2, Vector3 p3) => Vector3.Cross(p2 - p1, p3 - p1);
    public static Vector3 TriangleNormal(ref Vector3 p1, ref Vector3 p2, ref Vector3 p3) => Vector3.Cross(p2 - p1, p3 - p1);
    public static void TriangleNormal(ref Vector3 p1, ref Vector3 p2, ref Vector3 p3, out Vector3 n) => n = Vector3.Cross(p2 - p1, p3 - p1);

    /// <summary>
    /// The mean of the points, not of the area they enclose. An empty list gives NaN.
    /// </summary>
    public static Vector2 GetCenter(List<Vector2> points)
    {
        var sum = Vector2.Zero;
        foreach (var point in points) sum += point;
        return sum * (1f / points.Count);
    }

    /// <summary>
    /// Aggregate has no start value here, so an empty collection throws.
    /// </summary>
    public static Vector2 Centroid(this ICollection<Vector2> vectors) => vectors.Aggregate((sum, next) => sum + next) / vectors.Count;

    /// <summary>Clockwise around their centre, beginning above it.</summary>
    public static void SortClockwise(List<Vector2> points) => points.Sort(new Vector2ClockwiseSorter(GetCenter(points)));

    // Two missing ratios (nothing by nothing) count as equal.
    private static bool PointOnLine(Vector2 p1, Vector2 p2, Vector2 point) =>
        ((point.X - p1.X) / (p2.X - p1.X)).Equals((point.Y - p1.Y) / (p2.Y - p1.Y));

    /// <summary>
    /// The shares along the three axes must agree exactly: from (0,0,0) to (2,4,6), the point
    /// (1,2,3) gives 0.5 each time.
    /// </summary>
    private static bool PointOnLine(Vector3 p1, Vector3 p2, Vector3 point)
    {
        var x = (point.X - p1.X) / (p2.X - p1.X);
        return x.Equals((point.Y - p1.Y) / (p2.Y - p1.Y)) && x.Equals((point.Z - p1.Z) / (p2.Z - p1.Z));
    }

    /// <summary>
    /// Needed beside PointOnLine, which also accepts points beyond the ends.
    /// </summary>
    private static bool InsideBox(Vector2 p1, Vector2 p2, Vector2 point) =>
        IsBetween(point.X, p1.X, p2.X) && IsBetween(point.Y, p1.Y, p2.Y);

    private static bool InsideBox(Vector3 p1, Vector3 p2, Vector3 point) =>
        IsBetween(point.X, p1.X, p2.X) && IsBetween(point.Y, p1.Y, p2.Y) && IsBetween(point.Z, p1.Z, p2.Z);

    private static bool IsBetween(float value, float a, float b) => value >= MathF.Min(a, b) && value <= MathF.Max(a, b);

    /// <summary>
    /// The centre is fixed when the sorter is made, so it doesn't follow later changes to the
    /// points.
    /// </summary>
    public sealed class Vector2ClockwiseSorter(Vector2 center) : IComparer<Vector2>
    {
        private readonly Vector2 _center = center;

        public int Compare(Vector2 a, Vector2 b)
        {
            if (MathF.Abs(a.X - b.X) < float.Epsilon && MathF.Abs(a.Y - b.Y) < float.Epsilon) return 0;

            Vector2 toA = a - _center, toB = b - _center;
            // The right half comes before the left. This has to be settled first, because the
            // cross product below orders directions only within half a turn.
            if (toA.X >= 0 && toB.X < 0) return -1;
            if (toA.X < 0 && toB.X >= 0) return 1;
            // Straight above or below the centre: the higher point comes first, unless both are
            // below, where the lower does.
            if (MathF.Abs(toA.X) < float.Epsilon && MathF.Abs(toB.X) < float.Epsilon)
                return toA.Y >= 0 || toB.Y >= 0 ? a.Y > b.Y ? -1 : 1 : b.Y > a.Y ? -1 : 1;

            // Negative when a comes first: (0,1) against (1,0) gives -1, so above precedes right.
            var turn = toA.X * toB.Y - toB.X * toA.Y;
            if (turn != 0) return turn < 0 ? -1 : 1;
            // In the same direction, the farther point comes first.
            return toA.LengthSquared > toB.LengthSquared ? -1 : 1;
        }
    }
}
