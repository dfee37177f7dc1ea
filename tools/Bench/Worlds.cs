/*
 * Builds three worlds in memory and hands out one named action for each, to be timed by the
 * caller. Two of them stand on the same grid of streets from CreateTown: one bare, for the route
 * tables, and one that CreateBusyTown fills with farms, towns and 300 vehicles. The third is the
 * world that a new game starts with. Benches is an iterator, so the worlds are created when
 * somebody begins to enumerate it, and the actions keep working on these same worlds.
 */
using Engine.Storage;
using QELLib.Geometry;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Bench;

/// <summary>The cost of a world: a step of it, and new route tables after each change of a road.</summary>
public static class Worlds
{
    /// <summary>
    /// Gives 17 * 17 = 289 junctions and 2 * 17 * 16 = 544 roads.
    /// </summary>
    private const int Streets = 17;

    /// <summary>Each runs the same amount of work whenever it is called.</summary>
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        // Has to come first, because the parameters that the worlds are made from are read from
        // the assets.
        Resources.Sources.Add(AssetFolder.Find()!);
        var town = Create(CreateTown());
        var start = Create(Parameters.GetSandboxBootstrap()!);
        var busy = CreateBusyTown();

        yield return ($"route tables of {town.DataChildNodeList.Count} nodes", town.ReCalculateTrafficSignPathfinding);
        yield return ("a step of the start world", () => Step(start));
        yield return ($"a step of {busy.VehicleList.Count} vehicles between {busy.FacilityList.Count} farms and {busy.Cities.Count} towns", () => Step(busy));
    }

    private static SandboxData Create(SandboxData.Serialized data) => new(data, new PlayerData(new() { Fuel = 1000 }, isClient: false), false);

    private static void Step(SandboxData sandbox)
    {
        // The clock is static and shared by the worlds, and it moves before the tick, so that the
        // tick sees the new time.
        Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
        sandbox.PhysicsTick(Timekeeper.StepInterval);
    }

    /// <summary>Streets in both directions, with a crossing wherever two of them meet.</summary>
    private static SandboxData.Serialized CreateTown()
    {
        var town = new SandboxData.Serialized();
        // All junctions come before the first road, since AddRoad looks them up by their place in
        // the list, x * Streets + z. The ID is one more than that place: x = 2, z = 3 is at 37 and
        // has the ID 38.
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++) town.Junctions.Add(new() { ID = 1 + x * Streets + z, Level = 1, Position = At(x, z) });
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++)
            {
                // Roads go only to the next x and the next z, so no pair of neighbours is joined
                // twice, and the last row and column don't reach beyond the grid.
                if (x + 1 < Streets) AddRoad(town, x, z, x + 1, z);
                if (z + 1 < Streets) AddRoad(town, x, z, x, z + 1);
            }
        return town;
    }

    /// <summary>Farms and towns along some of the streets, and vehicles that never come to an end.</summary>
    private static SandboxData CreateBusyTown()
    {
        // A farm whose first product needs no ingredients can go on without deliveries.
        var farm = Parameters.Current.FacilityInfos.Values.First(info => info.Production[0].Requirements.Count == 0);
        var (town, cargo) = (CreateTown(), farm.Production[0].Type);
        // Taken as centre and size, the bounds go from 80 to 880 in x and from 130 to 930 in z,
        // around a grid that ends at 820 and 870.
        town.Areas.Add(new() { Number = 1, Unlocked = true, Bounds = new(new(480, 0, 530), new(800, 100, 800)) });
        for (var i = 0; i < town.Roads.Count; i += 10)
        {
            // Each kind has its own range of IDs: junctions from 1, roads from 1000, farms and
            // towns from 2000, vehicles from 3000. A larger grid must not let them overlap.
            var (road, id) = (town.Roads[i], 2000 + i);
            var position = road.Position + road.Spline.Knots[1];
            // The middle knot is relative to the start of the road, so its length is also the
            // distance along it: 22.5 on a road of 45.
            List<RoadConnection.Serialized> connections = [new() { Road = road.ID, Milepost = road.Spline.Knots[1].Length }];
            if (i % 20 == 0)
                town.Facilities.Add(new() { ID = id, Level = 1, Type = farm.Type, Position = position, RoadConnections = connections, Storage = { [cargo] = int.MaxValue } });
            else
                town.Cities.Add(new() { ID = id, Level = 1, Name = $"Town {i}", LocalizationKey = "Town", Position = position, RoadConnections = connections, Requests = [new() { Transportable = cargo, TargetCount = int.MaxValue }] });
        }

        var world = Create(town);
        var type = Parameters.Current.VehicleInfos.Keys.First();
        for (var i = 0; i < 300; i++)
        {
            // With 28 farms and 27 towns, the factor 7 still reaches every town, as it shares no
            // divisor with 27. Vehicle 5 goes from farm 5 to town 35 % 27 = 8.
            var (from, to) = (world.FacilityList[i % world.FacilityList.Count], world.Cities[i * 7 % world.Cities.Count]);
            VehicleData.Create(world, 3000 + i, type, "", 1, new() { Path = [from.ID, to.ID], TransportableType = cargo }, false);
        }
        return world;
    }

    private static void AddRoad(SandboxData.Serialized town, int fromX, int fromZ, int toX, int toZ)
    {
        var (from, to, id) = (At(fromX, fromZ), At(toX, toZ), 1000 + town.Roads.Count);
        var spline = new Spline { SplinePosition = from };
        spline.Knots.AddRange([Vector3.Zero, (to - from) / 2, to - from]);
        town.Roads.Add(new() { ID = id, Level = 1, Position = from, Spline = spline });
        // Without a milepost the connection is at 0, the start of the road; the other junction
        // gets the full length.
        town.Junctions[fromX * Streets + fromZ].RoadConnections.Add(new() { Road = id });
        town.Junctions[toX * Streets + toZ].RoadConnections.Add(new() { Road = id, Milepost = Vector3.Distance(from, to) });
    }

    private static Vector3 At(int x, int z) => new(100 + x * 45, 0, 150 + z * 45);
}
