/*
 * Collects triangles for one mesh: fill it through either Add, then call ToMesh. Both end in
 * AddCorner, which gives each distinct place, normal and colour one index.
 */
using Engine.Drawing;

namespace Client.Country.Land;

/// <summary>Triangles in one colour each. Equal corners become one: their number is what drawing costs.</summary>
internal sealed class Facets
{
    private readonly Dictionary<(Vector3 Place, Vector3 Normal, Color32 Color), int> _corners = [];
    private readonly List<int> _triangles = [];

    public bool IsEmpty => _triangles.Count == 0;

    /// <summary>Clockwise, seen from outside.</summary>
    public void Add(Vector3 a, Vector3 b, Vector3 c, Color color)
    {
        var normal = Vector3.Cross(b - a, c - a).Normalized;
        // A proper normal has length 1; a shorter one means that the corners span no area.
        if (normal.LengthSquared < 0.5f) return;
        AddCorner(a, normal, color);
        AddCorner(b, normal, color);
        AddCorner(c, normal, color);
    }

    /// <summary>Level, its colours flowing from corner to corner.</summary>
    public void Add(ReadOnlySpan<(Vector3 Place, Color Color)> corners)
    {
        // Corners come in threes. A square given as a, b, c, a, c, d stores four corners and the
        // indices 0, 1, 2, 0, 2, 3.
        foreach (var (place, color) in corners) AddCorner(place, Vector3.Up, color);
    }

    public Mesh ToMesh(string name) => new(name)
    {
        Vertices = [.. _corners.Keys.Select(corner => corner.Place)],
        Normals = [.. _corners.Keys.Select(corner => corner.Normal)],
        Colors = [.. _corners.Keys.Select(corner => corner.Color)],
        Triangles = [.. _triangles],
    };

    private void AddCorner(Vector3 place, Vector3 normal, Color32 color)
    {
        // The count before adding is the new index. ToMesh relies on the keys keeping that order,
        // so corners must not be removed.
        if (!_corners.TryGetValue((place, normal, color), out var index)) _corners[(place, normal, color)] = index = _corners.Count;
        _triangles.Add(index);
    }
}
