using Client.Hud;
using Client.Jobs;
using Simulation.Contracts;

namespace Client.Contracts;

/// <summary>Keeps the cards of the contracts, and the key that leads to them, up to date.</summary>
internal sealed class ContractPresenter : IContractPresenter
{
    public void Changed(InGameContractSlot slot)
    {
        ResourceUIHandler.Current?.ContractIcon.Refresh();
        UIJobsContractsPanel.Current?.ContractsView.Refresh();
    }

    public void Progressed(InGameContractSlot slot)
    {
        ResourceUIHandler.Current?.ContractIcon.HighlightProgress();
        Changed(slot);
    }
}
