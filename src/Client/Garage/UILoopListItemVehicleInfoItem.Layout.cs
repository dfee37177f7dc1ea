/*
 * Builds the card's widgets and stores them in the fields that the rest of the class fills. Create
 * hands Build a callback that lays out three zones on the paper: the stage with the picture at the
 * top, the facts below it, and the keys along the bottom. The keys are stacked in one place, and
 * UpdateButtons later decides which of them is visible.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Garage;

public sealed partial class UILoopListItemVehicleInfoItem
{
    /// <summary>
    /// The facts column starts 12 below the stage, at 258, and is 326 high, so a taller stage
    /// pushes it down towards the keys.
    /// </summary>
    private const float StageHeight = 246;

    public static UILoopListItemVehicleInfoItem Create(Spot parent)
    {
        var card = new UILoopListItemVehicleInfoItem();
        card.Build(parent, "Exit", paper =>
        {
            card.AddStage(paper);
            card.AddFacts(Part.Column(paper, "facts", 6).Across(Edge.Top, StageHeight + 12, 326, Margin, Margin).StretchingChildren());
            card.AddKeys(Part.Box(paper, "keys").Across(Edge.Bottom, 18, 62, Margin, Margin));
        });
        return card;
    }

    private void AddStage(Spot paper)
    {
        var stage = AddStage(paper, StageHeight, zoom: 1.15f);
        (BackgroundImage, IconImage) = (stage.Stage, stage.Picture);
        SpeedLimitPerkParent = Ribbon.Create(stage, Tone.Teal, "Garage/NO_SPEED_LIMIT").At(Alignment.UpperCenter, 0, 12).Object;

        var fuel = FuelBar.Create(stage).At(Alignment.LowerRight, 12, 14, 180, 24);
        (FuelSceneObject, FuelBarSlider, FuelBarText) = (fuel.Object, fuel.Slider, fuel.Caption);

        // Both arrows hang under this one object, so Refresh can show or hide them together.
        CycleButtonsParent = Part.Box(stage, "cycle").Filling().Object;
        CycleBackwardButton = AddCycleKey(Alignment.MiddleLeft, "ArrowLeftBold").Calling(CycleBackwards).Button;
        CycleForwardButton = AddCycleKey(Alignment.MiddleRight, "ArrowRightBold").Calling(CycleForward).Button;
    }

    private Key AddCycleKey(Alignment side, string sign) => Key.CreateSquare(CycleButtonsParent, Tone.Blue, sign).At(side, 8, 10, 44, 44);

    private void AddFacts(Spot column)
    {
        NameText = TextStyle.Large.Write(column, alignment: Alignment.MiddleCenter).High(40);
        AboutText = AddAbout(column);
        MaximumSpeedValueText = AddLine("Speedometer", Tone.Blue);
        CapacityValueText = AddLine("Weight", Tone.Orange);
        FuelEfficiencyValueText = AddLine("GasStation", Tone.Red);
        LoadSpeedValueText = AddLine("TimerSand", Tone.Purple);

        var cargo = AddCargo(column, 50, 40);
        CargoIcon = Part.Slot(cargo).Sized(30, 30);
        CargoHighlightBg = Part.Panel(cargo, "plate/tab").Filling().Free().Tinted(Palette.TooDear);
        // The right-hand assignment runs first: the icon goes to 0, then the plate takes 0, which
        // leaves the plate ahead of the icon in the order of siblings.
        CargoHighlightBg.Object.SiblingIndex = CargoIcon.Object.SiblingIndex = 0;

        Label AddLine(string sign, Tone tone) => AddFact(column, sign, tone, 44);
    }

    private void AddKeys(Spot place)
    {
        // Buy and add call the same method, which makes its own choice by ownership, so the two
        // keys can't disagree with it.
        var buy = Key.Create(place, Tone.Green, sign: "thing/coin").Filling().Calling(BuyOrAddVehicle);
        TextStyle.Key.Write(buy.Content, "General/BUY_TEXT").Edged(Tone.Green).Object.SiblingIndex = 0;
        PurchaseButton = PricedButton.Create(buy.Named(nameof(PurchaseButton)));
        AddNoteKeys(place);

        var add = Key.Create(place, Tone.Green, sign: "PlusThick").Filling().Calling(BuyOrAddVehicle);
        (AddButton, AddButtonText) = (add.Button, add.Caption);
        ButtonHolder.Add("Add", AddButton);
        ButtonHolder.Add("Buy", buy.Button);

        // The provider must exist before the tooltip is attached, as UpdateTooltips later changes
        // its text and not the provider itself.
        IncompatibleTextProvider = new();
        IncompatibleButton = AddDeadKey("Garage/WRONG_CARGO").WithTooltip(IncompatibleTextProvider).Object;
        NonPurchaseableButton = AddDeadKey("Garage/NOT_FOR_SALE").Object;

        Key AddDeadKey(Term text)
        {
            // These keys just state a reason, so they are made unusable once and stay so.
            var key = Key.Create(place, Tone.Grey, text).Filling();
            key.Button.Interactable = false;
            return key;
        }
    }
}
