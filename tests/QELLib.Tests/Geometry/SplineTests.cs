/*
 * Exercises the road spline: its curve through the knots, the parameter from 0 to 1 along its
 * length, its measured distances and its editing. Road builds a spline and calls Recompute, which
 * prepares the lengths that the measuring methods read. Tests that create a Spline directly show
 * what works without that call. Bend supplies an uneven curve where a straight road would hide
 * errors.
 */
namespace QELLib.Tests.Geometry;

public class SplineTests
{
    private static Spline Road(params Vector3[] knots)
    {
        var road = new Spline { Knots = [.. knots] };
        road.Recompute();
        return road;
    }

    private static Spline Bend() => Road(new(0, 0, 0), new(10, 0, 4), new(20, 0, -3), new(25, 0, 10), new(40, 0, 12));

    private static Vector3 PointAt(Spline road, float t)
    {
        road.GetPoint(t, out var point);
        return point;
    }

    private static void AssertNear(Vector3 actual, Vector3 expected, float within = 1e-3f) =>
        Assert.That((actual - expected).Length, Is.LessThan(within), $"{actual} instead of {expected}");

    [Test]
    public void StraightRoadHasEvenParameters()
    {
        var road = Road(new(0, 0, 0), new(10, 0, 0), new(20, 0, 0));
        // The position moves only GetWorldPoint: a quarter of 20 is 5, hence x = 105, while
        // GetPoint stays local.
        road.SplinePosition = new(100, 1, 50);

        Assert.That(road.Length, Is.EqualTo(20).Within(1e-3));
        Assert.That(road.invLength, Is.EqualTo(1 / road.Length));
        AssertNear(PointAt(road, 0.5f), new(10, 0, 0));
        // A parameter beyond 1 is held at the end of the road.
        AssertNear(PointAt(road, 7), new(20, 0, 0));
        AssertNear(road.GetWorldPoint(0.25f), new(105, 1, 50));
        // The speed here is the 10 of one segment, not the 20 of the whole road.
        AssertNear(road.GetVelocity(0.1f), new(10, 0, 0));
        AssertNear(road.GetNormal(0.1f), new(0, 0, -1));
    }

    [Test]
    public void DirectionAndBendGoOnThroughEachKnot()
    {
        var road = Bend();
        for (var knot = 1; knot <= 3; knot++)
        {
            // The parameter is a share of the length and not of the knot count, so the distance to
            // a knot divided by the length must lead to that knot.
            var t = road.GetDistanceBetweenKnots(0, knot) / road.Length;
            AssertNear(PointAt(road, t), road[knot], 0.01f);
            // Just before and just after the knot the direction must agree, or the road would have
            // a kink.
            AssertNear(road.GetVelocity(t - 1e-4f), road.GetVelocity(t + 1e-4f), 0.1f);
        }
        // no bend at the ends: the direction hardly changes there
        AssertNear(road.GetVelocity(0), road.GetVelocity(0.002f), 0.01f);
        AssertNear(road.GetVelocity(1), road.GetVelocity(0.998f), 0.01f);
    }

    [Test]
    public void TwoKnotsMakeAStraightLineWithItsHeights()
    {
        // With two knots the height is interpolated, unlike on the longer road in
        // KnotsCanBeInsertedMovedAndRemoved, whose end stays at height 0.
        var road = Road(new(0, 0, 0), new(10, 4, 0));

        AssertNear(PointAt(road, 0.5f), new(5, 2, 0));
        AssertNear(road.GetDirection(0.5f), new Vector3(10, 4, 0).Normalized);
    }

    [Test]
    public void FewerKnotsThanACurveNeedsAreNoError()
    {
        var empty = new Spline();
        var dot = new Spline { Knots = [new(3, 1, 3)] };
        // Three knots in one place give length 0; the direction must then be zero and not the NaN
        // of a division by it.
        var heap = Road(Vector3.Zero, Vector3.Zero, Vector3.Zero);

        // An index without a knot gives infVec instead of an exception.
        Assert.That(empty[0], Is.EqualTo(Spline.infVec));
        AssertNear(PointAt(empty, 0.5f), Vector3.Zero);
        AssertNear(PointAt(dot, 0.5f), new(3, 1, 3));
        Assert.That((dot.GetDirection(0.5f), dot.GetClosestPoint(Vector3.Zero), empty.GetClosestPoint(Vector3.One)), Is.EqualTo((Vector3.Zero, 0f, 0f)));
        Assert.That((heap.Length, heap.GetDirection(0.5f)), Is.EqualTo((0f, Vector3.Zero)));
        AssertNear(PointAt(heap, 0.5f), Vector3.Zero);
    }

    /// <summary>
    /// Height does not count: y = 5 finds the same 0.35, which is 7 / 20. Before the start the
    /// result falls slightly below 0, so it is not limited to the range from 0 to 1.
    /// </summary>
    [TestCase(7, 0, 3, 0.35f)]
    [TestCase(7, 5, 3, 0.35f)]
    [TestCase(-1, 0, 0, -0.0125f)]
    [TestCase(20.005f, 8, 0, 1)]
    public void FindsTheNearestPlace(float x, float y, float z, float expected)
    {
        var road = Road(new(0, 0, 0), new(10, 0, 0), new(20, 0, 0));

        Assert.That(road.GetClosestPoint(new(x, y, z)), Is.EqualTo(expected).Within(0.002));
    }

    [Test]
    public void MeasuresBetweenKnots()
    {
        var road = Road(new(0, 0, 0), new(10, 0, 0), new(40, 0, 0));

        Assert.That(road.GetDistanceBetweenKnots(0, 0), Is.EqualTo(0));
        // Equal indices give the segment that ends at that knot, 40 - 10 = 30. A reversed pair
        // gives the whole length, and an index past the last knot gives 0.
        Assert.That(road.GetDistanceBetweenKnots(2, 2), Is.EqualTo(30).Within(0.01));
        Assert.That(road.GetDistanceBetweenKnots(2, 1), Is.EqualTo(road.Length));
        Assert.That(road.GetDistanceBetweenKnots(0, 3), Is.EqualTo(0));
        // After the reset, measuring answers 0 until GetPoint has computed the lengths again.
        road.ResetCache();
        Assert.That(road.GetDistanceBetweenKnots(0, 2), Is.EqualTo(0));
        AssertNear(PointAt(road, 1), new(40, 0, 0));
        Assert.That(road.GetDistanceBetweenKnots(0, 2), Is.EqualTo(40).Within(0.01));
    }

    [Test]
    public void KnotsCanBeInsertedMovedAndRemoved()
    {
        var road = Bend();
        var there = PointAt(road, 0.4f);

        road.InsertKnot(0.4f, out var index, true);
        Assert.That(road[index], Is.EqualTo(there));
        // The start already has a knot, so nothing is inserted, the index is -1 and the count
        // stays at 5 + 1.
        road.InsertKnot(0, out var none, true);
        Assert.That((none, road.Knots.Count), Is.EqualTo((-1, 6)));

        road.RemoveKnot(index, true);
        // Exact equality: the length depends on the knots alone, and the inserted one leaves no
        // trace.
        Assert.That(road.Length, Is.EqualTo(Bend().Length));

        road.InsertKnot(false);
        // Setting a knot takes effect without a call of Recompute. Its height of 7 does not appear
        // in the curve.
        road[5] = new(60, 7, 12);
        AssertNear(PointAt(road, 1), new(60, 0, 12));

        // This spline has the same knots but no computed lengths yet, so the insertion is refused.
        new Spline { Knots = [.. road.Knots] }.InsertKnot(0.4f, out index, true);
        Assert.That(index, Is.EqualTo(-1));
    }

    [Test]
    public void TravelsAsItsPublicFields()
    {
        var road = Road(new(0, 0, 0), new(8, 0, 0), new(16, 0, 0));

        var text = JSON.To(road);
        var read = JSON.From<Spline>(text)!;

        // The pattern is anchored at the end, so a further public field after invLength would fail
        // here. What is computed from the knots is not stored; the spline that was read must
        // rebuild it by itself.
        Assert.That(text, Does.StartWith("""{"Knots":[{"x":0.0,""").And.Match("""\],"SplinePosition":{[^}]*},"Length":[0-9.]+,"invLength":[0-9.]+}$"""));
        Assert.That(read.Length, Is.EqualTo(road.Length));
        Assert.That(PointAt(read, 0.3f), Is.EqualTo(PointAt(road, 0.3f)));
    }

    [Test]
    public void AskingForPointsAllocatesNothing()
    {
        var road = Bend();
        // The first round creates whatever is made once and then kept, so that only repeated use
        // is measured. Recompute is part of the round and has to reuse its memory too.
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.EqualTo(0));

        void Ask()
        {
            for (var t = 0f; t < 1; t += 0.01f)
            {
                road.GetPoint(t, out _);
                road.GetNormal(t);
            }
            road.GetClosestPoint(new(12, 0, 5));
            road.Recompute();
        }
    }

    [Test]
    public void ThreadsDoNotDisturbEachOther()
    {
        var expected = Bend().Length;

        // Each call builds a road of its own, so a second distinct length could come only from
        // working memory shared between threads.
        var lengths = ParallelEnumerable.Range(0, 2000).WithDegreeOfParallelism(4).Select(_ => Bend().Length).Distinct();

        Assert.That(lengths, Is.EqualTo((float[])[expected]));
    }
}
