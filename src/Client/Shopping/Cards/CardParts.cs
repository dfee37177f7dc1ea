using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Shopping.Cards;

/// <summary>The parts that the shop adds to an <see cref="OfferCard"/>.</summary>
public static class CardParts
{
    private const float MarkSize = 40;

    /// <summary>Puts a key where the card's own one is, hidden.</summary>
    public static T AsCardKey<T>(this T key) where T : Component => key.Across(Edge.Bottom, 10, 50, 12, 12).Hidden();

    /// <summary>A blue "?" at the foot of the stage, which opens a tooltip; hidden at first.</summary>
    public static T AddInfoMark<T>(OfferCard card, T target) where T : UITooltipTarget =>
        CreateInfoMark(card.Stage, target).At(Alignment.LowerLeft, 8, 6).Hidden();

    public static T CreateInfoMark<T>(Spot parent, T target) where T : UITooltipTarget
    {
        var face = Part.Panel(parent, "key/blue").Sized(MarkSize, MarkSize);
        face.TakesHits = true;
        Part.Sign(face, "Help", Tone.Blue).At(Alignment.MiddleCenter, 0, -2, 25, 25);

        // the card below must not take this click for a purchase
        face.Object.Add<ClickCatcher>();
        return face.Object.Add(target);
    }

    /// <summary>The field grows upwards, at the cost of the stage, which takes all the room that is left.</summary>
    public static void SetFieldHeight(this OfferCard card, float height)
    {
        const float keyRoom = 68;
        card.Field.Across(Edge.Bottom, keyRoom, height, 12, 12);
        card.Name.Across(Edge.Bottom, keyRoom + height + 2, 32, 10, 10);
        card.Stage.Filling(6, 6, 6, keyRoom + height + 38);
    }

    private sealed class ClickCatcher : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent e) { }
    }
}
