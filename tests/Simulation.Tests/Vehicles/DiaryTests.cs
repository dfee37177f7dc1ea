/*
 * Tests whole deliveries by comparing what a Diary wrote with the expected course of events. The
 * first test builds a small country by hand in the TestWorld that SetUp makes anew, and checks
 * each sentence as well as the stocks at the end. The second loads the real parameters and
 * starting world into a SandboxData of its own, and checks only that the request is met and the
 * lorry is idle again.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

public sealed class DiaryTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp() => _world = new();

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Iron goes from the quarry over a crossing to the town; a petrol station stands aside from the way.</summary>
    [Test]
    public void ALorryServesATown()
    {
        Vector3 crossing = new(400, 0, 300), town = new(400, 0, 400), pump = new(450, 0, 300);
        // The roads begin at the crossing, so mileposts count from there: the quarry lies at 200
        // in the west, the town at 100 in the north and the pump halfway along the eastern road.
        var west = _world.AddRoad(crossing, new(300, 0, 300), new(200, 0, 300));
        var north = _world.AddRoad(crossing, new(400, 0, 350), town);
        var east = _world.AddRoad(crossing, pump, new(500, 0, 300));
        _world.AddJunction(crossing, (west, 0), (north, 0), (east, 0));
        var quarry = _world.AddFacility("Quarry", new(200, 0, 300), (west, 200));
        var city = _world.AddCity("Harbour", town, (north, 100));
        _world.AddGasStation(pump, 3, (east, 50));
        _world.Data.Facilities[0].Storage["Iron"] = 35;
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Iron", TargetCount = 25 });
        var lorry = _world.Vehicle(_world.AddVehicle());
        var diary = new Diary(lorry);

        // One second without a route gives the diary its first entry, the garage.
        diary.Live(seconds: 1);
        lorry.ChangeRoute(new() { Path = [quarry, city], TransportableType = "Iron" });
        diary.Live(seconds: 150);

        Assert.That(diary.Entries, Is.EqualTo(new[]
        {
            "stands in the garage",
            "drives to Quarry empty",
            "waits at the quarry",
            "loads at the quarry",
            "drives to Harbour with 10 iron",
            "goes round Harbour with 10 iron",
            "drives to Quarry empty",
            "waits at the quarry",
            "loads at the quarry",
            "drives to Harbour with 10 iron",
            "goes round Harbour with 10 iron",
            "drives to Quarry empty",
            "waits at the quarry",
            "loads at the quarry",
            "drives to Harbour with 10 iron",
            "crawls to Harbour with 10 iron",
            "turns aside for petrol with 10 iron",
            "drives to Harbour with 10 iron",
            "goes round Harbour with 10 iron",
            "stands in the garage",
        }));
        // A lorry takes 10. Two loads make 20 of the 25 wanted, so a third is needed: 30 arrive,
        // and 5 of the 35 stay in the quarry.
        Assert.That((_world.Sandbox.Cities[0].Requests[0].CurrentCount, _world.Facility(quarry).CountInStorage(TestWorld.Cargo("Iron"))), Is.EqualTo((30, 5)));
        // The one turn for petrol took 1 of the 3 in the pump, and the lorry has left the roads.
        Assert.That((_world.Sandbox.GasStations[0].GetStoredFuelCount(), _world.Sandbox.Roads.Sum(road => road.Vehicles.Count)), Is.EqualTo((2, 0)));
    }

    /// <summary>The first minutes of every player: apples for the first town, in the real country.</summary>
    [Test]
    public void TheFirstLorryServesTheFirstTown()
    {
        using var files = new GameFiles();
        // The world below is built from these parameters, so they must be in place before it.
        Parameters.Current = Parameters.GetFromJsonAsset();
        var world = new SandboxData(Parameters.GetSandboxBootstrap()!, new PlayerData(new() { Fuel = 10 }, isClient: false), false);
        var town = world.Cities.Find(city => city.Requests.Exists(request => request.TargetCount > 0))!;
        var request = town.Requests[0];
        // The supplier must both export the cargo and have a way to the town, or the lorry could
        // not deliver.
        var farm = world.FacilityList.Find(place => place.Exports.Contains(request.TransportableInfo) && place.GetHeadingTo(town) is not null)!;
        var lorry = VehicleData.Create(world, world.AllocateUniqueNodeID(), "Haicee", "", 1,
            new() { Path = [farm.ID, town.ID], TransportableType = request.TransportableInfo.Type }, false);
        var diary = new Diary(lorry);

        diary.Live(seconds: 240);

        Assert.That((request.IsCompleted, diary.Entries[^1]), Is.EqualTo((true, "stands in the garage")));
        Assert.That(files.Errors, Is.Empty);
    }
}
