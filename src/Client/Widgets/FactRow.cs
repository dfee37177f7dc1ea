using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>One fact on a pale field: sign, name, and the value at the right. In a form, build a control into the row instead of writing a value.</summary>
public sealed class FactRow : Component
{
    public Image Sign = null!;
    public Label Name = null!;
    public Label Value = null!;

    public static FactRow Create(Spot parent, string sign, Term? name)
    {
        var row = Part.Row(parent, "fact", 12).Stock().Padded(14, 0).High(50);
        Part.Ground(row, "plate/fact");
        return row.Object.Add(new FactRow
        {
            Sign = Part.Sign(row, sign).Sized(30, 30).Tinted(Palette.Of(Tone.Blue)),
            Name = TextStyle.Tab.Write(row, name).Stretching(),
            Value = TextStyle.Value.Write(row, alignment: Alignment.MiddleRight),
        });
    }
}
