/*
 * Compares level goals, contracts and events with the shops, cargo, towns and roads of their
 * levels, and hands each result to Finding.Want. Run makes one instance and calls the checks in
 * turn; none of them writes a field, so their order only sets the order of the findings. One
 * CanBeDone takes the tasks of goals, the other the actions of contracts, and both pass the
 * question on to shared helpers such as CanDeliver and CanUpgrade. Kinds that neither switch lists
 * count as possible, so a new kind goes unchecked until it gets a case.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Contracts.Conditions;
using Simulation.Goals;
using Simulation.LiveEvents;
using Simulation.Places;
using Simulation.Rewards;
using World.Filling;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace World.Checks;

/// <summary>Every job, contract and event can be won with what its level offers, for coins and without the help of a lucky past.</summary>
public sealed class AimsCheck
{
    private readonly GameData _data;
    private readonly Parameters _configuration;
    private readonly Finding _finding;
    /// <summary>
    /// CanDeliver asks this from which level a good can be had, and refuses the good on lower
    /// levels.
    /// </summary>
    private readonly Openings _openings;

    private AimsCheck(GameData data, Finding finding)
    {
        (_data, _configuration, _finding) = (data, data.Configuration, finding);
        _openings = new(_configuration);
    }

    public static void Run(GameData data, Finding finding)
    {
        var check = new AimsCheck(data, finding);
        check.CheckJobs();
        check.CheckContracts();
        check.CheckChoiceOfContracts();
        check.CheckPricesOfContracts();
        check.CheckEvents();
    }

    /// <summary>
    /// Single throws unless a contract has exactly one level range among its conditions, so a
    /// contract without one ends the run with an exception instead of a finding.
    /// </summary>
    private static RequirePlayerLevelRange GetLevels(Parameters.Contract contract) =>
        contract.ActionData!.Conditions!.Select(proxy => proxy.Condition).OfType<RequirePlayerLevelRange>().Single();

    /// <summary>
    /// Null comes back for the wildcard and also for a path that PathToSimple rejects. CanDeliver
    /// and Makes read null as no restriction.
    /// </summary>
    private static string? GetKey(string path) => Matcher.PathToSimple(path, out _, out var key) && key != Matcher.ANY ? key : null;

    private void CheckJobs()
    {
        // A goal gives one finding, however many of its tasks fail. Equality in CanBeDone matters
        // for things done once: a road to a town that opens at level 5 suits a goal of level 5,
        // but not one of level 6, when the road may already be there. A vehicle upgrade with
        // target 0 or 1 is tested as level 2, the first real upgrade.
        foreach (var (level, goals) in _configuration.LevelGoals)
            foreach (var goal in goals.Goals)
                _finding.Want(goal.Tasks.TrueForAll(task => CanBeDone(task.Task, level)), goal, "Task", $"level {level} doesn't offer what this needs");
    }

    /// <summary>A job counts from its level on. What can be done only once must therefore become possible just then.</summary>
    private bool CanBeDone(GoalSystem.TaskData? task, int level) => task switch
    {
        GoalSystem.Place { Type: Buildables.Facility } =>
            _configuration.FacilityInfos.Values.Any(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel == level),
        GoalSystem.Place { Type: Buildables.BusStop } => _configuration.BusStopUnlockLimitLevelInfos.Exists(limit => limit.UnlockPlayerLevel == level),
        GoalSystem.Place { Type: Buildables.GasStation } =>
            _configuration.GasStationUnlockLimitLevelInfos.Exists(limit => limit.UnlockPlayerLevel == level),
        GoalSystem.Upgrade { Type: Buildables.Facility } => _configuration.FacilityUpgradeAvailableLevel <= level,
        GoalSystem.BuildRoad road => GetKey(road.Target.Item1) is not { } town || OpensAt(town) == level,
        GoalSystem.CityLevelUp => HasGrowthAhead(level),
        GoalSystem.UpgradeRoad road => HasRoadLevel(road.Target, level),
        GoalSystem.BuyVehicle buy => ListShop(level).Any(type => Matcher.MatchType(buy.Type, type.Type)),
        GoalSystem.UpgradeVehicle upgrade => CanUpgrade(upgrade.Type, Math.Max(2, upgrade.Target), level),
        GoalSystem.CompleteCityRequest request => HasRequests(request.Type, level) && CanDeliver(GetKey(request.Resource), level),
        GoalSystem.Delivery delivery => CanDeliver(GetKey(delivery.Resource), level) && Makes(GetKey(delivery.Source), GetKey(delivery.Resource)),
        _ => true,
    };

    private void CheckContracts()
    {
        foreach (var contract in _configuration.Contracts)
        {
            // The leading 0 makes a first star that asks for nothing count as a repeat. Counts of
            // 0, 1, 1, 2 hold three distinct values out of four and are reported; 0, 1, 2, 3 pass.
            int[] counts = [0, .. contract.GetRatings().Select(contract.GetRatingRequiredCount)];
            // A star that asks for no more than the one before leaves its third of the bar empty, and the last one dark.
            _finding.Want(counts.Distinct().Count() == counts.Length, contract, "CompletionCount", "is too small for each star to ask for more");

            // Both ends of the range belong to it: 3 to 5 tests levels 3, 4 and 5. Range throws on
            // a negative count, so Math.Max turns a reversed range such as 5 to 3, which gives -1,
            // into an empty one. For growing towns a contract is a level more lenient than a goal:
            // at level 6 a town that opened at 5 will do.
            var levels = GetLevels(contract);
            var isPossible = Enumerable.Range(levels.RequiredLevelMin, Math.Max(0, levels.RequiredLevelMax - levels.RequiredLevelMin + 1))
                .All(level => CanBeDone(contract.ActionData, level));
            _finding.Want(isPossible, contract, "Kind", "some of its levels don't offer what it needs");
        }
    }

    /// <summary>There is no end to lorries and roads: who has upgraded all of them can get new ones.</summary>
    private bool CanBeDone(ContractActionData? action, int level) => action switch
    {
        TransportData transport => transport.TypeStrings.All(good => CanDeliver(good, level)),
        VehicleLevelUpData vehicle => CanUpgrade(vehicle.TypeString, 2, level),
        CityLevelUpData => HasGrowthAhead(level - 1),
        RoadLevelUpData => HasRoadLevel(2, level),
        CompleteRequestData requests =>
            Enum.GetValues<RequestLength>().Any(length => RequestCompleteHelper.Compare(requests.Length, length) && HasRequests(length, level)),
        _ => true,
    };

    private void CheckChoiceOfContracts()
    {
        for (var level = 1; level <= _configuration.PlayerLevelInfos.Count; level++)
        {
            // Slots add up: each unlock level that has been reached gives one more.
            var slots = _configuration.ContractUnlockLevels.Count(unlock => unlock <= level);
            var choice = _configuration.Contracts.Select(GetLevels).Count(range => range.RequiredLevelMin <= level && level <= range.RequiredLevelMax);
            // The comparison is strict because one contract must be left over for the exchange:
            // three slots need four contracts. A level without slots needs none.
            _finding.Want(slots == 0 || choice > slots, "contracts.csv", $"level {level} needs a contract for each slot, and one to exchange");
        }
    }

    /// <summary>Whoever may choose between lorries and roads shouldn't pay a fortune for one and nothing for the other.</summary>
    private void CheckPricesOfContracts()
    {
        const int mostTimes = 3;
        // Only contracts of the same tier and the same lowest level are compared, so a dear
        // contract in a high tier isn't held against a cheap one in a low tier.
        foreach (var alike in _configuration.Contracts.GroupBy(contract => (contract.Tier, GetLevels(contract).RequiredLevelMin)))
        {
            // The price is the count times the cheapest single step: four upgrades at 150 coins
            // make 600. Contracts that cost no coins must drop out here, or the minimum would be 0
            // and every paid one would fail.
            var prices = alike.Select(contract => (Contract: contract, Coins: contract.CompletionCount * GetCheapestStep(contract.ActionData)))
                .Where(price => price.Coins > 0).ToList();
            // With a cheapest price of 200, 600 still passes and 601 is reported. Min never meets
            // an empty list, as the loop has no turn then.
            foreach (var (contract, coins) in prices)
                _finding.Want(coins <= mostTimes * prices.Min(price => price.Coins),
                    contract, "CompletionCount", $"takes {coins:0} coins, more than {mostTimes} times as many as another upgrade of its tier");
        }
    }

    /// <summary>A level of the shortest road that the rules allow, and that road; a vehicle's second level. Nothing for what costs no coins.</summary>
    private float GetCheapestStep(ContractActionData? action) => action switch
    {
        RoadLevelUpData => _configuration.RoadLevelInfos[1].CumulativeCostKm
            * MathF.Max(1, MathF.Round(_configuration.RoadMinimumLenght * _configuration.RoadLengthScale)),
        VehicleLevelUpData { TypeString: { } type } => _configuration.VehicleInfos[type].LevelInfos[1].CostCoins,
        _ => 0,
    };

    private void CheckEvents()
    {
        // Events with the same localization are checked once, through the first of them.
        foreach (var info in _data.Events.Events.DistinctBy(info => info.Localization))
            foreach (var league in info.Leagues)
            {
                // League IDs count from 1, the list from 0. The league's lowest level is the
                // strictest one to test, as its players may have nothing beyond it.
                var level = _data.Events.EventLeagues[league.ID - 1].MinimumLevel;
                var goods = league.ObjectivesTransport.SelectMany(objective => objective.Resources).ToList();
                // TrueForAll is true for an empty list, so the count is needed to report a league
                // without any goods.
                var canScore = goods.Count > 0 && goods.TrueForAll(good => CanDeliver(good, level));
                _finding.Want(canScore, info, "Resources", $"league {league.ID} can't deliver these");

                // What remains after the leading vehicles and decorations must hold no more of
                // them: vehicle, decoration, coins passes, while vehicle, coins, decoration is
                // reported.
                var others = league.Shop.SkipWhile(IsSpecial);
                _finding.Want(!others.Any(IsSpecial), "event_shop.csv", "vehicles and decorations must come first");
            }

        static bool IsSpecial(EventShopPurchase offer) => offer.Item.Reward is VehicleReward or DecorationReward;
    }

    /// <summary>
    /// Goes from the name to the town, then to the first area whose bounds contain its position,
    /// and takes the level of that area; area numbers count from 1. An unknown town, or one outside
    /// all areas, gives Openings.Never.
    /// </summary>
    private int OpensAt(string town) =>
        _data.Start.Cities.Find(city => city.Name == town) is { } city && _data.Start.Areas.Find(area => area.Bounds.Contains(city.Position)) is { } home
            ? _configuration.Areas[home.Number - 1].PlayerLevelRequirement
            : Openings.Never;

    /// <summary>Towns stop growing one day. Only those that open at the level or later surely haven't.</summary>
    private bool HasGrowthAhead(int level) => _data.Start.Cities.Exists(city => OpensAt(city.Name) >= level);

    /// <summary>
    /// A last level below 1 means that the sale never ends. With 8 the vehicle is still sold on
    /// level 8, but not on 9. Each vehicle needs at least one entry in LevelInfos.
    /// </summary>
    private IEnumerable<Parameters.VehicleInfo> ListShop(int level) => _configuration.VehicleInfos.Values.Where(type =>
        type is { IsPremium: false, ExcludeFromShop: false } && type.LevelInfos[0].UnlockPlayerLevel <= level
        && (type.UnavailableAfterPlayerLevel < 1 || level <= type.UnavailableAfterPlayerLevel));

    /// <summary>
    /// One matching vehicle in the shop is enough. If it has no such level, the lookup gives null,
    /// and comparing null with a number is false, so the answer is no.
    /// </summary>
    private bool CanUpgrade(string? vehicle, int toLevel, int level) =>
        ListShop(level).Any(type => Matcher.MatchType(vehicle, type.Type) && type.LevelInfos.ElementAtOrDefault(toLevel - 1)?.UnlockPlayerLevel <= level);

    /// <summary>
    /// Level 1 is no upgrade and is refused. A level beyond the table gives null, which fails the
    /// comparison too.
    /// </summary>
    private bool HasRoadLevel(int roadLevel, int level) =>
        roadLevel > 1 && _configuration.RoadLevelInfos.ElementAtOrDefault(roadLevel - 1)?.UnlockPlayerLevel <= level;

    private bool HasRequests(RequestLength length, int level)
    {
        // Entry 0 belongs to level 1. A level beyond the table has no pool, and then every length
        // answers no.
        var pool = _configuration.RequestSettingsValues.PoolSizesPerPlayerLevel.ElementAtOrDefault(level - 1);
        return length switch
        {
            RequestLength.Medium => pool?.Medium > 0,
            RequestLength.Large => pool?.Large > 0,
            _ => pool?.Small > 0,
        };
    }

    /// <summary>
    /// A null on either side leaves nothing to compare and passes. A facility that the
    /// configuration doesn't know makes nothing.
    /// </summary>
    private bool Makes(string? facility, string? good) =>
        facility is null || good is null || _configuration.FacilityInfos.GetValueOrDefault(facility)?.Products.Contains(good) == true;

    /// <summary>Somebody makes it, a lorry takes it, and towns ask for it. None stands for any good.</summary>
    private bool CanDeliver(string? good, int level)
    {
        if (good is null) return true;
        if (_openings.Of(good) > level || _configuration.TransportableInfos.GetValueOrDefault(good) is not { } cargo) return false;
        // The lorry must be on sale at this very level; one that was sold only earlier doesn't
        // count.
        if (!ListShop(level).Any(type => type.CanTransport(cargo))) return false;
        // Demand for this good is counted per player level and not by tier, so it has to be
        // answered before the areas are searched.
        if (good == HardCodedTransportableType.Commoner) return _configuration.PlayerLevelInfos.ElementAtOrDefault(level - 1)?.passengerRequestCount > 0;
        // An open area asks for the good only if the weight of its tier is above 0; an entry with
        // weight 0 is no demand.
        return _configuration.Areas.Exists(area =>
            area.PlayerLevelRequirement <= level && area.RequestTierWeights.Exists(entry => entry.Tier == cargo.MyTier && entry.Weight > 0));
    }
}
