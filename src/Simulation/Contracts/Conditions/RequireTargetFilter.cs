using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Conditions;

/// <summary>Counts at one entity only, which is chosen when the contract is offered.</summary>
public class RequireTargetFilter : ContractFilter
{
    /// <summary>The name of the entity's class.</summary>
    public string? Type;

    public override bool RequireTarget => true;

    public override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) =>
        new RequireTargetInGameFilter { MatchID = relatedEntity?.ID ?? 0 };

    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => EntityKinds.FindAll(sandbox, Type);
}
