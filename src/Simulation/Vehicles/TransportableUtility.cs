using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Vehicles;

/// <summary>
/// Supply chains, for whoever looks at the player's routes: what is each good for, and which one is missing. "Targets" are
/// the places that routes lead to, with the cargo that ends its way there.
/// </summary>
public static partial class TransportableUtility
{
    private static SandboxData World => SandboxData.Client!;

    /// <summary>All chains from a product down to something raw. None for what is raw itself.</summary>
    public static List<List<Parameters.TransportableInfo>> GetWeaveStrings(Parameters.TransportableInfo transportable)
    {
        List<List<Parameters.TransportableInfo>> strings = [];
        foreach (var ingredient in transportable.Requirements.Keys) GetWeaveStrings(ingredient, [transportable], strings);
        return strings;
    }

    public static void PrintWeave(Parameters.TransportableInfo transportable) => World.Log(new TransportableWeave(transportable));

    public static Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> GetEndTransportablesForAllRoutes(List<RouteData> activeRoutes)
    {
        Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> targets = [];
        foreach (var route in activeRoutes)
            if (!targets.ContainsKey(route.Destination)) targets[route.Destination] = GetEndTransportables(route.Destination, true);
        return targets;
    }

    public static Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> GetEndTransportablesForAllNodes() =>
        GetRouteEndNodes().ToDictionary(node => node, node => GetEndTransportables(node, true));

    public static List<Parameters.TransportableInfo> GetEndTransportables(SandboxDataChildNode node, bool includeExports) =>
        node.GetEndTransportables(includeExports);
    public static bool IsValidEndNode(SandboxDataChildNode node, out RouteType type) => node.ValidEndNodeForTransportable(out type);
    public static List<SandboxDataChildFacility> GetRouteEndNodes() => World.DataChildFacilityList.FindAll(node => IsValidEndNode(node, out _));

    /// <summary>Some route brings the cargo to a place that wants it.</summary>
    public static bool EndRouteExist(
        List<RouteData> activeRoutes, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> allTheTargets,
        Parameters.TransportableInfo child, SandboxDataChildFacility node) =>
        activeRoutes.Exists(route => route.TransportableInfo == child && route.Destination == node && IsGoodFor(child, node, allTheTargets));

    /// <summary>Some route brings the ingredient to a place that makes the product.</summary>
    public static bool BetweenRouteExists(
        List<RouteData> activeRoutes, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> allTheTargets,
        Parameters.TransportableInfo child, Parameters.TransportableInfo parent) =>
        activeRoutes.Exists(route => route.TransportableInfo == child && IsGoodFor(parent, route.Destination, allTheTargets));

    /// <summary>A factory that makes the product out of the ingredient.</summary>
    public static SandboxDataChildFacility? FindBetweenTarget(Parameters.TransportableInfo child, Parameters.TransportableInfo parent) =>
        World.FacilityList.Find(facility => facility.Exports.Contains(parent) && parent.Requirements.ContainsKey(child));

    /// <summary>Who could bring the cargo to a place. A maker that is being rebuilt is named only where no other works.</summary>
    public static SandboxDataChildFacility? FindSourceTarget(Parameters.TransportableInfo source, SandboxDataChildFacility? target)
    {
        var makers = World.FacilityList.FindAll(facility => facility is { Area.Unlocked: true } && facility.Exports.Contains(source));
        if (makers.Exists(static maker => !maker.IsUpgrading)) makers.RemoveAll(static maker => maker.IsUpgrading);
        return RouteHelper.FindNearest(target, makers, target is WarehouseData ? [] : World.Warehouses.Where(HasSome));

        bool HasSome(WarehouseData warehouse) => warehouse.AvailableExports(null)?.Contains(source) == true;
    }

    /// <summary>The cargo is wanted where the route leads.</summary>
    public static bool IsEndRoute(
        RouteData route, List<RouteData> activeRoutes, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> targets) =>
        EndRouteExist(activeRoutes, targets, route.TransportableInfo, route.Destination) && IsValidEndNode(route.Destination, out _);

    /// <summary>Whether the route is good for anything that some place wants in the end.</summary>
    /// <param name="route">The route.</param>
    /// <param name="allRoutes">The active ones.</param>
    /// <param name="allRouteTargets">Where they lead.</param>
    /// <param name="allNodeTargets">Every place that wants something.</param>
    /// <param name="weaveDict">How each thing that is wanted is made.</param>
    /// <param name="endTargets">Gets the links that are missing on the way.</param>
    /// <param name="anyOk">One of the chains is complete.</param>
    public static bool IsRouteUsed(
        RouteData route, List<RouteData> allRoutes, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> allRouteTargets,
        Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> allNodeTargets, Dictionary<Parameters.TransportableInfo, TransportableWeave> weaveDict,
        List<RouteEndTargets> endTargets, out bool anyOk)
    {
        var isUsed = anyOk = false;
        foreach (var (node, wanted) in allNodeTargets)
            foreach (var transportable in allRouteTargets.GetValueOrDefault(node, wanted))
            {
                if (!IsRouteRelatedToWeave(weaveDict[transportable], node, route, allRoutes, allRouteTargets, endTargets, out var hasTarget)) continue;
                isUsed = true;
                anyOk |= !hasTarget;
            }
        return isUsed;
    }

    /// <summary>Whether the source of a route can make all that is ordered of its cargo, and who could bring what it lacks for that.</summary>
    public static bool CanSupplyTransportable(RouteData route, List<RouteData> allRoutes, out List<RouteIngredientSource> missingIngredients)
    {
        var (source, cargo) = (route.Source, route.TransportableInfo);
        var units = allRoutes.Append(route).Distinct().Where(other => other.Source == source && other.TransportableInfo == cargo).Sum(CountToLoad)
            - source.CountInStorage(cargo);
        if (source is not WarehouseData) return CanSupplyTransportable(source, cargo, allRoutes, out missingIngredients, units);

        var lacksSome = units > 0 && !allRoutes.Exists(supply => supply.Destination == source && supply.TransportableInfo == cargo);
        missingIngredients = lacksSome ? [new(cargo, FindSourceTarget(cargo, source), source)] : [];
        return !lacksSome;
    }

    /// <param name="source">Who makes the cargo.</param>
    /// <param name="cargo">What it makes.</param>
    /// <param name="allRoutes">The active ones.</param>
    /// <param name="missingIngredients">What nobody brings, and too little of which lies in store.</param>
    /// <param name="units">How many are to be made of that.</param>
    public static bool CanSupplyTransportable(
        SandboxDataChildFacility source, Parameters.TransportableInfo cargo, List<RouteData> allRoutes, out List<RouteIngredientSource> missingIngredients,
        long units = 1)
    {
        missingIngredients = [];
        if (cargo.Requirements.Count == 0) return true;

        var canProvide = source.CanProvideTransportable(cargo, allRoutes, out var missing);
        missing.RemoveAll(ingredient => source.CountInStorage(ingredient) >= units * cargo.Requirements[ingredient]);
        missingIngredients = missing.ConvertAll(ingredient => new RouteIngredientSource(ingredient, FindSourceTarget(ingredient, source), source));
        return canProvide && missing.Count == 0;
    }

    /// <summary>A lorry waits until it is full, also for the last of an order. Without an order the route goes on for ever.</summary>
    private static long CountToLoad(RouteData route)
    {
        if (route.Request is not { } order) return SandboxDataChildFacility.MaxStorageCount;

        var load = route.Vehicles.Select(static vehicle => vehicle.LevelInfo.MaxCargoCount).DefaultIfEmpty(1).Max();
        return (RouteHelper.CountLacking(order) + load - 1) / load * load;
    }

    private static void GetWeaveStrings(
        Parameters.TransportableInfo transportable, List<Parameters.TransportableInfo> chain, List<List<Parameters.TransportableInfo>> strings)
    {
        // A recipe that leads back to itself is walked once.
        if (chain.Contains(transportable)) return;

        chain.Add(transportable);
        if (transportable.Requirements.Count == 0) strings.Add([.. chain]);
        foreach (var ingredient in transportable.Requirements.Keys) GetWeaveStrings(ingredient, chain, strings);
        chain.RemoveAt(chain.Count - 1);
    }

    private static bool IsGoodFor(
        Parameters.TransportableInfo transportable, SandboxDataChildFacility node, Dictionary<SandboxDataChildFacility, List<Parameters.TransportableInfo>> targets) =>
        targets.TryGetValue(node, out var wanted) && wanted.Count > 0 && (wanted.Contains(transportable) || node.IsInfinite(transportable));
}
