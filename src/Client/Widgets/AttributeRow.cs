using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A value of a thing now, on a white line, and at the right the next level's.</summary>
public sealed class AttributeRow : Component
{
    public Image Sign = null!;
    public Label Current = null!;
    public Label Next = null!;

    /// <summary>Pale green behind the next value, when that is better.</summary>
    public Image Highlight = null!;

    /// <param name="current">With its name: "Load: 14".</param>
    /// <param name="next">Empty at the top level.</param>
    /// <param name="isBetter">The next level brings it.</param>
    public void Show(string current, string next = "", bool isBetter = false)
    {
        (Current.Text, Next.Text) = (current, next);
        Next.SetActive(next.Length > 0);
        Highlight.SetActive(isBetter);
    }

    public static AttributeRow Create(Spot parent, string sign, Tone tone, float height = 56)
    {
        var row = Part.Row(parent, "attribute", 10).Stock().High(height);
        row.Padding = new(12, 8, 0, 0);
        Part.Ground(row, "plate/tab");
        var made = new AttributeRow { Sign = Part.Sign(row, sign).Sized(30, 30).Tinted(Palette.Of(tone)), Current = TextStyle.CardName.Write(row).Stretching() };

        // as wide as its text, and gone with it
        var next = Part.Row(row, "next", 0, Alignment.MiddleCenter).High(height - 16).Padded(9, 0);
        made.Highlight = Part.Panel(next, "plate/better").Filling().Free().Hidden();
        made.Next = TextStyle.Gain.Write(next, alignment: Alignment.MiddleCenter);
        made.Next.Object.Add<LayoutElement>().MinWidth = 96;
        return row.Object.Add(made);
    }
}
