/*
 * Offers benches for drawing, layout and dialogs, and measures scrolling by itself. Each public
 * factory returns an action from Prepare, which joins a method that builds a canvas with one that
 * does the repeated work. The actions share _shown, the canvas in sight: an action that finds
 * another one there hides it and shows its own, so the benches don't draw each other's content.
 * Clear destroys the canvas that was shown last.
 */
using System.Diagnostics;
using Client.Gallery;
using Client.Widgets;
using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Running;
using Engine.Scenes;

namespace Bench;

/// <summary>The processor's work for the interface. With a window open, letters are real; otherwise stand-ins measure and draw them.</summary>
public static class Canvases
{
    private static readonly InterfacePainter Painter = new();
    private static readonly DrawList List = new();
    private static SceneObject? _shown;
    private static int _turn;

    public static Action StillScreen() => Prepare(BuildScreen, static _ => Frame());
    /// <summary>
    /// Paints without running the game loop, so that layout and updates stay out of the time.
    /// </summary>
    public static Action DrawListOf5000() => Prepare(BuildQuads, static _ => Painter.Draw(List));
    public static Action LayoutOf1000Labels() => Prepare(BuildLabels, RenewLabels);
    public static Action OpeningDialog() => Prepare(BuildDialog, Reopen);

    /// <summary>
    /// How many times longer the slowest frame takes than the middle one while a list of 1,000 rows is scrolled. It goes the same way several times
    /// and takes each frame's best time: what other programs disturb doesn't come back at the same row.
    /// </summary>
    public static double MeasureScrolling()
    {
        const int frames = 200, passes = 12;
        var best = new double[frames];
        // The highest value gives way to the first real time in the first pass.
        Array.Fill(best, double.MaxValue);
        Prepare(BuildList, canvas =>
        {
            var list = canvas.GetFirstBelow<RecyclingList>()!;
            for (var pass = 0; pass < passes; pass++)
            {
                list.MoveToStart();
                Frame();
                for (var i = 0; i < frames; i++)
                {
                    var start = Stopwatch.GetTimestamp();
                    // Each frame moves by a thousandth of the way, from 1 down to 0.801 in the
                    // last of 200 frames, so a pass covers about a fifth of the list.
                    list.Scroll.NormalizedPosition = new(0, 1 - i / 1000f);
                    Frame();
                    best[i] = Math.Min(best[i], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                }
            }
        })();
        // Once sorted, the last entry is the slowest frame and entry 100 the middle one.
        Array.Sort(best);
        return best[^1] / best[frames / 2];
    }

    public static void Clear()
    {
        if (_shown.IsAlive()) _shown.Destroy();
    }

    private static void Frame()
    {
        GameLoop.RunFrame(1 / 60.0);
        Painter.Draw(List);
    }

    /// <summary>Each has a canvas of its own, which stays until the next one runs.</summary>
    private static Action Prepare(Action<Spot> build, Action<SceneObject> run)
    {
        // Belongs to the returned action and outlives its calls, so the canvas is built at the
        // first call and used again later.
        SceneObject? canvas = null;
        return () =>
        {
            // The first call, and one that follows another bench, also pays for the switch and a
            // whole frame. Call an action once before timing it.
            if (canvas is null || canvas != _shown)
            {
                if (_shown.IsAlive()) _shown.SetActive(false);
                _shown = canvas ??= Build(build);
                canvas.SetActive(true);
                Frame();
            }
            run(canvas);
        };
    }

    private static SceneObject Build(Action<Spot> build)
    {
        var canvas = new SceneObject("bench");
        canvas.Add<UiRect>();
        canvas.Add<HitReceiver>();
        canvas.Add<UiCanvas>();
        build(canvas);
        return canvas;
    }

    private static void BuildScreen(Spot canvas)
    {
        // Ten keys stand in a row: key 37 is in column 7 of row 3, at 1330, 126.
        for (var i = 0; i < 250; i++)
            Key.Create(canvas, (Tone)(i % 10), $"Key {i}", "Truck").At(Alignment.UpperLeft, i % 10 * 190, i / 10 * 42, 180, 40);
    }

    private static void BuildQuads(Spot canvas)
    {
        // A hundred pictures in each of 50 rows; the last starts at 1881, 1029.
        for (var i = 0; i < 5000; i++) Part.Picture(canvas, "white").At(Alignment.UpperLeft, i % 100 * 19, i / 100 * 21, 18, 20);
    }

    private static void BuildLabels(Spot canvas)
    {
        var column = Part.Column(canvas, "labels", 2).At(Alignment.UpperLeft, 0, 0, 300, 0);
        column.Object.Add<FitToContent>().FitsHeight = true;
        for (var i = 0; i < 1000; i++) TextStyle.Body.Write(column, "0");
    }

    private static void RenewLabels(SceneObject canvas)
    {
        // The growing number gives each label a text that it didn't have before, so there is
        // something to lay out in each run.
        _turn++;
        foreach (var label in canvas.GetBelow<Label>()) label.Text = $"{_turn} of many";
        // Only the loop runs here, without Painter, since this bench is about layout.
        GameLoop.RunFrame(1 / 60.0);
    }

    private static void BuildDialog(Spot canvas)
    {
        var dialog = DialogFrame.Create(canvas, "Vehicle dealer", "Store").At(Alignment.MiddleCenter, 0, 0, 950, 850);
        var cards = Part.Add<GridLayout>(dialog.Body, "cards").Filling();
        cards.CellSize = new(218, 298);
        for (var i = 0; i < 9; i++) Card.Create(cards).Show("van", $"Vehicle {i}", Tone.Blue);
    }

    private static void Reopen(SceneObject canvas)
    {
        // The dialog is the only thing that BuildDialog puts on the canvas, hence the first child.
        var dialog = canvas.Children[0];
        dialog.SetActive(false);
        // A frame must pass while the dialog is hidden, or the loop would never see it closed.
        Frame();
        dialog.SetActive(true);
        Frame();
    }

    private static void BuildList(Spot canvas)
    {
        var list = ListFrame.Create(canvas, ListDirection.Down, 8, ListRow.Create).At(Alignment.MiddleCenter, 0, 0, 620, 860);
        list.Init(1000, static (list, row) =>
        {
            var item = list.NewItem()!;
            item.Get<ListRow>()!.Show(row, "milk");
            return item;
        });
    }
}
