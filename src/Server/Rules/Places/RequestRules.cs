using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Server.Rules.Places;

/// <summary>Rules for what towns and others ask for. Traffic differs a little at both ends, so what is complete there may still be on its way here.</summary>
internal static class RequestRules
{
    public static void Collect(World world, IDTypeParam data)
    {
        var facility = world.Sandbox.DataChildFacilityDictionary.Require(data.ID);
        var request = facility.Requests.Find(request => request.TransportableInfo.Type == data.Type && !request.IsCollected)
            ?? throw new ArgumentException($"{facility} asks for no {data.Type}");
        if (!request.UnClaimed)
        {
            if (request.CurrentCount == 0 && CountLoads(world, request, isHere: false) < request.RemainingCount)
                throw new RefusalException("nothing was delivered");
            Finish(world, request);
        }
        facility.CollectRequest(request, false);
    }

    /// <summary>Only the towns are told, not which of their requests are complete. Surely not those that lack more than what is just being unloaded.</summary>
    public static bool FinishAll(World world, IDListParam<int> data)
    {
        foreach (var city in world.Sandbox.Cities)
        {
            if (!data.IDs.Contains(city.ID)) continue;
            foreach (var request in city.Requests.ToArray())
                if (!request.IsNone && !request.IsCompleted && CountLoads(world, request, isHere: true) >= request.RemainingCount) Finish(world, request);
        }
        return true;
    }

    /// <summary>False for a request that is complete here already. The player has paid for the load that was faster here.</summary>
    public static bool IsOpen(World world, RequestParam data)
    {
        var place = world.Sandbox.DataChildFacilityDictionary.Require(data.ID);
        return place.Requests.Find(request => request.TransportableInfo.Type == data.Transportable) is not { IsCompleted: true } request
            || world.TurnDown(request.GetPriceOfLastLoad(place.InstantCostMultiplier));
    }

    public static void Replace(World world, RequestCreationRequestParam data) => world.Requests.Renew(world.Sandbox.Cities.Require(data.ID), data.Length);

    public static void Replenish(World world, RequestCreationRequestParam data)
    {
        if (world.Player.HasInfiniteRequestGeneration) Replace(world, data);
    }

    public static void ReplaceAll(World world, RequestCreationRequestParam data)
    {
        var city = world.Sandbox.Cities.Require(data.ID);
        if (!world.Society.Post.MayRenewTown(world.ID, world.Stamp)) throw new RefusalException("nobody has so many orders replaced");
        if (!data.AdAsPrice) world.Player.PayWithNotes(Parameters.Current.RequestCrateHCCost);
        foreach (var request in city.Requests.ToArray())
            if (!request.IsActive) world.Requests.Renew(city, request.Length);
    }

    /// <summary>Counts what vehicles bring for a request.</summary>
    /// <param name="world">The player's.</param>
    /// <param name="request">The order whose loads are counted.</param>
    /// <param name="isHere">Leave out those that are still on the road.</param>
    private static int CountLoads(World world, TransportableRequest request, bool isHere)
    {
        var place = request.Facility;
        return world.Sandbox.Routes.Where(route => route.Request == request).SelectMany(route => route.Vehicles)
            .Where(vehicle => !isHere || place.VehicleLoadingUnloadingIDs.Contains(vehicle.ID) || place.VehicleQueue.Contains(vehicle.ID))
            .Sum(vehicle => vehicle.CargoCount);
    }

    private static void Finish(World world, TransportableRequest request)
    {
        Journal.Write($"{world} finishes a request that lacks {request.RemainingCount} of {request.TargetCount}");
        request.Facility.InstantCompletionPurchase(request);
    }
}
