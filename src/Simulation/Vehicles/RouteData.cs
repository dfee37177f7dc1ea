using Engine.Running;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Vehicles;

/// <summary>A standing order to carry one kind of cargo from one place to another. Vehicles find the way by themselves.</summary>
public sealed partial class RouteData : SandboxDataChild
{
    private RouteData(SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable)
        : base(sandbox)
    {
        Source = source;
        Destination = destination;
        TransportableInfo = transportable;
        sandbox.Routes.Add(this);
    }

    public delegate void OnRouteFinalized(List<RouteData> routes);

    /// <summary>Routes whose request was just completed.</summary>
    public static event OnRouteFinalized? HandleRouteFinalized;

    static RouteData() => Statics.AtReload(static () => HandleRouteFinalized = null);

    public SandboxDataChildFacility Destination { get; }
    public SandboxDataChildFacility Source { get; }
    public Parameters.TransportableInfo TransportableInfo { get; }

    /// <summary>The vehicles on it, in the order in which they were sent.</summary>
    public List<VehicleData> Vehicles { get; } = [];

    /// <summary>Since the game was loaded. The player's side also has routes that he has only looked at.</summary>
    public bool WasDriven { get; private set; }

    /// <summary>The destination's open request for this cargo.</summary>
    public TransportableRequest? Request => FindRequest(Destination, TransportableInfo);

    public static RouteData Create(SandboxData sandbox, Serialized data) => new(
        sandbox,
        sandbox.DataChildFacilityDictionary[data.Path[0]],
        sandbox.DataChildFacilityDictionary[data.Path[^1]],
        Parameters.Current.TransportableInfos[data.TransportableType]);

    /// <summary>Gives none when no road leads there.</summary>
    public static RouteData? Create(
        SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable)
    {
        if (source.GetHeadingTo(destination) is not null) return new(sandbox, source, destination, transportable);
        sandbox.LogNoTrace("No heading from", source, "to", destination);
        return null;
    }

    /// <summary>The route that exists, or a new one. None when no road leads there.</summary>
    public static RouteData? GetOrCreate(
        SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable)
    {
        foreach (var route in sandbox.Routes)
            if (route.Source == source && route.Destination == destination && route.TransportableInfo == transportable) return route;

        var created = Create(sandbox, source, destination, transportable);
        if (created?.Request is { } request) Presenters.Analytics.RequestRouteCreated(request, source);
        return created;
    }

    public static RouteData? Get(SandboxData sandbox, Serialized data)
    {
        foreach (var route in sandbox.Routes)
            if (route.Source.ID == data.Path[0] && route.Destination.ID == data.Path[^1]
                && route.TransportableInfo.Type == data.TransportableType) return route;
        return null;
    }

    /// <summary>The open request that a delivery would fill. A factory takes one for a request only while it is upgraded.</summary>
    public static TransportableRequest? FindRequest(SandboxDataChildFacility destination, Parameters.TransportableInfo transportable)
    {
        if (destination is FacilityData { IsUpgrading: false }) return null;
        foreach (var request in destination.Requests)
            if (request.TransportableInfo == transportable) return request;
        return null;
    }

    public static void RaiseRouteFinalized(List<RouteData> routes) => HandleRouteFinalized?.Invoke(routes);

    public void AddVehicleOnRoute(VehicleData vehicle)
    {
        Vehicles.Add(vehicle);
        WasDriven = true;
        if (Request is { } request) request.IsActive = true;
        if (Vehicles.Count > 1) return;
        UpdateWarehouseRoute(false);
        UpdateRouteCounts(true);
    }

    /// <summary>Takes a vehicle off. Its load goes back to the source.</summary>
    public void RemoveVehicleOnRoute(VehicleData vehicle)
    {
        if (vehicle.CargoCount > 0) Source.AddToStorage(TransportableInfo, vehicle.CargoCount);
        vehicle.CargoCount = 0;
        Vehicles.Remove(vehicle);
        if (Request is { } request) request.IsActive = request.TargetCount - request.RemainingCount > 0 || IsServed(request);
        if (Vehicles.Count > 0) return;
        UpdateWarehouseRoute(true);
        UpdateRouteCounts(false);
    }

    /// <summary>A warehouse offers what is on the way to or from it.</summary>
    /// <param name="cleanEmpty">It also forgets the kinds of cargo of which nothing is left.</param>
    public void UpdateWarehouseRoute(bool cleanEmpty)
    {
        if ((Source as WarehouseData ?? Destination as WarehouseData) is not { } warehouse) return;

        warehouse.IsAvailableExportsCacheValid = false;
        if (!cleanEmpty) return;
        foreach (var (transportable, count) in warehouse.Storage.ToArray())
            if (count == 0) warehouse.ClearTransportableFromStorage(transportable);
    }

    /// <summary>Only the player's side counts, for what a busy place looks like.</summary>
    public void UpdateRouteCounts(bool add)
    {
        if (!Sandbox.IsClient) return;
        Source.RouteCount += add ? 1 : -1;
        Destination.RouteCount += add ? 1 : -1;
        Presenters.Routes.EndsChanged(this);
    }

    /// <summary>Sends everybody to the garage; the route stays.</summary>
    public void ClearVehicles()
    {
        for (var i = Vehicles.Count - 1; i >= 0; i--) Vehicles[i].ChangeRoute(null);
    }

    public void Delete()
    {
        ClearVehicles();
        Sandbox.Routes.Remove(this);
    }

    public override string ToString() => $"Route from {Source} to {Destination} with {Vehicles.Count} vehicles";

    /// <summary>Perhaps by the vehicles of another route.</summary>
    private bool IsServed(TransportableRequest request) => Sandbox.Routes.Exists(route => route.Vehicles.Count > 0 && route.Request == request);
}
