/*
 * Sets down the results of the number and plane geometry helpers, mostly at their edges: ties in
 * rounding, empty ranges, parallel segments and points on a border. Where several methods answer
 * the same question, one test runs them on the same input, so that differences between them show.
 */
namespace QELLib.Tests.Geometry;

public class MathHelpersTests
{
    /// <summary>
    /// Ties go to the even digit: 155 is 15.5 tens and gives 160, while 165 is 16.5 tens and gives
    /// 160 as well. Numbers below 100, negative ones included, come back unchanged.
    /// </summary>
    [TestCase(99, 99)]
    [TestCase(155, 160)]
    [TestCase(165, 160)]
    [TestCase(999, 1000)]
    [TestCase(1250, 1200)]
    [TestCase(1350, 1400)]
    [TestCase(2_000_000_000, 2_000_000_000)]
    [TestCase(-123_456_789, -123_456_789)]
    public void KeepsTwoDigits(int number, int expected) => Assert.That(MathHelpers.RoundToNearestFactor(number), Is.EqualTo(expected));

    /// <summary>
    /// The result is the number of digits less one, but at least 1. Eighteen nines must give 17; a
    /// logarithm in double would round them up to 10^18 and give 18.
    /// </summary>
    [TestCase(0, 1)]
    [TestCase(99, 1)]
    [TestCase(100, 2)]
    [TestCase(999_999_999_999_999_999, 17)]
    [TestCase(long.MaxValue, 18)]
    public void CountsTens(long number, int expected) => Assert.That(MathHelpers.CountFactor(number, 10), Is.EqualTo(expected));

    /// <summary>
    /// Zero has no leading digit, and its logarithm is not finite, so it needs a row of its own.
    /// </summary>
    [TestCase(1234.5, 2, 1200)]
    [TestCase(-1234.5, 2, -1200)]
    [TestCase(0.0456, 1, 0.05)]
    [TestCase(0, 3, 0)]
    public void RoundsToSignificantDigits(double number, int digits, double expected) =>
        Assert.That(MathHelpers.RoundToSignificantDigits(number, digits), Is.EqualTo(expected).Within(1e-9));

    /// <summary>
    /// 1.25 is exact in binary and thus a real tie, which rounding to even would turn into 1.2.
    /// </summary>
    [TestCase(1.25f, 1, 1.3f)]
    [TestCase(-1.26f, 1, -1.3f)]
    [TestCase(-1.5f, 0, -2f)]
    public void RoundsHalvesAwayFromZero(float number, int decimals, float expected) =>
        Assert.That(number.Round(decimals), Is.EqualTo(expected));

    [Test]
    public void LeadsWholeNumbersOver()
    {
        // 7 of 10 is 2.1 of 3, which becomes 2.
        Assert.That(MathHelpers.ReMap(7, 0, 10, 0, 3), Is.EqualTo(2));
        // An empty source range would divide by zero; the start of the target range is returned
        // instead.
        Assert.That(MathHelpers.ReMap(7, 3, 3, 1, 9), Is.EqualTo(1));
        Assert.That((MathHelpers.DivCeil(7, 2), MathHelpers.DivCeil(8, 2), MathHelpers.DivCeil(5, 0)), Is.EqualTo((4, 4, 0)));
        Assert.That(new Vector3(5, -5, 0).Clamp(0, 1), Is.EqualTo(new Vector3(1, 0, 0)));
    }

    /// <summary>
    /// 1.01 * 255 is 257, which would wrap to 1 in a byte, so values are clamped first. The
    /// fraction is dropped: 127.5 becomes 127.
    /// </summary>
    [Test]
    public void BrightColoursDoNotWrap() =>
        Assert.That(new Vector4(1.01f, 0.5f, -1, 1).ToColor32(), Is.EqualTo(new Color32(255, 127, 0, 255)));

    // the segment 0,0 to 10,0 against another
    [TestCase(5, -5, 5, 5, true, true, TestName = "crossing")]
    [TestCase(5, 5, 5, -5, true, true, TestName = "crossing the other way")]
    [TestCase(5, 1, 5, 5, false, false, TestName = "beside")]
    [TestCase(10, 0, 12, 5, true, true, TestName = "touching at an end")]
    [TestCase(2, 0, 8, 0, false, false, TestName = "on the same line")]
    [TestCase(0, 0, 8, 0, true, false, TestName = "on the same line from the same point")]
    [TestCase(0, -0.00001f, 10, 0.00001f, true, false, TestName = "nearly parallel")]
    public void SegmentsMeet(float x1, float y1, float x2, float y2, bool faster, bool check)
    {
        Vector2 a = new(0, 0), b = new(10, 0), c = new(x1, y1), d = new(x2, y2);

        // The two methods agree except in the last two rows, where the segments are parallel or
        // nearly so. Exchanging one for the other in a caller changes the answer there.
        Assert.That(MathHelpers.FasterLineSegmentIntersection(a, b, c, d), Is.EqualTo(faster));
        Assert.That(MathHelpers.CheckIntersection(a, b, c, d), Is.EqualTo(check));
    }

    [Test]
    public void CrossingPointLiesOnBothSegments()
    {
        var crossing = Vector2.Zero;

        Assert.That(MathHelpers.GetLineIntersection(new(0, 0), new(10, 10), new(0, 4), new(4, 0), ref crossing), Is.True);
        Assert.That(crossing, Is.EqualTo(new Vector2(2, 2)));
        // The first segment now ends at (1, 1), short of the crossing. The ref argument keeps its
        // earlier value, so it means nothing unless the method returns true.
        Assert.That(MathHelpers.GetLineIntersection(new(0, 0), new(1, 1), new(0, 4), new(4, 0), ref crossing), Is.False);
        Assert.That(crossing, Is.EqualTo(new Vector2(2, 2)));
    }

    [TestCase(2, 1, true)]
    [TestCase(0, 2, false)]
    [TestCase(4, 4, false)]
    [TestCase(0, 0, false)]
    public void PointsLieInsideATriangle(float x, float y, bool inside)
    {
        // The long side is x + y = 5. (0, 2) lies on an edge and (0, 0) on a corner, and both
        // count as outside.
        Vector2 a = new(0, 0), b = new(0, 5), c = new(5, 0), p = new(x, y);

        Assert.That(MathHelpers.IsPointInTriangle(p, a, b, c), Is.EqualTo(inside));
        Assert.That(MathHelpers.IsPointInTriangle(p, a, c, b), Is.EqualTo(inside));
        // The clockwise variant is asked with both windings, and one hit is enough.
        Assert.That(MathHelpers.IsPointInClockwiseTriangle(p, a, b, c) || MathHelpers.IsPointInClockwiseTriangle(p, a, c, b), Is.EqualTo(inside));
    }

    /// <summary>
    /// In the last row the foot of the perpendicular lies beyond the end, so (10, 0) is nearest: 3
    /// across and 4 down make 5.
    /// </summary>
    [TestCase(5, 3, 5, 0, 3)]
    [TestCase(-3, 4, 0, 0, 5)]
    [TestCase(13, -4, 10, 0, 5)]
    public void NearestPointOfASegment(float x, float y, float nearX, float nearY, float distance)
    {
        Vector2 a = new(0, 0), b = new(10, 0), p = new(x, y);

        Assert.That(MathHelpers.ClosestPointOnLineSegment(a, b, p), Is.EqualTo(new Vector2(nearX, nearY)));
        // X0Y lays the plane on x and z, so the second coordinate returns as z.
        Assert.That(MathHelpers.ClosestPointOnLineSegment(a.X0Y(), b.X0Y(), p.X0Y()), Is.EqualTo(new Vector3(nearX, 0, nearY)));
        Assert.That(MathHelpers.PointDistanceToLineSegment(ref a, ref b, ref p), Is.EqualTo(distance));
        // A segment without length is treated as its point, here the origin.
        Assert.That(MathHelpers.PointDistanceToLineSegment(ref a, ref a, ref p), Is.EqualTo(p.Length));
    }

    /// <summary>
    /// (6, 6) is on the line but past its end; (2, 3) is off the line.
    /// </summary>
    [TestCase(2, 2, true)]
    [TestCase(6, 6, false)]
    [TestCase(2, 3, false)]
    public void PointsLieOnASegment(float x, float y, bool expected) =>
        Assert.That(MathHelpers.PointOnLineSegment(new Vector2(0, 0), new Vector2(5, 5), new Vector2(x, y)), Is.EqualTo(expected));

    [Test]
    public void SortsLikeAClockFromTheTop()
    {
        // The points surround the origin, which is also their centre.
        List<Vector2> points = [new(-1, 0), new(0, -1), new(1, 0), new(0, 1)];

        MathHelpers.SortClockwise(points);

        Assert.That(points, Is.EqualTo((Vector2[])[new(0, 1), new(1, 0), new(0, -1), new(-1, 0)]));
    }
}
