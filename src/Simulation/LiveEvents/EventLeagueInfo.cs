using Newtonsoft.Json;

namespace Simulation.LiveEvents;

/// <summary>What an event holds for the players of one league.</summary>
public class EventLeagueInfo
{
    public int ID;
    public List<EventObjectiveTransportInfo> ObjectivesTransport = [];
    public List<EventObjectiveRequestCompleteInfo> ObjectivesRequestComplete = [];
    public List<EventObjectiveCityUpgradeInfo> ObjectivesCityUpgrade = [];
    public List<EventObjectiveFacilityUpgradeInfo> ObjectivesFacilityUpgrade = [];
    public List<EventObjectiveRoadUpgradeInfo> ObjectivesRoadUpgrade = [];
    public List<EventObjectiveVehicleUpgradeInfo> ObjectivesVehicleUpgrade = [];

    /// <summary>From the fewest points up.</summary>
    public List<EventTargetInfo> Targets = [];

    public List<EventShopPurchase> Shop = [];

    [JsonIgnore]
    public IEnumerable<EventObjectiveBaseInfo> Objectives =>
    [
        .. ObjectivesTransport, .. ObjectivesRequestComplete, .. ObjectivesCityUpgrade,
        .. ObjectivesFacilityUpgrade, .. ObjectivesRoadUpgrade, .. ObjectivesVehicleUpgrade,
    ];
}
