/*
 * Checks what belongs to a single vehicle: its price, levels, tank and sale, and its way to the
 * garage when its road, target or route is missing. The tests about money and fuel put a vehicle
 * type of their own into Parameters with AddType; the others use the lorry. A test about a saved
 * vehicle has to change the record in _world.Data before it asks _world.Vehicle for the vehicle.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

public sealed class VehicleTests
{
    private TestWorld _world = null!;
    private int _road;
    private int _quarry;
    private int _toolmaker;

    private RouteData.Serialized IronRoute => new() { Path = [_quarry, _toolmaker], TransportableType = "Iron" };

    [SetUp]
    public void SetUp()
    {
        _world = new() { IsClient = true };
        _road = _world.AddRoad(new(100, 0, 300), new(200, 0, 300), new(300, 0, 300));
        _quarry = _world.AddFacility("Quarry", new(100, 0, 300), (_road, 0));
        _toolmaker = _world.AddFacility("Toolmaker", new(300, 0, 300), (_road, 200));
        _world.Data.Facilities[0].Storage["Iron"] = 25;
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [TestCase(false, 0, 75, 20, 50, 20)]
    [TestCase(true, 0, 75, 2, 5, 20)]
    [TestCase(false, 10, 67, 22, 55, 20)]
    public void TheOwnerPaysForLevelsAndGetsAPartOfTheCoinsBack(bool isPremium, int percent, int refund, int next, int toTheTop, int coinsToTheNext)
    {
        Parameters.Current.VehicleSellMultiplier = 0.75f;
        // The two perks have opposite signs: with 10 percent the refund of 75 drops to 67.5,
        // expected as 67, and the 20 for the next level rises to 22.
        Parameters.Current.AlliancePerks.Truck.LevelInfos.Add(new() { SellPrice = -percent, UpgradeCost = percent });
        var type = AddType(("Van", 100, 10, 40), ("", 20, 2, 60), ("", 30, 3, 80));
        type.IsPremium = isPremium;
        var van = VehicleData.Create(_world.Sandbox, 7, "Van", "", 1, null, false);
        if (percent > 0) _world.Player.Alliance = new() { Perks = { Truck = { Level = 1 } } };

        // A premium vehicle pays for its levels in notes, 2 for the next and 2 + 3 to the top, but
        // is refunded in coins. A level it already has costs 0.
        Assert.That((van.RefundValue, van.UpgradeCost, van.UpgradeCostToLevel(3), van.UpgradeCostToLevel(1)), Is.EqualTo((refund, next, toTheTop, 0)));
        // These sums are in coins and without the perk, even for a premium vehicle. There is no
        // level 9, so the sum stops at the top: 20 + 30.
        Assert.That((van.GetUpgradeUpCostCoinsFromTo(2), van.GetUpgradeUpCostCoinsFromTo(9)), Is.EqualTo((coinsToTheNext, 50)));
    }

    [TestCase(false, 30f)]
    [TestCase(true, 60f)]
    public void ALevelKeepsTheTankAsFullAsItWasOrFillsIt(bool fills, float fuel)
    {
        Parameters.Current.RefuelVehicleOnLevelUp = fills;
        // The limit is a share of the tank that is left: at 30 of 60 the vehicle may refuel, with
        // a full tank it may not.
        Parameters.Current.AllowRefuelAfter = 0.6f;
        AddType(("Van", 100, 10, 40), ("", 20, 2, 60));
        var van = VehicleData.Create(_world.Sandbox, 7, "Van", "", 1, null, true);
        Assert.That((van.Fuel, van.MarkedAsNew, van.HasLostEnoughFuelForRefuel()), Is.EqualTo((40f, true, false)));
        van.Fuel = 20;

        // A tuple is evaluated from left to right, so level and fuel are read after the rise. Half
        // of 40 becomes half of 60 unless the tank is filled.
        Assert.That((van.TryLevelUp(), van.Level, van.Fuel, van.HasLostEnoughFuelForRefuel()), Is.EqualTo((true, 2, fuel, !fills)));
        Assert.That((van.TryLevelUp(), van.Level), Is.EqualTo((false, 2)));
    }

    [Test]
    public void TheOwnerRefuelsParksAndSells()
    {
        Parameters.Current.VehicleSellMultiplier = 1;
        AddType(("Van", 100, 10, 40));
        var van = VehicleData.Create(_world.Sandbox, 7, "Van", "", 1, IronRoute, false);
        _world.Player.Fuel = 1;
        van.Fuel = 0;

        van.RefuelIntent();
        Assert.That((van.Fuel, _world.Player.Fuel), Is.EqualTo((40f, 0)));
        van.Fuel = 5;
        van.RefuelIntent();
        Assert.That(van.Fuel, Is.EqualTo(5f), "there was nothing left to pay with");

        // Its load goes back to where it came from.
        while (van.CargoCount == 0) _world.Step();
        var quarry = _world.Facility(_quarry);
        Assert.That((quarry.CountInStorage(TestWorld.Cargo("Iron")), quarry.RouteCount), Is.EqualTo((15, 1)));
        van.ParkIntent();
        Assert.That((quarry.CountInStorage(TestWorld.Cargo("Iron")), quarry.RouteCount), Is.EqualTo((25, 0)));
        Assert.That((van.Route, van.CurrentRoad, van.NodeAtTargetPosition, van.CargoCount),
            Is.EqualTo((default(RouteData), default(RoadData), default(SandboxDataChildNode), 0)));

        van.ChangeRoute(IronRoute);
        _world.Step();
        van.SellIntent();
        _world.Step();
        // The van is sold while it is on a route again, so it must vanish from the list, the road
        // and the queue. A multiplier of 1 returns the full 100.
        Assert.That((_world.Player.Coins, _world.Sandbox.VehicleList.Count, _world.Sandbox.Roads[0].Vehicles.Count, quarry.VehicleQueue.Count),
            Is.EqualTo((100L, 0, 0, 0)));
    }

    /// <summary>A saved vehicle may no longer fit the roads and places.</summary>
    [TestCase("road", "Route null outside garage")]
    [TestCase("road route", "NodeAtTargetPosition null outside garage")]
    [TestCase("node route", "CurrentRoad null outside garage")]
    [TestCase("lost road", "")]
    [TestCase("lost node, road route", "NodeAtTargetPosition null outside garage")]
    [TestCase("road node, lost route", "Route null outside garage")]
    [TestCase("road node, lost route without ends", "Route null outside garage")]
    [TestCase("road node route", null)]
    [TestCase("", null)]
    public void AVehicleWithoutAPlaceGoesToTheGarage(string saved, string? reason)
    {
        var id = _world.AddVehicle();
        var data = _world.Data.Vehicles[0];
        // The words in the case say which fields are set, and a lost one points to 99, an id that
        // nothing has. When several are missing, one reason is given: with only a road, target and
        // route are both absent, and the route is named.
        if (saved.Contains("road")) data.CurrentRoad = saved.Contains("lost road") ? 99 : _road;
        if (saved.Contains("node")) data.NodeAtTargetPosition = saved.Contains("lost node") ? 99 : _quarry;
        if (saved.Contains("route"))
            data.Route = saved.Contains("lost route") ? new() { Path = saved.Contains("without ends") ? [] : [_quarry, 99], TransportableType = "Iron" } : IronRoute;

        var lorry = _world.Vehicle(id);

        var errors = _world.TakeErrors();
        Assert.That(errors.Where(error => error.Contains("to garage")), reason is null ? Is.Empty : Has.Exactly(1).EndsWith($"context {reason}"));
        Assert.That(lorry.Route is not null, Is.EqualTo(saved == "road node route"));
        Assert.That(_world.Sandbox.Roads[0].Vehicles, Has.Count.EqualTo(lorry.Route is null ? 0 : 1));
        _world.Step(5);
    }

    [Test]
    public void WhereNoRoadLeadsNobodyDrives()
    {
        var island = _world.AddFacility("Quarry", new(500, 0, 500));
        var lorry = _world.Vehicle(_world.AddVehicle());

        // An unknown id in a new route throws, while the same id in a saved route only costs the
        // vehicle its route.
        Assert.That(() => lorry.ChangeRoute(new() { Path = [_quarry, 99], TransportableType = "Iron" }), Throws.InstanceOf<KeyNotFoundException>());
        // The island is a known place without a road, so this route is refused with logged errors
        // instead of an exception, and none is left in the sandbox.
        lorry.ChangeRoute(new() { Path = [_quarry, island], TransportableType = "Iron" });

        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(3).And.Some.Contains("Route is still invalid!").And.Some.Contains("Set to null route"));
        Assert.That((lorry.Route, lorry.CurrentRoad, _world.Sandbox.Routes.Count), Is.EqualTo((default(RouteData), default(RoadData), 0)));
    }

    /// <summary>
    /// Registers a type with the given levels and returns it. Only the first name is used. The
    /// first price buys the vehicle, the later ones pay for the rise to their level.
    /// </summary>
    private static Parameters.VehicleInfo AddType(params (string Name, int Coins, int Notes, int Tank)[] levels)
    {
        var type = new Parameters.VehicleInfo { Type = levels[0].Name };
        foreach (var level in levels)
            type.LevelInfos.Add(new()
            {
                BaseInfo = type,
                Level = type.LevelInfos.Count + 1,
                CostCoins = level.Coins,
                CostNotes = level.Notes,
                MaxFuel = level.Tank,
                Speed = 50,
                Acceleration = 5,
                MaxCargoCount = 10
            });
        // Linked in a second pass because a level can only point to a successor that exists. The
        // last one has none, and there TryLevelUp returns false.
        for (var i = 1; i < levels.Length; i++) type.LevelInfos[i - 1].NextLevel = type.LevelInfos[i];
        return Parameters.Current.VehicleInfos[type.Type] = type;
    }
}
