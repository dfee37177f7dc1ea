/*
 * Carries out what a list or menu offers for one vehicle, and ignores a null vehicle. Parking,
 * selling and refuelling hand the work to the vehicle's intent methods and then call onTapped;
 * ViewVehicle calls it before the dialog opens. A request that is turned down doesn't call it.
 */
using Client.EntityDialogs;
using Client.Overlays;
using Client.Views;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Flows;

// The offers of lists and menus for a vehicle.
public sealed partial class UIManager
{
    public static void ParkVehicle(VehicleData? vehicle, Action? onTapped = null)
    {
        if (vehicle is null) return;

        if (vehicle.GetClientScript() is { } view)
            UIOverlayManager.Current?.DoElementActions(view, refresh: false, checkVisibility: false, updateVisibility: true);
        vehicle.ParkIntent();
        onTapped?.Invoke();
    }

    public static void SellVehicle(VehicleData? vehicle, Action? onTapped = null)
    {
        if (vehicle is null) return;

        vehicle.SellIntent();
        onTapped?.Invoke();
    }

    /// <summary>Nothing happens to one that is nearly full.</summary>
    public static void RefuelVehicle(VehicleData? vehicle, Action? onTapped = null)
    {
        if (vehicle is null) return;

        // Asks for a single unit, not for a whole filling, and comes before the look at the tank:
        // without fuel to pay, even a full vehicle brings up the shortage.
        if (!PlayerData.Client!.CouldPayFuel(1)) DoMissingFuel();
        else if (vehicle.HasLostEnoughFuelForRefuel())
        {
            vehicle.RefuelIntent();
            onTapped?.Invoke();
        }
    }

    /// <summary>Opens its dialog in the part of the screen that ends at an anchor.</summary>
    public static void ViewVehicle(
        VehicleData? vehicle, Vector2 anchorMax, Action? onTapped, Action? onHide, Action? onUpgradeSingle, Action? onUpgradeAll, float yAxisOffset = 0)
    {
        // A vehicle without a view on the map counts like none, for the dialog is attached to that
        // view.
        if (vehicle?.GetClientScript() is not { } view) return;

        onTapped?.Invoke();
        UIOverlayManager.Current?.ShowDialog(view, new(0, yAxisOffset), anchorMax, onHide, onUpgradeSingle, onUpgradeAll, UIDataDialogBase.Context.Normal);
    }
}
