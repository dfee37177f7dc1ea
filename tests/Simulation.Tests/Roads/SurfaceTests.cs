/*
 * Checks the triangles, texture coordinates and vertex counts that RoadHelpers.CalculateMeshData
 * makes for a road. Create lays a straight or winding spline of four knots, and Build runs the
 * calculation into the three lists that the assertions then read. The lists are fields, so the
 * assertions after a Build refer to the latest call.
 */
using Simulation.Roads;

namespace Simulation.Tests.Roads;

public sealed class SurfaceTests
{
    private const float Width = 6;

    /// <summary>
    /// NUnit by default runs the cases of a class on one instance, so these lists outlive a case.
    /// The sums below need CalculateMeshData to start them afresh.
    /// </summary>
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector2> _uv = [];
    private readonly List<int> _indices = [];

    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Looked at from above, triangles run clockwise and cover the road once.</summary>
    [Test]
    public void ASurfaceCoversItsRoad([Values] bool isWinding, [Values] bool hasMiddle, [Values] bool hasCaps)
    {
        var spline = Create(isWinding);
        Build(spline, 80, hasMiddle, hasCaps);
        var area = 0f;
        for (var i = 0; i < _indices.Count; i += 3)
        {
            var (a, b, c) = (_vertices[_indices[i]], _vertices[_indices[i + 1]], _vertices[_indices[i + 2]]);
            // Half of the cross product's Y is the triangle's signed area seen from above. With b
            // - a = (0, 0, 1) and c - a = (1, 0, 0) it is 0.5; swapping b and c gives -0.5.
            var up = Vector3.Cross(b - a, c - a).Y / 2;
            Assert.That(up, Is.GreaterThan(0), $"triangle {i / 3}");
            area += up;
        }
        // twelve edges in place of a circle
        var caps = hasCaps && hasMiddle ? 12 * MathF.Sin(MathF.Tau / 12) / 2 * Width * Width / 4 : 0;
        // The half circles at the two ends make one twelve-sided polygon of radius 3: 12 * 0.5 / 2
        // * 9 = 27. A straight road of 120 thus covers 720 + 27 = 747.
        Assert.That(area, Is.EqualTo(spline.Length * Width + caps).Within(1).Percent);
        Assert.That(_uv.Max(point => point.Y), Is.EqualTo(spline.Length / Width).Within(2).Percent, "textures aren't stretched");

        // With caps and a middle, five vertices come before the first one on the road's edge.
        var first = hasCaps && hasMiddle ? 5 : 0;
        Assert.That(Vector3.Dot(_vertices[first] - spline.Knots[0], spline.GetNormal(0)), Is.EqualTo(Width / 2).Within(0.01f), "the right edge comes first");
        Assert.That(_uv[first].X, Is.EqualTo(1));
    }

    [Test]
    public void OnlyBendsNeedRows()
    {
        Build(Create(isWinding: false), 1000, hasMiddle: false, hasCaps: false);
        Assert.That(_vertices, Has.Count.LessThanOrEqualTo(6));
        Build(Create(isWinding: true), 40_000, hasMiddle: true, hasCaps: false);
        Assert.That(_vertices, Has.Count.InRange(20, 65_535));
    }

    private static Spline Create(bool isWinding)
    {
        var spline = new Spline { SplinePosition = new(300, 0, 300) };
        float[] sides = isWinding ? [0, 15, -15, 0] : [0, 0, 0, 0];
        // Knots are relative to SplinePosition and 40 apart along Z. Recompute follows the last of
        // them, before Length and GetNormal are read.
        for (var i = 0; i < sides.Length; i++) spline.Knots.Add(new(sides[i], 0, i * 40));
        spline.Recompute();
        return spline;
    }

    private void Build(Spline spline, int resolution, bool hasMiddle, bool hasCaps) =>
        RoadHelpers.CalculateMeshData(spline, Width, resolution, _vertices, _uv, _indices, hasMiddle, Vector3.Zero, 0.1f, 0, hasCaps);
}
