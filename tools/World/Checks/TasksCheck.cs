/*
 * Compares the filled game data with itself and reports what names a missing thing or asks for one
 * before its level. Run makes one instance and calls the checks one after another; none returns a
 * result, as they report through the shared finding or through the table row concerned. The
 * recurring test is that the level at which a good, vehicle, facility or area opens is not above
 * the level at which the player is asked for it. The start world and the borders must be built
 * before Run, because cities and wrecks are looked up in them.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Contracts.Conditions;
using Simulation.Goals;
using Simulation.Rewards;
using World.Filling;
using World.Tables;

namespace World.Checks;

/// <summary>Jobs, contracts, events, gifts and offers speak only of what exists, and of what the player can have by then.</summary>
public sealed class TasksCheck
{
    private readonly GameData _data;
    private readonly Parameters _configuration;
    private readonly WorldTables _tables;
    private readonly Finding _finding;
    /// <summary>
    /// Answers from which player level a good can be had; its Never also stands in for vehicles
    /// that do not exist.
    /// </summary>
    private readonly Openings _openings;

    private TasksCheck(GameData data, WorldTables tables, Finding finding)
    {
        (_data, _configuration, _tables, _finding) = (data, data.Configuration, tables, finding);
        // Has to follow the assignment above, since it reads the configuration from the field.
        _openings = new(_configuration);
    }

    public static void Run(GameData data, WorldTables tables, Finding finding)
    {
        var check = new TasksCheck(data, tables, finding);
        check.CheckGoals();
        check.CheckContracts();
        check.CheckEvents();
        check.CheckGifts();
        check.CheckInventory();
        check.CheckWrecks();
        check.CheckProducts();
    }

    private void CheckGoals()
    {
        // The key is the player level at which the jobs are set, so it is also the level by which
        // their targets must be open.
        foreach (var (level, goals) in _configuration.LevelGoals)
        {
            foreach (var goal in goals.Goals)
                foreach (var task in goal.Tasks)
                {
                    _finding.Want(task.Requirement > 0, goal, "Requirement", "must be more than 0");
                    // Each path comes with the column it was read from, so that the finding points
                    // at the right cell.
                    foreach (var (column, path) in PathsOf(task.Task))
                        _finding.Want(IsThere(path, level), goal, column, $"{path} is not there at level {level}");
                    // Vehicles are tested apart because PathsOf yields nothing for these two kinds
                    // of task. The cast cannot fail: a task that gets here and is no BuyVehicle is
                    // an UpgradeVehicle.
                    if (task.Task is GoalSystem.BuyVehicle or GoalSystem.UpgradeVehicle)
                        _finding.Want(OpensAt(task.Task is GoalSystem.BuyVehicle buy ? buy.Type : ((GoalSystem.UpgradeVehicle)task.Task).Type) <= level,
                            goal, "Type", $"this vehicle is not there at level {level}");
                }
            // Level infos are a list from level 1 on, so level 1 is at index 0. The finding goes
            // to the level's record and not to a goal, and jobs beyond the last level info get no
            // reward check.
            if (level <= _configuration.PlayerLevelInfos.Count) WantReward(goals.Reward, _configuration.PlayerLevelInfos[level - 1], "GoalReward");
        }
        // Looks for gaps up to the highest level with jobs: with keys 1, 2 and 4 it reports level
        // 3. Max throws when there are no jobs at all.
        for (var level = 1; level <= _configuration.LevelGoals.Keys.Max(); level++)
            _finding.Want(_configuration.LevelGoals.ContainsKey(level), "goals.csv", $"level {level} has no jobs, though later ones have");
    }

    /// <summary>
    /// Gives the paths of a task together with their column names. A kind that is not listed, or a
    /// null task, gives no pairs and so passes without a test of paths.
    /// </summary>
    private static IEnumerable<(string Column, string? Path)> PathsOf(GoalSystem.TaskData? task) => task switch
    {
        GoalSystem.BuildRoad road => [("Target", road.Target.Item1)],
        GoalSystem.CityLevelUp city => [("Target", city.Target)],
        GoalSystem.CompleteCityRequest request => [("Target", request.Target), ("Resource", request.Resource)],
        GoalSystem.CompleteFacilityRequest request => [("Target", request.Target), ("Resource", request.Resource)],
        GoalSystem.Delivery delivery => [("Target", delivery.Target), ("Source", delivery.Source), ("Resource", delivery.Resource)],
        _ => [],
    };

    /// <summary>
    /// Splits a path such as "Facility/Any" at the slash and matches the parts from top to bottom.
    /// The arm with "Any" must stay above the arms that look names up, or "Any" would be sought as
    /// a name. A city counts when an area around it is open: if that area needs level 5, the city
    /// is missing at level 4 and there at level 5. A null path, an unknown first word or a wrong
    /// number of parts gives false.
    /// </summary>
    private bool IsThere(string? path, int level) => path?.Split('/') switch
    {
        null => false,
        ["None"] or ["City" or "Facility" or "Resource", "Any"] => true,
        ["City", var name] => _data.Start.Cities.Find(city => city.Name == name) is { } city
            && _data.Start.Areas.Exists(area => area.Bounds.Contains(city.Position) && _configuration.Areas[area.Number - 1].PlayerLevelRequirement <= level),
        ["Facility", var type] => _configuration.FacilityInfos.TryGetValue(type, out var facility) && facility.UnlockLevel <= level,
        ["Resource", var type] => _openings.Of(type) <= level,
        _ => false,
    };

    /// <summary>
    /// The first level's unlock level is the one that counts, as later levels need the vehicle
    /// first. "None" gives 0 and so asks for no vehicle; null is looked up as an empty name,
    /// because a dictionary throws on a null key.
    /// </summary>
    private int OpensAt(string? vehicle) =>
        vehicle == "None" ? 0 : _configuration.VehicleInfos.TryGetValue(vehicle ?? "", out var info) ? info.LevelInfos[0].UnlockPlayerLevel : Openings.Never;

    private void CheckContracts()
    {
        // Uniqueness is tested over the whole list before the contracts are looked at one by one.
        _finding.WantUnique(_configuration.Contracts, contract => contract.ID, "ID");
        foreach (var contract in _configuration.Contracts)
        {
            // The lower end of the level range is the earliest moment the contract can come, so
            // its goods and vehicle must be open by then. Single throws unless the contract has
            // exactly one condition of this kind.
            var level = contract.ActionData!.Conditions!.Select(proxy => proxy.Condition).OfType<RequirePlayerLevelRange>().Single().RequiredLevelMin;
            if (contract.ActionData is TransportData transport)
                foreach (var type in transport.TypeStrings)
                    _finding.Want(_openings.Of(type) <= level, contract, "Types", $"{type} is not there at level {level}");
            // Goes through OpensAt, so a contract with the vehicle "None" passes at any level that
            // is not negative.
            if (contract.ActionData is VehicleLevelUpData vehicle)
                _finding.Want(OpensAt(vehicle.TypeString) <= level, contract, "Types", $"{vehicle.TypeString} is not there at level {level}");
            _finding.Want(contract.CompletionCount > 0, contract, "CompletionCount", "must be more than 0");
            // Both comparisons are strict: 30 and 70 pass, while 50 and 50, or 70 and 100, do not.
            _finding.Want(contract.OneStarRating.PercentageRequired > 0
                && contract.OneStarRating.PercentageRequired < contract.TwoStarRating.PercentageRequired && contract.TwoStarRating.PercentageRequired < 100,
                contract, "OneStar", "the stars must rise from above 0 to below 100");
        }
    }

    private void CheckEvents()
    {
        foreach (var row in _tables["events"])
        {
            // Each good has to exist, but only one of them has to be open in time; the others may
            // open later.
            var goods = row.List("Resources");
            foreach (var good in goods) row.Want(_configuration.TransportableInfos.ContainsKey(good), "Resources", $"there is no good \"{good}\"");
            // The first league's minimum level is the yardstick. An empty list fails too, since
            // Any finds nothing in it.
            row.Want(goods.Any(good => _openings.Of(good) <= _data.Events.EventLeagues[0].MinimumLevel), "Resources", "the first league has nothing to carry");
        }
        foreach (var row in _tables["event_leagues"])
        {
            var targets = row.Get<List<int>>("Targets")!;
            row.Want(targets.Count == 5 && targets.SequenceEqual(targets.Order()), "Targets", "must be five numbers, each larger than the one before");
        }
        // The row itself is handed over as the record, so WantReward need not look for its origin.
        foreach (var row in _tables["event_shop"]) WantReward(row.Get<Reward>("Reward"), row, "Reward");
    }

    private void CheckGifts()
    {
        const string file = "daily_rewards.json";
        var gifts = _data.DailyRewards;
        // Gathers the gifts of all five kinds, so that the two rules below are written once. Ad
        // rewards are lists within lists and need a second SelectMany to become flat.
        List<RewardParameters.RewardContainer> all =
        [
            .. gifts.CalendarRewards.Months.SelectMany(month => month.Rewards), .. gifts.ConsecutiveRewards.Chains.SelectMany(chain => chain.Rewards),
            .. gifts.ProgressiveRewards.Chains.SelectMany(chain => chain.Rewards),
            .. gifts.AdRewards.Chains.SelectMany(chain => chain.RewardList).SelectMany(rewards => rewards),
            .. gifts.ShopRewards.Rewards,
        ];
        foreach (var gift in all)
        {
            // These gifts come from a JSON file and not from table rows, so the finding names the
            // file and the reward's type.
            _finding.Want(IsKnown(gift.Reward), file, $"a {gift.Reward.GetType().Name} names something that does not exist");
            _finding.Want(gift.Reward is not DecorationReward, file, "a decoration cannot be a daily reward");
        }
        // The length wanted is that of the month in LEAP_YEAR; in a leap year that is 29 for
        // February, 30 for April and 31 for January.
        _finding.Want(gifts.CalendarRewards.Months.TrueForAll(month =>
            month.Rewards.Length == DateTime.DaysInMonth(RewardParameters.CalendarDailyRewards.Month.LEAP_YEAR, month.MonthInt)),
            file, "Calendar needs 31 rewards");
        _finding.Want(gifts.ConsecutiveRewards.Chains.TrueForAll(chain => chain.Rewards.Count > 0), file, "Consecutive needs rewards");
        foreach (var chain in gifts.ProgressiveRewards.Chains)
            _finding.Want(chain.Rewards.Select(reward => reward.CumulativeVisitsRequired).SequenceEqual(chain.Rewards.Select(reward => reward.CumulativeVisitsRequired).Order()),
                file, "Progressive must ask for more visits each time");

        // Notes here would make the shop show the developers' gifts; other kinds have no page there.
        _finding.Want(
            gifts.ShopRewards.Rewards.TrueForAll(gift => gift.Reward is CoinsReward or CoinsByNoteValueReward or FuelReward or BoosterReward),
            file, "the shop's gift is coins, fuel or a booster");
    }

    private void CheckInventory()
    {
        foreach (var row in _tables["inventory"])
        {
            // Only rows with a DurationTime are held to this; other items may have any Value here.
            if (row.Text("DurationTime") != "") row.Want(row.Int("Value") >= 1, "Value", "must be at least 1: a booster of 0 does nothing");
            // The Kind decides in which dictionary the Key must be found. Kinds other than the
            // three tested here have their Key left alone.
            if (row.Text("Kind") == "VehicleItem")
                row.Want(_configuration.VehicleInfos.ContainsKey(row.Text("Key")), "Key", $"there is no vehicle \"{row.Text("Key")}\"");
            if (row.Text("Kind") == "DecorationItem")
                row.Want(_configuration.PlaceableBuildingInfos.ContainsKey(row.Text("Key")), "Key", $"there is no decoration \"{row.Text("Key")}\"");
            if (row.Text("Kind") == "FacilityItem")
                row.Want(_configuration.FacilityInfos.ContainsKey(row.Text("Key")), "Key", $"there is no facility \"{row.Text("Key")}\"");
        }
        foreach (var row in _tables["boxes"]) row.Want(row.List("Items").Length is >= 1 and <= 3, "Items", "must be one to three: the dialog shows no more");
    }

    private void CheckWrecks()
    {
        foreach (var wreck in _configuration.BrokenVehicleConfigurations)
        {
            // The vehicle that the wreck turns into is required, unlike the upgrade below, which
            // may be empty.
            _finding.Want(_configuration.VehicleInfos.ContainsKey(wreck.RewardedVehicleType),
                wreck, "RewardedVehicleType", $"there is no vehicle \"{wreck.RewardedVehicleType}\"");
            // An empty name means that there is no upgrade and passes; only a name that is given
            // must exist.
            _finding.Want(string.IsNullOrEmpty(wreck.UpgradeToVehicleType) || _configuration.VehicleInfos.ContainsKey(wreck.UpgradeToVehicleType),
                wreck, "UpgradeToVehicleType", $"there is no vehicle \"{wreck.UpgradeToVehicleType}\"");
            // Area numbers count from 1 and the list from 0, hence the minus one. One area that
            // holds the wreck and is open by its level of appearance is enough.
            _finding.Want(_data.Start.Areas.Exists(area => area.Bounds.Contains(wreck.Position)
                && _configuration.Areas[area.Number - 1].PlayerLevelRequirement <= wreck.LevelOfAppearance),
                wreck, "Position", "lies in an area that is still closed");
            // The wreck must be inside a border with InverseCheck and outside the others. The
            // coast is inverse, so a wreck on land gives true and true; a lake is not, so a wreck
            // beside it gives false and false, and one in it true and false, which is reported.
            _finding.Want(_data.Borders.TrueForAll(border => Country.Ground.IsInside(wreck.Position, border.Points) == border.InverseCheck),
                wreck, "Position", "lies in water or rock");
        }
        // An order can hold several goods, and each must be open by the level at which its
        // container unlocks.
        foreach (var row in _tables["containers"])
            foreach (var (good, _) in row.Get<Dictionary<string, int>>("Requests")!)
                row.Want(_openings.Of(good) <= row.Int("UnlockPlayerLevel"), "Requests", $"{good} is not there at that level");
    }

    private void CheckProducts()
    {
        const string file = "products.json";
        // The page of subscriptions waits for ever when it finds another number.
        _finding.Want(_configuration.InAppProducts.Count(product => product.ContentType == "Multiple") == 8,
            file, "there must be eight products with the ContentType Multiple");
        // The code refers to these products by fixed ids, so a product that is renamed or removed
        // in the file is caught here.
        foreach (var id in Parameters.HardCodedOneTimePurchaseIds)
            _finding.Want(_configuration.InAppProducts.Exists(product => product.ID == id), file, $"the game asks for the product \"{id}\"");
        // The three kinds are joined under their base type, so that a BundleID must be unique
        // across them and not just within one kind.
        List<Parameters.BundleBase> bundles = [.. _configuration.Bundles, .. _configuration.StarterBundles, .. _configuration.ThemeBundles];
        // Theme bundles hold a single BundleProduct where the other two kinds hold a list of
        // variants, so they are added separately.
        List<Parameters.BundleVariant> variants =
            [.. _configuration.Bundles.Concat(_configuration.StarterBundles).SelectMany(bundle => bundle.Variants),
                .. _configuration.ThemeBundles.Select(bundle => bundle.BundleProduct)];
        _finding.Want(bundles.DistinctBy(bundle => bundle.BundleID).Count() == bundles.Count, file, "two bundles have the same BundleID");
        foreach (var variant in variants)
        {
            // The variant finds its product by itself; null means that RelatedIAP leads nowhere.
            _finding.Want(variant.GetProduct() is not null, file, $"there is no product \"{variant.RelatedIAP}\"");
            // The type must exist and have the level that is given away: with three level infos,
            // LevelValue 3 passes and 4 does not. Rewards of other kinds name no such thing and
            // pass.
            foreach (var reward in variant.Rewards.Select(proxy => proxy.BundleReward))
                _finding.Want(reward switch
                {
                    Parameters.VehicleBundleReward vehicle => _configuration.VehicleInfos.TryGetValue(vehicle.VehicleType, out var info)
                        && vehicle.LevelValue <= info.LevelInfos.Count,
                    Parameters.ShipBundleReward ship => _configuration.ShipInfos.TryGetValue(ship.ShipType, out var info)
                        && ship.LevelValue <= info.LevelInfos.Count,
                    _ => true,
                }, file, $"a bundle with \"{variant.RelatedIAP}\" holds a vehicle or ship that does not exist");
        }
    }

    /// <summary>
    /// Takes either a table row or a record that was made from one; for a record, Origins gives the
    /// row back, so the finding lands on the line to be mended. A missing reward is reported like
    /// an unknown one.
    /// </summary>
    private void WantReward(Reward? reward, object record, string column)
    {
        var row = record as Row ?? Origins.Of(record);
        row.Want(reward is not null && IsKnown(reward), column, "names something that does not exist");
    }

    /// <summary>
    /// Only vehicles and decorations are looked up by name; other rewards count as known. A null
    /// type becomes an empty name, since ContainsKey throws on null.
    /// </summary>
    private bool IsKnown(Reward reward) => reward switch
    {
        VehicleReward vehicle => _configuration.VehicleInfos.ContainsKey(vehicle.Value.Type ?? ""),
        DecorationReward decoration => _configuration.PlaceableBuildingInfos.ContainsKey(decoration.Value.Type ?? ""),
        _ => true,
    };
}
