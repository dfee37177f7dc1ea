/*
 * Assembles the two faces of a variant's card: the front comes from BundleCard, and the back,
 * hidden at first, holds the panels with vehicle figures. The element is created before its keys,
 * because their clicks are bound to its methods.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Bundles;

public sealed partial class UISegmentedOfferElement2
{
    /// <summary>
    /// SetBackside fills the panels in order, so a third vehicle among the rewards has no panel.
    /// </summary>
    private const int VehiclePanels = 2;

    public static UISegmentedOfferElement2 Create(Spot parent)
    {
        var card = BundleCard.Create(parent);
        var back = Part.Box(card, "back").Filling(bottom: BundleCard.BottomHeight).Hidden();
        var element = new UISegmentedOfferElement2 { Card = card, Backside = back };
        element.ShineGo = Part.Picture(card.Stage, "rays").Centered(236, 236).Turning(12).Hidden();
        element.ShineGo.Object.SiblingIndex = 0;
        var panels = Part.Column(back, "vehicles", 8, Alignment.MiddleCenter).Filling(22, 22, 64).StretchingChildren();
        for (var i = 0; i < VehiclePanels; i++) element.BacksideRewardElements.Add(VehicleValueElements.Create(panels));

        element.Invitation = Pill.Create(card).At(Alignment.LowerCenter, 0, 86).Hidden();
        element.FrontFlipButton = element.AddFlipKey(card.Front);
        element.BackFlipButton = element.AddFlipKey(back);
        element.BackInfoButton = Key.CreateSquare(back, Tone.Blue, "Help").At(Alignment.UpperLeft, 16, 16, 46, 46).Calling(element.ExplainBars);
        return card.Object.Add(element);
    }

    /// <summary>
    /// Each face needs its own key, as the one on the hidden face is hidden with it.
    /// </summary>
    private Key AddFlipKey(Spot face) =>
        Key.CreateSquare(face, Tone.Blue, "Sync").At(Alignment.UpperRight, 16, 16, 46, 46).WithName("Shopping/TURN_OVER").Calling(FlipOfferCard);
}
