using Simulation.Players;

namespace Simulation.Contracts.Conditions;

/// <summary>Something that must be so before a contract is offered.</summary>
public abstract class ContractCondition
{
    public abstract bool Check(PlayerData player);

    public ContractCondition Copy() => (ContractCondition)MemberwiseClone();
}
