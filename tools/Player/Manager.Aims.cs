/*
 * Claims what finished jobs, contracts and the event pay, and spends towards what the open ones
 * ask for. Each step returns the seconds it takes, or null when there is nothing to do, so that a
 * caller can go on to the next. Pursue turns open jobs and contracts into purchases, upgrades and
 * roads by way of helpers that the ordinary investments use too. Where coins are short, SaveUp
 * raises _wish, and the steps that spend only what lies above it hold back.
 */
using Client.Samples;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Roads;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;

namespace Player;

/// <summary>Jobs, contracts and the weekly event: what they pay is taken, and what they ask for comes first.</summary>
public sealed partial class Manager
{
    private const double SecondsBetweenLooksForOffers = 60;

    private double _nextLookForOffers;

    private double? ClaimJobs()
    {
        // One level's jobs are claimed per call; the return leaves the others for later calls.
        foreach (var (level, jobs) in Owner.LevelGoals)
        {
            if (!jobs.CanCollectReward) continue;
            World.SendEvent.CollectGoalsReward(level);
            diary.Aims.FinishJobs(level);
            return 5;
        }
        return null;
    }

    private double? TendContracts()
    {
        // Slots that are locked at this level or still pending take part neither in the claiming
        // nor in the look for offers.
        var slots = World.ContractSlots.FindAll(slot => !slot.IsLocked(_level) && !slot.IsPending);
        foreach (var slot in slots)
        {
            // What gets past this line is either an offer to accept or a finished contract to
            // collect; empty slots and contracts still being worked on are passed over.
            if (slot.IgContract is not { } contract || (contract.IsAccepted && !contract.IsFinished())) continue;
            diary.Say($"{(contract.IsAccepted ? "collects" : "accepts")} the contract {contract.Contract!.Name}");
            if (contract.IsAccepted) diary.Aims.FinishContract(contract);
            if (contract.IsAccepted) slot.CollectReward();
            else slot.AcceptContract();
            return 5;
        }

        // Offers are asked for at most once a minute, and only for empty slots: after a look at
        // 100 the next comes at 160 or later.
        if (diary.Now < _nextLookForOffers || !slots.Exists(IsEmpty)) return null;
        _nextLookForOffers = diary.Now + SecondsBetweenLooksForOffers;
        foreach (var slot in slots.FindAll(IsEmpty)) World.SendEvent.ContractCreated(new() { Index = slot.Index });
        return 1;

        static bool IsEmpty(InGameContractSlot slot) => slot.IgContract is null;
    }

    private double? ClaimTickets()
    {
        if (Owner.Events.GetLeague() < 1 || Owner.Events.GetEventToDisplay() is not { } played || played.IsObsolete()) return null;
        for (var i = 0; i < played.LeagueInfo.Targets.Count; i++)
        {
            if (!played.IsTargetCollectable(i)) continue;
            World.SendEvent.EventTargetCollect(played.Info.ID, i);
            diary.Aims.ReachTarget(played, i);
            return 4;
        }
        // The tier is collected only once the loop has found no single target left to collect.
        World.SendEvent.EventTierCollect(played.Info.ID);
        return 4;
    }

    /// <summary>Each offer can be had once a week. Lorries and decorations are left to collectors.</summary>
    private double? SpendTickets()
    {
        if (Owner.Events.Live is not { } played) return null;
        foreach (var (index, offer) in played.LeagueInfo.Shop.Index())
        {
            // ShopPurchased is read by the offer's place in the whole shop, so the list must not
            // be filtered before it is numbered.
            if (played.ShopPurchased[index] > 0 || offer.TicketCost > Owner.Events.Tickets) continue;
            if (offer.Item.Reward is VehicleRewardBase or DecorationReward || (offer.Item.Reward is BoosterReward && !HasTimeForBooster)) continue;
            World.SendEvent.EventShopPurchase(played.Info.ID, index);
            diary.Count("things from the event's shop");
            return 5;
        }
        return null;
    }

    /// <summary>Does for the aims what running the company wouldn't bring about by itself.</summary>
    private double? Pursue() =>
        Dispatcher.OpenJobs.Select(Pursue).Concat(Dispatcher.OpenContracts.Select(Pursue)).FirstOrDefault(seconds => seconds is not null);

    /// <summary>
    /// Where a guard fails, as when a factory is already being upgraded, the job gives null and the
    /// next one is tried. The queries are lazy, so nothing after the first job that yields seconds
    /// is acted on.
    /// </summary>
    private double? Pursue(GoalSystem.TaskData job) => job switch
    {
        GoalSystem.BuyVehicle { Type: { } type } => BuyWanted(Parameters.Current.VehicleInfos[type]),
        GoalSystem.Place { Type: Buildables.GasStation } => BuildGasStation(),
        GoalSystem.Upgrade { Type: Buildables.Facility } when !World.FacilityList.Exists(factory => factory.IsUpgrading) =>
            UpgradeOneOf(World.FacilityList.Where(factory => factory.Area is { Unlocked: true }).OrderBy(factory => factory.UpgradeStatus.RequiredCost)),
        GoalSystem.UpgradeRoad road => UpgradeShortestRoad(road.Target),
        GoalSystem.BuildRoad road when World.Cities.Find(city => city.CommonType == road.Target.Item1) is { Area.Unlocked: true } town =>
            BuildRoadTo(town),
        _ => null,
    };

    private double? Pursue(ContractActionData contract)
    {
        // The goal is the highest road level open to the player; FindLast finds it only while the
        // list runs from low to high.
        if (contract is RoadLevelUpData)
            return UpgradeShortestRoad(Parameters.Current.RoadLevelInfos.FindLast(level => level.UnlockPlayerLevel <= _level)!.Level);
        if (contract is not VehicleLevelUpData { TypeString: var type }) return null;

        // Another lorry is bought only if none of this type can go up a level. If one can but
        // costs too much, the answer is null and nothing is bought.
        var fleet = World.VehicleList.FindAll(lorry => lorry.TypeInfo.Type == type && CanUpgrade(lorry));
        return fleet.Count > 0 ? UpgradeOneOf(fleet) : BuyWanted(Parameters.Current.VehicleInfos[type]);
    }

    /// <summary>In a full garage the cheapest lorry that nobody drives makes room.</summary>
    private double? BuyWanted(Parameters.VehicleInfo type)
    {
        if (type.GetPrice().Amount > Owner.Coins) return SaveUp(type.GetPrice().Amount);
        if (World.VehicleList.Count < Owner.GarageLevelInfo.Capacity) return Buy(type);
        // Lorries with a route are never sold here; if each has one, the wish has to wait.
        if (World.VehicleList.Where(lorry => lorry.Route is null).MinBy(lorry => lorry.RefundValue) is not { } spare) return null;
        World.SendEvent.VehicleSell(spare);
        // The sale's 5 seconds and the purchase's 7 make 12.
        return 5 + Buy(type);
    }

    private double? BuildGasStation()
    {
        var price = Parameters.Current.GasStationLevelInfos[0].Cost;
        if (price > Owner.Coins) return SaveUp(price);
        var rules = Parameters.Current.GasStationPlacementCollision;
        // The ground is sought before anything is paid, so a failed search costs nothing.
        if (Surveyor.FindRoadside(rules, place => Vector3.Distance(place, World.Cities[0].Position)) is not { } roadside) return null;

        Owner.PayWithCoins(price);
        GasStationData.HandlePlace(roadside, price, roadside.WorldPosition, Quaternion.Identity);
        diary.Spend(price, "gas stations");
        return 14;
    }

    /// <summary>One step towards a level. When all roads have it, a new lane is built for the purpose.</summary>
    private double? UpgradeShortestRoad(int level)
    {
        // Roads are compared by the whole cost up to the wanted level, though only one level is
        // paid below: for level 4, a road at 2 is judged by both steps and then raised to 3.
        var road = World.Roads
            .Where(road => road.Level < level && road.Nodes.All(node => node.Area is { Unlocked: true }))
            .MinBy(road => road.UpgradeCoinCostToLvl(level));
        if (road is null) return Surveyor.FindLane() is { } lane ? Build(lane, "nowhere") : null;

        var coins = road.UpgradeCoinCostToLvl(road.Level + 1);
        if (coins > Owner.Coins) return SaveUp(coins);
        Owner.PayWithCoins(coins);
        RoadData.UpgradeRoads([road.ID], road.Level + 1, Price.NewCoinPrice(coins));
        diary.Spend(coins, "road levels");
        return 5;
    }

    /// <summary>
    /// Keeps the dearest wish: with 500 noted, 300 changes nothing. Null lets the caller try other
    /// steps in the meantime.
    /// </summary>
    private double? SaveUp(long coins)
    {
        _wish = Math.Max(_wish, coins);
        return null;
    }
}
