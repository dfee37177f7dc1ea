using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Conditions;

/// <summary>Counts at one entity only, which is chosen when the contract is offered.</summary>
public class RequireTargetFilter : ContractFilter<RequireTargetFilter, RequireTargetInGameFilter>
{
    /// <summary>The name of the entity's class.</summary>
    public string? Type;

    public override bool RequireTarget => true;

    public override RequireTargetInGameFilter Clone(RequireTargetFilter source) => new();

    public override RequireTargetInGameFilter Clone(RequireTargetFilter source, SandboxDataChildEntity? relatedEntity) =>
        new() { MatchID = relatedEntity?.ID ?? 0 };

    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => EntityKinds.FindAll(sandbox, Type);
}
