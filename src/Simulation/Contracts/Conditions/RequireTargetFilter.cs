using Simulation.Contracts.Actions;

namespace Simulation.Contracts.Conditions;

/// <summary>Counts at one entity only, which is chosen when the contract is offered.</summary>
public class RequireTargetFilter : ContractFilter
{
    /// <summary>The name of the entity's class.</summary>
    public string? Type;
}
