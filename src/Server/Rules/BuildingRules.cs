/*
 * Carries out or checks events about stops, stations, warehouses and decorations. Each public
 * method takes the world and the event's data and returns a bool, the form of the Check in
 * EventRule.Of, where false leaves the event out and an exception refuses it. Where an event names
 * an existing building, that building is looked up before anything is paid or changed. What a
 * building, level or unlock costs is read from the configuration or the building, not from the
 * event. The three upgrades differ only in their lookup and meet in Upgrade.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Server.Rules;

/// <summary>Stops, stations, warehouses and decorations.</summary>
internal static class BuildingRules
{
    /// <summary>
    /// Ends in true or in an exception, for neither requirement hands back a result that is looked
    /// at. BuildWarehouse can therefore call it as a plain statement.
    /// </summary>
    public static bool CheckNew(World world, DataChildEntityCreationParam data)
    {
        Requirements.RequireNew(world, data.ID);
        Map.RequireInside(data.Position);
        return true;
    }

    public static bool BuildWarehouse(World world, WarehouseCreationParam data)
    {
        CheckNew(world, data);
        var warehouse = WarehouseData.Create(world.Sandbox, data);
        // The cost belongs to the level that the new warehouse has, so it can be read only after
        // Create.
        world.Player.PayWithCoins(warehouse.LevelInfo.Cost);
        world.Processor.TrackBuy(Buildables.Warehouse);
        world.Processor.TrackPlace(Buildables.Warehouse);
        return true;
    }

    public static bool RemoveWarehouse(World world, IDParam<int> data)
    {
        var warehouse = world.Sandbox.Warehouses.Require(data.ID);
        // The refund is read and paid out while the warehouse still exists; Delete has to come
        // last.
        world.Player.Coins += warehouse.RefundValue;
        warehouse.Delete();
        return true;
    }

    /// <summary>
    /// Without a next level the pattern fails, and the result is false with nothing paid. Otherwise
    /// next is held before the level rises, so a stop that goes from level 2 to level 3 pays the
    /// cost of level 3.
    /// </summary>
    public static bool UpgradeBusStop(World world, IDParam<int> data) =>
        world.Sandbox.BusStops.Require(data.ID) is { LevelInfo.NextLevel: { } next } stop && Upgrade(world, next.Cost, stop.TryLevelUp, Buildables.BusStop);

    public static bool UpgradeGasStation(World world, IDParam<int> data) =>
        world.Sandbox.GasStations.Require(data.ID) is { LevelInfo.NextLevel: { } next } station && Upgrade(world, next.Cost, station.TryLevelUp, Buildables.GasStation);

    public static bool UpgradeWarehouse(World world, IDParam<int> data) =>
        world.Sandbox.Warehouses.Require(data.ID) is { LevelInfo.NextLevel: { } next } warehouse && Upgrade(world, next.Cost, warehouse.TryLevelUp, Buildables.Warehouse);

    /// <summary>
    /// The level in the event only picks the entry that holds the price. Nothing but the payment
    /// happens here, and the result of world.Pay is passed on as it is.
    /// </summary>
    public static bool UnlockBusStopCount(World world, LevelParam data) => world.Pay(Parameters.Current.BusStopUnlockLimitLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);
    public static bool UnlockBusStopLevel(World world, LevelParam data) => world.Pay(Parameters.Current.BusStopLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);
    public static bool UnlockGasStationCount(World world, LevelParam data) => world.Pay(Parameters.Current.GasStationUnlockLimitLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);
    public static bool UnlockGasStationLevel(World world, LevelParam data) => world.Pay(Parameters.Current.GasStationLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);

    /// <summary>
    /// Limits are kept for each warehouse category, and the price lies one step deeper than for
    /// stops and stations, in BuildingLimitLevelInfo.
    /// </summary>
    public static bool UnlockWarehouseCount(World world, TypeLevelAndWarehouseCategoryParam data) =>
        world.Pay(Parameters.Current.WarehouseInfos[data.Category].UnlockLimitLevelInfos.RequireLevel(data.Level).BuildingLimitLevelInfo.UnlockHardCurrencyCost);

    public static bool UnlockWarehouseLevel(World world, LevelAndWarehouseCategoryParam data) =>
        world.Pay(Parameters.Current.WarehouseInfos[data.Category].LevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);

    public static bool Refuel(World world, IDAmountParam data)
    {
        // Comes first because the same amount goes to the station and is taken from the player:
        // with 30, the station is given 30 and the player pays 30 in fuel.
        Requirements.RequireGain(data.Amount);
        world.Sandbox.GasStations.Require(data.ID).AddFuel(data.Amount);
        world.Player.PayWithFuel(data.Amount);
        return true;
    }

    public static bool ClearWarehouse(World world, IDTypeParam data)
    {
        world.Processor.WarehouseClear(world.Sandbox.Warehouses.Require(data.ID), Parameters.Current.TransportableInfos[data.Type]);
        return true;
    }

    /// <summary>Every building that stands at a road.</summary>
    public static bool Move(World world, DataChildFacilityCreationParam data)
    {
        Map.RequireInside(data.Position);
        var building = world.Sandbox.DataChildFacilityDictionary.Require(data.ID);
        // A building may stand without a road, and then null goes to Relocate. A road that is
        // named has to be found before the building moves.
        var road = data.RoadConnection is { } connection ? world.Sandbox.Roads.Require(connection.Road) : null;
        // The move may change what it costs.
        var price = building is FacilityData facility ? facility.RelocationPrice : Price.NewCoinPrice(building.RelocationCost());
        building.Relocate(data.Position, Quaternion.Euler(data.Rotation), road);
        // A facility brings its own Price, while the relocation cost of any other building is
        // wrapped as a price in coins, so this one call can take either.
        world.Player.PayPrice(price);
        world.Processor.TrackMove(data.Buildable);
        return true;
    }

    public static bool BuyDecoration(World world, PlaceableBuildingCreationParam data) => world.Pay(Parameters.Current.PlaceableBuildingInfos[data.Type].Cost);

    public static bool MoveDecoration(World world, PlaceableBuildingCreationParam data)
    {
        // The position is checked before the processor gets the data. Unlike Move, this takes no
        // payment.
        Map.RequireInside(data.Position);
        world.Processor.PlaceableBuildingRelocation(data);
        return true;
    }

    public static bool StashDecoration(World world, IDParam<int> data)
    {
        world.Sandbox.PlaceableBuildingList.Require(data.ID).Stash();
        return true;
    }

    /// <summary>
    /// Takes the level-up as a delegate that is bound to the building already found, so that one
    /// method serves all three kinds. It returns true in any case; an upgrade method gives false
    /// only when there is no next level.
    /// </summary>
    private static bool Upgrade(World world, int coins, Func<bool> levelUp, GoalSystem.HardCoded.Buildables kind)
    {
        world.Player.PayWithCoins(coins);
        levelUp();
        world.Processor.TrackUpgrade(kind);
        return true;
    }
}
