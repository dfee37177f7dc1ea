/*
 * Selects the contracts that can be offered, builds in-game contracts from them and advances those
 * that are running. GetAvailable narrows the configured contracts by cooldown, slots and
 * conditions, and GetRandom draws from the rest. FindTargetID picks an entity, whose ID
 * CreateContract uses to bind the filter; the new contract is only returned, not put into a slot.
 * IncreaseContractProgress then works on the contracts in the sandbox's slots. The class keeps no
 * state of its own.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads.Contracts;

namespace Simulation.Contracts;

/// <summary>Offers contracts and counts what is done for them.</summary>
public static class ContractManager
{
    /// <summary>
    /// Returns a new array, so the sandbox's list may change while a caller iterates; it is empty
    /// without a sandbox.
    /// </summary>
    public static InGameContractSlot[] GetSlots(SandboxData? sandbox) => [.. sandbox?.ContractSlots ?? []];

    /// <summary>Offers that wait to be accepted.</summary>
    public static int GetPendingCount(PlayerData? player, SandboxData? sandbox) => player is null ? 0 : GetCounts(player, sandbox).Pending;

    public static ContractStateCounts GetCounts(PlayerData player, SandboxData? sandbox)
    {
        var counts = new ContractStateCounts();
        foreach (var slot in GetSlots(sandbox))
        {
            // A locked slot counts nowhere, whatever it holds; an open but empty one counts only
            // as unlocked.
            if (slot.IsLocked(player.LevelInfo.Level)) continue;
            counts.Unlocked++;
            if (slot.IgContract is not { } contract) continue;

            // The order matters: an offer is pending even when its time is up, and a finished
            // contract is done if it has earned any reward, even when time ran out before full
            // completion.
            if (!contract.IsAccepted) counts.Pending++;
            else if (!contract.IsFinished()) counts.OnGoing++;
            else if (contract.AnyCompleted()) counts.Done++;
            else counts.Failed++;
        }
        return counts;
    }

    /// <summary>
    /// Falls below zero once the end has passed, so callers must test the sign, as IsOnCooldown
    /// does.
    /// </summary>
    public static QelTimespan GetCooldown(SandboxData sandbox, int id) =>
        sandbox.ContractCooldowns.TryGetValue(id, out var end) ? end - Timekeeper.CurrentPhysicsStamp : QelTimespan.Zero;

    public static bool IsOnCooldown(SandboxData sandbox, int id) => GetCooldown(sandbox, id).IsPositive;

    /// <summary>A slot holds it already.</summary>
    public static bool IsPending(SandboxData sandbox, int id) => sandbox.ContractSlots.Exists(slot => slot.IgContract?.ID == id);

    public static bool IsEligibleToSpawn(PlayerData player, SandboxData sandbox, Parameters.Contract contract)
    {
        if (contract.ActionData is not { } action) return false;
        // The level-up kinds need something to work on even if their filter asks for no target.
        var needsObject = action is { Filter.RequireTarget: true } or CityLevelUpData or RoadLevelUpData or VehicleLevelUpData;
        if (needsObject && action.GetEligibleObjects(sandbox).Length == 0) return false;
        return Array.TrueForAll(action.Conditions ?? [], proxy => proxy.Condition.Check(player));
    }

    /// <summary>Those that could be offered now.</summary>
    public static List<Parameters.Contract> GetAvailable(PlayerData player, SandboxData sandbox) => Parameters.Current.Contracts.FindAll(contract =>
        contract.Enabled && !IsOnCooldown(sandbox, contract.ID) && !IsPending(sandbox, contract.ID) && IsEligibleToSpawn(player, sandbox, contract));

    public static int GetAvailableCount(PlayerData? player, SandboxData? sandbox) =>
        player is null || sandbox is null ? 0 : GetAvailable(player, sandbox).Count;

    public static bool IsRerollAllowed() => GetAvailableCount(PlayerData.Client, SandboxData.Client) > 0;

    /// <summary>Draws a contract by the weights. Only the server chooses.</summary>
    public static Parameters.Contract? GetRandom(PlayerData player, SandboxData sandbox)
    {
        if (sandbox.IsClient) return null;
        var choice = GetAvailable(player, sandbox);
        var lot = Dice.Shared.Range(0, choice.Sum(contract => contract.Weight));
        foreach (var contract in choice)
        {
            // With weights 2, 3 and 5, a lot of 4 passes the first, becomes 2 and falls to the
            // second, as 2 < 3. An empty choice skips the loop and gives null.
            if (lot < contract.Weight) return contract;
            lot -= contract.Weight;
        }
        return null;
    }

    /// <summary>0 for none.</summary>
    public static int FindTargetID(SandboxData sandbox, Parameters.Contract? contract) =>
        contract?.ActionData?.GetEligibleObjects(sandbox) is { Length: > 0 } choice ? choice[Dice.Shared.Range(0, choice.Length)].ID : 0;

    public static InGameContract? CreateContract(SandboxData sandbox, ContractCreationParam creationParam)
    {
        if (creationParam.Contract is not { } offered) return null;
        // The copy must keep its ID, since IsPending and the cooldowns recognise a contract by it.
        var contract = Parameters.Current.KeepDataLinked ? offered : offered.Copy(copyID: true);
        // An ID that isn't in the dictionary leaves the target null; the filter is then created
        // without one.
        var target = sandbox.DataChildEntityDictionary.GetValueOrDefault(creationParam.EntityID);
        return InGameContract.Create(sandbox, new()
        {
            Contract = contract,
            Filter = contract.ActionData?.Filter?.CreateWorldBinded(target),
            Timestamp = Timekeeper.CurrentPhysicsStamp,
        });
    }

    /// <summary>
    /// One action can advance several slots: each contract counts whose action data is a T and
    /// whose filter matches.
    /// </summary>
    public static void IncreaseContractProgress<T>(SandboxData sandbox, ContractAction<T>? action) where T : ContractActionData
    {
        if (action is null) return;
        foreach (var slot in sandbox.ContractSlots)
        {
            if (slot.IgContract is not { IsCounting: true, Contract.ActionData: T data, Filter: { } filter } contract) continue;
            if (!action.Match(data, filter)) continue;

            // The sum is made in long and capped. In int it could wrap to a negative number, which
            // the setter of CompletedCount would drop.
            contract.CompletedCount = (int)Math.Min((long)contract.CompletedCount + action.Data.Count, int.MaxValue);
            if (sandbox.IsClient) Presenters.Contracts.Progressed(slot);
        }
    }
}
