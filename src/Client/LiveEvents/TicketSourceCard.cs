/*
 * Wraps an offer card with a pill that counts the uses left. Create sets what stays the same, and
 * Show writes the amounts and can be called again after each use.
 */
using Client.Widgets;
using Engine.Scenes;

namespace Client.LiveEvents;

/// <summary>A way to more tickets that can be gone a few times in an event.</summary>
public sealed class TicketSourceCard : Component
{
    public OfferCard Card = null!;
    public Pill Left = null!;

    public static TicketSourceCard Create(Spot parent, Term name, string picture, Tone tone)
    {
        var card = OfferCard.Create(parent);
        card.Stage.Show(new(picture), tone);
        card.Name.Say(name);
        card.Key.Tone = tone;
        return card.Object.Add(new TicketSourceCard { Card = card, Left = Pill.Create(card.Stage) });
    }

    /// <summary>
    /// With used 1 and limit 3 the pill reads 2/3. At 3 of 3 it reads 0/3 and the key stops taking
    /// taps.
    /// </summary>
    public void Show(int tickets, int used, int limit)
    {
        (Card.Value.Text, Left.Text) = ($"<sprite=29> +{tickets}", $"{limit - used}/{limit}");
        Card.Key.Button.Interactable = used < limit;
    }
}
