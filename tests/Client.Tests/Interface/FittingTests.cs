/*
 * Checks the parts that fit others into a space: grids, cell sizes, long texts, the safe area and
 * the arrow that points at a target. Most of them work during a frame, so a test sets the
 * properties, runs Host.Frame and then reads positions or sizes. UpdateSize and Init are called
 * directly and their results are read without a frame in between. Expected numbers follow from the
 * sizes given in the cases.
 */
using Client.Interface.Controls.Fitting;
using Client.Overlays.Indicators;
using Client.Spare;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;

namespace Client.Tests.Interface;

public class FittingTests : ControlBench
{
    /// <summary>
    /// Four cells fill a line and stand 100 apart. With 6 cells two are left, at -50 and 50. With 8
    /// the last line is full and runs from -150 to 150. From the lower right corner the order
    /// within the line turns round.
    /// </summary>
    [TestCase(6, GridCorner.UpperLeft, new[] { -50f, 50f })]
    [TestCase(8, GridCorner.UpperLeft, new[] { -150f, -50f, 50f, 150f })]
    [TestCase(6, GridCorner.LowerRight, new[] { 50f, -50f })]
    public void TheLastLineOfAGridIsCentred(int cells, GridCorner start, float[] lastLine)
    {
        var grid = Part.Add<CenteredGridLayoutGroup>(Page, "grid").Centered(600, 300);
        (grid.Constraint, grid.ConstraintCount, grid.ChildAlignment, grid.StartCorner) = (GridConstraint.Columns, 4, Alignment.MiddleCenter, start);
        for (var i = 0; i < cells; i++) Part.Box(grid, "cell");

        Host.Frame();

        Assert.That(grid.Object.Children.Skip(4).Select(static cell => cell.LocalPosition.X), Is.EqualTo(lastLine));
    }

    /// <summary>
    /// Three columns have two gaps of 10, so (320 - 20) / 3 = 100. Four have three gaps, so (440 -
    /// 30) / 4 = 100. The height follows the width.
    /// </summary>
    [TestCase(3, 320)]
    [TestCase(4, 440)]
    public void CellsShareTheWidthOfTheirGrid(int columns, float width)
    {
        var grid = Part.Add<GridLayout>(Page, "grid").Centered(width, 300);
        (grid.ConstraintCount, grid.Spacing, grid.CellSize) = (columns, new(10, 10), Vector2.One);
        grid.Object.Add<DynamicGridCellSize>().Expand = true;

        Host.Frame();

        Assert.That(grid.CellSize, Is.EqualTo(new Vector2(100, 100)));
    }

    /// <summary>
    /// The limit is 250 characters, and a text of just that length is left alone, with its height
    /// at -1. One more brings the ellipsis and a height that happens to be 250 too.
    /// </summary>
    [TestCase(250, Overflow.Truncate, -1)]
    [TestCase(251, Overflow.Ellipsis, 250)]
    public void OnlyATextBeyondTheLimitIsCut(int characters, Overflow overflow, float height)
    {
        var label = TextStyle.Body.Write(Page, new string('a', characters));
        var size = label.Object.Add<LayoutElement>();
        label.Object.Add<TextLayoutElementHeightController>();

        Host.Frame();

        Assert.That((label.Overflow, size.PreferredHeight), Is.EqualTo((overflow, height)));
    }

    [Test]
    public void AnElementKeepsToTheSafeAreaWhileItsGroundReachesTheEdges()
    {
        var (manager, element) = (SafeAreaManager.Create(Page), SafeAreaElement.Create(Page));
        var ground = Part.Box(element, "ground").Filling();
        element.IgnoreChildren.Add(new() { RectTransform = ground, Strength = 1 });
        Host.Frame();
        Screen.Size = new(1440, 1080);
        Host.Frame(2);
        Assert.That(PlaceOf(element), Is.EqualTo(new Rect(0, 0, 1440, 1080)));

        var safe = new Rect(90, 30, 1320, 1050);
        // Leaves 90 free at the left, 30 at the right and 30 at the low end of y. The element must
        // fit this exactly, while its ground, ignored with full strength, still covers the whole
        // screen.
        element.UpdateSize(manager, safe);

        Assert.That((PlaceOf(element), PlaceOf(ground)), Is.EqualTo((safe, new Rect(0, 0, 1440, 1080))));
    }

    /// <summary>
    /// The arrow keeps 60 away from its target: towards the middle of the screen (300 to 240),
    /// below it (200 to 140) or to the right of it (300 to 360). For a target at 5000 it stops at
    /// 918, inside the screen edge at 960.
    /// </summary>
    [TestCase(UIPointerElement.TrackMode.ScreenCenter, 300, 0, 240, 0)]
    [TestCase(UIPointerElement.TrackMode.ScreenCenter, 5000, 0, 918, 0)]
    [TestCase(UIPointerElement.TrackMode.ScreenPosition, 300, 200, 300, 140)]
    [TestCase(UIPointerElement.TrackMode.ForceDirection, 300, 200, 360, 200)]
    public void AnArrowStandsBeforeItsTargetAndPointsAtIt(UIPointerElement.TrackMode mode, float x, float y, float arrowX, float arrowY)
    {
        // The offset of a key counts y downwards and LocalPosition counts it upwards, hence the
        // minus.
        var (target, arrow) = (AddKey(x, -y), UIPointerElement.Create(Page, new UIPointerElement()));

        arrow.Init(target.Get<UiRect>(), new() { Mode = mode });

        Assert.That(Vector2.Distance(arrow.Object.LocalPosition, new(arrowX, arrowY)), Is.LessThan(0.1f));
        Assert.That(Vector2.Angle(arrow.RotateChild.Object.Right, target.Object.Position - arrow.Object.Position), Is.LessThan(1));

        // The setting is changed after Init and must work from the next frame on. Only the target
        // at 5000 is off the screen, so only its arrow stays.
        arrow.Settings.HideWhenTargetVisible = true;
        Host.Frame();
        Assert.That(arrow.RotateChild.Object.ActiveSelf, Is.EqualTo(x > 960));
    }
}
