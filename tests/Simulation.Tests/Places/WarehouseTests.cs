/*
 * Checks what a warehouse offers for export, when it may be moved and what selling it leaves
 * behind. SetUp first changes the retail rules, then lays a road with a quarry at its start and
 * places the warehouse at its end. Drive sends a lorry from the quarry, which is how the tests
 * make cargo count as expected before it is stored.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Simulation.Tests.Places;

/// <summary>A warehouse for wood, iron and tools, with three places.</summary>
public sealed class WarehouseTests
{
    private TestWorld _world = null!;
    private WarehouseData _warehouse = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        var rules = Parameters.Current.WarehouseInfos[Parameters.WarehouseCategory.Retail];
        rules.Production.Clear();
        // The order of this list is the order in which cargo is offered. Fuel is a fourth kind for
        // three places, so that one has to be left out.
        rules.Production.AddRange([TestWorld.Cargo("Wood"), TestWorld.Cargo("Iron"), TestWorld.Cargo("Tool"), TestWorld.Cargo("Fuel")]);
        (rules.LevelInfos[0].ConcurrentTransportables, rules.LevelInfos[0].Cost) = (3, 101);
        var road = _world.AddRoad(new(200, 0, 300), new(300, 0, 300));
        _world.AddFacility("Quarry", new(200, 0, 300), (road, 0));
        _warehouse = WarehouseData.HandlePlace(RoadConnectionAt(0), 101, new(300, 0, 300), Quaternion.Identity, Parameters.WarehouseCategory.Retail)!;
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [TestCase("", "", ElementSourceType.Undefined, "empty empty empty")]
    [TestCase("Tool", "", ElementSourceType.Undefined, "Tool empty empty")]
    [TestCase("Iron Tool", "Iron", ElementSourceType.Undefined, "Iron Tool empty")]
    [TestCase("Tool", "Wood", ElementSourceType.Undefined, "Wood Tool empty")]
    [TestCase("Wood Iron Tool Fuel", "", ElementSourceType.Undefined, "Wood Iron Tool")]
    [TestCase("Tool", "", ElementSourceType.StoredEmpty, "Tool empty ")]
    [TestCase("Tool", "", ElementSourceType.Export, "Tool Iron empty")]
    [TestCase("Iron", "", ElementSourceType.Export, "Iron empty empty")]
    public void ItOffersWhatItHasAndExpects(string stored, string onTheWay, ElementSourceType selected, string offers)
    {
        foreach (var cargo in stored.Split(' ', StringSplitOptions.RemoveEmptyEntries)) _warehouse.AddToStorage(TestWorld.Cargo(cargo), 1);
        if (onTheWay.Length > 0) Drive(onTheWay);

        // Iron is passed as selected each time but matters only with the Export source. There it
        // follows the stored cargo, and it is not listed twice if it is in store already.
        var shown = _warehouse.AvailableExports(new() { Type = selected, SelectedTransportables = [TestWorld.Cargo("Iron")] });

        // A free place is a cargo of type "empty", while a null entry prints as nothing; hence the
        // trailing space expected for StoredEmpty.
        Assert.That(string.Join(' ', shown!.Select(cargo => cargo?.Type)), Is.EqualTo(offers));
    }

    [Test]
    public void OnlyAnEmptyOneThatNobodyDrivesToCanBeMoved()
    {
        var iron = TestWorld.Cargo("Iron");
        // Iron that is merely on its way blocks the move just as stored iron does, so the route is
        // withdrawn before the storage is tried alone.
        var lorry = Drive("Iron");
        Assert.That(_warehouse.CanRelocate, Is.False);
        lorry.ChangeRoute(null);
        _warehouse.AddToStorage(iron, 3);
        Assert.That(_warehouse.CanRelocate, Is.False);
        _warehouse.RemoveFromStorage(iron, 3);
        Assert.That(_warehouse.CanRelocate);

        // Without a road connection the warehouse still moves, but it loses its old connection and
        // reports the missing road.
        WarehouseData.HandleRelocate(null, _warehouse, new(400, 0, 400), Quaternion.Identity);

        Assert.That((_warehouse.Position.X, _warehouse.RoadConnections.Count, _world.Sandbox.Routes.Count), Is.EqualTo((400f, 0, 0)));
        Assert.That(_warehouse.CheckProblem(WarehouseProblem.MissingRoad));
    }

    /// <summary>A sold building leaves room for others.</summary>
    [Test]
    public void SoldItPaysHalfAndDisappears()
    {
        // Half of 101 is 50.5, and the refund drops the fraction.
        Assert.That(_warehouse.RefundValue, Is.EqualTo(50));
        Assert.That(CountObstacles(), Is.EqualTo(1));

        _warehouse.Delete();

        // One node stays on the road, the quarry; the warehouse must leave the road as well as the
        // colliders and the list.
        Assert.That((CountObstacles(), _world.Sandbox.Warehouses.Count, _world.Sandbox.Roads[0].Nodes.Count), Is.EqualTo((0, 0, 1)));
    }

    private int CountObstacles() => _world.Sandbox.Colliders.CountCollidedObjects(new Sphere(5) { Position = new(300, 0, 300) }, ColliderDataLayer.Buildings);

    /// <summary>
    /// The argument is an index into the sandbox's roads, and the point is fixed at the place where
    /// SetUp puts the warehouse.
    /// </summary>
    private RoadConnection RoadConnectionAt(int road) => RoadConnection.Create(_world.Sandbox.Roads[road], new(300, 0, 300));

    /// <summary>Sends a lorry from the quarry.</summary>
    private VehicleData Drive(string cargo)
    {
        var lorry = VehicleData.Create(_world.Sandbox, new() { ID = _world.Sandbox.AllocateUniqueNodeID(), Level = 1, Type = "Lorry", Fuel = 60 });
        // The path must end at the warehouse, since the cargo is expected at the place where it
        // will be unloaded.
        lorry.ChangeRoute(new() { Path = [_world.Sandbox.FacilityList[0].ID, _warehouse.ID], TransportableType = cargo });
        return lorry;
    }
}
