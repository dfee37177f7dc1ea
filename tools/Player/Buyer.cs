using Client.Samples;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Vehicles;

namespace Player;

/// <summary>Decides which lorry and which factory come next. It only looks at the world: the deeds are the player's.</summary>
public static class Buyer
{
    /// <summary>Those that the level allows, the cheapest first.</summary>
    public static IEnumerable<Parameters.FacilityInfo> MissingFactories => Parameters.Current.FacilityInfos.Values
        .Where(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel <= Owner.LevelInfo.Level)
        .Where(type => !World.FacilityList.Exists(factory => factory.TypeInfo == type))
        .OrderBy(type => type.UnlockCost);

    private static SandboxData World => SandboxData.Client!;
    private static PlayerData Owner => World.Player!;

    /// <summary>Chooses for an urgent haul that no free lorry can do: the best that can be afforded, or else the cheapest, to save up for.</summary>
    public static Parameters.VehicleInfo? ChooseLorry(Dispatcher dispatcher)
    {
        var count = World.VehicleList.Count;
        var hasBuses = World.VehicleList.Count(lorry => IsBus(lorry.TypeInfo)) >= count / 6;
        var free = World.VehicleList.FindAll(lorry => lorry.Route is null || dispatcher.IsIdle(lorry.Route));
        var wanted = dispatcher.Hauls.Find(haul => haul.IsUrgent && !(hasBuses && haul.Cargo.Type == HardCodedTransportableType.Commoner)
            && !free.Exists(lorry => lorry.TypeInfo.CanTransport(haul.Cargo)));
        var hasRoom = count < Math.Min(Owner.GarageLevelInfo.Capacity, Owner.DriverCountWithExtras + 1 + Owner.DriverCount / 6);
        if (!hasRoom || wanted.Cargo is null) return null;

        var shop = Parameters.Current.VehicleInfos.Values
            .Where(type => type is { IsPremium: false, ExcludeFromShop: false } && type.IsUnlocked(Owner, 1) && type.CanTransport(wanted.Cargo))
            .ToList();
        return shop.Where(CanAfford).MaxBy(type => Rate(type, 1)) ?? shop.MinBy(type => type.GetPrice().Amount);
    }

    /// <summary>Drivers are rare, so each of them should have a good lorry. The worst one that nobody drives goes.</summary>
    public static (VehicleData Worst, Parameters.VehicleInfo Better)? ChooseReplacement(long budget)
    {
        var worst = World.VehicleList
            .Where(lorry => lorry is { Route: null, TypeInfo.IsPremium: false } && !IsBus(lorry.TypeInfo))
            .MinBy(lorry => Rate(lorry.TypeInfo, lorry.Level));
        var better = Parameters.Current.VehicleInfos.Values
            .Where(type => type is { IsPremium: false, ExcludeFromShop: false } && type.IsUnlocked(Owner, 1))
            .Where(type => !IsBus(type) && type.GetPrice().Amount < budget)
            .MaxBy(type => Rate(type, 1) / (1 + World.VehicleList.Count(lorry => lorry.TypeInfo == type) / 4));
        return worst is null || better is null || Rate(better, 1) < 1.2 * Rate(worst.TypeInfo, worst.Level) ? null : (worst, better);
    }

    public static bool CanAfford(Parameters.VehicleInfo type) => type.GetPrice().Amount <= Owner.Coins * 0.9;

    public static bool IsBus(Parameters.VehicleInfo type) => type.CanTransport(Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner]);

    /// <summary>The units that such a lorry carries in a while; more, if it takes everything.</summary>
    public static double Rate(Parameters.VehicleInfo type, int level) =>
        type.LevelInfos[level - 1].MaxCargoCount * type.LevelInfos[level - 1].Speed
            * (type.CargoResources.Contains(HardCodedTransportableCategoryType.Universal) ? 1.5 : 1);

    /// <summary>Near those who make its ingredients, and not far from a town.</summary>
    public static Vector3? FindGround(Parameters.FacilityInfo factory)
    {
        var makers = factory.Production.SelectMany(cargo => cargo.Requirements.Keys).Select(FindAnyMaker).OfType<FacilityData>().ToList();
        var towns = World.Cities.FindAll(city => city.Area is { Unlocked: true });
        return Surveyor.FindGround(Parameters.Current.FacilityPlacementCollision, place =>
            makers.Sum(maker => Vector3.Distance(maker.Position, place)) + 0.7f * towns.Min(town => Vector3.Distance(town.Position, place)));
    }

    private static FacilityData? FindAnyMaker(Parameters.TransportableInfo cargo) =>
        World.FacilityList.Find(facility => facility.Area is { Unlocked: true } && facility.Exports.Contains(cargo));
}
