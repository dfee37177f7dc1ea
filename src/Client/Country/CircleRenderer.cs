/*
 * Builds the ring as a mesh around its object's origin and turns the object, not the mesh. Each
 * frame first raises values that are too small, then rebuilds the mesh if it differs enough from
 * the last one built, then turns it on. The _prev fields hold what that last mesh was made with.
 */
using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Country;

/// <summary>A flat ring that turns, full or in dashes.</summary>
public sealed class CircleRenderer : Component
{
    /// <summary>
    /// SameColor is a squared distance. Sizes are compared with the last built mesh, not the last
    /// frame, so slow growth still adds up to a rebuild once it passes 0.1.
    /// </summary>
    private const float SameColor = 1e-10f, SameSize = 0.1f;

    private readonly List<Color32> _colors = [];
    private readonly List<int> _indices = [];
    private readonly List<Vector3> _vertices = [];
    private Mesh? _mesh;
    private MeshRenderer? _meshFilter;
    private Color _prevColor;
    private float _prevRadius, _prevSize, _rotation;
    private int _prevResolution;

    public float Radius { get; set; } = 10;

    /// <summary>How thick the ring is.</summary>
    public float Size { get; set; } = 1;
    public Color Color { get; set; } = Color.White;

    /// <summary>Pieces for each metre of the radius.</summary>
    public int Resolution { get; set; } = 10;
    public bool Dashed { get; set; } = true;
    public int DashCount { get; set; } = 5;

    /// <summary>Degrees in a second.</summary>
    public float RotateSpeed { get; set; } = 1;

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    protected override void OnFrame()
    {
        // The raised values are written back to the properties. With at least 3 pieces a metre and
        // a radius of at least 1, Build gets 3 segments or more and never divides by zero.
        if (Resolution <= 2) Resolution = 3;
        if (Radius < 1) Radius = 1;
        if (Size < 0) Size = 0;
        if (HasChanged()) Build();
        _rotation += RotateSpeed * Clock.Delta;
        Object.LocalRotation = Quaternion.AngleAxis(_rotation, Vector3.Up);
    }

    private bool HasChanged() => _mesh is null || SquaredDistance(_prevColor, Color) >= SameColor
        || MathF.Abs(_prevSize - Size) > SameSize || MathF.Abs(_prevRadius - Radius) > SameSize || _prevResolution != Resolution;

    private static float SquaredDistance(Color a, Color b)
    {
        float r = a.R - b.R, g = a.G - b.G, blue = a.B - b.B, alpha = a.A - b.A;
        return r * r + g * g + blue * blue + alpha * alpha;
    }

    private void Build()
    {
        _mesh = new($"Generated circle mesh for {Object.Name}");
        (_prevColor, _prevRadius, _prevSize, _prevResolution) = (Color, Radius, Size, Resolution);
        _colors.Clear();
        _indices.Clear();
        _vertices.Clear();

        // A radius of 9 with a resolution of 8 gives 72 segments.
        var segments = Maths.FloorToInt(Radius * Resolution);
        // Each dash and each gap needs a segment of its own, so neither gets shorter than one step
        // and a single switch per segment is enough in the loop.
        DashCount = Math.Min(DashCount, segments / 2);
        var step = MathF.Tau / segments;
        // Dashes and gaps are equally long: 9 dashes make 18 parts of 20 degrees, 4 segments each
        // out of 72. A count of 0 gives a full ring.
        var dash = Dashed && DashCount * 2 >= 1 ? MathF.Tau / (2 * DashCount) : MathF.Tau;
        var isDrawing = dash == MathF.Tau; // dashes begin with a gap
        var covered = 0f;
        for (var i = 0; i < segments; i++)
        {
            if (isDrawing) AddSegment(i * step, (i + 1) * step);
            covered += step;
            if (covered < dash) continue;
            isDrawing = !isDrawing;
            // The overshoot is carried over, so dashes that don't fit whole segments don't drift
            // around the ring.
            covered -= dash;
        }

        _mesh.Vertices = _vertices.ToArray();
        _mesh.Colors = _colors.ToArray();
        _mesh.Triangles = _indices.ToArray();
        // A renderer that is already on the object is used as it is, with its material.
        _meshFilter ??= Object.GetOrAdd<MeshRenderer>();
        _meshFilter.Mesh = _mesh;
    }

    private void AddSegment(float from, float to)
    {
        // Size reaches inwards from the radius: 9 and 1.1 leave a hole of 7.9.
        var inner = Radius - Size;
        // Two triangles that share no vertices, so each index is just the vertex's place in the
        // list.
        foreach (var corner in (ReadOnlySpan<Vector3>)[At(from, Radius), At(from, inner), At(to, Radius), At(from, inner), At(to, inner), At(to, Radius)])
        {
            _indices.Add(_vertices.Count);
            _vertices.Add(corner);
            _colors.Add(Color);
        }

        static Vector3 At(float angle, float radius) => new(MathF.Sin(angle) * radius, 0, MathF.Cos(angle) * radius);
    }
}
