/*
 * Opens the one menu that all cards share and ties its actions to the vehicle of the card that
 * asked. Selling, refuelling and parking go through UIManager and end in CloseMenuAndRedraw.
 * Upgrading goes through View, which hides the menu behind a dialog; ResumeMenu brings it back.
 */
using Client.Flows;
using Client.Garage;
using Client.Overlays;
using Engine.Interface;
using Simulation.Vehicles;

namespace Client.Routes;

// The menu above the card of a vehicle that drives the route.
public sealed partial class UIRouteCreatorPanel
{
    private const float DialogLift = 30;

    public UIVehicleContextMenu ContextMenu = null!;

    private UIRouteCreatorVehicleCard? _menuCard;
    private VehicleData? _menuVehicle;

    public void OpenCardContext(UIRouteCreatorVehicleCard card)
    {
        if (ContextMenu.IsVisible)
        {
            ContextMenu.Hide();
            return;
        }

        // The actions capture the vehicle and not the card, which may show another one after a
        // redraw.
        var vehicle = card.DisplayedVehicle!;
        (_menuCard, _menuVehicle) = (card, vehicle);
        ContextMenu.SetData(
            vehicle, card.Get<UiRect>()!,
            onSell: () => UIManager.SellVehicle(vehicle, CloseMenuAndRedraw),
            onRefuel: () => UIManager.RefuelVehicle(vehicle, CloseMenuAndRedraw),
            onPark: () => UIManager.ParkVehicle(vehicle, CloseMenuAndRedraw),
            onUpgrade: () => View(vehicle));
        ContextMenu.Show();
    }

    private void CloseMenuAndRedraw()
    {
        ContextMenu.HideAndClear();
        Redraw();
    }

    private void View(VehicleData vehicle)
    {
        // Only hidden and not cleared, because ResumeMenu shows it again without a new SetData.
        ContextMenu.Hide();
        if (!RepairedVehicleUIVehicleData.IsOnOfferFor(vehicle))
        {
            UIManager.ViewVehicle(vehicle, Vector2.One, ContextMenu.Hide, ResumeMenu, AfterUpgrade, CloseMenuAndRedraw, DialogLift);
            return;
        }
        UIOverlayManager.Current?.ShowBrokenVehicleUpgradeDialog(
            new RepairedVehicleUIVehicleData(vehicle), new(0, DialogLift), Vector2.One, ResumeMenu, null, CloseMenuAndRedraw,
            EntityDialogs.UIDataDialogBase.Context.Normal);

        void AfterUpgrade()
        {
            Redraw();
            ContextMenu.SellConfirm.UpdatePrice(vehicle.RefundValue);
        }
    }

    /// <summary>Unless the tray has closed, or the vehicle has left the route, while its dialog was open.</summary>
    private void ResumeMenu()
    {
        // The first check is needed for the second: once the tray has closed, Route is null, and
        // so is the route of a parked vehicle, which would pass as equal.
        if (Route is not null && _menuVehicle?.Route == Route && ContextMenu.Target is not null) ContextMenu.Show();
    }
}
