using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Contracts;

namespace Simulation.Events;

/// <summary>The server decides about contracts. The client asks, and the slot waits for the answer.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>The caller has paid if the offer takes the place of one that is there.</summary>
    public void ContractCreated(ContractCreationParam data) => SendForSlot(SimulatonDataPacketTypes.ContractCreated, data.Index, data);

    public void ContractAccepted(ContractAcceptedParam data)
    {
        if (IsClient) Sandbox.ContractSlots[data.Index].IgContract?.IsBeingAccepted = true;
        SendForSlot(SimulatonDataPacketTypes.ContractAccepted, data.Index, data);
    }

    public void ContractCollected(ContractCollectedParam data) => SendForSlot(SimulatonDataPacketTypes.ContractCollected, data.Index, data);
    public void ContractCompleted(int index) => Send(SimulatonDataPacketTypes.ContractCompleted, new IDParam<int> { ID = index });
    public void ContractFailed(int index) => Send(SimulatonDataPacketTypes.ContractFailed, new IDParam<int> { ID = index });

    /// <summary>Only the server says it, and counts it for the alliance as the client will.</summary>
    public void ContractCompletedNotification()
    {
        _processor.ContractCompletedNotification();
        Send(SimulatonDataPacketTypes.ContractCompletedNotification);
    }

    private void SendForSlot(SimulatonDataPacketTypes type, int index, ParamBase data)
    {
        if (IsClient) Sandbox.ContractSlots[index].IsPending = true;
        Send(type, data);
    }
}
