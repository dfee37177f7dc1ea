/*
 * Tests how a facility makes goods, serves the vehicles in its queue and moves along a road. SetUp
 * builds a fresh world for each test: a road from x = 100 to x = 200 with the toolmaker at
 * milepost 0 and a quarry at milepost 100. Tests set the storage with Stock, queue lorries with
 * Send, and then call PhysicsTick on the toolmaker alone. The outcome is read from the storage,
 * the vehicle's cargo and the two lists of vehicle IDs, one for the queue and one for the
 * platforms.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Simulation.Tests.Model;

/// <summary>A toolmaker makes tools of two wood and one iron. A lorry takes ten; it loads for two seconds.</summary>
public sealed class FacilityTests
{
    /// <summary>
    /// Steps from joining the queue to having the cargo at normal speed. LoadingTakesItsTime pins
    /// it: nothing is loaded after ten steps, everything after the eleventh.
    /// </summary>
    private const int StepsToLoad = 11;

    private TestWorld _world = null!;
    private int _toolmaker;
    private int _quarry;

    private FacilityData Toolmaker => _world.Facility(_toolmaker);

    [SetUp]
    public void SetUp()
    {
        _world = new();
        var road = _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        _toolmaker = _world.AddFacility("Toolmaker", new(100, 0, 200), (road, 0));
        _quarry = _world.AddFacility("Quarry", new(200, 0, 200), (road, 100));
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    /// <summary>
    /// Seven wood and five iron allow min(7 / 2, 5 / 1) = 3 tools; with two wood reserved, 5 / 2
    /// leaves 2. A boosted ingredient no longer limits: boosted wood leaves the five iron, boosted
    /// iron leaves the 3 from wood. With both boosted, or the tool itself, only the storage maximum
    /// remains.
    /// </summary>
    [TestCase("", 0, 3)]
    [TestCase("", 2, 2)]
    [TestCase("Wood", 0, 5)]
    [TestCase("Iron", 0, 3)]
    [TestCase("Wood Iron", 0, SandboxDataChildFacility.MaxStorageCount)]
    [TestCase("Tool", 0, SandboxDataChildFacility.MaxStorageCount)]
    public void IngredientsLimitWhatCanBeMade(string boosted, int reservedWood, int expected)
    {
        Stock(("Wood", 7), ("Iron", 5));
        foreach (var cargo in boosted.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Toolmaker.SupplyBoosters[TestWorld.Cargo(cargo)] = TestWorld.Start + QelTimespan.FromMinutes(1);

        var reserved = new Dictionary<Parameters.TransportableInfo, int> { [TestWorld.Cargo("Wood")] = reservedWood };
        Assert.That(Toolmaker.CouldProduceTransportableCount(TestWorld.Cargo("Tool"), reserved), Is.EqualTo(expected));
        // The toolmaker uses wood but does not make it, so the answer is zero whatever is in
        // stock.
        Assert.That(Toolmaker.CouldProduceTransportableCount(TestWorld.Cargo("Wood")), Is.Zero);
    }

    /// <summary>The vehicle was let in when there was enough; then somebody took something away.</summary>
    [TestCase(10, 0, 0, 10, 0, 0)]
    [TestCase(4, 12, 6, 10, 0, 0)]
    [TestCase(4, 20, 20, 10, 0, 8)]
    [TestCase(4, 6, 3, 0, 10, 0)]
    public void AVehicleGetsAFullLoadOrWaitsAgain(int tools, int wood, int iron, int loaded, int toolsLeft, int woodLeft)
    {
        // Send puts the lorry into the queue; the next lines move it onto a platform by hand, with
        // the loading time already complete. The single tick below therefore finishes the loading
        // with whatever stock the case sets.
        var vehicle = Send(_toolmaker, _quarry, "Tool");
        Toolmaker.VehicleQueue.Clear();
        Toolmaker.VehicleLoadingUnloadingIDs.Add(vehicle.ID);
        vehicle.LoadUnloadTimer = QelTimespan.FromSeconds(2);
        Stock(("Tool", tools), ("Wood", wood), ("Iron", iron));

        Toolmaker.PhysicsTick(Timekeeper.StepInterval);

        // With 4 tools, 20 wood and 20 iron, six tools are missing; making them costs 12 wood, so
        // 10 are loaded and 8 wood remain.
        Assert.That((vehicle.CargoCount, Count("Tool"), Count("Wood")), Is.EqualTo((loaded, toolsLeft, woodLeft)));
        Assert.That(vehicle.CurrentTargetNodeIndex, Is.EqualTo(loaded > 0 ? 1 : 0));
        // The tools made for it are enough now, so it gets the platform back at once.
        Assert.That(Toolmaker.VehicleLoadingUnloadingIDs, Is.EqualTo(loaded > 0 ? Array.Empty<int>() : [vehicle.ID]));
    }

    [TestCase(false, StepsToLoad)]
    [TestCase(true, 7)]
    public void LoadingTakesItsTime(bool faster, int steps)
    {
        Stock(("Tool", 10));
        _world.Sandbox.FasterSimulation = faster;
        var vehicle = Send(_toolmaker, _quarry, "Tool");

        // Stops one step short to show that the load arrives all at once at the end and not bit by
        // bit.
        for (var i = 0; i < steps - 1; i++) Toolmaker.PhysicsTick(Timekeeper.StepInterval);
        Assert.That(vehicle.CargoCount, Is.Zero);
        Toolmaker.PhysicsTick(Timekeeper.StepInterval);
        Assert.That(vehicle.CargoCount, Is.EqualTo(10));
    }

    [Test]
    public void WhoeverCanBeServedOvertakesTheQueue()
    {
        // With 45 iron there is no room for ten more, and without wood no tool can be made, so the
        // first two vehicles have to wait. The third brings wood, which fits, and gets the
        // platform first; the others keep their order.
        Stock(("Iron", 45));
        var (full, hungry, lucky) = (Send(_quarry, _toolmaker, "Iron", unloads: 10), Send(_toolmaker, _quarry, "Tool"),
            Send(_quarry, _toolmaker, "Wood", unloads: 10));

        Toolmaker.PhysicsTick(Timekeeper.StepInterval);

        Assert.That(Toolmaker.VehicleLoadingUnloadingIDs, Is.EqualTo(new[] { lucky.ID }));
        Assert.That(Toolmaker.VehicleQueue, Is.EqualTo(new[] { full.ID, hungry.ID }));
        Assert.That((Toolmaker.ProblemDropOff, Toolmaker.ProblemPickUp), Is.EqualTo((true, true)));
        Assert.That(Toolmaker.VehicleQueueTransportableReservations[TestWorld.Cargo("Wood")], Is.EqualTo(2));

        // There would be room for the iron now, but the platform is still taken, so the flag keeps
        // its value from the tick before.
        Stock(("Iron", 0));
        Toolmaker.PhysicsTick(Timekeeper.StepInterval);
        Assert.That(Toolmaker.ProblemDropOff, "with all platforms busy nobody looks");
    }

    [Test]
    public void DeliveriesFillTheStorageAndTellWhoWaits()
    {
        var told = 0;
        var vehicle = Send(_quarry, _toolmaker, "Iron", unloads: 7);
        Toolmaker.OnAddToStorage = () => told++;

        for (var i = 0; i < StepsToLoad; i++) Toolmaker.PhysicsTick(Timekeeper.StepInterval);
        Toolmaker.AddToStorage(TestWorld.Cargo("Iron"), 1);

        // Seven from the lorry and one added directly make eight, while the callback has run only
        // once over both.
        Assert.That((vehicle.CargoCount, Count("Iron"), told), Is.EqualTo((0, 8, 1)));
    }

    [Test]
    public void AQueueForgetsVehiclesThatAreGone()
    {
        Toolmaker.VehicleQueue.Add(1);
        Toolmaker.VehicleLoadingUnloadingIDs.Add(2);

        Toolmaker.PhysicsTick(Timekeeper.StepInterval);

        Assert.That((Toolmaker.VehicleQueue.Count, Toolmaker.VehicleLoadingUnloadingIDs.Count), Is.EqualTo((0, 0)));
        // One error for each stale ID, one from the queue and one from the platforms.
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(2).And.All.Contains("vehicle"));
    }

    [Test]
    public void MovingAFactoryTakesItsRoadAlong()
    {
        var (facility, road) = (Toolmaker, _world.Sandbox.Roads[0]);

        facility.Relocate(new(150, 3, 200), Quaternion.Identity, road);

        // The height of 3 is dropped to the road's 0. At x = 150 the milepost is 150 - 100 = 50,
        // which leaves 50 to the quarry at 100.
        Assert.That(facility.Position, Is.EqualTo(new Vector3(150, 0, 200)));
        Assert.That(facility.GetMilepost(road), Is.EqualTo(50).Within(0.1));
        Assert.That(facility.GetHeadingTo(_world.Node(_quarry))!.Value.Distance, Is.EqualTo(50).Within(0.1));
        // Without a road the facility loses its connection, and with it the way to the quarry.
        facility.Relocate(new(150, 0, 300), Quaternion.Identity, null);
        Assert.That(facility.GetHeadingTo(_world.Node(_quarry)), Is.Null);
    }

    /// <summary>
    /// Sets the counts instead of adding to them; cargo that is not named keeps its count.
    /// </summary>
    private void Stock(params (string Cargo, int Count)[] stock)
    {
        foreach (var (cargo, count) in stock) Toolmaker.Storage[TestWorld.Cargo(cargo)] = count;
    }

    private int Count(string cargo) => Toolmaker.CountInStorage(TestWorld.Cargo(cargo));

    /// <summary>Puts a vehicle into the queue of the toolmaker, to load there or to unload what it brings.</summary>
    private VehicleData Send(int source, int destination, string cargo, int unloads = 0)
    {
        var sandbox = _world.Sandbox;
        var vehicle = VehicleData.Create(sandbox, new() { ID = sandbox.AllocateUniqueNodeID(), Level = 1, Type = "Lorry", Fuel = 60 });
        vehicle.Route = RouteData.Create(sandbox, new RouteData.Serialized { Path = [source, destination], TransportableType = cargo });
        // The index points into the path [source, destination] and must select the toolmaker. A
        // caller that passes unloads therefore has to name the toolmaker as destination, and
        // otherwise as source.
        vehicle.CurrentTargetNodeIndex = unloads > 0 ? 1 : 0;
        vehicle.CargoCount = unloads;
        vehicle.CurrentRoad = sandbox.Roads[0];
        // No vehicle drives in these tests, so the lorry is declared to have arrived.
        vehicle.NodeAtTargetPosition = vehicle.PreviousNode = vehicle.FacilityTheVehicleIsOnRightNow = Toolmaker;
        Toolmaker.VehicleQueue.Add(vehicle.ID);
        return vehicle;
    }
}
