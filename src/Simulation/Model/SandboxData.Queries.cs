/*
 * Answers questions about the world, mostly by walking its lists from start to end: what is
 * nearest, which area holds a point, where a tap snaps, and how many there are of something.
 * GetSnapPosition combines SnapToNode, which relies on GetClosest, with the road search of
 * RoadHelpers. AllocateUniqueNodeID, SetTagProductNotificationValue and SetContractCooldown also
 * change state that the world keeps.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Protocol;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Model;

public sealed partial class SandboxData
{
    /// <summary>Stands in place of a checkpoint.</summary>
    public const int TutorialDone = -99;

    /// <summary>An identifier for something new. Both ends draw from a range of their own, and none is ever handed out twice.</summary>
    public int AllocateUniqueNodeID()
    {
        // The first draw comes from a small range, which keeps numbers low while there is room. If
        // it is taken, the loop draws from the wider range until it finds a free one.
        var id = IsClient ? Dice.Shared.Range(10000, 11000) : Dice.Shared.Range(1, 100);
        while (DataChildEntityDictionary.ContainsKey(id) || PreAllocatedIDs.Contains(id))
            id = IsClient ? Dice.Shared.Range(10000, 30000) : Dice.Shared.Range(1, 10000);
        // Recorded at once, because the new entity may enter DataChildEntityDictionary only later
        // and a second call before that could draw the same number.
        PreAllocatedIDs.Add(id);
        return id;
    }

    /// <summary>
    /// Compares squared distances, which gives the same order without a root. On a tie the earlier
    /// node wins: squares of 9, 4 and 4 yield the second. Null if there are no nodes or, with
    /// canConnectRoad, none that allows snapping.
    /// </summary>
    public static SandboxDataChildNode? GetClosest(IEnumerable<SandboxDataChildNode> nodes, Vector3 position, bool canConnectRoad)
    {
        SandboxDataChildNode? closest = null;
        var best = float.PositiveInfinity;
        foreach (var node in nodes)
        {
            if (canConnectRoad && !node.AllowRoadSnapping()) continue;
            var distance = (node.Position - position).LengthSquared;
            if (distance >= best) continue;
            (closest, best) = (node, distance);
        }
        return closest;
    }

    /// <summary>The nearest point of a road where something can be put.</summary>
    public RoadConnection? GetRoadSnap(List<SandboxDataChildEntity>? ignoreCollisionWith, Vector3 position, float snapRadiusSqr) =>
        RoadHelpers.RoadSnapping(this, ignoreCollisionWith, position, snapRadiusSqr);

    /// <summary>
    /// Where bounds overlap, the area that comes first in Areas wins; null outside all of them.
    /// </summary>
    public SandboxAreaData? GetArea(Vector3 position)
    {
        foreach (var area in Areas)
            if (area.Bounds.Contains(position)) return area;
        return null;
    }

    /// <summary>
    /// Needs at least one area, since the first is the fallback even while locked. Another replaces
    /// it only if it is open and its level is above 0: with open areas of levels 1 and 5 and a
    /// locked one of 9, the result is the one of 5.
    /// </summary>
    public SandboxAreaData GetHighestUnlockedLevelArea()
    {
        var (highest, level) = (Areas[0], 0);
        foreach (var area in Areas)
            if (area.Unlocked && area.GetUnlockLevel() > level) (highest, level) = (area, area.GetUnlockLevel());
        return highest;
    }

    /// <summary>Where a tap of somebody who builds a road lands: at a junction, on a road, at another node, or where it is.</summary>
    public Vector3 GetSnapPosition(Vector3 touchPos, out IRoadSnapTarget? snapTarget)
    {
        var touchRadius = Parameters.GetTouchRadiusRoad(Presenters.Roads.Zoom);
        // Junctions come before roads, so that a tap near a crossing isn't caught by a road that
        // leads into it.
        if (SnapToNode(Junctions, touchPos, touchRadius, out snapTarget) is { } atJunction) return atJunction;

        var radius = Parameters.Current.SnapRadiusRoad;
        // RoadSnapping expects the squared radius.
        if (RoadHelpers.RoadSnapping(this, null, touchPos, radius * radius) is { } connection)
        {
            snapTarget = connection;
            return connection.WorldPosition;
        }
        return SnapToNode(DataChildNodeList, touchPos, touchRadius, out snapTarget) ?? touchPos;
    }

    /// <summary>The mean experience of the larger towns that are open; never below 1.</summary>
    public int AverageCityXP()
    {
        // A long, so that the experience of many towns can't overflow the sum.
        var (sum, count) = (0L, 0);
        foreach (var city in Cities)
        {
            if (city.Area is not { Unlocked: true } || city.Level < 3) continue;
            sum += city.Experience;
            count++;
        }
        // A sum of 0, which includes having no such town, gives 1 and avoids a division by zero.
        // Otherwise the quotient is cut: 100 and 301 give 200.
        return sum == 0 ? 1 : (int)(sum / count);
    }

    /// <summary>How far the player has come in a module of the tutorial.</summary>
    public int GetTutorialCheckpoint(string moduleName)
    {
        var checkpoint = TutorialCheckpoints.GetValueOrDefault(moduleName);
        // TutorialDone passes through although it is negative; other negative values become 0, as
        // does a module without an entry.
        return checkpoint == TutorialDone ? TutorialDone : Math.Max(0, checkpoint);
    }

    public int GetVehicleCountOnRoad()
    {
        var count = 0;
        foreach (var vehicle in VehicleList)
            if (vehicle.Route is not null) count++;
        return count;
    }

    /// <summary>
    /// 0 for a key that was never set.
    /// </summary>
    public int GetTagProductNotificationCount(string key) => TagProductsNotification.GetValueOrDefault(key);

    public int SetTagProductNotificationValue(string key, int value) => TagProductsNotification[key] = value;

    /// <summary>The routes that somebody drives, and whose request was not collected yet.</summary>
    public List<RouteData> GetActiveRoutes() => Routes.FindAll(route => route.Vehicles.Count > 0 && route.Request is not { IsCollected: true });

    public float GetShipSpeedScale() => Parameters.Current.ShipSpeedScaleFactor * ShipSpeedScaleModifer;

    public bool DoesSandboxContainTransportable(Parameters.TransportableInfo transportable) => TransportablesInSandboxCache.Contains(transportable);

    public RoadData? FindRoad(int id)
    {
        foreach (var road in Roads)
            if (road.ID == id) return road;
        return null;
    }

    /// <summary>Keeps a contract from being offered again for a while, and forgets the waits that are over.</summary>
    public void SetContractCooldown(int id, QelTimespan timespan)
    {
        // Replaces a wait that was already running for this contract. The sweep below keeps an end
        // that equals the current stamp.
        ContractCooldowns[id] = Timekeeper.CurrentPhysicsStamp + timespan;
        foreach (var (contract, end) in ContractCooldowns.ToArray())
            if (end < Timekeeper.CurrentPhysicsStamp) ContractCooldowns.Remove(contract);
    }

    public static void AdvertiseExports(List<SandboxDataChildFacility> facilities)
    {
        foreach (var facility in facilities) facility.AdvertiseExports();
    }

    public string Describe() =>
        $"SimulationVersion {SimulatorProtocol.SimulationVersion}{(Connections.Count > 0 ? " ONLINE " : " offline ")}{Cities.Count} cities {FacilityList.Count} facilities " +
        $"{Roads.Count} roads {Junctions.Count} junctions with {Routes.Count} routes {VehicleList.Count} vehicles {BusStops.Count} bus stops {GasStations.Count} gas stations " +
        $"{Warehouses.Count} warehouses {PlaceableBuildingList.Count} placeable buildings {ContractSlots.Count} contract slots {Markers.Count} markers {ShipList.Count} ships " +
        $"{EntityContainers.Count} entity containers {Seaports.Count} seaports ";

    /// <summary>
    /// Tests only the nearest node that allows snapping, and sets snapTarget only on success; on
    /// null the caller goes on to its next choice.
    /// </summary>
    private static Vector3? SnapToNode(IEnumerable<SandboxDataChildNode> nodes, Vector3 touchPos, float touchRadius, out IRoadSnapTarget? snapTarget)
    {
        snapTarget = null;
        if (GetClosest(nodes, touchPos, canConnectRoad: true) is not { } node) return null;

        // A node that is already snapped has its radius scaled by SnappedRadiusMod, so its reach
        // differs from that of a free node.
        var radius = node.GetColliderSize() * (node.IsSnapped ? Parameters.Current.SnappedRadiusMod : 1);
        if (!MathHelpers.SphereOverlapSqr(node.Position, radius, touchPos, touchRadius)) return null;
        snapTarget = node;
        return node.GetRoadSnapPosition(touchPos);
    }
}
