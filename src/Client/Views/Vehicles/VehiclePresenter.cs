/*
 * Passes the model's vehicle events on to the views and the garage's interface. A vehicle or wreck
 * without a view is passed over.
 */
using Client.Garage;
using Client.Hud;
using Client.Routes;
using Simulation.Vehicles;

namespace Client.Views.Vehicles;

/// <summary>Shows what happens to vehicles.</summary>
public sealed class VehiclePresenter : IVehiclePresenter
{
    public void CargoChanged(VehicleData vehicle) => vehicle.ClientScript?.SetCargo();
    public void LevelChanged(VehicleData vehicle) => vehicle.ClientScript?.SetLevelInfo();

    public void PutOnRoad(VehicleData vehicle)
    {
        // Show comes first, as it stops a farewell that would move the vehicle to the origin.
        // SnapRotation needs the new position, and the route must be set.
        if (vehicle.ClientScript is not { } view) return;
        view.Show();
        view.JumpToPosition();
        view.SnapRotation(vehicle.Route!.Source.Position);
    }

    public void SentToGarage(VehicleData vehicle) => vehicle.ClientScript?.ToGarage();
    public void WreckRepaired(BrokenVehicleData wreck) => wreck.ClientScript?.ToggleSmokeParticleSystem(false);

    public void GarageChanged()
    {
        if (UIGaragePanel.Current is { IsVisible: true } garage) garage.FollowVehicles();
        ResourceUIHandler.Current?.UpdateGarageBadge();
        UIRouteCreatorPanel.Current?.Outdate();
    }
}
