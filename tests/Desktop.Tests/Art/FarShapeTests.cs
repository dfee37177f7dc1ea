/*
 * Checks how shapes are simplified when small parts are left out. Sample parts are built in full
 * and from afar; the far one must have an exact number of triangles while showing nearly the same
 * area from several directions. AreaFacing measures that area by projecting the triangles that
 * face a direction and ignoring those turned away. The other tests cover a coarse shape inside a
 * finer one and the outlines of the whole catalog.
 */
using Art.Modelling;
using Art.Models;
using static Art.Modelling.Polygon;
using Vector3 = System.Numerics.Vector3;

namespace Desktop.Tests.Art;

public class FarShapeTests
{
    private const float FromAfar = 0.3f, OnTheMap = 0.11f; // metres: smaller parts are left out

    private static readonly Dictionary<string, Func<Shape>> Parts = new()
    {
        ["chamfered block"] = () => new Shape().Extrude(Chamfer(Rect(0, 0, 3, 2), 0.15f), 0, 2, Paint.Red),
        ["block with round corners"] = () => new Shape().Extrude(Chamfer(Rect(0, 0, 3, 2), 0.5f), 0, 2, Paint.Red),
        ["small disc"] = () => new Shape().Extrude(Ring(0, 0, 0.3f, 9), 0, 1, Paint.Red),
        ["large disc"] = () => new Shape().Extrude(Ring(0, 0, 1, 24), 0, 1, Paint.Red),
        ["floor"] = () => new Shape().Box(0, 0, 0, 3, 0.05f, 2, Paint.Red, 0),
        ["wall"] = () => new Shape().Box(0, 0, 0, 3, 2, 0.05f, Paint.Red, 0),
        ["drum"] = () => new Shape().Lathe(0, 0, 0, 6, Paint.Red, (0, 0), (1, 0), (1, 1.95f), (0.95f, 2), (0, 2)),
    };

    /// <summary>
    /// A closed prism with n sides has 4n - 4 triangles: 2n around it and n - 2 on either end. So
    /// 12 is a plain box, 20 a hexagon, 28 an octagon that keeps its large chamfers, and 92 the
    /// full ring of 24. The thin floor and wall keep just their two broad faces, hence 4.
    /// </summary>
    [TestCase("chamfered block", 12)]
    [TestCase("block with round corners", 28)]
    [TestCase("small disc", 12)]
    [TestCase("large disc", 92)]
    [TestCase("floor", 4)]
    [TestCase("wall", 4)]
    [TestCase("drum", 20)]
    public void APartLosesOnlyWhatNobodySees(string part, int triangles)
    {
        Shape far = Shape.Build(Parts[part], FromAfar), near = Shape.Build(Parts[part]);

        Assert.That(far.Triangles, Is.EqualTo(triangles));
        foreach (var way in (Vector3[])[new(0, 1, 0), new(0, -1, 0), new(0.6f, 0.6f, 0.5f), new(-0.6f, 0.6f, -0.5f)])
        {
            var whole = AreaFacing(near, way);
            // The fixed 0.2 covers narrow faces that vanish entirely, such as the wall's top of 3
            // by 0.05, which is 0.15. The 3 percent allows for trimmed corners on large areas.
            Assert.That(AreaFacing(far, way), Is.EqualTo(whole).Within(0.2f + whole * 0.03f), $"from {way}");
        }
    }

    /// <summary>
    /// Built alone from afar the floor has 4 triangles. Inside a build for the map it must come out
    /// as a full box of 12.
    /// </summary>
    [Test]
    public void ACoarsePartOfAModelOnTheMapKeepsItsNarrowFaces() =>
        Assert.That(Shape.Build(() => Shape.Build(Parts["floor"], FromAfar), OnTheMap).Triangles, Is.EqualTo(12));

    [Test]
    public void NoOutlineOfTheCatalogFallsApart()
    {
        // A collapsed triangle has no direction, and normalising its zero vector gives NaN in all
        // three components, so looking at X is enough.
        var broken = ModelBook.Exhibits.Where(exhibit => Shape.Build(exhibit.Value.Make, FromAfar).Corners.Exists(corner => !float.IsFinite(corner.Normal.X)));
        Assert.That(broken.Select(exhibit => exhibit.Key), Is.Empty);
    }

    /// <summary>Square metres that show in a direction.</summary>
    private static float AreaFacing(Shape shape, Vector3 way) => shape.Corners.Select(corner => corner.Position).Chunk(3)
        .Sum(face => MathF.Max(0, Vector3.Dot(Vector3.Cross(face[1] - face[0], face[2] - face[0]), way) / 2));
}
