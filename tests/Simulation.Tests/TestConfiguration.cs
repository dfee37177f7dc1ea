/*
 * Builds the Parameters that a TestWorld installs as the current rules. Create fills one large
 * object, with the helpers Factory and Subscription for entries that share a shape, then calls
 * Initialize and finally sets the fuel values of the player levels. The entries refer to one
 * another by name, and tests elsewhere rely on particular numbers, so a change here can shift
 * results far away.
 */
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Tests;

/// <summary>Rules for small worlds: a little of everything, in round numbers.</summary>
public static class TestConfiguration
{
    /// <summary>
    /// Returns a new object at each call. That lets a test add bundles, change limits or fill
    /// inventories through Parameters.Current without a trace in the next world, which gets its own
    /// set.
    /// </summary>
    public static Parameters Create()
    {
        // Braces without new add to the collections that Parameters already has, while new or
        // square brackets replace the value. Names have to agree across entries: the factories in
        // ChainFacilities are keys of FacilityInfos, their products are keys of
        // TransportableInfos, and the rewarded Lorry is a key of VehicleInfos. Some numbers are
        // tied to tests: a road of length 8 is too short because the minimum is 10, and a
        // building's road starts 5 from its centre, as RoadParkingLotDistanceFromFacility says.
        // TestWorld.AddVehicle gives a lorry 60 fuel, which equals MaxFuel here.
        var parameters = new Parameters
        {
            AllianceLevels = { new() },
            AllianceOfficeLevelInfos = { new() },
            Areas = { new() { PlayerLevelRequirement = 1 }, new() { PlayerLevelRequirement = 5 } },
            BusStopLevelInfos = { new() { PassengerCap = 20, PassengerProductionRate = 1 } },
            BrokenVehicleConfigurations =
            {
                new() { Name = "Old bus", LevelOfAppearance = 1, RepairDuration = 10, RepairInstantCompletionNotesCost = 5, RewardedVehicleType = "Lorry", RewardedVehicleAmount = 2 },
            },
            ChainFacilities = { new() { new() { "Quarry", "Toolmaker" } } },
            BusStopUnlockLimitLevelInfos = { new() { UnlockPlayerLevel = 2 } },
            CityLevelInfos = { new() { ConcurrentRequests = 2 }, new() { ConcurrentRequests = 3, RequiredXP = 100 } },
            ContractUnlockLevels = [1, 5],
            EntityContainerInfos =
            {
                new() { Type = "Ruin", TargetType = "Port", UnlockPlayerLevel = 2, RequiredPrice = Price.NewCoinPrice(500), Requests = { new() { Type = "Iron", Amount = 10 } } },
            },
            FacilityLoadUnload = QelTimespan.FromSeconds(1),
            FacilityLoadUnloadPlatforms = 1,
            FacilityStorageLimit = 50,
            FacilityUpgradeLevelInfos =
            {
                [Parameters.FacilityUpgradeCategory.Factory] =
                [
                    new() { LoadingSpeedMultiplier = 1, InvestmentInfos = { new() { InvestmentCost = 100 } } },
                    new() { LoadingSpeedMultiplier = 2, InvestmentInfos = { new() { InvestmentCost = 255 } }, CapacityIncrease = 20, AdditionalPlatforms = 1, AutoSupplyDiscountPercentage = 25, MovableWithCoins = true },
                ],
            },
            FuelGenerationInterval = QelTimespan.FromMinutes(5),
            FuelOfferings = { new() { CurrencyAmount = 10, CoinsLevels = { 20 } } },
            GarageLevelInfos = { new() },
            GasStationLevelInfos = { new() { FuelStorage = 5, RangeKm = 100 } },
            HQLevelInfos = { new() },
            InAppProducts =
            {
                Subscription("veloramax.subscription.gold", fuel: 20, minutes: 10),
                Subscription("vrg.subscription.newsilverweekly", fuel: 10, minutes: 15),
            },
            PlaceableBuildingInfos = { ["Fountain"] = new() { Type = "Fountain", MovingCost = 5 } },
            PlayerLevelInfos = { new() { Experience = 100 }, new() { Experience = 200 } },
            RequestSettingsValues = new()
            {
                PoolSizesPerPlayerLevel = { new() { Small = 2, Medium = 1, Large = 1 } },
                SmallRequestSpawnInterval = 10,
                MediumRequestSpawnInterval = 0,
                LargeRequestSpawnInterval = 30,
            },
            RoadCollisionResolutionFactor = 0.1f,
            RoadLengthScale = 1,
            RoadMinimumLenght = 10,
            RoadParkingLotDistanceFromFacility = 5,
            JunctionAngleThreshold = 0.5f,
            SnapRadiusJunction = 5,
            RoadSpeedBoosterSpeedMultiplier = 2,
            RoundaboutRadius = 5,
            RoundaboutSpeedLimit = 25,
            VehicleOutOfFuelSpeedFactor = 0.5f,
            RoadLevelInfos = { new() { laneWidth = 2, lanes = 1, maxSpeed = 50, CoinCostKm = 3 }, new() { laneWidth = 2, lanes = 1, maxSpeed = 60, CoinCostKm = 111, UnlockPlayerLevel = 2 } },
            SeaportConfig = new() { CityAccessibilityProbability = 100, CityAccessibilityMaxCount = 2, TransportableProbability = 100, TradeDealDelayGeneration = QelTimespan.FromSeconds(60) },
            SeaportInfo = new() { LevelInfos = { new() { Docks = 1, TradeDealSlots = 2, PlayerVoyageTokensMaximum = 10 }, new() { Docks = 2, TradeDealSlots = 3, PlayerVoyageTokensMaximum = 10 } } },
            SeaportVoyageLogConfig = new()
            {
                NearHomeArea = 2,
                DurationSplitGeneration = 10,
                NearHomeMessagesRange = new() { Min = 2, Max = 3 },
                RandomVoyageMessagesRange = new() { Min = 3, Max = 5 },
                ReturnNearHomeMessagesRange = new() { Min = 1, Max = 2 },
                ReturnRandomVoyageMessagesRange = new() { Min = 0, Max = 5 },
            },
            ShipInfos =
            {
                ["Coaster"] = new()
                {
                    Type = "Coaster",
                    CargoResources = { "Iron" },
                    LevelInfos =
                    {
                        new() { CargoCapacity = 25, PassengerCapacity = 40, FuelCapacity = 10, KnotsPerHour = 20, LoadUnload = QelTimespan.FromSeconds(60) },
                        new() { CargoCapacity = 50, PassengerCapacity = 80, FuelCapacity = 20, KnotsPerHour = 20, LoadUnload = QelTimespan.FromSeconds(60) },
                    },
                },
            },
            TradeCities =
            {
                new() { Type = "Norwick", DistanceInKM = 10, DistanceValue = 2.5f, FuelRequirement = 8, TokensReward = 3 },
                new() { Type = "Farhaven", DistanceInKM = 45, DistanceValue = 2.5f, FuelRequirement = 15, TokensReward = 5 },
            },
            TransportableInfos =
            {
                ["Wood"] = new(),
                ["Iron"] = new(),
                ["Tool"] = new() { RequirementsAsStrings = { ["Wood"] = 2, ["Iron"] = 1 } },
                [HardCodedTransportableType.Commoner] = new(),
                [HardCodedTransportableType.Fuel] = new(),
            },
            FacilityInfos =
            {
                ["Quarry"] = Factory("Iron"),
                ["Toolmaker"] = Factory("Tool"),
            },
            VehicleInfos = { ["Lorry"] = new() { LevelInfos = { new() { MaxCargoCount = 10, MaxFuel = 60, Speed = 50, Acceleration = 5, LoadUnload = QelTimespan.FromSeconds(1) } } } },
            WarehouseInfos = { [Parameters.WarehouseCategory.Retail] = new() { Products = { "Tool" }, LevelInfos = { new() { StorageLimit = 30, ConcurrentTransportables = 1 } } } },
        };
        // Runs after the initializer has filled everything, so that it sees the complete lists and
        // dictionaries. An entry that is added later, as some tests do, has not been through this
        // call.
        parameters.Initialize();
        // Both player levels get the same fuel values: 10 generated, and a pool of 100 that has
        // room for ten such portions. They are assigned after Initialize, so they stand whatever
        // that call stored in these two properties.
        foreach (var level in parameters.PlayerLevelInfos) (level.FuelGenerated, level.FuelPoolCapacity) = (10, 100);
        return parameters;
    }

    /// <summary>
    /// A factory with a single product and two levels. The two entries in each list go with the two
    /// upgrade levels listed for the Factory category above, so a third level would need an entry
    /// in all three places. The product has to be a key of TransportableInfos, as Iron and Tool
    /// are.
    /// </summary>
    private static Parameters.FacilityInfo Factory(string product) =>
        new() { Category = Parameters.FacilityCategory.Factory, Products = { product }, LevelInfos = { new(), new() }, LevelInvestmentInfos = { new(), new() } };

    /// <summary>
    /// A product whose one benefit is fuel: the amount goes into Value and the period into
    /// Timespan. The two subscriptions above differ in both, 20 with 10 minutes against 10 with 15
    /// minutes, so a test can tell which of them is in force.
    /// </summary>
    private static Parameters.InAppProduct Subscription(string id, int fuel, int minutes) =>
        new() { ID = id, BundleSubscriptions = { new() { Type = "FuelGeneration", Value = fuel, Timespan = QelTimespan.FromMinutes(minutes) } } };
}
