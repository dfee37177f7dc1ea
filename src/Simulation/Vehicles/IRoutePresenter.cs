using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>What the player sees of routes.</summary>
public interface IRoutePresenter
{
    /// <summary>Routes, drivers or what they serve changed; every list of them is out of date.</summary>
    void ListChanged() { }

    /// <summary>Something was delivered; the numbers beside the routes changed.</summary>
    void DeliveriesChanged() { }

    /// <summary>The places at both ends may look busy or idle now.</summary>
    void EndsChanged(RouteData route) { }

    /// <summary>The player has tapped both ends; now a vehicle may be chosen.</summary>
    void Proposed(Parameters.TransportableInfo transportable, SandboxDataChildNode supplyNode, SandboxDataChildNode demandNode) { }
}
