/*
 * Turns coins, and notes for the garage, into growth. Invest tries its steps in a fixed order and
 * ends with the first that returns seconds; null means that nothing was bought. A lorry or factory
 * that is still too dear raises _wish, and later steps such as road and lorry upgrades may spend
 * only half of what lies above it, so the order in Invest is also the order of priority.
 * WatchQueues gathers waiting times in _queues, from which UpgradeFactory chooses where to build.
 */
using Client.Samples;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Player;

/// <summary>The ways to spend money when every driver has work.</summary>
public sealed partial class Manager
{
    /// <summary>Shown to whoever needs coins for something that isn't bought here.</summary>
    private static readonly Action Nothing = static () => { };

    /// <summary>Lorries times seconds.</summary>
    private const double LongQueue = 240;

    /// <summary>
    /// Types for which the search for ground has failed, so that BuildFactory moves on to the next
    /// type instead of searching again.
    /// </summary>
    private readonly HashSet<string> _withoutGround = [];

    /// <summary>How long lorries have waited at each place, by its ID.</summary>
    private readonly Dictionary<int, double> _queues = [];

    /// <summary>A grown company has only a few of the factories that somebody would have built on the way to its level.</summary>
    public static void FundMissingFactories(SandboxData world) => world.Player!.Coins += Parameters.Current.FacilityInfos.Values
        .Where(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel < world.Player.LevelInfo.Level)
        .Where(type => !world.FacilityList.Exists(factory => factory.TypeInfo == type))
        .Sum(type => (long)type.UnlockCost);

    /// <summary>
    /// Pursue stands ahead of the upgrades, so what jobs and contracts ask for gets the coins
    /// first.
    /// </summary>
    private double? Invest() =>
        EnlargeGarage() ?? BuyLorry() ?? BuildFactory() ?? BuildBusStop() ?? Pursue()
        ?? UpgradeRoads() ?? ReplaceLorry() ?? UpgradeLorry() ?? UpgradeBusStop() ?? UpgradeFactory();

    /// <summary>Coins that nothing better waits for.</summary>
    private static long Spare(long wish) => Owner.Coins - wish;

    private double? EnlargeGarage()
    {
        // Acts when one place is left: with a capacity of 10, from the ninth lorry on. It costs
        // notes, so _wish plays no part.
        if (World.VehicleList.Count < Owner.GarageLevelInfo.Capacity - 1 || Owner.GarageLevelInfo.NextLevel is not { } next) return null;
        var notes = GarageUpgrade.GetPrice(Owner.GarageLevelInfo, next);
        if (!Owner.TryPayNotes(notes, "")) return null;
        GarageUpgrade.GarageLevelUpgrade(next, notes);
        diary.SpendNotes(notes, "garage");
        return 5;
    }

    private double? BuyLorry()
    {
        if (Buyer.ChooseLorry(_dispatcher) is not { } type) return null;
        // A lorry that can't be afforded yet becomes the wish, which makes the later steps save
        // for it.
        return Buyer.CanAfford(type) ? Buy(type) : SaveUp(type.GetPrice().Amount);
    }

    private double? ReplaceLorry()
    {
        if (Buyer.ChooseReplacement(Spare(_wish) / 2) is not var (worst, better)) return null;

        diary.Say($"sold a {worst.TypeInfo.Type}");
        // Selling first frees the place in the garage that the better lorry takes.
        World.SendEvent.VehicleSell(worst);
        return 5 + Buy(better);
    }

    private double? Buy(Parameters.VehicleInfo type)
    {
        // Null means that the purchase didn't come about; then nothing is written down and no time
        // passes.
        if (World.SendEvent.VehiclePurchase(type, "", null, Nothing) is null) return null;
        diary.Spend(type.GetPrice().Amount, "lorries");
        diary.Say($"bought a {type.Type} for {type.GetPrice().Amount}");
        return 7;
    }

    private double? BuildFactory()
    {
        // Only the first type that isn't ruled out is looked at. If it is too dear it becomes the
        // wish, and no cheaper one further down is built in its place.
        var choice = Buyer.MissingFactories.FirstOrDefault(type => !_withoutGround.Contains(type.Type));
        if (choice is null) return null;
        if (choice.UnlockCost > Owner.Coins)
        {
            _wish = Math.Max(_wish, choice.UnlockCost);
            return null;
        }

        // Ground is sought before paying, so a failure costs only the search.
        if (Buyer.FindGround(choice) is not { } position)
        {
            _withoutGround.Add(choice.Type);
            diary.Say($"no ground for the {choice.Type}");
            return null;
        }

        if (!Owner.TryPayCoins(choice.UnlockCost, Nothing)) return null;
        FacilityData.HandlePlace(null, choice, position, Quaternion.Identity);
        diary.Spend(choice.UnlockCost, "factories");
        diary.Say($"built the {choice.Type} for {choice.UnlockCost}");
        return 22;
    }

    private double? BuildBusStop()
    {
        var stops = World.BusStops;
        var price = Parameters.Current.BusStopLevelInfos[0].Cost;
        // A bus stop may take up to 80 percent of the coins: one for 800 needs 1,000. It doesn't
        // look at _wish.
        if (!Owner.BusStopsUnlocked || stops.Count >= Owner.BusStopBuildLimit || price > Owner.Coins * 0.8) return null;

        var towns = World.Cities.FindAll(city => city.Area is { Unlocked: true } && city.RoadConnections.Count > 0);
        // The towns take turns: with 3 towns and 4 stops, the next goes to index 1. There has to
        // be at least one connected town, as the remainder is taken by their number.
        var town = towns[stops.Count % towns.Count];
        // The measure is zero at a distance of 60 from the town; places at 50 and 70 both get 10.
        if (Surveyor.FindRoadside(Parameters.Current.BusStopPlacementCollision, place => MathF.Abs(Vector3.Distance(place, town.Position) - 60)) is not { } roadside)
            return null;

        if (!Owner.TryPayCoins(price, Nothing)) return null;
        BusStopData.HandlePlace(roadside, price, roadside.WorldPosition, Quaternion.Identity);
        diary.Spend(price, "bus stops");
        diary.Say($"built a bus stop near {town} for {price}");
        return 14;
    }

    /// <summary>All of them, one level up.</summary>
    private double? UpgradeRoads()
    {
        var roads = World.Roads.FindAll(road => road.Nodes.All(node => node.Area is { Unlocked: true }));
        // The weakest road sets the goal: levels 2, 2 and 3 give 3, and only the first two are
        // paid for. Min needs at least one road on unlocked ground.
        var level = roads.Min(road => road.Level) + 1;
        if (Parameters.Current.RoadLevelInfos.Find(info => info.Level == level) is not { } next || next.UnlockPlayerLevel > _level) return null;
        roads.RemoveAll(road => road.Level >= level);
        // Added up as long, since the sum over many roads can outgrow an int.
        var coins = roads.Sum(road => (long)road.UpgradeCoinCostToLvl(level));
        if (roads.Count == 0 || coins > Spare(_wish) / 2) return null;

        if (!Owner.TryPayCoins(coins, Nothing)) return null;
        RoadData.UpgradeRoads(roads.ConvertAll(road => road.ID), level, Price.NewCoinPrice((int)coins));
        diary.Spend(coins, "road levels");
        diary.Say($"{roads.Count} roads reach level {level} for {coins}");
        return 14;
    }

    private double? UpgradeLorry() => UpgradeOneOf(World.VehicleList.Where(CanUpgrade));

    private bool CanUpgrade(VehicleData lorry) => lorry is { TypeInfo.IsPremium: false, LevelInfo.NextLevel: { } next } && next.UnlockPlayerLevel <= _level;

    private double? UpgradeOneOf(IEnumerable<VehicleData> lorries)
    {
        // If the cheapest upgrade is beyond half of the spare coins, the dearer ones are too, so
        // no other is tried.
        var lorry = lorries.MinBy(vehicle => vehicle.UpgradeCost);
        if (lorry is null || lorry.UpgradeCost > Spare(_wish) / 2) return null;

        var price = Price.NewCoinPrice(lorry.UpgradeCost);
        if (!Owner.TryPayPrice(price, Nothing)) return null;
        diary.Spend(price.Amount, "lorry levels");
        VehicleData.UpgradeVehicles([lorry.ID], lorry.Level + 1, lorry.TypeInfo.Type, price);
        return 4;
    }

    private double? UpgradeBusStop()
    {
        // The lowest stop goes first, among those whose next level is open to the player.
        var stop = World.BusStops.Where(stop => stop.LevelInfo.NextLevel is { } next && next.UnlockPlayerLevel <= _level).MinBy(stop => stop.Level);
        if (stop?.LevelInfo.NextLevel is not { } better || better.Cost > Spare(_wish) / 2 || !Owner.TryPayCoins(better.Cost, Nothing)) return null;

        // The stop is raised before the event is sent, and the diary then reads the level it has
        // reached.
        stop.TryLevelUp();
        World.SendEvent.BusStopUpgrade(stop);
        diary.Spend(better.Cost, "bus stops");
        diary.Say($"a bus stop reaches level {stop.Level} for {better.Cost}");
        return 4;
    }

    /// <summary>Where lorries have queued for long, as soon as nobody needs the place.</summary>
    private double? UpgradeFactory() =>
        UpgradeOneOf(World.FacilityList.Where(factory => _queues.GetValueOrDefault(factory.ID) > LongQueue).OrderByDescending(factory => _queues[factory.ID]));

    /// <summary>
    /// The order of the sequence is the order of preference: UpgradeFactory puts the longest queue
    /// first, an upgrade job the lowest cost. A factory that can't be upgraded now is passed over
    /// for the next.
    /// </summary>
    private double? UpgradeOneOf(IEnumerable<FacilityData> factories)
    {
        if (_level < Parameters.Current.FacilityUpgradeAvailableLevel) return null;
        foreach (var factory in factories)
        {
            var coins = factory.UpgradeStatus.RequiredCost;
            // A factory at either end of a route with lorries on it is left alone, so the work
            // doesn't get in their way.
            if (factory.IsUpgrading || factory.LevelInfo.NextLevel is null || coins > Spare(_wish) / 2
                || World.Routes.Exists(route => route.Vehicles.Count > 0 && (route.Source == factory || route.Destination == factory))) continue;
            if (!Owner.TryPayCoins(coins, Nothing)) continue;

            World.SendEvent.FacilityUpgradeInvestment(factory, coins);
            // The count starts over, so the factory has to gather a long queue again before its
            // next turn.
            _queues[factory.ID] = 0;
            diary.Spend(coins, "factory levels");
            diary.Say($"work on level {factory.Level + 1} of the {factory.TypeName} begins for {coins}");
            return 5;
        }
        return null;
    }

    /// <summary>
    /// Each lorry in a queue of two or more adds the seconds passed: three lorries over 81 seconds
    /// make 243, just past LongQueue. A lone lorry isn't counted as waiting.
    /// </summary>
    private void WatchQueues(double seconds)
    {
        foreach (var factory in World.FacilityList)
            if (factory.VehicleQueue.Count > 1) _queues[factory.ID] = _queues.GetValueOrDefault(factory.ID) + seconds * factory.VehicleQueue.Count;
    }
}
