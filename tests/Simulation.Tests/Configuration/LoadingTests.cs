/*
 * Checks what loading Parameters does beyond copying values: levels are numbered and linked,
 * totals are summed, names are resolved to records and omitted fields keep their defaults.
 * Mistakes that loading can get past are logged, and the tests read them from DataFiles.Errors.
 * Text or values that cannot be read make Load throw one DataFileException that lists the
 * problems. Unknown keys pass Load and are reported by DataFile.Check.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Configuration;

public class LoadingTests
{
    [Test]
    public void LevelsKnowTheirNumberTheirOwnerAndTheNextOne()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                VehicleInfos: { Dora: { LevelInfos: [{}, {}] } },
                WarehouseInfos: { Retail: { UnlockLimitLevelInfos: [{}, { BuildingLimitLevelInfo: { BuildingLimit: 2 } }] } },
                RoadLevelInfos: [{ CoinCostKm: 100 }, { CoinCostKm: 200 }, { CoinCostKm: 300 }],
                AllianceBoosters: { Road: { LevelInfos: [{}, {}] } },
                SeaportInfo: { LevelInfos: [{}] }
            }
            """);

        var dora = parameters.VehicleInfos["Dora"];
        Assert.That(dora.Type, Is.EqualTo("Dora"));
        // The file gives the levels neither number nor owner; both come from where they stand,
        // counted from 1. The last level has no NextLevel.
        Assert.That(dora.LevelInfos.Select(level => level.Level), Is.EqualTo([1, 2]));
        Assert.That(dora.LevelInfos[0].NextLevel, Is.SameAs(dora.LevelInfos[1]));
        Assert.That(dora.LevelInfos[1].NextLevel, Is.Null);
        Assert.That(dora.LevelInfos[1].BaseInfo, Is.SameAs(dora));

        var store = parameters.WarehouseInfos[Parameters.WarehouseCategory.Retail];
        Assert.That(store.Category, Is.EqualTo(Parameters.WarehouseCategory.Retail));
        // The nested limit info has to receive the number of the level that holds it.
        Assert.That(store.UnlockLimitLevelInfos[1].BuildingLimitLevelInfo.Level, Is.EqualTo(2));

        // A running sum of CoinCostKm that includes the level itself: 100, 100 + 200, 300 + 300.
        Assert.That(parameters.RoadLevelInfos.Select(level => level.CumulativeCostKm), Is.EqualTo([100, 300, 600]));
        Assert.That(parameters.AllianceBoosters.Road.LevelInfos[1].PreviousLevel, Is.SameAs(parameters.AllianceBoosters.Road.LevelInfos[0]));
        Assert.That(parameters.SeaportInfo.LevelInfos[0].Level, Is.EqualTo(1));
        Assert.That(files.Errors, Is.Empty);
    }

    [Test]
    public void PlayerLevelsAddUpTheirRewardsAndNameWhatTheyCannotAdd()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                PlayerLevelInfos: [
                    { DriverCount: 99, Rewards: [{ Type: 'DriverCount', IntValue: 2 }, { Type: 'Coins', IntValue: 50 }] },
                    { Rewards: [{ Type: 'FuelPoolCapacity', IntValue: 40 }] },
                    { Rewards: [{ Type: 'DriverCount', IntValue: 3 }, { Type: 'Vehicle' }] }
                ]
            }
            """);

        // Rewards are summed over the levels so far: 2, still 2, then 2 + 3. The 99 in the file is
        // overwritten.
        Assert.That(parameters.PlayerLevelInfos.Select(level => level.DriverCount), Is.EqualTo([2, 2, 5]));
        Assert.That(parameters.PlayerLevelInfos.Select(level => level.FuelPoolCapacity), Is.EqualTo([0, 40, 40]));
        // Coins belong to none of these totals and pass in silence. Vehicle is reported and
        // skipped, so the 3 drivers beside it still count.
        Assert.That(files.Errors, Is.EqualTo(["ERROR Vehicle not handled here (Parameters.GenerateUnlockCounts)"]));
    }

    [Test]
    public void NamesBecomeRecordsAndEachNameWithoutOneIsAnError()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                TransportableInfos: { Apples: {}, Juice: { RequirementsAsStrings: { Apples: 2, Sugar: 1 } } },
                FacilityInfos: { Juicery: { Products: ['Juice', 'Jam', 'Juice'] } },
                WarehouseInfos: { ColdStorage: { Products: ['Fish', 'Apples'] } }
            }
            """);

        var juice = parameters.TransportableInfos["Juice"];
        // A product listed twice stays twice, and the unknown Jam is dropped without leaving a
        // gap.
        Assert.That(parameters.FacilityInfos["Juicery"].Production, Is.EqualTo([juice, juice]));
        Assert.That(parameters.WarehouseInfos[Parameters.WarehouseCategory.ColdStorage].Production, Has.Count.EqualTo(1));
        // Sugar has no record, so just the Apples entry survives, keyed by the record instead of
        // the name.
        Assert.That(juice.Requirements, Is.EqualTo(new Dictionary<Parameters.TransportableInfo, int> { [parameters.TransportableInfos["Apples"]] = 2 }));
        // The order is part of the expectation: warehouses are resolved first, then facilities,
        // then requirements.
        Assert.That(files.Errors, Is.EqualTo([
            "ERROR Parameters ColdStorage has a product that does not exist: Fish",
            "ERROR Parameters Juicery has a product that does not exist: Jam",
            "ERROR Parameters Juice has a requirement that does not exist: Sugar",
        ]));
    }

    [Test]
    public void WhatTheFileLeavesOutKeepsItsDefault()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                Collections: { CollectionHC: { MostPopularID: 'notes_2' }, Season: {} },
                ContractUnlockLevels: [5, 12],
                RewardSettings: { LevelCurve: { Keys: [{ Value: 1 }] } },
                FacilityInfos: { Juicery: { LevelInfos: [] } }
            }
            """);

        // The file names two collections, yet eight are there: its entries merge into the default
        // dictionary by key.
        Assert.That(parameters.Collections, Has.Count.EqualTo(8));
        Assert.That(parameters.Collections[Parameters.CollectionHC].MostPopularID, Is.EqualTo("notes_2"));
        // A list from the file stands alone, with no default elements in front of it.
        Assert.That(parameters.ContractUnlockLevels, Is.EqualTo([5, 12]));
        Assert.That(parameters.RewardSettings.LevelCurve.Keys, Has.Count.EqualTo(1));
        // RewardSettings is given only in part, so the fields beside LevelCurve keep their
        // defaults.
        Assert.That(parameters.RewardSettings.CoinsMinMax.Max, Is.EqualTo(20));
        Assert.That(parameters.PlayerGoalsUnlockLevel, Is.EqualTo(3));
        Assert.That(parameters.RequestTierAdRewards, Has.Length.EqualTo(6));
        Assert.That(parameters.InactiveFriendTimespan, Is.EqualTo(QelTimespan.FromWeeks(4)));
        Assert.That(parameters.dailyRewardsParameters.RewardYieldGracePeriod, Is.EqualTo(QelTimespan.FromMinutes(5)));
        Assert.That(parameters.EventParameters.Events, Is.Empty);
    }

    [Test]
    public void AFileThatCannotBeReadNamesAllItsMistakes()
    {
        using var files = new DataFiles();
        // Reading continues past each bad value, so one exception carries six problems. The valid
        // StartingNotes is not among them.
        var error = Assert.Throws<DataFileException>(() => files.Load("""
            {
                StartingCoins: 'many',
                VehicleInfos: { Dora: { LevelInfos: [{ Speed: 'fast' }], IsPremium: 'perhaps' } },
                FacilityInfos: { Juicery: { Category: 'Kitchen' } },
                Experiments: [{ ID: 'a' }, { ID: 'a' }],
                LevelGoals: { 2: { Reward: { $type: 'Simulation.Rewards.GoldReward, Simulation' } } },
                StartingNotes: 30
            }
            """))!;

        // Lines count from the opening brace as 1. A repeated ID is reported at the second entry,
        // not the first.
        Assert.That(error.Problems.Select(problem => (problem.Path, problem.Line)), Is.EqualTo([
            ("StartingCoins", 2), ("VehicleInfos.Dora.LevelInfos[0].Speed", 3), ("VehicleInfos.Dora.IsPremium", 3),
            ("FacilityInfos.Juicery.Category", 4), ("Experiments[1]", 5), ("LevelGoals.2.Reward.$type", 6),
        ]));
        Assert.That(error.Message, Does.StartWith("Parameters line 2, StartingCoins: "));
        // Index 3 is the Category problem, whose expectation lists the names that the enum allows.
        Assert.That(error.Problems[3].Expected, Is.EqualTo("one of None, Factory, Farm, Mine"));
    }

    [Test]
    public void ABracketThatIsMissingIsNamedOnce()
    {
        using var files = new DataFiles();

        var error = Assert.Throws<DataFileException>(() => files.Load("""
            {
                StartingCoins: 5,
                Areas: [{ LocalizationKey: 'General/AREA' ],
                StartingNotes: 30
            }
            """))!;

        // The brace of the Areas entry is never closed. The valid line after it must not add a
        // second problem caused by the first.
        Assert.That(error.Problems.Select(problem => problem.Line), Is.EqualTo([3]));
    }

    [Test]
    public void AKeyThatNobodyReadsIsFoundByTheCheck()
    {
        using var files = new DataFiles();
        // Load does not throw for the two unknown keys, which is why a misspelt name needs the
        // separate check.
        files.Load("{ StartingCoin: 5, Areas: [{ Price: 3 }] }");

        Assert.That(DataFile.Check<Parameters>(Parameters.AssetName).Select(problem => problem.ToString()), Is.EqualTo([
            "Parameters line 1, StartingCoin: Could not find member 'StartingCoin' on object of type 'Parameters'; expected a field of Parameters",
            "Parameters line 1, Areas[0].Price: Could not find member 'Price' on object of type 'AreaParameters'; expected one of HCCostToUnlock, LocalizationKey, PlayerLevelRequirement, RequestTierWeights, SCCostToUnlock",
        ]));
    }
}
