/*
 * Builds a populated world and the pieces that event tests place in it. CreateWorld turns the
 * sandbox bootstrap into a server-side world and adds objects in a fixed order, while At and
 * BuildRoad work on a world that exists already. Parameters.Current must be loaded before
 * CreateWorld runs, as the factory type is picked from it.
 */
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Tests.Events;

/// <summary>Things that the tests of the events build, with or without a real server.</summary>
internal static class Belongings
{
    /// <summary>The whole country, with one of each kind of building and a few vehicles.</summary>
    public static SandboxData CreateWorld(PlayerData player, params string[] ships)
    {
        var country = Parameters.GetSandboxBootstrap()!;
        foreach (var area in country.Areas) area.Unlocked = true;
        var world = new SandboxData(country, player, isClient: false);

        var id = 1;
        // IDs run on from 1 in order of creation: vehicles 1 to 3, bus stop 4, gas station 5,
        // warehouse 6, factory 7, bench 8, seaport 9, ships from 10. An object inserted earlier
        // shifts all IDs after it.
        foreach (var type in new[] { "Haicee", "Dora", "Haicee" }) VehicleData.Create(world, id++, type, "", 1, null, markAsNew: true);
        BusStopData.Create(world, new DataChildFacilityCreationParam { ID = id++, Position = new(620, 0, 760) });
        GasStationData.Create(world, new DataChildFacilityCreationParam { ID = id++, Position = new(640, 0, 760) });
        WarehouseData.Create(world, new WarehouseCreationParam { ID = id++, Position = new(600, 0, 700), Category = Parameters.WarehouseCategory.Retail });
        // Takes the first type that produces a cargo with requirements, and throws if the
        // parameters have none.
        var mill = Parameters.Current.FacilityInfos.Values.First(type => type.Production.Exists(cargo => cargo.Requirements.Count > 0));
        FacilityData.Create(world, new FactoryCreationParam { ID = id++, Position = new(560, 0, 700), Name = mill.Type });
        PlaceableBuildingData.Create(world, new PlaceableBuildingCreationParam { ID = id++, Position = new(620, 0, 700), Type = "Bench" });
        SeaportData.Create(world, new SeaportCreationParam { ID = id++, Level = 1, Position = new(415, 0, 700), Type = "Seaport1" });
        foreach (var type in ships) ShipData.Create(world, new ShipCreationParam { ID = id++, Level = 1, Type = type });
        // Needs the seaport's ID, so it has to come after SeaportData.Create.
        new SandboxEventProcessor(world).GenerateTradeDeals(new() { ID = world.Seaports[0].ID, Index = -1, IsReward = true });
        return world;
    }

    public static DataChildFacilityCreationParam At(SandboxData world, float position)
    {
        var connection = RoadConnection.CreateFromRoadPosition(world.Roads[0], position);
        return new() { Position = connection.WorldPosition, RoadConnection = new(connection) };
    }

    public static RoadData BuildRoad(SandboxData world)
    {
        var spline = new Spline { SplinePosition = new(700, 0, 700), Knots = { default, new(0, 0, 20), new(20, 0, 40), new(20, 0, 60) } };
        return world.SendEvent.RoadCreationIntent(new()
        {
            Position = spline.SplinePosition,
            Spline = spline,
            CreatedJunctions = [new() { Position = spline.SplinePosition, RoadConnections = [new()] }],
        });
    }
}
