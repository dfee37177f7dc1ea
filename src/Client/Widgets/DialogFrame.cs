using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A window over the living map: a blue head with sign, title and close key; below it room for tabs, content and a foot line.</summary>
public sealed class DialogFrame : Component
{
    public const float HeadHeight = 80;

    private const float HeadShadow = 15;

    public Image Sign = null!;
    public Label Title = null!;
    public Key CloseKey = null!;

    /// <summary>All below the head.</summary>
    public UiRect Body = null!;

    /// <summary>Right of the title, for a clock or a counter.</summary>
    public RowLayout HeadExtra = null!;

    public static DialogFrame Create(Spot parent, string title, string sign)
    {
        var paper = Part.Plate(parent, "dialog");
        var frame = paper.Object.Add<DialogFrame>();
        var head = Part.Picture(paper, "head").Across(Edge.Top, 0, HeadHeight + HeadShadow);
        head.KeepsAspect = false;
        var line = Part.Row(head, "line", 12).Filling(21, 28, 0, HeadShadow);
        frame.Sign = Part.Picture(line, $"solid/{sign}/gold").Sized(66, 66);
        frame.Title = TextStyle.DialogTitle.Write(line, title).Stretching();
        frame.HeadExtra = Part.Row(line, "extra", 10);
        frame.CloseKey = Key.CreateSquare(line, Tone.Red, "CloseThick").Sized(52, 50);
        frame.Body = Part.Box(paper, "body").Filling(24, 24, HeadHeight + 19, 18);
        return frame;
    }
}
