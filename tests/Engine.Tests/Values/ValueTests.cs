/*
 * Checks the engine's value types: rotations, gradients, paths, colours and seeded dice. No host
 * or scene is needed, so the tests call the types directly and compare with results worked out by
 * hand. Several cases fix conventions that other code can rely on, such as handedness, the order
 * of rotations and what happens outside a range.
 */
namespace Engine.Tests.Values;

public class ValueTests
{
    /// <summary>
    /// Angles read back from 0 up to 360. Those a hair below a full turn must read as 0, not as
    /// almost 360.
    /// </summary>
    [TestCase(0, -90, 0, 0, 270, 0)]
    [TestCase(30, 200, 359, 30, 200, 359)]
    [TestCase(-0.005f, 0, 0, 0, 0, 0)]
    [TestCase(0, 0, 359.9999f, 0, 0, 0)]
    public void AnglesReadBackPositive(float x, float y, float z, float readX, float readY, float readZ)
    {
        var read = Quaternion.Euler(x, y, z).EulerAngles;
        Assert.That((read - new Vector3(readX, readY, readZ)).Length, Is.LessThan(0.01));
    }

    [Test]
    public void ATurnToTheOppositeIsAboutUp()
    {
        // Between opposite directions any perpendicular axis would do, so the choice is fixed to
        // up, which therefore stays where it is.
        var turn = Quaternion.FromTo(Vector3.Right, Vector3.Left);
        Assert.That(turn * Vector3.Right == Vector3.Left);
        Assert.That(turn * Vector3.Up == Vector3.Up);
    }

    [Test]
    public void TheWorldIsLeftHanded()
    {
        Assert.That(Quaternion.Euler(0, 90, 0) * Vector3.Forward == Vector3.Right);
        Assert.That(Vector3.SignedAngle(Vector3.Forward, Vector3.Right, Vector3.Up), Is.EqualTo(90).Within(0.001));
        // z first, then x, then y
        Assert.That(Quaternion.Euler(90, 90, 90) * Vector3.Right == Quaternion.Euler(0, 90, 0) * (Quaternion.Euler(90, 0, 0) * (Quaternion.Euler(0, 0, 90) * Vector3.Right)));
    }

    /// <summary>
    /// Before the first key and after the last, the nearest key holds. At 0.5 red is the mean of
    /// 0.5 and -0.5, so negative channels may not be clamped before blending. Alpha has its own
    /// keys.
    /// </summary>
    [TestCase(0, 0.5f, 0, 0, 1)]
    [TestCase(0.25f, 0.5f, 0, 0, 0.75f)]
    [TestCase(0.5f, 0, 0.5f, 0, 0.5f)]
    [TestCase(2, 0, 0, 1, 0)]
    public void AGradientBlendsItsKeys(float time, float r, float g, float b, float a)
    {
        var day = new Gradient { Colors = [new(0.25f, new(0.5f, 0, 0)), new(0.75f, new(-0.5f, 1, 0)), new(0.9f, new(0, 0, 1))], Alphas = [new(0, 1), new(1, 0)] };
        Assert.That(day.Evaluate(time) == new Color(r, g, b, a), $"{day.Evaluate(time)}");
    }

    [Test]
    public void APathGoesThroughItsPointsAtAnEvenSpeed()
    {
        Vector3[] corners = [new(0, 0, 0), new(10, 0, 0), new(10, 0, 30)];
        var open = new PointPath(corners, PathShape.Straight);
        // The legs are 10 and 30 long. Half of 40 lies 10 into the second leg, and the first
        // corner is reached at 10 / 40.
        Assert.That((open.Length, open.PointAt(0.5f) == new Vector3(10, 0, 10), open.TimeOf(1)), Is.EqualTo((40f, true, 0.25f)));
        Assert.That(open.NormalAt(0) == Vector3.Back && open.TangentAt(1) == Vector3.Forward && open.UpAt(0) == Vector3.Up);

        var closed = new PointPath(corners, PathShape.Smooth, closed: true);
        Assert.That(corners.All(corner => closed.Points.Any(point => point == corner)));
        // A closed path ends on its first corner, and times beyond 1 wrap round.
        Assert.That(closed.Points[^1] == corners[0] && closed.PointAt(1.25f) == closed.PointAt(0.25f));
        // The three straight sides, the last being the root of 10² + 30², are the least length; a
        // curve through the corners is longer.
        Assert.That(closed.Length, Is.GreaterThan(40 + MathF.Sqrt(1000)));
    }

    /// <summary>
    /// Needs the # and six or eight hex digits. Without the last pair alpha is 255, and a failed
    /// read leaves all channels at zero.
    /// </summary>
    [TestCase("#FF8000", true, 255, 128, 0, 255)]
    [TestCase("#ff800040", true, 255, 128, 0, 64)]
    [TestCase("FF8000", false, 0, 0, 0, 0)]
    [TestCase("#FF80", false, 0, 0, 0, 0)]
    [TestCase("#GG8000", false, 0, 0, 0, 0)]
    public void ColoursAreReadFromText(string text, bool isOne, byte r, byte g, byte b, byte a)
    {
        Assert.That(Color.TryParse(text, out var color), Is.EqualTo(isOne));
        Assert.That((Color32)color, Is.EqualTo(new Color32(r, g, b, a)));
    }

    [Test]
    public void DiceWithASeedRepeat()
    {
        Dice first = new(7), second = new(7);
        // Both dice must be thrown the same number of times to stay in step. The upper bound is
        // excluded.
        Assert.That(Enumerable.Range(0, 50).All(_ => first.Range(-3, 3) is >= -3 and < 3 and var thrown && thrown == second.Range(-3, 3)));
        // Weights of zero are never drawn, which leaves indexes 1 and 2; with no weight at all the
        // answer is -1.
        Assert.That(Enumerable.Range(0, 50).Select(_ => first.Weighted([0, 1, 3, 0])).Distinct().Order(), Is.EqualTo(new[] { 1, 2 }));
        Assert.That(first.Weighted([0, 0]), Is.EqualTo(-1));
    }
}
