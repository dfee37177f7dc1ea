using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

public static partial class TransportableUtility
{
    /// <summary>Whether the route is a link of one of the chains that lead to a product. A link that the chain lacks is added to the end targets.</summary>
    /// <param name="weave">The product and its chains.</param>
    /// <param name="endNode">Who wants the product.</param>
    /// <param name="route">The route.</param>
    /// <param name="activeRoutes">All of them.</param>
    /// <param name="targets">Where they lead.</param>
    /// <param name="endTargets">The links that are known to be missing.</param>
    /// <param name="hasTarget">A link is missing.</param>
    public static bool IsRouteRelatedToWeave(
        TransportableWeave weave, SandboxDataChildFacility endNode, RouteData route, List<RouteData> activeRoutes,
        Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> targets, List<RouteEndTargets> endTargets, out bool hasTarget)
    {
        hasTarget = false;
        if (route.Destination.IsIngredientInfinite(route.TransportableInfo)) return false;
        if (FindLink(weave, route, activeRoutes, targets) is not { } link) return false;
        if (!link.IsBroken && EndRouteExist(activeRoutes, targets, weave.Transportable, endNode)) return true;

        hasTarget = true;
        var missing = link.IsBroken ? link.Ingredient : weave.Transportable;
        var target = link.IsBroken ? FindBetweenTarget(link.Ingredient, link.Product) : endNode;
        if (endTargets.Exists(known => known.Transportable == missing && known.PotentialTarget == target)) return true;

        var type = RouteType.None;
        if (!link.IsBroken) IsValidEndNode(endNode, out type);
        endTargets.Add(new(link.Depth, type, missing, target, FindSourceTarget(missing, target)));
        return true;
    }

    /// <summary>Walks each chain from the product down to the link that the route is, and remembers the last gap before it.</summary>
    private static Link? FindLink(
        TransportableWeave weave, RouteData route, List<RouteData> activeRoutes, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> targets)
    {
        var made = targets.GetValueOrDefault(route.Destination) ?? [];
        foreach (var chain in weave.Strings)
        {
            var (gap, isBroken) = (0, false);
            for (var i = 0; i + 1 < chain.Count; i++)
            {
                var isConnected = BetweenRouteExists(activeRoutes, targets, chain[i + 1], chain[i]);
                if (chain[i + 1] == route.TransportableInfo && made.Contains(chain[i]))
                {
                    var missing = isConnected ? gap : i;
                    return new(chain[missing], chain[missing + 1], i - gap, isBroken || !isConnected);
                }
                if (!isConnected) (gap, isBroken) = (i, true);
            }
        }
        return null;
    }

    /// <summary>The route's place in a chain, with the link that is missing or, without a gap, the first one.</summary>
    private readonly record struct Link(Parameters.TransportableInfo Product, Parameters.TransportableInfo Ingredient, int Depth, bool IsBroken);
}
