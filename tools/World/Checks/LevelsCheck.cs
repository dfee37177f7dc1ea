/*
 * Checks what changes from level to level: player levels, ports, towns, warehouses, facility
 * upgrades and roads, and then single settings. Run holds the short rules itself and leaves the
 * longer ones to CheckPlayerLevels, CheckHarbour and CheckSettings. Several rules read the last
 * entry of a list as its highest level, so the order of the rows matters. LevelsWithNews gathers
 * unlock levels from all over the configuration, so a new kind of thing to unlock has to be added
 * there to count.
 */
using Simulation.Configuration;
using World.Tables;

namespace World.Checks;

/// <summary>Levels rise, bring news, and keep to the limits that the game's rules set.</summary>
public static class LevelsCheck
{
    /// <summary>
    /// Two levels in a row may pass without news; the third is reported.
    /// </summary>
    private const int LongestTimeWithoutNews = 2;

    public static void Run(GameData data, WorldTables tables, Finding finding)
    {
        var configuration = data.Configuration;
        CheckPlayerLevels(configuration, tables, finding);
        CheckHarbour(configuration, finding);

        foreach (var level in configuration.CityLevelInfos)
            finding.Want(level.ConcurrentRequests is >= 1 and <= 3, level, "ConcurrentRequests", "must be 1 to 3: a town has no fourth slot");
        foreach (var level in configuration.WarehouseInfos.Values.SelectMany(warehouse => warehouse.LevelInfos))
            finding.Want(level.ConcurrentTransportables is >= 1 and <= 5, level, "ConcurrentTransportables", "must be 1 to 5: a warehouse has no sixth shelf");
        foreach (var levels in configuration.FacilityUpgradeLevelInfos.Values)
        {
            // An empty list has no row to point at, so the finding names the file, and the test
            // after it keeps levels[0] from failing.
            finding.Want(levels.Count > 0, "facility_upgrades.csv", "both Factory and FarmOrMine need their levels");
            if (levels.Count > 0)
                finding.Want(levels[0].LoadingSpeedMultiplier == 1,
                    levels[0], "LoadingSpeedMultiplier", "must be 1 at level 1, where the game counts it but once");
        }
        // Widths need not rise step by step, but CheckSettings takes the last level for the widest
        // road when it judges SnapRadiusJunction.
        foreach (var level in configuration.RoadLevelInfos)
            finding.Want(level.HalfRoadWidth <= configuration.RoadLevelInfos[^1].HalfRoadWidth, level, "lanes", "the last level must be the widest");
        CheckSettings(configuration, tables, finding);
    }

    private static void CheckPlayerLevels(Parameters configuration, WorldTables tables, Finding finding)
    {
        var levels = configuration.PlayerLevelInfos;
        // Equal experience is allowed; only a drop is reported.
        for (var i = 1; i < levels.Count; i++)
            finding.Want(levels[i].Experience >= levels[i - 1].Experience, levels[i], "Experience", "is less than at the level before");
        // The count is a running total, so the last level stands for all before it.
        finding.Want(levels[^1].DriverCount <= configuration.MaxAllowedDrivers,
            levels[^1], "DriverCount", $"adds up to {levels[^1].DriverCount} drivers, more than MaxAllowedDrivers");

        var news = LevelsWithNews(configuration, tables);
        var quiet = 0;
        foreach (var level in levels.Skip(1))
        {
            // Counts the levels since the last news. With news at 3 and 7 only, level 2 gives 1,
            // level 3 gives 0, levels 4 to 6 give 1, 2 and 3, and level 6 is reported. Each
            // further quiet level would be reported as well.
            quiet = news.Contains(level.Level) ? 0 : quiet + 1;
            finding.Want(quiet <= LongestTimeWithoutNews, level, "Level", $"nothing new for {quiet} levels");
        }
    }

    /// <summary>
    /// Farms and mines are left out because they open with their area, which is counted already.
    /// Vehicles and ships count by their first level, so upgrades are no news, while every road
    /// level is. A features row counts only if it has a What.
    /// </summary>
    private static HashSet<int> LevelsWithNews(Parameters configuration, WorldTables tables) =>
    [
        .. configuration.Areas.Select(area => area.PlayerLevelRequirement),
        .. configuration.FacilityInfos.Values.Where(facility => facility.Category == Parameters.FacilityCategory.Factory).Select(facility => facility.UnlockLevel),
        .. configuration.VehicleInfos.Values.Where(vehicle => !vehicle.ExcludeFromShop).Select(vehicle => vehicle.LevelInfos[0].UnlockPlayerLevel),
        .. configuration.ShipInfos.Values.Select(ship => ship.LevelInfos[0].UnlockPlayerLevel),
        .. configuration.RoadLevelInfos.Select(road => road.UnlockPlayerLevel),
        .. configuration.WarehouseInfos.Values.Select(warehouse => warehouse.UnlockLimitLevelInfos[0].BuildingLimitLevelInfo.UnlockPlayerLevel),
        configuration.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        configuration.GasStationUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        .. tables["features"].Where(row => row.Has("What")).Select(row => row.Int("Level")),
    ];

    private static void CheckHarbour(Parameters configuration, Finding finding)
    {
        // Without Maru the rest is skipped, because the reach of the ports below is worked out
        // with it.
        if (!finding.Want(configuration.ShipInfos.TryGetValue("Maru", out var first), "ships.csv", "the guided start needs the ship Maru")) return;
        finding.Want(configuration.EntityContainerInfos.Exists(container => container.Type == "RuinedSeaport1"),
            "containers.csv", "the guided start needs the container RuinedSeaport1");

        foreach (var port in configuration.SeaportInfo.LevelInfos)
        {
            // Maru is added whatever its own level, so that there is at least one ship for Max. It
            // may be in the list twice, which changes no maximum.
            var ships = configuration.ShipInfos.Values
                .Where(ship => !ship.IsPremium && ship.LevelInfos[0].UnlockPlayerLevel <= port.UnlockPlayerLevel).Append(first!);
            // Only the tank of the first level counts: a port must fill its slots without upgraded
            // ships.
            var reach = ships.Max(ship => ship.LevelInfos[0].FuelCapacity);
            // If the reach is 50, trade cities need 20, 40 and 60, and CityAccessibilityMaxCount
            // is 3, then two cities are in reach and give 6 deals, enough for up to 6 slots.
            var deals = configuration.TradeCities.Count(city => city.FuelRequirement <= reach) * configuration.SeaportConfig.CityAccessibilityMaxCount;
            finding.Want(deals >= port.TradeDealSlots, port, "TradeDealSlots", $"the ships of that level reach trade cities for {deals} deals only");
        }
        // Each range is held against the number of parts on its own, by its upper end; the four
        // are not added up.
        foreach (var range in (RangeValue[])[
            configuration.SeaportVoyageLogConfig.NearHomeMessagesRange, configuration.SeaportVoyageLogConfig.RandomVoyageMessagesRange,
            configuration.SeaportVoyageLogConfig.ReturnNearHomeMessagesRange, configuration.SeaportVoyageLogConfig.ReturnRandomVoyageMessagesRange])
            finding.Want(range.Max <= configuration.SeaportVoyageLogConfig.DurationSplitGeneration,
                "settings.csv", "a voyage log has more messages than parts (SeaportVoyageLogConfig)");
    }

    private static void CheckSettings(Parameters configuration, WorldTables tables, Finding finding)
    {
        // The radius is compared with half a road's width, since HalfRoadWidth is measured from
        // the middle.
        Want(configuration.SnapRadiusJunction >= configuration.RoadLevelInfos[^1].HalfRoadWidth,
            "SnapRadiusJunction", "must be at least half the widest road, or roads at a junction run into each other");
        Want(configuration.RoadParkingLotDistanceFromFacility >= 2.2f,
            "RoadParkingLotDistanceFromFacility", "must be 2.2 or more, or no road can end at a facility");
        Want(configuration.RoadLengthScale > 0, "RoadLengthScale", "must be more than 0, or roads are free");
        Want(configuration.RoadMinimumLenght > 0, "RoadMinimumLenght", "must be more than 0");
        Want(configuration.RoundaboutRadius > 0, "RoundaboutRadius", "must be more than 0, or nobody can turn in a town");
        Want(configuration.SnapRadiusPlacement > 0, "SnapRadiusPlacement", "must be more than 0");
        Want(configuration.VehicleOutOfFuelSpeedFactor > 0, "VehicleOutOfFuelSpeedFactor", "must be more than 0, or an empty lorry stands for ever");
        Want(configuration.XPTaxStartPlayerLevel > 0, "XPTaxStartPlayerLevel", "must be more than 0, or nobody ever gains experience");
        Want(configuration.CurrencyConversionConstant > 0, "CurrencyConversionConstant", "must be more than 0, or boosters are free");
        Want(configuration.RoadSpeedBoosterSpeedMultiplier > 1, "RoadSpeedBoosterSpeedMultiplier", "must be more than 1");
        var packs = configuration.CurrencyShopItems.FindAll(item => item.Custom == Parameters.PurchasedCurrencyConversion.CustomType.BoostAllRoads);
        finding.Want(packs.Count > 0, "shop.csv", "needs a pack for all roads (BoostAllRoads): every road offers it");
        // Every such pack must cost the same, as the configuration has only one price to show for
        // them.
        foreach (var item in packs)
            finding.Want(item.Price.Amount == configuration.RoadSpeedBoosterNotesPriceAll,
                item, "Price", "the shop shows RoadSpeedBoosterNotesPriceAll for it; both must agree");

        // Looks up the row by its key so that the finding points at the line to change. First
        // throws if the key has no row, so a setting checked here must stay in the table.
        void Want(bool isTrue, string key, string what) => tables["settings"].First(row => row.Text("Key") == key).Want(isTrue, "Value", what);
    }
}
