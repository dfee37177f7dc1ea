using Engine.Interface;

namespace Client.Widgets;

/// <summary>A quiet remark on a dark ground that is as wide as its text: a clock in a dialog's head, a number on a card.</summary>
public static class Pill
{
    private const float Height = 34;

    public static Label Create(Spot parent, string text = "")
    {
        var row = Part.Row(parent, "pill", 0, Alignment.MiddleCenter).At(Alignment.UpperRight, 10, 10, 60, Height);
        row.Padding = new(13, 13, 0, 0);
        row.Object.Add<FitToContent>().FitsWidth = true;
        row.Object.Add<LayoutElement>().PreferredHeight = Height;
        var face = row.Object.Add<Image>();
        (face.Sprite, face.TakesHits) = (new("plate/note"), false);
        return TextStyle.SmallCounter.Write(row, text, Alignment.MiddleCenter);
    }
}
