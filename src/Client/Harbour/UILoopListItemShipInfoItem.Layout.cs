using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Harbour;

public sealed partial class UILoopListItemShipInfoItem
{
    private const float Margin = 14, StageHeight = 240;

    public static UILoopListItemShipInfoItem Create(Spot parent)
    {
        var card = new UILoopListItemShipInfoItem();
        card.Build(parent, "ShipExit", paper =>
        {
            card.AddStage(paper);
            card.AddFacts(Part.Column(paper, "facts", 5).Across(Edge.Top, StageHeight + 12, 336, Margin, Margin).StretchingChildren());
            card.AddKeys(Part.Box(paper, "keys").Across(Edge.Bottom, 18, 62, Margin, Margin));
        });
        return card;
    }

    private void AddStage(Spot paper)
    {
        Stage = StagePicture.Create(paper, Tone.Blue, zoom: 1.1f).Across(Edge.Top, 8, StageHeight, 8, 8);
        GlowParentGo = Part.Picture(Stage, "rays").Centered(StageHeight, StageHeight).Tinted(Palette.Sunshine).Turning(15).Object;
        GlowParentGo.SiblingIndex = 0;
        LevelNumberText = LevelMark.Star(Stage, 60, hasRim: true).At(Alignment.UpperLeft, 8, 8).Number;
        Fuel = FuelBar.Create(Stage).At(Alignment.LowerRight, 12, 14, 130, 24);

        LevelLockTextProvider = new();
        var shield = LevelMark.Shield(Stage, 68).At(Alignment.UpperRight, 8, 38).WithTooltip(LevelLockTextProvider);
        (UnlockLevelShield, UnlockLevelText) = (shield.Object, shield.Number);
    }

    private void AddFacts(Spot column)
    {
        NameText = TextStyle.Large.Write(column, alignment: Alignment.MiddleCenter).High(42);
        MaximumSpeedValueText = AddLine("Speedometer", Tone.Blue);
        CargoCapacityValueText = AddLine("Weight", Tone.Orange);
        PassengerCapacityValueText = AddLine("AccountGroup", Tone.Teal);
        FuelEfficiencyValueText = AddLine("GasStation", Tone.Red);
        LoadSpeedValueText = AddLine("TimerSand", Tone.Purple);

        var cargo = Part.Row(column, "cargo line", 10).High(49).Padded(12, 0);
        Part.Ground(cargo, "plate/tab").TakesHits = true;
        Cargos = VehicleCardCargo.Create(cargo, 38);
        CargoTooltipTarget = cargo.Object.Add<UIWarehouseTooltipTarget>();

        Label AddLine(string sign, Tone tone)
        {
            var row = AttributeRow.Create(column, sign, tone, 43);
            row.Show("");
            return row.Current;
        }
    }

    private void AddKeys(Spot place)
    {
        LockedText = TextStyle.Tab.Write(place, alignment: Alignment.MiddleCenter).Filling();
        PurchaseButton = Key.Create(place, Tone.Green).Filling().Calling(BuyShip);
        PurchaseButton2 = UIIAPElement.Create(place, Currency.Notes, "General/BUY_TEXT").Filling();
        UnlockLevelElement = UIIAPElement.Create(place, new UIIAPElementVehicleShop(), Currency.Notes, "General/UNLOCK_TEXT").Filling();
        ButtonHolder.Add("ShipBuy", PurchaseButton.Button);

        var owned = Key.Create(place, Tone.Grey, "Harbour/OWNED", "CheckBold").Filling();
        (OwnedButton, owned.Button.Interactable) = (owned.Object, false);
    }
}
