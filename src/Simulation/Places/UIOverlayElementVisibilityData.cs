using Simulation.Configuration;
using static Simulation.Places.UIOverlayElementVisibilityData.ElementSourceType;

namespace Simulation.Places;

/// <summary>The thing that is selected on the map; everything else there shows what it can give to it or take from it.</summary>
public class UIOverlayElementVisibilityData
{
    /// <summary>Between which kinds of things a route can run. From one warehouse to another it needs an empty slot.</summary>
    private static readonly (ElementSourceType From, ElementSourceType To)[] Mapping =
    [
        (Export, Recipe), (Export, Stored), (Export, StoredEmpty), (Export, Request), (Export, RequestFacility),
        (Export, RequestEntityContainer), (Export, RequestShip), (Export, AllianceOffice),
        (Stored, Recipe), (Stored, StoredEmpty), (Stored, Request), (Stored, RequestFacility),
        (Stored, RequestEntityContainer), (Stored, RequestShip), (Stored, AllianceOffice),
    ];

    public Parameters.TransportableInfo[]? SelectedTransportables;
    public ElementSourceType Type;

    public enum ElementSourceType
    {
        Undefined,
        Export,
        Request,
        Recipe,
        Facility,
        ReturnExperience,
        GasStation,
        BusStop,
        Route,
        City,
        Road,
        Warehouse,
        Stored,
        StoredEmpty,
        RequestFacility,
        FacilityUpgrading,
        BuildingPlacement,
        WarehousePlacement,
        PlaceableBuilding,
        FacilityPlacement,
        Ship,
        Seaport,
        EntityContainer,
        RequestEntityContainer,
        RequestShip,
        AllianceOffice,
    }

    public static bool FromTo(ElementSourceType from, ElementSourceType to) => Mapping.Contains((from, to));
    public static bool ToFrom(ElementSourceType to, ElementSourceType from) => FromTo(from, to);
}
