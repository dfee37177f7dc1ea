/*
 * Settles what happens to the requests of towns and other facilities when the client collects,
 * completes or replaces them. Since vehicles may arrive later here than at the client, Collect and
 * FinishAll count the cargo on the routes of a request through IsOnItsWay, and Finish completes it
 * early. Replacing goes through world.Requests.Renew.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads;

namespace Server.Rules;

/// <summary>What towns and others ask for. Traffic differs a little at both ends, so what is complete there may still be on its way here.</summary>
internal static class RequestRules
{
    public static bool Collect(World world, IDTypeParam data)
    {
        var facility = world.Sandbox.DataChildFacilityDictionary.Require(data.ID);
        // A type may occur more than once, so the first request that isn't collected yet is taken.
        var request = facility.Requests.Find(request => request.TransportableInfo.Type == data.Type && !request.IsCollected)
            ?? throw new ArgumentException($"{facility} asks for no {data.Type}");
        if (!request.UnClaimed)
        {
            // Refused only if nothing has arrived and the cargo under way doesn't cover the rest.
            // With 0 of 40 delivered and 30 on vehicles it is refused; with 40 on vehicles, or
            // once something has arrived, it is finished.
            if (request.CurrentCount == 0 && !IsOnItsWay(world, request)) throw new RefusalException("nothing was delivered");
            Finish(world, request);
        }
        facility.CollectRequest(request, false);
        return true;
    }

    /// <summary>Only the towns are told, not which of their requests are complete.</summary>
    public static bool FinishAll(World world, IDListParam<int> data)
    {
        foreach (var city in world.Sandbox.Cities)
        {
            // Goes through the towns of this world, so an ID that belongs to none of them is
            // passed over.
            if (!data.IDs.Contains(city.ID)) continue;
            // Works on a copy, so that finishing a request may change the town's list during the
            // loop.
            foreach (var request in city.Requests.ToArray())
                if (!request.IsNone && !request.IsCompleted && IsOnItsWay(world, request)) Finish(world, request);
        }
        return true;
    }

    /// <summary>False for a request that is complete here already.</summary>
    public static bool IsOpen(World world, RequestParam data) =>
        world.Sandbox.DataChildFacilityDictionary.Require(data.ID).Requests.Find(request => request.TransportableInfo.Type == data.Transportable) is not { IsCompleted: true };

    public static bool Replace(World world, RequestCreationRequestParam data)
    {
        world.Requests.Renew(world.Sandbox.Cities.Require(data.ID), data.Length);
        return true;
    }

    /// <summary>
    /// Without infinite generation this answers false, and Replace isn't called.
    /// </summary>
    public static bool Replenish(World world, RequestCreationRequestParam data) => world.Player.HasInfiniteRequestGeneration && Replace(world, data);

    public static bool ReplaceAll(World world, RequestCreationRequestParam data)
    {
        var city = world.Sandbox.Cities.Require(data.ID);
        // Paid once for the whole town, however many requests are renewed, and only after the town
        // was found. An ad takes the place of the price.
        if (!data.AdAsPrice) world.Pay(Parameters.Current.RequestCrateHCCost);
        // Active requests stay. The others are renewed with their own length, from a copy because
        // the list may change.
        foreach (var request in city.Requests.ToArray())
            if (!request.IsActive) world.Requests.Renew(city, request.Length);
        return true;
    }

    /// <summary>All that it still lacks is on vehicles that drive there.</summary>
    private static bool IsOnItsWay(World world, TransportableRequest request)
    {
        // Several routes may serve one request, so their cargo is added up: 20 and 10 on the way
        // cover a remaining count of 30, but not 31.
        var loaded = 0;
        foreach (var route in world.Sandbox.Routes)
            if (route.Request == request) loaded += route.Vehicles.Sum(vehicle => vehicle.CargoCount);
        return loaded >= request.RemainingCount;
    }

    private static void Finish(World world, TransportableRequest request)
    {
        // Written before the completion, while RemainingCount still shows what was lacking.
        Journal.Note($"{world} finishes a request that lacks {request.RemainingCount} of {request.TargetCount}");
        request.Facility.InstantCompletionPurchase(request);
    }
}
