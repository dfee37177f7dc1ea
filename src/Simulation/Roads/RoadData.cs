using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Vehicles;

namespace Simulation.Roads;

/// <summary>A road: its shape, what stands along it, and who drives on it.</summary>
public sealed partial class RoadData : SandboxDataChildEntity, IRoadSnapTarget
{
    private RoadData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        Spline = data.Spline;
        FlattenKnots();
        Position = Position with { Y = 0 };
        var levels = Parameters.Current.RoadLevelInfos;
        if (Level < 1 || Level > levels.Count) LogErrorNoTrace("has no level", Level);
        Level = Math.Clamp(Level, 1, levels.Count);
        LevelInfo = levels[Level - 1];
        WorldOwned = data.WorldOwned;
        IsSelectable = data.IsSelectable;
        IsVisible = data.IsVisible;
        UseProps = data.UseProps;
        SpeedBoosterEnd = data.SpeedBoosterEnd;
        Nodes = new(new NodeRoadPositionComparer(this));
        Spline.Recompute();
        CalculateLengths();
        GenerateCollisionLines();
    }

    /// <summary>The knots lie in the ground plane, around the spline's own position.</summary>
    public Spline Spline { get; }

    /// <summary>It was there before the player.</summary>
    public bool WorldOwned { get; }

    public bool IsSelectable { get; }
    public bool IsVisible { get; }
    public bool UseProps { get; }

    /// <summary>What stands on the road, from its start to its end.</summary>
    public QelSortedList<SandboxDataChildNode> Nodes { get; }

    /// <summary>The outline, as pairs of points along the road, the right edge first.</summary>
    public List<Vector2> CollisionLines { get; private set; } = [];

    public Parameters.RoadLevelInfo LevelInfo { get; private set; }

    /// <summary>0 when no booster has run.</summary>
    public Timestamp SpeedBoosterEnd { get; set; }

    public List<VehicleData> Vehicles { get; } = [];

    public bool IsSnapped { get; private set; }

    /// <summary>The unit of all prices of roads.</summary>
    public int LengthKm => (int)(Spline.Length * Parameters.Current.RoadLengthScale);

    public QelTimespan RemainingBoostInterval => HasBoostActive ? SpeedBoosterEnd - Timekeeper.CurrentPhysicsStamp : QelTimespan.Zero;
    public bool HasBoostActive => SpeedBoosterEnd > Timekeeper.CurrentPhysicsStamp;
    public bool IsUpgradeable => LevelInfo.NextLevel is not null;

    public static RoadData Create(SandboxData sandbox, Serialized data)
    {
        var road = new RoadData(sandbox, data);
        sandbox.Roads.Add(road);
        road.Collider = road.ColliderGetNew();
        sandbox.Colliders.AddCollider(road, road.ColliderGetLayer());
        road.RemoveSurroundings();
        RoadSpeedBoosterEndTimedEvent.CheckStart(road);
        return road;
    }

    public static RoadData Create(SandboxData sandbox, RoadCreationParam data) => throw new NotSupportedException("No road can be built yet");

    public bool TryLevelUp() => throw new NotSupportedException("No road can be upgraded yet");

    public override void Delete() => throw new NotSupportedException("No road can be removed yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Roads;
    public override ICollider ColliderGetNew() => new RoadCollider(this);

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

    /// <summary>Groups the vehicles by direction, then by lane, then along the road.</summary>
    public void SortVehicles() => throw new NotSupportedException("No vehicle can drive yet");
}
