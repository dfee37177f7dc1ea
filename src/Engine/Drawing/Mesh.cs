using System.Runtime.InteropServices;
using Engine.Cameras;

namespace Engine.Drawing;

/// <summary>
/// Triangles, and what each of their corners needs. Front faces are clockwise. Writing copies what is given into buffers that are kept,
/// so a mesh can change each frame without garbage; triangles alone may be replaced too.
/// </summary>
public sealed class Mesh(string name = "") : ITriangleMesh
{
    /// <summary>One metre by one, seen from behind it along z: for pictures that stand in the world.</summary>
    public static readonly Mesh Quad = new("quad")
    {
        Vertices = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        Normals = [Vector3.Back, Vector3.Back, Vector3.Back, Vector3.Back],
        TextureCoordinates = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    private readonly List<Vector3> _vertices = [], _normals = [];
    private readonly List<Vector2> _textureCoordinates = [];
    private readonly List<Color32> _colors = [];
    private readonly List<int> _triangles = [];
    private Bounds _bounds;
    private int _boundsVersion = -1;

    public string Name { get; set; } = name;

    /// <summary>Another number after each change.</summary>
    public int Version => CornerVersion + TriangleVersion;

    /// <summary>Changes with everything but the triangles.</summary>
    public int CornerVersion { get; private set; }
    public int TriangleVersion { get; private set; }

    public int VertexCount => _vertices.Count;

    /// <summary>Fewer than before take the triangles with them.</summary>
    public ReadOnlySpan<Vector3> Vertices
    {
        get => Span(_vertices);
        set
        {
            if (value.Length < _vertices.Count && _triangles.Count > 0) Triangles = [];
            Replace(_vertices, value);
        }
    }

    /// <summary>Without any, every corner faces up.</summary>
    public ReadOnlySpan<Vector3> Normals
    {
        get => Span(_normals);
        set => Replace(_normals, value);
    }

    /// <summary>Across and along a texture, which repeats with each whole number.</summary>
    public ReadOnlySpan<Vector2> TextureCoordinates
    {
        get => Span(_textureCoordinates);
        set => Replace(_textureCoordinates, value);
    }

    /// <summary>The painted colours. Alpha below 1 marks what shines at night: lamps and windows.</summary>
    public ReadOnlySpan<Color32> Colors
    {
        get => Span(_colors);
        set => Replace(_colors, value);
    }

    /// <summary>Three indices into the corners for each.</summary>
    public ReadOnlySpan<int> Triangles
    {
        get => Span(_triangles);
        set
        {
            foreach (var index in value)
                if ((uint)index >= (uint)_vertices.Count) throw new ArgumentException($"{this} has no corner {index}");
            _triangles.Clear();
            _triangles.AddRange(value);
            TriangleVersion++;
        }
    }

    public Bounds Bounds
    {
        get
        {
            if (_boundsVersion != CornerVersion) _bounds = Around(Vertices);
            _boundsVersion = CornerVersion;
            return _bounds;
        }
    }

    public void Clear()
    {
        Triangles = [];
        Vertices = [];
        Normals = [];
        TextureCoordinates = [];
        Colors = [];
    }

    /// <summary>Each corner faces the way of its triangles, the larger ones counting more.</summary>
    public void RecalculateNormals()
    {
        CollectionsMarshal.SetCount(_normals, _vertices.Count);
        CollectionsMarshal.AsSpan(_normals).Clear();
        for (var i = 0; i + 2 < _triangles.Count; i += 3)
        {
            int a = _triangles[i], b = _triangles[i + 1], c = _triangles[i + 2];
            var normal = Vector3.Cross(_vertices[b] - _vertices[a], _vertices[c] - _vertices[a]);
            _normals[a] += normal;
            _normals[b] += normal;
            _normals[c] += normal;
        }
        for (var i = 0; i < _normals.Count; i++) _normals[i] = _normals[i] is var sum && sum.LengthSquared > 1e-20f ? sum / sum.Length : Vector3.Up;
        CornerVersion++;
    }

    public override string ToString() => Name.Length == 0 ? "Mesh" : Name;

    private static Bounds Around(ReadOnlySpan<Vector3> places)
    {
        if (places.Length == 0) return default;
        Vector3 min = places[0], max = places[0];
        foreach (var place in places) (min, max) = (Vector3.Min(min, place), Vector3.Max(max, place));
        return Bounds.FromCorners(min, max);
    }

    private static ReadOnlySpan<T> Span<T>(List<T> list) => CollectionsMarshal.AsSpan(list);

    private void Replace<T>(List<T> list, ReadOnlySpan<T> values)
    {
        list.Clear();
        list.AddRange(values);
        CornerVersion++;
    }
}
