using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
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
        LevelInfo = Parameters.Current.AllianceOfficeLevelInfos[Level - 1];
        sandbox.AllianceOffice = this;
    }

    public Parameters.AllianceOfficeLevelInfo LevelInfo { get; private set; }
    public bool IsRelocating { get; private set; }

    public override string TypeName => "AllianceOffice";
    public override string CommonType => TypeName;

    public static AllianceOfficeData Create(SandboxData sandbox, Serialized data)
    {
        var office = new AllianceOfficeData(sandbox, data);
        office.Collider = office.ColliderGetNew();
        sandbox.Colliders.AddCollider(office, office.ColliderGetLayer());
        office.AdvertiseExports();
        office.RemoveSurroundings();
        return office;
    }

    public static AllianceOfficeData Create(SandboxData sandbox, DataChildFacilityCreationParam data) => throw new NotSupportedException("There are no alliances yet");

    /// <summary>The player has chosen where it stands.</summary>
    public static AllianceOfficeData? HandlePlace(RoadConnection? roadConnection, int cost, Vector3 position, Quaternion rotation)
    {
        var office = SandboxData.Client!.SendEvent.AllianceOfficeCreation(PlaceAt(new DataChildFacilityCreationParam(), roadConnection, position, rotation));
        Presenters.Analytics.BuildingCreated(office, cost);
        return office;
    }

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, AllianceOfficeData office, Vector3 position, Quaternion rotation)
    {
        office.Sandbox.SendEvent.FacilityRelocation(office, position, rotation, roadConnection, Goals.GoalSystem.HardCoded.Buildables.AllianceOffice);
        Presenters.Analytics.BuildingMoved(office, Price.NewCoinPrice(office.RelocationCost()));
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Facilities;
    public override ICollider ColliderGetNew() => new Sphere(ColliderSize, this);
    public override float GetColliderSize() => ColliderSize;
    public override bool HasLoadingStation() => true;
    public override int RelocationCost() => LevelInfo.MoveCost;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => 666;
    public override void Stash() => throw new NotSupportedException("The office can't be stored");
    public override void Delete() => throw new NotSupportedException("Alliance office deletion is not supported");

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestAllianceProject;
        return true;
    }
}
