using Engine.Interface;

namespace Client.Widgets;

/// <summary>A short word at the edge of a card: new, wanted, cheaper.</summary>
public static class Ribbon
{
    public static Label Create(Spot card, Tone tone, string text)
    {
        var row = Part.Row(card, "ribbon", 0, Alignment.MiddleCenter).At(Alignment.UpperLeft, -6, 10, 80, 27);
        row.Padding = new(12, 12, 0, 4);
        row.Object.Add<FitToContent>().FitsWidth = true;
        var face = row.Object.Add<Image>();
        (face.Sprite, face.TakesHits) = (new($"key/{tone}"), false);
        var label = TextStyle.SmallCounter.Write(row, text, Alignment.MiddleCenter);
        (label.EdgeWidth, label.EdgeColor) = (1.2f, Palette.EdgeOn(tone));
        return label;
    }
}
