using Simulation.Configuration;
using Simulation.Harbour;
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
            ElementSourceType.Export or ElementSourceType.Stored => FindTaker(transportable, startNode),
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

    /// <summary>The nearest place to which a road leads, if possible one of the first kind. Without any road it is the very first place.</summary>
    internal static SandboxDataChildFacility? FindNearest(SandboxDataChildNode? start, params ReadOnlySpan<IEnumerable<SandboxDataChildFacility>> kinds)
    {
        foreach (var kind in kinds)
            if (kind.Where(place => start?.GetHeadingTo(place) is not null).MinBy(place => start!.GetHeadingTo(place)!.Value.Distance) is { } nearest)
                return nearest;

        foreach (var kind in kinds)
            if (kind.FirstOrDefault() is { } first) return first;
        return null;
    }

    private static (SandboxDataChildNode?, ElementSourceType) FindTaker(Parameters.TransportableInfo transportable, SandboxDataChildNode startNode)
    {
        SandboxDataChildFacility?[] customers = [World.AllianceOffice, .. World.EntityContainers, .. World.ShipList, .. World.Cities];
        List<SandboxDataChildFacility> takers =
            [.. customers.OfType<SandboxDataChildFacility>().Where(Wants), .. World.FacilityList.Where(Uses), .. World.Warehouses.Where(HasRoom)];
        // One without a road is proposed only where no other place would do.
        var taker = takers.Find(place => place == startNode || startNode.GetHeadingTo(place) is not null) ?? takers.FirstOrDefault();
        return (taker, taker switch
        {
            null => ElementSourceType.Undefined,
            AllianceOfficeData => ElementSourceType.AllianceOffice,
            EntityContainerData => ElementSourceType.RequestEntityContainer,
            ShipData => ElementSourceType.RequestShip,
            FacilityData => ElementSourceType.Recipe,
            WarehouseData => taker.Storage.ContainsKey(transportable) ? ElementSourceType.Stored : ElementSourceType.StoredEmpty,
            _ => ElementSourceType.Request,
        });

        // Asking a request whether it is complete would tell whoever waits for that.
        bool Wants(SandboxDataChildFacility place) =>
            place.Requests.Exists(request => request.TransportableInfo == transportable && request is { RemainingCount: > 0, IsCollected: false });

        bool Uses(FacilityData facility) => facility.Area is { Unlocked: true }
            && (facility.IsUpgrading ? Wants(facility) : facility.TypeInfo.Production.Exists(product => product.Requirements.ContainsKey(transportable)));

        // Nothing goes from one warehouse to another. The one that was picked may get more.
        bool HasRoom(WarehouseData warehouse) => startNode is WarehouseData ? warehouse == startNode : warehouse.HasPlaceFor(transportable);
    }

    private static (SandboxDataChildNode?, ElementSourceType) FindSupplier(Parameters.TransportableInfo transportable, SandboxDataChildNode startNode)
    {
        var supplier = transportable.Type == HardCodedTransportableType.Commoner
            ? FindNearest(startNode, World.BusStops)
            : FindSupplierOfGoods(transportable, (SandboxDataChildFacility)startNode);
        return supplier is null ? default : (supplier, supplier is WarehouseData ? ElementSourceType.Stored : ElementSourceType.Export);
    }

    /// <summary>A lorry waits until it is full, so what is short of a load in a store keeps it for ever.</summary>
    private static SandboxDataChildFacility? FindSupplierOfGoods(Parameters.TransportableInfo transportable, SandboxDataChildFacility customer)
    {
        var loads = World.VehicleList.Where(vehicle => vehicle.TypeInfo.CanTransport(transportable))
            .Select(static vehicle => vehicle.LevelInfo.MaxCargoCount).DefaultIfEmpty(1).ToList();
        return FindNearest(
            customer,
            World.Warehouses.Where(store => CanLast(store, transportable, customer, loads.Max())),
            World.FacilityList.Where(facility => facility is { Area.Unlocked: true, IsUpgrading: false } && facility.Exports.Contains(transportable)),
            World.Warehouses.Where(store => store.CountInStorage(transportable) >= loads.Min()));
    }

    /// <summary>
    /// Whether the store has enough for the customer and all whom it serves already. Each of them may take a load more than he lacks, and a
    /// factory never has enough.
    /// </summary>
    private static bool CanLast(WarehouseData store, Parameters.TransportableInfo transportable, SandboxDataChildFacility customer, int largestLoad)
    {
        var requests = World.Routes
            .Where(route => route.Source == store && route.TransportableInfo == transportable && route.Vehicles.Count > 0)
            .Select(static route => route.Request)
            .Append(RouteData.FindRequest(customer, transportable)).Distinct().ToList();
        return !requests.Contains(null) && store.CountInStorage(transportable) >= requests.Sum(request => CountLacking(request!) + largestLoad);
    }

    /// <summary>What is on the road needn't be fetched any more.</summary>
    internal static int CountLacking(TransportableRequest request) => Math.Max(
        0, request.RemainingCount - World.VehicleList.Where(vehicle => vehicle.Route?.Request == request).Sum(static vehicle => vehicle.CargoCount));
}
