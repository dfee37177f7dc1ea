/*
 * Founds a new client world and lets a company grow in it to a given player level. Found describes
 * the owner, creates the world and runs Grow, which calls the building steps in a fixed order.
 * Ground, roadsides and roads come from Surveyor, which reads SandboxData.Client, so the world
 * must be the client's before anything is built. Distances from Home, the first town with a road,
 * decide much of what goes where. Nearly every amount follows from the level.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Vehicles;

namespace Client.Samples;

/// <summary>
/// A company as somebody may have it who has played up to a level: something of each kind that the level allows, all of it where
/// the rules would let it stand, and room and money for more.
/// </summary>
public sealed class GrownCompany
{
    public const string ID = "GROWN001";
    public const string Name = "Quillow Carriers";

    private const int ParkedLorries = 3;
    private const int MostFactories = 8;
    private const int MostRoadsToAPlace = 3;
    /// <summary>
    /// Counted in full loads of the chosen lorry type, so that an order is still open while two
    /// lorries serve it.
    /// </summary>
    private const int LoadsOfAnOrder = 12;

    private static readonly string[] TutorialModules = ["Module1", "Module2Short", "MiniJob", "MiniNameCreator", "BigBoy", "Seaport", "Alliance", "Events"];

    private readonly SandboxData _world;
    private readonly int _level;

    private GrownCompany(SandboxData world) => (_world, _level) = (world, world.Player!.LevelInfo.Level);

    private static Parameters Rules => Parameters.Current;
    private PlayerData Owner => _world.Player!;
    /// <summary>
    /// Needs a start world in which some town already has a road.
    /// </summary>
    private CityData Home => _world.Cities.Find(city => city.RoadConnections.Count > 0)!;
    /// <summary>
    /// Sorted anew at each call. Home comes first if its area is unlocked, as its distance is 0,
    /// and callers use the index as a rank.
    /// </summary>
    private List<CityData> Towns =>
        [.. _world.Cities.Where(city => city.Area is { Unlocked: true }).OrderBy(city => Vector3.Distance(city.Position, Home.Position))];

    /// <summary>Its world becomes the client's, at the present time of the model. It has no views and no server.</summary>
    /// <param name="level">The player's level.</param>
    /// <param name="id">The player's ID.</param>
    public static SandboxData Found(int level, string id = ID)
    {
        var country = Parameters.GetSandboxBootstrap()!;
        country.CreatedWithVersion = SimulatorProtocol.SimulationVersion;
        // The checkpoints are written into the serialized country, before the world is made from
        // it.
        foreach (var module in TutorialModules) country.TutorialCheckpoints[module] = SandboxData.TutorialDone;
        var world = new SandboxData(country, new PlayerData(DescribeOwner(level, id), isClient: true), isClient: true);
        new GrownCompany(world).Grow();
        return world;
    }

    private static PlayerData.Serialized DescribeOwner(int level, string id)
    {
        // A level missing from the table throws here, before any world exists.
        var info = Rules.PlayerLevelInfos.Find(info => info.Level == level)
            ?? throw new ArgumentOutOfRangeException(nameof(level), level, "No company has this level");
        var now = Timekeeper.CurrentPhysicsStamp;
        // Level 20 gives a start 12 * 19 = 228 hours ago, 300 + 60 * 20 = 1500 notes and 40 voyage
        // tokens. The fuel is three quarters of the pool in whole numbers: a pool of 50 gives 37.
        var owner = new PlayerData.Serialized
        {
            ID = id,
            CompanyName = Name,
            HasGeneratedCompanyName = true,
            OldPlayerCustomNameSeen = true,
            OldPlayerCustomNameCreated = true,
            Level = level,
            HQLevel = info.hqLevel,
            DriverCount = info.DriverCount,
            StartedSBSVersion = SimulatorProtocol.SimulationVersion,
            StartedStamp = now - QelTimespan.FromHours(12 * (level - 1)),
            FuelGenerationLast = now,
            Coins = 5000 + 10_000 * (long)info.EconomyScaleMultiplier,
            Notes = 300 + 60 * level,
            Fuel = info.FuelPoolCapacity * 3 / 4,
            Tokens = new() { [PlayerToken.TokenType.Voyage] = 2 * level },
            Events = new(Rules.StartingEventTickets),
            Experiments = new(),
        };
        // Set after the initializer because it repeats the notes computed there: the highest
        // amount ever held can't be below the present one.
        owner.MaxCashPlayerEverHad = owner.Notes;
        owner.Experiments.SetExperimentForNewPlayer();
        return owner;
    }

    private void Grow()
    {
        // Areas come first, since towns, farms and ground count only in unlocked land. Farms get
        // their roads before the factories, which need connected makers, and lorries come last
        // because they need farms and towns joined by road.
        foreach (var area in _world.Areas) area.CheckUnlock();
        GrowTowns();
        ConnectFarms();
        OpenSeaport();
        BuildFactories();
        BuildStops();
        BuildWarehouse();
        BuildDecoration();
        SendLorries();
        ParkLorries();
        _world.SendEvent.CreateBrokenVehicle();
        // Building by events leaves packets in the outgoing queue, and there is no server to take
        // them. The queue and its pointer are reset together, so that the pointer doesn't stand
        // beyond an empty list.
        _world.PacketQueueOut.Clear();
        _world.PacketQueuePointerOut = 0;
    }

    /// <summary>Those near home have been served longest.</summary>
    private void GrowTowns()
    {
        // Every two ranks away from home cost one level, down to entry 0. At level 20 with a long
        // enough table, size is 6: ranks 0 and 1 get entry 6, ranks 2 and 3 entry 5.
        var size = Math.Min(_level / 3, Rules.CityLevelInfos.Count - 1);
        foreach (var (rank, town) in Towns.Index())
        {
            town.Experience = Rules.CityLevelInfos[Math.Max(0, size - rank / 2)].RequiredXP;
            town.AddEmptyRequests();
        }
    }

    /// <summary>The nearest farm of each kind. The others stay for the player to connect.</summary>
    private void ConnectFarms()
    {
        // The order by distance makes DistinctBy keep the nearest farm of each type. ToList
        // completes the choice before Connect starts to change the world.
        var farms = _world.FacilityList.Where(farm => farm.Area is { Unlocked: true }).OrderBy(farm => Vector3.Distance(farm.Position, Home.Position));
        foreach (var farm in farms.DistinctBy(farm => farm.TypeInfo).Take(1 + _level).ToList()) Connect(farm);
    }

    private void OpenSeaport()
    {
        // The level must be above the unlock level, not just equal to it. Without such a ruin
        // there is no port, no ship and no deal.
        if (_world.EntityContainers.Find(ruin => _level > ruin.TypeInfo.UnlockPlayerLevel) is not { } ruin) return;

        ruin.OpenContainer(skipRequirements: true);
        var seaport = _world.Seaports[0];
        Connect(seaport);
        var type = Rules.ShipInfos.Values.MinBy(type => type.LevelInfos[0].UnlockPlayerLevel)!;
        ShipData.Create(_world, new ShipCreationParam { ID = _world.AllocateUniqueNodeID(), Level = 1, Type = type.Type });
        // A slot for which no deal can be made is left as it is.
        for (var slot = 0; slot < seaport.TradeSlots.Count; slot++)
            if (TradeManager.GenerateTradeDeal(_world, seaport) is { } deal) seaport.SetupTradeDeal(deal, slot, hasDelay: false);
    }

    private void BuildFactories()
    {
        // Level 20 allows 1 + 20 / 4 = 6 factories; from level 28 on the limit of 8 holds.
        var room = Math.Min(MostFactories, 1 + _level / 4);
        foreach (var type in Rules.FacilityInfos.Values.Where(type => type.Category == Parameters.FacilityCategory.Factory).OrderBy(type => type.UnlockLevel))
        {
            // The types are sorted by unlock level, so the first one above the player's level ends
            // the whole search.
            if (room == 0 || type.UnlockLevel > _level) return;
            // Each input of the first product needs a maker with a road, or the type is skipped. A
            // factory built earlier in this loop can be such a maker for a later type.
            var makers = type.Production[0].Requirements.Keys.Select(FindMaker).ToList();
            if (makers.Contains(null)) continue;
            // The best ground has the smallest sum of distances to all makers. A type without
            // ground is skipped and doesn't use up room.
            if (Surveyor.FindGround(Rules.FacilityPlacementCollision, place => makers.Sum(maker => Vector3.Distance(maker!.Position, place)))
                is not { } ground) continue;

            var factory = FacilityData.Create(_world, new FactoryCreationParam { ID = _world.AllocateUniqueNodeID(), Name = type.Type, Position = ground });
            factory.UpgradeStatus = FacilityData.UpgradeUpdateRequirements(_world, factory);
            Connect(factory);
            room--;
        }
    }

    private void BuildStops()
    {
        if (Owner.BusStopsUnlocked) BusStopData.Create(_world, FindRoadside(Rules.BusStopPlacementCollision));
        if (Owner.GasStationsUnlocked) GasStationData.Create(_world, FindRoadside(Rules.GasStationPlacementCollision));
    }

    private void BuildWarehouse()
    {
        // Only the kind that unlocks first is considered; if the level is too low even for that,
        // none is built.
        var (category, info) = Rules.WarehouseInfos.MinBy(kind => kind.Value.LevelInfos[0].UnlockPlayerLevel);
        if (info.LevelInfos[0].UnlockPlayerLevel > _level) return;

        var ground = FindGround(Rules.WarehousePlacementCollision);
        Connect(WarehouseData.Create(_world, new WarehouseCreationParam { ID = _world.AllocateUniqueNodeID(), Position = ground, Category = category }));
    }

    private void BuildDecoration() =>
        _world.SendEvent.PlaceableBuildingCreate(Rules.PlaceableBuildingInfos.Keys.First(), FindGround(Rules.BuildingPlacementCollision), Quaternion.Identity);

    /// <summary>Every town orders something. Half of the drivers are at work for that, two on a route, and leave the other orders open.</summary>
    private void SendLorries()
    {
        // Half of the drivers or half of the garage, whichever is less: 9 drivers and 12 places
        // give min(4, 6) = 4, enough for two towns. Towns near home are served first.
        var drivers = Math.Min(Owner.DriverCount / 2, Owner.GarageLevelInfo.Capacity / 2);
        foreach (var (rank, town) in Towns.Index())
        {
            // Only farms whose first export needs no other goods, and from which the town can be
            // reached.
            var farms = _world.FacilityList.FindAll(farm => farm.Exports[0].Requirements.Count == 0 && farm.GetHeadingTo(town) is not null);
            if (farms.Count == 0 || town.Requests.Count == 0) continue;

            // Even ranks take the nearest farm and odd ranks the second, which varies the routes.
            // With a single farm the remainder is 0 for every town.
            var farm = farms.OrderBy(farm => farm.GetHeadingTo(town)?.Distance).ElementAt(rank % Math.Min(2, farms.Count));
            var cargo = farm.Exports[0];
            // ListLorries sorts by unlock level, so the last match is the most advanced lorry for
            // this cargo.
            var type = ListLorries().LastOrDefault(type => type.CanTransport(cargo));
            if (type is null) continue;

            // The order is placed even when no drivers are left. A lorry that holds 10 makes it 12
            // * 10 = 120.
            town.CreateRequest(cargo, town.Requests[0].Length, LoadsOfAnOrder * type.LevelInfos[0].MaxCargoCount);
            for (var team = 0; team < 2 && drivers > 0; team++, drivers--) Buy(type, new() { Path = [farm.ID, town.ID], TransportableType = cargo.Type });
        }
    }

    private void ParkLorries()
    {
        // Parked vehicles have no route. They start from the earliest types and go round: with two
        // types the three lorries are of types 0, 1 and 0, so the list must not be empty.
        var types = ListLorries();
        for (var i = 0; i < ParkedLorries; i++) Buy(types[i % types.Count], null);
        var passengers = Rules.TransportableInfos[HardCodedTransportableType.Commoner];
        if (Owner.BusStopsUnlocked && types.Find(type => type.CanTransport(passengers)) is { } bus) Buy(bus, null);
    }

    private List<Parameters.VehicleInfo> ListLorries() =>
    [
        .. Rules.VehicleInfos.Values
            .Where(type => type is { IsPremium: false, ExcludeFromShop: false } && type.IsUnlocked(Owner, 1))
            .OrderBy(type => type.LevelInfos[0].UnlockPlayerLevel),
    ];

    private void Buy(Parameters.VehicleInfo type, RouteData.Serialized? route) =>
        VehicleData.Create(_world, _world.AllocateUniqueNodeID(), type.Type, "", 1, route, markAsNew: false);

    /// <summary>
    /// A maker without a road doesn't count, as nothing could be fetched from it.
    /// </summary>
    private FacilityData? FindMaker(Parameters.TransportableInfo cargo) =>
        _world.FacilityList.Find(maker => maker.RoadConnections.Count > 0 && maker.Exports.Contains(cargo));

    /// <summary>
    /// Takes the free ground nearest to home. Callers can't go on without a place, so a failed
    /// search throws.
    /// </summary>
    private Vector3 FindGround(Parameters.PlacementData rules) =>
        Surveyor.FindGround(rules, place => Vector3.Distance(place, Home.Position)) ?? throw new InvalidOperationException("The country has no free ground");

    private DataChildFacilityCreationParam FindRoadside(Parameters.PlacementData rules)
    {
        const float fromHome = 70;
        // The cost is the difference from 70, so spots 60 and 80 away from home are equally good,
        // and one at 70 is best.
        var place = Surveyor.FindRoadside(rules, place => MathF.Abs(Vector3.Distance(place, Home.Position) - fromHome))
            ?? throw new InvalidOperationException("No road has room beside it");
        var rotation = Quaternion.Look(place.Road.Spline.GetNormal(place.RoadPosition));
        return new() { ID = _world.AllocateUniqueNodeID(), Position = place.WorldPosition, Rotation = rotation.EulerAngles, RoadConnection = new(place) };
    }

    private void Connect(SandboxDataChildNode place)
    {
        // FindRoad may return only the first of two roads, which leaves the place unconnected, so
        // the search is repeated from the longer network. It ends with a connection, after three
        // roads, or when no plan is found.
        for (var roads = 0; roads < MostRoadsToAPlace && place.RoadConnections.Count == 0 && Surveyor.FindRoad(place) is { } plan; roads++)
            _world.SendEvent.RoadCreationIntent(plan.Draft.Finish());
    }
}
