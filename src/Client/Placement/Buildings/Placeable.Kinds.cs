/*
 * Sets up the placing of each kind of building, whether new or already owned. The methods for
 * owned buildings choose a kind, a template for the look and a callback that carries out the move,
 * and all end in Relocate, which adds the price and the confirm action. New and moved buildings
 * alike get their preview from CreateHandle, which switches on Kind just as GetProduct does, so a
 * new kind has to be considered in both.
 */
using Client.Placement.Products;
using Client.Views;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Roads;
using Simulation.Shopping;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Client.Placement.Buildings;

// How the placing of each kind of building begins.
public sealed partial class Placeable
{
    private static ObjectParams Looks => ObjectParams.Current;

    /// <summary>A new one, from the shop or the inventory.</summary>
    public static Placeable CreateAnyPlaceableObj(AnyBuildingRewardData building) =>
        new(building, GetProduct(building), CreateHandle(building, building.Template, Parameters.Current.GasStationLevelInfos[0].Range));

    public static Placeable FacilityRelocate(FacilityData facility)
    {
        // Levels count from 1 and the list from 0, so a level 3 facility takes entry 2. An unknown
        // type leaves the look null, and CreateHandle then logs an error and gives no preview.
        var look = Looks.FacilityInfos.Find(info => info.Type == facility.TypeInfo.Type)?.LevelInfos[facility.LevelInfo.Level - 1];
        // The callback drops the rotation, because a facility's move takes only a road and a
        // position.
        var moved = Relocate(
            facility, new() { Kind = Buildables.Facility, CardType = CardType.Facility, OnlyFacility_FacilityInfo = facility.TypeInfo }, look?.Template,
            (road, position, _) => FacilityData.HandleRelocate(road, facility, position));
        (moved.TransportablesInfos, moved.IsPaidInNotes) = ([.. facility.Exports], !facility.GetMovableWithCoins(facility.Level));
        return moved;
    }

    public static Placeable WarehouseRelocate(WarehouseData warehouse)
    {
        var category = warehouse.TypeInfo.Category;
        // The level picks the entry first, then the category picks the template within it; a
        // category without one gives a null look.
        var look = Looks.WarehouseLevelInfos[warehouse.Level - 1].Templates.Find(info => info.Category == category);
        return Relocate(
            warehouse, new() { Kind = Buildables.Warehouse, CardType = CardType.Warehouse, OnlyWarehouse_Category = category }, look?.Template,
            (road, position, rotation) => WarehouseData.HandleRelocate(road, warehouse, position, rotation));
    }

    public static Placeable BusStopRelocate(BusStopData stop) => Relocate(
        stop, new() { Kind = Buildables.BusStop, CardType = CardType.Build }, Looks.BusStopLevelInfos[stop.Level - 1].Template,
        (road, position, rotation) => BusStopData.HandleRelocate(road, stop, position, rotation));

    public static Placeable GasStationRelocate(GasStationData station) => Relocate(
        station, new() { Kind = Buildables.GasStation, CardType = CardType.Build }, Looks.GasStationLevelInfos[station.Level - 1].Template,
        (road, position, rotation) => GasStationData.HandleRelocate(road, station, position, rotation));

    /// <summary>
    /// CardType.Warehouse alone satisfies the type check of AutoBuildRoadPlan, while
    /// CardType.Build, as used for stops and stations, makes that check depend on the product.
    /// </summary>
    public static Placeable AllianceOfficeRelocate(AllianceOfficeData office) => Relocate(
        office, new() { Kind = Buildables.AllianceOffice, CardType = CardType.Warehouse }, Looks.AllianceOfficeLevelInfos[office.Level - 1].Template,
        (road, position, rotation) => AllianceOfficeData.HandleRelocate(road, office, position, rotation));

    /// <summary>From its place on the map, or out of the store.</summary>
    public static Placeable PlaceableRelocate(PlaceableBuildingData decoration)
    {
        var kind = new AnyBuildingRewardData
        {
            Kind = Buildables.Decoration,
            CardType = CardType.Decoration,
            OnlyDecoration_DecorationID = decoration.TypeInfo.Type,
        };
        // Decorations have no look per level, so the template comes from the kind itself, and the
        // road is ignored.
        return Relocate(decoration, kind, kind.Template, (_, position, rotation) => PlaceableBuildingData.HandleRelocate(decoration, position, rotation));
    }

    private static Placeable Relocate(
        SandboxDataChildEntity building, AnyBuildingRewardData kind, Template? look, Action<RoadConnection?, Vector3, Quaternion> move)
    {
        // Must come before GetProduct below, which copies the price into a facility's product.
        kind.Price = building.RelocationCost();
        // Confirming hands back the same entity after moving it, so no second building is made.
        kind.OnConfirmPlace = (road, position, rotation) =>
        {
            move(road, position, rotation);
            return building;
        };

        // A decoration in store, or a stop or station without road connections, counts as not
        // placed and starts with a null position; other kinds always count as placed.
        var isPlaced = building is not (PlaceableBuildingData { IsPlaced: false }
            or BusStopData { RoadConnections.Count: 0 } or GasStationData { RoadConnections.Count: 0 });
        var product = building is PlaceableBuildingData decoration ? new CosmeticBuildProduct(decoration) : GetProduct(kind);
        // The building ignores itself as an obstacle, or its old place would block a short move.
        // Range 0 is harmless for other kinds, since only gas stations read it.
        return new(kind, product, CreateHandle(kind, look, (building as GasStationData)?.LevelInfo.Range ?? 0))
        {
            IsPlaced = isPlaced,
            Position = isPlaced ? building.Position : null,
            OverlayData = building.GetClientScript(),
            IgnoreCollisionWith = { building },
        };
    }

    /// <summary>
    /// Kinds without an arm of their own are treated as decorations and need a decoration ID.
    /// </summary>
    private static BuildProduct GetProduct(AnyBuildingRewardData building) => building.Kind switch
    {
        Buildables.Facility => new FacilityBuildProduct(building.OnlyFacility_FacilityInfo!.Type, unlockLevel: 1, building.Price),
        Buildables.Warehouse => WarehouseBuildProduct.GetBuildProduct(building.OnlyWarehouse_Category)!,
        Buildables.BusStop => new BusStopBuildProduct(),
        Buildables.GasStation => new GasStationBuildProduct(),
        Buildables.AllianceOffice => new AllianceOfficeBuildProduct(),
        _ => new CosmeticBuildProduct(building.OnlyDecoration_DecorationID!, allowPurchase: true, default),
    };

    private static TemplateHandle? CreateHandle(AnyBuildingRewardData building, Template? look, float stationRange)
    {
        if (look?.Load() is not { } template)
        {
            Logger.LogError(GetProduct(building).Name, "has no template object and can't be placed");
            return null;
        }

        // A bus stop makes two pieces from one template, the second turned by 180 degrees; a gas
        // station is one turned piece, and the rest stand unturned.
        return building.Kind switch
        {
            Buildables.BusStop => TemplateHandle.ForBusStop(template),
            Buildables.GasStation => TemplateHandle.ForGasStation(template, stationRange),
            _ => new(new TemplateObject(template, Quaternion.Identity)),
        };
    }
}
