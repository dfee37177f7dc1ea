using Simulation.Configuration;

namespace Simulation.Places;

/// <summary>What is selected on the map; everything else there shows what it can give to it or take from it.</summary>
public partial class UIOverlayElementVisibilityData
{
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
}
