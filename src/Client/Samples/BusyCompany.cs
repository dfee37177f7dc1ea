/*
 * Fills an existing world with roads, upgrades, stops, a port and moving vehicles by calling the
 * simulation's own methods. The caller picks the steps, but their order matters: a new road can
 * only start from one that is already there, and Improve and BuildStops work on the roads present
 * when they run. SendVehicles uses only farms that have a road, and it places the towns' orders as
 * it looks for routes. Work comes last, as it runs the clock and then brings the vehicles' views
 * up to date.
 */
using Client.Views;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Roads.Rules;
using Simulation.Vehicles;

namespace Client.Samples;

/// <summary>A company at work in the start world: it has built roads to its farms, and its lorries bring to each town what grows nearby.</summary>
public sealed class BusyCompany(SandboxData world)
{
    /// <summary>
    /// So large an order keeps the vehicles of a route supplied with work however long the sample
    /// runs.
    /// </summary>
    private const int Endless = 1_000_000;
    private const float SeaportReach = 400;

    private readonly Dice _dice = new(5);

    /// <summary>Leads a road to every farm that lies near another one.</summary>
    /// <param name="reach">Metres to the nearest road.</param>
    public void BuildRoads(float reach)
    {
        // Connect looks at the world's roads afresh for each place, so a farm joined early can
        // bring a later one within reach. Places that already have a road are left alone.
        foreach (var facility in world.FacilityList)
            if (facility is { Area.Unlocked: true, RoadConnections.Count: 0 }) Connect(facility, reach);
        foreach (var city in world.Cities)
            if (city is { Area.Unlocked: true, RoadConnections.Count: 0 }) Connect(city, reach);
    }

    /// <summary>Some roads get better than others, with what belongs beside them.</summary>
    public void Improve()
    {
        // The index sets the goal, from level 1 to 6: road 8 aims at 1 + 8 % 6 = 3. A refused
        // TryLevelUp ends the loop, so a road may stay below its goal.
        for (var i = 0; i < world.Roads.Count; i++)
            while (world.Roads[i].Level < 1 + i % 6 && world.Roads[i].TryLevelUp()) { }
        // Spreads the towns over the first ten city levels by ID, so the table needs at least ten
        // entries. Town 8 gets the experience of entry (8 + 4) % 10 = 2.
        foreach (var city in world.Cities)
            if (city is { Area.Unlocked: true }) city.Experience = Parameters.Current.CityLevelInfos[(city.ID + 4) % 10].RequiredXP;
        foreach (var facility in world.FacilityList)
            while (facility.Level < 1 + facility.ID % 6 && facility.TryLevelUp()) { }
    }

    /// <summary>Puts a bus stop and a gas station beside the longest roads.</summary>
    public void BuildStops()
    {
        // One node in unlocked land is enough for a road to count. The list is fixed before the
        // first stop is created.
        var roads = world.Roads.Where(road => road.Nodes.Any(node => node.Area is { Unlocked: true })).OrderByDescending(road => road.Spline.Length).ToList();
        for (var i = 0; i < Math.Min(roads.Count, 4); i++)
        {
            // The position and the normal must be taken at the same point of the road, here 0.35,
            // or the stop would be turned for another part of the curve.
            var place = RoadConnection.CreateFromRoadPosition(roads[i], 0.35f);
            var rotation = Quaternion.Look(roads[i].Spline.GetNormal(0.35f));
            var data = new DataChildFacilityCreationParam { ID = world.AllocateUniqueNodeID(), Position = place.WorldPosition, Rotation = rotation.EulerAngles, RoadConnection = new(place) };
            if (i % 2 == 0) BusStopData.Create(world, data);
            else GasStationData.Create(world, data);
        }
    }

    /// <summary>Makes the ruined port a busy one: a ship at each quay, every other one about to leave.</summary>
    /// <returns>The port.</returns>
    public SeaportData OpenSeaport(int level)
    {
        // The loop runs over a copy, so opening a container may change the world's list. The port
        // is read from Seaports only afterwards.
        foreach (var ruin in world.EntityContainers.ToArray()) ruin.OpenContainer(skipRequirements: true);
        var seaport = world.Seaports[0];
        while (seaport.Level < level && seaport.TryLevelUp()) { }
        var types = Parameters.Current.ShipInfos.Keys.ToList();
        // The dock number also serves as the trade slot's index, so there must be a slot for each
        // dock. Types are taken in steps of two: with five types, docks 0 to 4 get types 0, 2, 4,
        // 1 and 3.
        for (var dock = 0; dock < seaport.DockedShips.Length; dock++)
        {
            var ship = ShipData.Create(world,
                new ShipCreationParam { ID = world.AllocateUniqueNodeID(), Level = 1 + dock % 4, Type = types[dock * 2 % types.Count] });
            // Deals are drawn anew for this slot until one suits the ship, since the ship already
            // exists and accepts the deal right after.
            do seaport.SetupTradeDeal(TradeManager.GenerateTradeDeal(world, seaport)!, dock, hasDelay: false);
            while (!seaport.TradeSlots[dock].IsTradeDealAcceptable(ship));
            seaport.AcceptTradeDeal(ship, dock, dock);
            // Ships at even docks still wait for their cargo. Those at docks 1, 3 and so on get
            // all requests completed and the fuel they require.
            if (dock % 2 == 0) continue;
            ship.ForceCompleteRequests();
            ship.AddFuel(ship.FuelRequirement);
        }
        Connect(seaport, SeaportReach);
        return seaport;
    }

    public void SendVehicles(int count)
    {
        var routes = FindRoutes();
        var types = Parameters.Current.VehicleInfos.Values.ToList();
        // Routes are used in turn: with three routes, vehicles 0 and 3 share the first. Without
        // routes nothing is created, and the modulo is never reached.
        for (var i = 0; i < count && routes.Count > 0; i++)
        {
            var (from, to, cargo) = routes[i % routes.Count];
            // The dice choose among the types that can carry this cargo, so at least one such type
            // must exist for each route.
            var type = types.Where(type => type.CanTransport(cargo)).ElementAt(_dice.Range(0, types.Count(type => type.CanTransport(cargo))));
            VehicleData.Create(world, world.AllocateUniqueNodeID(), type.Type, "", 1 + _dice.Range(0, 5),
                new() { Path = [from.ID, to.ID], TransportableType = cargo.Type }, false);
        }
    }

    /// <summary>Lets time pass before anybody looks, so that the vehicles are on their way.</summary>
    public void Work(int minutes)
    {
        // One minute is 300 ticks, so two minutes run 600.
        for (var i = 0; i < minutes * 300; i++) Timekeeper.PhysicsTick();
        // The ticks move the model. The views are then set straight to its position and turned
        // towards a point ahead of the vehicle; vehicles without a view are passed over.
        foreach (var vehicle in world.VehicleList)
        {
            vehicle.ClientScript?.JumpToPosition();
            vehicle.ClientScript?.SnapRotation(vehicle.Position + vehicle.Direction);
        }
    }

    private List<(FacilityData From, CityData To, Parameters.TransportableInfo Cargo)> FindRoutes()
    {
        // This is more than a search, as Ask places an order in the town for each route. The three
        // nearest reachable towns are picked before they are asked, so a town that refuses isn't
        // replaced by the fourth.
        List<(FacilityData, CityData, Parameters.TransportableInfo)> routes = [];
        foreach (var facility in world.FacilityList)
        {
            if (facility is not { Area.Unlocked: true, RoadConnections.Count: > 0 }) continue;
            var towns = world.Cities.Where(city => city is { Area.Unlocked: true } && facility.GetHeadingTo(city) is not null);
            foreach (var city in towns.OrderBy(city => Vector3.Distance(city.Position, facility.Position)).Take(3))
                if (Ask(city, facility.Exports[0])) routes.Add((facility, city, facility.Exports[0]));
        }
        return routes;
    }

    /// <summary>False when the town wants enough other things.</summary>
    private static bool Ask(CityData city, Parameters.TransportableInfo cargo)
    {
        city.AddEmptyRequests();
        // An order for the same cargo is reused before an empty slot is taken, so farms with equal
        // goods don't use up the town's slots.
        var slot = city.GetRequest(cargo) ?? city.Requests.Find(request => request.IsNone);
        if (slot is null) return false;
        city.CreateRequest(cargo, slot.Length, Endless);
        return true;
    }

    private void Connect(SandboxDataChildNode node, float reach)
    {
        // Tries 19 points on each road, from 0.05 to 0.95, which leaves out both ends. TakeWhile
        // may stop at the first point out of reach only because the points are sorted by distance.
        var spots = world.Roads.SelectMany(road => Enumerable.Range(1, 19).Select(i => RoadConnection.CreateFromRoadPosition(road, i / 20f)))
            .OrderBy(spot => Vector3.Distance(spot.WorldPosition, node.Position)).TakeWhile(spot => Vector3.Distance(spot.WorldPosition, node.Position) < reach);
        foreach (var spot in spots)
        {
            var draft = new RoadDraft(world, SplineHelpers.Reset(node.Position, spot.WorldPosition, addHelpers: true));
            draft.Start.StickTo(node, node.Position, node.Rotation);
            draft.End.StickTo(spot, spot.WorldPosition, Quaternion.Identity);
            draft.Validate();
            // IsAllowed is read after Validate has judged the draft. The first allowed one is
            // built and ends the search; if none is allowed, the place stays without a road.
            if (!draft.IsAllowed) continue;
            world.SendEvent.RoadCreationIntent(draft.Finish());
            return;
        }
    }
}
