/*
 * Shows a fixed picture and two fixed texts on an OfferCard without its key, so SetItemData takes
 * nothing from the row and only says the texts again.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Cards;

/// <summary>Tells of notes that are earned elsewhere.</summary>
public sealed class UILoopListItemOfferwallCard : UILoopListItem<UIGameCardData>
{
    public Label Text = null!;
    /// <summary>
    /// Despite its name this is the card's title: Create puts Look's Name here and hides the key.
    /// </summary>
    public Label ButtonText = null!;

    public static UILoopListItemOfferwallCard Create(Spot parent)
    {
        var look = OfferCard.Create(parent);
        look.Stage.Show(new("thing/notes-pile"), Tone.Purple);
        look.Key.Hidden();
        look.Value.Wraps = true;
        return look.Object.Add(new UILoopListItemOfferwallCard { Text = look.Value, ButtonText = look.Name });
    }

    public override void InitItem(UIGameCardData item) { }

    public override void SetItemData(UIGameCardData item, int index)
    {
        Text.Say("General/OFFERWALL_CARD_DESCRIPTION");
        ButtonText.Say("General/SHOPREWARD_CARD_TITLE_NOTES");
    }
}
