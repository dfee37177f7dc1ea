using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Simulation.Players;

namespace Client.Routes;

/// <summary>Follows the vehicles that were parked when the tray opened, and sells another one, or drivers while all are busy.</summary>
public sealed class UIRouteCreatorShopCard : Component
{
    /// <summary>In seconds.</summary>
    private const float OfferLasts = 8;

    public StagePicture Stage = null!;
    public Label Question = null!;

    private bool _saysVehicle;
    private int _drivers;
    private double _changesAt;

    private static int Drivers => PlayerData.Client!.DriverCountWithExtras;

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

    protected override void OnEnabled() => Refresh();

    /// <summary>Drivers come home at any time. Who has read the offer to hire some and is on his way to the key must still get them.</summary>
    protected override void OnFrame()
    {
        // he has hired some
        if (Drivers > _drivers) Refresh();
        else if (_saysVehicle == DriverOffer.HasDriver) _changesAt = Clock.UnscaledNow + (_saysVehicle ? 0 : OfferLasts);
        else if (Clock.UnscaledNow >= _changesAt && !Get<UiRect>()!.Contains(Pointer.Position)) Refresh();
    }

    private void Refresh()
    {
        (_saysVehicle, _drivers) = (DriverOffer.HasDriver, Drivers);
        Question.Say(_saysVehicle ? "Routes/NEED_VEHICLE" : "Routes/NEED_DRIVER");
        Stage.Picture.Sprite = new(_saysVehicle ? "solid/Store/blue" : "thing/driver");
    }

    private void Buy()
    {
        if (!_saysVehicle) DriverOffer.Show();
        // a vehicle that nobody drives would only stand in the garage
        else if (DriverOffer.HasDriverOrOffer()) UIRouteCreatorPanel.Instance.TapShopButton();
    }
}
