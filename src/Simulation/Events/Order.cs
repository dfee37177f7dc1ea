namespace Simulation.Events;

/// <summary>Purchases that the player pays for and then waits for, because only the server can grant them.</summary>
public enum Order
{
    RoadLevel,
    RoadBooster,

    /// <summary>One or more types or levels of vehicles.</summary>
    VehicleLevel,

    BusStopLevel,
    GasStationLevel,
    WarehouseLevel,

    /// <summary>Room for one more building of a kind.</summary>
    BuildingLimit,

    Decoration,

    /// <summary>The end of the work on a factory.</summary>
    FacilityWork,

    /// <summary>New requests for the empty slots of a town.</summary>
    CityRequests,

    Coins,
    Fuel,

    /// <summary>One or more types or levels of ships.</summary>
    ShipLevel,

    SeaportLevel,
    CompanyInfo,

    /// <summary>An item of the shop; the card is the kind of cards that wait.</summary>
    Pack,

    /// <summary>Whether a booster renews; the card is its ID.</summary>
    Renewal,
}
