using Simulation.Configuration;

namespace Simulation.Alliances.Perks;

/// <summary>The perks of one alliance.</summary>
public sealed partial class AlliancePerksData
{
    public AlliancePerk<AlliancePerkBusStopLevelInfo> BusStop { get; } = new(AlliancePerkBusStopInfo.TypeID, Parameters.Current.AlliancePerks.BusStop.LevelInfos);
    public AlliancePerk<AlliancePerkFacilityLevelInfo> Facility { get; } = new(AlliancePerkFacilityInfo.TypeID, Parameters.Current.AlliancePerks.Facility.LevelInfos);
    public AlliancePerk<AlliancePerkGasStationLevelInfo> GasStation { get; } = new(AlliancePerkGasStationInfo.TypeID, Parameters.Current.AlliancePerks.GasStation.LevelInfos);
    public AlliancePerk<AlliancePerkRoadLevelInfo> Road { get; } = new(AlliancePerkRoadInfo.TypeID, Parameters.Current.AlliancePerks.Road.LevelInfos);
    public AlliancePerk<AlliancePerkTruckLevelInfo> Truck { get; } = new(AlliancePerkTruckInfo.TypeID, Parameters.Current.AlliancePerks.Truck.LevelInfos);
    public AlliancePerk<AlliancePerkWarehouseLevelInfo> Warehouse { get; } = new(AlliancePerkWarehouseInfo.TypeID, Parameters.Current.AlliancePerks.Warehouse.LevelInfos);
}
