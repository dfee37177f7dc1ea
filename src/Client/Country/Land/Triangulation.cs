using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>
/// Joins places to triangles, as round ones as can be (Delaunay): each place is put into the triangle around it,
/// then edges flip until none could be better.
/// </summary>
internal sealed class Triangulation
{
    private const int None = -1;

    private readonly List<(double X, double Y)> _places = [];
    private readonly List<int> _corners = []; // three for each triangle, counter-clockwise
    private readonly List<int> _neighbours = []; // across the edge from each corner to the next
    private readonly Stack<int> _doubtful = new(); // edges by the index of their first corner
    private int _last;

    private Triangulation(IReadOnlyList<Vector2> places)
    {
        foreach (var place in places) _places.Add((place.X, place.Y));
        Vector2 low = places.Aggregate(Vector2.Min), high = places.Aggregate(Vector2.Max), middle = (low + high) / 2;
        double far = Math.Max(high.X - low.X, high.Y - low.Y) * 20 + 1;
        _places.AddRange([(middle.X - far, middle.Y - far), (middle.X + far, middle.Y - far), (middle.X, middle.Y + far)]);
        _corners.AddRange([places.Count, places.Count + 1, places.Count + 2]);
        _neighbours.AddRange([None, None, None]);
    }

    /// <summary>Indices of corners, three for each triangle, clockwise seen from above. No two places may be the same.</summary>
    public static List<int> Join(IReadOnlyList<Vector2> places)
    {
        var work = new Triangulation(places);
        foreach (var index in InRows(places)) work.Insert(index);

        List<int> found = [];
        for (var i = 0; i < work._corners.Count; i += 3)
        {
            int a = work._corners[i], b = work._corners[i + 1], c = work._corners[i + 2];
            if (Math.Max(a, Math.Max(b, c)) < places.Count) found.AddRange([a, c, b]);
        }
        return found;
    }

    /// <summary>Neighbours one after another, so that the next triangle is never far.</summary>
    private static IEnumerable<int> InRows(IReadOnlyList<Vector2> places)
    {
        const float rowHeight = 12;
        return Enumerable.Range(0, places.Count).OrderBy(i => MathF.Floor(places[i].Y / rowHeight))
            .ThenBy(i => Maths.FloorToInt(places[i].Y / rowHeight) % 2 == 0 ? places[i].X : -places[i].X);
    }

    [MethodImpl(Hot.AtOnce)]
    private void Insert(int place)
    {
        int triangle = Find(place), first = _corners.Count;
        int a = _corners[triangle], b = _corners[triangle + 1], c = _corners[triangle + 2];
        int toB = _neighbours[triangle], toC = _neighbours[triangle + 1], toA = _neighbours[triangle + 2];
        _corners[triangle + 2] = place;
        _corners.AddRange([b, c, place, c, a, place]);
        _neighbours.AddRange([None, None, None, None, None, None]);
        Connect(triangle, toB);
        Connect(first, toC);
        Connect(first + 3, toA);
        Connect(triangle + 1, first + 2);
        Connect(first + 1, first + 5);
        Connect(first + 4, triangle + 2);
        _last = triangle;
        _doubtful.Push(triangle);
        _doubtful.Push(first);
        _doubtful.Push(first + 3);
        while (_doubtful.TryPop(out var edge)) FlipIfBetter(edge, place);
    }

    /// <summary>Walks towards the place.</summary>
    [MethodImpl(Hot.AtOnce)]
    private int Find(int place)
    {
        var triangle = _last;
        for (var edge = 0; edge < 3; edge++)
        {
            int from = _corners[triangle + edge], to = _corners[triangle + (edge + 1) % 3];
            if (Side(from, to, place) >= 0 || _neighbours[triangle + edge] == None) continue;
            triangle = _neighbours[triangle + edge] / 3 * 3;
            edge = -1;
        }
        return triangle;
    }

    /// <summary>The new place is the corner that doesn't lie on the edge.</summary>
    [MethodImpl(Hot.AtOnce)]
    private void FlipIfBetter(int edge, int place)
    {
        var across = _neighbours[edge];
        if (across == None) return;

        int own = edge / 3 * 3, other = across / 3 * 3, next = Next(edge), last = Next(next), otherNext = Next(across), otherLast = Next(otherNext);
        int from = _corners[edge], to = _corners[next], opposite = _corners[otherLast];
        if (!IsInCircle(to, from, opposite, place)) return;

        int toPlace = _neighbours[next], fromPlace = _neighbours[last], fromOpposite = _neighbours[otherNext], toOpposite = _neighbours[otherLast];
        (_corners[own], _corners[own + 1], _corners[own + 2]) = (from, opposite, place);
        (_corners[other], _corners[other + 1], _corners[other + 2]) = (opposite, to, place);
        Connect(own, fromOpposite);
        Connect(own + 1, other + 2);
        Connect(own + 2, fromPlace);
        Connect(other, toOpposite);
        Connect(other + 1, toPlace);
        _doubtful.Push(own);
        _doubtful.Push(other);
    }

    private void Connect(int edge, int across)
    {
        _neighbours[edge] = across;
        if (across != None) _neighbours[across] = edge;
    }

    private static int Next(int edge) => edge % 3 == 2 ? edge - 2 : edge + 1;

    /// <summary>Positive when a place lies to the left of a line.</summary>
    private double Side(int from, int to, int place)
    {
        var (a, b, p) = (_places[from], _places[to], _places[place]);
        return (b.X - a.X) * (p.Y - a.Y) - (b.Y - a.Y) * (p.X - a.X);
    }

    /// <summary>Whether a place lies in the circle through three others, which run counter-clockwise.</summary>
    private bool IsInCircle(int first, int second, int third, int place)
    {
        var p = _places[place];
        var (ax, ay) = (_places[first].X - p.X, _places[first].Y - p.Y);
        var (bx, by) = (_places[second].X - p.X, _places[second].Y - p.Y);
        var (cx, cy) = (_places[third].X - p.X, _places[third].Y - p.Y);
        double a = ax * ax + ay * ay, b = bx * bx + by * by, c = cx * cx + cy * cy;
        return ax * (by * c - cy * b) - ay * (bx * c - cx * b) + a * (bx * cy - cx * by) > 1e-9;
    }
}
