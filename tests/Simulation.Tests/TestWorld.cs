using Engine.Logs;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Tests;

/// <summary>
/// A small world with its own configuration, clock and dice. Add things to <see cref="Data"/>, then use
/// <see cref="Sandbox"/>. An error that is logged meanwhile and that the test didn't take fails it.
/// </summary>
public sealed class TestWorld : IDisposable
{
    public static readonly Timestamp Start = new(1_000_000);

    private readonly Action<LogLine> _output = Log.Output;
    private readonly List<string> _errors = [];
    private int _lastID = 100;

    public TestWorld()
    {
        Log.Output = line =>
        {
            if (line.Type is LogType.Error or LogType.Exception) _errors.Add(line.Text);
        };
        Resources.UnloadAll();
        Parameters.Current = TestConfiguration.Create();
        Dice.Shared = new(1);
        Timekeeper.ResetAndStartPhysicsFrom(Start, isClient: true);
        Player = new() { ID = "TESTER", LevelInfo = Parameters.Current.PlayerLevelInfos[0] };
        Data = new() { Areas = { new() { Number = 1, Unlocked = true, Bounds = new(new(480, 0, 530), new(800, 100, 800)) } } };
    }

    public SandboxData.Serialized Data { get; }
    public PlayerData Player { get; }
    public bool IsClient { get; init; }

    /// <summary>Built at the first use.</summary>
    public SandboxData Sandbox => field ??= new(Data, Player, IsClient);

    public static Parameters.TransportableInfo Cargo(string type) => Parameters.Current.TransportableInfos[type];

    /// <summary>A road through some points of the ground.</summary>
    public int AddRoad(params Vector3[] knots)
    {
        var spline = new Spline { SplinePosition = knots[0] };
        foreach (var knot in knots) spline.Knots.Add(knot - knots[0]);
        Data.Roads.Add(new() { ID = ++_lastID, Level = 1, Position = knots[0], Spline = spline });
        return _lastID;
    }

    public int AddJunction(Vector3 position, params (int Road, float Milepost)[] connections)
    {
        Data.Junctions.Add(Place(new RoadJunctionData.Serialized(), position, connections));
        return _lastID;
    }

    public int AddFacility(string type, Vector3 position, params (int Road, float Milepost)[] connections)
    {
        Data.Facilities.Add(Place(new FacilityData.Serialized { Type = type }, position, connections));
        return _lastID;
    }

    public int AddCity(string name, Vector3 position, params (int Road, float Milepost)[] connections)
    {
        Data.Cities.Add(Place(new CityData.Serialized { Name = name, LocalizationKey = name, RandomSeed = 1 }, position, connections));
        return _lastID;
    }

    public int AddVehicle(string type = "Lorry")
    {
        Data.Vehicles.Add(new() { ID = ++_lastID, Level = 1, Type = type, Fuel = 60 });
        return _lastID;
    }

    public SandboxDataChildNode Node(int id) => Sandbox.DataChildNodeList.Find(node => node.ID == id)!;
    public FacilityData Facility(int id) => Sandbox.FacilityDictionary[id];

    public void Step(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
            Sandbox.PhysicsTick(Timekeeper.StepInterval);
        }
    }

    /// <summary>The errors since the last call.</summary>
    public string[] TakeErrors()
    {
        string[] errors = [.. _errors];
        _errors.Clear();
        return errors;
    }

    public void Dispose()
    {
        Log.Output = _output;
        SandboxData.Client = null;
        Parameters.Current = null!;
        Assert.That(TakeErrors(), Is.Empty);
    }

    private T Place<T>(T node, Vector3 position, (int Road, float Milepost)[] connections) where T : SerializedSandboxDataChildNode
    {
        node.ID = ++_lastID;
        node.Level = 1;
        node.Position = position;
        foreach (var (road, milepost) in connections) node.RoadConnections.Add(new() { Road = road, Milepost = milepost });
        return node;
    }
}
