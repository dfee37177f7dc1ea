using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Simulation.Vehicles;

/// <summary>Finds the other end of a route, when the player taps one kind of cargo at one place or at two.</summary>
public static class RouteHelper
{
    private static SandboxData World => SandboxData.Client!;

    /// <summary>Whoever wants what the place offers, or offers what it wants.</summary>
    public static bool TryFindRoute(
        Parameters.TransportableInfo transportable, SandboxDataChildNode startNode, ElementSourceType startType,
        out SandboxDataChildNode? foundNode, out ElementSourceType foundType)
    {
        (foundNode, foundType) = startType switch
        {
            ElementSourceType.Export or ElementSourceType.Stored => FindTaker(transportable),
            ElementSourceType.Request or ElementSourceType.Recipe or ElementSourceType.RequestFacility or ElementSourceType.RequestEntityContainer
                or ElementSourceType.RequestShip or ElementSourceType.AllianceOffice => FindSupplier(transportable, startNode),
            _ => default,
        };
        return foundNode is not null;
    }

    /// <summary>Whether the tap may complete a route from or to the last one.</summary>
    public static bool CanDoSmartRoute(
        Parameters.TransportableInfo transportable, SandboxDataChildNode? newNode, SandboxDataChildNode? lastNode, ElementSourceType newType,
        Parameters.TransportableInfo[]? previousTransportables)
    {
        if (newType is ElementSourceType.Facility or ElementSourceType.City or ElementSourceType.Warehouse or ElementSourceType.FacilityUpgrading) return false;
        return newNode is not null && lastNode is not null && newNode != lastNode
            && previousTransportables is not null && CanDoSmartRoute(transportable, previousTransportables);
    }

    /// <summary>Whether both are the same cargo, or one is made of the other.</summary>
    public static bool CanDoSmartRoute(Parameters.TransportableInfo transportable, Parameters.TransportableInfo[] previousTransportables) =>
        Array.Exists(previousTransportables, previous =>
            previous == transportable || previous.Requirements.ContainsKey(transportable) || transportable.Requirements.ContainsKey(previous));

    /// <summary>Proposes the route between the last place and the new one, in whichever direction the cargo can go.</summary>
    public static void DoSmartRoute(
        Parameters.TransportableInfo transportable, SandboxDataChildNode newNode, SandboxDataChildNode lastNode, ElementSourceType newType, ElementSourceType lastType,
        Parameters.TransportableInfo[] previousTransportables)
    {
        if (newNode == lastNode) return;

        lastType = lastType switch
        {
            ElementSourceType.Facility or ElementSourceType.BusStop => ElementSourceType.Export,
            ElementSourceType.City or ElementSourceType.AllianceOffice => ElementSourceType.Request,
            ElementSourceType.Warehouse => ElementSourceType.Stored,
            ElementSourceType.FacilityUpgrading => ElementSourceType.RequestFacility,
            _ => lastType,
        };
        if (lastType != ElementSourceType.Stored && Array.Exists(previousTransportables, previous => previous.Requirements.ContainsKey(transportable)))
            lastType = ElementSourceType.Recipe;

        if (FromTo(newType, lastType)) Presenters.Routes.Proposed(transportable, newNode, lastNode);
        else if (ToFrom(newType, lastType)) Presenters.Routes.Proposed(transportable, lastNode, newNode);
    }

    private static (SandboxDataChildNode?, ElementSourceType) FindTaker(Parameters.TransportableInfo transportable)
    {
        if (World.AllianceOffice is { } office && Wants(office)) return (office, ElementSourceType.AllianceOffice);
        if (World.EntityContainers.Find(Wants) is { } container) return (container, ElementSourceType.RequestEntityContainer);
        if (World.ShipList.Find(Wants) is { } ship) return (ship, ElementSourceType.RequestShip);
        if (World.Cities.Find(Wants) is { } city) return (city, ElementSourceType.Request);
        if (World.FacilityList.Find(Uses) is { } facility) return (facility, ElementSourceType.Recipe);
        if (World.Warehouses.Find(HasRoom) is not { } warehouse) return default;
        return (warehouse, warehouse.Storage.ContainsKey(transportable) ? ElementSourceType.Stored : ElementSourceType.StoredEmpty);

        // Asking a request whether it is complete would tell whoever waits for that.
        bool Wants(SandboxDataChildFacility place) =>
            place.Requests.Exists(request => request.TransportableInfo == transportable && request is { RemainingCount: > 0, IsCollected: false });

        bool Uses(FacilityData facility) => facility.Area is { Unlocked: true }
            && (facility.IsUpgrading ? Wants(facility) : facility.TypeInfo.Production.Exists(product => product.Requirements.ContainsKey(transportable)));

        bool HasRoom(WarehouseData warehouse) => warehouse.Storage.ContainsKey(transportable)
            || warehouse.TypeInfo.Products.Contains(transportable.Type) && warehouse.Storage.Count < warehouse.LevelInfo.ConcurrentTransportables;
    }

    private static (SandboxDataChildNode?, ElementSourceType) FindSupplier(Parameters.TransportableInfo transportable, SandboxDataChildNode startNode)
    {
        if (transportable.Type == HardCodedTransportableType.Commoner)
            return World.BusStops.Where(stop => startNode.GetHeadingTo(stop) is not null)
                .MinBy(stop => startNode.GetHeadingTo(stop)!.Value.Distance) is { } stop
                ? (stop, ElementSourceType.Export)
                : default;

        if (World.Warehouses.Find(warehouse => warehouse.CountInStorage(transportable) > 0) is { } warehouse) return (warehouse, ElementSourceType.Stored);
        return World.FacilityList.Find(facility => !facility.IsUpgrading && facility.Exports.Contains(transportable)) is { } facility
            ? (facility, ElementSourceType.Export)
            : default;
    }
}
