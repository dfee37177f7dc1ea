using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>A vehicle of the player: in the garage, or shuttling between the ends of its route.</summary>
public sealed partial class VehicleData : SandboxDataChildEntity
{
    /// <summary>Turns configured speeds into units of the map per second.</summary>
    public const float VehicleSpeedScale = 0.4f;

    /// <summary>Makes a vehicle that is only shown.</summary>
    public VehicleData() { }

    /// <summary>Empty for the plain type.</summary>
    public string Variant { get; set; } = "";

    public Parameters.VehicleInfo TypeInfo { get; set; } = null!;
    public Parameters.VehicleLevelInfo LevelInfo { get; set; } = null!;
    public bool MarkedAsNew { get; set; }

    /// <summary>The route that it drives; none in the garage.</summary>
    public RouteData? Route { get; set; }

    /// <summary>0 on the way to the source of the route, 1 on the way to its destination.</summary>
    public int CurrentTargetNodeIndex { get; set; }

    public RoadData? CurrentRoad { get; set; }

    /// <summary>Place on the road, 0 to 1.</summary>
    public float RoadPosition { get; set; }

    /// <summary>Where on the road it reaches <see cref="NodeAtTargetPosition"/>.</summary>
    public float TargetRoadPosition { get; set; }

    /// <summary>1 towards the end of the road, -1 towards its start, 0 right after it was put there.</summary>
    public float PathMoveDirection { get; set; }

    public SandboxDataChildNode? NodeAtTargetPosition { get; set; }
    public SandboxDataChildNode? PreviousNode { get; set; }

    /// <summary>0 is the outermost lane; between two of them while it changes.</summary>
    public float CurrentLane { get; set; }

    public float TargetLane { get; set; }

    /// <summary>1, 0 or -1.</summary>
    public float LaneMovingSpeed { get; set; }

    /// <summary>Units of the map per second.</summary>
    public float Speed { get; set; }

    public Vector3 Direction { get; set; }

    /// <summary>Degrees that it will turn at the next node; right is positive.</summary>
    public float TurnAngle { get; set; }

    /// <summary>From this distance on a slower vehicle ahead matters.</summary>
    public float DistanceBeforeSlowdown { get; } = 10;

    public bool OnTheRoad { get; set; }

    public CityData? CityTheVehicleIsOnRightNow { get; set; }

    /// <summary>Radians.</summary>
    public float RoundaboutPosition { get; set; }

    /// <summary>Radians.</summary>
    public float TargetRoundaboutPosition { get; set; }

    public SandboxDataChildFacility? FacilityTheVehicleIsOnRightNow { get; set; }

    /// <summary>How long it has been loading or unloading.</summary>
    public QelTimespan LoadUnloadTimer { get; set; }

    /// <summary>The vehicle makes a detour, because it has run dry.</summary>
    public bool UIVehicleIsGoingForARefill
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Presenters.Entities.OverlayChanged(this, visibility: true);
        }
    }

    // As it was before the last step; the view moves from there.
    public RoadData? LastRoad { get; set; }
    public Vector3 LastPosition { get; set; }
    public float LastRoadPosition { get; set; }
    public float LastPathMoveDirection { get; set; }
    public float LastLane { get; set; }
    public float LastLaneSpeed { get; set; }
    public bool LastOnTheRoad { get; set; }

    public int CargoCount
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Presenters.Vehicles.CargoChanged(this);
            Presenters.Entities.OverlayChanged(this);
        }
    }

    /// <summary>Seconds of driving that are left.</summary>
    public float Fuel
    {
        get;
        set
        {
            field = value;
            ProblemFuel = value <= 0;
            if (value > 0) UIVehicleIsGoingForARefill = false;
        }
    }

    /// <summary>The vehicle has run dry.</summary>
    public bool ProblemFuel
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Presenters.Entities.OverlayChanged(this, visibility: true);
        }
    }

    /// <summary>A new vehicle with a full tank.</summary>
    public static VehicleData Create(SandboxData sandbox, int id, string type, string variant, int level, RouteData.Serialized? route, bool markAsNew)
    {
        var vehicle = Create(sandbox, new()
        {
            ID = id,
            Level = level,
            Type = type,
            Variant = variant,
            Fuel = Parameters.Current.VehicleInfos[type].LevelInfos[level - 1].MaxFuel,
            MarkedAsNew = markAsNew,
        });
        Presenters.Entities.Created(vehicle, withOverlay: true);
        Presenters.Vehicles.GarageChanged();
        if (route is not null) vehicle.ChangeRoute(route);
        return vehicle;
    }

    public override void Delete()
    {
        if (CurrentRoad is not null) LeaveRoad(CurrentRoad);
        CurrentRoad = null;
        PreviousNode = null;
        LeaveRoute();
        Sandbox.VehicleDictionary.Remove(ID);
        Sandbox.VehicleList.Remove(this);
        base.Delete();
        Presenters.Players.DriversChanged();
        Presenters.Vehicles.GarageChanged();
    }
}
