/*
 * Checks how a rect's anchors, pivot, offsets and size turn into places, both in canvas units and
 * in pixels. TestCanvas scales by one half, so two units make one pixel. No test runs a frame
 * after its changes: positions and sizes have to be right as soon as they are read.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Engine.Tests.Interface;

public class UiRectTests
{
    [Test]
    public void PositionsOnAScreenCanvasArePixels()
    {
        using var canvas = new TestCanvas();
        var rect = canvas.Add<UiRect>("corner", new(10, 20), new(100, 40));
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;

        // Measured from the lower left corner of the screen: (10, 20) units are (5, 10) pixels.
        Assert.That(rect.Object.Position, Is.EqualTo(new Vector3(5, 10, 0)));
        Assert.That(rect.Rect, Is.EqualTo(new Rect(-50, -20, 100, 40)));
        // Contains takes pixels. Half the width is 25 of them, so the right edge is at 5 + 25 =
        // 30, between the two points.
        Assert.That(rect.Contains(new(29, 19)), Is.True);
        Assert.That(rect.Contains(new(31, 19)), Is.False);

        rect.Object.Position = new(50, 50, 0);
        // Setting the world position works backwards: 50 pixels become 100 units from the anchor.
        Assert.That(rect.AnchoredPosition, Is.EqualTo(new Vector2(100, 100)));
    }

    [Test]
    public void AStretchedChildHasItsNewSizeAndPlaceAtOnce()
    {
        using var canvas = new TestCanvas();
        var parent = canvas.Add<UiRect>("parent", Vector2.Zero, new(200, 100));
        var child = canvas.Add<UiRect>("child", Vector2.Zero, new(0, 0), parent.Object);
        child.Fill(new Insets(10, 30, 5, 5));
        var grandchild = canvas.Add<UiRect>("grandchild", Vector2.Zero, new(10, 10), child.Object);
        // Ties the grandchild to the child's upper right corner, so it moves only if the change
        // passes down through both levels.
        grandchild.AnchorMin = grandchild.AnchorMax = Vector2.One;
        var before = grandchild.Object.Position;

        parent.Width = 400;

        // The insets take 10 + 30 from the width of 400 and 5 + 5 from the height of 100.
        Assert.That(child.Size, Is.EqualTo(new Vector2(360, 90)));
        Assert.That(grandchild.Object.Position.X - before.X, Is.EqualTo(50).Within(1e-3), "half of 200 units, half a pixel each");
    }

    [Test]
    public void AnchorsLeaveTheNumbersAlone()
    {
        using var canvas = new TestCanvas();
        var rect = canvas.Add<UiRect>("rect", new(7, 8), new(30, 40));
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        Assert.That((rect.AnchoredPosition, rect.SizeDelta), Is.EqualTo((new Vector2(7, 8), new Vector2(30, 40))));
        // With stretched anchors SizeDelta is added to the parent's size: 1920 + 30 by 1080 + 40.
        Assert.That(rect.Size, Is.EqualTo(new Vector2(1950, 1120)));
    }

    /// <summary>
    /// The expected number is the child's lower or left edge, counted from the parent's. From the
    /// right it is 200 - 20 - 20 = 160, from the top 100 - 20 - 20 = 60.
    /// </summary>
    [TestCase(Edge.Left, 20)]
    [TestCase(Edge.Right, 160)]
    [TestCase(Edge.Top, 60)]
    [TestCase(Edge.Bottom, 20)]
    public void AnInsetCountsInwardsFromItsEdge(Edge edge, float corner)
    {
        using var canvas = new TestCanvas();
        var parent = canvas.Add<UiRect>("parent", Vector2.Zero, new(200, 100));
        var child = canvas.Add<UiRect>("child", Vector2.Zero, new(50, 50), parent.Object);
        // A pivot off the middle shows whether SetInset places the edge and not the pivot.
        child.Pivot = new(0.2f, 0.7f);

        child.SetInset(edge, 20, 20);

        Vector2 lower = parent.Object.ToLocal(child.Object.ToWorld(child.Rect.Min));
        lower -= parent.Rect.Min;
        Assert.That(edge is Edge.Left or Edge.Right ? lower.X : lower.Y, Is.EqualTo(corner).Within(1e-3));
    }

    [Test]
    public void ACopyKeepsAllNumbers()
    {
        using var canvas = new TestCanvas();
        var rect = canvas.Add<UiRect>("rect", new(7, 8), new(30, 40));
        rect.SetInset(Edge.Right, 5, 60);
        // Depth is not part of the rect's own numbers, so the copy has to take it over separately.
        rect.Object.LocalPosition = rect.Object.LocalPosition with { Z = 3 };

        var copy = rect.Copy(canvas.Root);

        Assert.That(copy.Object.Position, Is.EqualTo(rect.Object.Position));
        Assert.That(copy.Rect, Is.EqualTo(rect.Rect));
    }
}
