/*
 * Compares the debug shapes with the lines they send out. Listen subscribes the list to the static
 * event before each test and StopListening removes it afterwards; otherwise lines of later tests
 * would still arrive here.
 */
using Engine.Drawing;

namespace QELLib.Tests.Geometry;

public class DebugHelperTests
{
    private readonly List<DebugLine> _lines = [];

    [SetUp]
    public void Listen()
    {
        _lines.Clear();
        DebugLines.Drawn += _lines.Add;
    }

    [TearDown] public void StopListening() => DebugLines.Drawn -= _lines.Add;

    [Test]
    public void ACircleIsDrawnSpokeBySpoke()
    {
        DebugHelper.DrawCircle(Vector3.Zero, 2, Color.White, 4, 1);

        // Four steps of 90 degrees at radius 2; each line runs back to the corner before it, and
        // the fifth corner closes the circle.
        Vector3[] corners = [new(2, 0, 0), new(0, 0, -2), new(-2, 0, 0), new(0, 0, 2), new(2, 0, 0)];
        Assert.That(_lines, Has.Count.EqualTo(4));
        for (var i = 0; i < 4; i++) Assert.That(_lines[i].From == corners[i + 1] && _lines[i].To == corners[i], $"line {i}");
    }

    [Test]
    public void ATurnedBoxKeepsItsCentreAndEdges()
    {
        // The box is 4 x 6 x 2 around (12, 3, 11); the quarter turn swaps its extents in x and z.
        Vector3 min = new(10, 0, 10), max = new(14, 6, 12);

        DebugHelper.DrawBox(min, max, Quaternion.Euler(0, 90, 0), Color.White, 1);

        Assert.That(_lines.Select(line => MathF.Round((line.To - line.From).Length)).Order(), Is.EqualTo((float[])[2, 2, 2, 2, 4, 4, 4, 4, 6, 6, 6, 6]));
        var box = new Bounds(_lines[0].From, Vector3.Zero);
        foreach (var line in _lines) box.Encapsulate(line.To);
        Assert.That(box == Bounds.FromCorners(new(11, 0, 9), new(13, 6, 13)), box.ToString());
    }
}
