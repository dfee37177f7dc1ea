using Client.Garage;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Time;

namespace Client.Routes;

// A "Send" that is held down sends one vehicle after the other, until they can carry all that an order lacks.
public sealed partial class UIRouteCreatorPanel
{
    // In seconds.
    private const float FirstRepeat = 0.5f, NextRepeat = 0.25f;

    private double _sendsAgainAt = double.PositiveInfinity;
    private bool _hasSentAgain;
    private Vector2 _pressedAt;

    /// <summary>Those on the way can carry all that the order lacks.</summary>
    public bool IsEnoughSent => Route is { Request: { } order, Vehicles.Count: > 0 } route
        && route.Vehicles.Sum(static vehicle => vehicle.LevelInfo.MaxCargoCount) >= order.TargetCount - order.CurrentCount;

    /// <summary>Answers a click, which ends a hold as well.</summary>
    public void SendFrom(UIRouteCreatorVehicleCard card)
    {
        if (!_hasSentAgain) card.Drop();
    }

    private void SendWhileHeld()
    {
        if (Pointer.IsPressed(PointerButton.Primary)) (_sendsAgainAt, _hasSentAgain, _pressedAt) = (Clock.UnscaledNow + FirstRepeat, false, Pointer.Position);
        if (!Pointer.IsHeld(PointerButton.Primary)) _sendsAgainAt = double.PositiveInfinity;
        if (Clock.UnscaledNow < _sendsAgainAt || DisplayRoute || !DriverOffer.HasDriver || IsEnoughSent) return;

        var card = VehiclesLoopListView.Shown.Select(GetCard).FirstOrDefault(IsHeldDown);
        if (card is not { DisplayedVehicle.Route: null }) return;

        (_sendsAgainAt, _hasSentAgain) = (Clock.UnscaledNow + NextRepeat, true);
        card.Drop();
    }

    private bool IsHeldDown(UIRouteCreatorVehicleCard? card) =>
        card?.SendKey.Get<UiRect>() is { } key && key.Contains(_pressedAt) && key.Contains(Pointer.Position);
}
