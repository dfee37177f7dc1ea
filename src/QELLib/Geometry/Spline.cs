namespace QELLib.Geometry;

/// <summary>
/// A smooth curve through its knots, the shape of every road. Positions on it are given as t from 0 to 1, in proportion
/// to the way from knot to knot. Both ends compute the same curve to the last bit, and asking it for points makes no garbage.
/// </summary>
public class Spline
{
    private const int SamplesOfSegment = 200;
    private const float SampleStep = 0.005f;
    private const int MaxHalvings = 20;
    private const float Near = 1e-4f;

    public static readonly Vector3 infVec = new(float.PositiveInfinity, float.PositiveInfinity, float.PositiveInfinity);

    // Kept for the solver alone; the server may run several companies side by side.
    [ThreadStatic] private static List<Vector3>? _firstControls;
    [ThreadStatic] private static List<Vector3>? _secondControls;

    /// <summary>In local coordinates. Who changes the list itself calls <see cref="Recompute"/> afterwards.</summary>
    public List<Vector3> Knots = new(5);

    /// <summary>The offset from local coordinates to a place in the world.</summary>
    public Vector3 SplinePosition;

    public float Length;

    /// <summary>Turns a distance into a step of t.</summary>
    public float invLength;

    // The system of equations that gives the control points, a row for each segment: sub-diagonal, diagonal, super-diagonal, right side.
    protected List<Vector3> _a = [], _b = [], _c = [], _r = [];

    public Spline() { }

    public Spline(int knots) => Knots.AddRange(new Vector3[knots]);

    /// <summary>Reads infinity behind the last knot. Written knots lie on the ground.</summary>
    public Vector3 this[int index]
    {
        get => index < Knots.Count ? Knots[index] : infVec;
        set
        {
            Knots[index] = new(value.X, 0, value.Z);
            if (Knots.Count >= 2) Recompute();
        }
    }

    /// <summary>One for each segment.</summary>
    private List<KnotData> KnotDatas { get; } = [];

    /// <summary>The length from the first knot to each; empty while it isn't known.</summary>
    private List<float> KnotDistances { get; } = [];

    private bool IsComputed => KnotDatas.Count > 0 && KnotDistances.Count > 0;

    /// <summary>Adds a copy of the last knot.</summary>
    public void InsertKnot(bool reCompute)
    {
        Knots.Add(Knots.Count == 0 ? Vector3.Zero : Knots[^1]);
        Check();
        if (reCompute && Knots.Count >= 2) Recompute();
    }

    /// <summary>Adds a knot where the curve is at t.</summary>
    /// <param name="index">The place of the new knot; -1 when t is no place between two knots.</param>
    public void InsertKnot(float t, out int index, bool reCompute)
    {
        index = -1;
        if (Knots.Count == 0)
        {
            InsertKnot(false);
            return;
        }

        var distance = t * Length;
        for (var i = 1; i < KnotDistances.Count && index < 0; i++)
            if (KnotDistances[i - 1] < distance && distance < KnotDistances[i]) index = i;
        if (index < 0) return;

        GetPoint(t, out var point);
        Knots.Insert(index, point);
        Check();
        if (reCompute && Knots.Count >= 2) Recompute();
    }

    public void RemoveKnot(int index, bool reCompute)
    {
        Knots.RemoveAt(index);
        if (reCompute && Knots.Count >= 2) Recompute();
    }

    /// <summary>Rebuilds everything that follows from the knots.</summary>
    public void Recompute()
    {
        KnotDistances.Clear();
        Check();
        ComputeControlPoints(Knots, _a, _b, _c, _r, KnotDatas);
        CalculateLengthCache();
    }

    /// <summary>Before the knots are replaced by another number of them.</summary>
    public void Reset() => KnotDatas.Clear();

    /// <summary>Gives the solver one row for each segment.</summary>
    public void Check()
    {
        var segments = Math.Max(Knots.Count - 1, 0);
        if (_a.Count == segments) return;
        (_a, _b, _c, _r) = (Rows(), Rows(), Rows(), Rows());

        List<Vector3> Rows()
        {
            var rows = new List<Vector3>(2 * segments);
            rows.AddRange(new Vector3[segments]);
            return rows;
        }
    }

    /// <summary>Forgets the lengths; whoever asks for a point next computes them again.</summary>
    public void ResetCache() => KnotDistances.Clear();

    /// <summary>The point at t in local coordinates, on the ground. Two knots alone make a straight line, with their heights.</summary>
    public void GetPoint(float t, out Vector3 p)
    {
        if (Knots is not { Count: > 0 })
        {
            p = Vector3.Zero;
            return;
        }

        t = Maths.Clamp01(t);
        switch (Knots.Count)
        {
            case 1:
                p = Knots[0];
                return;
            case 2:
                p = Knots[0] + (Knots[1] - Knots[0]) * t;
                return;
        }

        if (!IsComputed) Recompute();
        var segment = GetKnotIndexForPoint(t);
        GetPoint(KnotDatas[segment], CalculateTForKnots(segment, segment + 1, t), out p);
        p.Y = 0;
    }

    public Vector3 GetWorldPoint(float t)
    {
        GetWorldPoint(t, out var p);
        return p;
    }

    public void GetWorldPoint(float t, out Vector3 p)
    {
        GetPoint(t, out p);
        p += SplinePosition;
    }

    /// <summary>How the curve moves on at t, in units for the whole segment there.</summary>
    public Vector3 GetVelocity(float t)
    {
        if (!IsComputed) Recompute();
        if (KnotDatas.Count == 0) return Vector3.Zero;

        t = Maths.Clamp01(t);
        var segment = GetKnotIndexForPoint(t);
        GetFirstDerivative(KnotDatas[segment], CalculateTForKnots(segment, segment + 1, t), out var velocity);
        return velocity;
    }

    public Vector3 GetDirection(float t) => GetVelocity(t).Normalized;

    /// <summary>To the right of the direction.</summary>
    public Vector3 GetNormal(float position)
    {
        var direction = GetDirection(position);
        return new(direction.Z, direction.Y, -direction.X);
    }

    /// <summary>Where the curve comes nearest to a place in the world, roughly. The answer can lie a little outside 0 to 1.</summary>
    public float GetClosestPoint(Vector3 point)
    {
        if (Knots.Count == 0) return 0;

        var local = new Vector3(point.X - SplinePosition.X, -SplinePosition.Y, point.Z - SplinePosition.Z);
        var fromLow = (Knots[0] - local).LengthSquared;
        if (fromLow < Near) return 0;
        var fromHigh = (Knots[^1] - local).LengthSquared;
        if (fromHigh < Near) return 1;

        var resolution = 2 * Math.Max(Maths.FloorToInt(Length), 2);
        var closest = FindClosestSegment(local, resolution);
        var low = closest - 1f / resolution;
        var high = closest + 1f / resolution;
        for (var i = 0; i < MaxHalvings && MathF.Abs(fromLow - fromHigh) >= Near; i++)
        {
            var middle = low + (high - low) * 0.5f;
            GetPoint(middle, out var there);
            if (fromLow > fromHigh) (fromLow, low) = ((there - local).LengthSquared, middle);
            else (fromHigh, high) = ((there - local).LengthSquared, middle);
        }
        return low + (high - low) * 0.5f;
    }

    /// <summary>The segment that holds t, by the index of the knot where it begins.</summary>
    public int GetKnotIndexForPoint(float t)
    {
        if (KnotDistances.Count == 0) Recompute();

        var distance = Maths.Clamp01(t) * Length;
        var index = 0;
        while (index < KnotDistances.Count - 1 && distance > KnotDistances[index + 1]) index++;
        return index;
    }

    /// <summary>
    /// The length from the knot before the first one to the second one: (0, k) measures from the start of the curve to knot k,
    /// (k, k) the segment that ends at knot k. 0 when the lengths aren't known.
    /// </summary>
    public float GetDistanceBetweenKnots(int startIndex, int endIndex)
    {
        var (low, high) = (Math.Min(startIndex, endIndex), Math.Max(startIndex, endIndex));
        if (low < 0 || high >= KnotDistances.Count) return 0;

        var sum = 0f;
        for (var i = low; i <= high; i++) sum += MathF.Abs(KnotDistances[i] - (i == 0 ? 0 : KnotDistances[i - 1]));
        return sum;
    }

    public static void GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t, out Vector3 point) =>
        GetPoint(ref p0, ref p1, ref p2, ref p3, t, out point);

    public static void GetPoint(KnotData kd, float t, out Vector3 point) =>
        GetPoint(ref kd.Knot, ref kd.Ctrl1, ref kd.Ctrl2, ref kd.NextKnot, t, out point);

    public static void GetPoint(ref Vector3 p0, ref Vector3 p1, ref Vector3 p2, ref Vector3 p3, float t, out Vector3 point)
    {
        var left = 1 - t;
        float w0 = left * left * left, w1 = 3 * left * left * t, w2 = 3 * left * t * t, w3 = t * t * t;
        point.X = w0 * p0.X + w1 * p1.X + w2 * p2.X + w3 * p3.X;
        point.Y = w0 * p0.Y + w1 * p1.Y + w2 * p2.Y + w3 * p3.Y;
        point.Z = w0 * p0.Z + w1 * p1.Z + w2 * p2.Z + w3 * p3.Z;
    }

    public Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        GetFirstDerivative(ref p0, ref p1, ref p2, ref p3, t, out var d);
        return d;
    }

    public void GetFirstDerivative(KnotData kd, float t, out Vector3 d) =>
        GetFirstDerivative(ref kd.Knot, ref kd.Ctrl1, ref kd.Ctrl2, ref kd.NextKnot, t, out d);

    public void GetFirstDerivative(ref Vector3 p0, ref Vector3 p1, ref Vector3 p2, ref Vector3 p3, float t, out Vector3 d)
    {
        t = Maths.Clamp01(t);
        var left = 1 - t;
        float w0 = 3 * left * left, w1 = 6 * left * t, w2 = 3 * t * t;
        d.X = w0 * (p1.X - p0.X) + w1 * (p2.X - p1.X) + w2 * (p3.X - p2.X);
        d.Y = w0 * (p1.Y - p0.Y) + w1 * (p2.Y - p1.Y) + w2 * (p3.Y - p2.Y);
        d.Z = w0 * (p1.Z - p0.Z) + w1 * (p2.Z - p1.Z) + w2 * (p3.Z - p2.Z);
    }

    /// <summary>
    /// Finds control points that let direction and bend go on smoothly through each inner knot, with no bend at the ends.
    /// x, y and z are three systems of equations of their own, solved side by side.
    /// </summary>
    private static void ComputeControlPoints(List<Vector3> knots, List<Vector3> a, List<Vector3> b, List<Vector3> c, List<Vector3> r, List<KnotData> segments)
    {
        var n = a.Count;
        var first = Scratch(ref _firstControls, n);
        var second = Scratch(ref _secondControls, n);
        if (n > 0) FillRows(knots, a, b, c, r);

        for (var i = 1; i < n; i++)
        {
            var m = Divide(a[i], b[i - 1]);
            b[i] -= Vector3.Scale(m, c[i - 1]);
            r[i] -= Vector3.Scale(m, r[i - 1]);
        }
        for (var i = n - 1; i >= 0; i--)
            first[i] = i == n - 1 ? Divide(r[i], b[i]) : Divide(r[i] - Vector3.Scale(c[i], first[i + 1]), b[i]);
        for (var i = 0; i < n; i++)
            second[i] = i == n - 1 ? (knots[n] + first[i]) / 2 : 2 * knots[i + 1] - first[i + 1];

        for (var i = 0; i < n; i++)
        {
            if (i == segments.Count) segments.Add(new KnotData());
            var segment = segments[i];
            (segment.Knot, segment.Ctrl1, segment.Ctrl2, segment.NextKnot) = (knots[i], first[i], second[i], knots[i + 1]);
        }
        if (segments.Count <= n) return;
        segments.RemoveRange(n, segments.Count - n);
        segments.TrimExcess();
    }

    private static void FillRows(List<Vector3> knots, List<Vector3> a, List<Vector3> b, List<Vector3> c, List<Vector3> r)
    {
        var last = a.Count - 1;
        (a[0], b[0], c[0], r[0]) = (Vector3.Zero, All(2), All(1), knots[0] + 2 * knots[1]);
        for (var i = 1; i < last; i++)
            (a[i], b[i], c[i], r[i]) = (All(1), All(4), All(1), 4 * knots[i] + 2 * knots[i + 1]);
        (a[last], b[last], c[last], r[last]) = (All(2), All(7), Vector3.Zero, 8 * knots[last] + knots[last + 1]);

        static Vector3 All(float value) => new(value, value, value);
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) => new(a.X / b.X, a.Y / b.Y, a.Z / b.Z);

    private static List<Vector3> Scratch(ref List<Vector3>? list, int count)
    {
        list ??= [];
        while (list.Count < count) list.Add(Vector3.Zero);
        return list;
    }

    private void CalculateLengthCache()
    {
        KnotDistances.Clear();
        Length = 0;
        if (KnotDatas.Count > 0)
        {
            KnotDistances.Add(0);
            var previous = KnotDatas[0].Knot;
            foreach (var segment in KnotDatas)
            {
                for (var i = 0; i <= SamplesOfSegment; i++)
                {
                    GetPoint(segment, MathF.Min(i * SampleStep, 1), out var point);
                    Length += (point - previous).Length;
                    previous = point;
                }
                KnotDistances.Add(Length);
            }
        }
        invLength = 1 / Length;
    }

    /// <summary>How far t is on the way between two knots, 0 to 1.</summary>
    private float CalculateTForKnots(int a, int b, float t)
    {
        if (a >= KnotDistances.Count || b >= KnotDistances.Count) return 1;
        if (a < 0 || b < 0) return 0;

        float from = KnotDistances[a], to = KnotDistances[b];
        if (from == to) return 0;
        var part = (Length * t - from) / (to - from);
        return part < 0 ? 0 : MathF.Min(part, 1);
    }

    private float FindClosestSegment(Vector3 p, int resolution)
    {
        if (!IsComputed) Recompute();

        float closest = 0, shortest = float.PositiveInfinity, step = 1f / resolution;
        for (var i = 0; i <= resolution; i++)
        {
            GetPoint(step * i, out var point);
            var distance = (point - p).LengthSquared;
            if (distance >= shortest) continue;
            (closest, shortest) = (step * i, distance);
        }
        return closest;
    }

    /// <summary>One segment: from its knot to the next, drawn towards the two control points on the way.</summary>
    public sealed class KnotData
    {
        public Vector3 Ctrl1;
        public Vector3 Ctrl2;
        public Vector3 Knot;
        public Vector3 NextKnot;
    }
}
