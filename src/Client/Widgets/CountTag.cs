using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A number at the lower edge of a bubble or a tile, as wide as it needs.</summary>
public sealed class CountTag : Component
{
    private const float Height = 26;

    public Image Face = null!;
    public Label Caption = null!;

    public Tone Tone
    {
        set
        {
            Face.Sprite = new($"count/{value}");
            Caption.Edged(value);
        }
    }

    /// <summary>Without a text it's hidden.</summary>
    public void Show(string text, Tone tone = Tone.Navy)
    {
        (Caption.Text, Tone) = (text, tone);
        Object.SetActive(text.Length > 0);
    }

    public static CountTag Create(Spot owner)
    {
        var row = Part.Row(owner, "count", 0, Alignment.MiddleCenter).Stock().At(Alignment.LowerCenter, 0, -Height / 2, 40, Height);
        row.Padded(10, 0).FittingWidth().Free().Get<LayoutElement>()!.MinWidth = 38;
        var caption = TextStyle.SmallKey.Write(row, alignment: Alignment.MiddleCenter);
        caption.Overflow = Overflow.Visible;
        return row.Object.Add(new CountTag { Face = Part.Ground(row, "count/navy"), Caption = caption, Tone = Tone.Navy });
    }
}
