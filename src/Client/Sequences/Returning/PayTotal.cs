/*
 * A card with a name, the three pay figures and a checkmark. The summary makes one for each rate
 * and ticks the one that applies, while the figures are filled separately.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Sequences.Returning;

/// <summary>The pay for all orders at one rate; ticked if that is the rate that counts.</summary>
public sealed class PayTotal : Component
{
    /// <summary>
    /// This is the card's own plate, so changing its sprite restyles the whole card.
    /// </summary>
    public Image Ring = null!;
    public Marker Checkmark = null!;
    public PayFigures Figures = null!;

    public static PayTotal Create(Spot column, Term name)
    {
        var card = Part.Plate(column, "card").High(124);
        TextStyle.Heading.Write(card, name).At(Alignment.UpperLeft, 20, 12, 178, 50);
        return card.Object.Add(new PayTotal
        {
            Ring = card,
            Figures = PayFigures.Create(card, TextStyle.Heading).Across(Edge.Bottom, 12, 50, 16, 6),
            Checkmark = Marker.Create(card, Tone.Green, "CheckBold").At(Alignment.UpperLeft, -12, -12, 38, 38),
        });
    }

    /// <summary>
    /// Changes mark and plate together, so they can't disagree.
    /// </summary>
    public void Tick(bool isValid)
    {
        Checkmark.SetActive(isValid);
        Ring.Sprite = new(isValid ? "plate/chosen" : "plate/card");
    }
}
