using Client.Gallery;
using Client.Widgets;
using Engine.Interface;
using Engine.Interface.Quads;
using Engine.Running;
using Engine.Scenes;

namespace Bench;

/// <summary>What the interface costs the processor. With a window open, letters are real; otherwise stand-ins measure and draw them.</summary>
public static class Canvases
{
    private static readonly InterfacePainter Painter = new();
    private static readonly DrawList List = new();
    private static SceneObject? _shown;
    private static int _turn;

    /// <summary>Each runs the same amount of work whenever it is called.</summary>
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        yield return ("a screen of 1,000 elements that changes nothing", Prepare(BuildScreen, static _ => Frame()));
        yield return ("the draw list of 5,000 quads", Prepare(BuildQuads, static _ => Painter.Draw(List)));
        yield return ("layout of 1,000 new labels", Prepare(BuildLabels, RenewLabels));
        yield return ("opening a dialog of 200 elements", Prepare(BuildDialog, Reopen));
        yield return ("a list of 1,000 rows scrolled by half a screen", Prepare(BuildList, Scroll));
    }

    private static void Frame()
    {
        GameLoop.RunFrame(1 / 60.0);
        Painter.Draw(List);
    }

    /// <summary>Each has a canvas of its own, which stays until the next one runs.</summary>
    private static Action Prepare(Action<Spot> build, Action<SceneObject> run)
    {
        SceneObject? canvas = null;
        return () =>
        {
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
        for (var i = 0; i < 250; i++)
            Key.Create(canvas, (Tone)(i % 10), $"Key {i}", "Truck").At(Alignment.UpperLeft, i % 10 * 190, i / 10 * 42, 180, 40);
    }

    private static void BuildQuads(Spot canvas)
    {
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
        _turn++;
        foreach (var label in canvas.GetBelow<Label>()) label.Text = $"{_turn} of many";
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
        var dialog = canvas.Children[0];
        dialog.SetActive(false);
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

    private static void Scroll(SceneObject canvas)
    {
        var list = canvas.GetFirstBelow<RecyclingList>()!;
        _turn += 6;
        list.MoveTo(_turn % 900);
        Frame();
    }
}
