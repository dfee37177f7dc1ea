/*
 * Tests which vehicle type is suggested for a route, or for no route at all. Each case replaces
 * the vehicle types by five of its own, puts the idle ones into the world, sets the player's level
 * and latest unlocked type, and then asks VehicleHelper. The question also changes the player: the
 * latest type is forgotten once it has been suggested, and kept otherwise.
 */
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

public sealed class SuggestionTests
{
    /// <summary>
    /// The player has reached level 3. A cart takes 4 units from level 1 on, a lorry 10 from 2 on and a truck 20 from 9 on;
    /// a tanker takes 30 of fuel only, and a trophy 99 of anything, but no shop has it.
    /// </summary>
    [TestCase("Iron", "Truck", "Cart Lorry", "Truck")]
    [TestCase("Iron", "Tanker", "Cart Lorry", "Lorry")]
    [TestCase("Iron", "", "Lorry Cart Tanker", "Lorry")]
    [TestCase("Fuel", "", "Lorry Cart Tanker", "Tanker")]
    [TestCase("Iron", "", "Tanker", "Cart")]
    [TestCase("Iron", "", "", "Cart")]
    [TestCase(null, "Tanker", "Cart", "Tanker")]
    [TestCase(null, "", "Cart Lorry", "Lorry")]
    [TestCase(null, "", "", "Lorry")]
    public void TheBestVehicleAtHandIsSuggested(string? cargo, string justUnlocked, string idle, string expected)
    {
        using var world = new TestWorld { IsClient = true };
        Parameters.Current.VehicleInfos.Clear();
        // The types are added neither by capacity nor by level, so taking the first or the last of
        // them would not pass all cases.
        AddType("Truck", 20, 9);
        AddType("Lorry", 10, 2);
        AddType("Tanker", 30, 9, "Fuel");
        AddType("Trophy", 99, 1).ExcludeFromShop = true;
        AddType("Cart", 4, 1);
        var road = world.AddRoad(new(100, 0, 300), new(200, 0, 300), new(300, 0, 300));
        var (quarry, town) = (world.AddFacility("Quarry", new(100, 0, 300), (road, 0)), world.AddCity("Harbour", new(300, 0, 300), (road, 200)));
        foreach (var type in idle.Split(' ', StringSplitOptions.RemoveEmptyEntries)) world.AddVehicle(type);
        world.Player.LevelInfo = new() { Level = 3 };
        world.Player.LastUnlockedVehicleType = justUnlocked;
        var places = world.Sandbox.DataChildFacilityDictionary;
        // Without cargo there is no route, and no type is ruled out by what it can carry: the
        // tanker is then suggested, though not for iron.
        var route = cargo is null ? null : RouteData.GetOrCreate(world.Sandbox, places[quarry], places[town], TestWorld.Cargo(cargo));

        Assert.That(VehicleHelper.GetSuggestedVehicle(route)?.Type, Is.EqualTo(expected));
        Assert.That(world.Player.LastUnlockedVehicleType, Is.EqualTo(justUnlocked == expected ? "" : justUnlocked), "it is news only once");
    }

    /// <summary>
    /// The level refers back to its type, so the type is made first and the level added afterwards.
    /// The type is returned so that the caller can still change it, as for the trophy.
    /// </summary>
    private static Parameters.VehicleInfo AddType(string name, int capacity, int unlockLevel, string cargo = HardCodedTransportableCategoryType.Universal)
    {
        var type = new Parameters.VehicleInfo { Type = name, CargoResources = { cargo } };
        type.LevelInfos.Add(new() { BaseInfo = type, Level = 1, MaxCargoCount = capacity, UnlockPlayerLevel = unlockLevel, MaxFuel = 60 });
        return Parameters.Current.VehicleInfos[name] = type;
    }
}
