using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A quiet remark on a dark ground that is as wide as its text: a clock in a dialog's head, a number on a card.</summary>
public sealed class Pill : Component
{
    private const float Height = 34;

    public Label Caption = null!;

    [NotAuthored] public string Text { get => Caption.Text; set => Caption.Text = value; }

    public static Pill Create(Spot parent, Term? text = null)
    {
        var row = Part.Row(parent, "pill", 5, Alignment.MiddleCenter).Stock().At(Alignment.UpperRight, 10, 10, 60, Height).Padded(13, 0).FittingWidth();
        row.Object.Add<LayoutElement>().PreferredHeight = Height;
        Part.Ground(row, "plate/note");
        return row.Object.Add(new Pill { Caption = TextStyle.SmallCounter.Write(row, text, Alignment.MiddleCenter) });
    }
}
