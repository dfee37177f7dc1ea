namespace Simulation.Contracts.Conditions;

/// <summary>Something that must be so before a contract is offered.</summary>
public abstract class ContractCondition
{
    public ContractCondition Copy() => (ContractCondition)MemberwiseClone();
}
