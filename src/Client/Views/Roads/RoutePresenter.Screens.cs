/*
 * Passes list changes and proposed routes to the current UIManager, if any; both nodes of a
 * proposal must be facilities, or the cast throws.
 */
using Client.Interface.Navigation;
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Client.Views.Roads;

public sealed partial class RoutePresenter
{
    public void ListChanged() => UIManager.Current?.UpdateRoutes();

    public void Proposed(Parameters.TransportableInfo transportable, SandboxDataChildNode supplyNode, SandboxDataChildNode demandNode) =>
        UIManager.Current?.CreateRoute(transportable, (SandboxDataChildFacility)supplyNode, (SandboxDataChildFacility)demandNode);
}
