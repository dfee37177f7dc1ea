/*
 * Checks where layout components put their children and how large they make them. The tests build
 * a small tree through TestCanvas and run a frame, in which the layout happens; one calls
 * UiLayout.Rebuild instead and needs no frame. Expected numbers are sums of sizes, spacing and
 * padding, compared with widths, anchored positions or the left edges that Left derives from them.
 * SquareCells serves the last test: it changes a grid's settings from within the resize callback,
 * while the frame is already running.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Engine.Tests.Interface;

public class LayoutTests
{
    [Test]
    public void ARowPlacesItsActiveChildren()
    {
        using var canvas = new TestCanvas();
        var row = canvas.Add<RowLayout>("row", Vector2.Zero, new(300, 100));
        (row.Spacing, row.Padding, row.ChildAlignment) = (10, new(20, 20, 0, 0), Alignment.MiddleLeft);
        var items = Enumerable.Range(0, 3).Select(i => canvas.Add<UiRect>($"{i}", Vector2.Zero, new(50, 40), row.Object)).ToList();

        canvas.Frame();
        // The padding of 20 comes first, then steps of 50 width plus 10 spacing: 20, 80, 140.
        Assert.That(items.Select(Left), Is.EqualTo(new[] { 20f, 80, 140 }).Within(1e-3));

        items[1].Object.SetActive(false);
        canvas.Frame();
        // An inactive child takes neither room nor spacing, so the third one moves to the second
        // one's place.
        Assert.That(Left(items[2]), Is.EqualTo(80).Within(1e-3));

        row.ChildAlignment = Alignment.MiddleRight;
        row.Spacing = -10;
        canvas.Frame();
        // The room ends at 300 - 20 = 280. Two children that overlap by 10 take 50 + 50 - 10 = 90,
        // so they start at 190 and 190 + 40 = 230.
        Assert.That(items.Where(item => item.Object.ActiveSelf).Select(Left), Is.EqualTo(new[] { 190f, 230 }).Within(1e-3));
    }

    [Test]
    public void RoomIsSharedByWishes()
    {
        using var canvas = new TestCanvas();
        var row = canvas.Add<RowLayout>("row", Vector2.Zero, new(300, 100));
        var fixedOne = canvas.Add<UiRect>("fixed", Vector2.Zero, new(50, 40), row.Object);
        var text = canvas.Add<Label>("text", Vector2.Zero, new(999, 40), row.Object);
        (text.FontSize, text.Text) = (20, "0123456789");
        var rest = canvas.Add<LayoutElement>("rest", Vector2.Zero, new(1, 1), row.Object);
        rest.FlexibleWidth = 1;

        canvas.Frame();
        // A plain rect keeps its 50. The label gets what its text needs, ten letters of 10 each
        // and not the 999 it was made with, and the flexible element takes what is left: 300 - 50
        // - 100.
        Assert.That((fixedOne.Width, text.Rect.Width, Rect(rest).Width), Is.EqualTo((50f, 100f, 150f)));

        text.Text = "01234";
        canvas.Frame();
        Assert.That((text.Rect.Width, Rect(rest).Width), Is.EqualTo((50f, 200f)));
    }

    [Test]
    public void AColumnIsAsHighAsItsTextsNeedInItsWidth()
    {
        using var canvas = new TestCanvas();
        var column = canvas.Add<ColumnLayout>("column", Vector2.Zero, new(100, 10));
        var fitter = column.Object.Add<FitToContent>();
        fitter.FitsHeight = true;
        var text = canvas.Add<Label>("text", Vector2.Zero, new(10, 10), column.Object);
        (text.FontSize, text.Wraps, text.Text) = (20, true, "four four four four");

        canvas.Frame();
        // The 19 characters need 190 units but the column has 100, so the text breaks after "four
        // four", which takes 90.
        Assert.That(column.Rect.Height, Is.EqualTo(50), "two lines");

        fitter.FitsHeight = false;
        text.Text = "four";
        canvas.Frame();
        // One line needs less, but with FitsHeight off the last height simply stays.
        Assert.That(column.Rect.Height, Is.EqualTo(50));
    }

    [Test]
    public void AChildThatIsMovedMeanwhileStaysWhereItWasPut()
    {
        using var canvas = new TestCanvas();
        var row = canvas.Add<RowLayout>("row", Vector2.Zero, new(300, 100));
        var item = canvas.Add<UiRect>("item", Vector2.Zero, new(50, 40), row.Object);
        canvas.Frame();

        item.AnchoredPosition = new(200, -50);
        // A change elsewhere on the canvas must not make the row lay out its children again.
        canvas.Add<Label>("elsewhere", Vector2.Zero, new(50, 40)).Text = "news";
        canvas.Frame();
        Assert.That(item.AnchoredPosition, Is.EqualTo(new Vector2(200, -50)));

        row.Rect.Width = 400;
        canvas.Frame();
        // A new width of the row itself does: the item goes back to the left edge, with its pivot
        // at half of 50.
        Assert.That(item.AnchoredPosition.X, Is.EqualTo(25));
    }

    [Test]
    public void RebuildingGivesPlacesInTheSameCall()
    {
        using var canvas = new TestCanvas();
        var column = canvas.Add<ColumnLayout>("column", Vector2.Zero, new(100, 200));
        canvas.Add<UiRect>("first", Vector2.Zero, new(50, 40), column.Object);
        var second = canvas.Add<UiRect>("second", Vector2.Zero, new(50, 40), column.Object);

        UiLayout.Rebuild(column.Rect);

        // Y falls from the top of the column: 40 for the first child and half of the second, with
        // no frame in between.
        Assert.That(second.AnchoredPosition.Y, Is.EqualTo(-60));
    }

    /// <summary>
    /// The room of 320 by 110 holds just three columns (3 * 100 + 2 * 10) and two lines (2 * 50 +
    /// 10). Places are written as left,top and counted from the upper left corner, whichever corner
    /// the grid starts in.
    /// </summary>
    [TestCase(GridCorner.UpperLeft, Axis.Horizontal, "0,0 110,0 220,0 0,60 110,60")]
    [TestCase(GridCorner.LowerRight, Axis.Horizontal, "220,60 110,60 0,60 220,0 110,0")]
    [TestCase(GridCorner.UpperLeft, Axis.Vertical, "0,0 0,60 110,0 110,60 220,0")]
    public void AGridFillsItsCells(GridCorner corner, Axis axis, string expected)
    {
        using var canvas = new TestCanvas();
        var grid = canvas.Add<GridLayout>("grid", Vector2.Zero, new(320, 110));
        (grid.CellSize, grid.Spacing, grid.StartCorner, grid.StartAxis) = (new(100, 50), new(10, 10), corner, axis);
        var cells = Enumerable.Range(0, 5).Select(i => canvas.Add<UiRect>($"{i}", Vector2.Zero, new(1, 1), grid.Object)).ToList();

        canvas.Frame();

        // Subtracting from 0 keeps a zero from becoming minus zero, which would be printed as "-0"
        // and fail the comparison.
        Assert.That(string.Join(' ', cells.Select(cell => $"{Left(cell):0},{0 - MathF.Round(cell.AnchoredPosition.Y + cell.Height / 2):0}")),
            Is.EqualTo(expected));
        Assert.That(cells.Select(cell => cell.Size), Is.All.EqualTo(new Vector2(100, 50)));
    }

    [Test]
    public void WhatANewSizeChangesIsLaidOutInTheSameFrame()
    {
        using var canvas = new TestCanvas();
        var grid = canvas.Add<SquareCells>("grid", Vector2.Zero, new(300, 300)).Object.Add<GridLayout>();
        (grid.Constraint, grid.ConstraintCount) = (GridConstraint.Columns, 3);
        var cell = canvas.Add<UiRect>("cell", Vector2.Zero, new(1, 1), grid.Object);

        canvas.Frame();
        Assert.That(cell.Width, Is.EqualTo(100), "it hears of its first size too");

        grid.Rect.Width = 600;
        canvas.Frame();
        Assert.That(cell.Width, Is.EqualTo(200));
    }

    private sealed class SquareCells : Component
    {
        /// <summary>
        /// Needs a GridLayout on the same object by the time it runs; the test adds one after this
        /// component but before the next frame.
        /// </summary>
        protected override void OnResized()
        {
            var grid = Get<GridLayout>()!;
            grid.CellSize = new(grid.Rect.Width / 3, grid.Rect.Width / 3);
        }
    }

    private static float Left(UiRect rect) => rect.AnchoredPosition.X - rect.Width * rect.Pivot.X;
    private static UiRect Rect(Component component) => component.Get<UiRect>()!;
}
