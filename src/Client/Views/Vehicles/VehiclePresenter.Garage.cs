/*
 * Brings the open garage panel, the garage badge and the route creator up to date after a change.
 */
using Client.Garage;
using Client.Hud;
using Client.Routes;

namespace Client.Views.Vehicles;

public sealed partial class VehiclePresenter
{
    public void GarageChanged()
    {
        if (UIGaragePanel.Current is { IsVisible: true } garage) garage.FollowVehicles();
        ResourceUIHandler.Current?.UpdateGarageBadge();
        UIRouteCreatorPanel.Current?.Outdate();
    }
}
