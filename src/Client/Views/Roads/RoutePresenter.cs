using Simulation.Vehicles;

namespace Client.Views.Roads;

/// <summary>Shows where routes lead.</summary>
public sealed partial class RoutePresenter : IRoutePresenter
{
    public void EndsChanged(RouteData route)
    {
        route.Source.GetClientScript()?.UpdateAnimation();
        route.Destination.GetClientScript()?.UpdateAnimation();
    }
}
