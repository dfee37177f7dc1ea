using Client.Widgets;
using Engine.Interface;

namespace Client.Garage;

public abstract partial class UILoopListItemVehicleBase
{
    /// <summary>Adds a white card that turns gold when selected, and the pale plate of an empty place. Either takes the click.</summary>
    protected (UiRect Card, Image Empty) AddPaper(UiRect place)
    {
        Button = place.Clickable(OnItemTapped, growth: 0.02f);
        var empty = Part.Panel(place, "plate/fact").Filling();
        Part.Sign(empty, "Truck").Centered(56, 56).Tinted(Palette.SoftSign.WithAlpha(0.22f));
        var card = Part.Panel(place, "plate/card").Filling();
        SelectedGo = Part.Panel(card, "plate/chosen").Filling().Hidden().Object;
        return (card.Rect, empty);
    }

    /// <summary>Adds the vehicle's picture with its star.</summary>
    protected StagePicture AddStage(Spot card)
    {
        var stage = StagePicture.Create(card, Tone.Blue, StagePicture.VehicleZoom);
        IconImage = stage.Picture;
        LevelText = LevelMark.Star(stage, 38, hasRim: true).At(Alignment.UpperLeft, 0, 0).Number;
        return stage;
    }

    /// <summary>Adds a pump and the bar.</summary>
    protected RowLayout AddFuel(Spot card)
    {
        var row = Part.Row(card, "fuel", 6);
        Part.Sign(row, "GasStation").Sized(20, 20).Tinted(Palette.Of(Tone.Red));
        var bar = FuelBar.Create(row).Stretching();
        (FuelBarSlider, FuelBarText) = (bar.Slider, bar.Caption);
        return row;
    }
}
