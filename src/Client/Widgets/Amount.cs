using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A picture and how much of it.</summary>
public sealed class Amount : Component
{
    public Image Picture = null!;
    public Label Value = null!;

    public void Show(Sprite? picture, string value) => (Picture.Sprite, Value.Text) = (picture, value);

    /// <summary>The number right of the picture, as wide as both need.</summary>
    public static Amount Create(Spot parent, TextStyle style, string sprite = "")
    {
        var row = Part.Row(parent, "amount", style.Size / 4, Alignment.MiddleCenter).Stock();
        var size = MathF.Round(style.Size * 1.6f);
        return row.Object.Add(new Amount { Picture = Part.Slot(row, sprite).Sized(size, size), Value = style.Write(row) });
    }

    /// <summary>The number below the picture, on a pale field.</summary>
    public static Amount CreateField(Spot parent, string sprite = "")
    {
        var field = Part.Plate(parent, "field").Sized(140, 108);
        var value = TextStyle.Heading.Write(field, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 4, 34, 6, 6);
        return field.Object.Add(new Amount { Picture = Part.Slot(field, sprite).Filling(6, 6, 6, 38), Value = value });
    }
}
