using Engine.Drawing;
using Engine.Scenes;

namespace Client.Country;

/// <summary>Draws a strip along a path.</summary>
public sealed class BorderRenderer : Component
{
    private readonly Mesh _mesh = new("border");

    public MeshRenderer MeshFilter = null!;

    [NotAuthored] public PointPath? Path { get; set; }

    /// <summary>Stand the strip on its edge where the path is level.</summary>
    public bool UseNormals { get; set; }

    public float Width { get; set; } = 1;

    /// <summary>0 lies on the path, 0.5 to its right, -0.5 to its left.</summary>
    public float CenterOffset { get; set; }

    public void PathUpdated()
    {
        if (Path is not null) CreateMesh();
    }

    public void CreateMesh()
    {
        if (Path is null) return;
        // a closed path repeats its first point at the end; the strip joins its own ends instead
        var count = Path.IsClosed ? Path.Points.Count - 1 : Path.Points.Count;
        var vertices = new Vector3[count * 2];
        var normals = new Vector3[count * 2];
        var uv = new Vector2[count * 2];
        var triangles = new List<int>();
        for (var i = 0; i < count; i++)
        {
            Vector3 tangent = Path.Tangents[i], normal = Path.Normals[i];
            var up = UseNormals ? Vector3.Cross(tangent, normal) : Vector3.Up;
            var side = UseNormals ? normal : Vector3.Cross(up, tangent);
            var center = Path.Points[i] - Object.Position;
            vertices[i * 2] = center - side * MathF.Abs((CenterOffset - 0.5f) * Width * 2);
            vertices[i * 2 + 1] = center + side * MathF.Abs((CenterOffset + 0.5f) * Width * 2);
            (uv[i * 2], uv[i * 2 + 1]) = (new(0, Path.TimeOf(i)), new(1, Path.TimeOf(i)));
            (normals[i * 2], normals[i * 2 + 1]) = (up, up);
            if (i == count - 1 && !Path.IsClosed) continue;
            foreach (var corner in (ReadOnlySpan<int>)[0, 2, 1, 1, 2, 3]) triangles.Add((i * 2 + corner) % vertices.Length);
        }
        _mesh.Clear();
        _mesh.Vertices = vertices;
        _mesh.Normals = normals;
        _mesh.TextureCoordinates = uv;
        _mesh.Triangles = triangles.ToArray();
        MeshFilter.Mesh = _mesh;
    }

    protected override void OnEnabled() => PathUpdated();
}
