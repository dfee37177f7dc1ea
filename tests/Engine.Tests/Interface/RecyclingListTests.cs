/*
 * Checks a scrolling list that keeps objects only for the rows near its viewport and reuses them.
 * TestList builds the dialog, scroll view, content and row template, and its GetItem is the
 * callback by which the list asks for a row; a null answer ends the list. Settings are made first,
 * then Start hands over the count and the callback, and only then do moves, snaps and redraws have
 * an effect. Tests read the result from Rows, from the counters of the callback and from TopOf,
 * which measures where a row stands in the viewport.
 */
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tests.Interface;

public class RecyclingListTests
{
    [Test]
    public void OnlyItemsNearTheViewportExist()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.Start(1000);
        Assert.That(list.Rows, Is.EqualTo(Enumerable.Range(0, 13)), "ten fill the viewport, two more come within the distance");

        list.View.MoveTo(500);
        // In the middle of the list there are rows beyond both edges: two before row 500 and some
        // after the ten in view.
        Assert.That(list.Rows, Is.EqualTo(Enumerable.Range(498, 15)));
        Assert.That(list.InitCount, Is.LessThan(30), "once for each object");
        // The two ranges share no row, so the callback had to supply all 13 and then all 15.
        Assert.That(list.Bound, Is.EqualTo(13 + 15));

        // The list stands at row 500 when it shrinks to three, so it has to come back to rows that
        // still exist.
        list.View.SetCount(3);
        Assert.That(list.Rows, Is.EqualTo(new[] { 0, 1, 2 }));
        Assert.That(list.View.GetItem(500), Is.Null);
    }

    [Test]
    public void AnAnswerOfNoneEndsTheList()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas) { RealCount = 4 };
        list.Start(12);
        // The list was promised 12 rows, but the callback answers null for row 4, and that counts
        // as the end.
        Assert.That(list.Rows, Is.EqualTo(new[] { 0, 1, 2, 3 }));
        list.View.MoveTo(11);
        Assert.That(list.Rows, Is.EqualTo(new[] { 0, 1, 2, 3 }));

        list.RealCount = 6;
        // The end that was found is kept until a redraw asks the callback again; now row 6 is the
        // first to get null.
        list.View.Redraw();
        Assert.That(list.Rows, Is.EqualTo(new[] { 0, 1, 2, 3, 4, 5 }));
    }

    [Test]
    public void BeforeItBeginsNothingHappens()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas).View;
        list.SetCount(5);
        list.Redraw();
        list.MoveToStart();
        list.SnapTo(2);
        // Without Init there is no callback to ask, so the calls above must pass without an
        // exception and these return null.
        Assert.That((list.MoveTo(3), list.GetItem(0), list.NewItem(), list.Shown.Count), Is.EqualTo(((ListItem?)null, (ListItem?)null, (ListItem?)null, 0)));
    }

    [Test]
    public void AListMovedWhileInactiveShowsItsRowWhenItAppears()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        var dialog = list.View.Object.Parent!;
        // The parent goes inactive before the list starts, so both Init and the move happen while
        // nothing is visible.
        dialog.SetActive(false);
        list.Start(100);

        var item = list.View.MoveTo(7);
        Assert.That(item?.Row, Is.EqualTo(7));
        dialog.SetActive(true);
        canvas.Frame();

        // Zero means that row 7 touches the upper edge of the viewport: the move made while
        // inactive was not lost.
        Assert.That(TopOf(item!, list.View), Is.Zero.Within(0.01));
    }

    [Test]
    public void ADragOnAButtonScrollsTheListAndClicksNothing()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.Start(100);
        canvas.Frame();
        var button = list.View.GetItem(5)!.Object.Get<Button>()!;
        var clicks = 0;
        button.Clicked.Add(() => clicks++);

        canvas.Press(button);
        // The target is 40 canvas units above the button's pivot. PixelOf is evaluated before the
        // pointer moves, so the scrolling that follows does not shift it.
        canvas.MoveTo(TestCanvas.PixelOf(button, 0, 40));
        Assert.That(TopOf(list.View.GetItem(0)!, list.View), Is.EqualTo(40).Within(1));
        canvas.Release();

        // The release happens over the same button, but the press has become a drag by then.
        Assert.That(clicks, Is.Zero);
    }

    [TestCase(0.02f)]
    [TestCase(0.12f)]
    public void AListThatIsPulledBeyondItsEndComesHomeAndStaysThereHoweverSlowTheFrames(float frameLength)
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.Start(100);
        canvas.Host.FrameLength = frameLength;

        // The list stands at its first row, so pulling it down opens a gap above that row which
        // has to close again.
        canvas.Host.Drag(list.View.Object, new(0, -200));
        canvas.Frame(100);

        Assert.That(TopOf(list.View.GetItem(0)!, list.View), Is.Zero.Within(0.2f));
    }

    [Test]
    public void RowsThatGrowPushTheOthersDownButNotTheOnesInView()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.Start(100);
        canvas.Frame();
        list.View.GetItem(1)!.Rect.Height = 90;
        canvas.Frame();
        // Row 0 takes 50 and the grown row 1 takes 90, so row 2 starts 140 below the edge.
        Assert.That(TopOf(list.View.GetItem(2)!, list.View), Is.EqualTo(-140).Within(0.01));

        var item = list.View.MoveTo(50)!;
        canvas.Frame();
        // Row 49 lies just above the viewport but still has an object. Its growth must be made up
        // for by the scroll position, or row 50 would be pushed down by 70.
        list.View.GetItem(49)!.Rect.Height = 120;
        canvas.Frame();
        Assert.That(TopOf(item, list.View), Is.Zero.Within(0.01));
    }

    [Test]
    public void RedrawingGivesEachRowItsOwnObjectAgain()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.Start(100);
        list.View.MoveTo(20);
        // The second move overlaps the first, so some objects stay while others change rows, and
        // the order in which they were made no longer has to match the rows.
        list.View.MoveTo(22);
        var before = list.View.Shown.ToDictionary(static item => item.Row);
        var wakings = 0;
        // Woken is set after Add, so enabling the new component itself finds no action to call.
        // Later calls would mean that a redraw had switched an item off and on.
        foreach (var item in before.Values) item.Object.Add<Waker>().Woken = () => wakings++;
        wakings = 0;

        list.View.Redraw();

        // Compares the objects themselves, row by row; a row that was not shown before would throw
        // at the lookup.
        Assert.That(list.View.Shown, Is.EqualTo(list.Rows.Select(row => before[row])));
        Assert.That(wakings, Is.Zero);
    }

    [Test]
    public void AnItemThatTheListDidNotMakeKeepsItsRow()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        var header = canvas.Add<ListItem>("header", Vector2.Zero, new(200, 80));
        list.Header = header;
        list.Start(100);
        // Row 1 starts at -80, the header's own height, and not at the template's 50.
        Assert.That((header.Object.ActiveSelf, TopOf(header, list.View), TopOf(list.View.GetItem(1)!, list.View)), Is.EqualTo((true, 0f, -80f)));

        list.View.MoveTo(60);
        // The header cannot be reused for other rows, so it is switched off while row 0 is far
        // away and must come back as the same object.
        Assert.That(header.Object.ActiveSelf, Is.False);
        list.View.MoveToStart();
        Assert.That((header.Object.ActiveSelf, list.View.GetItem(0)), Is.EqualTo((true, header)));
    }

    [Test]
    public void ASnappingListTellsOnceWhichRowIsNearest()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.View.Snaps = true;
        var nearest = new List<int>();
        // Both handlers are added before Start, so that the report on the first row is heard too.
        list.View.NearestChanged.Add(item => nearest.Add(item.Row));
        var snapped = new List<int>();
        list.View.Snapped.Add(item => snapped.Add(item.Row));
        list.Start(30);
        canvas.Frame(100);
        Assert.That((nearest, snapped), Is.EqualTo((new List<int> { 0 }, new List<int> { 0 })));

        list.View.MoveTo(7, 1);
        canvas.Frame(100);
        list.View.MoveTo(7, 1);
        canvas.Frame(100);
        // The repeated move to row 7 adds nothing, because the nearest row did not change.
        Assert.That(nearest, Is.EqualTo(new[] { 0, 7 }));

        list.View.SnapTo(9);
        canvas.Frame(100);
        list.View.RefreshSnapData();
        // Only the last entries are compared, since the glide from 7 to 9 may report row 8 on its
        // way.
        Assert.That((nearest[^1], snapped[^1], list.View.GetItem(9)!.SnapDistance), Is.EqualTo((9, 9, 0f)));
        // One row height away from the snapping point.
        Assert.That(list.View.GetItem(10)!.SnapDistance, Is.EqualTo(50));
    }

    /// <summary>In most sizes of the window a place is never quite what it was set to.</summary>
    [Test]
    public void ASnappingListLeavesItsFirstRowInWindowsOfAnySize()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.View.Snaps = true;
        list.Start(30);
        for (var height = 500; height < 540; height++)
        {
            Screen.Size = new(960, height);
            // Going home first makes each height start from row 0, which is the row the list has
            // to be able to leave.
            list.View.SnapTo(0);
            canvas.Frame(100);
            list.View.SnapTo(1);
            canvas.Frame(100);
            Assert.That(list.View.NearestRow, Is.EqualTo(1), $"{height}");
        }
    }

    /// <summary>An offer may run out while the player turns to its page.</summary>
    [TestCase(5, 4)]
    [TestCase(0, -1)]
    public void RowsThatVanishUnderAGlidingListLeaveItAtTheLastOne(int left, int expected)
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.View.Snaps = true;
        list.Start(30);
        list.View.SnapTo(25);
        canvas.Frame(100);

        list.View.SnapTo(7);
        // Three frames are too few to arrive, so the rows vanish in the middle of the glide.
        canvas.Frame(3);
        // Nobody tells the list about this; it finds out when the callback answers null.
        list.RealCount = left;
        canvas.Frame(200);

        // With 5 rows left the last is row 4. With none left Rows is empty, and LastOrDefault
        // gives the -1.
        Assert.That((list.View.IsSnapping, list.Rows.LastOrDefault(-1)), Is.EqualTo((false, expected)));
    }

    [TestCase(0.02f)]
    [TestCase(0.1f)]
    public void ANotchOfTheWheelTurnsASnappingListByOneRowHoweverSlowTheFrames(float frameLength)
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.View.Snaps = true;
        list.Start(30);
        list.View.SnapTo(9);
        canvas.Frame(100);

        // The frame length changes only after the list has settled on row 9, so it affects nothing
        // but the turn by the wheel.
        canvas.Host.FrameLength = frameLength;
        canvas.Host.Wheel(list.View.Object, -1);
        canvas.Frame(100);
        Assert.That(list.View.NearestRow, Is.EqualTo(10));
    }

    [Test]
    public void AGridPlacesItsCellsInLines()
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        list.View.PerLine = 3;
        list.Template.Rect.Width = 60;
        (list.View.SpacingAcross, list.View.Padding) = (5, new(0, 0, 20, 0));
        list.View.Templates[0].Spacing = 10;
        list.Start(8);

        var last = list.View.GetItem(7)!;
        Assert.That(TopOf(last, list.View), Is.EqualTo(-20 - 2 * 60));
        // It is in column 7 % 3 = 1, which starts at 60 + 5 = 65; the pivot lies half of 60
        // further right.
        Assert.That(last.Rect.AnchoredPosition.X, Is.EqualTo(65 + 30));

        list.View.Padding = new(0, 0, 50, 0);
        // Padding changed after Start is applied by this call, without a frame and on the objects
        // already shown.
        list.View.RefreshSpacing();
        Assert.That(TopOf(last, list.View), Is.EqualTo(-50 - 2 * 60));
    }

    [TestCase(ListDirection.Up)]
    [TestCase(ListDirection.Left)]
    [TestCase(ListDirection.Right)]
    public void ListsRunAnyWay(ListDirection direction)
    {
        using var canvas = new TestCanvas();
        var list = new TestList(canvas);
        (list.View.Direction, list.Template.Rect.Size) = (direction, new(50, 50));
        list.Start(100);
        list.View.MoveTo(40);
        canvas.Frame();

        var item = list.View.GetItem(40)!;
        var window = list.View.Scroll.Object.Get<UiRect>()!;
        Vector2 middle = window.Object.ToLocal(item.Object.Position);
        // Row 40 must touch the edge at which the list begins: the lower one for Up, the right one
        // for Left, the left one for Right. Its middle is half of 50 further in. The other
        // coordinate is not compared.
        var expected = direction switch { ListDirection.Up => new Vector2(0, -250 + 25), ListDirection.Left => new(100 - 25, 0), _ => new(-100 + 25, 0) };
        Assert.That(direction == ListDirection.Up ? middle.Y : middle.X, Is.EqualTo(direction == ListDirection.Up ? expected.Y : expected.X).Within(0.01));
    }

    /// <summary>From the upper edge of the viewport to that of the item.</summary>
    private static float TopOf(ListItem item, RecyclingList list)
    {
        var window = list.Scroll.Object.Get<UiRect>()!;
        // The item's upper edge goes through world space into the window's own space. The result
        // is 0 at the edge and negative below it.
        return window.Object.ToLocal(item.Object.ToWorld(new(0, item.Rect.Rect.YMax, 0))).Y - window.Rect.YMax;
    }

    /// <summary>Rows of 50 in a viewport of 500.</summary>
    private sealed class TestList
    {
        public TestList(TestCanvas canvas)
        {
            var dialog = canvas.Add<UiRect>("dialog", Vector2.Zero, new(400, 600));
            var scroll = canvas.Add<Image>("list", Vector2.Zero, new(200, 500), dialog.Object).Object.Add<ScrollView>();
            scroll.Content = canvas.Add<UiRect>("content", Vector2.Zero, new(200, 500), scroll.Object);
            View = scroll.Object.Add<RecyclingList>();
            View.Scroll = scroll;
            // The template lies inside the content, and its name is the one that GetItem passes to
            // NewItem.
            Template = canvas.Add<ListItem>("row", Vector2.Zero, new(200, 50), scroll.Content.Object);
            Template.Object.Add<Image>();
            Template.Object.Add<Button>();
            View.Templates.Add(new() { Item = Template });
        }

        public RecyclingList View { get; }
        public ListItem Template { get; }
        public ListItem? Header { get; set; }
        /// <summary>
        /// The number of rows the callback really has, whatever count Start was given; by default
        /// there is no limit.
        /// </summary>
        public int RealCount { get; set; } = int.MaxValue;
        public int InitCount { get; private set; }
        /// <summary>
        /// Counts answers that came from NewItem, so the same row counts again when it is asked for
        /// again, and a header does not count.
        /// </summary>
        public int Bound { get; private set; }
        /// <summary>
        /// Evaluated anew at each use, so it follows what the list shows at that moment.
        /// </summary>
        public IEnumerable<int> Rows => View.Shown.Select(item => item.Row);

        public void Start(int count) => View.Init(count, GetItem);

        private ListItem? GetItem(RecyclingList list, int row)
        {
            // Comes before the header, so a RealCount of 0 leaves even row 0 without an item.
            if (row >= RealCount) return null;
            if (row == 0 && Header is not null) return Header;
            var item = list.NewItem("row")!;
            // The flag stays with the object when it is reused for another row, so this counts
            // objects and not rows.
            if (!item.IsInitialized) InitCount++;
            item.IsInitialized = true;
            Bound++;
            return item;
        }
    }

    private sealed class Waker : Component
    {
        public Action? Woken;
        protected override void OnEnabled() => Woken?.Invoke();
    }
}
