/*
 * Builds the small strip item of 180 by 150: AddPaper makes the card and the empty plate, of which
 * SetItemData later shows one.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Garage;

public sealed partial class UILoopListItemVehicleItem
{
    public static UILoopListItemVehicleItem Create(Spot parent)
    {
        var place = Part.Box(parent, nameof(UILoopListBase.LoopListTemplateName.VehicleItemStrip)).Sized(180, 150);
        var row = new UILoopListItemVehicleItem();
        var (card, empty) = row.AddPaper(place);
        (row.ActiveParentGo, row.EmptyParentGo) = (card.Object, empty.Object);
        // The picture ends at 5 + 108 = 113 and the fuel row starts at 150 - 9 - 22 = 119.
        row.AddStage(card).Across(Edge.Top, 5, 108, 5, 5);
        row.AddFuel(card).Across(Edge.Bottom, 9, 22, 12, 14);
        return place.Object.Add(row);
    }

    [Template("VehicleItemStrip")]
    private static SceneObject Build() => Create(Part.Root("strip")).Object.Root;
}
