/*
 * Sets up a complete simulation in memory for one test and lets the test drive it. The constructor
 * installs the rules and the clock, the Add methods write serialized nodes into Data, and the
 * first use of Sandbox turns Data and Record into live objects. From then on tests look up nodes
 * by ID, draft and build roads, and call Step to let time pass. Rules, clock and client references
 * are static, so worlds must not overlap, and Dispose has to run before the next one is made.
 */
using Engine.Logs;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using Simulation.Roads.Rules;
using Simulation.Vehicles;

namespace Simulation.Tests;

/// <summary>
/// A small world with its own configuration, clock and dice. Add things to <see cref="Data"/> and <see cref="Record"/>,
/// then use <see cref="Sandbox"/>. An error that is logged meanwhile and that the test didn't take fails it.
/// </summary>
public sealed class TestWorld : IDisposable
{
    public static readonly Timestamp Start = new(1_000_000);

    /// <summary>
    /// One counter serves roads, places and vehicles, so no two of them share an ID. The first is
    /// 101.
    /// </summary>
    private int _lastID = 100;

    public TestWorld()
    {
        // The rules and the clock come first, because the objects created later read them from
        // static members.
        Parameters.Current = TestConfiguration.Create();
        Timekeeper.ResetAndStartPhysicsFrom(Start, isClient: true);
        Data = new() { Areas = { new() { Number = 1, Unlocked = true, Bounds = new(new(480, 0, 530), new(800, 100, 800)) } } };
    }

    public TestHost Host { get; } = new();
    public SandboxData.Serialized Data { get; }
    public PlayerData.Serialized Record { get; } = new() { ID = "TESTER" };
    public bool IsClient { get; init; }

    // Both are built from their data at the first use.
    public PlayerData Player => field ??= new(Record, IsClient);
    /// <summary>
    /// Creates Player as well if that hasn't happened yet. What belongs in Data or Record should be
    /// added before this point.
    /// </summary>
    public SandboxData Sandbox => field ??= new(Data, Player, IsClient);

    public static Parameters.TransportableInfo Cargo(string type) => Parameters.Current.TransportableInfos[type];

    /// <summary>A road through some points of the ground.</summary>
    public int AddRoad(params Vector3[] knots)
    {
        // Knots are stored relative to the first point, which becomes the position of both spline
        // and road. Points at x = 200, 300 and 400 give knots at 0, 100 and 200. At least one
        // point is needed.
        var spline = new Spline { SplinePosition = knots[0] };
        foreach (var knot in knots) spline.Knots.Add(knot - knots[0]);
        Data.Roads.Add(new() { ID = ++_lastID, Level = 1, Position = knots[0], Spline = spline });
        return _lastID;
    }

    public int AddJunction(Vector3 position, params (int Road, float Milepost)[] connections)
    {
        // Place has raised _lastID by the time it is returned, so the result is the new node's ID.
        // The other Add methods for places work the same way.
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

    public int AddGasStation(Vector3 position, int fuel, params (int Road, float Milepost)[] connections)
    {
        Data.GasStations.Add(Place(new GasStationData.Serialized { Storage = { [HardCodedTransportableType.Fuel] = fuel } }, position, connections));
        return _lastID;
    }

    public int AddVehicle(string type = "Lorry")
    {
        Data.Vehicles.Add(new() { ID = ++_lastID, Level = 1, Type = type, Fuel = 60 });
        return _lastID;
    }

    /// <summary>A road from one place to another that the player has not confirmed yet.</summary>
    public RoadDraft Draft(Vector3 from, Vector3 to, IRoadSnapTarget? start = null, IRoadSnapTarget? end = null)
    {
        var draft = new RoadDraft(Sandbox, SplineHelpers.Reset(from, to, addHelpers: true));
        // Both ends are attached before Validate, so the rules see the finished connections. A
        // null target leaves the end free at the given point.
        draft.Start.StickTo(start, from, Quaternion.Identity);
        draft.End.StickTo(end, to, Quaternion.Identity);
        draft.Validate();
        return draft;
    }

    /// <summary>Confirms it.</summary>
    public RoadData Build(RoadDraft draft)
    {
        var data = draft.Finish();
        // The road needs its ID before the loop, which copies it into the connections.
        data.ID = ++_lastID;
        foreach (var junction in data.CreatedJunctions!)
        {
            junction.ID = ++_lastID;
            // A junction created along with the draft can't know the new road's ID yet and has 0
            // in its place. Connections to existing roads keep their number.
            foreach (var connection in junction.RoadConnections)
                if (connection.Road == 0) connection.Road = data.ID;
        }
        return RoadData.Create(Sandbox, data);
    }

    /// <summary>
    /// The result is null for an unknown ID; the exclamation mark merely quiets the compiler.
    /// </summary>
    public SandboxDataChildNode Node(int id) => Sandbox.DataChildNodeList.Find(node => node.ID == id)!;
    public FacilityData Facility(int id) => Sandbox.FacilityDictionary[id];
    public VehicleData Vehicle(int id) => Sandbox.VehicleDictionary[id];

    public void Step(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            // The clock moves on before the tick, so the tick already sees the new time.
            Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
            Sandbox.PhysicsTick(Timekeeper.StepInterval);
        }
    }

    /// <summary>The errors since the last call.</summary>
    public string[] TakeErrors() => [.. Host.TakeLines().Where(line => line.Type is LogType.Error or LogType.Exception).Select(line => line.Text)];

    public void Dispose()
    {
        // These static references would otherwise carry this world over into the next test.
        SandboxData.Client = null;
        PlayerData.Client = null;
        Parameters.Current = null!;
        Host.Dispose();
    }

    /// <summary>
    /// Gives a node the values that places share and returns the same object, so that it can be
    /// passed straight to a list. Connections are written on the node's side; the road's own entry
    /// is not touched.
    /// </summary>
    private T Place<T>(T node, Vector3 position, (int Road, float Milepost)[] connections) where T : SerializedSandboxDataChildNode
    {
        node.ID = ++_lastID;
        node.Level = 1;
        node.Position = position;
        foreach (var (road, milepost) in connections) node.RoadConnections.Add(new() { Road = road, Milepost = milepost });
        return node;
    }
}
