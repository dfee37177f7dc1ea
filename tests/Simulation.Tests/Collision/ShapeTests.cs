/*
 * Checks the collision shapes by themselves, without the index: axis-aligned boxes, turned boxes,
 * spheres, polygons, and the collider that hits nothing. Pairs supplies named pairs that mostly
 * lie just inside or just outside the limit, and each pair is tested from both sides, since the
 * two shapes may reach the answer by different code. The remaining tests cover the box against a
 * triangle and the sphere around a set of points.
 */
using Simulation.Collision;

namespace Simulation.Tests.Collision;

public sealed class ShapeTests
{
    private static readonly Vector3[] Square = [new(100, 0, 100), new(200, 0, 100), new(200, 0, 200), new(100, 0, 200)];

    private static IEnumerable<TestCaseData> Pairs()
    {
        // The corners may be given in any order; this box spans 0 to 10 in x and z and -5 to 5 in
        // y.
        var box = Box.FromCorners(new(10, 5, 0), new(0, -5, 10));
        // The quarter turn about y swaps the half sizes, so the box reaches 14 along x and 30
        // along z. Around z = 16 that is -14 to 46.
        var turned = OBB.CreateFrom(new Box { Position = new(0, 0, 16), HalfSize = new(30, 2, 14) }, Quaternion.Euler(0, 90, 0), null);
        var lake = new Shape { Points = Square };
        // The same outline with its meaning reversed: what lies outside the square collides.
        var coast = new Shape { Points = Square, InverseCheck = true };
        // Touching counts between two boxes or two spheres, but not between a sphere and a box.
        // The sphere at (12, 12) is 2.83 from the corner at (10, 10), so 2.7 is too short although
        // 2 would do along either axis. The small box turned by 45 degrees reaches 2.83 along x:
        // from 15 it gets to 12.17, inside the edge at 14, but from 17 only to 14.17.
        return
        [
            Pair("boxes share a face", box, Box.FromCorners(new(10, 0, 0), new(20, 1, 10)), true),
            Pair("boxes have a gap", box, Box.FromCorners(new(10.1f, 0, 0), new(20, 1, 10)), false),
            Pair("a sphere touches a box", box, Ball(12, 5, 2), false),
            Pair("a sphere reaches into a box", box, Ball(11.9f, 5, 2), true),
            Pair("a sphere passes the corner of a box", box, Ball(12, 12, 2.7f), false),
            Pair("spheres touch", Ball(0, 0, 2), Ball(5, 0, 3), true),
            Pair("a turned box reaches 30 along z", turned, Ball(0, 47, 1.1f), true),
            Pair("a turned box reaches 14 along x", turned, Ball(16, 16, 1.9f), false),
            Pair("turned boxes cross", turned, OBB.CreateFrom(new Box { Position = new(15, 0, 16), HalfSize = new(2, 2, 2) }, Quaternion.Euler(0, 45, 0), null), true),
            Pair("turned boxes miss each other by a corner", turned, OBB.CreateFrom(new Box { Position = new(17, 0, 16), HalfSize = new(2, 2, 2) }, Quaternion.Euler(0, 45, 0), null), false),
            Pair("turned boxes lie far apart", turned, OBB.CreateFrom(new Box { Position = new(500, 0, 500), HalfSize = new(5, 5, 5) }, Quaternion.Identity, null), false),
            Pair("a sphere lies in a lake", lake, Ball(150, 150, 1), true),
            Pair("a sphere reaches into a lake", lake, Ball(202, 150, 2.1f), true),
            Pair("a sphere stands beside a lake", lake, Ball(202, 150, 1.9f), false),
            Pair("a sphere stands ashore", coast, Ball(150, 150, 10), false),
            Pair("a sphere reaches out to sea", coast, Ball(195, 150, 6), true),
            Pair("nothing collides with nothing", new NonCollider(), Ball(0, 0, 9), false),
        ];

        static Sphere Ball(float x, float z, float radius) => new(radius) { Position = new(x, 0, z) };
        // The display name replaces the printed arguments, so a failed case can be recognised.
        static TestCaseData Pair(string name, ICollider a, ICollider b, bool collides) => new TestCaseData(a, b, collides).SetArgDisplayNames(name);
    }

    [TestCaseSource(nameof(Pairs))]
    public void ShapesCollideEitherWayRound(ICollider a, ICollider b, bool collides) =>
        Assert.That((a.CollidesWith(b), b.CollidesWith(a)), Is.EqualTo((collides, collides)));

    /// <summary>
    /// The first triangle starts inside the box, the second lies 0.1 above its top at y = 5, and
    /// the third begins at x = 30, beyond the side at 10.
    /// </summary>
    [TestCase(5, 0, 5, true)]
    [TestCase(5, 5.1f, 5, false)]
    [TestCase(30, 0, -10, false)]
    public void ABoxFindsATriangle(float x, float y, float z, bool collides)
    {
        var box = Box.FromCorners(new(0, -5, 0), new(10, 5, 10));
        Assert.That(box.CollidesWithTriangle(new(x, y, z), new(x + 40, y, z), new(x, y, z + 40)), Is.EqualTo(collides));
    }

    [Test]
    public void ASphereGoesAroundPoints()
    {
        // The centre is halfway between 1 and 11, and the radius is half the distance. An empty
        // list gives radius 0 and no exception.
        var sphere = Sphere.SurroundingSphere([new(1, 0, 0), new(11, 0, 0)]);
        Assert.That((sphere.Position, sphere.Radius, Sphere.SurroundingSphere([]).Radius), Is.EqualTo((new Vector3(6, 0, 0), 5f, 0f)));
    }
}
