/*
 * Cross-checks the loaded configuration and returns the mistakes as a list of DataProblem. Find
 * without arguments first has DataFile check the three files, and goes on to the cross-checks only
 * if they show no problem. Each Check method walks one area and passes its tests to Require,
 * directly or through RequireCargo, RequireVehicle and RequireReward. They share _problems, which
 * collects the results, and _file, which names the file that the next problem belongs to.
 */
using Simulation.Goals;
using Simulation.LiveEvents;
using Simulation.Rewards;

namespace Simulation.Configuration;

/// <summary>Looks for what a reader of the files cannot see: names without a record, and values that break the game later.</summary>
public sealed class ParametersCheck
{
    private readonly Parameters _parameters;
    private readonly List<DataProblem> _problems = [];
    /// <summary>
    /// Starts as the main file and is switched once, in CheckEvents.
    /// </summary>
    private string _file = Parameters.AssetName;

    private ParametersCheck(Parameters parameters) => _parameters = parameters;

    /// <summary>Every mistake in the game's three configuration files.</summary>
    public static IReadOnlyList<DataProblem> Find()
    {
        // All three files are checked before anything is returned, so one run shows the problems
        // of each.
        List<DataProblem> unreadable =
        [
            .. DataFile.Check<Parameters>(Parameters.AssetName),
            .. DataFile.Check<DailyRewardsParameters>(DailyRewardsParameters.AssetName),
            .. DataFile.Check<EventParameters>(EventParameters.AssetName),
        ];
        // The cross-checks need complete objects, so they wait until the files can be read. They
        // work on a freshly loaded set rather than on Current.
        return unreadable.Count > 0 ? unreadable : Find(Parameters.GetFromJsonAsset());
    }

    /// <summary>
    /// Checks a set that is already loaded, including its EventParameters, which CheckEvents reads.
    /// </summary>
    public static IReadOnlyList<DataProblem> Find(Parameters parameters)
    {
        var check = new ParametersCheck(parameters);
        check.CheckValues();
        check.CheckCargo();
        check.CheckVehicles();
        check.CheckFacilities();
        check.CheckShop();
        check.CheckGoals();
        // Has to stay last: it switches _file to the events file and nothing switches it back, so
        // a check after it would blame the wrong file.
        check.CheckEvents();
        return check._problems;
    }

    /// <summary>
    /// Tests single values whose wrong setting shows only later in play. RoadLengthScale and
    /// VehicleOutOfFuelSpeedFactor have no default, so leaving them out of the file gives 0, which
    /// is reported here.
    /// </summary>
    private void CheckValues()
    {
        var p = _parameters;
        Require(p.RoadLengthScale > 0, nameof(p.RoadLengthScale), "roads are free and petrol stations reach everywhere", "more than 0");
        Require(p.CurrencyConversionConstant > 0, nameof(p.CurrencyConversionConstant), "what is set in coins costs no notes", "more than 0");
        Require(p.VehicleOutOfFuelSpeedFactor > 0, nameof(p.VehicleOutOfFuelSpeedFactor), "an empty vehicle stands for ever", "more than 0");
        Require(p.XPTaxStartPlayerLevel > 0, nameof(p.XPTaxStartPlayerLevel), "all experience is taxed", "a player level");
        Require(p.Chat is not null, nameof(p.Chat), "nobody knows the limits of the chat", "the chat's limits");
        Require(p.RoadLevelInfos.Count > 0, nameof(p.RoadLevelInfos), "there is no road to build", "at least one level");
        Require(p.CoinOfferings.Count > 0, nameof(p.CoinOfferings), "nobody knows what a note is worth", "at least one offering");

        // The index in the path counts from 0, as in the JSON list, so it isn't the player level
        // itself.
        for (var i = 0; i < p.PlayerLevelInfos.Count; i++)
            foreach (var reward in p.PlayerLevelInfos[i].Rewards)
                Require(reward.Type is Parameters.PlayerRewardType.DriverCount or Parameters.PlayerRewardType.FuelPoolCapacity or Parameters.PlayerRewardType.Coins
                    or Parameters.PlayerRewardType.EventTickets or Parameters.PlayerRewardType.Fuel or Parameters.PlayerRewardType.Notes,
                    $"PlayerLevelInfos[{i}].Rewards", $"levels cannot pay {reward.Type}", "drivers, fuel capacity or a currency");
    }

    private void CheckCargo()
    {
        // Reads the ingredients as strings, the form in which the file gives them, so an unknown
        // name can still be reported with its place.
        foreach (var (type, cargo) in _parameters.TransportableInfos)
            RequireCargo(cargo.RequirementsAsStrings.Keys, $"TransportableInfos.{type}.RequirementsAsStrings");
        foreach (var (category, warehouse) in _parameters.WarehouseInfos) RequireCargo(warehouse.Products, $"WarehouseInfos.{category}.Products");
        foreach (var (type, facility) in _parameters.FacilityInfos) RequireCargo(facility.Products, $"FacilityInfos.{type}.Products");
        foreach (var (type, ship) in _parameters.ShipInfos) RequireCargo(ship.CargoResources, $"ShipInfos.{type}.CargoResources");
        foreach (var container in _parameters.EntityContainerInfos)
            RequireCargo(container.Requests.Select(request => request.Type), $"EntityContainerInfos.{container.Type}.Requests");
        foreach (var contract in _parameters.Contracts)
        {
            // Reports a contract once, however many of its ratings are null.
            Require(Array.TrueForAll(contract.GetRatings(), rating => rating is not null),
                $"Contracts.{contract.ID}", "a star is missing", "one, two and three stars");
            // Only transport actions are looked into for cargo names; contracts with another
            // action skip this step.
            if (contract.ActionData is Contracts.Actions.TransportData transport)
                RequireCargo(transport.TypeStrings, $"Contracts.{contract.ID}.ActionData.TypeStrings");
        }
    }

    private void CheckVehicles()
    {
        // Collects the names that VehicleInfo.CanTransport can match: the two special entries,
        // then the type and category of each cargo. An entry outside this set would never let the
        // vehicle carry anything.
        HashSet<string> cargo = [HardCodedTransportableCategoryType.Universal, HardCodedTransportableCategoryType.People];
        foreach (var info in _parameters.TransportableInfos.Values) cargo.UnionWith([info.Type, info.Category]);
        foreach (var (type, vehicle) in _parameters.VehicleInfos)
            foreach (var resource in vehicle.CargoResources)
                Require(cargo.Contains(resource),
                    $"VehicleInfos.{type}.CargoResources", $"there is no cargo {resource}", "a cargo type or category, Universal or People");

        foreach (var wreck in _parameters.BrokenVehicleConfigurations)
        {
            RequireVehicle(wreck.RewardedVehicleType, $"BrokenVehicleConfigurations.{wreck.Name}.RewardedVehicleType");
            // An empty name means that the wreck has no upgrade, so it isn't looked up.
            if (wreck.UpgradeToVehicleType.Length > 0)
                RequireVehicle(wreck.UpgradeToVehicleType, $"BrokenVehicleConfigurations.{wreck.Name}.UpgradeToVehicleType");

            // Whoever pays for a repair tells the server only the price.
            var first = _parameters.BrokenVehicleConfigurations
                .Find(other => other.RepairInstantCompletionNotesCost == wreck.RepairInstantCompletionNotesCost)!;
            // Find returns the first wreck with this price, which is the wreck itself unless an
            // earlier one shares it. With prices 50, 80 and 50, only the third is reported, and
            // the message names the first. The search can't come back empty, since the wreck
            // matches its own price.
            Require(first == wreck,
                $"BrokenVehicleConfigurations.{wreck.Name}.RepairInstantCompletionNotesCost", $"{first.Name} costs the same", "a price of its own");
        }
    }

    private void CheckFacilities()
    {
        // Goes through the enum rather than the dictionary, so a category that the file leaves out
        // is noticed, and a category added to the enum is demanded at once.
        foreach (var category in Enum.GetValues<Parameters.FacilityUpgradeCategory>())
            Require(_parameters.FacilityUpgradeLevelInfos.ContainsKey(category),
                "FacilityUpgradeLevelInfos", $"{category} is missing", "the upgrade levels of both categories");

        // Tests each facility against each upgrade level of its category and reports every level
        // without a price for its tier. A missing category is skipped here because the loop above
        // has reported it.
        foreach (var (type, facility) in _parameters.FacilityInfos)
            if (_parameters.FacilityUpgradeLevelInfos.TryGetValue(Parameters.FacilityCategoryToFacilityUpgradeCategory(facility.Category), out var levels))
                foreach (var level in levels)
                    Require(facility.GetCurrentTierInvestmentInfo(level) is not null,
                        $"FacilityInfos.{type}.Tier", $"upgrade level {level.Level} has no price for {facility.Tier}", "a tier that every upgrade level names");

        // The chains are nested two deep, so both layers are flattened to reach the facility
        // types.
        foreach (var type in _parameters.ChainFacilities.SelectMany(set => set).SelectMany(chain => chain))
            Require(_parameters.FacilityInfos.ContainsKey(type), "ChainFacilities", $"there is no facility {type}", "a key of FacilityInfos");
    }

    private void CheckShop()
    {
        // Gathers the IDs that a shop page may show. The first four are entries without a record
        // in the lists; the others come from the products, currency items, and coin and fuel
        // offerings. A new source of shop entries must be added here, or its IDs are reported as
        // unknown.
        HashSet<string> products =
        [
            Parameters.CollectionItemOfferwall, Parameters.CollectionItemDailyReward, Parameters.CollectionItemFirstSpender, Parameters.DeveloperGiftCardData.OrderValue,
            .. _parameters.InAppProducts.Select(product => product.ID), .. _parameters.CurrencyShopItems.Select(item => item.ID),
            .. _parameters.CoinOfferings.Select(offering => offering.ID), .. _parameters.FuelOfferings.Select(offering => offering.ID),
        ];
        foreach (var (key, collection) in _parameters.Collections)
            foreach (var product in collection.Products)
                Require(products.Contains(product.ID),
                    $"Collections.{key}.Products", $"there is no product {product.ID}", "the ID of a product, item or offering");

        // The message lists the whole catalog, so whoever edits the file sees the valid names.
        var items = _parameters.GetInventoryCatalogKeys();
        foreach (var item in _parameters.StartingBoosters)
            Require(items.Contains(item), "StartingBoosters", $"there is no item {item}", $"one of {string.Join(", ", items)}");
    }

    private void CheckGoals()
    {
        foreach (var (level, goals) in _parameters.LevelGoals)
        {
            RequireReward(goals.Reward, $"LevelGoals.{level}.Reward");
            // The path holds the goal's index, counted from 0. Tasks of one goal share that path.
            for (var i = 0; i < goals.Goals.Count; i++)
                foreach (var task in goals.Goals[i].Tasks)
                {
                    var path = $"LevelGoals.{level}.Goals[{i}]";
                    // A missing task gives one problem, not two, because HasText answers true for
                    // null.
                    Require(task.Task is not null, path, "nobody knows what is to be done", "a task with its $type");
                    // The message is put together even when the test passes, so the type name is
                    // fetched with ?. to survive a missing task.
                    Require(HasText(task.Task), path, $"there are no words for such a {task.Task?.GetType().Name}", "something that the jobs can name");
                }
        }
    }

    private void CheckEvents()
    {
        // From here on problems carry the name of the events file.
        _file = EventParameters.AssetName;
        foreach (var info in _parameters.EventParameters.Events)
            foreach (var league in info.Leagues)
            {
                var path = $"Events.{info.ID}.Leagues.{league.ID}";
                RequireCargo(league.ObjectivesTransport.SelectMany(objective => objective.Resources), $"{path}.ObjectivesTransport");
                foreach (var purchase in league.Shop) RequireReward(purchase.Item.Reward, $"{path}.Shop");
            }
    }

    /// <summary>
    /// Lists the tasks that have no words: those about the alliance office, those about event
    /// tickets, and ads for three placements when the first part of their type is true. Everything
    /// else, null included, counts as having words. When texts are added for one of these, its line
    /// must go, or the check keeps rejecting it.
    /// </summary>
    private static bool HasText(GoalSystem.TaskData? task) => task switch
    {
        GoalSystem.Buy { Type: GoalSystem.HardCoded.Buildables.AllianceOffice } => false,
        GoalSystem.Place { Type: GoalSystem.HardCoded.Buildables.AllianceOffice } => false,
        GoalSystem.Move { Type: GoalSystem.HardCoded.Buildables.AllianceOffice } => false,
        GoalSystem.Upgrade { Type: GoalSystem.HardCoded.Buildables.AllianceOffice } => false,
        GoalSystem.Gain { Type.Value: Players.Currency.EventTicketsString } => false,
        GoalSystem.Spend { Type.Value: Players.Currency.EventTicketsString } => false,
        GoalSystem.ReachResource { Type.Value: Players.Currency.EventTicketsString } => false,
        GoalSystem.WatchAd { Type: (true, RewardedPlacement.EventTickets or RewardedPlacement.RerollContract or RewardedPlacement.RerollTradeDeals) } => false,
        _ => true,
    };

    /// <summary>
    /// Looks only at rewards that name a record, vehicles and decorations; null and other kinds
    /// pass.
    /// </summary>
    private void RequireReward(Reward? reward, string path)
    {
        // A missing type becomes an empty string, because a dictionary throws when it is asked for
        // a null key.
        if (reward is VehicleReward vehicle) RequireVehicle(vehicle.Value.Type ?? "", path);
        // Null is tested before the lookup for the same reason, and is reported as a problem.
        if (reward is DecorationReward { Value.Type: var decoration })
            Require(decoration is not null && _parameters.PlaceableBuildingInfos.ContainsKey(decoration),
                path, $"there is no decoration {decoration}", "a key of PlaceableBuildingInfos");
    }

    private void RequireVehicle(string type, string path) =>
        Require(_parameters.VehicleInfos.ContainsKey(type), path, $"there is no vehicle {type}", "a key of VehicleInfos");

    /// <summary>
    /// Reports each unknown name separately, so a name that occurs twice in the sequence gives two
    /// problems.
    /// </summary>
    private void RequireCargo(IEnumerable<string> types, string path)
    {
        foreach (var type in types) Require(_parameters.TransportableInfos.ContainsKey(type), path, $"there is no cargo {type}", "a key of TransportableInfos");
    }

    /// <summary>
    /// Records a failure and carries on instead of throwing, so one run lists them all. Arguments
    /// are evaluated before the call, whatever the test says, so texts passed in must be buildable
    /// for correct data as well.
    /// </summary>
    private void Require(bool isRight, string path, string wrong, string expected)
    {
        if (!isRight) _problems.Add(new(_file, path, wrong, expected));
    }
}
