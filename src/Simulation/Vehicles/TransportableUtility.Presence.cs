/*
 * Answers whether a cargo is requested, shipped out or stored in the player's world, by two groups
 * of overloads over the same four searches. The ones with ref flags run all four and merge each
 * result into the caller's flag. The ones with plain flags take them as a choice of searches and
 * stop at the first place found. Overloads that take a type name look up the cargo and pass it on.
 * Nothing is cached: each call scans the lists of the client's world, which must exist by then.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>Whether a kind of cargo occurs in the player's world, and where.</summary>
public static partial class TransportableUtility
{
    /// <summary>Sets what holds and leaves the rest as it is.</summary>
    /// <returns>Whether anybody ships it out.</returns>
    public static bool HasTransportableInSandbox(string typeName, ref bool asCityRequest, ref bool asFacilityRequest, ref bool asExport, ref bool asStorable) =>
        HasTransportableInSandbox(Parameters.Current.TransportableInfos[typeName], ref asCityRequest, ref asFacilityRequest, ref asExport, ref asStorable);

    public static bool HasTransportableInSandbox(
        Parameters.TransportableInfo transportable, ref bool asCityRequest, ref bool asFacilityRequest, ref bool asExport, ref bool asStorable)
    {
        // Since |= only ever adds, a flag that comes in true stays true, and one set of flags can
        // gather the results of several cargoes. Unlike ||, it runs the search even then.
        asCityRequest |= FindCityRequest(transportable) is not null;
        asFacilityRequest |= FindFacilityRequest(transportable) is not null;
        asExport |= FindExport(transportable) is not null;
        asStorable |= FindWarehouse(transportable) is not null;
        // This is the merged flag, so a true from the caller comes back as true even if no
        // exporter was found.
        return asExport;
    }

    public static bool HasTransportableInSandbox(string typeName, bool asCityRequest, bool asFacilityRequest, bool asExport, bool asStorable) =>
        HasTransportableInSandbox(typeName, asCityRequest, asFacilityRequest, asExport, asStorable, out _);

    public static bool HasTransportableInSandbox(
        string typeName, bool asCityRequest, bool asFacilityRequest, bool asExport, bool asStorable, out SandboxDataChildFacility? node) =>
        HasTransportableInSandbox(Parameters.Current.TransportableInfos[typeName], asCityRequest, asFacilityRequest, asExport, asStorable, out node);

    /// <summary>Looks only for the kinds of places that are asked for, in this order.</summary>
    public static bool HasTransportableInSandbox(
        Parameters.TransportableInfo transportable, bool asCityRequest, bool asFacilityRequest, bool asExport, bool asStorable, out SandboxDataChildFacility? node)
    {
        node = asCityRequest ? FindCityRequest(transportable) : null;
        // ??= searches only while node is still null. With asFacilityRequest and asStorable set, a
        // requesting facility wins and the warehouses are not searched; with no flag set, node
        // stays null and the result is false.
        if (asFacilityRequest) node ??= FindFacilityRequest(transportable);
        if (asExport) node ??= FindExport(transportable);
        if (asStorable) node ??= FindWarehouse(transportable);
        return node is not null;
    }

    /// <summary>
    /// Find takes the first match in list order, not the nearest. A city without an area fails the
    /// pattern just as one in a locked area does.
    /// </summary>
    private static SandboxDataChildFacility? FindCityRequest(Parameters.TransportableInfo transportable) =>
        World.Cities.Find(city => city.Area is { Unlocked: true } && city.HasRequestOf(transportable));

    private static SandboxDataChildFacility? FindFacilityRequest(Parameters.TransportableInfo transportable) =>
        World.FacilityList.Find(facility => facility.Area is { Unlocked: true } && facility.HasRequestOf(transportable));

    /// <summary>
    /// Bus stops are tried only when no unlocked facility exports the cargo, and their area is not
    /// checked. The cast gives both sides of ?? a common type.
    /// </summary>
    private static SandboxDataChildFacility? FindExport(Parameters.TransportableInfo transportable) =>
        World.FacilityList.Find(facility => facility.Area is { Unlocked: true } && facility.Exports.Contains(transportable))
        ?? (SandboxDataChildFacility?)World.BusStops.Find(stop => stop.Exports.Contains(transportable));

    private static SandboxDataChildFacility? FindWarehouse(Parameters.TransportableInfo transportable) =>
        World.Warehouses.Find(warehouse => warehouse.Exports.Contains(transportable));
}
