using Engine.Interface;

namespace Client.Widgets;

public sealed partial class Frame
{
    /// <summary>The part of the window's width that a side takes.</summary>
    public const float SideRoom = 640;

    // above a wide frame the counters stay usable
    private const float BelowCounters = 124, HighestSheet = 800;

    /// <summary>Most of the window, for pages with tabs.</summary>
    public static Frame Wide(Spot parent, Term? title, string sign)
    {
        var frame = Create(parent, FrameKind.Wide);
        frame.AddBeside(isDimmed: false).Filling(top: BelowCounters - 24);

        // fastened to the middle, or it would cling to the top of a tall window
        frame.AddWindow(title, sign).At(Alignment.MiddleCenter, 0, BelowCounters + (924 - 1080) / 2f, 1480, 924);
        (frame._footHeight, frame._keyWidth) = (47, 240);
        return frame;
    }

    /// <summary>In the middle over a dimmed map, as high as its content unless a height is given. Its keys stand right.</summary>
    public static Frame Sheet(Spot parent, Term? title, string sign, float width = 960, float height = 0)
    {
        var frame = Create(parent, FrameKind.Sheet);
        frame.AddBeside(isDimmed: true);
        var window = frame.AddWindow(title, sign).Centered(width, height);
        frame.Content.Object.Add(new ColumnLayout { Spacing = Gap, StretchesAcross = true, ChildAlignment = Alignment.MiddleCenter });
        if (height == 0) window.FitBody(HighestSheet);
        (frame._keyWidth, frame._footAlignment) = (280, Alignment.MiddleRight);
        return frame;
    }

    /// <summary>A small sheet with its keys in the middle. It grows when its content needs more room.</summary>
    public static Frame Question(Spot parent, Term? title, string sign, float width = 640)
    {
        var frame = Sheet(parent, title, sign, width);
        frame.Framed.Object.GetOrAdd<LayoutElement>().MinHeight = 400;
        (frame._keyWidth, frame._footAlignment) = (260, Alignment.MiddleCenter);
        return frame;
    }

    /// <summary>At the right edge, beside a map that stays usable.</summary>
    public static Frame Side(Spot parent, Term? title, string sign)
    {
        var frame = Create(parent, FrameKind.Side, Edge.Right);
        frame.Mover.Along(Edge.Right, 0, SideRoom).Pivot = new(1, 0.5f);
        frame.Mover.AnchoredPosition = Vector2.Zero;
        frame.AddWindow(title, sign).Filling(0, 24, 20, 20);
        frame.Framed.Body.Get<ColumnLayout>()!.Spacing = 14;
        return frame;
    }

    /// <summary>At the left edge, beside a map that stays usable.</summary>
    public static Frame Dock(Spot parent, Term? title, string sign, float width = 620)
    {
        var frame = Create(parent, FrameKind.Dock, Edge.Left);
        frame.Mover.At(Alignment.UpperLeft, 0, 0, width + 40, BelowCounters + 924);
        frame.AddWindow(title, sign).Filling(20, 20, BelowCounters);
        return frame;
    }

    /// <summary>About one thing on the map, which shows left of it.</summary>
    public static Frame Plaque(Spot parent, Term? title, string sign)
    {
        var frame = Create(parent, FrameKind.Plaque);
        frame.AddWindow(title, sign).At(Alignment.MiddleCenter, 0, -100, 720, 540);
        frame.Framed.Body.Filling(24, 24, DialogFrame.HeadHeight + 19, 24).Get<ColumnLayout>()!.Spacing = 20;
        frame._footHeight = 62;
        return frame;
    }

    /// <summary>At the lower edge. Its head has no title: <see cref="HeadExtra"/> is all of it but the red key.</summary>
    public static Frame Tray(Spot parent)
    {
        var frame = Create(parent, FrameKind.Tray, Edge.Bottom);
        frame.Mover.At(Alignment.LowerCenter, 0, 0, 1500, 372 + Gap);
        var window = frame.AddWindow(null, "Truck").Filling(bottom: Gap);
        window.Sign.Hidden();
        window.Title.Hidden();
        window.HeadExtra.Stretching(1, 1);
        return frame;
    }

    /// <summary>A low plate without a head at the lower edge.</summary>
    public static Frame Strip(Spot parent)
    {
        var frame = Create(parent, FrameKind.Strip, Edge.Bottom);
        frame.Mover.At(Alignment.LowerCenter, 0, 0, 1140, 116 + Gap);
        frame.Content = Part.Box(Part.Plate(frame.Mover, "dialog").Filling(bottom: Gap), "content").Filling(22, 22, 18, 18);
        return frame;
    }

    /// <summary>Room for cards of 420 by 680 over a dimmed map, with the red key on the middle one. <see cref="AddArrow"/> gives it its arrows.</summary>
    /// <param name="parent">The whole window.</param>
    /// <param name="right">Stays free, for a side.</param>
    public static Frame Carousel(Spot parent, float right = 0)
    {
        var frame = Create(parent, FrameKind.Carousel);
        frame.AddBeside(isDimmed: true).Filling(right: right);
        var room = Part.Box(frame.Mover, "room").Filling(right: right);
        frame.Content = Part.Box(room, "content").Filling();
        (frame.Content.AnchorMin, frame.Content.AnchorMax, frame.Content.SizeDelta) = (new(0, 0.5f), new(1, 0.5f), new(0, 740));
        frame.CloseKey = Key.CreateSquare(room, Tone.Red, "CloseThick").At(Alignment.MiddleCenter, 200, -332, 52, 50);
        return frame;
    }

    /// <summary>The whole window, over a blue veil with rays that leaves the counters clear. <see cref="Beside"/> is a click anywhere.</summary>
    public static Frame Show(Spot parent)
    {
        var frame = Create(parent, FrameKind.Show);
        frame.AddBeside(isDimmed: false);
        frame.Object.Add(new Veil { Follows = frame.Group });
        frame.Content = Part.Box(frame.Mover, "content").Centered(1920, 1080);
        return frame;
    }

    /// <summary>Adds an arrow to a carousel: beside the middle card.</summary>
    public Key AddArrow(Edge side)
    {
        var key = Key.CreateSquare(Content.Object.Parent!, Tone.Blue, side == Edge.Left ? "ArrowLeftBold" : "ArrowRightBold");
        return key.At(Alignment.MiddleCenter, side == Edge.Left ? -262 : 262, 0, 64, 64);
    }

    private static Frame Create(Spot parent, FrameKind kind, Edge? slidesFrom = null)
    {
        var all = Part.Box(Part.Box(parent, $"{kind}").Filling(), "Parent").Filling().Hidden();
        return all.Object.Add(new Frame { Kind = kind, Group = all.Object.Add<UiGroup>(), Mover = Part.Box(all, "mover").Filling(), SlidesFrom = slidesFrom });
    }

    /// <summary>The shade over everything behind a question that must be answered.</summary>
    public static Color Dimming => Palette.Ink.WithAlpha(0.25f);

    /// <summary>Takes the clicks all around the frame.</summary>
    public Graphic AddBeside(bool isDimmed)
    {
        Graphic beside = isDimmed ? Part.Panel(this, "white").Tinted(Dimming) : Part.Add<Touchable>(this, "beside");
        beside.TakesHits = true;
        beside.Object.SiblingIndex = 0;
        Beside = beside.Named(nameof(Beside)).Object.Add<Button>();
        return beside.Filling();
    }

    private DialogFrame AddWindow(Term? title, string sign)
    {
        Window = DialogFrame.Create(Mover, title, sign);
        CloseKey = Window.CloseKey;
        Window.Body.Object.Add(new ColumnLayout { Spacing = Gap, StretchesAcross = true });
        Content = Part.Box(Window.Body, "content").Sized(0, 0).Stretching(1, 1);
        return Window;
    }
}
