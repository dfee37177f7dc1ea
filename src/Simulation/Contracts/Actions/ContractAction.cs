namespace Simulation.Contracts.Actions;

/// <summary>Something that happened, for the contracts that ask for this sort of thing.</summary>
public abstract class ContractAction<T>(ActionData data) where T : ContractActionData
{
    public ActionData Data { get; } = data;
}
