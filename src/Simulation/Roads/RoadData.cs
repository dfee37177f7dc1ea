using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Vehicles;

namespace Simulation.Roads;

/// <summary>A road: its shape, what stands along it, and who drives on it.</summary>
public sealed partial class RoadData : SandboxDataChildEntity, IRoadSnapTarget
{
    /// <summary>A road that is in no world yet, to measure where its ends will be.</summary>
    public RoadData(Spline spline)
    {
        Spline = spline;
        Position = spline.SplinePosition;
        LevelInfo = Parameters.Current.RoadLevelInfos[0];
        Nodes = new(new NodeRoadPositionComparer(this));
    }

    private RoadData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        Spline = data.Spline;
        FlattenKnots();
        Position = Position with { Y = 0 };
        LevelInfo = FindLevel(Parameters.Current.RoadLevelInfos);
        WorldOwned = data.WorldOwned;
        IsSelectable = data.IsSelectable;
        IsVisible = data.IsVisible;
        UseProps = data.UseProps;
        SpeedBoosterEnd = data.SpeedBoosterEnd;
        Nodes = new(new NodeRoadPositionComparer(this));
        Measure();
    }

    /// <summary>The knots lie in the ground plane, around the spline's own position.</summary>
    public Spline Spline { get; }

    /// <summary>The road was there before the player.</summary>
    public bool WorldOwned { get; }

    public bool IsSelectable { get; } = true;
    public bool IsVisible { get; } = true;
    public bool UseProps { get; } = true;

    /// <summary>The nodes on the road, from its start to its end.</summary>
    public QelSortedList<SandboxDataChildNode> Nodes { get; }

    /// <summary>The outline, as pairs of points along the road, the right edge first.</summary>
    public List<Vector2> CollisionLines { get; private set; } = [];

    public Parameters.RoadLevelInfo LevelInfo { get; private set; }

    /// <summary>0 when no booster has run.</summary>
    public Timestamp SpeedBoosterEnd { get; set; }

    public List<VehicleData> Vehicles { get; } = [];

    public bool IsSnapped { get; private set; }

    public QelTimespan RemainingBoostInterval => HasBoostActive ? SpeedBoosterEnd - Timekeeper.CurrentPhysicsStamp : QelTimespan.Zero;
    public bool HasBoostActive => SpeedBoosterEnd > Timekeeper.CurrentPhysicsStamp;
    public bool IsUpgradeable => LevelInfo.NextLevel is not null;

    /// <summary>Whether the player at this end has unlocked the road's level.</summary>
    public bool IsCurrentLevelUnlocked =>
        PlayerData.Client is { } player && (player.UnlockedRoadLevel >= Level || player.LevelInfo.Level >= LevelInfo.UnlockPlayerLevel);

    /// <summary>A road that was there before the player can be sold only by somebody who could build such a one.</summary>
    public bool IsRemovable => !WorldOwned || IsCurrentLevelUnlocked;

    public static RoadData Create(SandboxData sandbox, Serialized data)
    {
        var road = new RoadData(sandbox, data);
        sandbox.Roads.Add(road);
        road.AddNewCollider();
        road.RemoveSurroundings();
        RoadSpeedBoosterEndTimedEvent.CheckStart(road);
        return road;
    }

    /// <summary>Builds a new road, the junctions at its open ends, and joins it to the nodes at the others.</summary>
    public static RoadData Create(SandboxData sandbox, RoadCreationParam data)
    {
        var road = Create(sandbox, new Serialized(data));
        foreach (var junction in data.CreatedJunctions ?? []) RoadJunctionData.Create(sandbox, junction);
        foreach (var id in data.ConnectedNodes ?? [])
        {
            if (sandbox.DataChildNodeList.Find(node => node.ID == id) is { } node) node.ConnectToRoad(road);
            else road.LogErrorNoTrace("can't be joined to node", id);
        }
        road.Measure();
        RebuildRoutes(sandbox, "road creation");

        Presenters.Entities.Created(road, withOverlay: true);
        Presenters.Roads.Built(road);
        road.UpdateConnectedCities();
        return road;
    }

    /// <summary>Asks for roads to be raised to a level.</summary>
    public static void UpgradeRoads(List<int> ids, int targetLevel, Price price) => SandboxData.Client!.SendEvent.RoadUpgrade(ids, targetLevel, price);

    /// <summary>One level up; false at the top.</summary>
    public bool TryLevelUp()
    {
        if (LevelInfo.NextLevel is not { } next) return false;

        LevelInfo = next;
        Level = next.Level;
        Sandbox.Player?.Events.Live?.ProgressRoadUpgrade(Sandbox, Level);
        Presenters.Roads.LevelChanged(this);
        return true;
    }

    /// <summary>Towns lay out their houses again, around the road.</summary>
    public void UpdateConnectedCities()
    {
        foreach (var node in Nodes)
            if (node is CityData city) Presenters.Cities.RoadsChanged(city);
    }

    public override void Delete()
    {
        var sandbox = Sandbox;
        RoadSpeedBoosterEndTimedEvent.RoadDeleted(this);
        var routes = sandbox.Routes.FindAll(route => route.IsUsingRoad(this));
        sandbox.Roads.Remove(this);
        sandbox.Colliders.RemoveCollider(this);
        LeaveNodes();
        base.Delete();

        foreach (var vehicle in Vehicles.ToArray()) vehicle.ChangeRoute(null);
        Vehicles.Clear();
        RebuildRoutes(sandbox, "road delete");
        foreach (var route in routes)
        {
            if (!route.IsValid()) route.Delete();
            Presenters.Entities.OverlayChanged(route.Source, visibility: true);
            Presenters.Entities.OverlayChanged(route.Destination, visibility: true);
        }
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Roads;

    public override ICollider ColliderGetNew()
    {
        var collider = new RoadCollider(this);
        collider.ResetCache();
        return collider;
    }

    public bool IsSnapValid() => true;
    public void OnSnapReceived(Vector3 from) => IsSnapped = true;
    public void OnSnapReleased() => IsSnapped = false;
    public int GetID() => ID;
    public List<IRoadSnapTarget>? GetRelatedTargets() => null;
    public float GetColliderSize() => 2 * Parameters.GetMaxHalfRoadWidth();
    public bool HasLoadingStation() => false;

    public bool IsConnectedTo(int id)
    {
        foreach (var node in Nodes)
            if (node.ID == id) return true;
        return false;
    }

    /// <summary>Groups the vehicles by direction, then by lane, then along the road. Both ends of a link must agree on the order.</summary>
    public void SortVehicles()
    {
        Vehicles.Sort(static (a, b) => PlaceOf(a).CompareTo(PlaceOf(b)) is var order && order != 0 ? order : a.ID.CompareTo(b.ID));

        static float PlaceOf(VehicleData vehicle) => vehicle.PathMoveDirection * 10_000 + vehicle.CurrentLane * 1_000 + vehicle.RoadPosition * 100;
    }

    public void AppendNodeInfoTo(List<string> lines)
    {
        foreach (var node in Nodes) lines.Add(FormattableString.Invariant($"At {node.GetMilepost(this):F1} node {node}"));
    }

    /// <summary>Ships stay: they belong to their port.</summary>
    private void LeaveNodes()
    {
        List<SandboxDataChildNode> nodes = [.. Nodes.Where(node => node is not ShipData)];
        HashSet<RoadData> neighbors = [.. nodes.OfType<RoadJunctionData>().SelectMany(junction => junction.RoadConnections)
            .Select(connection => connection.Road)];
        neighbors.Remove(this);
        for (var i = nodes.Count - 1; i >= 0; i--) nodes[i].DisconnectRoad(this);

        foreach (var city in nodes.OfType<CityData>()) Presenters.Cities.RoadsChanged(city);
        foreach (var road in neighbors) Presenters.Roads.SurroundingsChanged(road, animate: false);
    }

    private static void RebuildRoutes(SandboxData sandbox, string reason)
    {
        RouteData.SanityCheckAll(reason + " pre-recalc", sandbox);
        sandbox.ReCalculateTrafficSignPathfinding();
        RouteData.SanityCheckAll(reason + " post-recalc", sandbox);
    }

    private void Measure()
    {
        Spline.Recompute();
        CalculateLengths();
        GenerateCollisionLines();
    }
}
