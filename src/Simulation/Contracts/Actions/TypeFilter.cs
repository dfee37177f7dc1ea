using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class TypeFilter : ContractFilter
{
    /// <summary>The name of an entity's class.</summary>
    public string? Type;

    public override InGameFilter CreateWorldBinded(SandboxDataChildEntity? relatedEntity) => new TypeInGameFilter { Type = Type };
    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => EntityKinds.FindAll(sandbox, Type);
}
