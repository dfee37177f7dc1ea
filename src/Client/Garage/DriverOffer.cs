using Client.Flows;
using Client.Hud;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Garage;

/// <summary>Helps when a vehicle is sent and nobody is free to drive it.</summary>
public static class DriverOffer
{
    public static bool HasDriver =>
        SandboxData.Client!.VehicleList.Count(static vehicle => vehicle.Route is not null) < PlayerData.Client!.DriverCountWithExtras;

    /// <summary>Whether a driver is free. If not, the player is offered more, or told that there are none to be had.</summary>
    public static bool HasDriverOrOffer()
    {
        if (HasDriver) return true;

        ResourceUIHandler.Current?.DriversWarning.ActivateWarning();
        Show();
        return false;
    }

    public static void Show()
    {
        if (IAPShop.GetAvailableExtraDriversPurchases(PlayerData.Client!).Count > 0) ResourceUIHandler.PromptExtraDriversPurchase();
        else UIManager.GenericDialog.Show("General/DIALOG_PURCHASE_DRIVERS_UNAVAILABLE_TITLE", "General/DIALOG_PURCHASE_DRIVERS_UNAVAILABLE_TEXT");
    }
}
