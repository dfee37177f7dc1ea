/*
 * Connects the context menu with selling, refuelling, parking and upgrading a vehicle.
 * BindContextMenu is handed to the lines of the grid, and the callbacks that it passes on bring a
 * single cell or the whole list up to date afterwards. Upgrading leads to the view of the vehicle
 * or, where a trade-in is on offer, to the dialog for that.
 */
using Client.EntityDialogs;
using Client.Flows;
using Client.Overlays;
using Simulation.Vehicles;

namespace Client.Garage;

// The menu beside the selected cell.
public sealed partial class UILoopListViewVehicleGrid
{
    private static readonly Vector2 LeftOfTheGarage = new(0.6f, 1);

    private void BindContextMenu(UIVehicleData uiData, UILoopListItemVehicleBase listItem)
    {
        // A call while the menu is open only closes it, whichever cell it comes from.
        if (ContextMenu.IsVisible)
        {
            ContextMenu.Hide();
            return;
        }

        var vehicle = uiData.Data!;
        ContextMenu.SetData(
            uiData, garageContext: true, listItem,
            onSell: () => UIManager.SellVehicle(vehicle, AfterSale),
            onRefuel: () => UIManager.RefuelVehicle(vehicle, listItem.Refresh),
            onPark: () => UIManager.ParkVehicle(vehicle, () => AfterParking(listItem)),
            onUpgrade: () => View(vehicle, listItem));
        ContextMenu.Show();
    }

    private void AfterSale()
    {
        ClearSelection();
        Refresh();
    }

    private void AfterParking(UILoopListItemVehicleBase listItem)
    {
        ClearSelection();
        listItem.Refresh();
        // Parking can move the vehicle out of the current filter, so the rows are read again. The
        // number of owned vehicles stays the same, so a full Refresh isn't needed.
        OnDataUpdate();
    }

    private void View(VehicleData vehicle, UILoopListItemVehicleBase listItem)
    {
        if (RepairedVehicleUIVehicleData.IsOnOfferFor(vehicle)) ViewRepaired(vehicle);
        else UIManager.ViewVehicle(vehicle, LeftOfTheGarage, ContextMenu.Hide, ContextMenu.ResumeShow, AfterUpgrade, AfterUpgradeOfAll);

        void AfterUpgrade()
        {
            listItem.Refresh();
            // The menu took its price when SetData ran, and would go on showing the refund from
            // before the upgrade.
            ContextMenu.SellConfirm.UpdatePrice(vehicle.RefundValue);
        }
    }

    private void AfterUpgradeOfAll()
    {
        LoopListView.Redraw();
        ContextMenu.HideAndClear();
    }

    private void ViewRepaired(VehicleData vehicle)
    {
        ContextMenu.Hide();
        UIOverlayManager.Current?.ShowBrokenVehicleUpgradeDialog(
            new RepairedVehicleUIVehicleData(vehicle), Vector2.Zero, LeftOfTheGarage, ContextMenu.ResumeShow, null, AfterExchange, UIDataDialogBase.Context.Normal);

        // its cell holds another vehicle now, which must not get the menu
        void AfterExchange()
        {
            Refresh();
            ContextMenu.HideAndClear();
        }
    }
}
