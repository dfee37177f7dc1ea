using Simulation.Configuration;

namespace Simulation.Places;

/// <summary>What is selected on the map; everything else there shows what it can give to it or take from it.</summary>
public partial class UIOverlayElementVisibilityData
{
    private static readonly ElementSourceType[] Sources = [ElementSourceType.Export, ElementSourceType.Stored];

    private static readonly ElementSourceType[] Targets =
    [
        ElementSourceType.Recipe, ElementSourceType.StoredEmpty, ElementSourceType.Request, ElementSourceType.RequestFacility,
        ElementSourceType.RequestEntityContainer, ElementSourceType.RequestShip, ElementSourceType.AllianceOffice,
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

    /// <summary>Whether a route can lead from one kind of thing to another. Between two warehouses it needs an empty slot.</summary>
    public static bool FromTo(ElementSourceType from, ElementSourceType to) =>
        Sources.Contains(from) && Targets.Contains(to) || (from, to) == (ElementSourceType.Export, ElementSourceType.Stored);

    public static bool ToFrom(ElementSourceType to, ElementSourceType from) => FromTo(from, to);
}
