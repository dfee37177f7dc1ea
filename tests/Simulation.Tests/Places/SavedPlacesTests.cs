/*
 * Loads a world whose saved data contains one entry that the current rules or the rest of the data
 * no longer support, and checks that the simulation goes on. SetUp saves a road and a town, and
 * the test adds or spoils one entry before the first step. Faulty places are either left out or
 * kept with their fault logged, and the entity count at the end tells the two apart.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Places;

/// <summary>A world that was saved under other rules.</summary>
public sealed class SavedPlacesTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new();
        var road = _world.AddRoad(new(200, 0, 300), new(300, 0, 300));
        _world.AddCity("Harbour", new(200, 0, 300), (road, 0));
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>Each fault is logged once, the town stays, and the next steps log nothing.</summary>
    [TestCase("a warehouse for what is not stored any more", "left out")]
    [TestCase("a ruin that nobody restores any more", "left out")]
    [TestCase("a decoration that is no longer made", "left out")]
    [TestCase("a stop on a level that there is no more", "has no level 9")]
    [TestCase("a town on a level that there is no more", "has no level 9")]
    [TestCase("a station on a road that is gone", "nonexistent road 99")]
    [TestCase("a deal with a city that is gone", "unknown city or cargo Atlantis")]
    [TestCase("a load for a ship that is gone", "unknown city or cargo Norwick Gold")]
    [TestCase("a request for goods that are gone", "")]
    public void TheRestPlaysOn(string fault, string logged)
    {
        var (data, place) = (_world.Data, new Vector3(400, 0, 400));
        // The second word of the description picks the fault, so rewording a test case can make it
        // match no branch and leave the data intact.
        switch (fault.Split(' ')[1])
        {
            case "warehouse": data.Warehouses.Add(new() { ID = 1, Level = 1, Category = Parameters.WarehouseCategory.ColdStorage, Position = place }); break;
            case "ruin": data.EntityContainers.Add(new() { ID = 1, Level = 1, Type = "Castle", Position = place }); break;
            case "decoration": data.PlaceableBuildings.Add(new() { ID = 1, Level = 1, Type = "Sphinx", IsPlaced = true, Position = place }); break;
            case "stop": data.BusStops.Add(new() { ID = 1, Level = 9, Position = place }); break;
            case "town": data.Cities[0].Level = 9; break;
            case "station": data.GasStations.Add(new() { ID = 1, Level = 1, Position = place, RoadConnections = { new() { Road = 99 } } }); break;
            case "deal": data.Seaports.Add(new() { ID = 1, Level = 1, Position = place, Slots = [new() { TradeDeal = new() { TradeCityType = "Atlantis" } }] }); break;
            // The logged text names the city and the cargo together, while the deal above has no
            // cargo to name.
            case "load": data.Seaports.Add(new() { ID = 1, Level = 1, Position = place, Slots = [new() { TradeDeal = new() { TradeCityType = "Norwick", Requests = [new() { Transportable = "Gold" }] } }] }); break;
            case "request": data.Cities[0].Requests.Add(new() { Transportable = "Gold", TargetCount = 5 }); break;
        }

        _world.Step(3);

        // One entry after three steps shows that a fault is not logged again with each step. The
        // request for lost goods logs nothing at all.
        Assert.That(_world.TakeErrors(), logged.Length == 0 ? Is.Empty : Has.Length.EqualTo(1).And.All.Contains(logged));
        // A request for goods that no longer exist must turn into an empty slot, not stay as one
        // that cannot be met.
        Assert.That(_world.Sandbox.Cities[0].Requests.TrueForAll(request => request.IsNone));
        // Nothing added makes 2. That holds for places left out and for faults in the town itself,
        // while a place that is kept despite its fault makes 3.
        Assert.That(_world.Sandbox.DataChildEntityList, Has.Count.EqualTo(logged == "left out" || fault.StartsWith("a town") || logged.Length == 0 ? 2 : 3));
    }
}
