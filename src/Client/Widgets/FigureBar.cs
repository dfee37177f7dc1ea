using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>One figure of a vehicle: sign, value, and a bar that is solid for now and pale for its last level.</summary>
public sealed class FigureBar : Component
{
    public Label Value = null!;
    public Slider Now = null!;
    public Slider AtLast = null!;

    /// <summary>The shares are of the best that any vehicle reaches.</summary>
    public void Show(string value, float shareNow, float shareAtLast) => (Value.Text, Now.Value, AtLast.Value) = (value, shareNow, shareAtLast);

    public static FigureBar Create(Spot parent, string sign, Tone tone)
    {
        var row = Part.Row(parent, "figure", 4).Stock().High(26);
        Part.Sign(row, sign).Sized(21, 21).Tinted(Palette.Of(tone));
        var figure = new FigureBar { Value = TextStyle.Figure.Write(row).Wide(80), AtLast = Bar.Create(row, Tone.Grey).Sized(28, 10).Stretching() };
        figure.Now = Bar.Create(figure.AtLast, Tone.Green).Filling();
        figure.Now.Get<Image>()!.Enabled = false;
        return row.Object.Add(figure);
    }
}
