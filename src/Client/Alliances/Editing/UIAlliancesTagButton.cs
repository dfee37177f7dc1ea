/*
 * Draws one tag of the selector's grid and reports clicks to the selector. Select and Unselect
 * change only the look and the bound click; SelectTag and UnselectTag change the choice itself
 * through AddTag and RemoveTag. The selector then refreshes its grid, and SetItemData gives the
 * button its new look.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>A tag that can be chosen.</summary>
public sealed class UIAlliancesTagButton : Component
{
    public Image Image = null!;
    public Image TagImage = null!;
    public Label Text = null!;
    public Button Button = null!;

    [NotAuthored] public Parameters.IDLocalization? Tag { get; private set; }

    private static UIAlliancesTagSelector Selector => UIAlliancesDialog.Instance.TagSelector;

    public void SetItemData(Parameters.IDLocalization tagInfo, bool isSelected)
    {
        // Must come before Select or Unselect, because the clicks they bind rely on Tag being
        // there.
        Tag = tagInfo;
        TagImage.Sprite = UIAlliancesTagElement.FindPicture(tagInfo);
        Text.Say(tagInfo.Localization);
        if (isSelected) Select();
        else Unselect();
    }

    public void Select() => Show("plate/chosen", UnselectTag);
    public void Unselect() => Show("plate/card", SelectTag);
    public void SelectTag() => Selector.AddTag(Tag!);
    public void UnselectTag() => Selector.RemoveTag(Tag!);

    public static UIAlliancesTagButton Create(Spot parent)
    {
        var card = Part.Plate(parent, "card").Sized(212, 132);
        return card.Object.Add(new UIAlliancesTagButton
        {
            Image = card,
            TagImage = Part.Slot(card).Filling(10, 10, 12, 46),
            Text = TextStyle.CardName.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 10, 30, 10, 10),
            Button = card.Clickable(),
        });
    }

    /// <summary>
    /// A chosen card gets the click that takes it back, an unchosen one the click that chooses it.
    /// </summary>
    private void Show(string plate, Action clicked)
    {
        Image.Sprite = new(plate);
        UIContextMenuBase.ActionToButton(Button, clicked);
    }
}
