using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Goals;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Vehicles;

namespace Player;

/// <summary>Decides who drives what from where to where. It only looks at the world: the deeds are the player's.</summary>
public sealed class Dispatcher
{
    private const float UsualDistance = 160;

    public List<Haul> Hauls { get; private set; } = [];

    public static IEnumerable<GoalSystem.TaskData> OpenJobs => Owner.GoalManager.ListOpenTasks();

    public static IEnumerable<ContractActionData> OpenContracts => World.ContractSlots
        .Select(slot => slot.IgContract)
        .Where(contract => contract is { IsAccepted: true } && !contract.IsFinished())
        .Select(contract => contract!.Contract!.ActionData!);

    private static SandboxData World => SandboxData.Client!;
    private static PlayerData Owner => World.Player!;
    private static int BusyDrivers => World.VehicleList.Count(vehicle => vehicle.Route is not null);
    private static int Truckload => World.VehicleList.Count == 0 ? 1 : World.VehicleList.Max(vehicle => vehicle.LevelInfo.MaxCargoCount);

    /// <summary>The ship may take the deal, and somebody makes all that it asks for.</summary>
    public static bool CanLoad(ShipData ship, SeaportData port, SeaportSlot slot) =>
        slot is { IsPending: false, IsRefreshable: true } && slot.IsTradeDealAcceptable(ship)
        && slot.TradeDeal!.Requests.TrueForAll(wanted => FindMaker(Parameters.Current.TransportableInfos[wanted.Transportable], port) is not null);

    public void Plan() => Hauls = PlanHauls();

    /// <summary>The haul that needs lorries most, and those that should go: parked ones, and such as are of no use where they are.</summary>
    public (Haul Haul, List<VehicleData> Team)? Assign()
    {
        var isFull = BusyDrivers >= Owner.DriverCountWithExtras;
        var free = World.VehicleList.FindAll(vehicle => vehicle.Route is { } route ? IsIdle(route) || WaitsInVain(vehicle, route) : !isFull);
        return Assign(free, isUrgent: true) ?? Assign(free, isUrgent: false);
    }

    public string FindLack(bool isRoadMissing)
    {
        if (BusyDrivers >= Owner.DriverCountWithExtras) return "drivers";
        if (isRoadMissing) return "a way";
        var couldDrive = World.VehicleList.Exists(vehicle => vehicle.Route is null && Hauls.Exists(haul => vehicle.TypeInfo.CanTransport(haul.Cargo)));
        return couldDrive || Hauls.Count == 0 ? "requests" : "lorries";
    }

    private (Haul, List<VehicleData>)? Assign(List<VehicleData> free, bool isUrgent)
    {
        (double Score, Haul Haul, VehicleData Lorry, int Loads)? best = null;
        foreach (var haul in Hauls)
        {
            if (haul.IsUrgent != isUrgent || haul.Source.GetHeadingTo(haul.Target) is not { } way) continue;
            if (FindLorry(LeaveOutWaiting(free, haul), haul.Cargo) is not { } lorry) continue;

            var busy = FindRoute(haul)?.Vehicles.Sum(vehicle => vehicle.LevelInfo.MaxCargoCount) ?? 0;
            var capacity = lorry.LevelInfo.MaxCargoCount;
            // Whoever comes to a factory too early keeps a driver waiting; one may.
            if (busy > 0 && haul.Cargo.Requirements.Count > 0 && GetStock(haul.Source, haul.Cargo) < capacity) continue;
            var loads = (int)MathF.Ceiling((haul.Units - busy) / (float)capacity);
            if (haul.Cargo.Requirements.Count > 0) loads = Math.Min(loads, 1 + GetStock(haul.Source, haul.Cargo) / capacity);
            if (loads <= 0) continue;

            var score = loads * (way.Distance + 60) / (busy / capacity + 1) * (1 + 0.3 * haul.Depth);
            // Without a few lorries of their own they would wait for ever behind the orders of grown towns.
            if (haul.Target is ShipData or AllianceOfficeData && busy < 3 * capacity) score *= 100;
            if (best is null || score > best.Value.Score) best = (score, haul, lorry, loads);
        }
        return best is { } choice ? (choice.Haul, FormTeam(choice.Lorry, choice.Loads, LeaveOutWaiting(free, choice.Haul))) : null;
    }

    /// <summary>A driver who waits in vain at one factory isn't sent to wait at another, or he would go to and fro for ever.</summary>
    private List<VehicleData> LeaveOutWaiting(List<VehicleData> free, Haul haul) => free.FindAll(lorry =>
        lorry.Route is not { } route || IsIdle(route)
        || haul.Cargo.Requirements.Count == 0 || GetStock(haul.Source, haul.Cargo) >= lorry.LevelInfo.MaxCargoCount);

    private static List<VehicleData> FormTeam(VehicleData best, int loads, List<VehicleData> free)
    {
        var drivers = Owner.DriverCountWithExtras - BusyDrivers;
        var alike = free.Where(lorry => lorry.TypeInfo == best.TypeInfo && lorry.Level == best.Level);
        return [.. alike.Take(Math.Min(loads, 4 + Owner.DriverCount / 8)).Where(lorry => lorry.Route is not null || drivers-- > 0)];
    }

    /// <summary>Supplies that no request waits for any more.</summary>
    public bool IsIdle(RouteData route) =>
        route.Destination is FacilityData { IsUpgrading: false }
            && !Hauls.Exists(haul => haul.Target == route.Destination && haul.Cargo == route.TransportableInfo);

    /// <summary>Somebody stands at a factory that can't fill his lorry, and nobody brings what it lacks, or others stand there already.</summary>
    private static bool WaitsInVain(VehicleData vehicle, RouteData route)
    {
        if (vehicle.CargoCount > 0 || vehicle.FacilityTheVehicleIsOnRightNow != route.Source || route.TransportableInfo.Requirements.Count == 0) return false;
        if (GetStock(route.Source, route.TransportableInfo) >= vehicle.LevelInfo.MaxCargoCount) return false;
        return route.Source.VehicleQueue.IndexOf(vehicle.ID) > 0
            || !World.Routes.Exists(supply => supply.Destination == route.Source && supply.Vehicles.Count > 0);
    }

    /// <summary>The units that are there, and those that can be made at once.</summary>
    private static int GetStock(SandboxDataChildFacility maker, Parameters.TransportableInfo cargo) =>
        maker.CountInStorage(cargo) + maker.CouldProduceTransportableCount(cargo);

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
        request.GetLengthCoinsMultiplier() * request.TransportableInfo.Value / request.TransportableInfo.CountHauls()
            / (GetDistance(maker, request.Facility) + UsualDistance)
            * (request.IsActive || request.Facility is not CityData ? 3 : 1);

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

    public static SandboxDataChildFacility? FindMaker(Parameters.TransportableInfo cargo, SandboxDataChildNode target) => World.DataChildFacilityList
        .Where(place => place is FacilityData { IsUpgrading: false } or BusStopData && place.Area is { Unlocked: true } && place.Exports.Contains(cargo))
        .MinBy(maker => GetDistance(maker, target));

    private static float GetDistance(SandboxDataChildNode from, SandboxDataChildNode to) =>
        from.GetHeadingTo(to)?.Distance ?? Vector3.Distance(from.Position, to.Position) * 1.3f + 60;

    /// <summary>How much more a request is worth for what else it brings.</summary>
    private static double GetFavour(TransportableRequest request)
    {
        var (cargo, place) = (request.TransportableInfo, request.Facility);
        var delivery = new GoalSystem.Delivery { Source = FindMaker(cargo, place)!.CommonType, Target = place.CommonType, Resource = cargo.Type };
        var completion = new GoalSystem.CompleteCityRequest { Type = request.Length, Target = place.CommonType, Resource = cargo.Type };
        if (OpenJobs.Any(job => job.Match(delivery) || job.Match(completion))) return 20;
        if (place is AllianceOfficeData or ShipData || OpenContracts.Any(contract => Serves(request, contract))) return 10;
        return Owner.Events.Live?.LeagueInfo.IsObjective(place, cargo) == true ? 1.5 : 1;
    }

    private static bool Serves(TransportableRequest request, ContractActionData contract) => contract switch
    {
        TransportData transport => transport.TypeStrings.Contains(request.TransportableInfo.Type),
        CompleteRequestData requests => RequestCompleteHelper.Compare(requests.Length, request.Length),
        _ => false,
    };
}
