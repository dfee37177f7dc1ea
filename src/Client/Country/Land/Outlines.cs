using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>Closed lines on the ground, and how far any place is from the nearest of them.</summary>
internal sealed class Outlines
{
    private const float CellSize = 16;
    private const int FirstCell = -4, CellCount = 68;

    private readonly List<Edge> _edges = [];
    private readonly Edge[]?[] _cells = new Edge[]?[CellCount * CellCount]; // those that could be nearest to a place in each, found when first asked for

    /// <param name="lines">Corners in order; which way round doesn't matter.</param>
    public Outlines(IEnumerable<IReadOnlyList<Vector2>> lines)
    {
        foreach (var line in lines) Add(line);
    }

    /// <summary>Every corner with the way inwards.</summary>
    public IEnumerable<(Vector2 At, Vector2 Inwards)> Corners => _edges.Select(edge => (edge.From, edge.InwardsAtFrom));

    /// <summary>Metres to the nearest line, positive inside.</summary>
    [MethodImpl(Hot.AtOnce)]
    public float Inside(Vector2 place)
    {
        int x = Maths.FloorToInt(place.X / CellSize) - FirstCell, z = Maths.FloorToInt(place.Y / CellSize) - FirstCell;
        var isOnMap = x is >= 0 and < CellCount && z is >= 0 and < CellCount;
        var edges = isOnMap ? _cells[z * CellCount + x] ??= FindNearest(z * CellCount + x) : [.. _edges];
        var best = float.MaxValue;
        Edge nearest = default;
        foreach (ref readonly var edge in edges.AsSpan())
        {
            var distance = edge.SquaredDistance(place);
            if (distance >= best) continue;
            (best, nearest) = (distance, edge);
        }
        return edges.Length == 0 ? float.MinValue : MathF.Sqrt(best) * nearest.SideOf(place);
    }

    /// <summary>Evenly spaced corners of the smooth closed line through some places, each pushed outwards by a little chance so that it looks grown.</summary>
    public static List<Vector2> Grow(IEnumerable<float[]> through, float spacing, float least = 0, float most = 0)
    {
        var path = new PointPath([.. through.Select(place => new Vector3(place[0], 0, place[1]))], closed: true);
        var count = Math.Max(5, Maths.RoundToInt(path.Length / spacing));
        var isClockwise = SignedArea(path.Points) < 0;
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var time = i / (float)count;
            Vector2 place = path.PointAt(time).XZ(), right = path.NormalAt(time).XZ();
            var push = Maths.LerpUnclamped(least, most, Noise.At(place * 0.11f));
            return place + (isClockwise ? -right : right) * push;
        })];
    }

    private static float SignedArea(IReadOnlyList<Vector3> points)
    {
        var area = 0f;
        for (var i = 0; i + 1 < points.Count; i++) area += points[i].X * points[i + 1].Z - points[i + 1].X * points[i].Z;
        return area;
    }

    private void Add(IReadOnlyList<Vector2> line)
    {
        var count = line.Count;
        var area = 0f;
        for (var i = 0; i < count; i++) area += Vector2.Cross(line[i], line[(i + 1) % count]);
        // the inside lies to the left of a line that runs counter-clockwise
        var normals = Enumerable.Range(0, count).Select(i => Left(line[(i + 1) % count] - line[i]).Normalized * MathF.Sign(area)).ToArray();
        for (var i = 0; i < count; i++)
        {
            Vector2 before = normals[(i + count - 1) % count], own = normals[i], after = normals[(i + 1) % count];
            _edges.Add(new(line[i], line[(i + 1) % count] - line[i], own, (before + own).Normalized, (own + after).Normalized));
        }
    }

    [MethodImpl(Hot.AtOnce)]
    private Edge[] FindNearest(int cell)
    {
        // nothing in the cell can be nearest to an edge that is farther from the middle than the nearest one by the cell's own size
        var middle = new Vector2(cell % CellCount + FirstCell + 0.5f, cell / CellCount + FirstCell + 0.5f) * CellSize;
        var nearest = float.MaxValue;
        foreach (var edge in _edges) nearest = MathF.Min(nearest, edge.SquaredDistance(middle));
        var reach = MathF.Sqrt(nearest) + CellSize * 1.42f;
        List<Edge> found = [];
        foreach (var edge in _edges)
            if (edge.SquaredDistance(middle) <= reach * reach) found.Add(edge);
        return [.. found];
    }

    private static Vector2 Left(Vector2 way) => new(-way.Y, way.X);

    private readonly record struct Edge(Vector2 From, Vector2 Way, Vector2 Inwards, Vector2 InwardsAtFrom, Vector2 InwardsAtEnd)
    {
        public float SquaredDistance(Vector2 place)
        {
            var from = place - From;
            return (from - Way * Share(from)).LengthSquared;
        }

        /// <summary>1 inside, -1 outside. Past a corner the mean of both edges decides.</summary>
        public int SideOf(Vector2 place)
        {
            var from = place - From;
            var inwards = Share(from) switch { <= 0 => InwardsAtFrom, >= 1 => InwardsAtEnd, _ => Inwards };
            return Vector2.Dot(inwards, Share(from) >= 1 ? from - Way : from) < 0 ? -1 : 1;
        }

        private float Share(Vector2 from) => Maths.Clamp01(Vector2.Dot(from, Way) / MathF.Max(Way.LengthSquared, 1e-9f));
    }
}
