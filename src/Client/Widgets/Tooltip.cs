using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A few words beside what they explain, with an arrow towards it. It's as large as its text.</summary>
public sealed class Tooltip : Component
{
    private const float WidestText = 420;

    public Label Caption = null!;
    public UiRect Arrow = null!;

    public string Text
    {
        get => Caption.Text;
        set
        {
            Caption.Text = value;
            var width = Caption.Object.Get<LayoutElement>()!;
            width.PreferredWidth = MathF.Min(WidestText, Caption.PreferredWidth + 1);
        }
    }

    public static Tooltip Create(Spot parent, string text = "")
    {
        var column = Part.Column(parent, "tooltip", 0, Alignment.MiddleCenter);
        column.Padding = new(20, 20, 12, 14);
        var fitter = column.Object.Add<FitToContent>();
        (fitter.FitsWidth, fitter.FitsHeight) = (true, true);
        column.Object.Add<Image>().Sprite = new("plate/tooltip");
        var tooltip = column.Object.Add<Tooltip>();
        tooltip.Arrow = Part.Picture(column, "arrow").At(Alignment.LowerCenter, 0, -17, 36, 20).Rect;
        tooltip.Arrow.Object.Add<LayoutElement>().IsFree = true;
        tooltip.Caption = TextStyle.Body.WriteLines(column, alignment: Alignment.MiddleCenter);
        tooltip.Caption.Overflow = Overflow.Visible;
        tooltip.Caption.Object.Add<LayoutElement>();
        tooltip.Text = text;
        return tooltip;
    }
}
