/*
 * Keeps the screens in step with an order on its way to the server. Placed marks the order as
 * pending, and Granted lifts that mark wherever the player may have been waiting. The screens are
 * reached through their Current, and one that isn't there is skipped.
 */
using Client.Companies;
using Client.EntityDialogs;
using Client.Garage;
using Client.Harbour;
using Client.Hud;
using Client.Overlays;
using Client.Sequences;
using Client.Shopping;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Views.Roads;
using Client.Views.Vehicles;
using Simulation.Events;

namespace Client.Startup;

/// <summary>Tells the screen that waits for an order that the server has granted it.</summary>
public sealed class OrderPresenter : IOrderPresenter
{
    public void Placed(Order order, string? card = null)
    {
        ShopOrders.Placed(order, card);
        if (order == Order.RoadBooster) UIOverlayManager.Current?.SetRoadBoostersPending(true);
        // Granted asks the same IsFromShop, so each kind of order that sets this mark also
        // releases it. Change the two together.
        if (IsFromShop(order)) ReturnExperienceHandler.Current?.SetPending();
    }

    public void Granted(Order order, string? card = null)
    {
        if (IsFromShop(order)) ReturnExperienceHandler.Current?.ReleasePending();
        ShopOrders.Granted(order, card);
        // Orders without a case, such as Order.Coins, are finished by the lines above.
        switch (order)
        {
            case Order.CompanyInfo:
                ShowNewCompanyInfo();
                break;
            case Order.RoadLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(RoadSpline));
                break;
            case Order.WarehouseLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(Warehouse));
                break;
            case Order.FacilityWork:
                UIFacilityUpgradeDialog.Current?.StopPending();
                break;
            // A vehicle's level can be awaited in three places: its overlay, the unlock dialog and
            // the selector panel. All three are released, as the order doesn't say which one
            // placed it. Ships work the same way.
            case Order.VehicleLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(Vehicle));
                UIVehicleUnlockDialog.Current?.ReleasePending();
                UIVehicleSelectorPanel.Current?.ReleasePending();
                break;
            case Order.ShipLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(Ship));
                UIShipUnlockDialog.Current?.ReleasePending();
                UIShipSelectorPanel.Current?.ReleasePending();
                break;
            case Order.SeaportLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(Seaport));
                break;
            // Takes back what Placed set for the same order; this goes by a flag of its own
            // instead of a type.
            case Order.RoadBooster:
                UIOverlayManager.Current?.SetRoadBoostersPending(false);
                break;
            case Order.BusStopLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(BusStop));
                break;
            case Order.GasStationLevel:
                UIOverlayManager.Current?.ReleasePending(typeof(GasStation));
                break;
        }
    }

    public void CompanyNameTested(bool isAccepted) => UICompanyInformationDialog.Current?.NameTestResult(isAccepted);

    /// <summary>
    /// An order added here takes part in the pending mark of ReturnExperienceHandler, both when
    /// placed and when granted.
    /// </summary>
    private static bool IsFromShop(Order order) => order is Order.Coins or Order.Fuel or Order.Pack or Order.Renewal;

    private static void ShowNewCompanyInfo()
    {
        ResourceUIHandler.Current?.UpdatePlayerName();
        if (UICompanyInformationDialog.Current is not { } dialog) return;

        // Cleared even if the dialog is hidden, or it would still count as waiting when next
        // opened.
        dialog.IsPending = false;
        if (dialog.IsVisible) dialog.InstantHide();
    }
}
