namespace Simulation.Contracts.Actions;

/// <summary>Where in the world an action has to happen to count.</summary>
public abstract class ContractFilter
{
    public ContractFilter Copy() => (ContractFilter)MemberwiseClone();
}
