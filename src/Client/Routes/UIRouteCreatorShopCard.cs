using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Routes;

/// <summary>The last card of the garage: another vehicle, or another driver while all are busy.</summary>
public sealed class UIRouteCreatorShopCard : Component
{
    public StagePicture Stage = null!;
    public Label Question = null!;

    private bool _saysVehicle;

    public static UIRouteCreatorShopCard Create(Spot list)
    {
        var place = Part.Plate(list, "card").Named("shop card").Sized(UIRouteCreatorVehicleCard.Width, UIRouteCreatorVehicleCard.Height);
        var card = new UIRouteCreatorShopCard
        {
            Stage = StagePicture.Create(place, Tone.Orange, zoom: 0.8f).Across(Edge.Top, 5, 120, 5, 5),
            Question = TextStyle.CardName.WriteLines(place, alignment: Alignment.MiddleCenter).Across(Edge.Top, 130, 66, 10, 10),
        };
        place.Clickable(card.Buy, growth: 0);
        Key.Create(place, Tone.Orange, "General/BUY_TEXT", "PlusThick").Across(Edge.Bottom, 7, 46, 7, 7).Calling(card.Buy);
        return place.Object.Add(card);
    }

    public void Refresh()
    {
        _saysVehicle = DriverOffer.HasDriver;
        Question.Say(_saysVehicle ? "Routes/NEED_VEHICLE" : "Routes/NEED_DRIVER");
        Stage.Picture.Sprite = new(_saysVehicle ? "solid/Store/blue" : "thing/driver");
    }

    /// <summary>Drivers come home or are hired meanwhile. Under the pointer the card goes on saying what the next click does.</summary>
    protected override void OnFrame()
    {
        if (_saysVehicle != DriverOffer.HasDriver && !Get<UiRect>()!.Contains(Pointer.Position)) Refresh();
    }

    private void Buy()
    {
        // a driver came home under the pointer, and nobody asked for a vehicle
        if (!_saysVehicle && DriverOffer.HasDriver)
        {
            Refresh();
            return;
        }

        // a vehicle that nobody drives would only stand in the garage
        if (DriverOffer.HasDriverOrOffer()) UIRouteCreatorPanel.Instance.TapShopButton();
    }
}
