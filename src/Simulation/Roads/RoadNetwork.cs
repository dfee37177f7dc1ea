using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Roads;

/// <summary>Finds what lies nearest to a place in the player's world.</summary>
public static partial class RoadNetwork
{
    private static SandboxData World => SandboxData.Client!;

    /// <summary>Among towns, factories and junctions.</summary>
    public static SandboxDataChildNode? GetClosestNode(Vector3 position) => BasicNodeSearch(position).Node;

    /// <summary>Among everything that gets a road by itself, or that such a road must keep away from.</summary>
    public static SandboxDataChildNode? GetClosestAutoBuildNode(Vector3 position)
    {
        var search = BasicNodeSearch(position);
        search.Compare(World.Warehouses);
        search.Compare(World.EntityContainers);
        search.Compare(World.Seaports);
        if (World.AllianceOffice is { } office) search.Compare(office, office.Position);
        return search.Node;
    }

    public static NodeSearch BasicNodeSearch(Vector3 position)
    {
        var search = new NodeSearch(position);
        search.Compare(World.Cities);
        search.Compare(World.FacilityList);
        search.Compare(World.Junctions);
        return search;
    }

    public static RoadConnection? GetClosestRoad(Vector3 position, RoadData? ignoredRoad = null)
    {
        RoadConnection? closest = null;
        var best = float.PositiveInfinity;
        foreach (var road in World.Roads)
        {
            if (road == ignoredRoad) continue;
            var roadPosition = road.GetClosestPoint(position);
            var point = road.GetWorldPoint(roadPosition);
            var distance = (point - position).LengthSquared;
            if (distance >= best) continue;
            (closest, best) = (RoadConnection.Create(road, point, roadPosition), distance);
        }
        return closest;
    }

    /// <summary>One place on each road that comes near.</summary>
    public static List<RoadConnection> GetClosestRoads(Vector3 position, RoadData? ignoredRoad = null)
    {
        var radius = Parameters.Current.SnapRadiusRoad;
        List<RoadConnection> near = [];
        foreach (var road in World.Roads)
        {
            if (road == ignoredRoad) continue;
            var connection = RoadConnection.Create(road, position);
            if ((connection.WorldPosition - position).LengthSquared < radius * radius) near.Add(connection);
        }
        return near;
    }

    /// <summary>The node that a road end at this place belongs to, or else the roads.</summary>
    /// <returns>The position, as it is.</returns>
    public static Vector3 GetRoadSnapPosition(
        Vector3 position, float snapRadius, RoadData? ignoredRoad, out SandboxDataChildNode? node, List<RoadConnection> roadConnection)
    {
        node = GetClosestNode(position);
        var takesRoad = node is not (null or BusStopData or GasStationData or SandboxDataChildFacility { RoadConnections.Count: > 0 });
        if (takesRoad && (node!.Position - position).LengthSquared < snapRadius * snapRadius) return position;

        node = null;
        roadConnection.AddRange(GetClosestRoads(position, ignoredRoad));
        return position;
    }
}
