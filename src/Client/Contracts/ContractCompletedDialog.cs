using Simulation.Contracts;

namespace Client.Contracts;

/// <summary>Shell: celebrates a contract, and collects it.</summary>
public sealed partial class ContractCompletedDialog : SceneSingleton<ContractCompletedDialog>
{
    public void ShowContractCompleteSequence(InGameContractSlot slot) { }
}
