/*
 * Holds what one league can earn and buy in an event, with a separate list for each kind of
 * objective. EventData goes through the list that fits a deed and adds the points of each
 * objective that matches. It also keeps a flag for each target and a count for each shop item by
 * position, so the order of Targets and Shop matters to saved records. IsObjective tells whether a
 * delivery would score, without adding points.
 */
using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.LiveEvents;

/// <summary>The targets, the shop and the rewards of an event for the players of one league.</summary>
public class EventLeagueInfo
{
    /// <summary>
    /// From 1. It is what gets saved, and loading takes element ID - 1 of the event's leagues, so
    /// it must agree with the position there.
    /// </summary>
    public int ID;
    public List<EventObjectiveTransportInfo> ObjectivesTransport = [];
    public List<EventObjectiveRequestCompleteInfo> ObjectivesRequestComplete = [];
    public List<EventObjectiveCityUpgradeInfo> ObjectivesCityUpgrade = [];
    public List<EventObjectiveFacilityUpgradeInfo> ObjectivesFacilityUpgrade = [];
    public List<EventObjectiveRoadUpgradeInfo> ObjectivesRoadUpgrade = [];
    public List<EventObjectiveVehicleUpgradeInfo> ObjectivesVehicleUpgrade = [];

    /// <summary>From the fewest points up.</summary>
    public List<EventTargetInfo> Targets = [];

    /// <summary>
    /// Purchases are counted by index, so reordering the items would give their counts to others.
    /// </summary>
    public List<EventShopPurchase> Shop = [];

    /// <summary>
    /// Joined anew from the six lists at each call, so JSON needs only the lists.
    /// </summary>
    [JsonIgnore]
    public IEnumerable<EventObjectiveBaseInfo> Objectives =>
    [
        .. ObjectivesTransport, .. ObjectivesRequestComplete, .. ObjectivesCityUpgrade,
        .. ObjectivesFacilityUpgrade, .. ObjectivesRoadUpgrade, .. ObjectivesVehicleUpgrade,
    ];

    /// <summary>Whether cargo earns points at a destination.</summary>
    public bool IsObjective(SandboxDataChildEntity? target, Parameters.TransportableInfo transportable) => IsObjective(target switch
    {
        CityData => EventObjectiveTransportInfo.TargetType.City,
        FacilityData => EventObjectiveTransportInfo.TargetType.Facility,
        WarehouseData => EventObjectiveTransportInfo.TargetType.Warehouse,
        _ => EventObjectiveTransportInfo.TargetType.Any,
    }, transportable);

    /// <summary>
    /// An objective of type Any accepts each destination. The reverse doesn't hold: a destination
    /// of Any, as given for null or another kind of entity, matches only objectives of type Any.
    /// </summary>
    public bool IsObjective(EventObjectiveTransportInfo.TargetType targetType, Parameters.TransportableInfo transportable) =>
        ObjectivesTransport.Exists(objective => objective.Counts(targetType, transportable.Type));
}
