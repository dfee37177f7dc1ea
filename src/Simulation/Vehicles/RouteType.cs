namespace Simulation.Vehicles;

/// <summary>The purpose of a route, as its destination tells.</summary>
public enum RouteType
{
    None,
    RequestCity,
    RequestFacility,
    Storage,

    /// <summary>Goods for a factory that goes on with them.</summary>
    Supply,

    RequestShip,
    RequestEntityContainer,
    RequestAllianceProject,
}
