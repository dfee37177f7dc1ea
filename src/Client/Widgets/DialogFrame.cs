using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A window over the living map: a blue head with sign, title and close key; below it room for tabs, content and a foot line.</summary>
public sealed class DialogFrame : Component
{
    public const float HeadHeight = 80;

    // the corners are round, so a little less than the whole hides the map
    private const float HeadShadow = 15, CornerRoom = 10;

    private static DialogFrame? _covering;

    public Image Head = null!;
    public Image Sign = null!;
    public Label Title = null!;
    public Key CloseKey = null!;

    /// <summary>All below the head.</summary>
    public UiRect Body = null!;

    /// <summary>Right of the title, for a clock or a counter.</summary>
    public RowLayout HeadExtra = null!;

    /// <summary>Blue, or gold for good news.</summary>
    public Tone HeadTone
    {
        set
        {
            (Head.Sprite, Title.EdgeColor) = (new($"head/{value}"), Palette.EdgeOn(value));
            Sign.Sprite = new($"solid/{Sign.Sprite!.Name.Split('/')[1]}/{(value == Tone.Blue ? Tone.Gold : Tone.Blue)}");
        }
    }

    /// <summary>Makes it as high as its body wants, which must be a column.</summary>
    internal void FitBody(float highest)
    {
        Object.Add(new ColumnLayout { StretchesAcross = true, Padding = new(24, 24, HeadHeight + 22, 24) });
        Object.Add(new FitToContent { FitsHeight = true, MaxHeight = highest });
        Head.Free();
    }

    protected override void OnAfterWorld()
    {
        var hidden = GetHidden();
        if (_covering == this || hidden.Width * hidden.Height > Display.Covered.Width * Display.Covered.Height) (_covering, Display.Covered) = (this, hidden);
    }

    protected override void OnDisabled()
    {
        if (_covering == this) (_covering, Display.Covered) = (null, default);
    }

    /// <summary>The part of the map that nobody sees, in pixels. None while the dialog comes or goes.</summary>
    private Rect GetHidden()
    {
        for (var at = Object; at is not null; at = at.Parent)
            if (at.Get<UiGroup>() is { Alpha: < 1 }) return default;
        if (Object.LocalScale != Vector3.One) return default;

        var rect = Get<UiRect>()!.Rect;
        Vector2 low = Object.ToWorld(new(rect.XMin + CornerRoom, rect.YMin + CornerRoom, 0)),
            high = Object.ToWorld(new(rect.XMax - CornerRoom, rect.YMax - CornerRoom, 0));
        return Rect.FromEdges(low.X, low.Y, high.X, high.Y);
    }

    public static DialogFrame Create(Spot parent, Term? title, string sign)
    {
        var paper = Part.Plate(parent, "dialog");
        var head = Part.Picture(paper, "head").Across(Edge.Top, 0, HeadHeight + HeadShadow);
        var frame = new DialogFrame { Head = head };
        var line = Part.Row(head, "line", 12).Filling(21, 28, 0, HeadShadow);
        frame.Sign = Part.Picture(line, $"solid/{sign}/gold").Sized(66, 66);
        frame.Title = TextStyle.DialogTitle.Write(line, title).Stretching();
        frame.HeadExtra = Part.Row(line, "extra", 10);
        frame.CloseKey = Key.CreateSquare(line, Tone.Red, "CloseThick").Sized(52, 50);
        frame.Body = Part.Box(paper, "body").Filling(24, 24, HeadHeight + 19, 18);
        paper.Object.Add(frame);
        return frame;
    }
}
