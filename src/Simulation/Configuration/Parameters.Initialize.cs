/*
 * Fills in what follows from the order of a list or the key of a dictionary, so that the data
 * needn't state it. Initialize goes through the tables one after another, with a Link method where
 * a table needs more than numbering. Rows are numbered by GenerateLevelShortcuts, by
 * GenerateBaseLevelShortcuts where they also know their owner, or by Chain where alliance rows
 * know the previous level too. Names of products and requirements are looked up in
 * TransportableInfos, and a name missing there is logged and left out. Lists are taken in the
 * order they come in; nothing here sorts them.
 */
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Turns the flat file into linked records: levels know their number and neighbours, names become the records they name.</summary>
    public void Initialize()
    {
        // Meant to run once on freshly loaded parameters. Numbers and neighbours would come out
        // the same a second time, but Production and Requirements are added to without being
        // cleared first.
        GenerateLevelShortcuts(AllianceLevels);
        LinkAllianceBoosters();
        LinkAlliancePerks();
        GenerateLevelShortcuts(AllianceOfficeLevelInfos);
        LinkAllianceProject();
        GenerateLevelShortcuts(BusStopLevelInfos);
        GenerateLevelShortcuts(GasStationLevelInfos);
        LinkWarehouses();
        GenerateLevelShortcuts(CityLevelInfos);
        LinkFacilities();
        GenerateLevelShortcuts(HQLevelInfos);
        GenerateLevelShortcuts(PlayerLevelInfos);
        GenerateLevelShortcuts(GarageLevelInfos);
        GenerateUnlockCounts();
        LinkRoadLevels();
        LinkTransportables();
        LinkVehicles();
        GenerateLevelShortcuts(BusStopUnlockLimitLevelInfos);
        GenerateLevelShortcuts(GasStationUnlockLimitLevelInfos);
        foreach (var ship in ShipInfos.Values) GenerateBaseLevelShortcuts(ship, ship.LevelInfos);
        GenerateLevelShortcuts(SeaportInfo.LevelInfos);
    }

    /// <summary>
    /// The place in the list decides the level: the row at index 0 becomes level 1 and points to
    /// the row at index 1. The last row's NextLevel isn't touched, so it stays null after loading,
    /// which marks the highest level. An empty list is left as it is.
    /// </summary>
    public static void GenerateLevelShortcuts<TLevel>(List<TLevel> levels) where TLevel : LevelInfo<TLevel>
    {
        for (var i = 0; i < levels.Count; i++)
        {
            levels[i].Level = i + 1;
            if (i + 1 < levels.Count) levels[i].NextLevel = levels[i + 1];
        }
    }

    /// <summary>
    /// For rows that must lead back to the thing they belong to. All rows of the list share the one
    /// owner record, so a change to the owner shows through each of them.
    /// </summary>
    public static void GenerateBaseLevelShortcuts<TBase, TLevel>(TBase owner, List<TLevel> levels) where TLevel : BaseAndLevelInfo<TBase, TLevel>
    {
        foreach (var level in levels) level.BaseInfo = owner;
        GenerateLevelShortcuts(levels);
    }

    /// <summary>The limit inside each level gets the same number.</summary>
    public static void GenerateBaseLevelShortcuts_2(WarehouseInfo warehouse, List<BuildingBaseAndLimitLevelInfo> levels)
    {
        GenerateBaseLevelShortcuts(warehouse, levels);
        // Must come after the call above, which sets the Level that is copied here.
        foreach (var level in levels) level.BuildingLimitLevelInfo.Level = level.Level;
    }

    /// <summary>
    /// Booster levels also carry a PreviousLevel, so they go through Chain instead of
    /// GenerateLevelShortcuts. The lambda gets number and neighbours from Chain and adds the owner
    /// itself.
    /// </summary>
    public static void GenerateLevelShortcutsAllianceBooster<TLevel>(AllianceBoosterBaseInfo owner, List<TLevel> levels)
        where TLevel : AllianceBoosterLevelInfo =>
        Chain(levels, (level, number, previous, next) =>
            (level.BaseInfo, level.Level, level.PreviousLevel, level.NextLevel) = (owner, number, previous, next));

    public static void GenerateLevelShortcutsAlliancePerk<TLevel>(AlliancePerkBaseInfo owner, List<TLevel> levels)
        where TLevel : AlliancePerkLevelInfo =>
        Chain(levels, (level, number, previous, next) =>
            (level.BaseInfo, level.Level, level.PreviousLevel, level.NextLevel) = (owner, number, previous, next));

    /// <summary>Adds up the drivers and the fuel capacity that the levels bring.</summary>
    public void GenerateUnlockCounts()
    {
        // The totals live outside the loop, so each level gets the sum of its own rewards and
        // those of the levels before it. Driver rewards of 2, none and 3 give a DriverCount of 2,
        // 2 and 5. This relies on PlayerLevelInfos being in ascending order.
        int drivers = 0, fuelCapacity = 0;
        foreach (var level in PlayerLevelInfos)
        {
            foreach (var reward in level.Rewards)
                switch (reward.Type)
                {
                    case PlayerRewardType.DriverCount: drivers += reward.IntValue; break;
                    case PlayerRewardType.FuelPoolCapacity: fuelCapacity += reward.IntValue; break;
                    // These kinds are expected in levels but raise no limit, so they are passed
                    // over in silence. A kind without a case is logged and adds nothing, and the
                    // count goes on.
                    case PlayerRewardType.Coins or PlayerRewardType.EventTickets or PlayerRewardType.Fuel or PlayerRewardType.Notes: break;
                    default: Logger.LogError(reward.Type, "not handled here (Parameters.GenerateUnlockCounts)"); break;
                }
            level.DriverCount = drivers;
            level.FuelPoolCapacity = fuelCapacity;
        }
    }

    /// <summary>Hands each level its number and its neighbours; beyond the ends there are none.</summary>
    private static void Chain<TLevel>(List<TLevel> levels, Action<TLevel, int, TLevel?, TLevel?> link) where TLevel : class
    {
        // ElementAtOrDefault gives null for an index outside the list, -1 included, so the first
        // level gets no previous one and the last no next one without a special case.
        for (var i = 0; i < levels.Count; i++) link(levels[i], i + 1, levels.ElementAtOrDefault(i - 1), levels.ElementAtOrDefault(i + 1));
    }

    private void LinkAllianceBoosters()
    {
        var boosters = AllianceBoosters;
        GenerateLevelShortcutsAllianceBooster(boosters.CityRequestGeneration, boosters.CityRequestGeneration.LevelInfos);
        GenerateLevelShortcutsAllianceBooster(boosters.CityRequestRewards, boosters.CityRequestRewards.LevelInfos);
        GenerateLevelShortcutsAllianceBooster(boosters.ExtraDrivers, boosters.ExtraDrivers.LevelInfos);
        GenerateLevelShortcutsAllianceBooster(boosters.FuelDiscount, boosters.FuelDiscount.LevelInfos);
        GenerateLevelShortcutsAllianceBooster(boosters.Road, boosters.Road.LevelInfos);
    }

    private void LinkAlliancePerks()
    {
        var perks = AlliancePerks;
        GenerateLevelShortcutsAlliancePerk(perks.BusStop, perks.BusStop.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.Facility, perks.Facility.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.GasStation, perks.GasStation.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.MemberCap, perks.MemberCap.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.Road, perks.Road.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.Truck, perks.Truck.LevelInfos);
        GenerateLevelShortcutsAlliancePerk(perks.Warehouse, perks.Warehouse.LevelInfos);
    }

    private void LinkAllianceProject()
    {
        // Scales are levels themselves and hold tiers that are levels again, so both layers are
        // numbered. Numbers start again at 1 in each cycle, scale and task.
        foreach (var cycle in AllianceProject.ProjectRewardPlayerCycles) GenerateLevelShortcuts(cycle.Tiers);
        GenerateLevelShortcuts(AllianceProject.Scales);
        foreach (var scale in AllianceProject.Scales) GenerateLevelShortcuts(scale.Tiers);
        foreach (var task in AllianceProject.Tasks) GenerateLevelShortcuts(task.Variants);
    }

    private void LinkWarehouses()
    {
        foreach (var (category, warehouse) in WarehouseInfos)
        {
            // The category is only the dictionary key in the data. It is copied onto the record so
            // that code holding just the warehouse can tell which one it is.
            warehouse.Category = category;
            GenerateBaseLevelShortcuts(warehouse, warehouse.LevelInfos);
            GenerateBaseLevelShortcuts_2(warehouse, warehouse.UnlockLimitLevelInfos);
            ResolveProducts(warehouse.Products, warehouse.Production, category);
        }
    }

    private void LinkFacilities()
    {
        foreach (var (type, facility) in FacilityInfos)
        {
            facility.Type = type;
            GenerateBaseLevelShortcuts(facility, facility.LevelInfos);
            ResolveProducts(facility.Products, facility.Production, type);
        }

        // These rows get their number only; no next level and no facility are set on them here.
        foreach (var levels in FacilityUpgradeLevelInfos.Values)
            for (var i = 0; i < levels.Count; i++)
                levels[i].Level = i + 1;
    }

    /// <summary>
    /// Puts the records behind the product names into production, in the order of the names. They
    /// are the same objects as in TransportableInfos, so the Type that LinkTransportables sets
    /// later shows up here too. An unknown name is logged with its owner and skipped, which leaves
    /// production shorter than products.
    /// </summary>
    private void ResolveProducts(List<string> products, List<TransportableInfo> production, object owner)
    {
        foreach (var product in products)
            if (TransportableInfos.TryGetValue(product, out var transportable)) production.Add(transportable);
            else LogErrorNoTrace(owner, "has a product that does not exist:", product);
    }

    private void LinkRoadLevels()
    {
        GenerateLevelShortcuts(RoadLevelInfos);
        var cost = 0;
        // Each level stores the cost of all levels up to and including itself: costs of 10, 20 and
        // 30 give 10, 30 and 60.
        foreach (var level in RoadLevelInfos) level.CumulativeCostKm = cost += level.CoinCostKm;
    }

    private void LinkTransportables()
    {
        // Types are set in a pass of their own before requirements are resolved, because the error
        // message below names the transportable by its Type.
        foreach (var (type, transportable) in TransportableInfos) transportable.Type = type;

        foreach (var transportable in TransportableInfos.Values)
            foreach (var (requirement, count) in transportable.RequirementsAsStrings)
                if (TransportableInfos.TryGetValue(requirement, out var required)) transportable.Requirements.Add(required, count);
                else LogErrorNoTrace(transportable.Type, "has a requirement that does not exist:", requirement);
    }

    private void LinkVehicles()
    {
        foreach (var (type, vehicle) in VehicleInfos)
        {
            vehicle.Type = type;
            GenerateBaseLevelShortcuts(vehicle, vehicle.LevelInfos);
        }
    }
}
