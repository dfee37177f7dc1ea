/*
 * Refreshes the animation at both ends of a changed route, skipping ends without a view.
 */
using Simulation.Vehicles;

namespace Client.Views;

/// <summary>Shows where routes lead.</summary>
public sealed class RoutePresenter : IRoutePresenter
{
    public void EndsChanged(RouteData route)
    {
        route.Source.GetClientScript()?.UpdateAnimation();
        route.Destination.GetClientScript()?.UpdateAnimation();
    }
}
