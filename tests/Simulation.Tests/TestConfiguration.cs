using Simulation.Configuration;
using Simulation.Offers;

namespace Simulation.Tests;

/// <summary>Rules for small worlds: a little of everything, in round numbers.</summary>
public static class TestConfiguration
{
    public static Parameters Create()
    {
        var parameters = new Parameters
        {
            AllianceOfficeLevelInfos = { new() },
            Areas = { new() { PlayerLevelRequirement = 1 }, new() { PlayerLevelRequirement = 5 } },
            BusStopLevelInfos = { new() { PassengerCap = 20, PassengerProductionRate = 1 } },
            ChainFacilities = { new() { new() { "Quarry", "Toolmaker" } } },
            CityLevelInfos = { new() { ConcurrentRequests = 2 }, new() { ConcurrentRequests = 3, RequiredXP = 100 } },
            ContractUnlockLevels = [1, 5],
            FacilityLoadUnload = QelTimespan.FromSeconds(1),
            FacilityLoadUnloadPlatforms = 1,
            FacilityStorageLimit = 50,
            FacilityUpgradeLevelInfos = { [Parameters.FacilityUpgradeCategory.Factory] = [new() { LoadingSpeedMultiplier = 1 }] },
            FuelGenerationInterval = QelTimespan.FromMinutes(5),
            GarageLevelInfos = { new() },
            GasStationLevelInfos = { new() { FuelStorage = 5, RangeKm = 100 } },
            HQLevelInfos = { new() },
            InAppProducts =
            {
                Subscription("veloramax.subscription.gold", fuel: 20, minutes: 10),
                Subscription("vrg.subscription.newsilverweekly", fuel: 10, minutes: 15),
            },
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
            RoadLevelInfos = { new() { laneWidth = 2, lanes = 1, maxSpeed = 50, CoinCostKm = 3 }, new() { laneWidth = 2, lanes = 1, maxSpeed = 60, CoinCostKm = 111, UnlockPlayerLevel = 2 } },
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
        parameters.Initialize();
        foreach (var level in parameters.PlayerLevelInfos) (level.FuelGenerated, level.FuelPoolCapacity) = (10, 100);
        return parameters;
    }

    private static Parameters.FacilityInfo Factory(string product) =>
        new() { Category = Parameters.FacilityCategory.Factory, Products = { product }, LevelInfos = { new() }, LevelInvestmentInfos = { new() } };

    private static Parameters.InAppProduct Subscription(string id, int fuel, int minutes) =>
        new() { ID = id, BundleSubscriptions = { new() { Type = "FuelGeneration", Value = fuel, Timespan = QelTimespan.FromMinutes(minutes) } } };
}
