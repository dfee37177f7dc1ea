/*
 * Builds a garage cell and stores its widgets, with the picture, name, goal and fuel stacked from
 * top to bottom on a card of fixed size.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Garage;

public sealed partial class UILoopListItemVehicleItemExtended
{
    /// <summary>
    /// The grid's line takes its height from here, so both grow together.
    /// </summary>
    public const float Width = 180, Height = 198;

    public static UILoopListItemVehicleItemExtended Create(Spot parent)
    {
        var place = Part.Box(parent, "cell").Sized(Width, Height);
        var cell = new UILoopListItemVehicleItemExtended();
        var (card, empty) = cell.AddPaper(place);
        (cell.NormalParentGo, cell.EmptyParentGo) = (card.Object, empty.Object);

        // The picture fills 5 to 113, where the name begins; the goal ends at 138 + 22 = 160, and
        // the fuel row starts at 198 - 11 - 22 = 165. A taller part means moving those below it.
        cell.Stage = cell.AddStage(card).Across(Edge.Top, 5, 108, 5, 5);
        var status = Marker.Create(cell.Stage, Tone.Navy, "Parking").At(Alignment.UpperRight, 5, 5, 28, 28);
        (cell.StatusKnob, cell.StatusImage) = (status.Knob, status.Sign);
        cell.NameText = TextStyle.CardName.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Top, 113, 26, 6, 6);
        cell.GoalText = TextStyle.Caption.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Top, 138, 22, 8, 8);
        cell.GoalText.FontSize = 16;
        cell.Cargo = Part.Slot(cell.Stage).At(Alignment.LowerRight, 2, 2, 44, 44);
        cell.AddFuel(card).Across(Edge.Bottom, 11, 22, 12, 14);
        cell.NewIcon = Ribbon.Create(card, Tone.Green, "Garage/NEW").At(Alignment.UpperLeft, -5, 78).Object;
        return place.Object.Add(cell);
    }
}
