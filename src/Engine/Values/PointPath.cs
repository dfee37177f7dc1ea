namespace Engine.Values;

/// <summary>A line through points, open or closed, that knows its length. What it is asked for by time, from 0 to 1, is spread evenly over that.</summary>
public sealed class PointPath
{
    private const int PiecesOfABend = 10;

    private readonly Vector3[] _points;
    private readonly Vector3[] _tangents;
    private readonly Vector3[] _normals;
    private readonly float[] _lengths;

    /// <param name="through">The points that were set.</param>
    /// <param name="shape">The shape of the line between them.</param>
    /// <param name="closed">Leads from the last point back to the first.</param>
    public PointPath(IReadOnlyList<Vector3> through, PathShape shape = PathShape.Smooth, bool closed = false)
    {
        if (through.Count == 0) throw new ArgumentException("A path needs a point");
        Through = [.. through];
        IsClosed = closed && through.Count > 1;
        _points = shape == PathShape.Smooth && through.Count > 2 ? Bend() : IsClosed ? [.. through, through[0]] : [.. through];
        _lengths = Measure();
        _tangents = FindTangents();
        _normals = [.. _tangents.Select(static tangent => Vector3.Cross(Vector3.Up, tangent).Normalized)];
    }

    /// <summary>The points that were set.</summary>
    public IReadOnlyList<Vector3> Through { get; }
    public bool IsClosed { get; }
    public float Length => _lengths[^1];

    /// <summary>The points of the line itself. A closed one comes back to its first.</summary>
    public IReadOnlyList<Vector3> Points => _points;

    /// <summary>The heading at each point, of length 1.</summary>
    public IReadOnlyList<Vector3> Tangents => _tangents;

    /// <summary>To the right of the heading, level.</summary>
    public IReadOnlyList<Vector3> Normals => _normals;

    /// <summary>How far along the line each point lies, 0 to 1.</summary>
    public float TimeOf(int point) => Length == 0 ? 0 : _lengths[point] / Length;

    /// <summary>The direction that is up at a point of the line, at right angles to it.</summary>
    public Vector3 UpAt(int point) => Vector3.Cross(_tangents[point], _normals[point]).Normalized;

    public Vector3 PointAt(float time) => At(_points, time);
    public Vector3 TangentAt(float time) => At(_tangents, time).Normalized;
    public Vector3 NormalAt(float time) => At(_normals, time).Normalized;

    private Vector3 At(Vector3[] values, float time)
    {
        if (_points.Length == 1) return values[0];
        var length = (IsClosed ? Maths.Repeat(time, 1) : Maths.Clamp01(time)) * Length;
        var next = Array.BinarySearch(_lengths, length);
        next = Math.Clamp(next < 0 ? ~next : next, 1, _points.Length - 1);
        return Vector3.Lerp(values[next - 1], values[next], Maths.InverseLerp(_lengths[next - 1], _lengths[next], length));
    }

    private Vector3[] Bend()
    {
        var bends = IsClosed ? Through.Count : Through.Count - 1;
        var points = new Vector3[bends * PiecesOfABend + 1];
        for (var i = 0; i < points.Length; i++)
        {
            var bend = Math.Min(i / PiecesOfABend, bends - 1);
            points[i] = CatmullRom.Point(Set(bend - 1), Set(bend), Set(bend + 1), Set(bend + 2), i / (float)PiecesOfABend - bend);
        }
        return points;

        Vector3 Set(int index) => Through[IsClosed ? (index + Through.Count) % Through.Count : Math.Clamp(index, 0, Through.Count - 1)];
    }

    private float[] Measure()
    {
        var lengths = new float[_points.Length];
        for (var i = 1; i < lengths.Length; i++) lengths[i] = lengths[i - 1] + Vector3.Distance(_points[i - 1], _points[i]);
        return lengths;
    }

    private Vector3[] FindTangents()
    {
        var last = _points.Length - 1;
        var tangents = new Vector3[_points.Length];
        for (var i = 0; i <= last; i++)
        {
            var before = i > 0 ? i - 1 : IsClosed ? last - 1 : 0;
            var after = i < last ? i + 1 : IsClosed ? 1 : last;
            tangents[i] = ((_points[after] - _points[i]).Normalized + (_points[i] - _points[before]).Normalized).Normalized;
        }
        return tangents;
    }
}
