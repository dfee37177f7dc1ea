using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Roads;
using Simulation.Vehicles;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Events;

/// <summary>What the player builds and moves.</summary>
public partial class SandboxEventSender
{
    // On the server, where the player builds nothing, there is nothing to answer with.
    public BusStopData? BusStopCreation(DataChildFacilityCreationParam param) => TakeNewID(param) ? BusStopData.Create(Sandbox, param) : null;
    public GasStationData? GasStationCreation(DataChildFacilityCreationParam param) => TakeNewID(param) ? GasStationData.Create(Sandbox, param) : null;
    public WarehouseData? WarehouseCreation(WarehouseCreationParam param) => TakeNewID(param) ? WarehouseData.Create(Sandbox, param) : null;
    public FacilityData? FacilityCreation(FactoryCreationParam param) => TakeNewID(param) ? FacilityData.Create(Sandbox, param) : null;

    public PlaceableBuildingData? PlaceableBuildingCreate(string type, Vector3 position, Quaternion rotation) =>
        PlaceableBuildingData.Create(Sandbox, new PlaceableBuildingCreationParam { ID = Sandbox.AllocateUniqueNodeID(), Type = type, Position = position, Rotation = rotation.EulerAngles });

    public void PlaceableBuildingRelocation(PlaceableBuildingData building, Vector3 position, Quaternion rotation) => building.Relocate(position, rotation, null);

    public void FacilityRelocation(SandboxDataChildFacility facility, Vector3 position, Quaternion rotation, RoadConnection? roadConnection, Buildables buildable) =>
        facility.Relocate(position, rotation, roadConnection?.Road);

    /// <summary>The player has paid for the next level; the work begins.</summary>
    public void FacilityUpgradeInvestment(FacilityData facility, int cost)
    {
        var end = Timekeeper.CurrentPhysicsStamp + facility.TypeInfo.GetUpgradeTimeInfo(facility.Level + 1).TimeToUpgrade;
        _processor.FacilityUpgradeStart(facility);
        _processor.FacilityUpgradeInvestment(facility, cost);
        facility.UpgradeStatus.UpgradeTimestamp = end;
    }

    public void VehicleRouteDelete(RouteData route) => route.Delete();

    private bool TakeNewID(DataChildCreationParam param)
    {
        if (IsClient) param.ID = Sandbox.AllocateUniqueNodeID();
        return IsClient;
    }
}
