/*
 * Works out from the client's world which places can give a cargo and which can take it. The two
 * searches mirror each other: each gathers facilities and other places by their own tests, then
 * adds warehouses unless the known other end is a warehouse. Each call builds a new list, so
 * callers may change the result.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Routes;

/// <summary>The places between which a cargo could be carried. Nothing goes from one warehouse to another.</summary>
public static class RouteEnds
{
    private static SandboxData World => SandboxData.Client!;

    /// <param name="cargo">The goods to carry.</param>
    /// <param name="destination">The other end, if it's known.</param>
    public static List<SandboxDataChildFacility> FindSources(Parameters.TransportableInfo cargo, SandboxDataChildFacility? destination)
    {
        // For this type all bus stops are sources, whatever the destination is. FindDestinations
        // has no such branch and puts the cargo through its usual tests.
        if (cargo.Type == HardCodedTransportableType.Commoner) return [.. World.BusStops];

        List<SandboxDataChildFacility> sources =
            [.. World.FacilityList.Where(facility => facility is { Area.Unlocked: true, IsUpgrading: false } && facility.Exports.Contains(cargo))];
        // The pattern also holds for null, so warehouses are offered while the other end is still
        // open. What counts is that the storage has an entry for the cargo; the amount isn't
        // looked at.
        if (destination is not WarehouseData) sources.AddRange(World.Warehouses.Where(warehouse => warehouse.Storage.ContainsKey(cargo)));
        return sources;
    }

    /// <param name="cargo">The goods to carry.</param>
    /// <param name="source">The other end, if it's known.</param>
    public static List<SandboxDataChildFacility> FindDestinations(Parameters.TransportableInfo cargo, SandboxDataChildFacility? source)
    {
        // An entry may be null, such as the alliance office; OfType drops it before the requests
        // are read.
        SandboxDataChildFacility?[] customers = [World.AllianceOffice, .. World.EntityContainers, .. World.ShipList, .. World.Cities];
        List<SandboxDataChildFacility> destinations =
        [
            .. customers.OfType<SandboxDataChildFacility>().Where(place => HasOpenRequest(place, cargo)),
            .. World.FacilityList.Where(facility => facility is { Area.Unlocked: true } && Needs(facility, cargo)),
        ];
        if (source is not WarehouseData) destinations.AddRange(World.Warehouses.Where(warehouse => warehouse.HasPlaceFor(cargo)));
        return destinations;
    }

    private static bool HasOpenRequest(SandboxDataChildFacility place, Parameters.TransportableInfo cargo) =>
        place.Requests.Exists(request => request.TransportableInfo == cargo && !request.IsCompleted);

    /// <summary>
    /// During an upgrade a facility wants what its requests name, completed or not. Otherwise it
    /// wants the ingredients of the products it exports. So a facility under upgrade can be a
    /// destination although FindSources leaves it out.
    /// </summary>
    private static bool Needs(FacilityData facility, Parameters.TransportableInfo cargo) => facility.IsUpgrading
        ? facility.Requests.Exists(request => request.TransportableInfo == cargo)
        : facility.Exports.Exists(product => product.Requirements.ContainsKey(cargo));
}
