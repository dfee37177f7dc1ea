using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Model.Entities;

/// <summary>
/// A place where vehicles load or unload. Nothing is made while nobody wants to load it; then the ingredients in the
/// storage become just enough goods to fill the vehicle.
/// </summary>
public abstract partial class SandboxDataChildFacility : SandboxDataChildNode
{
    /// <summary>Stands for as much as anybody wants.</summary>
    public const int MaxStorageCount = 1_000_000_000;

    protected SandboxDataChildFacility() { }

    protected SandboxDataChildFacility(SandboxData sandbox, SerializedSandboxDataChildFacility data) : base(sandbox, data)
    {
        foreach (var request in data.Requests ?? []) Requests.Add(TransportableRequest.Create(this, request));
        foreach (var (type, count) in data.Storage ?? []) if (FindTransportable(type) is { } info) Storage[info] = count;
        foreach (var (type, end) in data.SupplyBoosters ?? []) if (FindTransportable(type) is { } info) SupplyBoosters[info] = end;
        VehicleLoadingUnloadingIDs = data.VehiclesLoadingUnloading ?? [];
        VehicleQueue = data.VehicleQueue ?? [];

        Area?.Facilities.Add(this);
        sandbox.DataChildFacilityDictionary.TryAdd(ID, this);
        sandbox.DataChildFacilityList.Add(this);
    }

    /// <summary>Ingredients that are held back for vehicles which wait for a full load.</summary>
    public Dictionary<Parameters.TransportableInfo, int> VehicleQueueTransportableReservations { get; } = [];

    /// <summary>The goods that it ships out.</summary>
    public List<Parameters.TransportableInfo> Exports { get; protected set; } = [];

    /// <summary>Runs at the next addition to the storage, once.</summary>
    public Action? OnAddToStorage { get; set; }

    /// <summary>A vehicle in the queue can't unload for lack of room.</summary>
    public bool ProblemDropOff { get; private set; }

    /// <summary>A vehicle in the queue can't get a full load.</summary>
    public bool ProblemPickUp { get; private set; }

    public List<TransportableRequest> Requests { get; } = [];

    /// <summary>How many routes with vehicles start or end here; kept on the player's side only.</summary>
    public int RouteCount { get; set; }

    public Dictionary<Parameters.TransportableInfo, int> Storage { get; private set; } = [];

    /// <summary>Until when each kind of cargo never runs out.</summary>
    public Dictionary<Parameters.TransportableInfo, Timestamp> SupplyBoosters { get; } = [];

    /// <summary>The vehicles on a platform, in the order in which they got there.</summary>
    public List<int> VehicleLoadingUnloadingIDs { get; } = [];

    /// <summary>The vehicles that wait for a platform, the first in front.</summary>
    public List<int> VehicleQueue { get; } = [];

    public virtual float InstantCostMultiplier => 1;

    /// <summary>Its view faces a road end that sticks to it, and turns back when that lets go.</summary>
    protected virtual bool TurnsToSnappedRoad => false;

    public virtual bool HasRequestOf(Parameters.TransportableInfo transportableInfo)
    {
        foreach (var request in Requests)
            if (request.TransportableInfo == transportableInfo) return true;
        return false;
    }

    public virtual bool IsStorage() => false;

    /// <summary>How much of one kind of cargo the storage may hold.</summary>
    public abstract int StorageCap(Parameters.TransportableInfo transportableInfo);

    /// <summary>The request that a vehicle in the queue could fill.</summary>
    public virtual TransportableRequest? GetRequest(Parameters.TransportableInfo info) => FindRequest(info);

    /// <summary>The time that the place itself adds to loading or unloading.</summary>
    public virtual QelTimespan GetLoadUnload() => Parameters.Current.FacilityLoadUnload;

    public virtual float GetLoadMultiplier() => Parameters.Current.FacilityLoadMultiplier;

    /// <summary>How many vehicles may load or unload at once.</summary>
    public virtual int GetAvailablePlatforms() => Parameters.Current.FacilityLoadUnloadPlatforms;

    /// <summary>Fills up the slots for requests that the place keeps open.</summary>
    public virtual void AddEmptyRequests() { }

    /// <summary>Tells the area and the world what can be fetched here. Nobody takes that back.</summary>
    public void AdvertiseExports()
    {
        if (Area is not { Unlocked: true }) return;
        foreach (var transportable in Exports)
        {
            Advertise(Area.Exports, transportable);
            Advertise(Sandbox.Exports, transportable);
        }
    }

    public override void OnSnapReceived(Vector3 from)
    {
        base.OnSnapReceived(from);
        if (TurnsToSnappedRoad) Presenters.Buildings.RoadEndSnapped(this, from);
    }

    public override void OnSnapReleased()
    {
        base.OnSnapReleased();
        if (TurnsToSnappedRoad) Presenters.Buildings.RoadEndReleased(this);
    }

    /// <summary>Moves the place, and with it the end of one road.</summary>
    public virtual void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        while (RoadConnections.Count > 0) DisconnectRoad(RoadConnections[0].Road);
        Sandbox.Colliders.RemoveCollider(this);
        Position = position with { Y = 0 };
        Rotation = rotation;
        if (road is not null) ConnectToRoad(road);
        AddNewCollider();
        Locate();

        RouteData.SanityCheckAll($"node relocate pre-recalc {ID}", Sandbox);
        Sandbox.ReCalculateTrafficSignPathfinding();
        RouteData.SanityCheckAll($"node relocate post-recalc {ID}", Sandbox);
    }

    /// <summary>Vehicles that were on their way here, on roads that no longer lead here, look for a new way.</summary>
    public void UpdateVehicleTargets(List<RoadConnection> connections)
    {
        foreach (var connection in connections)
            // One that finds no way leaves the road.
            foreach (var vehicle in connection.Road.Vehicles.ToArray())
                if (vehicle.IsHeadingTo(this)) vehicle.UpdateHeadingTo();
    }

    /// <summary>The things beside the connected roads make room, or come back.</summary>
    public void UpdateConnectedRoads()
    {
        foreach (var connection in RoadConnections) Presenters.Roads.SurroundingsChanged(connection.Road, animate: true);
    }

    public override RoadConnection ConnectToRoad(RoadData road)
    {
        var connection = base.ConnectToRoad(road);
        Presenters.Buildings.LoadingStationChanged(this);
        return connection;
    }

    public override void DisconnectRoad(RoadData road)
    {
        base.DisconnectRoad(road);
        Presenters.Buildings.LoadingStationChanged(this);
    }

    public override void Delete()
    {
        var sandbox = Sandbox;
        sandbox.Colliders.RemoveCollider(this);
        Area?.Facilities.Remove(this);
        sandbox.DataChildFacilityDictionary.Remove(ID);
        sandbox.DataChildFacilityList.Remove(this);
        base.Delete();
        sandbox.ReCalculateTrafficSignPathfinding();
    }

    /// <summary>Tells the event that builds a place where it stands.</summary>
    protected static T PlaceAt<T>(T data, RoadConnection? road, Vector3 position, Quaternion rotation) where T : DataChildFacilityCreationParam
    {
        data.Position = position;
        data.Rotation = rotation.EulerAngles;
        data.RoadConnection = road is null ? null : new(road);
        return data;
    }

    /// <summary>Tells the analytics of what the player has placed.</summary>
    protected static T ReportBuilt<T>(T building, int cost) where T : SandboxDataChildFacility
    {
        Presenters.Analytics.BuildingCreated(building, cost);
        return building;
    }

    /// <summary>Sends the move of a place that moves for coins.</summary>
    protected void SendRelocation(RoadConnection? road, Vector3 position, Quaternion rotation, GoalSystem.HardCoded.Buildables kind)
    {
        Sandbox.SendEvent.FacilityRelocation(this, position, rotation, road, kind);
        Presenters.Analytics.BuildingMoved(this, Price.NewCoinPrice(RelocationCost()));
    }

    /// <param name="next">None at the highest level.</param>
    /// <param name="keep">Stores it as the place's own record, before anybody hears of it.</param>
    protected bool TryRiseTo<TLevel>(TLevel? next, Action<TLevel> keep) where TLevel : Parameters.LevelInfo<TLevel>
    {
        if (next is null) return false;

        keep(next);
        Level = next.Level;
        AnnounceLevel();
        Presenters.Entities.OverlayChanged(this);
        return true;
    }

    protected virtual void AnnounceLevel() => Presenters.Buildings.LevelChanged(this);

    /// <summary>Opens a place that was just built: the roads lead there from now on, and the player sees it.</summary>
    protected void Open()
    {
        if (RoadConnections.Count > 0) Sandbox.ReCalculateTrafficSignPathfinding();
        Presenters.Entities.Created(this, withOverlay: true);
    }

    /// <summary>The cargo that open requests still lack.</summary>
    protected List<Parameters.TransportableInfo> GetWantedTransportables()
    {
        List<Parameters.TransportableInfo> wanted = [];
        foreach (var request in Requests)
            if (request.RemainingCount > 0) wanted.Add(request.TransportableInfo);
        return wanted;
    }

    private TransportableRequest? FindRequest(Parameters.TransportableInfo info)
    {
        foreach (var request in Requests)
            if (request.TransportableInfo == info) return request;
        return null;
    }

    private Parameters.TransportableInfo? FindTransportable(string type)
    {
        if (Parameters.Current.TransportableInfos.TryGetValue(type, out var info)) return info;
        LogError("dropped unknown cargo", type, "from");
        return null;
    }

    private void Advertise(Dictionary<Parameters.TransportableInfo, List<SandboxDataChildFacility>> exports, Parameters.TransportableInfo transportable)
    {
        if (!exports.TryGetValue(transportable, out var facilities)) exports[transportable] = facilities = [];
        if (!facilities.Contains(this)) facilities.Add(this);
    }
}
