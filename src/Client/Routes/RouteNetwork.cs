/*
 * Gathers in its constructor what the rows need to judge their routes, so that the searches run
 * once per list and not once per row. Nothing is worked out again later: after routes or orders
 * change, a new instance is needed.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>The orders, chains and driven routes of all places, worked out once for all rows of the list.</summary>
public sealed class RouteNetwork
{
    public RouteNetwork(SandboxData world)
    {
        ActiveRoutes = world.GetActiveRoutes();
        RouteTargets = TransportableUtility.GetEndTransportablesForAllRoutes(ActiveRoutes);
        NodeTargets = TransportableUtility.GetEndTransportablesForAllNodes();
        // Several places may want the same cargo. Without Distinct the second one would make
        // ToDictionary throw on a duplicate key.
        Weaves = NodeTargets.Values.SelectMany(static wanted => wanted).Distinct()
            .ToDictionary(static cargo => cargo, static cargo => new TransportableWeave(cargo));
    }

    public List<RouteData> ActiveRoutes { get; }
    public Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> RouteTargets { get; }
    public Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> NodeTargets { get; }
    public Dictionary<Parameters.TransportableInfo, TransportableWeave> Weaves { get; }
}
