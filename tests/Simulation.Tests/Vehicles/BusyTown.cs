/*
 * Fills a TestWorld with a large, repeatable town for tests that need much traffic. Build lays the
 * streets and collects their mileposts per crossing, then adds the junctions, the stations and
 * factories in the middle of random streets, and last the lorries with their routes. 144
 * junctions, 10 stations and 46 factories make the 200 nodes.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Vehicles;

/// <summary>
/// 200 nodes on a grid of streets, built in either direction, and lorries that shuttle between its factories.
/// Each needs petrol every minute.
/// </summary>
public static class BusyTown
{
    private const int Streets = 12;
    private const int Factories = 46;
    private const int Stations = 10;

    public static void Build(TestWorld world, int vehicles)
    {
        // Half of the maximum lets two such amounts be added without overflow, and it is still
        // above the 1,000,000,000 iron in a quarry.
        Parameters.Current.FacilityStorageLimit = int.MaxValue / 2;
        // The fixed seed gives the same town in each run, as long as the order of the calls to
        // random stays the same.
        var random = new Random(7);
        var crossings = new List<(int Road, float Milepost)>[Streets, Streets];
        // The elements of the new array are null. The span views the two-dimensional array as one
        // row, so a single loop can give each crossing its list.
        foreach (ref var crossing in System.Runtime.InteropServices.MemoryMarshal.CreateSpan(ref crossings[0, 0], crossings.Length)) crossing = [];
        List<(int Road, Vector3 Middle, float Milepost)> streets = [];
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++)
            {
                if (x + 1 < Streets) AddStreet((x, z), (x + 1, z));
                if (z + 1 < Streets) AddStreet((x, z), (x, z + 1));
            }
        // Junctions wait until the streets are complete, because a crossing gathers connections
        // from up to four of them.
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++) world.AddJunction(At((x, z)), [.. crossings[x, z]]);

        List<int> quarries = [], toolmakers = [];
        var places = streets.OrderBy(_ => random.Next()).ToList();
        foreach (var (road, middle, milepost) in places[..Stations]) world.AddGasStation(middle, 1_000_000, (road, milepost));
        foreach (var (road, middle, milepost) in places[Stations..(Stations + Factories)])
        {
            // Quarries and toolmakers take turns, starting with a quarry, which makes 23 of each.
            var isQuarry = quarries.Count <= toolmakers.Count;
            (isQuarry ? quarries : toolmakers).Add(world.AddFacility(isQuarry ? "Quarry" : "Toolmaker", middle, (road, milepost)));
            world.Data.Facilities[^1].Storage["Iron"] = isQuarry ? 1_000_000_000 : 0;
        }

        // The lorries are added to the data before the first call to Vehicle, which builds the
        // sandbox from it.
        var ids = Enumerable.Range(0, vehicles).Select(_ => world.AddVehicle()).ToList();
        foreach (var id in ids)
            world.Vehicle(id).ChangeRoute(new() { Path = [quarries[random.Next(quarries.Count)], toolmakers[random.Next(toolmakers.Count)]], TransportableType = "Iron" });

        void AddStreet((int X, int Z) from, (int X, int Z) to)
        {
            // Swapping the ends here keeps the mileposts right: whichever crossing comes first
            // gets 0 and the other gets 60.
            if (random.Next(2) == 0) (from, to) = (to, from);
            var (start, end) = (At(from), At(to));
            var road = world.AddRoad(start, (start + end) / 2, end);
            crossings[from.X, from.Z].Add((road, 0));
            crossings[to.X, to.Z].Add((road, Vector3.Distance(start, end)));
            streets.Add((road, (start + end) / 2, Vector3.Distance(start, end) / 2));
        }
    }

    /// <summary>
    /// Crossings are 60 apart, from (120, 170) to (780, 830).
    /// </summary>
    private static Vector3 At((int X, int Z) place) => new(120 + place.X * 60, 0, 170 + place.Z * 60);
}
