using Simulation.Configuration;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>How a vehicle gets its route, and back to the garage.</summary>
public sealed partial class VehicleData
{
    /// <summary>Sends it on a route; without one, it parks. A vehicle from the garage starts at the source; any other goes on from where it is.</summary>
    public void ChangeRoute(RouteData.Serialized? route)
    {
        if (route is null)
        {
            LeaveRoute();
            ObliviateFromRoadNetwork();
            return;
        }

        // A place or cargo that nobody knows fails here, before anything has changed.
        var (start, end, transportable) = (route.Path[0], route.Path[^1], Parameters.Current.TransportableInfos[route.TransportableType]);
        RouteData.SanityCheck("pre-ChangeRoute", Sandbox, start, end);

        var wasInGarage = Route is null || CurrentRoad is null;
        LeaveRoute();
        CargoCount = 0;
        Route = FindRoute(start, end, transportable);
        if (Route is null)
        {
            ErrorResetToGarage("Set to null route");
            return;
        }

        Route.AddVehicleOnRoute(this);
        if (wasInGarage) PutOnRoad();
        else GoOn();
        RouteData.SanityCheck("post-ChangeRoute", Sandbox, start, end);
    }

    public void ErrorResetToGarage(string context)
    {
        Sandbox.LogError("resetting vehicle", ID, "to garage", "context", context);
        ObliviateFromRoadNetwork();
    }

    /// <summary>Takes it off everything that it could be on, into the garage. Its cargo is lost.</summary>
    public void ObliviateFromRoadNetwork()
    {
        foreach (var road in Sandbox.Roads) LeaveRoad(road);
        LeaveFacilities();
        Route?.Vehicles.Remove(this);
        Route = null;

        CurrentRoad = null;
        NodeAtTargetPosition = PreviousNode = null;
        CityTheVehicleIsOnRightNow = null;
        CurrentLane = 0;
        CurrentTargetNodeIndex = 0;
        CargoCount = 0;
        Position = Vector3.Zero;
        UIVehicleIsGoingForARefill = false;
        _currentOffset = _targetOffset = 0;
        Presenters.Vehicles.SentToGarage(this);
        Presenters.Players.DriversChanged();
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    private void LeaveRoute()
    {
        LeaveFacilities();
        Route?.RemoveVehicleOnRoute(this);
        Route = null;
    }

    /// <summary>Out of every queue and off every platform, also where it has only just arrived.</summary>
    private void LeaveFacilities()
    {
        foreach (var facility in Sandbox.DataChildFacilityList)
        {
            while (facility.VehicleLoadingUnloadingIDs.Remove(ID)) { }
            while (facility.VehicleQueue.Remove(ID)) { }
        }
        FacilityTheVehicleIsOnRightNow = null;
        LoadUnloadTimer = QelTimespan.Zero;
    }

    private void LeaveRoad(RoadData road)
    {
        if (road.Vehicles.Remove(this)) road.SortVehicles();
    }

    /// <summary>When no way is known, the tables may be out of date; after new ones there is one, or none at all.</summary>
    private RouteData? FindRoute(int start, int end, Parameters.TransportableInfo transportable)
    {
        var (source, destination) = (Sandbox.DataChildFacilityDictionary[start], Sandbox.DataChildFacilityDictionary[end]);
        if (RouteData.GetOrCreate(Sandbox, source, destination, transportable) is { } known) return known;

        LogError("Route invalid! Attempt to fix by recalculating pathing.");
        Sandbox.ReCalculateTrafficSignPathfinding();
        var route = RouteData.GetOrCreate(Sandbox, source, destination, transportable);
        if (route is null) LogError("Route is still invalid!");
        else LogNoTrace("Route is valid after recalculating pathing.");
        return route;
    }

    /// <summary>Out of the garage, onto the road beside the source; the first step takes it in there.</summary>
    private void PutOnRoad()
    {
        Speed = 0;
        if (CurrentRoad is not null) LeaveRoad(CurrentRoad);
        CurrentRoad = null;
        if (Route!.Source.RoadConnections.Count == 0) return;

        var place = Route.Source.RoadConnections[0];
        CurrentRoad = place.Road;
        CurrentLane = TargetLane = 0;
        RoadPosition = TargetRoadPosition = place.RoadPosition;
        PathMoveDirection = 0;
        NodeAtTargetPosition = Route.Source;
        CurrentTargetNodeIndex = 0;
        RoundaboutPosition = 0;
        CurrentRoad.Vehicles.Add(this);
        CurrentRoad.SortVehicles();
        PlaceOnRoad();

        Presenters.Vehicles.PutOnRoad(this);
        Presenters.Entities.OverlayChanged(this, visibility: true);
        Presenters.Entities.OverlayChanged(Route.Source);
    }

    /// <summary>The vehicle keeps its road, its place and the end of the route that it drives to.</summary>
    private void GoOn()
    {
        // On the roundabout of a town that it no longer serves, nobody would take its cargo.
        if (CityTheVehicleIsOnRightNow != RouteEnd) CityTheVehicleIsOnRightNow = null;
        if (CurrentRoad is not null && NodeAtTargetPosition is not null) MeasureCorner(RouteEnd);
    }
}
