/*
 * Builds the shop card of a ship type: a stage with the picture and the fuel bar, a column of
 * facts and the keys along the bottom edge. Create fills the labels and keys that the rest of the
 * class writes to, so a card has to come from there before it's given a row.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Harbour;

public sealed partial class UILoopListItemShipInfoItem
{
    private const float StageHeight = 232;

    public static UILoopListItemShipInfoItem Create(Spot parent)
    {
        var card = new UILoopListItemShipInfoItem();
        card.Build(parent, "ShipExit", paper =>
        {
            card.AddStage(paper);
            // The offset follows the stage, 232 + 12 = 244, so a change of StageHeight moves the
            // facts too.
            card.AddFacts(Part.Column(paper, "facts", 5).Across(Edge.Top, StageHeight + 12, 342, Margin, Margin).StretchingChildren());
            card.AddKeys(Part.Box(paper, "keys").Across(Edge.Bottom, 18, 62, Margin, Margin));
        });
        return card;
    }

    private void AddStage(Spot paper)
    {
        Stage = AddStage(paper, StageHeight, zoom: 1.1f);
        Fuel = FuelBar.Create(Stage).At(Alignment.LowerRight, 12, 14, 130, 24);
    }

    private void AddFacts(Spot column)
    {
        NameText = TextStyle.Large.Write(column, alignment: Alignment.MiddleCenter).High(38);
        AboutText = AddAbout(column);
        MaximumSpeedValueText = AddLine("Speedometer", Tone.Blue);
        CargoCapacityValueText = AddLine("Weight", Tone.Orange);
        PassengerCapacityValueText = AddLine("AccountGroup", Tone.Teal);
        FuelEfficiencyValueText = AddLine("GasStation", Tone.Red);
        LoadSpeedValueText = AddLine("TimerSand", Tone.Purple);

        AddCargo(column, 47, 38);

        Label AddLine(string sign, Tone tone) => AddFact(column, sign, tone, 40);
    }

    private void AddKeys(Spot place)
    {
        PurchaseButton = Key.Create(place, Tone.Green).Filling().Calling(BuyShip);
        AddNoteKeys(place);
        ButtonHolder.Add("ShipBuy", PurchaseButton.Button);

        // Fills the same place as the purchase key, so UpdateButtons must never show both. It's
        // only a sign, hence not interactable.
        var owned = Key.Create(place, Tone.Grey, "Harbour/OWNED", "CheckBold").Filling();
        (OwnedButton, owned.Button.Interactable) = (owned.Object, false);
    }
}
