using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Player;

/// <summary>What is done with money when every driver has work.</summary>
public sealed partial class Manager
{
    /// <summary>Shown to whoever needs coins for something that isn't bought here.</summary>
    private static readonly Action Nothing = static () => { };

    private readonly HashSet<string> _withoutGround = [];

    private double? Invest() => EnlargeGarage() ?? BuyLorry() ?? BuildFactory() ?? BuildBusStop() ?? UpgradeRoads() ?? UpgradeLorry();

    /// <summary>Coins that nothing better waits for.</summary>
    private static long Spare(long wish) => Owner.Coins - wish;

    private static double? EnlargeGarage()
    {
        if (World.VehicleList.Count < Owner.GarageLevelInfo.Capacity - 1 || Owner.GarageLevelInfo.NextLevel is not { } next) return null;
        var notes = GarageUpgrade.GetPrice(Owner.GarageLevelInfo, next);
        if (!Owner.TryPayNotes(notes, "")) return null;
        GarageUpgrade.GarageLevelUpgrade(next, notes);
        return 5;
    }

    private double? BuyLorry()
    {
        var count = World.VehicleList.Count;
        var wanted = _hauls.Find(haul => !World.VehicleList.Exists(lorry => (lorry.Route is null || IsIdle(lorry.Route)) && lorry.TypeInfo.CanTransport(haul.Cargo)));
        var hasRoom = count < Math.Min(Owner.GarageLevelInfo.Capacity, Owner.DriverCountWithExtras + 1 + Owner.DriverCount / 6);
        if (!hasRoom || wanted.Cargo is null) return null;

        var shop = Parameters.Current.VehicleInfos.Values.Where(type => type is { IsPremium: false, ExcludeFromShop: false } && type.IsUnlocked(Owner, 1) && type.CanTransport(wanted.Cargo)).ToList();
        if (shop.Count == 0) return null;
        var affordable = shop.FindAll(type => type.GetPrice().Amount <= Owner.Coins * 0.9);
        if (affordable.Count == 0)
        {
            _wish = Math.Max(_wish, shop.Min(type => type.GetPrice().Amount));
            return null;
        }

        var choice = affordable.MaxBy(type => type.LevelInfos[0].MaxCargoCount * type.LevelInfos[0].Speed * (type.CargoResources.Contains(HardCodedTransportableCategoryType.Universal) ? 1.5 : 1))!;
        if (World.SendEvent.VehiclePurchase(choice, "", null, Nothing) is null) return null;
        diary.Spend(choice.GetPrice().Amount, "lorries");
        diary.Say($"bought a {choice.Type} for {choice.GetPrice().Amount}");
        return 7;
    }

    private double? BuildFactory()
    {
        var choice = Parameters.Current.FacilityInfos.Values
            .Where(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel <= _level && !_withoutGround.Contains(type.Type) && !World.FacilityList.Exists(factory => factory.TypeInfo == type))
            .MinBy(type => type.UnlockCost);
        if (choice is null) return null;
        if (choice.UnlockCost > Owner.Coins)
        {
            _wish = Math.Max(_wish, choice.UnlockCost);
            return null;
        }

        var makers = choice.Production.SelectMany(cargo => cargo.Requirements.Keys).Select(FindAnyMaker).OfType<FacilityData>().ToList();
        var towns = World.Cities.FindAll(city => city.Area is { Unlocked: true });
        if (Surveyor.FindGround(Parameters.Current.FacilityPlacementCollision, Rate) is not { } position)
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

        float Rate(Vector3 place) => makers.Sum(maker => Vector3.Distance(maker.Position, place)) + 0.7f * towns.Min(town => Vector3.Distance(town.Position, place));
    }

    private static FacilityData? FindAnyMaker(Parameters.TransportableInfo cargo) => World.FacilityList.Find(facility => facility.Area is { Unlocked: true } && facility.Exports.Contains(cargo));

    private double? BuildBusStop()
    {
        var stops = World.BusStops;
        var price = Parameters.Current.BusStopLevelInfos[0].Cost;
        if (!Owner.BusStopsUnlocked || stops.Count >= Owner.BusStopBuildLimit || price > Owner.Coins * 0.8) return null;

        var towns = World.Cities.FindAll(city => city.Area is { Unlocked: true } && city.RoadConnections.Count > 0);
        var town = towns[stops.Count % towns.Count];
        if (Surveyor.FindRoadside(Parameters.Current.BusStopPlacementCollision, place => MathF.Abs(Vector3.Distance(place, town.Position) - 60)) is not { } roadside) return null;

        if (!Owner.TryPayCoins(price, Nothing)) return null;
        BusStopData.HandlePlace(roadside, price, roadside.WorldPosition, Quaternion.Identity);
        diary.Spend(price, "bus stops");
        diary.Say($"built a bus stop near {town} for {price}");
        return 14;
    }

    /// <summary>All of them, one level up.</summary>
    private double? UpgradeRoads()
    {
        var level = World.Roads.Min(road => road.Level) + 1;
        if (Parameters.Current.RoadLevelInfos.Find(info => info.Level == level) is not { } next || next.UnlockPlayerLevel > _level) return null;
        var roads = World.Roads.FindAll(road => road.Level < level && road.Nodes.All(node => node.Area is { Unlocked: true }));
        var coins = roads.Sum(road => (long)road.UpgradeCoinCostToLvl(level));
        if (roads.Count == 0 || coins > Spare(_wish) / 2) return null;

        if (!Owner.TryPayCoins(coins, Nothing)) return null;
        RoadData.UpgradeRoads(roads.ConvertAll(road => road.ID), level, Price.NewCoinPrice((int)coins));
        diary.Spend(coins, "road levels");
        diary.Say($"{roads.Count} roads reach level {level} for {coins}");
        return 14;
    }

    private double? UpgradeLorry()
    {
        var lorry = World.VehicleList
            .Where(vehicle => vehicle is { TypeInfo.IsPremium: false, LevelInfo.NextLevel: { } next } && next.UnlockPlayerLevel <= _level)
            .MinBy(vehicle => vehicle.UpgradeCost);
        if (lorry is null || lorry.UpgradeCost > Spare(_wish) / 2) return null;

        var price = Price.NewCoinPrice(lorry.UpgradeCost);
        if (!Owner.TryPayPrice(price, Nothing)) return null;
        diary.Spend(price.Amount, "lorry levels");
        VehicleData.UpgradeVehicles([lorry.ID], lorry.Level + 1, lorry.TypeInfo.Type, price);
        return 4;
    }
}
