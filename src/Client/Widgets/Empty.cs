using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>In place of a page's content: somebody who thinks, and one sentence on how to fill it.</summary>
public sealed class Empty : Component
{
    public Label Sentence = null!;

    /// <summary>Adds the words. They cover their parent, and are hidden at first.</summary>
    public static Empty Create(Spot page, Term? sentence)
    {
        var column = Part.Column(page, "empty", 14, Alignment.MiddleCenter).Stock().Filling(30, 30).Free().Hidden();
        var speaker = Part.Picture(column, "thing/amy-thinking").Sized(240, 240);
        Part.Panel(speaker, "plate/thumb").Across(Edge.Bottom, -4, 8, 20, 20);
        var label = TextStyle.Sentence.WriteLines(column, sentence, Alignment.UpperCenter).Tinted(Palette.SoftInk);
        label.Object.Add<LayoutElement>().PreferredWidth = 560;
        return column.Object.Add(new Empty { Sentence = label });
    }
}
