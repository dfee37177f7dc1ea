namespace Simulation.Contracts;

/// <summary>What the player sees of the contracts, in their slots and on the sign that stands for them.</summary>
public interface IContractPresenter
{
    /// <summary>The server has answered: the slot has another contract or none, or its contract is in another state.</summary>
    void Changed(InGameContractSlot slot) { }

    /// <summary>Something has counted.</summary>
    void Progressed(InGameContractSlot slot) { }
}
