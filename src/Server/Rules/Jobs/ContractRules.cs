using Server.Worlds;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Protocol.Payloads.Contracts;

namespace Server.Rules.Jobs;

internal static class ContractRules
{
    /// <summary>There a request's last load counts in full; when the request is finished off here, only what it lacked does.</summary>
    private const float ShareOfSurplus = 0.1f;

    /// <summary>False for a slot that has its offer: the client asks again while it waits, and may have accepted by now.</summary>
    public static bool CanOffer(World world, ContractCreationParam data)
    {
        var slot = FindSlot(world, data.Index);
        Requirements.RequireLevel(world, slot.UnlockLevel);
        if (!data.IsReroll) return slot.IgContract is null or { IsCollected: true };
        if (slot.IgContract is { IsAccepted: true, IsCollected: false }) throw new RefusalException("an accepted contract can't be exchanged");

        if (!Parameters.Current.ContractRerollUseAd) world.Player.PayWithCoins(Parameters.Current.ContractReRollCostSC);
        return true;
    }

    /// <summary>The client's clock and lorries may be a little ahead.</summary>
    public static bool Finish(World world, ContractCollectedParam data)
    {
        if (FindSlot(world, data.Index).IgContract is not { IsAccepted: true } contract) throw new RefusalException("no contract was accepted");
        if (contract.IsCollected) return true;

        if (!contract.IsCompleted() && contract.RemainingTime > World.Tolerance) Complete(world, contract);
        if (contract.AnyCompleted()) world.Sandbox.SendEvent.ContractCompletedNotification();
        return true;
    }

    private static InGameContractSlot FindSlot(World world, int index) =>
        world.Sandbox.ContractSlots.ElementAtOrDefault(index) ?? throw new RefusalException("there is no such slot");

    private static void Complete(World world, InGameContract contract)
    {
        var missing = contract.MaxCount - contract.CompletedCount;
        if (missing > CountUnderWay(world, contract)) throw new RefusalException("the contract isn't finished");
        Journal.Write($"{world} finishes a contract that lacks {missing} of {contract.MaxCount}");
        contract.CompletedCount = contract.MaxCount;
    }

    /// <summary>Counts what traffic may have brought about there and not yet here. What the player does by hand arrives in its order.</summary>
    private static int CountUnderWay(World world, InGameContract contract) => contract.Contract?.ActionData switch
    {
        TransportData { TypeStrings: var cargo } => (int)(contract.MaxCount * ShareOfSurplus) + world.Sandbox.Routes
            .Where(route => cargo.Length == 0 || cargo.Contains(route.TransportableInfo.Type))
            .SelectMany(route => route.Vehicles)
            .Sum(vehicle => vehicle.LevelInfo.MaxCargoCount),
        CompleteRequestData => world.Sandbox.Cities.Sum(city => city.Requests.Count(request => request is { IsActive: true, IsCompleted: false })),
        _ => 0,
    };
}
