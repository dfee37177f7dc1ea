using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts;

/// <summary>A place for one contract. It opens at a level of the player.</summary>
public sealed partial class InGameContractSlot : SandboxDataChild
{
    private InGameContractSlot(SandboxData sandbox, int index) : base(sandbox)
    {
        Index = index;
        UnlockLevel = Parameters.Current.ContractUnlockLevels[index];
    }

    public InGameContract? IgContract { get; set; }
    public int Index { get; }
    public int UnlockLevel { get; }

    /// <summary>This end waits for an answer about the slot.</summary>
    public bool IsPending { get; set; }

    public bool IsLocked(int level) => level < UnlockLevel;
    public void AcceptContract() => IgContract?.AcceptContract(Index);
    public void CollectReward() => IgContract?.CollectReward(Index);

    /// <summary>A contract that was collected, or whose slot is locked, stays behind.</summary>
    public static InGameContractSlot Create(SandboxData sandbox, Serialized data)
    {
        var slot = new InGameContractSlot(sandbox, sandbox.ContractSlots.Count);
        if (data.IgContract is { IsCollected: false } contract && !slot.IsLocked(sandbox.Player?.LevelInfo.Level ?? 0))
            slot.IgContract = InGameContract.Create(sandbox, contract);
        sandbox.ContractSlots.Add(slot);
        return slot;
    }
}
