using Engine.Storage;
using QELLib.Geometry;
using QELLib.Times;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Bench;

/// <summary>What a world costs: a step of it, and new route tables after each change of a road.</summary>
public static class Worlds
{
    private const int Streets = 17;

    /// <summary>Each runs the same amount of work whenever it is called.</summary>
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        Resources.Sources.Add(AssetFolder.Find()!);
        var town = Create(CreateTown());
        var start = Create(Parameters.GetSandboxBootstrap()!);

        yield return ($"route tables of {town.DataChildNodeList.Count} nodes", town.ReCalculateTrafficSignPathfinding);
        yield return ("a step of the start world", () => Step(start));
    }

    private static SandboxData Create(SandboxData.Serialized data) => new(data, new PlayerData(new() { Fuel = 1000 }, isClient: false), false);

    private static void Step(SandboxData sandbox)
    {
        Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
        sandbox.PhysicsTick(Timekeeper.StepInterval);
    }

    /// <summary>Streets in both directions, with a crossing wherever two of them meet.</summary>
    private static SandboxData.Serialized CreateTown()
    {
        var town = new SandboxData.Serialized();
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++) town.Junctions.Add(new() { ID = 1 + x * Streets + z, Level = 1, Position = At(x, z) });
        for (var x = 0; x < Streets; x++)
            for (var z = 0; z < Streets; z++)
            {
                if (x + 1 < Streets) AddRoad(town, x, z, x + 1, z);
                if (z + 1 < Streets) AddRoad(town, x, z, x, z + 1);
            }
        return town;
    }

    private static void AddRoad(SandboxData.Serialized town, int fromX, int fromZ, int toX, int toZ)
    {
        var (from, to, id) = (At(fromX, fromZ), At(toX, toZ), 1000 + town.Roads.Count);
        var spline = new Spline { SplinePosition = from };
        spline.Knots.AddRange([Vector3.Zero, (to - from) / 2, to - from]);
        town.Roads.Add(new() { ID = id, Level = 1, Position = from, Spline = spline });
        town.Junctions[fromX * Streets + fromZ].RoadConnections.Add(new() { Road = id });
        town.Junctions[toX * Streets + toZ].RoadConnections.Add(new() { Road = id, Milepost = Vector3.Distance(from, to) });
    }

    private static Vector3 At(int x, int z) => new(100 + x * 45, 0, 150 + z * 45);
}
