/*
 * Checks the strip mesh that RoadHelpers lays over part of a road, for both directions and with or
 * without a middle row of vertices. The spline bends, so that the strip has to turn with it.
 */
using Engine.Drawing;
using Simulation.Roads;

namespace Simulation.Tests.Roads;

public class LaneStripTests
{
    [TestCase(0.2f, 0.8f, false)]
    [TestCase(0.8f, 0.2f, false)]
    [TestCase(0.2f, 0.8f, true)]
    [TestCase(0.8f, 0.2f, true)]
    public void AStripLiesOnBothLanesWhicheverWayItLeads(float from, float to, bool withMiddle)
    {
        using var world = new TestWorld();
        var spline = new Spline { Knots = [new(0, 0, 0), new(0, 0, 40), new(30, 0, 80)] };
        spline.Recompute();
        var mesh = RoadHelpers.GenerateMeshForLane(spline, 200, from, to, -1, 0, spline.Length * 0.6f, 1, 2.4f, true, withMiddle, null, 0.1f);

        var isForward = from < to;
        // A cross-section has three vertices with a middle and two without, so the far edge is at
        // index 2 or 1. The mesh starts at 0.2 in either direction, lifted by 0.1.
        Assert.That(Vector3.Distance((mesh.Vertices[0] + mesh.Vertices[withMiddle ? 2 : 1]) / 2, spline.GetWorldPoint(0.2f) with { Y = 0.1f }),
            Is.LessThan(0.01f));
        // The half width of 2.4 on both sides.
        Assert.That(Vector3.Distance(mesh.Vertices[0], mesh.Vertices[withMiddle ? 2 : 1]), Is.EqualTo(4.8f).Within(0.01f));
        Assert.That(mesh.TextureCoordinates[^1].Y, isForward ? Is.Positive : Is.Negative, "textures run the way that the strip leads");
        for (var i = 0; i < mesh.Triangles.Length; i += 3) Assert.That(Up(mesh, i), Is.GreaterThanOrEqualTo(-1e-4f), "it is seen from above");
    }

    /// <summary>
    /// The height of the cross product is positive if the triangle's winding faces up, and 0 for a
    /// triangle without area, which the caller's tolerance lets pass.
    /// </summary>
    private static float Up(Mesh mesh, int at)
    {
        Vector3 a = mesh.Vertices[mesh.Triangles[at]], b = mesh.Vertices[mesh.Triangles[at + 1]], c = mesh.Vertices[mesh.Triangles[at + 2]];
        return Vector3.Cross(b - a, c - a).Y;
    }
}
