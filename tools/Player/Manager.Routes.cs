using Client.Samples;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Player;

/// <summary>Who drives what from where to where.</summary>
public sealed partial class Manager
{
    private const float UsualDistance = 160;

    /// <summary>Roads that can't be built now; a new road or area may change that.</summary>
    private readonly Dictionary<SandboxDataChildNode, int> _unreachable = [];

    private List<Haul> _hauls = [];
    private bool _missingRoad;

    private static int Truckload => World.VehicleList.Count == 0 ? 1 : World.VehicleList.Max(vehicle => vehicle.LevelInfo.MaxCargoCount);

    private double? Dispatch()
    {
        _hauls = PlanHauls();
        _missingRoad = false;
        foreach (var haul in _hauls)
            if (haul.Source.GetHeadingTo(haul.Target) is null && BuildRoad(haul) is { } seconds) return seconds;

        var isFull = BusyDrivers >= Owner.DriverCountWithExtras;
        var free = World.VehicleList.FindAll(vehicle => vehicle.Route is { } route ? IsIdle(route) || WaitsInVain(vehicle, route) : !isFull);
        return Dispatch(free, isUrgent: true) ?? Dispatch(free, isUrgent: false);
    }

    private double? Dispatch(List<VehicleData> free, bool isUrgent)
    {
        (double Score, Haul Haul, VehicleData Lorry, int Loads)? best = null;
        foreach (var haul in _hauls)
        {
            if (haul.IsUrgent != isUrgent || haul.Source.GetHeadingTo(haul.Target) is not { } way || FindLorry(free, haul.Cargo) is not { } lorry) continue;

            var busy = FindRoute(haul)?.Vehicles.Sum(vehicle => vehicle.LevelInfo.MaxCargoCount) ?? 0;
            var capacity = lorry.LevelInfo.MaxCargoCount;
            // Whoever comes to a factory too early keeps a driver waiting; one may.
            if (busy > 0 && haul.Cargo.Requirements.Count > 0 && GetStock(haul.Source, haul.Cargo) < capacity) continue;
            var loads = (int)MathF.Ceiling((haul.Units - busy) / (float)capacity);
            if (haul.Cargo.Requirements.Count > 0) loads = Math.Min(loads, 1 + GetStock(haul.Source, haul.Cargo) / capacity);
            if (loads <= 0) continue;

            var score = loads * (way.Distance + 60) / (busy / capacity + 1) * (1 + 0.3 * haul.Depth);
            if (best is null || score > best.Value.Score) best = (score, haul, lorry, loads);
        }
        return best is { } choice ? Send(choice.Haul, choice.Lorry, choice.Loads, free) : null;
    }

    private double Send(Haul haul, VehicleData best, int loads, List<VehicleData> free)
    {
        var route = RouteData.GetOrCreate(World, haul.Source, haul.Target, haul.Cargo)!;
        var parked = Owner.DriverCountWithExtras - BusyDrivers;
        var team = 0;
        foreach (var lorry in free.Where(lorry => lorry.TypeInfo == best.TypeInfo && lorry.Level == best.Level).Take(Math.Min(loads, 4 + Owner.DriverCount / 8)))
        {
            if (lorry.Route is null && parked-- <= 0) continue;
            World.SendEvent.VehicleRouteChange(lorry, route);
            team++;
        }
        diary.Say($"{team} x {best.TypeInfo.Type}: {haul.Cargo.Type} from {haul.Source.TypeName} to {haul.Target.TypeName}, {haul.Units} wanted");
        return 4 + 0.6 * team;
    }

    /// <summary>Supplies that no request waits for any more.</summary>
    private bool IsIdle(RouteData route) =>
        route.Destination is FacilityData { IsUpgrading: false } && !_hauls.Exists(haul => haul.Target == route.Destination && haul.Cargo == route.TransportableInfo);

    /// <summary>Somebody stands at a factory that can't fill his lorry, and nobody brings what it lacks, or others stand there already.</summary>
    private static bool WaitsInVain(VehicleData vehicle, RouteData route)
    {
        if (vehicle.CargoCount > 0 || vehicle.FacilityTheVehicleIsOnRightNow != route.Source || route.TransportableInfo.Requirements.Count == 0) return false;
        if (GetStock(route.Source, route.TransportableInfo) >= vehicle.LevelInfo.MaxCargoCount) return false;
        return route.Source.VehicleQueue.IndexOf(vehicle.ID) > 0 || !World.Routes.Exists(supply => supply.Destination == route.Source && supply.Vehicles.Count > 0);
    }

    /// <summary>What is there, and what can be made at once.</summary>
    private static int GetStock(SandboxDataChildFacility maker, Parameters.TransportableInfo cargo) => maker.CountInStorage(cargo) + maker.CouldProduceTransportableCount(cargo);

    private static RouteData? FindRoute(Haul haul) =>
        World.Routes.Find(route => route.Source == haul.Source && route.Destination == haul.Target && route.TransportableInfo == haul.Cargo);

    private static VehicleData? FindLorry(List<VehicleData> free, Parameters.TransportableInfo cargo) =>
        free.Where(vehicle => vehicle.TypeInfo.CanTransport(cargo)).MaxBy(vehicle => vehicle.LevelInfo.MaxCargoCount * 100 + vehicle.LevelInfo.Speed);

    private List<Haul> PlanHauls()
    {
        List<Haul> hauls = [];
        List<(double Worth, TransportableRequest Request)> open = [];
        foreach (var place in World.DataChildFacilityList)
            if (place is CityData { Area.Unlocked: true } or EntityContainerData or AllianceOfficeData or ShipData { Voyage.IsStarted: false })
                foreach (var request in place.Requests)
                    if (request is { IsNone: false, RemainingCount: > 0, IsCollected: false } && FindMaker(request.TransportableInfo, place) is { } maker)
                        open.Add((Rate(request, maker) * GetFavour(request), request));

        // Buses have nothing else to do, and lorries can't help them.
        var best = open.OrderByDescending(wish => wish.Worth).ToLookup(wish => wish.Request.TransportableInfo.Type == HardCodedTransportableType.Commoner);
        foreach (var (_, request) in best[true]) Plan(hauls, request.TransportableInfo, request.Facility, request.RemainingCount, 0, isUrgent: true);
        var urgent = 2 + Owner.DriverCount / 4;
        foreach (var (_, request) in best[false]) Plan(hauls, request.TransportableInfo, request.Facility, request.RemainingCount, 0, isUrgent: urgent-- > 0);
        return hauls;
    }

    /// <summary>Coins for the work. What is begun should be finished, and the harbour brings more than what it asks for.</summary>
    private static double Rate(TransportableRequest request, SandboxDataChildFacility maker) =>
        request.GetLengthCoinsMultiplier() * request.TransportableInfo.Value / CountHauls(request.TransportableInfo) / (GetDistance(maker, request.Facility) + UsualDistance) * (request.IsActive || request.Facility is not CityData ? 3 : 1);

    /// <summary>Adds a haul, from whoever is nearest, and those for what must be brought there first.</summary>
    private static void Plan(List<Haul> hauls, Parameters.TransportableInfo cargo, SandboxDataChildFacility target, int units, int depth, bool isUrgent)
    {
        if (FindMaker(cargo, target) is not { } maker) return;
        hauls.Add(new(maker, target, cargo, units, depth, isUrgent));
        // Only full loads leave a factory.
        var toMake = units + Truckload - maker.CountInStorage(cargo);
        foreach (var (ingredient, amount) in cargo.Requirements)
        {
            var missing = Math.Min(toMake * amount, maker.StorageCap(ingredient)) - maker.CountInStorage(ingredient);
            if (missing > 0) Plan(hauls, ingredient, maker, missing, depth + 1, isUrgent);
        }
    }

    private static int CountHauls(Parameters.TransportableInfo cargo) => 1 + cargo.Requirements.Sum(ingredient => ingredient.Value * CountHauls(ingredient.Key));

    private static SandboxDataChildFacility? FindMaker(Parameters.TransportableInfo cargo, SandboxDataChildNode target) => World.DataChildFacilityList
        .Where(place => place is FacilityData { IsUpgrading: false } or BusStopData && place.Area is { Unlocked: true } && place.Exports.Contains(cargo))
        .MinBy(maker => GetDistance(maker, target));

    private static float GetDistance(SandboxDataChildNode from, SandboxDataChildNode to) => from.GetHeadingTo(to)?.Distance ?? Vector3.Distance(from.Position, to.Position) * 1.3f + 60;

    private double? BuildRoad(Haul haul) => BuildRoadTo(haul.Source.RoadConnections.Count == 0 ? haul.Source : haul.Target);

    private double? BuildRoadTo(SandboxDataChildNode place)
    {
        // The way to a ship leads through its port.
        if (place is ShipData { Seaport: { } port }) place = port;
        if (place.RoadConnections.Count > 0 || _unreachable.GetValueOrDefault(place, -1) == World.Roads.Count + World.Areas.Count(area => area.Unlocked)) return null;
        if (Surveyor.FindRoad(place) is not { } plan)
        {
            _missingRoad = true;
            _unreachable[place] = World.Roads.Count + World.Areas.Count(area => area.Unlocked);
            diary.Say($"no way to {place.TypeName}");
            return null;
        }
        return Build(plan, place.TypeName);
    }

    private double? Build(RoadPlan plan, string towards)
    {
        if (plan.Price > Owner.Coins) return SaveUp(plan.Price);

        var road = World.SendEvent.RoadCreationIntent(plan.Draft.Finish());
        Owner.PayWithCoins(road.PurchaseCoinCost);
        diary.Spend(road.PurchaseCoinCost, "roads");
        diary.Say($"road towards {towards} for {road.PurchaseCoinCost}");
        return 14;
    }
}
