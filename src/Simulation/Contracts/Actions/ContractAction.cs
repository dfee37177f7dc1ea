namespace Simulation.Contracts.Actions;

/// <summary>Something that happened, for the contracts that ask for this sort of thing.</summary>
public abstract class ContractAction<T>(ActionData data) where T : ContractActionData
{
    public ActionData Data { get; } = data;

    /// <summary>Whether it counts for a contract.</summary>
    public abstract bool Match(T data, InGameFilter filter);
}
