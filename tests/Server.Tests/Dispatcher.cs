/*
 * Plays one round of the game with each call of Work: it collects, refuels, buys at most one lorry
 * and then hands the open requests to Serve. Serve puts idle lorries on a route from a maker to
 * the city, or rerolls a request that can't be met. Only Collected is kept between rounds; all
 * else is read from the world.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Vehicles;

namespace Server.Tests;

/// <summary>Runs a company as a busy player does: sends lorries to whoever wants something, collects, refuels and buys more lorries.</summary>
public sealed class Dispatcher
{
    private const int LorriesForARequest = 6;
    private const int MostLorries = 40;

    /// <summary>How many requests were collected.</summary>
    public int Collected { get; private set; }

    public void Work(SandboxData world)
    {
        // Walks over a copy, since collecting may change the city's requests.
        foreach (var city in world.Cities)
            foreach (var request in city.Requests.ToArray())
                if (request.UnClaimed)
                {
                    world.SendEvent.FacilityRequestCollection(request);
                    Collected++;
                }

        foreach (var vehicle in world.VehicleList.ToArray())
            if (vehicle.HasLostEnoughFuelForRefuel()) vehicle.RefuelIntent();

        if (world.VehicleList.Count < MostLorries) world.SendEvent.VehiclePurchase(Parameters.Current.VehicleInfos["Bison"], "", null, static () => { });
        foreach (var city in world.Cities)
            foreach (var request in city.Requests)
                if (!request.IsNone && !request.IsCompleted) Serve(world, city, request);
    }

    private static void Serve(SandboxData world, CityData city, TransportableRequest request)
    {
        var cargo = request.TransportableInfo;
        // Orders that need other goods, or a road that nobody has built, are too much for him.
        if (cargo.Requirements.Count > 0
            || world.FacilityList.Find(farm => farm.Exports.Contains(cargo) && farm.GetHeadingTo(city) is not null) is not { } maker)
        {
            if (city.RoadConnections.Count > 0 && !request.IsActive)
                world.SendEvent.RerollRequest(new() { ID = city.ID, Length = request.Length, AdAsPrice = true });
            return;
        }
        // Ends when no lorry is idle or the route has six. This relies on VehicleRouteChange
        // setting the lorry's route at once, or the same lorry would be found again. The route is
        // looked up only after a lorry is found.
        while (FindIdleLorry(world, cargo) is { } lorry && RouteData.GetOrCreate(world, maker, city, cargo) is { Vehicles.Count: < LorriesForARequest } route)
            world.SendEvent.VehicleRouteChange(lorry, route);
    }

    private static VehicleData? FindIdleLorry(SandboxData world, Parameters.TransportableInfo cargo) =>
        world.VehicleList.Find(vehicle => vehicle.Route is null && vehicle.TypeInfo.CanTransport(cargo));
}
