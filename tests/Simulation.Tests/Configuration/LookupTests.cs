/*
 * Covers the questions asked of loaded Parameters: finding bundles, goals, tasks and inventory
 * items, converting currencies, opening vehicle levels and measuring roads. Static members such as
 * GetMaxHalfRoadWidth answer from the loaded file too, so Load has to come before them.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Configuration;

public class LookupTests
{
    [TestCase("twice", "Bundles")]
    [TestCase("winter", "ThemeBundles")]
    [TestCase("", null)]
    [TestCase("unknown", null)]
    public void ABundleIsFoundInTheFirstListThatHasIt(string id, string? title)
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                StarterBundles: [{ BundleID: 'twice', TitleKey: 'StarterBundles' }, { BundleID: '' }],
                ThemeBundles: [{ BundleID: 'winter', TitleKey: 'ThemeBundles' }],
                Bundles: [{ BundleID: 'twice', TitleKey: 'Bundles' }]
            }
            """);

        // The bundle twice is in both StarterBundles and Bundles. Bundles wins, though it comes
        // later in the file.
        Assert.That(parameters.FindBundle(id)?.TitleKey, Is.EqualTo(title));
    }

    [Test]
    public void GoalsAreListedByLevelAndFoundByTheirPlace()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                LevelGoals: {
                    2: { Goals: [{ NameKey: 'first', Tasks: [{ Requirement: 8, Task: { $type: 'Simulation.Goals.GoalSystem+SellRoad, Simulation' } }] }] },
                    5: { Goals: [{}, {}] },
                    7: {}
                }
            }
            """);

        // The index is the level, so levels without goals leave null gaps. Level 7 has an entry
        // but no goals, and the list ends at 5.
        Assert.That(parameters.Jobs.Select(goals => goals?.Goals.Count), Is.EqualTo(new int?[] { null, null, 1, null, null, 2 }));
        Assert.That(parameters.GetGoalParameter(new(2, 0))?.NameKey, Is.EqualTo("first"));
        Assert.That(parameters.GetTaskParameter(new(2, 0, 0))?.Requirement, Is.EqualTo(8));
        // A place is a level, a goal index and a task index, the indexes counted from 0. A missing
        // level or an index past the end gives null.
        Assert.That(parameters.GetGoalParameter(new(3, 0)), Is.Null);
        Assert.That(parameters.GetGoalParameter(new(5, 2)), Is.Null);
        Assert.That(parameters.GetTaskParameter(new(2, 0, 1)), Is.Null);
    }

    [Test]
    public void OnlyCurrenciesConvertBetweenProductsAndRewards()
    {
        using var files = new DataFiles();
        // A result of -1 marks a type without a reward counterpart, and each such attempt logs an
        // error. Types that do convert must come back as themselves.
        foreach (var type in Enum.GetValues<Parameters.InAppProduct.IAPType>())
            if (Parameters.ConvertToType(type) is var reward && (int)reward != -1)
                Assert.That(Parameters.ConvertToType(reward), Is.EqualTo(type));

        Assert.That(files.Errors,
            Is.EqualTo(new[] { "None", "Bundle", "Boost", "DriverCount", "GarageCapacity", "FuelCapacity" }.Select(type => "Unable to convert to type - from type: " + type)));
    }

    [Test]
    public void TheCatalogFindsItemsByWhatTheyAre()
    {
        using var files = new DataFiles();
        var parameters = files.Load("""
            {
                VehicleInfos: { Owl: { Variants: ['Snowy'] } },
                GlobalInventoryData: {
                    InventoryDefinitions: [{ Capacity: 10 }],
                    Items: [
                        { Name: 'Owl', InnerType: { $type: 'Simulation.Inventories.VehicleItem, Simulation', VehicleType: 'Owl', VehicleVariant: 'Snowy' } },
                        { Name: 'Helpers', InnerType: { $type: 'Simulation.Inventories.DriverItem, Simulation', DurationTime: 5400000, Value: 2 } },
                        { Name: 'Store', InnerType: { $type: 'Simulation.Inventories.WarehouseItem, Simulation', IndustrialType: 'Retail' } }
                    ]
                }
            }
            """);

        parameters.SortInventoryCatalog();

        Assert.That(parameters.GetInventoryCatalogKeys(), Is.EqualTo(["DriverItem_1h30m_2", "VehicleItem_Owl_Snowy", "WarehouseItem_Retail"]));
        // The 5400000 milliseconds are 90 minutes, written as 1h30m in the key and followed by the
        // Value.
        Assert.That(parameters.GetInventoryItemByHash("DriverItem_1h30m_2")?.Name, Is.EqualTo("Helpers"));
        // Checked before the failed lookup, since that one logs an error as well as returning
        // null.
        Assert.That(files.Errors, Is.Empty);
        Assert.That(parameters.GetInventoryItemByHash("DriverItem_1h0m_2"), Is.Null);
        Assert.That(files.Errors, Is.EqualTo(["HashId: DriverItem_1h0m_2 doesnt exist in catalog!"]));
    }

    /// <summary>
    /// Universal alone carries goods but not the category People. Beside People it no longer admits
    /// Apples; there the category Fresh has to be named as well.
    /// </summary>
    [TestCase("Universal", "Commoner", false)]
    [TestCase("People", "Commoner", true)]
    [TestCase("People", "Apples", false)]
    [TestCase("Universal", "Apples", true)]
    [TestCase("Fresh", "Apples", true)]
    [TestCase("Apples", "Apples", true)]
    [TestCase("Universal People", "Apples", false)]
    [TestCase("Universal People Fresh", "Apples", true)]
    public void AVehicleCarriesWhatItNames(string carries, string cargo, bool fits)
    {
        var vehicle = new Parameters.VehicleInfo { CargoResources = [.. carries.Split(' ')] };

        Assert.That(vehicle.CanTransport(new() { Type = cargo, Category = cargo == "Commoner" ? "People" : "Fresh" }), Is.EqualTo(fits));
    }

    [Test]
    public void AVehicleLevelOpensByPlayerLevelOrAheadOfTime()
    {
        using var files = new DataFiles();
        var robin = files.Load("{ VehicleInfos: { Robin: { LevelInfos: [{ UnlockPlayerLevel: 2 }, { UnlockPlayerLevel: 4 }, { UnlockPlayerLevel: 7 }] } } }").VehicleInfos["Robin"];
        var player = TestPlayer.OfLevel(2);
        bool[] Open() => [.. Enumerable.Range(0, 5).Select(level => robin.IsUnlocked(player, level))];

        // Levels count from 1, so 0 and 4 do not exist and stay closed. At player level 2 only the
        // first level's requirement is met.
        Assert.That(Open(), Is.EqualTo([false, true, false, false, false]));

        // Opening level 3 opens level 2 as well, and the later, lower call must not take level 3
        // back.
        robin.SetUnlockLevel(player, 3);
        robin.SetUnlockLevel(player, 2);
        Assert.That(Open(), Is.EqualTo([false, true, true, true, false]));
    }

    /// <summary>
    /// At 100 coins per note, 101 coins need a second note. A rate of 0 gives 0 notes.
    /// </summary>
    [TestCase(100, 0, 0)]
    [TestCase(100, 1, 1)]
    [TestCase(100, 100, 1)]
    [TestCase(100, 101, 2)]
    [TestCase(0, 101, 0)]
    public void NotesForCoinsAreRoundedUp(int coinsPerNote, int coins, int notes)
    {
        using var files = new DataFiles();
        files.Load($"{{ CurrencyConversionConstant: {coinsPerNote} }}");

        Assert.That(HardCurrencyCostCalculator.SC2HCDirect(coins), Is.EqualTo(notes));
    }

    [Test]
    public void RoadsAreMeasuredAcrossAllTheirLanes()
    {
        using var files = new DataFiles();
        files.Load("{ RoadLengthScale: 0.5, RoadLevelInfos: [{ lanes: 0, laneWidth: 2 }, { lanes: 1, laneWidth: 1.5 }], GasStationLevelInfos: [{ RangeKm: 10 }] }");

        // The second level's single configured lane becomes 4 road lanes: 4 * 1.5 is 6 wide, so 3
        // to either side, the largest half width of the two levels.
        Assert.That(Parameters.GetMaxHalfRoadWidth(), Is.EqualTo(3));
        Assert.That(Parameters.Current.RoadLevelInfos[1], Has.Property("RoadWidth").EqualTo(6).And.Property("RoadLanes").EqualTo(4));
        // The range is divided by the length scale: 10 / 0.5 = 20.
        Assert.That(Parameters.Current.GasStationLevelInfos[0].Range, Is.EqualTo(20));
        // The results fit 3 + 5 * x with x held between 0 and 1, where 3 is the half width: 0.5
        // gives 5.5, and 2 gives no more than 8.
        Assert.That(new[] { -1, 0.5f, 2 }.Select(Parameters.GetTouchRadiusRoad), Is.EqualTo([3, 5.5f, 8]));
    }
}
