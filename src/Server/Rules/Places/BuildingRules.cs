/*
 * Handles requests to build, upgrade, move, unlock and remove buildings and decorations in a
 * player's world. A method looks up what the request names by its ID, runs the checks, and only
 * then changes the world and settles the price, so a failed lookup leaves things as they were.
 * Prices come from the server's own data or configuration, not from the request. CheckNew is the
 * shared gate for whatever gets a place on the map, and FacilityRules starts with it too. The
 * three upgrades run through one private Upgrade, and the unlocks through world.Buy.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Server.Rules.Places;

/// <summary>Stops, stations, warehouses and decorations.</summary>
internal static class BuildingRules
{
    /// <summary>
    /// Never returns false: a bad ID or position has to end in an exception from Requirements.
    /// BuildWarehouse can therefore ignore the result, while CheckNewDecoration passes it on.
    /// </summary>
    public static bool CheckNew(World world, DataChildEntityCreationParam data)
    {
        Requirements.RequireNew(world, data.ID);
        Requirements.RequireOnMap(world, data.Position);
        // Pairs the new ID with the packet queue's current input pointer. It comes after both
        // checks, so Built never names a building that they turned down.
        world.Built = (world.Sandbox.PacketQueuePointerIn, data.ID);
        return true;
    }

    public static void BuildWarehouse(World world, WarehouseCreationParam data)
    {
        CheckNew(world, data);
        var warehouse = WarehouseData.Create(world.Sandbox, data);
        // The cost is read from the warehouse just created, so Create has to come first.
        world.Player.PayWithCoins(warehouse.LevelInfo.Cost);
        world.Processor.TrackBuy(Buildables.Warehouse);
        world.Processor.TrackPlace(Buildables.Warehouse);
    }

    public static void RemoveWarehouse(World world, IDParam<int> data)
    {
        var warehouse = world.Sandbox.Warehouses.Require(data.ID);
        // The refund is read while the warehouse still stands, before Delete takes it out of the
        // world.
        world.Player.Coins += warehouse.RefundValue;
        warehouse.Delete();
    }

    public static void UpgradeBusStop(World world, IDParam<int> data)
    {
        var stop = world.Sandbox.BusStops.Require(data.ID);
        // The cost is an argument, so it is read before TryLevelUp runs inside Upgrade. At level 2
        // that is the cost of level 3; read afterwards, NextLevel would already be level 4. The
        // other two upgrades rely on the same order.
        Upgrade(world, stop.LevelInfo.NextLevel?.Cost, stop.TryLevelUp, Buildables.BusStop);
    }

    public static void UpgradeGasStation(World world, IDParam<int> data)
    {
        var station = world.Sandbox.GasStations.Require(data.ID);
        Upgrade(world, station.LevelInfo.NextLevel?.Cost, station.TryLevelUp, Buildables.GasStation);
    }

    public static void UpgradeWarehouse(World world, IDParam<int> data)
    {
        var warehouse = world.Sandbox.Warehouses.Require(data.ID);
        Upgrade(world, warehouse.LevelInfo.NextLevel?.Cost, warehouse.TryLevelUp, Buildables.Warehouse);
    }

    /// <summary>
    /// The second argument tells Buy whether the player has this level or a higher one already:
    /// with limit level 3 unlocked, a request for 2 or 3 counts as owned, and one for 4 doesn't.
    /// The unlocks below follow the same pattern.
    /// </summary>
    public static bool UnlockBusStopCount(World world, LevelParam data) =>
        world.Buy(Parameters.Current.BusStopUnlockLimitLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost,
            world.Player.UnlockedBusStopBuildingLimitLevel >= data.Level);

    public static bool UnlockBusStopLevel(World world, LevelParam data) =>
        world.Buy(Parameters.Current.BusStopLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost, world.Player.UnlockedBusStopLevel >= data.Level);

    public static bool UnlockGasStationCount(World world, LevelParam data) =>
        world.Buy(Parameters.Current.GasStationUnlockLimitLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost,
            world.Player.UnlockedGasStationBuildingLimitLevel >= data.Level);

    public static bool UnlockGasStationLevel(World world, LevelParam data) =>
        world.Buy(Parameters.Current.GasStationLevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost, world.Player.UnlockedGasStationLevel >= data.Level);

    /// <summary>
    /// Limits are kept for each warehouse category. One without an entry counts as level 0, so its
    /// level 1 is still to be bought.
    /// </summary>
    public static bool UnlockWarehouseCount(World world, TypeLevelAndWarehouseCategoryParam data) => world.Buy(
        Parameters.Current.WarehouseInfos[data.Category].UnlockLimitLevelInfos.RequireLevel(data.Level).BuildingLimitLevelInfo.UnlockHardCurrencyCost,
        world.Player.UnlockedWarehouseBuildingLimitLevels.GetValueOrDefault(data.Category) >= data.Level);

    public static bool UnlockWarehouseLevel(World world, LevelAndWarehouseCategoryParam data) => world.Buy(
        Parameters.Current.WarehouseInfos[data.Category].LevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost,
        world.Player.UnlockedWarehouseLevels.GetValueOrDefault(data.Category) >= data.Level);

    /// <summary>
    /// The key is made from the packet type together with the request's data, and RequireRoom
    /// judges it against TagProductsNotification.
    /// </summary>
    public static bool CheckCard(World world, CheckBuildingParam data) =>
        Requirements.RequireRoom(world.Sandbox.TagProductsNotification, SandboxEventProcessor.GetCheckKey(SimulatonDataPacketTypes.WarehouseChecked, data));

    public static void Refuel(World world, IDAmountParam data)
    {
        // One number is both added to the station and taken from the player, so it is checked
        // before either changes. A negative one would move fuel the other way.
        Requirements.RequireGain(data.Amount);
        world.Sandbox.GasStations.Require(data.ID).AddFuel(data.Amount);
        world.Player.PayWithFuel(data.Amount);
    }

    public static void ClearWarehouse(World world, IDTypeParam data)
    {
        world.Processor.WarehouseClear(world.Sandbox.Warehouses.Require(data.ID), Parameters.Current.TransportableInfos[data.Type]);
    }

    /// <summary>Every building that stands at a road.</summary>
    public static void Move(World world, DataChildFacilityCreationParam data)
    {
        Requirements.RequireOnMap(world, data.Position);
        var building = world.Sandbox.DataChildFacilityDictionary.Require(data.ID);
        // A request without a road connection gives null, and the building is then relocated
        // without a road. A road that is named has to be found before anything moves.
        var road = data.RoadConnection is { } connection ? world.Sandbox.Roads.Require(connection.Road) : null;
        // The move may change what it costs.
        var price = building is FacilityData facility ? facility.RelocationPrice : Price.NewCoinPrice(building.RelocationCost());
        building.Relocate(data.Position, Quaternion.Euler(data.Rotation), road);
        world.Player.PayPrice(price);
        world.Processor.TrackMove(data.Buildable);
    }

    /// <summary>A bought decoration goes into the store first.</summary>
    public static bool BuyDecoration(World world, PlaceableBuildingCreationParam data)
    {
        // No position is checked and no building is created here: the ID is checked, the notes are
        // paid, and the rest is left to the caller.
        Requirements.RequireNew(world, data.ID);
        world.Player.PayWithNotes(Parameters.Current.PlaceableBuildingInfos[data.Type].Cost);
        return true;
    }

    /// <summary>A reward goes into the store, and has no place yet.</summary>
    public static bool CheckNewDecoration(World world, PlaceableBuildingCreationParam data)
    {
        // Only a reward at the default position skips the map check, and world.Built stays
        // untouched for it. A reward that comes with a place, or anything that isn't a reward,
        // goes through the full CheckNew.
        if (!data.IsReward || data.Position != default) return CheckNew(world, data);
        Requirements.RequireNew(world, data.ID);
        return true;
    }

    /// <summary>
    /// Checks only the new position; finding the decoration is left to the processor, and nothing
    /// is charged in this method.
    /// </summary>
    public static void MoveDecoration(World world, PlaceableBuildingCreationParam data)
    {
        Requirements.RequireOnMap(world, data.Position);
        world.Processor.PlaceableBuildingRelocation(data);
    }

    public static void StashDecoration(World world, IDParam<int> data) => world.Sandbox.PlaceableBuildingList.Require(data.ID).Stash();

    /// <summary>
    /// Takes the level-up as a delegate, so that stops, stations and warehouses share one order:
    /// try, pay, track.
    /// </summary>
    private static void Upgrade(World world, int? coins, Func<bool> tryLevelUp, Buildables kind)
    {
        // When the level-up fails, nothing is paid or tracked, and the caller isn't told.
        if (!tryLevelUp()) return;
        // The cost is null when there was no next level to read it from, and then counts as 0.
        world.Player.PayWithCoins(coins ?? 0);
        world.Processor.TrackUpgrade(kind);
    }
}
