/*
 * Limits a contract to entities of a class given by name, which EntityKinds resolves to list the
 * candidates.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class TypeFilter : ContractFilter<TypeFilter, TypeInGameFilter>
{
    /// <summary>The name of an entity's class.</summary>
    public string? Type;

    public override TypeInGameFilter Clone(TypeFilter source) => new();

    /// <summary>
    /// Hands the class name on, because the offer's filter compares by it.
    /// </summary>
    public override TypeInGameFilter Clone(TypeFilter source, SandboxDataChildEntity? relatedEntity) => new() { Type = source.Type };
    public override SandboxDataChildEntity[] GetFilterableObjects(SandboxData sandbox) => EntityKinds.FindAll(sandbox, Type);
}
