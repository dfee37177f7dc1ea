/*
 * Builds a small coloured key at a card's upper left corner, as wide as its caption and padding
 * need. Create makes it and paints it once; Show later swaps text and tone through the same Paint.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A short word at the edge of a card: new, wanted, cheaper.</summary>
public sealed class Ribbon : Component
{
    public Image Face = null!;
    public Label Caption = null!;

    /// <summary>Without a text it's hidden.</summary>
    public void Show(string text, Tone tone)
    {
        Caption.Text = text;
        Paint(tone);
        // An empty text hides the whole row, ground included, and the next text that isn't empty
        // shows it again.
        Object.SetActive(text.Length > 0);
    }

    public static Ribbon Create(Spot card, Tone tone, Term? text = null)
    {
        var row = Part.Row(card, "ribbon", 0, Alignment.MiddleCenter).Stock().At(Alignment.UpperLeft, -6, 10, 80, 29).FittingWidth().Free();
        row.Padding = new(12, 12, 0, 4);
        var ribbon = new Ribbon { Face = Part.Ground(row, "key/green"), Caption = TextStyle.SmallCounter.Write(row, text, Alignment.MiddleCenter) };
        ribbon.Paint(tone);
        return row.Object.Add(ribbon);
    }

    private void Paint(Tone tone) => (Face.Sprite, Caption.EdgeWidth, Caption.EdgeColor) = (new($"key/{tone}"), 1.2f, Palette.EdgeOn(tone));
}
