/*
 * Shows frames of different kinds with sample contents, one page to a preview method. A method
 * opens the canvas, passes a new frame through Shown to make it active, and then adds contents and
 * keys. Only the tabs are given an action here.
 */
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Gallery;

/// <summary>Each frame with a little in it.</summary>
internal static class FramePreviews
{
    private const string Sentence = "A sheet is as high as what stands in it, and its text is broken into lines that are easy to read. ";

    /// <summary>
    /// Each read calls OpenCanvas again, so a method with two frames keeps the result in a local
    /// variable to put both on the same canvas.
    /// </summary>
    private static Spot Canvas => WidgetGallery.OpenCanvas();

    [Preview("frame-wide")]
    public static void ShowWide()
    {
        var frame = Shown(Frame.Wide(Canvas, "Shop", "Store"));
        // 190,000 seconds are 2 days, 4 hours, 46 minutes and 40 seconds, so the countdown has
        // days to show.
        Countdown.Create(frame.HeadExtra).Show(QelTimespan.FromSeconds(190_000));
        frame.AddHelpKey();
        AddTabs(frame.AddTabs(210));
        var cards = ScrollArea.Create(frame.Content, Frame.Gap, isSideways: true).Across(Edge.Top, 0, OfferCard.Height + 16);
        for (var i = 0; i < 8; i++)
        {
            var card = OfferCard.Create(cards.Content);
            card.Stage.Picture.Sprite = new("thing/coin-3");
            card.Key.ShowPrice("notes", "40");
        }
        // The top of 360 is fixed and does not follow OfferCard.Height, so a change of that height
        // may call for another figure here.
        Empty.Create(Part.Box(frame.Content, "rest").Filling(top: 360), "Towns pay in notes for their largest orders.").SetActive(true);
        frame.AddKey(Tone.Blue, "Find me");
    }

    [Preview("frame-sheet")]
    public static void ShowSheet()
    {
        var frame = Shown(Frame.Sheet(Canvas, "Reader", "BookOpenVariant"));
        FactRow.Create(frame.Content, "Earth", "Location").Value.Text = "International";
        // Forty copies make the text long enough to try the scrolling; the space at the end of
        // Sentence parts them.
        TextStyle.Body.WriteLines(ScrollArea.Create(frame.Content).Content, string.Concat(Enumerable.Repeat(Sentence, 40)));
        frame.AddCancelKey();
        frame.AddMainKey("Confirm");
    }

    [Preview("frame-question")]
    public static void ShowQuestion()
    {
        var frame = Shown(Frame.Question(Canvas, "Really?", "HelpCircle"));
        frame.Window!.HeadTone = Tone.Gold;
        TextStyle.Sentence.WriteLines(frame.Content, Sentence, Alignment.MiddleCenter);
        frame.AddCancelKey();
        frame.AddMainKey("OK");
    }

    [Preview("frame-edges")]
    public static void ShowEdges()
    {
        var canvas = Canvas;
        var side = Shown(Frame.Side(canvas, "Garage", "Garage"));
        AddTabs(side.AddTabs());
        Pending.Create(side.Content).SetActive(true);
        side.AddKey(Tone.Blue, "Refuel", "GasStation");
        side.AddKey(Tone.Green, "Buy", "PlusThick");
        Shown(Frame.Dock(canvas, "Chat", "Forum")).AddMainKey("Write");
    }

    [Preview("frame-tray")]
    public static void ShowTray()
    {
        var canvas = Canvas;
        Bubble.Create(Shown(Frame.Tray(canvas)).HeadExtra).Show(new("thing/milk"), "46", 0.3f);
        Shown(Frame.Plaque(canvas, "Puffin", "Truck")).AddMainKey("Upgrade");
    }

    [Preview("frame-carousel")]
    public static void ShowCarousel()
    {
        var canvas = Canvas;
        var carousel = Shown(Frame.Carousel(canvas));
        Part.Plate(carousel.Content, "card").Centered(420, 680);
        carousel.AddArrow(Edge.Left);
        carousel.AddArrow(Edge.Right);
        TextStyle.Heading.Write(Shown(Frame.Strip(canvas)).Content, "One end leads nowhere yet").Filling();
    }

    /// <summary>
    /// Level is set on the mark that At hands back, not on the frame.
    /// </summary>
    [Preview("frame-show")]
    public static void ShowShow() => LevelMark.Shield(Shown(Frame.Show(Canvas)).Content, 320).At(Alignment.MiddleCenter).Level = 10;

    /// <summary>
    /// Returns the same frame, so that creating, showing and filling it can stand in one
    /// expression.
    /// </summary>
    private static Frame Shown(Frame frame)
    {
        frame.SetActive(true);
        return frame;
    }

    private static void AddTabs(TabBar tabs)
    {
        // The number given to Choose is the tab's place in the order of adding, so a tab put in
        // between shifts the numbers after it.
        tabs.Add("All", "ViewGrid", () => tabs.Choose(0));
        tabs.Add("On the road", "TruckFast", () => tabs.Choose(1));
        tabs.Add("In the garage", "Garage", () => tabs.Choose(2));
    }
}
