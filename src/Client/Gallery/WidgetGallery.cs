/*
 * Opens the widget gallery at a given page. Open builds all pages at once on one canvas, each in
 * its own box with a tab, and Turn then shows one box and hides the others. Tabs and Contents run
 * in parallel: the same index means the same page in both and in Pages.
 */
using Client.Diagnostics.Checks;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Gallery;

/// <summary>All widgets in all their states, a page for each family. What looks right here looks right in every screen.</summary>
public sealed class WidgetGallery : Component
{
    /// <summary>
    /// The order gives the page numbers that the Show methods below pass to Open, so a page put in
    /// between shifts them.
    /// </summary>
    private static readonly (string Name, string Sign, Action<Spot> Build)[] Pages =
    [
        ("Keys", "GestureTap", KeyPage.Build),
        ("Texts", "FormatText", TextPage.Build),
        ("Lists", "FormatListBulleted", ListPage.Build),
        ("Pieces", "Puzzle", PiecePage.Build),
        ("Map", "Map", MapPage.Build),
    ];

    public List<Tab> Tabs = [];
    public List<UiRect> Contents = [];

    [Preview("gallery-keys")] public static void ShowKeys() => Open(0);
    [Preview("gallery-texts")] public static void ShowTexts() => Open(1);
    [Preview("gallery-lists")] public static void ShowLists() => Open(2);
    [Preview("gallery-pieces")] public static void ShowPieces() => Open(3);
    [Preview("gallery-map")] public static void ShowMapPieces() => Open(4);

    private static void Open(int page)
    {
        var canvas = OpenCanvas();

        var gallery = canvas.Add<WidgetGallery>();
        var row = Part.Row(canvas, "pages", 10).At(Alignment.UpperLeft, 24, 18, 900, 48);
        for (var i = 0; i < Pages.Length; i++)
        {
            var (name, sign, build) = Pages[i];
            // A for loop has one variable for all turns. Without this copy each tab would call
            // Turn with 5, the value after the loop, and no page would be shown.
            var number = i;
            var tab = Tab.Create(row, name, sign);
            tab.Clicked.Add(() => gallery.Turn(number));
            gallery.Tabs.Add(tab);
            // The box starts at 84, below the tabs, which end at 18 + 48 = 66.
            gallery.Contents.Add(Part.Box(canvas, name).Filling(top: 84));
            build(gallery.Contents[i]);
        }
        gallery.Turn(page);
    }

    internal static SceneObject OpenCanvas()
    {
        Sample.Backdrop();
        var canvas = Canvases.For(ScreenOrder.Dialogs);
        // These keys are only to be looked at.
        canvas.GetOrAdd<MeantSo>().Flaws = Flaw.DeadControl;
        return canvas;
    }

    private void Turn(int page)
    {
        for (var i = 0; i < Tabs.Count; i++)
        {
            Tabs[i].IsChosen = i == page;
            Contents[i].Object.SetActive(i == page);
        }
    }
}
