using Simulation.Places;

namespace Client.Placement.Buildings;

/// <summary>Shell: a building that the player is putting somewhere.</summary>
public sealed class Placeable
{
    public static Placeable AllianceOfficeRelocate(AllianceOfficeData office) => new();
    public static Placeable BusStopRelocate(BusStopData stop) => new();
    public static Placeable FacilityRelocate(FacilityData facility) => new();
    public static Placeable GasStationRelocate(GasStationData station) => new();
    public static Placeable PlaceableRelocate(PlaceableBuildingData decoration) => new();
    public static Placeable WarehouseRelocate(WarehouseData warehouse) => new();
    public static void ShowGasStationRanges(bool show, GasStationData? placed) { }
}
