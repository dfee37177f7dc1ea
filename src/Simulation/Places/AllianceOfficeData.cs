/*
 * Builds, moves and levels up the alliance office. HandlePlace and HandleRelocate pass the
 * player's choice on through the sandbox's events or SendRelocation. Both Create overloads end in
 * the private constructor, which registers the office with the sandbox: the one for serialized
 * data does the common set-up, and the one for creation parameters adds opening and the road
 * connections. Relocate deletes the office's routes before the base class moves it, and then
 * brings vehicle targets, presenters and roads in line with the new spot.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>Where deliveries for tasks of the alliance go. There is at most one.</summary>
public sealed partial class AllianceOfficeData : SandboxDataChildFacility
{
    public const float ColliderSize = 10;

    private AllianceOfficeData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        // Levels count from 1 and the index from 0, so level 1 reads entry 0.
        LevelInfo = Parameters.Current.AllianceOfficeLevelInfos[Level - 1];
        // The sandbox has a single reference and not a list, so building another office would
        // overwrite it.
        sandbox.AllianceOffice = this;
    }

    public Parameters.AllianceOfficeLevelInfo LevelInfo { get; private set; }
    public bool IsRelocating { get; private set; }

    public override string TypeName => "AllianceOffice";
    public override string CommonType => TypeName;

    public static AllianceOfficeData Create(SandboxData sandbox, Serialized data)
    {
        var office = new AllianceOfficeData(sandbox, data);
        office.AddNewCollider();
        office.AdvertiseExports();
        office.RemoveSurroundings();
        return office;
    }

    public static AllianceOfficeData Create(SandboxData sandbox, DataChildFacilityCreationParam data)
    {
        var office = Create(sandbox, new Serialized(data));
        office.Open();
        office.UpdateConnectedRoads();
        if (sandbox.IsClient) Presenters.Alliances.OfficeBuilt();
        return office;
    }

    /// <summary>The player has chosen where it stands, and has paid.</summary>
    public static AllianceOfficeData HandlePlace(RoadConnection? roadConnection, int cost, Vector3 position, Quaternion rotation)
    {
        // The call hands back the finished office, which the reports below need. The cost is only
        // reported here, not charged.
        var office = SandboxData.Client!.SendEvent.AllianceOfficeCreation(PlaceAt(new DataChildFacilityCreationParam(), roadConnection,
            position, rotation));
        Presenters.Analytics.BuildingCreated(office, cost);
        Presenters.Alliances.OfficePlaced();
        return office;
    }

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, AllianceOfficeData office, Vector3 position, Quaternion rotation) =>
        office.SendRelocation(roadConnection, position, rotation, GoalSystem.HardCoded.Buildables.AllianceOffice);

    /// <summary>
    /// LevelInfo changes through the callback, which receives the level that was reached.
    /// </summary>
    public bool TryLevelUp() => TryRiseTo(LevelInfo.NextLevel, next => LevelInfo = next);

    public override void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // Raised before the first route is deleted and lowered after the last step, so whatever
        // runs in between can tell that a move is under way.
        IsRelocating = true;
        // A copy, for UpdateVehicleTargets needs the connections from before the move, whatever
        // the base class does to the live collection.
        List<RoadConnection> oldConnections = [.. RoadConnections];
        // FindAll returns a list of its own, so a route may leave Sandbox.Routes while this loop
        // runs.
        foreach (var route in Sandbox.Routes.FindAll(route => route.Source == this || route.Destination == this))
        {
            LogNoTrace("Deleting", route, "IsRelocating", IsRelocating);
            route.Delete();
        }
        base.Relocate(position, rotation, road);
        UpdateVehicleTargets(oldConnections);
        Presenters.Buildings.Moved(this);
        Presenters.Entities.OverlaysMoved();
        Presenters.Entities.OverlayChanged(this);
        UpdateConnectedRoads();
        RemoveSurroundings();
        IsRelocating = false;
    }

    public override void OnSnapReceived(Vector3 from)
    {
        base.OnSnapReceived(from);
        Presenters.Buildings.RoadEndSnapped(this, from);
    }

    public override string GetLocalizedName() => Texts.Translate("Alliance/ALLIANCE_OFFICE");
    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Facilities;
    public override ICollider ColliderGetNew() => new Sphere(ColliderSize, this);
    public override float GetColliderSize() => ColliderSize;
    public override bool HasLoadingStation() => true;
    public override int RelocationCost() => LevelInfo.MoveCost;
    /// <summary>
    /// One fixed figure for whatever cargo and level; it does not come from LevelInfo.
    /// </summary>
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => 666;
    public override void Stash() => throw new NotSupportedException("The office can't be stored");
    public override void Delete() => throw new NotSupportedException("Alliance office deletion is not supported");

    /// <summary>
    /// Accepts deliveries whatever the state of its requests; the route type marks them as meant
    /// for an alliance project.
    /// </summary>
    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestAllianceProject;
        return true;
    }
}
