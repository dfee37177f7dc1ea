/*
 * Runs the life of a contract slot with the same handlers on server and client, where IsClient
 * picks the half that acts. The slot handlers find their slot by the index in the message, change
 * its in-game contract, and then the server sends the message on while the client tells its
 * presenter. The steps form a loop: after ContractCollected the client asks for a new contract in
 * the same slot, and the server answers through ContractCreated. Settle closes creation and
 * acceptance, ForceEnd does so for forced completion and failure.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Contracts;

namespace Simulation.Events;

/// <summary>The server applies what the client asks for and sends it back; then the client does the same.</summary>
public sealed partial class SandboxEventReceiver
{
    public void ContractCreated(SimulationDataPacket packet)
    {
        var data = packet.GetData<ContractCreationParam>();
        var slot = Sandbox.ContractSlots[data.Index];
        if (!IsClient)
        {
            // The server writes its pick into the same data object that Settle sends, so the
            // client builds its contract from these values instead of drawing its own. The target
            // is looked for after the pick because it depends on it.
            data.Contract = ContractManager.GetRandom(Player, Sandbox);
            data.EntityID = ContractManager.FindTargetID(Sandbox, data.Contract);
        }
        slot.IgContract = ContractManager.CreateContract(Sandbox, data);
        var cooldown = Parameters.Current.ContractRerollCooldown;
        if (data.Contract is not null && cooldown.IsPositive) Sandbox.SetContractCooldown(data.Contract.ID, cooldown);
        Settle(slot, SimulatonDataPacketTypes.ContractCreated, data);
    }

    public void ContractAccepted(SimulationDataPacket packet)
    {
        var data = packet.GetData<ContractAcceptedParam>();
        var slot = Sandbox.ContractSlots[data.Index];
        // Accepting it again must not bring more time.
        if (slot.IgContract is { IsAccepted: false } contract) (contract.IsAccepted, contract.Timestamp) = (true, MomentOf(packet));
        // This also runs for an empty slot or a contract accepted before, so the pending flag is
        // cleared and the server still answers.
        Settle(slot, SimulatonDataPacketTypes.ContractAccepted, data);
    }

    public void ContractCollected(SimulationDataPacket packet)
    {
        var data = packet.GetData<ContractCollectedParam>();
        // Both the in-game contract and its terms must be present. Otherwise reward and cooldown
        // are skipped, but the answer below still goes out.
        if (Sandbox.ContractSlots[data.Index].IgContract is { Contract: { } terms } contract)
        {
            LogNoTrace("collecting contract", contract.GetLocalizedName());
            // A repeated message pays no second time, though it sets the cooldown again.
            if (!contract.IsCollected) Collect(contract);
            Sandbox.SetContractCooldown(terms.ID, terms.Cooldown);
        }
        if (IsClient) Sandbox.SendEvent.ContractCreated(new() { Index = data.Index });
        else Confirm(SimulatonDataPacketTypes.ContractCollected, data);
    }

    public void ContractCompleted(SimulationDataPacket packet) =>
        ForceEnd(packet, SimulatonDataPacketTypes.ContractCompleted, contract => contract.CompletedCount = contract.MaxCount);

    public void ContractFailed(SimulationDataPacket packet) => ForceEnd(packet, SimulatonDataPacketTypes.ContractFailed, contract => contract.Expire());
    public void ContractCompletedNotification(SimulationDataPacket packet) => _processor.ContractCompletedNotification();

    private void Collect(InGameContract contract)
    {
        // Set before the reward is looked up, so a contract without a reward counts as collected
        // too.
        contract.IsCollected = true;
        if (contract.GetReward() is not { } reward) return;
        Player.Coins += reward.SC;
        Player.Notes += reward.HC;
        Player.Experience += reward.PlayerXP;
        if (IsClient) Presenters.Analytics.ContractCollected(reward);
    }

    /// <summary>
    /// The ID in this payload is the slot's index. An empty slot is left alone but is still
    /// confirmed or shown.
    /// </summary>
    private void ForceEnd(SimulationDataPacket packet, SimulatonDataPacketTypes type, Action<InGameContract> end)
    {
        var data = packet.GetData<IDParam<int>>();
        var slot = Sandbox.ContractSlots[data.ID];
        if (slot.IgContract is { } contract)
        {
            end(contract);
            // A contract that was never accepted also ends up marked as accepted.
            contract.IsAccepted = true;
        }
        if (IsClient) Presenters.Contracts.Changed(slot);
        else Confirm(type, data);
    }

    private void Settle(InGameContractSlot slot, SimulatonDataPacketTypes type, ParamBase data)
    {
        // Cleared before the presenter is told, so it finds the slot no longer pending.
        slot.IsPending = false;
        if (IsClient) Presenters.Contracts.Changed(slot);
        // Its time runs out at both ends at once.
        else Sandbox.SendEvent.Send(type.ToString(), data, isDated: slot.IgContract is { IsAccepted: true });
    }
}
