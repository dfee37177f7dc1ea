/*
 * Rebuilds a vehicle from its saved form. Create runs the private constructor, which copies the
 * plain values and turns the saved references to road, node and route back into objects.
 * CheckWhereabouts sends a vehicle with a broken or incomplete set of these to the garage, then
 * RestoreWay works out what the save leaves out. Roads, nodes and facilities must be in the
 * sandbox already, since the lookups search there.
 */
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Vehicles;

public sealed partial class VehicleData
{
    private VehicleData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.VehicleInfos[data.Type];
        Variant = data.Variant;
        LevelInfo = FindLevel(TypeInfo.LevelInfos);

        RoadPosition = data.RoadPosition;
        RoundaboutPosition = data.RoundaboutPosition;
        Speed = data.Speed;
        CurrentLane = data.CurrentLane;
        TargetLane = data.TargetLane;
        PathMoveDirection = data.MoveDirection;
        TargetRoadPosition = data.TargetPosition;
        Fuel = data.Fuel;

        // The single & lets all three run even when one fails, so that each one logs its own
        // failed lookup.
        var isSound = RestoreRoad(data) & RestoreNode(data) & RestoreRoute(data);
        CurrentTargetNodeIndex = data.CurrentTargetNodeIndex;
        LoadUnloadTimer = data.LoadUnloadTimer;
        CargoCount = data.CargoCount;
        ProblemFuel = data.ProblemFuel;
        MarkedAsNew = data.MarkedAsNew;
        CheckWhereabouts(isSound);
        // Comes after the check, as a vehicle on a road needs a route and a node here, and after
        // CurrentTargetNodeIndex, which RouteEnd reads.
        RestoreWay();

        sandbox.VehicleDictionary.Add(ID, this);
        sandbox.VehicleList.Add(this);
    }

    /// <summary>A vehicle that waits or loads somewhere takes its place there again.</summary>
    public static VehicleData Create(SandboxData sandbox, Serialized data)
    {
        var vehicle = new VehicleData(sandbox, data);
        foreach (var facility in sandbox.DataChildFacilityList)
            if (facility.VehicleQueue.Contains(vehicle.ID) || facility.VehicleLoadingUnloadingIDs.Contains(vehicle.ID))
                vehicle.FacilityTheVehicleIsOnRightNow = facility;
        return vehicle;
    }

    private bool RestoreRoad(Serialized data)
    {
        // No saved road is sound, as in the garage; only an ID that leads nowhere is a failure.
        if (data.CurrentRoad == 0) return true;
        CurrentRoad = Sandbox.FindRoad(data.CurrentRoad);
        if (CurrentRoad is null)
        {
            LogErrorNoTrace("on a non-existing road", data.CurrentRoad);
            return false;
        }

        CurrentRoad.Vehicles.Add(this);
        CurrentRoad.SortVehicles();
        RoadPosition = Math.Clamp(RoadPosition, 0, 1);
        Position = CurrentRoad.GetWorldPoint(RoadPosition);
        return true;
    }

    private bool RestoreNode(Serialized data)
    {
        if (data.NodeAtTargetPosition == 0) return true;
        NodeAtTargetPosition = Sandbox.DataChildNodeList.Find(node => node.ID == data.NodeAtTargetPosition);
        if (NodeAtTargetPosition is null) LogErrorNoTrace("next stop at a non-existing node", data.NodeAtTargetPosition);
        return NodeAtTargetPosition is not null;
    }

    private bool RestoreRoute(Serialized data)
    {
        if (data.Route is null) return true;
        // The pattern needs at least two entries in the path, and only the ends count. A failed
        // lookup leaves Route null, which is logged below.
        if (data.Route.Path is [var start, .., var end]
            && Sandbox.DataChildFacilityDictionary.TryGetValue(start, out var source)
            && Sandbox.DataChildFacilityDictionary.TryGetValue(end, out var destination)
            && Parameters.Current.TransportableInfos.TryGetValue(data.Route.TransportableType, out var transportable))
            Route = RouteData.GetOrCreate(Sandbox, source, destination, transportable);
        if (Route is null) LogErrorNoTrace("on an invalid route", JSON.To(data.Route));
        else Route.AddVehicleOnRoute(this);
        return Route is not null;
    }

    /// <summary>Finds the node behind it and the corner ahead, which follow from the rest and aren't saved.</summary>
    private void RestoreWay()
    {
        if (CurrentRoad is null || PathMoveDirection == 0) return;

        foreach (var node in CurrentRoad.Nodes)
        {
            var position = CurrentRoad.GetClosestPoint(node);
            // Relies on Nodes running from low positions to high. With nodes at 0, 0.4 and 1 and
            // the vehicle at 0.6, driving up keeps the last match, 0.4, and driving down the
            // first, 1.
            if (PathMoveDirection > 0 && position <= RoadPosition) PreviousNode = node;
            if (PathMoveDirection < 0 && position >= RoadPosition) PreviousNode ??= node;
        }
        // Sets the corner offsets but leaves TargetRoadPosition alone, since the saved value
        // already contains any cut.
        MeasureCorner(RouteEnd);
    }

    /// <summary>In the garage it has neither road nor stop nor route; outside it has all three.</summary>
    private void CheckWhereabouts(bool isSound)
    {
        var missing = Route is null ? nameof(Route)
            : NodeAtTargetPosition is null ? nameof(NodeAtTargetPosition)
            : CurrentRoad is null ? nameof(CurrentRoad) : null;
        var isInGarage = Route is null && NodeAtTargetPosition is null && CurrentRoad is null;
        if (isSound && (isInGarage || missing is null)) return;
        // With all three null the message is empty, because the failed lookup has been logged by
        // then.
        ErrorResetToGarage(isInGarage || missing is null ? "" : $"{missing} null outside garage");
    }
}
