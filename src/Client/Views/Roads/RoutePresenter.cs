/*
 * Passes changes in routes on to the views of their two ends and to the route panels. Whatever has
 * no view or current panel is skipped, so calls may come before the interface exists.
 */
using Client.Flows;
using Client.Routes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Client.Views.Roads;

/// <summary>Shows where routes lead.</summary>
public sealed class RoutePresenter : IRoutePresenter
{
    public void EndsChanged(RouteData route)
    {
        route.Source.GetClientScript()?.UpdateAnimation();
        route.Destination.GetClientScript()?.UpdateAnimation();
    }

    public void ListChanged()
    {
        // the badge on its key counts the rows of the list, also while that is closed
        if (UIRoutesPanel.Current is { IsVisible: false } closed) closed.Refresh(force: true);
        UIManager.Current?.UpdateRoutes();
        UIRouteCreatorPanel.Current?.Outdate();
    }

    public void DeliveriesChanged()
    {
        UIRoutesPanel.Current?.RefreshContents();
        UIRouteCreatorPanel.Current?.RouteInfoElement.Refresh();
    }

    /// <summary>
    /// Both nodes must be facilities, or the casts throw. Without a current UIManager the arguments
    /// are not evaluated, so nothing is cast.
    /// </summary>
    public void Proposed(Parameters.TransportableInfo transportable, SandboxDataChildNode supplyNode, SandboxDataChildNode demandNode) =>
        UIManager.Current?.CreateRoute(transportable, (SandboxDataChildFacility)supplyNode, (SandboxDataChildFacility)demandNode);
}
